import { announce } from '../../core/GEventDispatcher';
import { Logger } from '../../platform/Logger';
import { session } from '../../core/session';
import { WndUtils } from '../../core/WndUtils';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ask, inBatch } from '../../models/ask';
import { CityArrModel, type CityReply } from '../../models/CityArrModel';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PracticeModel } from '../../models/PracticeModel';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { RequestWith } from '../../net/messages';
import { Server } from '../../net/Server';
import { cellId } from '../../rules/cells';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { TaskEventType } from '../task/TaskEventType';
import { WelcomeEventType } from '../welcome/WelcomeEventType';
import { WelcomeWinType } from '../welcome/WelcomeWinType';
import { UserInfoEventType } from './UserInfoEventType';

/** What is asked about the player once his cities are known. */
const STATE: readonly (readonly [name: RequestWith<object>, wait: boolean])[] = [
  ['NET_COMM_BUILDINGINFO', true],
  ['NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS', true],
  ['NET_COMM_SCIENCEINFO', true],
  ['NET_COMM_UNIONSCIENCEINFO', false],
  ['NET_COMM_GENERALINFO', true],
  ['NET_COMM_HORSEINFO', true],
  ['NET_COMM_COLLECTIONINFO', true],
  ['NET_COMM_ATTR_STONE_INFO', true],
  ['NET_COMM_PRINCESS_INFO', true],
  ['NET_COMM_USER_PET_SKILL_INFO', true],
  ['NET_COMM_ARMYINFO', true],
  ['NET_COMM_SKILL_INFO', true],
  ['NET_COMM_UNIQUE_INFO', true],
  ['NET_COMM_PET_INFO', true],
  ['NET_COMM_VEIN_INFO', true],
  ['NET_COMM_CAMPQUEUE', true],
  ['NET_COMM_EQUIPMENTFORGINGLIST', true],
  ['NET_COMM_EVENTINFO', true],
  ['NET_COMM_EVENTGARRISON', true],
  ['NET_COMM_SOURCEINFO', true],
  ['NET_COMM_NPCFLAG', true],
  ['NET_COMM_LOCKER_CONFIG', true],
  ['NET_COMM_REDNAME_NOTICE', false],
  ['NET_COMM_PRACTICE_INFO', false],
  ['NET_COMM_BUILDING_PET_ALTAR_INFO', false],
  ['NET_COMM_DOMIN_MAP', false],
  ['NET_COMM_MIRACLE_CITY_INFO', false],
  ['NET_NEWER_SAVEPOINT_GET', false],
];

/** The player's cities are known: the first becomes the current one, and the rest of his state is asked for. */
export function enterCities(list: readonly CityReply[]): void {
  CityArrModel.updateCitys(list);
  const first = CityArrModel.arrCitys[0];
  if (!first) {
    session.current?.failEntering();
    return;
  }
  const { nMaxRice, nMaxWood, nMaxIron } = Ini_Rules.ruleGlobalXml.city;
  const city = Object.assign(first.data, { nMaxRice, nMaxWood, nMaxIron, nTaxRate: Ini_Rules.ruleGlobalXml.tax_rate });
  UserInfoModel.objCity = city;
  announce(UserInfoEventType.NET_COMM_CITYINFO_REPLAY);
  for (const value of [city.nId, nMaxRice, nMaxWood, nMaxIron, city.nTaxRate]) Logger.trace(value);

  Server.instance.batch(STATE.map(([name, wait]) => inBatch(name, wait)), showGame);
  announce(TaskEventType.MSG_TASK_INIT_REQUEST);
}

function showGame(): void {
  Data_CommandingRoom.instance.believeAdjutants();
  Data_CommandingRoom.instance.collectAdjutantPracticeInfos();
  session.current?.finishEntering();
  WndUtils.openByEvent(WelcomeEventType.OPEN_WELCOME, WelcomeWinType.Welcome_Wnd);
}

/** A city stands on another cell, which gives it another id: whatever names the city follows it. */
export function moveCity(from: number, x: number, y: number, terrain: number): void {
  const city = CityArrModel.getCityById(from)!;
  city.moveTo(cellId(x, y));
  city.nTerra = terrain;
  UserInfoModel.nXCenter = x;
  UserInfoModel.nYCenter = y;

  for (const science of Object.values(ScinceDictModel.dictSciences)) if (science.nCityId === from) science.nCityId = city.nId;
  for (const general of GeneralArrModel.arrGenerals) {
    if (general.nCity === from) general.nCity = city.nId;
    if (general.nGenCity === from) general.nGenCity = city.nId;
  }
  for (const adjutant of Object.values(AdjutantDictModel.dictAdjutant)) {
    if (adjutant.nCityId === from) adjutant.nCityId = city.nId;
    if (adjutant.cityId === from) adjutant.cityId = city.nId;
  }
  for (const practice of Object.values(PracticeModel.instance.practiceInfoDic)) if (practice.nCityId === from) practice.nCityId = city.nId;
  Data_CommandingRoom.instance.stoneChangeAll();
}

/** A city is given up: its research stops, its generals leave, and its altars strengthen nobody any more. */
export function abandonCity(id: number): void {
  for (const science of UserInfoModel.arrTimerScience) if (science.nCityId === id && science.nState === 1) science.nState = 0;
  CityArrModel.removeCity(id);
  for (const general of GeneralArrModel.arrGenerals.filter(({ nCity }) => nCity === id)) Data_CommandingRoom.instance.dismantleGen(general.nId);
  ask('NET_COMM_BUILDING_PET_ALTAR_INFO');
}
