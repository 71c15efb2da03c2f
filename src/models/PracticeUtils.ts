import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import type { RuleItem } from '../rules/records';
import { countedCost, isMet, itemCost, stockCost, type Cost } from './costs';
import { parsePropObj } from './parsePropObj';
import { PropDictModel } from './PropDictModel';
import { UserInfoModel } from './UserInfoModel';

/** What a step of the practice takes: only items that it needs at all. */
export interface StepCosts {
  souls: Cost;
  items: Cost[];
  gold: Cost;
}

/** Ingots that make up for what is lacking: how many, the words of the question, and the first thing that lacks. */
export interface Shortfall {
  ingots: number;
  lacking: Cost;
  text: string;
}

export class PracticeUtils {
  /** The better a general, the more each step takes. */
  static costsOf(generalType: number, rule: { nGold: number; nSoulNum: number; nProp: RuleItem; nProp2: RuleItem }): StepCosts {
    const rank = Number(Ini_Rules.ruleGeneralDict[generalType]?.nUpgrade ?? 1);
    const much = (amount: number): number => Math.floor(Number(amount) * rank);
    const items = [rule.nProp, rule.nProp2].map(parsePropObj).flatMap((item) => (item ? [itemCost(item.type, much(item.num))] : []));
    return { souls: this.soulCost(much(rule.nSoulNum)), items, gold: stockCost('nGold', much(rule.nGold)) };
  }

  static soulCost(needed: number): Cost {
    return countedCost(sentence('GenStarUpgrade_GenSoul'), needed, () => PropDictModel.getSoulNum(false));
  }

  static getLackPropToMoney(type: number, count: number): number {
    return Number(Ini_Rules.rulePropDict[type]?.nPrice ?? 0) * count;
  }

  static getLackSoulToMoney(count: number): number {
    return count;
  }

  /** What is paid in place of missing souls and items; nothing when all is there. */
  static shortfall({ souls, items }: Omit<StepCosts, 'gold'>, priceOf = this.getLackPropToMoney): Shortfall | undefined {
    const things = [souls, ...items];
    const lacking = things.find((cost) => !isMet(cost));
    if (!lacking) return;
    const price = ({ needed, held, item }: Cost): number => (item ? priceOf(item, needed - held) : this.getLackSoulToMoney(needed - held));
    const ingots = things.filter((cost) => !isMet(cost)).reduce((sum, cost) => sum + price(cost), 0);
    const given = things.map(({ name, needed, held }) => ({ name, count: Math.min(needed, held) })).filter(({ count }) => count > 0);
    return { ingots, lacking, text: [{ name: sentence('command_40'), count: ingots }, ...given].map(({ name, count }) => count + name).join('，') };
  }

  static canPay({ ingots }: Shortfall): boolean {
    return UserInfoModel.nMoney >= ingots;
  }
}
