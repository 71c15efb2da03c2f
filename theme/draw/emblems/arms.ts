/*
 * Draws weapons, armour and some tools as emblems on a square of about 96 units, with x 48 as the
 * usual axis. Parts are added back to front, and colours have defaults, so a plain call already
 * gives a complete picture. Polearms supply only a head and share one mount, suits of armour share
 * one outline and take their surface from a table of patterns, and several slanted objects are
 * drawn straight and then rotated.
 */
import { clipTo, drawn, fill, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, goldLight, ink, iron, ironLight, orpiment, shell, tone, wood, woodDark, woodLight } from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, dim, each, oval, rod, sign } from './bold.ts';
import { tiger } from './beings.ts';

/**
 * The second shade covers the right half only and stops at x 53.7, inside the blade's edge at 55,
 * so the outline stays intact. The guard then hides the foot of the blade.
 */
export const sword = (steel = ironLight, guard = orpiment, grip = cinnabar): Drawing =>
  bold('M41 62V16L48 3L55 16V62Z', steel) +
  fill('M48 5L53.700 17V61H48Z', tone(steel, -0.28)) +
  bold('M30 60Q48 54 66 60L64 69Q48 64 32 69Z', guard) +
  bold('M43.500 67H52.500V84H43.500Z', grip) +
  drawn('M44 72.500H52M44 78H52', ink, 1.8) +
  ball(48, 88, 5.5, guard);

/**
 * Takes an upright picture and draws it twice, turned 38 degrees each way about 48 50, with the
 * copy leaning right on top.
 */
const crossed = (weapon: Drawing): Drawing => placed('rotate(-38 48 50)', weapon) + placed('rotate(38 48 50)', weapon);
export const swords = (): Drawing => crossed(sword());

/**
 * String and arrow shaft come before the bow, so the arrow passes behind its grip.
 */
export const bow = (colour = wood, tip = orpiment): Drawing =>
  drawn('M28 7L32 91', shell, 2) +
  rod('M8 54L84 46', woodLight, 2.6) +
  bold('M82 38L96 45L84 53Z', ironLight, 2) +
  bold(stroke('27 4 4, 46 14 7, 60 32 9, 63 48 10, 60 64 9, 50 82 7, 31 94 4'), colour) +
  bold('M59 41L67 40L68 56L60 56Z', tip, 1.8) +
  bold('M8 54L2 48L14 48L19 53L14 59L4 60Z', cinnabar, 1.6);

export const crossbow = (colour = wood): Drawing =>
  drawn('M8 40L48 66L88 40', shell, 2.4) +
  bold('M43 14H53V92Q48 97 43 92Z', colour) +
  bold(stroke('6 40 4, 22 26 8, 48 20 11, 74 26 8, 90 40 4'), woodLight) +
  rod('M48 4V64', ironLight, 3) +
  bold('M48 -6L56 10H40Z', ironLight, 2) +
  bold('M41 66H55V74H41Z', orpiment, 2);

export const helmet = (metal = iron, plume = cinnabar, trim = orpiment): Drawing =>
  bold(stroke('48 20 5, 49 8 9, 38 0 12, 22 4 9, 12 18 1'), plume) +
  bold('M17 64Q11 18 48 16Q85 18 79 64L67 78L64 52Q48 44 32 52L29 78Z', metal) +
  dim('M50 17Q83 20 78 63L67 76L64.500 52Q58 48.500 50 48Z') +
  bold('M20 47Q48 30 76 47L74 36Q48 19 22 36Z', trim, 2) +
  ball(48, 34, 6, cinnabar, 2);

/**
 * The outline serves both to paint the metal and to clip the pattern, so the two cannot drift
 * apart.
 */
const body = 'M26 12L39 17Q48 26 57 17L70 12L88 30L75 45V82Q48 92 21 82V45L8 30Z';
/**
 * Calls draw for seven rows, the first at y 30 and each next one dy lower, and passes 1 for odd
 * rows so that they can be shifted. With dy 9 the last row is at 84.
 */
const rows = (dy: number, draw: (y: number, odd: number) => string): string => Array.from({ length: 7 }, (_, i) => draw(30 + i * dy, i % 2)).join('');
/** What armour is made of. */
const weaves: Record<string, (metal: string) => Drawing> = {
  plates: () =>
    drawn('M22 48H74M22 58H74M22 68H74M22 78H74', ink, 2) +
    drawn('M34 49V57M48 49V57M62 49V57M28 59V67M41 59V67M55 59V67M68 59V67M34 69V77M48 69V77M62 69V77', ink, 1.4),
  // Arcs are 12 wide. Even rows hold seven, from x 8 to 92, and odd rows six, from 14 to 86; the
  // shift by half an arc makes the scales interlock.
  scales: () =>
    drawn(
      rows(9, (y, odd) => `M${odd ? 14 : 8} ${y}${'q6 9 12 0'.repeat(odd ? 6 : 7)}`),
      ink,
      1.7,
    ),
  // A dash of .1 with a gap of 7.4 breaks each line into specks 7.5 apart. Odd rows start 4
  // further left, about half that pitch, which staggers them.
  chain: (metal) =>
    drawn(
      rows(8, (y, odd) => `M${odd ? 8 : 12} ${y}H90`),
      tone(metal, -0.55),
      3.6,
      { 'stroke-dasharray': '.1 7.4' },
    ),
  bands: () => drawn('M14 40H82M20 52H76M20 64H76M20 76H76', ink, 2) + drawn('M14 45H82M20 57H76M20 69H76', ink, 1, { 'stroke-dasharray': '2 4' }),
  mirrors: (metal) =>
    drawn('M20 66H76M48 22V66M22 76H74', ink, 2) +
    ball(34, 46, 10, tone(metal, 0.5), 2) +
    ball(62, 46, 10, tone(metal, 0.5), 2) +
    bold('M20 64H76V71H20Z', cinnabarDark, 2),
  cloth: (metal) => drawn('M38 17L56 50L50 84M58 17L42 46', tone(metal, -0.5), 3.4) + bold('M20 58H76V66H20Z', tone(metal, -0.5), 2),
};

/**
 * The weave has to be a key of weaves, as its entry is called directly. A round badge appears by
 * default with plates alone; an empty string removes it there, and a drawing adds one to any
 * weave. The pattern is clipped to the outline before shade, collar and badge go on top.
 */
export const armour = (
  metal = iron,
  trim = orpiment,
  cloth = cinnabar,
  weave = 'plates',
  badge: Drawing = weave === 'plates' ? ball(48, 37, 8, trim, 2.2) : '',
): Drawing =>
  bold('M22 80L18 92Q48 98 78 92L74 80Z', cloth) +
  bold(body, metal) +
  clipTo([body], weaves[weave](metal)) +
  dim('M62 15L70 13L87 30L74.500 44.500V81Q66 85 58 86Z') +
  drawn('M40 19Q48 27 56 19', trim, 3.4) +
  badge;

/**
 * Scaled by .58 and moved by 20, a picture centred on x 48 lands at 20 + 27.84 = 47.84, almost on
 * the shield's axis. The shade comes last so that it covers beast and ground alike.
 */
export const shield = (ground = azurite): Drawing =>
  bold('M48 4L84 17Q86 62 48 93Q10 62 12 17Z', ground) +
  drawn('M48 13L75 23Q76 58 48 82Q20 58 21 23Z', orpiment, 3) +
  placed('translate(20 17) scale(.58)', tiger()) +
  dim('M48 5L83 18Q85 62 48 92Z', 0.16);

export const boot = (leather = wood, trim = orpiment, sole = ink): Drawing =>
  bold('M30 8H59V54Q62 62 76 66Q88 70 88 84H26Q28 70 30 58Z', leather) +
  dim('M48 9H58V55Q62 63 76 67Q87 71 87 83H60Q48 66 48 48Z') +
  bold('M24 83H89V90Q56 96 24 90Z', sole, 1.4) +
  bold('M27 6H62V18H27Z', trim, 2.2) +
  drawn('M46 56Q54 64 66 66M42 66Q50 72 60 72', ink, 2);

/**
 * The studs follow the curve of the rim: the cosine gives y 68.6 at x 42 and 54 but 62.1 at 20 and
 * 76. A new stud needs only its x.
 */
export const drum = (): Drawing =>
  bold('M14 36V64Q48 88 82 64V36Z', cinnabar) +
  dim('M58 38H81V63Q70 71 58 74Z') +
  oval(48, 35, 34, 14, shell) +
  [20, 31, 42, 54, 65, 76].map((x) => ball(x, 60 + 9 * Math.cos((x - 48) / 21), 3, orpiment, 1.2)).join('') +
  rod('M58 31L88 6', woodLight, 3.4) +
  rod('M38 31L8 6', woodLight, 3.4) +
  ball(58, 31, 4.6, cinnabarDark, 2) +
  ball(38, 31, 4.6, cinnabarDark, 2);

export const whip = (handle = cinnabar, cord = woodLight): Drawing =>
  rod('M38 54Q40 8 68 10Q94 14 86 38Q78 58 60 46Q48 34 64 28', cord, 3.2) +
  bold(stroke('10 92 9, 24 74 9, 40 52 6.5'), handle) +
  drawn('M14 82L21 88M20 75L27 81M26 67L33 73', orpiment, 2.4) +
  ball(11, 91, 5.5, orpiment, 2);

/**
 * An empty word leaves the cloth bare, without a call to sign.
 */
export const flag = (colour = cinnabar, word = ''): Drawing =>
  bold('M24 12L88 15L76 36L88 57L24 60Z', colour) +
  drawn('M30 18L78 20M30 54L78 52', orpiment, 2) +
  rod('M21 10V94', wood, 3.4) +
  ball(21, 7, 5.4, orpiment, 2) +
  (word ? sign(word, 51, 36, 34, shell) : '');

export const hammer = (head = iron, shaft = wood): Drawing =>
  rod('M26 92L58 32', shaft, 7) +
  bold('M30 18L68 4L82 34L44 50Z', head) +
  dim('M35.500 30L74.500 16L81 33.500L44.500 48.500Z') +
  drawn('M39 20L64 11', tone(head, 0.5), 3) +
  drawn('M28 76L36 80M32 69L40 73', woodDark, 2.4);

/** The head of a polearm, drawn about the pole's top at (48, 40). */
const onPole = (head: Drawing, pole = wood): Drawing =>
  placed(
    'translate(48 5) scale(1.42) translate(-48 0)',
    rod('M48 62V36', pole, 3.6) +
      head +
      bold(stroke('45 46 5, 38 52 7, 36 61 1') + stroke('51 46 5, 58 52 7, 60 61 1'), cinnabar, 1.4) +
      bold('M42 38H54L52 47H44Z', orpiment, 1.6),
  );

/**
 * The mount keeps x 48 in place and maps y to 5 + 1.42y, so the point at y 2 lands at 7.84. A head
 * must reach down to about 38, where the collar covers its foot.
 */
export const spear = (steel = ironLight, pole = wood): Drawing =>
  onPole(bold('M48 2L59 26L53 38H43L37 26Z', steel, 1.9) + fill('M48 5L57.500 26L52.500 36.700H48Z', tone(steel, -0.28)), pole);

export const snakeSpear = (steel = ironLight, pole = wood): Drawing =>
  onPole(bold('M47 1Q57 9 51 16Q45 22 53 28Q55 34 52 39H44Q38 32 44 25Q50 19 43 13Q41 7 47 1Z', steel, 1.9), pole);

export const halberd = (steel = ironLight, pole = wood, twin = false): Drawing => {
  // Built once so that the twin form can reuse it: the matrix maps x to 96 - x, taking the blade's
  // tip from 72 to 24. The spike is added last and covers the inner ends.
  const moon = bold('M52 14L60 16Q70 12 72 2Q88 20 72 40Q70 32 60 29L52 31Z', steel, 1.9);
  return onPole((twin ? placed('matrix(-1 0 0 1 96 0)', moon) : '') + moon + bold('M48 -1L55 16L52 38H44L41 16Z', steel, 1.9), pole);
};

export const glaive = (steel = ironLight, pole = wood): Drawing =>
  onPole(
    bold('M43 38Q36 16 56 0Q78 -2 82 10Q68 10 64 18Q66 22 72 23Q62 26 60 31Q58 38 53 39Z', steel, 1.9) + drawn('M48 34Q46 16 62 6', orpiment, 2.6),
    pole,
  );

export const axe = (steel = iron, pole = wood): Drawing =>
  rod('M40 94V8', pole, 6) +
  bold('M42 14L58 16Q74 10 80 -1Q98 28 80 56Q72 44 58 40L42 42Z', steel) +
  drawn('M79 6Q90 28 79 49', shell, 3.4) +
  bold('M34 16H46V40H34Z', orpiment, 2);

/**
 * The pommel is an open ring: a circle 6 wide in ink under one 2.6 wide in the guard's colour
 * leaves 1.7 of ink on either side, and the absent fill keeps the hole clear.
 */
export const sabre = (steel = ironLight, guard = orpiment, grip = cinnabar): Drawing =>
  placed(
    'rotate(24 48 48)',
    bold('M41 66Q36 30 44 2Q62 16 58 44Q57 56 55 66Z', steel) +
      fill('M49 64Q56 34 46 6Q60 18 56.700 44Q56 56 54 64Z', tone(steel, -0.28)) +
      bold('M34 64H62V71H34Z', guard) +
      bold('M43 71H53L52 88H44Z', grip) +
      drawn('M44 76H52M44 82H52', ink, 1.8) +
      `<circle cx="48" cy="92" r="5" fill="none" stroke="${ink}" stroke-width="6"/><circle cx="48" cy="92" r="5" fill="none" stroke="${guard}" stroke-width="2.600"/>`,
  );

export const club = (colour = wood): Drawing =>
  placed(
    'rotate(40 48 48)',
    bold('M44 96L40 22Q40 2 48 2Q56 2 56 22L52 96Z', colour) + dim('M49 4Q55 4 55 22L51.500 94H49Z') + drawn('M43 76H53M43 84H53', cinnabarDark, 3),
  );

/**
 * The chain is one curve drawn twice, in solid ink 6 wide and then in steel dashes of 3, so ink
 * shows in the gaps and separates the links. The spiked head comes later and hides the chain's
 * end.
 */
export const flail = (): Drawing =>
  rod('M14 90L46 50', wood, 6) +
  drawn('M47 49Q52 30 64 34', ink, 6) +
  drawn('M47 49Q52 30 64 34', ironLight, 3, { 'stroke-dasharray': '3 3' }) +
  bold('M70 6L75 16L87 13L85 25L95 32L85 40L87 52L75 50L69 60L62 50L50 52L53 40L43 33L53 26L51 13L62 16Z', iron) +
  ball(69, 33, 13, tone(iron, 0.18), 1.6) +
  fill(stroke('61 30 1, 63 25 4, 69 23 1'), goldLight);

export const pair = crossed;
/**
 * Drawn upright, then turned 45 degrees about 48 48. The tip at y -8 lies 56 above that centre and
 * ends near 87.6 8.4, so a point above the square comes back inside it.
 */
export const arrow = (tail = cinnabar, steel = ironLight): Drawing =>
  placed(
    'rotate(45 48 48)',
    rod('M48 12V90', woodLight, 3) + bold('M48 -8L57 14L48 10L39 14Z', steel) + bold('M46 70L36 78V96L46 88ZM50 70L60 78V96L50 88Z', tail, 2),
  );

/** A cloth shoe with a turned-up toe. */
export const shoe = (cloth = azurite, trim = orpiment): Drawing =>
  bold('M8 50Q22 40 40 46Q50 62 70 58Q84 54 88 40Q98 60 84 78H14Q4 66 8 50Z', cloth) +
  dim('M60 60Q82 58 89 44Q95 62 83 77H50Q62 70 60 60Z') +
  oval(25, 48, 16, 7, tone(cloth, -0.55), 2) +
  bold('M12 76H86L80 88Q46 93 14 88Z', shell, 2) +
  drawn('M14 56Q32 58 44 56Q56 68 72 64', trim, 3) +
  drawn('M56 72q6 -8 12 0', trim, 2.6);

export const sandal = (straw = '#cfa75a'): Drawing =>
  placed(
    'rotate(-24 48 48)',
    oval(48, 48, 22, 44, straw) +
      drawn('M30 26H66M28 36H68M27 46H69M27 56H69M28 66H68M31 76H65', tone(straw, -0.4), 2.4) +
      rod('M28 56Q34 28 48 22Q62 28 68 56', tone(straw, -0.3), 4) +
      rod('M48 22V12', tone(straw, -0.3), 3),
  );

export const horseshoe = (metal = iron): Drawing =>
  bold('M14 88Q0 8 48 6Q96 8 82 88L62 90Q76 28 48 27Q20 28 34 90Z', metal) +
  dim('M54 7Q95 10 81 87L63 89Q76 32 54 27Z', 0.2) +
  each('20 72, 16 50, 24 29, 40 17, 57 17, 73 29, 80 50, 76 72', (x, y) => ball(x, y, 3.4, tone(metal, -0.6), 1)) +
  drawn('M18 62Q14 22 44 12', tone(metal, 0.5), 2.6);

export const saddle = (leather = wood, trim = orpiment): Drawing =>
  bold('M18 40L12 78Q48 90 84 78L78 40Z', tone(leather, -0.3)) +
  drawn('M18 72Q48 82 78 72', trim, 3) +
  bold('M8 24Q8 10 20 14Q34 34 54 34Q72 32 78 10Q92 6 90 24Q84 56 50 56Q16 54 8 24Z', leather) +
  dim('M62 33Q74 28 79 10Q91 8 89 24Q84 52 56 55Q70 46 62 33Z') +
  drawn('M14 18Q26 42 52 42Q78 40 85 14', trim, 3.6) +
  rod('M48 56V84', tone(leather, -0.4), 5) +
  ball(48, 84, 6, trim, 2);

/**
 * The loop is one path lined twice, 15 wide in ink and 9.6 in metal, which leaves 2.7 of outline
 * on each side. The tread is laid over its lower edge.
 */
export const stirrup = (metal = iron): Drawing =>
  rod('M48 2V24', wood, 8) +
  bold('M40 16H56V28H40Z', tone(metal, -0.2)) +
  drawn('M48 30Q16 44 22 78H74Q80 44 48 30Z', ink, 15) +
  drawn('M48 30Q16 44 22 78H74Q80 44 48 30Z', metal, 9.6) +
  bold('M12 74H84V88Q48 94 12 88Z', metal) +
  dim('M60 75H83V87.500Q72 90 60 91Z') +
  drawn('M18 80H78', tone(metal, 0.5), 2.6);

/**
 * The arms are mirror images, x against 96 - x, written out separately because their shades
 * differ. The rivet goes last, over the crossing.
 */
export const tongs = (metal = iron): Drawing =>
  placed(
    'rotate(32 48 48)',
    bold('M40 40Q24 20 38 2L46 8Q38 22 52 38L66 92H56Z', metal) +
      bold('M56 40Q72 20 58 2L50 8Q58 22 44 38L30 92H40Z', tone(metal, 0.2)) +
      ball(48, 42, 5.5, orpiment, 2) +
      drawn('M33 78L40 80M56 80L63 78', cinnabar, 5),
  );

export const ladder = (timber = woodLight): Drawing =>
  rod('M26 94L40 4M62 94L70 4', timber, 6) + rod('M30 82H64M33 66H66M36 50H67M38 34H68M40 18H70', timber, 4);

/**
 * The mouth's radius of 16 is half the width of the last touch, 32; change both together or the
 * bell and its opening no longer fit.
 */
export const horn = (colour = orpiment): Drawing =>
  bold(stroke('8 62 5, 26 76 9, 50 74 15, 70 54 22, 80 22 32'), colour) +
  oval(81, 16, 16, 7, tone(colour, -0.5)) +
  drawn('M30 70L34 82M54 60L64 74', cinnabar, 5) +
  rod('M32 80Q54 98 66 72', cinnabar, 2.4);

/** A drill that a cord turns. */
export const drill = (metal = iron, wheel = woodLight): Drawing =>
  drawn('M10 40Q48 12 86 40', ink, 3) +
  rod('M48 4V66', wood, 5) +
  bold('M42 64H54L48 96Z', metal, 2.2) +
  bold('M26 56Q48 48 70 56V64Q48 72 26 64Z', wheel) +
  rod('M8 40H88', woodLight, 4.4) +
  ball(48, 6, 6, cinnabar, 2);

/**
 * Three coils are listed from top to bottom, so each lower one overlaps the one above. A coil is
 * three ellipses: ink 12 wide, colour 7 wide, then short dashes of a second shade for the twist.
 * The loose end repeats the widths 12 and 7 to match.
 */
export const rope = (colour = orpiment): Drawing =>
  each(
    '48 30, 48 44, 48 58',
    (x, y) =>
      `<ellipse cx="${x}" cy="${y}" rx="36" ry="18" fill="none" stroke="${ink}" stroke-width="12"/><ellipse cx="${x}" cy="${y}" rx="36" ry="18" fill="none" stroke="${colour}" stroke-width="7"/><ellipse cx="${x}" cy="${y}" rx="36" ry="18" fill="none" stroke="${tone(colour, -0.45)}" stroke-width="7" stroke-dasharray="1.600 6"/>`,
  ) +
  drawn('M76 68Q88 80 80 96', ink, 12) +
  drawn('M76 68Q88 80 80 96', colour, 7) +
  bold('M72 90H88V97H72Z', cinnabar, 2);
