import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal } from '../../src/rules/ConstantGlobal.ts';
import { find, generalOf, nextId, uniqueIds } from './estate.ts';
import { perPlayer, type Player } from '../world/player.ts';

export interface Unique {
  id: number;
  /** Who has it, 0 for the bag. */
  general: number;
  type: number;
  level: number;
}

/** The unique skills in a lord's bag. */
export const uniquesOf = perPlayer((): Unique[] => [3, 9, 15].map((type) => ({ id: nextId(), general: 0, type, level: 2 })), () => []);

export function gainUnique(player: Player, type: number): number {
  const id = nextId();
  uniquesOf(player).push({ id, general: 0, type, level: 1 });
  return id;
}

/** By the general and the place. */
export const carried = perPlayer(() => new Map<number, Unique>());

/** Everybody has the two that he was born with, until he changes them. */
export function carriedBy(player: Player, id: number): Unique[] {
  const general = generalOf(player, id)!;
  const { nAttackSkill, nKillSkill } = find(rules.general_condition, 'nID', general.nType)!;
  [nAttackSkill, nKillSkill].forEach((born, i) => {
    const place = 2 * id + i;
    if (!carried(player).has(place)) {
      carried(player).set(place, { id: uniqueIds(general)[i], general: id, type: born - ConstantGlobal.UNIQUE_REVISE, level: 1 + Math.floor(general.nLevel / 10) });
    }
  });
  return [0, 1].map((i) => carried(player).get(2 * id + i)!).filter(({ general }) => general === id);
}

/** What the unique skills of a general add to the force of his army, in percent: one with every level, and two with those of the skill that kills. */
export const uniqueGift = (player: Player, general: number): number =>
  carriedBy(player, general).reduce((sum, { type, level }) => sum + level * (find(rules.unique_skill_condition, 'nType', type)!.nKind === 3 ? 2 : 1), 0);
