import { expect, test, vi } from 'vitest';
import { pretendPage } from '../../../platform/testing/page';
import { BattleLink } from './BattleLink';

vi.hoisted(() => vi.useFakeTimers());
pretendPage();

test('pictures take turns, group by group, as often as they are told to', () => {
  const link = new BattleLink();
  const after = (ms: number): string => (vi.advanceTimersByTime(ms), link.blinkImg.source);
  link.setImg(100, 3, [['a', 'b'], ['c', 'd', 'e']]);
  link.blinkStart();
  link.setImg(5, 0, [['z']]);
  expect([after(0), after(110), after(100), after(100), after(900)]).toEqual(['a', 'b', 'a', 'b', 'b']);
  link.setUsing(1);
  link.blinkStart();
  expect([after(0), after(110)]).toEqual(['c', 'd']);
  link.blinkReset();
  expect(after(500)).toBe('c');
  link.clear();
  link.blinkStart();
  expect(after(500)).toBe('');
});
