import { createHash } from 'node:crypto';
import { ink } from './palette.ts';
import { short } from './pen.ts';

/** A piece of a picture: SVG markup. Pieces are joined with `+`, the later one lies on top. */
export type Drawing = string;

/** Width of the ink outline of a figure in a box of 96 units. */
const OUTLINE = 1.5;

const attributes = (more: Record<string, string | number>): string =>
  Object.entries(more)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

/** A flat shape. */
export const fill = (path: string, colour: string, opacity = 1): Drawing =>
  `<path d="${path}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/** A shape with the ink outline round it. */
export const inked = (path: string, colour: string, width = OUTLINE): Drawing =>
  `<path d="${path}" fill="${colour}" stroke="${ink}" stroke-width="${width}" stroke-linejoin="round"/>`;

/** A line of one width; for a line that swells, fill a `stroke` of the pen. */
export const drawn = (path: string, colour = ink, width = OUTLINE, more: Record<string, string | number> = {}): Drawing =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${attributes(more)}/>`;

export const disc = (x: number, y: number, radius: number, colour: string, outline = 0): Drawing =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="${colour}"${outline ? ` stroke="${ink}" stroke-width="${outline}"` : ''}/>`;

export const rect = (x: number, y: number, width: number, height: number, colour: string): Drawing =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${colour}"/>`;

/** The drawing moved, scaled or turned: `placed('translate(4 8) scale(.5)', …)`. */
export const placed = (transform: string, drawing: Drawing): Drawing => `<g transform="${transform}">${drawing}</g>`;

/** The mirror image about the upright line at `x`. */
export const flipped = (drawing: Drawing, x = 48): Drawing => placed(`matrix(-1 0 0 1 ${2 * x} 0)`, drawing);

export const faded = (opacity: number, drawing: Drawing): Drawing => `<g opacity="${opacity}">${drawing}</g>`;

/** Named by its content, so that the same piece may stand twice in a picture. */
const nameOf = (content: string): string => 'p' + createHash('sha1').update(content).digest('hex').slice(0, 6);

/** A piece that stands in the picture more than once, as the parts of a figure do that moves: it is kept only once. */
export const shared = (drawing: Drawing): Drawing => drawing && `<g id="${nameOf(drawing)}">${drawing}</g>`;

/** The drawing and its mirror image about the upright line at `x`. */
export function mirrored(drawing: Drawing, x = 48): Drawing {
  const id = nameOf(drawing);
  return `<g id="${id}">${drawing}</g><use href="#${id}" transform="matrix(-1 0 0 1 ${2 * x} 0)"/>`;
}

/** Only what lies inside one of the outlines is seen. */
export function clipTo(outlines: readonly string[], drawing: Drawing): Drawing {
  const shapes = outlines.map((path) => `<path d="${path}"/>`).join('');
  const id = nameOf(shapes);
  return `<clipPath id="${id}">${shapes}</clipPath><g clip-path="url(#${id})">${drawing}</g>`;
}

/** Several shapes that grow out of one another: one outline round them all, none between. */
export function joined(parts: readonly (readonly [path: string, colour: string])[], width = OUTLINE): Drawing {
  const shapes = parts.map(([path, colour]) => fill(path, colour)).join('');
  const id = nameOf(shapes);
  return `<g stroke="${ink}" stroke-width="${width * 2}" stroke-linejoin="round"><g id="${id}">${shapes}</g></g><use href="#${id}"/>`;
}

/**
 * A colour that changes from the shape's upper left corner to the point `to` (in parts of the shape): put `defs` into
 * the drawing and paint with `colour`.
 */
export function gradient(
  stops: readonly (readonly [at: number, colour: string, opacity?: number])[],
  to: readonly [number, number] = [0, 1],
): { defs: Drawing; colour: string } {
  const marks = stops
    .map(([at, colour, opacity = 1]) => `<stop offset="${at}" stop-color="${colour}"${opacity < 1 ? ` stop-opacity="${opacity}"` : ''}/>`)
    .join('');
  const id = nameOf(marks + to);
  return { defs: `<linearGradient id="${id}" x2="${to[0]}" y2="${to[1]}">${marks}</linearGradient>`, colour: `url(#${id})` };
}
