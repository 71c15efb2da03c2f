import { treasures } from '../../data/treasures.ts';
import { perPlayer, type Player } from '../world/player.ts';

/** Eight treasures stand in the pavilion; one has been carried off. */
export const treasuresOf = perPlayer(() => [8001, 8002, 8005, 8101, 8103, 8207, 8301, 8405].map((nType, i) => ({ nType, nNum: i ? 1 : 2, bLock: Number(i === 1) })), () => []);

const effects = new Map(treasures.map(({ type, effect, value }) => [type, { effect, value }]));

/** What a lord's treasures raise of one kind. */
export const treasureGift = (player: Player, kind: number): number => treasuresOf(player).reduce((sum, { nType, nNum }) => {
  const { effect, value } = effects.get(nType)!;
  return sum + (effect === kind ? value * nNum : 0);
}, 0);
