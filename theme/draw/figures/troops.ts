import { placed, type Drawing } from '../paint.ts';
import { azurite, azuriteDark, cinnabar, gold, iron, ironLight, malachite, ochre, orpiment, shell, soot, wood } from '../palette.ts';
import { beasts } from './beasts.ts';
import { engines } from './engines.ts';
import { figure, type Outfit, type Pose } from './figure.ts';
import { motions } from './motions.ts';
import { gaits, mount, type Coat, type Gait } from './mount.ts';
import { bow, crossbow, flame, weapons } from './weapons.ts';

/** A kind of troops: six moments from standing through the blow and back, drawn in the colour of its side. */
export interface Troop {
  name: string;
  /** Character of the seal on its picture. */
  seal: string;
  frames: (colour: string) => Drawing[];
}

type Motion = keyof typeof motions;
type Clothes = Omit<Outfit, 'coat'>;

const leather = '#6b4a2e';
const bronze = '#b98a34';
const six = [0, 1, 2, 3, 4, 5];

const foot =
  (clothes: Clothes, motion: Motion, weapon: (frame: number) => Drawing) =>
  (coat: string): Drawing[] =>
    motions[motion].slice(0, 6).map((pose: Pose, i) => figure({ coat, ...clothes }, pose, weapon(i)));

const pulls = [0, 6, 14, 20, 0, 0];
const archer = (tip?: (loosed: boolean) => Drawing) => (i: number): Drawing => bow(pulls[i], i === 4 ? null : ironLight) + (tip && i !== 4 ? placed(`translate(${30 - pulls[i]})`, tip(i === 4)) : '');

/** A charge: the horse gathers, leaps and comes to rest. */
const charge: Gait[] = [gaits.stand[0], gaits.gallop[3], gaits.gallop[2], gaits.gallop[0], gaits.gallop[1], gaits.stand[1]];
const strokes: Record<string, Pose[]> = {
  lance: [-78, -16, -8, 2, 2, -40].map((aim, i) => ({ lean: [0, 2, 6, 14, 14, 4][i], hand: i === 0 ? [14, -9] : [13, -12], aim, other: [16, -12] })),
  cut: [-60, -140, -160, -30, 30, -40].map((aim, i) => ({ lean: [0, -4, -6, 12, 14, 2][i], hand: ([[14, -10], [2, -36], [0, -40], [24, -22], [24, -8], [16, -10]] as const)[i], aim, other: [14, -12] })),
  aim: six.map((i) => ({ lean: -4, hand: [24, -22], aim: -12, other: [18 - pulls[i], -20] })),
};

const horsemen =
  (coat: (colour: string) => Coat, clothes: Clothes, stroke: keyof typeof strokes, weapon: (frame: number) => Drawing) =>
  (colour: string): Drawing[] =>
    charge.map((gait, i) => mount(coat(colour), gait, figure({ coat: colour, ...clothes }, { hip: [0, -2], ...strokes[stroke][i] }, weapon(i), { riding: true })));

const beast =
  (kind: keyof typeof beasts, clothes: Clothes, stroke: keyof typeof strokes, weapon: (frame: number) => Drawing, [x, y]: [number, number]) =>
  (colour: string): Drawing[] =>
    six.map((i) => beasts[kind](i, colour, placed(`translate(${x} ${y}) scale(.86)`, figure({ coat: colour, ...clothes }, { hip: [0, -2], ...strokes[stroke][i] }, weapon(i), { riding: true }))));

const engine = (kind: keyof typeof engines) => (colour: string): Drawing[] => six.map((i) => engines[kind](i, colour));

const spear = (): Drawing => weapons.spear;

/** The troops by their kind. */
export const troops: Record<number, Troop> = {
  1: { name: 'mingbing', seal: '民', frames: foot({ hat: 'straw', trim: wood }, 'slash', () => weapons.hoe) },
  2: { name: 'changqiang', seal: '枪', frames: foot({ armour: '#5b5049', hat: 'helmet' }, 'thrust', spear) },
  3: { name: 'qingqi', seal: '轻', frames: horsemen((cloth) => ({ coat: '#a5642f', cloth }), { armour: leather, hat: 'scarf' }, 'cut', () => weapons.sword) },
  4: { name: 'tieji', seal: '戟', frames: foot({ armour: iron, hat: 'spiked' }, 'thrust', () => weapons.halberd) },
  5: { name: 'biaoqi', seal: '骠', frames: horsemen((cloth) => ({ coat: '#7d3f23', cloth, armour: leather }), { armour: '#5b5049', hat: 'helmet' }, 'lance', () => weapons.spear) },
  6: { name: 'yulin', seal: '羽', frames: foot({ armour: bronze, hat: 'crested', cape: shell }, 'slash', () => weapons.glaive) },
  7: { name: 'longqi', seal: '龙', frames: horsemen((cloth) => ({ coat: '#4c7f69', mane: orpiment, cloth, armour: bronze }), { armour: bronze, hat: 'crested' }, 'lance', () => weapons.halberd) },
  8: { name: 'gongjian', seal: '弓', frames: foot({ armour: leather, hat: 'scarf' }, 'shoot', archer()) },
  9: { name: 'liannu', seal: '弩', frames: foot({ armour: '#5b5049', hat: 'spiked' }, 'shoot', (i) => crossbow(i < 4)) },
  10: { name: 'shenjian', seal: '神', frames: foot({ armour: bronze, hat: 'crested', cape: malachite }, 'shoot', archer()) },
  11: { name: 'hubao', seal: '虎', frames: horsemen((cloth) => ({ coat: '#d6923a', mane: soot, cloth, dapples: soot }), { armour: soot, hat: 'horned', hatColour: orpiment }, 'lance', () => weapons.lance) },
  12: { name: 'xiangbing', seal: '象', frames: beast('elephant', { hat: 'scarf', skin: '#b87a4c' }, 'lance', () => weapons.spear, [-10, -74]) },
  13: { name: 'xianzhe', seal: '陷', frames: engine('ram') },
  14: { name: 'huonu', seal: '火', frames: engine('fireCart') },
  15: { name: 'yangjiao', seal: '羊', frames: foot({ hat: 'horned', hatColour: '#8c7a5e', skin: '#9a8f62', beard: shell, armour: leather }, 'slash', () => weapons.axe) },
  16: { name: 'feixiong', seal: '熊', frames: beast('bear', { armour: '#5b5049', hat: 'helmet' }, 'aim', archer(), [-4, -54]) },
  17: { name: 'heiqi', seal: '黑', frames: horsemen((cloth) => ({ coat: '#2c2a30', mane: '#0d0b0d', cloth, armour: '#3d4145' }), { armour: '#2a2a2e', hat: 'horned', hatColour: '#2a2a2e', cape: soot }, 'lance', () => weapons.lance) },
  18: { name: 'luoma', seal: '罗', frames: horsemen((cloth) => ({ coat: '#d9c7a4', mane: '#8d6a48', cloth }), { armour: gold, hat: 'crested', cape: cinnabar }, 'cut', () => weapons.sword) },
  19: { name: 'toushi', seal: '投', frames: engine('catapult') },
  20: { name: 'suanni', seal: '狮', frames: beast('lion', { armour: bronze, hat: 'helmet' }, 'lance', () => weapons.halberd, [-6, -50]) },
  21: { name: 'baima', seal: '白', frames: horsemen((cloth) => ({ coat: '#f3ecda', mane: '#cfc3a4', cloth }), { armour: ironLight, hat: 'helmet', cape: shell }, 'aim', archer()) },
  30: { name: 'juxiang', seal: '巨', frames: beast('howdah', { armour: leather, hat: 'scarf' }, 'aim', archer(), [-8, -88]) },
  31: { name: 'daxiang', seal: '大', frames: beast('mammoth', { hat: 'horned', hatColour: ochre, skin: '#b87a4c', armour: leather }, 'cut', () => weapons.glaive, [-10, -74]) },
  32: { name: 'huojian', seal: '箭', frames: foot({ armour: iron, hat: 'spiked', cape: orpiment }, 'shoot', archer(() => flame(0, 0, 0.9))) },
  33: { name: 'tianbingzhangche', seal: '天', frames: engine('chariot') },
  61: { name: 'gongchenglouche', seal: '楼', frames: engine('tower') },
  62: { name: 'pilihuopao', seal: '炮', frames: engine('cannon') },
};

/** Coats of the two sides of a battle. */
export const sides = { attacker: cinnabar, defender: azurite, neutral: azuriteDark };
