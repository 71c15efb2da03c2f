import { ArmyDictModel } from '../../models/ArmyDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';

/** Riders of elephants obey only one general of the player at a time. */
const ELEPHANTS = 31;

/** A kind of soldiers to choose from. */
export interface ArmyChoice {
  label: string;
  type: number;
}

type Leader = Pick<GeneralData, 'nLevel'>;
type Led = Pick<GeneralData, 'nArmType' | 'nArmsNum'>;
const freeOf = (type: number): number => ArmyDictModel.dictArmy[type]?.nFree ?? 0;
const limitOf = ({ nLevel }: Leader): number => Number(Ini_Rules.ruleGenExpDict[nLevel]?.nArmlevel ?? 0);

/** The free soldiers whom he may lead, and those whom he leads already; the simplest kind when there are none at all. Names of two and three characters are filled up to four. */
export function choicesOf(general: Leader & Led): ArmyChoice[] {
  const all = Ini_Rules.ruleArmyXml;
  const isLed = (type: number): boolean => type === general.nArmType && general.nArmsNum > 0;
  const open = all.filter(({ nType, nLevel }) => isLed(nType) || (Math.trunc(nLevel) <= limitOf(general) && freeOf(nType) > 0));
  return (open.length ? open : all.slice(0, 1)).map(({ nType, strName }) => {
    const filling = ' '.repeat({ 2: 8, 3: 4 }[strName.length] ?? 0);
    return { label: strName + filling + sentence('TrainingSquareUI_comboXML') + freeOf(nType), type: nType };
  });
}

/** The best kind that his level allows. */
export function highestArmy(general: Leader): number {
  const all = Ini_Rules.ruleArmyXml;
  const beyond = all.findIndex(({ nLevel }) => nLevel > limitOf(general));
  return all.slice(0, beyond < 0 ? undefined : beyond).at(-1)?.nType ?? 0;
}

/** So many of a kind can he lead: the free ones, and those that he has already. */
export function getMax({ nArmType, nArmsNum, nArmsMax }: Led & Pick<GeneralData, 'nArmsMax'>, type: number): number {
  return Math.min(freeOf(type) + (type === nArmType ? nArmsNum : 0), nArmsMax);
}

/** Whether another general rides with the elephants already. */
export const isTaken = (type: number, { nId }: GeneralData): boolean => type === ELEPHANTS && GeneralArrModel.arrGenerals.some((other) => other.nId !== nId && other.nArmType === ELEPHANTS);
