import { Group } from '../../platform/controls/Group';
import type { TouchPoint } from '../../platform/display/events';
import { followLongTouch } from './longTouch';
import { TipsManager, type TipClass } from './TipsManager';

/** Put around anything by a skin, it gives that a tip, which comes with a long touch. */
export class TipComponent extends Group {
  /** The tip that shows the data; without one, a text. */
  tipsClass?: TipClass;
  tipsOffsetX = 5;
  tipsOffsetY = 5;
  private _tips: unknown;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
  }

  get tips(): unknown {
    return this._tips;
  }

  set tips(data: unknown) {
    this._tips = data;
    if (data == null) this.off('begin', this.onTouchBegin, this);
    else this.on('begin', this.onTouchBegin, this);
  }

  private onTouchBegin(begin: TouchPoint): void {
    const { x, y } = this.globalToLocal(begin.stageX, begin.stageY);
    followLongTouch(begin, () => TipsManager.showTips(this, this._tips, this.tipsClass, x, y, this.tipsOffsetX, this.tipsOffsetY));
  }
}
