/*
 * Builds pieces of equipment from their rule rows and keeps them in one list per player, which
 * lookups, additions, removals and battle wear all share and change in place. Who wears a piece
 * stands only in its nTieGen: a general's id, or -1 for nobody. Battles lower nEnduring, and at 0
 * the piece stays in the list but adds nothing to its general.
 */
import { rules } from '../../data/rules/index.ts';
import type { Reply } from '../../src/net/messages.ts';
import { perDay, perPlayer, type Player } from '../world/player.ts';
import { find, generalsOf, nextId } from './estate.ts';
import { wearOut, type Stat } from './gear.ts';

export type Piece = Reply<'NET_COMM_EQUIPMENTHOLDINGLIST'>['arr'][number];

/**
 * The type must exist in the rules: for an unknown one newPiece throws as it unpacks the row.
 */
export const equipRule = (type: number) => find(rules.equip, 'nType', type)!;

export function newPiece(type: number, wearer = -1): Piece {
  const { nWear, fForces, fWit, fPower, fCommand, fSpeed } = equipRule(type);
  return {
    nId: nextId(), nType: type, nEnduring: nWear, nDurMax: nWear, nTieGen: wearer, nLv: 1,
    nForce: fForces, nWit: fWit, nPower: fPower, nCommand: fCommand, nQuick: fSpeed, nCombine: 0, nHoleNum: 0, nStoreArr: [], nPos: 0,
  };
}

/** The best weapon, and so on, that a general can wear. */
export const bestFor = (kind: number, level: number): number => rules.equip.filter(({ nKind, nLevel }) => nKind === kind && nLevel <= level).at(-1)!.nType;

export const piecesOf = perPlayer((player): Piece[] => {
  // The number of pieces falls from five to two and starts again: generals 0 to 4 wear 5, 4, 3, 2
  // and 5.
  const worn = generalsOf(player).slice(0, 9).flatMap(({ nId, nLevel }, i) => [1, 2, 3, 4, 5].slice(0, 5 - (i % 4)).map((kind) => newPiece(bestFor(kind, nLevel - 5), nId)));
  const [first, second, , , , sixth] = worn;
  const gem = find(rules.prop, 'nSubKind', 26)!;
  if (second) second.nEnduring = 0;
  if (sixth) sixth.nEnduring = 7;
  // A stone's bonus is part of the attribute itself, as inlay adds it, so that breakOut can
  // subtract it again.
  if (first) Object.assign(first, { nHoleNum: 2, nStoreArr: [gem.nType], nForce: first.nForce + Number(gem.nOutput) });
  return [...worn, ...[1, 2, 3, 4, 5].flatMap((kind) => [newPiece(bestFor(kind, 10)), newPiece(bestFor(kind, 50))])];
}, () => [1, 4].map((kind) => newPiece(bestFor(kind, 1))));

/** Whether the equipment master has given him something today. */
export const giftOf = perDay(() => ({ isTaken: false }));

export const pieceOf = (player: Player, id: number): Piece | undefined => find(piecesOf(player), 'nId', id);
export const isEquipped = (player: Player, general: number): boolean => piecesOf(player).some(({ nTieGen }) => nTieGen === general);
/**
 * push returns the new length, so one less is the index of the piece just added.
 */
export const keep = (player: Player, piece: Piece): Piece => piecesOf(player)[piecesOf(player).push(piece) - 1];
export const gain = (player: Player, type: number): Piece => keep(player, newPiece(type));

export function drop(player: Player, id: number): boolean {
  // A piece that a general wears is not found here, so it stays and the answer is false.
  const at = piecesOf(player).findIndex((piece) => piece.nId === id && piece.nTieGen === -1);
  if (at >= 0) piecesOf(player).splice(at, 1);
  return at >= 0;
}

/** What a general's gear adds to an attribute. Worn out, it gives nothing. */
export const gearGift = (player: Player, general: number, stat: Stat): number =>
  piecesOf(player).reduce((sum, piece) => sum + (piece.nTieGen === general && piece.nEnduring > 0 ? piece[stat] : 0), 0);

/** These generals have fought. */
export function wearGear(player: Player, generals: readonly number[]): void {
  // filter copies the list but not the pieces, so wearOut lowers the stored ones.
  player.push('NET_COMM_EQUIPMENTDURCUT', { arr: wearOut(piecesOf(player).filter(({ nTieGen }) => generals.includes(nTieGen))) });
}
