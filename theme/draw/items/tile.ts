import { character } from '../lettering.ts';
import { inked, placed, rect, type Drawing } from '../paint.ts';
import { ink, shell } from '../palette.ts';

/** From plain to priceless. */
export type Quality = 1 | 2 | 3 | 4 | 5;

/** Ground, diamond and studs of each quality. */
const qualities: Record<Quality, [ground: string, diamond: string, stud: string]> = {
  1: ['#3d342d', '#5b4f44', '#d9cdb4'],
  2: ['#1f4a3b', '#2f6d55', '#9fdcbc'],
  3: ['#1b4561', '#2b688f', '#9ed2f0'],
  4: ['#4a2c56', '#6f4680', '#dcb5ee'],
  5: ['#7a4a12', '#b57a24', '#ffd878'],
};

/** What is on the picture of an item; without a character of its own it carries the first of the item's name. */
export type Thing = readonly [emblem: Drawing, quality: Quality, character?: string];
/** The items of a tab by their names. */
export type Things = Record<string, Thing>;

/** The quality of a place in a row of so many that get better and better. */
export const rising = (place: number, count: number): Quality => Math.min(5, 1 + Math.floor((place * 5) / count)) as Quality;

export function tile(emblem: Drawing, quality: Quality, word: string): Drawing {
  const [ground, diamond, stud] = qualities[quality];
  const studs = Array.from({ length: quality }, (_, i) => inked(`M${9 + i * 11} 83l5 5l-5 5l-5 -5Z`, stud, 1.5)).join('');
  const letter =
    word && `<g stroke="${ink}" stroke-width="4.500" stroke-linejoin="round" paint-order="stroke">${character(word, 3, 1, 27, shell)}</g>`;
  return rect(0, 0, 96, 96, ground) + inked('M48 0L96 48L48 96L0 48Z', diamond, 0) + placed('translate(13 11) scale(.77)', emblem) + letter + studs;
}

/** The first character of the name that no other of the names begins with or shares at its place, or else the first one. */
export const telling = (name: string, names: readonly string[]): string =>
  [...name].find((sign, i) => !names.some((other) => other !== name && other[i] === sign)) ?? name[0];
