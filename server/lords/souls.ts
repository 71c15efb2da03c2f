import { perPlayer, type Player } from '../world/player.ts';
import { find, generalsOf } from './estate.ts';

interface Soul {
  nGenSoulType: number;
  nGenSoulNum: number;
  /** The trap that guards it. */
  nGenSoulLock?: number;
}

/** Souls of generals by their types. */
export const soulsOf = perPlayer((player): Soul[] => generalsOf(player).slice(1, 6).map(({ nType }, i) => ({ nGenSoulType: nType, nGenSoulNum: 3 + 4 * i })));

export function addSoul(player: Player, type: number, num = 1): void {
  const souls = find(soulsOf(player), 'nGenSoulType', type);
  if (souls) souls.nGenSoulNum += num;
  else soulsOf(player).push({ nGenSoulType: type, nGenSoulNum: num });
}
