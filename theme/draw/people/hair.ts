/*
 * Turns a set of three colours into hair drawn in two layers, one to lie behind the head and one
 * on it. The styles are functions that join ready-made pieces such as the parted frame, the fall
 * behind the shoulders, bead strings and flowers with shapes of their own, and the order of
 * joining is the order of painting. Where the parted frame is used it comes first in the front
 * layer, so pins, bands and jewels lie on top of it. Coordinates are fixed and centred on x 48,
 * the same middle the face is drawn around, so they don't adapt to the build or turn of a head.
 */
import { disc, drawn, fill, inked, mirrored, type Drawing } from '../paint.ts';
import { cinnabar, ink, shell, tone } from '../palette.ts';
import { stroke } from '../pen.ts';
import { combed, type HatColours, type Headgear } from './hats.ts';

/** Hair parted in the middle that frames a woman's face. */
const framed = (hair: string): Drawing =>
  inked('M24.5 56Q19 20 36 12Q48 7.5 60 12Q77 20 71.5 56Q70 40 62 31Q54 25 48 19Q42 25 34 31Q26 40 24.5 56Z', hair, 1) +
  fill(stroke('35 15 0.3, 29 24 1.4, 27 36 0.3', 2) + stroke('61 15 0.3, 67 24 1.4, 69 36 0.3', 2), tone(hair, 0.3));

/** Hair that falls behind the shoulders. */
const falling = (hair: string): Drawing =>
  inked('M26 26Q12 60 18 100Q32 108 48 106Q64 108 78 100Q84 60 70 26Z', hair, 1) +
  drawn('M21 64Q20 84 26 100M75 64Q76 84 70 100', tone(hair, 0.3), 1);

/** A hanging string of beads. */
const beads = (x: number, y: number, length: number, colour: string): Drawing =>
  drawn(`M${x} ${y}v${length}`, ink, 2.8) + drawn(`M${x} ${y}v${length}`, colour, 1.9, { 'stroke-dasharray': '.1 3' });

/**
 * Gives coordinates for the left earring alone and leaves its partner to mirrored. The string
 * starts at y 57, just under the lobe, which ends near 55, and stays at x 24.5 even when a turned
 * head moves the ear by a unit. Each dash and gap in beads takes 3.1 units, so a length of 8 shows
 * three beads, starting at 57, 60.1 and 63.2. Styles pass main or trim, and the dark, wider line
 * beneath gives the beads their rim.
 */
const earrings = (colour: string): Drawing => mirrored(beads(24.5, 57, 8, colour));

/** Hair worn without a hat. */
export const hairstyles = {
  /** Two buns with pins and beads. */
  buns: ({ main, trim, hair }: HatColours): Headgear => ({
    back:
      falling(hair) +
      mirrored(inked('M30 16Q16 17 14 6Q13 -7 25 -8Q37 -7 38 8Z', hair, 1) + drawn('M19 -2Q25 -5 31 1M17 5Q24 0 33 7', tone(hair, 0.3), 1)),
    front:
      framed(hair) +
      mirrored(drawn('M24 2L10 -4', ink, 3.2) + drawn('M24 2L10 -4', trim, 1.5) + disc(10, -4, 2.8, main, 0.9) + beads(10, 0, 9, trim)) +
      inked('M48 7L52 12L48 18L44 12Z', main, 1) +
      earrings(trim),
  }),

  /** Hair piled high, a flower at its side. */
  high: ({ main, trim, hair }: HatColours): Headgear => ({
    back: falling(hair),
    front:
      framed(hair) +
      inked('M34 14Q24 0 36 -10Q44 -20 56 -14Q70 -8 62 4Q66 10 60 14Q48 8 34 14Z', hair, 1) +
      drawn('M36 4Q44 -8 58 -6M40 10Q48 2 60 4', tone(hair, 0.3), 1.1) +
      flower(64, 6, 6, main, trim) +
      beads(69, 12, 16, trim) +
      drawn('M36 0L24 -6', ink, 3) +
      drawn('M36 0L24 -6', trim, 1.4) +
      earrings(main),
  }),

  /** Two standing loops, as the fairies wear them. */
  loops: ({ main, trim, hair }: HatColours): Headgear => ({
    back: falling(hair) + mirrored(inked(stroke('42 10 7, 30 0 7, 28 -15 7, 38 -21 6, 45 -10 6, 45 6 5'), hair, 1)),
    front:
      framed(hair) +
      inked('M36 13Q48 5 60 13L58 6Q48 0 38 6Z', trim, 1) +
      flower(48, 5, 5, main, trim) +
      mirrored(beads(31, 16, 12, trim)) +
      earrings(trim),
  }),

  /** A fighter's tail of hair, tied high. */
  tail: ({ main, trim, hair }: HatColours): Headgear => ({
    back: inked(stroke('50 4 9, 64 -12 13, 82 -4 15, 87 22 14, 82 50 11, 90 74 0.6'), hair, 1) + drawn('M62 -8Q80 -2 80 30', tone(hair, 0.3), 1.2),
    front:
      framed(hair) +
      inked('M24.5 30Q36 18.5 48 18.5Q60 18.5 71.5 30L70.5 25Q60 13.5 48 13.5Q36 13.5 25.5 25Z', main, 1) +
      inked('M48 12.5L51.5 17L48 22L44.5 17Z', trim, 0.9) +
      inked('M46 7L55 -1L59 4L52 11Z', main, 1) +
      earrings(trim),
  }),

  /** The crown of a lady of the palace. */
  phoenix: ({ main, trim, hair }: HatColours): Headgear => ({
    back: falling(hair) + inked('M34 14Q28 -8 48 -12Q68 -8 62 14Z', hair, 1),
    front:
      framed(hair) +
      mirrored(inked('M45 12Q28 14 20 2Q28 5 32 3Q26 -3 26 -10Q34 -2 42 -1Z', trim, 1.1) + beads(20, 5, 18, trim) + beads(26, 9, 13, main)) +
      inked('M42 13Q40 0 48 -14Q56 0 54 13Q48 9 42 13Z', trim, 1.1) +
      disc(48, 3, 3, main, 0.9) +
      earrings(main),
  }),

  /** A plain knot with a cloth. */
  plain: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      framed(hair) +
      inked('M37 12Q34 -4 48 -6Q62 -4 59 12Q48 7 37 12Z', hair, 1) +
      inked('M25 26Q34 14 48 13Q62 14 71 26L70 18Q60 6 48 6Q36 6 26 18Z', main, 1.1) +
      drawn('M30 20Q40 11 48 10.5', tone(main, 0.35), 1) +
      disc(48, 9.5, 2.4, trim, 0.9),
  }),

  /** A great peony on a broad bun. */
  peony: ({ main, trim, hair }: HatColours): Headgear => ({
    back: falling(hair),
    front:
      framed(hair) +
      inked('M28 14Q24 -6 48 -9Q72 -6 68 14Q48 4 28 14Z', hair, 1) +
      drawn('M34 6Q40 -3 48 -4M62 6Q58 -2 52 -4', tone(hair, 0.3), 1.1) +
      flower(48, -4, 13, main, trim) +
      flower(48, -4, 8, tone(main, 0.35), trim) +
      mirrored(drawn('M30 8L16 4', ink, 3) + drawn('M30 8L16 4', trim, 1.4) + beads(16, 6, 12, trim)) +
      earrings(trim),
  }),

  /** Two plaits that fall over the shoulders. */
  braids: ({ main, trim, hair }: HatColours): Headgear => ({
    front:
      framed(hair) +
      mirrored(
        inked(stroke('26 42 8, 20 56 9, 19 72 9, 22 90 8, 21 104 7'), hair, 1) +
          drawn('M16 58L24 63M15 68L24 73M16 78L26 82M18 88L26 92', tone(hair, 0.35), 1.1) +
          inked('M16 94L27 93L27 98L17 99Z', main, 1),
      ) +
      inked('M26 24Q36 14.5 48 14Q60 14.5 70 24L69 19Q60 9.5 48 9Q36 9.5 27 19Z', main, 1) +
      disc(48, 11.5, 2.6, trim, 0.9),
  }),

  /** Hair spread into two wings, thin as a cicada's. */
  wings: ({ main, trim, hair }: HatColours): Headgear => ({
    back:
      falling(hair) +
      mirrored(inked('M36 12Q14 16 4 -4Q2 -16 16 -12Q34 -6 42 8Z', hair, 1) + drawn('M10 -8Q24 -2 36 8M10 0Q22 6 32 10', tone(hair, 0.3), 1)),
    front:
      framed(hair) +
      inked('M36 13Q48 4 60 13L57 3L48 -6L39 3Z', trim, 1) +
      disc(48, 4, 3, main, 0.9) +
      mirrored(beads(12, -2, 14, main)) +
      earrings(main),
  }),

  /** A hood lined with fur, for the road to the north. */
  hood: ({ main, trim, hair }: HatColours): Headgear => ({
    back: inked('M48 -4Q14 -4 12 36Q10 70 4 96L92 96Q86 70 84 36Q82 -4 48 -4Z', main, 1.2),
    front:
      framed(hair) +
      inked(
        'M48 0Q20 0 17 34Q15 60 14 84L20 80L23 86L26 78Q24 56 25 38Q28 13 48 12Q68 13 71 38Q72 56 70 78L73 86L76 80L82 84Q81 60 79 34Q76 0 48 0Z',
        trim,
        1.1,
      ) +
      drawn('M22 30l4 2M20 44l4 1M19 58l4 0M74 30l-4 2M76 44l-4 1M77 58l-4 0M36 6l2 4M60 6l-2 4', tone(trim, -0.3), 1.1) +
      disc(48, 17, 2.4, main, 0.9),
  }),

  /** A wild mane held by a band. */
  wild: ({ main, hair }: HatColours): Headgear => ({
    back: inked('M26 30L10 38L17 46L7 58L18 62L12 78L28 76L68 76L84 78L78 62L89 58L79 46L86 38L70 30Z', hair, 1),
    front:
      inked(
        'M24 49L17 41L21 35L13 27L22 23L18 11L30 13L32 0L42 8L51 -4L57 8L70 2L70 14L82 13L75 24L84 31L75 36L79 46L72 49Q70 33 61 28.5Q48 24 35 28.5Q26 33 24 49Z',
        hair,
        1,
      ) +
      fill(stroke('24 30 2, 36 21 4.6, 48 19 5, 60 21 4.6, 72 30 2'), ink) +
      fill(stroke('24.5 30 1, 36 21 2.8, 48 19 3.2, 60 21 2.8, 71.5 30 1'), main),
  }),

  /** Long loose hair, parted. */
  loose: ({ main, hair }: HatColours): Headgear => ({
    back: falling(hair) + inked('M40 11Q38 -3 48 -4Q58 -3 56 11Z', hair, 1),
    front: framed(hair) + inked('M39 11Q48 6 57 11L56 5Q48 1 40 5Z', main, 1) + mirrored(fill(stroke('27 40 3, 23 58 5, 26 76 4, 22 92 0.4'), hair)),
  }),

  /** A shaven crown or an old man's bald head: a rim of hair. */
  bald: ({ hair }: HatColours): Headgear => ({
    front:
      mirrored(inked('M26 48Q21 38 25 28Q28 30 28.5 36Q29 42 26 48Z', hair, 1)) + fill(stroke('36 19 0.4, 42 15.5 2.2, 49 15 0.4', 2), shell, 0.6),
  }),

  /** Hair combed to a bare knot, a cloth round the brow. */
  band: ({ main, hair }: HatColours): Headgear => ({
    back: inked(stroke('70 26 4, 82 30 6, 92 42 0.6'), main, 1),
    front:
      combed(hair) +
      inked('M40 10Q36 -4 48 -6Q60 -4 56 10Z', hair, 1) +
      drawn('M40 5Q48 2 56 5', cinnabar, 2.6) +
      inked('M24 33Q34 24 48 23.5Q62 24 72 33L71.5 27Q60 17.5 48 17.5Q36 17.5 24.5 27Z', main, 1.1),
  }),
} satisfies Record<string, (colours: HatColours) => Headgear>;

/**
 * Draws five petals round x, y, which is the heart of the flower and not a corner of it; size is
 * the length of a petal, so the whole reaches that far from the heart. Calls can be stacked on one
 * centre: peony draws size 13 and then size 8 in a paler colour. The petals of both point the same
 * way, so the smaller set lies within the larger and covers its heart, leaving only the second
 * heart in view.
 */
function flower(x: number, y: number, size: number, petals: string, heart: string): Drawing {
  // Every petal is the same upright shape, turned about the heart in steps of 360 / 5 = 72
  // degrees. The path goes up to the tip and back, and its two control points mirror each other:
  // for size 6 at 64, 6 the tip is 64, 0 and the controls are 59.8, 2.4 and 68.2, 2.4. The
  // rotation must name x and y as its centre, or the petals would swing round the origin of the
  // picture. A change in the number of petals needs a new list of angles.
  const leaves = [0, 72, 144, 216, 288].map(
    (turn) =>
      `<g transform="rotate(${turn} ${x} ${y})">${inked(`M${x} ${y}q${-size * 0.7} ${-size * 0.6} 0 ${-size}q${size * 0.7} ${size * 0.4} 0 ${size}Z`, petals, 0.8)}</g>`,
  );
  // The heart goes on last to hide the point where all petals meet. It scales with the flower:
  // size 6 gives 1.68, and size 13 gives 3.64.
  return leaves.join('') + disc(x, y, size * 0.28, heart, 0.7);
}
