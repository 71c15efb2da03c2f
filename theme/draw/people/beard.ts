import { clipTo, drawn, fill, inked, mirrored, type Drawing } from '../paint.ts';
import { gold, tone } from '../palette.ts';
import { polygon, short, stroke, type Point, type Touch } from '../pen.ts';
import { builds, noseShapes, skull, type Face } from './face.ts';

export type Beard = keyof typeof beards;

/** The beard, drawn over the face and under the collar. */
export const drawBeard = (beard: Beard, face: Face): Drawing => beards[beard](face);

/** Where a beard grows: under the nose, beside the mouth, at the chin and along the jaw. */
function ground({ build, nose, turn, hair }: Face) {
  const [, cheek, jaw, , bottom] = builds[build];
  const lip = 46 + noseShapes[nose][1] + 1.6;
  return { x: 48 + turn * 2.4, lip, mouth: (lip - 1.6 + bottom) / 2 - 1.2, cheek, jaw, bottom, hair, strand: tone(hair, hair > '#8' ? -0.3 : 0.28) };
}

const moustache = (face: Face, touches: Touch[]): Drawing => {
  const { x, lip, hair } = ground(face);
  const half = (side: number): string => stroke(touches.map(([away, down, width]) => [x + side * away, lip + down, width]));
  return fill(half(-1) + half(1), hair);
};

/** Hairs drawn into a beard, each from, over and to a point. */
const strands = (colour: string, paths: Point[][]): Drawing =>
  fill(
    paths
      .map(([a, b, c]) =>
        stroke(
          [[...a, 0.3], [...b, 1.3], [...c, 0.3]],
          2,
        ),
      )
      .join(''),
    colour,
  );

/** The mouth shows between moustache and beard. */
const parting = (face: Face): Drawing => {
  const { x, mouth } = ground(face);
  return fill(
    `M${short(x - 5.5)} ${short(mouth)}Q${short(x)} ${short(mouth - 2.4)} ${short(x + 5.5)} ${short(mouth)}Q${short(x)} ${short(mouth + 4.6)} ${short(x - 5.5)} ${short(mouth)}Z`,
    '#8c3a26',
  );
};

const chinTuft = (face: Face, length: number, width: number): Drawing => {
  const { x, mouth, bottom, hair } = ground(face);
  return (
    fill(
      stroke(
        [[x, mouth + 4.4, 3.4], [x, mouth + 6.4, 1]],
        2,
      ),
      hair,
    ) +
    inked(
      stroke([
        [x, bottom - 7, 1.5], [x, bottom - 3.5, width], [x + 0.6, bottom + length * 0.35, width * 0.9],
        [x - 0.8, bottom + length * 0.75, width * 0.5], [x + 0.6, bottom + length, 0.4],
      ]),
      hair,
      0.8,
    )
  );
};

const beards = {
  none: (): Drawing => '',

  stubble: (face: Face): Drawing => {
    const { x, lip, cheek, hair } = ground(face);
    const shade = `M${48 - cheek - 2} 50Q${x - 14} 62 ${x - 6} ${lip}Q${x} ${lip - 2} ${x + 6} ${lip}Q${x + 14} 62 ${48 + cheek + 2} 50L80 90L16 90Z`;
    return clipTo([skull(face)], fill(shade, hair, 0.26));
  },

  thin: (face: Face): Drawing =>
    moustache(face, [[0.8, 0.4, 0.8], [5, 0.4, 2.4], [10, 3.2, 1.8], [13, 9, 0.4]]),

  curled: (face: Face): Drawing =>
    moustache(face, [[0.8, 0.6, 1], [5, 1, 3.4], [10.5, 1.4, 2.6], [15, -1.6, 1.4], [16.5, -5, 0.3]]),

  heavy: (face: Face): Drawing =>
    moustache(face, [[0.4, 0.6, 2], [5, 1, 4.8], [10.5, 4, 4], [14, 11, 0.6]]),

  goatee: (face: Face): Drawing => chinTuft(face, 15, 6.4) + beards.thin(face),

  tuft: (face: Face): Drawing =>
    chinTuft(face, 6, 5.4) +
    moustache(face, [[0.8, 0.4, 0.8], [5, 0.2, 2.2], [9.5, 1.6, 0.4]]),

  /** Moustache, chin and temples, each a thin long lock. */
  five: (face: Face): Drawing => {
    const { cheek, hair } = ground(face);
    const temple = fill(
      stroke([[48 - cheek + 1.5, 52, 1.4], [48 - cheek + 0.5, 64, 4], [48 - cheek + 3, 78, 3], [48 - cheek + 1, 92, 0.4]]),
      hair,
    );
    return (
      mirrored(temple) +
      chinTuft(face, 25, 6) +
      moustache(face, [[0.8, 0.4, 1], [6, 0.8, 3], [11.5, 6, 2.6], [13.5, 16, 1.8], [12.5, 26, 0.4]])
    );
  },

  full: (face: Face): Drawing => {
    const { x, lip, cheek, jaw, bottom, hair, strand } = ground(face);
    const left = 48 - cheek - 0.5;
    const right = 48 + cheek + 0.5;
    const shape = `M${left} 47Q${left + 2} 57 ${x - 10} ${lip + 0.5}Q${x - 4} ${lip - 2} ${x} ${lip}Q${x + 4} ${lip - 2} ${x + 10} ${lip + 0.5}Q${right - 2} 57 ${right} 47Q${right + 1.5} 62 ${48 + jaw} ${bottom}Q${48 + 8} ${bottom + 10} 48 ${bottom + 10.5}Q${48 - 8} ${bottom + 10} ${48 - jaw} ${bottom}Q${left - 1.5} 62 ${left} 47Z`;
    return (
      inked(shape, hair, 1.1) +
      strands(
        strand,
        [-13, -7, -2, 3, 8, 13].map((at) => [
          [x + at * 0.7, bottom - 5 + Math.abs(at) * -0.4], [x + at, bottom], [x + at * 0.75, bottom + 7 - Math.abs(at) * 0.25],
        ]),
      ) +
      parting(face)
    );
  },

  /** Stiff hair that stands off the jaw on all sides. */
  bristle: (face: Face): Drawing => {
    const { x, lip, cheek, bottom, hair } = ground(face);
    const rim: Point[] = [];
    const teeth = 15;
    for (let i = 0; i <= teeth * 2; i++) {
      const angle = Math.PI * (1.06 - (1.12 * i) / (teeth * 2));
      const reach = i % 2 ? 10.5 : 3.5;
      rim.push([48 + Math.cos(angle) * (cheek + reach * 0.75), 50 + Math.sin(angle) * (bottom - 49 + reach)]);
    }
    const inner: Point[] = [[x + 11, lip + 1], [x + 5, lip - 1.6], [x, lip + 0.4], [x - 5, lip - 1.6], [x - 11, lip + 1]];
    return inked(polygon([...rim, ...inner]), hair, 1) + parting(face);
  },

  /** The famous beard: down to the chest, parted into flowing locks. */
  long: (face: Face): Drawing => {
    const { x, lip, cheek, bottom, hair, strand } = ground(face);
    const left = 48 - cheek;
    const right = 48 + cheek;
    const shape = `M${left} 50Q${left + 3} 60 ${x - 9} ${lip}Q${x - 4} ${lip - 1.8} ${x} ${lip}Q${x + 4} ${lip - 1.8} ${x + 9} ${lip}Q${right - 3} 60 ${right} 50C${right + 2} 68 ${right - 2} 78 ${right - 5} 90C${right - 6} 104 ${x + 8} 112 ${x + 4} ${bottom + 52}Q${x + 2} 112 ${x} 112Q${x - 3} 112 ${x - 5} ${bottom + 48}C${x - 9} 110 ${left + 7} 102 ${left + 5} 90C${left + 2} 78 ${left - 2} 68 ${left} 50Z`;
    return (
      inked(shape, hair, 1.1) +
      strands(
        strand,
        [-14, -9, -4, 1, 6, 11, 15].map((at) => [[x + at * 0.8, bottom - 2], [x + at, bottom + 12], [x + at * 0.45, bottom + 34 - Math.abs(at)]]),
      ) +
      parting(face)
    );
  },

  /** An old man's beard, thin and tapering. */
  sage: (face: Face): Drawing => {
    const { x, lip, jaw, bottom, hair, strand } = ground(face);
    const shape = `M${48 - jaw + 1} ${bottom - 9}Q${x - 6} ${bottom - 4} ${x} ${bottom - 5.5}Q${x + 6} ${bottom - 4} ${48 + jaw - 1} ${bottom - 9}C${48 + jaw} ${bottom + 8} ${x + 9} ${bottom + 16} ${x + 5} ${bottom + 28}Q${x + 2} ${bottom + 38} ${x - 4} ${bottom + 44}Q${x - 3} ${bottom + 34} ${x - 6} ${bottom + 24}C${x - 12} ${bottom + 14} ${48 - jaw} ${bottom + 6} ${48 - jaw + 1} ${bottom - 9}Z`;
    return (
      inked(shape, hair, 1) +
      strands(
        strand,
        [-8, -3, 2, 7].map((at) => [[x + at, bottom - 2], [x + at * 0.9, bottom + 9], [x + at * 0.4 - 1, bottom + 26 - Math.abs(at)]]),
      ) +
      moustache(face, [[0.6, 0.4, 1.4], [6, 0.8, 3.8], [11, 6, 3.4], [13, 17, 2], [11.5, 27, 0.4]]) +
      fill(
        stroke(
          [[x, lip + 8, 2], [x, lip + 10, 0.6]],
          2,
        ),
        hair,
      )
    );
  },

  /** Plaits with rings, as the tribes wear them. */
  plaits: (face: Face): Drawing => {
    const { bottom, hair, strand } = ground(face);
    const plait =
      inked(
        stroke([[42.5, bottom - 4, 7], [42, bottom + 6, 6], [42.5, bottom + 15, 4.6], [42, bottom + 22, 0.6]]),
        hair,
        1,
      ) +
      drawn(`M39.5 ${bottom + 3}l5 2M39.5 ${bottom + 8}l5 2`, strand, 1) +
      inked(`M39.4 ${bottom + 13}h6v3.2h-6Z`, gold, 0.9);
    return beards.full(face) + mirrored(plait);
  },
} satisfies Record<string, (face: Face) => Drawing>;
