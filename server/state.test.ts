import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { rules } from '../data/rules';
import { AllMediator } from '../src/app/AllMediator';
import { GEvent } from '../src/core/GEvent';
import { GEventDispatcher, type EventName, type Given } from '../src/core/GEventDispatcher';
import { GlobalMessage } from '../src/core/GlobalMessage';
import { session } from '../src/core/session';
import { WndUtils } from '../src/core/WndUtils';
import { WorldTimer } from '../src/core/WorldTimer';
import { AdjutantEventType } from '../src/modules/adjutant/AdjutantEventType';
import { candidatesFor } from '../src/modules/adjutant/candidates';
import { AdjutantDictModel } from '../src/models/AdjutantDictModel';
import { ArmyDictModel } from '../src/models/ArmyDictModel';
import { ask } from '../src/models/ask';
import { BuildingArrModel } from '../src/models/BuildingArrModel';
import { CityArrModel } from '../src/models/CityArrModel';
import { CollectionArrModel } from '../src/models/CollectionArrModel';
import { countDown } from '../src/models/countDown';
import { Data_CommandingRoom } from '../src/models/Data_CommandingRoom';
import { EquipmentDictModel } from '../src/models/EquipmentDictModel';
import { GeneralArrModel } from '../src/models/GeneralArrModel';
import { HorseArrModel } from '../src/models/HorseArrModel';
import { PracticeModel } from '../src/models/PracticeModel';
import { PrincessModel } from '../src/models/PrincessModel';
import { PropDictModel } from '../src/models/PropDictModel';
import { SkillDictModel } from '../src/models/SkillDictModel';
import { UserInfoModel } from '../src/models/UserInfoModel';
import { VeinDictModel } from '../src/models/VeinDictModel';
import { WingEquipDictModel } from '../src/models/WingEquipDictModel';
import { ArmyEventType } from '../src/modules/army/ArmyEventType';
import { CityDataCache } from '../src/modules/city/CityDataCache';
import { switchCity } from '../src/modules/city/switchCity';
import { GeneralEventType } from '../src/modules/general/GeneralEventType';
import { RankEventType } from '../src/modules/rank/RankEventType';
import { UnionEventType } from '../src/modules/union/UnionEventType';
import { WelcomeEventType } from '../src/modules/welcome/WelcomeEventType';
import { WelcomeWinType } from '../src/modules/welcome/WelcomeWinType';
import { ChatServer } from '../src/net/ChatServer';
import type { CommandName, RequestName, Values } from '../src/net/messages';
import { NetCmd } from '../src/net/NetCmd';
import { Server } from '../src/net/Server';
import { Logger } from '../src/platform/Logger';
import { resources } from '../src/platform/resources';
import { ConstantGlobal as C } from '../src/rules/ConstantGlobal';
import { fitsSocket } from '../src/rules/gearLevels';
import { LangPack2 } from '../src/rules/LangPack2';
import { Resource } from '../src/rules/Resource';
import { MessageBatch } from '../src/session/MessageBatch';
import { NetPreloadView } from '../src/session/NetPreloadView';
import { Alert } from '../src/ui/alerts/Alert';
import { documents } from '../tools/archive';
import { gatherTexts } from '../tools/lang';
import { loadMessages, schemaFiles } from '../tools/messages';
import { enrich } from './lords/economy';
import { find, generalOf, generalsOf, nextId, uniqueIds } from './lords/estate';
import { practiceOf } from './lords/practice';
import { strengthOf } from './lords/strength';
import { offersOf } from './lords/tavern';
import { buildingsOf } from './lords/works';
import { startServer } from './main';
import { inTime } from './testing/inTime';
import { isFree } from './war/lands';
import { depart } from './war/marches';
import { hand, seats } from './war/realm';
import { citiesOf } from './world/cities';
import { passTime } from './world/clock';

vi.stubGlobal('WebSocket', WebSocket);
vi.stubGlobal('window', {});
vi.stubGlobal('UIEvent', class {});
const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});
vi.spyOn(console, 'info').mockImplementation(() => {});
const warnings = vi.spyOn(Logger, 'warn').mockReturnValue();
vi.spyOn(ChatServer.instance, 'connect').mockReturnValue();
vi.spyOn(NetPreloadView, 'instance', 'get').mockReturnValue({ show() {}, hide() {} } as NetPreloadView);
vi.spyOn(WndUtils, 'closeAllWindow').mockReturnValue();
vi.spyOn(Alert, 'showMsg').mockReturnValue();
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();

let server: Awaited<ReturnType<typeof startServer>>;
let hints: string[];

/** Sends a request and waits until its reply has been taken in. */
const exchange = (cmd: number, values: unknown[]): Promise<any> => inTime(`message ${cmd}`, new Promise((done) => {
  const listener = (reply: unknown): void => {
    Server.instance.removeCmdListener(cmd, listener);
    done(reply);
  };
  Server.instance.addCmdListener(cmd, listener, null);
  Server.instance.send(cmd, values, true);
}));

const enterGame = (): Promise<void> => inTime('the way into the game', new Promise((done) => {
  session.current = { finishEntering: done, startGame() {} } as unknown as typeof session.current;
  Server.instance.batch(MessageBatch.instance.initBatch, () => {});
}));

beforeAll(async () => {
  for (const [name, document] of Object.entries(documents())) Resource.saveRes(name, document);
  LangPack2.config(gatherTexts().Language);
  const schemas = schemaFiles(await loadMessages());
  vi.spyOn(resources, 'get').mockImplementation(<T>(name: string) => schemas[name as keyof typeof schemas] as T);
  GlobalMessage.getInstance().display = (text) => hints.push(text);

  server = await startServer(0);
  const account = 'username=liubei&passwd=0123456789abcdef';
  await fetch(`${server.address}/entry/reg?${account}`);
  await fetch(`${server.address}/role/create?${account}&nickname=${encodeURIComponent('刘备')}&cityname=${encodeURIComponent('徐州')}&pic=3&sex=0&state=1&gtype=211`);
  server.accounts.byNickname('刘备')!.logins = 9;
  const { serverConfig } = await (await fetch(`${server.address}/resource/game.json`)).json();

  AllMediator.registerAllMediator();
  Server.instance.connect('127.0.0.1', serverConfig.socketPort);
  await exchange(NetCmd.NET_COMM_USERINFO, ['liubei', '0123456789abcdef', 0]);
  await enterGame();
  // Not everything is waited for; but what was asked first is answered first.
  await exchange(NetCmd.NET_COMM_NPCFLAG, [UserInfoModel.nId]);
});
beforeEach(() => void (hints = []));
afterAll(() => server.close());

/** Asks for something, and waits until its answer is announced. */
const request = <N extends RequestName, R extends EventName>(name: N, answer: R, ...values: Values<N>): Promise<Given<R>[0]> => inTime(name, new Promise((done) => {
  const listener = (result: unknown): void => {
    GEventDispatcher.instance.removeEventListener(answer, listener as never, listener);
    done(result as Given<R>[0]);
  };
  GEventDispatcher.instance.addEventListener(answer, listener as never, listener);
  ask(name, ...values);
}));

const complaints = () => [...errors.mock.calls, ...warnings.mock.calls];

test('the whole state of the player comes in on the way into the game', () => {
  expect(complaints()).toEqual([]);
  expect(opened.mock.calls.at(-1)?.slice(0, 2)).toEqual([WelcomeEventType.OPEN_WELCOME, WelcomeWinType.Welcome_Wnd]);

  const [main, second] = CityArrModel.arrCitys;
  expect([main.name, second.name, UserInfoModel.objCity === main.data, main.data.nMaxRice]).toEqual(['徐州', '新野', true, 100000]);
  const sizes = {
    generals: GeneralArrModel.arrGenerals, horses: HorseArrModel.arrHorses, equipment: EquipmentDictModel.dictEquipment, horseGear: EquipmentDictModel.dictHorseEquip,
    wings: WingEquipDictModel.dictWing, skills: SkillDictModel.dictSkill, pets: SkillDictModel.dictPet, uniques: SkillDictModel.dictUnique, veins: VeinDictModel.dictVein,
    practice: PracticeModel.instance.practiceInfoDic, princesses: PrincessModel.instance.princessInfoArr, souls: PropDictModel.dictSoul, bookmarks: CollectionArrModel.arrCollection,
    treasures: PropDictModel.arrTreasure.filter(({ bTreasure }) => bTreasure), recruits: UserInfoModel.arrTimerEnlist, forges: UserInfoModel.dictTimerForge,
    research: UserInfoModel.arrTimerScience, training: UserInfoModel.arrTimerGeneral, effects: UserInfoModel.dictTimerProp,
  };
  const empty = Object.entries(sizes).filter(([, owned]) => !Object.keys(owned).length).map(([name]) => name);
  expect(empty).toEqual([]);

  // Zhao Yun has all that can strengthen a general, Zhuge Jin advises him.
  const general = (type: number) => GeneralArrModel.arrGenerals.find(({ nType }) => nType === type)!;
  const [hero, adviser] = [general(34), general(76)];
  expect([hero.nEquipWeapon, hero.nHorse, hero.nWing].every((id) => id > 0)).toBe(true);
  expect([hero.adjutants[1], adviser.nGenId, adviser.nAdjutantFlag, AdjutantDictModel.dictAdjutant[76].genId]).toEqual([76, hero.nId, 1, hero.nId]);
  const gear = Object.values(EquipmentDictModel.dictEquipment).filter(({ nTieGen, nEnduring }) => nTieGen === hero.nId && nEnduring > 0);
  const { nForce, nForceAdd } = find(rules.general_condition, 'nID', 34)!;
  expect(hero.nForce).toBeGreaterThan(nForce + 41 * nForceAdd + gear.reduce((sum, piece) => sum + piece.nForce, 0));

  // Whom somebody leads is not free.
  const led = GeneralArrModel.getCurrentCityGens().filter(({ nArmType }) => nArmType === 5).reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
  expect(ArmyDictModel.dictArmy[5]).toMatchObject({ nNumber: 400 + led, nFree: 400 });
});

test('soldiers are recruited, speeded up and led', async () => {
  const [first, next] = UserInfoModel.arrTimerEnlist;
  const before = ArmyDictModel.dictArmy[first.nType].nFree;
  await request('NET_COMM_CAMPSPEEDUP', ArmyEventType.NET_COMM_CAMPSPEEDUP_REPLAY, { nArmId: first.nDBId, nPropId: 28, nNum: 1 });
  countDown();
  await new Promise<void>((done) => GEventDispatcher.instance.addEventListener(ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REPLAY, () => done(), done));
  countDown();
  expect(ArmyDictModel.dictArmy[first.nType].nFree).toBe(before + first.nNum);
  expect(UserInfoModel.arrTimerEnlist).toEqual([next]);
  expect(PropDictModel.dictProp[28]).toBe(19);

  const general = GeneralArrModel.getCurrentCityGens()[0];
  const { nArmType, nArmsNum } = general;
  const [own, other] = [ArmyDictModel.dictArmy[nArmType].nFree, ArmyDictModel.dictArmy[1].nFree];
  await request('NET_COMM_SOLDIERDISTRIBUTE', ArmyEventType.REFRESH_ARMY_SCENE, { id: general.nId, type: 1, num: 500 });
  expect([general.nArmType, general.nArmsNum, ArmyDictModel.dictArmy[nArmType].nFree, ArmyDictModel.dictArmy[1].nFree]).toEqual([1, 500, own + nArmsNum, other - 500]);
  ask('NET_COMM_SOLDIERDISTRIBUTE', { id: general.nId, type: 1, num: 1e6 });
  await exchange(NetCmd.NET_COMM_NPCFLAG, [UserInfoModel.nId]);
  expect(hints.at(-1)).toBe('分配士兵失败！');
});

test('a guest of the wine bar joins, and is still there after the next login', async () => {
  const { list } = await request('NET_COMM_WINEBARREFRESH', GeneralEventType.NET_COMM_WINEBARREFRESH_REPLAY);
  const guest = list.find(({ nID }) => !GeneralArrModel.arrGenerals.some(({ nType }) => nType === nID))!;
  expect(guest.nTime).toBeGreaterThan(WorldTimer.getTime() / 1000);
  UserInfoModel.objCity.nGold = guest.nMoney;
  const pos = Data_CommandingRoom.instance.getEmptyPos();
  await request('NET_COMM_WINEBAREMPLOY', GeneralEventType.NET_COMM_WINEBAREMPLOY_REPLAY, { wineId: Number(guest.wineId), type: guest.nID, pos });
  const joined = GeneralArrModel.arrGenerals.at(-1)!;
  expect([joined.strName, joined.nPos, joined.nLevel]).toEqual([guest.strName, pos, 1]);

  const { arrayGeneral } = await exchange(NetCmd.NET_COMM_GENERALINFO, [UserInfoModel.nId]);
  expect(arrayGeneral.at(-1)).toMatchObject({ nId: joined.nId, strName: joined.strName, nForce: joined.baseStats[0] });
});

test('a general trains, is hurried on and rises', async () => {
  const general = UserInfoModel.arrTimerGeneral[0];
  const { nLevel, nForce } = general;
  const view = GeneralEventType.REFRESH_GENERAL_VIEW;
  await request('NET_COMM_GENERALSPEEDUP', view, { id: general.nId, prop: 31, num: 1 });
  expect(general.nRestTime).toBe(0);
  const risen = request('NET_COMM_WINEBARREFRESH', view);
  countDown();
  await risen;
  const { nForceAdd, nStarForce } = find(rules.general_condition, 'nID', general.nType)!;
  expect([general.nLevel, Math.round(general.nForce - nForce), general.nState, general.strEndTime]).toEqual([nLevel + 1, nForceAdd + general.nStar * nStarForce, 0, '']);
});

test('the player stands on the leaderboards, and is found there by name', async () => {
  const board = RankEventType.REFRESH_USER_LIST;
  const first = await request('NET_COMM_RANKINGINFO', board, { page: 1 });
  const own = await request('NET_COMM_RANGINGUSERPAGE', board);
  expect([first.pageId, first.arr.length, first.arr[0].nRank, own.pageId]).toEqual([1, 10, 1, first.pageNum]);
  expect(own.arr.find(({ strName }) => strName === UserInfoModel.strNickName)).toMatchObject({ nRank: UserInfoModel.nRanking, nMark: UserInfoModel.nMark });
  expect(await request('NET_COMM_RANKINGQUERY', board, { name: UserInfoModel.strNickName, page: 1 })).toEqual(own);

  const unions = await request('NET_COMM_UNIONRANKINGLIST', UnionEventType.REFRESH_UNION_LIST, { page: 1 });
  expect(unions.arr[0].nMark).toBeGreaterThan(unions.arr[1].nMark);
});

test('what the property lock protects is refused without its password', async () => {
  const [player, city] = [UserInfoModel.nId, UserInfoModel.objCity.nId];
  // Of things that nobody has, so that the right password loses nothing.
  const guarded: Record<string, unknown[]> = {
    CITYDESTROY: [player, city, 0], DISMANTLEBUILDING: [player, city, 0], GENERALDISMANTLE: [player, city, 0], CAMPDISMISS: [player, city, 0],
    HORSE_DROP: [player, 0], EQUIPMENTDROP: [player, 0], EQUIP_SEND: [player, 0, ''], HORSEEQUIP_DROP: [player, 0],
  };
  const refused = async (password: string): Promise<string[]> => {
    const names: string[] = [];
    for (const [name, values] of Object.entries(guarded)) {
      const { nResult, nDBId } = await exchange(NetCmd[`NET_COMM_${name}` as CommandName], [...values, password]);
      if ((nResult ?? nDBId) === -100) names.push(name);
    }
    return names;
  };
  await exchange(NetCmd.NET_COMM_LOCKER_SETPW, [player, 'digest', '', '']);
  expect(await refused('')).toEqual([]);
  await exchange(NetCmd.NET_COMM_LOCKER_SETPROTECT, [player, 'digest', 1, ...Array(14).fill(1)]);
  expect([await refused(''), await refused('digest')]).toEqual([Object.keys(guarded), []]);
  await exchange(NetCmd.NET_COMM_LOCKER_CANCELPROTECT, [player, 'digest']);
});

const state = (city?: number) => GeneralArrModel.arrGenerals.filter(({ nCity }) => nCity === (city ?? nCity))
  .map(({ strName, stats, nArmsMax, nArmsNum }) => [strName, ...stats.map((stat) => Math.round(stat * 100)), nArmsMax, nArmsNum]);

test('a second list of everything changes nothing', async () => {
  const before = state();
  const [player, city] = [UserInfoModel.nId, UserInfoModel.objCity.nId];
  for (const cmd of [188, 620, 365, 532, 211, 670, 673, 719]) await exchange(cmd, [player]);
  for (const cmd of [264, 575, 343, 344, 700]) await exchange(cmd, [player, city]);
  expect(state()).toEqual(before);
});

/** What he owns, with all that it does for him. */
const owned = () => structuredClone({
  money: [UserInfoModel.nMoney, UserInfoModel.nPresent, UserInfoModel.nState], bag: PropDictModel.dictProp, souls: PropDictModel.dictSoul, armies: ArmyDictModel.dictArmy,
  stocks: (['nRice', 'nWood', 'nIron', 'nGold', 'nPopulatSpare', 'nLoyal'] as const).map((kind) => Math.round(UserInfoModel.objCity[kind])), state: state(),
  generals: GeneralArrModel.arrGenerals.map(({ nId, nPos, nState, nExp, nArmType, nHorse, adjutants }) => [nId, nPos, nState, Math.round(nExp), nArmType, nHorse, ...adjutants]),
  gear: [EquipmentDictModel.dictEquipment, EquipmentDictModel.dictHorseEquip].map((pieces) => Object.values(pieces).map((piece) => [piece.nId, piece.nLv, piece.nEnduring, piece.nHoleNum, ...piece.nStoreArr, piece.properties()])),
  horses: HorseArrModel.arrHorses.map(({ nId, nGenId, nLevel, nState, bWater, fPower, fForce, fWit, fCommand, fQuick }) => [nId, nGenId, nLevel, nState, bWater, fPower, fForce, fWit, fCommand, fQuick]),
  skills: Object.keys(SkillDictModel.dictSkill), pets: Object.keys(SkillDictModel.dictPet), uniques: Object.values(SkillDictModel.dictUnique).map((unique) => ({ ...unique })),
  practice: Object.values(PracticeModel.instance.practiceInfoDic).map(({ nGid, nLevel, nStatus, nPropNum, nCuitiNum }) => [nGid, nLevel, nStatus, nPropNum, nCuitiNum]),
  buildings: BuildingArrModel.getInstance().arrBuildings.map(({ nDBId, nLandId, nBuildingType, nLevel, nState }) => [nDBId, nLandId, nBuildingType, nLevel, nState]).sort(([, x], [, y]) => x - y),
  effects: Object.values(UserInfoModel.dictTimerProp).filter(({ nState }) => nState === 1).map(({ nType, nRestTime }) => [nType, nRestTime]).sort(([x], [y]) => x - y),
  recruits: UserInfoModel.arrTimerEnlist.map(({ nNum, nRestTime }) => [nNum, nRestTime]),
});

/** What was asked first is answered first, and may have led to another question. */
async function quiet(): Promise<void> {
  for (let i = 0; i < 2; i++) await exchange(NetCmd.NET_COMM_NPCFLAG, [UserInfoModel.nId]);
}

async function comeBack(): Promise<void> {
  CityDataCache.instance.clearAllDataBeforeResume();
  await exchange(NetCmd.NET_COMM_USERINFO, ['liubei', '0123456789abcdef', 0]);
  await enterGame();
  await quiet();
}

test('whatever he does, his next login shows the same', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const lord = server.accounts.byNickname('刘备')!;
  enrich(lord);
  buildingsOf(lord, citiesOf(lord)[0].id).push({ id: nextId(), land: 40, type: C.BUILDING_CAMP, level: 1, done: 0 });
  await comeBack();
  const city = UserInfoModel.objCity.nId;
  const here = GeneralArrModel.getCurrentCityGens();
  const [main, other, third] = here.filter(({ nPos, nState }) => nPos >= 0 && !nState).map(({ nId }) => nId);
  const resting = here.find(({ nPos, nAdjutantFlag }) => nPos < 0 && !nAdjutantFlag)!.nId;
  const { nId: spare, nType: spareType } = Object.values(EquipmentDictModel.dictEquipment).find(({ nTieGen }) => nTieGen === -1)!;
  const gem = rules.prop.find((stone) => fitsSocket(stone, find(rules.equip, 'nType', spareType)!.nKind, false))!.nType;
  // Others change the generals only at the next login.
  const treasure = rules.prop.find(({ nType, nOutput }) => nType > 8000 && /^(1|6|7|12)_/.test(nOutput))!.nType;
  const horse = HorseArrModel.arrHorses.find(({ nGenId, nState }) => nGenId !== -1 && !nState)!.nId;
  const shed = BuildingArrModel.getInstance().getBuildingByType(C.BUILDING_BAR)!.nDBId;
  const meadow = Array.from({ length: 99 }, (_, i) => city + 4 + i).find(isFree)!;
  const guest = offersOf(lord).present.find(({ nType }) => !find(generalsOf(lord), 'nType', nType))!;
  const deeds: (readonly [name: string, ...values: unknown[]])[] = [
    ['PROPUSE_DELAYTYPE', C.PROP_ZHANSHENZHUFU], ['PROPUSE_DELAYTYPE', C.PROP_ZHANSHENZHINU], ['PROPUSE_DELAYTYPE', C.PROP_MIANZHANPAI], ['PROPUSE_REFIRE'], ['PROPUSE_DELAYTYPE', C.PROP_FENCHENGMIANZHAN],
    ['PROPUSE_RESSPEEDUP', C.PROP_PRODUCT1], ['PROPUSE_DELAYVIP', C.PROP_JINZHOUKA], ['PROPUSE_DELAYVIP', C.PROP_JINNIANKA], ['PROPUSE_DELAYVIP', C.PROP_JINYUEKA], ['PROPUSE_RESPACK', city, C.PROP_HUANGJINBAO],
    ['ADJUTANT_ADORN', city, main, city, resting, 4], ['SOLDIERSUPPLY', city, 0], ['SOLDIERDISSOLVE', city, main], ['ADJUTANT_UNLOAD', city, main, 4],
    ['GENERALUPGRADE', city, other], ['GENERALCANCEL', city, other], ['GENERAL_UPGRADE_STAR', city, main], ['GENERAL_STANDBY', city, third, -9], ['GENERAL_STANDBY_EXCHANGE', city, resting, other],
    ['TRADE_EQUIP_ORDER', city, spare, 0, 90000, '', 0, 0], ['TRADE_EQUIP_CANCEL', city, spare], ['TRADE_RESOURCE_ORDER', city, 4, 9e8, 9, '', 0, 0], ['MARKETBUY', city, 1e7, 0, 0, 1e6, ''], ['MARKETSELL', city, 1e3, 1e3, 0, ''],
    ['SHOPBUYPROP', 8, 3, 1, ''], ['MASTER', 5], ['CONTRIBUTE', city, 3], ['CAMPENLISTRWQUEST', city, 1, 50],
    ['EQUIP_HOLE', spare], ['EQUIP_TAKE_STONE', spare, gem], ['TREASURE_ADD', treasure], ['DOMIN_DRAGON_CONTRIBUTE', 3], ['DISMANTLEBUILDING', city, shed, ''],
    ['PRACTICE_UPGRADE_START', city, other], ['HORSE_UPGRADE', city, horse], ['HORSE_SPEEDUP', horse, C.PROP_XIANCAO, 50], ['HORSE_UPCOMPLETE', horse],
    ['WINEBAREMPLOY', city, guest.nWineId, guest.nType, -8], ['UNIQUE_TIEOFF', city, main, uniqueIds(generalOf(lord, main)!)[0], ''],
    ['CITYMOVE', city, meadow & 4095, meadow >> 12, C.PROP_FEIXINGQI],
  ];
  for (const [name, ...values] of deeds) {
    const { nResult = 1 } = await exchange(NetCmd[`NET_COMM_${name}` as CommandName], [UserInfoModel.nId, ...values]);
    expect(nResult, name).toBe(1);
    await quiet();
    const before = owned();
    await comeBack();
    expect(owned(), name).toEqual(before);
  }
  vi.useRealTimers();
});

test('what ends while the lord is away is done when he is back', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  enrich(lord);
  const city = UserInfoModel.objCity.nId;
  const [he, she] = GeneralArrModel.getCurrentCityGens().filter(({ nPos, nState, strEndTime, nArmsNum }) => nPos >= 0 && !nState && !strEndTime && nArmsNum);
  const [wing] = Object.values(WingEquipDictModel.dictWing);
  const farm = BuildingArrModel.getInstance().getBuildingByType(0)!;
  for (const [name, ...values] of [['GENERALUPGRADE', city, he.nId], ['WING_GOD_EQUIP_UPGRADE', city, wing.nId], ['UPGRADEBUILDING', city, farm.nDBId]] as const) {
    expect(await exchange(NetCmd[`NET_COMM_${name}` as CommandName], [UserInfoModel.nId, ...values]), name).toMatchObject({ nResult: 1 });
  }
  expect(depart(lord, C.CAMPAIGN_TYPE_TRANSPORT, city, CityArrModel.arrCitys[1].data.nId, [she.nId])).toBeTypeOf('object');
  await comeBack();
  const user = UserInfoModel;
  // A horse that lost its rider waits for another one.
  const works = () => Object.entries({
    generals: user.arrTimerGeneral, horses: Object.values(user.dictTimerHorse).filter(({ nState }) => nState), wings: user.dictTimerHorseSpecialEquip, buildings: user.dictTimerCommand, sciences: user.arrTimerScience,
    soldiers: user.arrTimerEnlist, forges: user.dictTimerForge, marches: user.arrTimerEvents, practice: PracticeModel.instance.arrTimerPractice,
  }).flatMap(([name, running]) => (Object.keys(running).length ? [name] : []));
  passTime(60 * 86400);
  await comeBack();
  for (let i = 0; i < 4; i++) {
    countDown();
    await quiet();
  }
  const [trained, camped] = [he, she].map(({ nId }) => GeneralArrModel.getGeneralById(nId)!);
  expect([works(), trained.nLevel, trained.nState, camped.nState]).toEqual([[], he.nLevel + 1, 0, 0]);
});

test('a general fights as strong as every window says', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  const [main] = citiesOf(lord);
  Object.assign(main, { king: 3 });
  hand(seats[0], lord, main.id);
  seats[0].kind = 1;
  // Twelve stand in the formation, and the strongest has learnt to overbear.
  generalsOf(lord).filter(({ nCity }) => nCity === main.id).forEach((general, i) => (general.nPos = i < 12 ? i : 11 - i));
  practiceOf(lord)[1].nLevel = 11;
  await comeBack();
  const shown = GeneralArrModel.arrGenerals.map(({ strName, stats }) => [strName, ...stats.map(Math.round)]);
  expect(shown).toEqual(generalsOf(lord).map((general) => [general.strName, ...Object.values(strengthOf(lord, general)).map(Math.round)]));
});

test('an adjutant adds what the window of his appointment promises, also beside another one, and after the next login', async () => {
  const here = generalsOf(server.accounts.byNickname('刘备')!).filter(({ nCity }) => nCity === UserInfoModel.objCity.nId);
  here.forEach((general, i) => (general.nPos = -1 - i));
  const weakest = here.filter(({ nState }) => !nState).toSorted((a, b) => a.nForce - b.nForce)[0];
  Object.assign(weakest, { nAdjutant: 31, nAwakenLevel: 2 });
  await comeBack();
  for (const addType of [1, 32]) {
    const offers = await request('NET_COMM_ADJUTANT_SELECT_CITY', AdjutantEventType.UPDATE_ADJUTANT_SELECT_ITEM, { id: weakest.nCity });
    const [{ nGenId: assistId, nTypeId, added }] = candidatesFor(GeneralArrModel.getGeneralById(weakest.nId)!, Math.log2(addType) + 1, offers).toSorted((a, b) => b.added - a.added);
    await request('NET_COMM_ADJUTANT_ADORN', AdjutantEventType.REFRESH_ADJUTANT, { tieGen: weakest.nId, assistCity: weakest.nCity, assistId, addType });
    const given = (): number => AdjutantDictModel.dictAdjutant[nTypeId].added;
    expect(given()).toBe(added);
    await comeBack();
    expect(given()).toBe(added);
  }
});

test('the player looks at his other city and finds the first one as he left it', async () => {
  const [home, other] = CityArrModel.arrCitys.map(({ data }) => data.nId);
  // What the generals of the other city have practised is known only when he has been there: theirs may change.
  const shown = () => structuredClone([
    state(home), ArmyDictModel.dictArmy, Object.keys(SkillDictModel.dictSkill), UserInfoModel.arrTimerEnlist.map(({ nNum }) => nNum), UserInfoModel.arrTimerScience.length,
    Object.keys(UserInfoModel.dictTimerForge), [UserInfoModel.objCity].map(({ strName, nMaxRice, nRice, nBuiltUp, nResearchUp }) => [strName, nMaxRice, nRice, nBuiltUp, nResearchUp]),
  ]);
  const enter = (id: number) => new Promise<void>((done) => {
    GEventDispatcher.instance.addEventListener(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE, () => done(), done);
    switchCity(id);
  });
  const before = shown();
  await enter(other);
  expect([UserInfoModel.objCity.strName, UserInfoModel.arrTimerEnlist]).toEqual(['新野', []]);
  await enter(home);
  expect(shown()).toEqual(before);
  expect(complaints()).toEqual([]);
});
