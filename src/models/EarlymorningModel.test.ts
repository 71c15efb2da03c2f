import { expect, test, vi } from 'vitest';

vi.hoisted(() => vi.useFakeTimers());

import { GEventDispatcher } from '../core/GEventDispatcher';
import { EarlyMorningEventType } from '../modules/earlymorning/EarlyMorningEventType';
import { EarlymorningModel } from './EarlymorningModel';
import { serveRules } from './testing/rules';

serveRules({
  earlymorning_autowar: [9, 13, 20].map((level) => ({ strLevel: String(level), nOnline: 60 * level })),
  general_condition: [{ nID: 1, strName: '张飞' }, { nID: 2, strName: '关羽' }],
  prop: [], princess: [{ nId: 2420, strName: '小乔' }],
});

test('the court keeps its hours, and the automatic war its distance', () => {
  const court = EarlymorningModel.instance;
  const asked = vi.fn();
  GEventDispatcher.instance.addEventListener(EarlyMorningEventType.NET_EARLYMORNING_WAR_FINISH_REQUEST, asked, null);
  // Who waits long for the first answer has asked more than once.
  for (let i = 0; i < 2; i++) court.upData({ nNum: 2, nDelay: 30, nWarCity: 1, nWarNpc: 13 });
  expect([court.flushTime, court.lastMorningNpcAttackTime, asked.mock.calls.length]).toEqual([30, 120, 1]);
  vi.advanceTimersByTime(30500);
  expect(court.flushTime).toBe(-1);

  EarlymorningModel.instance.isFirstAutoWarRequest = false;
  court.upData({ nWarCity: 1, nWarNpc: 13 });
  expect([court.curNum, court.getAutoWarDelay(), asked.mock.calls.length]).toEqual([0, 780, 1]);
  expect([0, 99, 10].map((level) => (court.maxOpenLevel = level, court.maxOpenLevel))).toEqual([9, 20, 10]);

  const warnings = () => [court.checkAutoAddNotice(), court.checkAutoAddNotice()];
  expect(warnings()).toEqual([true, true]);
  court.isInAutoWar = true;
  expect(warnings()).toEqual([true, false]);
});

test('every case has its people', () => {
  const court = EarlymorningModel.instance;
  const report = { nCity: 1, nEvent: 19, nGold: 0, nRice: 0, nWood: 0, nIron: 0, nProp: 0, nGen: 2, nWarName: '' };
  court.updateRepostInfo(report);
  expect(court.curReportVo).toMatchObject({ genName: '关羽', propName: '', cityName: '' });
  court.updateRepostInfo({ ...report, nGen: 0 });
  expect(['张飞', '关羽']).toContain(court.curReportVo!.genName);
  expect(court.curReportVo!.nPrincess).toBeGreaterThanOrEqual(2415);
  expect(court.curReportVo!.nPrincess).toBeLessThanOrEqual(2428);
});
