import { Ini_Rules } from './Ini_Rules';

/** What an item is called; nothing when there is none of this type. */
export const itemName = (type: number): string => Ini_Rules.rulePropDict[type]?.strName ?? '';

export const generalName = (type: number): string => Ini_Rules.ruleGeneralDict[type]?.strName ?? '';

export const horseName = (type: number): string => Ini_Rules.ruleHorseDict[type]?.strName ?? '';
