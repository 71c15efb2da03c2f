/*
 * Draws a head as SVG text: tables give the proportions of each kind of head, eye, brow and nose,
 * and drawFace joins the parts into one string in which later pieces lie over earlier ones. The
 * bare outline from skull is both filled with skin and used to cut off the shadows. Parts share
 * two anchors: the fixed middle of the head, which outline and ears start from, and a shifted x
 * handed to the features, so a turned head moves its features over an unmoved outline. Ears shift
 * slightly the other way.
 */
import { clipTo, disc, drawn, faded, fill, inked, placed, type Drawing } from '../paint.ts';
import { cinnabar, ink, shell, tone } from '../palette.ts';
import { short, smooth, stroke, type Point, type Touch } from '../pen.ts';

/** Shapes of a head: half its width at temples, cheekbones, jaw and chin, and how far down the chin reaches. */
export const builds = {
  oval: [20.5, 20, 14.5, 6.5, 72],
  long: [19.5, 18.5, 13.5, 6.5, 76],
  broad: [22.5, 23, 19.5, 9, 72],
  square: [21, 21, 19, 11, 73.5],
  heart: [21.5, 20, 12.5, 4.5, 71.5],
  gaunt: [20, 20.5, 12, 6.5, 75],
  round: [22, 23.5, 19, 8.5, 70],
} satisfies Record<string, [number, number, number, number, number]>;

/** Eyes: width, opening, rise of the outer corner, size of the iris. */
export const eyeShapes = {
  phoenix: [13, 2.7, 2.6, 2.5],
  almond: [12, 3.5, 1.2, 2.8],
  round: [11.5, 5, 0.2, 2.5],
  narrow: [12, 1.9, 1, 2.1],
  drooping: [11.5, 3, -1.3, 2.5],
  fierce: [12.5, 3.9, 3, 2.2],
  bright: [12.2, 4, 2, 3.2],
} satisfies Record<string, [number, number, number, number]>;

/** Brows from the nose outwards: distance from the middle, height over the brow line, width. */
export const browShapes = {
  sword: [[3.5, 3.4, 1.2], [8, 1, 4], [15, -2.4, 3.6], [22, -5.8, 0.8]],
  thick: [[3, 2.6, 2.5], [9, -0.6, 6], [16, -3, 5.4], [23, -2.2, 1.2]],
  soft: [[4.5, 1, 1], [10, -1.2, 2.6], [16, -1.7, 2.2], [21.5, 0.8, 0.6]],
  arched: [[4, 2, 1], [10, -2.6, 2.9], [16, -4.8, 2.5], [22.5, -2, 0.5]],
  knit: [[2.4, 4.8, 1.6], [7, 2, 4.8], [14, -1.6, 4.2], [22, -2.8, 0.8]],
  flat: [[4, 0.4, 2], [11, -0.5, 3.8], [18, -0.5, 3.2], [22.5, 1, 0.8]],
  long: [[5, 0.4, 1.4], [12, -2, 4.4], [19, -0.4, 4.2], [24, 5, 1.8], [25, 12, 0.4]],
  willow: [[5, 1.2, 0.5], [11, -1.8, 1.9], [17, -1.8, 1.6], [22.5, 1.4, 0.3]],
} satisfies Record<string, Touch[]>;

/** Noses: half the width of the wings, length, how far the bridge bends. */
export const noseShapes = {
  straight: [4.2, 12.5, 0],
  hooked: [4.4, 14, 1.4],
  broad: [6.2, 12, 0.4],
  snub: [4.8, 10.5, -0.7],
  fine: [2.4, 10.5, -0.3],
} satisfies Record<string, [number, number, number]>;

/**
 * The unions come from the keys of the tables, so a new row there is at once a legal value here.
 */
export interface Face {
  build: keyof typeof builds;
  skin: string;
  eyes: keyof typeof eyeShapes;
  brows: keyof typeof browShapes;
  nose: keyof typeof noseShapes;
  /** Corners of the mouth: up (above 0) or down. */
  smile: number;
  /** 0 young, 1 grown, 2 ripe, 3 old. */
  age: number;
  /** Where the person looks: -1 to the left, 1 to the right of the picture. */
  turn: number;
  /**
   * Colour of painted lips. Its presence also changes the rest: weaker shadows, a stroke of
   * lashes, a smaller mouth and a nose without the line of its bridge.
   */
  lips?: string;
  rouge?: string;
  /** 'scar', 'patch' over an eye, 'paint' of the southern tribes, 'mole', 'mark' on the brow. */
  sign?: keyof typeof signs;
  hair: string;
}

const MIDDLE = 48;
/**
 * Height of the eye line. Nose and mouth are measured from it too, while brows and folds keep
 * fixed heights of their own.
 */
const EYES = 46;
const SHADE = '#5a1a08';

/** The outline of the bare head. */
export function skull({ build }: Pick<Face, 'build'>): string {
  const [temple, cheek, jaw, chin, bottom] = builds[build];
  // Runs from the crown down the right side. For oval the points are 63.5 17, 68.5 33, 68 47, 62.5
  // 60 and 54.5 70, before the tip of the chin at 48 72.
  const right: Point[] = [[MIDDLE + temple - 5, 17], [MIDDLE + temple, 33], [MIDDLE + cheek, 47], [MIDDLE + jaw, 60], [MIDDLE + chin, bottom - 2]];
  // Reflects each x to 96 - x, so 68.5 becomes 27.5. The reversal makes this side run up from chin
  // to crown; without it the outline would cross itself.
  const left = right.map(([x, y]): Point => [2 * MIDDLE - x, y]).reverse();
  return smooth([[MIDDLE, 11], ...right, [MIDDLE, bottom], ...left], true);
}

/** The face without hair: skin, shadow, features and what age and war have written on it. */
export function drawFace(face: Face): Drawing {
  const outline = skull(face);
  const x = MIDDLE + face.turn * 2.4;
  // The order matters: skin covers the roots of the ears, shadows stay beneath the features, and a
  // sign comes last so that a patch hides the eye below it. The constants ears and signs are set
  // while the module loads, so this can't be called before loading is done.
  return (
    ears(face) +
    inked(outline, face.skin) +
    clipTo([outline], shadows(face, x)) +
    lines(face, x) +
    nose(face, x) +
    mouth(face, x) +
    [-1, 1].map((side) => eye(face, x, side) + brow(face, x, side)).join('') +
    (face.sign ? signs[face.sign](face, x) : '')
  );
}

const ears = ({ build, skin, turn }: Face): Drawing => {
  const reach = builds[build][1];
  const ear = (side: number): Drawing => {
    // Rooted 1.5 inside the cheekbone so that the head overlaps the join, and moved against the
    // turn: an oval head looking right has its roots at 28.5 and 65.5 instead of 29.5 and 66.5.
    const x = MIDDLE + side * (reach - 1.5) - turn;
    const out = side * 5.5;
    const path = `M${short(x)} 42C${short(x + out)} 38 ${short(x + out * 1.2)} 46 ${short(x + out * 0.9)} 51Q${short(x + out * 0.6)} 56 ${short(x)} 55Z`;
    return (
      inked(path, side > 0 ? tone(skin, -0.22) : skin, 1.2) +
      drawn(`M${short(x + out * 0.2)} 45Q${short(x + out * 0.8)} 45 ${short(x + out * 0.45)} 50`, tone(skin, -0.45), 0.9)
    );
  };
  return ear(-1) + ear(1);
};

function shadows({ build, rouge, nose, lips }: Face, x: number): Drawing {
  const [, cheek, jaw, , bottom] = builds[build];
  const base = EYES + noseShapes[nose][1];
  // Covers the right half, with an edge that steps round the nose. It runs out to x 80 and y 90,
  // past the head, and relies on drawFace to clip it to the outline.
  const side = `M${short(x + 1)} 8L80 8L80 90L${short(x)} 90L${short(x + 0.5)} ${base + 9}L${short(x + 4)} ${base + 4}L${short(x - 0.5)} ${base}L${short(x + 1.5)} 41Z`;
  const cheekbone = stroke([[MIDDLE - cheek - 1, 50, 1], [MIDDLE - jaw + 1, 60, 5], [MIDDLE - 6, bottom, 1]]);
  return (
    fill(side, SHADE, lips ? 0.13 : 0.2) +
    fill('M18 10H78V31Q48 24 18 31Z', SHADE, lips ? 0.16 : 0.24) +
    (build === 'gaunt' ? fill(cheekbone, SHADE, 0.24) : '') +
    (rouge ? faded(0.55, disc(x - 13, 55, 6, rouge) + disc(x + 13, 55, 6, rouge)) : '')
  );
}

/** Folds that come with the years. */
function lines({ age, skin, build }: Face, x: number): Drawing {
  if (age < 2) return '';
  const colour = tone(skin, -0.42);
  const jaw = builds[build][2];
  const folds = [-1, 1].flatMap((side): Touch[][] => [
    [[x + side * 6.5, 55.5, 0.4], [x + side * 10, 60, 1.2], [x + side * 10.5, 65, 0.3]],
    [[x + side * 7, 52.4, 0.3], [x + side * 12, 53.4, 0.8], [x + side * 16, 51.8, 0.3]],
  ]);
  if (age > 2) {
    folds.push(
      [[x - 9, 30, 0.3], [x, 31.2, 1.1], [x + 9, 30, 0.3]],
      [[x - 7, 34, 0.3], [x, 35, 1], [x + 7, 34, 0.3]],
    );
    // Measured from the middle and not from x, because it follows the jaw, which stays put when
    // the features turn.
    folds.push([[MIDDLE - jaw, 58, 0.3], [MIDDLE - jaw + 3, 63, 1], [MIDDLE - jaw + 3, 67, 0.3]]);
  }
  return fill(folds.map((fold) => stroke(fold, 2)).join(''), colour);
}

function eye({ eyes, skin, lips, age }: Face, x: number, side: number): Drawing {
  const [width, open, rise, iris] = eyeShapes[eyes];
  const inner: Point = [x + side * 5.4, EYES + 1.4];
  // A positive rise lifts the corner, as y grows downwards: phoenix puts it at 47 - 2.6 = 44.4,
  // three units above the inner corner at 47.4.
  const outer: Point = [x + side * (5.4 + width), EYES + 1 - rise];
  const middle = (inner[0] + outer[0]) / 2;
  const top = EYES - open * 0.95 - rise * 0.3;
  const white = `M${short(inner[0])} ${short(inner[1])}Q${short(middle - side)} ${short(top - open * 0.55)} ${short(outer[0])} ${short(outer[1])}Q${short(middle)} ${short(EYES + open * 1.1)} ${short(inner[0])} ${short(inner[1])}Z`;
  // The iris moves half the feature shift again towards where the person looks: with turn 1 the
  // eye has moved 2.4 and the iris 3.6.
  const look = middle + (x - MIDDLE) * 0.5;
  const level = EYES + 0.2 - rise * 0.2;
  const lid: Touch[] = [
    [inner[0] - side * 0.8, inner[1] + 0.6, 0.5],
    [middle - side * 3, top + open * 0.12, 1.9],
    [middle + side * 3, top + open * 0.1 - rise * 0.15, 2.3],
    [outer[0], outer[1] - 0.3, 1.9],
    [outer[0] + side * 2.4, outer[1] - 0.5 - rise * 0.35, 0.3],
  ];
  const crease: Touch[] = [
    [inner[0] + side * 2, top - 0.6, 0.2],
    [middle, top - 2.4, 0.9],
    [outer[0], outer[1] - 3.2, 0.2],
  ];
  // The clip lets the opening cut the iris: narrow has an iris of 2.1 in an opening of 1.9, which
  // would otherwise spill over the lids. The highlight sits to the left in both eyes instead of
  // being mirrored, as if lit from one side. The lid follows the white so that it covers its upper
  // edge.
  return (
    clipTo([white], fill(white, shell) + disc(look, level, iris, ink) + disc(look - 0.8, level - 1, 0.8, '#fff')) +
    fill(stroke(crease, 2), tone(skin, -0.42)) +
    fill(stroke(lid), ink) +
    (lips
      ? fill(
          stroke(
            [
              [outer[0] - side * 2, outer[1] - 1, 1.4],
              [outer[0] + side * 3.4, outer[1] - 3, 0.3],
            ],
            2,
          ),
          ink,
        )
      : '') +
    (age > 2
      ? fill(
          stroke(
            [
              [outer[0] + side * 3, outer[1] - 1, 0.9],
              [outer[0] + side * 6, outer[1] - 2, 0.2],
            ],
            2,
          ) +
            stroke(
              [
                [outer[0] + side * 3, outer[1] + 1.4, 0.9],
                [outer[0] + side * 6, outer[1] + 2.6, 0.2],
              ],
              2,
            ),
          tone(skin, -0.5),
        )
      : '')
  );
}

function brow({ brows, eyes, hair }: Face, x: number, side: number): Drawing {
  const level = 38.6 - eyeShapes[eyes][1] * 0.35;
  // Here a positive height lowers the point, unlike the rise of an eye: sword begins 3.4 below the
  // brow line at the nose and ends 5.8 above it.
  const touches = browShapes[brows].map(([away, rise, width]): Touch => [x + side * away, level + rise, width]);
  return fill(stroke(touches), hair);
}

function nose({ nose, skin, lips }: Face, x: number): Drawing {
  const [wing, length, bend] = noseShapes[nose];
  const base = EYES + length - 1.5;
  // The bridge lies left of x, away from the side shadow. A positive bend pushes its middle point
  // further out, to x - 3.4 for hooked, and a negative one pulls it in.
  const bridge: Touch[] = [[x - 0.8, 43, 0.3], [x - 2 - bend, EYES + length * 0.4, 1.2], [x - 2.4, base - 3, 0.7]];
  const under: Touch[] = [
    [x - wing, base - 2.6, 0.7], [x - wing * 0.9, base - 0.2, 1.5], [x - 1, base + 1.6, 1.1], [x + wing * 0.8, base - 0.2, 1.6],
    [x + wing, base - 2.6, 0.7],
  ];
  return (
    fill(
      `M${short(x - 1.6)} 44L${short(x + 0.6)} 44L${short(x + 0.8)} ${short(base - 1)}L${short(x - 2.2)} ${short(base - 1)}Z`,
      tone(skin, 0.28),
      0.7,
    ) + fill((lips ? '' : stroke(bridge, 2)) + stroke(under, 2), lips ? tone(skin, -0.62) : ink)
  );
}

function mouth({ smile, lips, skin, nose, build }: Face, x: number): Drawing {
  // Halfway between nose and chin, then raised a little: a straight nose on an oval head gives
  // (58.5 + 72) / 2 - 1.2 = 64.05. A longer nose moves the mouth down by half the difference.
  const y = (EYES + noseShapes[nose][1] + builds[build][4]) / 2 - 1.2;
  const wide = lips ? 4.4 : 6.6;
  const parting: Touch[] = [[x - wide, y - smile, 0.5], [x - wide * 0.5, y + 0.3, 1.4], [x, y, 1], [x + wide * 0.5, y + 0.3, 1.4], [x + wide, y - smile, 0.5]];
  const full = `M${short(x - wide)} ${short(y - smile)}Q${short(x - 2)} ${short(y - 2.6)} ${short(x)} ${short(y - 1.5)}Q${short(x + 2)} ${short(y - 2.6)} ${short(x + wide)} ${short(y - smile)}Q${short(x)} ${short(y + 5.4)} ${short(x - wide)} ${short(y - smile)}Z`;
  if (lips) return fill(full, lips) + fill(stroke(parting, 2), tone(lips, -0.55));
  return (
    fill(full, tone(cinnabar, -0.1), 0.42) +
    fill(stroke(parting, 2), '#4a140a') +
    fill(
      stroke(
        [[x - 3, y + 5, 0.3], [x, y + 5.6, 1], [x + 3, y + 5, 0.3]],
        2,
      ),
      tone(skin, -0.42),
    )
  );
}

/**
 * The keys double as the allowed values of sign in Face. Entries get the shifted x, so the marks
 * travel with the features.
 */
const signs = {
  scar: (_face: Face, x: number): Drawing =>
    fill(
      stroke(
        [[x + 18, 35, 0.4], [x + 13, 48, 2.2], [x + 10, 61, 0.5]],
        2,
      ),
      '#8e2f1c',
    ) + drawn(`M${x + 11} 44l5 2M${x + 9.5} 52l5 2`, '#8e2f1c', 1),
  patch: ({ build }: Face, x: number): Drawing => {
    const side = MIDDLE + builds[build][0];
    return (
      drawn(`M${x - 16} 27L${side} 51`, ink, 2.2) +
      inked(`M${x + 3.6} 40Q${x + 12} 35.5 ${x + 20} 41.5Q${x + 20} 52 ${x + 12} 53.5Q${x + 4.5} 51 ${x + 3.6} 40Z`, '#2a2022', 1)
    );
  },
  paint: (_face: Face, x: number): Drawing =>
    faded(
      0.85,
      fill(
        stroke(
          [[x - 20, 52, 1], [x - 13, 55, 3.4], [x - 7, 57, 0.6]],
          2,
        ) +
          stroke(
            [[x + 20, 52, 1], [x + 13, 55, 3.4], [x + 7, 57, 0.6]],
            2,
          ) +
          stroke(
            [[x, 24, 1], [x, 31, 3.4], [x, 37, 0.6]],
            2,
          ),
        cinnabar,
      ),
    ),
  mole: (_face: Face, x: number): Drawing => disc(x + 10, 61.5, 1.1, ink),
  mark: (_face: Face, x: number): Drawing => placed(`translate(${short(x)} 31)`, fill('M0 -4.5Q3.2 -.5 0 3.5Q-3.2 -.5 0 -4.5Z', cinnabar)),
};
