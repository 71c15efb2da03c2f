import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { CityArrModel } from '../../models/CityArrModel';
import { LordsArrModel } from '../../models/LordsArrModel';
import { MarvelModel } from '../../models/MarvelModel';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { reply } from '../../net/testing/server';
import { cellAt, cellId } from '../../rules/cells';
import { LangPack2 } from '../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { KingCityEventType } from './KingCityEventType';
import { KingCityModel } from './KingCityModel';
import { KingCityProxy } from './KingCityProxy';
import { bonusOf, levelsAhead } from './miracles';

void KingCityProxy.instance;
const row = (nKind: number, nLevel: number, gain: object) => ({ nKind, nLevel, strName: `台${nLevel}`, nTopLv: 10, nForces: 0, nWit: 0, nPower: 0, nCommand: 0, nSpeed: 0, ...gain });
const levels = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
serveRules({
  kingcity_award: [{ nType: 4, nOneMoney: 100, nTenMoney: 900, nAwards: '[]' }], horse_condition: [{ nID: 7, strName: '赤兔' }], prop: [{ nType: 6, strName: '建筑队' }],
  kingcity_upgrade: [...levels.map((level) => row(1, level, { nForces: 10 * level })), ...levels.map((level) => row(3, level, { nWit: 10 * level }))],
} as never);
const hints: string[] = [];
beforeEach(() => void (hints.length = 0));
GlobalMessage.getInstance().display = (text) => hints.push(text);
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
const spoken = vi.spyOn(CongratulationIntroWnd, 'show').mockImplementation(() => {});
const lords = LordsArrModel.instance;
Object.assign(UserInfoModel, { strNickName: '曹操' });
Object.assign(UserInfoModel.objCity, { nXPos: 10, nYPos: 20 });

const flag = { nLordsFlagName: '', nLordsFlagColor: 0, nLordsFlagPic: 0 };

test('a lord takes lands, has their tribute brought home, and loses them', () => {
  reply('NET_COMM_LORDS_CITY_COLLECT', { nResult: 0 });
  const land = { nPosType: 0, strCityUser: '', strCityName: '小沛', nLordsUid: 1, nLordsName: '曹操', nCollectTime: 5, nLordsArm: 0, ...flag };
  reply('NET_COMM_LORDS_CITY_UPDATE', { arr: [{ ...land, nXpos: 13, nYpos: 24 }, { ...land, nXpos: 10, nYpos: 30 }] });
  expect([lords.getMyNpcNum(), spoken.mock.calls.length]).toEqual([2, 2]);

  reply('NET_COMM_LORDS_CITY_COLLECT', { nResult: 1, nGold: 1, nRice: 2, nWood: 3, nIron: 4, arr: [{ nXpos: 13, nYpos: 24, nCollectTime: 9 }] });
  expect(UserInfoModel.arrCollectEvents).toMatchObject([{ nDBId: 1000, srcXPos: 10, srcYPos: 20, tarXPos: 13, tarYPos: 24, nRestTime: 7.5 }]);
  expect(lords.cityArr.map(({ nCollectTime }) => nCollectTime)).toEqual([9, 5]);
  reply('NET_COMM_LORDS_CITY_COLLECT', { nResult: 0 });
  expect(hints).toEqual(['tribute_noLand', ...[1, 2, 3, 4].map((n) => `awarHoliday5source_${n}${n}`), 'tribute_later']);

  reply('NET_COMM_LORDS_CITY_UPDATE', { arr: [{ ...land, nXpos: 13, nYpos: 24, nLordsName: '吕布' }] });
  // Its flag goes only once the server has let it go.
  const gone = vi.fn();
  GEventDispatcher.instance.addEventListener(KingCityEventType.NET_COMM_LORDS_NPC_RELIEVE_REPLAY, gone, gone);
  for (const [nResult, times] of [[0, 0], [1, 1]]) {
    reply('NET_COMM_LORDS_NPC_RELIEVE', { nResult, nXpos: 10, nYpos: 30 });
    expect([lords.cityArr.length, gone.mock.calls.length]).toEqual([1 - times, times]);
  }
});

test('each city knows which other lord has taken it, and is free once he is gone', () => {
  const [main, second] = [cellId(10, 20), cellId(13, 20)];
  CityArrModel.updateCitys([main, second].map((nCityId) => ({ nCityId, strName: '许昌', nKind: 0, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strLordsName: '' })));
  const capture = (city: number, nLordsName: string): void =>
    reply('NET_COMM_LORDS_CITY_UPDATE', { arr: [{ nXpos: cellAt(city)[0], nYpos: 20, nPosType: 1, strCityUser: '曹操', strCityName: '许昌', nLordsUid: 2, nLordsName, nCollectTime: 0, nLordsArm: 0, ...flag }] });
  const captors = (): string[] => CityArrModel.arrCitys.map(({ data }) => data.strLordsName);
  spoken.mockClear();
  capture(main, '吕布');
  capture(second, '袁绍');
  // Another captor, or a new name of his, changes nothing for him.
  capture(main, '吕奉先');
  expect([captors(), spoken.mock.calls.map(([, text]) => text)]).toEqual([['吕奉先', '袁绍'], ['lords_city_lost', 'lords_city_lost']]);
  capture(main, '');
  reply('NET_COMM_LORDS_CITY_RELIEVE', { nResult: 1, nCity: second, nPropType: 3, nPropNum: 1 });
  expect(captors()).toEqual(['', '']);
});

const ask = (type: number): void => Server.instance.send(NetCmd.NET_COMM_KINGCITY_BUILD_REFRESH, [1, 1, 4, type, 1]);

test('each draw is paid as it was asked for, also when two are on the way and the first is refused', () => {
  reply('NET_COMM_KINGCITY_BUILD_INFO', { nFreeNum: 1, nVipNum: 2, strRefreshKind: '[ 1, 3 ]', arr: [{ nKind: 4, nTaskNum: 5 }, { nKind: 3, nTaskNum: 1 }] });
  const draws = KingCityModel.instance;
  expect([1, 2, 3, 4, 5].map((kind) => draws.canFreeRefresh(kind))).toEqual([false, false, false, true, false]);

  UserInfoModel.nMoney = 5000;
  for (const type of [KingCityModel.REFRESH_ONE, KingCityModel.REFRESH_FREE, KingCityModel.REFRESH_TEN]) ask(type);
  for (const nResult of [0, 1, 1]) reply('NET_COMM_KINGCITY_BUILD_REFRESH', { nResult, nCity: 9, nKind: 4, arr: [{ nAwardType: 7, nAwardPos: 0, nAwardId: 70 + nResult }] });
  expect([UserInfoModel.nMoney, draws.nFreeNum, draws.nVipNum, draws.strRefreshKind, draws.canFreeRefresh(4)]).toEqual([4100, 0, 2, '[1,3,4]', false]);
  UserInfoModel.nMoney = 99;
  ask(KingCityModel.REFRESH_ONE);
  reply('NET_COMM_KINGCITY_BUILD_REFRESH', { nResult: 0, nKind: 4, arr: [] });
  expect(hints).toEqual(['quenlor_data_249_3', 'godhorse_3']);
});

test('the main city becomes the king city and rises; its generals feel it at once', () => {
  CityArrModel.updateCitys([{ nCityId: 5, strName: '许昌', nKind: 1, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strLordsName: '' }]);
  PropDictModel.dictProp = { 6: 60 };
  const raise = (nResult: number): void => reply('NET_COMM_KINGCITY_UPGRADE', { nResult, nCity: 5, nPtype: 6, nPnum: 20 });
  raise(1);
  raise(0);
  raise(1);
  expect([KingCityModel.instance.getKingCitKind(), PropDictModel.dictProp[6], MarvelModel.instance.kingCity[0], hints]).toEqual([3, 20, 60, ['kingcity_4', 'kingcity_6', 'kingcity_up3']]);
});

test('a miracle is built, raised and moved, and told as it stands', () => {
  const [{ miracleMap }, bill] = [MarvelModel.instance, { nPtype: 8, nPnum: 3, nMoney: 400, nGold: 5 }];
  PropDictModel.dictProp = { 8: 10 };
  UserInfoModel.nMoney = 1000;
  reply('NET_COMM_MIRACLE_CITY_CREATE', { nResult: 1, nKind: 3, nLevel: 1, nCity: cellId(30, 20), nXPos: 30, nYPos: 20, ...bill });
  reply('NET_COMM_MIRACLE_CITY_MOVE', { nResult: 1, nKind: 3, nXPos: 31, nYPos: 22, nProp: 8 });
  reply('NET_COMM_MIRACLE_CITY_UPGRADE', { nResult: 1, nKind: 3, nLevel: 2, nCity: cellId(31, 22), ...bill });
  reply('NET_COMM_MIRACLE_CITY_UPGRADE', { nResult: 0, nKind: 3, nLevel: 9, ...bill });
  expect([miracleMap.get(3), PropDictModel.dictProp[8], UserInfoModel.nMoney, MarvelModel.instance.miracles[1]]).toEqual([{ level: 2, city: cellId(31, 22), posX: 31, posY: 22 }, 3, 200, 30]);
  expect([3, 4].map((kind) => MarvelModel.instance.getMarvelPoint(kind))).toEqual([{ x: 31, y: 22 }, { x: 0, y: 0 }]);
  reply('NET_COMM_MIRACLE_CITY_INFO', { arr: [] });
  expect(MarvelModel.instance.miracles[1]).toBe(0);

  const gains = (level: number) => levelsAhead(3, 2, level).map(({ gain }) => Number(gain.slice('Widget_EquipTip_init_1'.length)) / 10);
  expect([0, 1, 4, 5, 7, 10].map((level) => gains(level).join(' '))).toEqual(['1 2 3 4 5', '1 2 3 4 5', '4 5 6 7 8', ...Array(3).fill('6 7 8 9 10')]);
  expect([bonusOf(3, 3), bonusOf(3, 0)]).toEqual(['Widget_EquipTip_init_160', '']);
});
