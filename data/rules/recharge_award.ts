import { gods, skyGenerals } from '../generals.ts';
import { generalPieces } from '../equipment.ts';
import { table } from '../table.ts';

const pool = (types: readonly (number | string)[]): string => `[${types.slice(0, 10).join(',')}]`;
const best = generalPieces.filter(({ rank }) => rank >= 18).map(({ type }) => type);

/** The pools of ten from which each reward is drawn: gods, equipment, mounts, beasts, sky generals. */
export default table('recharge_award', {}, ['nID', 'nMoney', 'nAwards'], [
  [1, 100, pool(Object.keys(gods))],
  [2, 1000, pool(best)],
  [3, 3000, pool([1, 2, 3, 4, 5, 6, 7, 8, 10, 11])],
  [4, 5000, pool([7504, 7505, 7506, 7507, 7510, 7511, 7515, 7518, 7528, 7529])],
  [5, 10000, pool(Object.keys(skyGenerals))],
]);
