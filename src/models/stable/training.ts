import { Ini_Rules } from '../../rules/Ini_Rules';
import type { HorseData } from '../HorseData';
import { parsePropObj } from '../parsePropObj';

/** What a horse's next training takes, by the whole part of its factor, and how long it lasts. Nothing at its highest level. */
export function nextTraining({ nType, nLevel }: Pick<HorseData, 'nType' | 'nLevel'>) {
  const rule = Ini_Rules.ruleHorseDict[nType];
  const next = Ini_Rules.ruleHorseExpDict[nLevel + 1];
  if (!rule || !next || nLevel >= Number(rule.nTopLv)) return;
  const times = (goods: number): number => Math.trunc(Number(goods)) * Math.trunc(Number(rule.fUpgrade));
  return { rice: times(next.nRice), gold: times(next.nGold), time: Math.trunc(Number(next.nTime) * Number(rule.fUpgrade)), item: parsePropObj(next.nProp) };
}
