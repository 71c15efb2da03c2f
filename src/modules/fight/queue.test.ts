import { beforeEach, expect, test, vi } from 'vitest';
import { GEvent } from '../../core/GEvent';
import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GlobalModel } from '../../core/GlobalModel';
import { AnimateManager } from '../../models/AnimateManager';
import { reply, sent } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { ReportMediator } from '../report/ReportMediator';
import { WorldmapFightManager } from '../worldmap/WorldmapFightManager';
import { FightDataCache } from './FightDataCache';
import { FightDirector } from './FightDirector';
import { FightMediator } from './FightMediator';
import { FightProxy } from './FightProxy';

const cache = FightDataCache.instance;
const happened: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void happened.push(text));
vi.spyOn(FightDirector.instance, 'prepare').mockImplementation(() => {
  happened.push(`${cache.fights[0].attPlayer.name} ${cache.currentType}`);
  cache.isActive = cache.isInFight = true;
});
void FightProxy.instance;
for (const module of [FightMediator, ReportMediator]) module.instance.init();

const notice = (id: number, forced = 0) => reply('NET_COMM_NOTIFY_WARREPORT', { nArg1: id, nArg2: forced });
const text = (attacker: string, troops = 1, kind = 2600) =>
  `[[${kind}],[['${attacker}','张角'],[[['关羽','${troops}','9','11','1','8','0','1','0']],[]],[[[[0],[11,11],[[11,0,0],[11,0,0]],[]]]],[1]]]`;
const arrive = (id: number, strContent = text(`lord ${id}`)) => reply('NET_COMM_REPORTDETAIL3', { nReportId: id, strContent });
/** He has seen the result. */
const leave = () => {
  cache.isActive = cache.isInFight = false;
  cache.onGetNewFight();
};
/** What was asked for and what was played or said since the last time. */
const news = () => [...sent().map(([, , id]) => id), ...happened.splice(0)];

beforeEach(() => {
  vi.useFakeTimers();
  vi.advanceTimersByTime(20000);
  Object.assign(cache, { arrFightReport: [], arrFights: [], isGetNewFight: false, isActive: false, isInFight: false, isPrepare: false });
  AnimateManager._canFight = GlobalModel.instance.hasEnterGame = true;
  news();
});

test('battles are played one after another', () => {
  // The first notice only tells of unread reports.
  for (const id of [0, 1, 2, 3]) notice(id);
  expect(news()).toEqual([1]);
  arrive(1);
  notice(4);
  cache.afterBattle(() => void happened.push('a general speaks'));
  expect(news()).toEqual(['lord 1 2600']);
  // One from the mailbox, and one of an automatic fight, are here already when he leaves.
  arrive(9, text('lord 9', 1, 300));
  expect(cache.currentType).toBe(2600);
  vi.spyOn(WorldmapFightManager.instance, 'getIsInAutoFight').mockReturnValueOnce(true);
  notice(5);
  arrive(5);
  expect(news()).toEqual([5]);
  for (let i = 0; i < 2; i++) leave();
  expect(news()).toEqual(['lord 9 300', 'lord 5 2600']);
  leave();
  expect(news()).toEqual([2]);
  for (const id of [2, 3, 4]) {
    arrive(id);
    leave();
  }
  expect(news()).toEqual([3, 4, 'lord 2 2600', 'lord 3 2600', 'lord 4 2600', 'a general speaks']);
});

test('who does not want to see battles sees only those that have to be seen', () => {
  AnimateManager._canFight = false;
  notice(1);
  notice(2, 1);
  expect(news()).toEqual([2]);
});

test.each<[what: string, said: string[], happens: () => void]>([
  ['is cut off', ['report_broken'], () => arrive(1, text('lord').slice(0, 40))],
  ['names unknown troops', ['report_broken'], () => arrive(1, text('lord', 99))],
  ['tells of no battle', ['report_peaceful'], () => arrive(1, '')],
  ['never comes', ['report_late'], () => vi.advanceTimersByTime(15100)],
  ['only repeats an automatic fight', [], () => {
    vi.spyOn(WorldmapFightManager.instance, 'checkIsAutoFightEenmy').mockReturnValueOnce(true);
    arrive(1);
  }],
])('after a report that %s comes the next', (_, said, happens) => {
  notice(1);
  notice(2);
  expect(news()).toEqual([1]);
  happens();
  expect(news()).toEqual([2, ...said]);
  arrive(2);
  vi.advanceTimersByTime(20000);
  expect(news()).toEqual(['lord 2 2600']);
});

test('a report that was on its way when the line broke is fetched again, before the next', () => {
  notice(1);
  notice(2);
  announce(GEvent.MSG_RECONNECT_COMPLETE);
  expect(news()).toEqual([1, 1]);
  arrive(1);
  vi.advanceTimersByTime(20000);
  leave();
  expect(news()).toEqual([2, 'lord 1 2600']);
});

test('back at the login, no battle comes any more', () => {
  notice(1);
  arrive(1);
  arrive(2);
  notice(3);
  GlobalModel.instance.hasEnterGame = false;
  announce(GEvent.MSG_CLEAR_MODULE_DATA_CACHE);
  expect([cache.isBusy(), news()]).toEqual([false, [1, 'lord 1 2600']]);
  notice(4);
  expect(news()).toEqual([4]);
  announce(GEvent.MSG_CLEAR_MODULE_DATA_CACHE);
  vi.advanceTimersByTime(20000);
  expect(news()).toEqual([]);
});
