import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';

const nProvinceEdge = 200;

/** The provinces of the middle land from west to east, each column from south to north. */
const arrProvince = [
  ['Province_1', 'Province_2', 'Province_3'],
  ['Province_4', 'Province_5', 'Province_6'],
  ['Province_7', 'Province_8', 'Province_9'],
];

/** The kinds of land, and what a city brings in that is built there. */
const arrLand: Readonly<Record<number, readonly [name: string, usage: string]>> = {
  1: ['terrain_1', 'Cell_arrLand_2'],
  2: ['terrain_2', 'Cell_arrLand_4'],
  3: ['terrain_3', 'Cell_arrLand_6'],
  4: ['terrain_4', 'Cell_arrLand_8'],
  5: ['terrain_5', 'Cell_arrLand_10'],
  6: ['terrain', 'Cell_arrLand'],
  7: ['terrain_6', 'Cell_arrLand_1'],
  8: ['terrain_7', 'Cell_arrLand_3'],
  9: ['terrain_8', 'Cell_arrLand_5'],
  10: ['terrain_9', 'Cell_arrLand_7'],
};

/** Who commands the wild forces of each level; nobody below 3 and above 51. */
const arrNpcPic = [
  0, 0, 0, 3, 12, 10, 28, 14, 2, 11, 13, 7, 29, 21, 9, 22, 23, 20, 6, 19, 8, 1, 15, 16, 24, 17, 18, 5, 25, 26, 4, 27,
  ...Array<number>(8).fill(6), ...Array<number>(12).fill(17),
];

/** Where a place lies, whichever map is open. */
export const provinceAt = (x: number, y: number): string =>
  sentence(x >= ConstantGlobal.MAPINDEX_ROMA ? 'Province' : (arrProvince[Math.floor(x / nProvinceEdge)]?.[Math.floor(y / nProvinceEdge)] ?? ''));

export function landAt(type: number): { name: string; usage: string } {
  const [name, usage] = (arrLand[type] ?? ['', '']).map((key) => key && sentence(key));
  // "木材-10%" stays on one line.
  return { name, usage: usage.replace(/(?=[+-])/g, '\u2060') };
}

/** The number of the portrait, 0 for none. */
export const portraitOf = (npcLevel: number): number => arrNpcPic[npcLevel] ?? 0;
