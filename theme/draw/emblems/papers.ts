import { drawn, fill, placed, type Drawing } from '../paint.ts';
import {
  azurite,
  cinnabar,
  cinnabarDark,
  ink,
  malachite,
  ochreDark,
  orpiment,
  shell,
  silkDark,
  soot,
  tone,
  wood,
  woodDark,
  woodLight,
} from '../palette.ts';
import { stroke } from '../pen.ts';
import { sword } from './arms.ts';
import { ball, bold, dim, each, ring, sign } from './bold.ts';

/** A hanging scroll with something on it. */
export const scroll = (inner: Drawing = '', paper = shell, rollers = wood): Drawing =>
  bold('M21 18H75V80H21Z', paper) +
  dim('M66 20H74V78H66Z', 0.16) +
  inner +
  bold('M13 12H83V24H13Z', rollers) +
  bold('M13 74H83V86H13Z', rollers) +
  dim('M13 80H83V86H13Z') +
  bold('M7 14H14V22H7ZM82 14H89V22H82ZM7 76H14V84H7ZM82 76H89V84H82Z', cinnabar, 1.8);

export const lines = drawn('M32 36H64M32 48H64M32 60H54', ink, 3.2);
export const written = (word: string, paper?: string): Drawing => scroll(sign(word, 48, 49, 40), paper);
export const report = (): Drawing => scroll(lines) + placed('translate(38 34) rotate(24 48 48) scale(.62)', sword());

const peaks = drawn('M28 58L40 38L48 51L58 33L68 57', malachite, 4.4) + drawn('M29 66Q48 60 67 66', azurite, 3.2);
export const treasureMap = (): Drawing => scroll(peaks + drawn('M54 42L63 51M63 42L54 51', cinnabar, 4), '#dcc991');

/** A map painted on silk. */
export const silkMap = (): Drawing =>
  bold('M6 22Q27 10 48 20Q69 30 90 18V76Q69 88 48 78Q27 68 6 80Z', '#e0cf9f') +
  dim('M70 25Q80 23 89 19.500V75Q80 80 70 82Z', 0.18) +
  drawn('M16 56Q28 30 39 50Q50 26 62 48Q70 36 80 46', malachite, 4.6) +
  drawn('M14 67Q40 56 58 68Q70 74 82 64', azurite, 3.6) +
  ring(60, 45, 13, cinnabar, 5);

export const slips = (bamboo = orpiment, cord = cinnabar): Drawing =>
  [10, 23, 36, 49, 62, 75].map((x) => bold(`M${x} 14H${x + 12}V84H${x}Z`, bamboo, 2)).join('') +
  dim('M75 15H86V83H75Z') +
  drawn('M8 31H89M8 66H89', cord, 4.6) +
  drawn('M16 39V58M29 39V54M42 39V58M55 39V50M68 39V58', ink, 2.6);

/** A sewn book with its title slip. */
export const book = (cover = azurite, title = '兵法'): Drawing =>
  bold('M18 8H74V84H18Z', tone(cover, -0.35)) +
  bold('M24 13H80V91H24Z', shell, 2) +
  bold('M22 11H82V87H22Z', cover) +
  dim('M58 12H81V86H58Z', 0.16) +
  drawn('M72 12V86M72 22H81M72 40H81M72 58H81M72 76H81', shell, 2.6) +
  (title
    ? bold(`M31 18H56V${title.length > 1 ? 70 : 46}H31Z`, shell, 2) + [...title].map((word, i) => sign(word, 43.5, 31 + i * 25, 24)).join('')
    : '');

/** Two wooden leaves tied with cord, the knot under a seal of clay. */
export const letter = (): Drawing =>
  bold('M16 22L80 8L88 72L25 87Z', woodLight) +
  dim('M60 12L80 8.500L87 71L67 76Z') +
  drawn('M30 34L68 26M32 74L74 64', woodDark, 3) +
  drawn('M19 58L86 43M46 16L56 80', cinnabar, 5) +
  ball(52, 50, 15, cinnabarDark) +
  sign('信', 52, 50, 22, shell);

export const tasks = (): Drawing =>
  bold('M18 12H78V90H18Z', orpiment) +
  dim('M66 13H77V89H66Z', 0.18) +
  bold('M12 6H84V17H12Z', wood) +
  drawn('M27 33L33 40L43 27M27 55L33 62L43 49', cinnabarDark, 5) +
  drawn('M51 35H68M51 57H68M29 76H68', ink, 4);

/** A tally of gilded wood with a word of command. */
export const token = (word = '令', colour = orpiment, text = cinnabarDark): Drawing =>
  drawn('M48 14Q36 -2 26 4M48 14Q60 -2 70 4', cinnabar, 3.6) +
  bold('M30 16H66L76 32V90H20V32Z', colour) +
  dim('M62 17H66L75 32V89H62Z', 0.2) +
  ball(48, 25, 5, soot, 2) +
  sign(word, 48, 60, 48, text);

export const bookmark = (): Drawing => token('藏');

/** A paper charm with a word in red. */
export const charm = (word: string, paper = orpiment, text = cinnabarDark): Drawing =>
  placed(
    'rotate(8 48 48)',
    bold('M26 4H70V92H26Z', paper) +
      dim('M60 5H69V91H60Z', 0.16) +
      drawn('M32 10H64V86H32Z', text, 2) +
      drawn('M40 17Q48 11 56 17M40 79Q48 85 56 79', text, 2.6) +
      sign(word, 48, 48, 36, text),
  );

export const brush = (handle = cinnabar): Drawing =>
  bold(stroke('88 4 6, 60 38 8, 46 55 10'), handle) +
  bold(stroke('50 50 12, 44 57 13'), orpiment, 2) +
  bold(stroke('45 56 14, 32 72 17, 14 92 1'), ink, 1.6) +
  fill(stroke('40 62 1, 33 70 4, 26 78 1'), '#6b5a4e');

export const paper = (colour = shell, edge = silkDark): Drawing =>
  bold('M10 62L58 80L90 58L42 42Z', edge) +
  bold('M10 54L58 72L90 50L42 34Z', tone(colour, -0.08)) +
  bold('M10 45L58 63L90 41L42 25Z', colour) +
  drawn('M28 43L60 55M40 37L72 49', ochreDark, 2) +
  bold(stroke('8 44 6, 22 34 10, 42 24 6'), colour, 2.2);

export const painting = (scene: Drawing): Drawing =>
  bold('M8 24H88V76H8Z', '#e6d3a0') +
  scene +
  bold('M2 18H12V82H2ZM84 18H94V82H84Z', wood) +
  bold('M3 12H11V18H3ZM85 12H93V18H85ZM3 82H11V88H3ZM85 82H93V88H85Z', cinnabar, 1.8);

/** What is left of a scroll. */
export const torn = (inner: Drawing): Drawing =>
  bold('M18 16H74L68 30L76 40L66 52L72 62L58 66L52 78L40 70L30 80L18 74Z', '#dcc991') +
  inner +
  bold('M10 8H80V20H10Z', wood) +
  bold('M4 10H11V18H4ZM79 10H86V18H79Z', cinnabar, 1.8);

export const onPlate = (word: string): Drawing => sign(word, 48, 49, 46, shell);
export const onBag = (word: string): Drawing => ball(48, 61, 18, orpiment, 2.2) + sign(word, 48, 61, 27, cinnabarDark);

/** The bronze tiger whose halves two commanders keep. */
export const tally = (metal = '#8a9a5c'): Drawing =>
  bold(stroke('78 50 8, 92 40 7, 92 24 6, 82 20 4'), metal) +
  bold('M14 76V62Q4 56 6 40Q4 28 16 26L20 16L30 24Q42 28 46 36L74 40Q86 46 84 60V76H70L68 66H38L34 76Z', metal) +
  dim('M8 56Q24 62 40 58L84 60V75H71L69 66H38L33 75H15V62Z') +
  drawn('M52 38V64', ink, 2, { 'stroke-dasharray': '3 3' }) +
  drawn('M60 42V56M68 43V57M76 48V58M38 38L36 50', orpiment, 3.4) +
  ball(20, 38, 4, shell, 1.6) +
  drawn('M8 48Q16 52 24 48', ink, 3);

export const inkStone = (): Drawing =>
  bold('M14 20H82V84H14Z', '#4a4458') +
  dim('M66 21H81V83H66Z') +
  bold('M22 28H74V76H22Z', '#5f5870', 2) +
  fill('M26 32H70V46Q48 56 26 46Z', ink) +
  drawn('M58 62Q50 54 42 62Q36 70 48 72', '#8a829c', 3);

export const goBoard = (): Drawing =>
  bold('M8 12H88V88H8Z', '#d9b06a') +
  drawn('M22 14V86M35 14V86M48 14V86M61 14V86M74 14V86M10 26H86M10 39H86M10 52H86M10 65H86M10 78H86', '#7a5426', 1.8) +
  each('35 39 1, 48 39 0, 48 52 1, 61 52 0, 35 52 0, 61 65 1, 48 26 1, 35 65 1', (x, y, black) => ball(x, y, 6.4, black ? ink : shell, 1.8));
