import { WorkData } from './TimedData';

/** A job in a forging or refining queue. */
export class ForgeData extends WorkData {
  nDBId = 0;
  /** Pieces that a refining job makes. */
  nNum = 0;
  /** 1 running, 2 completion asked, 0 finished or cancelled. */
  nState = 0;
  strEndTime = '';
}
