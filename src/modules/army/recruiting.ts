import { buildingNeed, goodsNeeds, scienceNeed, type Need } from '../../models/needs';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { Costs } from '../../rules/records';

const MOST = 200000;
const GOODS = ['nRice', 'nWood', 'nIron', 'nGold'] as const;

/** The goods that so many soldiers of a kind take. */
export function costsOf(type: number, count: number): Costs {
  const rule = Ini_Rules.ruleArmyDict[type];
  const [nRice, nWood, nIron, nGold] = GOODS.map((good) => Math.floor(Math.floor(Number(rule?.[good] ?? 0)) * count));
  return { nRice, nWood, nIron, nGold };
}

/** What must stand, and what must be known, before a kind can be recruited. */
export const musterNeeds = (type: number): Need[] => [...buildingNeed(Ini_Rules.ruleArmyDict[type]?.nBuilding), ...scienceNeed(Ini_Rules.ruleArmyDict[type]?.nScience)];

/** Whether the current city can recruit one. */
export const canRecruit = (type: number): boolean => [...goodsNeeds(costsOf(type, 1)), ...musterNeeds(type)].every(({ met }) => met);

/** The most that the current city's stocks pay for. */
export function mostSoldiers(type: number): number {
  const each = costsOf(type, 1);
  return Math.max(0, Math.floor(Math.min(MOST, ...GOODS.map((good) => (each[good] ? UserInfoModel.objCity[good] / each[good] : MOST)))));
}

/** How long their training takes. */
export function trainingTime(type: number, count: number): string {
  const seconds = ((Ini_Rules.ruleArmyDict[type]?.nTime ?? 0) * count) / (1 + Math.floor(UserInfoModel.objCity.nTrainUp) / 100);
  return TimeUtils.getLen(Math.max(1, Math.floor(seconds)));
}
