import { beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../../data/rules';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { renew } from '../../core/single';
import { WndUtils } from '../../core/WndUtils';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { GameLoop } from '../../models/GameLoop';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { serveRules } from '../../models/testing/rules';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { LangPack2 } from '../../rules/LangPack2';
import { contestAt, type ContestHours } from '../compete/signUp';
import { tournamentHour } from '../freefight/hours';
import { EarlyMorningEventType } from './EarlyMorningEventType';
import { EarlyMorningProxy } from './EarlyMorningProxy';

serveRules({ earlymorning_autowar: [{ strLevel: '9', nOnline: 1860 }], prop: [{ nType: 52, strName: '神丹' }], general_condition: [{ nID: 5, strName: '关羽' }], princess: [] });
const proxy = EarlyMorningProxy.instance;
const reply = (command: number, record: object): void => (Server.instance as any).executeCallback(command, record, 1);
const sent = vi.spyOn(Server.instance, 'send').mockImplementation(() => {});
const opened = vi.spyOn(WndUtils, 'openByEvent').mockImplementation(() => {});
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
const hints: string[] = [];
GlobalMessage.getInstance().display = (text) => hints.push(text);
const asked: string[] = [];
for (const event of [EarlyMorningEventType.NET_COMM_MORNING_EVENT_AWARD_REQUEST, EarlyMorningEventType.NET_COMM_MORNING_EVENT_INFO_REQUEST]) {
  GEventDispatcher.instance.addEventListener(event, () => asked.push(event.slice(23, -8)), null);
}
beforeEach(() => {
  hints.length = asked.length = 0;
  opened.mockClear();
  sent.mockClear();
});

test('a memorial is heard, rewarded and counted; a refusal only counted', () => {
  const report = { nResult: 1, nCity: 2, nEvent: 19, nGold: 3, nRice: 4, nWood: 5, nIron: 6, nProp: 52, nGen: 5, nWarName: '黄巾' };
  reply(NetCmd.NET_COMM_MORNING_EVENT_REPORT, report);
  expect(EarlymorningModel.instance.curReportVo).toMatchObject({ nCity: 2, nEvent: 19, nGold: 3, nRice: 4, nWood: 5, nIron: 6, propName: '神丹', genName: '关羽', nWarName: '黄巾' });
  reply(NetCmd.NET_COMM_MORNING_EVENT_AWARD, { ...report, nTradeCity: 7, nReportId: 8 });
  reply(NetCmd.NET_COMM_MORNING_EVENT_REPORT, { ...report, nResult: -2 });
  expect([hints, asked]).toEqual([['earlymorning_5 关羽', 'earlymorning_6'], ['AWARD', 'INFO', 'INFO']]);
});

test('only the first result of a run opens a window, and only if there is something to tell', () => {
  const finish = { nResult: 1, nGold: 0, nRice: 0, nWood: 0, nIron: 0, nRepute: 0, nExp: 0, nWarNum: 1 };
  const results = [finish, { ...finish, nRice: 300 }, { ...finish, nResult: -1 }].map((result) => {
    EarlymorningModel.instance.isFirstAutoWarRequest = true;
    opened.mockClear();
    reply(NetCmd.NET_COMM_EARLYMORNING_EVENT_WAR_FINISH, result);
    reply(NetCmd.NET_COMM_EARLYMORNING_EVENT_WAR_FINISH, result);
    return opened.mock.calls.length;
  });
  expect(results).toEqual([0, 1, 1]);
});

test('an attack waits for generals, and for the end of a contest', () => {
  const court = EarlymorningModel.instance;
  court.upAutoWarInfo(1, 9);
  const generals = vi.spyOn(GeneralArrModel, 'getCanCampaignGen').mockReturnValue([]);
  const attack = () => {
    sent.mockClear();
    proxy.autoWar();
    return [sent.mock.calls.length, Math.round(court.lastMorningNpcAttackTime / 10) * 10];
  };
  expect(attack()).toEqual([0, 1860]);
  generals.mockReturnValue([1]);
  GameLoop.openContests.clear();
  expect(attack()).toEqual([1, 1860]);
  GameLoop.newServerTime = new Date('2026-01-01T20:45Z');
  GameLoop.openContests.set('contest', () => true);
  expect(attack()).toEqual([0, 960]);
});

test.each([...new Set(rules.earlymorning_autowar.map(({ nOnline }) => nOnline))])('contests do not put an attack off for ever (every %i seconds)', (nOnline) => {
  const court = EarlymorningModel.instance;
  court.upAutoWarInfo(1, 9);
  vi.spyOn(court, 'getAutoWarDelay').mockReturnValue(nOnline);
  const days = [rules.battlefield_name, rules.battlerace_name, rules.cross_server_battlerace_name];
  GameLoop.openContests.clear();
  GameLoop.openContests.set('sign-up', (now) => days.some((contests: readonly ContestHours[]) => contestAt(contests, now.getTime())?.phase === 'signUp'));
  GameLoop.openContests.set('tournament', (now) => now.getUTCMinutes() < 30 && tournamentHour(now.getUTCDay(), now.getUTCHours(), true) === now.getUTCHours());
  for (let minute = 0; minute < 24 * 60; minute += 7) {
    const declared = Date.parse('2026-01-01T00:00:59Z') + minute * 60_000;
    GameLoop.newServerTime = new Date(declared);
    court.hasInitAttackTime = false;
    for (sent.mockClear(), proxy.autoWar(); !sent.mock.calls.length; proxy.autoWar()) {
      expect(court.hasInitAttackTime).toBe(true);
      GameLoop.newServerTime = new Date(+GameLoop.newServerTime + 1000 * (court.lastMorningNpcAttackTime + 1));
      expect(+GameLoop.newServerTime - declared).toBeLessThan(5 * 3600_000);
    }
  }
});

test('the first attack of a run is told, and none again after a lost connection', () => {
  const told = (nResult: number): number => {
    opened.mockClear();
    reply(NetCmd.NET_COMM_EARLYMORNING_EVENT_WAR_START, { nResult });
    return opened.mock.calls.length;
  };
  expect([told(0), told(1), told(1)]).toEqual([0, 1, 0]);
  renew(EarlymorningModel);
  expect(told(1)).toBe(0);
});
