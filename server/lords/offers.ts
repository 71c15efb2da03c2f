import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';
import { did, timesOf } from './deeds.ts';
import { takeOrBuy } from './economy.ts';
import { find, nextId } from './estate.ts';

interface Offer {
  nType: number;
  /** 0 came by itself, 1 an item brought it, 2 it was caught. */
  nStatus: number;
  nTime: number;
  /** The lord has won it: it waits until he takes it. */
  won?: boolean;
}

/** Who sits in the tavern, or a horse on the market. */
export interface Guest extends Offer {
  nWineId: number;
}
export const guest = (nType: number, nStatus: number, ago = 0): Guest => ({ nWineId: nextId(), nType, nStatus, nTime: now() - ago });

/** So long does each kind wait for a lord. */
const WAITS = [C.wine_refresh_time, C.prop_refresh_time, C.captive_refresh_time];
/** Ten draws are ten calls within so many seconds. */
const AT_ONCE = 3;

/** An item brings others at once, so many times a day: 1, or why not. */
export function call(player: Player, item: number, most: number): number {
  if (timesOf(player, `call ${item}`, 'day') >= most) return -2;
  if (!takeOrBuy(player, item)) return -1;
  did(player, `call ${item}`);
  return 1;
}

/** Nobody waits twice. */
const newTo = <T extends Pick<Offer, 'nType'>>(stay: readonly T[], others: readonly T[]): T[] => others.filter(({ nType }) => !find(stay, 'nType', nType as T['nType']));

/** Others take the place of those who were there, and come first. What ten draws bring stays together. */
export function replace<T extends Pick<Offer, 'nType' | 'nTime' | 'won'>>(before: readonly T[], others: readonly T[]): T[] {
  const stay = before.filter(({ nTime, won }) => won || now() - nTime < AT_ONCE);
  return [...newTo(stay, others), ...stay];
}

/** Who waits in the tavern or on the horse market. Every eight hours others come by. */
export class Offers<T extends Offer> {
  private since = now();

  constructor(private readonly come: () => T[], public list = come()) {}

  win(offer: T): void {
    const there = find(this.list, 'nType', offer.nType as T['nType']);
    if (there) there.won = true;
    else this.list.unshift({ ...offer, won: true });
  }

  get present(): T[] {
    const comers = now() - this.since >= WAITS[0] ? this.come() : [];
    if (comers.length) this.since = now();
    for (const offer of this.list) if (offer.won) offer.nTime = now();
    const stay = this.list.filter(({ nStatus, nTime }) => now() - nTime < WAITS[nStatus]);
    return (this.list = [...newTo(stay, comers), ...stay]);
  }
}
