import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { cardOf } from '../lords/cards.ts';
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

/** Tells a player of his orders when they have changed. To be called after whatever he does. */
export function tellOrders(player: Player): void {
  const { all, left } = ordersOf(player);
  if (all === told(player).all && left === told(player).left) return;
  Object.assign(told(player), { all, left });
  player.push('NET_COMM_NPCFLAG', { nRest: left, nAmount: all });
}
