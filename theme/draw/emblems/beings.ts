import { horseHead, type Horse } from '../horse.ts';
import { clipTo, disc, drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import { azurite, azuriteDark, cinnabar, ink, malachite, orpiment, shell, skin, soot, woodDark } from '../palette.ts';
import { stroke } from '../pen.ts';
import { cast } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { bust } from '../people/person.ts';
import { troops } from '../figures/troops.ts';
import { ball, bold, dim } from './bold.ts';

export const tiger = (coat = orpiment): Drawing =>
  bold('M16 26Q12 6 30 14Q48 8 66 14Q84 6 80 26Q88 48 76 64Q62 84 48 84Q34 84 20 64Q8 48 16 26Z', coat) +
  drawn('M40 18H56M38 26H58M41 34H55M48 16V36', ink, 4) +
  drawn('M14 46L26 48M16 58L27 56M82 46L70 48M80 58L69 56', ink, 3.6) +
  mirrored(bold('M26 42Q34 36 40 46Q32 50 26 42Z', shell, 2) + disc(34, 44, 3, ink)) +
  bold('M42 54H54L48 61Z', cinnabar, 2) +
  drawn('M48 61V67Q40 76 32 68M48 67Q56 76 64 68', ink, 3);

export const beast = (coat = azurite, horn = orpiment): Drawing =>
  bold('M18 34L8 10L30 20Q48 12 66 20L88 10L78 34Q88 60 68 76L48 90L28 76Q8 60 18 34Z', coat) +
  dim('M48 16Q58 16 66 21L86 12L77 34Q87 60 67 75L48 88Z', 0.18) +
  bold('M36 20L48 -2L60 20L48 28Z', horn) +
  mirrored(bold('M22 40Q34 34 42 46Q30 52 22 40Z', shell, 2) + disc(33, 43, 3.4, cinnabar)) +
  bold('M34 62Q48 54 62 62L58 75L48 71L38 75Z', soot, 2) +
  fill('M38 62L42 70L45 61ZM58 62L54 70L51 61Z', shell) +
  drawn('M44 52L48 56L52 52', ink, 2.6);

export const dragon = (scales = malachite, mane = orpiment): Drawing =>
  bold(stroke('82 86 2, 64 91 10, 40 85 15, 30 68 17, 46 54 19, 64 46 19, 62 28 20, 46 20 20'), scales) +
  drawn('M70 89Q44 86 36 70Q40 58 58 50Q72 44 64 30', mane, 3.2, { 'stroke-dasharray': '4 5' }) +
  bold('M56 12Q40 4 26 12L8 22Q4 30 12 34L30 36Q48 40 58 28Z', scales) +
  bold('M44 10Q54 -4 74 0Q62 4 58 14Z', mane, 2) +
  bold('M56 16Q70 8 84 16Q70 16 62 24Z', mane, 2) +
  disc(32, 20, 4.4, shell) +
  disc(31, 20, 2.4, ink) +
  drawn('M8 28Q20 30 34 28', ink, 2.4) +
  drawn('M14 36Q6 46 12 54M22 38Q20 50 28 56', mane, 2.6);

export const horse = (looks: Partial<Horse> = {}): Drawing =>
  placed('translate(0 8) scale(.92)', horseHead({ coat: '#b5391f', mane: '#3a0f08', bridle: orpiment, flow: 'short', ...looks }));

export const whiteHorse = (): Drawing => horse({ coat: '#e9e0cc', mane: '#5b4a3c', bridle: azurite });

/** Somebody of the cast, head and shoulders. */
export function person(name: string): Drawing {
  const number = Number(Object.keys(cast).find((number) => cast[Number(number)].name === name));
  return clipTo(['M-2 -10H98V95H-2Z'], placed('translate(-9 -14) scale(.57)', bust(complete(cast[number], number))));
}

export const general = (): Drawing => person('张辽');
export const lady = (): Drawing => person('貂蝉');
export const lord = (): Drawing => person('孙权');

export const people = (): Drawing =>
  ball(26, 34, 13, skin) +
  bold('M4 86Q4 53 26 53Q42 53 46 64L42 86Z', azurite) +
  ball(70, 34, 13, skin) +
  bold('M92 86Q92 53 70 53Q54 53 50 64L54 86Z', malachite) +
  mirrored(fill('M14 32Q14 18 26 18Q38 18 38 32Q26 24 14 32Z', ink)) +
  ball(48, 40, 15, skin) +
  fill('M33 38Q32 22 48 22Q64 22 63 38Q48 28 33 38Z', ink) +
  ball(48, 20, 5, ink, 0) +
  bold('M20 94Q20 62 48 62Q76 62 76 94Z', cinnabar) +
  drawn('M40 63L48 78L56 63', shell, 4);

export const soldiers = (): Drawing => {
  const man = (x: number, y: number, colour: string): Drawing => placed(`translate(${x} ${y}) scale(.9)`, troops[2].strike(colour)[0]);
  return man(20, 82, azurite) + man(62, 82, malachite) + man(41, 93, cinnabar);
};

const wing = (colour: string, vein: string): Drawing =>
  bold('M46 86Q8 82 2 18Q13 30 20 30Q13 16 18 4Q25 22 35 27Q33 16 38 9Q47 34 46 86Z', colour) +
  drawn('M42 74Q20 62 13 38M43 60Q29 46 26 24M44 46Q38 36 37 22', vein, 2.4);

export const wings = (colour = shell, vein = azurite): Drawing => mirrored(wing(colour, vein));

export const feather = (colour = malachite, eye = azuriteDark): Drawing =>
  bold('M20 90Q10 40 40 16Q60 0 84 6Q90 38 66 62Q46 80 20 90Z', colour) +
  dim('M22 88Q54 60 83 7Q88 38 66 61Q46 79 22 88Z', 0.2) +
  drawn('M14 94Q44 56 72 20', woodDark, 3) +
  ball(66, 26, 9, orpiment, 2) +
  disc(66, 26, 4.5, eye);

/** A man of bronze with the points on which the doctors practise. */
export const figurine = (
  metal: string,
  points: readonly (readonly [number, number])[] = [
    [48, 24],
    [48, 38],
    [48, 50],
    [48, 62],
  ],
): Drawing =>
  ball(48, 18, 14, metal) +
  bold('M34 34Q48 28 62 34L84 60L76 66L62 52L60 92H50L48 68L46 92H36L34 52L20 66L12 60Z', metal) +
  ball(48, 4, 5, metal, 2) +
  drawn(`M${points.map((point) => point.join(' ')).join('L')}`, cinnabar, 2.4) +
  points.map(([x, y]) => disc(x, y, 3.4, cinnabar)).join('');
