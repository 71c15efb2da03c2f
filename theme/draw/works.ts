import { drawn, fill, inked, type Drawing } from './paint.ts';
import { cinnabar, ink, shell, woodLight } from './palette.ts';
import { stroke } from './pen.ts';

/** What stands round a building on which men work: its picture is 200 by 200, and lies over that of the building. */

const pole = (path: string, width = 3): Drawing => drawn(path, ink, width + 2.4) + drawn(path, '#d0a55c', width);
const sides: [number, number][] = [[8, 150], [38, 165], [69, 180], [100, 196], [131, 180], [162, 165], [192, 150]];
const rail = (height: number): string => `M4 ${150 - height}L100 ${198 - height}L196 ${150 - height}`;
const plank = (height: number): Drawing => inked(`M2 ${148 - height}L100 ${197 - height}L198 ${148 - height}L192 ${143 - height}L100 ${188 - height}L8 ${143 - height}Z`, woodLight, 1.2);

/** Poles of bamboo, and planks to stand on. */
export const bamboo = (): Drawing =>
  sides.map(([x, y]) => pole(`M${x} ${y}V${y - 108}`)).join('') + [30, 72].map((height) => plank(height) + pole(rail(height + 16), 2)).join('') + pole('M38 165L100 108M162 165L100 122', 2);

/** Cloth that hides what is not to be seen yet. */
export const cloth = (): Drawing =>
  inked('M100 118L192 72V118Q170 136 146 140Q124 158 100 160Z', '#b98d5c', 1.4) + inked('M8 72L100 118V160Q78 150 58 144Q30 128 8 122Z', '#d6b27c', 1.4) +
  fill(stroke('30 84 .6, 34 110 3, 30 130 .6') + stroke('62 100 .6, 66 126 3, 60 146 .6') + stroke('126 106 .6, 130 130 3, 124 150 .6') + stroke('164 88 .6, 168 110 3, 160 130 .6'), '#7a5a34', 0.55) +
  drawn('M8 72L100 118L192 72', cinnabar, 3.4) + drawn('M8 72L100 118L192 72', shell, 1, { 'stroke-dasharray': '4 7' });
