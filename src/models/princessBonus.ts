import { Logger } from '../platform/Logger';
import { Ini_Rules } from '../rules/Ini_Rules';
import type { Bonus } from '../rules/records';
import { exact } from './FiveStats';
import { toNumber } from './numbers';

/** What a princess gives every general in one attribute: each title up to hers adds its share of her skill. */
export function princessBonus(stat: keyof Bonus, type: number, title: number): number {
  const skill = Ini_Rules.rulePrincessSkillDic[Ini_Rules.rulePrincessDic[type]?.nSkill ?? NaN];
  if (!skill) {
    Logger.warn(`No rule for the skill of princess ${type}`);
    return 0;
  }
  let shares = 0;
  for (let i = 0; i <= title; i++) shares += toNumber(Ini_Rules.rulePrincessTitleDic[i]?.nUpgrade, `nUpgrade of title ${i}`);
  return Math.floor(exact(shares * toNumber(skill[stat], stat)));
}
