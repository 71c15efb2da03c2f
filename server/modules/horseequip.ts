import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { find, nextId, take } from '../estate.ts';
import { perPlayer, type Player } from '../player.ts';
import { horsesOf } from './horse.ts';
import { isLocked } from './locker.ts';

const ruleOf = (type: number) => find(rules.horse_equip, 'nType', type)!;

/** Piece i of kind k is the item 1000 k + 800 + i. */
function newPiece(nType: number, horse = -1) {
  const { nWear, fAttr } = ruleOf(nType);
  return { nId: nextId(), nType, nEnduring: nWear, nDurMax: nWear, nTieGen: horse, nLv: 1, nForce: fAttr };
}

const piecesOf = perPlayer((player) => [
  ...horsesOf(player).slice(0, 4).flatMap(({ nId, nLevel }) => [1, 3, 5].map((kind) => newPiece(1000 * kind + 800 + Math.floor(nLevel / 5), nId))),
  newPiece(2800), newPiece(2803), newPiece(4801),
]);
const pieceOf = (player: Player, id: number) => find(piecesOf(player), 'nId', id);

export default {
  NET_COMM_HORSEEQUIP_HOLDING: (player) => ({ arr: piecesOf(player) }),
  NET_COMM_HORSEEQUIP_TIEUP: (player, [, city, id, horse]) => {
    const piece = pieceOf(player, id);
    const reply = { nCity: city, nEquipId: id, nHorseId: horse };
    const carrier = find(horsesOf(player), 'nId', horse);
    if (!piece || !carrier) return { ...reply, nResult: -2 };
    const { nKind, nLevel, nBind } = ruleOf(piece.nType);
    if (carrier.nLevel < nLevel) return { ...reply, nResult: -3 };
    if (piecesOf(player).some((other) => other.nTieGen === horse && ruleOf(other.nType).nKind === nKind)) return { ...reply, nResult: -4 };
    if (nBind) take(player, 141);
    piece.nTieGen = horse;
    return { ...reply, nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_TIEOFF: (player, [, city, id]) => {
    const piece = pieceOf(player, id);
    if (!piece) return { nCity: city, nEquipId: id, nResult: -2 };
    piece.nTieGen = -1;
    return { nCity: city, nEquipId: id, nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_REPAIR: (player, [, city, id, item]) => {
    const piece = pieceOf(player, id);
    if (!piece || !take(player, item)) return { nCity: city, nEquipId: id, nResult: -1 };
    piece.nEnduring = piece.nDurMax = Math.max(piece.nDurMax - 1, 1);
    return { nCity: city, nEquipId: id, nEnduring: piece.nEnduring, nProp: item, nResult: 1 };
  },
  NET_COMM_HORSEEQUIP_DROP: (player, [, id, password]) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nEquipmentId: id, nResult: -100 };
    const at = piecesOf(player).findIndex(({ nId, nTieGen }) => nId === id && nTieGen === -1);
    if (at >= 0) piecesOf(player).splice(at, 1);
    return { nEquipmentId: id, nResult: at >= 0 ? 1 : -2 };
  },
  NET_COMM_HORSEEQUIP_UPGRADE: (player, [, , id]) => {
    const piece = pieceOf(player, id);
    if (piece) piece.nLv++;
    return { nEquipId: id, nResult: piece ? 1 : -1 };
  },
} satisfies Answers;
