import { WorldTimer } from '../../core/WorldTimer';

/** A contest of the day: the hour at which it begins, its length in seconds, and whether it is held. */
export interface Contest {
  nOpen: number;
  nBegin: number;
  nDelay: number;
}

/** Whether players can sign up now for one of the contests: for ten minutes less two seconds, from its hour on. */
export function isSignUpOpen(contests: readonly (Contest | undefined)[]): boolean {
  const now = new Date(WorldTimer.getTime());
  const second = (now.getHours() * 60 + now.getMinutes()) * 60 + now.getSeconds();
  return contests.some((contest) => {
    if (Number(contest?.nOpen) !== 1) return false;
    const passed = second - contest!.nBegin * 3600;
    return passed >= 0 && passed < 598 && Math.floor(passed / 60) < Math.floor(contest!.nDelay / 60);
  });
}
