/*
 * Past levels 5, 10, 15 and 20 a further item joins the price: level 21 takes 84, 42, 21 and 1 of
 * them.
 */
import { items, levels, noItem, round } from '../table.ts';

export default levels(30, (nLevel) => ({
  nLevel,
  nScore: 50 * nLevel,
  nGold: round(1e6 * nLevel ** 1.5),
  fUpgrade: 1 + nLevel / 10,
  nProp: items(52, 10 * nLevel),
  nProp2: nLevel > 5 ? items(30, 4 * nLevel) : noItem,
  nProp3: nLevel > 10 ? items(31, 2 * nLevel) : noItem,
  nProp4: nLevel > 15 ? items(48, nLevel) : noItem,
  nProp5: nLevel > 20 ? items(148, nLevel - 20) : noItem,
  nProp6: items(123, Math.ceil(nLevel / 3)),
}));
