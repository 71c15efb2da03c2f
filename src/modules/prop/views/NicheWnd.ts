import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';

/** A window for one thing of the bag. It stands in the bag's niche, as large as that is. */
export class NicheWnd<D = undefined> extends NormalWnd<D> {
  protected static override readonly css: string = 'd t c window niche';
  static place?: DisplayObject;

  protected override initView(): void {
    super.initView();
    this.listen(PropEventType.UPDATE_PROP, () => this.updateWindow(this._data));
  }

  /** The frame's button lies on that of the bag, and closes it too. Escape goes one step back. */
  protected override onCloseBtnClickHandle(): void {
    this.close();
    WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.Prop_Wnd);
  }

  override stepBack(): boolean {
    this.close();
    return true;
  }

  override adjustPosition(): void {
    const { place } = NicheWnd;
    if (!place?.stage) return super.adjustPosition();
    const box = place.getBounds();
    this.scaleX = this.scaleY = box.width / place.element.offsetWidth;
    Object.assign(this, { x: box.x, y: box.y, width: place.element.offsetWidth, height: place.element.offsetHeight });
  }
}
