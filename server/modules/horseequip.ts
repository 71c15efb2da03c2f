import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { find, nextId } from '../estate.ts';
import { perPlayer } from '../player.ts';
import { horsesOf } from './horse.ts';

/** A piece for a horse: piece i of kind k is the item 1000 k + 800 + i. */
const piece = (nType: number, horse = -1) => {
  const { nWear, fAttr } = find(rules.horse_equip, 'nType', nType)!;
  return { nId: nextId(), nType, nEnduring: nWear, nDurMax: nWear, nTieGen: horse, nLv: 1, nForce: fAttr };
};

const piecesOf = perPlayer((player) => [
  ...horsesOf(player).slice(0, 4).flatMap(({ nId, nLevel }) => [1, 3, 5].map((kind) => piece(1000 * kind + 800 + Math.floor(nLevel / 5), nId))),
  piece(2800), piece(2803), piece(4801),
]);

export default {
  NET_COMM_HORSEEQUIP_HOLDING: (player) => ({ arr: piecesOf(player) }),
} satisfies Answers;
