import { fight, type Side } from './battle.ts';
import { now, onSecond } from './player.ts';
import { rivals } from './rivals.ts';
import { wildArmy } from './wild.ts';

/** A row of a schedule: the hour at which a contest begins, its length in seconds, and whether it is held. */
export interface Contest {
  nOpen: number;
  nBegin: number;
  nDelay: number;
}

const DAY = 86400;
const STRONGEST = 41;
const secondOfDay = (moment: number): number => {
  const time = new Date(1000 * moment);
  return (time.getHours() * 60 + time.getMinutes()) * 60 + time.getSeconds();
};

/** The contest that is on by the server's clock, and how many seconds ago it began. */
export function underWay<T extends Contest>(schedule: readonly T[], moment = now()): { contest: T; passed: number } | undefined {
  const second = secondOfDay(moment);
  const contest = schedule.find(({ nOpen, nBegin, nDelay }) => nOpen === 1 && second >= nBegin * 3600 && second < nBegin * 3600 + nDelay);
  return contest && { contest, passed: second - contest.nBegin * 3600 };
}

/** Seconds until the clock next shows an hour such as 20.5: a test lets them pass, and the contest of that hour begins. */
export const until = (hour: number): number => (hour * 3600 - secondOfDay(now()) + DAY) % DAY;

/** Acts once, so many seconds from now by the server's clock. Gives a function that calls it off. */
export function later(seconds: number, act: () => void): () => void {
  const due = now() + seconds;
  const stop = onSecond((moment) => {
    if (moment < due) return;
    stop();
    act();
  });
  return stop;
}

/** A lord of the computer's who has come to a contest. */
export interface Challenger {
  name: string;
  /** The troop under whose picture he marches. */
  kind: number;
  side: Side;
}

/** Lords who have come with their armies, the most famous first: he is as strong as asked, the last half as strong. */
export function company(count: number, strength: number, lords: readonly { name: string }[] = rivals): Challenger[] {
  return lords.slice(0, count).map(({ name }, i) => {
    const side = wildArmy(name, Math.max(Math.round(strength * (1 - i / 2 / count)), 1));
    return { name, kind: kindOf(side), side };
  });
}

/** How strong an army of the computer's has to be to stand up to a side. */
export function strengthOf(side: Side): number {
  let strength = 1;
  while (strength < STRONGEST && fight(side, wildArmy('', strength)).winner === 1) strength++;
  return strength;
}

/** The troop of which a side has most. */
export function kindOf({ generals }: Side): number {
  const soldiers = new Map<number, number>();
  for (const { nArmType, nArmsNum } of generals) soldiers.set(nArmType, (soldiers.get(nArmType) ?? 0) + nArmsNum);
  return [...soldiers].sort(([, a], [, b]) => b - a)[0]?.[0] ?? 0;
}

export const soldiersOf = ({ generals }: Pick<Side, 'generals'>): number => generals.reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
