/*
 * Draws a horse as SVG markup from its looks and one moment of a gait. The hooves stay where the
 * gait puts them, while the body is drawn level and turned about `MIDDLE`. Shoulder and haunch are
 * turned about the same point by the same angle, and the legs are fitted between them and the
 * hooves, so legs and body hold together at any pitch. Far legs come first and the rider last, as
 * later markup covers earlier.
 */
import { disc, drawn, fill, inked, joined, placed, type Drawing } from '../paint.ts';
import { cinnabar, ink, orpiment, tone, woodDark } from '../palette.ts';
import { short, stroke, type Point, type Touch } from '../pen.ts';
import { joint, turned } from './joints.ts';

/** The looks of a whole horse. */
export interface Coat {
  coat: string;
  /**
   * Colours the tail too; ink when left out.
   */
  mane?: string;
  cloth?: string;
  /**
   * Like dapples, armour and horn, not painted at all when left out.
   */
  blaze?: string;
  dapples?: string;
  /** Colour of the armour over neck and breast. */
  armour?: string;
  horn?: string;
}

/** A moment of a gait: the four hooves, how far the body rears up in degrees, and how low the neck is. */
export interface Gait {
  front: [near: Point, far: Point];
  hind: [near: Point, far: Point];
  /**
   * Negative lifts the front, because SVG turns clockwise and the horse looks right.
   */
  rear?: number;
  /**
   * The tail straightens along with the neck: 12 brings its end from 24 below the haunch to 4.8
   * below, and 12 further back.
   */
  stretch?: number;
}

export const gaits = {
  stand: [
    {
      front: [[23, 0], [14, 0]],
      hind: [[-22, 0], [-13, 0]],
    },
    {
      front: [[23, 0], [14, 0]],
      hind: [[-22, 0], [-13, 0]],
      stretch: 3,
    },
  ],
  gallop: [
    {
      front: [[45, -18], [38, -10]],
      hind: [[-44, -8], [-36, -2]],
      rear: -2,
      stretch: 10,
    },
    {
      front: [[33, 0], [24, -6]],
      hind: [[-38, -16], [-30, -18]],
      rear: 3,
      stretch: 12,
    },
    {
      front: [[10, -14], [18, -18]],
      hind: [[-4, -10], [-12, -14]],
      rear: 0,
      stretch: 8,
    },
    {
      front: [[32, -24], [36, -16]],
      hind: [[-12, 0], [-20, 0]],
      rear: -7,
      stretch: 5,
    },
  ],
  rear: [
    {
      front: [[40, -46], [36, -34]],
      hind: [[-14, 0], [-4, 0]],
      rear: -26,
    },
  ],
} satisfies Record<string, Gait[]>;

/**
 * Pivot of both the painted body and the computed leg roots; two different points would pull them
 * apart when the horse rears.
 */
const MIDDLE: Point = [0, -41];
/** Where the rider sits on a horse that does not rear. */
const SADDLE: Point = [1, -53];

/**
 * The leg is bent between root and ankle, which lies 2 behind and 5 above the hoof. For the
 * standing near foreleg, root (18, -41) and ankle (21, -5) with lengths 20 and 16.6 put the knee
 * at about (22.6, -21.5).
 */
const leg = (root: Point, hoof: Point, [upper, lower, side]: [number, number, number], widths: [number, number, number, number]): string => {
  const ankle: Point = [hoof[0] - 2, hoof[1] - 5];
  const knee = joint(root, ankle, upper, lower, side);
  const thigh: Point = [(root[0] + knee[0]) / 2, (root[1] + knee[1]) / 2];
  return stroke([
    [...root, widths[0]],
    [...thigh, widths[1]],
    [...knee, widths[2]],
    [...ankle, widths[3]],
    [hoof[0], hoof[1], 5.5],
  ] as Touch[]);
};
const hoofed = ([x, y]: Point): Drawing => fill(`M${short(x - 4)} ${short(y - 4.5)}h6l2.5 5h-9Z`, ink);

/** The rider's near leg, from the saddle at (0, 0). */
export const astride = inked(stroke('-1 1 12, 6 12 9, 3 23 6.5'), woodDark, 1.3) + inked('M-1 20h9l4 5v2.5h-13Z', ink, 0.8);

/** A whole horse that looks to the right, its hooves on y 0, some 80 units tall; what `rider` gives sits in the saddle. */
export function mount(looks: Coat, gait: Gait, rider: Drawing = ''): Drawing {
  const { coat, mane = ink } = looks;
  const pitch = gait.rear ?? 0;
  // Only the roots are turned: rotating the whole legs would carry the hooves off their places.
  const shoulder = turned([18, -41], pitch, MIDDLE);
  const haunch = turned([-20, -42], pitch, MIDDLE);
  const dark = tone(coat, -0.34);
  const fore = (hoof: Point): string => leg(shoulder, hoof, [20, 16.6, -1], [17, 10, 5.6, 3.8]);
  const back = (hoof: Point): string => leg(haunch, hoof, [21, 18, 1], [20, 13, 6, 4]);
  const body = placed(`rotate(${pitch} ${MIDDLE[0]} ${MIDDLE[1]})`, trunk(looks, gait.stretch ?? 0));
  // The body follows the near legs and hides their upper ends. The rider takes 0.4 of the pitch to
  // sit more upright, and his leg, inside that group, adds the other 0.6 to lie along the horse:
  // at -26 he turns by -10.4, the leg by the full -26.
  return (
    joined([
      [fore(gait.front[1]), dark],
      [back(gait.hind[1]), dark],
    ]) +
    hoofed(gait.front[1]) +
    hoofed(gait.hind[1]) +
    inked(
      stroke([
        [haunch[0] - 8, haunch[1] - 5, 5],
        [haunch[0] - 18, haunch[1] - 5, 9],
        [haunch[0] - 24, haunch[1] + 8 - (gait.stretch ?? 0), 10],
        [haunch[0] - 28 - (gait.stretch ?? 0), haunch[1] + 24 - (gait.stretch ?? 0) * 1.6, 0.5],
      ]),
      mane,
    ) +
    joined([
      [fore(gait.front[0]), coat],
      [back(gait.hind[0]), coat],
    ]) +
    hoofed(gait.front[0]) +
    hoofed(gait.hind[0]) +
    body +
    (rider &&
      placed(
        `translate(${turned(SADDLE, pitch, MIDDLE).map(short).join(' ')}) rotate(${short(pitch * 0.4)})`,
        rider + placed(`rotate(${short(pitch * 0.6)})`, astride),
      ))
  );
}

/** Body, neck and head, their shapes drawn for a horse that stands still. */
function trunk({ coat, mane = ink, cloth = cinnabar, blaze, dapples, armour, horn }: Coat, low: number): Drawing {
  // The same shift as the last touch of the neck, so head and neck do not part: `low` 10 moves
  // both 9 right and 10 down.
  const head = `translate(${short(low * 0.9)} ${short(low)})`;
  const barrel = stroke('-28 -45 13, -19 -45 27, -5 -41 22, 9 -41.5 25, 19 -45 27, 26 -47 13');
  const neck = stroke([[16, -47, 29], [26 + low * 0.4, -59 + low * 0.5, 18.5], [31.5 + low * 0.9, -71 + low, 10.5]]);
  const skull = placed(
    head,
    joined([['M28 -76L28.5 -84L33 -77Z', coat], [stroke('28 -73 8.5, 33 -70 11.5, 39.5 -63 7.4, 43.5 -58 6.4, 45 -56 4.6'), coat]]),
  );
  // The neck is filled again after the skull to cover the skull's edge where they overlap. Cloth
  // and saddle follow the armour, so they lie on top of it.
  return (
    joined([[barrel, coat], [neck, coat]]) +
    skull +
    fill(neck, coat) +
    fill(stroke('-21 -33 1, -3 -30.5 4, 15 -33 1'), '#000', 0.2) +
    (dapples
      ? ['-17 -48', '-10 -44', '-21 -41', '-2 -48', '-13 -38']
          .map((at) => disc(Number(at.split(' ')[0]), Number(at.split(' ')[1]), 2, dapples))
          .join('')
      : '') +
    inked(
      stroke([[29 + low * 0.9, -80 + low, 3], [20 + low * 0.6, -73 + low * 0.7, 7.5], [13 + low * 0.2, -63 + low * 0.3, 9], [8, -54, 6], [2, -50, 0.5]]),
      mane,
      1,
    ) +
    placed(
      head,
      fill('M29 -80Q37 -79 38 -71Q33 -75 28 -75Z', mane) +
        (blaze ? fill(stroke('35 -72 2.4, 41 -64 2.6, 44 -59 1.6'), blaze) : '') +
        disc(35.2, -67.8, 1.5, ink) +
        disc(43.8, -56.6, 0.9, ink) +
        (horn ? inked('M31 -78Q38 -86 41 -94Q34 -90 28 -80Z', horn, 1) : '') +
        drawn('M32 -75.5L33 -63M39 -67L36 -59M36 -70L40.5 -63', cloth, 1.7),
    ) +
    (armour
      ? inked('M-11 -56L18 -56Q25 -48 22 -32L10 -30L-13 -30Q-17 -44 -11 -56Z', armour) +
        drawn('M-14 -49H23M-15 -43.5H23M-15 -38H22', ink, 0.9) +
        inked(
          stroke([[18, -48, 15], [26 + low * 0.4, -59 + low * 0.5, 10], [30 + low * 0.8, -68 + low, 6]]),
          armour,
          1,
        )
      : '') +
    inked('M-9 -56Q1 -52 11 -56L13 -38Q2 -33 -9 -38Z', cloth, 1.2) +
    drawn('M-7 -40.5Q2 -36.5 11 -40.5', orpiment, 1.3) +
    inked('M-7 -55Q-8 -61 -4 -60Q2 -55 7 -60Q12 -62 11 -55Q2 -50 -7 -55Z', woodDark, 1.2) +
    drawn('M10 -53Q19 -50 26 -49M-8 -52Q-19 -52 -28 -47', cloth, 1.8)
  );
}
