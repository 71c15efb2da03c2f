import { cssColor } from '../../platform/controls/ink';
import { Rect } from '../../platform/controls/Rect';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** The lines of a table: its border, one after each column, one under its head. */
export class DataGrid extends DisplayObject {
  protected static override readonly css: string = 'd lines';
  private readonly gridHeadGroup = this.addChild(new Rect());
  private readonly gridSeparatorGroup = this.addChild(new Rect());
  private columns: DisplayObject[] = [];

  constructor() {
    super();
    this.gridHeadGroup.fillAlpha = this.gridSeparatorGroup.fillAlpha = 0;
    this.gridHeadGroup.look = 'over';
    for (const part of [this.gridHeadGroup, this.gridSeparatorGroup]) part.left = part.right = 0;
    this.gridSeparatorGroup.bottom = 0;
  }

  /** The colour of all lines, instead of the theme's. */
  set borderColor(color: number) {
    this.element.style.setProperty('--rule', cssColor(color));
    this.gridHeadGroup.element.style.borderColor = cssColor(color);
  }

  set rowWidths(widths: readonly number[]) {
    for (const column of this.columns) column.removeFromParent();
    let x = 0;
    this.columns = widths.map((width) => {
      const column = this.addChild(new DisplayObject());
      column.look = 'upright';
      column.x = x += width;
      return column;
    });
  }

  /** The height of the head. */
  set rowHeight(height: number) {
    this.gridHeadGroup.height = height;
    this.gridSeparatorGroup.top = height;
  }

  set headFillColor(color: number) {
    this.gridHeadGroup.fillColor = color;
  }

  set headFillAlpha(alpha: number) {
    this.gridHeadGroup.fillAlpha = alpha;
  }

  set separatorFillColor(color: number) {
    this.gridSeparatorGroup.fillColor = color;
  }

  set separatorFillAlpha(alpha: number) {
    this.gridSeparatorGroup.fillAlpha = alpha;
  }
}
