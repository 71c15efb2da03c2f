/*
 * Drives the client's own models and network layer against a real server in the same process, and
 * checks that page and server hold the same state. The set-up registers one lord, connects and
 * enters the game; the tests then run in order on that lord, that connection and one halted clock,
 * and each starts from what the earlier ones left. Some tests change the server's records directly
 * and log in again, so that the page learns of it. Waiting is done in three ways: for a reply by
 * its number, for an announced event, or until no question is open. The last test plays random
 * deeds and compares the page before and after a fresh login.
 */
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
import { LordsArrModel } from '../src/models/LordsArrModel';
import { KING_CITY } from '../src/models/MarvelModel';
import { buildSeconds } from '../src/models/needs';
import { PracticeModel } from '../src/models/PracticeModel';
import { PrincessModel } from '../src/models/PrincessModel';
import { PropDictModel } from '../src/models/PropDictModel';
import { ScinceDictModel } from '../src/models/ScinceDictModel';
import { SkillDictModel } from '../src/models/SkillDictModel';
import { UserInfoModel } from '../src/models/UserInfoModel';
import { VeinDictModel } from '../src/models/VeinDictModel';
import { wakeUp } from '../src/models/wakeUp';
import { WingEquipDictModel } from '../src/models/WingEquipDictModel';
import { ArmyEventType } from '../src/modules/army/ArmyEventType';
import { CityDataCache } from '../src/modules/city/CityDataCache';
import { switchCity } from '../src/modules/city/switchCity';
import { FightDirector } from '../src/modules/fight/FightDirector';
import { GeneralEventType } from '../src/modules/general/GeneralEventType';
import { KingCityModel } from '../src/modules/kingcity/KingCityModel';
import { stepOf } from '../src/modules/kingcity/miracles';
import { RankEventType } from '../src/modules/rank/RankEventType';
import { farm } from '../src/modules/tuntian/TunTianProxy';
import { UnionEventType } from '../src/modules/union/UnionEventType';
import { WelcomeEventType } from '../src/modules/welcome/WelcomeEventType';
import { WelcomeWinType } from '../src/modules/welcome/WelcomeWinType';
import { ChatServer } from '../src/net/ChatServer';
import type { CommandName, RequestName, Values } from '../src/net/messages';
import { NetCmd } from '../src/net/NetCmd';
import { Server } from '../src/net/Server';
import { Logger } from '../src/platform/Logger';
import { resources } from '../src/platform/resources';
import { cellId } from '../src/rules/cells';
import { ConstantGlobal as C } from '../src/rules/ConstantGlobal';
import { LangPack2 } from '../src/rules/LangPack2';
import { Resource } from '../src/rules/Resource';
import { MessageBatch } from '../src/session/MessageBatch';
import { NetPreloadView } from '../src/session/NetPreloadView';
import { Alert } from '../src/ui/alerts/Alert';
import { documents } from '../tools/archive';
import { gatherTexts } from '../tools/lang';
import { loadMessages, schemaFiles } from '../tools/messages';
import { ORDERS } from './game';
import { moveSoldiers } from './lords/camps';
import { enrich } from './lords/economy';
import { piecesOf } from './lords/equipment';
import { find, generalsOf, left, nextId, trainingOf } from './lords/estate';
import { harnessOf } from './lords/harness';
import { BREAK, LIGHTNING, practiceOf } from './lords/practice';
import { addSoul } from './lords/souls';
import { strengthOf } from './lords/strength';
import { buildingsOf, sciencesOf } from './lords/works';
import { startServer } from './main';
import adjutant from './modules/adjutant';
import { deedsOf } from './testing/deeds';
import { inTime } from './testing/inTime';
import { Visitor } from './testing/visitor';
import { comeOut } from './war/aftermath';
import { depart } from './war/marches';
import { hand, seats } from './war/realm';
import { anyOf, below } from './world/chance';
import { citiesOf } from './world/cities';
import { now, passTime, until } from './world/clock';
import { allPlaces } from './world/map';

/** The clocks of page and server stand still, but where the test lets them go on: so the story is the same on any machine. */
vi.hoisted(() => vi.useFakeTimers({
  toFake: ['Date', 'performance', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'], now: 60_000 * Math.floor(Date.now() / 60_000),
}));

// Node has none of these browser globals as the client expects them, so they are put in place by
// hand. Imports are evaluated before these lines, so only code that runs later finds them here.
vi.stubGlobal('WebSocket', WebSocket);
vi.stubGlobal('window', {});
vi.stubGlobal('UIEvent', class {});
/**
 * Silenced, but still recorded: `complaints` reads these calls. Nothing in these tests clears
 * them, so an error in one test also shows up in a later one that expects none.
 */
const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});
vi.spyOn(console, 'info').mockImplementation(() => {});
const warnings = vi.spyOn(Logger, 'warn').mockReturnValue();
vi.spyOn(ChatServer.instance, 'connect').mockReturnValue();
// The getter itself is replaced, and the object has nothing but `show` and `hide`. Code that calls
// another method of this view during the tests would throw.
vi.spyOn(NetPreloadView, 'instance', 'get').mockReturnValue({ show() {}, hide() {} } as NetPreloadView);
vi.spyOn(WndUtils, 'closeAllWindow').mockReturnValue();
vi.spyOn(WndUtils, 'closeByEvent').mockReturnValue();
vi.spyOn(Alert, 'showMsg').mockReturnValue();
// Each question is answered with yes at once, so whatever waits behind a confirmation goes ahead
// without a click.
vi.spyOn(Alert, 'confirm').mockImplementation((_question, deed) => deed());
vi.spyOn(FightDirector.prototype, 'playReport').mockReturnValue();
/**
 * Kept in a variable because the first test looks at the last window that was opened.
 */
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();

/**
 * Tests reach through this into the server's own accounts. Such changes pass no message, so the
 * page knows nothing of them until it asks again.
 */
let server: Awaited<ReturnType<typeof startServer>>;
let port: number;
let hints: string[];

/** Sends a request and waits until its reply has been taken in. */
const exchange = (cmd: number, values: unknown[]): Promise<any> => inTime(`message ${cmd}`, new Promise((done) => {
  // Replies are told apart by their command number alone: the first one with this number ends the
  // wait, whoever asked for it. The listener takes itself off first, so that a later reply of the
  // same kind doesn't reach it.
  const listener = (reply: unknown): void => {
    Server.instance.removeCmdListener(cmd, listener);
    done(reply);
  };
  // Listening begins before sending, so that no reply can slip by unheard.
  Server.instance.addCmdListener(cmd, listener, null);
  Server.instance.send(cmd, values, true);
}));

const enterGame = (): Promise<void> => inTime('the way into the game', new Promise((done) => {
  session.current = { finishEntering: done, startGame() {} } as unknown as typeof session.current;
  Server.instance.batch(MessageBatch.instance.initBatch, () => {});
}));

beforeAll(async () => {
  // The client looks up its documents by name, so they are stored before the server is started and
  // the first message goes out.
  for (const [name, document] of Object.entries(documents())) Resource.saveRes(name, document);
  LangPack2.config(gatherTexts().Language);
  const schemas = schemaFiles(await loadMessages());
  // Each name is answered from the schemas that were just built; one that is not among them gives
  // undefined.
  vi.spyOn(resources, 'get').mockImplementation(<T>(name: string) => schemas[name as keyof typeof schemas] as T);
  // The variable is read at each call, so a text lands in the list of the running test even though
  // `beforeEach` puts a new list there.
  GlobalMessage.getInstance().display = (text) => hints.push(text);

  server = await startServer(0);
  const account = 'username=liubei&passwd=0123456789abcdef';
  await fetch(`${server.address}/entry/reg?${account}`);
  await fetch(`${server.address}/role/create?${account}&nickname=${encodeURIComponent('刘备')}&cityname=${encodeURIComponent('徐州')}&pic=3&sex=0&state=1&gtype=211`);
  server.accounts.byNickname('刘备')!.logins = 9;
  // The page's socket has a port of its own, told in the configuration that the server hands out.
  // It is kept because the second device of later tests connects to it too.
  port = (await (await fetch(`${server.address}/resource/game.json`)).json()).serverConfig.socketPort;

  AllMediator.registerAllMediator();
  Server.instance.connect('127.0.0.1', port);
  // The login has to be answered before the first batch is sent, since that batch asks for the
  // state of the lord who has logged in.
  await exchange(NetCmd.NET_COMM_USERINFO, ['liubei', '0123456789abcdef', 0]);
  await enterGame();
  // Not everything is waited for; but what was asked first is answered first.
  await exchange(NetCmd.NET_COMM_NPCFLAG, [UserInfoModel.nId]);
});
// With an empty list at the start, `hints.at(-1)` can only be a text of the running test. `void`
// keeps the hook from returning the array.
beforeEach(() => void (hints = []));
afterAll(() => server.close());

/** Asks for something, and waits until its answer is announced. */
const request = <N extends RequestName, R extends EventName>(name: N, answer: R, ...values: Values<N>): Promise<Given<R>[0]> => inTime(name, new Promise((done) => {
  // This waits for an event rather than for a reply, and the first announcement of `answer` ends
  // it, even if something other than this request caused it. One test below makes use of that.
  const listener = (result: unknown): void => {
    GEventDispatcher.instance.removeEventListener(answer, listener as never, listener);
    done(result as Given<R>[0]);
  };
  GEventDispatcher.instance.addEventListener(answer, listener as never, listener);
  ask(name, ...values);
}));

/**
 * Both kinds in one list, with their arguments, so that a failing comparison prints the complaints
 * themselves.
 */
const complaints = () => [...errors.mock.calls, ...warnings.mock.calls];

test('the whole state of the player comes in on the way into the game', () => {
  expect(complaints()).toEqual([]);
  // Only the event and the window's type are compared; further arguments of the call are cut off.
  expect(opened.mock.calls.at(-1)?.slice(0, 2)).toEqual([WelcomeEventType.OPEN_WELCOME, WelcomeWinType.Welcome_Wnd]);

  const [main, second] = CityArrModel.arrCitys;
  // The third value asks for the very same object, not an equal one: the current city and its
  // entry in the list must share their data, or a change to one would be missing in the other.
  expect([main.name, second.name, UserInfoModel.objCity === main.data, main.data.nMaxRice]).toEqual(['徐州', '新野', true, 100000]);
  const sizes = {
    generals: GeneralArrModel.arrGenerals, horses: HorseArrModel.arrHorses, equipment: EquipmentDictModel.dictEquipment, horseGear: EquipmentDictModel.dictHorseEquip,
    wings: WingEquipDictModel.dictWing, skills: SkillDictModel.dictSkill, pets: SkillDictModel.dictPet, uniques: SkillDictModel.dictUnique, veins: VeinDictModel.dictVein,
    practice: PracticeModel.instance.practiceInfoDic, princesses: PrincessModel.instance.princessInfoArr, souls: PropDictModel.dictSoul, bookmarks: CollectionArrModel.arrCollection,
    treasures: PropDictModel.arrTreasure.filter(({ bTreasure }) => bTreasure), recruits: UserInfoModel.arrTimerEnlist, forges: UserInfoModel.dictTimerForge,
    research: UserInfoModel.arrTimerScience, training: UserInfoModel.arrTimerGeneral, effects: UserInfoModel.dictTimerProp,
  };
  // `Object.keys` counts arrays and dictionaries alike. Collecting names instead of numbers makes
  // a failure say which kinds came in empty.
  const empty = Object.entries(sizes).filter(([, owned]) => !Object.keys(owned).length).map(([name]) => name);
  expect(empty).toEqual([]);

  // Zhao Yun has all that can strengthen a general, Zhuge Jin advises him.
  const general = (type: number) => GeneralArrModel.arrGenerals.find(({ nType }) => nType === type)!;
  const [hero, adviser] = [general(34), general(76)];
  expect([hero.nEquipWeapon, hero.nHorse, hero.nWing].every((id) => id > 0)).toBe(true);
  // The appointment is recorded in four places that have to agree: the hero's list holds the
  // adviser's type, the adviser holds the hero's id and a flag, and the dictionary finds the hero
  // under the adviser's type.
  expect([hero.adjutants[1], adviser.nGenId, adviser.nAdjutantFlag, AdjutantDictModel.dictAdjutant[76].genId]).toEqual([76, hero.nId, 1, hero.nId]);
  // Worn-out pieces, those with no endurance left, are left out of the sum.
  const gear = Object.values(EquipmentDictModel.dictEquipment).filter(({ nTieGen, nEnduring }) => nTieGen === hero.nId && nEnduring > 0);
  const { nForce, nForceAdd } = find(rules.general_condition, 'nID', 34)!;
  // The right side is only a lower bound: base force, 41 times the growth, and the gear. It has to
  // be exceeded, because horse, wing and the rest must add something on top.
  expect(hero.nForce).toBeGreaterThan(nForce + 41 * nForceAdd + gear.reduce((sum, piece) => sum + piece.nForce, 0));

  // Whom somebody leads is not free.
  const led = GeneralArrModel.getCurrentCityGens().filter(({ nArmType }) => nArmType === 5).reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
  // Led soldiers count in the total but not among the free. If the generals here led 100 of this
  // kind, the total would be 500 and the free ones still 400.
  expect(ArmyDictModel.dictArmy[5]).toMatchObject({ nNumber: 400 + led, nFree: 400 });
});

test('soldiers are recruited, speeded up and led', async () => {
  // Exactly two recruitments are expected here: once the first is finished, the list is compared
  // with the second alone.
  const [first, next] = UserInfoModel.arrTimerEnlist;
  const before = ArmyDictModel.dictArmy[first.nType].nFree;
  await request('NET_COMM_CAMPSPEEDUP', ArmyEventType.NET_COMM_CAMPSPEEDUP_REPLAY, { nArmId: first.nDBId, nPropId: 28, nNum: 1 });
  // The count finds the time used up and asks the server for the end of the work. The listener is
  // added just after it, in the same turn, so the answer from the socket can't come before it.
  countDown();
  await new Promise<void>((done) => GEventDispatcher.instance.addEventListener(ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REPLAY, () => done(), done));
  countDown();
  expect(ArmyDictModel.dictArmy[first.nType].nFree).toBe(before + first.nNum);
  expect(UserInfoModel.arrTimerEnlist).toEqual([next]);
  // One piece was used out of twenty.
  expect(PropDictModel.dictProp[28]).toBe(19);

  const general = GeneralArrModel.getCurrentCityGens()[0];
  const { nArmType, nArmsNum } = general;
  // Read before the order goes out, because the dictionary will show the new numbers afterwards.
  // The sum below holds only if the general leads another kind than 1 at first.
  const [own, other] = [ArmyDictModel.dictArmy[nArmType].nFree, ArmyDictModel.dictArmy[1].nFree];
  await request('NET_COMM_SOLDIERDISTRIBUTE', ArmyEventType.REFRESH_ARMY_SCENE, { id: general.nId, type: 1, num: 500 });
  // A change of kind sends the former soldiers back. If he led 300 of kind 5, the free ones of
  // kind 5 rise by 300, while those of kind 1 fall by 500.
  expect([general.nArmType, general.nArmsNum, ArmyDictModel.dictArmy[nArmType].nFree, ArmyDictModel.dictArmy[1].nFree]).toEqual([1, 500, own + nArmsNum, other - 500]);
  ask('NET_COMM_SOLDIERDISTRIBUTE', { id: general.nId, type: 1, num: 1e6 });
  // The refused order is not waited for by itself. Requests are answered in turn, so once this
  // later one has its reply, the refusal has been shown.
  await exchange(NetCmd.NET_COMM_NPCFLAG, [UserInfoModel.nId]);
  expect(hints.at(-1)).toBe('分配士兵失败！');
});

test('a guest of the wine bar joins, and is still there after the next login', async () => {
  const { list } = await request('NET_COMM_WINEBARREFRESH', GeneralEventType.NET_COMM_WINEBARREFRESH_REPLAY);
  // Somebody whose type already serves the lord is passed over, so that the new general can be
  // told from those he has.
  const guest = list.find(({ nID }) => !GeneralArrModel.arrGenerals.some(({ nType }) => nType === nID))!;
  // The guest's time is in seconds and the timer's in milliseconds, hence the division.
  expect(guest.nTime).toBeGreaterThan(WorldTimer.getTime() / 1000);
  // This sets the page's figure only, to exactly the price; the server goes by its own account of
  // the gold.
  UserInfoModel.objCity.nGold = guest.nMoney;
  const pos = Data_CommandingRoom.instance.getEmptyPos();
  await request('NET_COMM_WINEBAREMPLOY', GeneralEventType.NET_COMM_WINEBAREMPLOY_REPLAY, { wineId: Number(guest.wineId), type: guest.nID, pos });
  const joined = GeneralArrModel.arrGenerals.at(-1)!;
  expect([joined.strName, joined.nPos, joined.nLevel]).toEqual([guest.strName, pos, 1]);

  const { arrayGeneral } = await exchange(NetCmd.NET_COMM_GENERALINFO, [UserInfoModel.nId]);
  // The message carries the bare value, so it is compared with the base and not with the strength
  // that includes additions.
  expect(arrayGeneral.at(-1)).toMatchObject({ nId: joined.nId, strName: joined.strName, nForce: joined.baseStats[0] });
});

test('a general trains, is hurried on and rises', async () => {
  const general = UserInfoModel.arrTimerGeneral[0];
  // The values are copied out because the general is changed in place when he rises; read
  // afterwards, they would already be the new ones.
  const { nLevel, nForce } = general;
  const view = GeneralEventType.REFRESH_GENERAL_VIEW;
  await request('NET_COMM_GENERALSPEEDUP', view, { id: general.nId, prop: 31, num: 1 });
  expect(general.nRestTime).toBe(0);
  // The wait is for the refreshed view that his rise brings; the refresh of the wine bar is merely
  // the request that `request` has to send. It must be set up before the count, which sets the end
  // of the training going.
  const risen = request('NET_COMM_WINEBARREFRESH', view);
  countDown();
  await risen;
  const { nForceAdd, nStarForce } = find(rules.general_condition, 'nID', general.nType)!;
  // One level adds the growth of his type and a share for each star: with a growth of 2, three
  // stars and 1 for each star, force would rise by 5. State and end time must be cleared as well.
  expect([general.nLevel, Math.round(general.nForce - nForce), general.nState, general.strEndTime]).toEqual([nLevel + 1, nForceAdd + general.nStar * nStarForce, 0, '']);
});

test('the player stands on the leaderboards, and is found there by name', async () => {
  const board = RankEventType.REFRESH_USER_LIST;
  const first = await request('NET_COMM_RANKINGINFO', board, { page: 1 });
  const own = await request('NET_COMM_RANGINGUSERPAGE', board);
  // The lord's own page has the number of the last page, so he stands at the end of the board
  // here.
  expect([first.pageId, first.arr.length, first.arr[0].nRank, own.pageId]).toEqual([1, 10, 1, first.pageNum]);
  expect(own.arr.find(({ strName }) => strName === UserInfoModel.strNickName)).toMatchObject({ nRank: UserInfoModel.nRanking, nMark: UserInfoModel.nMark });
  // A search by his name has to give the same page as the question for his own, whole and not just
  // his row.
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
  // Gives the names of the requests that were turned down for the password. They go out one after
  // another, so the names keep the order of `guarded` and can be compared with its keys.
  const refused = async (password: string): Promise<string[]> => {
    const names: string[] = [];
    for (const [name, values] of Object.entries(guarded)) {
      const { nResult, nDBId } = await exchange(NetCmd[`NET_COMM_${name}` as CommandName], [...values, password]);
      // Some replies have `nResult` and others only `nDBId`. The second is looked at only where
      // the first is absent, so a result of 0 still counts as the result.
      if ((nResult ?? nDBId) === -100) names.push(name);
    }
    return names;
  };
  await exchange(NetCmd.NET_COMM_LOCKER_SETPW, [player, 'digest', '', '']);
  // A password alone protects nothing yet; only the next call switches the protection on.
  expect(await refused('')).toEqual([]);
  await exchange(NetCmd.NET_COMM_LOCKER_SETPROTECT, [player, 'digest', 1, ...Array(14).fill(1)]);
  expect([await refused(''), await refused('digest')]).toEqual([Object.keys(guarded), []]);
  // Later tests share this lord and send such requests without a password, so the protection has
  // to go again.
  await exchange(NetCmd.NET_COMM_LOCKER_CANCELPROTECT, [player, 'digest']);
});

/**
 * Without a city each general is compared with his own, so all are taken. Three decimals are
 * enough to tell a real change from the tiny differences that adding fractions in another order
 * makes.
 */
const state = (city?: number) => GeneralArrModel.arrGenerals.filter(({ nCity }) => nCity === (city ?? nCity))
  .map(({ strName, stats, nArmsMax, nArmsNum }) => [strName, ...stats.map((stat) => Number(stat.toFixed(3))), nArmsMax, nArmsNum]);

test('a second list of everything changes nothing', async () => {
  const before = state();
  const [player, city] = [UserInfoModel.nId, UserInfoModel.objCity.nId];
  // A list that comes a second time has to replace what the first one brought. If its bonuses were
  // added once more, the strengths would differ from those taken before.
  for (const cmd of [188, 620, 365, 532, 211, 670, 673, 719]) await exchange(cmd, [player]);
  for (const cmd of [264, 575, 343, 344, 700]) await exchange(cmd, [player, city]);
  expect(state()).toEqual(before);
});

/** Waits for the answers to all that was asked; they may have led to other questions. Some get none. */
async function quiet(): Promise<void> {
  // One round is always made, and more follow while questions are open, up to nine in all. The
  // limit is needed because a question that gets no answer would otherwise keep this going for
  // ever.
  for (let i = 0; !i || (Server.instance.isAsked && i < 9); i++) await exchange(NetCmd.NET_COMM_NPCFLAG, [UserInfoModel.nId]);
}

const enter = (city: number) => new Promise<void>((done) => {
  // The listener stands before the switch begins. It isn't taken off here, which does no harm: a
  // fulfilled promise ignores further calls.
  GEventDispatcher.instance.addEventListener(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE, () => done(), done);
  switchCity(city);
});

/** He logs in again, and goes to the city in which he was. */
async function comeBack(): Promise<void> {
  // The city is noted before the data are cleared, since the login may lead to another one.
  const { nId } = UserInfoModel.objCity;
  CityDataCache.instance.clearAllDataBeforeResume();
  await exchange(NetCmd.NET_COMM_USERINFO, ['liubei', '0123456789abcdef', 0]);
  await enterGame();
  // As the map does.
  ask('NET_COMM_LORDS_CITY_INFO');
  await quiet();
  // He is often back in the right city already, and then there is nothing to switch.
  if (UserInfoModel.objCity.nId === nId) return;
  await enter(nId);
  await quiet();
}

test('a building takes as long as its window says, though nobody has studied architecture', async () => {
  // The record is changed on the server, so the page must log in again before it reckons with the
  // new level.
  find(sciencesOf(server.accounts.byNickname('刘备')!), 'nType', C.SCIENCE_BUILD)!.nLevel = 0;
  await comeBack();
  const { nDBId, nLevel } = BuildingArrModel.getInstance().getBuildingByType(C.BUILDING_HOUSE)!;
  // The page's own reckoning, without asking the server; the next line holds the server's delay
  // against it.
  const told = buildSeconds(C.BUILDING_HOUSE, nLevel);
  expect(await exchange(NetCmd.NET_COMM_UPGRADEBUILDING, [UserInfoModel.nId, UserInfoModel.objCity.nId, nDBId])).toMatchObject({ nResult: 1, nDelay: told });
});

test('what ends while the lord is away is done when he is back', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  enrich(lord);
  const city = UserInfoModel.objCity.nId;
  // Two who can be sent off: in the formation, without a task or a running training, and with
  // soldiers.
  const [he, she] = GeneralArrModel.getCurrentCityGens().filter(({ nPos, nState, strEndTime, nArmsNum }) => nPos >= 0 && !nState && !strEndTime && nArmsNum);
  const [wing] = Object.values(WingEquipDictModel.dictWing);
  // Within this test the name hides the imported function `farm`.
  const farm = BuildingArrModel.getInstance().getBuildingByType(0)!;
  for (const [name, ...values] of [['GENERALUPGRADE', city, he.nId], ['WING_GOD_EQUIP_UPGRADE', city, wing.nId], ['UPGRADEBUILDING', city, farm.nDBId]] as const) {
    expect(await exchange(NetCmd[`NET_COMM_${name}` as CommandName], [UserInfoModel.nId, ...values]), name).toMatchObject({ nResult: 1 });
  }
  // The march is started on the server itself, past the page. Success gives an object; an answer
  // of another type fails the test.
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
  // Each round lets the page ask for the ends that are due and waits for the answers, so that what
  // these bring can be seen to in the next round.
  for (let i = 0; i < 4; i++) {
    countDown();
    await quiet();
  }
  const [trained, camped] = [he, she].map(({ nId }) => GeneralArrModel.getGeneralById(nId)!);
  // `he` is still the object from before the logins, so its level is the old one and the trained
  // general must be exactly one above it.
  expect([works(), trained.nLevel, trained.nState, camped.nState]).toEqual([[], he.nLevel + 1, 0, 0]);
});

test('what a general learns in battles shortens his training, and the training itself only once', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  const general = generalsOf(lord).find(({ nCity, nArmsNum, nState }) => nCity === UserInfoModel.objCity.nId && nArmsNum && !nState)!;
  // A full training that begins now is written straight into the server's record.
  general.trained = now() + trainingOf(general);
  await comeBack();
  const shown = GeneralArrModel.getGeneralById(general.nId)!;
  const fight = async (): Promise<void> => {
    await quiet();
    // The battle's outcome is settled on the server without a fight: he comes out with all his
    // soldiers. The page learns what he gained only by the question that follows.
    comeOut(lord, [general], new Map([[general.nId, general.nArmsNum]]), []);
    ask('NET_COMM_WARROBRESULT', { city: general.nCity, arr: [general.nId] });
    await quiet();
  };
  for (let battle = 1; battle < 4; battle++) {
    passTime(600);
    // `passTime` moves the server's clock but doesn't count down on the page, so the same 600
    // seconds are taken off there one by one.
    for (let i = 0; i < 600; i++) shown.reduceTime();
    await fight();
    // Page and server may drift a little through rounding. Three battles in a row are compared, so
    // that a gain taken off twice would show.
    expect(Math.abs(shown.nRestTime - left(general.trained)), `battle ${battle}`).toBeLessThan(3);
  }
  // What goes beyond the next level stays his.
  ask('NET_COMM_GENERAL_EXPBALL', { genId: general.nId, propType: C.PROP_JINGYANSHENDAN, propNum: 1 });
  await fight();
  // `general` is the server's record and `shown` the page's: the surplus experience stays on one
  // while the other has no time left to wait.
  expect([general.nExp > 1e6, shown.nRestTime <= 0]).toEqual([true, true]);
});

test('a general fights as strong as every window says', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  const [main] = citiesOf(lord);
  Object.assign(main, { king: 3 });
  hand(seats[0], lord, main.id);
  seats[0].kind = 1;
  // One whose meridians are open serves from the other city.
  const [adviser, chief] = generalsOf(lord).filter(({ nCity, nLevel, nState, nAdjutant, nHasAdjutant }) => nCity === main.id && nLevel > 30 && !nState && nAdjutant & 4 && !nHasAdjutant);
  Object.assign(adviser, { nCity: citiesOf(lord)[1].id, nPos: -9 });
  // The handler is called directly, without a message, and its answer shows that the appointment
  // was accepted.
  expect(adjutant.NET_COMM_ADJUTANT_ADORN(lord, { city: main.id, tieGen: chief.nId, assistCity: adviser.nCity, assistId: adviser.nId, addType: 4 })).toMatchObject({ genId: chief.nId });
  // Twelve stand in the formation, and the strongest has learnt to overbear.
  generalsOf(lord).filter(({ nCity }) => nCity === main.id).forEach((general, i) => (general.nPos = i < 12 ? i : 11 - i));
  practiceOf(lord)[1].nLevel = 11;
  await comeBack();
  const shown = GeneralArrModel.arrGenerals.map(({ strName, stats }) => [strName, ...stats.map(Math.round)]);
  // Both lists are compared by position: the generals must come in the same order, and the values
  // of `strengthOf` must have the same order as the page's `stats`.
  expect(shown).toEqual(generalsOf(lord).map((general) => [general.strName, ...Object.values(strengthOf(lord, general)).map(Math.round)]));
});

test('an adjutant adds what the window of his appointment promises, also beside another one, and after the next login', async () => {
  const here = generalsOf(server.accounts.byNickname('刘备')!).filter(({ nCity }) => nCity === UserInfoModel.objCity.nId);
  // The places become -1, -2, -3 and so on, so nobody stands in the formation and all can be
  // considered.
  here.forEach((general, i) => (general.nPos = -1 - i));
  const weakest = here.filter(({ nState }) => !nState).toSorted((a, b) => a.nForce - b.nForce)[0];
  Object.assign(weakest, { nAdjutant: 31, nAwakenLevel: 4 });
  await comeBack();
  // Kind 2 comes last, when the others are already filled, and so is checked beside them.
  for (const addType of [1, 32, 64, 2]) {
    const offers = await request('NET_COMM_ADJUTANT_SELECT_CITY', AdjutantEventType.UPDATE_ADJUTANT_SELECT_ITEM, { id: weakest.nCity });
    // The kind is a power of two, and the window counts places from one: 1 gives 1, 2 gives 2, 32
    // gives 6 and 64 gives 7. The candidate who promises most is taken.
    const [{ nGenId: assistId, nTypeId, added }] = candidatesFor(GeneralArrModel.getGeneralById(weakest.nId)!, Math.log2(addType) + 1, offers).toSorted((a, b) => b.added - a.added);
    await request('NET_COMM_ADJUTANT_ADORN', AdjutantEventType.REFRESH_ADJUTANT, { tieGen: weakest.nId, assistCity: weakest.nCity, assistId, addType });
    // Looked up anew at each call, because the login in between brings the dictionary in again.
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
  const before = shown();
  await enter(other);
  expect([UserInfoModel.objCity.strName, UserInfoModel.arrTimerEnlist]).toEqual(['新野', []]);
  // While a city comes in, he chooses another one.
  switchCity(other);
  await enter(home);
  expect(shown()).toEqual(before);
  expect(complaints()).toEqual([]);
});

test('a grade of the king city takes the gold that its window asks for, of the city in which he stands', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  enrich(lord);
  const [home, other] = CityArrModel.arrCitys.map(({ data }) => data.nId);
  await enter(other);
  // The price is that of the next grade, and the gold is copied out before the order, both as the
  // page knows them.
  const [{ nGold: before }, price] = [UserInfoModel.objCity, stepOf(KING_CITY, KingCityModel.instance.getKingCitKind() + 1)!.nGold];
  ask('NET_COMM_KINGCITY_UPGRADE');
  await quiet();
  // Thousands are compared because the city goes on earning: if 50000 were paid and 120 came in,
  // 49.88 would round to 50. The price itself isn't rounded, so it has to be a whole number of
  // thousands.
  expect([price > 0, Math.round((before - UserInfoModel.objCity.nGold) / 1000)]).toEqual([true, price / 1000]);
  // The following tests expect to begin in the first city.
  await enter(home);
});

test('a general who goes to farm a land that somebody else holds is home again after the fight', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  enrich(lord);
  await comeBack();
  const { x, y } = allPlaces().find(({ army }) => army)!;
  // He must be free, serve nobody as adjutant, and lead soldiers.
  const { nId } = GeneralArrModel.getCurrentCityGens().find(({ nState, nGenId, nArmsNum }) => !nState && nGenId <= 0 && nArmsNum > 0)!;
  const isAway = (): boolean => GeneralArrModel.getGeneralById(nId)!.nState === C.GEN_STATE_CAMPAIGN;
  // The map has shown it free.
  farm(cellId(x, y), [nId], C.CAMPAIGN_TYPE_TUNTIAN);
  await quiet();
  expect(isAway()).toBe(true);
  for (let i = 0; i < 12; i++) {
    // Only marches still on their way are hurried; those whose time is up are left to the count
    // below. Once no march is left, a round asks for none.
    for (const { nDBId: id, nCountState } of UserInfoModel.arrTimerEvents) if (!nCountState) ask('NET_COMM_WAR_ARRIVENOW', { id });
    await quiet();
    countDown();
    await quiet();
  }
  expect([isAway(), UserInfoModel.arrTimerEvents]).toEqual([false, []]);
});

test('a page that has slept knows how long a work still takes that was begun on another one meanwhile', async () => {
  const other = await Visitor.enter(port, 'liubei', '0123456789abcdef');
  const { nDBId } = BuildingArrModel.getInstance().arrBuildings.find(({ nBuildingType, nState }) => nBuildingType === C.BUILDING_HOUSE && !nState)!;
  const told: Uint8Array[] = [];
  // The page is put to sleep by catching its messages unread. `slice` copies the bytes, so a
  // message stays as it was even if its buffer is used again.
  const sleep = vi.spyOn(Server.instance, 'dataHandler').mockImplementation((message) => void told.push(message.slice()));
  const { nDelay } = await other.ask('NET_COMM_UPGRADEBUILDING', { city: UserInfoModel.objCity.nId, nDBId });
  // Two seconds are left. With a delay of 300, for instance, 298 pass while the page sleeps.
  passTime(nDelay - 2);
  await other.ask('NET_COMM_CITYINFO', {});
  sleep.mockRestore();
  for (const message of told) Server.instance.dataHandler(message);
  const left = (): number => BuildingArrModel.getInstance().getBuildingById(nDBId)!.nRestTime;
  // The late message still tells the whole delay, so the page is wrong until `wakeUp` makes it ask
  // again.
  expect(left()).toBe(nDelay);
  wakeUp();
  await quiet();
  expect(left()).toBe(2);
  // An item that he uses there can't be used here any more.
  const signs = PropDictModel.dictProp[C.PROP_TIANJI];
  await other.ask('NET_COMM_SKILLHOUSE_PROPREFRESH', { city: UserInfoModel.objCity.nId });
  await quiet();
  expect(PropDictModel.dictProp[C.PROP_TIANJI]).toBe(signs - 1);
  other.socket.close();
});

/** What he owns, with all that it does for him. */
const owned = () => {
  const user = UserInfoModel;
  const { objCity: city } = user;
  const forges = Object.values(user.dictTimerForge).flat().filter(({ nState }) => nState);
  // A general whom the page doesn't know gives undefined here and so counts as being elsewhere.
  const isHere = (general: number): boolean => GeneralArrModel.getGeneralById(general)?.nCity === city.nId;
  // Copied deeply, because the login that follows changes or replaces the models from which it is
  // taken.
  return structuredClone({
    money: [user.nMoney, user.nPresent, user.nState, user.nFieldMark], bag: PropDictModel.dictProp, souls: PropDictModel.dictSoul, armies: ArmyDictModel.dictArmy,
    cities: CityArrModel.arrCitys.map(({ id, name, data }) => [id, name, data.nKind]), lands: LordsArrModel.instance.cityArr.map(({ nXpos, nYpos }) => [nXpos, nYpos]), orders: [city.nNpcCampaignTeam, city.nNpcCampaignAll], teams: [city.nCampaignTeam, city.nTransportTeam, city.nSoldierTransTeam].map((free) => Math.max(free, 0)),
    stocks: (['nRice', 'nWood', 'nIron', 'nGold', 'nPopulatSpare', 'nLoyal'] as const).map((kind) => Math.round(city[kind])), state: state(city.nId),
    generals: GeneralArrModel.arrGenerals.map(({ nId, nPos, nState, nExp, strEndTime, nArmType, nHorse, adjutants }) => [nId, nPos, nState, strEndTime ? 0 : Math.round(nExp), nArmType, nHorse, ...adjutants]),
    gear: [EquipmentDictModel.dictEquipment, EquipmentDictModel.dictHorseEquip].map((pieces) => Object.values(pieces).map((piece) => [piece.nId, 'nTieGen' in piece ? piece.nTieGen : piece.nTieHorse, piece.nLv, piece.nEnduring, piece.nDurMax, piece.nHoleNum, ...piece.nStoreArr, piece.properties()])),
    wings: [WingEquipDictModel.dictWing, WingEquipDictModel.dictHorseWing].map((pieces) => Object.values(pieces).map(({ nId, nLevel, nTieGen, nTieHorse, nStatus }) => [nId, nLevel, nTieGen, nTieHorse, nStatus])),
    horses: HorseArrModel.arrHorses.map(({ nId, nGenId, nLevel, nState, bWater, fPower, fForce, fWit, fCommand, fQuick }) => [nId, nGenId, nLevel, nState, bWater, fPower, fForce, fWit, fCommand, fQuick]),
    skills: [SkillDictModel.dictSkill, SkillDictModel.dictPet, SkillDictModel.dictUnique].map((all) => Object.values(all).flatMap(({ nId, nTieGen, nType, nLv }) => (isHere(nTieGen) ? [[nId, nTieGen, nType, nLv]] : []))),
    practice: Object.values(PracticeModel.instance.practiceInfoDic).flatMap(({ nGid, nLevel, nStatus, nPropNum, nCuitiNum }) => (isHere(nGid) ? [[nGid, nLevel, nStatus, nPropNum, nCuitiNum]] : [])),
    veins: Object.entries(VeinDictModel.dictVein).filter(([general, { vein, war }]) => isHere(Number(general)) && vein + war > 0), alliance: [user.nUnionId, user.strUnionName, user.nUnionLv, user.nAllianceCreateNum],
    princesses: [PrincessModel.instance.princessInfoArr.map(({ netData }) => netData), PrincessModel.instance.jewelInfoArr.map(({ type, num }) => [type, num]), PrincessModel.instance.nJewelOpen],
    buildings: BuildingArrModel.getInstance().arrBuildings.map(({ nDBId, nLandId, nBuildingType, nLevel, nState }) => [nDBId, nLandId, nBuildingType, nLevel, nState]).sort(([, x], [, y]) => x - y),
    sciences: Object.values(ScinceDictModel.dictSciences).map(({ nType, nLevel, nState }) => [nType, nLevel, nState]),
    recruits: user.arrTimerEnlist.map(({ nDBId, nNum }) => [nDBId, nNum]), forges: forges.map(({ nDBId, nNum }) => [user.dictForgingType[nDBId], nDBId, nNum]), marches: user.arrTimerEvents.map(({ nDBId, nStatus, arrGens }) => [nDBId, nStatus, ...arrGens]).sort(([x], [y]) => x - y),
    effects: Object.values(user.dictTimerProp).filter(({ nState }) => nState === 1).map(({ nType, nRestTime }) => [nType, nRestTime]).sort(([x], [y]) => x - y),
    /** The seconds that his works still take, in all. */
    rests: Object.fromEntries(Object.entries({
      recruits: user.arrTimerEnlist, forges, buildings: user.dictTimerCommand, sciences: user.arrTimerScience, generals: user.arrTimerGeneral, horses: Object.values(user.dictTimerHorse).filter(({ nState }) => nState === 1), marches: user.arrTimerEvents,
    }).map(([kind, works]) => [kind, Object.values(works).reduce((sum, { nRestTime }) => sum + Math.max(nRestTime, 0), 0)])),
  });
};

/** DEEDS=2000 SEED=3 tells a long story, and another one. */
test('whatever he does, on this device or on another one, his next login shows the same', async () => {
  const lord = server.accounts.byNickname('刘备')!;
  const deeds = deedsOf(lord);
  const other = await Visitor.enter(port, 'liubei', '0123456789abcdef');
  const [young, grown] = citiesOf(lord).map(({ id }) => buildingsOf(lord, id));
  // The list is emptied and refilled in place, so the server goes on using the same array. Each
  // building is a copy with an id of its own; otherwise work in one city would show in the other.
  young.splice(0, Infinity, ...grown.map((building) => ({ ...building, id: nextId() })));
  // It ends before midnight, when much begins anew.
  passTime(until(9));

  const user = UserInfoModel;
  // True while a march has run out or a recruitment is no longer running, that is, while the page
  // still has an end to settle.
  const isDue = (): boolean => user.arrTimerEvents.some(({ nCountState }) => nCountState) || user.arrTimerEnlist.some(({ nState }) => nState !== 1);
  for (let i = 0; i < Number(process.env.DEEDS ?? 150); i++) {
    // At deeds 0, 100, 200 and so on the stores are filled up, so that a long story doesn't run
    // out of things to do. All of this is written on the server, hence the login at the end.
    if (i % 100 === 0) {
      enrich(lord);
      for (const { nType } of generalsOf(lord)) addSoul(lord, nType, 1000);
      for (const { id } of citiesOf(lord)) for (const { nType } of rules.arms) moveSoldiers(lord, id, nType, 10_000);
      // The entries 2 to 5 of the practice are set: the first of them to LIGHTNING, the other
      // three to BREAK.
      [LIGHTNING, BREAK, BREAK, BREAK].forEach((nStatus, at) => Object.assign(practiceOf(lord)[2 + at], { nLevel: 10, nStatus, end: 0 }));
      // Endurance is only ever lowered here: a piece that is already more worn keeps its own
      // value.
      for (const gear of [...piecesOf(lord), ...harnessOf(lord)]) gear.nEnduring = Math.min(gear.nEnduring, below(4));
      await comeBack();
    }
    // The loop outlasts its seconds while something is due: at 0 it goes on into the negative
    // numbers until all ends are settled. Otherwise the login might finish a work that the page
    // still showed.
    for (let seconds = below(5); seconds > 0 || isDue(); seconds--) {
      vi.advanceTimersByTime(1000);
      countDown();
      await quiet();
    }
    ask('NET_COMM_SOURCEINFO');
    const name = anyOf(Object.keys(deeds)) as RequestName;
    const asked = deeds[name]!();
    // An undefined value, alone or within a list, means that there was nothing to choose for this
    // deed, so it is skipped.
    if (Object.values<unknown>(asked).flat().includes(undefined)) continue;
    // Only commands in `ORDERS` may be given on the other device, since those are the ones whose
    // effects this page is told of; a draw decides between the two.
    const isOnOther = ORDERS.has(NetCmd[name as CommandName]) && !below(2);
    // The other device has to speak of the city that this page shows now, before he may move on.
    other.city = UserInfoModel.objCity.nId;
    if (!isOnOther) ask(name, asked);
    // Before the answer comes he may be on his way to another city.
    if (!below(4)) await enter(anyOf(CityArrModel.arrCitys.filter(({ data }) => data !== UserInfoModel.objCity)).id);
    // The order from the other device goes out after the possible move, so its news can reach this
    // page in another city than the one it concerns.
    if (isOnOther) await other.ask(name, asked as never);
    // After every second deed the page also behaves as if it had slept, which must not change the
    // outcome.
    if (i % 2) wakeUp();
    await quiet();
    // The remaining times are taken out, because they are compared with some tolerance and
    // everything else exactly.
    const { rests, ...before } = owned();
    await comeBack();
    // Each work may be a second early or late.
    const about = Object.fromEntries(Object.entries(rests).map(([kind, rest]) => [kind, expect.toSatisfy((now: number) => Math.abs(now - rest) < 10, `about ${rest}`)]));
    // The label names the number of the deed, the request and its values, so a failure tells which
    // step of the story broke.
    expect(owned(), `${i}: ${name} ${JSON.stringify(asked)}`).toEqual({ ...before, rests: about });
  }
  expect(complaints()).toEqual([]);
});
