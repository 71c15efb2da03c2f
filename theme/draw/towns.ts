import { creatures } from './creatures.ts';
import { flat, hall, plane, rampart, tower, type Ground, type Hall, type Spot } from './iso.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from './paint.ts';
import { cinnabar, ink, orpiment, shell, soot } from './palette.ts';
import { flag, standing, tree } from './props.ts';
import { short, stroke } from './pen.ts';

/** Walled towns, small as they stand on a map: half their width by size. */
export const reach = [15, 18, 21, 24, 27] as const;
const height = [5, 6, 8, 9, 11] as const;
export type Size = 0 | 1 | 2 | 3 | 4;

export interface Town {
  roof: string;
  wall?: string;
  court?: string;
  post?: string;
  plaster?: string;
}

const small = ({ roof: colour, post = cinnabar, plaster }: Town): Hall => ({
  roof: { colour, eaves: 3, curl: 1.5, tiles: 4.5, line: 0.5 },
  post,
  wall: plaster,
  base: 0,
  blind: true,
});

const house = (town: Town, [x, y]: Spot, z: number, size = 1): Drawing =>
  hall([x - 6 * size, y - 5 * size, x + 6 * size, y + 5 * size], z, 5 * size, 6.5 * size, small(town));

/** The gate in the left front wall, with its tower when there is room for one. */
const gate = (size: Size, town: Town): Drawing => {
  const [w, h] = [reach[size], height[size]];
  const arch = plane([
    [-3.5, w, 0],
    [3.5, w, 0],
    [3.5, w, h * 0.55],
    [1.5, w, h * 0.8],
    [-1.5, w, h * 0.8],
    [-3.5, w, h * 0.55],
  ]);
  return inked(arch, soot, 0.6) + (size > 1 ? hall([-6, w - 5, 6, w], h, 4, 5, small(town)) : '');
};

/** Where the houses of each size stand; the last place is left to what makes the town special. */
const places: readonly (readonly Spot[])[] = [
  [[-2, -2]],
  [
    [-7, -6],
    [7, 4],
  ],
  [
    [-9, -10],
    [10, -7],
    [-7, 9],
  ],
  [
    [-12, -12],
    [11, -12],
    [-12, 10],
    [9, 8],
  ],
  [
    [-14, -15],
    [14, -14],
    [-15, 13],
    [15, 11],
  ],
];

/** Walls, houses and, from the fourth size on, a keep in the middle; `keep` puts something else there. */
export function town(size: Size, looks: Town, keep?: (z: number) => Drawing): Drawing {
  const { wall = '#bfa97c', court = '#d9c797' } = looks;
  const [w, h] = [reach[size], height[size]];
  const ground: Ground = [-w, -w, w, w];
  const floor = h - 2;
  const [back, front] = [places[size].filter(([x, y]) => x + y < 0), places[size].filter(([x, y]) => x + y >= 0)];
  const corner = (x: number, y: number): Drawing => (size > 2 ? hall([x - 3.5, y - 3.5, x + 3.5, y + 3.5], h, 3, 5, small(looks)) : '');
  const middle = keep ? keep(floor) : size > 2 ? tower([size * 2.4, size * 1.5], floor, 7, 9, small(looks)) : '';
  return (
    fill(
      plane([
        [-w - 3, -w, 0],
        [w + 2, -w - 3, 0],
        [w + 4, w + 4, 0],
        [-w, w + 4, 0],
      ]),
      soot,
      0.16,
    ) +
    rampart(ground, h, wall, 0.7) +
    fill(flat([-w + 3, -w + 3, w - 3, w - 3], h), court) +
    corner(-w + 2, -w + 2) +
    (keep && size < 3 ? '' : back.map((spot) => house(looks, spot, floor)).join('')) +
    corner(w - 3, -w + 3) +
    corner(-w + 3, w - 3) +
    middle +
    (keep && size < 2 ? '' : front.map((spot) => house(looks, spot, floor)).join('')) +
    (size > 1 ? tree([w - 9, w - 5, floor], 0.4) : '') +
    gate(size, looks) +
    corner(w - 3, w - 3)
  );
}

/** A round tower under a pointed hood. */
export const turret = (spot: Spot, radius: number, walls: number, hood: number, stone: string, colour: string): Drawing =>
  standing(
    spot,
    inked(`M${-radius} 0V${-walls}H${radius}V0Q0 ${short(radius * 0.8)} ${-radius} 0Z`, stone, 0.7) +
      fill(
        `M${short(radius * 0.25)} ${short(radius * 0.38)}V${-walls}H${radius}V0Q${short(radius * 0.7)} ${short(radius * 0.3)} ${short(radius * 0.25)} ${short(radius * 0.38)}Z`,
        soot,
        0.25,
      ) +
      fill(`M${short(radius * -0.5)} ${short(-walls * 0.7)}h${short(radius * 0.45)}v4h${short(radius * -0.45)}Z`, soot) +
      inked(
        `M${short(-radius * 1.35)} ${short(-walls)}Q0 ${short(radius * 0.8 - walls)} ${short(radius * 1.35)} ${short(-walls)}L0 ${short(-walls - hood)}Z`,
        colour,
        0.7,
      ) +
      fill(`M${short(radius * 0.2)} ${short(radius * 0.38 - walls)}L${short(radius * 1.35)} ${-walls}L0 ${-walls - hood}Z`, soot, 0.22),
  );

const crystal = (spot: Spot, width: number, rise: number, lean: number, colour = '#a5dbe2'): Drawing =>
  standing(
    spot,
    inked(
      `M${-width} 0L${short(-width * 0.8 + lean * 0.6)} ${short(-rise * 0.7)}L${lean} ${-rise}L${short(width * 0.9 + lean * 0.6)} ${short(-rise * 0.66)}L${width} 0Q0 ${short(width * 0.7)} ${-width} 0Z`,
      colour,
      0.8,
    ) +
      fill(
        `M0 ${short(width * 0.4)}L${short(lean * 0.8)} ${short(-rise * 0.62)}L${lean} ${-rise}L${short(width * 0.9 + lean * 0.6)} ${short(-rise * 0.66)}L${width} 0Z`,
        '#2d6a8e',
        0.4,
      ),
  );

const cloud = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    inked('M-20 4Q-24 0 -18 -2Q-16 -9 -9 -7Q-5 -13 2 -9Q9 -12 11 -5Q19 -7 20 0Q23 3 18 4Z', '#f7efd9', 1),
  );

/** How strong a keep is for each size of town. */
const grow = (size: Size, from: number, to: number): number => from + ((to - from) * size) / 4;

/** A beast of legend on the roof of the keep. */
const perched = (beast: number, size: Size, z: number): Drawing => standing([1, 1, z], creatures[beast](), grow(size, 0.34, 0.52));

/** The looks that a lord can give his town, in the order of their numbers. */
export const costumes: ((size: Size) => Drawing)[] = [
  // A castle from the far west.
  (size) => {
    const stone = '#b9b6ae';
    const s = grow(size, 0.6, 1);
    return town(
      size,
      { roof: '#4a6f96', wall: '#a8a59c', court: '#c8c4b4', plaster: stone },
      (z) =>
        turret([-10 * s, -10 * s, z], 5 * s, 24 * s, 15 * s, stone, '#4a6f96') +
        turret([10 * s, -6 * s, z], 4.5 * s, 17 * s, 12 * s, stone, '#4a6f96') +
        turret([-6 * s, 10 * s, z], 4.5 * s, 17 * s, 12 * s, stone, '#4a6f96') +
        turret([0, 0, z], 6.5 * s, 26 * s, 18 * s, stone, '#8d3a52'),
    );
  },
  // The golden city.
  (size) =>
    town(
      size,
      { roof: '#e0a92f', wall: '#dcb85c', court: '#f0dc9a', plaster: '#f6e6b0' },
      (z) =>
        tower([grow(size, 7, 12), grow(size, 4, 8)], z, 7, 10, small({ roof: '#e8b83c', plaster: '#f6e6b0' })) +
        standing([0, 0, z + grow(size, 24, 29)], disc(0, 0, 2.6, orpiment, 0.8)),
    ),
  // The city of dragons: one rests on its keep.
  (size) =>
    town(
      size,
      { roof: '#3f8265', wall: '#9fae8a', court: '#cfd2a0', post: '#245443' },
      (z) => tower([grow(size, 7, 11)], z, 7, 6, small({ roof: '#3f8265', post: '#245443' })) + perched(4, size, z + 9),
    ),
  // The dark castle.
  (size) => {
    const s = grow(size, 0.62, 1);
    return town(
      size,
      { roof: '#3a2b45', wall: '#5f5666', court: '#77697f', plaster: '#7c7386', post: '#2a1a33' },
      (z) =>
        turret([-11 * s, -8 * s, z], 3.6 * s, 24 * s, 22 * s, '#544a5e', '#2b1f35') +
        turret([9 * s, -9 * s, z], 3.6 * s, 20 * s, 20 * s, '#544a5e', '#2b1f35') +
        turret([0, 0, z], 6 * s, 26 * s, 28 * s, '#544a5e', '#75467f') +
        standing([0, 0, z + 16 * s], disc(-1, 0, 2.2 * s, '#e36ad0', 0.7)),
    );
  },
  // The city of the god of war.
  (size) => {
    const s = grow(size, 0.62, 1);
    const blade = placed(
      `scale(${short(s)})`,
      drawn('M0 0V-46', ink, 4) +
        drawn('M0 0V-46', '#8a5a33', 2) +
        inked('M-3 -42L0 -60L3 -42Z', '#d5dad8', 1) +
        inked('M2 -48Q14 -52 13 -40Q10 -34 2 -36Q7 -42 2 -48Z', '#d5dad8', 1) +
        fill(stroke('0 -36 5, 5 -30 4, 3 -24 .5'), cinnabar),
    );
    return town(
      size,
      { roof: '#9c3526', wall: '#a98566', court: '#d3b184' },
      (z) =>
        tower([grow(size, 7, 12)], z, 9, 7, small({ roof: '#9c3526' })) +
        standing([0, 0, z + 11], blade) +
        flag([10 * s, -10 * s, z], 26 * s, cinnabar, '', 0.6) +
        flag([-10 * s, 10 * s, z], 26 * s, cinnabar, '', 0.6),
    );
  },
  // The pagoda of glazed tiles.
  (size) =>
    town(size, { roof: '#2f8f8a', wall: '#b7b99a', court: '#dcd9b0', post: '#1f5f66' }, (z) =>
      tower([11, 9.5, 8, 6.5, 5].slice(4 - size).concat(size ? [] : [4]), z, 6.5, 11, small({ roof: '#35a39a', plaster: shell, post: '#c58a3c' })),
    ),
  // The city of the unicorn.
  (size) =>
    town(
      size,
      { roof: '#b98332', wall: '#c2a873', court: '#dccb92', post: '#3f8265' },
      (z) => tower([grow(size, 7, 11)], z, 7, 6, small({ roof: '#b98332', post: '#3f8265' })) + perched(10, size, z + 9),
    ),
  // The city of steel.
  (size) => {
    const s = grow(size, 0.62, 1);
    const stack = (x: number, y: number, rise: number) => (z: number) =>
      standing(
        [x * s, y * s, z],
        inked(`M-4 0L-3 ${-rise * s}H3L4 0Q0 2 -4 0Z`, '#6f7478', 0.7) +
          drawn(`M-3.4 ${short(-rise * s * 0.5)}H3.4`, orpiment, 1.2) +
          disc(2, -rise * s - 5, 4 * s, '#d9d2c2', 0.7) +
          disc(7 * s, -rise * s - 10, 5 * s, '#e9e2d2', 0.7),
      );
    return town(
      size,
      { roof: '#4d555b', wall: '#80868a', court: '#a2a6a4', plaster: '#8e9598', post: '#3d4145' },
      (z) =>
        stack(-12, -8, 22)(z) +
        tower([grow(size, 7, 11), grow(size, 5, 7)], z, 8, 8, small({ roof: '#4d555b', plaster: '#a9afb0', post: '#3d4145' })) +
        stack(12, 4, 16)(z),
    );
  },
  // The city of the phoenix.
  (size) =>
    town(
      size,
      { roof: '#cf5a2c', wall: '#c99a68', court: '#e5c58c' },
      (z) => tower([grow(size, 7, 11)], z, 7, 6, small({ roof: '#cf5a2c' })) + perched(15, size, z + 9),
    ),
  // The white emperor's city, on its cliff above the clouds.
  (size) =>
    town(size, { roof: '#46525a', wall: '#e6e0d2', court: '#f3eddd', plaster: '#fbf7ec', post: '#6f7478' }, (z) =>
      tower([grow(size, 7, 11), grow(size, 5, 7.5), grow(size, 3, 4.5)], z, 7, 10, small({ roof: '#46525a', plaster: '#fbf7ec', post: '#6f7478' })),
    ) +
    cloud(-reach[size] * 1.7, 6, grow(size, 0.5, 0.7)) +
    cloud(reach[size] * 1.5, 14, grow(size, 0.45, 0.65)),
  // The city of crystal.
  (size) => {
    const s = grow(size, 0.65, 1.05);
    return town(
      size,
      { roof: '#5fa9c0', wall: '#a9cdd4', court: '#d3e8e6', plaster: '#eaf5f2', post: '#2d6a8e' },
      (z) =>
        crystal([-9 * s, -5 * s, z], 5 * s, 26 * s, -4) +
        crystal([8 * s, -6 * s, z], 5 * s, 30 * s, 4, '#bfe6ea') +
        crystal([0, 2, z], 7 * s, 44 * s, 0) +
        crystal([6 * s, 8 * s, z], 4 * s, 17 * s, 3, '#bfe6ea'),
    );
  },
  // The city of the two watch-towers.
  (size) => {
    const s = grow(size, 4.5, 7);
    const looks = { roof: '#46708e', plaster: '#e9ddbd', post: cinnabar };
    return town(
      size,
      { ...looks, wall: '#b5a283' },
      (z) =>
        tower([s, s * 0.8, s * 0.6], z, 8, 8, small(looks), [reach[size] * 0.4, -reach[size] * 0.45]) +
        tower([s, s * 0.8, s * 0.6], z, 8, 8, small(looks), [-reach[size] * 0.45, reach[size] * 0.4]),
    );
  },
  // The tower that reaches heaven.
  (size) => {
    const storeys = 4 + size;
    return (
      town(
        size,
        { roof: '#a4472f', wall: '#c7ab7d' },
        (z) =>
          Array.from({ length: storeys }, (_, i) => {
            const r = (grow(size, 9, 14) * (storeys - i * 0.72)) / storeys;
            const level = z + i * 7;
            return standing(
              [0, 0, level],
              inked(`M${short(-r)} 0V-7H${short(r)}V0Q0 ${short(r * 0.8)} ${short(-r)} 0Z`, i % 2 ? '#e5cf9f' : '#d8b988', 0.7) +
                fill(
                  `M${short(r * 0.3)} ${short(r * 0.35)}V-7H${short(r)}V0Q${short(r * 0.7)} ${short(r * 0.28)} ${short(r * 0.3)} ${short(r * 0.35)}Z`,
                  soot,
                  0.22,
                ) +
                `<ellipse cy="-7" rx="${short(r)}" ry="${short(r * 0.42)}" fill="#efdcb0" stroke="${ink}" stroke-width=".7"/>`,
            );
          }).join('') + standing([0, 0, z + storeys * 7], inked('M-4 0Q0 2 4 0L0 -9Z', cinnabar, 0.7)),
      ) +
      cloud(-13, -30 - size * 4, 0.5) +
      cloud(12, -20 - size * 4, 0.45)
    );
  },
];
