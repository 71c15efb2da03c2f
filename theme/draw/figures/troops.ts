import { placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, gold, iron, ironLight, malachite, ochre, orpiment, shell, soot, wood } from '../palette.ts';
import { beasts } from './beasts.ts';
import { engines } from './engines.ts';
import { figure, type Outfit, type Pose } from './figure.ts';
import { motions } from './motions.ts';
import { gaits, mount, type Coat, type Gait } from './mount.ts';
import { bow, crossbow, flame, weapons } from './weapons.ts';

/** What a kind of troops does, in the colour of its side. */
interface Drill {
  /** How the kind is best seen on a square picture. */
  view: 'foot' | 'horse' | 'beast' | 'engine';
  /** Six moments from standing through the blow and back. */
  strike: (colour: string) => Drawing[];
  /** Four moments on the road; seen from behind when the road leads up the map. */
  march: (colour: string, behind: boolean) => Drawing[];
}

export interface Troop extends Drill {
  name: string;
  /** Character of the seal on its picture. */
  seal: string;
  /** How far down its frames the ground lies: blocks of all kinds then stand on the same line of the field. */
  ground: number;
  /** Width of a frame and where the figure stands in it. */
  width?: number;
  middle?: number;
}

type Motion = keyof typeof motions;
type Clothes = Omit<Outfit, 'coat'>;

const leather = '#6b4a2e';
const bronze = '#b98a34';
const six = [0, 1, 2, 3, 4, 5];

const foot = (clothes: Clothes, motion: Motion, weapon: (frame: number) => Drawing): Drill => ({
  view: 'foot',
  strike: (coat) => motions[motion].map((pose: Pose, i) => figure({ coat, ...clothes }, pose, weapon(i))),
  march: (coat, behind) => motions.walk.map((pose) => figure({ coat, ...clothes }, { ...pose, hand: [12, -40], aim: -80 }, weapon(0), { behind })),
});

const pulls = [0, 6, 14, 20, 0, 0];
const archer =
  (tip?: (loosed: boolean) => Drawing) =>
  (i: number): Drawing =>
    bow(pulls[i], i === 4 ? null : ironLight) + (tip && i !== 4 ? placed(`translate(${30 - pulls[i]})`, tip(i === 4)) : '');

/** A charge: the horse gathers, leaps and comes to rest. */
const charge: Gait[] = [gaits.stand[0], gaits.gallop[3], gaits.gallop[2], gaits.gallop[0], gaits.gallop[1], gaits.stand[1]];
const strokes: Record<string, Pose[]> = {
  lance: [-78, -16, -8, 2, 2, -40].map((aim, i) => ({ lean: [0, 2, 6, 14, 14, 4][i], hand: i === 0 ? [14, -9] : [13, -12], aim, other: [16, -12] })),
  cut: [-60, -140, -160, -30, 30, -40].map((aim, i) => ({
    lean: [0, -4, -6, 12, 14, 2][i],
    hand: (
      [[14, -10], [2, -36], [0, -40], [24, -22], [24, -8], [16, -10]] as const
    )[i],
    aim,
    other: [14, -12],
  })),
  aim: six.map((i) => ({ lean: -4, hand: [24, -22], aim: -12, other: [18 - pulls[i], -20] })),
};

const horsemen = (coat: (colour: string) => Coat, clothes: Clothes, stroke: keyof typeof strokes, weapon: (frame: number) => Drawing): Drill => {
  const rider = (colour: string, i: number, behind = false): Drawing =>
    figure({ coat: colour, ...clothes }, { hip: [0, -2], ...strokes[stroke][i] }, weapon(i), { riding: true, behind });
  return {
    view: 'horse',
    strike: (colour) => charge.map((gait, i) => mount(coat(colour), gait, rider(colour, i))),
    march: (colour, behind) => gaits.gallop.map((gait) => mount(coat(colour), gait, rider(colour, 0, behind))),
  };
};

const step = [0, 1, 3, 5];

const beast = (
  kind: keyof typeof beasts,
  clothes: Clothes,
  stroke: keyof typeof strokes,
  weapon: (frame: number) => Drawing,
  [x, y]: [number, number],
): Drill => {
  const moment = (colour: string, i: number, pose: number, behind = false): Drawing => {
    const rider = figure({ coat: colour, ...clothes }, { hip: [0, -2], ...strokes[stroke][pose] }, weapon(pose), { riding: true, behind });
    return beasts[kind](i, colour, placed(`translate(${x} ${y}) scale(.86)`, rider));
  };
  return {
    view: 'beast',
    strike: (colour) => six.map((i) => moment(colour, i, i)),
    march: (colour, behind) => step.map((i) => moment(colour, i, 0, behind)),
  };
};

const engine = (kind: keyof typeof engines, crew?: Drill): Drill => {
  const moment = (colour: string, i: number, people?: Drawing[]): Drawing =>
    engines[kind](i, colour, people ? placed('translate(14 -26) scale(.86)', people[i]) : '');
  return {
    view: 'engine',
    strike: (colour) => six.map((i) => moment(colour, i, crew?.strike(colour))),
    march: (colour) => [0, 0, 0, 0].map((i) => moment(colour, i, crew?.strike(colour))),
  };
};

const spear = (): Drawing => weapons.spear;

/** The troops by their kind. */
export const troops: Record<number, Troop> = {
  1: { name: 'mingbing', seal: '民', ground: 56, ...foot({ hat: 'straw', trim: wood }, 'slash', () => weapons.hoe) },
  2: { name: 'changqiang', seal: '枪', ground: 72, ...foot({ armour: '#5b5049', hat: 'helmet' }, 'thrust', spear) },
  3: {
    name: 'qingqi',
    seal: '轻',
    ground: 93,
    ...horsemen(
      (cloth) => ({ coat: '#a5642f', cloth }),
      { armour: leather, hat: 'scarf' },
      'cut',
      () => weapons.sword,
    ),
  },
  4: { name: 'tieji', seal: '戟', ground: 64, ...foot({ armour: iron, hat: 'spiked' }, 'thrust', () => weapons.halberd) },
  5: {
    name: 'biaoqi',
    seal: '骠',
    ground: 91,
    ...horsemen(
      (cloth) => ({ coat: '#7d3f23', cloth, armour: leather }),
      { armour: '#5b5049', hat: 'helmet' },
      'lance',
      () => weapons.spear,
    ),
  },
  6: { name: 'yulin', seal: '羽', ground: 60, ...foot({ armour: bronze, hat: 'crested', cape: shell }, 'slash', () => weapons.glaive) },
  7: {
    name: 'longqi',
    seal: '龙',
    ground: 88,
    ...horsemen(
      (cloth) => ({ coat: '#4c7f69', mane: orpiment, cloth, armour: bronze }),
      { armour: bronze, hat: 'crested' },
      'lance',
      () => weapons.halberd,
    ),
  },
  8: { name: 'gongjian', seal: '弓', ground: 64, ...foot({ armour: leather, hat: 'scarf' }, 'shoot', archer()) },
  9: { name: 'liannu', seal: '弩', ground: 69, ...foot({ armour: '#5b5049', hat: 'spiked' }, 'shoot', (i) => crossbow(i < 4)) },
  10: { name: 'shenjian', seal: '神', ground: 64, ...foot({ armour: bronze, hat: 'crested', cape: malachite }, 'shoot', archer()) },
  11: {
    name: 'hubao',
    seal: '虎',
    ground: 78,
    ...horsemen(
      (cloth) => ({ coat: '#d6923a', mane: soot, cloth, dapples: soot }),
      { armour: soot, hat: 'horned', hatColour: orpiment },
      'lance',
      () => weapons.lance,
    ),
  },
  12: {
    name: 'xiangbing',
    seal: '象',
    ground: 80,
    ...beast('elephant', { hat: 'scarf', skin: '#b87a4c' }, 'lance', () => weapons.spear, [-10, -74]),
  },
  13: { name: 'xianzhe', seal: '陷', ground: 85, ...engine('ram') },
  14: { name: 'huonu', seal: '火', ground: 95, ...engine('fireCart') },
  15: {
    name: 'yangjiao',
    seal: '羊',
    ground: 80,
    ...foot({ hat: 'horned', hatColour: '#8c7a5e', skin: '#9a8f62', beard: shell, armour: leather }, 'slash', () => weapons.axe),
  },
  16: { name: 'feixiong', seal: '熊', ground: 90, ...beast('bear', { armour: '#5b5049', hat: 'helmet' }, 'aim', archer(), [-4, -54]) },
  17: {
    name: 'heiqi',
    seal: '黑',
    ground: 100,
    ...horsemen(
      (cloth) => ({ coat: '#2c2a30', mane: '#0d0b0d', cloth, armour: '#3d4145' }),
      { armour: '#2a2a2e', hat: 'horned', hatColour: '#2a2a2e', cape: soot },
      'lance',
      () => weapons.lance,
    ),
  },
  18: {
    name: 'luoma',
    seal: '罗',
    ground: 85,
    ...horsemen(
      (cloth) => ({ coat: '#d9c7a4', mane: '#8d6a48', cloth }),
      { armour: gold, hat: 'crested', cape: cinnabar },
      'cut',
      () => weapons.sword,
    ),
  },
  19: { name: 'toushi', seal: '投', ground: 108, width: 100, middle: 48, ...engine('catapult') },
  20: { name: 'suanni', seal: '狮', ground: 80, ...beast('lion', { armour: bronze, hat: 'helmet' }, 'lance', () => weapons.halberd, [-6, -50]) },
  21: {
    name: 'baima',
    seal: '白',
    ground: 80,
    ...horsemen((cloth) => ({ coat: '#f3ecda', mane: '#cfc3a4', cloth }), { armour: ironLight, hat: 'helmet', cape: shell }, 'aim', archer()),
  },
  30: { name: 'juxiang', seal: '巨', ground: 92, ...beast('howdah', { armour: leather, hat: 'scarf' }, 'aim', archer(), [-8, -88]) },
  31: {
    name: 'daxiang',
    seal: '大',
    ground: 90,
    ...beast('mammoth', { hat: 'horned', hatColour: ochre, skin: '#b87a4c', armour: leather }, 'lance', () => weapons.glaive, [-10, -74]),
  },
  32: {
    name: 'huojian',
    seal: '箭',
    ground: 73,
    ...foot(
      { armour: iron, hat: 'spiked', cape: orpiment },
      'shoot',
      archer(() => flame(0, 0, 0.9)),
    ),
  },
  33: {
    name: 'tianbingzhangche',
    seal: '天',
    ground: 85,
    ...engine(
      'chariot',
      foot({ armour: gold, hat: 'crested', cape: shell }, 'thrust', () => weapons.halberd),
    ),
  },
  61: { name: 'gongchenglouche', seal: '楼', ground: 112, ...engine('tower') },
  62: { name: 'pilihuopao', seal: '炮', ground: 100, ...engine('cannon') },
};

/** Coats of the two sides of a battle. */
export const sides = { attacker: cinnabar, defender: azurite };
