import { drawn, placed, type Drawing } from '../paint.ts';
import { cinnabar, ink, orpiment, shell, soot, tone, wood, woodDark, woodLight } from '../palette.ts';
import { ball, bold, dim, each, oval, rod } from './bold.ts';

const tassel = (x: number, y: number): Drawing => drawn(`M${x} ${y}l-4 18M${x} ${y}v20M${x} ${y}l4 18`, cinnabar, 3) + ball(x, y, 4.4, orpiment, 1.8);

export const flute = (bamboo = '#c9a552', upright = false): Drawing =>
  placed(
    upright ? 'rotate(68 48 48)' : 'rotate(-30 48 48)',
    bold('M-2 41H98V55H-2Z', bamboo) +
      dim('M-1 49H97V54H-1Z') +
      [22, 40, 50, 60, 70, 80].map((x) => ball(x, 47, 2.8, ink, 0)).join('') +
      drawn('M10 41V55M30 41V55M89 41V55', cinnabar, 4),
  ) + (upright ? '' : tassel(80, 34));

/** A long board with strings: `bridges` stand under them, `dots` mark the notes. */
export const zither = (board = woodDark, bridges = false): Drawing =>
  placed(
    'rotate(-28 48 48)',
    bold('M-8 36Q-12 48 -8 62H104Q110 48 104 34Q48 28 -8 36Z', board) +
      dim('M-8 54H105L104 61H-8Z', 0.4) +
      drawn('M-2 40H98M-2 45H98M-2 50H98M-2 55H98', shell, 1.3) +
      drawn('M90 34V62M6 36V62', tone(board, 0.5), 4) +
      (bridges
        ? [22, 36, 50, 64, 78]
            .map((x, i) => bold(`M${x - 4} ${44 + (i % 2) * 6}L${x} ${36 + (i % 2) * 6}L${x + 4} ${44 + (i % 2) * 6}Z`, shell, 1.6))
            .join('')
        : [18, 30, 42, 54, 66, 78].map((x) => ball(x, 58, 2.4, shell, 0)).join('')),
  );

export const fiddle = (): Drawing =>
  rod('M50 80L60 4', wood, 5) +
  drawn('M54 14H72M52 26H70', ink, 6) +
  bold('M32 66L62 62L68 88L36 94Z', woodDark) +
  drawn('M53 66L62 8M48 66L58 20', shell, 1.6) +
  rod('M8 74L92 46', woodLight, 2.6) +
  drawn('M12 80L90 54', shell, 2);

const hungBell = (x: number, y: number, size: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    drawn('M0 -6V4', ink, 5) + bold('M-10 2H10L15 34Q8 30 0 36Q-8 30 -15 34Z', '#7c8f62') + drawn('M-11 14H11M-13 24H13', ink, 2),
  );

const frame = (inner: Drawing): Drawing =>
  inner +
  rod('M14 20V92M82 20V92', wood, 5) +
  bold('M4 10H92V21H4Z', cinnabar) +
  ball(4, 15, 6, orpiment, 2) +
  ball(92, 15, 6, orpiment, 2) +
  bold('M4 88H26V95H4ZM70 88H92V95H70Z', wood, 2);

export const chimes = (): Drawing =>
  frame(
    each('26 0.62, 42 0.7, 60 0.78', (x, size) => hungBell(x, 28, size)) +
      rod('M16 58H80', wood, 3) +
      each('30 0.56, 48 0.62, 67 0.68', (x, size) => hungBell(x, 66, size)),
  );

export const stoneChime = (): Drawing =>
  frame(drawn('M48 20V38', cinnabar, 3) + bold('M20 70L38 38Q48 30 58 38L78 62L66 70L52 54L32 78Z', '#5f7f86') + ball(48, 42, 3.6, soot, 0));

export const gongs = (): Drawing =>
  frame(
    each('30 38, 48 38, 66 38, 30 56, 48 56, 66 56, 39 74, 57 74', (x, y) => ball(x, y, 7.6, orpiment, 2) + ball(x, y, 2.6, tone(orpiment, -0.4), 0)),
  );

export const ocarina = (clay = '#a5633a'): Drawing =>
  bold('M48 4Q60 6 62 22Q86 40 82 66Q76 92 48 92Q20 92 14 66Q10 40 34 22Q36 6 48 4Z', clay) +
  dim('M58 10Q62 14 62 22Q85 40 81 66Q75 88 56 91Q76 56 58 10Z') +
  oval(48, 10, 6, 3.6, ink, 0) +
  each('34 48, 60 48, 30 64, 64 64, 47 58', (x, y) => ball(x, y, 4.2, ink, 0));

export const pipes = (): Drawing =>
  each('22 30, 32 14, 42 2, 52 8, 62 20, 72 34', (x, top) => bold(`M${x - 4.5} ${top}H${x + 5}V70H${x - 4.5}Z`, '#c9a552', 2)) +
  drawn('M16 44H78', cinnabar, 5) +
  bold('M14 62H82Q82 90 48 90Q14 90 14 62Z', woodDark) +
  bold('M78 66L96 56L98 64L80 78Z', woodLight, 2);

export const dulcimer = (): Drawing =>
  bold('M16 24H80L96 78H0Z', wood) +
  bold('M24 32H72L84 70H12Z', '#e0c48a', 2) +
  drawn('M22 40H74M20 47H76M18 54H78M16 61H80', ink, 1.5) +
  drawn('M36 34L32 68M60 34L64 68', cinnabar, 4) +
  rod('M40 92L66 48M58 92L34 52', woodLight, 2.4);

export const harp = (): Drawing =>
  drawn('M36 70L40 14M46 72L52 16M56 74L62 20M66 76L72 28', shell, 2.2) +
  drawn('M26 92Q10 40 30 10Q52 -2 84 22', ink, 14) +
  drawn('M26 92Q10 40 30 10Q52 -2 84 22', cinnabar, 8.6) +
  rod('M24 72L86 82', wood, 7) +
  ball(85, 23, 7, orpiment, 2) +
  bold('M14 88H44V95H14Z', woodDark, 2);
