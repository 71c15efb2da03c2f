import { EventDispatcher } from '../platform/EventDispatcher';

/** An item whose effect lasts a while: a boost, a protection, a membership card. */
export class PropUsingData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nType = 0;
  strEndTime = '';
  nRestTime = 0;
  /** 1 counting, 2 the server was asked whether it has ended, 3 ended. */
  nState = 1;

  ReduceTime(): number {
    if (this.nRestTime > 0) this.nRestTime--;
    this.emit(this.RESTTIME_CHANGED);
    return this.nRestTime;
  }
}
