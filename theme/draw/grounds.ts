import { picture } from './family.ts';
import { at, block, flat, hall, path, plane, rampart, tower, type Ground, type Hall, type Spot } from './iso.ts';
import { drawn, fill, gradient, inked, placed, shared, type Drawing } from './paint.ts';
import { cinnabar, ink, malachite, shell, soot, tone, wood } from './palette.ts';
import { dice, mix } from './pen.ts';
import { conifer, standing, tree } from './props.ts';

/**
 * The ground of the city's two scenes. Both count in units of a land: 100 to the lower right (x) and to the lower left
 * (y), round the place where the roads meet. The lands themselves stand in the skins of `InsideView` and `OutSideView`, the
 * farmers' way in `data/rules/farmCorner.ts`: whoever moves one moves all.
 */
const WIDTH = 1516;
const HEIGHT = 787;
export const scene = (x: number, y: number, draw: () => Drawing) => picture(WIDTH, HEIGHT, () => placed(`translate(${x} ${y})`, draw()));

export const tile = (ground: Ground, colour: string, opacity = 1): Drawing => fill(flat(ground), colour, opacity);

const earth = gradient([[0, '#e7d8ae'], [1, '#cfb67e']]);
export const open = (x: number, y: number): Drawing => `${earth.defs}<rect x="${-x}" y="${-y}" width="${WIDTH}" height="${HEIGHT}" fill="${earth.colour}"/>`;

/** Stains of grass and clay, so that no ground is flat. */
export function stains(seed: number, count: number, [x0, y0, x1, y1]: Ground, colours = ['#c9c38c', '#dcc68f', '#c9b27a']): Drawing {
  const chance = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, y] = at([mix(x0, x1, chance()), mix(y0, y1, chance())]);
    const size = mix(40, 150, chance());
    return `<ellipse cx="${Math.round(x)}" cy="${Math.round(y)}" rx="${Math.round(size)}" ry="${Math.round(size * 0.24)}" fill="${colours[i % colours.length]}" opacity=".38"/>`;
  }).join('');
}

export const paving = '#efe3c0';
/** A paved road along x or y, with its seams. */
export function road(along: 'x' | 'y', from: number, to: number, half: number, middle = 0): Drawing {
  const ground = (side: number): Ground => (along === 'x' ? [from, middle - side, to, middle + side] : [middle - side, from, middle + side, to]);
  const seams = Array.from({ length: Math.floor((to - from) / 22) }, (_, i) => {
    const t = from + 11 + i * 22;
    const reach = half * (i % 2 ? 0.55 : 0.8);
    return path(along === 'x' ? [[t, middle - reach], [t + 3, middle + reach]] : [[middle - reach, t], [middle + reach, t + 3]]);
  });
  return tile(ground(half + 2.5), '#a98c58') + tile(ground(half), paving) + drawn(seams.join(''), '#d8c596', 1.2);
}

/** Water between its banks. */
export function water([x0, y0, x1, y1]: Ground): Drawing {
  const lengthwise = x1 - x0 > y1 - y0;
  const ripple = (t: number): string => path(lengthwise ? [[x0, mix(y0, y1, t)], [x1, mix(y0, y1, t)]] : [[mix(x0, x1, t), y0], [mix(x0, x1, t), y1]]);
  return (
    tile([x0 - 4, y0 - 4, x1 + 4, y1 + 4], '#8a744c') +
    tile([x0, y0, x1, y1], '#74aebb') +
    drawn(ripple(0.3), '#dcecec', 1.3, { 'stroke-dasharray': '26 18 10 40', opacity: 0.75 }) +
    drawn(ripple(0.72), '#dcecec', 1.1, { 'stroke-dasharray': '12 46 30 22', opacity: 0.6 })
  );
}

export const bridge = ([x0, y0, x1, y1]: Ground, along: 'x' | 'y'): Drawing => {
  const rails: Ground[] = along === 'x' ? [[x0, y0, x1, y0 + 3], [x0, y1 - 3, x1, y1]] : [[x0, y0, x0 + 3, y1], [x1 - 3, y0, x1, y1]];
  return block([x0, y0, x1, y1], -4, 1, '#cdb98d', 0.8) + rails.map((rail) => block(rail, 1, 7, cinnabar, 0.8)).join('');
};

/** Rows of young rice in flooded beds. */
export function paddies([x0, y0, x1, y1]: Ground, seed = 1): Drawing {
  const chance = dice(seed);
  const greens = ['#a9b878', '#b9bf80', '#9fb27a', '#c6bd78'];
  let beds = '';
  for (let x = x0; x < x1; x += 50) {
    for (let y = y0; y < y1; y += 34) {
      const colour = greens[Math.floor(chance() * greens.length)];
      const [a, b] = [x + 46, y + 31];
      beds += `<path d="${flat([x, y, a, b])}" fill="${colour}" stroke="#8f9460" stroke-width=".9"/>`;
      beds += drawn([8, 15, 22].map((row) => path([[x + 4, y + row], [a - 4, y + row]])).join(''), tone(colour, -0.22), 1.3, { 'stroke-dasharray': '2 4' });
    }
  }
  return beds;
}

const greens = [malachite, '#5f9a63', '#4a8468', '#6ba56a'];
const oak = greens.map((colour) => shared(tree([0, 0], 1, colour)));
export const planted = (spot: Spot, i: number, size = 0.7): Drawing => standing(spot, oak[i % oak.length], size);
/** Trees and pines as they grow by themselves, those behind first. */
export function grove(seed: number, [x0, y0, x1, y1]: Ground, count: number, size = 1.1): Drawing {
  const chance = dice(seed);
  return Array.from({ length: count }, (): Spot => [mix(x0, x1, chance()), mix(y0, y1, chance())])
    .sort((a, b) => a[0] + a[1] - b[0] - b[1])
    .map((spot, i) => (i % 3 ? planted(spot, i, size * mix(0.8, 1.2, chance())) : conifer(spot, size * mix(0.75, 1.1, chance()))))
    .join('');
}

/** A few farmhouses among their trees. */
export const hamlet = ([x, y]: Spot): Drawing =>
  [[-26, -30, '#b58f4e'], [22, -26, '#8c8f86'], [-4, 18, '#b58f4e']]
    .map(([dx, dy, colour]) => hall([x + +dx - 15, y + +dy - 12, x + +dx + 15, y + +dy + 12], 0, 9, 12, { roof: { colour: String(colour), eaves: 4, curl: 2, hip: 0.2, line: 0.7 }, post: wood, base: 1 }))
    .join('') + planted([x + 34, y + 8], 0, 0.9) + planted([x - 34, y + 24], 1, 0.8) + planted([x + 24, y + 34], 2, 0.9);

export const guard: Hall = { roof: { colour: '#5f7078', eaves: 7, curl: 4 } };
export const stone = '#b9a478';

/** A doorway in a wall that looks down to the right (x) or to the left (y). */
function doorway(face: 'x' | 'y', place: number, half: number, height: number): Drawing {
  const steps = Array.from({ length: 9 }, (_, i) => Math.PI - (i * Math.PI) / 8);
  const corner = (across: number, z: number): Spot => (face === 'y' ? [across, place, z] : [place, -across, z]);
  const arch = (size: number): string =>
    plane([corner(-half * size, 0), ...steps.map((angle) => corner(Math.cos(angle) * half * size, height * size - half * 0.8 + Math.sin(angle) * half * 0.8)), corner(half * size, 0)]);
  return inked(arch(1.2), '#d9c797', 0.9) + fill(arch(1), soot);
}

/** A gate: a block of masonry with its doorway and the guards' hall on top. */
export function gate(ground: Ground, face: 'x' | 'y', height = 32): Drawing {
  const [x0, y0, x1, y1] = ground;
  const roofed: Ground = [x0 + 6, y0 + 6, x1 - 6, y1 - 6];
  const along = x1 - x0 > y1 - y0 ? 'x' : 'y';
  return rampart(ground, height, stone) + doorway(face, face === 'x' ? x1 : y1, 13, 26) + hall(roofed, height, 11, 17, { ...guard, roof: { ...guard.roof, along }, base: 2 });
}
export const corner = (x: number, y: number, height = 30): Drawing =>
  rampart([x - 20, y - 20, x + 20, y + 20], height, stone) + tower([13], height, 10, 16, { ...guard, base: 1 }, [x, y]);

/** A land that waits for its building. */
/** A board under a small roof, at the front corner of a free land: something can be built here. */
const board: Drawing =
  drawn('M0 45V36', ink, 4.6) + drawn('M0 44V36', wood, 2.4) + inked('M-11 20H11V37H-11Z', '#3a2720', 1.2) + drawn('M-9 22H9V35H-9Z', '#9a7742', 1) + drawn('M-5 28.500H5M0 23.500V33.500', '#fbefcf', 2.6) +
  inked('M-15 21Q-8 19 0 12Q8 19 15 21Q0 18 -15 21Z', '#a4472f', 1.1);
export const plot = (colour: string, edge: string, more: Drawing): Drawing =>
  `<path d="${flat([-45, -45, 45, 45])}" fill="${colour}" stroke="${edge}" stroke-width="1.500" stroke-dasharray="7 5"/>` + more + board;

const grass = (x: number, y: number): string => `M${x} ${y}q2 -5 1 -8M${x + 3} ${y}q1 -4 4 -6`;
export const tufts = (...spots: Spot[]): Drawing => drawn(spots.map(([x, y]) => grass(x, y)).join(''), '#8b8a4e', 1.4);
export const cow = (x: number, y: number, hide: string): Drawing =>
  placed(
    `translate(${x} ${y})`,
    `<ellipse cx="0" cy="9" rx="17" ry="4" fill="${soot}" opacity=".18"/>` + drawn('M-9 0V8M-5 1V9M7 1V9M11 0V8', ink, 3.2) + drawn('M-9 0V8M-5 1V9M7 1V9M11 0V8', tone(hide, -0.2), 1.6) +
      inked('M-14 -8Q0 -13 13 -8Q17 -4 13 2Q0 6 -12 2Q-16 -3 -14 -8Z', hide, 1.1) + drawn('M-14 -7Q-19 -2 -17 4', ink, 1.3) + inked('M11 -9Q16 -13 21 -10Q25 -4 21 -1Q16 0 12 -3Z', hide, 1.1) + drawn('M15 -12Q13 -17 17 -18M19 -12Q21 -17 24 -16', shell, 1.8) + fill('M-6 -9Q2 -11 6 -7Q2 0 -5 -2Z', shell, 0.85),
  );
export const landPicture = (draw: () => Drawing) => picture(200, 100, () => placed('translate(100 50)', draw()));
