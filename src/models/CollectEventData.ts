import { EventDispatcher } from '../platform/EventDispatcher';

/** A convoy that brings a lord's tribute home. It is shown among the marches and has their fields. */
export class CollectEventData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nDBId = 0;
  nType = 0;
  nStatus = 0;
  nSide = 0;
  srcXPos = 0;
  srcYPos = 0;
  tarXPos = 0;
  tarYPos = 0;
  nBackTime = 0;
  nRestTime = 0;
  strEndTime = '';
  arrGens: number[] = [];
  nTransportTeam = 0;
  nSoldierTrans = 0;
  nSoldierType = 0;
  nCountState = 0;
  nDelayCount = 0;

  /** The time may hold a fraction of a second: the convoy is home once it falls below 0. */
  ReduceTime(): number {
    if (this.nRestTime > 0) this.nRestTime--;
    this.emit(this.RESTTIME_CHANGED);
    return this.nRestTime;
  }
}
