import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { session } from '../../core/session';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { AnimateManager } from '../../models/AnimateManager';
import { Adjutant } from '../../models/Adjutant';
import { CityArrModel } from '../../models/CityArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { ScienceData } from '../../models/ScienceData';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { CommandName, Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { noticeRequests } from '../../net/testing/requests';
import { asked, reply } from '../../net/testing/server';
import { cellId } from '../../rules/cells';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { CityEventType } from '../city/CityEventType';
import { CityProxy } from '../city/CityProxy';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { UserInfoEventType } from './UserInfoEventType';
import { UserInfoProxy } from './UserInfoProxy';

const [HOME, OTHER] = [cellId(100, 1), cellId(9, 7)];
const city = (nCityId: number, strName: string) => ({ nCityId, strName, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strLordsName: '', nKind: 0 });
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
void [UserInfoProxy.instance, CityProxy.instance];

const bag = { 2: 1, 4: 2, 5: 2, 40: 1, 99: 1 };
/** Everything that a reply of this module can change. */
const state = () => JSON.stringify([
  CityArrModel.arrCitys, PropDictModel.dictProp, GeneralArrModel.arrGenerals.map(({ nId, nCity }) => [nId, nCity]), UserInfoModel.arrTimerScience.map((s) => [s.nCityId, s.nState]),
  UserInfoModel.strNickName, UserInfoModel.nPic, UserInfoModel.nAdjutant,
]);
const general = (nId: number, nCity: number) => Object.assign(new GeneralData(), { nId, nCity, nType: nId });

beforeEach(() => {
  CityArrModel.updateCitys([city(HOME, '新野'), city(OTHER, '樊城')]);
  UserInfoModel.objCity = CityArrModel.arrCitys[0].data;
  PropDictModel.dictProp = { ...bag };
  GeneralArrModel.arrGenerals = [general(1, HOME), general(2, OTHER)];
  UserInfoModel.arrTimerScience = [OTHER, HOME].map((nCityId) => Object.assign(new ScienceData(), { nCityId, nState: 1 }));
  ScinceDictModel.dictSciences = Object.assign({}, [...UserInfoModel.arrTimerScience, Object.assign(new ScienceData(), { nCityId: HOME })]);
  told.length = 0;
});

test('a refusal says why and changes nothing', () => {
  const cases: [name: CommandName, result: number, text: string][] = [
    ['NET_COMM_CITYRENAME', -1, 'quenlor_data_67_2'], ['NET_COMM_CITYRENAME', -5, 'quenlor_data_67_2'],
    ['NET_COMM_CITYDESTROY', -17, 'quenlor_data_68_4'], ['NET_COMM_CITYDESTROY', -72, 'quenlor_data_68_10'], ['NET_COMM_CITYDESTROY', 0, 'quenlor_data_68_6'],
    ['NET_COMM_CITYDESTROY', -100, 'box quenlor_data_LockerPw'],
    ['NET_COMM_CITYMOVE', -73, 'QuenlorIncluded_adjutant_changeCity'], ['NET_COMM_CITYMOVE', -9, 'quenlor_data_75_6'],
    ['NET_COMM_CHANGEUSERHEAD', -2, 'QuenlorInclude_changeHead_1'], ['NET_COMM_PLAYERRENAME', -2, 'Quenlor_dataHandler_2'], ['NET_COMM_PLAYERRENAME', 0, 'quenlor_data_168'],
    ['NET_COMM_PROPUSE_SETMAINCITY', -2, 'Dlg_PropConsume_onPropClick_2'], ['NET_COMM_PROPUSE_SETMAINCITY', 0, 'quenlor_data_72'],
    ['NET_COMM_CONTRIBUTE', -3, 'quenlor_data_93_2'], ['NET_COMM_USERINSPIRE', -85, 'Dlg_Campaign_onInspire'], ['NET_COMM_USERINSPIRE', -87, ''],
  ];
  for (const [name, nResult, text] of cases) {
    const before = state();
    reply(name, { nResult, nCityId: HOME, nDestroyId: OTHER, strName: 'x', nTarX: 1, nTarY: 1, nPropType: 5, nPic: 9 } as Partial<Reply<typeof name>>);
    expect([name, nResult, told.splice(0).join(), state()]).toEqual([name, nResult, text, before]);
  }
});

test('a city that moves takes along whatever names it', () => {
  const adjutant = Object.assign(new Adjutant(), { id: 1, type: 1, nCityId: HOME, cityId: OTHER });
  AdjutantDictModel.dictAdjutant = { 1: adjutant };
  const reloaded = vi.fn();
  GEventDispatcher.instance.addEventListener(WorldmapEventType.NET_COMM_MAPDATA_REQUEST, reloaded, reloaded);

  reply('NET_COMM_CITYMOVE', { nCityId: HOME, nTarX: 1020, nTarY: 40, nTerra: 3, nPropType: 5, nResult: 1 });
  const moved = cellId(1020, 40);
  expect(CityArrModel.arrCitys[0]).toMatchObject({ id: moved, pos: ' (1020,40)', label: '新野 (1020,40)', data: { nTerra: 3, nMapLocate: 1000 } });
  expect(UserInfoModel.objCity.nId).toBe(moved);
  expect(GeneralArrModel.arrGenerals.map(({ nCity }) => nCity)).toEqual([moved, OTHER]);
  expect(Object.values(ScinceDictModel.dictSciences).map(({ nCityId }) => nCityId)).toEqual([OTHER, moved, moved]);
  expect([adjutant.nCityId, adjutant.cityId]).toEqual([moved, OTHER]);
  expect(PropDictModel.dictProp[5]).toBe(1);
  expect(reloaded).toHaveBeenCalledWith({ xPos: 1020, yPos: 40 });
});

test('a city that is given up takes its generals, its research and what its altars gave along', () => {
  CityArrModel.upgradeKingCity(OTHER);
  asked();
  reply('NET_COMM_CITYDESTROY', { nCityId: HOME, nDestroyId: OTHER, nResult: 1 });
  expect(CityArrModel.arrCitys.map(({ name }) => name)).toEqual(['新野']);
  expect(GeneralArrModel.arrGenerals.map(({ nId }) => nId)).toEqual([1]);
  expect(UserInfoModel.arrTimerScience.map(({ nState }) => nState)).toEqual([0, 1]);
  expect([CityArrModel.hasKingCity, told, asked().map(([name]) => name)]).toEqual([false, [], expect.arrayContaining(['NET_COMM_BUILDING_PET_ALTAR_INFO'])]);
});

test('whoever shows his cities hears of each that comes, goes, moves or leads', () => {
  const shown: string[][] = [];
  const led = vi.fn();
  GEventDispatcher.instance.addEventListener(CityEventType.MSG_SWITCH_CITY, led, led);
  GEventDispatcher.instance.addEventListener(UserInfoEventType.NET_COMM_CITYINFO_REPLAY, () => void shown.push(CityArrModel.arrCitys.map(({ label }) => label)), shown);
  reply('NET_COMM_MAPCREATCITY', { nCityId: cellId(8, 2), nTerra: 1, strName: '小沛' });
  reply('NET_COMM_PROPUSE_SETMAINCITY', { nCityId: OTHER, nResult: 1 });
  reply('NET_COMM_CITYDESTROY', { nDestroyId: HOME, nResult: 1 });
  reply('NET_COMM_CITYMOVE', { nCityId: OTHER, nTarX: 5, nTarY: 6, nPropType: 5, nResult: 1 });
  expect(shown).toEqual([
    ['新野 (100,1)', '樊城 (9,7)', '小沛 (8,2)'], ['樊城 (9,7)', '新野 (100,1)', '小沛 (8,2)'], ['樊城 (9,7)', '小沛 (8,2)'], ['樊城 (5,6)', '小沛 (8,2)'],
  ]);
  // He was in the city that he has given up on another device.
  expect(led.mock.calls).toEqual([[{ id: OTHER }]]);
});

test('a page that has slept while he bought this and that on another device looks into his bag once', () => {
  Server.instance.unanswered.set(NetCmd.NET_COMM_PROPHOLDING, []);
  asked();
  for (const nMoney of [90, 80, 70]) reply('NET_COMM_MONEYINFO', { nMoney });
  expect(asked()).toEqual([['NET_COMM_PROPHOLDING', undefined]]);
});

test('new names and heads are paid for when the server agrees, where 0 agrees too', () => {
  reply('NET_COMM_CITYRENAME', { nCityId: OTHER, strName: '襄阳', nResult: 0 });
  reply('NET_COMM_CHANGEUSERHEAD', { nResult: 0, nPic: 7, nSex: 1 });
  expect([CityArrModel.arrCitys[1].label, UserInfoModel.nPic, PropDictModel.dictProp]).toEqual(['襄阳 (9,7)', 7, { 4: 1, 5: 2, 40: 1, 99: 1 }]);
});

test('repute is counted in whole points, as at the login', () => {
  reply('NET_COMM_BASEINFO', { nMark: 123456789012.9, nRanking: 12341 });
  expect([UserInfoModel.nMark, UserInfoModel.nRanking]).toEqual([123456789012, 12341]);
});

test('the map learns whose the places are when their lord takes another name', () => {
  const asked: string[] = [];
  noticeRequests((name) => void asked.push(name));
  reply('NET_COMM_PLAYERRENAME', { strName: '玄德', nResult: 1 });
  expect([UserInfoModel.strNickName, asked]).toEqual(['玄德', ['NET_COMM_MAPDATA']]);
});

test('the switch of the adjutants goes back when the server refuses', () => {
  UserInfoModel.nAdjutant = 0;
  AnimateManager.bAdjutant(true);
  reply('NET_COMM_USER_CONFIG', { nResult: -3 });
  expect([AnimateManager._bAdjutant, UserInfoModel.nAdjutant]).toEqual([false, 0]);
  AnimateManager.bAdjutant(true);
  reply('NET_COMM_USER_CONFIG', { nResult: 0 });
  expect(UserInfoModel.nAdjutant).toBe(1);
});

test('a player without any city is not left before the loading view', () => {
  CityArrModel.arrCitys = [];
  const failEntering = vi.fn();
  session.current = { failEntering } as unknown as typeof session.current;
  reply('NET_COMM_CITYINFO', { arrayCity: [] });
  expect(failEntering).toHaveBeenCalledOnce();
});
