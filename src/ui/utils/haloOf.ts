import { Ini_Rules } from '../../rules/Ini_Rules';

/** By what a general has become: a god, a demon, one of heaven. */
const HALOS: Readonly<Record<number, string>> = { 1: 'general_shenguang', 2: 'general_demon', 4: 'general_tianjiang' };

/** The light behind a general of this type; none behind ordinary people. */
export const haloOf = (type: number): string => HALOS[Ini_Rules.ruleGeneralDict[type]?.nLengend ?? 0] ?? '';
