import { picture, type Family } from '../family.ts';
import { weapons } from '../figures/weapons.ts';
import { character } from '../lettering.ts';
import { drawn, fill, inked, placed } from '../paint.ts';
import { cinnabar, ink, orpiment, wood, woodDark } from '../palette.ts';
import { cast } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { standing } from '../people/person.ts';

const family: Family = {};

/** The master of arms at his forge, before the rest house. */
family.entrance_master = family.entrance_master_jpg = picture(180, 150, () =>
  placed(
    'translate(90 140)',
    '<ellipse cx="2" cy="0" rx="84" ry="11" fill="#3a240c" opacity=".34"/>' +
      // the rack behind him
      placed(
        'translate(44 -8)',
        [-24, -8, 8, 24]
          .map((at, i) => placed(`translate(${at} -26) rotate(-90) scale(1.12)`, [weapons.spear, weapons.glaive, weapons.halberd, weapons.spear][i]))
          .join('') +
          drawn('M-36 4V-44M36 4V-44M-36 -36H36M-36 -10H36', ink, 7) +
          drawn('M-36 4V-44M36 4V-44M-36 -36H36M-36 -10H36', wood, 3.8),
      ) +
      // the hearth
      placed(
        'translate(-58 0)',
        inked('M-20 0L-24 -26H24L20 0Z', '#8d7a5c', 1.6) +
          drawn('M-23 -13H23M-6 -26V-13M8 -13V0', '#5f5038', 1.2) +
          placed(
            'translate(0 -24)',
            inked('M-13 0Q-20 -14 -8 -20Q-9 -32 2 -38Q2 -26 10 -22Q18 -12 13 0Z', cinnabar, 1.3) + fill('M-7 0Q-10 -10 0 -18Q8 -10 7 0Z', orpiment),
          ) +
          inked('M-27 -30H27V-24H-27Z', '#a8946f', 1.4),
      ) +
      placed('translate(-52 -121) scale(.27)', standing(complete(cast[30], 30))) +
      // the anvil
      placed(
        'translate(28 2)',
        inked('M-12 0V-12H12V0Z', woodDark, 1.5) +
          inked('M-22 -26H18L28 -22Q18 -14 8 -14L10 -11H-10L-8 -14Q-20 -16 -22 -26Z', '#5d6366', 1.5) +
          inked('M-12 -29H12V-26H-12Z', '#ff9a4a', 1.1),
      ),
  ),
);

/** The victor's man before his tent: he waits for the tribute. */
family.entrance_lords = family.entrance_lords_jpg = picture(180, 150, () =>
  placed(
    'translate(90 140)',
    '<ellipse cx="0" cy="0" rx="84" ry="11" fill="#3a240c" opacity=".34"/>' +
      inked('M-78 -4L-70 -62L-26 -104L22 -62L30 -4Z', '#8e2a18', 1.8) +
      fill('M-26 -104L22 -62L30 -4H-10Z', '#000', 0.18) +
      inked('M-70 -62L-26 -104L22 -62Q-2 -50 -24 -62Q-48 -50 -70 -62Z', '#2a1a13', 1.6) +
      drawn('M-66 -56Q-48 -44 -24 -56Q-2 -44 18 -56', orpiment, 2.4) +
      inked('M-44 -4L-26 -50L-8 -4Z', '#1a0f0b', 1.5) +
      drawn('M-26 -104V-134', ink, 3) +
      inked('M-26 -134H14L6 -122L14 -110H-26Z', '#2a1a13', 1.6) +
      character('俘', -20, -132, 20, orpiment) +
      placed('translate(16 -122) scale(.27)', standing(complete(cast[32], 32))),
  ),
);

export default family;
