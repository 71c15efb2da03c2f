import { picture, type Family } from '../family.ts';
import { fir, range, washDefs, type Wash } from '../mountains.ts';
import { disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { cinnabar, soot, woodDark } from '../palette.ts';
import { dice, mix, short, stroke } from '../pen.ts';
import { fire, flag, tent } from '../props.ts';

/** Where armies meet: the horizon on y 190, below it open ground that leaves the fighters alone. 1300 wide, good to 1000. */
const HORIZON = 190;

interface Field {
  sky: [string, string];
  ground: [near: string, far: string];
  hills: Wash[];
  /** Colour of the stains on the ground, and of the grass. */
  stain: string;
  grass: string;
  far: Drawing;
  /** In the sky, behind the hills. */
  above?: Drawing;
  seed: number;
}

const tufts = (seed: number, colour: string): Drawing => {
  const chance = dice(seed);
  let grass = '';
  for (let i = 0; i < 90; i++) {
    const y = HORIZON + 24 + chance() ** 1.4 * 370;
    const x = chance() * 1300;
    const size = mix(0.6, 1.6, (y - HORIZON) / 410);
    grass += `M${short(x)} ${short(y)}q${short(-1 * size)} ${short(-5 * size)} ${short(-5 * size)} ${short(-7 * size)}M${short(x + 2 * size)} ${short(y)}q0 ${short(-6 * size)} ${short(2 * size)} ${short(-10 * size)}`;
  }
  return drawn(grass, colour, 1.3, { opacity: 0.75 });
};

const stains = (seed: number, colour: string): Drawing => {
  const chance = dice(seed * 7);
  return Array.from({ length: 16 }, () => {
    const y = HORIZON + 30 + chance() * 360;
    const r = mix(60, 200, (y - HORIZON) / 410);
    return `<ellipse cx="${short(chance() * 1300)}" cy="${short(y)}" rx="${short(r)}" ry="${short(r * 0.16)}" fill="${colour}" opacity=".28"/>`;
  }).join('');
};

const field = ({ sky, ground, hills, stain, grass, far, above = '', seed }: Field) =>
  picture(1300, 600, () => {
    const air = gradient([
      [0, sky[0]],
      [1, sky[1]],
    ]);
    const earth = gradient([
      [0, ground[1]],
      [1, ground[0]],
    ]);
    return (
      washDefs(...new Set(hills)) +
      air.defs +
      earth.defs +
      rect(0, 0, 1300, HORIZON + 20, air.colour) +
      above +
      range(seed, 260, HORIZON + 12, 560, 130, 7, hills) +
      range(seed + 3, 1030, HORIZON + 12, 580, 140, 7, hills) +
      range(seed + 6, 650, HORIZON + 10, 360, 74, 6, hills, true) +
      fill(`M0 ${HORIZON + 6}Q320 ${HORIZON - 8} 650 ${HORIZON + 4}T1300 ${HORIZON}V600H0Z`, earth.colour) +
      far +
      stains(seed, stain) +
      tufts(seed, grass)
    );
  });

const firs = (spots: [x: number, y: number, height: number][], colour = '#2c5d4a'): Drawing =>
  spots.map(([x, y, height]) => fir(x, y, height, colour)).join('');
const margin: [number, number, number][] = [
  [60, 232, 26],
  [84, 226, 22],
  [118, 238, 28],
  [170, 222, 20],
  [1140, 226, 24],
  [1176, 236, 28],
  [1212, 222, 20],
  [1250, 240, 30],
  [40, 262, 30],
  [1282, 262, 30],
];

const river =
  fill(
    stroke(
      [
        [-20, 236, 16],
        [240, 226, 20],
        [520, 238, 16],
        [800, 224, 18],
        [1100, 236, 20],
        [1320, 228, 16],
      ],
      8,
    ),
    '#7fb0b4',
  ) + drawn('M60 232q14 -3 28 0M300 228q14 -3 28 0M610 236q14 -3 28 0M880 226q14 -3 28 0M1130 234q14 -3 28 0', '#e3f1ee', 1.3);

const camp =
  placed('translate(150 236) scale(.8)', tent([-30, -10], 26, 34, '#dcc899') + tent([0, 0], 30, 40, cinnabar) + flag([30, 10], 50, cinnabar)) +
  placed('translate(1150 236) scale(.8)', tent([-10, -30], 26, 34, '#c9d2d6') + tent([10, 0], 30, 40, '#2d6a8e') + flag([-30, 30], 50, '#2d6a8e'));

/** The long wall on both sides, a beacon tower at each end of it. */
const wall = (x: number, width: number): Drawing => {
  const top = 168;
  const teeth = Array.from({ length: Math.floor(width / 14) }, (_, i) => `M${x + i * 14 + 3} ${top}v-8h8v8`).join('');
  const tower = (tx: number): Drawing =>
    inked(`M${tx - 20} 204V140H${tx + 20}V204Z`, '#a88f62', 1.3) +
    fill(`M${tx + 8} 204V140H${tx + 20}V204Z`, soot, 0.2) +
    inked(`M${tx - 24} 141v-13h9v6h8v-6h14v6h8v-6h9v13Z`, '#bda273', 1.2) +
    fill(`M${tx - 5} 172v-14q5 -5 10 0v14Z`, soot);
  return (
    inked(teeth, '#bda273', 1.1) +
    inked(`M${x} ${top}H${x + width}V204H${x}Z`, '#b39a6c', 1.3) +
    drawn(`M${x} ${top + 12}H${x + width}M${x} ${top + 24}H${x + width}`, '#8a744c', 0.9) +
    tower(x + 30) +
    tower(x + width - 30)
  );
};
const greatWall = wall(-40, 360) + wall(980, 360);

const blaze = (x: number, y: number, size: number): Drawing =>
  fill(
    stroke([
      [x, y - 10, 6],
      [x + 10, y - 50 * size, 22],
      [x - 6, y - 90 * size, 34],
      [x + 22, y - 140 * size, 46],
      [x + 10, y - 190 * size, 6],
    ]),
    soot,
    0.38,
  ) +
  fire(size, x, y) +
  fire(size * 0.7, x + 22 * size, y + 3);

const bare = (x: number, y: number, size: number): Drawing =>
  fill(
    stroke([
      [x, y, 6 * size],
      [x + 2, y - 24 * size, 4 * size],
      [x - 3 * size, y - 50 * size, 1],
    ]) +
      stroke([
        [x + 2, y - 22 * size, 3 * size],
        [x + 14 * size, y - 38 * size, 1],
      ]) +
      stroke([
        [x + 1, y - 30 * size, 3 * size],
        [x - 14 * size, y - 44 * size, 1],
      ]),
    woodDark,
  );

export default {
  /** Spring on the plain. */
  fight_bg1: field({
    sky: ['#e3cf98', '#f0e2b8'],
    ground: ['#b7a566', '#dcc893'],
    hills: ['teal', 'green', 'blue'],
    stain: '#a9b46a',
    grass: '#7d7f45',
    far: firs(margin),
    seed: 7,
  }),
  /** By the river, two camps. */
  fight_bg2: field({
    sky: ['#cfd2ae', '#ecdfb8'],
    ground: ['#a5a065', '#cfc58c'],
    hills: ['green', 'teal'],
    stain: '#8fa05a',
    grass: '#6f7a3f',
    far: river + camp,
    seed: 21,
  }),
  /** Autumn at the frontier. */
  fight_bg3: field({
    sky: ['#dba95f', '#f0d79c'],
    ground: ['#b98f50', '#e0bd7c'],
    hills: ['rust', 'green'],
    stain: '#c9803c',
    grass: '#8a5f2c',
    far: greatWall,
    seed: 33,
  }),
  /** Snow. */
  fight_bg4: field({
    sky: ['#a9c0c6', '#e6e8df'],
    ground: ['#cdd6d2', '#f0efe6'],
    hills: ['snow', 'far'],
    stain: '#a9c6cf',
    grass: '#7d9391',
    far: firs(margin, '#47786f') + bare(140, 262, 1.1) + bare(1190, 268, 1),
    seed: 45,
  }),
  /** Dusk over burning fields. */
  fight_bg5: field({
    sky: ['#5b2f3a', '#d9764a'],
    ground: ['#5f4a38', '#a87a50'],
    hills: ['dusk'],
    stain: '#3b2c26',
    grass: '#3d3022',
    above: disc(650, 150, 56, '#e8503a'),
    far: blaze(150, 232, 0.9) + blaze(1120, 226, 0.7) + blaze(1220, 240, 1) + bare(80, 264, 1),
    seed: 57,
  }),
} satisfies Family;
