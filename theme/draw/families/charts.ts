import { picture, type Family } from '../family.ts';
import { character } from '../lettering.ts';
import { fir, range, washDefs, type Wash } from '../mountains.ts';
import { drawn, faded, fill, inked, placed, type Drawing } from '../paint.ts';
import { cinnabarDark, ochre, shell, soot, woodDark } from '../palette.ts';
import { dice, mix, short, smooth, stroke, type Point, type Touch } from '../pen.ts';

/** The empire as a painted map, 1800 by 1100: mountains in the west, two rivers, the sea in the east. */
const COAST: Point[] = [
  [1830, -20],
  [1610, -20],
  [1560, 60],
  [1470, 130],
  [1500, 190],
  [1590, 180],
  [1650, 230],
  [1590, 300],
  [1500, 330],
  [1530, 420],
  [1590, 520],
  [1620, 640],
  [1580, 760],
  [1500, 860],
  [1400, 950],
  [1250, 1010],
  [1180, 1120],
  [1830, 1120],
];
const YELLOW: Touch[] = [
  [150, 470, 8],
  [330, 430, 14],
  [430, 300, 16],
  [600, 210, 18],
  [760, 240, 20],
  [800, 380, 22],
  [860, 460, 24],
  [1040, 440, 26],
  [1200, 350, 30],
  [1350, 250, 36],
  [1440, 160, 46],
  [1540, 90, 70],
];
const LONG: Touch[] = [
  [60, 640, 10],
  [260, 700, 16],
  [430, 790, 20],
  [620, 740, 24],
  [760, 690, 26],
  [900, 740, 30],
  [1040, 800, 32],
  [1180, 720, 36],
  [1330, 640, 40],
  [1480, 610, 48],
  [1690, 590, 80],
];
const HAN: Touch[] = [
  [620, 560, 6],
  [760, 560, 10],
  [880, 620, 14],
  [960, 770, 18],
];
const HUAI: Touch[] = [
  [1020, 560, 5],
  [1180, 540, 9],
  [1340, 500, 13],
  [1600, 440, 22],
];

const WATER = '#78afb9';
const river = (course: Touch[], colour: string): Drawing =>
  fill(
    stroke(
      course.map(([x, y, w]): Touch => [x, y, w + 8]),
      8,
    ),
    WATER,
    0.35,
  ) + fill(stroke(course, 8), colour);

const provinces: [name: string, x: number, y: number][] = [
  ['凉', 250, 250],
  ['雍', 560, 400],
  ['并', 880, 200],
  ['冀', 1130, 210],
  ['幽', 1370, 70],
  ['青', 1420, 370],
  ['兖', 1150, 420],
  ['徐', 1400, 500],
  ['豫', 1060, 600],
  ['司', 830, 510],
  ['益', 360, 860],
  ['荆', 850, 880],
  ['扬', 1290, 800],
  ['交', 900, 1030],
];

const ripples = (seed: number, count: number, [x0, y0, x1, y1]: [number, number, number, number]): Drawing => {
  const chance = dice(seed);
  return drawn(
    Array.from({ length: count }, () => `M${short(mix(x0, x1, chance()))} ${short(mix(y0, y1, chance()))}q8 -5 16 0q8 -5 16 0`).join(''),
    '#d9ecec',
    1.6,
    { opacity: 0.8 },
  );
};

const woods = (seed: number, x: number, y: number, spread: number, count: number): Drawing => {
  const chance = dice(seed);
  return Array.from({ length: count }, (): Point => [x + (chance() - 0.5) * spread, y + (chance() - 0.5) * spread * 0.35])
    .sort((a, b) => a[1] - b[1])
    .map(([px, py]) => fir(px, py, 14 + chance() * 8, chance() > 0.5 ? '#3b7459' : '#2c5d4a'))
    .join('');
};

const junk = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    inked('M1 -44Q26 -34 24 -6H1Z', shell, 1.4) +
      drawn('M4 -32L20 -28M4 -20L23 -17', ochre, 1.2) +
      drawn('M0 0V-48', soot, 3) +
      inked('M-32 -8Q0 2 34 -10Q26 8 18 10H-18Q-28 6 -32 -8Z', woodDark, 1.4),
  );

const empire = (letters: number, named = provinces): Drawing => {
  const hues: Wash[] = ['teal', 'green', 'blue'];
  return (
    washDefs('teal', 'green', 'blue') +
    '<rect width="1800" height="1100" fill="#dfcd9b"/>' +
    [
      [300, 260, 320, '#e8d39c'],
      [900, 330, 380, '#cfd09a'],
      [1150, 560, 360, '#d3cf98'],
      [420, 820, 260, '#c3c98f'],
      [900, 900, 360, '#c9cc93'],
      [300, 90, 260, '#e6c98c'],
    ]
      .map(([x, y, r, colour]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${+r * 0.45}" fill="${colour}" opacity=".55"/>`)
      .join('') +
    river(YELLOW, '#c9b071') +
    fill(smooth(COAST.map(([x, y]): Point => [x - 16, y])) + 'Z', WATER, 0.4) +
    inked(smooth(COAST) + 'Z', WATER, 1.6) +
    [LONG, HAN, HUAI].map((course) => river(course, WATER)).join('') +
    ripples(3, 34, [1620, 300, 1780, 1080]) +
    ripples(8, 12, [1320, 1000, 1600, 1080]) +
    range(11, 230, 560, 380, 150, 8, hues, true) +
    range(12, 120, 960, 260, 190, 6, hues, true) +
    range(13, 560, 660, 420, 110, 8, hues, true) +
    range(14, 1000, 330, 180, 130, 4, hues, true) +
    range(15, 1120, 120, 300, 90, 6, hues, true) +
    range(16, 560, 1000, 300, 130, 6, hues, true) +
    range(17, 1130, 990, 300, 110, 6, hues, true) +
    range(18, 1420, 790, 160, 80, 4, ['green', 'teal'], true) +
    range(19, 620, 120, 360, 70, 7, ['rust', 'green'], true) +
    range(20, 1390, 430, 110, 64, 3, hues, true) +
    woods(3, 760, 880, 240, 16) +
    woods(4, 1250, 930, 200, 14) +
    woods(5, 1250, 200, 160, 10) +
    woods(6, 360, 730, 180, 12) +
    woods(7, 1180, 640, 150, 9) +
    junk(1690, 470, 1) +
    junk(1740, 700, 1.2) +
    junk(1560, 980, 0.9) +
    faded(letters, named.map(([name, x, y]) => character(name, x - 44, y - 50, 88, cinnabarDark)).join(''))
  );
};

export default {
  domin_dominMap: picture(1800, 1100, () => empire(0.3)),
} satisfies Family;
