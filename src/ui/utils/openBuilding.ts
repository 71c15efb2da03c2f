import { WndUtils } from '../../core/WndUtils';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { InsideEventType } from '../../modules/inside/InsideEventType';
import { InsideWinType } from '../../modules/inside/InsideWinType';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../alerts/hints';

/** Opens the window of the city's building of a type, on one of its tabs. */
export function openBuilding(type: number, tab = 1): void {
  const land = BuildingArrModel.getInstance().getBuildingByType(type);
  if (!land) return hint('no_building', Ini_Rules.ruleBuilding[type]?.strName ?? '');
  WndUtils.openByEvent(InsideEventType.OPEN_INSIDE, InsideWinType.BuildingBaseInfo_Wnd, { landId: land.nLandId, type, nDBId: land.nDBId, switch: tab });
}
