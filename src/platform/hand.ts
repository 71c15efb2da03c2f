/** So soon after a touch, or after something has come or gone by itself, the next one may be a slip of the finger: milliseconds. */
export const MOMENT = 300;

/** The player's hand, while what he has touched is being answered. */
export const hand = {
  acting: false,
  /** How often he has touched something. */
  touches: 0,
  /** His last touch has had something done that a slip of the finger must not do again. */
  did: false,
  /** What happens now nobody has asked for: the clock has struck, or a server tells news. */
  rests: false,
  /** When he has last seen something come or go by itself, and where on the page; without a place, over everything. */
  startled: undefined as { at: number; box?: DOMRect } | undefined,

  touch(answer: () => void): void {
    this.did = false;
    this.touches++;
    this.acting = true;
    answer();
    this.acting = false;
  },

  /** To be called when something comes or goes: if it does so by itself, a finger may be on its way to what lay there. */
  startle(element?: Element, isSudden?: boolean): void {
    if (!(isSudden ?? this.rests)) return;
    const startled = (this.startled = { at: performance.now(), box: this.isLate() ? undefined : element?.getBoundingClientRect() });
    if (typeof requestAnimationFrame !== 'function') return;
    // He sees it when it has been drawn, which takes a slow phone as long as a finger needs.
    startled.at = Infinity;
    requestAnimationFrame(() => setTimeout(() => (startled.at = performance.now())));
  },

  /** Whether a touch, or a key where no place is given, was meant for what lay there before. */
  isLate(at = performance.now(), x = NaN, y = NaN): boolean {
    if (!this.startled || at - this.startled.at >= MOMENT) return false;
    const { box } = this.startled;
    return !box || (x >= box.left && x < box.right && y >= box.top && y < box.bottom);
  },
};
