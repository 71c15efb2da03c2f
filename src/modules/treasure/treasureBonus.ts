import { CITY_TREASURES, TREASURES } from '../../models/hall/bonuses';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** What the treasures in the pavilion give in all. */
export function countTreasures(held: readonly { nType: number; nNum: number }[]): void {
  for (const total of Object.values(TREASURES)) UserInfoModel[total] = 0;
  for (const { nType, nNum } of held) add(nType, nNum, TREASURES);
}

/** One more or one less of a treasure: the cities feel it at once, the generals with the next login. */
export function changeForCities(type: number, num: 1 | -1): void {
  add(type, num, CITY_TREASURES);
}

function add(type: number, num: number, totals: typeof TREASURES): void {
  const [kind, value] = String(Ini_Rules.rulePropDict[type]?.nOutput).split('_').map(Number);
  if (totals[kind] && Number.isFinite(value)) UserInfoModel[totals[kind]] += Math.trunc(value) * num;
}
