import { figure, type Outfit, type Pose } from './figures/figure.ts';
import { gaits, mount } from './figures/mount.ts';
import { block, path, plane } from './iso.ts';
import { disc, drawn, fill, inked, type Drawing } from './paint.ts';
import {
  azuriteLight, cinnabar, ink, iron, ironDark, ironLight, ochreDark, orpiment, shell, soot, tone, wood, woodDark, woodLight,
} from './palette.ts';
import { short } from './pen.ts';
import { fire, standing } from './props.ts';

/** What tells the trade of a building: it stands in its yard. */

export const horse = (coat: string, mane: string, [x, y]: readonly [number, number], size = 0.42): Drawing =>
  standing([x, y], mount({ coat, mane, cloth: cinnabar }, gaits.stand[0]), size);

export const column = (spot: readonly [number, number, number?], height: number, colour: string, width = 6): Drawing =>
  standing(spot, inked(`M${-width / 2} 0V${-height}H${width / 2}V0Q0 2 ${-width / 2} 0Z`, colour, 1));
/** A furnace of clay with fire in its mouth. */
export const kiln = (spot: readonly [number, number], size = 1, colour = '#a8623c'): Drawing =>
  standing(
    spot,
    inked('M-17 0Q-19 -26 -8 -31L-6 -42H6L8 -31Q19 -26 17 0Q0 9 -17 0Z', colour, 1.3 / size) +
      fill('M5 -30L8 -31Q19 -26 17 0Q11 4 4 5Q12 -14 5 -30Z', soot, 0.25) +
      inked('M-9 2Q-9 -13 -1 -13Q6 -12 6 4Q-2 5 -9 2Z', soot, 1 / size) +
      fire(0.3, -1, 3),
    size,
  );
export const anvil = (spot: readonly [number, number], size = 1): Drawing =>
  standing(
    spot,
    inked('M-5 0L-4 -7H4L5 0Q0 2 -5 0Z', wood, 1) +
      inked('M-13 -13L12 -13Q12 -8 5 -7H-4Q-9 -8 -13 -13Z', iron, 1.1) +
      drawn('M2 -16L14 -26', woodDark, 2) +
      inked('M-3 -20L5 -13L9 -17L1 -24Z', ironDark, 1),
    size,
  );
export const rack = (spot: readonly [number, number], arms: Drawing): Drawing =>
  standing(spot, drawn('M-18 0V-20M18 0V-20M-18 -12H18M-18 -5H18', ink, 3.2) + drawn('M-18 0V-20M18 0V-20M-18 -12H18M-18 -5H18', wood, 1.6) + arms);
export const spear = (x: number, tip = ironLight): Drawing =>
  drawn(`M${x} 0V-32`, ink, 2.2) + drawn(`M${x} 0V-32`, woodLight, 1) + inked(`M${x - 2.6} -31L${x} -42L${x + 2.6} -31Z`, tip, 0.9);
export const blade = (x: number): Drawing =>
  drawn(`M${x} 0V-24`, ink, 2.2) +
  drawn(`M${x} 0V-24`, woodLight, 1) +
  inked(`M${x - 2} -23Q${x - 2} -40 ${x + 6} -42Q${x + 6} -30 ${x + 2} -23Z`, ironLight, 0.9);
export const shieldOn = (x: number, y: number, colour: string): Drawing => disc(x, y, 7, colour, 1.1) + disc(x, y, 2.4, orpiment, 0.8);
export const target = (spot: readonly [number, number]): Drawing =>
  standing(
    spot,
    drawn('M-11 0L-4 -18M11 0L4 -18M0 -20V3', ink, 3.4) +
      disc(0, -20, 13, cinnabar, 1.4) +
      disc(0, -20, 8.5, shell, 0.8) +
      disc(0, -20, 3.4, cinnabar),
  );
/** Someone carved or cast: all of one stuff, on a block of stone. */
export const statue = (spot: readonly [number, number], stuff: string, pose: Pose, tool: Drawing, more: Partial<Outfit> = {}): Drawing => {
  const dark = tone(stuff, -0.35);
  const person = figure(
    { coat: stuff, skin: tone(stuff, 0.3), hair: dark, trim: dark, hat: 'bun', hatColour: dark, robe: true, beard: dark, ...more },
    pose,
    tool,
  );
  return block([spot[0] - 7, spot[1] - 7, spot[0] + 7, spot[1] + 7], 0, 7, '#a99f86') + standing([...spot, 7], person, 0.5);
};
export const hammer = drawn('M-4 0H24', ink, 4) + drawn('M-4 0H24', woodLight, 2) + inked('M18 -9H29V9H18Z', iron, 1.4);
export const scroll = (spot: readonly [number, number], size = 1): Drawing =>
  standing(
    spot,
    drawn('M-13 0V-30M13 0V-30', ink, 3) +
      drawn('M-13 0V-30M13 0V-30', wood, 1.5) +
      inked('M-16 -31H16V-26H-16Z', woodDark, 1) +
      inked('M-12 -26H12V-4H-12Z', shell, 1) +
      drawn('M-7 -22V-9M-2 -22V-8M3 -22V-11M8 -22V-9', soot, 1.3),
    size,
  );
export const cart = (spot: readonly [number, number], load: Drawing, size = 1): Drawing =>
  standing(
    spot,
    drawn('M18 -7L34 -2', ink, 4) +
      drawn('M18 -7L34 -2', woodLight, 2) +
      load +
      inked('M-20 -13L18 -13L15 -5L-17 -5Z', wood, 1.2) +
      disc(-3, -2, 8, woodLight, 1.6) +
      drawn('M-3 -9V5M-10 -2H4', wood, 1.5) +
      disc(-3, -2, 2, orpiment, 0.8),
    size,
  );

/** A bronze vessel on three legs. */
export const ding = (spot: readonly [number, number, number?], size: number, flame = true, bronze = '#7c8f62'): Drawing =>
  standing(
    spot,
    drawn('M-15 -8L-18 3M15 -8L18 3M0 -2V7', ink, 5.5) +
      inked('M-24 -34Q-30 -6 0 0Q30 -6 24 -34Z', bronze, 1.5 / size) +
      fill('M10 -34H24Q30 -8 6 -1Q20 -14 10 -34Z', soot, 0.24) +
      drawn('M-18 -20Q0 -10 18 -20', tone(bronze, -0.35), 1.8) +
      drawn('M-26 -35Q-34 -40 -29 -48M26 -35Q34 -40 29 -48', ink, 4.4) +
      drawn('M-26 -35Q-34 -40 -29 -48M26 -35Q34 -40 29 -48', tone(bronze, 0.2), 2.2) +
      (flame ? fire(0.95, 0, -36) : '') +
      inked('M-28 -39H28L25 -32H-25Z', tone(bronze, 0.2), 1.4 / size),
    size,
  );

export const stall = (x: number, y: number, colour: string, goods: Drawing = ''): Drawing =>
  block([x - 9, y - 7, x + 9, y + 7], 0, 7, wood) +
  goods +
  drawn(
    path([
      [x - 9, y + 7],
      [x - 9, y + 7, 19],
    ]) +
      path([
        [x + 9, y + 7],
        [x + 9, y + 7, 19],
      ]),
    ink,
    2,
  ) +
  inked(
    plane([
      [x - 12, y + 10, 17],
      [x + 12, y + 10, 17],
      [x + 12, y - 8, 25],
      [x - 12, y - 8, 25],
    ]),
    colour,
    1.1,
  ) +
  fill(
    plane([
      [x - 4, y + 10, 17],
      [x + 4, y + 10, 17],
      [x + 4, y - 8, 25],
      [x - 4, y - 8, 25],
    ]),
    shell,
  );

/** A round granary under its thatch. */
export const granary = (x: number, y: number, r = 17): Drawing =>
  standing(
    [x, y],
    inked(`M${-r} -2V-22H${r}V-2Q0 12 ${-r} -2Z`, '#e6d4a8', 1.2) +
      fill(`M5 -22H${r}V-2Q12 4 5 5Z`, soot, 0.2) +
      drawn(`M${-r} -12Q0 -3 ${r} -12`, cinnabar, 2) +
      inked(`M${-r - 6} -20Q0 -9 ${r + 6} -20Q6 -30 0 -42Q-6 -30 ${-r - 6} -20Z`, '#b58f4e', 1.2) +
      drawn('M0 -42Q-5 -30 -11 -17M0 -42Q5 -30 11 -17M0 -42V-15', ochreDark, 1) +
      fill('M-5 4V-10H4V5Z', soot) +
      disc(0, -43, 2.4, cinnabar, 0.9),
  );

export const pond = (spot: readonly [number, number], rx: number, more: Drawing = ''): Drawing =>
  standing(
    spot,
    `<ellipse rx="${rx + 4}" ry="${short(rx * 0.5 + 2.4)}" fill="#b9a985" stroke="${ink}" stroke-width="1.2"/><ellipse rx="${rx}" ry="${short(rx * 0.5)}" fill="${azuriteLight}" stroke="${ink}" stroke-width="1"/><path d="M${-rx * 0.6} ${short(-rx * 0.1)}q6 -3 12 0M${short(rx * 0.1)} ${short(rx * 0.16)}q6 -3 13 0" fill="none" stroke="#fff" stroke-width="1.4" opacity=".8"/>` +
      more,
  );
