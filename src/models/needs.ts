import { ConstantGlobal } from '../rules/ConstantGlobal';
import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import type { Costs, RuleNeed } from '../rules/records';
import { BuildingArrModel } from './BuildingArrModel';
import { ScinceDictModel } from './ScinceDictModel';
import { SoulPetModel } from './SoulPetModel';
import { TimeUtils } from './TimeUtils';
import { UserInfoModel } from './UserInfoModel';

/** One thing that the current city must have for a construction, a training or a research. */
export interface Need {
  name: string;
  caption: string;
  text: string;
  met: boolean;
}

const GOODS = [
  ['rice', 'nRice', 'Widget_ArmyCondiction_lblTip2'],
  ['wood', 'nWood', 'Widget_ArmyCondiction_lblTip3'],
  ['iron', 'nIron', 'Widget_ArmyCondiction_lblTip4'],
  ['gold', 'nGold', 'Widget_ArmyCondiction_lblTip5'],
] as const;

/** What the step of a building from a level to the next takes; nothing at the highest level. */
export function constructionNeeds(type: number, level: number): Need[] | undefined {
  const rule = Ini_Rules.ruleBuilding[type];
  const step = rule?.arrRule[level];
  if (!rule || !step || level >= rule.nTopLv) return undefined;
  const people = Math.floor(step.nPopulation) - Math.floor(rule.arrRule[level - 1]?.nPopulation ?? 0);
  const met = people <= 0 || people <= UserInfoModel.objCity.nPopulatSpare;
  const population = { name: 'population', caption: sentence('Widget_BuiltCondition_lblTip1'), text: String(people), met };
  return [...goodsNeeds(step, ConstantGlobal.BUILDING_FACTOR), population, ...buildingNeed(step.nBuilding)];
}

/** How many seconds the step takes with all that speeds up construction. */
export function buildSeconds(type: number, level: number): number {
  const seconds = Ini_Rules.ruleBuilding[type]?.arrRule[level]?.nTime ?? 0;
  return Math.floor(seconds / (1 + (UserInfoModel.objCity.nBuiltUp + UserInfoModel.nTreasureBuildUp) / 100));
}
export const buildTime = (type: number, level: number): string => TimeUtils.getLen(buildSeconds(type, level));

/** One for each of the goods. */
export const goodsNeeds = (costs: Costs, factor = 1): Need[] =>
  GOODS.map(([name, field, caption]) => {
    const cost = Number(costs[field]) * factor;
    return { name, caption: sentence(caption), text: String(Math.floor(cost)), met: cost <= UserInfoModel.objCity[field] };
  });

/** None, where the rules ask for no building. */
export const buildingNeed = (need: RuleNeed | undefined): Need[] =>
  levelNeed('building', 'Widget_ArmyCondiction_lblTip6', Ini_Rules.ruleBuilding[Number(need?._)], need, buildingLevel);

export const scienceNeed = (need: RuleNeed | undefined): Need[] =>
  levelNeed('science', 'Widget_ArmyCondiction_lblTip7', Ini_Rules.ruleScienceDict[Number(need?._)], need, (type) => ScinceDictModel.dictSciences[type]?.nLevel ?? 0);

function levelNeed(name: string, caption: string, rule: { nType: number; strName: string } | undefined, need: RuleNeed | undefined, levelOf: (type: number) => number): Need[] {
  if (!rule || !need) return [];
  const wanted = Number(need.$.lv);
  const text = `${rule.strName}(${sentence('command_4')}${wanted})`;
  return [{ name, caption: sentence(caption), text, met: levelOf(rule.nType) >= wanted }];
}

/** The level that the player has of a type: in this city, or of the beasts' buildings in all of them. */
function buildingLevel(type: number): number {
  if (SoulPetModel.isPetBuilding(type)) return SoulPetModel.instance.petBuildLevel(type);
  const standing = BuildingArrModel.getInstance().arrBuildings.filter((b) => b.nBuildingType === type);
  // Of a type that a city has once, the first in the list counts.
  const levels = (Ini_Rules.ruleBuilding[type]?.bCanBuildMore === 1 ? standing : standing.slice(0, 1)).map((b) => b.nLevel);
  return Math.max(0, ...levels);
}
