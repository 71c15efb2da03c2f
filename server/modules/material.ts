import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { citiesOf } from '../cities.ts';
import { find, give, hurry, isOver, left, nextId, take } from '../estate.ts';
import { now, perPlayer, type Player } from '../player.ts';

interface Job {
  id: number;
  city: number;
  kind: number;
  num: number;
  seconds: number;
  /** Only the first of a forge's jobs runs; the others have none yet. */
  end: number;
}

const newJob = (city: number, kind: number, num: number): Job => ({ id: nextId(), city, kind, num, seconds: 1800 * num, end: 0 });

/** The smelters of the main city are at work. */
const jobsOf = perPlayer((player) => {
  const [{ id }] = citiesOf(player);
  return { list: [newJob(id, 5001, 3), newJob(id, 5001, 2)] };
});

/** The jobs of a forge: the first runs from the moment when it comes to be the first. */
function queue(player: Player, city: number, kind: number): Job[] {
  const jobs = jobsOf(player).list.filter((job) => job.city === city && job.kind === kind);
  if (jobs[0] && !jobs[0].end) jobs[0].end = now() + jobs[0].seconds;
  return jobs;
}

function drop(player: Player, gone: Job): void {
  jobsOf(player).list = jobsOf(player).list.filter((job) => job !== gone);
  queue(player, gone.city, gone.kind);
}

export default {
  NET_COMM_EQUIPMENTFORGINGLIST: (player, [, city]) => {
    const kinds = new Set(jobsOf(player).list.filter((job) => job.city === city).map(({ kind }) => kind));
    const arr = [...kinds].map((type) => ({ type, arr2: queue(player, city, type).map(({ id, num, seconds, end }) => ({ nDBId: id, nTime: end ? left(end) : seconds, nMatNum: num })) }));
    return { city, arr };
  },
  NET_COMM_EQUIPMENTFORGEBEGIN: (player, [, city, kind, num]) => {
    if (!find(rules.material_forge, 'nType', kind)) return { nCity: city, nResult: -1 };
    const job = newJob(city, kind, num);
    jobsOf(player).list.push(job);
    queue(player, city, kind);
    return { nCity: city, nResult: 1, nDBId: job.id, nMaterial: kind, nDelay: job.seconds, nNum: num };
  },
  NET_COMM_EQUIPMENTFORGECOMPLETE: (player, [, city, id]) => {
    const job = find(jobsOf(player).list, 'id', id);
    if (!job || !isOver(job.end)) return { nCity: city, nResult: -1, nDBId: id, nDelay: job ? left(job.end) : 0 };
    give(player, job.kind, job.num);
    drop(player, job);
    return { nCity: city, nResult: 1, nDBId: id };
  },
  NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: (player, [, city, id, item]) => {
    const job = find(jobsOf(player).list, 'id', id);
    if (!job || !take(player, item)) return { nCity: city, nResult: -2, nDBId: id };
    if (job.end) job.end = hurry(job.end, item, 1);
    else job.seconds = hurry(now() + job.seconds, item, 1) - now();
    return { nCity: city, nResult: 1, nProp: item, nDBId: id, nDelay: job.end ? left(job.end) : job.seconds };
  },
  NET_COMM_EQUIPMENTFORGECANCEL: (player, [, city, id]) => {
    const job = find(jobsOf(player).list, 'id', id);
    if (job) drop(player, job);
    return { nCity: city, nResult: job ? 1 : -1, nDBId: id };
  },
} satisfies Answers;
