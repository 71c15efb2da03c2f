import { contestAt, type ContestHours, type Stage } from '../compete/signUp';

/** The days of the month and of the week on which the contest is held: "1,15" and "3,6". */
interface Days {
  date?: string;
  week?: string;
}

const DAY = 86_400_000;
/** No day is further away. */
const FAR = 400;

/** The contest of the day, or the first one of the next day on which any is held. */
export function contestDay(contests: readonly (ContestHours | undefined)[], { date = '', week = '' }: Days, time: number): Stage | undefined {
  const [dates, weekdays] = [date.split(','), week.split(',')];
  const midnight = (days: number): number => (Math.floor(time / DAY) + days) * DAY;
  const isHeld = (days: number): boolean => {
    const day = new Date(midnight(days));
    return dates.includes(String(day.getUTCDate())) || weekdays.includes(String(day.getUTCDay()));
  };
  const next = contestAt(contests, time);
  if (!next || (isHeld(0) && time + next.left * 1000 < midnight(1))) return next;
  let days = 1;
  while (days < FAR && !isHeld(days)) days++;
  const first = contestAt(contests, midnight(days))!;
  return { phase: 'before', left: Math.floor((midnight(days) - time) / 1000) + (first.phase === 'before' ? first.left : 0) };
}
