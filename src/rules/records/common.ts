/** An item type and how many of it; a type of 0 or less stands for no item. */
export interface RuleItem {
  _: number;
  $: { num: number };
}

/** A building or science that must have reached a level; a type of -1 stands for none. */
export interface RuleNeed {
  _: number;
  $: { lv: number };
}

/** The five attributes of generals, horses and what strengthens them. `nPower` is stamina, `nCommand` defence. */
export interface Stats {
  nForce: number;
  nWit: number;
  nPower: number;
  nCommand: number;
  nSpeed: number;
}

/** What is added to the five attributes. */
export interface Bonus {
  nForces: number;
  nWit: number;
  nPower: number;
  nCommand: number;
  nSpeed: number;
}

/** The growth of the five attributes for each level. */
export interface Growth {
  fForceAdd: number;
  fWitAdd: number;
  fPowerAdd: number;
  fCommAdd: number;
  fSpeedAdd: number;
}

export interface Costs {
  nRice: number;
  nWood: number;
  nIron: number;
  nGold: number;
}
