import type { Family } from '../family.ts';
import { sheaf } from '../fields.ts';
import { figure, type Pose } from '../figures/figure.ts';
import { weapons } from '../figures/weapons.ts';
import { bridge, cow, gate, grove, guard, hamlet, landPicture, open, paving, planted, plot, road, scene, stains, stone, tile, tufts, water } from '../grounds.ts';
import { at, flat, hall, path, rampart, type Ground, type Spot } from '../iso.ts';
import { range, washDefs } from '../mountains.ts';
import { drawn, fill, flipped, inked, placed, shared, type Drawing } from '../paint.ts';
import { ink, orpiment, shell, soot, wood, woodLight } from '../palette.ts';
import { dice, smooth } from '../pen.ts';
import { blossom, standing, willow } from '../props.ts';

/* ---- who and what is about in the fields */

const poses = {
  hoe: [{ lean: 24, hand: [20, -40], other: [15, -44], aim: 35 }, weapons.hoe],
  bend: [{ lean: 62, hip: [-5, -33], hand: [25, -13], other: [20, -15], near: [4, 0], far: [-8, 0] }, ''],
  rest: [{ hand: [10, -40], aim: -80, other: [8, -36] }, weapons.hoe],
} satisfies Record<string, [Pose, Drawing]>;
const peasants = new Map<string, Drawing>();
/** Somebody at work: he looks to the right, or to the left. */
function peasant(spot: Spot, does: keyof typeof poses, coat: string, left = false): Drawing {
  const key = does + coat;
  if (!peasants.has(key)) peasants.set(key, shared(`<ellipse cx="2" cy="0" rx="17" ry="6" fill="${soot}" opacity=".2"/>` + figure({ coat, hat: 'straw', trim: wood }, poses[does][0], poses[does][1])));
  return standing(spot, left ? flipped(peasants.get(key)!, 0) : peasants.get(key)!, 0.34);
}

const duck = (x: number, y: number, colour = shell): Drawing =>
  placed(`translate(${x} ${y})`, inked('M-6 -3Q-3 -1 0 -4Q1 -9 4 -9Q7 -9 7 -6Q4 -5 5 -1Q2 3 -3 2Q-6 1 -6 -3Z', colour, 0.8) + fill('M7 -7L10 -6L7 -5Z', orpiment));
const scarecrow = (spot: Spot): Drawing =>
  standing(spot, drawn('M0 2V-26M-11 -18L11 -20', ink, 3.2) + drawn('M0 2V-26M-11 -18L11 -20', wood, 1.5) + inked('M-8 -20L8 -21L6 -8L-6 -8Z', '#a4472f', 0.9) + inked('M-9 -24Q0 -37 9 -25Q0 -21 -9 -24Z', woodLight, 0.9));
const stack = (spot: Spot, size = 1): Drawing =>
  standing(spot, `<ellipse cx="2" cy="2" rx="17" ry="6" fill="${soot}" opacity=".2"/>` + inked('M-14 1Q-17 -14 -3 -25L0 -31L3 -25Q17 -14 14 1Q0 6 -14 1Z', '#dcb45c', 1) + drawn('M-5 -20L-9 -2M0 -22V2M5 -20L9 -2', '#a98a3c', 1), size);
/** Clipped bushes along a line, or along several. */
const hedge = (...lines: [Spot, Spot][]): Drawing => {
  const line = (up: number): string => lines.map(([[x0, y0], [x1, y1]]) => path([[x0, y0, up], [x1, y1, up]])).join('');
  return drawn(line(2), ink, 8.4, { 'stroke-dasharray': '0 6' }) + drawn(line(2), '#5f8f4f', 6.4, { 'stroke-dasharray': '0 6' }) + drawn(line(4), '#86b067', 2.2, { 'stroke-dasharray': '0 6' });
};

/* ---- crops, from the plough to the harvest */

const bed = (x: number, y: number, x1: number, y1: number, colour: string, edge = '#8f9460'): Drawing => `<path d="${flat([x, y, x1, y1])}" fill="${colour}" stroke="${edge}" stroke-width=".9"/>`;
const rows = (x: number, y: number, x1: number, y1: number, colour: string, width: number, dashes: string, step = 7): Drawing =>
  drawn(Array.from({ length: Math.floor((y1 - y - 3) / step) }, (_, i) => path([[x + 4, y + 5 + i * step], [x1 - 4, y + 5 + i * step]])).join(''), colour, width, { 'stroke-dasharray': dashes });
type Crop = (x: number, y: number, x1: number, y1: number) => Drawing;
const crops = {
  young: (...place) => bed(...place, '#a9b878') + rows(...place, '#6f8f4c', 1.5, '2 4'),
  green: (...place) => bed(...place, '#93ad63') + rows(...place, '#5f8a3f', 2.6, '1 5'),
  ripe: (...place) => bed(...place, '#d9bc63', '#a08a4a') + rows(...place, '#a9822f', 2.4, '1 4', 6),
  flooded: (...place) => bed(...place, '#9cc3bd', '#8a9a78') + rows(...place, '#5f9150', 1.6, '1 6', 8),
  ploughed: (...place) => bed(...place, '#bd9a63', '#94764a') + rows(...place, '#8f6d43', 1.5, '30 2', 6),
  stubble: (...place) => bed(...place, '#dfcb90', '#b09a64') + rows(...place, '#b6964f', 1.5, '1 5'),
} satisfies Record<string, Crop>;

/** Small beds side by side, each as far as its farmer is. */
function farmland([x0, y0, x1, y1]: Ground, seed: number, stages: readonly (keyof typeof crops)[]): Drawing {
  const chance = dice(seed);
  const kinds = stages.map((stage) => shared(crops[stage](0, 0, 46, 31)));
  let beds = '';
  for (let x = x0; x < x1; x += 50) {
    for (let y = y0; y < y1; y += 34) beds += standing([x, y], kinds[Math.floor(chance() * kinds.length)]);
  }
  return beds;
}

/* ---- the land before the gate: fields on both sides of the road, paths between them */

/** How far the fields reach beside each path, to the upper right and to the lower left. */
const PATHS: [x: number, up: number, down: number][] = [[-400, 0, 117], [-300, 133, 217], [-200, 133, 217], [-100, 133, 317], [0, 233, 317], [100, 133, 217], [200, 133, 217], [300, 33, 117]];
const RIVER: Ground = [480, -900, 540, 700];

/** A brook that comes from the town's moat, passes below the fields and ends in the river. */
const BROOK: Spot[] = [[-460, 236], [-390, 228], [-330, 246], [-230, 250], [-160, 292], [-128, 346], [-40, 356], [60, 348], [130, 336], [166, 268], [240, 246], [320, 236], [350, 176], [420, 160], [490, 172]];
const brook = (): Drawing => {
  const course = smooth(BROOK.map(at));
  return drawn(course, '#8a744c', 17) + drawn(course, '#74aebb', 13.5) + drawn(course, '#dcecec', 1.2, { 'stroke-dasharray': '12 26 20 34', opacity: 0.75 });
};
/** Narrow channels between the fields, and the planks over them where a path goes on. */
const ditches = (): Drawing => {
  const course = path([[-396, 125], [352, 125]]) + path([[-296, -125], [480, -125]]);
  return drawn(course, '#8a744c', 6) + drawn(course, '#7fb4bf', 3.8) + drawn(course, '#dcecec', 0.9, { 'stroke-dasharray': '9 24', opacity: 0.8 });
};

/** Grass under all the fields. */
const MEADOW: Spot[] = [[-440, -60], [-400, -170], [-250, -250], [-60, -260], [20, -350], [120, -330], [200, -230], [330, -190], [430, -110], [450, 60], [420, 130], [320, 220], [140, 240], [100, 330], [-100, 335], [-140, 250], [-320, 235], [-440, 160]];

const outerGround = (): Drawing => {
  const town = (x: number, y: number, colour: string): Drawing => hall([x - 22, y - 18, x + 22, y + 18], 0, 14, 17, { ...guard, roof: { ...guard.roof, colour } });
  const way = ([x, up, down]: (typeof PATHS)[number]): Drawing => tile([x - 4, -up - 3, x + 4, down + 3], '#a98c58', 0.7) + tile([x - 2.5, -up - 2, x + 2.5, down + 2], paving);
  /** Along the road, with a gap wherever a path leaves it. */
  const verges = (y: number): [Spot, Spot][] => PATHS.slice(0, -1).map(([x]) => [[x + 12, y], [x + 88, y]]);
  return (
    open(878, 452.5) +
    washDefs('teal', 'green', 'blue') +
    stains(21, 50, [-600, -700, 800, 600]) +
    fill(smooth(MEADOW.map(at), true), '#c3c08b', 0.75) + grove(5, [20, -560, 440, -430], 22) +
    range(7, 640, -190, 420, 150, 6) + range(4, 250, -300, 300, 90, 5) +
    // Beyond the fields.
    farmland([-430, -420, -190, -250], 7, ['ripe', 'ripe', 'stubble', 'green']) + farmland([-430, -240, -330, -140], 3, ['green', 'young', 'ploughed']) +
    farmland([130, -300, 430, -200], 12, ['flooded', 'young', 'green', 'flooded']) + farmland([330, -196, 470, -140], 15, ['ripe', 'green', 'stubble']) + farmland([410, -114, 470, -50], 16, ['ripe', 'green']) +
    hamlet([-60, -400]) + hamlet([400, -350]) + grove(6, [140, -370, 330, -320], 9) + grove(41, [-150, -330, -110, -240], 5) +
    peasant([-280, -246], 'bend', '#3f6f92') + peasant([-214, -246], 'hoe', '#8a6a3c', true) + peasant([250, -196], 'bend', '#a4472f', true) + stack([-166, -300], 0.9) + stack([-150, -282], 0.75) +
    water(RIVER) + road('x', -440, 900, 16) + bridge([RIVER[0] - 12, -19, RIVER[2] + 12, 19], 'x') +
    ditches() + PATHS.map(way).join('') + hedge(...verges(-25), ...verges(25)) +
    // On this side of the brook.
    farmland([-440, 290, -190, 460], 5, ['young', 'flooded', 'flooded', 'green', 'ploughed']) + farmland([-170, 400, 80, 500], 8, ['ripe', 'ripe', 'stubble', 'green']) +
    farmland([190, 290, 440, 420], 17, ['young', 'green', 'ploughed', 'ripe']) + farmland([560, -260, 760, -40], 12, ['green', 'ripe', 'young']) + farmland([560, 40, 720, 240], 14, ['flooded', 'young', 'green']) +
    brook() + bridge([-318, 236, -300, 264], 'y') + bridge([18, 340, 36, 368], 'y') +
    standing([-60, 356], duck(0, 0) + duck(15, 5, '#b98a5c') + duck(-14, 6)) + standing([270, 242], duck(0, 0) + duck(13, 3)) +
    [[-420, 206, 0.9], [-262, 272, 0.8], [-182, 262, 0.9], [92, 366, 0.9], [190, 282, 0.8], [368, 200, 0.9], [-118, 372, 0.8]].map(([x, y, size]) => willow([x, y], size)).join('') +
    peasant([-330, 330], 'bend', '#8a6a3c') + peasant([-276, 372], 'bend', '#3f8265', true) + peasant([-60, 440], 'hoe', '#3f6f92') + peasant([300, 340], 'rest', '#a4472f', true) +
    stack([104, 420]) + stack([122, 438], 0.8) + hamlet([-250, 540]) + hamlet([150, 520]) + grove(9, [60, 560, 440, 680], 20) + grove(17, [380, 250, 460, 340], 7) +
    standing([340, 70], cow(0, 0, '#a8683c') + cow(34, 12, '#d9c9a4') + tufts([-20, 16], [60, 4])) +
    // The city, of which one sees the roofs behind the wall.
    tile([-900, -400, -460, 500], '#dfcd9d') +
    [[-790, -210, '#b58f4e'], [-730, -120, '#a4472f'], [-720, -20, '#5f7078'], [-640, -150, '#5f7078'], [-560, -190, '#a4472f'], [-620, -40, '#b58f4e'], [-540, -90, '#5f7078'], [-620, 70, '#456b86'], [-530, 90, '#b58f4e'], [-600, 180, '#a4472f'], [-520, 200, '#5f7078'], [-700, 90, '#b58f4e'], [-580, 290, '#b58f4e']]
      .sort((a, b) => +a[0] + +a[1] - +b[0] - +b[1])
      .map(([x, y, colour]) => town(x as number, y as number, colour as string)).join('') +
    rampart([-470, -400, -455, -30], 30, stone) + gate([-484, -34, -436, 34], 'x', 38) + rampart([-470, 34, -455, 500], 30, stone)
  );
};

/* ---- free lands: what is done with them until somebody builds */

const furrows = (dashes: string, along: (t: number) => Spot[]): Drawing => drawn([-24, -8, 8, 24].map((t) => path(along(t))).join(''), '#9aa267', 1.6, { 'stroke-dasharray': dashes });
const plough: Drawing =
  drawn('M-30 -15L-8 -6M-24 -3L-32 4L-21 3', ink, 3.4) + drawn('M-30 -15L-8 -6M-24 -3L-32 4L-21 3', woodLight, 1.6);
const fallow: (() => Drawing)[] = [
  () => furrows('14 9 5 9', (y) => [[-36, y], [36, y]]) + planted([34, -36], 1, 0.7),
  () => furrows('5 12 20 8', (x) => [[x, -36], [x, 36]]) + tufts([30, 14], [-44, 4]) + stack([-14, -24], 0.8),
  () => tufts([-50, 2], [-20, 20], [38, 12], [6, -24], [58, -2], [-14, -12]) + inked('M30 -14Q30 -21 37 -22Q44 -21 44 -14Q37 -10 30 -14Z', '#a99f86', 0.9) + planted([-36, -20], 2, 0.7),
  () => crops.ploughed(-38, -38, 38, -2) + tufts([-40, 10], [-8, 28]) + placed('translate(8 6)', plough + cow(6, 0, '#7d6a58')) + peasant([-23, 23], 'rest', '#8a6a3c'),
  () => crops.flooded(-38, -20, 12, 38) + tufts([30, -10], [48, 4]) + peasant([-18, 4], 'bend', '#3f6f92') + peasant([-4, 30], 'bend', '#a4472f', true),
  () => crops.stubble(-38, -38, 38, 6) + [[-22, -26], [8, -22], [-6, -6], [24, -8]].map(([x, y]) => standing([x, y], sheaf, 0.9)).join('') + peasant([20, 26], 'hoe', '#3f8265', true) + tufts([-34, 14]),
  () => planted([-34, -18], 0, 0.9) + tufts([24, 16], [-6, 28], [50, 2]) + cow(10, -10, '#a8683c') + cow(-26, 10, '#d9c9a4') + cow(38, 8, '#6d5a4a'),
  () => [-26, -8, 10].map((y, i) => crops[i === 1 ? 'green' : 'young'](-36, y, 30, y + 13)).join('') + scarecrow([-4, 6]) + tufts([-20, 28]),
  () => [[-30, -30], [0, -30], [30, -30], [-30, 0], [0, 0], [30, 0], [-30, 30], [0, 30]].map(([x, y]) => blossom([x, y], 0.72)).join('') + tufts([6, 30]),
  () => inked(smooth([[-34, 0], [-14, -13], [16, -12], [38, 0], [18, 14], [-16, 13]], true), '#74aebb', 1) + drawn('M-16 -4q7 -3 14 0M6 5q7 -3 14 0', '#dcecec', 1.2) + duck(-8, 4) + duck(12, -1, '#b98a5c') + willow([-38, -6], 0.72) + tufts([46, 8], [-8, 30]),
];

export default {
  outside_ground: scene(878, 452.5, outerGround),
  ...Object.fromEntries(fallow.map((draw, i) => [`outside_plot${i + 1}`, landPicture(() => plot('#b9bf80', '#7f8a52', draw()))])),
} satisfies Family;
