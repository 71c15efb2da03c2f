import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { cities, citiesOf, removals, type City } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { isNew, perPlayer, type Player } from '../world/player.ts';
import { find, nextId } from './estate.ts';

export interface Building {
  id: number;
  land: number;
  type: number;
  level: number;
  /** When the work on it ends; 0 while nobody works on it. */
  done: number;
}

/** What a young city has: the prefecture, a house, a farm, a wood, a mine and the collectors' house. A lord's first one has a wine bar, where his story begins. */
const YOUNG: readonly (readonly [land: number, type: number, level: number])[] = [[0, 16, 1], [1, 17, 1], [100, 0, 1], [101, 1, 1], [102, 2, 1], [125, 3, 1]];

const WINE_BAR: (typeof YOUNG)[number] = [2, 18, 1];

/** Where another lord has lived, every door is open. */
const town = (hall: number, houses: number, rest: number, farms: number): typeof YOUNG => [
  [0, 16, hall], [1, 17, houses], ...[51, 58, 18, 19, 20, 21, 22, 23, 27, 28, 30, 34, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49, 50, 55, 59, 60].map((type, i) => [i + 2, type, rest] as const),
  ...Array.from({ length: 25 }, (_, i) => [100 + i, i % 3, farms] as const), [125, 3, rest],
];
const GROWN = town(20, 20, 10, 8);
/** Who is new gets a small one: he is still to make something of his own. */
const SMALL = town(5, 10, 3, 2);

const buildings = new WeakMap<City, Building[]>();

export function buildingsOf(player: Player, cityId: number): Building[] {
  const city = cities.get(cityId);
  if (city?.owner !== player) return [];
  if (!buildings.has(city)) {
    buildings.set(city, (city.grown ? (isNew(player) ? SMALL : GROWN) : city === citiesOf(player)[0] ? [...YOUNG, WINE_BAR] : YOUNG).map(([land, type, level]) => ({ id: nextId(), land, type, level, done: 0 })));
  }
  return buildings.get(city)!;
}

/** What a work brings counts from the moment when it is done, though its lord may hear of it only the next morning. */
const reached = (level: number, end: number, moment: number): number => level + Number(end > 0 && end <= moment);

/** The level at which a building stands. */
export const heightOf = ({ level, done }: Building, moment = now()): number => reached(level, done, moment);

/** The level of the highest building of a type that stands in a city. */
export const levelOf = (player: Player, city: number, type: number): number =>
  Math.max(0, ...buildingsOf(player, city).filter((b) => b.type === type).map((b) => heightOf(b)));

/** The same in whichever of a lord's cities it is highest. */
export const highestOf = (player: Player, type: number): number => Math.max(...citiesOf(player).map(({ id }) => levelOf(player, id, type)));

/** What a building does by itself at its level. */
export const usage = (building: Building, moment?: number): number => Number(find(rules.building_condition, 'nType', building.type)?.arrRule[heightOf(building, moment) - 1]?.nUsage ?? 0);

/** What all buildings of a type do together in a city. */
export const usageOf = (player: Player, city: number, type: number, moment?: number): number =>
  buildingsOf(player, city).reduce((sum, b) => sum + (b.type === type ? usage(b, moment) : 0), 0);

/** So much of each good does a city's store hold; without one there is a little room. */
export const storeOf = (player: Player, city: number, moment?: number): number => usageOf(player, city, C.BUILDING_STORE, moment) || rules.Global.city.nMaxRice;

export interface Science {
  nType: number;
  nLevel: number;
  nCityId: number;
  /** When the research ends, 0 while there is none. */
  end: number;
  /** When the last one was done. */
  done?: number;
}

/** The first sciences are known, those of the soldiers whom the player has, and the fourth goes on. */
export const sciencesOf = perPlayer((player): Science[] => {
  const troops = [14, 15, 16, 17, 18, 19, 20, 27];
  const sciences = rules.science_condition.map(({ nType }, i): Science => ({ nType, nLevel: Math.max(6 - i, Number(troops.includes(nType))), nCityId: 0, end: 0 }));
  Object.assign(sciences[3], { nCityId: citiesOf(player)[0].id, end: now() + 15 * 60 });
  return sciences;
}, () => rules.science_condition.map(({ nType }): Science => ({ nType, nLevel: 0, nCityId: 0, end: 0 })));

removals.add((player, from, to) => {
  for (const science of sciencesOf(player)) if (science.nCityId === from) science.nCityId = to;
});

function masteryOf(player: Player, type: number, moment = now()): number {
  const science = find(sciencesOf(player), 'nType', type);
  return science ? reached(science.nLevel, science.end, moment) : 0;
}

/** What a science does at the level that the player has reached. */
export function knowledge(player: Player, type: number, moment?: number): number {
  const level = masteryOf(player, type, moment);
  return Number(find(rules.science_condition, 'nType', type)?.arrRule[level - 1]?.nUsage ?? 0);
}

/** The same for what the client reckons too: it counts a science that nobody has studied as the first level. */
export function learnt(player: Player, type: number): number {
  return Number(find(rules.science_condition, 'nType', type)?.arrRule[Math.max(masteryOf(player, type), 1) - 1].nUsage ?? 0);
}

/** So many people live in a city, and so many of them have no work in its buildings. */
export function peopleOf(player: Player, city: number, moment?: number): { all: number; idle: number } {
  const all = 140 + usageOf(player, city, C.BUILDING_HOUSE, moment) + usageOf(player, city, C.BUILDING_GARDEN, moment);
  const busy = buildingsOf(player, city).reduce((sum, { type, level, done }) => sum + peopleFor(type, level + Number(done > 0)), 0);
  return { all, idle: all - busy };
}

/** The people whom a building of a level occupies. */
export const peopleFor = (type: number, level: number): number => Number(find(rules.building_condition, 'nType', type)?.arrRule[level - 1]?.nPopulation ?? 0);

/** So many cities can a lord govern: one, until his governor-general has an office. */
export const mostCities = (player: Player): number => Math.max(1, ...citiesOf(player).map(({ id }) => usageOf(player, id, C.BUILDING_MULTICITY)));
