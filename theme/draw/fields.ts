import { flat, plane, type Spot } from './iso.ts';
import { drawn, fill, inked, type Drawing } from './paint.ts';
import { cinnabar, orpiment, tone } from './palette.ts';
import { standing } from './props.ts';

/** The rice field of a farm: five beds with a row of plants in each. */
const beds = [0, 1, 2, 3, 4];
const EDGE = 38;
const bed = (i: number): Spot[] => [
  [-EDGE, -EDGE + i * 16],
  [EDGE, -EDGE + i * 16],
  [EDGE, -EDGE + 11 + i * 16],
  [-EDGE, -EDGE + 11 + i * 16],
];

/** Something on every place where a plant grows, in the beds named. */
export const planted = (plant: Drawing, inBeds = beds): Drawing =>
  inBeds.flatMap((i) => [-30, -18, -6, 6, 18, 30].map((x) => standing([x, -EDGE + 7 + i * 16], plant))).join('');

export const soil = beds.map((i) => inked(plane(bed(i)), i % 2 ? '#c4b06c' : '#b9a15c', 0.8)).join('');

export const field = (plant: Drawing): Drawing =>
  fill(flat([-48, -48, 48, 48]), '#a7b077', 0.9) +
  soil +
  planted(plant);

export const rice = drawn('M-2 0Q-3 -6 -6 -8M0 0V-11M2 0Q3 -6 6 -8', '#6f9440', 1.5);
export const ripeRice =
  drawn('M-2 0Q-3 -8 -7 -10M0 0V-13M2 0Q3 -8 7 -10', '#a98a35', 1.4) + drawn('M-7 -10q-2 1 -2 4M0 -13q3 1 3 4M7 -10q2 1 2 4', orpiment, 2.6);
export const stubble = drawn('M-4 0V-3M0 0V-3.5M4 0V-3', tone(orpiment, -0.3), 1.4);
export const sheaf = inked('M-6 0L-2 -7L-7 -15Q0 -19 7 -15L2 -7L6 0Q0 2 -6 0Z', orpiment, 1) + drawn('M-3 -7H3', cinnabar, 2);
