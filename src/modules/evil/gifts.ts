import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { evilPearls } from '../../rules/evil';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { Gear } from '../material/mixing';
import { EvilModel } from './EvilModel';

/** So many of an item, or a piece of equipment by its id. */
export interface Gift {
  id: number;
  num: number;
}

/** What the player turns in at once: the main gifts, and with them attribute stones, the kind of pearls, a skill and a horse; 0 for none. */
export interface Offering {
  equips: Gift[];
  stone?: Gift;
  pearl?: number;
  skill: number;
  horse: number;
}

/** Nothing better than this is taken: it would be a pity. */
const [BEST_PIECE, BEST_STONE] = [30, 20];
const FIRST_SKILL = 820;
/** What opens and teaches skills is none. */
const NO_SKILLS = [
  C.PROP_WUSHUANGJI, C.PROP_TIANJI, C.PROP_MENGPOTANG, C.PROP_DUKANGJIU, C.PROP_JINENGJUANZHOU, C.PROP_SHENMIJUANZHOU, C.PROP_SHENQIJUANZHOU, C.PROP_SHIGUANGDAOLIU,
];
/** The kinds of gems and diamonds, in the order of the attributes that they raise. */
const GEMS = [C.STORE_TYPE_FORCE, C.STORE_TYPE_BOOK, C.STORE_TYPE_GROCERY, C.STORE_TYPE_ARMOR, C.STORE_TYPE_SHOES];
const DIAMONDS = [C.STORE_TYPE_HORSEFORCE, C.STORE_TYPE_HORSEBOOK, C.STORE_TYPE_HORSEGROCERY, C.STORE_TYPE_HORSEARMOR, C.STORE_TYPE_HORSESHOES];

const ruleOf = (type: number) => Ini_Rules.rulePropDict[type];
const outputOf = (type: number): number => Number(ruleOf(type)?.nOutput) || 0;
const orderOf = (type: number): number => Math.trunc(Number(ruleOf(type)?.nOrder2));
const isGear = (kind: number): boolean => kind === EvilModel.EVIL_KIND_EQUIP || kind === EvilModel.EVIL_KIND_HORSEEQUIP;
export const piecesOf = (kind: number): Record<number, Gear> => (kind === EvilModel.EVIL_KIND_EQUIP ? EquipmentDictModel.dictEquipment : EquipmentDictModel.dictHorseEquip);

const worthOfMain = (kind: number, { equips }: Offering): number =>
  equips.reduce((sum, { id, num }) => sum + (isGear(kind) ? Math.trunc(piecesOf(kind)[id]?.properties() ?? 0) : outputOf(id) * num), 0);
const worthOfStone = ({ stone }: Offering): number => (stone ? outputOf(stone.id) * stone.num : 0);

/** The score that an offering brings. */
export function calculateSocre(kind: number, offering: Offering): number {
  const horse = HorseArrModel.getHorseById(offering.horse);
  const ridden = horse ? Math.floor(horse.fPower + horse.fForce + horse.fCommand + horse.fQuick + horse.fWit) : 0;
  return worthOfMain(kind, offering) + worthOfStone(offering) + ridden + Number(offering.skill > 0);
}

/** The pearls that it takes. */
export const getLingZhuNum = (kind: number, offering: Offering): number => evilPearls(worthOfMain(kind, offering) + worthOfStone(offering));

/** Pieces that nobody wears, of the kind of the evil item; those that are alike together, the best first. */
export function spareGear(kind: number, evilType: number): Gear[][] {
  const rule = kind === EvilModel.EVIL_KIND_EQUIP ? Ini_Rules.ruleEquipmentDict[evilType] : Ini_Rules.ruleHorseEquipDict[evilType];
  const spare = Object.values(piecesOf(kind)).filter((piece) => ('nTieGen' in piece ? piece.nTieGen : piece.nTieHorse) === -1 && piece.nKind === Number(rule?.nKind) && piece.properties() <= BEST_PIECE);
  spare.sort((a, b) => Math.trunc(b.properties()) - Math.trunc(a.properties()) || b.nEnduring - a.nEnduring || orderOf(b.nType) - orderOf(a.nType));
  const alike = new Map<string, Gear[]>();
  for (const piece of spare) {
    const key = [piece.nType, piece.nHoleNum, piece.properties()].join();
    alike.set(key, [...(alike.get(key) ?? []), piece]);
  }
  return [...alike.values()];
}

const held = (fits: (type: number) => boolean): number[] => Object.keys(PropDictModel.dictProp).map(Number).filter((type) => ruleOf(type) && fits(type)).sort((a, b) => orderOf(a) - orderOf(b));

/** Gems or diamonds that raise the same as the evil item. */
export function spareGems(kind: number, evilType: number): number[] {
  const subKind = kind === EvilModel.EVIL_KIND_STONE ? C.SubKind_EquipStore : C.SubKind_HorseEquipStore;
  return held((type) => Number(ruleOf(type)!.nSubKind) === subKind && Number(ruleOf(type)!.nPropKind) === Number(ruleOf(evilType)?.nPropKind) && outputOf(type) <= BEST_STONE);
}

/** Attribute stones that go with the main gifts. */
export function spareStones(kind: number, { equips: [first] }: Offering): number[] {
  const gem = Number(ruleOf(first.id)?.nPropKind);
  const attribute = isGear(kind) ? piecesOf(kind)[first.id].nKind : 1 + Math.max(GEMS.indexOf(gem), DIAMONDS.indexOf(gem), 0);
  return held((type) => Number(ruleOf(type)!.nSubKind) === C.SubKind_AttrStone1 - 1 + attribute && outputOf(type) <= BEST_STONE);
}

export const sparePearls = (): number[] => held((type) => type === C.PROP_SJLZ);

export const spareSkills = (): number[] => held((type) => type > FIRST_SKILL && Number(ruleOf(type)!.nKind) === C.SHOP_JINENGBAOWU && !NO_SKILLS.includes(type));

/** Horses without a rider and without gear; shoes may go with them. */
export const spareHorses = () =>
  HorseArrModel.arrHorses
    .filter((horse) => [horse.nGenId, horse.nEquipWeapon, horse.nEquipBook, horse.nEquipGrocery, horse.nEquipArmor, horse.nEquipSword, horse.nEquipWing].every((id) => id === -1))
    .sort((a, b) => a.nType - b.nType);
