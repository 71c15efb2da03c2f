import { picture, type Family } from '../family.ts';
import { cast, portraitNumbers } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { bust, emptyTile, halfLength, headTile } from '../people/person.ts';

/** Everybody's head, middle picture and portrait. A "_jpg" is cut out by its plain twin: both are the same picture. */
const people: Family = { head_0: picture(96, 96, emptyTile) };
for (const [number, description] of Object.entries(cast)) {
  const looks = complete(description, Number(number));
  const other = portraitNumbers[Number(number)] ?? number;
  const middle = picture(200, 220, () => bust(looks));
  const portrait = picture(260, 340, () => halfLength(looks));
  people[`head_${number}`] = picture(96, 96, () => headTile(looks));
  people[`pic_mid_${other}`] = people[`pic_mid_${other}_jpg`] = middle;
  people[`general_general_${other}_1`] = people[`general_general_${other}_1_jpg`] = portrait;
}

export default people;
