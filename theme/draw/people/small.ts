/*
 * Reduces a person's full looks to the coarser outfit and weapon of the small figures. Several
 * hats, beards and weapons fall together into one, while the colours carry over, so that people
 * can still be told apart by them.
 */
import { bow, weapons } from '../figures/weapons.ts';
import type { Outfit } from '../figures/figure.ts';
import type { Drawing } from '../paint.ts';
import { iron, tone } from '../palette.ts';
import type { Looks } from './person.ts';

/**
 * Has to name every piece of headgear, hairstyles included; the compiler rejects a new one until
 * it is entered here.
 */
const hats: Record<Looks['hat'], Outfit['hat']> = {
  turban: 'cap', scholar: 'cap', official: 'official', ruler: 'official', helmet: 'helmet', tasselled: 'spiked', fur: 'spiked', winged: 'winged',
  lion: 'crested', plumes: 'plumed', pelt: 'horned', scarf: 'scarf', band: 'scarf', straw: 'straw', coronet: 'none', knot: 'none', lotus: 'none',
  wild: 'none', loose: 'bun', bald: 'none', buns: 'loops', loops: 'loops', high: 'bun', tail: 'bun', phoenix: 'bun', plain: 'kerchief', peony: 'bun', braids: 'bun', wings: 'loops', hood: 'kerchief',
}; // prettier-ignore

const metals: Partial<Record<Looks['dress'], string>> = { armour: iron, gilt: '#c79a44', leather: '#6b4a2e' };
/**
 * Beards too slight to show at this size count as none.
 */
const shaven: Looks['beard'][] = ['none', 'stubble', 'thin', 'tuft'];

/** How a person looks from afar: the same colours, hat and beard. */
export const smallOutfit = ({ hat, hatColours, hair, skin, dress, dressColours: [coat, trim, cape], beard }: Looks): Outfit => ({
  coat,
  trim,
  cape,
  skin,
  hair,
  armour: metals[dress] ?? (dress === 'rough' ? tone(skin, -0.08) : undefined),
  robe: ['robe', 'court', 'silk'].includes(dress),
  hat: hats[hat],
  hatColour: hatColours[0],
  beard: shaven.includes(beard) ? undefined : hair,
});

/**
 * Partial, so the compiler does not ask for new holds: one without an entry, such as `cup`, ends
 * up with the fan of `smallWeapon`.
 */
const held: Partial<Record<Looks['hold'], Drawing>> = {
  spear: weapons.spear, snake: weapons.spear, halberd: weapons.halberd, glaive: weapons.glaive, axe: weapons.axe, mace: weapons.club, hammer: weapons.club,
  staff: weapons.club, sword: weapons.sword, bow: bow(0),
}; // prettier-ignore

/** The weapon; whoever carries none into the hall leads with a fan. */
export const smallWeapon = ({ hold }: Looks): Drawing => held[hold] ?? weapons.fan;
