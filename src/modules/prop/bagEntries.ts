import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { gearGood, horseGood, itemGood, type Good } from '../../ui/controls/goods';

/** Something that lies in the bag. */
export interface BagEntry {
  /** The type of an item or a soul, the id of gear, a wing or a horse. */
  node: number;
  /** The type of the thing; that of a soul is its general's. */
  type: number;
  /** What kind of gear it is; 0 for what is none. */
  kind: number;
}

/** The tabs in their order: number, text, and the kind of the items on them. The kind also names the emblem. */
export const TABS: readonly (readonly [type: number, label: string, kind: number])[] = [
  [1, 'Dlg_Shop_type2', 1], [2, 'Dlg_Shop_type1_1', 2], [3, 'Dlg_Shop_type3', 3], [4, 'Dlg_Shop_material', 4], [11, 'Dlg_Shop_type1_3', 10],
  [5, 'Dlg_UserProp_equipment', 5], [10, 'Dlg_Shop_type_3', 9], [7, 'Dlg_Shop_type1_2', 6], [8, 'Dlg_Shop_type', 7], [12, 'Module_UserProp_Inlay', 11],
  [9, 'Dlg_Shop_type_1', 8], [14, 'AttrStone', 14], [6, 'Dlg_UserProp', 12], [13, 'Dlg_ArmyEvents_ty2_5', 13],
];
const GEAR_TAB = 5;
export const HORSE_GEAR_TAB = 10;
export const HORSE_TAB = 6;
export const SOUL_TAB = 13;

export const EQUIP_PACKMAX = 1000;
export const HORSE_PACKMAX = 512;

const ruleOf = (type: number) => Ini_Rules.rulePropDict[type];
const whole = (value: unknown): number => Math.trunc(Number(value));
const free = (tie: number): boolean => tie === -1;
const sortBy = <T>(things: T[], ...values: ((thing: T) => number)[]): T[] => things.sort((a, b) => values.map((value) => value(a) - value(b)).find(Boolean) ?? 0);

/** A gift bag is on its tab, held or not, as long as it is on offer. */
const isOffer = (type: number): boolean => Number(ruleOf(type)?.nSubKind) === C.SubKind_GiftBagProp;

function items(kind: number, tab: number): BagEntry[] {
  const held = Object.keys(PropDictModel.dictProp).map(Number).filter((type) => Number(ruleOf(type)?.nKind) === kind && !(tab === GEAR_TAB && Number(ruleOf(type)!.nSubKind) === 1));
  const offered = Object.keys(UserInfoModel.dictTimerProp).map(Number).filter((type) => isOffer(type) && Number(ruleOf(type)!.nKind) === kind);
  return sortBy([...new Set([...held, ...offered])], (type) => whole(ruleOf(type)!.nOrder2)).map((type) => ({ node: type, type, kind: 0 }));
}

interface Piece {
  nId: number;
  nType: number;
  nKind: number;
  nEnduring: number;
  properties(): number;
}
/** By kind, and within one the best first. */
const pieces = (gear: Piece[]): BagEntry[] =>
  sortBy(gear, ({ nKind }) => nKind, (piece) => -piece.properties(), ({ nEnduring }) => -nEnduring).map(({ nId, nType, nKind }) => ({ node: nId, type: nType, kind: nKind }));
const special = (wings: WingEquipData[], kind: number): BagEntry[] => sortBy(wings, ({ nType }) => -nType).map(({ nId, nType }) => ({ node: nId, type: nType, kind }));
const freeWings = (): WingEquipData[] => Object.values(WingEquipDictModel.dictWing).filter(({ nTieGen, nTieHorse }) => free(nTieGen) && free(nTieHorse));
const freeSwords = (): WingEquipData[] => Object.values(WingEquipDictModel.dictHorseWing).filter(({ nTieHorse }) => free(nTieHorse));

/** What lies on a tab. */
export function entriesOf(tab: number): BagEntry[] {
  const kind = TABS.find(([type]) => type === tab)?.[2] ?? 0;
  switch (tab) {
    case GEAR_TAB: {
      const gear = Object.values(EquipmentDictModel.dictEquipment).filter(({ nTieGen }) => free(nTieGen));
      return [...items(kind, tab), ...pieces(gear), ...special(freeWings(), C.EQUIP_GENERAL_WING)];
    }
    case HORSE_GEAR_TAB: {
      const gear = Object.values(EquipmentDictModel.dictHorseEquip).filter(({ nTieHorse }) => free(nTieHorse));
      return [...items(kind, tab), ...pieces(gear), ...special(freeSwords(), C.EQUIP_SPECIAL_SWORD), ...special(freeWings(), C.EQUIP_SPECIAL_WING)];
    }
    case HORSE_TAB:
      return sortBy(HorseArrModel.arrHorses.filter(({ nGenId }) => free(nGenId)), ({ nType }) => -nType).map(({ nId, nType }) => ({ node: nId, type: nType, kind: 0 }));
    case SOUL_TAB:
      return Object.keys(PropDictModel.dictSoul).map((type) => ({ node: Number(type), type: Number(type), kind: 0 }));
    default:
      return items(kind, tab);
  }
}

/** How many things a tab with a limit holds, also those that are in use. */
export function packOf(tab: number): [count: number, limit: number] | undefined {
  const size = (things: object): number => Object.keys(things).length;
  if (tab === GEAR_TAB) return [size(EquipmentDictModel.dictEquipment) + freeWings().length, EQUIP_PACKMAX];
  if (tab === HORSE_GEAR_TAB) return [size(EquipmentDictModel.dictHorseEquip) + freeSwords().length + freeWings().length, EQUIP_PACKMAX];
  if (tab === HORSE_TAB) return [HorseArrModel.arrHorses.length, HORSE_PACKMAX];
  return undefined;
}

/** Equipment proper: neither an item nor a wing nor a sword. */
export const isPiece = ({ kind }: BagEntry): boolean => kind >= 1 && kind <= 5;

/** Seconds that a gift bag is still on offer; nothing for what is none. */
export const offerTime = (type: number): number | undefined => (isOffer(type) ? (UserInfoModel.dictTimerProp[type]?.nRestTime ?? 0) : undefined);

export function goodOf(tab: number, { node, type, kind }: BagEntry): Good {
  if (tab === HORSE_TAB) return horseGood({ nType: type, strName: Ini_Rules.ruleHorseDict[type]?.strName ?? '' });
  if (tab === SOUL_TAB) {
    const general = Ini_Rules.ruleGeneralDict[type];
    return { picture: `head_${general?.nHeadPic}`, name: general?.strName ?? '', count: PropDictModel.dictSoul[type] };
  }
  if (isPiece({ node, type, kind })) return gearGood((tab === GEAR_TAB ? EquipmentDictModel.dictEquipment : EquipmentDictModel.dictHorseEquip)[node]);
  const time = offerTime(type);
  const good = itemGood(type, kind || time !== undefined ? '' : undefined);
  return time === undefined ? good : { ...good, lacking: time <= 0, time: time > 0 ? TimeUtils.getTimeFromInt(time) : '' };
}
