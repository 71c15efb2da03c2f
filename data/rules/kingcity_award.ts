import { table } from '../table.ts';

/** The draws of the king city: sky generals, equipment, gods, mounts and beasts; `nAwards` are the best of each. */
export default table('kingcity_award', {}, ['nType', 'nOneMoney', 'nTenMoney', 'nAwards'], [
  [1, 280, 2600, '[]'],
  [2, 80, 720, '[1117,1118,1119,2117,2118,2119,3117,3118,3119,4117,4118,4119]'],
  [3, 180, 1600, '[]'],
  [4, 100, 900, '[1,2,3,11,901,902,903,904]'],
  [5, 100, 900, '[7507,7523,7527,7528,7529]'],
]);
