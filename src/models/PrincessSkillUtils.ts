import { Ini_Rules } from '../rules/Ini_Rules';

export class PrincessSkillUtils {
  /** A princess's skill with its effect: the name, "+" and the percentage. */
  static getSkillByType(type: number, value: number): string {
    return `${Ini_Rules.rulePrincessSkillDic[type]?.strName ?? ''}+${value}%`;
  }
}
