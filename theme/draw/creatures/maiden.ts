/*
 * Composes a robed lady on a cloud from the shared human figure, with a few separate ornaments
 * beside her. The sash is split: one length goes down before the cloud and figure, two more go
 * over them, which makes it seem to pass round her.
 */
import { figure } from '../figures/figure.ts';
import { disc, drawn, inked, placed, type Drawing } from '../paint.ts';
import { gold, malachiteDark, malachiteLight, ochre, orpiment, shell, woodDark } from '../palette.ts';
import { puff } from './parts.ts';
import { stroke } from '../pen.ts';

interface Maiden {
  robe: string;
  sash: string;
  hold?: Drawing;
  hat?: 'loops' | 'winged' | 'crested';
  behind?: Drawing;
  more?: Drawing;
  aim?: number;
  armour?: string;
}

/** A lady of the heavens on her cloud, a sash floating round her. */
export const maiden = ({ robe, sash, hold = '', hat = 'loops', behind = '', more = '', aim = -70, armour }: Maiden): Drawing =>
  behind +
  inked(stroke('-8 -52 2, -26 -66 5, -16 -86 5, 10 -90 5, 30 -78 4, 34 -64 1'), sash, 1) +
  puff(2, -2, 1.25) +
  placed(
    'translate(0 -5) scale(.96)',
    figure({ coat: robe, hat, hatColour: gold, robe: true, trim: sash, armour }, { hand: [17, -46], aim, other: [10, -42] }, hold),
  ) +
  inked(stroke('-10 -34 2, -30 -26 6, -40 -38 5, -50 -34 1') + stroke('12 -40 2, 28 -30 5, 40 -36 4, 48 -28 1'), sash, 1) +
  more;

/**
 * Four petals of radius 2.8 sit 3 from the centre, and the disc added last covers the spot where
 * they meet.
 */
export const bloom = (x: number, y: number, colour: string): Drawing =>
  [
    [-3, 0],
    [3, 0],
    [0, -3],
    [0, 3],
  ]
    .map(([dx, dy]) => disc(x + dx, y + dy, 2.8, colour, 0.7))
    .join('') + disc(x, y, 1.8, orpiment);
/**
 * A finished drawing, not a function: both leaves grow from 0 0, which the translate puts at -6
 * -46.
 */
export const leafWing = placed(
  'translate(-6 -46)',
  ['M0 0Q-30 -10 -36 -40Q-10 -34 0 0Z', 'M0 0Q-28 6 -38 -8Q-18 -18 0 0Z'].map((leaf) => inked(leaf, malachiteLight, 1.1)).join('') +
    drawn('M0 0Q-18 -16 -32 -36M0 0Q-18 -4 -34 -7', malachiteDark, 1),
);
export const lute = inked('M-4 -6Q8 -10 14 0Q8 10 -4 6Q-10 0 -4 -6Z', ochre, 1.1) + drawn('M14 0H30', woodDark, 3.4) + drawn('M-4 0H26', shell, 0.8);
