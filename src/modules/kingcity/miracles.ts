import { itemCost, moneyCost, stockCost, type Cost } from '../../models/costs';
import { KING_CITY, MarvelModel, totalGain } from '../../models/MarvelModel';
import { parsePropObj } from '../../models/parsePropObj';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { gearBonus } from '../../ui/gear/kinds';
import { KingCityModel } from './KingCityModel';

/** The five great works in the order in which they hang, each with the attribute that it raises. */
export const MIRACLES: readonly (readonly [kind: number, attribute: number])[] = [[2, 1], [3, 2], [4, 3], [5, 5], [6, 4]];
const LINES = 5;
const HIGHEST = 10;

export const stepOf = (kind: number, level: number) => Ini_Rules.ruleKingCityUpgradeDic[`${kind}_${level}`];
export const miracleName = (kind: number, level: number): string => stepOf(kind, level || 1)?.strName ?? '';

export function isAtTop(kind: number): boolean {
  const level = MarvelModel.instance.getMarvelLevel(kind);
  return level >= Number(stepOf(kind, level || 1)?.nTopLv);
}

/** What all levels up to this one give together, of the first attribute that the miracle raises. */
export function bonusOf(kind: number, level: number): string {
  const gains = totalGain(kind, level);
  const attribute = gains.findIndex((gain) => gain > 0);
  return attribute < 0 ? '' : gearBonus(attribute + 1, gains[attribute]);
}

/** Five levels, from the present one on as far as there are any, with what each adds. */
export function levelsAhead(kind: number, attribute: number, level: number): { level: string; gain: string }[] {
  const first = level >= 1 && level < LINES ? level : level && stepOf(kind, HIGHEST) ? HIGHEST - LINES + 1 : 1;
  const steps = Array.from({ length: LINES }, (_, i) => stepOf(kind, first + i)).filter((step) => step !== undefined);
  return steps.map(({ nLevel, nForces, nWit, nPower, nCommand, nSpeed }) => ({
    level: sentence('command_34_1', nLevel), gain: gearBonus(attribute, [nForces, nWit, nPower, nCommand, nSpeed][attribute - 1]),
  }));
}

/** What the king city gives at a grade to those who serve there. */
export function gradeGains(grade: number): string[] {
  const gains = totalGain(KING_CITY, grade);
  return [1, 2, 3, 5, 4].filter((attribute) => gains[attribute - 1] > 0).map((attribute) => gearBonus(attribute, gains[attribute - 1]));
}

/** What a step takes: gold of the city, ingots, and perhaps an item. */
export function costsOf(kind: number, level: number): Cost[] {
  const step = stepOf(kind, level);
  if (!step) return [];
  const item = parsePropObj(step.nProp);
  const most = kind === KING_CITY ? KingCityModel.instance.UPGRADE_USE_PROP_NUM : Infinity;
  const costs = [stockCost('nGold', Math.floor(Number(step.nGold))), moneyCost(Number(step.nMoney))].filter(({ needed }) => needed);
  return item ? [...costs, itemCost(item.type, Math.min(item.num, most))] : costs;
}
