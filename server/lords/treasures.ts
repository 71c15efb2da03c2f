import { treasures } from '../../data/treasures.ts';
import { anyOf } from '../world/chance.ts';
import { citiesOf } from '../world/cities.ts';
import { neighbours } from '../world/map.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { mayToday } from './economy.ts';
import { find } from './estate.ts';

/** Those that stand in a lord's pavilion. */
export const treasuresOf = perPlayer(() => [8001, 8002, 8005, 8101, 8103, 8207, 8301, 8405].map((nType, i) => ({ nType, nNum: i ? 1 : 2, bLock: Number(i === 1) })), () => []);

const effects = new Map(treasures.map(({ type, effect, value }) => [type, { effect, value }]));

/** What a lord's treasures raise of one kind. */
export const treasureGift = (player: Player, kind: number): number => treasuresOf(player).reduce((sum, { nType, nNum }) => {
  const { effect, value } = effects.get(nType)!;
  return sum + (effect === kind ? value * nNum : 0);
}, 0);

/** Of nine treasures each lord of the map has one, and nobody has found the others. */
export const holderOf = (type: number): string | undefined => neighbours[type % 9];

/** Who has a treasure that a lord could win: a lord of the map, and other players. */
export const holdersOf = (type: number, others: readonly Player[]): string[] =>
  [holderOf(type), ...others.map((other) => find(treasuresOf(other), 'nType', type) && other.nickname)].flatMap((name) => name ?? []);

/** Whoever beats another lord brings home a treasure that he lacks himself, from each of them one a day. Gives its name. */
export function winTreasure(player: Player, beaten: string | Player): string | undefined {
  const isHis = (type: number): boolean => (typeof beaten === 'string' ? holderOf(type) === beaten : !!find(treasuresOf(beaten), 'nType', type));
  const lacking = treasures.filter(({ type }) => isHis(type) && !find(treasuresOf(player), 'nType', type));
  if (!lacking.length || !mayToday(player, `treasure of ${typeof beaten === 'string' ? beaten : beaten.id}`, 1)) return undefined;
  const { type: nType, name } = anyOf(lacking);
  if (typeof beaten !== 'string' && !isCarriedOff(beaten, nType, player)) return undefined;
  treasuresOf(player).push({ nType, nNum: 1, bLock: 0 });
  player.push('NET_COMM_GETPROP', { nKind: 4, nType });
  return name;
}

/** Whether a lord loses a treasure to another one. Its trap keeps it, once for each level. */
function isCarriedOff(owner: Player, nType: number, thief: Player): boolean {
  const treasure = find(treasuresOf(owner), 'nType', nType)!;
  if (treasure.bLock) {
    treasure.bLock--;
    owner.push('NET_COMM_TREASURE_LOCKOFF', { nType });
    return false;
  }
  treasure.nNum--;
  if (!treasure.nNum) treasuresOf(owner).splice(treasuresOf(owner).indexOf(treasure), 1);
  owner.push('NET_COMM_TREASURE_LOST', { nProp: nType, strThief: thief.nickname, pos: citiesOf(thief)[0].id, nActType: 1 });
  return true;
}
