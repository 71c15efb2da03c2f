import { picture, type Family } from '../family.ts';
import { character } from '../lettering.ts';
import { fill, inked, placed, type Drawing } from '../paint.ts';
import { cinnabar, orpiment, shell } from '../palette.ts';
import { bamboo, cloth } from '../works.ts';

/** A building site, and how it ends: the cloth falls, dust rises, the seal says that it is done. */
const puff = (x: number, y: number, size: number): Drawing => placed(`translate(${x} ${y}) scale(${size})`, inked('M-22 6Q-30 -4 -18 -10Q-16 -22 -2 -18Q10 -26 18 -14Q30 -10 24 4Q10 14 -22 6Z', '#efe3c4', 1.1 / size) + fill('M-16 4Q0 10 18 3Q6 12 -16 4Z', '#c9b27a', 0.7));

export default {
  works_bamboo: picture(200, 200, bamboo),
  works_cloth: picture(200, 200, cloth),
  works_dust: picture(200, 90, () => puff(30, 40, 0.8) + puff(168, 42, 0.85) + puff(66, 62, 1) + puff(132, 62, 1.05) + puff(100, 70, 1.15)),
  /** A free land, lit while a building looks for its place. */
  works_free: picture(200, 100, () => `<path d="M8 50L100 4L192 50L100 96Z" fill="${orpiment}" fill-opacity=".34" stroke="${shell}" stroke-width="3" stroke-linejoin="round"/>`),
  works_seal: picture(72, 72, () =>
    placed('rotate(-6 36 36)', fill('M6 9Q7 5 12 6L61 5Q67 5 66 11L67 60Q68 67 61 66L11 67Q5 67 6 61Z', cinnabar) + `<path d="M11 11H61V61H11Z" fill="none" stroke="${shell}" stroke-width="2.400"/>` + character('成', 14, 13, 45, shell) + fill('M8 40l5 2l-4 3ZM60 8l4 5l-6 -1ZM40 64l6 -3l2 5Z', cinnabar)),
  ),
} satisfies Family;
