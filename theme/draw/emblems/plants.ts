import { drawn, type Drawing } from '../paint.ts';
import { cinnabar, malachite, malachiteLight, murex, ochre, ochreDark, shell, tone, wood } from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, each, rod } from './bold.ts';

const leaf = (x: number, y: number, turn: number, colour = malachite): Drawing => {
  const [dx, dy] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  return bold(stroke(`${x} ${y} 1, ${x + 13 * dx} ${y + 13 * dy} 10, ${x + 28 * dx} ${y + 28 * dy} 1`), colour, 2);
};

export const bamboo = (): Drawing =>
  rod('M30 96V2', malachite, 11) +
  rod('M62 96V14', malachiteLight, 9) +
  drawn('M24 28H36M24 58H36M57 42H67M57 72H67', tone(malachite, -0.5), 3) +
  leaf(34, 28, 30) + leaf(34, 28, 70) + leaf(26, 58, 130) + leaf(66, 42, 10) + leaf(66, 42, 55) + leaf(58, 72, 140);

/** Wolfberries on their twig. */
export const berries = (): Drawing =>
  rod('M10 10Q46 14 80 44', wood, 4) +
  leaf(22, 12, -20) + leaf(44, 20, -40) + leaf(66, 33, -30) +
  each('20 30, 38 42, 56 54, 74 68, 34 68', (x, y) => drawn(`M${x} ${y - 16}V${y}`, malachite, 3) + bold(`M${x} ${y - 10}Q${x + 13} ${y + 4} ${x} ${y + 20}Q${x - 13} ${y + 4} ${x} ${y - 10}Z`, cinnabar, 2.2));

export const grapes = (skin = murex): Drawing =>
  rod('M48 4V26', wood, 4) +
  leaf(50, 12, 12) + leaf(46, 12, 168) +
  each('24 34, 41 32, 58 34, 74 38, 32 50, 50 50, 66 54, 40 66, 58 68, 48 83', (x, y) => ball(x, y, 10.5, skin, 2.2) + ball(x - 3, y - 3, 2, tone(skin, 0.6), 0));

/** The horn of a rhinoceros. */
export const horn = (): Drawing =>
  bold(stroke('46 86 46, 42 60 36, 48 34 22, 72 6 1'), '#7a5a44') +
  drawn('M32 74Q46 80 62 74M32 60Q44 66 57 58M36 46Q46 50 56 43', '#3d2a1e', 2.6) +
  bold('M14 82Q48 72 80 82L84 94H10Z', ochreDark);

/** A caterpillar in winter, a herb in summer. */
export const cordyceps = (): Drawing =>
  bold(stroke('66 48 8, 76 28 9, 88 4 3'), '#6b4226', 2.2) +
  bold(stroke('6 84 13, 28 82 20, 50 68 21, 68 48 16'), ochre) +
  drawn('M17 74L20 94M29 71L34 91M40 65L48 83M50 57L60 74M58 48L69 62', '#6b4226', 2.4) +
  ball(8, 84, 8, '#8a5a2c', 2.2) + ball(6, 82, 2, shell, 0);
