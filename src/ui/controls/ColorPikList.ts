import { announce } from '../../core/GEventDispatcher';
import { cssColor } from '../../platform/controls/ink';
import { ItemRenderer, List } from '../../platform/controls/List';

export interface ColorEntry {
  index: number;
  color: number;
  /** Announced on the global bus, with index and colour, when the colour is touched. */
  event: string;
}

export class ColorPikItem extends ItemRenderer<ColorEntry> {
  protected static override readonly css: string = 'd t c item frame swatch';

  constructor() {
    super();
    this.on('tap', () => {
      const { event, index, color } = this.data;
      announce(event, { index, color });
    });
  }

  protected override dataChanged(): void {
    this.element.style.backgroundColor = cssColor(this.data.color);
  }
}

/** Colours to choose from. */
export class ColorPikList extends List<ColorEntry> {
  constructor() {
    super();
    this.layout = 'tile';
    this.columns = 6;
    this.gap = 6;
    this.itemRenderer = ColorPikItem;
  }

  updateList(colors: readonly ColorEntry[]): void {
    this.dataProvider = colors;
  }
}
