import { TimedData } from './TimedData';

/** An item whose effect lasts a while: a boost, a protection, a membership card. */
export class PropUsingData extends TimedData {
  nType = 0;
  strEndTime = '';
  /** 1 counting, 2 the server was asked whether it has ended, 3 ended. */
  nState = 1;
}
