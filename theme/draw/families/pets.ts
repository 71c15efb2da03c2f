import { beasts, plainBeasts } from '../../../data/beasts.ts';
import { beastItem } from '../../../data/rules/pet_condition.ts';
import { greatBeasts, immortal } from '../beasts/table.ts';
import { picture, type Family } from '../family.ts';
import { fill, placed } from '../paint.ts';
import { soot } from '../palette.ts';

/** Beasts of legend in battle, looking to the right. */
const family: Family = {};
const SHADOW = fill('M20 250Q150 222 280 250Q150 276 20 250Z', soot, 0.28);

/** As they stand in the ranks, under the number of their item. */
for (const beast of beasts) {
  const name = plainBeasts[beast.plain - 1];
  family[`petRole_${beastItem(beast)}`] = picture(283, 283, () =>
    placed('translate(25 70) scale(.777)', beast.immortal ? immortal(name) : SHADOW + greatBeasts[name]()),
  );
}

/** As they answer a call: one sheet of one picture each, which the browser keeps as pixels while they leap. */
plainBeasts.forEach((name, i) => {
  family[`pet_${i + 1}`] = family[`pet_${i + 1}_jpg`] = picture(450, 400, () => placed('translate(38 58) scale(1.2)', greatBeasts[name]()));
});

export default family;
