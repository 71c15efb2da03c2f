import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { FightConst } from './FightConst';

/** What a banner says: a skill, one with that of the horse, or the beasts that answer a call. An awakened strike tells how far its general has awoken. */
export function skillTitle(skill: number, { beast = false, second = 0, awakeLevel = 0 } = {}): string {
  const names = beast ? Ini_Rules.rulePetDict : Ini_Rules.ruleSkillDict;
  const nameOf = (number: number): string =>
    names[number]?.strName ?? `${FightConst.getInstance().armyParam[`${beast ? 'g' : 's'}_${number}`]?.name ?? ''}${awakeLevel || ''}`;
  return (second ? [skill, second] : [skill]).map(nameOf).filter(Boolean).join(' ');
}

/** The rank to which a general has practised. */
export const practiceRank = (level: number): string => (level > 0 && Ini_Rules.ruleGeneralPracticeDic[level]?.strName) || sentence('practice_0');

/** The character on a general's standard: the first of his name, without the word that honours him. */
export const standardOf = (name: string): string => [...name.slice(name.lastIndexOf('·') + 1)][0] ?? '';
