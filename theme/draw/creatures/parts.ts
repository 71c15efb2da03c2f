/*
 * Supplies body parts and effects for the beasts, each returned as a ready string of drawing. The
 * ones that take a size draw round 0 0 and are scaled into place, while the horned head stays at 0
 * 0 for the caller to position.
 */
import { disc, drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { ink, ochre, orpiment, shell, tone } from '../palette.ts';
import { stroke } from '../pen.ts';

/** What several beasts of legend have. */

export const eye = (x: number, y: number, colour = orpiment): Drawing =>
  disc(x, y, 2.6, colour, 0.9) + disc(x + 0.6, y, 1.1, ink) + drawn(`M${x - 4} ${y - 3.4}L${x + 3} ${y - 2.2}`, ink, 1.8);
/**
 * Scaling would thicken the outline too, so its width is divided by size: at 0.8 it is 1.25, which
 * scales back to 1. The size must therefore not be 0.
 */
export const puff = (x: number, y: number, size: number, colour = '#f3ead2'): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-22 4Q-28 0 -21 -3Q-19 -11 -10 -8Q-5 -14 2 -9Q10 -13 13 -5Q22 -7 23 0Q26 4 19 5Z', colour, 1 / size) +
      drawn('M-12 0Q-13 -5 -8 -5Q-4 -4 -6 -1M4 1Q3 -5 8 -5Q12 -4 10 0', ochre, 1),
  );
export const flames = (colour: string, glow: string): Drawing =>
  inked('M-4 0Q-14 -8 -8 -18Q-6 -12 -2 -14Q-6 -26 6 -32Q4 -22 10 -20Q18 -12 8 0Z', colour, 1.1) + fill('M0 0Q-5 -8 1 -14Q4 -8 7 -10Q9 -4 4 0Z', glow);

/**
 * Horn and ear go first so that the skull covers their roots; the tuft under the jaw goes last and
 * hangs in front.
 */
export const muzzled = (coat: string, horn: string, mane: string): Drawing =>
  inked(stroke('-2 -12 4, -8 -22 4, -18 -28 2, -24 -26 .5'), horn, 1) +
  inked('M-8 -10L-18 -14L-12 -6Z', coat, 1.1) +
  inked('M-12 -2Q-13 -16 0 -17Q9 -17 12 -10L24 -9Q30 -5 26 1L21 2L8 3L20 6Q18 11 8 10Q-9 12 -12 -2Z', coat) +
  fill('M10 3L21 2L19 6Z', '#7a1c12') +
  fill('M13 2.5l1.5 4l1.5 -4ZM18 2.3l1 3l1.5 -3Z', shell) +
  disc(25, -5, 1.5, ink) +
  drawn('M22 -8Q32 -16 36 -10M20 7Q26 12 33 9', mane, 1.5) +
  eye(6, -8) +
  inked('M-2 9Q2 18 8 19Q8 14 12 11Z', mane, 0.9);

/**
 * The far wing turns 14 degrees about its root and takes another shade. Callers add it before the
 * body and the near one after.
 */
export const wing = (colour: string, size = 1, far = false): Drawing =>
  placed(
    `translate(-4 -46) scale(${size})${far ? ' rotate(14)' : ''}`,
    inked('M2 4Q-8 -22 -36 -40Q-33 -30 -38 -27Q-31 -22 -37 -16Q-28 -14 -32 -6Q-22 -6 -22 1Q-10 2 2 4Z', far ? tone(colour, -0.25) : colour, 1.2) +
      drawn('M-4 0Q-16 -18 -32 -30M-7 1Q-18 -9 -31 -18M-9 2Q-18 -3 -26 -5', tone(colour, -0.4), 1.1),
  );

export const bolt = (x: number, y: number, size: number): Drawing =>
  placed(`translate(${x} ${y}) scale(${size})`, inked('M4 -14L-7 3H0L-4 16L9 -4H2Z', orpiment, 1 / size));
