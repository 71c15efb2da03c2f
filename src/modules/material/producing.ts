import { PropDictModel } from '../../models/PropDictModel';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { itemName } from '../../rules/names';
import type { RuleRecords } from '../../rules/records';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { Input } from './blending';

/** Workshop and science serve a book of the next level with every third level of their own. */
const LEVEL = 3;

/** A workshop as it stands, with the science that it works by. */
export interface Workshop {
  buildingType: number;
  buildingLevel: number;
  scienceType: number;
}

/** The guide books of a workshop, the easiest first. */
export const booksFor = (building: number): number[] => Object.values(Ini_Rules.ruleEquipProduceDict).filter((rule) => rule!.nBuilding === building).map((rule) => rule!.nBook);

/** The book, its material and the treasure. */
export const inputsOf = ({ nBook, nBNum, nMat, nMNum, nTreasure, nTNum }: RuleRecords['equip_merge']): Input[] =>
  [{ type: nBook, num: nBNum }, { type: nMat, num: nMNum }, { type: nTreasure, num: nTNum }];

/** Why a book cannot be used: a text with what belongs into it. */
export function hindrance(book: number, { buildingType, buildingLevel, scienceType }: Workshop): [key: string, ...values: (string | number)[]] | undefined {
  const level = Number(Ini_Rules.ruleEquipMaterialDict[book]?.nLevel ?? 0);
  const name = itemName(book);
  const science = Ini_Rules.ruleScienceDict[scienceType];
  const known = ScinceDictModel.dictSciences[scienceType]?.nLevel ?? 0;
  // The first step of a rule belongs to level 1.
  if (level > Number(Ini_Rules.ruleBuilding[buildingType]?.arrRule[buildingLevel - 1]?.nUsage ?? 0)) return ['Widget_GuideBookCanvas_onSelect', name, LEVEL * level];
  if (level > Number(science?.arrRule[known - 1]?.nUsage ?? 0)) return ['Widget_GuideBookCanvas_onSelect_1', science?.strName ?? '', name, science?.strName ?? '', LEVEL * level];
  const inputs = inputsOf(Ini_Rules.ruleEquipProduceDict[book]!);
  return inputs.every(({ type, num }) => PropDictModel.bHavePorpNumByType(type) >= num) ? undefined : ['Widget_GuideBookCanvas_onSelect_2'];
}
