import { generalPieces, horsePieces } from '../equipment.ts';
import { bestGem, diamondsFrom, gemsFrom } from '../materials.ts';
import { table } from '../table.ts';

/** Five of each kind: the best equipment of generals and horses, then gems and diamonds of the highest grade. */
const best = (pieces: typeof generalPieces) => [1, 2, 3, 4, 5].map((kind) => pieces.findLast((piece) => piece.kind === kind)!);

export default table('exchange_evil_prop', {}, ['nKind', 'nType', 'strName'], [
  ...best(generalPieces).map(({ type, name }) => [1, type, `魔·${name}`] as const),
  ...best(horsePieces).map(({ type, name }) => [2, type, `魔·${name}`] as const),
  ...['武力', '智力', '体力', '防御', '敏捷'].map((stat, i) => [3, gemsFrom + 100 * i + bestGem, `${stat}魔宝石`] as const),
  ...['武力', '智力', '体力', '防御', '敏捷'].map((stat, i) => [4, diamondsFrom + 100 * i + bestGem, `${stat}魔钻石`] as const),
]);
