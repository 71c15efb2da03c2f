import { ConstantGlobal as C } from './ConstantGlobal';
import { exact } from './exact';

/** What a princess, a beast or a great work gives of an attribute: whole points, once for each step that it has taken and by that step's factor. */
export const giftAfter = (steps: readonly unknown[], gain: unknown): number =>
  Math.floor(exact(Number(gain ?? 0) * steps.reduce<number>((sum, factor) => sum + Number(factor ?? 0), 0)));

/** Four stones that all reach one of these levels add so many percent more, each level for itself. */
export const STONE_SETS: readonly (readonly [level: number, percent: number])[] = C.MERGEEQUIPSTONEADD.split(',').map((pair) => pair.split(':').map(Number) as [number, number]);

export const setBonus = (levels: readonly number[]): number => STONE_SETS.reduce((sum, [least, percent]) => sum + (levels.every((level) => level >= least) ? percent : 0), 0);

/** Whether a general has the skill of a practice level. One who stands at the end of that realm has it once he broke through. */
export const hasLearnt = (skill: number, level: number, status: number): boolean => level >= 100 || level > skill || (level === skill && (status === UPGRADE || status === BREAK_SUCCESS));
const [UPGRADE, BREAK_SUCCESS] = [1, 6];

/** The practice levels that teach skills: "霸气", joint attacks that nobody resists, and resistance to spells, beasts and joint attacks. */
export const PRACTICE_SKILLS = { baqi: 10, heji: 20, kanghuanshu: 30, kangyaoshu: 40, kangshenshou: 50, kangxianshou: 60, kangheji: 70, kangshenlong: 80, kangshenhu: 90 } as const;

/** The first practice skill turns a part of his quickness into force and power. */
export const baqiGift = (quick: number): [force: number, wit: number, power: number, command: number, quick: number] => [Math.floor((4 * quick) / 10), 0, Math.floor((3 * quick) / 10), 0, 0];

/** The spell that a god horse casts for its rider: the golden dragon has the greater one. */
export const spellOf = (horse: number): number => (horse === C.GODHORSE_HUANGJINGLONG ? 6 : horse >= C.GODHORSE_PIXIU ? 5 : 0);
