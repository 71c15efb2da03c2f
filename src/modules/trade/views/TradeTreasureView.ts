/*
 * Runs the market for rare items and horses. The view asks for pages of orders and fills the
 * table, whose rows buy; a second table holds the player's own orders, whose rows cancel. Between
 * them stands a list of treasures the player holds, and a tap on one opens the window that asks
 * for a price. Orders are turned into picture, name and text by describe, and both tables drop
 * those it cannot describe before any row sees them.
 */
import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List, type TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { Reply } from '../../../net/messages';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { TextRow } from '../../../ui/controls/TextRow';
import { askToBuy, confirm, describe, permitsFor, timeLeft } from '../deals';
import { TradeEventType as E } from '../TradeEventType';
import { TradeManager, type Treasure } from '../TradeManager';
import { TradeWinType } from '../TradeWinType';
import { Orders, TradeMarket } from './TradeMarket';

type Rarity = Reply<'NET_COMM_PROP_TRADE_INFO'>['arr'][number];
type OwnRarity = Reply<'NET_COMM_PROP_SELF_TRADE_LIST'>['arr'][number];

/** The pavilion of rare skills and horses. */
export class TradeTreasureView extends TradeMarket<Rarity> {
  declare _treasuretb: TabBar;
  declare _tradeTreasureMark: TradeTreasureMark;
  declare _tradeTreasureOrder: TradeTreasureOrder;

  protected override childrenCreated(): void {
    super.childrenCreated();
    // The rows use the result of describe without a check, so orders it returns nothing for must
    // be filtered out here. The page numbers pass through unchanged, so a page may show fewer rows
    // than the server sent.
    listen(this, E.NET_COMM_PROP_TRADE_INFO_REPLAY, ({ arr, ...page }) => this.showPage({ ...page, arr: arr.filter(describe) }));
    // A treasure offered from the sell window brings the player back to the first page of the
    // market.
    listen(this, E.NET_COMM_PROP_SELL_TRADE_REPLAY, this.refreshView);
  }

  protected get tabs(): TabBar {
    return this._treasuretb;
  }

  protected get market(): TradeTreasureMark {
    return this._tradeTreasureMark;
  }

  protected openPage(page: number): void {
    ask('NET_COMM_PROP_TRADE_INFO', { page });
  }

  protected prepareOffer(): void {
    this._tradeTreasureOrder.refresh();
  }

  protected askForOwn(): void {
    ask('NET_COMM_PROP_SELF_TRADE_LIST');
  }
}

export class TradeTreasureMark extends Orders<Rarity> {
  protected override childrenCreated(): void {
    // After a purchase the list is asked for anew; TradeTreasureView hears the reply and fills
    // this table.
    listen(this, E.NET_COMM_PROP_BUY_TRADE_REPLAY, () => ask('NET_COMM_PROP_TRADE_INFO', { page: 0 }));
  }
}

/**
 * Common to market rows and own rows. It requires data that describe knows, which the filters on
 * both lists ensure.
 */
abstract class RarityRow<T extends OwnRarity | Rarity> extends TextRow<T> {
  declare image: Picture;

  protected override dataChanged(): void {
    super.dataChanged();
    this.image.source = describe(this.data)!.picture;
  }
}

/**
 * The part of the texts both kinds of row share. The remaining time is added by each row class,
 * because it stands in nStartTime for market orders and in nTime for own ones.
 */
const RARITY = { name: (order: OwnRarity | Rarity) => describe(order)!.name, intro: (order: OwnRarity | Rarity) => describe(order)!.intro, price: 'nMoney' } as const;

export class TradeTreasureMarkItem extends RarityRow<Rarity> {
  declare _btnBuy: Button;
  protected readonly texts = { ...RARITY, rest: ({ nStartTime }: Rarity) => timeLeft(nStartTime) };

  protected override childrenCreated(): void {
    this._btnBuy.on('tap', () => {
      const { nID: order, nMoney } = this.data;
      // Price and needed permits are handed to askToBuy together with the purchase itself, which
      // is a callback and so is not sent by the tap alone. The order number is read beforehand and
      // stays the same if the row changes.
      askToBuy(nMoney, permitsFor(this.data), 'Widget_TradeTreasure_10', () => ask('NET_COMM_PROP_BUY_TRADE', { order }));
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const isOwn = this.data.nOwner === UserInfoModel.nId;
    this.element.classList.toggle('own-order', isOwn);
    // Set both ways, so that a row reused for somebody else's order can be bought from again.
    this._btnBuy.enabled = !isOwn;
  }
}

/** What the player can offer; who has nothing rare reads how to come by it. */
export class TradeTreasureOrder extends Component {
  declare propCon: Group;
  declare tipsCon: Group;
  declare _list: List<Treasure>;

  protected override childrenCreated(): void {
    // Selling and cancelling both change what the player can offer, so the list is built again
    // after either reply.
    for (const event of [E.NET_COMM_PROP_SELL_TRADE_REPLAY, E.NET_COMM_PROP_SELL_CANCEL_REPLAY]) listen(this, event, this.refresh);
  }

  refresh(): void {
    this.create();
    const treasures = TradeManager.instance.getGanSellTreasurePropArrs();
    this._list.dataProvider = treasures;
    // Exactly one of the two groups is visible: the list with one treasure or more, the advice
    // with none.
    this.propCon.visible = treasures.length > 0;
    this.tipsCon.visible = !treasures.length;
  }
}

export class TradeTreasureOrderItem extends ItemRenderer<Treasure> {
  declare image: Picture;
  declare lblName: Label;
  declare lblNum: Label;

  protected override childrenCreated(): void {
    // The treasure itself goes along as the window's data, which tells the window what is being
    // sold.
    this.on('tap', () => WndUtils.openByEvent(E.OPEN_TRADE, TradeWinType.TradeTreasureSell_Wnd, this.data));
  }

  protected override dataChanged(): void {
    const { nType, kind } = this.data;
    // What describe takes has the shape of an order, so the treasure's fields are put under those
    // names, with level 1 filled in.
    this.image.source = describe({ nKind: kind, nPtype: nType, nLevel: 1 })?.picture ?? '';
    this.lblName.text = (kind ? Ini_Rules.ruleHorseDict : Ini_Rules.rulePropDict)[nType]?.strName ?? '';
    // Horses show no count; for items the number held is shown.
    this.lblNum.text = kind ? '' : PropDictModel.bHavePorpNumByType(nType);
  }
}

export class TradeTresasureCheck extends Orders<OwnRarity> {
  protected override childrenCreated(): void {
    // Filtered like the market list, because these rows also use describe without a check.
    listen(this, E.NET_COMM_PROP_SELF_TRADE_LIST_REPLAY, ({ arr }) => (this.orders = arr.filter(describe)));
    // The reply does not say which order has ended.
    listen(this, E.NET_COMM_PROP_SELL_CANCEL_REPLAY, () => ask('NET_COMM_PROP_SELF_TRADE_LIST'));
  }
}

export class TradeTresasureCheckItem extends RarityRow<OwnRarity> {
  declare _btnLabel: Button;
  protected readonly texts = { ...RARITY, rest: ({ nTime }: OwnRarity) => timeLeft(nTime) };

  protected override childrenCreated(): void {
    this._btnLabel.on('tap', () => {
      // Kept from before the dialog, so that confirming cancels the order that was tapped.
      const { nID: order } = this.data;
      confirm(sentence('Widget_TradeEquipCheck_3'), () => ask('NET_COMM_PROP_SELL_CANCEL', { order }));
    });
  }
}
