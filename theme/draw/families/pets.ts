import { beasts } from '../../../data/beasts.ts';
import { beastItem } from '../../../data/rules/pet_condition.ts';
import { creatures, immortal } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { fill, placed } from '../paint.ts';
import { soot } from '../palette.ts';

/** The summoned beasts as they enter a battle, looking to the right; their number is that of their item. */
const family: Family = {};
for (const beast of beasts) {
  const creature = creatures[beast.plain];
  family[`petRole_${beastItem(beast)}`] = picture(283, 283, () =>
    beast.immortal
      ? placed('translate(141 256) scale(2.3)', immortal(creature()))
      : fill('M30 258Q141 230 254 258Q141 286 30 258Z', soot, 0.28) + placed('translate(140 260) scale(2.25)', creature()),
  );
}

export default family;
