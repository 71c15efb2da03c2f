import { TimedData } from './TimedData';

/**
 * A convoy that brings a lord's tribute home. It is shown among the marches and has their fields. Its time may hold a
 * fraction of a second: it is home once that falls below 0.
 */
export class CollectEventData extends TimedData {
  nDBId = 0;
  nType = 0;
  nStatus = 0;
  nSide = 0;
  srcXPos = 0;
  srcYPos = 0;
  tarXPos = 0;
  tarYPos = 0;
  nBackTime = 0;
  strEndTime = '';
  arrGens: number[] = [];
  nTransportTeam = 0;
  nSoldierTrans = 0;
  nSoldierType = 0;
  nCountState = 0;
  nDelayCount = 0;
}
