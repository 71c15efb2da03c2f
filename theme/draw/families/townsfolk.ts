import { picture, type Family } from '../family.ts';
import { figure, type Outfit, type Pose } from '../figures/figure.ts';
import { motions } from '../figures/motions.ts';
import { weapons } from '../figures/weapons.ts';
import { fence } from '../iso.ts';
import { disc, drawn, flipped, inked, placed, type Drawing } from '../paint.ts';
import {
  azurite,
  azuriteDark,
  cinnabar,
  cinnabarLight,
  gold,
  ink,
  iron,
  ironLight,
  malachite,
  malachiteDark,
  murex,
  ochre,
  orpiment,
  shell,
  silkDark,
  skin,
  soot,
  tone,
  wood,
  woodDark,
  woodLight,
} from '../palette.ts';
import { stroke } from '../pen.ts';

/** Someone on the way: clothes, what is in the hand, and how the hands are held. */
interface Walker {
  outfit: Outfit;
  tool?: Drawing;
  hold?: Pose;
  /** Drawn beside the figure, on the ground. */
  along?: (frame: number) => Drawing;
}

const basket = inked('M-6 -3L6 -3L4 9L-4 9Z', woodLight, 1) + drawn('M-5 1H5M-4.5 5H4.5', tone(woodLight, -0.4), 0.8);
const carryingPole =
  inked(stroke('-34 6 2, -16 0 3, 0 -2 3.4, 16 0 3, 34 6 2'), wood, 1) +
  [-32, 32].map((x) => drawn(`M${x} 6V22`, ink, 1) + placed(`translate(${x} 24) scale(1.2)`, basket)).join('');

const barrow = (frame: number): Drawing =>
  drawn('M10 -34L46 -20', ink, 4) +
  drawn('M10 -34L46 -20', woodLight, 2) +
  inked('M24 -44L60 -40L56 -22L28 -24Z', ochre, 1.2) +
  inked('M26 -48Q32 -58 42 -52Q54 -56 58 -42L25 -44Z', shell, 1.2) +
  disc(48, -11, 11, woodLight, 1.8) +
  placed(`rotate(${frame * 22} 48 -11)`, drawn('M48 -21V-1M38 -11H58', woodDark, 1.8));

/** The people of the town, by the number of their pictures. */
const residents: Record<number, Walker> = {
  1: { outfit: { coat: '#8a6a3c', hat: 'straw', trim: wood }, tool: weapons.hoe, hold: { hand: [6, -52], aim: -150 } },
  2: {
    outfit: { coat: azuriteDark, hat: 'bun', hatColour: iron, hair: '#b9b2a6', robe: true, trim: silkDark },
    tool: drawn('M-16 0H32', ink, 4) + drawn('M-16 0H32', wood, 2),
    hold: { hand: [17, -38], aim: 90, lean: 16 },
  },
  3: { outfit: { coat: malachite, hat: 'loops', hatColour: orpiment, robe: true, trim: shell }, hold: { hand: [10, -42] } },
  4: {
    outfit: { coat: '#a4553a', hat: 'kerchief', hatColour: azurite, robe: true, trim: shell },
    tool: placed('rotate(90)', basket),
    hold: { hand: [13, -38], aim: -90 },
  },
  5: { outfit: { coat: cinnabar, armour: gold, hat: 'crested', cape: cinnabar }, tool: weapons.sword, hold: { hand: [2, -36], aim: 150 } },
  6: { outfit: { coat: azurite, armour: '#5b5049', hat: 'helmet' }, tool: weapons.spear, hold: { hand: [13, -40], aim: -84 } },
  7: {
    outfit: { coat: shell, hat: 'cap', hatColour: azuriteDark, robe: true, trim: azurite, beard: soot },
    tool: weapons.fan,
    hold: { hand: [14, -42], aim: -70 },
  },
  8: { outfit: { coat: ochre, hat: 'scarf', hatColour: malachiteDark, trim: cinnabar }, tool: carryingPole, hold: { hand: [5, -54], aim: 0 } },
  9: { outfit: { coat: '#6b5a46', hat: 'scarf', hatColour: soot }, hold: { hand: [14, -35], other: [14, -36], lean: 12 }, along: barrow },
  10: {
    outfit: { coat: cinnabarLight, hat: 'loops', hatColour: gold, robe: true, trim: shell, cape: shell },
    tool: weapons.fan,
    hold: { hand: [13, -46], aim: -60 },
  },
  11: {
    outfit: { coat: murex, hat: 'official', hatColour: soot, robe: true, trim: orpiment, beard: soot },
    tool: inked('M-2 -3L18 -3L20 3L-2 3Z', shell, 1),
    hold: { hand: [14, -44], aim: -80, other: [13, -40] },
  },
};

const walk = ({ outfit, tool, hold = {}, along }: Walker, behind: boolean): Drawing[] =>
  motions.walk.map((pose, i) => figure(outfit, { ...pose, ...hold }, tool, { behind }) + (along?.(i) ?? ''));

const family: Family = {};

/** The front is drawn going down to the right, the back going up to the left. */
for (const [kind, walker] of Object.entries(residents)) {
  const stand = (moment: Drawing): Drawing => placed('translate(42 68) scale(.56)', moment);
  family[`resident${kind}`] = picture(85, 85, () => walk(walker, false).map(stand));
  family[`resident_${kind}_1`] = picture(85, 85, () => walk(walker, true).map((moment) => flipped(stand(moment), 42.5)));
}

const sheaf = placed(
  'translate(-10 -20) rotate(-18) scale(1.35)',
  [-16, -8, 0, 8, 16].map((turn) => placed(`rotate(${turn})`, inked('M-2 14L-3 -10Q0 -22 3 -10L2 14Z', orpiment, 0.9))).join('') +
    drawn('M-7 2H7', cinnabar, 2.4),
);
const logs = placed(
  'translate(-4 -24) rotate(-8)',
  [-4, 3, -1].map((y, i) => inked(`M-22 ${y - i * 3}h40v6h-40Z`, wood, 1) + disc(18, y - i * 3 + 3, 3, woodLight, 1)).join(''),
);
const ore = placed(
  'translate(-12 -14) scale(1.3)',
  disc(-3, -5, 4, ironLight, 1) + disc(3, -6, 4, iron, 1) + disc(0, -8, 3.5, ironLight, 1) + basket,
);

const farmer = (load?: Drawing): Outfit => ({ coat: '#a8834a', hat: 'straw', trim: wood, skin: tone(skin, -0.12), load });
const onTheField = (moment: Drawing): Drawing => placed('translate(32 50) scale(.5)', moment);

[sheaf, logs, ore, undefined].forEach((load, kind) => {
  const hold: Pose = load ? { lean: 12, hand: [8, -52], other: [6, -50] } : { hand: [6, -52], aim: -150 };
  const walker: Walker = { outfit: farmer(load), tool: load ? '' : weapons.hoe, hold };
  family[`farmer_${kind}_1`] = picture(64, 64, () => walk(walker, true).map((moment) => flipped(onTheField(moment), 32)));
  family[`farmer_${kind}_2`] = picture(64, 64, () => walk(walker, false).map(onTheField));
});

const pickaxe =
  drawn('M-20 0H32', ink, 4) + drawn('M-20 0H32', woodLight, 2) + inked(stroke('25 -19 1, 31 -9 4, 33 0 6, 31 9 4, 25 19 1'), iron, 1);
const work = (tool: Drawing): Drawing[] => [0, 1, 3, 4].map((i) => placed('translate(-6)', onTheField(figure(farmer(), motions.slash[i], tool))));
family.farmer_4_1 = picture(64, 64, () => work(pickaxe));
family.farmer_4_2 = picture(64, 64, () => work(weapons.hoe));
/** Builders on their planks, who swing their mallets in turn. */
const mallet = drawn('M-12 0H26', ink, 4) + drawn('M-12 0H26', woodLight, 2) + inked('M19 -9H31V9H19Z', iron, 1.4);
[{ coat: azurite, hat: 'kerchief', hatColour: shell, trim: wood } as const, { coat: ochre, hat: 'straw', trim: wood } as const].forEach((outfit, i) => {
  family[`builder_${i + 1}`] = picture(64, 64, () => [0, 1, 2, 3, 4, 5].map((pose) => placed('translate(28 56) scale(.46)', figure(outfit, { ...motions.slash[pose], near: [8, 0], far: [-8, 0], hip: [0, -35] }, mallet))));
});
family.farmer_head = picture(14, 20, () =>
  placed(
    'translate(6.5 18) scale(.5)',
    disc(1, -11, 10, skin, 1.4) + inked('M-14 -12Q-4 -28 1 -32Q8 -28 16 -12Q1 -18 -14 -12Z', woodLight, 1.6) + disc(5, -9, 1.4, ink),
  ),
);
/** Along the two near edges of a land, whose middle is at (100, 12). */
family.farmer_fence = picture(200, 66, () => placed('translate(100 12)', fence([[-45, 46], [46, 46], [46, -45]], 9)));

export default family;
