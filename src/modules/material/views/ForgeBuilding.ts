import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { isMet, stockCost, type Cost } from '../../../models/costs';
import type { ForgeData } from '../../../models/ForgeData';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { placesOf, QueueItem, type Place } from '../../inside/views/QueueItem';
import type { SpeedUp } from '../../prop/useItem';
import { MaterialEventType } from '../MaterialEventType';

export interface Product {
  /** The item. */
  type: number;
  /** What its texts begin with. */
  texts: string;
  /** The good of the city that it is made of. */
  stock: 'nIron' | 'nWood';
  /** The kind of items that hasten it. */
  propKind: number;
}

interface ForgePlace extends Place<ForgeData> {
  product: Product;
}

/** Starts the making of a material, and shows what is being made. */
export class ForgeBuilding extends Component {
  declare exhibit: Exhibit;
  declare _label1: Label;
  declare _label2: Label;
  declare _label3: Label;
  declare _txtNum: Label;
  declare _btnForge: Button;
  declare _forgeListView: List<ForgePlace>;
  private product!: Product;

  protected override childrenCreated(): void {
    this._forgeListView.selectable = false;
    this._btnForge.on('tap', () => this.beginMake());
    for (const event of MaterialEventType.QUEUES) listen(this, event, () => this.display());
    whenStocksChange(this, this.count);
  }

  /** What one piece takes. */
  private get cost(): Cost {
    const { type, stock } = this.product;
    return stockCost(stock, Ini_Rules.ruleForgeDict[type]![stock]);
  }

  private get jobs(): ForgeData[] {
    return (UserInfoModel.dictTimerForge[this.product.type] ?? []).filter(({ nState }) => nState === 1);
  }

  setProduct(product: Product): void {
    this.create();
    this.product = product;
    const text = (n: number): string => sentence(`${product.texts}_initial_${n}`);
    this.exhibit.good = itemGood(product.type);
    this._label1.text = sentence(`${product.texts}_setRule`, this.cost.needed);
    this._label2.text = text(2);
    this._label3.text = text(4);
    this._btnForge.label = text(3);
  }

  display(): void {
    this.count();
    this._forgeListView.dataProvider = placesOf(this.jobs).map((place) => ({ ...place, product: this.product }));
  }

  private count(): void {
    this._txtNum.text = PropDictModel.bHavePorpNumByType(this.product.type);
  }

  private beginMake(): void {
    const { type, texts } = this.product;
    if (!isMet(this.cost)) return hint('Widget_ForgeBuilding_beginMake');
    if (this.jobs.length >= 3) return hint('Widget_ForgeBuilding_beginMake_1', sentence(`${texts}_initial`), sentence(`${texts}_initial_1`));
    ask('NET_COMM_EQUIPMENTFORGEBEGIN', { material: type, num: 1 });
  }
}

export class ForgeListItem extends QueueItem<ForgeData> {
  declare img: Picture;

  protected get speedUp(): SpeedUp {
    return { command: 'NET_COMM_EQUIPMENTFORGESPEEDUP_IRON', propKind: (this.data as ForgePlace).product.propKind };
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { job, product } = this.data as ForgePlace;
    this.img.source = largePicture(itemGood(product.type).picture);
    this.img.element.className = `pic ${job ? (this.itemIndex ? '' : 'hot') : 'ghost'}`;
  }

  protected cancel({ nDBId }: ForgeData): void {
    ask('NET_COMM_EQUIPMENTFORGECANCEL', { nDBId });
  }
}
