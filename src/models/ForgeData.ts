import { EventDispatcher } from '../platform/EventDispatcher';
import { getTimer } from '../platform/frames';

/** A job in a forging or refining queue. */
export class ForgeData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nDBId = 0;
  /** Pieces that a refining job makes. */
  nNum = 0;
  /** 1 running, 2 completion asked, 0 finished or cancelled. */
  nState = 0;
  /** On the clock of `getTimer`. */
  nEndTime = 0;
  nRestTime = 0;
  strEndTime = '';

  ReduceTime(): number {
    return (this.nRestTime = Math.floor((this.nEndTime - getTimer()) / 1000));
  }
}
