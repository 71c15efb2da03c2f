import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { gearGood, horseGood, itemGood, type Good } from '../../ui/controls/goods';
import { gearKind } from '../../ui/gear/kinds';
import { HorseDataCache } from '../horse/HorseDataCache';
import { ShopUtils } from '../shop/ShopUtils';
import { PropDataCache as Kind } from './PropDataCache';

/** Something that the player owns and nobody wears. Of skill books and beasts the id is that of the item. */
export interface Candidate {
  id: number;
  good: Good;
  /** Asks what there is to ask, and calls back when the thing may be taken. */
  take?(chosen: () => void): void;
}

const HORSE_SWORD = Kind.HORSE_EQUIP_TYPEID + Kind.SWORD_TYPEID;
const HORSE_WING = Kind.HORSE_EQUIP_TYPEID + Kind.WING_TYPEID;
const SECOND_UNIQUE = Kind.UNIQUE_TYPEID + 1;
const FINISHING = 3;
const FIRST_BOOK = 820;
const FIRST_BEAST = 7500;
/** On the tab of skills, but no books. */
const NO_BOOKS: readonly number[] = [
  C.PROP_WUSHUANGJI, C.PROP_TIANJI, C.PROP_MENGPOTANG, C.PROP_DUKANGJIU, C.PROP_JINENGJUANZHOU, C.PROP_SHENMIJUANZHOU, C.PROP_SHENQIJUANZHOU, C.PROP_SHIGUANGDAOLIU,
];

/** The best first, by the first value, then by the next. */
const best = <T>(things: readonly T[], ...values: ((thing: T) => number)[]): T[] =>
  things.toSorted((a, b) => values.map((value) => Math.trunc(value(b)) - Math.trunc(value(a))).find(Boolean) ?? 0);

const isHorseGear = (kind: number): boolean => kind > Kind.HORSE_EQUIP_TYPEID && kind < Kind.UNIQUE_TYPEID;

/** What belongs into a slot of that kind, of a general or of the horse whose window is open. */
export function candidates(kind: number, genId: number): Candidate[] {
  if (kind <= Kind.SHOES_TYPEID) return equipment(kind, genId);
  if (isHorseGear(kind)) return horseEquipment(kind - Kind.HORSE_EQUIP_TYPEID);
  switch (kind) {
    case Kind.HORSE_TYPEID:
      return best(HorseArrModel.arrHorses.filter(({ nGenId }) => nGenId === -1), ({ nType }) => nType).map((horse) => ({ id: horse.nId, good: horseGood(horse) }));
    case Kind.SKILL_TYPEID:
      return items((type) => type > FIRST_BOOK && kindOf(type) === C.SHOP_JINENGBAOWU && !NO_BOOKS.includes(type));
    case Kind.PET_TYPEID:
      return items((type) => type > FIRST_BEAST && kindOf(type) === C.SHOP_ZHAOHUANSHENSHOU);
    case Kind.UNIQUE_TYPEID:
    case SECOND_UNIQUE:
      return uniques(kind, genId);
    default:
      return wings(kind);
  }
}

function equipment(kind: number, genId: number): Candidate[] {
  const free = Object.values(EquipmentDictModel.dictEquipment).filter(({ nType, nTieGen }) => nTieGen === -1 && Number(Ini_Rules.ruleEquipmentDict[nType]?.nKind) === kind);
  const general = genId > 0 ? GeneralArrModel.getGeneralById(genId) : undefined;
  return best(free, (piece) => piece.properties(), ({ nEnduring }) => nEnduring).map((piece) => {
    const good = gearGood(piece);
    const take = (chosen: () => void): void => {
      if (general && general.nLevel < Number(Ini_Rules.ruleEquipmentDict[piece.nType]!.nLevel)) Alert.showMsg(sentence('Widget_EquipmentItem_onClick', good.name, good.name));
      else chosen();
    };
    return { id: piece.nId, good, take };
  });
}

function horseEquipment(kind: number): Candidate[] {
  const horse = HorseArrModel.getHorseById(HorseDataCache.instance.currentHorseId);
  const free = Object.values(EquipmentDictModel.dictHorseEquip).filter(({ nType, nTieHorse }) => nTieHorse === -1 && Number(Ini_Rules.ruleHorseEquipDict[nType]?.nKind) === kind);
  return best(free, ({ nAdd }) => nAdd, ({ nEnduring }) => nEnduring).map((piece) => {
    const good = gearGood(piece);
    const { nLevel, nBind } = Ini_Rules.ruleHorseEquipDict[piece.nType]!;
    const take = (chosen: () => void): void => {
      if (horse && horse.nLevel < Number(nLevel)) Alert.showMsg(sentence('Widget_HorseEquipItem', good.name, good.name));
      else if (Number(nBind) !== 1) chosen();
      // To get used to it, the horse needs a tamer.
      else if (ShopUtils.has(C.PROP_XUNMAGAOSHOU, 1, sentence('Widget_HorseEquipItem_1', good.name), C.SHOP_ZUOQIZHUANGBEI)) Alert.confirm(sentence('Widget_HorseEquipItem_2', good.name, good.name), chosen);
    };
    return { id: piece.nId, good, take };
  });
}

const kindOf = (type: number): number => Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nKind));
const items = (wanted: (type: number) => boolean): Candidate[] =>
  best(Object.keys(PropDictModel.dictProp).map(Number).filter(wanted), (type) => type).map((id) => ({ id, good: itemGood(id) }));

function uniques(kind: number, genId: number): Candidate[] {
  const general = GeneralArrModel.getGeneralById(genId);
  const wanted = kind === SECOND_UNIQUE ? FINISHING : Number(Ini_Rules.ruleGeneralDict[general?.nType ?? 0]?.nAttackType);
  const free = Object.values(SkillDictModel.dictUnique).filter(({ nTieGen, nType }) => !nTieGen && Number(Ini_Rules.ruleSkillUniqueDict[nType]?.nKind) === wanted);
  return best(free, ({ nType }) => nType, ({ nLv }) => nLv).map(({ nId, nType }) => {
    const { nPic, strName } = Ini_Rules.ruleSkillUniqueDict[nType]!;
    return { id: nId, good: { picture: `prop_${nPic}`, name: strName } };
  });
}

/** Wings of generals or horses, and the swords of horses. */
function wings(kind: number): Candidate[] {
  const sword = kind === HORSE_SWORD;
  const { CONDITION_KIND_GOD_EQUIP, CONDITION_KIND_WING, PROP_KIND_WING } = WingEquipData;
  const free = Object.values(sword ? WingEquipDictModel.dictHorseWing : WingEquipDictModel.dictWing).filter((wing) => {
    if (wing.nTieHorse !== -1 || (!sword && wing.nTieGen !== -1)) return false;
    if (kind === Kind.GENERAL_WING_TYPEID) return wing.checkPropWingEquipKind(PROP_KIND_WING);
    const rules = sword ? Ini_Rules.ruleGodEquipConditionDic : Ini_Rules.ruleWingConditionDic;
    return Number(rules[wing.nType]?.nKind) === (sword ? CONDITION_KIND_GOD_EQUIP : CONDITION_KIND_WING);
  });
  return best(free, ({ nType }) => nType).map(({ nId, nType, nLevel }) => {
    const item = itemGood(nType, '');
    const level = nLevel ? ` ${sentence('command_34_1', nLevel)}` : '';
    const name = kind === Kind.GENERAL_WING_TYPEID ? sentence('Widget_HorseTip_4', `${item.name} `, nLevel) : item.name + level;
    const take = sword ? (chosen: () => void): void => Alert.confirm(sentence('Widget_EquipTip_init_special_makeSureTieUp', item.name), chosen) : undefined;
    return { id: nId, good: { ...item, name }, take };
  });
}

const NAMES: Readonly<Record<number, string>> = {
  [Kind.SKILL_TYPEID]: 'Widget_EqiupSkillItem_7',
  [Kind.PET_TYPEID]: 'Widget_EqiupPetItem',
  [Kind.HORSE_TYPEID]: 'Widget_EqiupHorseItem',
  [Kind.UNIQUE_TYPEID]: 'Quenlor_Include_Unique_2',
  [SECOND_UNIQUE]: 'Quenlor_Include_Unique_2',
  [Kind.GENERAL_WING_TYPEID]: 'Widget_EquipInterfaceItem_wing_1',
  [HORSE_SWORD]: 'Widget_HorseEquipInterItem_10006',
  [HORSE_WING]: 'Widget_HorseEquipInterItem_10007',
};

/** What things of a kind are called. */
export function kindName(kind: number): string {
  if (kind >= Kind.WEAPON_TYPEID && kind <= Kind.SHOES_TYPEID) return gearKind(kind);
  if (isHorseGear(kind)) return gearKind(kind - Kind.HORSE_EQUIP_TYPEID, true);
  return NAMES[kind] ? sentence(NAMES[kind]) : '';
}

/** The text that says why there is nothing to choose, by its key; none for what its caller looks after. */
export const noneOf = (kind: number): string | undefined =>
  ({ [Kind.UNIQUE_TYPEID]: 'Widget_EquipInterface_showUnique_1', [SECOND_UNIQUE]: 'Widget_EquipInterface_showUnique_2' })[kind];
