import { rules } from '../../data/rules/index.ts';
import type { FiveStats } from '../../src/models/FiveStats.ts';
import { adjutantGift } from '../../src/rules/adjutants.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { baqiGift, giftAfter, hasLearnt, PRACTICE_SKILLS } from '../../src/rules/gifts.ts';
import type { Player } from '../world/player.ts';
import { gearGift } from './equipment.ts';
import { armsMax, find, generalOf, generalsOf, left, type General } from './estate.ts';
import { STATS, type Stat } from './gear.ts';
import { harnessGift } from './harness.ts';
import { horsesOf, type Horse } from './horses.ts';
import { practiceOf } from './practice.ts';
import { treasureGift } from './treasures.ts';
import { wingGift } from './wings.ts';

/** By how much a horse is stronger while it has drunk. */
const RAGE = 1.3;

/** The kinds of treasures that strengthen generals; none makes them quicker. */
const TREASURES = { nForce: C.TREASURE_ATK, nWit: C.TREASURE_WIT, nPower: C.TREASURE_POW, nCommand: C.TREASURE_CMD, nQuick: -1 };

/** What else a lord has that strengthens his generals: whoever keeps it tells here what it gives to one of them. */
export const givers = new Set<(player: Player, general: General) => readonly FiveStats[]>();

/** What a row of the rules gives to generals, after steps of these factors. */
export const giftOf = ({ nForces, nWit, nPower, nCommand, nSpeed }: Readonly<Partial<Record<'nForces' | 'nWit' | 'nPower' | 'nCommand' | 'nSpeed', number>>>, steps: readonly number[] = [1]): FiveStats =>
  [nForces, nWit, nPower, nCommand, nSpeed].map((gain) => giftAfter(steps, gain)) as FiveStats;

/** What a horse adds to an attribute of its rider, with its gear; its wings and its sword count elsewhere. */
export const horseGift = (player: Player, horse: Horse, stat: Stat): number =>
  horse[`f${stat.slice(1) as 'Force'}`] * (left(horse.nWaterTime) ? RAGE : 1) + harnessGift(player, horse.nId, stat);

/** A general's attributes with all that he wears and rides, and all that strengthens every general. */
function armed(player: Player, general: General): FiveStats {
  const horses = horsesOf(player).filter(({ nGenId }) => nGenId === general.nId);
  const { nForce = 0, nWit = 0, nPower = 0, nCommand = 0, nSpeed = 0 } = find(practiceOf(player), 'nGid', general.nId) ?? {};
  const gifts = [[nForce, nWit, nPower, nCommand, nSpeed], ...[...givers].flatMap((giver) => giver(player, general))];
  return STATS.map((stat, i) => {
    const ridden = horses.map((horse) => horseGift(player, horse, stat));
    const worn = [treasureGift(player, TREASURES[stat]), gearGift(player, general.nId, stat), wingGift(player, [general, ...horses], stat)];
    return [...worn, ...ridden, ...gifts.map((gift) => gift[i])].reduce((sum, gift) => sum + gift, general[stat]);
  }) as FiveStats;
}

/** His attributes, and what each of his adjutants adds to them: whom awakening brings looks at what the other one has added. */
function reckon(player: Player, general: General, aided = true): { all: FiveStats; aids: number[] } {
  const stats = armed(player, general);
  const aids: number[] = [];
  const aid = (attribute: number): void => {
    for (const slot of [attribute, attribute + 5]) {
      const adjutant = aided && generalOf(player, general.nAdjArr[slot]);
      aids[slot] = adjutant ? adjutantGift(attribute, reckon(player, adjutant).all[attribute], stats[attribute]) : 0;
      stats[attribute] += aids[slot];
    }
  };
  aid(4);
  const { nLevel = 0, nStatus = 0 } = find(practiceOf(player), 'nGid', general.nId) ?? {};
  if (hasLearnt(PRACTICE_SKILLS.baqi, nLevel, nStatus)) baqiGift(stats[4]).forEach((gift, i) => (stats[i] += gift));
  for (const attribute of [0, 1, 2, 3]) aid(attribute);
  return { all: stats, aids };
}

/** Whom a general serves. */
export const mainOf = (player: Player, { nId }: General): General | undefined => generalsOf(player).find(({ nAdjArr }) => nAdjArr.includes(nId));

/** What a general does for the one whom he serves. */
export function serviceOf(player: Player, adjutant: General): { nAddNum: number; nAssistArm: number } {
  const main = mainOf(player, adjutant);
  return main ? { nAddNum: reckon(player, main).aids[main.nAdjArr.indexOf(adjutant.nId)], nAssistArm: assistArms(player, adjutant) } : { nAddNum: 0, nAssistArm: 0 };
}

/** A general's attributes as his lord sees them, and as they count in a battle, in which his adjutants may be left out. */
export function strengthOf(player: Player, general: General, aided?: boolean): Record<Stat, number> {
  const { all } = reckon(player, general, aided);
  return Object.fromEntries(STATS.map((stat, i) => [stat, all[i]])) as Record<Stat, number>;
}

const practised = (player: Player, { nId }: General) => rules.general_practice_condition[(find(practiceOf(player), 'nGid', nId)?.nLevel ?? 0) - 1];

/** By how much he grows faster with every level. */
export const growthOf = (player: Player, general: General): number => practised(player, general)?.nUpgrade ?? 1;

/** So many soldiers more can a general lead whom this one serves. */
const assistArms = (player: Player, adjutant: General): number =>
  find(rules.general_exp_condition, 'nLevel', adjutant.nLevel)!.nAssistArm + (practised(player, adjutant)?.nAssistArm ?? 0);

/** So many soldiers can he lead, with what he has practised and with those who serve him. */
export const armsOf = (player: Player, general: General): number =>
  general.nAdjArr.flatMap((id) => generalOf(player, id) ?? []).reduce((sum, adjutant) => sum + assistArms(player, adjutant), armsMax(general) + (practised(player, general)?.nArmNum ?? 0));
