import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { troops } from '../figures/troops.ts';
import { weapons } from '../figures/weapons.ts';
import { range, washDefs, type Wash } from '../mountains.ts';
import { disc, drawn, flipped, gradient, inked, placed, rect, shared, type Drawing } from '../paint.ts';
import { azurite, cinnabar, gold, ink } from '../palette.ts';
import { short } from '../pen.ts';
import { banner, drum, fire } from '../props.ts';
import { town } from '../towns.ts';

/** The five contests for which one can sign up: upright cards, 180 by 420, with room for words at the foot. */
const card = (sky: [string, string], ground: string, washes: Wash[], draw: () => Drawing) =>
  picture(180, 420, () => {
    const air = gradient([
      [0, sky[0]],
      [1, sky[1]],
    ]);
    return (
      air.defs +
      washDefs(...washes) +
      rect(0, 0, 180, 420, air.colour) +
      range(sky[0].length + washes.length, 90, 218, 230, 110, 4, washes) +
      inked('M-4 214Q90 204 184 214V424H-4Z', ground, 1.6) +
      draw() +
      drawn('M5 5H175V415H5Z', gold, 3)
    );
  });

const duel = (): Drawing => {
  const fighter = (coat: string, hat: 'plumed' | 'crested', weapon: Drawing): Drawing =>
    placed(
      'translate(44 318) scale(1.15)',
      figure({ coat, armour: '#8b9296', hat, cape: coat }, { lean: 10, near: [14, 0], far: [-12, 0], hand: [22, -46], aim: -34 }, weapon),
    );
  return (
    `<ellipse cx="90" cy="316" rx="82" ry="24" fill="#c9a768" stroke="${ink}" stroke-width="1.8"/>` +
    fighter(cinnabar, 'plumed', weapons.sword) +
    flipped(fighter(azurite, 'crested', weapons.sword), 90)
  );
};

const legion = (): Drawing => {
  const soldier = shared(troops[4].march(cinnabar, false)[0]);
  const rows = [0, 1, 2].flatMap((row) =>
    [0, 1, 2, 3].map((column) => placed(`translate(${short(26 + column * 38 + (row % 2) * 14)} ${262 + row * 36}) scale(.72)`, soldier)),
  );
  return (
    placed('translate(40 246) scale(1.5)', banner([0, 0], 62, cinnabar, '军')) +
    placed('translate(120 246) scale(1.5)', banner([0, 0], 62, azurite, '团')) +
    rows.join('')
  );
};

export default {
  order_orderbg1: card(['#e0b86a', '#f0e2b8'], '#c9b074', ['green', 'teal'], legion),
  order_orderbg2: card(['#8fb3ad', '#ecdfb8'], '#b9a968', ['teal', 'blue'], duel),
  order_orderbg3: card(
    ['#5b2f3a', '#d9764a'],
    '#8f6a48',
    ['dusk'],
    () =>
      placed('translate(90 300) scale(1.45)', town(4, { roof: '#8d3a2c', wall: '#a98566' })) +
      fire(0.9, 46, 276) +
      fire(0.7, 138, 284) +
      fire(0.6, 96, 250),
  ),
  order_orderbg4: card(
    ['#2b3b5f', '#8a6fb0'],
    '#4b4262',
    ['blue', 'dusk'],
    () => disc(90, 186, 68, '#f0c65a', 2) + placed('translate(84 330) scale(1.5)', creatures[29]()),
  ),
  order_orderbg5: card(
    ['#2f5a4a', '#b9c488'],
    '#7f9a5a',
    ['green'],
    () =>
      disc(90, 176, 62, '#f0e2b8', 2) +
      placed('translate(84 326) scale(1.24)', creatures[10]()) +
      placed('translate(34 372)', drum([0, 0], 0.8)) +
      placed('translate(146 372)', drum([0, 0], 0.8)),
  ),
} satisfies Family;
