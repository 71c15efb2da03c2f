import { rules } from '../../data/rules/index.ts';
import { find } from './estate.ts';

/** What an item, or a mount, of the great rarities is worth to a lord, in ingots. Nothing else of their kind finds a buyer. */
export const RARITIES: Readonly<Record<number, number>> = { 7075: 1200, 7076: 2500, 7077: 4800, 905: 660 };

/** Up to this level the equipment master makes any piece for a single ingot. */
const MASTERED = 40;

/** What a piece of equipment is worth to a lord. He pays half as much again at most, which is less than it costs anywhere. */
export function worthOf(type: number): number {
  const { nLevel } = (find(rules.equip, 'nType', type) ?? find(rules.horse_equip, 'nType', type))!;
  return Math.max((nLevel - MASTERED) / 3, 2 / 3);
}
