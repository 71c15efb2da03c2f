import type { Costs, Growth, RuleItem, Stats } from './common';

export interface PropRule {
  nType: number;
  strName: string;
  strIntro: string;
  nPic: number;
  /** The kind, which is also the shop's tab. */
  nKind: number;
  nSubKind: number;
  /** What it is used for. */
  nPropKind: number;
  /** Places in the shop and in the bag. */
  nOrder: number;
  nOrder2: number;
  /** Hours that it lasts; the level of an attribute stone. */
  nTime: number;
  /** Ingots. */
  nPrice: number;
  /** Above 0 when gift money may pay. */
  nGold: number;
  /** 1 when the shop sells it. */
  nCanBuy: number;
  nBag: number;
  /** 1 when only servers that work together have it. */
  nHide: number;
  /** What it gives; the form depends on the kind. */
  nOutput: string;
}

/** Equipment of a general: 1 weapon, 2 book, 3 grocery, 4 armour, 5 shoes. */
export interface EquipRule {
  nType: number;
  nKind: number;
  nBind: number;
  /** Durability. */
  nWear: number;
  /** The level that its wearer needs. */
  nLevel: number;
  fForces: number;
  fWit: number;
  fPower: number;
  fCommand: number;
  fSpeed: number;
}

/** Equipment of a horse, of the same five kinds; it adds to the attribute of its kind. */
export interface HorseEquipRule {
  nType: number;
  nKind: number;
  nBind: number;
  nWear: number;
  nLevel: number;
  fAttr: number;
}

export interface EquipUpgradeRule {
  nLevel: number;
  nGold: number;
  nExp: number;
  fModulus: number;
  nPropType: number;
}

/** A wing (kind 1) or a god's sword (kind 2). */
export interface WingRule extends Stats, Growth {
  nType: number;
  nKind: number;
  nTopLV: number;
  fUpgrade: number;
  nMoney: number;
}

/** Skills, beasts and secret things are made from a main material and an ingredient. */
interface MakeRule {
  nNum: number;
  nNum2: number;
  nType2: number;
  nRes: number;
  nGold: number;
}

export interface ItemRecords {
  prop: PropRule;
  equip: EquipRule;
  equip_upgrade: EquipUpgradeRule;
  horse_equip: HorseEquipRule;
  horse_equip_upgrade: EquipUpgradeRule;
  wing_condition: WingRule;
  god_equip_condition: WingRule;
  wing_god_equip_condition: Costs & { nLevel: number; nTime: number; nProp: RuleItem };
  skill_merge: MakeRule & { nSkill: number };
  pet_merge: MakeRule & { nPet: number };
  secret_merge: { nType: number; nNum: number; nPType: number; nGold: number };
  hot_prop: { nType: number; nSeq: number };
  exchange_prop: { nType: number; nSeq: number; nScore: number };
  /** What each gold card adds: shares, percent, and places in queues. */
  vip: { nType: number; fExp: number; fAttack: number; fDefend: number; nRelive: number; nQueue: number; nNPCCount: number };
  treasure: { nType: number; strDesc: string };
  exchange_evil_prop: { nType: number; nKind: number; strName: string };
  /** The market of a defeated force: its pay type, kind of goods and kind of force. */
  npc_store: { nLevel: number; nMoney: number; nGood: number; nType: number };
  store_prop: { nType: number; nMoney: number; nGold: number; nGold2: number; nScore: number };
}
