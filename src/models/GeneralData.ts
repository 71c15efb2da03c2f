import { EventDispatcher } from '../platform/EventDispatcher';

/** One of the player's generals. */
export class GeneralData extends EventDispatcher {
  static readonly WEAPON_TYPEID = 1;
  static readonly BOOK_TYPEID = 2;
  static readonly GROCERY_TYPEID = 3;
  static readonly ARMOR_TYPEID = 4;
  static readonly SHOES_TYPEID = 5;

  nId = 0;
  nCity = 0;
  /** Key of the general's rules. */
  nType = 0;
  /** 0 to 11 at the front, -1 to -14 in the rest house. */
  nPos = 0;
  strName = '';
  nLevel = 0;
  nTitleLevel = 0;
  nStar = 0;
  awakeLevel = 0;
  awakeNum = 0;

  nBaseForce = 0;
  nBaseWit = 0;
  nBasePower = 0;
  nBaseCommand = 0;
  nBaseQuick = 0;
  nForce = 0;
  nWit = 0;
  nPower = 0;
  nCommand = 0;
  nQuick = 0;

  /** The most soldiers he can lead, the kind he leads (0 none) and how many. */
  nArmsMax = 0;
  nArmType = 0;
  nArmsNum = 0;
  /** The kind he last led, which a supply brings back. */
  nDieArmType = 0;

  nExp = 0;
  /** What the next level takes. */
  nTotalExp = 0;
  /** As the server last told it. */
  nServerExp = 0;
  /** 0 at rest, 1 in training, 2 on campaign, 3 serving as adjutant. */
  nState = 0;
  /** End of the running training as text, and the seconds left. */
  strEndTime = '';
  nRestTime = 0;

  // What he wears and rides, -1 for nothing.
  nEquipWeapon = -1;
  nEquipBook = -1;
  nEquipGrocery = -1;
  nEquipArmor = -1;
  nEquipShoes = -1;
  nHorse = -1;
  nWing = -1;

  nSkillHole = 0;
  nPetHole = 0;
  arrSkill?: number[];
  arrPet?: number[];
  /** His attack skill and his kill skill. */
  arrUnique = [-1, -1];
  nVein = 0;

  /** Open adjutant slots as bits, and the general type that stands in each slot 1 to 10. */
  nAdjutant = 0;
  adjutants: number[] = Array(11).fill(-1);

  /** 1 while he serves another general, whose id and city follow, with his slot as a bit and what he adds there. */
  nAdjutantFlag = 0;
  nGenId = 0;
  nGenCity = 0;
  nAddType = 0;
  nAddNum = 0;
  nAssistArm = 0;
}
