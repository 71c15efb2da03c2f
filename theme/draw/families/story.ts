import { picture, type Family } from '../family.ts';
import { figure, type Outfit } from '../figures/figure.ts';
import { motions } from '../figures/motions.ts';
import { gaits, mount, type Coat } from '../figures/mount.ts';
import { weapons } from '../figures/weapons.ts';
import { hall, tower, type Hall } from '../iso.ts';
import { character, seal } from '../lettering.ts';
import { fir, peak, pine, range, washDefs, type Wash } from '../mountains.ts';
import { disc, drawn, fill, flipped, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { azurite, cinnabar, ink, iron, malachite, murex, ochre, orpiment, shell, soot, wood, woodDark } from '../palette.ts';
import { cast } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { halfLength } from '../people/person.ts';
import { dice, short, stroke } from '../pen.ts';
import { banner, blossom, fire, flag } from '../props.ts';
import { town } from '../towns.ts';

/** The story before the game: two pages of three leaves, then one picture over the whole screen. */
const [WIDTH, HEIGHT] = [310, 530];

const portrait = (number: number, x: number, y: number, scale: number): Drawing =>
  placed(`translate(${x} ${y}) scale(${scale})`, halfLength(complete(cast[number], number)));

/** Two columns written on a strip of silk, read from the right. */
const words = (first: string, second: string, x: number, y: number, size = 30): Drawing => {
  const [width, height] = [size * 2.6, size * 4.5];
  const column = (text: string, left: number, top: number): Drawing => [...text].map((sign, i) => character(sign, left, top +
    i * size * 1.02, size, ink)).join('');
  return (
    inked(`M${x} ${y}h${width}v${short(height)}h${-width}Z`, '#f0e6cd', 2) +
    drawn(`M${x + 4} ${y + 4}h${width - 8}v${short(height - 8)}h${8 - width}Z`, cinnabar, 1) +
    column(first, x + size * 1.36, y + size * 0.2) +
    column(second, x + size * 0.24, y + size * 0.2)
  );
};

interface Leaf {
  sky: [above: string, below: string];
  /** Where the ground begins, and its colours from there to the reader. */
  ground: [y: number, far: string, near: string];
  washes?: Wash[];
  /** What stands behind the edge of the ground, and what stands on it. */
  far: Drawing;
  near: Drawing;
  text: [string, string];
}

const leaf = ({ sky, ground: [y, ...soil], washes = [], far, near, text }: Leaf) =>
  picture(WIDTH, HEIGHT, () => {
    const air = gradient([[0, sky[0]], [1, sky[1]]]);
    const earth = gradient([[0, soil[0]], [1, soil[1]]]);
    return (
      air.defs + earth.defs + washDefs(...washes) + rect(0, 0, WIDTH, HEIGHT, air.colour) + far +
      fill(`M0 ${y}Q80 ${y - 12} 160 ${y}T310 ${y - 4}V530H0Z`, earth.colour) + near +
      words(...text, WIDTH - 92, 14)
    );
  });

const birds = (x: number, y: number): Drawing => drawn(`M${x} ${y}q5 -5 9 1q4 -6 9 -1M${x + 30} ${y - 16}q5 -5 9 1q4 -6 9 -1M${x + 46} ${y + 8}q5 -5 9 1q4 -6 9 -1`, ink, 1.6);

const smoke = (x: number, y: number, size: number): Drawing =>
  fill(stroke([[x, y, 8 * size], [x + 14 * size, y - 50 * size, 24 * size], [x - 8 * size, y - 100 * size, 38 * size], [x + 26 * size, y - 160 * size, 54 * size], [x + 8 * size, y - 230 * size, 8 * size]]), soot, 0.42);

const roofed = (colour: string, post = cinnabar): Hall => ({ roof: { colour, eaves: 6, curl: 4 }, post, base: 5 });

/** Several of a kind, the nearer ones lower and larger. */
const crowd = (places: readonly (readonly [x: number, y: number, scale: number])[], draw: (i: number) => Drawing): Drawing =>
  places.map(([x, y, scale], i) => placed(`translate(${x} ${y}) scale(${scale})`, draw(i))).join('');

// --- the first page: the realm breaks

const palace = placed('translate(120 300) scale(1.5)', hall([-60, -26, 60, 26], 0, 26, 30, roofed('#7d5a2c'))) +
  placed('translate(120 232) scale(1.1)', hall([-36, -18, 36, 18], 0, 16, 28, roofed('#8d6a34')));

const turban: Outfit = { coat: '#a8793f', trim: woodDark, hat: 'scarf', hatColour: orpiment };
const rebels = crowd(
  [[60, 372, 0.8], [118, 366, 0.8], [176, 370, 0.8], [236, 366, 0.8], [286, 372, 0.8], [34, 414, 1], [96, 420, 1], [232, 418, 1], [288, 412, 1]],
  (i) => figure({ ...turban, coat: ['#a8793f', '#7c6a4a', '#8f5a34'][i % 3] }, { hand: [14, -42], aim: -80, other: [12, -46] }, [weapons.hoe, weapons.spear, weapons.flag][i % 3]),
);

const rider = (coat: string, word: string, horse: Coat, step: number): Drawing =>
  placed('translate(-16 -52)', flag([0, 0], 74, coat, word, 2)) +
  mount({ ...horse, cloth: coat }, gaits.gallop[step], figure({ coat, armour: '#a9b4b6', hat: 'plumed', hatColour: coat, trim: orpiment, cape: coat }, { hip: [0, -2], hand: [17, -22], aim: -18, other: [14, -10] }, weapons.glaive, { riding: true }));

// --- the second page: somebody has to mend it

const ruin = (x: number, y: number, size: number): Drawing =>
  placed(`translate(${x} ${y}) scale(${size})`,
    inked('M-40 0V-30L-26 -36V0ZM18 0V-44L30 -38L40 -26V0Z', '#c9b48a', 1.6) + fill('M-26 0V-30L18 -40V0Z', '#3a1c12') +
    inked('M-52 -26L-18 -58L-6 -52L-20 -42L-4 -34L-30 -24Z', '#57463a', 1.6) + drawn('M-8 0V-50M10 0V-56M-30 -40L34 -50', woodDark, 5));
const bundle = inked('M-10 -22Q-26 -30 -25 -14Q-24 -2 -10 -5Z', '#b89a6a', 1.2) + drawn('M-23 -20L-11 -9', cinnabar, 1.6);
const refugees = crowd([[262, 416, 1.4], [192, 448, 1.7], [106, 486, 2], [44, 508, 1.5]], (i) =>
  flipped(figure({ coat: ['#8a7a5e', '#6f7f86', '#94694a', '#7f8a62'][i], trim: wood, hat: (['straw', 'kerchief', 'none', 'bun'] as const)[i], hatColour: '#a5b0a0', robe: i === 1, load: i === 3 ? '' : bundle, beard: i === 2 ? '#d8d2c4' : undefined },
    { ...motions.walk[i % 4], lean: 10 }, i === 2 ? drawn('M-22 0H34', woodDark, 3) : ''), 0));

/** Peach trees in flower, each of several clouds of blossom. */
const orchard = [[34, 250, 1], [278, 236, 0.86], [160, 270, 0.6]].map(([x, y, size]) =>
  placed(`translate(${x} ${y}) scale(${size})`,
    fill(stroke('2 90 16, -4 40 11, 6 0 7, 2 -34 2') + stroke('-2 40 7, -30 8 5, -40 -10 1') + stroke('2 26 6, 30 0 4, 40 -20 1'), woodDark) +
    [[-44, 22], [40, 18], [-20, 2], [18, -4], [0, -26], [-46, -6], [46, -12]].map(([dx, dy]) => placed(`translate(${dx} ${dy}) scale(2)`, blossom([0, 0]))).join(''))).join('');

const scaffold = drawn('M-62 0V-92M-30 14V-84M-62 -30L-30 -18M-62 -62L-30 -50M-62 -88L-30 -76M-62 0L-30 -50M-62 -30L-30 -76', ink, 5) +
  drawn('M-62 0V-92M-30 14V-84M-62 -30L-30 -18M-62 -62L-30 -50M-62 -88L-30 -76M-62 0L-30 -50M-62 -30L-30 -76', '#c69a5c', 2.6);
const carrier = (coat: string): Drawing => figure({ coat, trim: wood, hat: 'kerchief', hatColour: shell }, { ...motions.walk[0], hand: [8, -56], other: [-2, -56] }, placed('rotate(90)', inked('M-26 -12H26V-2H-26Z', wood, 1.2)));

// --- the last picture: the reader's own hour

const ranks = (x: number, y: number, colour: string, word: string): Drawing => {
  const chance = dice(x);
  const places = Array.from({ length: 15 }, (_, i) => [x + (i % 5) * 38 + Math.floor(i / 5) * 14, y + Math.floor(i / 5) * 24, 0.72 +
    Math.floor(i / 5) * 0.06] as const);
  return (
    placed(`translate(${x + 60} ${y}) scale(1.5)`, banner([0, 0], 84, colour, word)) +
    crowd(places, () => figure({ coat: colour, armour: '#98a4a6', hat: 'helmet', hatColour: cinnabar }, { hand: [13, -40], aim: -88 - chance() * 4 }, weapons.spear))
  );
};

const dawn = (first: string, second: string) =>
  picture(1300, 600, () => {
    const sky = gradient([[0, '#c98a4a'], [0.36, '#efce8c'], [0.62, '#f4e6b8'], [1, '#dcc890']]);
    const plain = gradient([[0, '#cfc58c'], [1, '#8f9a5c']]);
    const hill = gradient([[0, malachite], [0.3, '#2f6551'], [1, '#173029']]);
    return (
      washDefs('far', 'teal', 'green', 'blue') + sky.defs + plain.defs + hill.defs + rect(0, 0, 1300, 600, sky.colour) +
      disc(720, 236, 128, '#d1452a') + birds(560, 120) + birds(900, 90) +
      range(11, 420, 384, 760, 170, 8, ['far'], true) + range(29, 1060, 390, 620, 230, 7, ['teal', 'green', 'far']) +
      range(5, 120, 400, 420, 240, 5, ['blue', 'teal']) +
      fill('M0 376Q320 362 650 374T1300 368V600H0Z', plain.colour) +
      placed('translate(1010 392) scale(3)', town(4, { roof: cinnabar })) +
      ranks(560, 430, azurite, '汉') + ranks(800, 452, cinnabar, '义') + ranks(1050, 490, murex, '勇') +
      inked('M-10 420Q120 384 260 404Q420 410 480 470Q540 540 640 610H-10Z', hill.colour, 2) +
      fill(stroke('-10 426 3, 120 392 6, 260 409 6, 400 424 4, 476 474 1'), '#9fce9f', 0.8) +
      pine(70, 412, 130, 4) + pine(22, 424, 90, 9) +
      placed('translate(330 424) scale(2.1)',
        mount({ coat: '#f3ecda', mane: '#8d7a63', cloth: cinnabar }, gaits.rear[0],
          figure({ coat: cinnabar, armour: orpiment, hat: 'plumed', hatColour: cinnabar, trim: orpiment, cape: '#a52c18' }, { hip: [0, -2], hand: [17, -36], aim: -56, other: [14, -10] }, weapons.sword, { riding: true }))) +
      words(first, second, 1004, 30, 44) + seal('建', 962, 194, 32)
    );
  });

export default {
  newer_page101: leaf({
    sky: ['#4a2835', '#e08a54'], ground: [330, '#9a7a52', '#4d3a2c'], text: ['汉室衰微', '奸臣当道'],
    far: disc(70, 150, 44, '#e8503a') + birds(70, 96) + palace,
    near: portrait(29, -46, 196, 1.22),
  }),
  newer_page102: leaf({
    sky: ['#a8702f', '#f0d08a'], ground: [330, '#d5b46c', '#94713a'], text: ['黄巾四起', '天下大乱'],
    far: smoke(70, 320, 1) + smoke(230, 326, 0.7) + placed('translate(84 316) scale(2)', town(2, { roof: '#6b5240' })) + fire(1.5, 62, 316) +
    fire(1.1, 118, 322),
    near: rebels + portrait(28, -20, 292, 1.15),
  }),
  newer_page103: leaf({
    sky: ['#d7b267', '#f0e2b8'], ground: [280, '#d3cb92', '#9b9a58'], washes: ['teal', 'green', 'far'], text: ['群雄并起', '逐鹿中原'],
    far: range(12, 150, 296, 400, 150, 5, ['teal', 'green', 'far']),
    near: crowd([[196, 326, 1], [92, 406, 1.35], [186, 504, 1.75]], (i) =>
        [rider(malachite, '袁', { coat: '#e9e0cc', mane: '#8d7a63' }, 1), rider(azurite, '曹', { coat: '#7b4a2a' }, 3), rider(cinnabar, '孙', { coat: '#4b3a34', mane: '#1f1512' }, 0)][i]),
  }),
  newer_page201: leaf({
    sky: ['#7f8a8c', '#dccfae'], ground: [330, '#b5a279', '#7a6a4c'], text: ['田园荒芜', '百姓流离'],
    far: smoke(86, 300, 0.9) + range(8, 160, 336, 380, 70, 5, ['far'], true),
    near: ruin(92, 356, 1.5) + ruin(236, 352, 0.9) + fire(0.9, 120, 352) + refugees,
    washes: ['far'],
  }),
  newer_page202: leaf({
    sky: ['#a9c6b8', '#f3e6c4'], ground: [300, '#a9b878', '#6d8450'], washes: ['far', 'green'], text: ['桃园结义', '共扶社稷'],
    far: peak({ x: 60, y: 306, width: 170, height: 130, wash: 'far', seed: 4 }),
    near: orchard +
      portrait(2, -96, 176, 0.98) + portrait(3, 106, 190, 0.98) + portrait(11, -8, 250, 1.08),
  }),
  newer_page203: leaf({
    sky: ['#7db4c0', '#f0e6c0'], ground: [300, '#c9c48a', '#8d9a58'], washes: ['blue', 'teal'], text: ['筑城屯田', '招贤纳士'],
    far: range(31, 140, 312, 380, 150, 4, ['blue', 'teal']),
    near: placed('translate(116 372) scale(1.5)', tower([40, 28], 0, 22, 26, roofed(azurite)) + scaffold) +
      [220, 244, 268, 292].map((x, i) => fir(x, 330 + (i % 2) * 8, 40)).join('') +
      crowd([[248, 412, 1.1], [36, 462, 1.3]], (i) => carrier([ochre, iron][i])) + portrait(8, 30, 290, 0.98),
  }),
  newer_page301: dawn('乱世已至', '英雄何在'),
  newer_page301_lx: dawn('天下英雄', '舍我其谁'),
} satisfies Family;
