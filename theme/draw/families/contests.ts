import { greatBeasts } from '../beasts/table.ts';
import { bank } from '../clouds.ts';
import { picture, type Family } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { troops } from '../figures/troops.ts';
import { weapons } from '../figures/weapons.ts';
import { range, washDefs, type Wash } from '../mountains.ts';
import { disc, drawn, flipped, gradient, inked, placed, rect, shared, type Drawing } from '../paint.ts';
import { azurite, cinnabar, gold, ink } from '../palette.ts';
import { short } from '../pen.ts';
import { banner, fire } from '../props.ts';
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
      'translate(48 362) scale(1.62)',
      figure({ coat, armour: '#8b9296', hat, cape: coat }, { lean: 10, near: [14, 0], far: [-12, 0], hand: [20, -46], aim: -34 }, weapon),
    );
  return (
    disc(90, 172, 50, cinnabar) +
    [22, 158].map((x, i) => placed(`translate(${x} 262) scale(1.3)`, banner([0, 0], 62, i ? azurite : cinnabar, i ? '魏' : '蜀'))).join('') +
    `<ellipse cx="90" cy="362" rx="96" ry="40" fill="#d8b878" stroke="${ink}" stroke-width="1.8"/><ellipse cx="90" cy="361" rx="84" ry="33" fill="none" stroke="#f5ecd6" stroke-width="3"/>` +
    fighter(cinnabar, 'plumed', weapons.sword) +
    flipped(fighter(azurite, 'crested', weapons.sword), 90)
  );
};

/** Rank behind rank, the nearer ones larger. */
const legion = (): Drawing => {
  const soldier = shared(troops[4].march(cinnabar, false)[0]);
  const rows = [0.5, 0.62, 0.78, 0.98, 1.22].map((size, row) => {
    const foot = [236, 262, 296, 342, 404][row];
    return Array.from({ length: 7 - row }, (_, i) => placed(`translate(${short(90 + (i - (6 - row) / 2) * 50 * size)} ${foot}) scale(${size})`, soldier)).join('');
  });
  return (
    placed('translate(36 236) scale(1.5)', banner([0, 0], 62, cinnabar, '军')) +
    placed('translate(122 236) scale(1.5)', banner([0, 0], 62, azurite, '团')) +
    rows.join('')
  );
};

/** They storm the burning town. */
const besiegers = (): Drawing => {
  const soldier = shared(troops[4].march(azurite, false)[0]);
  const places = [[20, 372, 0.8], [62, 378, 0.8], [106, 374, 0.8], [150, 380, 0.8], [40, 412, 1.05], [94, 414, 1.05], [148, 416, 1.05]];
  return places.map(([x, y, size]) => placed(`translate(${x} ${y}) scale(${size})`, soldier)).join('');
};

/** A beast of legend before its moon, on the clouds. */
const beastly = (name: string, moon: string, cloud: string, line: string): Drawing =>
  disc(90, 196, 66, moon, 2) +
  bank(24, 330, 0.62, cloud, line, 200) +
  bank(160, 338, 0.58, cloud, line, 200) +
  placed('translate(11 200) scale(.52)', greatBeasts[name]()) +
  bank(90, 366, 0.74, cloud, line, 120) +
  bank(4, 392, 0.6, cloud, line, 90) +
  bank(180, 396, 0.6, cloud, line, 90);

export default {
  order_orderbg1: card(['#e0b86a', '#f0e2b8'], '#c9b074', ['green', 'teal'], legion),
  order_orderbg2: card(['#8fb3ad', '#ecdfb8'], '#b9a968', ['teal', 'blue'], duel),
  order_orderbg3: card(
    ['#5b2f3a', '#d9764a'],
    '#8f6a48',
    ['dusk'],
    () =>
      placed('translate(90 296) scale(1.62)', town(4, { roof: '#8d3a2c', wall: '#a98566' })) +
      fire(1, 40, 268) +
      fire(0.8, 144, 276) +
      fire(0.7, 96, 240) +
      besiegers(),
  ),
  order_orderbg4: card(['#2b3b5f', '#8a6fb0'], '#4b4262', ['blue', 'dusk'], () => beastly('战神奥丁', '#f0c65a', '#8f80ac', '#4b3f66')),
  order_orderbg5: card(['#2f5a4a', '#b9c488'], '#7f9a5a', ['green'], () => beastly('麒麟', '#f0e2b8', '#f3ead2', '#9a8a58')),
} satisfies Family;
