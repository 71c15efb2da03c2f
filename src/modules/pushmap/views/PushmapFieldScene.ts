import type { Given } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import { Tween } from '../../../platform/tween';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { FieldSpeech } from '../../../ui/field/FieldSpeech';
import { ChatEventType } from '../../chat/ChatEventType';
import { ChatWinType } from '../../chat/ChatWinType';
import { PushmapDataCache } from '../PushmapDataCache';
import { PushmapEventType } from '../PushmapEventType';
import { PushmapWinType } from '../PushmapWinType';
import { difficultyName, stageName } from '../stages';
import type { PushEnemyItem } from './PushEnemyItem';
import type { PushmapFieldEffect } from './PushmapFieldEffect';

const PLACES = 16;
const HOME = { x: 230, y: 290 };
/** Where the player's army stands while it fights. */
const REACH = 65;
/** The later stages lie in worse weather: by the first stage of each ground. */
const GROUNDS: readonly (readonly [from: number, picture: string])[] = [[16, 'fight_bg4'], [13, 'fight_bg3'], [11, 'fight_bg5'], [6, 'fight_bg2'], [1, 'fight_bg1']];

const cache = (): PushmapDataCache => PushmapDataCache.instance;

/** The field of a stage. The player touches an army to attack it; if he leaves it alone, his own attacks now and then by itself. */
export class PushmapFieldScene extends Scene<{ level: number }> {
  declare ground: Backdrop;
  declare btnClose: Button;
  declare btnChat: Button;
  declare _txtTitle: Label;
  declare _txtTime: Label;
  declare _effect: PushmapFieldEffect;
  declare _hero: PushEnemyItem;
  declare speech: FieldSpeech;
  readonly AUTOATT_INTERVAL = 10000;
  readonly AUTOATT_PROBABILITY = 0.33;
  private isInBattle = false;
  private battleNum = 0;
  private battleSeconds = 0;
  /** Every place of the field with where it lies, and those that are taken by the numbers of their armies. */
  private places: { army: PushEnemyItem; x: number; y: number }[] = [];
  private enemies = new Map<number, PushEnemyItem>();
  /** Owns what is still to come of the last fight. */
  private readonly steps = {};

  protected override initView(): void {
    this.places = Array.from({ length: PLACES }, (_, i) => {
      const army = this.partNamed<PushEnemyItem>(`_enemy${i + 1}`);
      return { army, x: army.x, y: army.y };
    });
    this.btnClose.on('tap', this.goHome, this);
    this.btnChat.on('tap', () => WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_Wnd));
    this.on('removed', () => {
      this._effect.reset();
      this.stop();
    });
    this.listen(PushmapEventType.NET_COMM_PUSHMAP_BEGIN_REPLAY, this.onBegin);
    this.listen(PushmapEventType.NET_COMM_PUSHMAP_SOLDIERCHANGE_REPLAY, this.onSoldierChangeReplay);
  }

  protected override updateWindow(): void {
    this.onBegin();
  }

  /** The field is given up with the line. */
  protected override comeBack(): void {
    ask('NET_COMM_PUSHMAP_LEAVE');
    hint('line_lost');
    WndOpenUtils.showLastScene();
  }

  private onBegin(): void {
    const { nLevel, nDifficulty, fieldInfoDic } = Object.assign(cache(), { isAllFail: false, isEndWar: false, nResult: -1 });
    this.stop();
    Object.assign(this, { isInBattle: false, battleNum: 0, battleSeconds: 0 });
    this.ground.source = GROUNDS.find(([from]) => nLevel >= from)?.[1] ?? '';
    this._txtTitle.text = `${stageName(nLevel)}(${difficultyName(nDifficulty)})`;
    this.showTime();
    this._effect.play();

    for (const { army, x, y } of this.places) Object.assign(army, { x, y, scaleX: 1, scaleY: 1, visible: false });
    const records = Object.values(fieldInfoDic).slice(0, PLACES);
    this.enemies = new Map(records.map((record, i) => {
      const { army } = this.places[i];
      record.isBoss = i === records.length - 1;
      army.visible = true;
      army.display(record);
      return [record.nId, army];
    }));
    Object.assign(this._hero, HOME);
    this._hero.display(cache().getMyFieldData());
    TimerManager.instance.doOnce(this.AUTOATT_INTERVAL, this.attackAlone, this);
    TimerManager.instance.doLoop(1000, this.tick, this);
  }

  private stop(): void {
    TimerManager.instance.clearAllTimer(this);
    this.speech.begin();
    for (const owner of [this.steps, this._hero, ...this.enemies.values()]) Tween.kill(owner);
  }

  private tick(): void {
    this.battleSeconds++;
    this.showTime();
    this.speech.passSecond(this.battleSeconds, [...this.enemies.values()]);
    // All the player's men have fallen, and the field is lost.
    if (cache().nResult >= 0 && !cache().isEndWar && !this.isInBattle && !this.allFailed()) this.end();
  }

  private showTime(): void {
    this._txtTime.text = sentence('unionWarField_2', TimeUtils.getTimeFromInt(this.battleSeconds, false));
  }

  private allFailed(): boolean {
    return [...this.enemies.values()].every(({ isFail }) => isFail);
  }

  /** After a sleep it attacks once, and makes up for nothing. */
  private attackAlone(): void {
    TimerManager.instance.doOnce(this.AUTOATT_INTERVAL, this.attackAlone, this);
    if (Math.random() >= this.AUTOATT_PROBABILITY || this.isInBattle || cache().isEndWar) return;
    [...this.enemies.values()].find(({ isIdle }) => isIdle)?.attack();
  }

  /** The player's army runs to whom it fought, stays for a while, and comes back. A new fight takes the place of what is left of the last. */
  private onSoldierChangeReplay({ nActive, nNPC, nArms2, nDropType, nDropEquip, nResourceNum }: Given<typeof PushmapEventType.NET_COMM_PUSHMAP_SOLDIERCHANGE_REPLAY>[0]): void {
    const enemy = this.enemies.get(nNPC);
    if (!enemy) return;
    const hero = this._hero;
    this.isInBattle = true;
    this.battleNum++;
    this.speech.passFight({ nActive, nArms2 }, enemy);

    Tween.kill(this.steps);
    this.run(enemy.x - REACH, enemy.y, () => this.onBack());
    hero.startDelay();
    enemy.startDelay();
    if (nArms2 <= 0) enemy.fail(nDropType, nDropEquip, nResourceNum);
  }

  private run(x: number, y: number, arrived?: () => void): void {
    const hero = this._hero;
    Tween.kill(hero);
    hero.element.classList.add('running');
    Tween.to(hero, 1, { x, y }, {
      onComplete: () => {
        hero.element.classList.remove('running');
        arrived?.();
      },
    });
  }

  private onBack(): void {
    Tween.call(3, () => this.run(HOME.x, HOME.y), this.steps);
    Tween.call(4, () => {
      this.isInBattle = false;
      if (cache().isEndWar) this.showEndEffect();
    }, this.steps);
    cache().isAllFail = this.allFailed();
    if (cache().isAllFail) Tween.call(4.5, () => this.showEndEffect(), this.steps);
  }

  /** Before the first fight, and once all is told, there is nothing to end. */
  private goHome(): void {
    if (this.battleNum) return this.end();
    if (cache().nResult < 0) ask('NET_COMM_PUSHMAP_LEAVE');
    WndOpenUtils.showLastScene();
  }

  private end(): void {
    cache().isEndWar = true;
    if (!this.isInBattle) this.showEndEffect();
  }

  /** The player's army gathers what the others left. */
  private showEndEffect(): void {
    const { x, y } = this._hero;
    for (const army of this.enemies.values()) {
      if (army.isFail) Tween.to(army, 1.5, { x, y, scaleX: 0.5, scaleY: 0.5 }, { onComplete: () => (army.visible = false) });
    }
    TimerManager.instance.doOnce(2000, this.showResult, this);
  }

  private showResult(): void {
    this._effect.reset();
    this.stop();
    this.battleNum = 0;
    const dropList = [...this.enemies.values()].flatMap(({ dropObj }) => dropObj ?? []);
    WndUtils.openByEvent(PushmapEventType.OPEN_PUSHMAP, PushmapWinType.Pushmap_ResultWnd, { result: Number(this.allFailed()), dropList });
  }
}
