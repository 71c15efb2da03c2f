import { drawn, fill, gradient, type Drawing } from './paint.ts';
import { short, smooth, stroke, dice, mix, type Point, type Touch } from './pen.ts';

/** How a peak is washed: from the summit to the foot, which fades into what lies behind. */
const wash = (summit: string, slope: string, foot: string) =>
  gradient([
    [0, summit],
    [0.42, slope],
    [0.8, foot],
    [1, foot, 0],
  ]);
const washes = {
  blue: wash('#1d4f73', '#3f8a8c', '#b9b483'),
  teal: wash('#27658c', '#4f9386', '#c3b27a'),
  green: wash('#3d8f78', '#7fac84', '#cfbd88'),
  far: wash('#8fb3ad', '#b3c6ad', '#dccf9f'),
  snow: wash('#f4f3ec', '#a9c6cf', '#dcdcc6'),
  dusk: wash('#2f2238', '#6d3b4a', '#a25a48'),
  rust: wash('#8d4a2e', '#b98550', '#dcc68f'),
};
export type Wash = keyof typeof washes;
const shadow = gradient([
  [0, '#0d2f45', 0.26],
  [0.55, '#0d2f45', 0.17],
  [1, '#0d2f45', 0],
]);
/** To be put once into every picture with peaks. */
export const washDefs = (...used: Wash[]): Drawing => shadow.defs + used.map((wash) => washes[wash].defs).join('');

const LINE = '#17373f';
const GILT = '#f0d894';

/** Half the width and the height of a peak along its left side, from the foot to the summit; the right side mirrors it. */
const profile: readonly Point[] = [
  [-0.5, 0],
  [-0.41, 0.22],
  [-0.35, 0.46],
  [-0.26, 0.57],
  [-0.19, 0.72],
  [-0.1, 0.94],
];

export interface Peak {
  x: number;
  /** Where its foot is. */
  y: number;
  width: number;
  height: number;
  wash?: Wash;
  /** Which of the countless shapes of a peak. */
  seed?: number;
  /** Without the finer lines, for what is small or far. */
  plain?: boolean;
}

/** A peak as the old blue-and-green painters built them: a round summit, shoulders, gilt folds. */
export function peak({ x, y, width, height, wash = 'teal', seed = 1, plain = false }: Peak): Drawing {
  const chance = dice(seed * 977);
  const lean = (chance() - 0.5) * 0.14;
  const wobble = (): number => (chance() - 0.5) * 0.07;
  const left = profile.map(([u, v]): Point => [u + lean * v + wobble(), v + (v ? wobble() : 0)]);
  const right = profile.map(([u, v]): Point => [-u + lean * v + wobble(), v + (v ? wobble() : 0)]).reverse();
  const outline: Point[] = [...left, [lean, 1], ...right];
  const at = ([u, v]: Point): Point => [x + u * width, y - v * height];
  /** The outline drawn smaller, as a fold of the rock. */
  const fold = (scale: number, from: number, to: number, sink: number): Point[] =>
    outline.slice(from, to).map(([u, v]) => at([lean * v + (u - lean * v) * scale, v * sink]));
  const swelling = (points: readonly Point[], most: number): Touch[] =>
    points.map(([px, py], i) => [px, py, 0.3 + most * Math.sin((Math.PI * (i + 0.4)) / (points.length - 0.2))]);
  const middle = profile.length;
  const shade =
    smooth([at([lean, 1]), ...right.slice(0, 5).map(at)]) +
    smooth([at([0.3, 0.04]), at([0.12 + lean, 0.3]), at([0.17 + lean, 0.52]), at([0.04 + lean, 0.74]), at([lean, 1])]).replace('M', 'L') +
    'Z';
  return (
    fill(smooth(outline.map(at)) + 'Z', washes[wash].colour) +
    (plain ? '' : fill(shade, shadow.colour)) +
    (plain
      ? drawn(smooth(outline.slice(1, -1).map(at)), LINE, 0.8, { opacity: 0.5 }) +
        drawn(smooth(fold(0.62, 2, outline.length - 2, 0.84)), GILT, 0.9, { opacity: 0.75 })
      : fill(stroke(swelling(outline.slice(1, -1).map(at), 1.8), 1), LINE, 0.9) +
        fill(stroke(swelling(fold(0.74, 2, middle + 4, 0.88), 1.5), 1), GILT, 0.9) +
        fill(stroke(swelling(fold(0.5, 3, outline.length - 2, 0.74), 0.9), 1), LINE, 0.4) +
        fill(stroke(swelling(fold(0.3, 4, middle + 4, 0.6), 1.3), 1), GILT, 0.7))
  );
}

/** Many peaks side by side round (x, y), the highest in the middle, foothills before them. */
export function range(
  seed: number,
  x: number,
  y: number,
  width: number,
  height: number,
  count: number,
  washesUsed: readonly Wash[] = ['teal', 'green', 'blue'],
  plain = false,
): Drawing {
  const chance = dice(seed);
  const peaks = Array.from({ length: count }, (_, i): Peak => {
    const t = (i + 0.5) / count;
    return {
      x: x + (t - 0.5) * width + ((chance() - 0.5) * width) / count / 1.5,
      y: y + (chance() - 0.4) * height * 0.16,
      width: (width / count) * mix(1.5, 2.3, chance()),
      height: height * (0.38 + 0.62 * Math.sin(Math.PI * t)) * mix(0.72, 1.15, chance()),
      wash: washesUsed[Math.floor(chance() * washesUsed.length)],
      seed: seed + i,
      plain,
    };
  });
  return peaks
    .sort((a, b) => a.y - b.y)
    .map(peak)
    .join('');
}

/** A pine with its flat cushions of needles, its root at (x, y). */
export function pine(x: number, y: number, height: number, seed = 1, needles = '#1f4a3b'): Drawing {
  const chance = dice(seed * 31);
  const lean = (chance() - 0.5) * 0.5;
  const trunk: Touch[] = [0, 0.3, 0.62, 1].map((t) => [
    x + lean * height * t * t + Math.sin(t * 5 + seed) * height * 0.04,
    y - height * t,
    height * mix(0.085, 0.03, t),
  ]);
  const cushion = (t: number, side: number, size: number): Drawing => {
    const cx = x + lean * height * t * t + side * height * 0.18;
    const cy = y - height * t;
    const w = height * size;
    return (
      fill(
        `M${short(cx - w)} ${short(cy)}Q${short(cx - w * 0.9)} ${short(cy - w * 0.36)} ${short(cx - w * 0.35)} ${short(cy - w * 0.36)}Q${short(cx)} ${short(cy - w * 0.66)} ${short(cx + w * 0.4)} ${short(cy - w * 0.34)}Q${short(cx + w)} ${short(cy - w * 0.34)} ${short(cx + w)} ${short(cy + w * 0.04)}Q${short(cx)} ${short(cy + w * 0.2)} ${short(cx - w)} ${short(cy)}Z`,
        needles,
      ) +
      drawn(
        `M${short(cx - w * 0.62)} ${short(cy - w * 0.12)}Q${short(cx - w * 0.1)} ${short(cy - w * 0.42)} ${short(cx + w * 0.5)} ${short(cy - w * 0.16)}`,
        '#6fa58a',
        Math.max(0.6, height / 60),
      )
    );
  };
  return (
    fill(stroke(trunk, 3), '#3b2416') +
    cushion(0.46, 1, 0.2) +
    cushion(0.56, -1, 0.24) +
    cushion(0.74, 0.8, 0.24) +
    cushion(0.84, -0.7, 0.2) +
    cushion(1, 0, 0.26)
  );
}

/** A small round-topped tree or fir as one sees it from afar. */
export const fir = (x: number, y: number, height: number, colour = '#2c5d4a'): Drawing =>
  `<path d="M${short(x)} ${short(y - height)}l${short(height * 0.32)} ${short(height)}h${short(height * -0.64)}Z" fill="${colour}" stroke="#17332a" stroke-width=".8" stroke-linejoin="round"/>`;
