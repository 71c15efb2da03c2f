import { getTimer } from '../platform/frames';

/** The server's clock. It is set at login and then runs on by itself, whatever the device's own clock says. */
export class WorldTimer {
  private static serverTime = 0;
  private static setAt = 0;

  /** Takes the server's present time, in milliseconds; `getUTC…` reads its date and hour. */
  static initTime(serverTime: number): void {
    this.serverTime = serverTime;
    this.setAt = getTimer();
  }

  static getTime(): number {
    return this.serverTime + getTimer() - this.setAt;
  }

  /** The same in seconds, as the moments of replies count. */
  static get seconds(): number {
    return this.getTime() / 1000;
  }

  /** How long it is until a moment, 0 once it is past. */
  static secondsUntil(moment: number): number {
    return Math.max(moment - this.seconds, 0);
  }
}
