import type { Answers } from '../answers.ts';
import { cities, type City } from '../cities.ts';
import { now, type Player } from '../player.ts';
import { isLocked } from './locker.ts';

export interface Building {
  id: number;
  land: number;
  type: number;
  level: number;
  /** When the work on it ends; 0 while nobody works on it. */
  done: number;
}

/** The prefecture, a house, a farm, a wood, a mine and the collectors' house. */
const first: [land: number, type: number][] = [[0, 16], [1, 17], [100, 0], [101, 1], [102, 2], [125, 3]];
const buildings = new WeakMap<City, Building[]>();
let lastId = 0;

export function buildingsOf(player: Player, cityId: number): Building[] {
  const city = cities.get(cityId);
  if (city?.owner !== player) return [];
  if (!buildings.has(city)) buildings.set(city, first.map(([land, type]) => ({ id: ++lastId, land, type, level: 1, done: 0 })));
  return buildings.get(city)!;
}

const secondsLeft = ({ done }: Building): number => Math.max(done - now(), 0);

export default {
  NET_COMM_BUILDINGINFO: (player, [, city]) => ({
    cityId: city,
    arrayBuilding: buildingsOf(player, city).map((b) => ({
      nDBId: b.id, nBuildingId: b.land, nType: b.type, nLevel: b.level, nstate: Number(b.done > 0), nDelay: secondsLeft(b),
    })),
  }),
  NET_COMM_SOURCEINFO: (_player, [, city]) => ({
    cityId: city, nGold: 50000, nRice: 50000, nWood: 50000, nIron: 50000,
    nGoldOutput: 1000, nRiceOutput: 1000, nWoodOutput: 1000, nIronOutput: 1000, nPopulation: 400, nPopulatSpare: 200, nLoyal: 100,
  }),
  NET_COMM_NEWBUILDING: (player, [, city, land, type]) => {
    const all = buildingsOf(player, city);
    if (!cities.has(city) || all.some((b) => b.land === land)) return { nCityId: city, nDBId: -1, nBuildingId: land, nType: type };
    const building = { id: ++lastId, land, type, level: 0, done: now() + 10 };
    all.push(building);
    return { nCityId: city, nDBId: building.id, nBuildingId: land, nType: type, nDelay: 10 };
  },
  NET_COMM_UPGRADEBUILDING: (player, [, city, id]) => {
    const building = buildingsOf(player, city).find((b) => b.id === id);
    if (!building || building.done) return { nCityId: city, nDBId: id, nResult: -1 };
    const nDelay = 10 * (building.level + 1);
    building.done = now() + nDelay;
    return { nCityId: city, nDBId: id, nBuildingId: building.land, nResult: 1, nDelay };
  },
  NET_COMM_DISMANTLEBUILDING: (player, [, city, id, password]) => {
    if (isLocked(player, 'bBuildingDestory', password)) return { nCityId: city, nDBId: -100 };
    const all = buildingsOf(player, city);
    const at = all.findIndex((b) => b.id === id && !b.done);
    if (at < 0) return { nCityId: city, nDBId: -1 };
    const [{ land }] = all.splice(at, 1);
    return { nCityId: city, nDBId: id, nBuildingId: land };
  },
  /** The client's countdown may end up to a second early. */
  NET_COMM_UPGRADCOMPLETE: (player, [, city, id]) => {
    const building = buildingsOf(player, city).find((b) => b.id === id);
    if (!building?.done || secondsLeft(building) > 1) return { nCityId: city, nDBId: id, nBuildingId: building?.land, nResult: -1, nDelay: building && secondsLeft(building) };
    building.level++;
    building.done = 0;
    return { nCityId: city, nDBId: id, nBuildingId: building.land, nResult: 1 };
  },
} satisfies Answers;
