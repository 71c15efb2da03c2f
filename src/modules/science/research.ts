import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { CityArrModel } from '../../models/CityArrModel';
import { buildingNeed, goodsNeeds, scienceNeed, type Need } from '../../models/needs';
import { ScienceData } from '../../models/ScienceData';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';

const between = (first: number, last: number) => (type: number): boolean => type >= first && type <= last;
/** The sciences of the lord and of the workshops, then those of the troops, from the lowest to the highest. */
const CATEGORIES = [
  [between(0, 13), between(31, 31)],
  [between(40, 43)],
  [between(14, 26), between(32, 35)],
  [between(27, 30), between(36, 37), between(56, 58)],
  [between(46, 49), between(38, 39), between(59, Infinity)],
];

/** The sciences of a category in the order of the rules; those that are being researched come first. */
export function sciencesOf(category: number): ScienceData[] {
  const list: ScienceData[] = [];
  for (const { nType } of Ini_Rules.ruleScienceXml) {
    const science = (ScinceDictModel.dictSciences[nType] ??= Object.assign(new ScienceData(), { nType }));
    if (!CATEGORIES[category]?.some((holds) => holds(nType))) continue;
    if (science.nState === 1) list.unshift(science);
    else list.push(science);
  }
  return list;
}

/** What the next level takes in gold, of buildings and of other sciences; nothing at the highest. */
export function researchNeeds({ nType, nLevel }: ScienceData): Need[] | undefined {
  const rule = Ini_Rules.ruleScienceDict[nType];
  const step = rule?.arrRule[nLevel];
  if (!rule || !step || nLevel >= rule.nTopLv) return undefined;
  const gold = goodsNeeds(step, ConstantGlobal.SCIENCE_FACTOR).find(({ name }) => name === 'gold')!;
  return [gold, ...buildingNeed(step.nBuilding), ...scienceNeed(step.nScience)];
}

export function researchTime({ nType, nLevel }: ScienceData): string {
  const seconds = Number(Ini_Rules.ruleScienceDict[nType]?.arrRule[nLevel]?.nTime ?? 0);
  return TimeUtils.getLen(Math.floor(seconds / (1 + (UserInfoModel.objCity.nResearchUp + UserInfoModel.nTreasureScienceUp) / 100)));
}

/** A city researches one science at a time. */
export const isResearching = (): boolean => underWay().some(({ nCityId }) => nCityId === UserInfoModel.objCity.nId);

/** The name of the player's city that researches a science. */
export const placeOf = ({ nState, nCityId }: ScienceData): string => (nState === 1 && CityArrModel.getCityById(nCityId)?.strName) || '';

/** What is being researched in all the player's cities. */
export const underWay = (): ScienceData[] => UserInfoModel.arrTimerScience.filter(({ nState }) => nState === 1);

export const hasten = ({ nType: hostId, nRestTime: time }: ScienceData): void =>
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command: 'NET_COMM_SCIENCESPEEDUP', hostId, time });

export const callOff = ({ nType }: ScienceData): void => Alert.confirm(sentence('Widget_ResearchStatus_downHandler'), () => ask('NET_COMM_SCIENCECANCEL', { nType }));
