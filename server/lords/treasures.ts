import { treasures } from '../../data/treasures.ts';
import { anyOf } from '../world/chance.ts';
import { neighbours } from '../world/map.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { mayToday } from './economy.ts';
import { find } from './estate.ts';

/** Eight treasures stand in the pavilion; one has been carried off. */
export const treasuresOf = perPlayer(() => [8001, 8002, 8005, 8101, 8103, 8207, 8301, 8405].map((nType, i) => ({ nType, nNum: i ? 1 : 2, bLock: Number(i === 1) })), () => []);

const effects = new Map(treasures.map(({ type, effect, value }) => [type, { effect, value }]));

/** What a lord's treasures raise of one kind. */
export const treasureGift = (player: Player, kind: number): number => treasuresOf(player).reduce((sum, { nType, nNum }) => {
  const { effect, value } = effects.get(nType)!;
  return sum + (effect === kind ? value * nNum : 0);
}, 0);

/** Of nine treasures each lord of the map has one, and nobody has found the others. */
export const holderOf = (type: number): string | undefined => neighbours[type % 9];

/** Whoever beats a lord of the map brings home a treasure that he lacks himself, from each of them one a day. Gives its name. */
export function winTreasure(player: Player, beaten: string): string | undefined {
  const lacking = treasures.filter(({ type }) => holderOf(type) === beaten && !find(treasuresOf(player), 'nType', type));
  if (!lacking.length || !mayToday(player, `treasure of ${beaten}`, 1)) return undefined;
  const { type: nType, name } = anyOf(lacking);
  treasuresOf(player).push({ nType, nNum: 1, bLock: 0 });
  player.push('NET_COMM_GETPROP', { nKind: 4, nType });
  return name;
}
