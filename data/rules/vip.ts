/*
 * Lists three rows of rising bonuses; their types do not rise with them, as 137 stands before 136.
 */
import { table } from '../table.ts';

export default table('vip', {}, ['nType', 'fExp', 'fAttack', 'fDefend', 'nRelive', 'nQueue', 'nNPCCount'], [
  [135, 0.1, 0.05, 0.05, 0.02, 2, 5],
  [137, 0.2, 0.1, 0.1, 0.05, 3, 10],
  [136, 0.3, 0.15, 0.15, 0.08, 5, 20],
]);
