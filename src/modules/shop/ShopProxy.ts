import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { UniqueData } from '../../models/UniqueData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { horseName } from '../../rules/names';
import { hint, tell } from '../../ui/alerts/hints';
import { gainPiece } from '../prop/bag';
import { ShopEventType } from './ShopEventType';

const INGOTS = 1;

/** By result: a text, in a box where `tell` says so. Any other refusal is just a failed trade. */
const LOCKED: Readonly<Record<number, () => void>> = { [-100]: () => tell('quenlor_data_LockerPw') };
const FULL: Readonly<Record<number, () => void>> = { [-4]: () => tell('quenlor_data_194') };
const MARKET: Readonly<Record<number, () => void>> = {
  [-94]: () => hint('BattleModule_showShopTip'), [-3]: () => hint('quenlor_data_525_2'), [-4]: () => hint('quenlor_data_525_1'),
};

/** What was bought comes into the player's possession, and is paid. */
export class ShopProxy extends BaseProxy {
  constructor() {
    super();
    this.hand(ShopEventType.NET_COMM_NPCSHOP_ITEM_REPLAY, NetCmd.NET_COMM_NPCSHOP_ITEM);
    this.answer({
      NET_COMM_SHOPBUYPROP: ({ nType, nNum, nPayType, nMoney, nResult }) => {
        if (!succeeded(nResult, LOCKED)) return;
        pay(nPayType, nMoney);
        PropDictModel.propIncrease(nType, nNum);
        settle('quenlor_data_71');
        announce(ShopEventType.NET_COMM_SHOPBUYPROP_REPLAY);
      },
      NET_COMM_SHOPEXCHANGEPROP: ({ nType, nNum, nMoney, nResult }) => {
        if (!succeeded(nResult, LOCKED)) return;
        UserInfoModel.nFieldMark -= nMoney;
        PropDictModel.propIncrease(nType, nNum);
        settle('quenlor_data_358');
      },
      NET_COMM_SHOPBUYEQUIPMENT: ({ nType, nPayType, nMoney, nResult, arrId }) => {
        if (!succeeded(nResult, FULL)) return;
        pay(nPayType, nMoney);
        for (const id of arrId) gainPiece(id, nType);
        settle('quenlor_data_71');
      },
      NET_COMM_SHOPEXCHANGEEQUIPMENT: ({ nType, nMoney, nResult, arrId }) => {
        if (!succeeded(nResult, FULL)) return;
        UserInfoModel.nFieldMark -= nMoney;
        for (const id of arrId) gainPiece(id, nType);
        settle('quenlor_data_358');
      },
      NET_COMM_UNIQUE_BUY: ({ nType, nMoney, nResult, nArr }) => {
        if (!succeeded(nResult)) return;
        UserInfoModel.nMoney -= nMoney;
        const unique = Math.trunc(Number(Ini_Rules.rulePropDict[nType]?.nOutput));
        for (const id of nArr) SkillDictModel.dictUnique[id] = new UniqueData(id, 0, unique, 1);
        PropDictModel.propIncrease(nType, nArr.length);
        settle('quenlor_data_71');
      },
      NET_COMM_NPCSHOP_BUY: (reply) => {
        if (!succeeded(reply.nResult, MARKET)) return;
        buyInMarket(reply);
        settle('quenlor_data_525');
      },
    });
  }
}

function succeeded(result: number, refusals: Readonly<Record<number, () => void>> = {}): boolean {
  if (result > 0) return true;
  if (refusals[result]) refusals[result]();
  else hint('quenlor_data_71_2');
  return false;
}

function pay(way: number, money: number): void {
  if (way === INGOTS) UserInfoModel.nMoney -= money;
  else UserInfoModel.nPresent -= money;
}

/** The purse shows at once what has changed. */
function settle(text: string): void {
  hint(text);
  announce(ShopEventType.REFRESH_MONEY);
}

/** A market has one kind of payment and one kind of goods. */
function buyInMarket({ nLv, nProp, nPay, nId }: Reply<'NET_COMM_NPCSHOP_BUY'>): void {
  const store = Ini_Rules.ruleNpcStoreDict[nLv];
  const price = Ini_Rules.ruleNpcStoreItemDict[nProp];
  const payment = Number(store?.nMoney);
  if (payment === C.PAYTYPE_MARK) UserInfoModel.nFieldMark -= Number(price?.nScore ?? 0);
  else if (payment === C.PAYTYPE_MONEY) pay(nPay, Number(price?.nMoney ?? 0));
  else ask('NET_COMM_SOURCEINFO');

  const goods = Number(store?.nGood);
  if (goods === 1) EquipmentDictModel.equipmentIncrease(nId, nProp);
  else if (goods === 2) {
    Data_HorseRoom.instance.newHorse(nId, nProp);
    hint('quenlor_data_buysuccess1', horseName(nProp));
  }
  else if (goods === 3) EquipmentDictModel.horseEquipIncrease(nId, nProp);
  else PropDictModel.propIncrease(nProp);
}
