/*
 * Runs the buildings of a city, from the first stone to their removal, and adds the strength that
 * altars give to generals. A new building or a further level goes through begin, which checks and
 * pays and returns the seconds needed; the caller stores the end in done. Speeding up and
 * cancelling act on work still running, and the completion raises the level and sets done back to
 * 0. The handlers share the list that buildingsOf returns and change it and its entries in place.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { find, hurry, isOver, left, nextId, take, takeFor } from '../lords/estate.ts';
import { isLocked } from '../lords/lock.ts';
import { please, suppliesOf } from '../lords/loyalty.ts';
import { giftOf, givers } from '../lords/strength.ts';
import { treasureGift } from '../lords/treasures.ts';
import { allianceOf } from '../lords/unions.ts';
import { buildingsOf, heightOf, learnt, levelOf, peopleFor, peopleOf, usageOf, type Building } from '../lords/works.ts';
import { garrisonsIn } from '../war/garrisons.ts';
import { sendHome } from '../war/marches.ts';
import { cities, citiesOf, stands } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';

/** The beasts' own buildings. */
const altarsOf = (player: Player) => citiesOf(player).flatMap(({ id }) => buildingsOf(player, id).filter(({ type }) => type >= C.BUILDING_BAIHU).map((building) => ({ ...building, city: id })));
// Level n is described by entry n - 1, as begin counts from 0; an altar of height 0 reads entry
// -1, finds nothing and passes on an empty rule.
givers.add((player) => altarsOf(player).map((altar) => giftOf(find(rules.building_condition, 'nType', altar.type)?.arrRule[heightOf(altar) - 1] ?? {})));

const isInner = (land: number): boolean => land < C.SIDE_DISTANCE;

/** Pays for the next level of a building and gives the seconds that it takes; nothing where it cannot be built. */
function begin(player: Player, city: number, type: number, level: number): number | undefined {
  // The entry at level leads from that level to the next, so a new building asks for entry 0, and
  // past the highest level there is none.
  const step = find(rules.building_condition, 'nType', type)?.arrRule[level];
  if (!step || levelOf(player, city, step.nBuilding._) < step.nBuilding.$.lv) return undefined;
  const people = peopleFor(type, level + 1) - peopleFor(type, level);
  // Idle people are asked for only if the step needs more than before. spend is last, so whoever
  // gets undefined has paid nothing.
  if ((people > 0 && people > peopleOf(player, city).idle) || !spend(player, step, city)) return undefined;
  const builders = usageOf(player, city, C.BUILDING_CAPTAIN) + usageOf(player, city, C.BUILDING_BUILDUP) + learnt(player, C.SCIENCE_BUILD) + treasureGift(player, C.TREASURE_BUILD);
  // Bonuses are added up as percents and divide the time: 25 in all turn 1000 seconds into 800.
  return Math.floor(step.nTime / (1 + builders / 100));
}

/** Whether a type may stand on a land: farms outside the walls, all else inside, most of it once. */
function fits(all: Building[], land: number, type: number): boolean {
  const rule = find(rules.building_condition, 'nType', type);
  // The comparison with BUILDING_COLLECT is worked out first, so inner land must go with a higher
  // type and outer land with the rest. Unfinished buildings are in the list too and keep their
  // land and type taken.
  return !!rule && isInner(land) === type > C.BUILDING_COLLECT && !all.some((b) => b.land === land || (b.type === type && !rule.bCanBuildMore));
}

/** What is done already can be neither hurried nor given up: only its lord's page has not asked for it yet. */
const work = (player: Player, city: number, id: number): Building | undefined => buildingsOf(player, city).find((b) => b.id === id && left(b.done));

export default {
  NET_COMM_BUILDINGINFO: (player, { city }) => {
    // The city looked at last is remembered; the king city's upgrade takes its gold from there.
    stands.set(player, cities.get(city)!);
    return {
      cityId: city,
      arrayBuilding: buildingsOf(player, city).map((b) => ({ nDBId: b.id, nBuildingId: b.land, nType: b.type, nLevel: b.level, nstate: Number(b.done > 0), nDelay: left(b.done) })),
    };
  },
  NET_COMM_SOURCEINFO: (player, { city }) => suppliesOf(player, city),
  NET_COMM_NEWBUILDING: (player, { city, landId: land, type }) => {
    const all = buildingsOf(player, city);
    // Checks come before begin, because begin pays. A city without any building of the player
    // takes no first one here.
    const nDelay = all.length && fits(all, land, type) ? begin(player, city, type, 0) : undefined;
    if (nDelay === undefined) return { nCityId: city, nDBId: -1, nBuildingId: land, nType: type };
    const building = { id: nextId(), land, type, level: 0, done: now() + nDelay };
    all.push(building);
    return { nCityId: city, nDBId: building.id, nBuildingId: land, nType: type, nDelay };
  },
  NET_COMM_UPGRADEBUILDING: (player, { city, nDBId: id }) => {
    // done stays set after the time is over, so the next level waits until the last one was
    // completed.
    const building = buildingsOf(player, city).find((b) => b.id === id && !b.done);
    const nDelay = building && begin(player, city, building.type, building.level);
    if (nDelay === undefined) return { nCityId: city, nDBId: id, nResult: -1 };
    building!.done = now() + nDelay;
    return { nCityId: city, nDBId: id, nBuildingId: building!.land, nResult: 1, nDelay };
  },
  NET_COMM_BUILTSPEEDUP: (player, { city, nDBId: id, nPropId: item, nNum: count }) => {
    const building = work(player, city, id);
    if (!building || !takeFor(player, C.SCIENCETYPE_BUILTSPEEDUP, item, count)) return { nCityId: city, nDBId: -1 };
    building.done = hurry(building.done, item, count);
    return { nCityId: city, nDBId: id, nBuildingId: building.land, nPropId: item, nNum: count, nDelay: left(building.done) };
  },
  /** What was paid is lost, and with it a building that was not finished. */
  NET_COMM_BUILTCANCEL: (player, { city, nDBId: id }) => {
    const building = work(player, city, id);
    if (!building) return { nCityId: city, nDBId: -1 };
    building.done = 0;
    // The level rises only at completion, so a cancelled upgrade from 3 to 4 simply stays at 3.
    if (!building.level) remove(player, city, building);
    return { nCityId: city, nDBId: id, nBuildingId: building.land };
  },
  NET_COMM_DISMANTLEBUILDING: (player, { city, nDBId: id, password }) => {
    if (isLocked(player, 'bBuildingDestory', password)) return { nCityId: city, nDBId: -100 };
    const building = buildingsOf(player, city).find((b) => b.id === id && !b.done);
    if (!building) return { nCityId: city, nDBId: -1 };
    if (building.type === C.BUILDING_UNION && allianceOf(player)) return { nCityId: city, nDBId: -22 };
    remove(player, city, building);
    // Nobody could send the allies home any more who live in it.
    if (building.type === C.BUILDING_GARRISON) for (const guest of garrisonsIn(city)) sendHome(guest, player);
    return { nCityId: city, nDBId: id, nBuildingId: building.land };
  },
  NET_COMM_UPGRADCOMPLETE: (player, { city, nDBId: id }) => {
    const building = buildingsOf(player, city).find((b) => b.id === id);
    if (!building || !isOver(building.done)) return { nCityId: city, nDBId: id, nBuildingId: building?.land, nResult: -1, nDelay: building && left(building.done) };
    building.level++;
    building.done = 0;
    please(player, city, 1);
    return { nCityId: city, nDBId: id, nBuildingId: building.land, nResult: 1 };
  },
  /** Who stands on the land goes where the other one came from. */
  NET_COMM_BUILDING_EXCHANGE: (player, { city, nDBId: id, nPose: land }) => {
    const all = buildingsOf(player, city);
    const building = find(all, 'id', id);
    // Both lands must lie on the same side of the wall, or a farm could end up inside.
    if (!building || isInner(building.land) !== isInner(land)) return { nCityId: city, nDBId: id, nResult: -1 };
    if (!take(player, C.PROP_BANQIANDUI)) return { nCityId: city, nDBId: id, nResult: -10000 };
    const other = find(all, 'land', land);
    // The other building moves first, while building.land still holds the old place.
    if (other) other.land = building.land;
    building.land = land;
    return { nCityId: city, nDBId: id, nBuildingId: land, nResult: 1 };
  },
  NET_COMM_BUILDING_PET_ALTAR_INFO: (player) => ({
    arr: altarsOf(player).map((b) => ({ nCity: b.city, nType: b.type, nLevel: b.level, nDBId: b.id, nStatus: Number(b.done > 0) })),
  }),
} satisfies Answers;

function remove(player: Player, city: number, gone: Building): void {
  const all = buildingsOf(player, city);
  // The building must be the very object from the list: a copy, such as altarsOf makes, would give
  // index -1, and splice would cut off the last building.
  all.splice(all.indexOf(gone), 1);
}
