import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { weapons } from '../figures/weapons.ts';
import { block, flat, hall, path, plane, rampart, tower, upright } from '../iso.ts';
import { disc, drawn, fill, inked, placed, shared, type Drawing } from '../paint.ts';
import { cinnabar, gold, goldLight, ink, malachite, ochre, orpiment, soot } from '../palette.ts';
import { mix, short } from '../pen.ts';
import { banner, blossom, conifer, fire, lantern, standing, tree, willow } from '../props.ts';
import { EDGE, looks, royal, shade, type Palace } from '../royal.ts';

/**
 * What stands on nine cells of the world map: their diamond is 384 by 192 round (192, 288). A city's name stands in its
 * middle, on y 292 to 308: there the great square lies open.
 */
const great = (draw: () => Drawing) => picture(384, 384, () => placed('translate(192 288)', draw()));
const wall = '#bda37a';
const court = '#d9c797';
const grades: Palace[] = [
  { roof: '#46708e', houses: '#6f7d82', wall, court, storeys: 1, flag: '#2d6a8e' },
  { roof: '#3f7f68', houses: '#6f7d82', wall, court, storeys: 2, flag: malachite },
  { roof: '#a4472f', houses: '#7b6a5c', wall: '#c2a073', court, storeys: 2, flag: cinnabar },
  { roof: '#75467f', houses: '#8a6a5a', wall: '#b59f8c', court: '#dccba6', storeys: 3, flag: '#75467f' },
  { roof: '#e0a92f', houses: '#a4472f', wall: '#b5482a', court: '#e8d39a', storeys: 3, flag: orpiment },
];

const cloud = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    inked('M-44 8Q-56 4 -44 -3Q-40 -18 -24 -13Q-14 -26 2 -17Q20 -24 24 -9Q42 -13 44 0Q54 6 42 9Z', '#fbf3dc', 1.3 / scale) +
      drawn('M-26 2Q-30 -7 -20 -8Q-13 -7 -16 -1M6 2Q2 -9 12 -10Q20 -8 17 -2', ochre, 1.2),
  );

/** The generals of heaven: their capital floats. */
const heaven = (): Drawing =>
  royal({ roof: '#e6b94a', houses: '#5fa3b5', wall: '#f3ead2', court: '#fbf5e2', post: '#c58a3c', storeys: 3, flag: orpiment }) +
  cloud(-138, 20, 1.1) +
  cloud(-92, 58, 1) +
  cloud(4, 82, 1.1) +
  cloud(98, 56, 1) +
  cloud(140, 16, 1);

const ground = (colour: string): Drawing => shade + block([-EDGE, -EDGE, EDGE, EDGE], 0, 6, colour);

/** The Buddha of victories: a gilt giant on his lotus. */
const buddha = (): Drawing => {
  const petals = (radius: number, y: number, count: number, colour: string): Drawing =>
    Array.from({ length: count }, (_, i) => {
      const t = mix(-1, 1, i / (count - 1));
      return placed(
        `translate(${short(t * radius)} ${short(y + (1 - t * t) * radius * 0.22)}) rotate(${short(t * -32)})`,
        inked('M-15 0Q-17 -20 0 -30Q17 -20 15 0Q0 8 -15 0Z', colour, 1.4),
      );
    }).join('');
  return (
    ground('#c9bb98') +
    block([-62, -62, 62, 62], 6, 16, '#d8cba6') +
    [
      [-74, -74],
      [74, -30],
      [-30, 74],
    ]
      .map(([x, y]) => conifer([x, y, 6], 1.4))
      .join('') +
    placed(
      'translate(0 -16)',
      disc(0, -132, 62, '#f0c65a', 2) +
        disc(0, -132, 52, '#f8e7b0', 1) +
        drawn('M0 -206V-196M-52 -186L-46 -178M52 -186L46 -178', '#c98a2c', 4) +
        petals(62, 2, 7, '#e59a86') +
        inked('M-64 -12Q-70 -36 -34 -42L-26 -92Q-24 -104 0 -106Q24 -104 26 -92L34 -42Q70 -36 64 -12Q0 16 -64 -12Z', gold, 2) +
        fill('M8 -106Q24 -104 26 -92L34 -42Q70 -36 64 -12Q40 -1 14 1Q34 -40 8 -106Z', soot, 0.2) +
        inked('M-26 -92Q-6 -70 34 -42Q6 -44 -16 -52Q-28 -66 -26 -92Z', cinnabar, 1.5) +
        drawn('M-34 -42Q-10 -26 16 -22M34 -42Q16 -30 -6 -24', ink, 1.8) +
        inked('M-20 -30Q-10 -40 0 -34Q10 -40 20 -30Q10 -20 0 -22Q-10 -20 -20 -30Z', goldLight, 1.6) +
        inked('M-19 -124Q-20 -146 0 -148Q20 -146 19 -124Q17 -106 0 -104Q-17 -106 -19 -124Z', goldLight, 1.8) +
        inked('M-20 -128Q-22 -152 0 -155Q22 -152 20 -128Q16 -142 0 -143Q-16 -142 -20 -128Z', '#2d4f6a', 1.5) +
        disc(0, -158, 8, '#2d4f6a', 1.4) +
        drawn('M-12 -126Q-8 -122 -4 -126M4 -126Q8 -122 12 -126M-4 -112Q0 -109 4 -112', ink, 1.8) +
        disc(0, -133, 2, cinnabar) +
        petals(70, 16, 8, '#eab3a2'),
    ) +
    standing([64, 64, 6], inked('M-12 0L-14 -14H14L12 0Q0 5 -12 0Z', '#7c8f62', 1.4) + drawn('M-6 -14V-28M0 -14V-32M6 -14V-28', '#8a5a33', 1.8)) +
    lantern([20, 78, 6], 30) +
    lantern([78, 20, 6], 30)
  );
};

/** The Terrace of the Bronze Bird over the river Zhang. */
const terrace = (): Drawing => {
  const bronze = '#4f8f7a';
  return (
    ground('#a7b077') +
    fill(flat([40, -EDGE, 66, EDGE], 6), '#78afb9') +
    drawn(
      [46, 54, 60]
        .map(
          (x, i) =>
            path([
              [x, -70 + i * 20, 6],
              [x, -40 + i * 20, 6],
            ]) +
            path([
              [x, 10 + i * 14, 6],
              [x, 44 + i * 10, 6],
            ]),
        )
        .join(''),
      '#e3f1ee',
      1.4,
    ) +
    willow([78, -60, 6], 1.2) +
    block([-70, -70, 26, 26], 6, 34, '#b99a6c') +
    block([-60, -60, 16, 16], 34, 52, '#c9ab7c') +
    drawn(
      [0, 1, 2, 3]
        .map(
          (i) =>
            path([
              [-70, 26, 12 + i * 6],
              [26, 26, 12 + i * 6],
            ]) +
            path([
              [26, -70, 12 + i * 6],
              [26, 26, 12 + i * 6],
            ]),
        )
        .join(''),
      '#8a6f48',
      0.9,
    ) +
    inked(
      plane([
        [-28, 50, 6],
        [-12, 50, 6],
        [-12, 16, 52],
        [-28, 16, 52],
      ]),
      '#e6d8b2',
      1.1,
    ) +
    drawn(
      Array.from({ length: 8 }, (_, i) =>
        path([
          [-28, 47 - i * 4.2, 10 + i * 5.6],
          [-12, 47 - i * 4.2, 10 + i * 5.6],
        ]),
      ).join(''),
      '#a58a5a',
      1,
    ) +
    hall([-50, -52, 6, 2], 52, 16, 9, looks(bronze, { roof: { colour: bronze, eaves: 8, hip: 0.42 } })) +
    hall([-40, -42, -4, -8], 78, 13, 20, looks(bronze, { base: 0, blind: true, roof: { colour: bronze, eaves: 8, curl: 5 } })) +
    standing(
      [-22, -25, 110],
      inked(
        'M-4 0Q-8 -12 -2 -18Q-14 -34 -30 -36Q-22 -24 -26 -20Q-12 -18 -2 -12Q8 -12 12 -20L18 -22L13 -26Q6 -28 4 -20Q20 -40 36 -38Q26 -28 30 -22Q14 -14 4 0Z',
        '#b98a34',
        1.4,
      ) + disc(10, -22, 1.2, ink),
    ) +
    banner([40, 40, 6], 44, malachite) +
    blossom([70, 74, 6], 1.2) +
    willow([-40, 78, 6], 1.2) +
    tree([30, 76, 6])
  );
};

/** The pagoda of a thousand pieces of gold. */
const pagoda = (): Drawing =>
  ground('#cdbb88') +
  block([-50, -50, 50, 50], 6, 14, '#e0c98e') +
  [
    [-76, -40],
    [-40, -76],
    [76, -50],
    [-50, 76],
  ]
    .map(([x, y]) => conifer([x, y, 6], 1.3))
    .join('') +
  tower([34, 28, 23, 18, 13.5, 9.5], 14, 17, 20, { roof: { colour: '#e2ab31', eaves: 8, curl: 4, line: 0.95 }, post: cinnabar }) +
  standing([0, 0, 166], drawn('M0 0V-20', ink, 4) + disc(0, -6, 6, orpiment, 1.4) + disc(0, -16, 4, orpiment, 1.2) + disc(0, -23, 2.6, cinnabar, 1)) +
  [
    [70, 20],
    [20, 70],
    [66, 66],
  ]
    .map(([x, y]) => lantern([x, y, 6], 28))
    .join('') +
  tree([74, 50, 6], 0.9);

/** The army of clay: soldiers in their pits. */
const army = (): Drawing => {
  const clay = '#b98a62';
  const soldier = placed(
    'scale(.36)',
    figure({ coat: clay, armour: '#a3744e', hat: 'bun', hatColour: '#8f6240', hair: '#8f6240', skin: '#c79a70', trim: '#8f6240' }, {}, weapons.spear),
  );
  const pit = (y: number): Drawing =>
    fill(flat([-72, y - 11, 72, y + 11], 6), '#8a6a45') +
    inked(upright([-72, y - 11], [72, y - 11], 6, 0), '#6f5334', 1) +
    Array.from({ length: 9 }, (_, i) => standing([-62 + i * 15.5, y + 3, 2], shared(soldier))).join('');
  return (
    ground('#cfae78') +
    [-66, -38, -10, 18, 46].map(pit).join('') +
    fill(flat([-72, 64, 72, 84], 6), '#d9bb86') +
    placed(
      'translate(-2 62) scale(.62)',
      figure({ coat: clay, armour: '#a3744e', hat: 'crested', cape: '#a3744e', skin: '#c79a70', trim: '#8f6240' }, {}, weapons.halberd),
    ) +
    standing([84, -84, 6], fire(0.5)) +
    standing([-84, 84, 6], fire(0.5))
  );
};

/** The endless palace of the first emperor. */
const endless = (): Drawing => {
  const roof = '#5a6f8e';
  const look = looks(roof, { roof: { colour: roof, eaves: 6, line: 0.85 } });
  return (
    ground('#cdbb88') +
    fill(flat([-86, 4, 86, 18], 6), '#78afb9') +
    hall([-80, -80, -20, -52], 6, 13, 14, look) +
    hall([0, -80, 60, -52], 6, 13, 14, look) +
    hall([-80, -40, -56, -4], 6, 12, 13, { ...look, roof: { ...look.roof, along: 'y' } }) +
    block([-40, -44, 44, 0], 6, 14, '#d8cba6') +
    hall([-34, -40, 38, -6], 14, 18, 9, looks('#a4472f', { roof: { colour: '#a4472f', eaves: 9, hip: 0.42 } })) +
    hall([-22, -32, 26, -14], 42, 13, 20, looks('#a4472f', { base: 0, blind: true, roof: { colour: '#a4472f', eaves: 9, curl: 5 } })) +
    hall([60, -40, 82, -4], 6, 12, 13, { ...look, roof: { ...look.roof, along: 'y' } }) +
    inked(flat([-8, 2, 8, 20], 8), '#f0e4c2', 1.1) +
    drawn(
      path([
        [-8, 2, 13],
        [-8, 20, 13],
      ]) +
        path([
          [8, 2, 13],
          [8, 20, 13],
        ]),
      cinnabar,
      2.4,
    ) +
    hall([-80, 30, -28, 58], 6, 12, 13, look) +
    hall([28, 30, 80, 58], 6, 12, 13, look) +
    [
      [-14, 34],
      [16, 34],
      [-14, 60],
      [16, 60],
    ]
      .map(([x, y]) => blossom([x, y, 6]))
      .join('') +
    rampart([-EDGE, EDGE - 6, EDGE, EDGE], 14, '#c2a073') +
    hall([-18, EDGE - 12, 18, EDGE], 14, 9, 12, looks('#a4472f', { base: 0, blind: true }))
  );
};

/** The greatest beasts: each on its rock, above its name, which stands from y 337 on. */
const lair = (beast: Drawing): Drawing =>
  fill('M-170 10Q0 -70 170 10Q0 82 -170 10Z', '#a7b077', 0.5) +
  inked('M-112 30Q-124 4 -84 -6Q-60 -28 0 -24Q66 -30 88 -6Q126 4 110 30Q60 46 0 44Q-66 46 -112 30Z', '#a3988a', 1.8) +
  fill('M30 -26Q66 -30 88 -6Q126 4 110 30Q70 42 20 44Q70 16 30 -26Z', soot, 0.22) +
  drawn('M-84 -6Q-74 12 -90 28M-30 -20Q-20 12 -34 40M52 -22Q58 8 44 38', ink, 1.5) +
  placed('translate(0 8) scale(1.9)', beast) +
  cloud(-84, 26, 0.9) +
  cloud(86, 24, 0.9);
const giants = [1, 4, 14, 10, 15, 9, 34, 7];

const family: Family = { map_NPC74: great(heaven) };
grades.forEach((palace, i) => (family[`map_kingcity${i + 2}`] = great(() => royal(palace))));
[buddha, terrace, pagoda, army, endless].forEach((work, i) => (family[`map_miracle${i + 2}`] = great(work)));
giants.forEach((beast, i) => (family[`map_NPC${75 + i}`] = great(() => lair(creatures[beast]()))));

export default family;
