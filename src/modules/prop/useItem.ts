import { announce, type EventName } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { MarvelModel } from '../../models/MarvelModel';
import { PropDictModel } from '../../models/PropDictModel';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { dispatchGuarded } from '../../ui/utils/dispatchGuarded';
import { PetEventType } from '../pet/PetEventType';
import { PracticeEventType } from '../practice/PracticeEventType';
import { PracticeWinType } from '../practice/PracticeWinType';
import { ShopUtils } from '../shop/ShopUtils';
import { SkillEventType } from '../skill/SkillEventType';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../worldmap/WorldmapWinType';
import { PropEventType } from './PropEventType';
import { PropWinType } from './PropWinType';

/** What the speed-up window is opened with: a running task, or an effect that an item starts. */
export interface SpeedUp {
  commandId: number;
  commandEvent: EventName;
  commandData?: any;
  /** What is sped up; for an effect its kind. */
  hostId?: number;
  /** Seconds that the task still takes. */
  time?: number;
  /** The kind of items, where the command alone does not tell it. */
  propKind?: number;
}

/** An item that can be used on something. */
export interface ItemUse {
  type: number;
  commId: number;
  commandEvent?: EventName;
  commandData?: any;
  hostId?: number;
  time?: number;
  /** The shop's tab where it is sold. */
  shopKind?: number;
}

const N = NetCmd;

/** The kind of the items that each command takes. */
const kinds: Readonly<Record<number, number>> = {
  [N.NET_COMM_BUILTSPEEDUP]: C.SCIENCETYPE_BUILTSPEEDUP,
  [N.NET_COMM_SCIENCESPEEDUP]: C.SCIENCETYPE_SCIENCESPEEDUP,
  [N.NET_COMM_CAMPSPEEDUP]: C.SCIENCETYPE_CAMPSPEEDUP,
  [N.NET_COMM_GENERALSPEEDUP]: C.SCIENCETYPE_GENERALSPEEDUP,
  [N.NET_COMM_PRACTICE_UPGRADE_ACC]: C.SCIENCETYPE_GENERALSPEEDUP,
  [N.NET_COMM_RESCUE_UPGRADE_ACC]: C.SCIENCETYPE_GENERALSPEEDUP,
  [N.NET_COMM_HEALING_UPGRADE_ACC]: C.SCIENCETYPE_GENERALSPEEDUP,
  [N.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON]: C.SCIENCETYPE_FROGEIRONSPEEDUP,
  [N.NET_COMM_EQUIPMENTREPAIR]: C.SCIENCETYPE_EQUIPMENTREPAIR,
  [N.NET_COMM_HORSE_SPEEDUP]: C.SCIENCETYPE_HORSE_SPEEDUP,
  [N.NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC]: C.SCIENCETYPE_HORSE_SPEEDUP,
  [N.NET_COMM_HORSEEQUIP_REPAIR]: C.PROPTYPE_HORSEEQUIPREPAIR,
};

const orderOf = (type: number): number => Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nOrder));
/** In the shop's order; what has the same place stays as it is. */
const inOrder = <T extends { type: number }>(uses: T[]): T[] => uses.sort((a, b) => orderOf(a.type) - orderOf(b.type));

/** The items that serve a command, whether the player holds any or not. */
export function usesFor({ commandId, commandEvent, commandData, hostId = 0, time = 0, propKind = 0 }: SpeedUp): ItemUse[] {
  const kind = commandId === N.NET_COMM_PROPUSE_DELAYTYPE ? hostId : propKind > 0 && commandId === N.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON ? propKind : kinds[commandId];
  const rules = Object.values(Ini_Rules.rulePropDict).filter((rule) => kind !== undefined && Math.trunc(Number(rule!.nPropKind)) === kind && !Number(rule!.nBag));
  const types = rules.map((rule) => Number(rule!.nType)).sort((a, b) => a - b);
  if (commandId === N.NET_COMM_PROPUSE_DELAYTYPE && kind !== C.SCIENCETYPE_GOLDBOOK && kind !== C.SCIENCETYPE_BUILTTEAM) types.push(C.PROP_SHENGCHANTIANSHU, C.PROP_SHENGCHANBAOSHU);
  if (commandId === N.NET_COMM_CITYMOVE) types.push(C.PROP_FEIXINGQI, C.PROP_FEIXINGBAO);
  if (commandId === N.NET_COMM_PROPUSE_SPYCITIES) types.push(C.PROP_QIANLIYAN, C.PROP_YONGWANGZHIQIAN);
  return inOrder(types.map((type) => ({ type, commId: commandId, commandEvent, commandData, hostId, time })));
}

const shopKinds: Readonly<Record<number, number>> = {
  [N.NET_COMM_PET_TIEOFF]: C.SHOP_ZHAOHUANSHENSHOU,
  [N.NET_COMM_PET_TAKEOFF]: C.SHOP_ZHAOHUANSHENSHOU,
  [N.NET_COMM_SKILL_TIEOFF]: C.SHOP_JINENGBAOWU,
  [N.NET_COMM_SKILL_TAKEOFF]: C.SHOP_JINENGBAOWU,
  [N.NET_COMM_GENERAL_SOUL_LOCK_ON]: C.SHOP_XISHIZHENBAO,
};

/** What the consume window is opened with: the items between which the player chooses. */
export interface ItemChoice {
  type: number;
  commId: number;
  event?: EventName;
  id?: number;
  commandData?: any;
}

export const usesOf = (choices: readonly ItemChoice[] = []): ItemUse[] =>
  inOrder(choices.map(({ type, commId, event, id, commandData }) => ({ type, commId, commandEvent: event, commandData, hostId: id, time: 0, shopKind: shopKindOf(commId) })));
export const shopKindOf = (commId: number | undefined): number => shopKinds[commId ?? 0] ?? C.SHOP_ZHANZHENGMOULUE;

const send = (event: EventName | undefined, param: object): void => void (event && announce(event, param));
const closeSpeedUp = (): void => WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd);
const closeConsume = (): void => WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.PropConsume_Wnd);

/** By command: what is asked for, and what closes then. */
const ways: Readonly<Record<number, (use: ItemUse) => void>> = {
  [N.NET_COMM_BUILTSPEEDUP]: ({ type, commandEvent, hostId }) => speed(commandEvent, { nDBId: hostId, nPropId: type, nNum: 1 }),
  [N.NET_COMM_SCIENCESPEEDUP]: ({ type, commandEvent, hostId }) => speed(commandEvent, { nType: hostId, nPropId: type, nNum: 1 }),
  [N.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON]: ({ type, commandEvent, hostId }) => speed(commandEvent, { nDBId: hostId, nPropId: type, nNum: 1 }),
  [N.NET_COMM_EQUIPMENTREPAIR]: ({ type, commandEvent, hostId }) => speed(commandEvent, { equipId: hostId, propType: type }),
  [N.NET_COMM_HORSEEQUIP_REPAIR]: ({ type, commandEvent, hostId }) => speed(commandEvent, { id: hostId, prop: type }),
  [N.NET_COMM_CITYMOVE]: ({ type, commandEvent, commandData }) => {
    speed(commandEvent, { ...commandData, propType: type });
    WndUtils.closeByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_WND);
  },

  [N.NET_COMM_PROPUSE_DELAYTYPE]: ({ type, commandEvent }) => {
    Alert.confirm(sentence('Dlg_PropConsume_onPropClick', itemName(type)), () => consume(commandEvent, { type }), { title: sentence('Dlg_PropConsume_onPropClick_1') });
  },
  [N.NET_COMM_PROPUSE_SPYCITIES]: ({ type, commandEvent, commandData }) => {
    if (type === C.PROP_YONGWANGZHIQIAN) consume(commandData?.otherEvent, { type });
    else consume(commandEvent, { type, spyCity: commandData?.spyCity });
  },
  [N.NET_COMM_PROPUSE_WITHDRAW]: ({ commandEvent, hostId }) => consume(commandEvent, { id: hostId }),
  [N.NET_COMM_PROPUSE_ENEMYINFO]: ({ commandEvent, hostId }) => consume(commandEvent, { id: hostId }),
  [N.NET_COMM_DOMINATE_WORLD_NO_WAR]: ({ type, commandEvent, hostId }) => consume(commandEvent, { level: hostId, prop: type }),
  [N.NET_COMM_DOMINATE_WORLD_ALL_NO_WAR]: ({ type, commandEvent }) => consume(commandEvent, { prop: type }),
  [N.NET_COMM_PET_TIEOFF]: takeOffPet,
  [N.NET_COMM_PET_TAKEOFF]: takeOffPet,
  [N.NET_COMM_SKILL_TIEOFF]: takeOffSkill,
  [N.NET_COMM_SKILL_TAKEOFF]: takeOffSkill,
  [N.NET_COMM_MIRACLE_CITY_MOVE]: ({ type }) => {
    Object.assign(MarvelModel.instance, { isMoveModel: true, nMoveSelectProp: type });
    hint('marvel_place');
    closeConsume();
  },
  [N.NET_COMM_GENERAL_SOUL_LOCK_ON]: ({ type, commandData }) => consume(PropEventType.NET_COMM_GENERAL_SOUL_LOCK_ON_REQUEST, { type: commandData.soul, locker: type }),
};

function speed(event: EventName | undefined, param: object): void {
  send(event, param);
  closeSpeedUp();
}

function consume(event: EventName | undefined, param: object): void {
  send(event, param);
  closeConsume();
}

function takeOffPet({ type, commandData }: ItemUse): void {
  if (type === C.PROP_WANGQINGSHUI) dispatchGuarded(N.NET_COMM_PET_TIEOFF, PetEventType.NET_COMM_PET_TIEOFF_REQUEST, commandData);
  if (type === C.PROP_SHIGUANGSHANDIAN) send(PetEventType.NET_COMM_PET_TAKEOFF_REQUEST, commandData);
  closeConsume();
  WndUtils.closeByEvent(PracticeEventType.OPEN_PRACTICE, PracticeWinType.Practice_PetWnd);
}

function takeOffSkill({ type, commandData }: ItemUse): void {
  if (type === C.PROP_MENGPOTANG) dispatchGuarded(N.NET_COMM_SKILL_TIEOFF, SkillEventType.NET_COMM_SKILL_TIEOFF_REQUEST, commandData);
  if (type === C.PROP_SHIGUANGDAOLIU) send(SkillEventType.NET_COMM_SKILL_TAKEOFF_REQUEST, commandData);
  closeConsume();
  WndUtils.closeByEvent(PracticeEventType.OPEN_PRACTICE, PracticeWinType.Practice_SKillWnd);
}

/** What is sold instead of an item that only comes in packs. */
const packs: Readonly<Record<number, number>> = { [C.PROP_JIANZHUCANJUAN]: C.PROP_JIANZHUXIAOBAO, [C.LIANDAN_XSD]: C.XSD_BAO };

/** The player takes an item: it is used, its number is asked for, or it is offered in the shop. */
export function useItem(use: ItemUse): void {
  const { type, commId, shopKind = C.SHOP_ZENGCHANJIASU } = use;
  if (PropDictModel.bHavePorpNumByType(type) < 1) {
    Alert.confirm(sentence('Dlg_PropConsume_onPropClick_2'), () => ShopUtils.open(shopKind, packs[type] ?? type));
  } else if (ways[commId]) ways[commId](use);
  else WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUpConfirm_Wnd, { ...use });
}
