import { clipTo, disc, drawn, fill, inked, joined, type Drawing } from './paint.ts';
import { cinnabar, ink, orpiment, shell, tone } from './palette.ts';
import { stroke, type Touch } from './pen.ts';

/** How a horse looks. */
export interface Horse {
  coat: string;
  mane: string;
  flow?: keyof typeof manes;
  bridle?: string;
  blaze?: string;
  dapples?: string;
  /** Colour of the plates on head and breast. */
  armour?: string;
  /** Colour of the flames behind the mane. */
  fire?: string;
  horn?: string;
  eye?: string;
}

const manes = {
  wind: [[66, 10, 6], [50, 12, 15], [34, 24, 20], [20, 42, 20], [8, 60, 14], [-4, 70, 1]],
  short: [[66, 9, 6], [52, 13, 11], [38, 26, 13], [29, 44, 13], [23, 64, 12], [20, 84, 10]],
  wild: [[67, 9, 7], [49, 6, 18], [28, 14, 22], [10, 26, 16], [-6, 30, 1]],
} satisfies Record<string, Touch[]>;

const NECK = stroke('34 108 62, 40 80 50, 50 54 37, 60 32 26, 68 18 17');
const HEAD = stroke('66 18 16, 72 24 24, 79 38 20, 86 52 15, 90.5 61 14, 92 66 11');
const DAPPLES = [[40, 70, 4], [50, 84, 3.4], [36, 88, 4], [54, 62, 3], [46, 54, 2.6], [58, 98, 4], [30, 100, 4]];
const SHADOW = '#1a0a04';

/** Head and neck in profile, looking to the right, in a box of 96 units. */
export function horseHead(horse: Horse): Drawing {
  const { coat, mane, bridle = cinnabar } = horse;
  return (
    (horse.fire ? inked(stroke('64 6 6, 44 0 20, 22 10 24, 4 26 14, -8 30 1'), horse.fire, 1.4) : '') +
    inked(stroke(manes[horse.flow ?? 'wind']), mane) +
    inked('M61 14Q57 2 62 -3Q69 3 69 13Z', tone(coat, -0.3)) +
    joined(
      [[NECK, coat], [HEAD, coat]],
      1.7,
    ) +
    inked('M66 13Q65 1 70.5 -3Q77 4 75 15Z', coat) +
    clipTo([NECK, HEAD], shading(horse)) +
    features(horse) +
    inked(stroke('72 5 2, 66 11 9, 72 20 7, 77 22 1'), mane, 1.1) +
    (horse.armour ? armour(horse.armour) : '') +
    (horse.horn ? inked('M75 12Q86 2 90 -10Q80 -6 69 8Z', horse.horn, 1.3) : '') +
    drawn('M66 16Q76 22 84 17M70 44L91 37M84 57L93.5 51M71 17L72 43M86 38L88 56', bridle, 2.6) +
    drawn('M86 57Q70 78 44 82', bridle, 2.2) +
    disc(71.5, 43.5, 2.7, orpiment, 1) +
    disc(87.5, 38.5, 2.2, orpiment)
  );
}

const shading = ({ dapples, blaze }: Horse): Drawing =>
  fill('M58 40Q64 50 58 70L62 112L100 112L100 64L84 70Z', SHADOW, 0.26) +
  fill(stroke('70 44 3, 76 56 9, 84 68 8'), SHADOW, 0.22) +
  (dapples ? DAPPLES.map(([x, y, r]) => disc(x, y, r, dapples)).join('') : '') +
  (blaze ? fill(stroke('75 14 5, 84 32 5, 92 50 4'), blaze) : '');

/** Cheek, jaw, mouth, eye and nostril. */
const features = ({ eye = ink }: Horse): Drawing =>
  drawn('M66 42Q72 46 71 34') +
  drawn('M48 74Q58 62 60 50', ink, 1.2) +
  drawn('M84 66Q88 64 91 66', ink, 1.3) +
  fill('M71.5 27Q75 22.5 80 27Q77 31 71.5 27Z', shell) +
  disc(76.3, 26.8, 2.4, eye) +
  drawn('M70 26.5Q75 21 81.5 26', ink, 1.8) +
  fill(stroke('88 56 1, 90.5 58 2.6, 90.6 61 1'), ink);

const armour = (colour: string): Drawing =>
  inked('M68 14L79 12Q88 28 93 48L85 53Q80 36 70 31Z', colour) +
  drawn('M74 13Q84 32 88 50', ink, 1) +
  disc(77, 20, 2.6, orpiment, 1) +
  inked('M20 84Q36 70 64 76L70 110L8 110Z', colour) +
  drawn('M16 92Q38 80 66 86M12 101Q38 90 68 96', ink, 1.1);
