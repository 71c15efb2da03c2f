import { crafting, smiths } from './craft.ts';
import { generalGear, godSwords, horseGear, wingItems } from './gear.ts';
import { lords, speedUps, stratagems } from './lords.ts';
import { skills } from './skills.ts';
import { inlays, stones, summoning } from './stones.ts';
import type { Thing, Things } from './tile.ts';
import { cities, rare } from './treasures.ts';

/** The items by their names. A few names stand for two things, which lie on different tabs of the bag. */
const tabs: Record<number, Things> = {
  1: lords,
  2: speedUps,
  3: stratagems,
  4: crafting,
  5: { ...smiths, ...generalGear },
  6: skills,
  7: rare,
  8: summoning,
  9: horseGear,
  10: cities,
  11: inlays,
  12: wingItems,
  13: godSwords,
  14: stones,
};

export const thingOf = ({ nKind, strName }: { nKind: number; strName: string }): Thing | undefined =>
  [tabs[nKind] ?? {}, ...Object.values(tabs)].find((things) => things[strName])?.[strName];
