import { table } from '../table.ts';

/** The pools from which each reward is drawn: gods, equipment, mounts, beasts, sky generals. */
export default table('recharge_award', {}, ['nID', 'nMoney', 'nAwards'], [
  [1, 100, '[201,202,205,206,207,208,212,213]'],
  [2, 1000, '[1117,1118,2117,2118,3117,3118,4117,4118]'],
  [3, 3000, '[1,2,3,4,5,8,11]'],
  [4, 5000, '[7507,7511,7515,7518,7523,7529]'],
  [5, 10000, '[260,261,262,263,264,265]'],
]);
