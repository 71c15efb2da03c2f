import { EventDispatcher } from '../platform/EventDispatcher';
import { getTimer } from '../platform/frames';

/** How far one science is researched, and the research that runs. */
export class ScienceData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nType = 0;
  nLevel = 0;
  /** 0 idle, 1 being researched. */
  nState = 0;
  /** The city that researches. */
  nCityId = 0;
  /** On the clock of `getTimer`. */
  nEndTime = 0;
  nRestTime = 0;
  strEndTime = '';

  ReduceTime(): number {
    this.nRestTime = Math.floor((this.nEndTime - getTimer()) / 1000);
    this.emit(this.RESTTIME_CHANGED);
    return this.nRestTime;
  }
}
