import { EventDispatcher } from '../platform/EventDispatcher';

/** How far a general has come in his practice. */
export class PracticeData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nGid = 0;
  nCityId = 0;
  /** 0 to 100. */
  nLevel = 0;
  /** One of the `PRACTICE_STATUS_` constants of `PracticeModel`. */
  nStatus = 0;
  /** Seconds left of the running step. */
  nDelay = 0;
  /** Speed-up pills that he may still take. */
  nPropNum = 0;
  /** Body trainings still open to him, and what those done so far give him. */
  nCuitiNum = 0;
  nForce = 0;
  nWit = 0;
  nPower = 0;
  nCommand = 0;
  nSpeed = 0;

  /** One second passes; gives the seconds left. */
  ReduceTime(): number {
    if (this.nDelay > 0) this.nDelay--;
    this.emit(this.RESTTIME_CHANGED);
    return this.nDelay;
  }
}
