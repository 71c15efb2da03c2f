import { items, levels, noItem, round } from '../table.ts';
import { realms } from './general_practice_condition.ts';

export default levels(10, (nLevel) => ({
  nLevel,
  strName: `${realms[nLevel - 1]}境`,
  nGold: round(3e6 * nLevel ** 1.7),
  nSoulNum: 4 * nLevel,
  nProp: items(39, 10 * nLevel),
  nProp2: nLevel > 2 ? items(98, 2 * nLevel) : noItem,
  // The strongest wait twenty times as long, and must still find room in 16 bits.
  nTime: 100 * nLevel,
  nHealTime: 160 * nLevel,
}));
