import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List, type TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { Reply } from '../../../net/messages';
import { gearTypeGood, itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { TextRow } from '../../../ui/controls/TextRow';
import { askToBuy, bonusOf, levelOf, sellableGear, timeLeft, toPermits, type SellableGear } from '../deals';
import { TradeEventType as E } from '../TradeEventType';
import { certificatesFor } from '../TradeProxy';
import { TradeWinType } from '../TradeWinType';
import { Orders, TradeMarket } from './TradeMarket';

type Offer = Reply<'NET_COMM_TRADE_EQUIP_LIST'>['arr'][number];
type OwnOffer = Reply<'NET_COMM_TRADE_EQUIP_CHECKORDER'>['arr'][number];

export class TradeEquipView extends TradeMarket<Offer> {
  declare _equiptb: TabBar;
  declare _tradeEquipMark: TradeEquipMark;
  declare _tradeEquipOrder: TradeEquipOrder;

  protected override childrenCreated(): void {
    super.childrenCreated();
    listen(this, E.NET_COMM_TRADE_EQUIP_LIST_REPLAY, this.showPage);
    listen(this, E.NET_COMM_TRADE_EQUIP_ORDER_REPLAY, this.refreshView);
  }

  protected get tabs(): TabBar {
    return this._equiptb;
  }

  protected get market(): TradeEquipMark {
    return this._tradeEquipMark;
  }

  protected openPage(page: number): void {
    ask('NET_COMM_TRADE_EQUIP_LIST', { page });
  }

  protected prepareOffer(): void {
    this._tradeEquipOrder._list.dataProvider = sellableGear();
  }

  protected askForOwn(): void {
    ask('NET_COMM_TRADE_EQUIP_CHECKORDER');
  }
}

export class TradeEquipMark extends Orders<Offer> {
  protected override childrenCreated(): void {
    listen(this, E.NET_COMM_TRADE_EQUIP_BUY_REPLAY, () => ask('NET_COMM_TRADE_EQUIP_LIST', { page: 0 }));
  }
}

const GEAR = {
  name: ({ nType }: OwnOffer) => itemGood(nType).name, bonus: bonusOf, wear: ({ nEnduring, nDurMax }: OwnOffer) => `${nEnduring}/${nDurMax}`, refined: 'nCombine', price: 'nMoney',
} as const;

export class TradeEquipMarkItem extends TextRow<Offer> {
  declare head: PictureFrame;
  declare _btnBuy: Button;
  protected readonly texts = { ...GEAR, level: ({ nType }: Offer) => levelOf(nType) };

  protected override childrenCreated(): void {
    this._btnBuy.on('tap', () => {
      const { nId: order, nMoney } = this.data;
      const buy = (): void => ask('NET_COMM_TRADE_EQUIP_BUY', { order });
      askToBuy(nMoney, certificatesFor(this.data), 'Widget_TradeEquipMark_4', buy, toPermits);
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.head.good = gearTypeGood(this.data.nType);
    const isOwn = this.data.nUserId === UserInfoModel.nId;
    this.element.classList.toggle('own-order', isOwn);
    this._btnBuy.enabled = !isOwn;
  }
}

export class TradeEquipOrder extends Component {
  declare _list: List<SellableGear>;
}

/** Touched, it is offered. */
export class TradeEquipOrderItem extends ItemRenderer<SellableGear> {
  declare image: Picture;
  declare lblName: Label;
  declare lblBonus: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => {
      const { node: equipId, propType, type } = this.data;
      WndUtils.openByEvent(E.OPEN_TRADE, TradeWinType.TradeEquipSell_Wnd, { equipId, propType, type });
    });
  }

  protected override dataChanged(): void {
    const { type, bonus } = this.data;
    const { picture, name } = itemGood(type);
    this.image.source = picture;
    this.lblName.text = name;
    this.lblBonus.text = bonus;
  }
}

export class TradeEquipCheck extends Orders<OwnOffer> {
  protected override childrenCreated(): void {
    listen(this, E.NET_COMM_TRADE_EQUIP_CHECKORDER_REPLAY, (orders) => (this.orders = orders));
    listen(this, E.NET_COMM_TRADE_EQUIP_CANCEL_REPLAY, ({ nId }) => (this.orders = this.orders.filter((order) => order.nId !== nId)));
  }
}

export class TradeEquipCheckItem extends TextRow<OwnOffer> {
  declare head: PictureFrame;
  declare _btnCancel: Button;
  protected readonly texts = { ...GEAR, rest: ({ nTime }: OwnOffer) => timeLeft(nTime) };

  protected override childrenCreated(): void {
    this._btnCancel.on('tap', () => ask('NET_COMM_TRADE_EQUIP_CANCEL', { order: this.data.nId }));
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.head.good = gearTypeGood(this.data.nType);
  }
}
