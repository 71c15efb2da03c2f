import { bird } from './creatures/bird.ts';
import { dragon } from './creatures/dragon.ts';
import { four, plates, scales, stripes, tails } from './creatures/four.ts';
import { bloom, leafWing, lute, maiden } from './creatures/maiden.ts';
import { bolt, flames, puff } from './creatures/parts.ts';
import { figure } from './figures/figure.ts';
import { gaits, mount } from './figures/mount.ts';
import { weapons } from './figures/weapons.ts';
import { disc, drawn, inked, placed, type Drawing } from './paint.ts';
import {
  azurite, azuriteDark, azuriteLight, cinnabar, gold, goldLight, ink, iron, ironLight, malachite, malachiteLight, murex, murexLight, orpiment, shell, soot,
  tone, woodDark,
} from './palette.ts';
import { stroke } from './pen.ts';

/**
 * The beasts of legend by their numbers, as they stand: on y 0, some 80 units tall, looking to the right.
 */
export const creatures: Record<number, () => Drawing> = {
  1: () =>
    four({
      coat: '#f3efe4',
      head: 'cat',
      marks: stripes(soot),
      tail:
        inked(stroke('-32 -40 7, -46 -44 6.5, -50 -58 6.5, -42 -68 5, -36 -64 1'), '#f3efe4', 1.2) +
        drawn('M-47 -50L-51 -48M-50 -58L-45 -58M-44 -67L-42 -62', soot, 2.4),
    }),
  2: () => four({ coat: '#7b3f34', head: 'kirin', mane: soot, wings: '#a35a3c', horn: shell, marks: stripes('#3a1712') }),
  3: () => dragon({ colour: '#4c7fa0', belly: '#dbe7e4', mane: azuriteDark, horn: shell }),
  4: () => dragon({ colour: malachite, mane: '#c58a3c' }),
  5: () =>
    dragon({
      colour: '#b53a24',
      mane: orpiment,
      behind: placed('translate(-34 -40) scale(1.1)', flames('#e07b2c', orpiment)) + placed('translate(40 -30)', flames('#e07b2c', orpiment)),
    }),
  6: () => dragon({ colour: '#c99a3c', mane: cinnabar, wings: '#e3b96a' }),
  7: () => dragon({ colour: '#e0b33c', mane: cinnabar, more: disc(46, -54, 6, '#f6d98a', 1.2) + disc(44.5, -55.5, 1.8, '#fff') }),
  8: () => four({ coat: '#8b7fb0', head: 'kirin', mane: '#e3b14c', wings: '#b9aed6', marks: scales(tone('#8b7fb0', -0.4)) }),
  9: () => four({ coat: '#7d6a52', head: 'glutton', mane: '#3b2c22', marks: scales('#4a3a2a') }),
  10: () => four({ coat: '#d9a441', head: 'kirin', mane: malachite, hooves: true, marks: scales('#8a5f1c') }),
  11: () =>
    four({
      coat: '#5d9dbb',
      head: 'kirin',
      mane: '#e7f1ef',
      hooves: true,
      marks: scales(azuriteDark),
      aura: drawn('M-46 -4Q-34 -14 -22 -4T2 -4T26 -4T48 -4', azuriteLight, 4),
    }),
  12: () =>
    four({
      coat: '#a63a22',
      head: 'lion',
      mane: '#e98a34',
      aura: placed('translate(-22 -44) scale(1.2)', flames('#e07b2c', orpiment)) + placed('translate(2 -48) scale(1.1)', flames('#e07b2c', orpiment)),
    }),
  13: () => bird({ body: '#b98a3c', wing: '#d9ab52', tail: '#8d5f2c', crest: goldLight, prey: true }),
  14: () => bird({ body: cinnabar, wing: '#d9542f', tail: '#e98a34', crest: orpiment }),
  15: () => bird({ body: '#e3b14c', wing: '#3f8265', tail: cinnabar, crest: murex }),
  16: () => maiden({ robe: '#eab3a2', sash: azuriteLight, hold: bloom(12, 0, cinnabar) + drawn('M0 0H9', malachite, 2) }),
  17: () =>
    maiden({
      robe: shell,
      sash: malachite,
      hold: disc(10, 0, 7, '#e07b5a', 1.2),
      behind: inked(stroke('2 -14 12, -14 -6 12, -32 -10 10, -44 -24 7, -40 -38 4, -32 -38 1'), malachite, 1.2),
    }),
  18: () => maiden({ robe: azurite, sash: orpiment, hat: 'crested', armour: gold, hold: weapons.sword, aim: -50 }),
  19: () => four({ coat: '#e0a23c', head: 'lion', mane: '#b5482a' }),
  20: () =>
    maiden({ robe: '#5fa08a', sash: '#f0d79c', hold: inked('M0 -2L18 -3L20 3L0 2Z', shell, 1), behind: puff(-30, -40, 0.6) + puff(34, -52, 0.5) }),
  21: () => dragon({ colour: '#6f8f5a', mane: '#3b5a34', wings: '#8fae6c', horn: shell }),
  22: () =>
    dragon({
      colour: '#e9e2cf',
      belly: '#cdbf9c',
      mane: '#5b4a5e',
      horn: '#cdbf9c',
      bones: true,
      behind: placed('translate(-36 -36)', flames('#8a5fb0', '#d9b4ea')),
    }),
  23: () => dragon({ colour: '#a5d3de', belly: '#f3fafa', mane: '#5f9fb8', horn: '#f3fafa' }),
  24: () => four({ coat: '#4b5f9a', head: 'lion', mane: '#e9d65a', aura: bolt(-34, -64, 1.1) + bolt(0, -74, 0.9), marks: bolt(-8, -42, 0.6) }),
  25: () => four({ coat: '#4a3436', head: 'dogs', mane: soot, aura: placed('translate(-30 -38) scale(1.1)', flames(cinnabar, orpiment)) }),
  26: () =>
    maiden({
      robe: '#f0c9a0',
      sash: '#e58a9a',
      hold: bloom(10, 0, '#e58a9a'),
      behind: [
        [-30, -74, cinnabar],
        [-38, -52, '#e58a9a'],
        [36, -50, orpiment],
        [28, -88, murexLight],
      ]
        .map(([x, y, colour]) => bloom(x as number, y as number, colour as string))
        .join(''),
    }),
  27: () => dragon({ colour: '#5a5fa8', mane: '#e9d65a', behind: bolt(-38, -56, 1.2) + bolt(44, -32, 1) }),
  28: () =>
    dragon({
      colour: '#2d7f95',
      mane: '#e7f1ef',
      more: placed('translate(12 -92)', inked('M-8 6L-10 -6L-4 0L0 -9L4 0L10 -6L8 6Z', orpiment, 1.1)),
      behind: drawn('M-50 -2Q-38 -12 -26 -2T-2 -2T22 -2T46 -2', azuriteLight, 4),
    }),
  29: () =>
    placed(
      'translate(-4 0) scale(.92)',
      mount(
        { coat: '#8d9396', mane: ironLight, cloth: azuriteDark, armour: iron },
        gaits.rear[0],
        figure(
          { coat: azuriteDark, armour: gold, hat: 'winged', hatColour: iron, cape: cinnabar, beard: '#e7dfcd' },
          { hip: [0, -2], hand: [14, -16], aim: -40, other: [14, -12] },
          weapons.spear,
          { riding: true },
        ),
      ),
    ),
  30: () =>
    bird({
      body: '#e07b2c',
      wing: '#f0a83c',
      tail: cinnabar,
      crest: orpiment,
      behind: placed('translate(-24 -30) scale(1.2)', flames(cinnabar, orpiment)) + placed('translate(26 -12)', flames(cinnabar, orpiment)),
    }),
  31: () =>
    maiden({
      robe: malachiteLight,
      sash: '#cfe3a0',
      hold: drawn('M0 0H24', woodDark, 2.4) + disc(26, 0, 4, '#cfe3a0', 1),
      behind: leafWing + placed('matrix(-1 0 0 1 4 0)', leafWing),
    }),
  32: () =>
    four({ coat: '#e9e6da', head: 'kirin', mane: '#7db4d2', hooves: true, aura: puff(-26, -2, 0.9) + puff(24, -1, 0.9), marks: scales('#9db9c4') }),
  33: () => maiden({ robe: murexLight, sash: '#f3ead2', hold: lute, aim: -30 }),
  34: () => four({ coat: '#f0d3b4', head: 'fox', aura: '', tail: tails('#f0d3b4', '#e98a5a', 9) }),
  35: () => four({ coat: '#8f8a80', head: 'rhino', marks: plates('#d9a83c'), tail: drawn('M-34 -40Q-44 -36 -42 -24', ink, 3) }),
};

/** The immortal form of a beast: the same on clouds, before a disc of light. */
export const immortal = (beast: Drawing): Drawing =>
  disc(0, -46, 47, '#f0c65a', 1.4) +
  disc(0, -46, 39, '#f8e7b0') +
  drawn('M0 -99V-89M-27 -92L-22 -84M27 -92L22 -84M-46 -74L-38 -69M46 -74L38 -69', '#c98a2c', 2.4) +
  beast +
  puff(-30, 4, 0.9) +
  puff(30, 5, 0.9) +
  puff(0, 8, 1.1);
