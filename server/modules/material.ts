/*
 * Makes materials in the forges, elixirs at the alchemist's, better materials by blending, and
 * equipment from guide books. Forges and alchemist work through jobs that lie in one list per
 * player; queue picks those of one city and kind and hands them to running. Beginning adds a job,
 * completing gives the goods and drops it, cancelling only drops it. Blending and equipment need
 * no job and are done within the call.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { elixirOf, elixirs } from '../../src/rules/elixirs.ts';
import type { Answers } from '../answers.ts';
import { owns, spend } from '../lords/economy.ts';
import { gain } from '../lords/equipment.ts';
import { bag, dueIn, find, give, isOver, nextId, take, takeFor } from '../lords/estate.ts';
import { hasten, restsOf, running, type Job } from '../lords/jobs.ts';
import { knowledge, levelOf, usageOf } from '../lords/works.ts';
import { citiesOf, removals } from '../world/cities.ts';
import { type Given, perPlayer, type Player } from '../world/player.ts';

interface Forging extends Job {
  city: number;
  kind: number;
}

/**
 * The seconds cover the whole batch: 3 pieces at 1200 each take 3600. The end is 0 at first, so
 * whoever adds a job calls queue before he answers.
 */
const newJob = (city: number, kind: number, num: number, seconds = 1200): Forging => ({ id: nextId(), city, kind, num, seconds: seconds * num, end: 0 });

const FORGES: Record<number, number> = {
  [C.MATERIAL_IRON]: C.BUILDING_FORGEIRON, [C.MATERIAL_PAPER]: C.BUILDING_FORGEPAPER, [C.MATERIAL_WOOD]: C.BUILDING_FORGEWOOD, [C.MATERIAL_SCALE]: C.BUILDING_FORGESCALE,
};
/** What kind of items each forge works faster with; the alchemist takes what horses are trained with. */
const HASTE: Record<number, number> = {
  [C.MATERIAL_IRON]: C.SCIENCETYPE_FROGEIRONSPEEDUP, [C.MATERIAL_PAPER]: C.SCIENCETYPE_FROGEPAPERSPEEDUP, [C.MATERIAL_WOOD]: C.SCIENCETYPE_FROGEWOODSPEEDUP, [C.MATERIAL_SCALE]: C.SCIENCETYPE_FROGESCALESPEEDUP,
};
/** What a workshop's guide books are about, and the science that it takes. */
const CRAFTS: Record<number, { kind: number; science: number }> = {
  [C.BUILDING_PRODUCEWEAPON]: { kind: 1, science: 40 }, [C.BUILDING_PRODUCEBOOK]: { kind: 2, science: 43 },
  [C.BUILDING_PRODUCEGROCERY]: { kind: 3, science: 42 }, [C.BUILDING_PRODUCEARMOR]: { kind: 4, science: 41 },
};

/** The smelters of the main city are at work. */
const jobsOf = perPlayer((player) => {
  // Both jobs are of one kind in the first city, so they share a queue: 3 pieces for 3600 seconds
  // and 2 for 2400.
  const [{ id }] = citiesOf(player);
  return { list: [newJob(id, 5001, 3), newJob(id, 5001, 2)] };
}, () => ({ list: [] }));

// Jobs are found by the number of their city. When that number changes they have to follow, or
// queue would no longer find them under the new one.
removals.add((player, from, to) => {
  for (const job of jobsOf(player).list) if (job.city === from) job.city = to;
});

/** The jobs of a forge. */
const queue = (player: Player, city: number, kind: number, since?: number): Forging[] =>
  running(jobsOf(player).list.filter((job) => job.city === city && job.kind === kind), since);

/**
 * Takes out one job and runs the rest of its queue again. A finished job passes its own end as
 * since, so the next can be reckoned from that moment and not from when the player asked; a
 * cancelled one passes nothing. The list is replaced, not changed in place, so read it anew from
 * jobsOf afterwards.
 */
function drop(player: Player, gone: Forging, since?: number): void {
  jobsOf(player).list = jobsOf(player).list.filter((job) => job !== gone);
  queue(player, gone.city, gone.kind, since);
}

/** The alchemist makes one kind at a time, and more of it the better he is. */
function refine(player: Player, city: number, kind: number, num: number): Given<'NET_COMM_EQUIPMENTFORGEBEGIN'> {
  // Relies on the caller having found an elixir of this kind, as NET_COMM_EQUIPMENTFORGEBEGIN
  // does.
  const { level, good, amount, hours } = elixirOf(kind)!;
  // Looks at the queues of all elixirs, since a job of another kind keeps the alchemist of this
  // city busy too.
  const busy = elixirs.some(({ type }) => queue(player, city, type).length > 0);
  if (busy || num < 1 || levelOf(player, city, C.BUILDING_LIANDAN) < level || num > usageOf(player, city, C.BUILDING_LIANDAN)) return { nCity: city, nResult: -1 };
  if (!spend(player, { [good]: amount }, city, num)) return { nCity: city, nResult: -2 };
  // The hours are for one piece: 3 pieces of 2 hours take 21600 seconds.
  const job = newJob(city, kind, num, 3600 * hours);
  jobsOf(player).list.push(job);
  // Called for its effect on the queue that the new job has joined; the result isn't needed.
  queue(player, city, kind);
  return { nCity: city, nResult: 1, nDBId: job.id, nMaterial: kind, nDelay: job.seconds, nNum: num };
}

export default {
  NET_COMM_EQUIPMENTFORGINGLIST: (player, { city }) => {
    // The set names each kind once, however many jobs it has, so each queue is listed a single
    // time.
    const kinds = new Set(jobsOf(player).list.filter((job) => job.city === city).map(({ kind }) => kind));
    const arr = [...kinds].map((type) => {
      const jobs = queue(player, city, type);
      // The rests stand in the order of the jobs, which lets the index below join the two.
      const rests = restsOf(jobs);
      return { type, arr2: jobs.map(({ id, num }, i) => ({ nDBId: id, nTime: rests[i], nMatNum: num })) };
    });
    return { city, arr };
  },
  NET_COMM_EQUIPMENTFORGEBEGIN: (player, { city, material: kind, num }) => {
    if (elixirOf(kind)) return refine(player, city, kind, num);
    const cost = find(rules.material_forge, 'nType', kind);
    const level = levelOf(player, city, FORGES[kind]);
    // A kind may have three jobs in a city at most. Spending comes last, so nothing is paid when
    // an earlier check fails.
    if (!cost || !level || queue(player, city, kind).length >= 3 || !spend(player, cost, city, num)) return { nCity: city, nResult: -1 };
    // A piece takes 1200 seconds divided by 1 + level / 5: 600 at level 5, 400 at level 10.
    const job = newJob(city, kind, num, Math.ceil(1200 / (1 + level / 5)));
    jobsOf(player).list.push(job);
    queue(player, city, kind);
    return { nCity: city, nResult: 1, nDBId: job.id, nMaterial: kind, nDelay: job.seconds, nNum: num };
  },
  NET_COMM_EQUIPMENTFORGECOMPLETE: (player, { city, nDBId: id }) => {
    const job = find(jobsOf(player).list, 'id', id);
    // One that waits behind another is asked for again once that is done.
    if (!job || !isOver(job.end)) return { nCity: city, nResult: -1, nDBId: id, nDelay: job ? dueIn(queue(player, job.city, job.kind)[0].end) : 0 };
    give(player, job.kind, job.num);
    drop(player, job, job.end);
    return { nCity: city, nResult: 1, nDBId: id };
  },
  NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: (player, { city, nDBId: id, nPropId: item }) => {
    const job = find(jobsOf(player).list, 'id', id);
    if (!job || !takeFor(player, HASTE[job.kind] ?? C.SCIENCETYPE_HORSE_SPEEDUP, item)) return { nCity: city, nResult: -2, nDBId: id };
    return { nCity: city, nResult: 1, nProp: item, nDBId: id, nDelay: hasten(job, item) };
  },
  NET_COMM_EQUIPMENTFORGECANCEL: (player, { city, nDBId: id }) => {
    const job = find(jobsOf(player).list, 'id', id);
    // Nothing is handed back here, neither the cost nor pieces of the batch.
    if (job) drop(player, job);
    return { nCity: city, nResult: job ? 1 : -1, nDBId: id };
  },

  NET_COMM_EQUIPMENTTOBLEND: (player, { city, material, nNum: times }) => {
    const [rule, level] = [find(rules.material_merge, 'nType1', material), levelOf(player, city, find(rules.material, 'nType', material)?.nBuilding ?? -1)];
    if (!rule || !level || times < 1) return { nCity: city, nResult: -1 };
    // If the rule names the material itself as the other part, one blend takes 3 of it, otherwise
    // 2 and 1 of the other. Four blends thus need 12, or 8 and 4.
    const [own, other] = rule.nType3 === material ? [3, 0] : [2, 1];
    // Counted before the fee is paid, so that the taking below finds enough.
    if ((bag(player).get(material) ?? 0) < own * times || (bag(player).get(rule.nType3) ?? 0) < other * times) return { nCity: city, nResult: -2 };
    if (!spend(player, rule, city, times)) return { nCity: city, nResult: -3 };
    // Every blend is drawn by itself. At level 10 the chance is 0.8, and from level 30 on none
    // fails.
    const made = Array.from({ length: times }).filter(() => Math.random() < 0.7 + level / 100).length;
    take(player, material, own * times);
    if (other) take(player, rule.nType3, other * times);
    // A failed blend gives one piece of the old material back: 5 blends with 3 successes yield 3
    // of the next grade and 2 of the old. A count of 0 is left out of the answer.
    const arrResult = [{ material: material + 1, num: made }, { material, num: times - made }].filter(({ num }) => num);
    for (const { material: type, num } of arrResult) give(player, type, num);
    return { nCity: city, nResult: 1, nMaterial: material, arrResult };
  },
  NET_COMM_EQUIPMENTTOMAKEUP: (player, { city, book }) => {
    const rule = find(rules.equip_merge, 'nBook', book);
    const level = find(rules.material, 'nType', book)?.nLevel ?? 0;
    // Empty both when no rule knows the book and when its workshop isn't in CRAFTS, so one check
    // below covers the two.
    const craft = rule && CRAFTS[rule.nBuilding];
    // The workshop and its science must each have reached the level of the book.
    if (!craft || usageOf(player, city, rule.nBuilding) < level || knowledge(player, craft.science) < level) return { nCity: city, nResult: -1 };
    const parts = [{ _: book, $: { num: rule.nBNum } }, { _: rule.nMat, $: { num: rule.nMNum } }, { _: rule.nTreasure, $: { num: rule.nTNum } }];
    if (!parts.every((nProp) => owns(player, { nProp }))) return { nCity: city, nResult: -2 };
    // Gold is paid only after all parts are known to be there, and the parts go only after the
    // gold, so a refusal leaves everything in place.
    if (!spend(player, { nGold: rule.nGold }, city)) return { nCity: city, nResult: -3 };
    for (const { _, $ } of parts) take(player, _, $.num);
    // Two grades of equipment lie between one guide book and the next.
    const { nId, nType } = gain(player, 1000 * craft.kind + 98 + 2 * level + 1);
    return { nCity: city, nResult: 1, nBook: book, nEquipmentId: nId, nEquipmentType: nType };
  },
} satisfies Answers;
