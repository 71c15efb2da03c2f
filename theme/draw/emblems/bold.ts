import { character } from '../lettering.ts';
import { disc, drawn, fill, inked, type Drawing } from '../paint.ts';
import { ink, soot } from '../palette.ts';
import { short } from '../pen.ts';

/**
 * Emblems are things drawn large in a box of 96 units. They are seen at 42 and less, so their outline is bolder than that
 * of other pictures.
 */
const LINE = 2.6;

export const bold = (path: string, colour: string, width = LINE): Drawing => inked(path, colour, width);
export const ball = (x: number, y: number, radius: number, colour: string, width = LINE): Drawing => disc(x, y, radius, colour, width);
export const oval = (x: number, y: number, rx: number, ry: number, colour: string, width = LINE): Drawing =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(rx)}" ry="${short(ry)}" fill="${colour}" stroke="${ink}" stroke-width="${width}"/>`;

export const ring = (x: number, y: number, radius: number, colour: string, width: number): Drawing =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** A rod, cord or wire: a line with an outline. */
export const rod = (path: string, colour: string, width: number): Drawing => drawn(path, ink, width + LINE * 1.6) + drawn(path, colour, width);

/** The side that lies in the shadow. */
export const dim = (path: string, depth = 0.24): Drawing => fill(path, soot, depth);

/** A brush character about its middle. */
export const sign = (text: string, x: number, y: number, size: number, colour: string = ink): Drawing =>
  character(text, x - size / 2, y - size / 2, size, colour);

/** The same thing at several places, written as "x y" with whatever else it takes. */
export const each = (places: string, draw: (...numbers: number[]) => Drawing): Drawing =>
  places
    .split(',')
    .map((place) => draw(...place.trim().split(' ').map(Number)))
    .join('');
