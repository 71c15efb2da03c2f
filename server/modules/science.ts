/*
 * Lets a lord study sciences: start, finish, give up or speed up. The field end holds the state:
 * it is the time at which the study is over, and 0 when none is running. Starting sets it,
 * finishing needs that time to have passed and then raises the level, and both finishing and
 * giving up set it back to 0. Until one of them does, the science and its city stay busy.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { find, hurry, isOver, left, takeFor } from '../lords/estate.ts';
import { treasureGift } from '../lords/treasures.ts';
import { learnt, levelOf, sciencesOf, usageOf, type Science } from '../lords/works.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';

/** One that is being studied. What is known already can be neither hurried nor given up. */
const study = (player: Player, type: number): Science | undefined => sciencesOf(player).find(({ nType, end }) => nType === type && left(end));
const scienceOf = (player: Player, type: number): Science | undefined => find(sciencesOf(player), 'nType', type);

export default {
  // nState stays 1 past the end until the study is finished by request. An idle science shows the
  // time of its last completion, or 0 if it has none.
  NET_COMM_SCIENCEINFO: (player) => ({ arrayScience: sciencesOf(player).map(({ end, done = 0, ...science }) => ({ ...science, nState: Number(end > 0), nEndTime: end || done })) }),
  NET_COMM_SCIENCEUPGRADE: (player, { city, nType: type }) => {
    const science = scienceOf(player, type);
    // The present level is the index, so level 0 reads the first rule. Past the last rule there is
    // no step, and the request is refused.
    const step = find(rules.science_condition, 'nType', type)?.arrRule[science?.nLevel ?? 0];
    // The building must stand in this very city, while the science needed first counts wherever it
    // was studied. One the lord lacks counts as level 0.
    const known = step && levelOf(player, city, step.nBuilding._) >= step.nBuilding.$.lv && (scienceOf(player, step.nScience._)?.nLevel ?? 0) >= step.nScience.$.lv;
    const busy = sciencesOf(player).some(({ nType, nCityId, end }) => end && (nCityId === city || nType === type));
    // Paying comes last, so a request that fails another check costs nothing.
    if (!science || !known || busy || !spend(player, step, city)) return { nCityId: city, nType: type, nResult: -1 };
    // The three bonuses are percentages and are added up before they divide: 600 seconds with 50
    // in all take 600 / 1.5 = 400.
    const nDelay = Math.floor(step.nTime / (1 + (usageOf(player, city, C.BUILDING_RESERACH) + learnt(player, C.SCIENCE_RESEARCH) + treasureGift(player, C.TREASURE_SCIENCE)) / 100));
    Object.assign(science, { nCityId: city, end: now() + nDelay });
    return { nCityId: city, nType: type, nResult: 1, nDelay };
  },
  NET_COMM_SCIENCEUPCOMPLETE: (player, { city, nType: type }) => {
    const science = scienceOf(player, type);
    if (!science || !isOver(science.end)) return { nCityId: city, nType: type, nResult: -1, nDelay: science ? left(science.end) : 0 };
    science.nLevel++;
    // done must take the time before end is cleared.
    science.done = science.end;
    science.end = 0;
    return { nCityId: city, nType: type, nResult: 1 };
  },
  NET_COMM_SCIENCECANCEL: (player, { city, nType: type }) => {
    const science = study(player, type);
    if (!science) return { nCityId: city, nType: type, nResult: -1 };
    // The level stays as it was, and nothing of the price is returned here.
    science.end = 0;
    return { nCityId: city, nType: type, nResult: 1 };
  },
  NET_COMM_SCIENCESPEEDUP: (player, { city, nType: type, nPropId: item, nNum: count }) => {
    const science = study(player, type);
    // The study is looked for first, so no items are taken when there is nothing to hurry.
    if (!science || !takeFor(player, C.SCIENCETYPE_SCIENCESPEEDUP, item, count)) return { nCityId: city, nType: type, nResult: -1 };
    science.end = hurry(science.end, item, count);
    return { nCityId: city, nType: type, nPropId: item, nNum: count, nResult: 1, nDelay: left(science.end) };
  },
} satisfies Answers;
