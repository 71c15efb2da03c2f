/** One piece takes in another of its kind. Its attribute is the one that their kind raises. */
export const BASECHANCE = 50;
export const mixEquipPropRatio = 1.5;
/** Gold for each point of the two attributes. */
export const mixEquipGoldBase = 250000;
export const mixHorseEquipGoldBase = 350000;

/** Stones for two pieces that give so much in all. */
export const mixStones = (points: number): number => Math.floor(points / mixEquipPropRatio);
export const mixGold = (main: number, sub: number, base: number): number => Math.min((main + sub) * base, 4000000000);
/** What the attribute of the main piece rises by; nothing speaks for it unless that is above 0. */
export const mixGain = (main: number, sub: number): number => Math.floor(sub - main / mixEquipPropRatio);
/** In percent, by the level of the furnace and the stone's own help. */
export const mixChance = (level: number, stone: number): number => Math.min(BASECHANCE + level + stone, 100);

/** No stone gives more. */
export const StoneMaxAdd = 40;

/** What two stones become that give so much each: the least and the most of the new one, and what it takes. */
export const stoneMix = (main: number, sub: number) => ({
  pearls: Math.max(mixStones(main + sub), 1),
  gold: 10000 * main + 20000 * sub,
  least: Math.min(Math.floor(main + 0.2 * sub + 1), StoneMaxAdd),
  most: Math.min(Math.floor(main + 0.4 * sub + 1), StoneMaxAdd),
});
