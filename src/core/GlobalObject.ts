import { getTimer } from '../platform/frames';

/** The clocks that the game loop runs on, and a few figures that outlive the windows that use them. */
export class GlobalObject {
  /** The server's clock when the player's information came. */
  static serverTime = 0;
  /** The device's own time at that moment. */
  static clientTime = 0;
  /** The same moment on the clock of `getTimer`. */
  static initTime = 0;
  /** Seconds that the game loop has counted since then. */
  static framesCounter = 0;
  /** The server's time of day: 09:05:07 */
  static currentTimeString = '';

  /** Fishing attempts of the day, and marks of the fishing on the clock of `getTimer`. */
  static _FishingTimes = 0;
  static _timeLength = 0;
  static fishTime = 0;

  /** What one ingot buys on the market, and the gold that one unit brings. */
  static readonly rateRice = 10000000;
  static readonly rateWood = 10000000;
  static readonly rateIron = 10000000;
  static readonly rateGold = 1000000;
  static readonly rateRiceSell = 0.1;
  static readonly rateWoodSell = 0.1;
  static readonly rateIronSell = 0.1;

  /** Sets the clocks, all at the same moment. The game loop counts from here on. */
  static setClocks(serverTime: number): void {
    this.serverTime = serverTime;
    this.clientTime = Date.now();
    this.initTime = getTimer();
    this.framesCounter = 0;
  }
}
