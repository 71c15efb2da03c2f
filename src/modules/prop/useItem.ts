import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { MarvelModel } from '../../models/MarvelModel';
import { PropDictModel } from '../../models/PropDictModel';
import type { RequestName, Values } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../worldmap/WorldmapWinType';
import { PropEventType } from './PropEventType';
import { PropWinType } from './PropWinType';

/** What the speed-up window is opened with: a running task, or an effect that an item starts. */
export interface SpeedUp {
  command: RequestName;
  commandData?: any;
  /** What is sped up; for an effect its kind. */
  hostId?: number;
  /** Seconds that the task still takes. */
  time?: number;
  /** The kind of items, where the command alone does not tell it. */
  propKind?: number;
}

/** An item that can be used on something. */
export interface ItemUse<N extends RequestName = RequestName> {
  type: number;
  command: N;
  commandData?: any;
  hostId: number;
  time?: number;
  /** The shop's tab where it is sold. */
  shopKind?: number;
}

/** The kind of the items that each command takes. */
const kinds: { readonly [N in RequestName]?: number } = {
  NET_COMM_BUILTSPEEDUP: C.SCIENCETYPE_BUILTSPEEDUP,
  NET_COMM_SCIENCESPEEDUP: C.SCIENCETYPE_SCIENCESPEEDUP,
  NET_COMM_CAMPSPEEDUP: C.SCIENCETYPE_CAMPSPEEDUP,
  NET_COMM_GENERALSPEEDUP: C.SCIENCETYPE_GENERALSPEEDUP,
  NET_COMM_PRACTICE_UPGRADE_ACC: C.SCIENCETYPE_GENERALSPEEDUP,
  NET_COMM_RESCUE_UPGRADE_ACC: C.SCIENCETYPE_GENERALSPEEDUP,
  NET_COMM_HEALING_UPGRADE_ACC: C.SCIENCETYPE_GENERALSPEEDUP,
  NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: C.SCIENCETYPE_FROGEIRONSPEEDUP,
  NET_COMM_EQUIPMENTREPAIR: C.SCIENCETYPE_EQUIPMENTREPAIR,
  NET_COMM_HORSE_SPEEDUP: C.SCIENCETYPE_HORSE_SPEEDUP,
  NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC: C.SCIENCETYPE_HORSE_SPEEDUP,
  NET_COMM_HORSEEQUIP_REPAIR: C.PROPTYPE_HORSEEQUIPREPAIR,
};

const orderOf = (type: number): number => Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nOrder));
/** In the shop's order; what has the same place stays as it is. */
const inOrder = <T extends { type: number }>(uses: T[]): T[] => uses.sort((a, b) => orderOf(a.type) - orderOf(b.type));

/** The items that serve a command, whether the player holds any or not. */
export function usesFor({ command, commandData, hostId = 0, time = 0, propKind = 0 }: SpeedUp): ItemUse[] {
  const kind = command === 'NET_COMM_PROPUSE_DELAYTYPE' ? hostId : propKind > 0 && command === 'NET_COMM_EQUIPMENTFORGESPEEDUP_IRON' ? propKind : kinds[command];
  const rules = Object.values(Ini_Rules.rulePropDict).filter((rule) => kind !== undefined && Math.trunc(Number(rule!.nPropKind)) === kind && !Number(rule!.nBag));
  const types = rules.map((rule) => Number(rule!.nType)).sort((a, b) => a - b);
  if (command === 'NET_COMM_PROPUSE_DELAYTYPE' && kind !== C.SCIENCETYPE_GOLDBOOK && kind !== C.SCIENCETYPE_BUILTTEAM) types.push(C.PROP_SHENGCHANTIANSHU, C.PROP_SHENGCHANBAOSHU);
  if (command === 'NET_COMM_CITYMOVE') types.push(C.PROP_FEIXINGQI, C.PROP_FEIXINGBAO);
  if (command === 'NET_COMM_PROPUSE_SPYCITIES') types.push(C.PROP_QIANLIYAN, C.PROP_YONGWANGZHIQIAN);
  return inOrder(types.map((type) => ({ type, command, commandData, hostId, time })));
}

const shopKinds: { readonly [N in RequestName]?: number } = {
  NET_COMM_PET_TIEOFF: C.SHOP_ZHAOHUANSHENSHOU,
  NET_COMM_PET_TAKEOFF: C.SHOP_ZHAOHUANSHENSHOU,
  NET_COMM_SKILL_TIEOFF: C.SHOP_JINENGBAOWU,
  NET_COMM_SKILL_TAKEOFF: C.SHOP_JINENGBAOWU,
  NET_COMM_GENERAL_SOUL_LOCK_ON: C.SHOP_XISHIZHENBAO,
};

/** What the consume window is opened with: the items between which the player chooses. */
export interface ItemChoice {
  type: number;
  command: RequestName;
  id?: number;
  commandData?: any;
}

export const usesOf = (choices: readonly ItemChoice[] = []): ItemUse[] =>
  inOrder(choices.map(({ type, command, id = 0, commandData }) => ({ type, command, commandData, hostId: id, time: 0, shopKind: shopKindOf(command) })));
export const shopKindOf = (command?: RequestName): number => (command && shopKinds[command]) ?? C.SHOP_ZHANZHENGMOULUE;

const closeSpeedUp = (): void => WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd);
const closeConsume = (): void => WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.PropConsume_Wnd);

/** By command: what is asked for, and what closes then. */
const ways: { readonly [N in RequestName]?: (use: ItemUse<N>) => void } = {
  NET_COMM_BUILTSPEEDUP: ({ type, command, hostId }) => speed(command, { nDBId: hostId, nPropId: type, nNum: 1 }),
  NET_COMM_SCIENCESPEEDUP: ({ type, command, hostId }) => speed(command, { nType: hostId, nPropId: type, nNum: 1 }),
  NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: ({ type, command, hostId }) => speed(command, { nDBId: hostId, nPropId: type }),
  NET_COMM_EQUIPMENTREPAIR: ({ type, command, hostId }) => speed(command, { equipId: hostId, propType: type }),
  NET_COMM_HORSEEQUIP_REPAIR: ({ type, command, hostId }) => speed(command, { id: hostId, prop: type }),
  NET_COMM_CITYMOVE: ({ type, command, commandData }) => {
    speed(command, { ...commandData, propType: type });
    WndUtils.closeByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_WND);
  },

  NET_COMM_PROPUSE_DELAYTYPE: ({ type, command }) => {
    Alert.confirm(sentence('Dlg_PropConsume_onPropClick', itemName(type)), () => consume(command, { type }), { title: sentence('Dlg_PropConsume_onPropClick_1') });
  },
  NET_COMM_PROPUSE_SPYCITIES: ({ type, command, commandData }) => {
    if (type === C.PROP_YONGWANGZHIQIAN) consume(commandData.other, { type });
    else consume(command, { spyCity: commandData.spyCity });
  },
  NET_COMM_PROPUSE_WITHDRAW: ({ command, hostId }) => consume(command, { id: hostId }),
  NET_COMM_PROPUSE_ENEMYINFO: ({ command, hostId }) => consume(command, { id: hostId }),
  NET_COMM_DOMINATE_WORLD_NO_WAR: ({ type, command, hostId }) => consume(command, { level: hostId, prop: type }),
  NET_COMM_DOMINATE_WORLD_ALL_NO_WAR: ({ type, command }) => consume(command, { prop: type }),
  NET_COMM_PET_TIEOFF: takeOffPet,
  NET_COMM_PET_TAKEOFF: takeOffPet,
  NET_COMM_SKILL_TIEOFF: takeOffSkill,
  NET_COMM_SKILL_TAKEOFF: takeOffSkill,
  NET_COMM_MIRACLE_CITY_MOVE: ({ type }) => {
    Object.assign(MarvelModel.instance, { isMoveModel: true, nMoveSelectProp: type });
    hint('marvel_place');
    closeConsume();
  },
  NET_COMM_GENERAL_SOUL_LOCK_ON: ({ type, command, commandData }) => consume(command, { type: commandData.soul, locker: type }),
};

function speed<N extends RequestName>(command: N, ...values: Values<N>): void {
  ask(command, ...values);
  closeSpeedUp();
}

function consume<N extends RequestName>(command: N, ...values: Values<N>): void {
  ask(command, ...values);
  closeConsume();
}

function takeOffPet({ type, commandData }: ItemUse): void {
  if (type === C.PROP_WANGQINGSHUI) ask('NET_COMM_PET_TIEOFF', commandData);
  if (type === C.PROP_SHIGUANGSHANDIAN) ask('NET_COMM_PET_TAKEOFF', commandData);
  closeConsume();
}

function takeOffSkill({ type, commandData }: ItemUse): void {
  if (type === C.PROP_MENGPOTANG) ask('NET_COMM_SKILL_TIEOFF', commandData);
  if (type === C.PROP_SHIGUANGDAOLIU) ask('NET_COMM_SKILL_TAKEOFF', commandData);
  closeConsume();
}

/** What is sold instead of an item that only comes in packs. */
const packs: Readonly<Record<number, number>> = { [C.PROP_JIANZHUCANJUAN]: C.PROP_JIANZHUXIAOBAO, [C.LIANDAN_XSD]: C.XSD_BAO };

/** The player takes an item: it is used, its number is asked for, or it is offered in the shop. */
export function useItem(use: ItemUse): void {
  const { type, command, shopKind = C.SHOP_ZENGCHANJIASU } = use;
  const way = ways[command] as ((use: ItemUse) => void) | undefined;
  if (PropDictModel.bHavePorpNumByType(type) < 1) {
    Alert.confirm(sentence('Dlg_PropConsume_onPropClick_2'), () => ShopUtils.open(shopKind, packs[type] ?? type));
  } else if (way) way(use);
  else WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUpConfirm_Wnd, { ...use });
}
