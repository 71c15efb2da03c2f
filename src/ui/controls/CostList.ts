import { listen } from '../../core/listen';
import { isMet, type Cost } from '../../models/costs';
import { PropDictModel } from '../../models/PropDictModel';
import { ShopEventType } from '../../modules/shop/ShopEventType';
import type { Label } from '../../platform/controls/Label';
import { List } from '../../platform/controls/List';
import { TipsUtils } from '../tips/TipsUtils';
import { itemGood } from './goods';
import { TextRow, type Texts } from './TextRow';

/** What something takes, a line for each; of items also how many are held. What is lacking stands in red. */
export class CostList extends List<Cost> {
  constructor() {
    super();
    this.itemRenderer = CostItem;
    this.selectable = false;
    listen(this, ShopEventType.NET_COMM_SHOPBUYPROP_REPLAY, () => {
      this.dataProvider = this.dataProvider?.source.map((cost) => (cost.item ? { ...cost, held: PropDictModel.bHavePorpNumByType(cost.item) } : cost));
    });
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
