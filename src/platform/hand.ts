/** So soon after a touch, or after something has closed by itself, the next one may be a slip of the finger: milliseconds. */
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
  /** When something has last closed by itself, and where on the page that lay; without a place, over everything. */
  lost: undefined as { at: number; box?: DOMRect } | undefined,

  touch(answer: () => void): void {
    this.did = false;
    this.touches++;
    this.acting = true;
    answer();
    this.acting = false;
  },

  /** To be called when something closes: if it does so by itself, a finger may be on its way there. */
  lose(element?: Element): void {
    if (this.rests) this.lost = { at: performance.now(), box: element?.getBoundingClientRect() };
  },

  /** Whether a touch, or a key where no place is given, was meant for what has just closed by itself. */
  isLate(at = performance.now(), x = NaN, y = NaN): boolean {
    if (!this.lost || at - this.lost.at >= MOMENT) return false;
    const { box } = this.lost;
    return !box || (x >= box.left && x < box.right && y >= box.top && y < box.bottom);
  },
};
