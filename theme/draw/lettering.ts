import { Blob, Face, Font } from 'harfbuzzjs';
import { brushFont, glyphOf } from './brush.ts';
import { cinnabar, shell } from './palette.ts';
import { short } from './pen.ts';
import { fill, inked, placed, type Drawing } from './paint.ts';

/** Pictures are shown without the page's fonts, so their brush characters are outlines. */
const face = new Face(new Blob(await brushFont()), 0);
const font = new Font(face);

/** What the font lacks and the brush makes of two characters side by side. */
const joined: Record<string, string | undefined> = { 骓: '马隹', 骍: '马辛' };

/** Whether the brush knows a character. */
export const canWrite = (text: string): boolean => text in joined || glyphOf(font, text) > 0;

/** One character written with the brush into the square of `size` units whose upper left corner is (x, y). */
export function character(text: string, x: number, y: number, size: number, colour: string): Drawing {
  const [left, right] = joined[text] ?? '';
  if (right) return placed(`translate(${x} ${y}) scale(.52 1)`, character(left, 0, 0, size, colour)) + placed(`translate(${short(x + 0.4 * size)} ${y}) scale(.62 1)`, character(right, 0, 0, size, colour));
  const glyph = glyphOf(font, text);
  if (!glyph) throw new Error(`The brush font lacks ${text}`);
  const scale = size / face.upem;
  const path = font.glyphToPath(glyph).replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, px, py) => `${short(x + px * scale)} ${short(y + (880 - py) * scale)}`);
  return fill(path, colour);
}

/** A small red seal with one character. */
export const seal = (text: string, x: number, y: number, size = 24): Drawing =>
  inked(`M${x} ${y}h${size}v${size}h${-size}Z`, cinnabar, 1.2) + character(text, x + size * 0.06, y + size * 0.06, size * 0.88, shell);
