import { dateAt, today } from '../world/clock.ts';

const DAY = 86400;
const chinese = new Intl.DateTimeFormat('en-u-ca-chinese', { month: 'numeric', day: 'numeric', timeZone: 'UTC' });
/** The first months of these years begin within minutes of midnight: a day earlier, or later, than `Intl` says. */
const SLIPS: Readonly<Record<string, number>> = { 2027: 1, 2030: -1 };

/** Their days in the order of their rules, by our calendar or by the Chinese one. */
const holidaysOf = (year: number): string[] => ['01-01', '1/1', '1/15', year % 4 < 2 ? '04-04' : '04-05', '5/5', '7/7', '8/15', '10-01', '9/9', '12-25'];

/** The holiday of a day, or else the next one: its number, its date, and whether it is there. */
export function holidayFrom(moment: number): { id: number; date: string; isToday: boolean } {
  for (let ahead = 0; ; ahead++) {
    const date = today(moment + ahead * DAY);
    const [year, month] = date.split('-').map(Number);
    const slip = month < 4 ? (SLIPS[year] ?? 0) : 0;
    const names = [date.slice(5), chinese.format(dateAt(moment + (ahead + slip) * DAY))];
    const id = 1 + holidaysOf(year).findIndex((name) => names.includes(name));
    if (id) return { id, date, isToday: !ahead };
  }
}
