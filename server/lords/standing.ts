/*
 * Ranks all lords, those of the computer and those with accounts, by repute, and tells a player
 * his own place. The lists are built anew at each call, so they follow the present repute and
 * alliances; the one thing kept is the repute each player was last told.
 */
import type { Accounts } from '../world/accounts.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { rivals, type Rival } from '../world/rivals.ts';
import { generalsOf } from './estate.ts';
import { purseOf } from './purse.ts';
import { allianceOf, computerLord } from './unions.ts';

function lordOf(player: Player): Rival {
  const generals = generalsOf(player);
  const sum = (value: (general: (typeof generals)[number]) => number): number => Math.round(generals.reduce((total, general) => total + value(general), 0));
  return {
    name: player.nickname, union: allianceOf(player)?.name ?? '', repute: purseOf(player).repute,
    strength: sum(({ nForce, nWit, nPower, nCommand, nQuick }) => nForce + nWit + nPower + nCommand + nQuick),
    levels: sum(({ nLevel }) => nLevel), soldiers: sum(({ nArmsNum }) => nArmsNum),
  };
}

/**
 * Sorts the given array in place, so pass one that nobody else needs in its order. Equal marks
 * keep their order and still get different ranks: 50, 50, 20 become 1, 2, 3.
 */
export const ranked = <T extends { nMark: number }>(entries: T[]): (T & { nRank: number })[] => entries.sort((a, b) => b.nMark - a.nMark).map((entry, i) => ({ ...entry, nRank: i + 1 }));
export const lords = (accounts: Accounts): Rival[] =>
  [...rivals.map((rival) => ({ ...rival, union: allianceOf(computerLord(rival.name)!)?.name ?? '' })), ...accounts.lords.map(lordOf)];

export const users = (accounts: Accounts) => ranked(lords(accounts).map(({ name, union, repute }) => ({ strName: name, strUnionName: union, nMark: repute })));

/** The player's repute and his place by it. */
export const standingOf = ({ nickname }: Pick<Player, 'nickname'>, accounts: Accounts): { nMark: number; nRank: number } => users(accounts).find(({ strName }) => strName === nickname)!;

const toldOf = perPlayer((player) => ({ repute: purseOf(player).repute }));

/** Tells a player his repute when it has changed since he last heard. */
export function tellStanding(player: Player, accounts: Accounts): void {
  const [told, { repute }] = [toldOf(player), purseOf(player)];
  // Compares repute alone, before the costly ranking of all lords. A place that shifts through the
  // repute of others sends nothing.
  if (told.repute === repute) return;
  told.repute = repute;
  const { nMark, nRank } = standingOf(player, accounts);
  player.push('NET_COMM_BASEINFO', { nMark, nRanking: nRank });
}
