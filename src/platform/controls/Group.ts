import { DisplayObject } from '../display/DisplayObject';

export type Layout = 'free' | 'row' | 'column' | 'tile';

/** Holds others: each at its own place, or side by side as the layout says. */
export class Group extends DisplayObject {
  protected static override readonly css: string = 'd g';
  private _layout: Layout = 'free';

  override get flows(): boolean {
    return this._layout !== 'free';
  }

  get layout(): Layout {
    return this._layout;
  }

  set layout(value: Layout) {
    this.element.classList.remove(this._layout);
    this.element.classList.add(value);
    this._layout = value;
  }

  /** How many stand in a line of tiles. */
  set columns(count: number) {
    this.element.style.gridTemplateColumns = `repeat(${count},max-content)`;
  }

  /** The width of a tile, where as many stand in a line as there is room for. */
  set tile(units: number) {
    this.element.style.gridTemplateColumns = `repeat(auto-fill,${units}px)`;
  }

  /** The widths of a table's columns, for the head and the rows within: "70 160 1fr". */
  set cells(widths: string) {
    this.element.style.setProperty('--cells', widths.split(' ').map((w) => (w.endsWith('fr') ? w : `${w}px`)).join(' '));
  }

  set gap(units: number) {
    this.element.style.gap = `${units}px`;
  }

  /** The distance from the edges, as in CSS: "12" or "4 12". */
  set padding(units: number | string) {
    this.element.style.padding = String(units).split(' ').map((u) => `${u}px`).join(' ');
  }

  /** Where children stand across the line: start, center, end. */
  set align(value: string) {
    this.element.style.alignItems = value;
  }

  /** Where children stand along the line: start, center, end, space-between. */
  set justify(value: string) {
    this.element.style.justifyContent = value;
  }
}

/** Shows one of its children at a time. */
export class ViewStack extends Group {
  private _selectedIndex = 0;

  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(value: number) {
    this._selectedIndex = value;
    this.children.forEach((page, i) => (page.included = i === value));
  }

  override addChildAt<T extends DisplayObject>(child: T, index: number): T {
    super.addChildAt(child, index);
    this.selectedIndex = this._selectedIndex;
    return child;
  }
}
