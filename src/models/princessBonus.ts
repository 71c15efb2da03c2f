import { Logger } from '../platform/Logger';
import { giftAfter } from '../rules/gifts';
import { Ini_Rules } from '../rules/Ini_Rules';
import type { Bonus } from '../rules/records';
import { toNumber } from './numbers';

/** What a princess gives every general in one attribute: each title up to hers adds its share of her skill. */
export function princessBonus(stat: keyof Bonus, type: number, title: number): number {
  const skill = Ini_Rules.rulePrincessSkillDic[Ini_Rules.rulePrincessDic[type]?.nSkill ?? NaN];
  if (!skill) {
    Logger.warn(`No rule for the skill of princess ${type}`);
    return 0;
  }
  const shares = Array.from({ length: title + 1 }, (_, i) => toNumber(Ini_Rules.rulePrincessTitleDic[i]?.nUpgrade, `nUpgrade of title ${i}`));
  return giftAfter(shares, toNumber(skill[stat], stat));
}
