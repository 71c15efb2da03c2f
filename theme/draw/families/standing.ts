import { picture, type Family } from '../family.ts';
import { cast, portraitNumbers } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { standing } from '../people/person.ts';

const family: Family = {};

for (const [number, description] of Object.entries(cast)) {
  const looks = complete(description, Number(number));
  const other = portraitNumbers[Number(number)] ?? number;
  family[`general_whole_${other}`] = picture(260, 460, () => standing(looks));
}

export default family;
