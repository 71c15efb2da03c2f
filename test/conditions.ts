/**
 * What every test finds: the same chance, and a clock that begins at the same moment of the same zone and goes on from
 * there. Others can be chosen: SEED=7 CLOCK=2027-03-14T01:59 TZ=America/New_York npx vitest
 */
const { SEED = '1', CLOCK = '2026-03-11T10:00' } = process.env;
process.env.TZ ||= 'Asia/Shanghai';

let state = Number(SEED);
Math.random = () => {
  state = (state + 0x6d2b79f5) | 0;
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
};

const ahead = new Date(CLOCK).getTime() - Date.now();
const { now } = Date;
Date.now = () => now() + ahead;
globalThis.Date = new Proxy(Date, {
  construct: (date, given: [], type) => Reflect.construct(date, given.length ? given : [Date.now()], type),
});
