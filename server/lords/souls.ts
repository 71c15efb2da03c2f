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

/** They come, or go, and with the last of a kind its trap. */
export function addSoul(player: Player, type: number, num = 1): void {
  const all = soulsOf(player);
  const souls = find(all, 'nGenSoulType', type) ?? all[all.push({ nGenSoulType: type, nGenSoulNum: 0 }) - 1];
  souls.nGenSoulNum += num;
  if (!souls.nGenSoulNum) all.splice(all.indexOf(souls), 1);
}

/** The same with a notice, where no reply tells of them. */
export function bookSouls(player: Player, nGenSoulType: number, nGenSoulNum: number): void {
  addSoul(player, nGenSoulType, nGenSoulNum);
  player.push('NET_COMM_ADD_GENERAL_SOUL_NOTIFY', { nGenSoulType, nGenSoulNum });
}

const freeOf = (player: Player): Soul[] => soulsOf(player).filter(({ nGenSoulLock }) => !nGenSoulLock);
/** How many no trap guards. */
export const freeSouls = (player: Player): number => freeOf(player).reduce((sum, { nGenSoulNum }) => sum + nGenSoulNum, 0);

/** Takes so many of those. */
export function spendSouls(player: Player, num: number): void {
  let owed = num;
  for (const { nGenSoulType, nGenSoulNum } of freeOf(player)) {
    const given = Math.min(owed, nGenSoulNum);
    if (given) bookSouls(player, nGenSoulType, -given);
    owed -= given;
  }
}
