import { WorkData } from './TimedData';

/** A land of the current city with its building and the work that runs on it. */
export class BuildingLandData extends WorkData {
  /** The building's id on the server, 0 on an emptied land. */
  nDBId = 0;
  nLandId = 0;
  /** The land lies inside the walls. */
  bBelongIn = false;
  /** -1 on an emptied land. */
  nBuildingType = -1;
  /** 0 while the first construction runs. */
  nLevel = 0;
  /** 0 idle, 1 under construction or upgrade. */
  nState = 0;
  /** The last harvest of a field in server milliseconds, 0 until it is known; -1 for other buildings. */
  nHarvestTime = -1;
}
