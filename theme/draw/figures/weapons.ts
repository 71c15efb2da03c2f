import { drawn, fill, inked, type Drawing } from '../paint.ts';
import { cinnabar, gold, ink, ironLight, orpiment, shell, wood, woodDark, woodLight } from '../palette.ts';
import { stroke } from '../pen.ts';

const shaft = (from: number, to: number, colour = woodDark): Drawing => drawn(`M${from} 0H${to}`, ink, 4) + drawn(`M${from} 0H${to}`, colour, 2);

const tassel = (at: number): Drawing => inked(`M${at} -1L${at - 3} 7L${at - 6} 3L${at - 9} 8L${at - 8} -1Z`, cinnabar, 0.9);

/** Weapons and tools, held at (0, 0) and pointing to the right. */
export const weapons = {
  none: '',
  spear: shaft(-30, 44) + tassel(44) + inked('M43 -3L57 0L43 3Z', ironLight, 1.1),
  halberd:
    shaft(-30, 42) +
    tassel(36) +
    inked('M42 -2.5L58 0L42 2.5Z', ironLight, 1.1) +
    inked('M38 -2Q38 -11 32 -14Q46 -16 51 -6Q44 -8 43 -2Z', ironLight, 1.1),
  glaive: shaft(-30, 36, cinnabar) + inked('M35 -3Q48 -13 66 -8Q58 -5 58 -2Q50 5 35 3Z', ironLight, 1.1) + inked('M33 -3h4v6h-4Z', orpiment, 0.9),
  sword: inked('M4 -2.4L33 -2.4L38 1L33 2.4L4 2.4Z', ironLight, 1.1) + inked('M2 -6h3v12h-3Z', orpiment, 1) + drawn('M-6 0H2', woodDark, 3),
  axe: shaft(-16, 30) + inked('M22 -2Q20 -12 16 -16Q32 -18 37 -9Q32 -6 31 -2Z', ironLight, 1.1),
  club: inked('M-8 -2L10 -3L36 -7Q43 0 36 7L10 3L-8 2Z', wood, 1.2) + drawn('M24 -5l3 -4M32 -7l3 -4M24 5l3 4M32 7l3 4', ink, 1.4),
  lance: shaft(-40, 56) + inked('M54 -3.5L74 0L54 3.5Z', ironLight, 1.1) + tassel(54),
  flag: shaft(-30, 60) + inked('M58 1L54 34L42 26L30 34L32 1Z', cinnabar, 1.2) + drawn('M55 4L52 28', gold, 1.4),
  hoe: shaft(-22, 34, woodLight) + inked('M31 -2L38 -2L36 16L30 15Z', ironLight, 1.1),
  fan:
    inked('M2 0Q10 -14 24 -11Q32 -2 24 8Q10 12 2 0Z', shell, 1.1) +
    drawn('M5 -1L25 -7M5 0L28 -1M5 1L24 6', woodLight, 0.9) +
    drawn('M-6 0H3', woodDark, 2.4),
  lantern: drawn('M0 0L16 0', ink, 3) + drawn('M0 0L16 0', wood, 1.4),
} satisfies Record<string, Drawing>;

/** A bow held upright at (0, 0), its string drawn back to `pull` units behind the hand. */
export const bow = (pull: number, arrow: string | null = ironLight): Drawing =>
  drawn(`M-5 -25L${-5 - pull} 0L-5 25`, shell, 1) +
  inked(stroke('-6 -27 1, 1 -16 3, 3 0 4, 1 16 3, -6 27 1', 2), wood, 1) +
  (arrow ? drawn(`M${-5 - pull} 0H${28 - pull}`, ink, 1.8) + inked(`M${27 - pull} -2.5l8 2.5l-8 2.5Z`, arrow, 0.9) : '');

/** A crossbow with its magazine. */
export const crossbow = (loaded: boolean): Drawing =>
  inked('M-16 -2L22 -3L22 2L-10 3L-14 8L-19 6Z', wood, 1.1) +
  inked(stroke('17 -20 1, 23 -9 3, 24 0 3.4, 23 9 3, 17 20 1', 2), woodLight, 1) +
  drawn(loaded ? 'M17 -20L2 -1L17 20' : 'M17 -20L20 0L17 20', shell, 1) +
  inked('M-4 -9h12v6h-12Z', woodDark, 1) +
  (loaded ? inked('M24 -2.5l8 2l-8 2.5Z', ironLight, 0.9) : '');

/** Flames at the tip of an arrow or a torch. */
export const flame = (x: number, y: number, size = 1): Drawing =>
  `<g transform="translate(${x} ${y}) scale(${size})">${inked('M-6 6Q-12 -4 -2 -14Q-1 -8 4 -9Q12 0 6 7Q0 11 -6 6Z', cinnabar, 1.1) + fill('M-3 6Q-5 0 0 -5Q5 0 3 6Q0 8 -3 6Z', orpiment)}</g>`;
