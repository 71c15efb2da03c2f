import { ConstantGlobal as C } from './ConstantGlobal';

/** A general on the march, as far as it decides his pace and his hunger. */
export interface Marcher {
  /** The rule of his soldiers, if he leads any. */
  arm?: { nType: number; nSpeedUp: number; nConsume: number };
  soldiers: number;
  /** The level of his horse, 0 without one. */
  mount: number;
}

/** What quickens the marches of a city. All but `pace` are percentages. */
export interface Roads {
  infantry: number;
  cavalry: number;
  /** The alliance's knowledge of horses. */
  horses: number;
  /** The post house, for those who go to an ally. */
  post: number;
  /** What an item adds to the speed itself. */
  pace: number;
  newcomer: boolean;
  /** Relays stand ready between the lord's own cities: whoever moves there arrives at once. */
  relays: boolean;
}

export const ALLADD_SPEED = 1;
export const NEWER_SPEED = 3;
export const DISTANCE_BASE = 12;
export const DISTANCE_BASE_NEWER = 6;
export const DISTANCE_FACTOR = 6;
export const CREATCITY_GOLD_COST = 10000;
/** What goods other than gold count for in the fee of a transport. */
const GOODS_RATE = 0.1;

/** Soldiers whom the roads for infantry help, and those for cavalry. All others go as they are. */
const FOOT = [1, 2, 4, 6, 8, 9, 10, 13, 14, 19, 32, 33];
const MOUNTED = [3, 5, 7, 11, 21, 31];

/** One general is on his way alone. */
const ALONE: readonly number[] = [C.CAMPAIGN_TYPE_SPY, C.CAMPAIGN_TYPE_TRANSPORT];
/** The slowest sets the pace. */
const TOGETHER: readonly number[] = [
  C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_ROB, C.CAMPAIGN_TYPE_CREATCITY, C.CAMPAIGN_TYPE_CREAT_KINGCITY, C.CAMPAIGN_TYPE_GARRISON,
];
/** They eat on the way there only. */
const ONE_WAY: readonly number[] = [C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_CREATCITY];
const HUNGRY: readonly number[] = [
  ...ONE_WAY, C.CAMPAIGN_TYPE_ROB, C.CAMPAIGN_TYPE_TUNTIAN, C.CAMPAIGN_TYPE_CREAT_KINGCITY, C.CAMPAIGN_TYPE_SOLDIER,
];

/** They go from one of a lord's cities to another. */
const RELOCATIONS: readonly number[] = [C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_SOLDIER];

/** Between two cells, along the longer side. */
export const distanceOf = (fromX: number, fromY: number, toX: number, toY: number): number => Math.max(Math.abs(fromX - toX), Math.abs(fromY - toY));

/** What a general adds to the speed. A scout leaves his soldiers at home. */
function paceOf({ arm, mount }: Marcher, roads: Roads, scouting = false): number {
  const kind = scouting ? undefined : arm;
  const help = !kind ? 0 : FOOT.includes(kind.nType) ? kind.nSpeedUp + roads.infantry : MOUNTED.includes(kind.nType) ? kind.nSpeedUp + roads.cavalry : 0;
  return (help + mount + roads.horses) / 100;
}

/** Seconds to a place so far away. */
export function marchTime(type: number, distance: number, marchers: readonly Marcher[], roads: Roads): number {
  if (roads.relays && RELOCATIONS.includes(type)) return 1;
  const paces = marchers.map((marcher) => paceOf(marcher, roads, type === C.CAMPAIGN_TYPE_SPY));
  const together = ALONE.includes(type) ? (paces[0] ?? 0) : TOGETHER.includes(type) && paces.length ? Math.min(...paces) : 0;
  const post = type === C.CAMPAIGN_TYPE_GARRISON ? roads.post / 100 : 0;
  const speed = 1 + ALLADD_SPEED + roads.pace + (roads.newcomer ? NEWER_SPEED : 0) + post + together;
  return ((roads.newcomer ? DISTANCE_BASE_NEWER : DISTANCE_BASE) + DISTANCE_FACTOR * distance) / speed;
}

/** The rice that the soldiers eat on a way of so many seconds; `carried` are those who move to another city. */
export function marchRice(type: number, seconds: number, marchers: readonly Marcher[], carried = 0): number {
  if (!HUNGRY.includes(type)) return 0;
  const extra = type === C.CAMPAIGN_TYPE_SOLDIER ? carried : 0;
  const share = ONE_WAY.includes(type) ? 2 : 1;
  return marchers.reduce((sum, { arm, soldiers }) => sum + (arm && soldiers > 0 ? Math.ceil((arm.nConsume * (soldiers + extra) * seconds * 2) / 3600 / share) : 0), 0);
}

export interface Goods { gold: number; rice: number; wood: number; iron: number }

/** The gold that founding a city takes, or the fee of a transport. */
export function marchGold(type: number, distance: number, { gold, rice, wood, iron }: Goods): number {
  if (type === C.CAMPAIGN_TYPE_CREATCITY || type === C.CAMPAIGN_TYPE_CREAT_KINGCITY) return CREATCITY_GOLD_COST;
  if (type !== C.CAMPAIGN_TYPE_TRANSPORT) return 0;
  const percent = 2 + distance / 50;
  return Math.ceil(Math.round((gold + GOODS_RATE * (rice + wood + iron)) * percent * 1e4) / 1e6);
}

/** The talismans that bring a march to its end at once. */
export const hasteCost = (seconds: number, isBack: boolean): number => Math.max(Math.floor(seconds / 60), 1) + (isBack ? 6 : 3);
