import type { Group } from '../../../platform/controls/Group';
import { Component } from '../../../platform/display/Component';
import type { BitmapMovie } from '../../../ui/effects/BitmapMovie';

/** How an attempt ended: dragons and light, or smoke. */
export class AwakeSuccessView extends Component {
  declare success: BitmapMovie;
  declare fail: BitmapMovie;
  declare dragons: Group;

  display(isAwake: boolean): void {
    this.visible = true;
    this.dragons.visible = isAwake;
    const [shown, hidden] = isAwake ? [this.success, this.fail] : [this.fail, this.success];
    hidden.stop();
    hidden.visible = false;
    shown.visible = true;
    shown.gotoAndPlay(1);
  }
}
