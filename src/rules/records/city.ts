import type { Bonus, Costs, RuleItem, RuleNeed } from './common';

/** Entry L of a building's levels leads from level L to L + 1 and tells what level L + 1 gives. */
export interface BuildingLevel extends Costs, Partial<Bonus> {
  nLevel: number;
  /** People whom the building takes at that level, all levels together. */
  nPopulation: number;
  /** Seconds. */
  nTime: number;
  /** What the building does at that level: a percentage, a capacity, a number of places. */
  nUsage: number;
  nBuilding: RuleNeed;
  nProp: RuleItem;
}

export interface BuildingRule {
  nType: number;
  strName: string;
  strIntro: string;
  nTopLv: number;
  /** 1 when a city may have several. */
  bCanBuildMore: number;
  /** The kind of resident who comes out of it, 0 to 11. */
  nAnimate: number;
  /** Portrait of who runs it, 0 for nobody. */
  nGenPic: number;
  arrRule: BuildingLevel[];
}

/** Entry L leads from level L to L + 1. */
interface ScienceLevel extends Costs {
  nTime: number;
  nUsage: number;
  nBuilding: RuleNeed;
  nScience: RuleNeed;
}

export interface ScienceRule {
  nType: number;
  strName: string;
  strIntro: string;
  nTopLv: number;
  arrRule: ScienceLevel[];
}

export interface UnionScienceRule {
  nType: number;
  strName: string;
  strIntro: string;
  nTopLv: number;
  arrRule: { nGold: number; nTime: number; nUsage: number }[];
}

/** A troop kind; costs and time are those of one soldier. */
export interface ArmyRule extends Costs {
  nType: number;
  nSeq: number;
  nLevel: number;
  strName: string;
  strDesc: string;
  nLife: number;
  nAttack: number;
  /** Defence. */
  nRecovery: number;
  /** Marching speed, in percent. */
  nSpeedUp: number;
  /** Food that a soldier eats on a march. */
  nConsume: number;
  /** Goods that a soldier carries. */
  nWeight: number;
  /** Agility. */
  nSpeed: number;
  /** Dodge. */
  nWit: number;
  nTime: number;
  nBuilding: RuleNeed;
  nScience: RuleNeed;
}

interface GiftItem {
  $: { id: number; num: number };
}

export interface GlobalRule {
  /** The part of a city's storage that robbers cannot reach, in percent. */
  store_house_safe: number;
  tax_rate: number;
  /** Allied garrisons for each level of the building that takes them in. */
  post_house_acc: number;
  city: { nMaxRice: number; nMaxWood: number; nMaxIron: number };
  /** What a newcomer's card and a friend's code bring. */
  newer: { prop: GiftItem[] };
  commend: { prop: GiftItem[] };
}

/** A point of the way that the farmers walk. */
export interface RoadPoint {
  name: string;
  x: number;
  y: number;
  /** The next point towards the city gate. */
  parent?: string;
  /** Where the land stands to which the point belongs. */
  imgX?: number;
  imgY?: number;
  /** Another point, whose land is drawn under, or over, a farmer on his way to this one. */
  underLeaf?: string;
  aboveLeaf?: string;
}

export interface CityRecords {
  building_condition: BuildingRule;
  science_condition: ScienceRule;
  alliance_science_condition: UnionScienceRule;
  arms: ArmyRule;
  Global: GlobalRule;
  farmCorner: { $: RoadPoint };
  fish: { nId: number; nName: string };
  /** The cost of one job of the forges, by what it makes. */
  material_forge: { nType: number; nIron: number; nWood: number };
  /** Where a material is blended; of a guide book also its level. */
  material: { nType: number; nBuilding: number; nLevel: number };
  /** A blend takes two of the first material and one of the third. */
  material_merge: { nType1: number; nType3: number; nGold: number };
  /** What a workshop uses up for one piece of equipment: guide books, material and treasure. */
  equip_merge: {
    nBook: number;
    nBuilding: number;
    nBNum: number;
    nMat: number;
    nMNum: number;
    nTreasure: number;
    nTNum: number;
    nGold: number;
  };
}
