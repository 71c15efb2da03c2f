import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Scroller } from '../../../platform/controls/Scroller';
import type { ItemTap } from '../../../platform/display/events';
import type { DispatchedEvent } from '../../../platform/EventDispatcher';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { goodOf, goodsOn, marketOf, priceOf, SHOP_TABS } from '../goodsOnSale';
import type { ShopLine } from '../ShopDataCache';
import { ShopEventType } from '../ShopEventType';
import { ShopWinType } from '../ShopWinType';

type Tab = (typeof SHOP_TABS)[number];
type Market = Reply<'NET_COMM_NPCSHOP_ITEM'> & { shopType?: number };

const MERCHANT = 6;
const NEWCOMER_LOGINS = 3;
/** Where the stall begins, beside the drawers and without them. */
const [BESIDE, ALONE] = [244, 88];

/** The shop: drawers for the kinds of goods and a stall. The market of a defeated force has the stall alone. */
export class ShopWnd extends NormalWnd<{ type: number } | Market | undefined> {
  declare _listTitle: List<Tab>;
  declare _listItem: List<ShopLine>;
  declare _shelf: Scroller;
  declare stall: Group;
  declare heading: Label;
  private firstTap = false;

  protected override initView(): void {
    super.initView();
    this._listTitle.dataProvider = SHOP_TABS;
    this._listTitle.on('itemTap', (e: DispatchedEvent<ItemTap<Tab>>) => this.showTab(e.data!.item[0]));
    this._listItem.selectable = false;
    this._listItem.on('itemTap', (e: DispatchedEvent<ItemTap<ShopLine>>) => this.buy(e.data!.item));
    this.listen(ShopEventType.UPDATE_SHOP, ({ type }) => this.showTab(type));
    this.listen(ShopEventType.UPDATE_NPCSHOP, (market) => this.showMarket(market));
  }

  protected override updateWindow(data: { type: number } | Market | undefined): void {
    if (data && 'arrItem' in data) return this.showMarket(data);
    this.showTab(data?.type ?? C.SHOP_REMAISHANGPIN);
    if (this.firstTap || UserInfoModel.nLogCount >= NEWCOMER_LOGINS) return;
    this.firstTap = true;
    CongratulationIntroWnd.show(MERCHANT, sentence('Dlg_Shop_addIntro_1'));
  }

  private showTab(type: number): void {
    const index = SHOP_TABS.findIndex(([tab]) => tab === type);
    this._listTitle.selectedIndex = index;
    this._title!.text = sentence('Dlg_Shop_strName');
    this.showGoods(sentence(SHOP_TABS[index]?.[1] ?? 'Dlg_Shop_strName'), goodsOn(type), false);
  }

  private showMarket(market: Market): void {
    const { title, goods } = marketOf(market);
    this._title!.text = sentence('Module_Shop_setNpcItem_1');
    this.showGoods(title, goods, true);
  }

  private showGoods(heading: string, goods: ShopLine[], alone: boolean): void {
    this._listTitle.included = !alone;
    this.stall.left = alone ? ALONE : BESIDE;
    this.heading.text = heading;
    this._listItem.dataProvider = goods;
    this._shelf.scrollV = 0;
  }

  private buy(line: ShopLine): void {
    WndUtils.openByEvent(ShopEventType.OPEN_SHOP, line.npcLevel === undefined ? ShopWinType.Buy_Wnd : ShopWinType.NPCBUY_Wnd, line);
  }
}

/** A drawer. */
export class ShopListTitle extends ItemRenderer<Tab> {
  declare icon: Picture;
  declare lbl: Label;

  protected override dataChanged(): void {
    const [type, label] = this.data;
    this.icon.source = `goods_${type}`;
    this.lbl.text = sentence(label);
  }
}

/** A thing on sale, its price hanging from the board. */
export class ShopListItem extends ItemRenderer<ShopLine> {
  declare _imgProp: PictureFrame;
  declare _propName: Label;
  declare _propPrice: Label;

  protected override dataChanged(): void {
    const good = goodOf(this.data);
    const { price, unit } = priceOf(this.data);
    this._imgProp.good = good;
    this._propName.text = good.name;
    this._propPrice.text = price + unit;
  }
}
