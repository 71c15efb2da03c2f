import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { easing, Tween } from '../../platform/tween';
import { sentence } from '../../rules/LangPack2';
import { Hinter } from '../alerts/Hinter';

const NUMBERS = 5;
/** The last number stands for so long, whatever the pace. */
const LAST = 1;
/** From here on the numbers leap out. */
const LEAPING = 3;

/** Tells who fights on a field, as its gates open, what to do: his army waits for it. */
export const callToAttack = (): void => Hinter.show(sentence('field_attack'), { stall: 4000 });

/** How battle is joined on a field: the count from five, then two waves of riders cross it, and the cry stands between them. */
export class FieldGates extends Component {
  declare lbldaoshu: Picture;
  declare uptiao: Picture;
  declare downtiao: Picture;
  declare lblStart: Picture;
  /** Seconds that the riders take, from where to where. */
  crossing = 1.5;
  upper: readonly [from: number, to: number] = [-423, 800];
  lower: readonly [from: number, to: number] = [1469, 336];
  /** When the cry is heard. */
  cryAfter = 1;

  protected override childrenCreated(): void {
    this.touchChildren = false;
    this.uptiao.moving = this.downtiao.moving = true;
    this.on('removed', this.reset, this);
    this.reset();
  }

  /** Shows five to one, each for so many seconds, and opens the gates. */
  countDown(seconds: number, opened?: () => void): void {
    this.reset();
    for (let n = NUMBERS; n; n--) Tween.call((NUMBERS - n) * seconds, () => this.show(n), this);
    Tween.call((NUMBERS - 1) * seconds + LAST, () => this.play(opened), this);
  }

  play(opened?: () => void): void {
    this.reset();
    const { uptiao, downtiao, lblStart, crossing, cryAfter } = this;
    uptiao.visible = downtiao.visible = lblStart.visible = true;
    for (const [riders, x] of [[uptiao, this.upper[1]], [downtiao, this.lower[1]]] as const) {
      Tween.to(riders, crossing, { x }, { ease: easing.linear, onComplete: () => (riders.visible = false) });
    }
    lblStart.scaleX = lblStart.scaleY = 0;
    Tween.to(lblStart, 0.5, { scaleX: 2, scaleY: 2 }, { delay: cryAfter });
    Tween.to(lblStart, 0.3, { scaleX: 1, scaleY: 1 }, { delay: cryAfter + 0.6 });
    Tween.to(lblStart, 0.3, { alpha: 0 }, { delay: cryAfter + 1.4, onComplete: () => (lblStart.visible = false) });
    if (opened) Tween.call(crossing, opened, this);
  }

  /** Nothing is seen of it, and nothing of it is still to come. */
  reset(): void {
    const { lbldaoshu, uptiao, downtiao, lblStart } = this;
    Tween.kill(this);
    for (const part of [lbldaoshu, uptiao, downtiao, lblStart]) {
      Tween.kill(part);
      part.visible = false;
      part.scaleX = part.scaleY = part.alpha = 1;
    }
    [uptiao.x] = this.upper;
    [downtiao.x] = this.lower;
  }

  private show(n: number): void {
    const { lbldaoshu } = this;
    Tween.kill(lbldaoshu);
    lbldaoshu.source = `field_num${n}`;
    lbldaoshu.visible = true;
    lbldaoshu.scaleX = lbldaoshu.scaleY = 1;
    if (n <= LEAPING) Tween.fromTo(lbldaoshu, 0.5, { scaleX: 0, scaleY: 0 }, { scaleX: 1, scaleY: 1 }, { ease: easing.back.out });
  }
}
