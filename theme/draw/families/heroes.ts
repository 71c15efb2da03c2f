import { picture, type Family } from '../family.ts';
import { placed } from '../paint.ts';
import { cast, portraitNumbers } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { charging } from '../war/hero.ts';

/** Everybody as he bursts into a battle, under the number of his portrait. */
const heroes: Family = {};
for (const [number, description] of Object.entries(cast)) {
  const looks = complete(description, Number(number));
  heroes[`war_hero_${portraitNumbers[Number(number)] ?? number}`] = picture(600, 360, () => placed('translate(240 64) scale(1.5)', charging(looks)));
}
export default heroes;
