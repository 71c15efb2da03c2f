import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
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

  /** What a step to this level costs; it rises by a hundredth with each of the general's own levels. -1 beyond the last one, as below. */
  static getAwakeGold(level: number, genLevel = 1): number {
    return level > this.AWAKE_LEVEL_MAX ? -1 : Math.floor((numberOf(level, 'nGold') * (100 + genLevel)) / 100);
  }
  static getAwakePropNum(level: number): number {
    return level > this.AWAKE_LEVEL_MAX ? -1 : Number(ruleOf(level)?.nProp.$.num);
  }
  static getAwakePropType(level: number): number {
    return level > this.AWAKE_LEVEL_MAX ? -1 : Number(ruleOf(level)?.nProp._);
  }

  static getAwakeArmNum(level: number): number {
    return level > this.AWAKE_LEVEL_MAX ? -1 : numberOf(level, 'nArmNum');
  }

  /** The soldiers that the levels up to this one add. */
  static getAwakeArmTotalNum(level: number): number {
    let total = 0;
    for (let l = 1; l <= level; l++) total += Math.floor(this.getAwakeArmNum(l));
    return total;
  }

  static getAwakeName(level: number): string {
    return ruleOf(level)?.strName ?? sentence('awake_0');
  }
  static getAwakeShortName(level: number): string {
    return ruleOf(level)?.strSName ?? sentence('awake_0');
  }

  /** Places for equipment open at the levels 1 to 5, for horses at 6 to 10, for adjutants at every second level. */
  static isActivePosOpen(pos: number, level: number): boolean {
    return level >= pos;
  }
  static isActiveHorsePosOpen(pos: number, level: number): boolean {
    return pos >= this.HORSEACTIVEPOS1 && pos <= this.HORSEACTIVEPOS5 && level >= pos + 5;
  }
  static isActiveAdjutantPosOpen(kind: number, level: number): boolean {
    return kind >= this.ADJUTANTACTIVEPOS1 && kind <= this.ADJUTANTACTIVEPOS5 && level >= 2 * (kind - 5);
  }
}

const ruleOf = (level: number) => Ini_Rules.ruleGeneralAwakeDict[level];
const numberOf = (level: number, field: 'nGold' | 'nArmNum'): number => toNumber(ruleOf(level)?.[field], `${field} of awakening level ${level}`);
