/*
 * Plays the server's replies to ArmyProxy and checks the shared models, what the player is told
 * and what is asked next. The rules, spies, mediator and proxy are set up once, while the city,
 * the troops, the general and the queue are laid out anew before each test. Hints and boxes gather
 * in one list. Reading asked() or sent() also empties it, so an expectation covers only what came
 * since the last reading.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ArmyData } from '../../models/ArmyData';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { ask } from '../../models/ask';
import { countDown } from '../../models/countDown';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply, sent } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { AdjutantDataCache } from '../adjutant/AdjutantDataCache';
import { AdjutantEventType } from '../adjutant/AdjutantEventType';
import { NewerDataCache } from '../newer/NewerDataCache';
import { ArmyMediator } from './ArmyMediator';
import { ArmyProxy } from './ArmyProxy';

const [HERE, ELSEWHERE] = [1, 2];
const told: string[] = [];
// Sentences come back as their keys, so expectations name the key and don't depend on a language.
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
// The prefix tells a box, which tell() opens, from a passing hint.
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
// The rice price is a string with a fraction, so that the tests cover both its conversion and its
// rounding.
serveRules({ arms: [1, 2].map((nType) => ({ nType, nRice: '3.7', nWood: 2, nIron: 0, nGold: 1 })) });
// The limit of the queue comes from the mediator and the answers from the proxy, so both must
// exist before the first reply.
ArmyMediator.instance.init();
void ArmyProxy.instance;

const city = UserInfoModel.objCity;
const general = new GeneralData();
const free = () => [1, 2].map((type) => ArmyDictModel.dictArmy[type].nFree);
const queue = () => UserInfoModel.arrTimerEnlist.map(({ nDBId, nState, nRestTime }) => [nDBId, nState, nRestTime]);
/**
 * The clock moves before each countdown, so that every round finds one more second gone. A single
 * jump would skip the rounds in between.
 */
const seconds = (n: number): void => {
  for (let i = 0; i < n; i++) {
    vi.advanceTimersByTime(1000);
    countDown();
  }
};
const enlist = () => ask('NET_COMM_CAMPENLISTRWQUEST', { type: 1, num: 10 });

beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(city, { nId: HERE, nRice: 100, nWood: 100, nIron: 100, nGold: 100 });
  // Of the 650 men of kind 1, 500 are free and the general below leads the other 150.
  ArmyDictModel.dictArmy = { 1: Object.assign(new ArmyData(), { nNumber: 650, nFree: 500 }), 2: Object.assign(new ArmyData(), { nNumber: 400, nFree: 400 }) };
  // The same general serves all tests and only these fields are reset. His nArmsMax lives on, so a
  // test that depends on it sets it itself.
  GeneralArrModel.arrGenerals = [Object.assign(general, { nId: 7, nCity: HERE, nArmType: 1, nDieArmType: 1, nArmsNum: 150 })];
  // The queue is filled through the handler, so its entries are built and started just as in play.
  reply('NET_COMM_CAMPQUEUE', { cityId: HERE, arr: [{ nDBId: 1, nType: 1, nNum: 50, nDelay: 30 }, { nDBId: 2, nType: 2, nNum: 20, nDelay: 60 }] });
  told.length = 0;
  // Both records are emptied, or requests left from an earlier test would count in this one.
  sent();
  asked();
});

test('a batch trains its full time after the one before it, and a late server prolongs it', () => {
  // Countdowns round down.
  seconds(28);
  expect(asked()).toEqual([]);
  seconds(2);
  expect(asked()).toEqual([['NET_COMM_CAMPENLISTCOMPLETE', { id: 1 }]]);
  // The server isn't ready yet: the batch gets 5 more seconds, after which it must be asked for
  // once more.
  reply('NET_COMM_CAMPENLISTCOMPLETE', { nCityId: HERE, nDBid: 1, nDelay: 5, nResult: -1 });
  seconds(5);
  expect(asked()).toHaveLength(1);

  // The same success comes twice, but the 50 men may join only once: 650 becomes 700 and 500
  // becomes 550.
  reply('NET_COMM_CAMPENLISTCOMPLETE', { nCityId: HERE, nDBid: 1, nResult: 1 });
  reply('NET_COMM_CAMPENLISTCOMPLETE', { nCityId: HERE, nDBid: 1, nResult: 1 });
  expect([ArmyDictModel.dictArmy[1].nNumber, ...free()]).toEqual([700, 550, 400]);
  // Batch 2 starts its 60 seconds when batch 1 is done, so after 58 nothing is due, and the
  // finished batch has left the queue.
  seconds(58);
  expect([queue().map(([id]) => id), asked()]).toEqual([[2], []]);
  // Hurried on another device, then on this one, which alone says so.
  const hurried = { nCityId: HERE, nDBid: 2, nPropId: 29, nNum: 1, nDelay: 2, nResult: 1 };
  // No request from here precedes this reply, so the batch is hurried silently.
  reply('NET_COMM_CAMPSPEEDUP', hurried);
  expect(told).toEqual([]);
  ask('NET_COMM_CAMPSPEEDUP', { nArmId: 2, nPropId: 29, nNum: 1 });
  reply('NET_COMM_CAMPSPEEDUP', hurried);
  expect([told, asked().length]).toEqual([['prop_use_num_chenggong'], 1]);
  seconds(2);
  expect(asked()).toHaveLength(1);
  // What he has hurried to its end doesn't wait for the clock.
  reply('NET_COMM_CAMPENLISTCOMPLETE', { nCityId: HERE, nDBid: 2, nDelay: 60, nResult: -1 });
  // A delay of 0 at the head of the queue asks for completion at once, and the following ticks
  // must not ask again.
  reply('NET_COMM_CAMPSPEEDUP', { ...hurried, nDelay: 0 });
  expect(asked()).toEqual([['NET_COMM_CAMPENLISTCOMPLETE', { id: 2 }]]);
  seconds(2);
  expect(asked()).toEqual([]);
  // These he has called to arms on another device.
  reply('NET_COMM_CAMPENLISTCOMPLETE', { nCityId: HERE, nDBid: 9, nResult: 1 });
  expect(asked()).toEqual([['NET_COMM_ARMYINFO', undefined]]);
});

test('lists take the place of older ones, and another city keeps its own', () => {
  reply('NET_COMM_CAMPQUEUE', { cityId: ELSEWHERE, arr: [] });
  reply('NET_COMM_ARMYINFO', { cityId: ELSEWHERE, arr: [{ nType: 1, nNumber: 1, nFree: 1 }] });
  // Even a successful enlistment elsewhere must not touch this city's queue or its rice.
  reply('NET_COMM_CAMPENLISTRWQUEST', { nCityId: ELSEWHERE, nDBid: 9, nType: 1, nNum: 10, nDelay: 5, nResult: 1 });
  expect([queue().length, free(), city.nRice]).toEqual([2, [500, 400], 100]);

  reply('NET_COMM_CAMPQUEUE', { cityId: HERE, arr: [{ nDBId: 3, nType: 1, nNum: 10, nDelay: 9 }] });
  // Kind 1 is missing from the list, which means none are left, not that the old number stays.
  reply('NET_COMM_ARMYINFO', { cityId: HERE, arr: [{ nType: 2, nNumber: 8, nFree: 6 }] });
  expect([queue(), free()]).toEqual([[[3, 1, 9]], [0, 6]]);
});

test('three batches fill the camp; soldiers are paid by whole numbers', () => {
  enlist();
  reply('NET_COMM_CAMPENLISTRWQUEST', { nCityId: HERE, nDBid: 3, nType: 1, nNum: 10, nDelay: 5, nResult: 1 });
  // Each price is cut before it is multiplied: 3.7 rice counts as 3, so ten men take 30, not 37.
  expect([city.nRice, city.nWood, city.nGold]).toEqual([70, 80, 90]);
  enlist();
  // Only the first request went out; the second met three running batches and ended in a hint.
  expect([sent().length, told]).toEqual([1, ['Widget_Camp_requestEnlist']]);
  reply('NET_COMM_CAMPCANCEL', { nCityId: HERE, nDBid: 2, nResult: 1 });
  enlist();
  // The cancelled batch is still listed with state 0, yet its place is free, so the request
  // passes.
  expect([sent().length, queue().map(([, state]) => state)]).toEqual([1, [1, 0, 1]]);
});

test('soldiers change between a general and the free ones without getting lost', () => {
  const led = () => [general.nArmType, general.nDieArmType, general.nArmsNum, ...free()];
  // His 150 men of kind 1 go back first, 500 + 150 = 650, then 200 of kind 2 leave the 400 free
  // ones.
  reply('NET_COMM_SOLDIERDISTRIBUTE', { nCityId: HERE, nId: 7, nType: 2, nNum: 200, nResult: 0 });
  expect(led()).toEqual([2, 2, 200, 650, 200]);
  // The kind he leads becomes 0, but nDieArmType stays 2, and the supply below refills him with
  // that kind.
  reply('NET_COMM_SOLDIERDISSOLVE', { nCityId: HERE, nId: 7, nResult: 0 });
  expect(led()).toEqual([0, 2, 0, 650, 400]);
  // General 99 doesn't exist, so his 5 men must not be taken from the free ones: 400 - 90 = 310.
  reply('NET_COMM_SOLDIERSUPPLY', { nCityId: HERE, arr: [{ nId: 7, nArmNum: 90 }, { nId: 99, nArmNum: 5 }] });
  expect(led()).toEqual([2, 2, 90, 650, 310]);
  // The men come from another city's stock, so he gains 10 while the free ones here stay as they
  // are.
  reply('NET_COMM_SOLDIERSUPPLY', { nCityId: ELSEWHERE, arr: [{ nId: 7, nArmNum: 10 }] });
  expect(led()).toEqual([2, 2, 100, 650, 310]);
  expect(told).toEqual([]);
  general.nArmsMax = 200;
  // He has 100 of 200 and gets nobody although men are free, which gives the first of the two
  // hints.
  reply('NET_COMM_SOLDIERSUPPLY', { nCityId: HERE, arr: [{ nId: 7, nArmNum: 0 }] });
  reply('NET_COMM_CAMPDISMISS', { nCityId: HERE, nType: 1, nResult: 1 });
  expect([ArmyDictModel.dictArmy[1].nNumber, ...free()]).toEqual([0, 0, 310]);
  // With these gone no kind has free men, so the next empty supply gives the other hint.
  reply('NET_COMM_CAMPDISMISS', { nCityId: HERE, nType: 2, nResult: 1 });
  reply('NET_COMM_SOLDIERSUPPLY', { nCityId: HERE, arr: [{ nId: 7, nArmNum: 0 }] });
  // Whoever rests or is away was not meant.
  general.nArmsMax = general.nArmsNum;
  GeneralArrModel.arrGenerals.push(Object.assign(new GeneralData(), { nId: 8, nCity: HERE, nArmsMax: 100 }));
  reply('NET_COMM_SOLDIERSUPPLY', { nCityId: HERE, arr: [{ nId: 7, nArmNum: 0 }] });
  // Men of another kind are no reason to recruit.
  expect(told).toEqual(['army_otherKind', 'army_noneFree']);
});

test('a newcomer has learnt to give soldiers when somebody got some, or nobody lacks any', () => {
  const learnt = vi.spyOn(NewerDataCache.instance, 'leadTo').mockImplementation(() => {});
  NewerDataCache.instance.dlgNewerId = 6;
  const learntBy = (nArmsNum: number, nArmNum: number) => {
    learnt.mockClear();
    Object.assign(general, { nArmsNum, nArmsMax: 200 });
    reply('NET_COMM_SOLDIERSUPPLY', { nCityId: HERE, arr: [{ nId: 7, nArmNum }] });
    return learnt.mock.calls;
  };
  // With room for 200, getting none at 100 teaches nothing; getting 50, or being full already,
  // leads on to step 7.
  expect([learntBy(100, 0), learntBy(100, 50), learntBy(200, 0)]).toEqual([[], [[7]], [[7]]]);
});

test('a refusal says why and changes nothing', () => {
  const state = () => JSON.stringify([queue(), ArmyDictModel.dictArmy, general.nArmsNum, city.nRice]);
  const before = state();
  // One object carries the fields of all these replies; each handler picks out its own.
  const refused = { nCityId: HERE, nDBid: 1, nId: 7, nType: 1, nNum: 5, nDelay: 1, nPropId: 29 };
  for (const nResult of [-1, -7]) {
    reply('NET_COMM_CAMPENLISTRWQUEST', { ...refused, nResult });
    reply('NET_COMM_CAMPSPEEDUP', { ...refused, nResult });
    reply('NET_COMM_CAMPCANCEL', { ...refused, nResult });
    reply('NET_COMM_SOLDIERDISTRIBUTE', { ...refused, nResult });
    expect(told.splice(0)).toEqual(['quenlor_data_42', 'quenlor_data_45', 'quenlor_data_46', 'quenlor_data_43']);
  }
  // For a dismissal 0 is a refusal too, and -100 opens a box instead of a hint.
  for (const nResult of [0, -100]) reply('NET_COMM_CAMPDISMISS', { ...refused, nResult });
  reply('NET_COMM_SOLDIERDISTRIBUTE', { ...refused, nResult: -145 });
  expect([told, state()]).toEqual([['quenlor_data_50', 'box quenlor_data_LockerPw', 'TrainingSquareUI_lblTip7'], before]);
});

test('an adjutant who resigns leaves even when his soldiers were not released', () => {
  const unload = vi.fn();
  GEventDispatcher.instance.addEventListener(AdjutantEventType.NET_COMM_ADJUTANT_UNLOAD_REQUEST, unload, unload);
  Object.assign(AdjutantDataCache.instance, { tieoffGenId: 7, tieoffMainId: 3, tieoffType: 4 });
  // The reply is for another city and a failure, and it comes twice. The resignation must still go
  // out, but only once.
  for (let i = 0; i < 2; i++) reply('NET_COMM_SOLDIERDISSOLVE', { nCityId: ELSEWHERE, nId: 7, nResult: -1 });
  expect(unload.mock.calls).toEqual([[{ tieGen: 3, adjutantType: 4 }]]);
});
