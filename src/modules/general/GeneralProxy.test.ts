import { beforeEach, expect, test, vi } from 'vitest';
import { announce, GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WorldTimer } from '../../core/WorldTimer';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { generalRecord, serveGeneralRules } from '../../models/testing/generals';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { asked, reply, sent } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { GeneralEventType, type WineBarOffer } from './GeneralEventType';
import { GeneralMediator } from './GeneralMediator';
import { GeneralProxy } from './GeneralProxy';

const HERE = 1;
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
serveGeneralRules();
serveRules({ prop: [{ nType: 8, nPrice: 12 }, { nType: 133, nPrice: 40 }] });
GeneralMediator.instance.init();
void GeneralProxy.instance;

type Sent = Reply<'NET_COMM_GENERALINFO'>['arrayGeneral'][number];
const listed = (nId: number, more: Partial<Sent>): Sent => ({ ...generalRecord(nId), nIsUpgrade: 0, nAwakenLevel: 0, nAwakenNum: 0, nHasAdjutant: 0, nAdjArr: [], ...more });
const slots = (...ids: number[]) => Array.from({ length: 10 }, (_, i) => ids[i] ?? -1);
const employ = (type: number) => ask('NET_COMM_WINEBAREMPLOY', { wineId: 5, type, pos: 3 });

beforeEach(() => {
  UserInfoModel.nMoney = 100;
  Object.assign(UserInfoModel.objCity, { nId: HERE, nGold: 1000 });
  GeneralArrModel.clear();
  AdjutantDictModel.clear();
  PropDictModel.clear();
  told.length = 0;
  sent();
  asked();
});

test('the list of generals tells who serves whom, and who is away or trains', () => {
  reply('NET_COMM_GENERALINFO', { arrayGeneral: [
    listed(1, { nHasAdjutant: 5, nAdjArr: slots(2, -1, 3), nState: 2, nIsUpgrade: 1 }),
    listed(2, { nState: 3, nAddNum: 4, nAssistArm: 50, nPos: -1 }), listed(3, { nState: 3, nIsUpgrade: 1, nDelay: 60, nAddNum: 6, nAssistArm: 0, nPos: -2 }),
    listed(4, { nHasAdjutant: -1, nState: 1 }),
  ] });
  const seen = GeneralArrModel.arrGenerals.map((g) => [g.nState, g.nAdjutantFlag, g.nGenId, g.nAddType]);
  expect(seen).toEqual([[2, 0, 0, 0], [0, 1, 1, 1], [1, 1, 1, 4], [0, 0, 0, 0]]);
  // The first has trained to the end while the player was away.
  expect(UserInfoModel.arrTimerGeneral.map(({ nId, nRestTime }) => [nId, nRestTime])).toEqual([[1, 1], [3, 60]]);
  const [main] = GeneralArrModel.arrGenerals;
  expect([main.adjutants[1], main.adjutants[3], main.nForce, main.nPower, main.nArmsMax]).toEqual([2, 3, 61, 63, 200]);

  ask('NET_COMM_GENERAL_MAIN_INFO');
  reply('NET_COMM_GENERAL_MAIN_INFO', { nCityId: HERE, arr: [] });
  expect(AdjutantDictModel.dictMain[3]).toEqual({ nGid: 3, nAssistType: 4, nCityId: 1, nMainGid: 1, nMainType: 1, sMainName: '武将1' });
});

test('offers last by the way they came, on the server\'s clock', () => {
  const now = 1_800_000_000;
  WorldTimer.initTime(now * 1000);
  let offers: WineBarOffer[] = [];
  GEventDispatcher.instance.addEventListener(GeneralEventType.NET_COMM_WINEBARREFRESH_REPLAY, ({ list }) => (offers = list), offers);
  const offer = (nWineId: number, nStatus: number, ago: number, nType = 1) => ({ nWineId, nType, nStatus, nTime: now - ago });
  reply('NET_COMM_WINEBARREFRESH', { arrayGeneral: [offer(1, 0, 3600), offer(2, 1, 90), offer(3, 0, 9e5), offer(4, 7, 0), offer(5, 0, 0, 9999)] });
  const left = offers.map(({ wineId, nTime }) => [wineId, nTime - Math.floor(WorldTimer.getTime() / 1000)]);
  expect(left).toEqual([['1', 7 * 3600], ['2', 20 * 3600 - 90], ['3', 8 * 3600 - 9e5], ['4', 72 * 3600]]);
});

test('a full city takes no stranger, but the soul of a friend', () => {
  GeneralArrModel.arrGenerals = Array.from({ length: 26 }, (_, i) => Object.assign(new GeneralData(), { nId: i + 1, nType: i + 1, nCity: HERE }));
  employ(28);
  expect([told.splice(0), sent()]).toEqual([['Widget_WineBar_onEmploy'], []]);
  employ(3);
  expect(sent()).toEqual([[NetCmd.NET_COMM_WINEBAREMPLOY, UserInfoModel.nId, HERE, 5, 3, 3]]);

  reply('NET_COMM_WINEBAREMPLOY', { nCityId: HERE, nId: 0, nType: 3, nPos: 3, nResult: 1 });
  expect([GeneralArrModel.arrGenerals.length, PropDictModel.dictSoul, told.at(-1)]).toEqual([26, { 3: 1 }, 'GenStarUpgrade_GetSoulSuc_1武将3GenStarUpgrade_GetSoulSuc_2']);
  reply('NET_COMM_ADD_GENERAL_SOUL_NOTIFY', { nGenSoulType: 3, nGenSoulNum: -1, nIsNotify: 0 });
  expect(PropDictModel.dictSoul).toEqual({});
});

test('a new call for guests takes an item or its price, ten calls ten of them', () => {
  PropDictModel.dictProp = { 8: 1 };
  announce(GeneralEventType.MSG_TEN_WINEBARPROPREFRESH, { id: 8 });
  expect(asked()).toEqual(Array(10).fill(['NET_COMM_WINEBARPROPREFRESH', { id: 8 }]));
  for (let i = 0; i < 2; i++) reply('NET_COMM_WINEBARPROPREFRESH', { nCityId: HERE, nPropId: 8, nResult: 1 });
  expect([PropDictModel.dictProp, UserInfoModel.nMoney, told.splice(0)]).toEqual([{}, 88, ['HeroProp1', 'HeroProp1']]);

  for (const [nPropId, nResult] of [[8, -2], [133, -2], [8, -1], [8, 0]]) reply('NET_COMM_WINEBARPROPREFRESH', { nCityId: HERE, nPropId, nResult });
  for (const nResult of [-82, -1, 0]) reply('NET_COMM_WINEBAREMPLOY', { nCityId: HERE, nId: 0, nType: 1, nResult });
  reply('NET_COMM_WINEBAREMPLOY', { nCityId: 99, nId: 5, nType: 1, nPos: 0, nResult: 1 });
  expect(told).toEqual([
    'quenlor_data_40', 'quenlor_data_40_1', 'quenlor_data_40_2', 'quenlor_data_40_2', 'quenlor_data_30_1', 'quenlor_data_30', 'quenlor_data_30',
  ]);
  expect([UserInfoModel.nMoney, GeneralArrModel.arrGenerals, PropDictModel.dictSoul]).toEqual([88, [], {}]);
});

test('a title and a star are paid for and strengthen at once', () => {
  reply('NET_COMM_GENERALINFO', { arrayGeneral: [listed(1, { nLevel: 11, nTitleLevel: 2, nExp: 900 })] });
  const [general] = GeneralArrModel.arrGenerals;
  const { nArmsMax, nForce } = general;
  reply('NET_COMM_GENERALTITLE_UPGRADE', { nCityId: 99, nGenId: 1, nExp: 400, nDelay: 0, nResult: 1 });
  expect([general.nTitleLevel, general.nArmsMax - nArmsMax, general.nExp]).toEqual([3, 50, 400]);

  Object.assign(PropDictModel, { dictSoul: { 1: 5 }, dictProp: { 9: 3 } });
  reply('NET_COMM_GENERAL_UPGRADE_STAR', { nResult: 1, nCityId: HERE, nGenId: 1, nGenSoulType: 1, nGenSoulNum: 4, nPropNum: 0 });
  expect([general.nStar, general.nForce - nForce, PropDictModel.dictSoul, PropDictModel.dictProp]).toEqual([1, 15, { 1: 1 }, { 9: 3 }]);
});

test('generals change places, and a refusal leaves them where they are', () => {
  reply('NET_COMM_GENERALINFO', { arrayGeneral: [listed(1, { nPos: 5 }), listed(2, { nPos: -3 })] });
  const places = () => GeneralArrModel.arrGenerals.map(({ nPos }) => nPos);
  reply('NET_COMM_GENERAL_EXCHANGE', { nCityId: 99, arr: [{ nGenId: 1, nPos: 4 }] });
  expect(places()).toEqual([4, -3]);

  reply('NET_COMM_GENERAL_STANDBY_EXCHANGE', { nResult: 1, nCityId: HERE, nStandbyGenId: 2, nGenId: 1 });
  expect(places()).toEqual([-3, 4]);
  reply('NET_COMM_GENERAL_ARMISTICE', { nResult: 1, nCityId: 99, nGenId: 1, nPos: 7 });
  reply('NET_COMM_GENERAL_STANDBY', { nResult: -1, nCityId: HERE, nGenId: 2, nPos: -1 });
  reply('NET_COMM_GENERALDISMANTLE', { nResult: 0, nCityId: HERE, nGenId: 2 });
  expect([places(), told.slice(-3)]).toEqual([[7, 4], ['generalvice7 Dlg_Campaign_lblTitle1', 'generalvice8 generalvice3', 'quenlor_data_37']]);
});
