import { TimedData } from './TimedData';
import { TimeUtils } from './TimeUtils';

/** How far a march is with its present leg. One that has arrived turns back or, on its way home, leaves the list; one that has ended leaves it. */
export const MarchState = { COUNTING: 0, ASKED: 1, ARRIVED: 2, ENDED: 3 } as const;

/** A march on the world map: one of the player's, or one that comes against him. */
export class EventData extends TimedData {
  strEndTime = '';
  /** A `MarchState`. */
  nCountState: number = MarchState.COUNTING;
  /** How often the arrival was put off. */
  nDelayCount = 0;

  constructor(
    public nDBId: number,
    /** One of the `CAMPAIGN_TYPE_` constants. */
    public nType: number,
    /** 0 on the way out, 1 on the way back. */
    public nStatus: number,
    /** 1 when it comes against the player. */
    public nSide: number,
    public nSrcCityId: number,
    /** With its position, as that of the target; the short name is without. */
    public strSrcCityName: string,
    public strSrcShortName: string,
    public nTarCityId: number,
    public strTarCityName: string,
    public strEnemyName: string,
    /** Length of the present leg, which is that of the way back too. */
    public nBackTime: number,
    public override nRestTime: number,
    public arrGens: number[],
    public nTransportTeam = 0,
    public nSoldierTrans = 0,
    public nSoldierType = -1,
    public srcXPos = -1,
    public srcYPos = -1,
    public tarXPos = -1,
    public tarYPos = -1,
    /** A second city that marches along, and its soldiers. */
    public nSecondCity = 0,
    public nSecondArm = 0,
  ) {
    super();
    this.strEndTime = TimeUtils.getTimeFormatAddSecond(nRestTime);
  }

  setTime(seconds: number): void {
    this.nRestTime = this.nBackTime = seconds;
    this.strEndTime = TimeUtils.getTimeFormatAddSecond(seconds);
  }

  /** Puts the end off, from the third time on by more and more, so that an arrival refused again and again is not asked for every second. */
  setDelay(seconds: number): void {
    this.nDelayCount++;
    this.nRestTime = this.nDelayCount > 2 && seconds < 2 ? 2 ** this.nDelayCount : seconds;
    this.strEndTime = TimeUtils.getTimeFormatAddSecond(seconds);
  }

  clear(): void {
    Object.assign(this, new EventData(0, -1, 0, 0, 0, '', '', 0, '', '', 0, 0, []), { strEndTime: '' });
  }
}
