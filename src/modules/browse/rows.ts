import { CityArrModel } from '../../models/CityArrModel';
import { hasGoldCard } from '../../models/goldCard';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import type { ScienceData } from '../../models/ScienceData';
import { TimeUtils } from '../../models/TimeUtils';
import type { Reply } from '../../net/messages';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';

const [RED, GREEN, YELLOW] = [0xff0000, 0x136702, 0xffff00];

/** What a cell says; some in a colour with a meaning. */
export type Cell = string | number | { text: string | number; color: number };

/** A line of the overview. Only the first of a city names it and leads there. */
export interface Row {
  cityId: number;
  name: string;
  pos: string;
  cells: Cell[];
  /** For alms, where they can be given. */
  needy?: { cityPop: number; cityRice: number };
}

const NONE = '--';
const length = (seconds: number): string => TimeUtils.getLen(seconds, true);
const step = (level: number): string => `${level}  → ${level + 1}`;

/** The lines of a city, of which the first one bears its name. */
function ofCity(id: number, lines: readonly Cell[][], more = ''): Row[] {
  const city = CityArrModel.getCityById(id);
  return lines.map((cells, i) => (i ? { cityId: -1, name: '', pos: '', cells } : { cityId: id, name: (city?.strName ?? '') + more, pos: city ? `(${city.nXPos},${city.nYPos})` : '', cells }));
}

export const resourceRows = ({ arr }: Reply<'NET_COMM_BROWSE_RESOURCE'>): Row[] => arr.flatMap(({ nCityId, nGold, nRice, nWood, nIron, nLoyal, nPopulation, nMaxResource }) => {
  // A full store takes in nothing more, and an empty one is a worry.
  const stock = (amount: number): Cell => (amount >= nMaxResource || amount === 0 ? { text: Math.floor(amount), color: RED } : Math.floor(amount));
  const [row] = ofCity(nCityId, [[Math.floor(nGold), stock(nRice), stock(nWood), stock(nIron), nLoyal]]);
  return { ...row, needy: { cityPop: nPopulation, cityRice: nRice } };
});

export const queueRows = ({ arr }: Reply<'NET_COMM_BROWSE_ARMQUEUE'>): Row[] => arr.flatMap(({ nCityId, arrQueue }) =>
  ofCity(nCityId, arrQueue.map(({ nArmType, nArmsNum, nDelay }, i) => [Ini_Rules.ruleArmyDict[nArmType]?.strName ?? NONE, nArmsNum, i ? sentence('gather_queueWait') : length(nDelay)])));

export const buildingRows = ({ arr }: Reply<'NET_COMM_BROWSE_BUILDING'>): Row[] => arr.flatMap(({ nCityId, nTeam, arrBuilding }) =>
  ofCity(nCityId, arrBuilding.map(({ nType, nLevel, nDelay }) => [Ini_Rules.ruleBuilding[nType]?.strName ?? NONE, step(nLevel), length(nDelay)]), `(${arrBuilding.length}/${nTeam})`));

/** At rest, in training, away; then what only generals or only horses can be. */
const stateOf = (state: number, others: string, color: number): Cell =>
  [sentence('command_7'), { text: sentence('command_8'), color: GREEN }, { text: sentence('command_9'), color: RED }][state] ?? { text: sentence(others), color };

export const generalRows = ({ arr }: Reply<'NET_COMM_BROWSE_GENERAL'>): Row[] => arr.flatMap(({ nCityId, arrGeneral }) =>
  ofCity(nCityId, arrGeneral.map(({ strName, nLevel, nState, nArmType, nArmsNum }) => {
    const arm = Ini_Rules.ruleArmyDict[nArmType];
    return [strName, nLevel, stateOf(nState, 'Comm_adjutant', YELLOW), arm ? `${arm.strName}(${nArmsNum})` : NONE];
  })));

export const horseRows = ({ arr }: Reply<'NET_COMM_BROWSE_HORSE'>): Row[] => arr.flatMap(({ nCityId, arrHorse }) =>
  ofCity(nCityId, arrHorse.map(({ strName, strGenName, nLevel, nState, nUpTime, nWaterTime }) =>
    [strName, strGenName, nLevel, stateOf(nState, 'HorseRoomUI_7', YELLOW), nState === 1 ? length(nUpTime) : NONE, nWaterTime > 0 ? length(nWaterTime) : NONE])));

export const armyRows = ({ arr }: Reply<'NET_COMM_BROWSE_ARMY'>): Row[] => arr.flatMap(({ nCityId, arrArmy }) =>
  ofCity(nCityId, arrArmy.map(({ nType, nNumber, nFree }) => [Ini_Rules.ruleArmyDict[nType]?.strName ?? NONE, nNumber, nFree])));

/** Skills and beasts alike: how often they come, how long they rest, and what their next level takes. */
export function talentRows(kind: 'skill' | 'pet', { arr }: Reply<'NET_COMM_BROWSE_SKILL'>): Row[] {
  const [rules, levels, rate] = kind === 'skill' ? [Ini_Rules.ruleSkillDict, Ini_Rules.ruleSkillExpDict, 'nSkillRate' as const] : [Ini_Rules.rulePetDict, Ini_Rules.rulePetExpDict, 'nPetRate' as const];
  return arr.flatMap(({ nCityId, arrSkill }) => ofCity(nCityId, arrSkill.flatMap(({ genName, genType, genExp, arrSkills }) => arrSkills.map(({ nSkill, nLv, nDelay }) => {
    const rule = rules[nSkill];
    const chance = Math.trunc(Number(Ini_Rules.ruleGeneralDict[genType]?.[rate] ?? 0)) + Math.trunc(Number(levels[nLv]?.nRate ?? 0));
    const needs = nLv < Math.trunc(Number(rule?.nTopLV ?? 0)) ? Math.floor(Math.trunc(Number(levels[nLv + 1]?.nExperience ?? 0)) * Math.trunc(Number(rule?.fUpgrade ?? 0))) : 0;
    const experience: Cell = needs < 1 ? NONE : needs < genExp ? { text: needs, color: RED } : needs;
    return [genName, rule?.strName ?? NONE, nLv, chance, Number(rule?.nTime) > 0 ? length(nDelay) : NONE, experience];
  }))));
}

/** Ends are told in seconds. */
const isLater = (a: ScienceData, b: ScienceData): boolean => a.nEndTime - b.nEndTime > 500;

/** Of each city the science that it works on, else the one that it has finished last. */
export function scienceRows(): Row[] {
  if (!hasGoldCard()) return [];
  const last = new Map<number, ScienceData>();
  for (const science of Object.values(ScinceDictModel.dictSciences)) {
    const kept = last.get(science.nCityId);
    if (!kept || (kept.nState !== 1 && (science.nState === 1 || isLater(science, kept)))) last.set(science.nCityId, science);
  }
  return CityArrModel.arrCitys.flatMap(({ id }) => {
    const science = last.get(id);
    if (!science) return [];
    const { nType, nState, nLevel, nRestTime } = science;
    const done = sentence('command_34_1', nLevel) + sentence('command_24');
    return ofCity(id, [[Ini_Rules.ruleScienceDict[nType]?.strName ?? NONE, nState ? step(nLevel) : done, nState ? length(nRestTime) : '']]);
  });
}
