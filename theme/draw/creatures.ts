import { figure } from './figures/figure.ts';
import { gaits, mount } from './figures/mount.ts';
import { weapons } from './figures/weapons.ts';
import { disc, drawn, fill, inked, joined, placed, type Drawing } from './paint.ts';
import { azurite, azuriteDark, azuriteLight, cinnabar, gold, goldLight, ink, iron, ironLight, malachite, malachiteDark, malachiteLight, murex, murexLight, ochre, orpiment, shell, soot, tone, woodDark } from './palette.ts';
import { short, stroke, type Touch } from './pen.ts';

/**
 * The beasts of legend by their numbers, as they stand: on y 0, some 80 units tall, looking to the right.
 */
const eye = (x: number, y: number, colour = orpiment): Drawing => disc(x, y, 2.6, colour, 0.9) + disc(x + 0.6, y, 1.1, ink) + drawn(`M${x - 4} ${y - 3.4}L${x + 3} ${y - 2.2}`, ink, 1.8);
const puff = (x: number, y: number, size: number, colour = '#f3ead2'): Drawing =>
  placed(`translate(${x} ${y}) scale(${size})`, inked('M-22 4Q-28 0 -21 -3Q-19 -11 -10 -8Q-5 -14 2 -9Q10 -13 13 -5Q22 -7 23 0Q26 4 19 5Z', colour, 1 / size) + drawn('M-12 0Q-13 -5 -8 -5Q-4 -4 -6 -1M4 1Q3 -5 8 -5Q12 -4 10 0', ochre, 1));
const flames = (colour: string, glow: string): Drawing => inked('M-4 0Q-14 -8 -8 -18Q-6 -12 -2 -14Q-6 -26 6 -32Q4 -22 10 -20Q18 -12 8 0Z', colour, 1.1) + fill('M0 0Q-5 -8 1 -14Q4 -8 7 -10Q9 -4 4 0Z', glow);

interface Four {
  coat: string;
  mane?: string;
  head: keyof typeof heads;
  tail?: Drawing;
  /** Drawn on the body. */
  marks?: Drawing;
  wings?: string;
  horn?: string;
  /** Drawn behind everything. */
  aura?: Drawing;
  hooves?: boolean;
}

const cat = (coat: string, muzzle = shell): Drawing =>
  inked('M-9 -12L-9 -22L0 -16M4 -17L10 -24L13 -13', coat, 1.3) +
  inked('M-12 -3Q-13 -17 0 -18Q12 -18 15 -8L22 -4Q25 2 20 6L9 9Q-9 12 -12 -3Z', coat) +
  fill('M13 -4L22 -3Q24 2 19 5L10 7Q8 1 13 -4Z', muzzle) +
  fill('M19 -5Q25 -4 23 0L18 -1Z', ink) +
  drawn('M10 5Q16 6 21 3', ink, 1.4) +
  inked('M13 5l1.500 5l1.500 -5.500Z', shell, 0.7) +
  eye(7, -8);

const muzzled = (coat: string, horn: string, mane: string): Drawing =>
  inked(stroke('-2 -12 4, -8 -22 4, -18 -28 2, -24 -26 .5'), horn, 1) +
  inked('M-8 -10L-18 -14L-12 -6Z', coat, 1.1) +
  inked('M-12 -2Q-13 -16 0 -17Q9 -17 12 -10L24 -9Q30 -5 26 1L21 2L8 3L20 6Q18 11 8 10Q-9 12 -12 -2Z', coat) +
  fill('M10 3L21 2L19 6Z', '#7a1c12') +
  fill('M13 2.500l1.500 4l1.500 -4ZM18 2.300l1 3l1.500 -3Z', shell) +
  disc(25, -5, 1.5, ink) +
  drawn('M22 -8Q32 -16 36 -10M20 7Q26 12 33 9', mane, 1.5) +
  eye(6, -8) +
  inked('M-2 9Q2 18 8 19Q8 14 12 11Z', mane, 0.9);

const dog = (coat: string): Drawing => inked('M-10 -10L-14 -22L-2 -15Z', tone(coat, -0.2), 1.1) + inked('M-11 -2Q-12 -14 0 -15Q8 -15 11 -9L23 -5Q26 0 22 3L7 4L18 7Q14 10 6 9Q-8 10 -11 -2Z', coat) + fill('M7 4L21 3L17 7Z', '#7a1c12') + fill('M12 3.600l1.500 3.600l1.500 -3.600ZM17 3.300l1 3l1.500 -3.200Z', shell) + disc(23, -2, 1.8, ink) + eye(6, -7, cinnabar);

const heads = {
  cat: ({ coat }: Four) => cat(coat),
  lion: ({ coat, mane = cinnabar }: Four) =>
    inked('M-16 8L-24 4L-18 -4L-24 -14L-13 -15L-12 -26L-2 -21L6 -28L11 -20L19 -20L14 -10L12 6L6 16L-2 12L-10 18Z', mane, 1.3) + [[-14, -8], [-8, -16], [2, -20], [-12, 4]].map(([x, y]) => drawn(`M${x} ${y}q-5 0 -4 4q3 3 5 0`, tone(mane, -0.4), 1.2)).join('') + cat(coat, tone(coat, 0.3)),
  kirin: ({ coat, mane = cinnabar, horn = orpiment }: Four) => inked('M-14 14L-24 8L-17 2L-24 -8L-12 -10L-12 -20L2 -14L-4 12Z', mane, 1.2) + muzzled(coat, horn, mane),
  dog: ({ coat }: Four) => dog(coat),
  dogs: ({ coat }: Four) => placed('translate(-10 -17) rotate(-24)', dog(tone(coat, -0.25))) + placed('translate(2 17) rotate(24)', dog(tone(coat, -0.12))) + dog(coat),
  fox: ({ coat }: Four) => inked('M-9 -8L-12 -25L0 -14M3 -15L12 -25L12 -9', coat, 1.2) + inked('M-11 -4Q-10 -16 1 -16Q11 -16 14 -7L25 3Q16 8 7 8Q-9 9 -11 -4Z', coat) + fill('M8 0L25 3Q16 8 7 8Q-4 8 -8 4Q2 6 8 0Z', shell) + disc(24, 2.6, 1.7, ink) + eye(7, -6, cinnabar),
  rhino: ({ coat }: Four) => inked('M-8 -9L-13 -19L-2 -14Z', coat, 1.1) + inked('M-14 -4Q-12 -16 2 -15Q14 -14 22 -6Q28 2 23 8Q10 13 -4 10Q-14 8 -14 -4Z', coat) + inked('M17 -8Q20 -20 28 -26Q29 -12 24 -3Z', shell, 1.2) + inked('M8 -13Q9 -20 13 -23Q15 -17 14 -11Z', shell, 1) + drawn('M13 6Q19 7 24 5', ink, 1.4) + eye(6, -5),
  glutton: ({ coat, mane = soot }: Four) =>
    inked(stroke('-6 -14 7, -16 -22 6, -16 -34 4, -8 -40 .5') + stroke('8 -16 7, 18 -22 6, 22 -33 4, 17 -41 .5'), shell, 1.1) + inked('M-16 -2Q-17 -20 2 -21Q21 -20 23 -4L20 15Q4 22 -12 15Z', coat) + inked('M-10 0H20L17 13Q4 18 -8 13Z', '#7a1c12', 1.2) + fill('M-9 0l3 6l3 -6l3 6l3 -6l3 6l3 -6l3 6l3 -6ZM-6 14l3 -5l3 6l3 -6l3 6l3 -6l3 5Z', shell) + eye(-3, -8) + eye(13, -8) + inked('M-17 8L-25 4L-18 -4L-25 -12L-13 -14L-12 4Z', mane, 1.1),
};

const wing = (colour: string, size = 1, far = false): Drawing =>
  placed(`translate(-4 -46) scale(${size})${far ? ' rotate(14)' : ''}`, inked('M2 4Q-8 -22 -36 -40Q-33 -30 -38 -27Q-31 -22 -37 -16Q-28 -14 -32 -6Q-22 -6 -22 1Q-10 2 2 4Z', far ? tone(colour, -0.25) : colour, 1.2) + drawn('M-4 0Q-16 -18 -32 -30M-7 1Q-18 -9 -31 -18M-9 2Q-18 -3 -26 -5', tone(colour, -0.4), 1.1));

function four(looks: Four): Drawing {
  const { coat, mane = coat, marks = '', wings, aura = '', hooves } = looks;
  const dark = tone(coat, -0.32);
  const foot = (x: number): Drawing => (hooves ? fill(`M${x - 4} 0L${x - 3} -5H${x + 4}L${x + 5} 0Z`, ink) : drawn(`M${x} 0v-2.500M${x + 4} 0v-2.500`, ink, 1));
  const tail = looks.tail ?? inked(stroke('-30 -40 4, -42 -46 6, -46 -60 9, -38 -70 8, -34 -60 1'), mane, 1.2);
  return (
    aura +
    tail +
    (wings ? wing(wings, 1, true) : '') +
    joined([[stroke('-18 -32 15, -22 -14 8, -15 -3 7.5'), dark], [stroke('22 -32 14, 24 -14 8, 29 -3 7.5'), dark]]) +
    foot(-15) +
    foot(29) +
    joined([[stroke('-26 -31 18, -31 -14 9, -24 -3 8'), coat], [stroke('14 -32 16, 14 -14 8.5, 19 -3 8'), coat], [stroke('-36 -40 9, -30 -38 22, -10 -36 25, 10 -38 27, 22 -44 25, 32 -54 18'), coat]]) +
    foot(-24) +
    foot(19) +
    fill('M-32 -28Q-8 -18 20 -27Q-6 -12 -32 -28Z', soot, 0.22) +
    marks +
    (wings ? wing(wings) : '') +
    placed('translate(36 -58)', heads[looks.head](looks))
  );
}

const stripes = (colour: string): Drawing => fill(['-28 -50 .5, -27 -42 3, -24 -36 .5', '-17 -49 .5, -16 -40 3.4, -13 -33 .5', '-5 -48 .5, -4 -40 3.4, -2 -32 .5', '7 -51 .5, 8 -43 3.4, 9 -35 .5', '19 -56 .5, 19 -48 3, 20 -41 .5'].map((line) => stroke(line, 2)).join(''), colour);
const scales = (colour: string): Drawing => [-26, -16, -6, 4, 14].flatMap((x, i) => [0, 9].map((dy) => drawn(`M${x + (dy ? 5 : 0)} ${-46 + dy + Math.abs(i - 2)}q4 5 8 0`, colour, 1.1))).join('');
const plates = (colour: string): Drawing => inked('M-40 -44Q-34 -58 -20 -54L-20 -28Q-34 -26 -40 -44Z', colour, 1.1) + inked('M-18 -55Q-4 -58 6 -54L6 -27Q-6 -24 -18 -28Z', tone(colour, 0.1), 1.1) + inked('M8 -55Q22 -62 28 -52L24 -28L8 -27Z', colour, 1.1) + [[-29, -42], [-6, -42], [17, -43]].map(([x, y]) => disc(x, y, 2.2, goldLight, 0.8)).join('');
const bolt = (x: number, y: number, size: number): Drawing => placed(`translate(${x} ${y}) scale(${size})`, inked('M4 -14L-7 3H0L-4 16L9 -4H2Z', orpiment, 1 / size));

interface Dragon {
  colour: string;
  belly?: string;
  mane?: string;
  horn?: string;
  wings?: string;
  bones?: boolean;
  /** Around or on it. */
  more?: Drawing;
  behind?: Drawing;
}

const spine: Touch[] = [[-50, -20, 1], [-42, -8, 5], [-26, -6, 9], [-8, -14, 12], [10, -10, 14], [24, -18, 15], [16, -34, 15], [-4, -36, 14], [-18, -46, 13], [-10, -62, 13], [8, -68, 12]];

/** A long body in coils, the head high. */
function dragon({ colour, belly = shell, mane = cinnabar, horn = orpiment, wings, bones, more = '', behind = '' }: Dragon): Drawing {
  const dark = tone(colour, -0.35);
  const claw = (x: number, y: number, turn: number): Drawing => placed(`translate(${x} ${y}) rotate(${turn})`, inked(stroke('0 0 8, 8 6 6, 14 4 4'), colour, 1.1) + drawn('M14 2L20 -1M15 4L21 5M14 6L18 10', ink, 2));
  const ribs = spine.slice(2).map(([x, y, w]) => drawn(`M${short(x - w * 0.4)} ${short(y + w * 0.1)}q${short(w * 0.4)} ${short(w * 0.4)} ${short(w * 0.8)} 0`, bones ? ink : dark, bones ? 1.8 : 1.2)).join('');
  return (
    behind +
    puff(-26, -2, 0.8) +
    puff(22, -1, 0.9) +
    (wings ? placed('translate(-8 -10) scale(1.1)', wing(wings, 1.05, true)) : '') +
    inked(stroke(spine.map(([x, y, w]): Touch => [x + 2, y - 4, w + 4]), 4), mane, 1.2) +
    inked(stroke(spine, 5), colour) +
    fill(stroke(spine.map(([x, y, w]): Touch => [x, y + w * 0.26, w * 0.34]), 4), belly, 0.9) +
    ribs +
    claw(18, -12, 30) +
    claw(-14, -42, 150) +
    (wings ? placed('translate(-8 -10) scale(1.1)', wing(wings, 1.1)) : '') +
    placed('translate(16 -70) scale(1.05)', inked('M-14 14L-26 10L-17 3L-27 -6L-13 -9L-12 -20L2 -14L-4 12Z', mane, 1.2) + inked(stroke('4 -13 4, 0 -24 3.6, -8 -30 2, -14 -29 .5'), horn, 1) + muzzled(colour, horn, mane)) +
    more
  );
}

interface Bird {
  body: string;
  wing: string;
  tail: string;
  crest?: string;
  legs?: string;
  /** A fowl of prey has a short tail and a hooked beak. */
  prey?: boolean;
  behind?: Drawing;
}

function bird({ body, wing: feather, tail, crest = cinnabar, legs = ochre, prey, behind = '' }: Bird): Drawing {
  const span = (far: boolean): Drawing =>
    inked('M0 0Q-4 -22 -24 -42Q-18 -44 -12 -40Q-12 -48 -6 -50Q-3 -44 0 -42Q3 -50 9 -50Q9 -42 10 -38Q16 -42 20 -40Q18 -16 12 2Z', far ? tone(feather, -0.25) : feather, 1.2) + drawn('M0 -6Q-6 -24 -18 -38M3 -6Q0 -28 -6 -44M7 -5Q8 -24 8 -42M10 -6Q14 -22 17 -36', tone(feather, -0.4), 1.1) + drawn('M-2 -12Q6 -16 14 -12', goldLight, 1.8);
  const plume = (line: string, eyeAt: [number, number]): Drawing => inked(stroke(line), tail, 1.1) + disc(eyeAt[0], eyeAt[1], 3.4, orpiment, 0.9) + disc(eyeAt[0], eyeAt[1], 1.5, azurite);
  return (
    behind +
    placed('translate(6 -44) rotate(12)', span(true)) +
    (prey
      ? inked('M-14 -30L-44 -22L-38 -18L-46 -12L-36 -10L-38 -4L-10 -22Z', tail, 1.2)
      : plume('-12 -30 5, -28 -26 7, -44 -34 6, -52 -48 1', [-49, -43]) + plume('-12 -28 5, -30 -18 7, -46 -18 6, -56 -28 1', [-52, -24]) + plume('-10 -24 5, -24 -8 7, -42 -4 6, -54 -8 1', [-50, -7])) +
    drawn('M-1 -20L-3 0M7 -20L9 0', ink, 3.4) +
    drawn('M-1 -20L-3 0M7 -20L9 0M-3 -1H3M9 -1H15', legs, 1.8) +
    joined([[stroke('-18 -28 8, -6 -30 24, 10 -36 24, 18 -48 13, 19 -60 10'), body]]) +
    fill('M-14 -20Q4 -10 18 -30Q12 -12 -2 -17Z', soot, 0.2) +
    placed('translate(-4 -38) rotate(-36)', span(false)) +
    inked(stroke('18 -68 2, 14 -78 4, 6 -82 2') + stroke('21 -69 2, 21 -80 4, 16 -88 2') + stroke('24 -68 2, 28 -77 4, 27 -85 2'), crest, 0.9) +
    inked('M12 -62Q12 -72 21 -72Q30 -71 29 -62Q22 -54 12 -62Z', body, 1.3) +
    (prey ? inked('M27 -67Q38 -68 38 -57Q34 -61 28 -61Z', orpiment, 1.1) : inked('M28 -67L39 -63L28 -61Z', orpiment, 1.1)) +
    disc(23, -65, 1.7, ink)
  );
}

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
const maiden = ({ robe, sash, hold = '', hat = 'loops', behind = '', more = '', aim = -70, armour }: Maiden): Drawing =>
  behind +
  inked(stroke('-8 -52 2, -26 -66 5, -16 -86 5, 10 -90 5, 30 -78 4, 34 -64 1'), sash, 1) +
  puff(2, -2, 1.25) +
  placed('translate(0 -5) scale(.96)', figure({ coat: robe, hat, hatColour: gold, robe: true, trim: sash, armour }, { hand: [17, -46], aim, other: [10, -42] }, hold)) +
  inked(stroke('-10 -34 2, -30 -26 6, -40 -38 5, -50 -34 1') + stroke('12 -40 2, 28 -30 5, 40 -36 4, 48 -28 1'), sash, 1) +
  more;

const bloom = (x: number, y: number, colour: string): Drawing => [[-3, 0], [3, 0], [0, -3], [0, 3]].map(([dx, dy]) => disc(x + dx, y + dy, 2.8, colour, 0.7)).join('') + disc(x, y, 1.8, orpiment);
const leafWing = placed('translate(-6 -46)', ['M0 0Q-30 -10 -36 -40Q-10 -34 0 0Z', 'M0 0Q-28 6 -38 -8Q-18 -18 0 0Z'].map((leaf) => inked(leaf, malachiteLight, 1.1)).join('') + drawn('M0 0Q-18 -16 -32 -36M0 0Q-18 -4 -34 -7', malachiteDark, 1));
const tails = (colour: string, tip: string, count: number): Drawing =>
  Array.from({ length: count }, (_, i) => placed(`translate(-30 -38) rotate(${short(-64 + (i * 104) / (count - 1))})`, inked(stroke('0 0 5, -11 -4 10, -24 -2 11, -33 -7 2'), colour, 1.1) + fill(stroke('-25 -2 9, -30 -5 5, -33 -7 1', 2), tip))).join('');

const lute = inked('M-4 -6Q8 -10 14 0Q8 10 -4 6Q-10 0 -4 -6Z', ochre, 1.1) + drawn('M14 0H30', woodDark, 3.4) + drawn('M-4 0H26', shell, 0.8);

export const creatures: Record<number, () => Drawing> = {
  1: () => four({ coat: '#f3efe4', head: 'cat', marks: stripes(soot), tail: inked(stroke('-32 -40 7, -46 -44 6.5, -50 -58 6.5, -42 -68 5, -36 -64 1'), '#f3efe4', 1.2) + drawn('M-47 -50L-51 -48M-50 -58L-45 -58M-44 -67L-42 -62', soot, 2.4) }),
  2: () => four({ coat: '#7b3f34', head: 'kirin', mane: soot, wings: '#a35a3c', horn: shell, marks: stripes('#3a1712') }),
  3: () => dragon({ colour: '#4c7fa0', belly: '#dbe7e4', mane: azuriteDark, horn: shell }),
  4: () => dragon({ colour: malachite, mane: '#c58a3c' }),
  5: () => dragon({ colour: '#b53a24', mane: orpiment, behind: placed('translate(-34 -40) scale(1.1)', flames('#e07b2c', orpiment)) + placed('translate(40 -30)', flames('#e07b2c', orpiment)) }),
  6: () => dragon({ colour: '#c99a3c', mane: cinnabar, wings: '#e3b96a' }),
  7: () => dragon({ colour: '#e0b33c', mane: cinnabar, more: disc(46, -54, 6, '#f6d98a', 1.2) + disc(44.500, -55.500, 1.800, '#fff') }),
  8: () => four({ coat: '#8b7fb0', head: 'kirin', mane: '#e3b14c', wings: '#b9aed6', marks: scales(tone('#8b7fb0', -0.4)) }),
  9: () => four({ coat: '#7d6a52', head: 'glutton', mane: '#3b2c22', marks: scales('#4a3a2a') }),
  10: () => four({ coat: '#d9a441', head: 'kirin', mane: malachite, hooves: true, marks: scales('#8a5f1c') }),
  11: () => four({ coat: '#5d9dbb', head: 'kirin', mane: '#e7f1ef', hooves: true, marks: scales(azuriteDark), aura: drawn('M-46 -4Q-34 -14 -22 -4T2 -4T26 -4T48 -4', azuriteLight, 4) }),
  12: () => four({ coat: '#a63a22', head: 'lion', mane: '#e98a34', aura: placed('translate(-22 -44) scale(1.2)', flames('#e07b2c', orpiment)) + placed('translate(2 -48) scale(1.1)', flames('#e07b2c', orpiment)) }),
  13: () => bird({ body: '#b98a3c', wing: '#d9ab52', tail: '#8d5f2c', crest: goldLight, prey: true }),
  14: () => bird({ body: cinnabar, wing: '#d9542f', tail: '#e98a34', crest: orpiment }),
  15: () => bird({ body: '#e3b14c', wing: '#3f8265', tail: cinnabar, crest: murex }),
  16: () => maiden({ robe: '#eab3a2', sash: azuriteLight, hold: bloom(12, 0, cinnabar) + drawn('M0 0H9', malachite, 2) }),
  17: () => maiden({ robe: shell, sash: malachite, hold: disc(10, 0, 7, '#e07b5a', 1.2), behind: inked(stroke('2 -14 12, -14 -6 12, -32 -10 10, -44 -24 7, -40 -38 4, -32 -38 1'), malachite, 1.2) }),
  18: () => maiden({ robe: azurite, sash: orpiment, hat: 'crested', armour: gold, hold: weapons.sword, aim: -50 }),
  19: () => four({ coat: '#e0a23c', head: 'lion', mane: '#b5482a' }),
  20: () => maiden({ robe: '#5fa08a', sash: '#f0d79c', hold: inked('M0 -2L18 -3L20 3L0 2Z', shell, 1), behind: puff(-30, -40, 0.6) + puff(34, -52, 0.5) }),
  21: () => dragon({ colour: '#6f8f5a', mane: '#3b5a34', wings: '#8fae6c', horn: shell }),
  22: () => dragon({ colour: '#e9e2cf', belly: '#cdbf9c', mane: '#5b4a5e', horn: '#cdbf9c', bones: true, behind: placed('translate(-36 -36)', flames('#8a5fb0', '#d9b4ea')) }),
  23: () => dragon({ colour: '#a5d3de', belly: '#f3fafa', mane: '#5f9fb8', horn: '#f3fafa' }),
  24: () => four({ coat: '#4b5f9a', head: 'lion', mane: '#e9d65a', aura: bolt(-34, -64, 1.1) + bolt(0, -74, 0.9), marks: bolt(-8, -42, 0.6) }),
  25: () => four({ coat: '#4a3436', head: 'dogs', mane: soot, aura: placed('translate(-30 -38) scale(1.1)', flames(cinnabar, orpiment)) }),
  26: () => maiden({ robe: '#f0c9a0', sash: '#e58a9a', hold: bloom(10, 0, '#e58a9a'), behind: [[-30, -74, cinnabar], [-38, -52, '#e58a9a'], [36, -50, orpiment], [28, -88, murexLight]].map(([x, y, colour]) => bloom(x as number, y as number, colour as string)).join('') }),
  27: () => dragon({ colour: '#5a5fa8', mane: '#e9d65a', behind: bolt(-38, -56, 1.2) + bolt(44, -32, 1) }),
  28: () => dragon({ colour: '#2d7f95', mane: '#e7f1ef', more: placed('translate(12 -92)', inked('M-8 6L-10 -6L-4 0L0 -9L4 0L10 -6L8 6Z', orpiment, 1.1)), behind: drawn('M-50 -2Q-38 -12 -26 -2T-2 -2T22 -2T46 -2', azuriteLight, 4) }),
  29: () => placed('translate(-4 0) scale(.92)', mount({ coat: '#8d9396', mane: ironLight, cloth: azuriteDark, armour: iron }, gaits.rear[0], figure({ coat: azuriteDark, armour: gold, hat: 'winged', hatColour: iron, cape: cinnabar, beard: '#e7dfcd' }, { hip: [0, -2], hand: [14, -16], aim: -40, other: [14, -12] }, weapons.spear, { riding: true }))),
  30: () => bird({ body: '#e07b2c', wing: '#f0a83c', tail: cinnabar, crest: orpiment, behind: placed('translate(-24 -30) scale(1.2)', flames(cinnabar, orpiment)) + placed('translate(26 -12)', flames(cinnabar, orpiment)) }),
  31: () => maiden({ robe: malachiteLight, sash: '#cfe3a0', hold: drawn('M0 0H24', woodDark, 2.4) + disc(26, 0, 4, '#cfe3a0', 1), behind: leafWing + placed('matrix(-1 0 0 1 4 0)', leafWing) }),
  32: () => four({ coat: '#e9e6da', head: 'kirin', mane: '#7db4d2', hooves: true, aura: puff(-26, -2, 0.9) + puff(24, -1, 0.9), marks: scales('#9db9c4') }),
  33: () => maiden({ robe: murexLight, sash: '#f3ead2', hold: lute, aim: -30 }),
  34: () => four({ coat: '#f0d3b4', head: 'fox', aura: '', tail: tails('#f0d3b4', '#e98a5a', 9) }),
  35: () => four({ coat: '#8f8a80', head: 'rhino', marks: plates('#d9a83c'), tail: drawn('M-34 -40Q-44 -36 -42 -24', ink, 3) }),
};

/** The immortal form of a beast: the same on clouds, before a disc of light. */
export const immortal = (beast: Drawing): Drawing =>
  disc(0, -46, 47, '#f0c65a', 1.4) + disc(0, -46, 39, '#f8e7b0') + drawn('M0 -99V-89M-27 -92L-22 -84M27 -92L22 -84M-46 -74L-38 -69M46 -74L38 -69', '#c98a2c', 2.4) + beast + puff(-30, 4, 0.9) + puff(30, 5, 0.9) + puff(0, 8, 1.1);
