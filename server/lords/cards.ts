import { rules } from '../../data/rules/index.ts';
import type { Player } from '../world/player.ts';
import { earn, mayToday, moneyOf } from './economy.ts';
import { isRunning } from './estate.ts';

/** What the best of a lord's golden cards promises, while it runs. */
export const cardOf = (player: Player) => rules.vip.findLast(({ nType }) => isRunning(player, nType));

/** So much gift money does a golden card return on every day on which its lord plays: a little less than a year's has cost. */
const RETURNED = 6;

/** Gives a lord what his card returns today, once. To be called after whatever he does. */
export function returnGifts(player: Player): void {
  if (!cardOf(player) || !mayToday(player, 'gifts of a card', 1)) return;
  earn(player, { gifts: RETURNED });
  player.push('NET_COMM_MONEYINFO', moneyOf(player));
}
