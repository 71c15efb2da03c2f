import { TimedData } from './TimedData';

/** A science of the player's alliance, and its upgrade that runs. */
export class Union_ScienceData extends TimedData {
  nType = 0;
  nLevel = 0;
  /** 1 while an upgrade runs. */
  nState = 0;
  strEndTime = '';
}
