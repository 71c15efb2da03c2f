import { isMet, type Cost } from '../../models/costs';
import type { Label } from '../../platform/controls/Label';
import { List } from '../../platform/controls/List';
import { TipsUtils } from '../tips/TipsUtils';
import { whenStocksChange } from '../utils/whenStocksChange';
import { itemGood } from './goods';
import { TextRow, type Texts } from './TextRow';

/** What something takes, a line for each; of items also how many are held. What is lacking stands in red. */
export class CostList extends List<Cost> {
  constructor() {
    super();
    this.itemRenderer = CostItem;
    this.selectable = false;
    whenStocksChange(this, () => this.dataProvider?.refresh());
  }

  /** Whether nothing is lacking. */
  get met(): boolean {
    return !!this.dataProvider?.source.every(isMet);
  }
}

export class CostItem extends TextRow<Cost> {
  protected static override readonly css: string = 'd c cost';
  declare caption: Label;
  declare value: Label;
  protected readonly texts: Texts<Cost> = { caption: 'name', value: ({ needed, held, item }) => (item ? `${held}/${needed}` : needed) };

  protected override dataChanged(): void {
    super.dataChanged();
    this.element.classList.toggle('lack', !isMet(this.data));
    // A window may lead to where the item is sold.
    this.touchEnabled = !!this.data.item;
    TipsUtils.explain(this, this.data.item ? itemGood(this.data.item).about : undefined);
  }
}
