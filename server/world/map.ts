import { npcNames } from '../../src/models/npcNames.ts';
import { cellAt, cellId } from '../../src/rules/cells.ts';
import { gatherTexts } from '../../tools/lang.ts';
import { follow } from './player.ts';
import { Sites } from './shown.ts';

/** Who or what holds a cell of the map, apart from the players. */
export interface Place {
  x: number;
  y: number;
  name: string;
  /** Above 0 a city or army of the computer's. */
  npc: number;
  lord?: Lord;
  /** How large the lord's city is. */
  size: number;
  /** The costume of the lord's city, 0 for none. */
  skin: number;
  /** From 2 on a place that covers nine cells. */
  grade: number;
  miracle: number;
  army: number;
}

interface Lord {
  name: string;
  flag: number;
  red?: boolean;
}

/** The map has three by three provinces. */
export const PROVINCE = 200;

const SEED = 220;

/** The same place has always the same luck, from 0 to 1. */
function chance(x: number, y: number, salt: number): number {
  let h = Math.imul(x + SEED, 0x27d4eb2d) ^ Math.imul(y + 17, 0x165667b1) ^ Math.imul(salt + 3, 0x9e3779b1);
  h = Math.imul(h ^ (h >>> 15), 0x85ebca6b);
  h = Math.imul(h ^ (h >>> 13), 0xc2b2ae35);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
}

/** Gentle ups and downs, as of a landscape: `size` cells from one to the next. */
function waves(x: number, y: number, size: number, salt: number): number {
  const [cx, cy] = [Math.floor(x / size), Math.floor(y / size)];
  const ease = (t: number): number => t * t * (3 - 2 * t);
  const [u, v] = [ease(x / size - cx), ease(y / size - cy)];
  const row = (dy: number): number => chance(cx, cy + dy, salt) * (1 - u) + chance(cx + 1, cy + dy, salt) * u;
  return row(0) * (1 - v) + row(1) * v;
}

const [LAND, LAKE, HILL, TREE, SAND, ICE] = [1, 2, 3, 4, 5, 6];

/** Rivers wind between hills and woods; sand lies in the west, and the north is under snow. */
function groundAt(x: number, y: number): number {
  const height = waves(x, y, 13, 1) * 0.65 + waves(x, y, 5, 2) * 0.35;
  const river = Math.abs(waves(x, y, 31, 3) * 0.8 + waves(x, y, 11, 4) * 0.2 - 0.5);
  const wood = waves(x, y, 9, 5) * 0.6 + waves(x, y, 3, 6) * 0.4;
  const north = x >= 1000 || y - x / 4 + waves(x, y, 17, 7) * 60 > 500;
  const bare = river < 0.014 || height < 0.2 ? LAKE : height > 0.68 && chance(x, y, 12) > 0.25 ? HILL : wood > 0.62 ? TREE : 0;
  if (north) return bare ? bare + 5 : chance(x, y, 8) < 0.06 ? 10 : ICE;
  return bare || (x + waves(x, y, 19, 9) * 80 < 120 ? SAND : LAND);
}

const [PLAIN, FIELDS] = [[0, 0, 0, 0, 0, 0, 0, 1, 1, 3, 4, 9, 12, 12, 2, 8, 11, 13, 7, 6], [5, 10, 5, 0, 0, 1, 12, 3, 0]];
/** Leaves, firs, autumn, bamboo, blossoms, old pines. */
const WOODS = [[9, 9, 2], [1, 4, 2], [0, 3, 10], [3, 7, 0], [10, 0, 2], [5, 5, 3], [6, 6, 3], [8, 3, 8]];

/** Woods of one kind stand together, fields lie side by side, and most of the land is plain. */
function pictureAt(x: number, y: number, ground: number): number {
  const region = Math.min(Math.max((waves(x, y, 9, 10) - 0.2) / 0.6, 0), 0.999);
  const list = ground === TREE ? WOODS[Math.floor(region * WOODS.length)] : ground === LAND ? (region > 0.8 ? FIELDS : PLAIN) : undefined;
  return list ? list[Math.floor(chance(x, y, 11) * list.length)] : Math.floor(chance(x, y, 11) * 30);
}

/** What each cell looks like, reckoned when somebody first sees it: 32 times its ground and its picture. */
const looks = new Uint16Array(cellId(1100, 1100));

/** The ground of a cell, and which of its pictures lies there. */
export function landscapeAt(x: number, y: number): { nType: number; nPicIndex: number } {
  const id = cellId(x, y);
  if (!looks[id]) {
    const ground = groundAt(x, y);
    looks[id] = 32 * ground + pictureAt(x, y, ground);
  }
  return { nType: looks[id] >> 5, nPicIndex: looks[id] & 31 };
}

export const terrainOf = (cell: number): number => landscapeAt(...cellAt(cell)).nType;

const lord = (name: string, flag: number, red = false): Lord => ({ name, flag, red });
const lords = [
  lord('曹孟德', 2), lord('夏侯元让', 2, true), lord('孙仲谋', 3), lord('周公瑾', 5), lord('刘景升', 1), lord('马孟起', 0), lord('吕奉先', 6, true),
];
/** Those whose towns and fields lie everywhere on the map. */
export const neighbours = lords.map(({ name }) => name);
const towns = [
  '许都', '洛阳', '长安', '建业', '襄阳', '江陵', '柴桑', '宛城', '下邳', '邺城', '寿春', '合肥', '汉中', '武陵', '长沙', '桂阳', '零陵', '陈留',
  '濮阳', '徐州', '江夏', '上庸', '天水', '安定', '西平', '北海', '琅琊', '庐江', '会稽', '南阳',
];

const texts = new Map([...gatherTexts().Language.matchAll(/^"(\w+)"\n\[(.*)\]$/gm)].map(([, key, text]) => [key, text]));
const enemies = Object.entries(npcNames).flatMap(([level, key]) => (texts.has(key) ? [{ npc: Number(level), name: texts.get(key)! }] : []));

/** Enemies that the overview of the whole map shows, with their kinds there; they are rare. */
const marked: Record<number, number> = { 18: 3, 17: 4, 16: 5, 21: 6, 24: 7, 25: 8, 31: 9, 74: 11, 75: 12, 78: 12 };
const common = enemies.filter(({ npc }) => !marked[npc]);

/** Places that cover nine cells: the capital, beasts, king cities and wonders. */
const sites: Partial<Place>[] = [
  { npc: 74, name: '天将帝都', grade: 2 }, { npc: 75, name: '大神兽', grade: 2 }, { npc: 78, name: '大神兽', grade: 2 },
  { grade: 2, name: '王城', lord: lords[0], size: 1200 }, { grade: 3, name: '王城', lord: lords[2], size: 1500 },
  ...[2, 3, 4, 5, 6].map((miracle) => ({ miracle, lord: lords[miracle % 5] })),
];

/** Each square of four by four cells holds one place at most, so that none covers another. */
const BLOCK = 4;
const places = new Sites<Place>();
/** Where the players' first cities stand, in the heart of each province, nothing needs more room than a cell. */
const inHeartland = (block: number): boolean => Math.abs((block % (PROVINCE / BLOCK)) - 25) <= 5;
/** So far from the middle of a province do new cities stand. */
const HEART = 22;
for (let bx = 0; bx < 600 / BLOCK; bx++) {
  for (let by = 0; by < 600 / BLOCK; by++) {
    const luck = (salt: number): number => chance(bx, by, 20 + salt);
    const pick = <T>(list: readonly T[], salt: number): T => list[Math.floor(luck(salt) * list.length)];
    if (luck(0) > 0.8) continue;
    const kind = luck(3);
    const wide = kind < 0.03 && !(inHeartland(bx) && inHeartland(by));
    const spot = (block: number, at: number): number => block * BLOCK + (wide ? 1 + Math.floor(at * 2) : Math.floor(at * BLOCK));
    const [x, y] = [spot(bx, luck(1)), spot(by, luck(2))];
    const plain: Place = { x, y, name: '', npc: 0, size: 1, skin: 0, grade: 0, miracle: 0, army: 0 };
    let place: Place;
    if (wide) place = { ...plain, ...pick(sites, 4) };
    else if (kind < 0.06) place = { ...plain, army: 1 + Math.floor(luck(5) * 10), lord: pick(lords, 6) };
    else if (kind < 0.24) place = { ...plain, name: pick(towns, 7), lord: pick(lords, 6), size: 40 + Math.floor(luck(8) ** 2 * 1500), skin: luck(9) < 0.25 ? 1 + Math.floor(luck(10) * 13) : 0 };
    else {
      // Weak enemies are many. Only they stand beside new cities in the heart of a province, and the strongest live far from it.
      const far = Math.min(Math.max(Math.hypot((x % PROVINCE) - 100, (y % PROVINCE) - 100) - HEART, 0) / (100 - HEART), 1);
      const list = far && luck(12) < 0.015 ? enemies : common;
      place = { ...plain, ...list[Math.floor(Math.min(luck(11) ** 2 * (0.1 + far * 0.9), 0.999) * list.length)] };
    }
    places.set(cellId(x, y), place);
  }
}

/** Everything that stands on the map. */
export const allPlaces = (): Place[] => [...places.values()];

/** There are two maps, and nothing between them. */
export const onMap = (x: number, y: number): boolean => [[0, 599], [1000, 1099]].some(([min, max]) => Math.min(x, y) >= min && Math.max(x, y) <= max);

export function movePlace(place: Place, x: number, y: number): void {
  places.delete(cellId(place.x, place.y));
  places.set(cellId(x, y), Object.assign(place, { x, y }));
}

/** The cells round one, so far from it, with itself. */
export function cellsRound(x: number, y: number, reach: number): { x: number; y: number }[] {
  const steps = Array.from({ length: 2 * reach + 1 }, (_, i) => i - reach);
  return steps.flatMap((dx) => steps.map((dy) => ({ x: x + dx, y: y + dy })));
}

/** A lord builds something that covers nine cells. The wild folk round it move away. */
export function build(site: Pick<Place, 'x' | 'y' | 'grade' | 'miracle'>, owner: string): Place {
  clearRound(site.x, site.y);
  const place: Place = { name: '', npc: 0, size: 1, skin: 0, army: 0, lord: lord(owner, 0), ...site };
  places.set(cellId(site.x, site.y), place);
  return place;
}

export function clearRound(x: number, y: number): void {
  for (const cell of cellsRound(x, y, 1)) if (placeAt(cell.x, cell.y)?.npc) places.delete(cellId(cell.x, cell.y));
}

follow('name', () => allPlaces().flatMap(({ lord: owner }) => owner ?? []));

export const placeAt = (x: number, y: number): Place | undefined => places.get(cellId(x, y));

/** The places that the overview of the whole map shows, with their kinds there. Of a lord's cities whoever looks tells the kind. */
export function landmarks(kindOf: (lord: Lord) => number | undefined): { id: number; name: string; kind: number }[] {
  return [...places].flatMap(([id, { npc, name, lord: holder, miracle, army, size }]) => {
    const kind = npc ? marked[npc] : !miracle && !army && holder && size > 1450 ? kindOf(holder) : undefined;
    return kind ? [{ id, name, kind }] : [];
  });
}
