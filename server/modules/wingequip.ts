/*
 * Fits wings and horse pieces to their wearers and raises their level. A piece has at most one
 * wearer, with -1 in nGenId and nHorseId while it is free. An upgrade runs in two steps: the start
 * pays and sets end, the finish adds the level and clears end. Between them, speedups may bring
 * end nearer.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { dueIn, find, generalOf, hurry, isOver, left, take, takeFor } from '../lords/estate.ts';
import { horseOf } from '../lords/horses.ts';
import { isWing, wingOf, wingRule, wingsOf } from '../lords/wings.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';

/** A general wears one wing: the other comes off. */
function wear(player: Player, city: number, general: number, id: number) {
  const wing = wingOf(player, id);
  if (!generalOf(player, general) || !wing || !isWing(wing) || wing.nGenId !== -1 || wing.nHorseId !== -1) return { nResult: -1, nCity: city };
  // This must come before the new wing is marked, or the loop would take that one off as well.
  for (const other of wingsOf(player)) if (other.nGenId === general) other.nGenId = -1;
  wing.nGenId = general;
  return { nResult: 1, nCity: city, nGenId: general, nEquipId: id };
}

export default {
  NET_COMM_WING_EQUIP_INFO: (player) => ({ arr: wingsOf(player).map((entry) => ({ ...entry, nStatus: Number(entry.end > 0), nDelay: dueIn(entry.end) })) }),
  NET_COMM_GENERAL_TAKEON_WING: (player, { city, genId, equipId }) => wear(player, city, genId, equipId),
  NET_COMM_GENERAL_REPLACE_WING: (player, { city, genId, equipId }) => wear(player, city, genId, equipId),
  NET_COMM_HORSE_TAKEON_WING_EQUIP: (player, { city, horseId, equipId }) => {
    const entry = wingOf(player, equipId);
    if (!entry || !horseOf(player, horseId) || entry.nGenId !== -1 || entry.nHorseId !== -1) return { nResult: -2, nCity: city };
    // A horse has room for two pieces, one that is a wing and one that isn't.
    if (wingsOf(player).some((other) => other.nHorseId === horseId && isWing(other) === isWing(entry))) return { nResult: -4, nCity: city };
    entry.nHorseId = horseId;
    return { nResult: 1, nCity: city, nHorseId: horseId, nEquipId: equipId };
  },
  NET_COMM_HORSE_TAKEOFF_WING_EQUIP: (player, { city, horseId, equipId }) => {
    const entry = wingOf(player, equipId);
    // The match is tested first, so a wrong horse costs no item.
    if (entry?.nHorseId !== horseId || !take(player, C.PROP_XIEJIALING)) return { nResult: -1, nCity: city };
    entry.nHorseId = -1;
    return { nResult: 1, nCity: city, nHorseId: horseId, nEquipId: equipId };
  },
  /** A horse's piece costs the whole part of its factor, a general's wing all of it. */
  NET_COMM_WING_GOD_EQUIP_UPGRADE: (player, { city, id }) => {
    const entry = wingOf(player, id);
    const step = entry && find(rules.wing_god_equip_condition, 'nLevel', entry.nLevel + 1);
    const rule = entry && wingRule(entry);
    // A nonzero end means that an upgrade is still running or waits to be finished, so a second
    // can't start on top of it.
    if (!step || !rule || entry.end || entry.nLevel >= rule.nTopLV) return { nResult: -1, nCity: city };
    // With factor 1.5 a price of 101 becomes 151 for a piece on a general, but stays 101
    // otherwise. A piece that nobody wears is reckoned like a horse's.
    const times = (n: number): number => Math.trunc(n * (entry.nGenId > 0 ? rule.fUpgrade : Math.trunc(rule.fUpgrade)));
    if (!spend(player, { nWood: times(step.nWood), nProp: { _: step.nProp._, $: { num: times(step.nProp.$.num) } } }, city)) return { nResult: -1, nCity: city };
    // The level stays as it is until the finish is asked for.
    entry.end = now() + times(step.nTime);
    return { nResult: 1, nCity: city, nEquipId: id, nDelay: left(entry.end) };
  },
  NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH: (player, { id }) => {
    const entry = wingOf(player, id);
    if (!entry || !isOver(entry.end)) return { nResult: -1, nEquipId: id, nDelay: entry && left(entry.end) };
    entry.nLevel++;
    // Zero opens the way for the next upgrade.
    entry.end = 0;
    return { nResult: 1, nEquipId: id };
  },
  NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC: (player, { id, prop, num: count }) => {
    const entry = wingOf(player, id);
    if (!entry?.end || !takeFor(player, C.SCIENCETYPE_HORSE_SPEEDUP, prop, count)) return { nResult: -1, nEquipId: id };
    entry.end = hurry(entry.end, prop, count);
    return { nResult: 1, nEquipId: id, nProp: prop, nNum: count, nDelay: left(entry.end) };
  },
} satisfies Answers;
