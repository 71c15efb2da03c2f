import { cssColor } from '../../platform/controls/ink';
import { Rect } from '../../platform/controls/Rect';

/** A filled rectangle with an outline. */
export class ECanvas extends Rect {
  refresh(fillColor = 0, fillAlpha = 0.1, borderColor = 0, borderAlpha = 1): void {
    this.refreshBack(fillColor, fillAlpha);
    this.refreshBorder(borderColor, borderAlpha);
  }

  refreshBack(fillColor = 0, fillAlpha = 0.1): void {
    this.fillColor = fillColor;
    this.fillAlpha = fillAlpha;
  }

  refreshBorder(borderColor = 0, borderAlpha = 1): void {
    this.element.style.border = `1px solid ${cssColor(borderColor, borderAlpha)}`;
  }
}
