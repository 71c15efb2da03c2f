/*
 * Prices horses, the better pieces of equipment and the stones by one formula, from a worth that
 * mostly grows with the square of the grade.
 */
import { generalPieces, horsePieces } from '../equipment.ts';
import { diamondsFrom, gemsFrom } from '../materials.ts';
import { round } from '../table.ts';
import horses from './horse_condition.ts';

/** `gold` is what an ingot of its worth costs where one pays in gold. */
const goods = (nType: number, worth: number, gold = 20000) => ({ nType, nMoney: round(worth), nGold: worth < 200 ? 1 : 0, nGold2: round(gold * worth), nScore: round(worth / 2) });

/**
 * A stone of bonus 10 is worth 120 and gets nGold 1; at bonus 15 it is worth 270 and nGold is 0.
 * The flat 999 of horses above 900 is rounded to 1000.
 */
export default [
  ...horses.map(({ nID, fUpgrade }) => goods(nID, nID > 900 ? 999 : 20 * fUpgrade ** 2)),
  ...generalPieces.filter(({ rank }) => rank >= 5).map(({ type, rank }) => goods(type, rank ** 2, 100000)),
  ...horsePieces.filter(({ rank }) => rank >= 3).map(({ type, rank }) => goods(type, 4 * rank ** 2, 100000)),
  ...[gemsFrom, diamondsFrom].flatMap((first) => [0, 1, 2, 3, 4].flatMap((kind) => [5, 10, 15, 20].map((bonus) => goods(first + 100 * kind + bonus, 1.2 * bonus ** 2)))),
];
