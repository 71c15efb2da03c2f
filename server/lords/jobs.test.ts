/*
 * Checks how restsOf shares out the time that has passed among queued jobs, with the date held
 * still so that the seconds come out exactly.
 */
import { expect, test, vi } from 'vitest';
import { now } from '../world/clock';
import { restsOf } from './jobs';

vi.useFakeTimers({ toFake: ['Date'] });

test('what waits for its turn has gone on while its lord was away', () => {
  // The first job ended 15 seconds ago and the others have no end yet. The second used 10 of those
  // seconds and is done; the third has had 5 of its 10.
  const jobs = [-15, 0, 0].map((since, id) => ({ id, num: 1, seconds: 10, end: since && now() + since }));
  expect(restsOf(jobs)).toEqual([0, 0, 5]);
});
