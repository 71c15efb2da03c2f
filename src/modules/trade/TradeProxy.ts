import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseEquipData } from '../../models/HorseEquipData';
import { PropDictModel } from '../../models/PropDictModel';
import { refreshPropItem } from '../../models/refreshPropItem';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { Logger } from '../../platform/Logger';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { isHorseGear } from '../../rules/gearLevels';
import { sentence } from '../../rules/LangPack2';
import { horseName } from '../../rules/names';
import { hint, tell } from '../../ui/alerts/hints';
import { refreshResoureInfo } from '../prop/bag';
import { ShopEventType } from '../shop/ShopEventType';
import { TradeEventType } from './TradeEventType';

const ITEM = 0;
const UNKNOWN_LORD = { [-68]: 'Widget_EquipTip_Mail_6' };

/** The deals of the trade house, and rare goods that lords send each other. */
export class TradeProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_TRADE_EQUIP_LIST: (reply) => announce(TradeEventType.NET_COMM_TRADE_EQUIP_LIST_REPLAY, reply),
      NET_COMM_TRADE_EQUIP_CHECKORDER: ({ arr }) => announce(TradeEventType.NET_COMM_TRADE_EQUIP_CHECKORDER_REPLAY, arr),
      NET_COMM_TRADE_EQUIP_BUY: (reply) => {
        if (reply.nResult <= 0) return refuse(reply.nResult, { [-2]: 'quenlor_data_201_2', [-3]: 'quenlor_data_201_3', [-4]: 'quenlor_data_201_4' });
        pay(reply.nMoney, certificatesFor(reply));
        take(reply);
        hint('quenlor_data_201');
        announce(TradeEventType.NET_COMM_TRADE_EQUIP_BUY_REPLAY, reply);
      },
      NET_COMM_TRADE_EQUIP_ORDER: ({ nId, nType, nResult }) => {
        if (nResult <= 0) return refuse(nResult, { [-2]: 'quenlor_data_203_2', [-3]: 'quenlor_data_203_3' }, 'quenlor_data_203_1');
        Logger.trace('tmpTradeEquipOrder.nType', nType);
        delete (nType > 0 ? EquipmentDictModel.dictHorseEquip : EquipmentDictModel.dictEquipment)[nId];
        hint('quenlor_data_203');
        announce(TradeEventType.NET_COMM_TRADE_EQUIP_ORDER_REPLAY);
      },
      NET_COMM_TRADE_EQUIP_CANCEL: (reply) => {
        if (reply.nResult <= 0) return;
        take(reply);
        announce(TradeEventType.NET_COMM_TRADE_EQUIP_CANCEL_REPLAY, reply);
        if (reply.bNotice) hint('quenlor_data_207');
      },

      NET_COMM_TRADE_RESOURCE_LIST: (reply) => announce(TradeEventType.NET_COMM_TRADE_RESOURCE_LIST_REPLAY, reply),
      NET_COMM_TRADE_RESOURCE_CHECKORDER: (reply) => announce(TradeEventType.NET_COMM_TRADE_RESOURCE_CHECKORDER_REPLAY, reply),
      NET_COMM_TRADE_RESOURCE_SELL: (reply) => {
        if (reply.nResult <= 0) return refuse(reply.nResult, { [-2]: 'quenlor_data_202_2', [-3]: 'quenlor_data_201_3' });
        if (reply.nCity === UserInfoModel.objCity.nId) refreshResoureInfo();
        pay(-reply.nMoney);
        hint('quenlor_data_201');
        announce(TradeEventType.NET_COMM_TRADE_RESOURCE_SELL_REPLAY, reply);
      },
      NET_COMM_TRADE_RESOURCE_ORDER: ({ nMoney, nResult }) => {
        if (nResult <= 0) return refuse(nResult, { [-2]: 'quenlor_data_204_2', [-3]: 'quenlor_data_204_3' }, 'quenlor_data_203_1');
        pay(nMoney, 1);
        announce(TradeEventType.NET_COMM_TRADE_RESOURCE_ORDER_REPLAY);
        tell('quenlor_data_204');
      },
      NET_COMM_TRADE_RESOURCE_CANCEL: (reply) => {
        if (reply.nResult <= 0) return hint(reply.nResult === -3 ? 'quenlor_data_207_3' : 'quenlor_data_207_1');
        pay(-reply.nMoney);
        PropDictModel.propIncrease(C.PROP_JIAOYIZHENG);
        announce(TradeEventType.NET_COMM_TRADE_RESOURCE_CANCEL_REPLAY, reply);
        if (reply.bNotice) hint('quenlor_data_207');
      },

      NET_COMM_PROP_TRADE_INFO: ({ nPage, nTotalPage, arr }) => announce(TradeEventType.NET_COMM_PROP_TRADE_INFO_REPLAY, { pageId: nPage, pageNum: nTotalPage, arr }),
      NET_COMM_PROP_SELF_TRADE_LIST: (reply) => announce(TradeEventType.NET_COMM_PROP_SELF_TRADE_LIST_REPLAY, reply),
      NET_COMM_PROP_BUY_TRADE: (reply) => {
        const { nKind, nPtype, nMoney, nResult } = reply;
        if (nResult <= 0) return refuse(nResult, { [-3]: 'Widget_TradeTreasure_7', [-5]: 'Widget_TradeTreasure_5' });
        pay(nMoney, (nKind === ITEM ? C.TRADE_TREASURE_COST : C.TRADE_GODHORSE_COST)[nPtype]);
        gain(reply);
        hint('quenlor_data_201');
        if (nKind !== ITEM) hint('quenlor_data_buysuccess1', horseName(nPtype));
        announce(TradeEventType.NET_COMM_PROP_BUY_TRADE_REPLAY, reply);
      },
      NET_COMM_PROP_SELL_TRADE: (reply) => {
        const { nKind, nPtype, nNum, nPropID, nResult } = reply;
        if (nResult <= 0) return refuse(nResult, { [-2]: 'Widget_TradeTreasure_3', [-3]: 'Widget_TradeTreasure_4' });
        if (nKind === ITEM) PropDictModel.propReduce(nPtype, nNum);
        else Data_HorseRoom.instance.horseDismantle(nPropID);
        announce(TradeEventType.NET_COMM_PROP_SELL_TRADE_REPLAY, reply);
        hint('quenlor_data_205');
      },
      NET_COMM_PROP_SELL_CANCEL: (reply) => {
        if (reply.nResult <= 0) return;
        gain(reply);
        announce(TradeEventType.NET_COMM_PROP_SELL_CANCEL_REPLAY, reply);
        if (reply.nNotice) hint('quenlor_data_207');
      },

      NET_COMM_PROP_MAIL_SEND: ({ nResult, nPtype, nPropNum }) => {
        if (nResult <= 0) return refuse(nResult, UNKNOWN_LORD, 'quenlor_data_249_3');
        PropDictModel.propReduce(nPtype);
        sent(nPropNum);
      },
      NET_COMM_HORSE_MAIL_SEND: ({ nResult, nHorseid, nPropNum }) => {
        if (nResult <= 0) return refuse(nResult, UNKNOWN_LORD, 'quenlor_data_249_3');
        Data_HorseRoom.instance.horseDismantle(nHorseid);
        sent(nPropNum);
      },
      NET_COMM_HORSE_MAIL_RECEIVED: ({ nId, nType, nLv }) => arrive(nId, nType, nLv),
    });
  }
}

type Piece = Pick<Reply<'NET_COMM_TRADE_EQUIP_BUY'>, 'nForce' | 'nWit' | 'nPower' | 'nCommand' | 'nQuick'>;
const statsOf = ({ nForce, nWit, nPower, nCommand, nQuick }: Piece): number[] => [nForce, nWit, nPower, nCommand, nQuick];

/** The better a piece, the more certificates its purchase takes. */
export const certificatesFor = (piece: Piece): number => Math.floor(statsOf(piece).reduce((sum, stat) => sum + stat, 0) / 5) + 1;

/** Ingots, and the certificates of the trade house; below 0 the player gets them. */
function pay(ingots: number, certificates = 0): void {
  UserInfoModel.nMoney -= ingots;
  if (certificates) PropDictModel.propReduce(C.PROP_JIAOYIZHENG, certificates);
  announce(ShopEventType.REFRESH_MONEY);
}

/** A piece of equipment comes into the player's hands. */
function take(piece: Omit<Reply<'NET_COMM_TRADE_EQUIP_CANCEL'>, 'nResult' | 'bNotice'>): void {
  const { nId, nType, nLv, nEnduring, nDurMax, nForce, nWit, nPower, nCommand, nQuick, nCombine, nHoleNum, nStoreArr } = piece;
  if (isHorseGear(nType)) {
    const added = statsOf(piece).find((stat) => stat !== 0) ?? 0;
    EquipmentDictModel.dictHorseEquip[nId] = new HorseEquipData(nId, nType, nLv, nEnduring, nDurMax, -1, added, 0, nHoleNum, nStoreArr);
  } else {
    EquipmentDictModel.dictEquipment[nId] = new EquipmentData(nId, nType, nEnduring, nDurMax, -1, nLv, nForce, nWit, nPower, nCommand, nQuick, nCombine, nHoleNum, nStoreArr);
  }
  refreshPropItem();
}

function gain({ nKind, nPtype, nNum, nPropID, nLevel }: Omit<Reply<'NET_COMM_PROP_SELL_CANCEL'>, 'nResult' | 'nNotice'>): void {
  if (nKind === ITEM) PropDictModel.propIncrease(nPtype, nNum);
  else arrive(nPropID, nPtype, nLevel);
}

/** A horse that comes from elsewhere has its rest behind it. */
const arrive = (id: number, type: number, level: number): void => Data_HorseRoom.instance.newHorse(id, type, 0, Math.max(level, 1));

function sent(pigeons: number): void {
  PropDictModel.propReduce(C.PROP_FEIGEXINSHI, pigeons);
  hint('Widget_EquipTip_Mail_3');
  GlobalMessage.getInstance().showText(sentence('Widget_EquipTip_Mail_5', pigeons));
}

/** Says why there was no deal. */
function refuse(result: number, reasons: Readonly<Record<number, string>>, other = 'quenlor_data_201_1'): void {
  if (result === -100) tell('quenlor_data_LockerPw');
  else if (result === -4 && reasons[-4]) tell(reasons[-4]);
  else hint(reasons[result] ?? other);
}
