import type { Bonus, Growth, RuleItem, Stats } from './common';

export interface GeneralRule extends Stats {
  nID: number;
  strName: string;
  strIntro: string;
  /** 1 male, 2 female. */
  nSex: number;
  /** 0 ordinary, 1 god, 2 demon, 4 sky general. */
  nLengend: number;
  nTopLv: number;
  /** Gold to hire him in the wine bar. */
  nMoney: number;
  /** Multiplies what his advancement costs. */
  nUpgrade: number;
  /** The troops that he leads at first. */
  nArms: number;
  nForceAdd: number;
  nWitAdd: number;
  nPowerAdd: number;
  nCommAdd: number;
  nSpeedAdd: number;
  nStarForce: number;
  nStarWit: number;
  nStarPower: number;
  nStarCommand: number;
  nStarSpeed: number;
  /** Items that stand in for one missing soul when his star rises. */
  nStarProp: number;
  /** Percentage points that he adds to the chance of his skills and of his beasts. */
  nSkillRate: number;
  nPetRate: number;
  /** 1 close combat, 2 ranged. */
  nAttackType: number;
  /** His own unique skills, as 800 and their type. */
  nAttackSkill: number;
  nKillSkill: number;
  /** The general types that he becomes as a god, a demon and a sky general; 0 when he cannot. */
  nFly: number;
  nEvil: number;
  nSky: number;
  nHeadPic: number;
  nGenPic: number;
  nMidPic: number;
  nWarPic: number;
  nUniquePic: number;
}

/** What it takes to reach a level, and what the level gives. */
export interface GeneralExpRule {
  nLevel: number;
  nExperience: number;
  nGold: number;
  nProp: RuleItem;
  nProp2: RuleItem;
  /** Seconds of the training. */
  nTime: number;
  /** Soldiers he can lead. */
  nArmnum: number;
  /** The highest level of troops he can lead. */
  nArmlevel: number;
  /** Soldiers he adds as an adjutant. */
  nAssistArm: number;
}

export interface PracticeRule {
  nLevel: number;
  strName: string;
  strSName: string;
  /** Multiplies his growth. */
  nUpgrade: number;
  nGold: number;
  nSoulNum: number;
  nProp: RuleItem;
  nProp2: RuleItem;
  nTime: number;
  /** Soldiers that the level adds, to a main general and through an adjutant. */
  nArmNum: number;
  nAssistArm: number;
  /** Body temperings that the level grants, their effect and their price. */
  nCuitiNum: number;
  nCuitiMod: number;
  nCuitiGold: number;
  /** The realm that ends with this level, else 0. */
  nBreach: number;
  /** So many generals must have reached `nLimitLevel` before one goes higher. */
  nLimitNum: number;
  nLimitLevel: number;
}

/** A skill of a general, or a beast that fights for him. */
export interface SkillRule {
  nType: number;
  strName: string;
  strDesc: string;
  nPic: number;
  /** Cool-down in minutes. */
  nTime: number;
  /** Price in gold. */
  nGold: number;
  nTopLV: number;
  /** Multiplies gold, experience and the second item of an upgrade. */
  fUpgrade: number;
  /** Multiplies the first item of an upgrade. */
  nProp: number;
}

export interface PetRule extends SkillRule {
  /** Its picture in battle. */
  nSkillType: number;
  /** The stage of adoption that can give it, 0 for none. */
  nAdoptLv: number;
  /** The beast that it becomes when it ascends, 0 for none. */
  nFlyType: number;
}

/** What it takes to reach a level, and what the level gives. */
export interface SkillExpRule {
  nLevel: number;
  /** Chance in percent. */
  nRate: number;
  /** Cut of the cool-down in percent. */
  nTime: number;
  nGold: number;
  nExperience: number;
  nProp: RuleItem;
  nProp2?: RuleItem;
}

interface UniqueSkillRule {
  nType: number;
  /** 1 close combat, 2 ranged, 3 finishing skill. */
  nKind: number;
  strName: string;
  nPic: number;
  nTopLV: number;
  fUpgrade: number;
  /** The item that holds the skill while no general has it. */
  nPtype: number;
}

export interface HorseRule extends Stats, Growth {
  nID: number;
  strName: string;
  strIntro: string;
  nTopLv: number;
  /** Multiplies what its training costs. */
  fUpgrade: number;
  /** 1 when it stays bound to its rider. */
  nBind: number;
  nMoney: number;
  /** The practice level that its rider needs. */
  nPracticeLv: number;
  nHeadPic: number;
  nHorsePic: number;
  nWarPic: number;
}

/** An acupoint; its bonus is that of all points up to it. */
export interface VeinRule {
  nSeq: number;
  nKind: number;
  strName: string;
  nProp: RuleItem;
  fForces: number;
  fWit: number;
  fPower: number;
  fCommand: number;
  fSpeed: number;
}

export interface GeneralRecords {
  general_condition: GeneralRule;
  general_exp_condition: GeneralExpRule;
  general_title_condition: { nLevel: number; strName: string; nArmnum: number; nGold: number; nExperience: number; nProp: RuleItem };
  general_practice_condition: PracticeRule;
  /** The tribulation at the end of a realm; times in seconds. */
  general_breach_condition: {
    nLevel: number;
    strName: string;
    nGold: number;
    nSoulNum: number;
    nProp: RuleItem;
    nProp2: RuleItem;
    nTime: number;
    nHealTime: number;
  };
  general_awaken_condition: { nLevel: number; strName: string; strSName: string; nGold: number; nProp: RuleItem; nArmNum: number };
  /** What generals and grooms say: 100 now and then, 101 as a fight begins, 102 as they fall. */
  general_speak: { nType: number; strContent: string };
  skill_condition: SkillRule;
  skill_exp_condition: SkillExpRule;
  unique_skill_condition: UniqueSkillRule;
  unique_skill_exp_condition: { nLevel: number; nGold: number; nExperience: number; nProp: RuleItem };
  pet_condition: PetRule;
  pet_exp_condition: SkillExpRule;
  /** A stage of adopting divine (1) and immortal (2) beasts, with what the player must have reached. */
  pet_adopt_condition: {
    nType: number;
    nKind: number;
    strDesc: string;
    nProp: RuleItem;
    nProp2: RuleItem;
    nNextType: number;
    nGenLv: number;
    nPracticeLv: number;
    nGenNum: number;
  };
  /** Beasts as companions of the tournament. */
  pet_skill: Bonus & { nType: number; strName: string; nTopLv: number; fUpgrade: number };
  pet_skill_upgrade: {
    nLevel: number;
    nScore: number;
    nGold: number;
    fUpgrade: number;
    nProp: RuleItem;
    nProp2: RuleItem;
    nProp3: RuleItem;
    nProp4: RuleItem;
    nProp5: RuleItem;
    nProp6: RuleItem;
  };
  god_beast_condition: { nKind: number; nLevel: number; nPropType: number; nPropNum: number; strDesc: string };
  union_attack_upgrade: { nLevel: number; nPropType: number; nPropNum: number };
  horse_condition: HorseRule;
  horse_exp_condition: { nLevel: number; nRice: number; nGold: number; nTime: number; nProp: RuleItem; nSpeed: number };
  channel: VeinRule;
}
