import { rules } from '../../data/rules/index.ts';
import { isRunning } from './estate.ts';
import type { Player } from '../world/player.ts';

/** What the best of a lord's golden cards promises, while it runs. */
export const cardOf = (player: Player) => rules.vip.findLast(({ nType }) => isRunning(player, nType));
