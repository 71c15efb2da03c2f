/*
 * Lists the materials, gems and guides with the building each belongs to, giving every series
 * consecutive types and levels from 1.
 */
import { gems, guides, materials } from '../materials.ts';

/**
 * A series starting at 100 with three names would give types 100 to 102 at levels 1 to 3.
 * equip_merge.ts relies on such runs when it adds a grade to the first type.
 */
const row = (first: number, count: number, nBuilding: number) => Array.from({ length: count }, (_, i) => ({ nType: first + i, nBuilding, nLevel: i + 1 }));

/**
 * Each guide series has ten entries, matching the ten levels for which equip_merge.ts counts up
 * from the first book.
 */
export default [
  ...materials.flatMap(([first, names]) => row(first, names.length, 45)),
  ...row(gems[0], gems[1].length, 46),
  ...guides.flatMap(([first]) => row(first, 10, 47)),
];
