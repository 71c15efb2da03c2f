import type { Label } from '../../platform/controls/Label';
import { Component } from '../../platform/display/Component';
import type { Point } from '../../platform/display/DisplayObject';
import { Tween } from '../../platform/tween';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** An army of the enemy's that may say something. */
export interface Speaker extends Point {
  isSpeak: boolean;
  /** It stands in its place, unbeaten. */
  readonly isIdle: boolean;
}

/** The occasions of the lines in the rules. */
export const [IDLE, ATTACKING, FALLING] = [100, 101, 102];

const PROBABILITY = 0.2;
/** Seconds from a fight to the word about it, and how long a word stands. */
const [DELAY, STAY] = [4, 5];

/** What an army says, beside it. */
export class EnemySpeak extends Component {
  declare _txtSpeak: Label;
  isFree = true;

  /** It can be used again. */
  clear(): void {
    Tween.kill(this);
    this.isFree = true;
    this.visible = false;
  }

  speak(text: string, { x, y }: Point): void {
    this.isFree = false;
    this._txtSpeak.text = text;
    Object.assign(this, { x: x - 150, y: y - 50, visible: true });
    Tween.call(STAY, () => (this.visible = false), this);
  }
}

/** What the armies of a field call out now and then. Each bubble is used once in a battle, so that nobody talks too much. */
export class FieldSpeech extends Component {
  protected override childrenCreated(): void {
    this.touchChildren = false;
    this.on('removed', this.begin, this);
    this.begin();
  }

  /** Another battle: nothing has been said yet. */
  begin(): void {
    Tween.kill(this);
    for (const bubble of this.children as EnemySpeak[]) bubble.clear();
  }

  /** Every ten seconds somebody who waits may get impatient. */
  passSecond(second: number, armies: readonly Speaker[]): void {
    if (second % 10 === 0 && Math.random() < PROBABILITY) this.speak(IDLE, getCanPeakEnemy(armies));
  }

  /** After a fight an enemy who attacked, or who fell in it, may have the last word. */
  passFight({ nActive, nArms2 }: { nActive: number; nArms2: number }, army: Speaker): void {
    const occasion = nActive === 0 && Math.random() < PROBABILITY ? ATTACKING : nArms2 <= 0 && Math.random() < PROBABILITY ? FALLING : undefined;
    if (occasion) Tween.call(DELAY, () => this.speak(occasion, army), this);
  }

  private speak(occasion: number, army?: Speaker): void {
    const bubble = (this.children as EnemySpeak[]).find(({ isFree }) => isFree);
    const text = army && bubble && getSpeakLanguage(occasion);
    if (!text) return;
    bubble.speak(text, army);
    army.isSpeak = true;
  }
}

/** The first who stands idle and has not spoken yet. */
export const getCanPeakEnemy = <T extends Pick<Speaker, 'isIdle' | 'isSpeak'>>(armies: readonly T[]): T | undefined => armies.find(({ isIdle, isSpeak }) => isIdle && !isSpeak);

export function getSpeakLanguage(occasion: number): string {
  const lines = Ini_Rules.ruleGenSpeechXml.filter(({ nType }) => Number(nType) === occasion);
  return lines[Math.round(Math.random() * (lines.length - 1))]?.strContent ?? '';
}
