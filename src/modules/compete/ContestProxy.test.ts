import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ServerConfig } from '../../core/ServerConfig';
import { renew } from '../../core/single';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { LangPack2 } from '../../rules/LangPack2';
import { OrderDataCache } from '../order/OrderDataCache';
import { OrderProxy } from '../order/OrderProxy';
import { WorldcompeteDataCache } from '../worldcompete/WorldcompeteDataCache';
import { WorldcompeteProxy } from '../worldcompete/WorldcompeteProxy';
import { CompeteDataCache } from './CompeteDataCache';
import { CompeteEventType } from './CompeteEventType';
import { CompeteProxy } from './CompeteProxy';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(GlobalConfig.instance, 'getIniInfo').mockReturnValue('{"1":36,"2":35,"32":0}');
void [CompeteProxy.instance, OrderProxy.instance, WorldcompeteProxy.instance];
const out = (): number[] => GeneralArrModel.arrGenerals.filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).map(({ nId }) => nId);
const entrants = [{ strName: '马超', nType: 4, nArms: 900 }];

beforeEach(() => {
  GeneralArrModel.arrGenerals = [1, 2, 3, 4].map((nId) => Object.assign(new GeneralData(), { nId, nCity: 5, nArmType: 7, nArmsNum: 100 * nId }));
  UserInfoModel.strNickName = '刘备';
  PropDictModel.dictProp = { 43: 20 };
  asked();
  told.length = 0;
});

test.each([
  ['NET_COMM_COMPETE_JOIN', { [-11]: 'FieldModule1 50000', [-24]: 'competeIntroPanel_3', [-88]: 'quenlor_data_inspire_3', [-99]: 'FieldModule3' }],
  ['NET_COMM_COMPETE_SEE', { [-9]: 'quenlor_complete_1', [-10]: 'quenlor_data_359', 0: 'FieldModule35' }],
  ['NET_COMM_WORLD_COMPETE_JOIN', { [-10]: 'quenlor_complete', [-11]: 'FieldModule1 100000', [-83]: 'quenlor_complete_3', 0: 'FieldModule3' }],
] as const)('%s tells why it refuses, and nobody leaves his city', (command, texts) => {
  for (const result of Object.keys(texts)) reply(command, { nResult: Number(result), arrGen: [1], arrCompete: entrants });
  expect([told.sort(), out(), PropDictModel.dictProp[43]]).toEqual([Object.values(texts).sort(), [], 20]);
});

test('generals who were sent, and those who came by a reservation, come home once; the prize comes with the ranking', () => {
  const heard: unknown[][] = [];
  const hear = (...args: unknown[]): void => void heard.push(args);
  GEventDispatcher.instance.addEventListener(CompeteEventType.NET_COMM_COMPETE_JOIN_REPLAY, hear, {});
  CompeteDataCache.instance.rankingData = {};
  reply('NET_COMM_COMPETE_JOIN', { nResult: 3, nCity: 5, arrGen: [1, 2], arrCompete: entrants, nSecondCity: 0 });
  reply('NET_COMM_ORDER_USER_JOIN', { nResult: 1, nKind: 2, nCity: 5, arrGen: [3], nSecondCity: 0 });
  expect([heard, out(), CompeteDataCache.instance.rankingData]).toEqual([[[3, entrants, [1, 2]]], [1, 2, 3], null]);
  // The contest has taken him in: there is no reservation any more.
  ask('NET_COMM_ORDER_USER_INFO', { kind: 2, level: 0 });
  reply('NET_COMM_ORDER_USER_INFO', { nResult: 0 });

  const arr = [{ nRank: 1, strName: '马超', nMark: 200 }, { nRank: 2, strName: '刘备', nMark: 100 }];
  UserInfoModel.nFieldMark = 60;
  reply('NET_COMM_COMPETE_RANKING', { arr });
  expect([out(), PropDictModel.dictProp[35], PropDictModel.dictProp[36], OrderDataCache.instance.hasOrderKind(2), UserInfoModel.nFieldMark]).toEqual([[], 1, undefined, false, 160]);
  expect(asked().map(([name]) => name).filter((name) => /ROBRESULT|GENERALINFO/.test(name))).toEqual(['NET_COMM_WARROBRESULT']);

  // Of those who wait for the next contest only the server knows that they are still away.
  reply('NET_COMM_ORDER_USER_JOIN', { nResult: 1, nKind: 2, nCity: 5, arrGen: [3], nSecondCity: 0 });
  asked();
  reply('NET_COMM_COMPETE_RANKING', { arr });
  expect(asked()).toEqual(expect.arrayContaining([['NET_COMM_ORDER_USER_INFO', { kind: 2, level: 0 }], ['NET_COMM_GENERALINFO', undefined], ['NET_COMM_HORSEINFO', undefined]]));
  reply('NET_COMM_ORDER_USER_INFO', { nResult: 1 });
  expect(OrderDataCache.instance.hasOrderKind(2)).toBe(true);
  OrderDataCache.instance.addOrderKind(2, 0);

  // Now he only watches, while two of them march.
  for (const id of [1, 4]) GeneralArrModel.getGeneralById(id)!.nState = C.GEN_STATE_CAMPAIGN;
  reply('NET_COMM_COMPETE_SEE', { nResult: 1, arrCompete: entrants });
  reply('NET_COMM_COMPETE_RANKING', { arr: [] });
  expect([out(), PropDictModel.dictProp[43]]).toEqual([[1, 4], 15]);
  // Or did they fight here, before he loaded the page again? The server knows.
  expect(asked().map(([name]) => name)).toEqual(['NET_COMM_GENERALINFO', 'NET_COMM_HORSEINFO']);
  // Of his own army only the server knows what it costs to see.
  reply('NET_COMM_COMPETE_SEE', { nResult: 1, arrCompete: [{ strName: '刘备', nType: 4, nArms: 900 }] });
  expect([PropDictModel.dictProp[43], asked()]).toEqual([15, [['NET_COMM_PROPHOLDING', undefined]]]);
});

test('whoever loses his place gets his generals back; a refused leave changes nothing', () => {
  reply('NET_COMM_COMPETE_JOIN', { nResult: 1, nCity: 5, arrGen: [2], arrCompete: entrants, nSecondCity: 0 });
  reply('NET_COMM_COMPETE_LEAVE', { result: 0, reason: 0 });
  expect(out()).toEqual([2]);
  reply('NET_COMM_COMPETE_LEAVE', { result: 1, reason: 1 });
  expect([out(), told]).toEqual([[], ['quenlor_data_249_3', 'VIP_TRen']]);
});

test('fresh soldiers come from the city', () => {
  ArmyDictModel.dictArmy = { 7: { nFree: 500 } as never };
  const added: number[] = [];
  GEventDispatcher.instance.addEventListener(CompeteEventType.NET_COMM_COMPETE_OWNERSUPPLY_REPLAY, (n) => added.push(n), {});
  reply('NET_COMM_COMPETE_OWNERSUPPLY', { arr: [{ nGenID: 1, nArmNum: 30 }, { nGenID: 99, nArmNum: 70 }, { nGenID: 2, nArmNum: 5 }] });
  expect([added, ArmyDictModel.dictArmy[7].nFree, GeneralArrModel.arrGenerals.map(({ nArmsNum }) => nArmsNum)]).toEqual([[35], 465, [130, 205, 300, 400]]);
  // None are left: he may ask again.
  reply('NET_COMM_COMPETE_OWNERSUPPLY', { arr: [{ nGenID: 1, nArmNum: 0 }] });
  expect([added, told]).toEqual([[35], ['unionWarRoom_23']]);
});

test('names of the contest of all servers begin with the server', () => {
  // Who came by a reservation has only the list of servers to go by.
  ServerConfig.instance.currentSelectedServer = { name: '四区' } as never;
  renew(WorldcompeteDataCache);
  expect(['四区_刘备', '刘备', '二区_刘备'].map((name) => WorldcompeteDataCache.instance.isOwn(name))).toEqual([true, false, false]);
  reply('NET_COMM_WORLD_COMPETE_JOIN', { nResult: 1, nCity: 5, strServer: '一区', arrGen: [4], arrCompete: entrants, secret: 0, nSecondCity: 0 });
  const cache = WorldcompeteDataCache.instance;
  expect([cache.isOwn('一区_刘备'), cache.isOwn('刘备'), cache.isOwn('二区_刘备'), cache.shortName('一区_刘_备'), PropDictModel.dictProp[43]]).toEqual([true, false, false, '刘_备', 19]);
  reply('NET_COMM_WORLD_COMPETE_RANKING', { arr: [{ nRank: 1, strName: '二区_刘备', nMark: 9 }, { nRank: 2, strName: '一区_刘备', nMark: 9 }] });
  expect([PropDictModel.dictProp[36], PropDictModel.dictProp[35], out()]).toEqual([undefined, 1, []]);
});
