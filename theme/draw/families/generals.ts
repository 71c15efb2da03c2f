import { picture, type Family } from '../family.ts';
import { figure, type Pose } from '../figures/figure.ts';
import { motions } from '../figures/motions.ts';
import { astride, gaits, mount } from '../figures/mount.ts';
import { horses } from '../horses.ts';
import { fill, placed, type Drawing } from '../paint.ts';
import { soot } from '../palette.ts';
import { cast } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import type { Looks } from '../people/person.ts';
import { smallOutfit, smallWeapon } from '../people/small.ts';
import { warFigures } from '../people/war.ts';

/**
 * The generals as they fight: a figure of 100 units, on foot or in the saddle, and the horses. The battle lays each
 * sheet at a place of its own; these are the places from the figure's middle: mounted at rest and striking, on foot at
 * rest, striking and running.
 */
const places = `
-40 -30 -66 -30 -40 -5 -71 -5 -50 10
-60 -30 -95 -30 -50 -15 -70 -15 -75 5
-45 -30 -66 -40 -40 5 -72 -5 -50 10
-60 -30 -100 -30 -55 -10 -68 -8 -65 10
-40 -30 -60 -65 -35 15 -35 -23 -54 13
-70 -30 -122 -88 -55 -20 -81 -84 -75 5
-35 -30 -65 -47 -40 0 -74 -13 -70 10
-45 -35 -71 -50 -40 -10 -73 -19 -70 10
-45 -50 -70 -65 -50 -25 -76 -40 -75 -5
-40 -40 -46 -49 -35 -5 -46 -17 -65 15
-45 -45 -55 -50 -55 -15 -65 -18 -70 0
-45 -30 -79 -76 -45 10 -67 -48 -60 10
-65 -35 -66 -46 -60 -20 -72 -43 -80 -10
-85 -35 -148 -134 -60 -40 -117 -96 -85 -10
-85 -45 -147 -108 -70 -30 -83 -31 -85 -30
-80 -40 -120 -39 -70 -20 -115 -19 -95 -10
-60 -40 -125 -81 -55 -15 -93 -65 -85 -10
-55 -45 -58 -56 -50 -20 -76 -50 -75 -15
-45 -45 -110 -81 -45 -5 -99 -46 -65 0
-45 -45 -98 -79 -45 -15 -99 -58 -65 -15
-95 -40 -96 -55 -90 -5 -88 -23 -120 0
-40 -40 -94 -70 -40 -5 -85 -41 -67 0
-70 -35 -90 -70 -65 0 -100 -45 -80 0
-50 -45 -71 -54 -40 -15 -64 -23 -70 0
-50 -25 -53 -70 -55 10 -56 -38 -75 10
-90 -55 -100 -119 -55 -20 -141 -54 -70 0
-40 -30 -85 -52 -50 5 -73 -17 -80 5
-45 -30 -49 -57 -45 10 -46 -18 -70 10
-50 -30 -114 -89 -50 -5 -79 -56 -75 0
-50 -40 -78 -74 -45 -15 -73 -50 -85 -15
-100 -45 -154 -91 -65 -40 -108 -34 -80 2
-85 -40 -149 -72 -65 -15 -102 -11 -87 3
-55 -40 -78 -80 -55 -5 -77 -24 -73 0`
  .trim()
  .split('\n')
  .map((line) => line.split(' ').map(Number));

const SCALE = 1.15;
/** Where the ground and the saddle lie under the figure's middle. */
const GROUND = 128;
const SADDLE = GROUND - 53 * SCALE;

const family: Family = {
  scenRole_manShadow: picture(120, 22, () => fill('M20 11a40 9 0 1 0 80 0a40 9 0 1 0 -80 0Z', soot, 0.28)),
  scenRole_horseShadow: picture(150, 24, () => fill('M6 12a69 11 0 1 0 138 0a69 11 0 1 0 -138 0Z', soot, 0.28)),
};

function sheet(name: string, [x, y]: number[], level: number, below: number, moments: () => Drawing[]): void {
  family[name] = picture(100 - x, level - y + below, () =>
    moments().map((moment) => placed(`translate(${2 - x} ${level - y}) scale(${SCALE})`, moment)),
  );
}

const breathing: Pose[] = [{}, { hip: [0, -34.2], hand: [13, -37] }];
const blows: Partial<Record<Looks['hold'], keyof typeof motions>> = { spear: 'thrust', snake: 'thrust', halberd: 'thrust', bow: 'shoot' };
const inTheSaddle: Pose[] = [
  { hand: [14, -10], aim: -70 },
  { lean: -6, hand: [2, -36], aim: -130 },
  { lean: -8, hand: [-2, -38], aim: -150 },
  { lean: 14, hand: [26, -22], aim: -16 },
  { lean: 16, hand: [26, -10], aim: 20 },
  { lean: 2, hand: [16, -10], aim: -40 },
];

warFigures.forEach((person, i) => {
  const looks = complete(cast[person], person);
  const outfit = smallOutfit(looks);
  const weapon = smallWeapon(looks);
  const [ridingX, ridingY, cutX, cutY, standX, standY, blowX, blowY, runX, runY] = places[i];
  // A bow is held upright whatever the arm does.
  const upright: Pose = looks.hold === 'bow' ? { aim: -8 } : {};
  const rider = (pose: Pose): Drawing => figure(outfit, { ...pose, ...upright, hip: [0, -2], other: [14, -12] }, weapon, { riding: true }) + astride;
  const name = `scenRole_m${i + 1}`;
  sheet(`${name}01`, [standX, standY], GROUND, 4, () => breathing.map((pose) => figure(outfit, { ...pose, ...upright }, weapon)));
  sheet(`${name}02`, [blowX, blowY], GROUND, 4, () => motions[blows[looks.hold] ?? 'slash'].map((pose) => figure(outfit, pose, weapon)));
  sheet(`${name}03`, [ridingX, ridingY], SADDLE, 36, () => [inTheSaddle[0], { ...inTheSaddle[0], lean: 2 }].map(rider));
  sheet(`${name}04`, [cutX, cutY], SADDLE, 36, () => inTheSaddle.map(rider));
  sheet(`${name}05`, [runX, runY], GROUND, 4, () =>
    motions.walk.map((pose) => figure(outfit, { ...pose, lean: 10, hand: [12, -42], aim: -30, ...upright }, weapon)),
  );
});

horses.forEach(({ looks }, i) => {
  const run = (moments: (typeof gaits)[keyof typeof gaits]): Drawing[] =>
    moments.map((gait) => placed(`translate(84 100) scale(${SCALE})`, mount({ ...looks, cloth: looks.bridle }, gait)));
  family[`scenRole_h${i + 1}01`] = picture(168, 104, () => run(gaits.stand));
  family[`scenRole_h${i + 1}03`] = picture(168, 104, () => run(gaits.gallop));
});

export default family;
