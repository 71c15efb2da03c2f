import { coolDown } from '../rules/coolDown';
import { Ini_Rules } from '../rules/Ini_Rules';
import { parsePropObj } from './parsePropObj';
import type { SkillData } from './SkillData';
import type { UniqueData } from './UniqueData';

/** Skills and pets go by the same rules, from tables of their own. */
export type SkillKind = 'skill' | 'pet';

/** What a level takes: gold of the city, experience of the general, and items. */
export interface LevelCost {
  gold: number;
  exp: number;
  items: { type: number; num: number }[];
}

/** The places from here on open with a general's practice; a skill there costs a second item. */
export const PRACTICE_POS = 2;

export const skillRule = (kind: SkillKind, type: number) => (kind === 'skill' ? Ini_Rules.ruleSkillDict : Ini_Rules.rulePetDict)[type];
const levelRule = (kind: SkillKind, level: number) => (kind === 'skill' ? Ini_Rules.ruleSkillExpDict : Ini_Rules.rulePetExpDict)[level];

/** How often it works, in percent: by its level, and by the type of its general. */
export function chanceOf(kind: SkillKind, level: number, generalType = 0): number {
  const general = Ini_Rules.ruleGeneralDict[generalType];
  return Math.floor((kind === 'skill' ? general?.nSkillRate : general?.nPetRate) ?? 0) + Math.trunc(levelRule(kind, level)?.nRate ?? 0);
}

/** The seconds for which it rests after each use. */
export function coolDownOf(kind: SkillKind, type: number, level: number): number {
  return coolDown(skillRule(kind, type)?.nTime ?? 0, levelRule(kind, level)?.nTime ?? 0);
}

/** What the next level takes; none beyond the highest. */
export function nextLevelOf(kind: SkillKind, { nType, nLv, nPos }: SkillData): LevelCost | undefined {
  const rule = skillRule(kind, nType);
  const next = levelRule(kind, nLv + 1);
  if (!rule || !next || nLv >= Math.trunc(rule.nTopLV)) return undefined;
  const factor = Math.trunc(rule.fUpgrade);
  const first = times(parsePropObj(next.nProp), Math.trunc(rule.nProp));
  const second = kind === 'skill' && nPos >= PRACTICE_POS ? times(parsePropObj(next.nProp2), factor) : [];
  const items = first[0]?.type === second[0]?.type ? first.map(({ type, num }) => ({ type, num: num + second[0].num })) : [...first, ...second];
  return { gold: Math.trunc(next.nGold) * factor, exp: Math.trunc(next.nExperience) * factor, items };
}

export function nextUniqueLevelOf({ nType, nLv }: UniqueData): LevelCost | undefined {
  const rule = Ini_Rules.ruleSkillUniqueDict[nType];
  const next = Ini_Rules.ruleSkillUniqueExpDict[nLv + 1];
  if (!rule || !next || nLv >= Math.trunc(rule.nTopLV)) return undefined;
  const factor = Math.trunc(rule.fUpgrade);
  return { gold: Math.trunc(next.nGold) * factor, exp: 0, items: times(parsePropObj(next.nProp), factor) };
}

const times = (item: { type: number; num: number } | undefined, factor: number): { type: number; num: number }[] =>
  item ? [{ type: item.type, num: item.num * factor }] : [];
