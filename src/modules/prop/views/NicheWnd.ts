import { NormalWnd } from '../../../core/NormalWnd';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { PropEventType } from '../PropEventType';

/** A window for one thing of the bag. It stands in the bag's niche, as large as that is. */
export class NicheWnd<D = undefined> extends NormalWnd<D> {
  protected static override readonly css: string = 'd t c window niche';
  static place?: DisplayObject;

  protected override initView(): void {
    super.initView();
    this.listen(PropEventType.UPDATE_PROP, () => this.updateWindow(this._data));
  }

  override adjustPosition(): void {
    const { place } = NicheWnd;
    if (!place?.stage) return super.adjustPosition();
    const box = place.getBounds();
    this.scaleX = this.scaleY = box.width / place.element.offsetWidth;
    Object.assign(this, { x: box.x, y: box.y, width: place.element.offsetWidth, height: place.element.offsetHeight });
  }
}
