import { beforeEach, expect, test, vi } from 'vitest';
import { announce, GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ArmyData } from '../../models/ArmyData';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { CityArrModel } from '../../models/CityArrModel';
import { countDown } from '../../models/countDown';
import type { EventGarrison } from '../../models/EventGarrison';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PracticeData } from '../../models/PracticeData';
import { PracticeModel } from '../../models/PracticeModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import type { CommandName, Reply } from '../../net/messages';
import { Server } from '../../net/Server';
import { noticeRequests } from '../../net/testing/requests';
import { cellId } from '../../rules/cells';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { CityEventType } from '../city/CityEventType';
import type { FightPlayerVo } from '../fight/FightPlayerVo';
import { GeneralEventType } from '../general/GeneralEventType';
import { KingCityModel } from '../kingcity/KingCityModel';
import { DlgData_Campaign } from './DlgData_Campaign';
import { WorldmapDataCache } from './WorldmapDataCache';
import { WorldmapEventType as E } from './WorldmapEventType';
import { WorldmapFightManager } from './WorldmapFightManager';
import { WorldmapMediator } from './WorldmapMediator';
import { WorldmapProxy } from './WorldmapProxy';
import worldmap from './worldmap.messages';

const [HOME, OTHER, FAR] = [cellId(10, 20), cellId(13, 20), cellId(30, 40)];
const receivers = new Map<number, (reply: any) => void>();
vi.spyOn(Server.instance, 'addCmdListener').mockImplementation((cmd, receiver, owner) => void receivers.set(cmd, receiver.bind(owner) as (reply: any) => void));
vi.spyOn(Server.instance, 'send').mockImplementation(() => {});
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
const told = vi.spyOn(GlobalMessage.getInstance(), 'showText');
WorldmapMediator.instance.init();
void WorldmapProxy.instance;
const founded = vi.fn();
GEventDispatcher.instance.addEventListener(CityEventType.NET_COMM_MAPCREATCITY_REQUEST, founded, founded);

const receive = <N extends CommandName>(name: N, reply: Partial<Reply<N>>): void => receivers.get(NetCmd[name])!(reply);
/** What the module asked for since the last look. The questions for the soldiers' types are left out. */
const asked: unknown[][] = [];
noticeRequests((name, values) => void (name in worldmap && name !== 'NET_COMM_WAR_TASK_ARMTYPE' && asked.push([NetCmd[name as CommandName], ...Object.values(values ?? {})])));
const sent = (): unknown[][] => asked.splice(0);
const seconds = (n: number): void => {
  for (let i = 0; i < n; i++) countDown();
};
const way = { nSrcCityId: HOME, strSrcCityName: '新野', nTarCityId: FAR, strTarCityName: '许都', nDelay: 3, nResult: 1 };
const city = UserInfoModel.objCity;

beforeEach(() => {
  UserInfoModel.clearCityTimers();
  city.moveTo(HOME);
  Object.assign(city, { nCampaignTeam: 10, nTransportTeam: 5, nTransportLv: 5, nGold: 1000, nRice: 1000, nWood: 1000, nIron: 1000 });
  CityArrModel.updateCitys([HOME, OTHER].map((nCityId) => ({ nCityId, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '城', strLordsName: '', nKind: 0 })));
  GeneralArrModel.arrGenerals = [1, 2, 3].map((nId) => Object.assign(new GeneralData(), { nId, nCity: nId === 3 ? OTHER : HOME, nPos: nId, nArmsNum: 100 }));
  sent();
  told.mockClear();
});

test('a war goes out with a second city, takes its schemes along, fights and comes home', () => {
  PropDictModel.dictProp = { 50: 2, 51: 1 } as never;
  WorldmapMediator.secondCityId = OTHER;
  const data = Object.assign(new DlgData_Campaign(), { nTarCityId: FAR, arrGenerals: [1, 2], arrSchemes: [50, 51], nInspire: 2 });
  announce(E.MSG_CAMPAIGN, { type: C.CAMPAIGN_TYPE_ROB, data });
  expect(sent()).toEqual([[60, FAR, 2, [1, 2], [50, 51], OTHER]]);

  receive('NET_COMM_WARROBCAMPAIGN', { ...way, nDBId: 7, nCostRice: 100, arrGens: [1, 2], arrSchemes: [50, 51], nSecondCity: OTHER, nSecondArm: 4 });
  expect(UserInfoModel.arrTimerEvents.map((e) => [e.nDBId, e.nType, e.strSrcCityName])).toEqual([[7, 1, '新野(10,20)'], [7, 1000, '城(13,20)']]);
  expect(UserInfoModel.arrTimerEvents[0]).toMatchObject({ nSecondCity: OTHER, nSecondArm: 4 });
  expect([city.nCampaignTeam, city.nRice, GeneralArrModel.getGeneralById(1)!.nState]).toEqual([9, 1000, C.GEN_STATE_CAMPAIGN]);
  expect(Object.keys(PropDictModel.dictProp)).toEqual(['50']);

  seconds(3);
  expect(sent()).toEqual([[61, 7, 0]]);
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 7, nResult: 1, nExecResult: 0, nDelay: 0 });
  expect(sent()).toEqual([[63, HOME, [1, 2]]]);
  seconds(4);
  expect(sent()).toEqual([[61, 7, 1]]);
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 7, nResult: 1, nExecResult: 0, nDelay: 0 });
  seconds(2);
  expect(UserInfoModel.arrTimerEvents).toEqual([]);
  expect([city.nCampaignTeam, GeneralArrModel.getGeneralById(1)!.nState]).toEqual([10, C.GEN_STATE_NOR]);
});

test('who comes to live where the player is brings what he has learnt, and is seen at once, as is who leaves', () => {
  const batch = vi.spyOn(Server.instance, 'batch').mockImplementation((_, done) => done!());
  const there: number[] = [];
  GEventDispatcher.instance.addEventListener(GeneralEventType.REFRESH_GENERAL_VIEW, () => void there.push(GeneralArrModel.getCurrentCityGens().length), there);
  receive('NET_COMM_WARDISPATCHGENINFO', { cityId: HOME, arrayGeneral: [{ nId: 3, nPos: 5 }] });
  receive('NET_COMM_WARDISPATCHGENINFO', { cityId: OTHER, arrayGeneral: [{ nId: 1, nPos: 0 }, { nId: 3, nPos: 1 }] });
  expect([there, batch.mock.calls.map(([questions]) => questions.length)]).toEqual([[3, 1], [5]]);
});

test('a start from another city changes nothing, and a refused one says why', () => {
  receive('NET_COMM_WARSPYCAMPAIGN', { ...way, nSrcCityId: OTHER, nDBid: 1, nGenId: 1, nCostGold: 10 });
  receive('NET_COMM_WARGARRISONCAMPAIGN', { ...way, nDBId: 1, arrGens: [1], nCostRice: 9, nResult: -18 });
  receive('NET_COMM_WARTRANSPORTCAMPAIGN', { ...way, nDBid: 1, nGenId: 1, nResult: -99 });
  // A refusal may name no city.
  receive('NET_COMM_WARSPYCAMPAIGN', { ...way, nSrcCityId: 0, nResult: -2 });
  receive('NET_COMM_WARCREATCAMPAIGN', { ...way, nResult: -29 });
  receive('NET_COMM_WARROBCAMPAIGN', { ...way, nResult: -29 });
  receive('NET_COMM_WARSOLDIERTRANSCAMPAIGN', { ...way, nResult: -1 });
  expect(told.mock.calls).toEqual([
    ['quenlor_data_135_8'], ['quenlor_data_51_3'], ['quenlor_data_51_2'], ['Dlg_Campaign_onCampaign_5'], ['Dlg_Campaign_onCampaign_13'], ['quenlor_data_51_3'],
  ]);
  expect([UserInfoModel.arrTimerEvents.length, city.nGold, city.nRice, city.nCampaignTeam]).toEqual([0, 1000, 1000, 10]);
});

test('a transport pays its load and its fee, and brings its teams back', () => {
  receive('NET_COMM_WARTRANSPORTCAMPAIGN', { ...way, nTarCityId: OTHER, nDBid: 2, nGenId: 1, nTransportTeam: 3, nRice: 100, nWood: 200, nIron: 300, nGold: 400, nCostGold: 5 });
  expect([city.nRice, city.nWood, city.nIron, city.nGold, city.nTransportTeam]).toEqual([900, 800, 700, 595, 2]);
  city.nTransportTeam = 4;
  receive('NET_COMM_EVENTWITHDRAW', { nDBId: 2, nDelay: 1, nResult: 1 });
  seconds(1);
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 2, nResult: 1 });
  expect([city.nTransportTeam, city.nCampaignTeam]).toEqual([5, 10]);
});

/** What a march does at its target, whichever city is on the screen. Cities of the march: from, to. */
const march = (nType: number, nSide: number, from: number, to: number) => ({
  nDBId: 5, nType, nStatus: 0, nSide, nSrcCityId: from, strSrcCityName: 'a', nTarCityId: to, strTarCityName: 'b', nTransportTeam: 0,
  nSoldierType: 2, nSoldierNum: 50, strEnemyName: '', nBackTime: 9, nDelay: 1, arrGens: nSide ? [] : [from === OTHER ? 3 : 1], nSecondCity: 0, nSecondArm: 0,
});

test.each([
  ['dispatch', march(C.CAMPAIGN_TYPE_DISPATCH, 0, HOME, OTHER), 3, [[62, OTHER, [1]]]],
  ['war of another city', march(C.CAMPAIGN_TYPE_ROB, 0, OTHER, FAR), 2, [[63, OTHER, [3]]]],
  ['farming garrison', march(C.CAMPAIGN_TYPE_TUNTIAN, 0, OTHER, FAR), 3, [[63, OTHER, [3]]]],
  ['garrison', march(C.CAMPAIGN_TYPE_GARRISON, 0, OTHER, FAR), 3, [[154]]],
  ['spy', march(C.CAMPAIGN_TYPE_SPY, 0, HOME, FAR), 2, []],
  ['enemy at home', march(C.CAMPAIGN_TYPE_ROB, 1, FAR, HOME), 3, [[63, HOME, [1, 2]]]],
  ['enemy at another city', march(C.CAMPAIGN_TYPE_NPC, 1, FAR, OTHER), 3, [[63, OTHER, [3]]]],
  ['ally as a garrison', march(C.CAMPAIGN_TYPE_GARRISON, 1, FAR, HOME), 3, []],
])('%s: what happens at the target', (_name, entry, state, requests) => {
  receive('NET_COMM_EVENTINFO', { arr: [entry] });
  receive('NET_COMM_EVENTINFO', { arr: [entry] });
  const own = entry.nSide === 0;
  expect([UserInfoModel.arrTimerEvents.length, city.nCampaignTeam]).toEqual([1, own ? 9 : 10]);
  seconds(1);
  sent();
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 5, nResult: 1, nExecResult: 0 });
  expect(sent()).toEqual(requests);
  expect([UserInfoModel.arrTimerEvents[0].nCountState, city.nCampaignTeam]).toEqual([state, own && state === 2 ? 9 : 10]);
});

test.each([C.CAMPAIGN_TYPE_ROB, C.CAMPAIGN_TYPE_TRANSPORT, C.CAMPAIGN_TYPE_SOLDIER])('a march of kind %i that is over has cost the city nothing', (kind) => {
  const rooms = { nCampaignTeam: 5, nTransportTeam: 3, nSoldierTransTeam: 60 };
  Object.assign(city, rooms, { nSoldierTransLv: 200 });
  receive('NET_COMM_EVENTINFO', { arr: [{ ...march(kind, 0, HOME, FAR), nStatus: 1, nTransportTeam: 1 }] });
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 5, nResult: 1, nExecResult: 0 });
  expect(city).toMatchObject(rooms);
});

test('founders move into the new city, one place each; soldiers reach the army', () => {
  ArmyDictModel.dictArmy = { 4: Object.assign(new ArmyData(), { nNumber: 150 }) };
  GeneralArrModel.getGeneralById(1)!.nArmType = 4;
  const practice = (PracticeModel.instance.practiceInfoDic[1] = Object.assign(new PracticeData(), { nGid: 1, nCityId: HOME }));
  const founding = { ...march(C.CAMPAIGN_TYPE_CREAT_KINGCITY, 0, HOME, FAR), arrGens: [1, 2] };
  receive('NET_COMM_EVENTINFO', { arr: [founding, { ...founding, nDBId: 6, nType: C.CAMPAIGN_TYPE_CREATCITY }] });
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 5, nResult: 1, nExecResult: 0 });
  expect(KingCityModel.instance.flag_creat_kingcity[FAR]).toBe(true);
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 6, nResult: 1, nExecResult: 0 });
  expect(founded).toHaveBeenCalledTimes(2);
  expect(GeneralArrModel.arrGenerals.map((g) => [g.nCity, g.nPos])).toEqual([[FAR, 0], [FAR, 1], [OTHER, 3]]);
  expect(practice.nCityId).toBe(FAR);
  expect(ArmyDictModel.dictArmy[4]!.nNumber).toBe(50);

  ArmyDictModel.dictArmy = { 2: Object.assign(new ArmyData(), { nNumber: 10, nFree: 5 }) };
  receive('NET_COMM_EVENTINFO', { arr: [{ ...march(C.CAMPAIGN_TYPE_SOLDIER, 0, OTHER, HOME), nDBId: 8 }] });
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 8, nResult: 1, nExecResult: 0 });
  expect(ArmyDictModel.dictArmy[2]).toMatchObject({ nNumber: 60, nFree: 55 });
});

test('an arrival that the server puts off is asked for again, ever less often', () => {
  receive('NET_COMM_EVENTINFO', { arr: [march(C.CAMPAIGN_TYPE_SPY, 0, HOME, FAR)] });
  const rests = [1, 2, 3].map(() => {
    receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 5, nResult: 1, nExecResult: -2 });
    return UserInfoModel.arrTimerEvents[0].nRestTime;
  });
  receive('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: 5, nResult: -1, nDelay: 40 });
  expect([...rests, UserInfoModel.arrTimerEvents[0].nRestTime]).toEqual([1, 1, 8, 40]);
});

test('a garrison that is called home leaves the list and marches', () => {
  const garrison = { nDBId: 3, nSrcCityId: HOME, strSrcCityName: 'a', nTarCityId: FAR, strTarCityName: 'b', strPlayerName: 'c', nGarrisonTime: 9, strGenName: 'd', nArmType: 1, nArmNum: 5 };
  let shown: readonly EventGarrison[] = [];
  GEventDispatcher.instance.addEventListener(E.MSG_CAMPAIGN_REFRESH, () => (shown = UserInfoModel.arrTimerGarrisons), garrison);
  receive('NET_COMM_EVENTGARRISON', { arr: [garrison, { ...garrison, nDBId: 4 }] });
  receive('NET_COMM_EVENTGARRISON', { arr: [garrison] });
  expect(shown.map((g) => g.strTarCityName)).toEqual(['b(30,40)']);
  receive('NET_COMM_EVENTWITHDRAWGARRISON', { ...way, nGarId: 3, nCamId: 9, arrGensValue: 1 });
  seconds(1);
  expect(UserInfoModel.arrTimerGarrisons).toEqual([]);
  expect(UserInfoModel.arrTimerEvents[0]).toMatchObject({ nDBId: 9, nStatus: 1, nType: C.CAMPAIGN_TYPE_GARRISON, arrGens: [1] });
});

test('a scout is sent only when one is chosen, and the map moves by three cells', () => {
  const data = Object.assign(new DlgData_Campaign(), { nTarCityId: FAR });
  for (const general of [0, 4]) {
    WorldmapDataCache.instance.radioGenId = general;
    announce(E.MSG_CAMPAIGN, { type: C.CAMPAIGN_TYPE_SPY, data });
  }
  expect(sent()).toEqual([[51, 4, FAR]]);
  const centres = [4, 3, 2, 1].map((dire) => {
    receive('NET_COMM_MAPMOVE', { orgX: 100, orgY: 200, dire, arrayCell: [] });
    return [UserInfoModel.nXCenter, UserInfoModel.nYCenter];
  });
  expect(centres).toEqual([[97, 203], [103, 197], [97, 197], [103, 203]]);
  const maps = [999, 1000].map((nXCenter) => {
    receive('NET_COMM_MAPDATA', { nXCenter, nYCenter: 5, arrayCell: [] });
    return UserInfoModel.nMapIndex;
  });
  expect(maps).toEqual([0, 1000]);
});

test('of the battles of an automatic fight only the first is played', () => {
  const watch = WorldmapFightManager.instance;
  UserInfoModel.strNickName = '刘备';
  const warn = (nDBId: number): void => receive('NET_COMM_WARWARNINGINFO', { ...way, nDBId, nType: C.CAMPAIGN_TYPE_NPC, strEnemyName: '黄巾' });
  const hidden = (name: string, against = '刘备'): boolean => watch.checkIsAutoFightEenmy({ attPlayer: { name } as FightPlayerVo, defPlayer: { name: against } as FightPlayerVo });
  warn(20);
  expect(hidden('黄巾')).toBe(false);
  watch.startCheckEvent();
  [21, 22, 22, 23].forEach(warn);
  watch.endCheckEvent();
  warn(24);
  expect([hidden('黄巾', '关羽'), hidden('黄巾'), hidden('黄巾'), hidden('黄巾'), hidden('黄巾')]).toEqual([false, false, true, true, false]);
  // What was under way when the connection broke hides nothing afterwards.
  watch.startCheckEvent();
  [25, 26].forEach(warn);
  watch.startAutoFight();
  hidden('黄巾');
  watch.clear();
  expect([hidden('黄巾'), watch.getIsInAutoFight()]).toEqual([false, false]);
});
