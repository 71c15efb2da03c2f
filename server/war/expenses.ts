import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { earn, moneyOf, spend, type Price } from '../lords/economy.ts';
import { generalOf } from '../lords/estate.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { ordersOf, returnOrder } from './orders.ts';

/** What it takes to send an army. */
export interface Cost extends Price {
  orders?: number;
}

/** What a lord has paid for armies that have not fought yet: each of their generals, by his id, knows it. */
const billsOf = perPlayer(() => new Map<number, Cost[]>());

/** One item of a type, and the one for whoever sends word to a contest. */
export const oneOf = (item: number): Cost => ({ nProp: { _: item, $: { num: 1 } } });
export const TALISMAN = oneOf(C.PROP_CHUANYINFU);

/** An army has fought, or can't turn back any more: nothing of what it has cost can be given back. Gives that. */
export const spent = (player: Player, ids: readonly number[]): Cost[] => ids.flatMap((id) => billsOf(player).get(id)?.splice(0) ?? []);

/** A lord pays for generals whom he sends to fight, all of it or nothing. */
export function pay(player: Player, ids: readonly number[], cost: Cost): boolean {
  const { orders = 0 } = cost;
  if (ordersOf(player).left < orders || !spend(player, cost, generalOf(player, ids[0])?.nCity)) return false;
  ordersOf(player).left -= orders;
  const bill = [...spent(player, ids), cost];
  for (const id of ids) billsOf(player).set(id, bill);
  return true;
}

/** They are home and have not fought: their lord has back what they have cost, and his pages show it. */
export function giveBack(player: Player, ids: readonly number[]): void {
  const costs = spent(player, ids).filter((cost) => Object.values(cost).some(Boolean));
  if (!costs.length) return;
  const { nCity = 0 } = generalOf(player, ids[0]) ?? {};
  for (const cost of costs) {
    earn(player, cost, nCity);
    if (cost.orders) returnOrder(player);
  }
  tellSupplies(player, nCity);
  // Whoever hears this unasked looks into his bag.
  player.push('NET_COMM_MONEYINFO', moneyOf(player));
}
