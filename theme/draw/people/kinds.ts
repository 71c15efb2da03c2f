/*
 * Turns a short description of a person into complete looks. Each kind has a list of choices for
 * every trait it varies, built on the common lists of `man` or `woman`; `complete` picks one from
 * each list with dice seeded by the caller and then lays the known traits over the result. The
 * dice are used up in the order of the keys, so adding, removing or reordering a trait, or
 * changing the length of a list, can alter people who were drawn before.
 */
import {
  azurite,
  azuriteDark,
  azuriteLight,
  cinnabar,
  cinnabarDark,
  cinnabarLight,
  gold,
  iron,
  malachite,
  malachiteDark,
  malachiteLight,
  murex,
  murexLight,
  ochre,
  ochreDark,
  orpiment,
  shell,
  silkDark,
  skin,
  soot,
  wood,
  woodLight,
} from '../palette.ts';
import { dice } from '../pen.ts';
import type { Looks } from './person.ts';

/** What people of a kind may look like: one of each list is drawn for whoever is not described further. */
type Pool = { [trait in keyof Looks]?: Looks[trait][] };

/**
 * The first three colours are for hair, the next three for skin.
 */
const black = '#1c1410';
const grey = '#8d8a86';
const white = '#e8e2d6';
const fair = '#f3d5b0';
const tan = '#dba878';
const brown = '#c8925f';

/**
 * Main colour and trimming are drawn as a pair, so that they suit one another.
 */
const cloths: Looks['dressColours'][] = [
  [azurite, shell], [malachite, shell], [cinnabarDark, gold], [murex, shell], [ochreDark, silkDark], [azuriteDark, silkDark],
];
/**
 * A third colour is the cloak's. Where it is absent the dress receives undefined for it, here in
 * two cases out of five.
 */
const mail: Looks['dressColours'][] = [
  [cinnabar, orpiment], [azuriteDark, orpiment, azurite], [malachiteDark, gold], [murex, orpiment, murex], [soot, gold, cinnabarDark],
];

/**
 * An entry that is repeated is likelier: black hair comes up three times in four. Beard, hat,
 * dress and hold are missing here, and a kind built on this has to supply them.
 */
const man: Pool = {
  build: ['oval', 'long', 'broad', 'square', 'gaunt', 'round', 'heart'],
  skin: [skin, skin, fair, tan, '#e2b183'],
  eyes: ['almond', 'phoenix', 'narrow', 'drooping', 'fierce'],
  brows: ['sword', 'thick', 'soft', 'flat', 'knit', 'arched'],
  nose: ['straight', 'hooked', 'broad', 'snub'],
  smile: [-1.2, -0.6, 0, 0.6, 1],
  age: [1, 1, 2],
  turn: [-0.9, -0.5, 0, 0.5, 0.9],
  lean: [-3, 0, 0, 3],
  hair: [black, black, black, '#3a261a'],
  ground: ['azurite', 'malachite', 'cinnabar', 'murex', 'ochre'],
};

/**
 * Listing `lips` also changes the body: the figure narrows the shoulders to 0.88 for whoever has
 * them, so a heart build goes from 0.95 to 0.84. An undefined entry means no sign, which here is
 * half the draws.
 */
const woman: Pool = {
  ...man,
  build: ['oval', 'heart', 'long', 'round'],
  skin: ['#f8e0c6', '#f6dcc0', fair],
  eyes: ['bright', 'almond', 'phoenix'],
  brows: ['willow', 'soft'],
  nose: ['fine'],
  smile: [0.4, 0.8, 1.2],
  age: [0],
  lips: [cinnabar, '#b8402e', '#a8324a'],
  rouge: ['#eeae90'],
  hair: [black],
  beard: ['none'],
  sign: [undefined, undefined, 'mark', 'mole'],
};

/**
 * A kind's own list replaces the inherited one outright but keeps its place in the order of the
 * dice. That is why the heroine's `rouge: [undefined]` still costs a roll while taking the colour
 * away.
 */
export const kinds = {
  warrior: {
    ...man,
    beard: ['full', 'heavy', 'curled', 'tuft', 'stubble', 'goatee'],
    hat: ['helmet', 'tasselled', 'winged', 'band', 'turban'],
    hatColours: [[cinnabar, iron], [azurite, iron], [malachite, '#7c6f62'], [orpiment, '#5b5049'], [murex, iron]],
    dress: ['armour', 'armour', 'leather', 'gilt'],
    dressColours: mail,
    hold: ['spear', 'sword', 'axe', 'bow', 'halberd', 'mace'],
  },
  officer: {
    ...man,
    beard: ['five', 'goatee', 'thin', 'tuft', 'full'],
    hat: ['coronet', 'helmet', 'turban', 'winged'],
    hatColours: [[cinnabar, orpiment], [azurite, orpiment], [malachite, gold]],
    dress: ['gilt', 'armour'],
    dressColours: mail,
    hold: ['sword', 'spear', 'bow'],
  },
  scholar: {
    ...man,
    build: ['oval', 'long', 'gaunt', 'heart'],
    skin: [skin, fair],
    brows: ['arched', 'soft', 'flat'],
    nose: ['straight', 'hooked', 'fine'],
    beard: ['goatee', 'five', 'thin', 'tuft', 'none'],
    hat: ['scholar', 'official', 'knot', 'coronet'],
    hatColours: [[azuriteDark, gold], [soot, azurite], [malachiteDark, silkDark], [shell, murex], [ochreDark, gold]],
    dress: ['robe'],
    dressColours: cloths,
    hold: ['scroll', 'sleeves', 'fan', 'cup'],
  },
  lord: {
    ...man,
    beard: ['five', 'goatee', 'full', 'thin'],
    hat: ['official', 'coronet', 'ruler'],
    hatColours: [[cinnabar, orpiment], [soot, orpiment], [azuriteDark, gold]],
    dress: ['court'],
    dressColours: [[cinnabarDark, orpiment], [azuriteDark, gold], [murex, orpiment], [malachiteDark, gold]],
    hold: ['sleeves', 'sword', 'cup'],
  },
  outlaw: {
    ...man,
    skin: [tan, brown],
    beard: ['bristle', 'stubble', 'heavy', 'full'],
    hat: ['scarf', 'wild', 'band', 'bald'],
    hatColours: [[orpiment, ochre], [cinnabar, ochre], [azurite, ochre]],
    dress: ['rough', 'leather'],
    dressColours: [[wood, ochre], [ochreDark, cinnabarDark], [azuriteDark, wood]],
    hold: ['axe', 'hammer', 'mace'],
    sign: [undefined, 'scar'],
  },
  herdsman: {
    ...man,
    build: ['broad', 'square', 'round'],
    skin: [tan, brown],
    beard: ['curled', 'heavy', 'plaits', 'tuft'],
    hat: ['fur'],
    hatColours: [[cinnabar, woodLight], [azurite, shell], [ochreDark, '#5b4634']],
    dress: ['fur'],
    dressColours: [[cinnabarDark, woodLight], [azuriteDark, shell], [ochreDark, '#5b4634']],
    hold: ['bow', 'mace', 'spear'],
  },
  southerner: {
    ...man,
    build: ['broad', 'square'],
    skin: [tan, brown],
    eyes: ['round', 'fierce'],
    beard: ['bristle', 'plaits', 'stubble'],
    hat: ['pelt'],
    hatColours: [['#d9923a', shell], ['#e6d9bd', ochre]],
    dress: ['rough'],
    dressColours: [[orpiment, cinnabar], [malachite, orpiment]],
    hold: ['mace', 'axe'],
    sign: ['paint'],
  },
  hermit: {
    ...man,
    build: ['long', 'gaunt', 'oval'],
    brows: ['long'],
    age: [3],
    hair: [white, grey],
    beard: ['sage'],
    hat: ['lotus', 'knot', 'straw', 'bald'],
    hatColours: [[malachite, gold], [azurite, shell], [woodLight, cinnabar]],
    dress: ['robe'],
    dressColours: [[azuriteDark, shell], [ochre, soot], [shell, soot], [malachiteDark, shell]],
    hold: ['whisk', 'staff', 'gourd', 'scroll'],
  },
  lady: {
    ...woman,
    hat: ['buns', 'high', 'loops', 'phoenix'],
    hatColours: [[cinnabarLight, orpiment], [azuriteLight, gold], [murexLight, orpiment], [malachiteLight, gold]],
    dress: ['silk'],
    dressColours: [[cinnabarLight, shell], [azurite, '#e8b8a8'], [malachite, '#f0dca0'], [murex, '#e8c0d0'], ['#d98a94', azuriteDark]],
    hold: ['sleeves', 'flower', 'silkFan', 'lute', 'scroll'],
  },
  heroine: {
    ...woman,
    eyes: ['phoenix', 'bright'],
    brows: ['sword', 'arched', 'soft'],
    hat: ['tail', 'plumes'],
    hatColours: [[cinnabar, orpiment], [azurite, gold], [malachite, gold]],
    dress: ['leather', 'gilt'],
    dressColours: [[cinnabarDark, orpiment], [azurite, gold], [malachite, gold]],
    hold: ['spear', 'bow', 'sword'],
    rouge: [undefined],
  },
} satisfies Record<string, Pool>;

/** What is known of a person; the rest is drawn by lot, always the same for the same seed. */
export type Description = Partial<Looks> & { kind: keyof typeof kinds };

export function complete({ kind, ...known }: Description, seed: number): Looks {
  // Fresh dice for each call, so the outcome rests on the kind and the seed and not on who was
  // drawn before.
  const roll = dice(seed * 7919);
  const drawn: Record<string, unknown> = {};
  // Known traits are rolled for as well, so describing one more trait leaves the others as they
  // were. The roll must stay below 1 to hit an entry: with five smiles, 0.5 gives index 2, a smile
  // of 0.
  for (const [trait, choices] of Object.entries(kinds[kind] as Pool)) drawn[trait] = choices[Math.floor(roll() * choices.length)];
  // Known traits win, even one given explicitly as undefined. The cast hides gaps from the
  // compiler: a required trait that neither the pool nor the description holds would be missing
  // unnoticed.
  return { ...(drawn as unknown as Looks), ...known };
}
