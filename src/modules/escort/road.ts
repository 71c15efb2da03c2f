import { WorldTimer } from '../../core/WorldTimer';
import type { DataCtrl_Escort } from '../../models/DataCtrl_Escort';
import { sentence } from '../../rules/LangPack2';
import type { EscortData } from './EscortData';

/** The road from end to end: its units, and the seconds that it takes. */
export const BEGIN_X = 100;
export const END_X = 900;
export const TOTAL_SEC = 6000;
/** The heights on the road at which carts drive. */
const LANES = Array.from({ length: 26 }, (_, i) => 190 + 10 * i);
/** So many seconds between two carts keep them as far apart as one unit between their lanes. */
const PACE = 12;

export const roadX = (endTime: number, moment = WorldTimer.seconds): number => BEGIN_X + (END_X - BEGIN_X) * (1 - (endTime - moment) / TOTAL_SEC);

/** The height at which a cart drives: as far from all others as the road allows. */
export function laneOf(cart: EscortData, others: readonly EscortData[], chance = Math.random()): number {
  const placed = others.filter((other) => other !== cart && other.posY !== -1);
  const room = (lane: number): number => Math.min(...placed.map(({ endTime, posY }) => Math.hypot((endTime - cart.endTime) / PACE, posY - lane)));
  const first = Math.floor(chance * LANES.length);
  return [...LANES.slice(first), ...LANES.slice(0, first)].reduce((best, lane) => (room(lane) > room(best) ? lane : best));
}

/** Where the wheels of a cart touch the ground: behind the paving, or on it, or before it. */
export const groundOf = (lane: number): number => 140 + 0.78 * lane;

export const cartsOf = ({ myEscort, escortArr }: DataCtrl_Escort): EscortData[] => (myEscort ? [myEscort, ...escortArr] : escortArr);

/** How long a cart still drives, as the player reads it; nothing once it has arrived. */
export function countDown(endTime: number, moment = WorldTimer.seconds): string {
  if (moment > endTime) return '';
  const seconds = endTime - Math.ceil(moment);
  return seconds <= 60 ? `${seconds}${sentence('EscortModule_CountDown_Sec')}` : `${Math.ceil(seconds / 60)}${sentence('EscortModule_CountDown_Min')}`;
}
