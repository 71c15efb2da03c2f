import { ask } from '../../models/ask';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import type { BuildingLandData } from '../../models/BuildingLandData';
import { constructionNeeds } from '../../models/needs';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { mayBuild, queueLimit } from './buildQueue';
import { needsOf } from './needs';

/** Upgrades the idle buildings of some types, the lowest first, as far as the city can pay for one after the other, until no more may be built at once. */
export function upgradeIdle(wanted: (type: number) => boolean): void {
  const idle = BuildingArrModel.getInstance()
    .arrBuildings.filter(({ nBuildingType: type, nState, nLevel }) => wanted(type) && nState === 0 && nLevel < (Ini_Rules.ruleBuilding[type]?.nTopLv ?? 0))
    .sort((a, b) => a.nLevel - b.nLevel);
  const ready = payable(idle);
  // One is always asked for: with a full queue the player learns what would make it longer.
  const free = Math.max(queueLimit('upgrade') - UserInfoModel.dictTimerCommand.length, 1);
  for (const { nDBId } of ready.slice(0, free)) ask('NET_COMM_UPGRADEBUILDING', { nDBId });
  if (!ready.length && idle.length && mayBuild('upgrade')) tellLack(idle[0]);
}

/** Those that can begin with what the ones before them leave of the city's goods and people. */
function payable(idle: readonly BuildingLandData[]): BuildingLandData[] {
  const { nRice: rice, nWood: wood, nIron: iron, nGold: gold, nPopulatSpare: population } = UserInfoModel.objCity;
  const left: Record<string, number> = { rice, wood, iron, gold, population };
  return idle.filter(({ nBuildingType: type, nLevel }) => {
    if (!needsOf(type, nLevel)?.every(({ met }) => met)) return false;
    const costs = constructionNeeds(type, nLevel)!.filter(({ name }) => name in left).map(({ name, text }) => [name, Number(text)] as const);
    if (costs.some(([name, cost]) => cost > Math.max(left[name], 0))) return false;
    for (const [name, cost] of costs) left[name] -= cost;
    return true;
  });
}

function tellLack({ nBuildingType: type, nLevel }: BuildingLandData): void {
  const lack = needsOf(type, nLevel)?.find(({ met }) => !met);
  if (lack) hint('Building_lacks', Ini_Rules.ruleBuilding[type]!.strName, nLevel + 1, lack.caption + lack.text);
}
