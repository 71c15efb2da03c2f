import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { cardOf } from '../lords/cards.ts';
import { did } from '../lords/deeds.ts';
import { knowledge } from '../lords/works.ts';
import { perDay, perPlayer, type Player } from '../world/player.ts';

/** Orders to go against the wild forces: so many a day, and so many left today. */
export const ordersOf = perDay((player) => {
  const all = 10 + knowledge(player, C.SCIENCE_NPCTEAM) + (cardOf(player)?.nNPCCount ?? 0);
  return { all, left: all };
});

/** A lord has more orders today. */
export function addOrders(player: Player, more: number): void {
  const orders = ordersOf(player);
  orders.all += more;
  orders.left += more;
}

const told = perPlayer((player) => ({ ...ordersOf(player) }));

/** Counts the orders that a player has used, and tells him of them when they have changed. To be called after whatever he does. */
export function tellOrders(player: Player): void {
  const { all, left } = ordersOf(player);
  const before = told(player);
  if (all === before.all && left === before.left) return;
  did(player, 'orders', Math.max(all - left - (before.all - before.left), 0));
  Object.assign(before, { all, left });
  player.push('NET_COMM_NPCFLAG', { nRest: left, nAmount: all });
}

/** A lord has an order back that was for nothing, if it was one of today's. */
export function returnOrder(player: Player): void {
  tellOrders(player);
  const orders = ordersOf(player);
  if (orders.left >= orders.all) return;
  orders.left++;
  did(player, 'orders', -1);
}
