import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { CALL_NEEDED } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { earn } from '../lords/economy.ts';
import { take } from '../lords/estate.ts';
import { suppliesOf } from '../lords/loyalty.ts';
import { buildingsOf, heightOf, levelOf, usage, type Building } from '../lords/works.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';

const HARVEST = C.TIME_HARVES / 1000;
const RIPE = 2 * HARVEST;
const COLLECTORS = 3;
/** While a farmer works on it, a farm yields so many times as much. */
const ZEAL = 30;
const GOODS = ['nRice', 'nWood', 'nIron'] as const;
/** From so many farms on, calling the farmers takes a talisman. */
const NOBODY_FREE = -56;
const NOT_RIPE = -58;

/** When a farmer last began to work on each land of a city. A farm that is built again there ripens no sooner; on new land it is ripe. */
const begun = new WeakMap<Building[], Map<number, number>>();
function fieldsOf(all: Building[]): Map<number, number> {
  if (!begun.has(all)) begun.set(all, new Map());
  return begun.get(all)!;
}
const isFarm = ({ type }: Building): boolean => type < COLLECTORS;

/** Sends farmers to the farms named, as far as farms are ripe and farmers free: one for each level of their house. They bring at once what they gather. */
function send(player: Player, city: number, ids: number[]): Building[] | number {
  const all = buildingsOf(player, city);
  const fields = fieldsOf(all);
  const since = ({ land }: Building): number => now() - (fields.get(land) ?? 0);
  const ripe = all.filter((b) => ids.includes(b.id) && isFarm(b) && heightOf(b) > 0 && since(b) > RIPE);
  const free = levelOf(player, city, COLLECTORS) - all.filter((b) => isFarm(b) && since(b) < HARVEST).length;
  if (!ripe.length) return NOT_RIPE;
  if (free < ripe.length) return NOBODY_FREE;
  if (ripe.length >= CALL_NEEDED && !take(player, C.PROP_CHUANYINFU)) return -1;
  for (const farm of ripe) {
    fields.set(farm.land, now());
    earn(player, { [GOODS[farm.type]]: Math.floor((ZEAL * usage(farm) * HARVEST) / 3600) }, city);
  }
  player.push('NET_COMM_SOURCEINFO', suppliesOf(player, city));
  return ripe;
}

export default {
  NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS: (player, { city }) => {
    const all = buildingsOf(player, city);
    return { nCityId: city, arr: all.filter(isFarm).map(({ id, land }) => ({ nDBId: id, nBuildingId: land, nHarvestTime: fieldsOf(all).get(land) ?? 0 })) };
  },
  NET_COMM_RESOURCECOLLECT_APPOINT: (player, { city, buidId: id }) => {
    const sent = send(player, city, [id]);
    return typeof sent === 'number' ? { nResult: sent, cityId: city } : { nResult: 1, cityId: city, nBuildingId: sent[0].land, nHarvestTime: now() };
  },
  NET_COMM_RESOURCECOLLECT_ALL: (player, { city, arr }) => {
    const sent = send(player, city, arr);
    return typeof sent === 'number' ? { nResult: sent, nCityId: city } : { nResult: 1, harvestTime: now(), nCityId: city, arr: sent.map(({ land }) => land) };
  },
} satisfies Answers;
