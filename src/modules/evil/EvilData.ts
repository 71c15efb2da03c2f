import { Ini_Rules } from '../../rules/Ini_Rules';

/** An evil item, and how far the player is with it. */
export class EvilData {
  nType = 0;
  nScore = 0;
  /** 0 collecting, 1 its reward waits, 2 taken. */
  nStatus = 0;
  /** How often it was taken. */
  nNum = 0;

  /** 1 equipment, 2 horse equipment, 3 gems, 4 diamonds. */
  get kind(): number {
    return Number(Ini_Rules.ruleExchangeEvilPropDic[this.nType]?.nKind ?? 0);
  }
}
