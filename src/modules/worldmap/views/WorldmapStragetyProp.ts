import { announce } from '../../../core/GEventDispatcher';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { WorldmapEventType as E } from '../WorldmapEventType';

/** The schemes that go along in a war. Of the last three, the engines, an army takes one. */
const SCHEMES = [C.PROP_MANTIANGUOHAI, C.PROP_KONGMINGDENG, C.PROP_LIEHUOJIAN, C.PROP_TOUSHICHE];
const ENGINES = SCHEMES.slice(1);

interface Scheme {
  item: number;
  added: boolean;
}

export class WorldmapStragetyPropItem extends ItemRenderer<Scheme> {
  declare slot: Slot;
  declare lbl: Label;
  declare btn: Button;

  protected override dataChanged(): void {
    const { item, added } = this.data;
    const good = itemGood(item);
    this.slot.good = good;
    this.slot.selected = added;
    this.lbl.text = good.name;
    this.btn.label = sentence(added ? 'tipCancel' : PropDictModel.bHavePorpByType(item) ? 'command_41' : 'command_20');
  }
}

/** Adds schemes to a campaign, and takes them back. */
export class WorldmapStragetyProp extends Component {
  declare _list: List<Scheme>;
  /** Whether it asks before it adds one. */
  asks = false;
  private added: number[] = [];

  protected override childrenCreated(): void {
    this._list.selectable = false;
    this._list.on('itemTap', (e) => this.choose(e.data!.item));
    whenStocksChange(this, this.draw);
  }

  /** Those that the campaign takes along already. */
  set schemes(added: readonly number[]) {
    this.added = [...added];
    this.draw();
  }

  private draw(): void {
    this._list.dataProvider = SCHEMES.map((item) => ({ item, added: this.added.includes(item) }));
  }

  private choose({ item, added }: Scheme): void {
    if (!ShopUtils.has(item, 1, undefined, C.SHOP_ZHANZHENGMOULUE)) return;
    if (!added && ENGINES.includes(item) && this.added.some((other) => ENGINES.includes(other))) return hint('Dlg_Campaign_onCampaign_15');
    const change = (): void => {
      this.schemes = added ? this.added.filter((other) => other !== item) : [...this.added, item];
      announce(added ? E.MSG_CAMPAIGN_DELETE_PROP : E.MSG_CAMPAIGN_USE_PROP, item);
    };
    if (this.asks && !added) Alert.confirm(sentence('Dlg_PropConsume_onPropClick', itemName(item)), change);
    else change();
  }
}
