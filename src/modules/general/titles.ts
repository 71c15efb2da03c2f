import type { GeneralData } from '../../models/GeneralData';
import { parsePropObj } from '../../models/parsePropObj';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** The next title of a general and what it takes: the more, the more he needs to grow. None above the highest. */
export function nextTitleOf({ nType, nTitleLevel }: GeneralData) {
  const next = Ini_Rules.ruleGeneralTitleDict[nTitleLevel + 1];
  if (!next) return undefined;
  const factor = Number(Ini_Rules.ruleGeneralDict[nType]?.nUpgrade ?? 1);
  const item = parsePropObj(next.nProp);
  return {
    name: next.strName, arms: Math.trunc(Number(next.nArmnum)),
    gold: Math.floor(Number(next.nGold) * factor), exp: Math.floor(Number(next.nExperience) * factor), item: item && { type: item.type, num: Math.floor(item.num * factor) },
  };
}

/** A line of the table of titles. */
export interface TitleLine {
  level: number;
  name: string;
  armNum: number;
  /** 1 for a title that he has, 0 for the next one. */
  status: 0 | 1;
}

/** The titles that he has and the one that he can have next, the highest first. */
export const titlesUpTo = (title: number): TitleLine[] =>
  Object.values(Ini_Rules.ruleGeneralTitleDict)
    .filter((rule) => rule !== undefined && rule.nLevel <= title + 1)
    .map((rule) => ({ level: Number(rule!.nLevel), name: rule!.strName, armNum: Number(rule!.nArmnum), status: rule!.nLevel <= title ? (1 as const) : (0 as const) }))
    .sort((a, b) => b.level - a.level);
