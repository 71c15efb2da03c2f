import { Scene } from '../../core/Scene';
import type { Scroller } from '../../platform/controls/Scroller';
import type { TouchPoint } from '../../platform/display/events';
import { onPhone } from '../../platform/host';

/** A mouse that moves less far only touches. */
const STILL = 4;

/** A scene that is larger than the screen: the player moves over it, and finds it again where he left it. */
export abstract class LandscapeScene<D = undefined> extends Scene<D> {
  declare _scroller: Scroller;
  /** The place that a player looks for: the middle of what is seen first. */
  protected abstract readonly start: readonly [x: number, y: number];
  private place?: readonly [x: number, y: number];
  private held?: readonly [x: number, y: number];
  private dragged = false;

  /** How large the land is shown. */
  protected get landScale(): number {
    return 1;
  }

  protected override initView(): void {
    const { _scroller: scroller } = this;
    // A finger scrolls by itself; the mouse takes hold of the ground.
    if (!onPhone()) scroller.on('begin', this.onHold, this);
    scroller.element.addEventListener('click', (click) => this.dragged && click.stopPropagation(), true);
    scroller.on('scroll', () => (this.place = [scroller.scrollH, scroller.scrollV]));
  }

  protected override updateWindow(_data?: D): void {
    const { _scroller: scroller, landScale } = this;
    const [x, y] = this.place ?? [this.start[0] * landScale - scroller.width / 2, this.start[1] * landScale - scroller.height / 2];
    scroller.scrollH = x;
    scroller.scrollV = y;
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
