import { generalPieces, horsePieces } from '../equipment.ts';
import { diamondsFrom, gemsFrom } from '../materials.ts';
import { round } from '../table.ts';
import horses from './horse_condition.ts';

const goods = (nType: number, worth: number) => ({ nType, nMoney: round(worth), nGold: worth < 200 ? 1 : 0, nGold2: round(20000 * worth), nScore: round(worth / 2) });

export default [
  ...horses.map(({ nID, fUpgrade }) => goods(nID, nID > 900 ? 999 : 20 * fUpgrade ** 2)),
  ...generalPieces.filter(({ rank }) => rank >= 5).map(({ type, rank }) => goods(type, rank ** 2)),
  ...horsePieces.filter(({ rank }) => rank >= 3).map(({ type, rank }) => goods(type, 4 * rank ** 2)),
  ...[gemsFrom, diamondsFrom].flatMap((first) => [0, 1, 2, 3, 4].flatMap((kind) => [5, 10, 15, 20].map((bonus) => goods(first + 100 * kind + bonus, 1.2 * bonus ** 2)))),
];
