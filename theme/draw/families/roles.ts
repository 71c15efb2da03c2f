import { picture, type Family } from '../family.ts';
import { character } from '../lettering.ts';
import { disc, drawn, placed, type Drawing } from '../paint.ts';
import { ink } from '../palette.ts';
import { cast } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { halfLength } from '../people/person.ts';
import { grounds } from '../tile.ts';

/** The generals one of whom a new lord begins with. */
const first = [36, 46, 19, 53, 2];

/** The general before a great disc, as the sun stands behind a rider. */
const role = (person: number): Drawing => {
  const looks = complete(cast[person], person);
  return (
    disc(150, 176, 138, grounds[looks.ground][1]) +
    drawn('M12 176a138 138 0 1 0 276 0a138 138 0 1 0 -276 0', '#d8b26a', 2) +
    placed('translate(5 14) scale(1.12)', halfLength(looks))
  );
};

/** The name from top to bottom, gold with a dark edge. */
const name = (text: string): Drawing => {
  const signs = [...text].map((sign, i) => character(sign, 6, 4 + i * 46, 48, '#f3d798')).join('');
  return `<g stroke="${ink}" stroke-width="6" stroke-linejoin="round" paint-order="stroke">${signs}</g>`;
};

const family: Family = {};
first.forEach((person, i) => {
  family[`role_${i + 1}`] = picture(300, 394, () => role(person));
  family[`role_name${i + 1}`] = picture(60, 150, () => name(cast[person].name));
});

export default family;
