/*
 * Runs the market for gold, rice, wood and iron, where a wish names a ware, an amount and a price.
 * The view asks for a page of wishes and passes the reply to its table; the rows then let the
 * player sell to somebody else's wish. The order form checks its input before it sends a new wish,
 * and the list of own wishes lets the player cancel them. After a sale or a cancellation the list
 * concerned is asked for again instead of being changed in place.
 */
import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { Reply } from '../../../net/messages';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import { TextRow } from '../../../ui/controls/TextRow';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { confirm, LEAST, refusalOf, timeLeft, wareName, WARES } from '../deals';
import { TradeEventType as E } from '../TradeEventType';
import { Orders, TradeMarket } from './TradeMarket';

type Wish = Reply<'NET_COMM_TRADE_RESOURCE_LIST'>['arr'][number];
type OwnWish = Reply<'NET_COMM_TRADE_RESOURCE_CHECKORDER'>['arr'][number];
/** So much reputation a seller needs. */
const KNOWN = 500000;

/** Here players say what goods they want; who has them sells. */
export class TradeResourceView extends TradeMarket<Wish> {
  declare _resourcetb: TabBar;
  declare _tradeResourceMark: TradeResourceMark;
  declare _tradeResourceOrder: TradeResourceOrder;

  protected override childrenCreated(): void {
    super.childrenCreated();
    listen(this, E.NET_COMM_TRADE_RESOURCE_LIST_REPLAY, this.showPage);
    // Once a wish has been placed, the player is led back to the first page of the market.
    listen(this, E.NET_COMM_TRADE_RESOURCE_ORDER_REPLAY, this.refreshView);
  }

  protected get tabs(): TabBar {
    return this._resourcetb;
  }

  protected get market(): TradeResourceMark {
    return this._tradeResourceMark;
  }

  protected openPage(page: number): void {
    ask('NET_COMM_TRADE_RESOURCE_LIST', { page });
  }

  protected prepareOffer(): void {
    this._tradeResourceOrder.reset();
  }

  protected askForOwn(): void {
    ask('NET_COMM_TRADE_RESOURCE_CHECKORDER');
  }
}

export class TradeResourceMark extends Orders<Wish> {
  protected override childrenCreated(): void {
    // This table just sends the request. The list reply is heard by TradeResourceView, which fills
    // the table through showPage.
    listen(this, E.NET_COMM_TRADE_RESOURCE_SELL_REPLAY, () => ask('NET_COMM_TRADE_RESOURCE_LIST', { page: 0 }));
  }
}

/**
 * Shared by the market rows and the player's own rows, so both kinds of order need nType, nNum,
 * nMoney and nTime. A string names a field of the order, a function works the text out.
 */
const GOODS = { name: ({ nType }: OwnWish) => wareName(nType), num: 'nNum', price: 'nMoney', rest: ({ nTime }: OwnWish) => timeLeft(nTime) } as const;

export class TradeResourceMarkItem extends TextRow<Wish> {
  declare image: Picture;
  declare _btnSell: Button;
  protected readonly texts = GOODS;

  protected override childrenCreated(): void {
    this._btnSell.on('tap', this.sell, this);
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.image.source = WARES[this.data.nType]?.picture ?? '';
    const isOwn = this.data.nUserId === UserInfoModel.nId;
    // The class and the button are set either way, not just for own orders, so a row that is given
    // another order keeps nothing of the previous one.
    this.element.classList.toggle('own-order', isOwn);
    this._btnSell.enabled = !isOwn;
  }

  private sell(): void {
    // The values are taken before the dialog opens. If the row gets other data meanwhile, the
    // order that is sold is still the one the player read about.
    const { nId: order, nType, nNum, nMoney } = this.data;
    const ware = WARES[nType];
    // Exactly 500000 is enough; 499999 is refused. Reputation is checked before stock, so a player
    // who lacks both reads about reputation.
    if (UserInfoModel.nMark < KNOWN) return hint('Widget_TradeResourceMark_0');
    // The stock is looked up in the city through the ware's own field name. With 300 in stock a
    // wish for 301 is refused and one for 300 goes on to the dialog.
    if (ware && UserInfoModel.objCity[ware.stock] < nNum) return hint(ware.lacking);
    confirm(`${sentence('Widget_TradeEquipMark_7', nNum, wareName(nType), nMoney)}\n${sentence('Widget_TradeResourceMark_6')}`, () =>
      ask('NET_COMM_TRADE_RESOURCE_SELL', { order }));
  }
}

/**
 * The order here is the order in the combo box. Each type needs an entry with a picture in WARES,
 * because showWare reads it without a check.
 */
const CHOICE = [C.RESOURCE_GOLD, C.RESOURCE_RICE, C.RESOURCE_WOOD, C.RESOURCE_IRON];

/** What the player wants, and what he gives for it. */
export class TradeResourceOrder extends Component {
  declare image: Picture;
  declare txtInput1: VirtualTextInput;
  declare txtInput2: VirtualTextInput;
  declare combo: ComboBox<{ label: string; type: number }>;
  declare okBtn: Button;
  declare txt: Label;

  protected override childrenCreated(): void {
    this.okBtn.on('tap', this.order, this);
    for (const field of [this.txtInput1, this.txtInput2]) field.on('enter', this.order, this);
    this.combo.on('change', this.showWare, this);
  }

  /**
   * Called each time the offer tab is shown, so input left from an earlier visit is dropped.
   */
  reset(): void {
    this.create();
    this.txtInput1.text = this.txtInput2.text = '';
    this.txt.text = `${sentence('Widget_TradeEquipSell_2')}\n${sentence('Widget_TradeResourceOrder_4', ...LEAST)}`;
    this.combo.dataProvider = CHOICE.map((type) => ({ label: wareName(type), type }));
    // A ware has to be selected before showWare runs, since it relies on selectedItem being there.
    this.combo.selectedIndex = 0;
    this.showWare();
  }

  private showWare(): void {
    this.image.source = WARES[this.combo.selectedItem!.type]!.picture;
  }

  private order(): void {
    // The first field is the price and the second the amount. Text without a leading number
    // becomes 0 and "12x" becomes 12; refusalOf then judges the numbers.
    const [price, num] = [this.txtInput1, this.txtInput2].map(({ text }) => parseInt(text, 10) || 0);
    const { type } = this.combo.selectedItem!;
    const refusal = refusalOf(type, price, num);
    // A refusal is the list of arguments for hint: the text key, then whatever values go into the
    // text.
    if (refusal) return hint(...refusal);
    // Without the permit the dialog merely informs: confirming it does nothing, and no order is
    // sent.
    if (!PropDictModel.bHavePorpByType(C.PROP_JIAOYIZHENG)) return confirm(sentence('Widget_TradeResourceOrder_12'), () => {});
    ask('NET_COMM_TRADE_RESOURCE_ORDER', { type, num, price });
  }
}

export class TradeResourceCheck extends Orders<OwnWish> {
  protected override childrenCreated(): void {
    // The request is sent by askForOwn when the tab for own orders is shown; its reply ends here,
    // not in the view.
    listen(this, E.NET_COMM_TRADE_RESOURCE_CHECKORDER_REPLAY, ({ arr }) => (this.orders = arr));
    // The reply does not say which order has ended.
    listen(this, E.NET_COMM_TRADE_RESOURCE_CANCEL_REPLAY, () => ask('NET_COMM_TRADE_RESOURCE_CHECKORDER'));
  }
}

export class TradeResourceCheckItem extends TextRow<OwnWish> {
  declare image: Picture;
  declare btnLabel: Button;
  protected readonly texts = GOODS;

  protected override childrenCreated(): void {
    this.btnLabel.on('tap', () => {
      // Read before the dialog opens, so that the confirmed cancellation keeps to the order that
      // was tapped.
      const { nId: order } = this.data;
      confirm(sentence('Widget_TradeEquipCheck_3'), () => ask('NET_COMM_TRADE_RESOURCE_CANCEL', { order }));
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.image.source = WARES[this.data.nType]?.picture ?? '';
  }
}
