/*
 * Answers the requests about soldiers: enlisting them in a city's camp, sending them away, and
 * sharing them out among the generals. Enlisted soldiers wait in the queue `jobs`, pass into the
 * camp's `free` count when the client asks for them after their time, and from there go to a
 * general or home. `release` brings a general's soldiers back to the camp, so those who change
 * hands go through `free`. After a change to the queue `running` is called again for the jobs that
 * remain.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { campOf, change, isTaken, job, recruitsIn, release, replenish, troopsIn } from '../lords/camps.ts';
import { did } from '../lords/deeds.ts';
import { earn, spend } from '../lords/economy.ts';
import { dueIn, find, type General, generalOf, generalsOf, isOver, takeFor } from '../lords/estate.ts';
import { hasten, running } from '../lords/jobs.ts';
import { isLocked } from '../lords/lock.ts';
import { please, tellSupplies } from '../lords/loyalty.ts';
import { armsOf } from '../lords/strength.ts';
import { levelOf, usageOf } from '../lords/works.ts';
import type { Player } from '../world/player.ts';

/** Those of a city in the formation, or those in its rest house. */
const group = (player: Player, city: number, resting: number): General[] =>
  generalsOf(player).filter(({ nCity, nPos, nState }) => nCity === city && nPos < 0 === resting > 0 && nState !== 2);

/** Gives a city back what so many soldiers have cost it. */
function repay(player: Player, city: number, type: number, num: number): void {
  // An unknown type has no price, so the empty rule stands in and nothing is looked up on
  // undefined.
  earn(player, find(rules.arms, 'nType', type) ?? {}, city, num);
  tellSupplies(player, city);
}

export default {
  NET_COMM_ARMYINFO: (player, { city }) => ({ cityId: city, arr: troopsIn(player, city) }),
  NET_COMM_CAMPQUEUE: (player, { city }) => ({ cityId: city, arr: recruitsIn(player, city).map(({ id, type, num, rest }) => ({ nDBId: id, nType: type, nNum: num, nDelay: rest })) }),
  NET_COMM_CAMPENLISTRWQUEST: (player, { city, type, num }) => {
    const camp = campOf(player, city);
    const rule = find(rules.arms, 'nType', type);
    // `spend` stands last, so supplies go only when all the other conditions hold: at least one
    // soldier, fewer than three jobs, a known type and a camp high enough for it.
    if (num < 1 || camp.jobs.length >= 3 || !rule || levelOf(player, city, C.BUILDING_CAMP) < rule.nBuilding.$.lv || !spend(player, rule, city, num)) return { nCityId: city, nResult: -1 };
    // The usages are percentages on top of the normal speed: 20 from the camp and 30 from the
    // other building make 1.5.
    const speed = 1 + (usageOf(player, city, C.BUILDING_CAMP) + usageOf(player, city, C.BUILDING_GENERAL)) / 100;
    const next = job(type, num, speed);
    camp.jobs.push(next);
    running(camp.jobs);
    // Nobody likes to see his sons go.
    please(player, city, -1);
    return { nCityId: city, nDBid: next.id, nType: type, nNum: num, nResult: 1, nDelay: next.seconds };
  },
  NET_COMM_CAMPENLISTCOMPLETE: (player, { city, id }) => {
    const camp = campOf(player, city);
    // Soldiers are handed out from the head of the queue alone, even if a later id is asked for.
    const [first] = running(camp.jobs);
    // One that waits behind another is asked for again once that is done.
    if (first?.id !== id || !isOver(first.end)) return { nCityId: city, nDBid: id, nDelay: find(camp.jobs, 'id', id) ? dueIn(first.end) : 0, nResult: -1 };
    change(camp, first.type, first.num);
    did(player, `enlist ${first.type}`, first.num);
    camp.jobs.shift();
    // The next job is handed the moment when this one ended, not the present one, as the client
    // may ask late.
    running(camp.jobs, first.end);
    return { nCityId: city, nDBid: id, nResult: 1 };
  },
  NET_COMM_CAMPSPEEDUP: (player, { city, nArmId: id, nPropId: item, nNum: count }) => {
    const speeded = find(running(campOf(player, city).jobs), 'id', id);
    // The job is looked for first, so no items are used up for one that is gone.
    if (!speeded || !takeFor(player, C.SCIENCETYPE_CAMPSPEEDUP, item, count)) return { nCityId: city, nResult: -1 };
    return { nCityId: city, nDBid: id, nPropId: item, nNum: count, nDelay: hasten(speeded, item, count), nResult: 1 };
  },
  NET_COMM_CAMPCANCEL: (player, { city, DBId }) => {
    const camp = campOf(player, city);
    const gone = find(camp.jobs, 'id', DBId);
    if (!gone) return { nCityId: city, nDBid: DBId, nResult: -1 };
    camp.jobs = camp.jobs.filter((entry) => entry !== gone);
    running(camp.jobs);
    // Soldiers who were never finished give back their whole price, unlike those who are
    // dismissed.
    repay(player, city, gone.type, gone.num);
    return { nCityId: city, nDBid: DBId, nResult: 1 };
  },
  NET_COMM_CAMPDISMISS: (player, { city, type, password }) => {
    // Comes before anything is changed, so a locked dismissal leaves soldiers and supplies as they
    // are.
    if (isLocked(player, 'bSoldierDismiss', password)) return { nCityId: city, nType: type, nResult: -100 };
    const { free } = campOf(player, city);
    // One touch sends them all home, so half of their price comes back.
    repay(player, city, type, (free.get(type) ?? 0) / 2);
    // Deleting comes after the repayment, which still needs the count: 50 soldiers bring back the
    // price of 25. The result is 1 if there was an entry for the type and 0 if not.
    return { nCityId: city, nType: type, nResult: Number(free.delete(type)) };
  },

  NET_COMM_SOLDIERDISTRIBUTE: (player, { city, id, type, num }) => {
    const camp = campOf(player, city);
    const general = generalOf(player, id);
    // Soldiers of the same type whom he already leads can be given to him again, so they count as
    // available. With 30 free and 20 under him he may ask for 50, as far as `armsOf` lets him lead
    // so many.
    const own = general?.nArmType === type ? general.nArmsNum : 0;
    if (general?.nCity !== city || general.nState === 2 || num > Math.min((camp.free.get(type) ?? 0) + own, armsOf(player, general))) return { nCityId: city, nId: id, nResult: -1 };
    if (isTaken(player, general, type)) return { nCityId: city, nId: id, nResult: -145 };
    // His old soldiers go back first, then the new number is taken out. In the example `free` goes
    // from 30 to 50 and then to 0; the other way round it would drop to -20 in between.
    release(camp, general);
    change(camp, type, -num);
    // With 0 soldiers he has no type any more, but `lastArm` still keeps the one that was asked
    // for.
    Object.assign(general, { nArmType: num ? type : 0, nArmsNum: num, lastArm: type });
    return { nCityId: city, nId: id, nType: type, nNum: num };
  },
  NET_COMM_SOLDIERDISSOLVE: (player, { city, id }) => {
    const general = generalOf(player, id);
    // An unknown general fails here too, since undefined is not the city.
    if (general?.nCity !== city || general.nState === 2) return { nCityId: city, nId: id, nResult: -1 };
    release(campOf(player, city), general);
    return { nCityId: city, nId: id, nResult: 1 };
  },
  // `nAssist` chooses between the generals in the formation and those resting, and each is
  // answered with the number that `replenish` gives.
  NET_COMM_SOLDIERSUPPLY: (player, { city, nAssist: resting }) => ({
    nCityId: city, arr: group(player, city, resting).map((general) => ({ nId: general.nId, nArmNum: replenish(player, general) })),
  }),
  /** The client hears of each general by himself. */
  NET_COMM_SOLDIERALLOUT: (player, { city, nAssist: resting }) => {
    // The handler returns nothing itself; each general's dismissal goes out as a message of the
    // kind that answers a single one.
    for (const general of group(player, city, resting)) {
      release(campOf(player, city), general);
      player.push('NET_COMM_SOLDIERDISSOLVE', { nCityId: city, nId: general.nId, nResult: 1 });
    }
  },
} satisfies Answers;
