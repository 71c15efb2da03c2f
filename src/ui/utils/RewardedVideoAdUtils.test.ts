import { expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import type { RewardedVideo } from '../../platform/host';
import { RewardedVideoAdUtils } from './RewardedVideoAdUtils';

/** Plays a video that closes with a result, or fails. */
function watch(purpose: string, end: 'fails' | 'closes', result?: { isEnded: boolean }): string[] {
  const told: string[] = [];
  const closed = new Set<(result?: { isEnded: boolean }) => void>();
  let failed = (): void => {};
  const video: RewardedVideo = {
    load: async () => {}, show: async () => {}, onError: (f) => (failed = f), onClose: (f) => closed.add(f), offClose: (f) => closed.delete(f),
  };
  vi.stubGlobal('createRewardedVideo', () => video);
  GlobalMessage.getInstance().display = () => told.push('hint');
  RewardedVideoAdUtils.showRewardedVideoAd(purpose, () => told.push('watched'), () => told.push('left'));
  if (end === 'fails') failed();
  for (const f of [...closed]) f(result);
  expect(closed.size).toBe(0);
  return told;
}

test.each([
  ['SPEEDUP_ID', 'closes', { isEnded: true }, 'watched'],
  ['SPEEDUP_ID', 'closes', { isEnded: false }, 'left'],
  ['SPEEDUP_ID', 'closes', undefined, 'watched'],
  ['SPEEDUP_ID', 'fails', undefined, 'hint'],
  ['LVYOU_ID', 'fails', undefined, 'watched'],
] as const)('a video for %s that %s with %o: %s', (purpose, end, result, told) => {
  expect(watch(purpose, end, result)).toEqual([told]);
});
