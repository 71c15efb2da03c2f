import { WorldTimer } from '../../core/WorldTimer';
import type { DataCtrl_Escort } from '../../models/DataCtrl_Escort';
import { sentence } from '../../rules/LangPack2';
import type { EscortData } from './EscortData';

/** The road from end to end: its units, and the seconds that it takes. */
export const BEGIN_X = 100;
export const END_X = 900;
export const TOTAL_SEC = 6000;
/** Between these heights carts find their lanes; those that would stand one before the other keep apart. */
const EDGES = [100, 480] as const;
const NEAR = 1300;

/** The server's clock, in seconds. */
export const now = (): number => WorldTimer.getTime() / 1000;

export const roadX = (endTime: number, moment = now()): number => BEGIN_X + (END_X - BEGIN_X) * (1 - (endTime - moment) / TOTAL_SEC);

/** The height at which a cart drives: somewhere in the middle of the widest gap between those near it. */
export function laneOf(cart: EscortData, others: readonly EscortData[], chance = Math.random()): number {
  const taken = others.filter((other) => other !== cart && other.posY !== -1 && Math.abs(other.endTime - cart.endTime) < NEAR).map(({ posY }) => posY);
  const lanes = [...EDGES, ...taken].sort((a, b) => a - b);
  const gaps = lanes.slice(1).map((lane, i) => ({ from: lanes[i], size: lane - lanes[i] }));
  const { from, size } = gaps.reduce((widest, gap) => (gap.size > widest.size ? gap : widest));
  return from + size / 4 + Math.floor(Math.floor(chance * size) / 2);
}

/** Where the wheels of a cart touch the ground: behind the paving, or on it, or before it. */
export const groundOf = (lane: number): number => 140 + 0.78 * lane;

export const cartsOf = ({ myEscort, escortArr }: DataCtrl_Escort): EscortData[] => (myEscort ? [myEscort, ...escortArr] : escortArr);

/** How long a cart still drives, as the player reads it; nothing once it has arrived. */
export function countDown(endTime: number, moment = now()): string {
  if (moment > endTime) return '';
  const seconds = endTime - Math.ceil(moment);
  return seconds <= 60 ? `${seconds}${sentence('EscortModule_CountDown_Sec')}` : `${Math.ceil(seconds / 60)}${sentence('EscortModule_CountDown_Min')}`;
}
