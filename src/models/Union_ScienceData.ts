import { EventDispatcher } from '../platform/EventDispatcher';

/** A science of the player's alliance, and its upgrade that runs. */
export class Union_ScienceData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nType = 0;
  nLevel = 0;
  /** 1 while an upgrade runs. */
  nState = 0;
  nRestTime = 0;
  strEndTime = '';

  ReduceTime(): number {
    if (this.nRestTime > 0) this.nRestTime--;
    return this.nRestTime;
  }
}
