import { getTimer } from '../platform/frames';
import { onePerLord } from './single';

/** The clocks that the game loop runs on, and a few figures that outlive the windows that use them. */
export const GlobalObject = onePerLord(class {
  /** The server's clock when the player's information came. */
  serverTime = 0;
  /** The device's own time at that moment. */
  clientTime = 0;
  /** The same moment on the clock of `getTimer`. */
  initTime = 0;
  /** Seconds that the game loop has counted since then. */
  framesCounter = 0;
  /** The server's time of day: 09:05:07 */
  currentTimeString = '';

  /** Fishing attempts of the day, and marks of the fishing on the clock of `getTimer`. */
  _FishingTimes = 0;
  _timeLength = 0;
  fishTime = 0;

  /** What one ingot buys on the market, and the gold that one unit brings. */
  readonly rateRice = 10000000;
  readonly rateWood = 10000000;
  readonly rateIron = 10000000;
  readonly rateGold = 1000000;
  readonly rateRiceSell = 0.1;
  readonly rateWoodSell = 0.1;
  readonly rateIronSell = 0.1;

  /** Sets the clocks, all at the same moment. The game loop counts from here on. */
  setClocks(serverTime: number): void {
    this.serverTime = serverTime;
    this.clientTime = Date.now();
    this.initTime = getTimer();
    this.framesCounter = 0;
  }
});
