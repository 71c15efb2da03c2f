/*
 * Applies the server's answers about items that last. The running effects are records in one
 * dictionary of the user model, and protections also set the user's state, so both must change
 * together. A refused use gives a message and returns before anything is changed. A successful one
 * takes the item from the bag, adds its hours to the time left and refreshes the resources. When
 * an effect ends, its record is marked and the state it caused is undone.
 */
import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { PropDictModel } from '../../models/PropDictModel';
import { PropUsingData } from '../../models/PropUsingData';
import { refreshPropItem } from '../../models/refreshPropItem';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { cardsBefore, effectOf, PROTECTIONS, WEAKER } from '../../rules/effects';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { hint, tell } from '../../ui/alerts/hints';
import { KingCityEventType } from '../kingcity/KingCityEventType';
import { KingCityWinType } from '../kingcity/KingCityWinType';
import { ShopEventType } from '../shop/ShopEventType';
import { refreshResoureInfo, tellUsed } from './bag';
import { PropEventType } from './PropEventType';
import { PropWinType } from './PropWinType';

/** Which protection makes each state, and what the state is afterwards. */
const PROTECTED: Readonly<Record<number, readonly [item: number, after: number]>> = {
  [C.USER_STATE_NOWAR]: [C.PROP_MIANZHANPAI, C.USER_STATE_NOR],
  [C.USER_STATE_NEWERNOWAR]: [C.PROP_MIANZHANPAI, C.USER_STATE_NEWER],
  [C.USER_STATE_RENNAMENOWAR]: [C.PROP_MIANZHANPAI, C.USER_STATE_REDNAME],
  [C.USER_STATE_NOPK]: [C.PROP_SHANGFANGBAOJIAN, C.USER_STATE_NOR],
  [C.USER_STATE_RENNAMENOPK]: [C.PROP_SHANGFANGBAOJIAN, C.USER_STATE_REDNAME],
  [C.USER_STATE_DEPUTY_NOWAR]: [C.PROP_FENCHENGMIANZHAN, C.USER_STATE_NOR],
  [C.USER_STATE_RENNAMEDEPUTYNOWAR]: [C.PROP_FENCHENGMIANZHAN, C.USER_STATE_REDNAME],
  [C.USER_STATE_DEPUTY_NOPK]: [C.PROP_FENCHENGWUDI, C.USER_STATE_NOR],
  [C.USER_STATE_RENNAMEDEPUTYOPK]: [C.PROP_FENCHENGWUDI, C.USER_STATE_REDNAME],
};

const REFUSALS: Readonly<Record<number, string>> = { [-3]: 'quenlor_data_73_1', [-5]: 'quenlor_data_73_3', [-6]: 'quenlor_data_73_4' };
const NOT_LIFTED: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_197_2', [-3]: 'quenlor_data_197_3' };

/** Items whose effect raises what the cities produce. */
const PRODUCTION = [14, 17] as const;

/** Items whose effect lasts: boosts, protections, membership cards and gift bags on offer. */
export const timedItems: Answers = {
  // Sets a record for each effect the server lists; records it does not list are left alone.
  NET_COMM_PROPUSING: ({ arr }) => arr.forEach(({ nType, nDelay }) => start(nType, nDelay)),

  NET_COMM_PROPOVERDUE: ({ nType, nResult, nDelay }) => {
    if (nResult === -1) {
      // The server's remaining time corrects an effect that is still on record, but does not bring
      // back one that is gone.
      if (nType in UserInfoModel.dictTimerProp) start(nType, nDelay);
      return;
    }
    const kind = Number(Ini_Rules.rulePropDict[nType]?.nPropKind);
    // Both ends of the range count, so kinds 14 to 17 refresh the production. An item without a
    // rule gives NaN and fails both tests.
    if (kind >= PRODUCTION[0] && kind <= PRODUCTION[1]) refreshResoureInfo();
    end(nType);
  },

  NET_COMM_PROPUSE_DELAYTYPE: ({ nType, nResult }) => {
    if (nResult === -2) return tell('quenlor_data_374');
    if (nResult === -4) return hint('quenlor_data_73_2', itemName(nType));
    if (nResult <= 0) return hint(REFUSALS[nResult] ?? 'quenlor_data_72');
    // The record is kept under the effect's key, not the item's type, so items with the same key
    // extend one timer.
    const key = effectOf(nType);
    // Effects that are not protections leave the state as it is.
    UserInfoModel.nState = PROTECTIONS[key] ?? UserInfoModel.nState;
    // The stronger effect replaces the weaker one, whose record goes at once instead of running on
    // beside it.
    delete UserInfoModel.dictTimerProp[WEAKER[key]];
    use(nType, key);
  },

  NET_COMM_PROPUSE_DELAYVIP: ({ nType, nResult }) => {
    if (nResult === -45) return tell('quenlor_data_374');
    if (nResult <= 0) return hint('quenlor_data_72');
    const running = UserInfoModel.dictTimerProp;
    // The other cards' times are settled before the item is used, because use adds its hours to
    // whatever the dictionary then holds for this card. A card with no seconds left loses its
    // record.
    for (const [card, seconds] of Object.entries(cardsBefore(nType, (card) => running[card]?.nRestTime ?? 0))) {
      if (seconds) start(Number(card), seconds);
      else delete running[Number(card)];
    }
    use(nType, nType);
  },

  NET_COMM_PROPUSE_REFIRE: ({ nResult }) => {
    if (nResult <= 0) return hint(NOT_LIFTED[nResult] ?? 'quenlor_data_197_1');
    PropDictModel.propReduce(C.PROP_MIANCHULING);
    tellUsed(C.PROP_MIANCHULING);
    // The item is read from the current state before end changes that state. Without a protection
    // there is nothing to lift.
    if (PROTECTED[UserInfoModel.nState]) end(PROTECTED[UserInfoModel.nState][0]);
  },

  NET_COMM_REDNAME_OVER: ({ nResult, nDelay }) => {
    // A positive result ends the red name; any other brings the time it still has to run.
    if (nResult > 0) UserInfoModel.infoRedName.endRedName();
    else UserInfoModel.infoRedName.nDelay = nDelay;
  },
  NET_COMM_REDNAME_PROP: ({ nResult }) => {
    if (nResult <= 0) return hint('quenlor_data_72');
    PropDictModel.propReduce(C.PROP_TESHELING);
    UserInfoModel.infoRedName.endRedName();
    hint('quenlor_data_413');
  },

  NET_COMM_ADD_GOLDTICKET: ({ nPropType, nNum }) => {
    const rule = Ini_Rules.rulePropDict[nPropType];
    // A gift bag is an offer, not a possession: it gets a timer and a window and does not enter
    // the bag. Its rule counts in hours, so 24 becomes 86400 seconds.
    if (Number(rule?.nSubKind) === C.SubKind_GiftBagProp) {
      start(nPropType, Number(rule!.nTime) * 3600);
      refreshPropItem();
      WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.Prop_GiftBagWnd, { type: nPropType });
    } else if (nNum > 0) PropDictModel.propIncrease(nPropType, nNum);
  },
  NET_COMM_BUY_GIFT_BAG_PROP: (reply) => {
    if (reply.nResult > 0) takeGiftBag(reply);
    else if (reply.nResult === -100) tell('quenlor_data_LockerPw');
  },
};

/** An effect runs from now, in place of what ran under the same item. */
function start(type: number, seconds: number): void {
  const strEndTime = TimeUtils.getTimeFormatAddSecond(seconds);
  // A new object replaces the old record, so the mark that end leaves does not carry over to the
  // new effect.
  UserInfoModel.dictTimerProp[type] = Object.assign(new PropUsingData(), { nType: type, nRestTime: seconds, strEndTime });
}

/** Uses up an item; its hours are added to what is left of the effect. */
function use(type: number, key: number): void {
  PropDictModel.propReduce(type);
  tellUsed(type);
  const hours = Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nTime ?? 0));
  // The time left is read before start overwrites it: 3600 seconds left plus a 24-hour item gives
  // 90000.
  start(key, 3600 * hours + (UserInfoModel.dictTimerProp[key]?.nRestTime ?? 0));
  refreshResoureInfo();
}

/** The next second takes the record away. */
function end(type: number): void {
  const user = UserInfoModel;
  // For a state that no protection made, item stays undefined and matches no type.
  const [item, after] = PROTECTED[user.nState] ?? [];
  // The state falls back only if the ended item is the one behind it; another effect running out
  // leaves the protection in place.
  if (item === type) user.nState = after!;
  if (user.dictTimerProp[type]) user.dictTimerProp[type].nState = 3;
}

function takeGiftBag({ nType, nMoney, arr, arr2 }: Reply<'NET_COMM_BUY_GIFT_BAG_PROP'>): void {
  // The offer is removed before the items are refreshed, so the refresh no longer finds it.
  delete UserInfoModel.dictTimerProp[nType];
  refreshPropItem();
  UserInfoModel.nMoney -= nMoney;
  announce(ShopEventType.REFRESH_MONEY);
  for (const { nPtype, nPnum } of arr) PropDictModel.propIncrease(nPtype, nPnum);
  for (const { nEquipId, nEquipType } of arr2) {
    // The type decides whose gear it is, with generals' rules asked first; a type in neither rule
    // book is skipped.
    if (Ini_Rules.ruleEquipmentDict[nEquipType]) EquipmentDictModel.equipmentIncrease(nEquipId, nEquipType);
    else if (Ini_Rules.ruleHorseEquipDict[nEquipType]) EquipmentDictModel.horseEquipIncrease(nEquipId, nEquipType);
  }
  // The window shows the awards from the rules, while the bag was filled from the reply.
  // "3_10|4_5" becomes type 3 with number 10 and type 4 with number 5; empty parts are dropped, so
  // a missing output gives no awards.
  const awards = String(Ini_Rules.rulePropDict[nType]?.nOutput ?? '').split('|').filter(Boolean).map((award) => {
    const [nAwardType, nAwardNum] = award.split('_').map(Number);
    return { nAwardType, nAwardNum };
  });
  const names = awards.map(({ nAwardType }) => `${itemName(nAwardType)} `).join('');
  const msg = sentence('giftprop_5', names);
  WndUtils.openByEvent(KingCityEventType.OPEN_KINGCITY, KingCityWinType.KingCity_talkWnd, { msg, arr: awards, kind: 0 });
  WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.Prop_GiftBagWnd);
  // Sent last, when bag, money and windows are already up to date for whoever listens.
  announce(PropEventType.NET_COMM_BUY_GIFT_BAG_PROP_REPLAY);
}
