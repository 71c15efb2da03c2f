import { ask } from '../../models/ask';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { queueLimit } from './buildQueue';

/** Upgrades the idle buildings of some types, the lowest first, until no more may be built at once. */
export function upgradeIdle(wanted: (type: number) => boolean): void {
  const idle = BuildingArrModel.getInstance()
    .arrBuildings.filter(({ nBuildingType: type, nState, nLevel }) => wanted(type) && nState === 0 && nLevel < (Ini_Rules.ruleBuilding[type]?.nTopLv ?? 0))
    .sort((a, b) => a.nLevel - b.nLevel);
  // One is always asked for: with a full queue the player learns what would make it longer.
  const free = Math.max(queueLimit('upgrade') - UserInfoModel.dictTimerCommand.length, 1);
  for (const { nDBId } of idle.slice(0, free)) ask('NET_COMM_UPGRADEBUILDING', { nDBId });
}
