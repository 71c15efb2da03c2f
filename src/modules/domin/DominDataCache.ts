/** A city of the domination map, as the server tells of it. Moments are seconds of its time. */
export interface DominCityInfo {
  nLevel: number;
  /** Above 0 when a player holds it. */
  nStatus: number;
  /** Who holds it, with which of his cities, and the general who stands for him. */
  strName: string;
  nCityId: number;
  nImage: number;
  nOccupyTime: number;
  /** The general whose souls it yields. */
  nGenSoulType: number;
  nResTime: number;
  /** The holder's flag; -1 when he never set one. */
  nPic: number;
  nColor: number;
  strFlagName: string;
  nNoWarEndTime: number;
  /** 0 ordinary, 1 soul tower, 2 sky tower. */
  nKind: number;
  /** What it adds, in words. */
  cityAdd?: string;
}

export class DominDataCache {
  private static _instance?: DominDataCache;
  static get instance(): DominDataCache {
    return (this._instance ??= new DominDataCache());
  }

  static readonly DEFAULT_FLAG = 2;
  static readonly DEFAULT_TXT_COLOR = 1;
  static readonly FLAG_COUNT = 7;
  static readonly FLAG_SET = 'FLAG_SET';

  /** Generals of the last quick attack. */
  _gens: number[] = [];
  myDominCity: DominCityInfo[] = [];
  /** The general who stands for the player. */
  myImage?: number;

  // Known from the first map on.
  _nRestAttackNum?: number;
  _nAddAttackNum?: number;
  _nFlagPic?: number;
  _nFlagTxtColor?: number;
  _strFlagContent?: string;

  /** The city that the player is about to attack. */
  _duingCity?: { data: DominCityInfo };
}
