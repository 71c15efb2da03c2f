/*
 * Reports a player's payments and hands out one random reward for a kind whose threshold this
 * month's payments have reached. `taken` remembers claims as strings of kind and period, and both
 * the report and the claim read it through `keyOf`, so a monthly reward opens again in the next
 * month without anything being cleared.
 */
import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { current, timesOf } from '../lords/deeds.ts';
import { gain } from '../lords/equipment.ts';
import { find, give } from '../lords/estate.ts';
import { gainHorse } from '../lords/horses.ts';
import { bring } from '../lords/tavern.ts';
import { anyOf } from '../world/chance.ts';
import { perPlayer } from '../world/player.ts';

const [FLY, EQUIP, HORSE, PET] = [1, 2, 3, 4];
const taken = perPlayer(() => new Set<string>());
/** The first payment brings a general once, the payments of every month the other rewards. */
const keyOf = (kind: number): string => `${kind} ${current(kind === FLY ? 'ever' : 'month')}`;

export default {
  NET_COMM_FIRSTCHARGE_INFO: (player) => {
    const isTaken = (kind: number): number => Number(taken(player).has(keyOf(kind)));
    return {
      nFirstMoney: timesOf(player, 'pay'), nMonthMoney: timesOf(player, 'pay', 'month'),
      arr: rules.recharge_award.map(({ nID }) => ({ nKind: nID, nAward: isTaken(nID), nEncourage: isTaken(nID) })),
    };
  },
  NET_COMM_FIRSTCHARGE_ENCOURAGE: (player, { kind }) => {
    const rule = find(rules.recharge_award, 'nID', kind);
    if (!rule || taken(player).has(keyOf(kind)) || timesOf(player, 'pay', 'month') < rule.nMoney) return { nResult: -1, nKind: kind };
    // The claim is noted before the reward is drawn, so a repeated request finds the key and gets
    // -1.
    taken(player).add(keyOf(kind));
    const pool = JSON.parse(rule.nAwards) as number[];
    const nGenType = anyOf(pool);
    const reply = { nResult: 1, nKind: kind, nGenType, nAdd: 1 };
    if (kind === EQUIP) return { ...reply, nId: gain(player, nGenType).nId };
    if (kind === HORSE) return { ...reply, nId: gainHorse(player, nGenType) };
    // What is neither equipment, horse nor pet brings a general, and the result of `bring`
    // replaces the 1 in `nAdd`.
    if (kind !== PET) return { ...reply, nAdd: bring(player, nGenType) };
    give(player, nGenType);
    return reply;
  },
} satisfies Answers;
