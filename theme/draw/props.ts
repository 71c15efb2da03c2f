/*
 * Draws trees, tents, goods and other things that stand about a scene. Nearly all are drawn round
 * their own origin, the point where they meet the ground, with negative y going up; `standing`
 * then moves that origin to the screen position of the spot and scales the drawing. Where a size
 * is given, the main outline is inked at a width divided by it, so it comes out equally thick: at
 * size 2, 0.5 is scaled back to 1. Nothing here sorts by depth, so callers must add far things
 * before near ones.
 */
import { character } from './lettering.ts';
import { at, type Spot } from './iso.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from './paint.ts';
import { cinnabar, ink, malachite, malachiteDark, ochre, orpiment, shell, soot, tone, wood, woodDark, woodLight } from './palette.ts';
import { short } from './pen.ts';

/** Things that stand about buildings, at their spot on the slanted ground. */
export const standing = (spot: Spot, drawing: Drawing, scale = 1): Drawing =>
  placed(`translate(${at(spot).map(short).join(' ')})${scale === 1 ? '' : ` scale(${scale})`}`, drawing);

/** A flag on its pole, with a character when it has something to say. */
export const flag = (spot: Spot, height: number, colour: string, word = '', size = 1): Drawing =>
  standing(
    spot,
    drawn(`M0 0V${-height}`, ink, 2.6) +
      drawn(`M0 0V${-height}`, wood, 1.3) +
      disc(0, -height - 1, 1.8, '#e3b14c', 0.8) +
      placed(
        `translate(0 ${-height + 1}) scale(${size})`,
        inked('M.8 0Q8 3 16.5 1L14 7L17 13.5Q8 15 .8 13Z', colour, 1 / size) + (word && character(word, 2, 0.8, 12, shell)),
      ),
  );

/** A tall banner that hangs from a cross-bar. */
export const banner = (spot: Spot, height: number, colour: string, word = ''): Drawing =>
  standing(
    spot,
    drawn(`M0 0V${-height}M0 ${3 - height}H14`, ink, 2.6) +
      drawn(`M0 0V${-height}M0 ${3 - height}H14`, wood, 1.3) +
      inked(`M2 ${4 - height}h12v24l-6 -3.5l-6 3.5Z`, colour, 1) +
      (word && character(word, 2.4, 6 - height, 11.5, shell)),
  );

/**
 * The crown has to follow the trunk, whose top at y -9 it hides. The light patch is derived from
 * `colour`, so a tree of another colour keeps its shading.
 */
export const tree = (spot: Spot, size = 1, colour = malachite): Drawing =>
  standing(
    spot,
    drawn('M0 0V-9', woodDark, 2.2) +
      inked('M-8 -7Q-10 -13 -5 -15Q-4 -22 2 -20Q9 -19 8 -13Q11 -9 8 -6Q0 -2 -8 -7Z', colour, 1 / size) +
      fill('M-4 -14Q-1 -19 4 -17Q2 -12 -4 -14Z', tone(colour, 0.3)) +
      fill('M2 -5Q9 -7 9 -11Q5 -7 -2 -6Z', soot, 0.25),
    size,
  );

/** A pine as gardeners trim it, in tiers. */
export const conifer = (spot: Spot, size = 1, colour = malachiteDark): Drawing =>
  standing(
    spot,
    drawn('M0 0V-6', woodDark, 2.4) +
      inked('M-9 -4L-4 -11H-7L-2 -18H-4.5L0 -27L4.5 -18H2L7 -11H4L9 -4Q0 -1 -9 -4Z', colour, 1 / size) +
      fill('M-1 -24L-3 -18H-1L-5 -11H-2L-5 -6Q-2 -5 0 -5Z', tone(colour, 0.22)),
    size,
  );

export const willow = (spot: Spot, size = 1): Drawing =>
  standing(
    spot,
    drawn('M0 0Q2 -10 -1 -20', woodDark, 3) +
      inked('M-13 -6Q-16 -22 -6 -28Q2 -34 9 -27Q17 -22 14 -5Q11 -4 10 -12Q7 -3 4 -10Q0 -2 -3 -10Q-7 -3 -8 -12Q-10 -4 -13 -6Z', '#7da566', 1 / size) +
      drawn('M-7 -24Q-10 -18 -10 -12M0 -28Q-2 -20 -1 -12M7 -25Q8 -18 7 -12', '#4f7d48', 0.9),
    size,
  );

/**
 * The blossoms are written as pairs of text and split into numbers for `disc`: '-5 -14' becomes a
 * dot at x -5, y -14. They come after the crown, which would cover them.
 */
export const blossom = (spot: Spot, size = 1): Drawing =>
  standing(
    spot,
    drawn('M0 0Q-1 -8 2 -13M0 -7L-5 -13', woodDark, 2) +
      inked('M-10 -10Q-12 -17 -5 -19Q0 -26 6 -20Q13 -18 10 -11Q4 -6 -10 -10Z', '#eab3a2', 1 / size) +
      ['-5 -14', '1 -19', '6 -14', '0 -12'].map((point) => disc(Number(point.split(' ')[0]), Number(point.split(' ')[1]), 1.3, cinnabar)).join(''),
    size,
  );

/**
 * `radius` is half the width at the ground. The front hem bulges by half its control point: with
 * radius 20 that point is at y 11 and the cloth reaches 5.5. The shade and the doorway start at
 * about .25 to .28 of the radius because the hem runs there; change the .55 and they must change
 * too.
 */
export const tent = (spot: Spot, radius: number, height: number, colour: string): Drawing =>
  standing(
    spot,
    inked(
      `M${-radius} 0Q0 ${short(radius * 0.55)} ${radius} 0Q${short(radius * 0.36)} ${short(height * -0.42)} 0 ${-height}Q${short(radius * -0.36)} ${short(height * -0.42)} ${-radius} 0Z`,
      colour,
      1.2,
    ) +
      fill(
        `M${short(radius * 0.3)} ${short(radius * 0.26)}L${radius} 0Q${short(radius * 0.36)} ${short(height * -0.42)} 0 ${-height}Z`,
        '#000',
        0.2,
      ) +
      fill(`M${short(radius * -0.3)} ${short(radius * 0.25)}L${short(radius * 0.1)} ${short(radius * 0.28)}L0 ${short(height * -0.68)}Z`, soot) +
      drawn(`M0 ${-height}v-7`, ink, 1.8) +
      inked(`M0 ${-height - 7}l8 2l-8 3Z`, cinnabar, 0.8),
  );

export const pot = (spot: Spot, size = 1, colour = ochre): Drawing =>
  standing(spot, inked('M-3 0Q-8 -5 -2.5 -9.5H2.5Q8 -5 3 0Z', colour, 1 / size) + fill('M-2.5 -10.5h5v2.2h-5Z', cinnabar), size);

/**
 * The right face is darkened with translucent black, so it suits whatever colour is passed in.
 */
export const crate = (spot: Spot, size = 1, colour = wood): Drawing =>
  standing(
    spot,
    inked('M-8 -3L0 1L8 -3V-11L0 -15L-8 -11Z', colour, 1 / size) +
      drawn('M-8 -11L0 -7L8 -11M0 -7V1', ink, 0.9) +
      fill('M0 -7L8 -11V-3L0 1Z', '#000', 0.2),
    size,
  );

export const sack = (spot: Spot, size = 1): Drawing =>
  standing(spot, inked('M-7 -1Q-9 -9 -2 -11L-3 -14L3 -14L2 -11Q9 -9 7 -1Q0 2 -7 -1Z', '#dcc99a', 1 / size) + drawn('M-3 -11H3', cinnabar, 1.4), size);

/**
 * `height` is that of the arm, and the lantern hangs below it: at 40 the body spans y -37 to -27,
 * and the two gilt caps cover its ends. A height under 14 would push the lower cap into the
 * ground.
 */
export const lantern = (spot: Spot, height: number): Drawing =>
  standing(
    spot,
    drawn(`M0 0V${-height}H7`, ink, 2.2) +
      drawn(`M7 ${-height}v3`, ink, 1) +
      inked(`M4 ${3 - height}h6q3 5 0 10h-6q-3 -5 0 -10Z`, cinnabar, 1) +
      fill(`M5 ${2.2 - height}h4v1.6h-4ZM5 ${12.4 - height}h4v1.6h-4Z`, '#e3b14c'),
  );

/** Smoke that rises and thins. */
export const smoke = (spot: Spot, height = 30, colour = '#efe6d0'): Drawing =>
  standing(
    spot,
    `<path d="M0 0Q-6 -${short(height * 0.25)} 2 -${short(height * 0.45)}Q9 -${short(height * 0.65)} 1 -${height}" fill="none" stroke="${colour}" stroke-width="6" stroke-linecap="round" opacity=".55"/>`,
  );

/**
 * Takes plain x and y in the coordinates of the surrounding drawing, not a spot on the slanted
 * ground. A size of 0 would divide by zero in the outline.
 */
export const fire = (size = 1, x = 0, y = 0): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-12 0Q-20 -16 -6 -22Q-8 -32 2 -40Q2 -28 10 -24Q18 -14 12 0Z', cinnabar, 1.2 / size) + fill('M-6 0Q-10 -12 0 -20Q8 -12 6 0Z', '#e3b14c'),
  );

/**
 * The pairs are a sideways step of 8 and a row 7 high. The lower logs have their ends at x -27 and
 * -11, the upper one at -19, midway between them; it comes last so that it lies on top.
 */
export const logs = (spot: Spot, size = 1): Drawing =>
  standing(
    spot,
    [
      [-1, 0],
      [1, 0],
      [0, 1],
    ]
      .map(
        ([i, row]) =>
          inked(`M${i * 8 - 22} ${-row * 7 - 2}l26 -13l5 4l-26 13Z`, wood, 1) +
          disc(i * 8 - 19, -row * 7 - 1, 4, woodLight, 1) +
          disc(i * 8 - 19, -row * 7 - 1, 1.5, wood),
      )
      .join(''),
    size,
  );

/** A war drum on its legs, the sticks on it. */
export const drum = (spot: Spot, size = 1): Drawing =>
  standing(
    spot,
    drawn('M-10 2L-6 -12M10 2L6 -12', ink, 3.4) +
      inked('M-13 -27Q-17 -17 -13 -8H13Q17 -17 13 -27Z', cinnabar, 1.2 / size) +
      `<ellipse cy="-27" rx="13" ry="5.5" fill="${shell}" stroke="${ink}" stroke-width="1.1"/>` +
      drawn('M-13 -12H13', orpiment, 1.6) +
      drawn('M2 -29L16 -40M-2 -29L-14 -41', woodDark, 2),
    size,
  );
