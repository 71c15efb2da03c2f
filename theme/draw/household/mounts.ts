import { four } from '../beasts/bodies.ts';
import { dragonHead } from '../beasts/heads.ts';
import { fire, scaled } from '../beasts/parts.ts';
import { greatBeasts } from '../beasts/table.ts';
import { drawn, inked, placed, type Drawing } from '../paint.ts';
import { cinnabar, gold, malachite, orpiment, soot } from '../palette.ts';

/** A saddle with its cloth, for a back at (x, y). */
const saddle = (x: number, y: number, cloth: string): Drawing =>
  placed(
    `translate(${x} ${y})`,
    inked('M-34 -6Q0 8 36 -8L40 40Q4 60 -38 42Z', cloth, 2.2) +
      drawn('M-36 34Q4 50 38 32', gold, 3.4) +
      inked('M-26 -8Q-32 -24 -18 -24Q-8 -12 8 -12Q18 -30 30 -24Q32 -10 26 -4Q0 8 -26 -8Z', '#7a3a24', 2.2) +
      drawn('M6 42V58M-2 60H14', orpiment, 3.2),
  );

const fiery = '#c9452a';
const unicorn = (): Drawing =>
  four({
    build: 'hoofed', coat: fiery, mane: orpiment, belly: '#f7d58e', hide: scaled, blaze: '#f08a2c', tail: 'plume', behind: fire(70, 96, 1, -14) + fire(130, 92, 1.1, -4),
    head: dragonHead({ colour: fiery, mane: orpiment, horn: soot }),
  });

/** The mounts of the gods in the order of their kinds. Nobody saddles a dragon. */
export const mounts: (() => Drawing)[] = [
  () => greatBeasts.貔貅() + saddle(116, 106, cinnabar),
  () => greatBeasts.赤炎兽() + saddle(116, 106, malachite),
  () => greatBeasts.饕餮() + saddle(110, 84, cinnabar),
  () => unicorn() + saddle(116, 88, malachite),
  () => greatBeasts.神龙(),
];
