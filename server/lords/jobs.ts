import { now } from '../world/clock.ts';
import { hurry, left } from './estate.ts';

/** Work of a camp or a forge. One follows the other, while their lord is away too. */
export interface Job {
  id: number;
  num: number;
  seconds: number;
  /** Only the first of a queue runs; the others have none yet. */
  end: number;
}

/** The first of a queue runs from the moment when the one before it was done. */
export function running<J extends Job>(jobs: J[], since = now()): J[] {
  if (jobs[0] && !jobs[0].end) jobs[0].end = since + jobs[0].seconds;
  return jobs;
}

/** Seconds that each still takes, once those before it are done. */
export function restsOf(jobs: readonly Job[]): number[] {
  let passed = jobs.length ? now() - jobs[0].end : 0;
  return jobs.map(({ seconds, end }) => {
    if (end) return left(end);
    const rest = Math.max(seconds - Math.max(passed, 0), 0);
    passed -= seconds;
    return rest;
  });
}

/** Items shorten a job. Gives the seconds that are left of it. */
export function hasten(job: Job, item: number, count = 1): number {
  if (job.end) return left((job.end = hurry(job.end, item, count)));
  return (job.seconds = hurry(now() + job.seconds, item, count) - now());
}
