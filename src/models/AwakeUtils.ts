import { Ini_Rules } from '../rules/Ini_Rules';
import { toNumber } from './numbers';

/** What awakening opens to a general: further places for equipment, horses and adjutants, and more soldiers. */
export class AwakeUtils {
  static readonly AWAKE_LEVEL_MAX = 10;

  static readonly EQUIPACTIVEPOS1 = 1;
  static readonly EQUIPACTIVEPOS2 = 2;
  static readonly EQUIPACTIVEPOS3 = 3;
  static readonly EQUIPACTIVEPOS4 = 4;
  static readonly EQUIPACTIVEPOS5 = 5;

  static readonly HORSEACTIVEPOS1 = 1;
  static readonly HORSEACTIVEPOS2 = 2;
  static readonly HORSEACTIVEPOS3 = 3;
  static readonly HORSEACTIVEPOS4 = 4;
  static readonly HORSEACTIVEPOS5 = 5;

  static readonly ADJUTANTACTIVEPOS1 = 6;
  static readonly ADJUTANTACTIVEPOS2 = 7;
  static readonly ADJUTANTACTIVEPOS3 = 8;
  static readonly ADJUTANTACTIVEPOS4 = 9;
  static readonly ADJUTANTACTIVEPOS5 = 10;

  /** The soldiers that the levels up to this one add. */
  static getAwakeArmTotalNum(level: number): number {
    let total = 0;
    for (let l = 1; l <= level; l++) total += Math.floor(toNumber(Ini_Rules.ruleGeneralAwakeDict[l]?.nArmNum, `nArmNum of awakening level ${l}`));
    return total;
  }
}
