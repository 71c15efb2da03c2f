import { WorkData } from './TimedData';

/** A batch of soldiers in the camp's queue. */
export class EnlistData extends WorkData {
  nDBId = 0;
  nType = 0;
  nNum = 0;
  /** 1 running, 2 completion asked, 0 finished or cancelled. */
  nState = 0;
  /** Kept for the head of the queue. */
  strEndTime = '';
}
