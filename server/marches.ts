import { ConstantGlobal as C } from '../src/rules/ConstantGlobal.ts';
import { cities } from './cities.ts';
import { now, perPlayer, type Player } from './player.ts';
import { placeAt } from './world.ts';

export interface March {
  id: number;
  type: number;
  source: number;
  target: number;
  generals: readonly number[];
  /** When the present leg ends, and how long it is. */
  end: number;
  leg: number;
  back: boolean;
  teams: number;
  soldiers: number;
  soldierType: number;
  second: number;
  goods: { nRice: number; nWood: number; nIron: number; nGold: number };
  schemes: readonly number[];
  cityName: string;
}

let lastId = 0;
export const marchesOf = perPlayer(() => new Map<number, March>());

const [x, y] = [(id: number): number => id & 4095, (id: number): number => id >> 12];

/** What stands on a cell, in words. */
export const nameAt = (id: number): string => cities.get(id)?.name ?? placeAt(x(id), y(id))?.name ?? '';

export const isTown = (id: number): boolean => {
  const place = placeAt(x(id), y(id));
  return cities.has(id) || (!!place && !place.army && !place.miracle);
};
export const isOwn = (player: Player, id: number): boolean => cities.get(id)?.owner === player;
export const isFree = (id: number): boolean => !cities.has(id) && !placeAt(x(id), y(id));

/** Sends generals out. The way takes as long as the client reckons for a general without a horse. */
export function depart(player: Player, type: number, source: number, target: number, generals: readonly number[], load: Partial<March> = {}): March {
  const distance = Math.max(Math.abs(x(source) - x(target)), Math.abs(y(source) - y(target)));
  const leg = 6 + 3 * distance;
  const march: March = {
    id: ++lastId, type, source, target, generals, end: now() + leg, leg, back: false, teams: 0, soldiers: 0, soldierType: 0, second: 0,
    goods: { nRice: 0, nWood: 0, nIron: 0, nGold: 0 }, schemes: [], cityName: '', ...load,
  };
  marchesOf(player).set(march.id, march);
  return march;
}

export function turnBack(march: March): number {
  const gone = Math.max(now() - (march.end - march.leg), 1);
  Object.assign(march, { back: true, end: now() + gone });
  return gone;
}

/** Kinds that stay where they go. */
const STAYING: readonly number[] = [C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_CREATCITY, C.CAMPAIGN_TYPE_CREAT_KINGCITY, C.CAMPAIGN_TYPE_GARRISON, C.CAMPAIGN_TYPE_TUNTIAN];

/** A leg may end a second early, since the client's countdown may. Tells the seconds left, or that it is over. */
export function arrive(player: Player, id: number, onTarget: (march: March) => void): number {
  const march = marchesOf(player).get(id);
  if (!march) return 0;
  const left = march.end - now();
  if (left > 1) return left;
  if (!march.back) onTarget(march);
  if (march.back || STAYING.includes(march.type)) marchesOf(player).delete(id);
  else Object.assign(march, { back: true, end: now() + march.leg });
  return 0;
}
