import { table } from '../table.ts';

/** What the shop gives for the points of battlefields and contests. */
export default table('exchange_prop', {}, ['nSeq', 'nType', 'nScore'], [
  [1, 9, 20],
  [2, 43, 10],
  [3, 52, 30],
  [4, 30, 120],
  [5, 31, 300],
  [6, 48, 600],
  [7, 7037, 80],
  [8, 7038, 200],
  [9, 7039, 500],
  [10, 203, 150],
  [11, 204, 400],
  [12, 205, 900],
  [13, 5701, 60],
  [14, 5705, 60],
  [15, 227, 1200],
  [16, 123, 800],
]);
