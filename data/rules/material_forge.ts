/*
 * Four forge types, each paid in iron or wood, the other zero.
 */
import { table } from '../table.ts';

export default table('material_forge', {}, ['nType', 'nIron', 'nWood'], [
  [5001, 5000, 0],
  [5011, 0, 5000],
  [5021, 0, 6000],
  [5031, 6000, 0],
]);
