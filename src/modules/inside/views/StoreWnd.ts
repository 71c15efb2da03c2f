import type { ProgressBar } from '../../../platform/controls/bars';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { sentence } from '../../../rules/LangPack2';
import { TextRow } from '../../../ui/controls/TextRow';
import { storage, type Stored } from '../storage';
import { BuildingBaseInfoWnd } from './BuildingBaseInfoWnd';

/** The store: how much of the goods lies in it, and how much of that is safe. */
export class StoreWnd extends BuildingBaseInfoWnd {
  declare _storeView: StoreView;
  protected readonly tabs = [['', '_storeView']] as const;

  protected override update(): void {
    super.update();
    this._storeView.refresh();
  }
}

export class StoreView extends Component {
  declare _list: List<Stored>;
  declare rice: Heap;
  declare wood: Heap;
  declare iron: Heap;

  refresh(): void {
    this.create();
    const goods = storage();
    this._list.dataProvider = goods;
    for (const { good, amount, capacity } of goods) this[good].show(good, amount / capacity);
  }
}

/** Three below, two upon them, one on top. */
const PLACES = [[0, 0], [46, 0], [92, 0], [23, 28], [69, 28], [46, 56]] as const;

/** What lies there of a good: the fuller the store, the higher. */
export class Heap extends DisplayObject {
  protected static override readonly css: string = 'd heap';
  private readonly pieces = PLACES.map(([x, up]) => {
    const piece = this.addChild(new Picture());
    return Object.assign(piece, { x, y: 54 - up });
  });

  show(good: Stored['good'], part: number): void {
    this.pieces.forEach((piece, i) => {
      piece.source = `stock_${good}`;
      piece.visible = i < Math.ceil(part * PLACES.length);
    });
  }
}

const NAMES = { rice: 'source_2', wood: 'source_3', iron: 'source_4' } as const;

export class StoreItem extends TextRow<Stored> {
  declare image: Picture;
  declare fill: ProgressBar;
  declare memo: Label;
  protected readonly texts = {
    name: ({ good }: Stored) => sentence(NAMES[good]), safe: 'safe', unsafe: ({ amount, safe }: Stored) => amount - safe, amount: 'amount', house: 'capacity',
    memo: ({ isFull }: Stored) => sentence(isFull ? 'Widget_StoreHouse_display' : 'Widget_StoreHouse_display2'),
  } as const;

  protected override dataChanged(): void {
    super.dataChanged();
    const { good, amount, capacity, isFull } = this.data;
    this.image.source = `ware_${good}`;
    this.fill.maximum = capacity;
    this.fill.value = Math.min(amount, capacity);
    this.memo.style = isFull ? 'defaultsy_33' : 'defaultsy_10';
  }
}
