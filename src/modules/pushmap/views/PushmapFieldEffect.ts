import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { easing, Tween } from '../../../platform/tween';

/** The call to battle: two waves of riders cross the field, and the cry stands between them. */
export class PushmapFieldEffect extends Component {
  declare uptiao: Picture;
  declare downtiao: Picture;
  declare lblStart: Picture;

  play(): void {
    this.reset();
    const { uptiao, downtiao, lblStart } = this;
    uptiao.visible = downtiao.visible = lblStart.visible = true;
    const cross = (riders: Picture, x: number): Tween => Tween.to(riders, 1.5, { x }, { ease: easing.linear, onComplete: () => (riders.visible = false) });
    cross(uptiao, 800);
    cross(downtiao, 336);
    lblStart.scaleX = lblStart.scaleY = 0;
    Tween.to(lblStart, 0.5, { scaleX: 2, scaleY: 2 }, { delay: 1 });
    Tween.to(lblStart, 0.3, { scaleX: 1, scaleY: 1 }, { delay: 1.6 });
    Tween.call(2.4, () => (lblStart.visible = false), lblStart);
  }

  reset(): void {
    const { uptiao, downtiao, lblStart } = this;
    for (const part of [uptiao, downtiao, lblStart]) {
      Tween.kill(part);
      part.visible = false;
    }
    uptiao.x = -423;
    downtiao.x = 1469;
    lblStart.x = 523;
    lblStart.scaleX = lblStart.scaleY = 1;
  }
}
