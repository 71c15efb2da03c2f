import { drawn, fill, inked, type Drawing } from './paint.ts';
import { cinnabar, ink, soot, tone, wood } from './palette.ts';
import { line, mix, polygon, short, type Point } from './pen.ts';

/**
 * Buildings seen from above at a slant. The ground runs from -50 to 50 along x (to the lower right) and along y (to the
 * lower left): a diamond of 200 by 100 units round (0, 0). z is the height.
 */
export type Spot = readonly [x: number, y: number, z?: number];

export const at = ([x, y, z = 0]: Spot): Point => [x - y, (x + y) / 2 - z];
export const plane = (corners: readonly Spot[]): string => polygon(corners.map(at));
/** A rectangle that lies at a height. */
export const flat = ([x0, y0, x1, y1]: Ground, z = 0): string => plane([[x0, y0, z], [x1, y0, z], [x1, y1, z], [x0, y1, z]]);
/** One that stands on the line between two spots. */
export const upright = ([x0, y0]: Spot, [x1, y1]: Spot, z0: number, z1: number): string => plane([[x0, y0, z0], [x1, y1, z0], [x1, y1, z1], [x0, y0, z1]]);
export const path = (spots: readonly Spot[]): string => line(spots.map(at));

/** The rectangle of a building's ground: from the back corner to the front one. */
export type Ground = readonly [x0: number, y0: number, x1: number, y1: number];

/** A box with its two walls and its top; `width` is that of the outline. */
export const block = ([x0, y0, x1, y1]: Ground, z0: number, z1: number, colour: string, width = 1): Drawing =>
  inked(upright([x0, y1], [x1, y1], z0, z1), colour, width) +
  inked(upright([x1, y0], [x1, y1], z0, z1), tone(colour, -0.25), width) +
  inked(flat([x0, y0, x1, y1], z1), tone(colour, 0.18), width);

export interface Roof {
  colour: string;
  /** How far the eaves stand out. */
  eaves?: number;
  /** How much of its length the ridge leaves free at each end. */
  hip?: number;
  /** How high the corners curl. */
  curl?: number;
  ridge?: string;
  /** Direction of the ridge. */
  along?: 'x' | 'y';
  /** Distance of the tile lines. */
  tiles?: number;
  /** Width of the outlines, less for small houses. */
  line?: number;
}

/** A hipped roof with sagging hips, curled corners, rows of tiles and a dark ridge, over the walls that end at `z`. */
function roof([x0, y0, x1, y1]: Ground, z: number, height: number, looks: Roof): Drawing {
  const { colour, eaves = 5, hip = 0.3, curl = 3, ridge = soot, along = 'x', tiles = 6, line: width = 1 } = looks;
  const [a, b, c, d] = [x0 - eaves, x1 + eaves, y0 - eaves, y1 + eaves];
  const lengthwise = along === 'x';
  const span = lengthwise ? b - a : d - c;
  const middle = lengthwise ? (y0 + y1) / 2 : (x0 + x1) / 2;
  const end = (t: number): Spot => (lengthwise ? [a + span * t, middle, z + height] : [middle, c + span * t, z + height]);
  const first = end(hip);
  const last = end(1 - hip);
  const edge = z - 2;
  const corners: Spot[] = [
    [a, c, edge + curl],
    [b, c, edge + curl],
    [b, d, edge + curl],
    [a, d, edge + curl],
  ];
  const eave = (p: Spot, q: Spot, t: number): Spot => [mix(p[0], q[0], t), mix(p[1], q[1], t), edge + curl * Math.abs(2 * t - 1) ** 2.6];
  const sag = (p: Spot, q: Spot, t: number): Spot => [mix(p[0], q[0], t), mix(p[1], q[1], t), mix(p[2]!, q[2]!, t ** 1.35)];
  /** Small roofs need fewer points. */
  const detail = width < 0.7 ? 4 : 8;
  const steps = (count: number): number[] => Array.from({ length: count + 1 }, (_, i) => i / count);

  /** One of the four slopes; the far one has no lit edge. */
  const back = -0.1;
  const face = (p: Spot, q: Spot, top0: Spot, top1: Spot, shade: number): Drawing => {
    const colourOfFace = tone(colour, shade);
    const brim = steps(detail).map((t) => eave(p, q, t));
    const rows = Math.max(3, Math.round(Math.hypot(q[0] - p[0], q[1] - p[1]) / tiles));
    const lines = steps(rows)
      .slice(1, -1)
      .map((t) => {
        const low = eave(p, q, t);
        const high: Spot = [mix(top0[0], top1[0], t), mix(top0[1], top1[1], t), top0[2]];
        return path([low, [mix(low[0], high[0], 0.5), mix(low[1], high[1], 0.5), mix(low[2]!, high[2]!, 0.4)], high]);
      });
    return (
      inked(
        plane([
          ...brim,
          ...steps(detail / 2).map((t) => sag(q, top1, t)),
          ...steps(detail / 2)
            .map((t) => sag(p, top0, t))
            .reverse(),
        ]),
        colourOfFace,
        width,
      ) +
      drawn(lines.join(''), tone(colourOfFace, -0.3), 0.7 * width) +
      (shade === back ? '' : drawn(path(brim.map(([x, y, h]) => [x, y, h! + 1.4 * width])), tone(colourOfFace, 0.35), 1.3 * width))
    );
  };
  const [north, east, south, west] = corners;
  const faces = lengthwise
    ? face(north, east, first, last, back) +
      face(west, north, first, first, 0.05) +
      face(west, south, first, last, 0.12) +
      face(east, south, last, last, -0.18)
    : face(north, east, first, first, back) +
      face(west, north, last, first, 0.05) +
      face(west, south, last, last, 0.12) +
      face(east, south, first, last, -0.18);
  const hips = [
    [south, last],
    [west, lengthwise ? first : last],
    [east, lengthwise ? last : first],
  ].map(([low, high]) => path(steps(detail > 4 ? 5 : 3).map((t) => sag(low, high, t))));
  const top = path([first, last]);
  const finials = [first, last]
    .map(at)
    .map(([x, y], i) => {
      const out = i ? 1 : -1;
      return inked(
        `M${short(x - 2.5 * out)} ${short(y + 1.5)}Q${short(x - 1.5 * out)} ${short(y - 7)} ${short(x + 3.5 * out)} ${short(y - 6)}Q${short(x + 1 * out)} ${short(y - 4)} ${short(x + 2.5 * out)} ${short(y + 1.5)}Z`,
        ridge,
        0.9,
      );
    })
    .join('');
  return (
    faces +
    drawn(hips.join(''), ink, 2.8 * width) +
    drawn(hips.join(''), ridge, 1.3 * width) +
    drawn(top, ink, 4.4 * width) +
    drawn(top, tone(ridge, 0.12), 2.2 * width) +
    (width > 0.8 ? finials : '')
  );
}

export interface Hall {
  roof: Roof;
  wall?: string;
  /** Colour of the posts. */
  post?: string;
  /** Height of the stone base. */
  base?: number;
  /** Without doors and windows, as an upper storey has it. */
  blind?: boolean;
}

/** A house of posts and white walls on a stone base under its roof. */
export function hall(ground: Ground, z: number, walls: number, rise: number, looks: Hall): Drawing {
  const [x0, y0, x1, y1] = ground;
  const { wall = '#ead9b2', post = cinnabar, base = 3, blind = false } = looks;
  const width = looks.roof.line ?? 1;
  const foot = z + base;
  const head = foot + walls;
  const bays = (length: number): number => Math.max(2, Math.round(length / 14));
  const [across, deep] = [bays(x1 - x0), bays(y1 - y0)];
  const left = (i: number): number => mix(x0, x1, i / across);
  const right = (i: number): number => mix(y0, y1, i / deep);
  const posts = (count: number, spot: (i: number) => Spot): string =>
    Array.from({ length: count + 1 }, (_, i) =>
      path([
        [spot(i)[0], spot(i)[1], foot],
        [spot(i)[0], spot(i)[1], head],
      ]),
    ).join('');
  const front = posts(across, (i) => [left(i), y1]);
  const side = posts(deep, (i) => [x1, right(i)]);
  const opening = (from: Spot, to: Spot, low: number, high: number): string => upright(from, to, foot + walls * low, foot + walls * high);
  const door = Math.floor(across / 2);
  let openings = '';
  if (!blind) {
    for (let i = 0; i < across; i++)
      openings +=
        i === door
          ? fill(opening([left(i + 0.1), y1], [left(i + 0.9), y1], 0, 0.8), '#3a1c12')
          : fill(opening([left(i + 0.24), y1], [left(i + 0.76), y1], 0.34, 0.76), '#6a4028');
    for (let i = 0; i < deep; i++) openings += fill(opening([x1, right(i + 0.24)], [x1, right(i + 0.76)], 0.34, 0.76), '#4a2a1a');
  }
  return (
    (base ? block([x0 - 5, y0 - 5, x1 + 5, y1 + 5], z, foot, '#bda67e', width) : '') +
    block(ground, foot, head, wall, width) +
    // The eaves throw their shadow on the walls.
    fill(upright([x0, y1], [x1, y1], head - walls * 0.28, head), soot, 0.28) +
    fill(upright([x1, y0], [x1, y1], head - walls * 0.28, head), soot, 0.34) +
    openings +
    drawn(front + side, ink, 3.2 * width) +
    drawn(front, post, 1.9 * width) +
    drawn(side, tone(post, -0.3), 1.9 * width) +
    roof(ground, head, rise, looks.roof)
  );
}

/** Storeys over one another, each smaller than the one below, up to the last one's full roof. */
export function tower(half: readonly number[], z: number, walls: number, rise: number, looks: Hall, [x, y]: Spot = [0, 0]): Drawing {
  return half
    .map((size, i) => {
      const top = i === half.length - 1;
      const floor = z + i * (walls + rise * 0.3);
      const cover: Roof = { hip: 0.44, ...looks.roof };
      return hall([x - size, y - size, x + size, y + size], floor, walls, top ? rise : rise * 0.36, {
        ...looks,
        base: i ? 0 : looks.base,
        blind: i > 0,
        roof: cover,
      });
    })
    .join('');
}

/** A wall of rammed earth with its battlements. */
export function rampart(ground: Ground, height: number, colour = '#b3a07c', width = 1): Drawing {
  const [x0, y0, x1, y1] = ground;
  const teeth = (from: number, to: number): number[] => {
    const count = to - from > 12 ? Math.round((to - from) / 6) : 0;
    return Array.from({ length: count }, (_, i) => mix(from, to, i / count));
  };
  const top = height + 3.6;
  const left = teeth(x0, x1);
  const right = teeth(y0, y1);
  const lit = tone(colour, 0.18);
  const dark = tone(colour, -0.25);
  const line = 0.7 * width;
  return (
    block(ground, 0, height, colour, width) +
    inked(left.map((x) => flat([x, y1 - 2.5, x + 3.4, y1], top)).join('') + right.map((y) => flat([x1 - 2.5, y, x1, y + 3.4], top)).join(''), lit, line) +
    inked(left.map((x) => upright([x, y1], [x + 3.4, y1], height, top)).join(''), colour, line) +
    inked(right.map((y) => upright([x1, y], [x1, y + 3.4], height, top)).join(''), dark, line)
  );
}

/** A railing along the row of spots. */
export function fence(spots: readonly Spot[], height = 7, colour = wood): Drawing {
  let lines = '';
  spots.slice(0, -1).forEach((from, i) => {
    const to = spots[i + 1];
    const count = Math.max(2, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 7));
    for (let k = 0; k <= count; k++)
      lines += path([
        [mix(from[0], to[0], k / count), mix(from[1], to[1], k / count)],
        [mix(from[0], to[0], k / count), mix(from[1], to[1], k / count), height],
      ]);
    lines += path([
      [from[0], from[1], height * 0.65],
      [to[0], to[1], height * 0.65],
    ]);
  });
  return drawn(lines, ink, 2.5) + drawn(lines, colour, 1.2);
}

/** Bare beaten ground under a building, with a rim of grass. */
export const yard = (size = 46, colour = '#dcc893'): Drawing =>
  fill(flat([-size, -size, size, size]), '#a7b077', 0.9) +
  `<path d="${flat([4 - size, 4 - size, size - 4, size - 4])}" fill="${colour}" stroke="#a99a62" stroke-width=".8"/>`;
