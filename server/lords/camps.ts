import { rules } from '../../data/rules/index.ts';
import { citiesOf, type City } from '../world/cities.ts';
import { isNew, type Player } from '../world/player.ts';
import { find, generalsOf, nextId, type General } from './estate.ts';
import { restsOf, running, type Job } from './jobs.ts';
import { armsOf } from './strength.ts';

interface Recruits extends Job {
  type: number;
}

interface Camp {
  /** Soldiers whom nobody leads, by type. */
  free: Map<number, number>;
  jobs: Recruits[];
}

export const job = (type: number, num: number, speed = 1): Recruits => ({ id: nextId(), type, num, seconds: Math.max(1, Math.floor((find(rules.arms, 'nType', type)!.nTime * num) / speed)), end: 0 });

const camps = new WeakMap<City, Camp>();

/** The main city has an army of every kind, and recruits; a new one only militia. */
export function campOf(player: Player, cityId: number): Camp {
  const city = find(citiesOf(player), 'id', cityId);
  if (!city) return { free: new Map(), jobs: [] };
  if (!camps.has(city)) {
    const isMain = citiesOf(player)[0] === city;
    camps.set(city, isMain && isNew(player) ? { free: new Map([[1, 600]]), jobs: [] } : {
      free: new Map(isMain ? [[1, 2500], [2, 1800], [3, 900], [4, 700], [5, 400], [8, 1200], [9, 350], [6, 150]] : [[1, 800], [3, 300]]),
      jobs: isMain ? [job(2, 60), job(8, 200)] : [],
    });
  }
  return camps.get(city)!;
}

/** The recruits of a city, with the seconds that they still need. */
export function recruitsIn(player: Player, city: number): (Recruits & { rest: number })[] {
  const jobs = running(campOf(player, city).jobs);
  const rests = restsOf(jobs);
  return jobs.map((entry, i) => ({ ...entry, rest: rests[i] }));
}

/** The soldiers of a city by type, and those of them whom nobody leads. */
export function troopsIn(player: Player, city: number): { nType: number; nNumber: number; nFree: number }[] {
  const { free } = campOf(player, city);
  const led = (type: number): number => generalsOf(player).reduce((sum, { nCity, nArmType, nArmsNum }) => sum + (nCity === city && nArmType === type ? nArmsNum : 0), 0);
  return rules.arms.map(({ nType }) => ({ nType, nNumber: (free.get(nType) ?? 0) + led(nType), nFree: free.get(nType) ?? 0 }));
}

export const change = ({ free }: Camp, type: number, by: number): void => void free.set(type, (free.get(type) ?? 0) + by);

export const freeSoldiers = (player: Player, city: number, type: number): number => campOf(player, city).free.get(type) ?? 0;

/** Soldiers whom nobody leads leave a city, or come to it. */
export const moveSoldiers = (player: Player, city: number, type: number, by: number): void => change(campOf(player, city), type, by);

/** Those whom only one general of a lord leads. */
const ELEPHANTS = 31;
export const isTaken = (player: Player, { nId }: General, type: number): boolean => type === ELEPHANTS && generalsOf(player).some((other) => other.nId !== nId && other.nArmType === type);

/** Free soldiers of his city join a general, of the kind that he led last, and no more than asked. Tells how many. */
export function replenish(player: Player, general: General, most = Infinity): number {
  if (isTaken(player, general, general.lastArm)) return 0;
  const camp = campOf(player, general.nCity);
  const added = Math.max(Math.min(camp.free.get(general.lastArm) ?? 0, armsOf(player, general) - general.nArmsNum, most), 0);
  change(camp, general.lastArm, -added);
  general.nArmsNum += added;
  if (added) general.nArmType = general.lastArm;
  return added;
}

export function release(camp: Camp, general: General): void {
  if (general.nArmType) change(camp, general.nArmType, general.nArmsNum);
  general.nArmType = general.nArmsNum = 0;
}
