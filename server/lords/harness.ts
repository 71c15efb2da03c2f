/*
 * Keeps one list of horse gear for each player, and answers what that gear adds to a rider and how
 * battle wears it. A piece names the horse that carries it in nTieGen, with -1 for none, so ties
 * are found by filtering the list and not from the horse. The list is changed in place by push and
 * splice. Battle goes from generals to their horses and from there to the pieces tied to them.
 */
import { rules } from '../../data/rules/index.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { find, nextId } from './estate.ts';
import { statOf, wearOut, type Stat } from './gear.ts';
import { horsesOf } from './horses.ts';

/**
 * The type must be in the rules: for an unknown one newPiece fails when it takes the result apart.
 */
export const harnessRule = (type: number) => find(rules.horse_equip, 'nType', type)!;

/** Piece i of kind k is the item 1000 k + 800 + i. */
function newPiece(nType: number, horse = -1) {
  // nWear sets both the present and the greatest durability, so a new piece is whole. The
  // attribute is copied into nForce, whichever attribute its kind stands for.
  const { nWear, fAttr } = harnessRule(nType);
  return { nId: nextId(), nType, nEnduring: nWear, nDurMax: nWear, nTieGen: horse, nLv: 1, nForce: fAttr, nCombine: 0, nHoleNum: 0, nStoreArr: [] as number[] };
}

export type HorsePiece = ReturnType<typeof newPiece>;

/**
 * The first four horses get kinds 1, 3 and 5, one grade for every five levels: a horse of level 12
 * has grade 2 and wears 1802, 3802 and 5802. The last three pieces are loose.
 */
export const harnessOf = perPlayer((player): HorsePiece[] => [
  ...horsesOf(player).slice(0, 4).flatMap(({ nId, nLevel }) => [1, 3, 5].map((kind) => newPiece(1000 * kind + 800 + Math.floor(nLevel / 5), nId))),
  newPiece(2800), newPiece(2803), newPiece(4801),
], () => []);
/**
 * push gives the new length, so the index one below it is the piece just added.
 */
export const keepHorsePiece = (player: Player, piece: HorsePiece): HorsePiece => harnessOf(player)[harnessOf(player).push(piece) - 1];
export const gainHorsePiece = (player: Player, type: number): HorsePiece => keepHorsePiece(player, newPiece(type));

/** Takes a piece that no horse carries out of the player's hands. */
export function dropHorsePiece(player: Player, id: number): HorsePiece | undefined {
  // A piece that a horse still carries is treated like an unknown id, so it has to be taken off
  // first.
  const at = harnessOf(player).findIndex(({ nId, nTieGen }) => nId === id && nTieGen === -1);
  // The check must come before splice, which with -1 would remove the last piece of the list.
  return at < 0 ? undefined : harnessOf(player).splice(at, 1)[0];
}
export const horsePieceOf = (player: Player, id: number) => find(harnessOf(player), 'nId', id);

/** What the gear of a horse adds to an attribute of its rider. */
export const harnessGift = (player: Player, horse: number, stat: Stat): number =>
  harnessOf(player).reduce((sum, { nTieGen, nEnduring, nType, nForce }) => sum + (nTieGen === horse && nEnduring > 0 && statOf(harnessRule(nType).nKind) === stat ? nForce : 0), 0);

/** These generals have ridden into battle. */
export function wearHorseGear(player: Player, riders: readonly number[]): void {
  // Takes every horse tied to these generals, not only the one that steedOf would choose.
  const horses = horsesOf(player).filter(({ nGenId }) => riders.includes(nGenId)).map(({ nId }) => nId);
  // The message goes out even when no piece was worn.
  player.push('NET_COMM_HORSEEQUIP_DURCUT', { arr: wearOut(harnessOf(player).filter(({ nTieGen }) => horses.includes(nTieGen))) });
}
