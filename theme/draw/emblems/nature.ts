import { disc, drawn, fill, placed, type Drawing } from '../paint.ts';
import { azuriteDark, azuriteLight, cinnabar, goldLight, ink, iron, malachite, malachiteLight, ochreDark, orpiment, shell, tone, wood, woodLight } from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, dim, oval, ring } from './bold.ts';

export const sun = (): Drawing =>
  [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => placed(`rotate(${turn} 48 48)`, bold('M40 19L48 0L56 19Z', orpiment, 2.2))).join('') + ball(48, 48, 27, cinnabar) + drawn('M30 54Q38 44 48 51Q58 58 66 47M34 63Q42 57 50 62Q57 66 63 60', orpiment, 4);

export const bolt = (colour = orpiment): Drawing => bold('M58 2L16 54H43L34 95L82 38H55Z', colour) + fill('M58 3L54.500 38H81L36 92L48 54L44 53Z', tone(colour, -0.25), 0.8);

/** The northern dipper. */
export const dipper = (): Drawing =>
  ball(48, 48, 44, azuriteDark) + drawn('M15 36L32 29L47 38L60 47L57 66L78 70L82 49L60 47', goldLight, 2.6) + [[15, 36], [32, 29], [47, 38], [60, 47], [57, 66], [78, 70], [82, 49]].map(([x, y]) => ball(x, y, 6.4, goldLight, 2)).join('');

export const flame = (colour = cinnabar, heart = orpiment): Drawing =>
  bold('M28 88Q8 66 24 44Q28 51 34 51Q23 26 50 3Q48 26 64 39Q69 33 67 25Q90 47 78 74Q72 88 59 91H38Z', colour) + fill('M38 88Q27 72 44 53Q46 63 53 63Q64 78 56 88Z', heart);

export const logs = (bark = wood): Drawing =>
  [[20, 66], [46, 66], [33, 42]].map(([x, y]) => bold(`M${x - 4} ${y - 13}L${x + 37} ${y - 28}L${x + 43} ${y - 6}L${x + 3} ${y + 12}Z`, bark) + ball(x, y, 13, tone(bark, 0.4)) + ring(x, y, 6, tone(bark, -0.3), 2.4)).join('');

export const rice = (grain = orpiment): Drawing =>
  bold(stroke('46 96 5, 45 66 5, 50 34 4, 66 6 1.5'), malachite, 2) + bold(stroke('45 78 1, 30 66 9, 12 64 1'), malachiteLight, 2) +
  [[33, 56, -38], [58, 58, 42], [35, 38, -34], [62, 42, 46], [43, 20, -20], [68, 26, 50]].map(([x, y, turn]) => placed(`rotate(${turn} ${x} ${y})`, oval(x, y, 8, 13, grain, 2.2) + drawn(`M${x} ${y - 8}V${y + 7}`, tone(grain, -0.4), 1.8))).join(''); // prettier-ignore

/** Bars of metal in a heap. */
export const bars = (metal = iron): Drawing => {
  const bar = (x: number, y: number): Drawing =>
    bold(`M${x} ${y}L${x + 10} ${y - 12}H${x + 46}L${x + 36} ${y}Z`, tone(metal, 0.4), 2.2) + bold(`M${x} ${y}H${x + 36}L${x + 38} ${y + 16}H${x - 2}Z`, metal, 2.2) + bold(`M${x + 36} ${y}L${x + 46} ${y - 12}L${x + 49} ${y + 2}L${x + 38} ${y + 16}Z`, tone(metal, -0.35), 2.2);
  return bar(6, 66) + bar(46, 66) + bar(24, 36);
};

export const ore = (colour = iron): Drawing =>
  bold('M8 74L18 40L40 20L66 16L88 42L90 72L62 88L28 88Z', colour) + fill('M66 17L87 42L89 71L62 87L58 54Z', tone(colour, -0.3)) + fill('M18 41L40 21L64 18L46 46Z', tone(colour, 0.35)) + drawn('M46 46L58 54L62 87M46 46L18 41M46 46L30 87M58 54L87 42', ink, 1.8);

export const herb = (leaf = malachite, fruit = cinnabar): Drawing =>
  bold(stroke('48 58 1, 30 40 14, 12 12 1'), leaf, 2.2) + bold(stroke('50 58 1, 66 40 14, 84 14 1'), leaf, 2.2) + bold(stroke('48 58 1, 48 32 14, 48 4 1'), tone(leaf, 0.2), 2.2) + ball(40, 60, 7, fruit, 2) + ball(56, 60, 7, fruit, 2) + ball(48, 52, 7, fruit, 2) +
  bold(stroke('48 62 8, 46 74 11, 38 94 1') + stroke('50 66 7, 58 78 8, 66 94 1'), woodLight, 2.2); // prettier-ignore

export const peach = (): Drawing =>
  bold(stroke('50 76 1, 74 88 13, 94 78 1') + stroke('46 76 1, 24 90 13, 4 80 1'), malachite, 2.2) + bold('M48 10Q88 22 84 54Q78 80 48 82Q18 80 12 54Q8 22 48 10Z', '#ea9a78') + fill('M49 12Q87 23 83 54Q77 78 52 81Q66 50 49 12Z', cinnabar, 0.55) + drawn('M48 12Q58 44 48 70', ink, 2.4);

export const flower = (petal = cinnabar): Drawing =>
  [0, 72, 144, 216, 288].map((turn) => placed(`rotate(${turn} 48 46)`, bold('M48 46Q24 30 36 8Q48 0 60 8Q72 30 48 46Z', petal, 2.2) + drawn('M48 36V20', tone(petal, -0.3), 2))).join('') + ball(48, 46, 9, orpiment, 2) + disc(48, 46, 3, ochreDark);

export const lotus = (petal = '#e8a0a0'): Drawing =>
  bold(stroke('48 92 4, 48 74 5'), malachite, 2) + bold('M48 78Q10 82 2 46Q24 42 48 78ZM48 78Q86 82 94 46Q72 42 48 78Z', petal) + bold('M48 78Q16 58 24 22Q46 34 48 78ZM48 78Q80 58 72 22Q50 34 48 78Z', tone(petal, 0.2)) + bold('M48 78Q28 44 48 8Q68 44 48 78Z', tone(petal, 0.4));

export const cloud = (colour = shell, line = azuriteLight): Drawing =>
  bold('M12 68Q-2 52 16 44Q14 22 36 26Q48 6 64 24Q86 20 84 42Q98 52 84 68Z', colour) + drawn('M28 46Q28 36 38 38Q44 44 36 48M56 40Q56 30 66 32Q72 38 64 42M24 58H46M56 56H74', line, 3.4);

export const drop = (colour = azuriteLight): Drawing => bold('M48 4Q80 42 78 62Q74 92 48 92Q22 92 18 62Q16 42 48 4Z', colour) + dim('M50 8Q79 42 77 62Q73 88 54 90.500Q72 60 50 8Z', 0.2) + fill(stroke('30 58 1, 28 68 7, 38 80 1'), shell);

