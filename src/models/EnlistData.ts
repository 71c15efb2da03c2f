import { EventDispatcher } from '../platform/EventDispatcher';
import { getTimer } from '../platform/frames';

/** A batch of soldiers in the camp's queue. */
export class EnlistData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nDBId = 0;
  nType = 0;
  nNum = 0;
  /** 1 running, 2 completion asked, 0 finished or cancelled. */
  nState = 0;
  /** On the clock of `getTimer`. */
  nEndTime = 0;
  nRestTime = 0;
  /** Kept for the head of the queue. */
  strEndTime = '';

  ReduceTime(): number {
    return (this.nRestTime = Math.floor((this.nEndTime - getTimer()) / 1000));
  }
}
