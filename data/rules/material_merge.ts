import { gems, guides, materials } from '../materials.ts';
import { round } from '../table.ts';

/** Materials and treasures are blended from three of a kind, guide books from two and one plan of Lu Ban. */
const row = (first: number, count: number, gold: number, nType3?: number) =>
  Array.from({ length: count - 1 }, (_, i) => ({ nType1: first + i, nType3: nType3 ?? first + i, nGold: round(gold * 3 ** i) }));

export default [
  ...materials.flatMap(([first, names]) => row(first, names.length, 1000)),
  ...row(gems[0], gems[1].length, 2000),
  ...guides.flatMap(([first]) => row(first, 10, 3000, 3)),
];
