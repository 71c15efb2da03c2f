import { hammer } from '../emblems/arms.ts';
import { rice } from '../emblems/nature.ts';
import { picture, type Family } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { at, block, hall, path, plane, rampart, tower, type Ground, type Hall, type Spot } from '../iso.ts';
import { range, washDefs } from '../mountains.ts';
import { drawn, fill, gradient, inked, placed, shared, type Drawing } from '../paint.ts';
import { cinnabar, ink, malachite, orpiment, shell, silkDark, soot, tone, wood } from '../palette.ts';
import { dice, mix } from '../pen.ts';
import { blossom, conifer, standing, tree, willow } from '../props.ts';

/**
 * The ground of the city's two scenes. Both count in units of a land: 100 to the lower right (x) and to the lower left
 * (y), round the place where the roads meet. The lands themselves stand in the skins of `InsideView` and `OutSideView`, the
 * farmers' way in `data/rules/farmCorner.ts`: whoever moves one moves all.
 */
const WIDTH = 1516;
const HEIGHT = 787;
const scene = (x: number, y: number, draw: () => Drawing) => picture(WIDTH, HEIGHT, () => placed(`translate(${x} ${y})`, draw()));

const square = ([x0, y0, x1, y1]: Ground): string => plane([[x0, y0], [x1, y0], [x1, y1], [x0, y1]]);
const tile = (ground: Ground, colour: string, opacity = 1): Drawing => fill(square(ground), colour, opacity);

const earth = gradient([[0, '#e7d8ae'], [1, '#cfb67e']]);
const open = (x: number, y: number): Drawing => `${earth.defs}<rect x="${-x}" y="${-y}" width="${WIDTH}" height="${HEIGHT}" fill="${earth.colour}"/>`;

/** Stains of grass and clay, so that no ground is flat. */
function stains(seed: number, count: number, [x0, y0, x1, y1]: Ground, colours = ['#c9c38c', '#dcc68f', '#c9b27a']): Drawing {
  const chance = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, y] = at([mix(x0, x1, chance()), mix(y0, y1, chance())]);
    const size = mix(40, 150, chance());
    return `<ellipse cx="${Math.round(x)}" cy="${Math.round(y)}" rx="${Math.round(size)}" ry="${Math.round(size * 0.24)}" fill="${colours[i % colours.length]}" opacity=".38"/>`;
  }).join('');
}

const paving = '#efe3c0';
/** A paved road along x or y, with its seams. */
function road(along: 'x' | 'y', from: number, to: number, half: number, middle = 0): Drawing {
  const ground = (side: number): Ground => (along === 'x' ? [from, middle - side, to, middle + side] : [middle - side, from, middle + side, to]);
  const seams = Array.from({ length: Math.floor((to - from) / 22) }, (_, i) => {
    const t = from + 11 + i * 22;
    const reach = half * (i % 2 ? 0.55 : 0.8);
    return path(along === 'x' ? [[t, middle - reach], [t + 3, middle + reach]] : [[middle - reach, t], [middle + reach, t + 3]]);
  });
  return tile(ground(half + 2.5), '#a98c58') + tile(ground(half), paving) + drawn(seams.join(''), '#d8c596', 1.2);
}

/** Water between its banks. */
function water([x0, y0, x1, y1]: Ground): Drawing {
  const lengthwise = x1 - x0 > y1 - y0;
  const ripple = (t: number): string => path(lengthwise ? [[x0, mix(y0, y1, t)], [x1, mix(y0, y1, t)]] : [[mix(x0, x1, t), y0], [mix(x0, x1, t), y1]]);
  return (
    tile([x0 - 4, y0 - 4, x1 + 4, y1 + 4], '#8a744c') +
    tile([x0, y0, x1, y1], '#74aebb') +
    drawn(ripple(0.3), '#dcecec', 1.3, { 'stroke-dasharray': '26 18 10 40', opacity: 0.75 }) +
    drawn(ripple(0.72), '#dcecec', 1.1, { 'stroke-dasharray': '12 46 30 22', opacity: 0.6 })
  );
}

const bridge = ([x0, y0, x1, y1]: Ground, along: 'x' | 'y'): Drawing => {
  const rails: Ground[] = along === 'x' ? [[x0, y0, x1, y0 + 3], [x0, y1 - 3, x1, y1]] : [[x0, y0, x0 + 3, y1], [x1 - 3, y0, x1, y1]];
  return block([x0, y0, x1, y1], -4, 1, '#cdb98d', 0.8) + rails.map((rail) => block(rail, 1, 7, cinnabar, 0.8)).join('');
};

/** Rows of young rice in flooded beds. */
function paddies([x0, y0, x1, y1]: Ground, seed = 1): Drawing {
  const chance = dice(seed);
  const greens = ['#a9b878', '#b9bf80', '#9fb27a', '#c6bd78'];
  let beds = '';
  for (let x = x0; x < x1; x += 50) {
    for (let y = y0; y < y1; y += 34) {
      const colour = greens[Math.floor(chance() * greens.length)];
      const [a, b] = [x + 46, y + 31];
      beds += `<path d="${plane([[x, y], [a, y], [a, b], [x, b]])}" fill="${colour}" stroke="#8f9460" stroke-width=".9"/>`;
      beds += drawn([8, 15, 22].map((row) => path([[x + 4, y + row], [a - 4, y + row]])).join(''), tone(colour, -0.22), 1.3, { 'stroke-dasharray': '2 4' });
    }
  }
  return beds;
}

const greens = [malachite, '#5f9a63', '#4a8468', '#6ba56a'];
const oak = greens.map((colour) => shared(tree([0, 0], 1, colour)));
const planted = (spot: Spot, i: number, size = 0.7): Drawing => standing(spot, oak[i % oak.length], size);
/** Trees and pines as they grow by themselves, those behind first. */
function grove(seed: number, [x0, y0, x1, y1]: Ground, count: number, size = 1.1): Drawing {
  const chance = dice(seed);
  return Array.from({ length: count }, (): Spot => [mix(x0, x1, chance()), mix(y0, y1, chance())])
    .sort((a, b) => a[0] + a[1] - b[0] - b[1])
    .map((spot, i) => (i % 3 ? planted(spot, i, size * mix(0.8, 1.2, chance())) : conifer(spot, size * mix(0.75, 1.1, chance()))))
    .join('');
}

/** A few farmhouses among their trees. */
const hamlet = ([x, y]: Spot): Drawing =>
  [[-26, -30, '#b58f4e'], [22, -26, '#8c8f86'], [-4, 18, '#b58f4e']]
    .map(([dx, dy, colour]) => hall([x + +dx - 15, y + +dy - 12, x + +dx + 15, y + +dy + 12], 0, 9, 12, { roof: { colour: String(colour), eaves: 4, curl: 2, hip: 0.2, line: 0.7 }, post: wood, base: 1 }))
    .join('') + planted([x + 34, y + 8], 0, 0.9) + planted([x - 34, y + 24], 1, 0.8) + planted([x + 24, y + 34], 2, 0.9);

const guard: Hall = { roof: { colour: '#5f7078', eaves: 7, curl: 4 } };
const stone = '#b9a478';

/** A doorway in a wall that looks down to the right (x) or to the left (y). */
function doorway(face: 'x' | 'y', place: number, half: number, height: number): Drawing {
  const steps = Array.from({ length: 9 }, (_, i) => Math.PI - (i * Math.PI) / 8);
  const corner = (across: number, z: number): Spot => (face === 'y' ? [across, place, z] : [place, -across, z]);
  const arch = (size: number): string =>
    plane([corner(-half * size, 0), ...steps.map((angle) => corner(Math.cos(angle) * half * size, height * size - half * 0.8 + Math.sin(angle) * half * 0.8)), corner(half * size, 0)]);
  return inked(arch(1.2), '#d9c797', 0.9) + fill(arch(1), soot);
}

/** A gate: a block of masonry with its doorway and the guards' hall on top. */
function gate(ground: Ground, face: 'x' | 'y', height = 32): Drawing {
  const [x0, y0, x1, y1] = ground;
  const roofed: Ground = [x0 + 6, y0 + 6, x1 - 6, y1 - 6];
  const along = x1 - x0 > y1 - y0 ? 'x' : 'y';
  return rampart(ground, height, stone) + doorway(face, face === 'x' ? x1 : y1, 13, 26) + hall(roofed, height, 11, 17, { ...guard, roof: { ...guard.roof, along }, base: 2 });
}
const corner = (x: number, y: number, height = 30): Drawing =>
  rampart([x - 20, y - 20, x + 20, y + 20], height, stone) + tower([13], height, 10, 16, { ...guard, base: 1 }, [x, y]);

/* ---- the inner city: its walls, and the lands between the two roads */

const WALLS: Ground = [-438, -238, 238, 368];
const MOAT = 26;

/** Lands that nobody can build on. */
const garden = (): Drawing =>
  standing(
    [-375, 275],
    tile([-46, -46, 46, 46], '#b4bb82') +
      inked('M-52 2Q-50 -16 -16 -18Q6 -26 34 -14Q62 -6 48 10Q24 24 -8 18Q-44 20 -52 2Z', '#74aebb', 1) +
      drawn('M-34 0q8 -4 16 0M2 -8q8 -4 16 0M10 8q8 -4 16 0', '#dcecec', 1.4) +
      willow([-34, -14], 1) + blossom([20, -30], 1.1) + willow([34, 12], 0.9) + blossom([-4, 38], 0.9),
  );

/** Who sells something sits at the roadside under a paper umbrella, with baskets before him. */
const seller = (spot: Spot, colour: string, coat: string, ware: string): Drawing =>
  standing(
    spot,
    `<ellipse cx="2" cy="1" rx="17" ry="7" fill="${soot}" opacity=".2"/>` +
      placed('translate(-3 1) scale(.4)', figure({ coat, hat: 'scarf', hatColour: wood, robe: true, trim: silkDark }, { hand: [14, -34], other: [12, -38] })) +
      [6, 13].map((x) => inked(`M${x - 4} -4H${x + 4}L${x + 3} 3H${x - 3}Z`, '#b98550', 0.8) + fill(`M${x - 4} -4Q${x} -9 ${x + 4} -4Z`, ware)).join('') +
      drawn('M1 0V-38', ink, 2.2) + drawn('M1 0V-38', wood, 1) +
      inked('M-19 -32Q-12 -45 1 -47Q14 -45 21 -32Q16 -35 11 -32Q6 -35 1 -32Q-4 -35 -9 -32Q-14 -35 -19 -32Z', colour, 1.1) + drawn('M1 -47Q-7 -42 -9 -33M1 -47V-33M1 -47Q9 -42 11 -33', tone(colour, -0.35), 0.9) + fill('M9 -44Q17 -41 20 -33Q16 -34 13 -33Q12 -39 9 -44Z', soot, 0.18),
  );
/** A stone lamp for the night. */
const lamp = (spot: Spot): Drawing => standing(spot, inked('M-3 0L-2 -15H2L3 0Z', '#b9a982', 0.9) + inked('M-5 -15H5V-22H-5Z', '#e9c56a', 0.9) + inked('M-8 -21Q0 -23 0 -28Q0 -23 8 -21L5 -20H-5Z', '#8d8063', 0.9));

const innerGround = (): Drawing => {
  const [x0, y0, x1, y1] = WALLS;
  const stands: [number, string, string, string][] = [[-350, cinnabar, '#3f6f92', '#8fae5a'], [-225, orpiment, '#7a5086', '#c9482c'], [-100, '#4c8d9a', '#8a6a3c', '#e0b04a'], [125, cinnabar, '#3f8265', '#e9dcb8'], [275, orpiment, '#456b86', '#8fae5a']];
  const verge = (along: 'x' | 'y', from: number, to: number): Drawing => {
    let side = '';
    for (let t = from, i = 0; t <= to; t += 25, i++) {
      if (Math.abs(t) < 40) continue;
      const spot: Spot = along === 'x' ? [t, 21] : [21, t];
      const stand = stands.find(([at]) => at === t);
      side += stand ? seller(spot, stand[1], stand[2], stand[3]) : i % 4 === 2 ? lamp(spot) : i % 2 ? '' : planted(spot, i, 0.62);
    }
    return side;
  };
  return (
    open(711, 446) +
    stains(5, 46, [-500, -700, 800, 500]) +
    paddies([-440, -620, -60, -420], 3) + paddies([60, -640, 240, -460], 8) + paddies([420, -520, 740, -130], 4) + paddies([420, 130, 620, 380], 6) + paddies([-420, 470, -80, 640], 9) +
    grove(3, [-640, -420, -510, -60], 22) + hamlet([-560, -190]) + grove(8, [250, -640, 640, -540], 24) + grove(15, [560, -110, 640, -40], 7) + hamlet([200, -420]) +
    grove(21, [60, -460, 130, -420], 6) + hamlet([500, -90]) + grove(27, [330, 240, 400, 460], 14) + grove(33, [-560, 60, -500, 320], 12) + hamlet([-130, 500]) +
    road('x', -900, x0 - 8, 14) + road('x', x1, 900, 14) + road('y', -900, y0, 14) + road('y', y1, 700, 14) +
    // The moat, and the land within it.
    water([x0 - 30 - MOAT, y0 - 30 - MOAT, x1 + 30 + MOAT, y0 - 30]) + water([x0 - 30 - MOAT, y1 + 30, x1 + 30 + MOAT, y1 + 30 + MOAT]) +
    water([x0 - 30 - MOAT, y0 - 30, x0 - 30, y1 + 30]) + water([x1 + 30, y0 - 30, x1 + 30 + MOAT, y1 + 30]) +
    bridge([x0 - 34 - MOAT, -15, x0 - 26, 15], 'x') + bridge([x1 + 26, -15, x1 + 34 + MOAT, 15], 'x') +
    bridge([-15, y0 - 34 - MOAT, 15, y0 - 26], 'y') + bridge([-15, y1 + 26, 15, y1 + 34 + MOAT], 'y') +
    tile([x0 - 28, y0 - 28, x1 + 28, y1 + 28], '#b8b681') +
    tile(WALLS, '#dfcd9d') +
    stains(11, 24, [x0 + 60, y0 + 60, x1 - 60, y1 - 60], ['#d3bd85', '#e9d9ac']) +
    road('x', x0, x1, 16) + road('y', y0, y1, 16) +
    tile([-24, -24, 24, 24], '#a98c58') + tile([-22, -22, 22, 22], paving) + drawn(square([-15, -15, 15, 15]) + square([-8, -8, 8, 8]), '#d0b884', 1.4) +
    verge('x', -400, 200) + verge('y', -200, 340) +
    garden() +
    // The walls at the back, from their corner outwards.
    rampart([x0 - 10, y0 - 10, x1, y0], 24, stone) +
    rampart([x0 - 10, y0, x0, y1], 24, stone) +
    gate([-30, y0 - 18, 30, y0 + 24], 'y') +
    gate([x0 - 18, -30, x0 + 16, 30], 'x') +
    corner(x0 - 5, y0 - 5)
  );
};

/** The walls in front, which hide who walks behind them. */
const innerFront = (): Drawing => {
  const [x0, y0, x1, y1] = WALLS;
  return (
    corner(x1 + 5, y0 - 5, 26) + rampart([x1, y0 + 16, x1 + 10, -30], 18, stone) + gate([212, -30, 252, 30], 'x', 26) + rampart([x1, 30, x1 + 10, y1], 18, stone) +
    corner(x0 - 5, y1 + 5, 26) + rampart([x0 + 16, y1, -30, y1 + 10], 18, stone) + gate([-30, 346, 30, 386], 'y', 26) + rampart([30, y1, x1, y1 + 10], 18, stone) +
    corner(x1 + 5, y1 + 5, 26)
  );
};

/* ---- the land before the gate: fields on both sides of the road, paths between them */

/** How far the fields reach beside each path, to the upper right and to the lower left. */
const PATHS: [x: number, up: number, down: number][] = [[-400, 0, 117], [-300, 133, 217], [-200, 133, 217], [-100, 133, 317], [0, 233, 317], [100, 133, 217], [200, 133, 217], [300, 33, 117]];
const RIVER: Ground = [480, -900, 540, 700];

const outerGround = (): Drawing => {
  const town = (x: number, y: number, colour: string): Drawing => hall([x - 22, y - 18, x + 22, y + 18], 0, 14, 17, { ...guard, roof: { ...guard.roof, colour } });
  return (
    open(878, 452.5) +
    washDefs('teal', 'green', 'blue') +
    stains(21, 50, [-600, -700, 800, 600]) +
    range(7, 640, -190, 420, 150, 6) + range(4, 250, -300, 300, 90, 5) +
    paddies([-420, 300, -130, 480], 5) + paddies([560, -260, 760, -40], 12) + paddies([560, 40, 720, 240], 14) +
    grove(5, [-60, -520, 440, -330], 34) + grove(9, [60, 360, 440, 520], 26) + grove(17, [330, 160, 460, 340], 12) + grove(6, [320, -330, 450, -120], 12) +
    water(RIVER) + road('x', -440, 900, 16) + bridge([RIVER[0] - 12, -19, RIVER[2] + 12, 19], 'x') +
    PATHS.map(([x, up, down]) => tile([x - 4, -up - 3, x + 4, down + 3], '#a98c58', 0.7) + tile([x - 2.5, -up - 2, x + 2.5, down + 2], paving)).join('') +
    // The city, of which one sees the roofs behind the wall.
    tile([-900, -400, -460, 500], '#dfcd9d') +
    [[-790, -210, '#b58f4e'], [-730, -120, '#a4472f'], [-720, -20, '#5f7078'], [-640, -150, '#5f7078'], [-560, -190, '#a4472f'], [-620, -40, '#b58f4e'], [-540, -90, '#5f7078'], [-620, 70, '#456b86'], [-530, 90, '#b58f4e'], [-600, 180, '#a4472f'], [-520, 200, '#5f7078'], [-700, 90, '#b58f4e'], [-580, 290, '#b58f4e']]
      .sort((a, b) => +a[0] + +a[1] - +b[0] - +b[1])
      .map(([x, y, colour]) => town(x as number, y as number, colour as string)).join('') +
    rampart([-470, -400, -455, -30], 30, stone) + gate([-484, -34, -436, 34], 'x', 38) + rampart([-470, 34, -455, 500], 30, stone)
  );
};

/** A land that waits for its building. */
const plot = (colour: string, edge: string, more: Drawing): Drawing =>
  `<path d="${square([-45, -45, 45, 45])}" fill="${colour}" stroke="${edge}" stroke-width="1.500" stroke-dasharray="7 5"/>` + more;

const grass = (x: number, y: number): string => `M${x} ${y}q2 -5 1 -8M${x + 3} ${y}q1 -4 4 -6`;
const tufts = (...spots: Spot[]): Drawing => drawn(spots.map(([x, y]) => grass(x, y)).join(''), '#8b8a4e', 1.4);
const cow = (x: number, y: number, hide: string): Drawing =>
  placed(
    `translate(${x} ${y})`,
    `<ellipse cx="0" cy="9" rx="17" ry="4" fill="${soot}" opacity=".18"/>` + drawn('M-9 0V8M-5 1V9M7 1V9M11 0V8', ink, 3.2) + drawn('M-9 0V8M-5 1V9M7 1V9M11 0V8', tone(hide, -0.2), 1.6) +
      inked('M-14 -8Q0 -13 13 -8Q17 -4 13 2Q0 6 -12 2Q-16 -3 -14 -8Z', hide, 1.1) + drawn('M-14 -7Q-19 -2 -17 4', ink, 1.3) + inked('M11 -9Q16 -13 21 -10Q25 -4 21 -1Q16 0 12 -3Z', hide, 1.1) + drawn('M15 -12Q13 -17 17 -18M19 -12Q21 -17 24 -16', shell, 1.8) + fill('M-6 -9Q2 -11 6 -7Q2 0 -5 -2Z', shell, 0.85),
  );
const well = (x: number, y: number): Drawing =>
  placed(
    `translate(${x} ${y})`,
    inked('M-13 -8V1Q0 9 13 1V-8Z', '#a99f86', 1.1) + `<ellipse cx="0" cy="-8" rx="13" ry="5.500" fill="#3d6d7c" stroke="${ink}" stroke-width="1.200"/>` +
      drawn('M-11 -6V-28M11 -6V-28M-13 -26H13', ink, 3.4) + drawn('M-11 -6V-28M11 -6V-28M-13 -26H13', wood, 1.7) + drawn('M2 -26V-15', ink, 1) + inked('M-1 -16H5L4 -10H0Z', wood, 0.9) + inked('M-17 -26L0 -37L17 -26L0 -30Z', '#a4472f', 1.1),
  );
const child = (x: number, y: number, coat: string, hand: [number, number]): Drawing => placed(`translate(${x} ${y}) scale(.3)`, figure({ coat, hat: 'bun', hatColour: cinnabar, trim: orpiment }, { hand, other: [-8, -40] }));
const beds = (colours: string[]): Drawing =>
  colours.map((colour, i) => {
    const [x0, x1] = [-30, 24];
    const y = -22 + i * 15;
    return fill(plane([[x0, y], [x1, y], [x1, y + 10], [x0, y + 10]]), '#a08a55') + drawn(path([[x0 + 3, y + 5], [x1 - 3, y + 5]]), colour, 5, { 'stroke-dasharray': '1 8' });
  }).join('');
/** Free land is not empty: each waits for its building in another way. The last three are plain, and the most. */
const corners: (() => Drawing)[] = [
  () => planted([-30, -14], 1, 0.9) + tufts([24, 16], [-6, 26]) + cow(16, 0, '#a8683c') + cow(-30, 12, '#d9c9a4'),
  () => blossom([-28, -30], 0.9) + tufts([-50, 4], [34, 12]) + well(8, 12),
  () => beds(['#5f8a4a', '#8fae5a', '#c9582c', '#5f8a4a']) + planted([30, -34], 0, 0.8) + tufts([-52, 2]),
  () => tufts([-46, 0], [40, 10], [10, -26]) + planted([-34, 20], 3, 0.8) + child(0, 18, '#c9482c', [22, -66]) + child(-22, 12, '#3f6f92', [18, -44]) + drawn('M7 -3Q26 -20 44 -34', shell, 0.9),
  () => planted([-30, -14], 1, 0.9) + tufts([20, 14], [-6, 26], [44, -4]),
  () => planted([26, -32], 0, 0.8) + planted([-38, 8], 3, 0.6) + tufts([-40, -4], [0, 28]),
  () => blossom([-28, -30], 0.9) + tufts([-46, 0], [-22, 20], [40, 10], [10, -26]) + inked('M48 -4Q48 -10 54 -11Q60 -10 60 -4Q54 -1 48 -4Z', '#a99f86', 0.9),
];
const furrows = (dashes: string, along: (t: number) => Spot[]): Drawing => drawn([-24, -8, 8, 24].map((t) => path(along(t))).join(''), '#9aa267', 1.6, { 'stroke-dasharray': dashes });
/** Fields that nobody tills yet. */
const fallow: (() => Drawing)[] = [
  () => furrows('14 9 5 9', (y) => [[-36, y], [36, y]]),
  () => furrows('5 12 20 8', (x) => [[x, -36], [x, 36]]) + tufts([30, 14], [-44, 4]),
  () => tufts([-50, 2], [-20, 20], [38, 12], [6, -24], [58, -2], [-14, -12]) + inked('M30 -14Q30 -21 37 -22Q44 -21 44 -14Q37 -10 30 -14Z', '#a99f86', 0.9),
];

const landPicture = (draw: () => Drawing) => picture(200, 100, () => placed('translate(100 50)', draw()));

export default {
  inside_ground: scene(711, 446, innerGround),
  inside_front: scene(711, 446, innerFront),
  ...Object.fromEntries(corners.map((draw, i) => [`inside_plot${i + 1}`, landPicture(() => plot('#bcc48c', '#7f8a52', draw()))])),
  outside_ground: scene(878, 452.5, outerGround),
  ...Object.fromEntries(fallow.map((draw, i) => [`outside_plot${i + 1}`, landPicture(() => plot('#b9bf80', '#7f8a52', draw()))])),
  city_btnLv: picture(96, 96, hammer),
  city_btnCollect: picture(96, 96, rice),
} satisfies Family;
