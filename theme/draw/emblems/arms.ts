import { drawn, fill, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, goldLight, ink, iron, ironLight, orpiment, shell, tone, wood, woodDark, woodLight } from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, dim, oval, rod, sign } from './bold.ts';
import { tiger } from './beings.ts';

export const sword = (steel = ironLight, guard = orpiment, grip = cinnabar): Drawing =>
  bold('M41 62V16L48 3L55 16V62Z', steel) +
  fill('M48 5L53.700 17V61H48Z', tone(steel, -0.28)) +
  bold('M30 60Q48 54 66 60L64 69Q48 64 32 69Z', guard) +
  bold('M43.500 67H52.500V84H43.500Z', grip) +
  drawn('M44 72.500H52M44 78H52', ink, 1.8) +
  ball(48, 88, 5.5, guard);

const crossed = (weapon: Drawing): Drawing => placed('rotate(-38 48 50)', weapon) + placed('rotate(38 48 50)', weapon);
export const swords = (): Drawing => crossed(sword());

export const bow = (colour = wood, tip = orpiment): Drawing =>
  drawn('M28 7L32 91', shell, 2) +
  rod('M8 54L84 46', woodLight, 2.6) +
  bold('M82 38L96 45L84 53Z', ironLight, 2) +
  bold(stroke('27 4 4, 46 14 7, 60 32 9, 63 48 10, 60 64 9, 50 82 7, 31 94 4'), colour) +
  bold('M59 41L67 40L68 56L60 56Z', tip, 1.8) +
  bold('M8 54L2 48L14 48L19 53L14 59L4 60Z', cinnabar, 1.6);

export const helmet = (metal = iron, plume = cinnabar, trim = orpiment): Drawing =>
  bold(stroke('48 20 5, 49 8 9, 38 0 12, 22 4 9, 12 18 1'), plume) +
  bold('M17 64Q11 18 48 16Q85 18 79 64L67 78L64 52Q48 44 32 52L29 78Z', metal) +
  dim('M50 17Q83 20 78 63L67 76L64.500 52Q58 48.500 50 48Z') +
  bold('M20 47Q48 30 76 47L74 36Q48 19 22 36Z', trim, 2) +
  ball(48, 34, 6, cinnabar, 2);

export const armour = (metal = iron, trim = orpiment, cloth = cinnabar): Drawing =>
  bold('M22 80L18 92Q48 98 78 92L74 80Z', cloth) +
  bold('M26 12L39 17Q48 26 57 17L70 12L88 30L75 45V82Q48 92 21 82V45L8 30Z', metal) +
  drawn('M22 48H74M22 58H74M22 68H74M22 78H74', ink, 2) +
  drawn('M34 49V57M48 49V57M62 49V57M28 59V67M41 59V67M55 59V67M68 59V67M34 69V77M48 69V77M62 69V77', ink, 1.4) +
  dim('M62 15L70 13L87 30L74.500 44.500V81Q66 85 58 86Z') +
  drawn('M40 19Q48 27 56 19', trim, 3.4) +
  ball(48, 37, 8, trim, 2.2);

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

export const drum = (): Drawing =>
  bold('M14 36V64Q48 88 82 64V36Z', cinnabar) +
  dim('M58 38H81V63Q70 71 58 74Z') +
  oval(48, 35, 34, 14, shell) +
  [20, 31, 42, 54, 65, 76].map((x) => ball(x, 60 + 9 * Math.cos((x - 48) / 21), 3, orpiment, 1.2)).join('') +
  rod('M58 31L88 6', woodLight, 3.4) + rod('M38 31L8 6', woodLight, 3.4) +
  ball(58, 31, 4.6, cinnabarDark, 2) + ball(38, 31, 4.6, cinnabarDark, 2); // prettier-ignore

export const whip = (handle = cinnabar, cord = woodLight): Drawing =>
  rod('M38 54Q40 8 68 10Q94 14 86 38Q78 58 60 46Q48 34 64 28', cord, 3.2) +
  bold(stroke('10 92 9, 24 74 9, 40 52 6.5'), handle) +
  drawn('M14 82L21 88M20 75L27 81M26 67L33 73', orpiment, 2.4) +
  ball(11, 91, 5.5, orpiment, 2);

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

/** A spearhead, blade or axe on a pole, by its outline about the pole's top at (48, 40). */
const onPole = (blade: Drawing, pole = wood): Drawing =>
  rod('M48 94V36', pole, 5) + bold('M42 38H54L52 46H44Z', orpiment, 2) + bold(stroke('45 46 6, 38 52 8, 36 62 1') + stroke('51 46 6, 58 52 8, 60 62 1'), cinnabar, 1.8) + blade;

export const spear = (steel = ironLight, pole = wood): Drawing => onPole(bold('M48 2L59 26L53 38H43L37 26Z', steel) + fill('M48 5L57.500 26L52.500 36.700H48Z', tone(steel, -0.28)), pole);
export const snakeSpear = (steel = ironLight, pole = wood): Drawing =>
  onPole(bold('M47 1Q57 9 51 16Q45 22 53 28Q55 34 52 39H44Q38 32 44 25Q50 19 43 13Q41 7 47 1Z', steel), pole);
export const halberd = (steel = ironLight, pole = wood, twin = false): Drawing => {
  const moon = bold('M52 14L60 16Q70 12 72 2Q88 20 72 40Q70 32 60 29L52 31Z', steel);
  return onPole((twin ? placed('matrix(-1 0 0 1 96 0)', moon) : '') + moon + bold('M48 -1L55 16L52 38H44L41 16Z', steel), pole);
};
export const glaive = (steel = ironLight, pole = wood): Drawing =>
  onPole(bold('M43 38Q36 16 56 0Q78 -2 82 10Q68 10 64 18Q66 22 72 23Q62 26 60 31Q58 38 53 39Z', steel) + drawn('M48 34Q46 16 62 6', orpiment, 2.6), pole);
export const axe = (steel = iron, pole = wood): Drawing =>
  rod('M40 94V8', pole, 6) + bold('M42 14L58 16Q74 10 80 -1Q98 28 80 56Q72 44 58 40L42 42Z', steel) + drawn('M79 6Q90 28 79 49', shell, 3.4) + bold('M34 16H46V40H34Z', orpiment, 2);
export const sabre = (steel = ironLight, guard = orpiment, grip = cinnabar): Drawing =>
  placed(
    'rotate(24 48 48)',
    bold('M41 66Q36 30 44 2Q62 16 58 44Q57 56 55 66Z', steel) + fill('M49 64Q56 34 46 6Q60 18 56.700 44Q56 56 54 64Z', tone(steel, -0.28)) +
      bold('M34 64H62V71H34Z', guard) + bold('M43 71H53L52 88H44Z', grip) + drawn('M44 76H52M44 82H52', ink, 1.8) + `<circle cx="48" cy="92" r="5" fill="none" stroke="${ink}" stroke-width="6"/><circle cx="48" cy="92" r="5" fill="none" stroke="${guard}" stroke-width="2.600"/>`,
  ); // prettier-ignore
export const club = (colour = wood): Drawing => placed('rotate(40 48 48)', bold('M44 96L40 22Q40 2 48 2Q56 2 56 22L52 96Z', colour) + dim('M49 4Q55 4 55 22L51.500 94H49Z') + drawn('M43 76H53M43 84H53', cinnabarDark, 3));
export const flail = (): Drawing =>
  rod('M14 90L46 50', wood, 6) + drawn('M47 49Q52 30 64 34', ink, 6) + drawn('M47 49Q52 30 64 34', ironLight, 3, { 'stroke-dasharray': '3 3' }) +
  bold('M70 6L75 16L87 13L85 25L95 32L85 40L87 52L75 50L69 60L62 50L50 52L53 40L43 33L53 26L51 13L62 16Z', iron) + ball(69, 33, 13, tone(iron, 0.18), 1.6) + fill(stroke('61 30 1, 63 25 4, 69 23 1'), goldLight); // prettier-ignore
export const pair = crossed;
export const arrow = (tail = cinnabar, steel = ironLight): Drawing =>
  placed('rotate(45 48 48)', rod('M48 12V90', woodLight, 3) + bold('M48 -8L57 14L48 10L39 14Z', steel) + bold('M46 70L36 78V96L46 88ZM50 70L60 78V96L50 88Z', tail, 2));
