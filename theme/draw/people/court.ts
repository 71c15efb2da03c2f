/*
 * Supplies plain data rather than drawing code: a lookup from a number to a set of choices for
 * build, headgear, clothes, face and held object. Every entry gives a kind, a hat with two
 * colours, dress colours and something to hold; the other choices appear just where an entry sets
 * them. The table is built once, when the module loads, and each lookup hands out the same shared
 * object, so code that wants to vary a figure must copy its entry first.
 */
import {
  azurite, azuriteDark, azuriteLight, cinnabar, cinnabarDark, cinnabarLight, gold, malachite, malachiteDark, malachiteLight, murex, murexLight, ochre, orpiment, shell, silkDark, soot,
} from '../palette.ts';
import type { Description } from './kinds.ts';

/**
 * Rose comes first in the dress colours of 8 and 20 and in the hat colours of 18, so a change here
 * alters three figures. This tint and the next two must stay above the table, because its literal
 * reads them while the module loads; a const moved below it would throw on import. A third dress
 * colour is given just for 35 and 36, the two figures in 'armour' and 'gilt'.
 */
const rose = '#d98a94';
/**
 * Blush leads in the dress of 13 but follows azurite in 19 and 25. Those two therefore share both
 * dress colours and differ in build, hat and hat colours, which is fine, since an entry is known
 * by its number alone. The numbers need not be continuous: 29 and 30 have no entry, so indexing
 * with either gives undefined, and the Record type does not make the compiler ask for them.
 */
const blush = '#e8b8a8';
/**
 * Lilac follows murex in 12 and 21 but precedes it in 31, so the order of a pair is part of the
 * data. In the table, a key set to undefined differs from a key left out: spreading entry 2 over
 * defaults would wipe a default sign, while spreading 5, which has no sign key, would keep it. A
 * smile of 0, as in 3 and 22, is likewise a real value: `??` keeps it, `||` would drop it.
 */
const lilac = '#e8c0d0';

/** The ladies of the household and those who keep it, by the number of their pictures. */
// prettier-ignore
export const court: Record<number, Description> = {
  1: { kind: 'lady', build: 'round', age: 2, hair: '#5a4c42', hat: 'plain', hatColours: [murex, orpiment], dressColours: [murex, silkDark], hold: 'flower', rouge: '#eeae90', sign: 'mole', smile: 1.6 },
  2: { kind: 'lady', build: 'oval', age: 0, hat: 'wings', hatColours: [malachite, orpiment], dressColours: [malachiteDark, orpiment], hold: 'scroll', sign: undefined },
  3: { kind: 'lady', build: 'long', age: 2, hat: 'high', hatColours: [azurite, gold], dress: 'court', dressColours: [azuriteDark, gold], hold: 'sleeves', rouge: undefined, sign: undefined, smile: 0 },
  4: { kind: 'lady', build: 'round', age: 2, hair: '#8d8a86', hat: 'plain', hatColours: [ochre, shell], dressColours: [ochre, shell], hold: 'sleeves', sign: undefined, smile: 1.4 },

  // Girls who come to be seen.
  5: { kind: 'lady', hat: 'braids', hatColours: [cinnabar, gold], dressColours: [ochre, shell], hold: 'flower' },
  6: { kind: 'lady', hat: 'buns', hatColours: [azuriteLight, gold], dressColours: [azuriteLight, shell], hold: 'sleeves' },
  7: { kind: 'lady', hat: 'plain', hatColours: [malachite, gold], dressColours: [malachiteLight, shell], hold: 'scroll' },
  8: { kind: 'lady', build: 'round', hat: 'braids', hatColours: [azurite, gold], dressColours: [rose, shell], hold: 'cup' },
  9: { kind: 'lady', build: 'square', hat: 'high', hatColours: [cinnabarLight, gold], dressColours: [murexLight, shell], hold: 'silkFan' },
  10: { kind: 'lady', build: 'heart', hat: 'plain', hatColours: [cinnabar, gold], dressColours: [silkDark, cinnabarDark], hold: 'flower' },
  11: { kind: 'lady', build: 'long', hat: 'loops', hatColours: [malachite, gold], dressColours: [malachite, shell], hold: 'sleeves' },
  12: { kind: 'lady', build: 'oval', hat: 'braids', hatColours: [murex, gold], dressColours: [murex, lilac], hold: 'lute' },
  13: { kind: 'lady', build: 'round', hat: 'wings', hatColours: [cinnabar, gold], dressColours: [blush, cinnabar], hold: 'sleeves' },
  14: { kind: 'lady', build: 'heart', hat: 'buns', hatColours: [orpiment, gold], dressColours: [azurite, shell], hold: 'flower' },

  15: { kind: 'lady', build: 'oval', eyes: 'phoenix', hat: 'loops', hatColours: [cinnabarLight, orpiment], dressColours: [cinnabarLight, shell], hold: 'lute', sign: 'mark', smile: 1 },
  16: { kind: 'lady', build: 'heart', eyes: 'drooping', hat: 'high', hatColours: [malachiteLight, gold], dressColours: [malachiteLight, shell], hold: 'sleeves', sign: undefined },
  17: { kind: 'lady', build: 'oval', eyes: 'almond', hat: 'hood', hatColours: [cinnabar, shell], dressColours: [cinnabar, shell], hold: 'lute', sign: undefined },
  18: { kind: 'lady', build: 'round', eyes: 'phoenix', hat: 'peony', hatColours: [rose, orpiment], dressColours: [orpiment, cinnabar], hold: 'silkFan', sign: 'mark', smile: 1.4 },
  19: { kind: 'lady', build: 'oval', eyes: 'almond', hat: 'high', hatColours: [azuriteLight, gold], dressColours: [azurite, blush], hold: 'flower', sign: undefined },
  20: { kind: 'lady', build: 'round', eyes: 'bright', hat: 'buns', hatColours: [cinnabar, orpiment], dressColours: [rose, shell], hold: 'silkFan', sign: undefined, smile: 1.4 },
  21: { kind: 'lady', build: 'long', eyes: 'almond', hat: 'phoenix', hatColours: [azuriteLight, orpiment], dressColours: [murex, lilac], hold: 'scroll', sign: 'mole' },
  22: { kind: 'lady', build: 'oval', eyes: 'drooping', hat: 'plain', hatColours: [azuriteDark, gold], dressColours: [azuriteDark, silkDark], hold: 'lute', sign: undefined, smile: 0 },
  23: { kind: 'heroine', build: 'heart', eyes: 'bright', hat: 'tail', hatColours: [cinnabar, orpiment], dress: 'leather', dressColours: [cinnabar, orpiment], hold: 'bow', sign: undefined, smile: 1.2 },
  24: { kind: 'lady', build: 'square', eyes: 'bright', skin: '#e0ad7c', hair: '#5c3a22', hat: 'plain', hatColours: [orpiment, cinnabar], dressColours: [ochre, shell], hold: 'scroll', sign: 'mole', smile: 1.2 },
  25: { kind: 'lady', build: 'round', eyes: 'almond', hat: 'wings', hatColours: [cinnabar, orpiment], dressColours: [azurite, blush], hold: 'flower', sign: undefined },
  26: { kind: 'heroine', build: 'oval', eyes: 'fierce', skin: '#d8a06c', hair: '#5a2418', hat: 'wild', hatColours: [cinnabar, orpiment], dress: 'leather', dressColours: [cinnabar, orpiment], sign: 'paint', hold: 'spear', smile: 1.4 },
  27: { kind: 'lady', build: 'oval', eyes: 'drooping', hat: 'high', hatColours: [cinnabar, orpiment], dressColours: [cinnabarDark, orpiment], hold: 'sword', sign: undefined },
  28: { kind: 'lady', build: 'long', eyes: 'phoenix', hat: 'phoenix', hatColours: [cinnabar, orpiment], dress: 'court', dressColours: [soot, orpiment], hold: 'sleeves', sign: undefined, smile: -0.2 },
  31: { kind: 'lady', build: 'heart', eyes: 'phoenix', hat: 'wings', hatColours: [murexLight, gold], dressColours: [lilac, murex], hold: 'silkFan', smile: 1.4 },
  32: { kind: 'lady', build: 'oval', eyes: 'drooping', hat: 'high', hatColours: [shell, gold], dressColours: [malachiteDark, shell], hold: 'silkFan', sign: undefined, smile: 0.2 },
  33: { kind: 'lady', build: 'square', eyes: 'almond', hat: 'phoenix', hatColours: [malachite, orpiment], dressColours: [cinnabar, orpiment], hold: 'sleeves', sign: undefined },
  34: { kind: 'lady', build: 'heart', eyes: 'bright', hat: 'peony', hatColours: [cinnabarLight, orpiment], dressColours: [azuriteLight, shell], hold: 'flower', sign: 'mark' },
  35: { kind: 'heroine', build: 'square', eyes: 'fierce', hat: 'band', hatColours: [azurite, gold], dress: 'armour', dressColours: [azurite, gold, cinnabar], hold: 'spear', sign: undefined, smile: 0.8 },
  36: { kind: 'heroine', build: 'oval', eyes: 'phoenix', hat: 'plumes', hatColours: [cinnabar, orpiment], dress: 'gilt', dressColours: [cinnabar, orpiment, shell], hold: 'sword', sign: undefined },
  37: { kind: 'lady', build: 'long', eyes: 'bright', hat: 'peony', hatColours: [murexLight, gold], dressColours: [murex, orpiment], hold: 'cup', sign: 'mole' },
  38: { kind: 'lady', build: 'round', eyes: 'drooping', hat: 'braids', hatColours: [malachite, gold], dressColours: [malachite, '#f0dca0'], hold: 'lute', sign: undefined },
  39: { kind: 'lady', build: 'oval', eyes: 'phoenix', hat: 'wings', hatColours: [azurite, gold], dressColours: ['#f0dca0', azuriteDark], hold: 'cup', sign: undefined, smile: 0.8 },
  40: { kind: 'lady', build: 'heart', eyes: 'bright', hat: 'hood', hatColours: [azuriteDark, shell], dressColours: [azuriteDark, shell], hold: 'flower', sign: 'mark', smile: 1.4 },
};
