import { setTimeout } from 'node:timers/promises';

const LATE = 30_000;

/** Fails where an answer does not come, instead of waiting for ever. */
export const inTime = <T>(question: string, answer: Promise<T>): Promise<T> =>
  Promise.race([answer, setTimeout(LATE, undefined, { ref: false }).then(() => { throw new Error(`No answer: ${question}`); })]);
