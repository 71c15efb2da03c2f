/*
 * Draws a four-legged beast from the side, facing right, with exchangeable head, tail, markings,
 * wings and hooves. The entry function lays down the common body and looks up the head by name in
 * a table, whose functions receive the whole set of looks and draw round their own 0 0. The
 * exported helpers return coat patterns and a fan of tails in the body's coordinates, fit to be
 * passed in as marks or tail.
 */
import { disc, drawn, fill, inked, joined, placed, type Drawing } from '../paint.ts';
import { cinnabar, goldLight, ink, orpiment, shell, soot, tone } from '../palette.ts';
import { eye, muzzled, wing } from './parts.ts';
import { short, stroke } from '../pen.ts';

interface Four {
  coat: string;
  mane?: string;
  /**
   * The accepted names are the keys of the table itself, so a new head becomes selectable as soon
   * as it is added there.
   */
  head: keyof typeof heads;
  tail?: Drawing;
  /** Drawn on the body. */
  marks?: Drawing;
  wings?: string;
  horn?: string;
  /** Drawn behind everything. */
  aura?: Drawing;
  hooves?: boolean;
}

const cat = (coat: string, muzzle = shell): Drawing =>
  inked('M-9 -12L-9 -22L0 -16M4 -17L10 -24L13 -13', coat, 1.3) +
  inked('M-12 -3Q-13 -17 0 -18Q12 -18 15 -8L22 -4Q25 2 20 6L9 9Q-9 12 -12 -3Z', coat) +
  fill('M13 -4L22 -3Q24 2 19 5L10 7Q8 1 13 -4Z', muzzle) +
  fill('M19 -5Q25 -4 23 0L18 -1Z', ink) +
  drawn('M10 5Q16 6 21 3', ink, 1.4) +
  inked('M13 5l1.5 5l1.5 -5.5Z', shell, 0.7) +
  eye(7, -8);

const dog = (coat: string): Drawing =>
  inked('M-10 -10L-14 -22L-2 -15Z', tone(coat, -0.2), 1.1) +
  inked('M-11 -2Q-12 -14 0 -15Q8 -15 11 -9L23 -5Q26 0 22 3L7 4L18 7Q14 10 6 9Q-8 10 -11 -2Z', coat) +
  fill('M7 4L21 3L17 7Z', '#7a1c12') +
  fill('M12 3.6l1.5 3.6l1.5 -3.6ZM17 3.3l1 3l1.5 -3.2Z', shell) +
  disc(23, -2, 1.8, ink) +
  eye(6, -7, cinnabar);

const heads = {
  cat: ({ coat }: Four) => cat(coat),
  lion: ({ coat, mane = cinnabar }: Four) =>
    inked('M-16 8L-24 4L-18 -4L-24 -14L-13 -15L-12 -26L-2 -21L6 -28L11 -20L19 -20L14 -10L12 6L6 16L-2 12L-10 18Z', mane, 1.3) +
    [
      [-14, -8],
      [-8, -16],
      [2, -20],
      [-12, 4],
    ]
      .map(([x, y]) => drawn(`M${x} ${y}q-5 0 -4 4q3 3 5 0`, tone(mane, -0.4), 1.2))
      .join('') +
    cat(coat, tone(coat, 0.3)),
  kirin: ({ coat, mane = cinnabar, horn = orpiment }: Four) =>
    inked('M-14 14L-24 8L-17 2L-24 -8L-12 -10L-12 -20L2 -14L-4 12Z', mane, 1.2) + muzzled(coat, horn, mane),
  dog: ({ coat }: Four) => dog(coat),
  // The side heads go first, each in its own shade, and the plain coat last, so the middle head
  // overlaps both.
  dogs: ({ coat }: Four) =>
    placed('translate(-10 -17) rotate(-24)', dog(tone(coat, -0.25))) + placed('translate(2 17) rotate(24)', dog(tone(coat, -0.12))) + dog(coat),
  fox: ({ coat }: Four) =>
    inked('M-9 -8L-12 -25L0 -14M3 -15L12 -25L12 -9', coat, 1.2) +
    inked('M-11 -4Q-10 -16 1 -16Q11 -16 14 -7L25 3Q16 8 7 8Q-9 9 -11 -4Z', coat) +
    fill('M8 0L25 3Q16 8 7 8Q-4 8 -8 4Q2 6 8 0Z', shell) +
    disc(24, 2.6, 1.7, ink) +
    eye(7, -6, cinnabar),
  rhino: ({ coat }: Four) =>
    inked('M-8 -9L-13 -19L-2 -14Z', coat, 1.1) +
    inked('M-14 -4Q-12 -16 2 -15Q14 -14 22 -6Q28 2 23 8Q10 13 -4 10Q-14 8 -14 -4Z', coat) +
    inked('M17 -8Q20 -20 28 -26Q29 -12 24 -3Z', shell, 1.2) +
    inked('M8 -13Q9 -20 13 -23Q15 -17 14 -11Z', shell, 1) +
    drawn('M13 6Q19 7 24 5', ink, 1.4) +
    eye(6, -5),
  glutton: ({ coat, mane = soot }: Four) =>
    inked(stroke('-6 -14 7, -16 -22 6, -16 -34 4, -8 -40 .5') + stroke('8 -16 7, 18 -22 6, 22 -33 4, 17 -41 .5'), shell, 1.1) +
    inked('M-16 -2Q-17 -20 2 -21Q21 -20 23 -4L20 15Q4 22 -12 15Z', coat) +
    inked('M-10 0H20L17 13Q4 18 -8 13Z', '#7a1c12', 1.2) +
    fill('M-9 0l3 6l3 -6l3 6l3 -6l3 6l3 -6l3 6l3 -6ZM-6 14l3 -5l3 6l3 -6l3 6l3 -6l3 5Z', shell) +
    eye(-3, -8) +
    eye(13, -8) +
    inked('M-17 8L-25 4L-18 -4L-25 -12L-13 -14L-12 4Z', mane, 1.1),
};

export function four(looks: Four): Drawing {
  // The fallback of mane to the coat serves only the default tail. The heads get looks unchanged
  // and use their own: a lion without a mane colour has a coat-coloured tail and a cinnabar mane.
  const { coat, mane = coat, marks = '', wings, aura = '', hooves } = looks;
  const dark = tone(coat, -0.32);
  // x has to match the last touch of a leg, hence the calls with -15, 29, -24 and 19 below. A hoof
  // is a solid wedge from x - 4 to x + 5; without hooves two short toe lines stand at x and x + 4.
  const foot = (x: number): Drawing =>
    hooves ? fill(`M${x - 4} 0L${x - 3} -5H${x + 4}L${x + 5} 0Z`, ink) : drawn(`M${x} 0v-2.5M${x + 4} 0v-2.5`, ink, 1);
  // Only an absent tail gets the default; an empty string is kept and gives a beast without one.
  const tail = looks.tail ?? inked(stroke('-30 -40 4, -42 -46 6, -46 -60 9, -38 -70 8, -34 -60 1'), mane, 1.2);
  // The far legs and their feet precede the near legs and trunk, which overlap them. The marks go
  // over the belly shading but under the near wing and the head.
  return (
    aura +
    tail +
    (wings ? wing(wings, 1, true) : '') +
    joined([
      [stroke('-18 -32 15, -22 -14 8, -15 -3 7.5'), dark],
      [stroke('22 -32 14, 24 -14 8, 29 -3 7.5'), dark],
    ]) +
    foot(-15) +
    foot(29) +
    joined([
      [stroke('-26 -31 18, -31 -14 9, -24 -3 8'), coat],
      [stroke('14 -32 16, 14 -14 8.5, 19 -3 8'), coat],
      [stroke('-36 -40 9, -30 -38 22, -10 -36 25, 10 -38 27, 22 -44 25, 32 -54 18'), coat],
    ]) +
    foot(-24) +
    foot(19) +
    fill('M-32 -28Q-8 -18 20 -27Q-6 -12 -32 -28Z', soot, 0.22) +
    marks +
    (wings ? wing(wings) : '') +
    placed('translate(36 -58)', heads[looks.head](looks))
  );
}

export const stripes = (colour: string): Drawing =>
  fill(
    [
      '-28 -50 .5, -27 -42 3, -24 -36 .5',
      '-17 -49 .5, -16 -40 3.4, -13 -33 .5',
      '-5 -48 .5, -4 -40 3.4, -2 -32 .5',
      '7 -51 .5, 8 -43 3.4, 9 -35 .5',
      '19 -56 .5, 19 -48 3, 20 -41 .5',
    ]
      .map((line) => stroke(line, 2))
      .join(''),
    colour,
  );
/**
 * Two staggered rows of five arcs, the second 9 lower and 5 to the right. Math.abs(i - 2) drops
 * the outer columns by up to 2: x -26 in the second row starts at -21 -35.
 */
export const scales = (colour: string): Drawing =>
  [-26, -16, -6, 4, 14]
    .flatMap((x, i) => [0, 9].map((dy) => drawn(`M${x + (dy ? 5 : 0)} ${-46 + dy + Math.abs(i - 2)}q4 5 8 0`, colour, 1.1)))
    .join('');
export const plates = (colour: string): Drawing =>
  inked('M-40 -44Q-34 -58 -20 -54L-20 -28Q-34 -26 -40 -44Z', colour, 1.1) +
  inked('M-18 -55Q-4 -58 6 -54L6 -27Q-6 -24 -18 -28Z', tone(colour, 0.1), 1.1) +
  inked('M8 -55Q22 -62 28 -52L24 -28L8 -27Z', colour, 1.1) +
  [
    [-29, -42],
    [-6, -42],
    [17, -43],
  ]
    .map(([x, y]) => disc(x, y, 2.2, goldLight, 0.8))
    .join('');
/**
 * Spreads the tails evenly from -64 to 40 degrees, all rooted at -30 -38. With a count of nine the
 * step is 104 / 8 = 13. The count must be at least two, since the division is by the number of
 * gaps.
 */
export const tails = (colour: string, tip: string, count: number): Drawing =>
  Array.from({ length: count }, (_, i) =>
    placed(
      `translate(-30 -38) rotate(${short(-64 + (i * 104) / (count - 1))})`,
      inked(stroke('0 0 5, -11 -4 10, -24 -2 11, -33 -7 2'), colour, 1.1) + fill(stroke('-25 -2 9, -30 -5 5, -33 -7 1', 2), tip),
    ),
  ).join('');
