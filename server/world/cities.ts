import { cellId } from '../../src/rules/cells.ts';
import { now } from './clock.ts';
import { PROVINCE, terrainOf } from './map.ts';
import { isNew, perPlayer, type Player } from './player.ts';
import { Sites } from './shown.ts';

export interface City {
  /** The cell it stands on. */
  id: number;
  name: string;
  owner: Player;
  /** How its people like him, in percent. */
  loyal: number;
  /** It was taken over from another lord, with all its buildings. */
  grown?: boolean;
  /** The grade of the king city, of which a lord has one: from 2 to 6. */
  king?: number;
  /** When it came to where it stands, if it has moved. */
  moved?: number;
  /** How it looks on the map, for a while, and after that for ever: 0 as at first. */
  costume?: { number: number; until: number; lasting: number };
}

/** Every city by its id. */
export const cities = new Sites<City>();

export const isOwn = (player: Player, id: number): boolean => cities.get(id)?.owner === player;

/** The old town that a lord gets besides the one that he founds. */
const SECOND = '新野';

/** Where each province lies, by the number that a new lord chooses; without a choice he goes to the middle. */
const provinces = [[1, 1], [0, 1], [0, 0], [1, 0], [0, 2], [1, 1], [2, 0], [1, 2], [2, 2], [2, 1]];

/** They know what lies on a cell besides cities, so that none is laid there. */
export const obstacles = new Set<(cell: number) => boolean>();

/** A city in the heart of its lord's province, three cells from the next. */
function settle(owner: Player, name: string, grown: boolean): City {
  const [column, row] = provinces[owner.province] ?? provinces[0];
  let n = 0;
  const place = (): number => cellId(PROVINCE * column + 85 + (n % 11) * 3, PROVINCE * row + 85 + Math.floor(n / 11) * 3);
  while (cities.has(place()) || [...obstacles].some((lies) => lies(place()))) n++;
  const city = { id: place(), name, owner, loyal: grown ? 82 : 88, grown };
  cities.set(city.id, city);
  return city;
}

/** A player's cities, the main city first. */
export const citiesOf = perPlayer((owner) => [settle(owner, owner.cityname, false), ...(isNew(owner) ? [] : [settle(owner, SECOND, true)])]);

/** The city in which each lord stands: he has asked for its buildings. */
export const stands = new WeakMap<Player, City>();

/** They hear of each city that moves, and take along what they know of it. */
export const removals = new Set<(lord: Player, from: number, to: number) => void>();

export function moveCity(city: City, to: number): void {
  const from = city.id;
  cities.delete(from);
  cities.set(to, Object.assign(city, { id: to, moved: now() }));
  for (const hear of removals) hear(city.owner, from, to);
}

/** A lord is entrusted with an old town. */
export function entrust(player: Player): City {
  const city = settle(player, SECOND, true);
  citiesOf(player).push(city);
  player.push('NET_COMM_MAPCREATCITY', { nCityId: city.id, nTerra: terrainOf(city.id), strName: city.name });
  return city;
}
