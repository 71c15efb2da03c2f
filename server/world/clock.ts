const DAY = 86400;
/** So many seconds is the server's day behind that of Greenwich. The clock keeps the zone in which it was started: every day has 24 hours. */
export const ZONE = 60 * new Date().getTimezoneOffset();

let ahead = 0;

/** The server's time in seconds. */
export const now = (): number => Math.floor(Date.now() / 1000) + ahead;

/** A moment as the server's clock shows it, read by `getUTC…`. */
export const dateAt = (moment: number): Date => new Date(1000 * (moment - ZONE));

/** The server's date, as "2026-01-31". */
export const today = (moment = now()): string => dateAt(moment).toISOString().slice(0, 10);

/** Counts the server's days. */
export const dayNumber = (): number => Math.floor((now() - ZONE) / DAY);

/** Seconds since the last midnight. */
export const secondOfDay = (moment = now()): number => (moment - ZONE) % DAY;

/** Seconds until the clock next shows an hour such as 20.5: a test lets them pass, and the contest of that hour begins. */
export const until = (hour: number): number => (hour * 3600 - secondOfDay() + DAY) % DAY;

/** They are called once in every second. */
export const hearers = new Set<(now: number) => void>();
let heard = 0;

/** Calls back once in every second of the server's clock, those that a test lets pass included. Gives a function that ends it. */
export function onSecond(hear: (now: number) => void): () => void {
  if (!hearers.size) heard = now();
  hearers.add(hear);
  return () => void hearers.delete(hear);
}

/** Does something at a moment; if that has passed, at the next second. */
export function at(moment: number, deed: () => void): void {
  const end = onSecond((time) => {
    if (time < moment) return;
    end();
    deed();
  });
}

/** Does what nobody waits for. If it fails, that is noted, and everything else goes on. */
export function safely(deed: () => void): void {
  try {
    deed();
  } catch (error) {
    console.error(error);
  }
}

function tick(run: typeof safely): void {
  while (hearers.size && heard < now()) {
    heard++;
    for (const hear of [...hearers]) run(() => hear(heard));
  }
}
setInterval(tick, 1000, safely).unref();

/** Lets time pass that a test will not wait for. It hears of what fails. */
export function passTime(seconds: number): void {
  if (!hearers.size) return void (ahead += seconds);
  for (let i = 0; i < seconds; i++) {
    ahead++;
    tick((deed) => deed());
  }
}

/** Does something after so many seconds; none: after what is being done now. */
export const later = (seconds: number, deed: () => void): void => void (seconds ? setTimeout(safely, 1000 * seconds, deed) : setImmediate(safely, deed)).unref();

/** Gives a call for something that is done after what is being done now, once for all who call for it in this moment. */
export function soon(deed: () => void): () => void {
  let isDue = false;
  return () => {
    if (!isDue) later(0, () => {
      isDue = false;
      deed();
    });
    isDue = true;
  };
}
