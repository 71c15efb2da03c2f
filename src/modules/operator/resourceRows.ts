import { ArmyDictModel } from '../../models/ArmyDictModel';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { GOLD_CARDS } from '../../rules/effects';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import type { ResourceRow } from './views/ResourceItem';

const STATES: Record<number, string> = { 0: 'command_7', 1: 'command_8', 2: 'command_9' };

function generalRow(general: GeneralData): ResourceRow {
  const { strName, nLevel, nState, nAdjutantFlag, nArmType, nArmsNum } = general;
  const state = nAdjutantFlag ? 'Comm_adjutant' : STATES[nState];
  const troops = nArmType && nArmsNum ? `${Ini_Rules.ruleArmyDict[nArmType]?.strName ?? ''}${nArmsNum}` : sentence('command_36');
  return { cells: [strName, nLevel, state ? sentence(state) : '', troops] };
}

/** The current city's generals as they stand in line. */
export const generalRows = (): ResourceRow[] => GeneralArrModel.getCurrentCityGens().toSorted((a, b) => a.nPos - b.nPos).map(generalRow);

/** Every kind of troops with how many there are, and how many are free. */
export const armyRows = (): ResourceRow[] =>
  Ini_Rules.ruleArmyXml.toSorted((a, b) => a.nSeq - b.nSeq).map(({ nType, strName }) => {
    const army = ArmyDictModel.dictArmy[nType];
    return { cells: [strName, army?.nNumber ?? 0, army?.nFree ?? 0] };
  });

/** The buildings that help the city's troops, with the text of what they do and the figure in it. */
const HELPERS: readonly [type: number, text: string, figure: 'nUsage' | 'nLevel'][] = [
  [ConstantGlobal.BUILDING_ATK, 'Widget_Main_Def_lvChange_4', 'nUsage'],
  [ConstantGlobal.BUILDING_DEF, 'Widget_Main_Def_lvChange_1', 'nUsage'],
  [ConstantGlobal.BUILDING_HOSPITAL, 'Widget_Main_Def_lvChange_2', 'nUsage'],
  [ConstantGlobal.BUILDING_UNION, 'Widget_Main_Def_lvChange_7', 'nLevel'],
  [ConstantGlobal.BUILDING_ZHIHUIQUAN, 'Widget_Main_Def_lvChange_9', 'nLevel'],
  [ConstantGlobal.BUILDING_FEILONGTA, 'Widget_Main_Def_lvChange_11', 'nLevel'],
  [ConstantGlobal.BUILDING_NVWAXIANG, 'Widget_Main_Def_lvChange_13', 'nLevel'],
];

function helperRow([type, key, figure]: (typeof HELPERS)[number]): ResourceRow {
  const rule = Ini_Rules.ruleBuilding[type];
  const level = BuildingArrModel.getInstance().getBuildingByType(type)?.nLevel ?? 0;
  const value = rule?.arrRule[level - 1]?.[figure];
  return { cells: [rule?.strName ?? '', level > 0 ? sentence(key, level, value ?? level) : sentence('Widget_Main_Def_SetData')] };
}

const percent = (share: number | undefined): string => (share ? `+${Math.round(share * 100)}%` : '');

/** What a gold card adds; what it does not add is left out. */
function cardRows(type: number): ResourceRow[] {
  const card = Ini_Rules.ruleVipDict[type];
  if (!card) return [];
  const bonuses: [string, string][] = [
    ['VIP_Bonus_GenExp', percent(card.fExp)],
    ['VIP_Bonus_Attack', percent(card.fAttack)],
    ['VIP_Bonus_Defend', percent(card.fDefend)],
    ['VIP_Bonus_Relive', card.nRelive ? String(Math.round(card.nRelive * 100)) : ''],
    ['VIP_Bonus_BuildQueue', card.nQueue ? `+${card.nQueue}` : ''],
    ['science_31', card.nNPCCount ? `+${card.nNPCCount}` : ''],
  ];
  const given = bonuses.filter(([, value]) => value);
  const shown = ([key, value]: [string, string]): string => (key === 'VIP_Bonus_Relive' ? sentence(key, value) : sentence(key) + value);
  return given.map((bonus, i) => ({ cells: [i ? '' : itemName(type), shown(bonus)] }));
}

/** What helps the city: its buildings, then the player's timed items with the time that is left. */
export function bonusRows(): ResourceRow[] {
  const items = Object.values(UserInfoModel.dictTimerProp).flatMap(({ nType, strEndTime, nRestTime }) => [
    ...(GOLD_CARDS.includes(nType) ? cardRows(nType) : []),
    { cells: [itemName(nType), strEndTime], time: nRestTime },
  ]);
  return [...HELPERS.map(helperRow), ...items];
}
