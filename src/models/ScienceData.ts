import { WorkData } from './TimedData';

/** How far one science is researched, and the research that runs. */
export class ScienceData extends WorkData {
  nType = 0;
  nLevel = 0;
  /** 0 idle, 1 being researched. */
  nState = 0;
  /** The city that researches. */
  nCityId = 0;
  strEndTime = '';
}
