import { EventDispatcher } from '../platform/EventDispatcher';

/** Troops stationed in another city; their time counts up. */
export class EventGarrison extends EventDispatcher {
  readonly GARRISONTIME_CHANGED = 'GarrisonTimeChanged';

  /** 0 once the garrison has left. */
  nState = 1;

  constructor(
    public nDBId: number,
    public nType: number,
    public nSrcCityId: number,
    public strSrcCityName: string,
    public nTarCityId: number,
    public strTarCityName: string,
    public strPlayerName: string,
    public nGarrisonTime: number,
    public strGenName: string,
    public nArmType: number,
    public nArmNum: number,
  ) {
    super();
  }

  IncreaseTime(): number {
    this.nGarrisonTime++;
    this.emit(this.GARRISONTIME_CHANGED);
    return this.nGarrisonTime;
  }

  clear(): void {
    Object.assign(this, new EventGarrison(0, -1, 0, '', 0, '', '', 0, '', 0, 0), { nState: 0 });
  }
}
