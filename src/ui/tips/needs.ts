import { BuildingArrModel } from '../../models/BuildingArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { Costs, RuleNeed } from '../../rules/records';
import { text, type TipLine } from './LinesTip';

const GOODS = [
  ['rice', 'nRice', 'Widget_ArmyCondiction_lblTip2'],
  ['wood', 'nWood', 'Widget_ArmyCondiction_lblTip3'],
  ['iron', 'nIron', 'Widget_ArmyCondiction_lblTip4'],
  ['gold', 'nGold', 'Widget_ArmyCondiction_lblTip5'],
] as const;

/** What the current city has to give: a line for each of the goods. */
export const goodsNeeds = (costs: Costs, factor = 1): TipLine[] =>
  GOODS.map(([part, field, caption]) => {
    const cost = Number(costs[field]) * factor;
    return { part, text: text(caption) + Math.floor(cost), met: cost <= UserInfoModel.objCity[field] };
  });

/** The building that the current city must have; no line when there is none. */
export function buildingNeed(need: RuleNeed): TipLine[] {
  const type = Number(need._);
  const rule = Ini_Rules.ruleBuilding[type];
  const standing = BuildingArrModel.getInstance().arrBuildings.filter((b) => b.nBuildingType === type);
  // Of a type that a city has once, the first in the list counts.
  const levels = (rule?.bCanBuildMore === 1 ? standing : standing.slice(0, 1)).map((b) => b.nLevel);
  return levelNeed('building', 'Widget_ArmyCondiction_lblTip6', rule, need, Math.max(0, ...levels));
}

export const scienceNeed = (need: RuleNeed): TipLine[] =>
  levelNeed('science', 'Widget_ArmyCondiction_lblTip7', Ini_Rules.ruleScienceDict[Number(need._)], need, ScinceDictModel.dictSciences[Number(need._)]?.nLevel ?? 0);

function levelNeed(part: string, caption: string, rule: { strName: string } | undefined, need: RuleNeed, level: number): TipLine[] {
  if (!rule) return [];
  const wanted = Number(need.$.lv);
  return [{ part, text: `${text(caption)}${rule.strName}(${text('command_4')}${wanted})`, met: wanted <= level }];
}

/** Items that the player must hold. */
export const itemNeed = (caption: string, type: number, num: number): TipLine => ({
  part: 'prop',
  text: `${caption}${Ini_Rules.rulePropDict[type]?.strName ?? ''}×${num}`,
  met: PropDictModel.bHavePorpNumByType(type) >= num,
});
