import { WorldTimer } from '../../core/WorldTimer';
import { DOORS_CLOSE, SIGN_UP } from '../../rules/contests';

/** A contest of the day: the hour at which it begins, its length in seconds, and whether it is held. */
export interface ContestHours {
  nOpen: number;
  nBegin: number;
  nDelay: number;
}

export type Phase = 'before' | 'signUp' | 'fight';

const DAY = 86400;

/** How far a contest is, the seconds until that changes, and how long ago its fights began. */
export interface Stage {
  phase: Phase;
  left: number;
  fought?: number;
}

/** The contest that is on or comes next, and how far it is; nothing where none is held. */
export function contestAt<C extends ContestHours>(contests: readonly (C | undefined)[], time = WorldTimer.getTime()): (Stage & { contest: C }) | undefined {
  const second = Math.floor(time / 1000) % DAY;
  const held = contests.filter((contest): contest is C => Number(contest?.nOpen) === 1).sort((a, b) => a.nBegin - b.nBegin);
  const passedOf = ({ nBegin }: ContestHours): number => second - nBegin * 3600;
  const lengthOf = ({ nDelay }: ContestHours): number => nDelay - (nDelay % 60);
  const contest = held.find((next) => passedOf(next) < lengthOf(next));
  if (!contest) return held[0] && { contest: held[0], phase: 'before', left: DAY - passedOf(held[0]) };
  const passed = passedOf(contest);
  if (passed < 0) return { contest, phase: 'before', left: -passed };
  if (passed < DOORS_CLOSE) return { contest, phase: 'signUp', left: SIGN_UP - passed };
  return { contest, phase: 'fight', left: lengthOf(contest) - passed, fought: passed - SIGN_UP };
}

/** Whether players can sign up now for one of the contests. */
export const isSignUpOpen = (contests: readonly (ContestHours | undefined)[]): boolean => contestAt(contests)?.phase === 'signUp';
