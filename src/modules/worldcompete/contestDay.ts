import { contestAt, type Contest, type Phase } from '../compete/signUp';

/** The days of the month and of the week on which the contest is held: "1,15" and "3,6". */
interface Days {
  date?: string;
  week?: string;
}

/** No day is further away. */
const FAR = 400;

/** The contest of the day, or the first one of the next day on which any is held. */
export function contestDay(contests: readonly (Contest | undefined)[], { date = '', week = '' }: Days, time: number): { phase: Phase; left: number } | undefined {
  const [dates, weekdays] = [date.split(','), week.split(',')];
  const isHeld = (day: Date): boolean => dates.includes(String(day.getDate())) || weekdays.includes(String(day.getDay()));
  const today = new Date(time);
  const midnight = (days: number): number => new Date(today.getFullYear(), today.getMonth(), today.getDate() + days).getTime();
  const next = contestAt(contests, time);
  if (!next || (isHeld(today) && time + next.left * 1000 < midnight(1))) return next;
  let days = 1;
  while (days < FAR && !isHeld(new Date(midnight(days)))) days++;
  const first = contestAt(contests, midnight(days))!;
  return { phase: 'before', left: Math.floor((midnight(days) - time) / 1000) + (first.phase === 'before' ? first.left : 0) };
}
