import { disc, rect, type Drawing } from './paint.ts';

/** Grounds of the square pictures: the corners and the lighter disc behind the figure. */
export const grounds = {
  azurite: ['#1d4460', '#2f6c90'],
  malachite: ['#1f4a3b', '#377a5e'],
  cinnabar: ['#7a2413', '#b04026'],
  murex: ['#4f2f58', '#7a4d86'],
  ochre: ['#6f4a17', '#a97a32'],
  grey: ['#3d342d', '#5b4f44'],
} as const;
export type Ground = keyof typeof grounds;

/** The ground of a picture of people, horses, troops or buildings. */
export const discTile = (ground: Ground, x = 48, y = 44, radius = 40): Drawing =>
  rect(0, 0, 96, 96, grounds[ground][0]) + disc(x, y, radius, grounds[ground][1]);
