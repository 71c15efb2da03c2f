/*
 * Five skills put 2 points on one stat each; the sixth spreads 1 point over all five.
 */
import { table } from '../table.ts';

export default table('princess_skill', {}, ['nType', 'strName', 'nForces', 'nWit', 'nPower', 'nCommand', 'nSpeed'], [
  [1, '助武', 2, 0, 0, 0, 0],
  [2, '助智', 0, 2, 0, 0, 0],
  [3, '助体', 0, 0, 2, 0, 0],
  [4, '助防', 0, 0, 0, 2, 0],
  [5, '助敏', 0, 0, 0, 0, 2],
  [6, '全能', 1, 1, 1, 1, 1],
]);
