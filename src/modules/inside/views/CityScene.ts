import { Scene } from '../../../core/Scene';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Scroller } from '../../../platform/controls/Scroller';
import type { TouchPoint } from '../../../platform/display/events';
import { onPhone } from '../../../platform/host';
import { LangPack2 } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import type { CityView } from './CityView';

/** A mouse that moves less far only touches. */
const STILL = 4;

/** A scene that is larger than the screen: the player moves over it, and finds it again where he left it. */
export abstract class CityScene extends Scene {
  declare _scroller: Scroller;
  declare _view: CityView;
  /** The place that a player looks for: the middle of what is seen first. */
  protected abstract readonly start: readonly [x: number, y: number];
  private place?: readonly [x: number, y: number];
  private held?: readonly [x: number, y: number];
  private dragged = false;
  private firstTap = false;

  protected override initView(): void {
    const { _scroller: scroller } = this;
    // A finger scrolls by itself; the mouse takes hold of the ground.
    if (!onPhone()) scroller.on('begin', this.onHold, this);
    scroller.element.addEventListener('click', (click) => this.dragged && click.stopPropagation(), true);
    scroller.on('scroll', () => (this.place = [scroller.scrollH, scroller.scrollV]));
  }

  protected override updateWindow(_data: unknown): void {
    const { _scroller: scroller, _view: { base } } = this;
    const [x, y] = this.place ?? [this.start[0] * base.scaleX - scroller.width / 2, this.start[1] * base.scaleY - scroller.height / 2];
    scroller.scrollH = x;
    scroller.scrollV = y;
  }

  /** A general tells the newcomer, the first time that the scene is seen, what can be done here. */
  protected greet(portrait: number, text: string): void {
    if (!this.firstTap && !onPhone() && UserInfoModel.nLogCount < 3) CongratulationIntroWnd.show(portrait, LangPack2.sentence(text));
    this.firstTap = true;
  }

  private onHold({ stageX, stageY }: TouchPoint): void {
    this.held = [this._scroller.scrollH + stageX, this._scroller.scrollV + stageY];
    this.dragged = false;
    this.stage!.on('move', this.onDrag, this).on('end', this.onRelease, this).on('cancel', this.onRelease, this);
  }

  private onDrag({ stageX, stageY }: TouchPoint): void {
    const [x, y] = [this.held![0] - stageX, this.held![1] - stageY];
    this.dragged ||= Math.hypot(x - this._scroller.scrollH, y - this._scroller.scrollV) > STILL;
    if (!this.dragged) return;
    this._scroller.scrollH = x;
    this._scroller.scrollV = y;
  }

  private onRelease(): void {
    this.stage?.off('move', this.onDrag, this).off('end', this.onRelease, this).off('cancel', this.onRelease, this);
  }
}
