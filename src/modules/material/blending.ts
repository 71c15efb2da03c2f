import { Ini_Rules } from '../../rules/Ini_Rules';

/** What a house can blend, in the order of its numbers as texts. */
export const sourcesOf = (building: number): number[] =>
  Object.values(Ini_Rules.ruleBlendDict).map((rule) => rule!.nType1).filter((type) => Ini_Rules.ruleEquipMaterialDict[type]?.nBuilding === building).sort();

export interface Input {
  type: number;
  num: number;
}

/** The three things that go into so many blends. */
export function blendInputs(source: number, times: number): Input[] {
  const other = Ini_Rules.ruleBlendDict[source]?.nType3 ?? source;
  return [source, source, other].map((type) => ({ type, num: times }));
}
