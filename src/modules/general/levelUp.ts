import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GEAR_PLACES } from '../../models/GearData';
import type { GeneralData } from '../../models/GeneralData';
import { parsePropObj } from '../../models/parsePropObj';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { levelPrice } from '../../rules/levelPrice';

/** What the next level of a general takes; none at the highest. */
export function levelCostOf({ nType, nLevel, nExp }: GeneralData): { seconds: number; gold: number; items: { type: number; num: number }[] } | undefined {
  const rule = Ini_Rules.ruleGeneralDict[nType];
  const next = Ini_Rules.ruleGenExpDict[nLevel + 1];
  if (!rule || !next || nLevel >= Number(rule.nTopLv)) return undefined;
  const { exp, gold, items } = levelPrice(rule, next);
  // Two seconds for each point of experience that is missing.
  return { seconds: 2 * Math.max(Math.floor(exp - nExp), 0), gold, items: items.flatMap((item) => parsePropObj(item) ?? []) };
}

/** Those who are idle and whose next levels can be paid for one after the other, the highest first, and what all of them take together. */
export function readyToRise(generals: readonly GeneralData[]): { ready: GeneralData[]; gold: number; items: Map<number, number> } {
  let gold = 0;
  const items = new Map<number, number>();
  const withMore = (type: number, num: number): number => (items.get(type) ?? 0) + num;
  const ready = generals.toSorted((a, b) => b.nLevel - a.nLevel).filter((general) => {
    const cost = general.nState === ConstantGlobal.GEN_STATE_NOR && levelCostOf(general);
    if (!cost || gold + cost.gold > UserInfoModel.objCity.nGold || cost.items.some(({ type, num }) => PropDictModel.bHavePorpNumByType(type) < withMore(type, num))) return false;
    gold += cost.gold;
    for (const { type, num } of cost.items) items.set(type, withMore(type, num));
    return true;
  });
  return { ready, gold, items };
}

/** How many worn out pieces the generals who are at home wear. */
export function brokenPieces(generals: readonly GeneralData[]): number {
  return generals
    .filter(({ nState }) => nState !== ConstantGlobal.GEN_STATE_CAMPAIGN)
    .flatMap((general) => GEAR_PLACES.map((place) => EquipmentDictModel.dictEquipment[general[place]]))
    .filter((piece) => piece?.nEnduring === 0 && piece.nDurMax > 1).length;
}
