import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { now } from '../world/clock.ts';

interface Offer {
  /** 0 came by itself, 1 an item brought it, 2 it was caught. */
  nStatus: number;
  nTime: number;
}

/** So long does each kind wait for a lord. */
const WAITS = [C.wine_refresh_time, C.prop_refresh_time, C.captive_refresh_time];

/** Who waits in the tavern or on the horse market. Every eight hours others come by. */
export class Offers<T extends Offer> {
  private since = now();

  constructor(private readonly come: () => T[], public list = come()) {}

  get present(): T[] {
    const comers = now() - this.since >= WAITS[0] ? this.come() : [];
    if (comers.length) this.since = now();
    return (this.list = [...comers, ...this.list.filter(({ nStatus, nTime }) => now() - nTime < WAITS[nStatus])]);
  }
}
