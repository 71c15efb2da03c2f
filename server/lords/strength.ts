import { rules } from '../../data/rules/index.ts';
import { adjutantGift } from '../../src/rules/adjutants.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Player } from '../world/player.ts';
import { gearGift } from './equipment.ts';
import { armsMax, find, generalOf, left, type General } from './estate.ts';
import { STATS, type Stat } from './gear.ts';
import { harnessGift } from './harness.ts';
import { horsesOf } from './horses.ts';
import { practiceOf } from './practice.ts';
import { treasureGift } from './treasures.ts';
import { wingGift } from './wings.ts';

/** By how much a horse is stronger while it has drunk. */
const RAGE = 1.3;

/** The kinds of treasures that strengthen generals; none makes them quicker. */
const TREASURES = { nForce: C.TREASURE_ATK, nWit: C.TREASURE_WIT, nPower: C.TREASURE_POW, nCommand: C.TREASURE_CMD, nQuick: -1 };

/** One attribute of a general, with all that he wears and rides. */
function armed(player: Player, general: General, stat: Stat): number {
  const horses = horsesOf(player).filter(({ nGenId }) => nGenId === general.nId);
  const ridden = horses.map((horse) => horse[`f${stat.slice(1) as 'Force'}`] * (left(horse.nWaterTime) ? RAGE : 1) + harnessGift(player, horse.nId, stat));
  return [treasureGift(player, TREASURES[stat]), gearGift(player, general.nId, stat), wingGift(player, [general, ...horses], stat), ...ridden].reduce((sum, gift) => sum + gift, general[stat]);
}

/** Who serves him, by the attribute that each raises. */
const adjutantsOf = (player: Player, { nAdjArr }: General): (readonly [adjutant: General, attribute: number])[] =>
  nAdjArr.flatMap((id, slot) => [generalOf(player, id)].flatMap((adjutant) => (adjutant ? [[adjutant, slot % 5] as const] : [])));

export const adjutantAdds = (player: Player, adjutant: General, main: General, attribute: number): number =>
  adjutantGift(attribute, armed(player, adjutant, STATS[attribute]), armed(player, main, STATS[attribute]));

/** A general's attributes as they count in a battle. */
export function strengthOf(player: Player, general: General): Record<Stat, number> {
  const adjutants = adjutantsOf(player, general);
  const total = (stat: Stat, i: number): number =>
    adjutants.reduce((sum, [adjutant, attribute]) => sum + (attribute === i ? adjutantAdds(player, adjutant, general, i) : 0), armed(player, general, stat));
  return Object.fromEntries(STATS.map((stat, i) => [stat, total(stat, i)])) as Record<Stat, number>;
}

const practised = (player: Player, { nId }: General) => rules.general_practice_condition[(find(practiceOf(player), 'nGid', nId)?.nLevel ?? 0) - 1];

/** By how much he grows faster with every level. */
export const growthOf = (player: Player, general: General): number => practised(player, general)?.nUpgrade ?? 1;

/** So many soldiers more can a general lead whom this one serves. */
export const assistArms = (player: Player, adjutant: General): number =>
  find(rules.general_exp_condition, 'nLevel', adjutant.nLevel)!.nAssistArm + (practised(player, adjutant)?.nAssistArm ?? 0);

/** So many soldiers can he lead, with what he has practised and with those who serve him. */
export const armsOf = (player: Player, general: General): number =>
  adjutantsOf(player, general).reduce((sum, [adjutant]) => sum + assistArms(player, adjutant), armsMax(general) + (practised(player, general)?.nArmNum ?? 0));
