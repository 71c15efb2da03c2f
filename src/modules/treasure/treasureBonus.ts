import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';

const FOR_CITIES = {
  [ConstantGlobal.TREASURE_SCIENCE]: 'nTreasureScienceUp',
  [ConstantGlobal.TREASURE_BUILD]: 'nTreasureBuildUp',
  [ConstantGlobal.TREASURE_ARMY]: 'nTreasureArmyUp',
  [ConstantGlobal.TREASURE_SOWAR]: 'nTreasureSowarUp',
} as const;
const FOR_GENERALS = {
  [ConstantGlobal.TREASURE_ATK]: 'nTreasureAtkUp',
  [ConstantGlobal.TREASURE_WIT]: 'nTreasureWitUp',
  [ConstantGlobal.TREASURE_POW]: 'nTreasurePowUp',
  [ConstantGlobal.TREASURE_CMD]: 'nTreasureCmdUp',
} as const;

type Totals = Readonly<Record<number, (typeof FOR_CITIES)[keyof typeof FOR_CITIES] | (typeof FOR_GENERALS)[keyof typeof FOR_GENERALS]>>;
const ALL: Totals = { ...FOR_CITIES, ...FOR_GENERALS };

/** What the treasures in the pavilion give in all. */
export function countTreasures(held: readonly { nType: number; nNum: number }[]): void {
  for (const total of Object.values(ALL)) UserInfoModel[total] = 0;
  for (const { nType, nNum } of held) add(nType, nNum, ALL);
}

/** One more or one less of a treasure: the cities feel it at once, the generals with the next login. */
export function changeForCities(type: number, num: 1 | -1): void {
  add(type, num, FOR_CITIES);
}

function add(type: number, num: number, totals: Totals): void {
  const [kind, value] = String(Ini_Rules.rulePropDict[type]?.nOutput).split('_').map(Number);
  if (totals[kind] && Number.isFinite(value)) UserInfoModel[totals[kind]] += Math.trunc(value) * num;
}
