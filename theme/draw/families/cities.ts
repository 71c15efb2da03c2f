import { picture, type Family } from '../family.ts';
import { placed, type Drawing } from '../paint.ts';
import { cinnabar } from '../palette.ts';
import { flag } from '../props.ts';
import { costumes, reach, town, type Size } from '../towns.ts';

/** A town on its cell of the world map: its name stands below it, from y 100 on. */
const onMap = (draw: () => Drawing) => picture(128, 128, () => placed('translate(64 78)', draw()));
const sizes: Size[] = [0, 1, 2, 3, 4];

const family: Family = {
  map_maincity: onMap(() => town(4, { roof: '#3f6f92', wall: '#bda37a' }) + flag([-reach[4] + 3, reach[4] - 3, 8], 34, cinnabar, '', 0.9)),
};
for (const size of sizes) {
  family[`map_city${size}`] = onMap(() => town(size, { roof: '#5f7078' }));
  costumes.forEach((draw, i) => (family[`map_skin${i}_${size}`] = onMap(() => draw(size))));
}

export default family;
