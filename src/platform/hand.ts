/** So soon after a touch, or after something has come or gone by itself, the next one may be a slip of the finger: milliseconds. */
export const MOMENT = 300;
/** So long may a finger still be on its way to a button that has gone, or come to mean something else, by itself. */
const REACH = 1000;

/** A button that he could see, where it lay, and what it meant. */
interface Lost {
  at: number;
  box: DOMRect;
  button: Element;
  meant?: string;
}

/** What is written on a button, however its numbers run. */
export const meaningOf = (text: string): string => text.replace(/[^\p{L}]/gu, '');

const isSeen = (element: Element): boolean => element.checkVisibility({ visibilityProperty: true });
const holds = ({ left, right, top, bottom }: DOMRect, x: number, y: number): boolean => x >= left && x < right && y >= top && y < bottom;

let inSight: Map<Element, DOMRect> | undefined;

/** Where he sees buttons that he can press. Whatever happens at once is measured once: a page with many rows would be laid out anew for each of them. */
function buttonsInSight(): ReadonlyMap<Element, DOMRect> {
  if (inSight) return inSight;
  inSight = new Map();
  queueMicrotask(() => (inSight = undefined));
  for (const button of document.querySelectorAll('button:enabled')) {
    const box = button.getBoundingClientRect();
    const isOnTop = isSeen(button) && button.contains(document.elementFromPoint((box.left + box.right) / 2, (box.top + box.bottom) / 2));
    if (isOnTop) inSight.set(button, box);
  }
  return inSight;
}

/** He sees a change when it has been drawn, which takes a slow phone as long as a finger needs. */
function whenDrawn<T extends { at: number }>(change: T): T {
  if (typeof requestAnimationFrame !== 'function') return change;
  change.at = Infinity;
  requestAnimationFrame(() => setTimeout(() => (change.at = performance.now())));
  return change;
}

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
  /** The buttons that he has lost of late. */
  lost: [] as Lost[],

  touch(answer: () => void): void {
    this.did = false;
    this.touches++;
    this.acting = true;
    answer();
    this.acting = false;
  },

  /** To be called when something comes or goes: if it does so by itself, a finger may be on its way to what lay there. */
  startle(element?: Element, isSudden?: boolean): void {
    if (isSudden ?? this.rests) this.startled = whenDrawn({ at: performance.now(), box: this.isLate() ? undefined : element?.getBoundingClientRect() });
  },

  /**
   * To be called before something goes, or a button comes to mean something else: if it does so by itself, a finger may be
   * on its way to a button there. What `turns` has buttons for another thing though the same is written on them.
   */
  lose(element: Element, turns = false): void {
    if (!this.rests) return;
    const at = performance.now();
    this.lost = this.lost.filter((one) => at - one.at < REACH);
    for (const button of element.matches('button') ? [element] : element.querySelectorAll('button')) {
      const box = buttonsInSight().get(button);
      if (box) this.lost.push(whenDrawn({ at, box, button, meant: turns ? undefined : meaningOf(button.textContent) }));
    }
  },

  /** Brings and fills what nobody has seen yet: of that nothing is lost. */
  present(fill: () => void): void {
    const { rests } = this;
    this.rests = false;
    fill();
    this.rests = rests;
  },

  /** Whether a touch, or a key where no place is given, was meant for what lay there before. */
  isLate(at = performance.now(), x = NaN, y = NaN): boolean {
    const { startled } = this;
    if (startled && at - startled.at < MOMENT && (!startled.box || holds(startled.box, x, y))) return true;
    // What has only been drawn anew is still there.
    return this.lost.some(({ at: went, box, button, meant }) => at - went < REACH && holds(box, x, y) && !(isSeen(button) && meaningOf(button.textContent) === meant));
  },
};
