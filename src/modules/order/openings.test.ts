import { expect, test, vi } from 'vitest';
import { serveRules } from '../../models/testing/rules';
import { pretendPage, TestStage } from '../../platform/testing/page';

vi.useFakeTimers();
const { WorldTimer } = await import('../../core/WorldTimer');
const { DisplayObject } = await import('../../platform/display/DisplayObject');
const { announce } = await import('../../core/GEventDispatcher');
const { whenContestsTurn } = await import('./openings');
const { OrderEventType } = await import('./OrderEventType');

pretendPage();
serveRules({ battlefield_name: [{ nSeq: 1, nOpen: 1, nBegin: 21, nDelay: 1800, nArmNum: 500 }] });

test('a view that stands there hears when a contest opens and when its fights begin, and each minute of those without hours', () => {
  const begun = Date.now();
  vi.spyOn(WorldTimer, 'getTime').mockImplementation(() => Date.parse('2026-01-01T20:58:30Z') + Date.now() - begun);
  const heard: Record<number, string[]> = { 1: [], 3: [] };
  const view = new DisplayObject();
  whenContestsTurn(view, () => [1, 3], (kinds) => kinds.forEach((kind) => heard[kind].push(new Date(WorldTimer.getTime()).toISOString().slice(11, 16))));
  const stage = new TestStage();
  stage.addChild(view);
  vi.advanceTimersByTime(15 * 60_000);
  expect([heard[1], heard[3].length]).toEqual([['21:00', '21:10'], 15]);
  // The doors are open, and whoever reserves now is soon inside.
  announce(OrderEventType.NET_COMM_ORDER_USER_JOIN_REPLAY, 1, 1);
  vi.advanceTimersByTime(5000);
  expect(heard[1]).toHaveLength(3);
  stage.removeChild(view);
  vi.advanceTimersByTime(120_000);
  expect(heard[3]).toHaveLength(15);
});
