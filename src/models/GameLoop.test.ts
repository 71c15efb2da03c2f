import { beforeEach, expect, test, vi } from 'vitest';

vi.useFakeTimers({ now: Date.UTC(2024, 4, 5, 12) });
/** Milliseconds in which the page got no timers. */
let slept = 0;
const now = performance.now.bind(performance);
performance.now = () => now() + slept;
const { GEvent } = await import('../core/GEvent');
const { GEventDispatcher } = await import('../core/GEventDispatcher');
const { GlobalObject } = await import('../core/GlobalObject');
const { AwardEventType } = await import('../modules/award/AwardEventType');
const { EarlyMorningEventType } = await import('../modules/earlymorning/EarlyMorningEventType');
const { InsideEventType } = await import('../modules/inside/InsideEventType');
const { OperatorEventType } = await import('../modules/operator/OperatorEventType');
const { PracticeEventType } = await import('../modules/practice/PracticeEventType');
const { UserInfoEventType } = await import('../modules/userinfo/UserInfoEventType');
const { WorldmapEventType } = await import('../modules/worldmap/WorldmapEventType');
const { NetCmd } = await import('../net/NetCmd');
const { Server } = await import('../net/Server');
const { EarlymorningModel } = await import('./EarlymorningModel');
const { GameLoop } = await import('./GameLoop');
const { PracticeData } = await import('./PracticeData');
const { PracticeModel } = await import('./PracticeModel');
const { UserInfoModel } = await import('./UserInfoModel');
const { serveRules } = await import('./testing/rules');

serveRules({ battlefield_name: [], battlerace_name: [], cross_server_battlerace_name: [] });
const sent = vi.spyOn(Server.instance, 'send').mockImplementation(() => {});

/** What the loop announces of these events, in order. */
function hear(...types: string[]): unknown[] {
  const heard: unknown[] = [];
  for (const type of types) GEventDispatcher.instance.addEventListener(type, (value) => heard.push(value ?? type), heard);
  return heard;
}

beforeEach(() => {
  sent.mockClear();
  GameLoop.stop();
  GlobalObject.setClocks(Date.now());
  GameLoop.loop();
});

test('every second passes once, whether the page was awake or not', () => {
  let seconds = 0;
  const dates: Date[] = [];
  const count = (): void => void seconds++;
  const date = (now: Date): void => void dates.push(now);
  const broken = (): never => {
    throw new Error('a module fails');
  };
  vi.stubGlobal('reportError', () => {});
  GameLoop.addFunction(broken);
  GameLoop.addFunction(count);
  GameLoop.addFunction(count);
  GameLoop.addFunction(date, true);
  vi.advanceTimersByTime(10_050);
  expect(seconds).toBe(10);
  expect(dates[9].getTime() - dates[0].getTime()).toBe(9000);

  slept += 3600_000;
  vi.advanceTimersByTime(2000);
  expect(seconds).toBe(3612);

  seconds = 0;
  GameLoop.stop();
  vi.advanceTimersByTime(5000);
  expect(seconds).toBe(0);
  GlobalObject.setClocks(Date.now());
  GameLoop.loop();
  GameLoop.loop();
  vi.advanceTimersByTime(3050);
  expect(seconds).toBe(3);

  for (const callback of [broken, count]) GameLoop.deleteFunction(callback);
  GameLoop.deleteFunction(date, true);
  vi.advanceTimersByTime(2000);
  expect([seconds, dates.length]).toEqual([3, 3615]);
});

test('the server\'s day changes by its own clock, and the first day is no change; whoever enters hears of his gifts', () => {
  const heard = hear(AwardEventType.NET_COMM_ONLINEGIFT_INFO_REQUEST);
  const orders = hear(UserInfoEventType.NET_COMM_NPCFLAG_REQUEST, GEvent.MSG_SERVER_TIME_CROSS_DAY);
  GlobalObject.setClocks(Date.UTC(2024, 4, 5, 23, 59, 55));
  GameLoop.beforDay = -1;
  GameLoop.loop();
  GlobalObject._FishingTimes = 7;
  vi.advanceTimersByTime(3000);
  expect([heard.length, GlobalObject._FishingTimes, GlobalObject.currentTimeString]).toEqual([1, 7, '23:59:58']);
  GameLoop.getHolidayGift = 0;
  UserInfoModel.nFreeMasterNum = 1;
  expect(orders).toEqual([]);
  vi.advanceTimersByTime(5000);
  expect([heard.length, GlobalObject._FishingTimes, GlobalObject.currentTimeString]).toEqual([2, 0, '00:00:03']);
  expect([GameLoop.getHolidayGift, UserInfoModel.nFreeMasterNum, orders.length]).toEqual([-1, 0, 2]);
});

test('a device clock that is moved makes the client ask for the time once a minute', () => {
  const asked = () => sent.mock.calls.filter(([command]) => command === NetCmd.NET_COMM_BASE_SERVERTIME).length;
  vi.advanceTimersByTime(125_000);
  expect(asked()).toBe(0);
  vi.setSystemTime(Date.now() + 5000);
  vi.advanceTimersByTime(120_000);
  expect(asked()).toBe(2);
});

test('the stocks of his city are asked for once a minute, but not while an answer is due; after a sleep all that may have changed', () => {
  const asked = hear(InsideEventType.NET_COMM_SOURCEINFO_REQUEST);
  const works = hear(InsideEventType.NET_COMM_BUILDINGINFO_REQUEST, WorldmapEventType.NET_COMM_MAPDATA_REQUEST);
  vi.advanceTimersByTime(59_000);
  expect(asked).toHaveLength(0);
  vi.advanceTimersByTime(62_000);
  expect([asked.length, works.length]).toEqual([2, 0]);
  slept += 600_000;
  vi.advanceTimersByTime(2000);
  expect([asked.length, works.length]).toEqual([3, 2]);
  Server.instance.unanswered.set(NetCmd.NET_COMM_SOURCEINFO, [{ values: [], beats: 0 }]);
  vi.advanceTimersByTime(120_000);
  expect(asked).toHaveLength(3);
  Server.instance.unanswered.clear();
});

test('the gift that is nearly due takes a little longer than it looks', () => {
  const shown = hear(OperatorEventType.UPDATE_AWARD_TIME);
  GameLoop.awardCountdown = 35;
  GameLoop.awardMaxDelay = 30;
  GameLoop.addFunction(GameLoop.handleAwardTimer);
  vi.advanceTimersByTime(37_050);
  GameLoop.deleteFunction(GameLoop.handleAwardTimer);
  const down = (from: number, to: number): number[] => Array.from({ length: from - to + 1 }, (_, i) => from - i);
  expect(shown).toEqual([...down(34, 21), ...down(20, 11), ...down(10, 0)]);
});

test('a notice rolls every 21 ticks, however long the page slept', () => {
  const notices = hear(OperatorEventType.OPERATOR_SHOW_NOTICE);
  GameLoop.getNotice = () => ({ item: '粮草不足', lvType: false });
  vi.advanceTimersByTime(20_500);
  slept += 600_000;
  vi.advanceTimersByTime(22_000);
  expect(notices).toEqual(Array(2).fill({ item: '粮草不足', lvType: false }));
});

test('the morning court is asked for every minute while its next case is due, and its war goes out', () => {
  const asked = hear(EarlyMorningEventType.NET_COMM_MORNING_EVENT_INFO_REQUEST);
  const wars = hear(EarlyMorningEventType.AUTO_WAR);
  const court = EarlymorningModel.instance;
  vi.advanceTimersByTime(3000);
  expect(asked).toHaveLength(3);
  court.upData({ nNum: 2, nDelay: 10, nWarCity: 5, nWarNpc: 1 });
  vi.advanceTimersByTime(9000);
  expect(asked).toHaveLength(3);
  vi.advanceTimersByTime(63_000);
  expect(asked).toHaveLength(5);
  expect(wars).toHaveLength(0);
  vi.advanceTimersByTime(50_000);
  expect(wars.length).toBeGreaterThan(0);
  court.curNum = court.maxNum;
  asked.length = 0;
  vi.advanceTimersByTime(120_000);
  expect(asked).toHaveLength(0);
});

test('a step of the practice asks for its end once; a general at rest leaves the list unasked', () => {
  const asked = hear(PracticeEventType.NET_COMM_RESCUE_UPGRADE_FINISH_REQUEST, PracticeEventType.NET_COMM_PRACTICE_UPGRADE_FINISH_REQUEST);
  const { PRACTICE_STATUS_NORMAL, PRACTICE_STATUS_RESCUE } = PracticeModel;
  const practice = (nGid: number, nStatus: number) => Object.assign(new PracticeData(), { nGid, nCityId: 7, nStatus, nDelay: 3 });
  PracticeModel.instance.arrTimerPractice = [practice(1, PRACTICE_STATUS_RESCUE), practice(2, PRACTICE_STATUS_NORMAL), practice(3, PRACTICE_STATUS_RESCUE)];
  vi.advanceTimersByTime(1050);
  expect(PracticeModel.instance.arrTimerPractice.map(({ nDelay }) => nDelay)).toEqual([2, 2]);
  vi.advanceTimersByTime(5000);
  expect(asked).toEqual([{ city: 7, nGenId: 1 }, { city: 7, nGenId: 3 }]);
});
