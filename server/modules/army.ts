import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { citiesOf, type City } from '../cities.ts';
import { now } from '../clock.ts';
import { did } from '../deeds.ts';
import { spend } from '../economy.ts';
import { find, generalOf, generalsOf, hurry, isOver, left, nextId, take, type General } from '../estate.ts';
import { please } from '../loyalty.ts';
import { isNew, type Player } from '../player.ts';
import { armsOf } from '../strength.ts';
import { levelOf, usageOf } from '../works.ts';
import { isLocked } from './locker.ts';

interface Job {
  id: number;
  type: number;
  num: number;
  seconds: number;
  /** Only the first of a city's jobs runs; the others have none yet. */
  end: number;
}

interface Camp {
  /** Soldiers whom nobody leads, by type. */
  free: Map<number, number>;
  jobs: Job[];
}

const job = (type: number, num: number, speed = 1): Job => ({ id: nextId(), type, num, seconds: Math.floor((find(rules.arms, 'nType', type)!.nTime * num) / speed), end: 0 });

const camps = new WeakMap<City, Camp>();

/** The main city has an army of every kind, and recruits; a new one only militia. */
function campOf(player: Player, cityId: number): Camp {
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

/** The first job runs from the moment when it comes to be the first. */
function running({ jobs }: Camp): Job[] {
  if (jobs[0] && !jobs[0].end) jobs[0].end = now() + jobs[0].seconds;
  return jobs;
}

const change = ({ free }: Camp, type: number, by: number): void => void free.set(type, (free.get(type) ?? 0) + by);

export const freeSoldiers = (player: Player, city: number, type: number): number => campOf(player, city).free.get(type) ?? 0;

/** Soldiers whom nobody leads leave a city, or come to it. */
export const moveSoldiers = (player: Player, city: number, type: number, by: number): void => change(campOf(player, city), type, by);

/** Free soldiers of his city join a general, of the kind that he led last. Tells how many. */
export function replenish(player: Player, general: General): number {
  const camp = campOf(player, general.nCity);
  const added = Math.max(Math.min(camp.free.get(general.lastArm) ?? 0, armsOf(player, general) - general.nArmsNum), 0);
  change(camp, general.lastArm, -added);
  general.nArmsNum += added;
  if (added) general.nArmType = general.lastArm;
  return added;
}

function release(camp: Camp, general: General): void {
  if (general.nArmType) change(camp, general.nArmType, general.nArmsNum);
  general.nArmType = general.nArmsNum = 0;
}

/** Those of a city in the formation, or those in its rest house. */
const group = (player: Player, city: number, resting: number): General[] =>
  generalsOf(player).filter(({ nCity, nPos, nState }) => nCity === city && nPos < 0 === resting > 0 && nState !== 2);

export default {
  NET_COMM_ARMYINFO: (player, [, city]) => {
    const { free } = campOf(player, city);
    const led = (type: number): number => generalsOf(player).reduce((sum, g) => sum + (g.nCity === city && g.nArmType === type ? g.nArmsNum : 0), 0);
    return { cityId: city, arr: rules.arms.map(({ nType }) => ({ nType, nNumber: (free.get(nType) ?? 0) + led(nType), nFree: free.get(nType) ?? 0 })) };
  },
  NET_COMM_CAMPQUEUE: (player, [, city]) => ({
    cityId: city, arr: running(campOf(player, city)).map(({ id, type, num, seconds, end }) => ({ nDBId: id, nType: type, nNum: num, nDelay: end ? left(end) : seconds })),
  }),
  NET_COMM_CAMPENLISTRWQUEST: (player, [, city, type, num]) => {
    const camp = campOf(player, city);
    const rule = find(rules.arms, 'nType', type);
    if (num < 1 || camp.jobs.length >= 3 || !rule || levelOf(player, city, C.BUILDING_CAMP) < rule.nBuilding.$.lv || !spend(player, rule, city, num)) return { nCityId: city, nResult: -1 };
    const speed = 1 + (usageOf(player, city, C.BUILDING_CAMP) + usageOf(player, city, C.BUILDING_GENERAL)) / 100;
    const next = job(type, num, speed);
    camp.jobs.push(next);
    running(camp);
    // Nobody likes to see his sons go.
    please(player, city, -1);
    return { nCityId: city, nDBid: next.id, nType: type, nNum: num, nResult: 1, nDelay: next.seconds };
  },
  NET_COMM_CAMPENLISTCOMPLETE: (player, [, city, id]) => {
    const camp = campOf(player, city);
    const first = running(camp)[0];
    if (first?.id !== id || !isOver(first.end)) return { nCityId: city, nDBid: id, nDelay: first ? left(first.end) : 0, nResult: -1 };
    change(camp, first.type, first.num);
    did(player, `enlist ${first.type}`, first.num);
    camp.jobs.shift();
    running(camp);
    return { nCityId: city, nDBid: id, nResult: 1 };
  },
  NET_COMM_CAMPSPEEDUP: (player, [, city, id, item, count]) => {
    const speeded = find(running(campOf(player, city)), 'id', id);
    if (!speeded || count < 1 || !take(player, item, count)) return { nCityId: city, nResult: -1 };
    if (speeded.end) speeded.end = hurry(speeded.end, item, count);
    else speeded.seconds = hurry(now() + speeded.seconds, item, count) - now();
    return { nCityId: city, nDBid: id, nPropId: item, nNum: count, nDelay: speeded.end ? left(speeded.end) : speeded.seconds, nResult: 1 };
  },
  NET_COMM_CAMPCANCEL: (player, [, city, id]) => {
    const camp = campOf(player, city);
    if (!find(camp.jobs, 'id', id)) return { nCityId: city, nDBid: id, nResult: -1 };
    camp.jobs = camp.jobs.filter((entry) => entry.id !== id);
    running(camp);
    return { nCityId: city, nDBid: id, nResult: 1 };
  },
  NET_COMM_CAMPDISMISS: (player, [, city, type, password]) => {
    const nResult = isLocked(player, 'bSoldierDismiss', password) ? -100 : Number(campOf(player, city).free.delete(type));
    return { nCityId: city, nType: type, nResult };
  },

  NET_COMM_SOLDIERDISTRIBUTE: (player, [, city, id, type, num]) => {
    const camp = campOf(player, city);
    const general = generalOf(player, id);
    const own = general?.nArmType === type ? general.nArmsNum : 0;
    if (general?.nCity !== city || general.nState === 2 || num < 0 || num > (camp.free.get(type) ?? 0) + own) return { nCityId: city, nId: id, nResult: -1 };
    release(camp, general);
    change(camp, type, -num);
    Object.assign(general, { nArmType: num ? type : 0, nArmsNum: num, lastArm: type });
    return { nCityId: city, nId: id, nType: type, nNum: num };
  },
  NET_COMM_SOLDIERDISSOLVE: (player, [, city, id]) => {
    const general = generalOf(player, id);
    if (general?.nCity !== city) return { nCityId: city, nId: id, nResult: -1 };
    release(campOf(player, city), general);
    return { nCityId: city, nId: id, nResult: 1 };
  },
  NET_COMM_SOLDIERSUPPLY: (player, [, city, resting]) => ({
    nCityId: city, arr: group(player, city, resting).map((general) => ({ nId: general.nId, nArmNum: replenish(player, general) })),
  }),
  /** The client hears of each general by himself. */
  NET_COMM_SOLDIERALLOUT: (player, [, city, resting]) => {
    for (const general of group(player, city, resting)) {
      release(campOf(player, city), general);
      player.push('NET_COMM_SOLDIERDISSOLVE', { nCityId: city, nId: general.nId, nResult: 1 });
    }
  },
} satisfies Answers;
