import { rules } from '../../data/rules/index.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { find } from './estate.ts';

/** Eight treasures stand in the pavilion; one has been carried off. */
export const treasuresOf = perPlayer(() => [8001, 8002, 8005, 8101, 8103, 8207, 8301, 8405].map((nType, i) => ({ nType, nNum: i ? 1 : 2, bLock: Number(i === 1) })), () => []);

/** What a lord's treasures raise of one kind, as in 3_5 of their rules. */
export const treasureGift = (player: Player, kind: number): number => treasuresOf(player).reduce((sum, { nType, nNum }) => {
  const [raised, value] = find(rules.prop, 'nType', nType)!.nOutput.split('_').map(Number);
  return sum + (raised === kind ? value * nNum : 0);
}, 0);
