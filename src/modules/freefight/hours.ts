/** Hours of the tournaments by the day of the week, Sunday 0. */
const HOURS: Readonly<Record<number, number>> = { 0: 22, 1: 16, 3: 16, 5: 22 };
/** A test server holds them daily, at many hours of the day. */
const TEST_HOURS: readonly number[] = [9, 10, 12, 14, 15, 16, 18];

/** The hour of the day's tournament, or of the one that a test server holds now. */
export function tournamentHour(day: number, hour: number, isTest: boolean): number | undefined {
  return isTest && TEST_HOURS.includes(hour) ? hour : HOURS[day];
}
export const TOURNAMENT_LENGTH = 1800;

const HOUR = 3_600_000;

/** When the tournament begins that takes lords in at a moment, or else the next one. */
export function nextTournament(time: number, isTest: boolean): number {
  let begin = time - (time % HOUR);
  const isHeld = (): boolean => {
    const date = new Date(begin);
    return tournamentHour(date.getUTCDay(), date.getUTCHours(), isTest) === date.getUTCHours();
  };
  while (!isHeld() || begin + 1000 * TOURNAMENT_LENGTH <= time) begin += HOUR;
  return begin;
}
