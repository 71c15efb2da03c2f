import { hand } from './hand';
import { onLeaveAndReturn } from './host';

const inBrowser = typeof requestAnimationFrame === 'function';
const FRAME = 1000 / 60;

const started = performance.now();
/** How long the device has slept: in some browsers `performance.now()` stands still meanwhile. */
let slept = 0;
/** How far the device's own clock is ahead of that one, while the page is hidden. */
let lead = NaN;
const measureLead = (): number => Date.now() - performance.now();

/** Milliseconds since the client started. */
export function getTimer(): number {
  // At once, not only when the page is seen again: what a server tells meanwhile counts from now on.
  const gained = measureLead() - lead;
  if (gained > 1000) {
    slept += gained;
    lead += gained;
  }
  return performance.now() - started + slept;
}

/** How much of that the device has slept, as far as its own clock can be trusted. */
export const getSleep = (): number => slept;

if (inBrowser) {
  onLeaveAndReturn(() => (lead = measureLead()), () => {
    getTimer();
    lead = NaN;
  });
}

/** Something that moves with the frames. */
export interface FrameClient {
  /** Called on a frame when `nextDue` has come. */
  step(now: number): void;
  /** The moment (on `getTimer`'s scale) of its next step: 0 for every frame, Infinity while nothing is to do. */
  nextDue(): number;
}

/**
 * The one pump behind timers, tweens and animations. It sleeps until the next client is due, so a still screen costs
 * nothing. A hidden page gets no frames; `heartbeat` keeps it going on plain timers.
 */
class FrameClock {
  private clients: FrameClient[] = [];
  private frame = 0;
  private timeout: ReturnType<typeof setTimeout> | undefined;
  private _heartbeat = false;

  add(client: FrameClient): void {
    this.clients.push(client);
    this.wake();
  }

  /** To be called by a client whose next moment has come closer. */
  wake(): void {
    if (!this.frame) this.schedule();
  }

  get heartbeat(): boolean {
    return this._heartbeat;
  }

  set heartbeat(on: boolean) {
    if (on === this._heartbeat) return;
    this._heartbeat = on;
    if (this.frame) cancelAnimationFrame(this.frame);
    this.frame = 0;
    this.schedule();
  }

  private schedule(): void {
    clearTimeout(this.timeout);
    this.timeout = undefined;
    const due = Math.min(...this.clients.map((c) => c.nextDue()));
    if (due === Infinity) return;
    const wait = due - getTimer();
    const frames = inBrowser && !this._heartbeat;
    if (frames && wait <= FRAME) this.frame = requestAnimationFrame(this.tick);
    else this.timeout = setTimeout(frames ? this.onTimeout : this.tick, Math.max(wait, frames ? 0 : FRAME));
  }

  /** What is not due with every frame needs none: the browser draws one if something changes. */
  private onTimeout = (): void => {
    this.timeout = undefined;
    if (document.hidden) this.frame = requestAnimationFrame(this.tick);
    else this.tick();
  };

  private tick = (): void => {
    this.frame = 0;
    const now = getTimer();
    hand.rests = true;
    try {
      for (const client of this.clients) if (client.nextDue() <= now) client.step(now);
    } finally {
      hand.rests = false;
      if (!this.frame) this.schedule();
    }
  };
}

export const frameClock = new FrameClock();

/** Waits until the browser has nothing better to do, or for a moment where it is always busy. */
export const whenIdle = (): Promise<void> =>
  new Promise((done) => (typeof requestIdleCallback === 'function' ? requestIdleCallback(() => done(), { timeout: 100 }) : setTimeout(done, 30)));
