import {
  bamboo, cottage, drift, dune, fall, farmland, firs, flowers, frosted, grass, greens, icicle, inside, lotus, mist, mixed, pagoda, peaks, pines, reeds,
  ripples, scatter, stain, stone, tuft,
} from '../cells.ts';
import { picture, type Family } from '../family.ts';
import { fir, pine } from '../mountains.ts';
import { drawn, inked, type Drawing } from '../paint.ts';
import { cinnabar, soot, wood, woodDark } from '../palette.ts';
import { dice, short } from '../pen.ts';

/**
 * The cells of the world map. The ground of a cell is a diamond of 128 by 64 in the lower half of its picture, its middle
 * at (64, 96). The pictures are clear, so that woods and waters grow together: the map lays silk under all of them.
 */
const cell = (draw: () => Drawing) => picture(128, 128, () => grid + draw());
/** What lies between two cells, or on water, where no grid is seen. */
const joint = (draw: () => Drawing) => picture(128, 128, draw);
const grid = drawn('M2 95L64 64L126 95', '#a58a52', 1, { opacity: 0.2 });

/** Plain ground: now and then grass, stones, flowers, a few fields. */
const lands: (() => Drawing)[] = [
  () => '',
  () => stain('#c3c98f', 1, 0.9) + grass(1, 3),
  () => grass(2, 2) + stone(inside(0.3, -0.2), 0.8),
  () => stain('#cdb67c', 3, 0.8) + grass(3, 2),
  () => stain('#b9c488', 4, 1) + grass(4, 5),
  () => farmland(['#cfc27c', '#bcc07c', '#c5b86e', '#d3c384', '#b5bb78', '']) + tuft(inside(0.5, 0.6), 0.8) + fir(...inside(0.7, 0.5), 12),
  () => grass(6, 3) + flowers(9, 4, cinnabar),
  () => stain('#c3c98f', 7, 0.7) + fir(...inside(0.2, 0.1), 13) + grass(7, 2),
  () => stone(inside(-0.3, 0.1), 1.1) + stone(inside(0, 0.25), 0.7) + grass(8, 2),
  () => stain('#d3bd85', 9, 1.1, 0.5),
  () => farmland(['#bcc07c', '#d3c384', '', '#b5bb78', '#cfc27c', '#c5b86e']) + cottage(...inside(-0.5, 0)) + fir(...inside(-0.75, 0.1), 12),
  () => stain('#b9c488', 11, 0.8) + grass(11, 3) + stone(inside(0.3, 0.3), 0.6),
  () => grass(12, 4),
  () => stain('#c9c088', 13, 1, 0.5) + flowers(13, 4, '#c98a2c') + grass(14, 2),
];

/** What swims and grows on the water. */
const lakes: (() => Drawing)[] = [
  () => ripples(1),
  () => scatter(21, 3, lotus, 0.4),
  () => ripples(2),
  () => reeds([46, 100]) + reeds([76, 92]),
  () =>
    ripples(5) +
    inked('M44 100Q50 90 62 90Q78 88 84 98Q76 106 60 105Q48 105 44 100Z', '#9fae72', 1) +
    fir(58, 99, 15) +
    fir(68, 101, 12),
];

/** Mountains, each cell a small picture of its own. */
const hills: (() => Drawing)[] = [
  () =>
    peaks(1, [
      [44, 106, 58, 62, 'teal'],
      [84, 110, 62, 84, 'blue'],
      [60, 116, 54, 36, 'green'],
    ]),
  () =>
    peaks(2, [
      [64, 108, 70, 92, 'teal'],
      [30, 112, 48, 44, 'green'],
      [98, 114, 50, 38, 'green'],
    ]),
  () =>
    peaks(3, [
      [40, 106, 54, 78, 'blue'],
      [76, 108, 52, 58, 'green'],
      [100, 112, 40, 40, 'teal'],
      [62, 118, 50, 28, 'green'],
    ]) +
    firs([
      [26, 114, 13],
      [36, 118, 15],
    ]),
  () =>
    peaks(4, [
      [50, 106, 66, 56, 'green'],
      [88, 110, 58, 46, 'teal'],
      [30, 114, 44, 30, 'green'],
    ]),
  () =>
    peaks(5, [
      [66, 106, 60, 96, 'blue'],
      [96, 110, 48, 62, 'teal'],
      [36, 110, 50, 52, 'teal'],
      [70, 118, 56, 30, 'green'],
    ]) + mist(40, 78, 30),
  () =>
    peaks(6, [
      [48, 106, 60, 70, 'teal'],
      [82, 108, 60, 60, 'green'],
    ]) +
    fall(66, 112, 44) +
    firs([
      [80, 116, 13],
      [92, 113, 15],
    ]),
  () =>
    peaks(7, [
      [36, 108, 46, 50, 'green'],
      [62, 104, 44, 74, 'teal'],
      [88, 108, 46, 54, 'blue'],
      [106, 112, 32, 30, 'green'],
    ]),
  () =>
    peaks(8, [
      [60, 108, 86, 58, 'green'],
      [96, 114, 44, 30, 'teal'],
    ]) + pagoda(58, 60, 0.85),
  () =>
    peaks(9, [
      [78, 106, 64, 88, 'blue'],
      [42, 110, 60, 50, 'teal'],
      [104, 116, 36, 28, 'green'],
    ]) + pine(30, 116, 30, 4),
  () =>
    peaks(10, [
      [44, 106, 44, 88, 'teal'],
      [70, 108, 42, 70, 'blue'],
      [94, 110, 44, 52, 'green'],
      [56, 118, 50, 30, 'green'],
    ]),
  () =>
    peaks(11, [
      [64, 110, 100, 44, 'green'],
      [38, 114, 50, 32, 'teal'],
      [92, 116, 50, 28, 'green'],
    ]) +
    firs([
      [50, 110, 14],
      [60, 114, 16],
      [74, 112, 13],
    ]),
  () =>
    peaks(12, [
      [86, 106, 56, 76, 'teal'],
      [52, 106, 56, 64, 'blue'],
      [28, 112, 40, 36, 'green'],
    ]) + mist(60, 84, 36),
  () =>
    peaks(13, [
      [64, 104, 54, 100, 'blue'],
      [36, 108, 44, 66, 'teal'],
      [92, 108, 46, 72, 'teal'],
      [64, 118, 70, 30, 'green'],
    ]),
  () =>
    peaks(14, [
      [46, 108, 70, 48, 'rust'],
      [84, 110, 66, 60, 'rust'],
      [62, 118, 50, 26, 'green'],
    ]),
  () =>
    peaks(15, [
      [54, 106, 64, 80, 'teal'],
      [90, 110, 52, 46, 'green'],
    ]) +
    inked('M46 108Q46 96 54 95Q62 96 62 108Z', soot, 1) +
    firs([
      [74, 116, 14],
      [36, 116, 13],
    ]),
];

const autumn = ['#c96a3a', '#dba246', '#a9482c'];
const woods: (() => Drawing)[] = [
  () => stain('#a9bb7c', 1, 1.1, 0.55) + mixed(31, 9),
  () => stain('#a9bb7c', 2, 1.1, 0.55) + pines(32, 10),
  () => stain('#a9bb7c', 3, 1.1, 0.55) + mixed(33, 5) + pines(34, 4),
  () => stain('#a9bb7c', 4, 1, 0.5) + mixed(35, 6),
  () => stain('#a9bb7c', 5, 1.1, 0.55) + pines(36, 13, 20),
  () => stain('#cdb67c', 6, 1.1, 0.55) + mixed(37, 8, autumn),
  () => stain('#a9bb7c', 7, 1, 0.5) + bamboo(38),
  () => stain('#a9bb7c', 8, 1, 0.5) + mixed(39, 4, greens, 0.5) + grass(40, 3),
  () => stain('#b9c488', 9, 1, 0.5) + mixed(41, 7, ['#eab3a2', '#e59a8c', '#6ba56a']),
  () => stain('#a9bb7c', 10, 1.1, 0.55) + [[62, 78, 27, 5], [36, 92, 30, 3], [88, 90, 28, 6], [60, 98, 34, 2], [82, 108, 30, 9], [48, 114, 27, 4]].map(([x, y, height, seed]) => pine(x, y, height, seed)).join(''),
  () => stain('#a9bb7c', 11, 1.1, 0.55) + mixed(43, 12, ['#3b7459', '#2f6350', '#4a8468']),
];

/** What grows over the edge between two cells of a wood, by the trees of one of them. */
const thickets: (() => Drawing)[] = [
  () => mixed(131, 4, greens, 0.42),
  () => pines(132, 5),
  () => mixed(133, 2, greens, 0.4) + pines(134, 3),
  () => mixed(135, 3, greens, 0.42),
  () => pines(136, 6, 20),
  () => mixed(137, 4, autumn, 0.42),
  () => bamboo(138, 5),
  () => mixed(139, 3, greens, 0.42),
  () => mixed(141, 4, ['#eab3a2', '#e59a8c', '#6ba56a'], 0.42),
  () => [[50, 92, 27, 5], [76, 96, 30, 3], [62, 106, 32, 6]].map(([x, y, height, seed]) => pine(x, y, height, seed)).join(''),
  () => mixed(143, 5, ['#3b7459', '#2f6350', '#4a8468'], 0.42),
];
/** Ridges that join two mountains. */
const ridges: (() => Drawing)[] = [
  () => peaks(31, [[46, 104, 54, 44, 'teal'], [80, 108, 54, 34, 'green']]),
  () => peaks(32, [[56, 106, 66, 38, 'green'], [88, 110, 40, 28, 'teal']]),
  () => peaks(33, [[74, 104, 56, 50, 'blue'], [44, 110, 50, 32, 'green']]),
];

const sands: (() => Drawing)[] = [
  () => drawn('M30 94q10 -4 20 0t20 0M52 106q10 -4 20 0t20 0M62 84q8 -3 16 0', '#b98a4a', 1.1),
  () => dune(2, 3),
  () => dune(3, 2) + stone([84, 108], 1.1, '#c08a52'),
  () => stone([50, 98], 1.7, '#b97748') + stone([66, 104], 1.2, '#c98b58') + stone([80, 94], 0.9, '#b97748'),
  () => dune(5, 4),
  () =>
    drawn('M60 106Q58 92 62 80M60 92Q50 88 48 80M61 87Q70 84 74 76', wood, 3) + drawn('M34 100q8 -3 16 0M70 110q8 -3 16 0', '#b98a4a', 1.1),
];

const snows = {
  iceland: [
    () => drift,
    () => drift + stone([58, 98], 1, '#b9c2bf'),
    () => scatter(51, 4, (spot, size) => tuft(spot, size, '#8fa39a')),
  ],
  icelake: [
    () => drawn('M22 98L50 90L66 100L104 92M50 90L58 74M66 100L60 118M84 96L92 106', '#f7fbfa', 1.5),
    () => inked('M44 96L58 90L68 97L54 103Z', '#f3f6f2', 0.9) + inked('M70 102L84 96L92 102L78 109Z', '#f3f6f2', 0.9),
  ],
  icehill: [
    () =>
      peaks(21, [
        [46, 106, 60, 66, 'snow'],
        [84, 110, 62, 86, 'snow'],
        [62, 118, 50, 30, 'snow'],
      ]),
    () =>
      peaks(22, [
        [64, 108, 74, 92, 'snow'],
        [30, 112, 46, 44, 'snow'],
        [98, 114, 46, 36, 'snow'],
      ]),
    () =>
      peaks(23, [
        [42, 106, 50, 80, 'snow'],
        [78, 108, 54, 58, 'snow'],
      ]) +
      frosted([92, 110], 0.8) +
      frosted([34, 108], 0.7),
  ],
  icetree: [
    () => scatter(61, 8, frosted, 0.58),
    () => scatter(62, 5, frosted, 0.58),
    () => scatter(63, 11, frosted, 0.58),
    () => scatter(64, 4, frosted, 0.58) + drawn('M80 112Q78 100 82 90M80 102L73 95M81 98L88 91', woodDark, 2.2),
  ],
  iceglass: [
    () => icicle(48, 104, 34, -4) + icicle(76, 108, 44, 5) + icicle(62, 112, 28, 0),
    () => icicle(40, 100, 22, -3) + icicle(58, 106, 46, 2) + icicle(84, 104, 30, 5) + icicle(72, 114, 20, 0),
  ],
};

const family: Family = {
  /** The silk itself: it repeats without a seam. */
  map_silk: picture(512, 512, () => {
    const chance = dice(5);
    let cloth = `<rect width="512" height="512" fill="#dfcd9b"/>`;
    for (let i = 0; i < 16; i++) {
      const [x, y, r] = [chance() * 512, chance() * 512, 50 + chance() * 70];
      const colour = chance() > 0.5 ? '#cfd09a' : '#ecdcb0';
      for (const dx of [-512, 0, 512])
        for (const dy of [-512, 0, 512])
          if (x + dx > -r && x + dx < 512 + r && y + dy > -r && y + dy < 512 + r)
            cloth += `<ellipse cx="${short(x + dx)}" cy="${short(y + dy)}" rx="${short(r)}" ry="${short(r * 0.4)}" fill="${colour}" opacity=".3"/>`;
    }
    return cloth;
  }),
  map_background: cell(() => ''),
};
/** What stands on a cell of each kind, without the grid. */
export const grounds = { land: lands, lake: lakes, hill: hills, tree: woods, sand: sands, ...snows };
for (const [kind, cells] of Object.entries(grounds))
  cells.forEach((draw, i) => (family[`map_${kind}${i}`] = kind === 'lake' ? joint(draw) : cell(draw)));
woods.forEach((_, i) => (family[`map_tree${i}_joint`] = joint(thickets[i])));
hills.forEach((_, i) => (family[`map_hill${i}_joint`] = joint(ridges[i % ridges.length])));
snows.icetree.forEach((_, i) => (family[`map_icetree${i}_joint`] = joint(() => scatter(71 + (i % 2), 4, frosted, 0.4))));
snows.icehill.forEach((_, i) => (family[`map_icehill${i}_joint`] = joint(() => peaks(35, [[46, 104, 54, 44, 'snow'], [82, 108, 54, 34, 'snow']]))));

export default family;
