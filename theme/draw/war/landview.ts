import { grounds } from '../families/terrain.ts';
import { pine } from '../mountains.ts';
import { drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { soot } from '../palette.ts';
import { short } from '../pen.ts';
import { countryside, type Country } from './cityview.ts';

/** A row of cells as they lie on the map, seen from nearer: the far ones first. */
function field(kind: keyof typeof grounds, order: readonly number[], scale = 1.5): Drawing {
  const spots: [x: number, y: number][] = [
    [120, 166], [262, 160], [400, 168], [190, 194], [330, 192], [60, 204], [262, 222], [410, 212], [130, 232], [350, 240], [220, 254], [40, 250],
  ];
  return order.map((at, i) => (at < 0 ? '' : placed(`translate(${short(spots[i][0] - 64 * scale)} ${short(spots[i][1] - 96 * scale)}) scale(${scale})`, grounds[kind][at]()))).join('');
}

const lake = (colour: string, shore: string): Drawing =>
  inked('M60 196Q120 164 250 172Q400 166 452 198Q470 226 380 244Q250 262 140 246Q30 232 60 196Z', shore, 1.6) +
  fill('M74 198Q130 172 250 179Q392 174 440 200Q452 222 372 236Q250 252 146 238Q48 226 74 198Z', colour);

const sampan =
  inked('M-30 0Q-20 12 0 12Q22 12 34 -2Q14 4 0 4T-30 0Z', '#6b452a', 1.4) + inked('M-12 3Q-10 -12 2 -12Q14 -12 15 2Z', '#c9a86a', 1.2) + drawn('M24 2L40 -22', soot, 1.8);

const snow: Country = { sky: ['#e6e6da', '#d6d9d0'], earth: '#e6e8e2', grass: '#c3cfcd', wash: 'snow' };
const green: Country = { sky: ['#ecdcb2', '#e2cb97'], earth: '#d5cc92', grass: '#a9b56a', water: '#7fb0b4' };

/** What the country is like, by the kinds of the map's cells. */
export const countries: Readonly<Record<number, () => Drawing>> = {
  1: () => countryside(field('land', [10, 5, -1, 5, 10, 7, 5, 6, 3, 10, 12, 6]) + pine(448, 214, 46, 8), green),
  2: () => countryside(lake('#7fb0b4', '#c9bd86') + field('lake', [-1, 0, -1, 3, 1, -1, 4, 2, 1, -1, 0]) + placed('translate(336 196)', sampan), { ...green, water: undefined }),
  3: () => countryside(field('hill', [1, 4, 0, 7, 2, 9, 5, 3, 10, 8], 1.6), { ...green, water: undefined }),
  4: () => countryside(field('tree', [1, 4, 1, 0, 3, 0, 9, 2, 4, 0, 8, 3], 1.6), green),
  5: () => countryside(field('sand', [1, 2, 4, 3, 1, 4, 5, 2, 3, 1], 1.6), { sky: ['#f0dca6', '#e6c684'], earth: '#e2bf7c', grass: '#cf9f58', wash: 'rust' }),
  6: () => countryside(field('iceland', [0, 1, 2, 0, 1, 2, 0, 1, 2, 0, 1]) + field('icetree', [-1, -1, 1, -1, -1, 3]), snow),
  7: () => countryside(lake('#b9d6dc', '#eef2ef') + field('icelake', [-1, 0, -1, 1, 0, -1, 1, -1, 0, 1]), snow),
  8: () => countryside(field('icehill', [0, 1, 2, 1, 0, 2, 1, 0], 1.6), snow),
  9: () => countryside(field('icetree', [0, 2, 1, 2, 0, 1, 2, 0, 1, 2, 0], 1.6), snow),
  10: () => countryside(field('land', [12, 4, 11, 4, 13, 12, 4, 6, 11, 13, 4, 6]) + field('tree', [-1, -1, 7]), { ...green, earth: '#c5c883', grass: '#8fa656' }),
};
