import { TimerManager } from '../../../core/TimerManager';
import { getTimer } from '../../../platform/frames';

/** A picture of a sheet, and how many milliseconds it is seen. */
export type Moment = readonly [picture: number, milliseconds: number];

const BREATH = 700;
const GROUPS = 4;

/** Who breathes with whom: an army of men at ease changes in four groups, since every change costs the browser a whole frame. */
export const breathGroup = (): number => Math.floor(Math.random() * GROUPS);

/** Milliseconds until a group draws its next breath. */
export function untilBreath(group: number): number {
  const wait = BREATH - ((getTimer() + (group * BREATH) / GROUPS) % BREATH);
  return wait < BREATH / 4 ? wait + BREATH : wait;
}

/** Shows one moment after the other, each for its own time. What begins next cuts short what was going on. */
export class Poses {
  private coming: Moment[] = [];
  private then?: () => void;

  constructor(private readonly show: (picture: number) => void) {}

  play(moments: readonly Moment[], then?: () => void): void {
    this.coming = moments.filter(([, milliseconds]) => milliseconds > 0);
    this.then = then;
    this.next();
  }

  stop(): void {
    TimerManager.instance.clearTimer(this.next, this);
  }

  private next(): void {
    const moment = this.coming.shift();
    if (!moment) return this.then?.();
    this.show(moment[0]);
    if (moment[1] < Infinity) TimerManager.instance.doOnce(moment[1], this.next, this);
    else this.stop();
  }
}
