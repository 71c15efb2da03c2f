import { GEvent } from '../../core/GEvent';
import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { inBatch } from '../../models/ask';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { CityArrModel } from '../../models/CityArrModel';
import { Data_Outside } from '../../models/Data_Outside';
import { SkillDictModel } from '../../models/SkillDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { RequestWith } from '../../net/messages';
import { Server } from '../../net/Server';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { NetPreloadView } from '../../session/NetPreloadView';
import { hint } from '../../ui/alerts/hints';
import { UserInfoDataCache } from '../userinfo/UserInfoDataCache';
import { UserInfoEventType } from '../userinfo/UserInfoEventType';

/** Why the player cannot leave, by the battle that he is in. */
const HELD: Readonly<Record<string, string>> = { battle: 'quenlor_inbattle', unionWar: 'quenlor_data_79', compete: 'quenlor_data_78' };

/** What is asked about the new city. */
const STATE: readonly RequestWith<object>[] = [
  'NET_COMM_BUILDINGINFO',
  'NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS',
  'NET_COMM_ARMYINFO',
  'NET_COMM_SKILL_INFO',
  'NET_COMM_UNIQUE_INFO',
  'NET_COMM_UNIQUE',
  'NET_COMM_PET_INFO',
  'NET_COMM_VEIN_INFO',
  'NET_COMM_CAMPQUEUE',
  'NET_COMM_EQUIPMENTFORGINGLIST',
  'NET_COMM_EVENTINFO',
  'NET_COMM_EVENTGARRISON',
  'NET_COMM_SOURCEINFO',
  'NET_COMM_PRACTICE_INFO',
  'NET_COMM_NPCFLAG',
];

/** So often a silent line is asked before he goes all the same. */
const QUESTIONS = 4;

let choices = 0;

/** Takes the whole client from one of the player's cities to another. */
export function switchCity(id: number): void {
  const battle = UserInfoDataCache.instance.currentBattleScene;
  if (battle) return hint(HELD[battle] ?? 'quenlor_inbattle_3');
  NetPreloadView.instance.show(true);
  WndUtils.closeAllWindow();
  const choice = ++choices;
  const go = (questions: number): void => {
    if (choice !== choices) return;
    // The answers to what he has done here belong to this city. Servers answer in order: with one more answer all are there.
    if (questions && Server.instance.isAsked) return Server.instance.batch([inBatch('NET_COMM_LORDS_CITY_INFO', true, { city: id })], () => go(questions - 1));
    leave();
    enter(id);
    const last = STATE.length - 1;
    Server.instance.batch(STATE.map((name, i) => inBatch(name, i < last)), () => choice === choices && arrive());
  };
  go(QUESTIONS);
}

function arrive(): void {
  NetPreloadView.instance.hide();
  announce(UserInfoEventType.REFRESH_USER_CITY_SCENE);
  announce(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE);
}

function leave(): void {
  UserInfoModel.objCity.clear();
  UserInfoModel.clearCityTimers();
  const buildings = BuildingArrModel.getInstance();
  for (const { nLandId } of buildings.arrBuildings) Data_Outside.getInstance().resetLand(nLandId);
  for (const model of [buildings, SkillDictModel, ArmyDictModel]) model.clear();
}

function enter(id: number): void {
  const { nMaxRice, nMaxWood, nMaxIron } = Ini_Rules.ruleGlobalXml.city;
  UserInfoModel.objCity = CityArrModel.getCityById(id) ?? UserInfoModel.objCity;
  Object.assign(UserInfoModel.objCity, { nMaxRice, nMaxWood, nMaxIron, nTaxRate: Ini_Rules.ruleGlobalXml.tax_rate });
  Data_Outside.getInstance().resetScience();
}
