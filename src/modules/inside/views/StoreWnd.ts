import type { ProgressBar } from '../../../platform/controls/bars';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { LangPack2 } from '../../../rules/LangPack2';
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

  refresh(): void {
    this.create();
    this._list.dataProvider = storage();
  }
}

const NAMES = { rice: 'source_2', wood: 'source_3', iron: 'source_4' } as const;

export class StoreItem extends TextRow<Stored> {
  declare image: Picture;
  declare fill: ProgressBar;
  declare memo: Label;
  protected readonly texts = {
    name: ({ good }: Stored) => LangPack2.sentence(NAMES[good]), safe: 'safe', unsafe: ({ amount, safe }: Stored) => amount - safe, amount: 'amount', house: 'capacity',
    memo: ({ isFull }: Stored) => LangPack2.sentence(isFull ? 'Widget_StoreHouse_display' : 'Widget_StoreHouse_display2'),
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
