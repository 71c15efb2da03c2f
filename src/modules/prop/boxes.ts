import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { placeTreasure } from '../../models/placeTreasure';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint, tell } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { changeForCities } from '../treasure/treasureBonus';
import { gainPiece, refreshResoureInfo } from './bag';
import { PropEventType } from './PropEventType';

const UNIDENTIFIED: readonly number[] = [
  C.PROP_WEIZHIZHENBAO1, C.PROP_WEIZHIZHENBAO2, C.PROP_WEIZHIZHENBAO3, C.PROP_WEIZHIZHENBAO4, C.PROP_WEIZHIZHENBAO5, C.PROP_WEIZHIZHENBAO6,
  C.PROP_WEIZHIZHENBAO7,
];

/** What each resource pack holds. */
const PACKS: Readonly<Record<number, string>> = {
  [C.PROP_DAHUANGJINBAO]: 'source_1', [C.PROP_DALIANGSHIBAO]: 'source_2', [C.PROP_DAMUCAIBAO]: 'source_3', [C.PROP_DATIEDINGBAO]: 'source_4',
};

/** Items that turn into others when they are used: boxes, packs, and what has to be identified. */
export const boxes: Answers = {
  NET_COMM_PROPUSE_BOXTYPE: ({ nBoxType, nGetType, nGetNum, nResult }) => {
    if (nResult <= 0) return hint('quenlor_data_72');
    PropDictModel.propReduce(nBoxType);
    PropDictModel.propIncrease(nGetType, nGetNum);
    tellGain(nGetType, nGetNum);
    announce(PropEventType.NET_COMM_PROPUSE_BOXTYPE_REPLAY, { type: nGetType });
  },
  NET_COMM_BOXUSE_EQUIPMENT: ({ nBoxType, nGetType, nGetId, nResult }) => {
    if (nResult <= 0) return refuse(nResult, nBoxType);
    PropDictModel.propReduce(nBoxType);
    gainPiece(nGetId, nGetType);
    hint('quenlor_data_105_3', itemName(nGetType));
  },
  NET_COMM_10BOXESUSE: ({ nResult, nType, arrProp, arrEquip }) => {
    if (nResult <= 0) return refuse(nResult, nType);
    PropDictModel.propReduce(nType, 10);
    for (const { type, num } of arrProp) {
      PropDictModel.propIncrease(type, num);
      tellGain(type, num);
    }
    for (const { id, type } of arrEquip) {
      gainPiece(id, type);
      tellGain(type, 1);
    }
  },
  NET_COMM_PROPUSE_NEWER: ({ nResult, nType, nNum, arrProp, arrEquip, arrHorse }) => {
    if (nResult < 0) return hint('quenlor_data_72');
    PropDictModel.propReduce(nType, nNum);
    for (const { type, num } of arrProp) PropDictModel.propIncrease(type, num);
    for (const { id, type } of arrEquip) gainPiece(id, type);
    for (const { id, type } of arrHorse) Data_HorseRoom.instance.newHorse(id, type);
    // A long list names only its first entries.
    const gains = [
      ...arrProp.slice(0, 20).map(({ type, num }) => `${itemName(type)}×${num}`),
      ...arrEquip.slice(0, 5).map(({ type }) => `${itemName(type)}×1`),
      ...arrHorse.slice(0, 5).map(({ type }) => `${Ini_Rules.ruleHorseDict[type]?.strName ?? ''}×1`),
    ];
    Alert.showMsg(sentence('quenlor_data_294', itemName(nType)) + gains.join('、 '));
  },

  NET_COMM_PROPUSE_KEY: ({ nType, nKey, nEquipType, nEquipID, nResult }) => {
    if (nResult === -2) return hint('quenlor_data_308', itemName(nKey));
    if (nResult <= 0) return refuse(nResult, nType);
    hint('quenlor_data_105_3', itemName(nEquipType));
    PropDictModel.propReduce(nType);
    PropDictModel.propReduce(nKey);
    EquipmentDictModel.equipmentIncrease(nEquipID, nEquipType);
  },
  NET_COMM_HORSEEQUIPPROP_KEY: ({ nBoxType, nKeyType, nGetType, nGetId, nResult }) => {
    if (nResult === -2) return hint('quenlor_data_445', itemName(nKeyType));
    if (nResult <= 0) return refuse(nResult, nBoxType);
    hint('quenlor_data_105_3', itemName(nGetType));
    PropDictModel.propReduce(nBoxType);
    PropDictModel.propReduce(nKeyType);
    EquipmentDictModel.horseEquipIncrease(nGetId, nGetType);
  },
  NET_COMM_STONE_APPRECIATE: ({ nResult, nType, nKey, nTreasure }) => {
    // A diamond has another mirror, which is sold beside the gear of horses.
    if (nResult === -2) return hint(nType === C.PROP_WEIZHIZUANSHI ? 'quenlor_data_445' : 'quenlor_data_308', itemName(nKey));
    if (nResult <= 0) return hint('quenlor_data_249_3');
    hint('quenlor_data_105_3', itemName(nTreasure));
    PropDictModel.propReduce(nType);
    PropDictModel.propReduce(nKey);
    PropDictModel.propIncrease(nTreasure);
  },

  /** At -3 a material came out. */
  NET_COMM_TREASURE_APPRECIATE: ({ nResult, nType, nKey, nTreasure }) => {
    if (nResult <= 0 && nResult !== -3) return hint(nResult === -2 ? 'quenlor_data_328_3' : 'quenlor_data_249_3');
    PropDictModel.propReduce(nType);
    PropDictModel.propReduce(nKey);
    if (nResult === -3) gainMaterial(nTreasure, 'quenlor_data_328_4');
    else gainTreasure(nTreasure, 'quenlor_data_328_1');
  },
  NET_COMM_TREASURE_OPEN: ({ nProp, nType, nResult }) => {
    if (nResult <= 0 && nResult !== -3) return hint('quenlor_data_249_3');
    PropDictModel.propReduce(nType);
    if (nResult === -3) gainMaterial(nProp, 'quenlor_data_332_2');
    else gainTreasure(nProp, 'quenlor_data_332_1');
  },
  NET_COMM_TREASURE_ADD: ({ nType, nResult }) => {
    if (nResult === -2) return tell('quenlor_data_327');
    if (nResult === -182) return tell('quenlor_data_327_1');
    if (nResult <= 0) return hint('quenlor_data_249_3');
    const place = PropDictModel.getTreasure(nType);
    if (place) Object.assign(place, { bTreasure: true, nStoled: 0, strThief: '', strPos: '', num: (place.num ?? 0) + 1 });
    PropDictModel.propReduce(C.PROP_SJLZ);
    PropDictModel.propReduce(nType);
    refreshResoureInfo();
    changeForCities(nType, 1);
  },

  NET_COMM_ATTR_STONE_BAG_OPEN: ({ nResult, nBagType, arr }) => {
    if (nResult <= 0) return;
    PropDictModel.propReduce(nBagType);
    for (const { nStoneType, nStoneNum } of arr) PropDictModel.propIncrease(nStoneType, nStoneNum);
    const gains = arr.map(({ nStoneType, nStoneNum }) => `${itemName(nStoneType)}×${nStoneNum}、 `).join('');
    GlobalMessage.getInstance().showText(sentence('quenlor_data_294', itemName(nBagType)) + gains);
  },
  NET_COMM_RESOURCE_PACK: ({ nResult, nCity, nProp, nPropnum }) => {
    if (nResult <= 0) return hint('quenlor_data_72');
    PropDictModel.propIncrease(nProp, nPropnum);
    PropDictModel.propReduce(C.PROP_ZIYUANDABAO, nPropnum);
    refreshResoureInfo();
    if (nCity === UserInfoModel.objCity.nId) hint('Prop_resourcePack_msg', nPropnum, sentence(PACKS[nProp] ?? ''), itemName(nProp));
  },
  NET_COMM_USE_GOLDTICKET: ({ nResult }) => {
    const worth = (type: number): number => Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nOutput ?? 0));
    if (nResult === -2) hint('Quenlor_Included_UseGoldTicket_NoTicket', worth(C.PROP_YUANBAOQUAN));
    if (nResult <= 0) return;
    const money = worth(C.PROP_JIHUOLING);
    UserInfoModel.nMoney += money;
    announce(ShopEventType.REFRESH_MONEY);
    PropDictModel.propReduce(C.PROP_YUANBAOQUAN);
    PropDictModel.propReduce(C.PROP_JIHUOLING);
    hint('Quenlor_Included_UseGoldTicket_Success', money);
  },
};

const tellGain = (type: number, num: number): void => GlobalMessage.getInstance().showText(`${itemName(type)}×${num} ！`);

/** At -4 the bag for equipment is full, and the box stays closed. */
function refuse(result: number, box: number): void {
  if (result === -4) tell('quenlor_data_105_2', itemName(box), itemName(box));
  else hint('quenlor_data_72');
}

function gainMaterial(type: number, text: string): void {
  PropDictModel.propIncrease(type);
  GlobalMessage.getInstance().showText(`${sentence(text)}${itemName(type)}×1 ！`);
}

/** A treasure goes to its place in the pavilion; one that stands there already, or is not identified, into the bag. */
function gainTreasure(type: number, text: string): void {
  const placed = !UNIDENTIFIED.includes(type) && placeTreasure(type);
  if (!placed) PropDictModel.propIncrease(type);
  GlobalMessage.getInstance().showText(sentence(text) + itemName(type) + (placed ? sentence('quenlor_data_328_2') : ''));
}
