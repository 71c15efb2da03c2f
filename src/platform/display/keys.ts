import type { List } from '../controls/List';
import { DisplayObject } from './DisplayObject';
import type { Stage } from './Stage';

/** What the browser itself leads the keyboard to, and lets it press. */
export const NATIVE = 'button, input, textarea, a';
const LISTS = '.list, .tabs';
/** What an entry can hold. */
const PARTS = `.taps:not(${LISTS}), button`;
const ARROWS: Partial<Record<string, readonly [x: number, y: number]>> = { ArrowLeft: [-1, 0], ArrowRight: [1, 0], ArrowUp: [0, -1], ArrowDown: [0, 1] };

/** The player's keyboard. It leads from a Tab on, until he touches something by hand. */
export const keys = { lead: false };

/** Lets the keyboard reach and press whatever hears a tap. Before the first Tab nothing on the page is changed. */
export function followKeys({ element: page }: Stage): void {
  addEventListener('pointerdown', () => (keys.lead = false), true);
  addEventListener('keydown', ({ key }) => {
    if (key !== 'Tab') return;
    keys.lead = true;
    layOrder(page);
  }, true);
  // Whatever a step or a touch has brought is told as well.
  for (const type of ['focusin', 'click'] as const) page.addEventListener(type, () => keys.lead && layOrder(page));

  page.addEventListener('keydown', (e) => {
    // The key belongs to where it went down, wherever the focus has gone since.
    const from = e.target as HTMLElement;
    const next = keys.lead && ARROWS[e.key] && neighbour(from, ARROWS[e.key]!);
    if (next) {
      // It may have come since the last step.
      next.tabIndex = 0;
      next.focus();
    }
    const presses = (e.key === 'Enter' || e.key === ' ') && from.matches(`[tabindex]:not(${NATIVE})`);
    if (next || presses) e.preventDefault();
    if (presses && !e.repeat) press(from);
  });
}

let texts = 0;

/** Lets something be called by the text of something else, or be described by it. */
export function callAfter(element: Element, text: Element, as: 'aria-labelledby' | 'aria-describedby' = 'aria-labelledby'): void {
  element.setAttribute(as, (text.id ||= `text${++texts}`));
}

/** A touch in the middle of what is seen of it: the map is larger than the screen. */
function press(element: HTMLElement): void {
  const { left, top, right, bottom } = element.getBoundingClientRect();
  const clientX = (Math.max(left, 0) + Math.min(right, innerWidth)) / 2;
  const clientY = (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2;
  element.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, clientX, clientY }));
}

/** Gives all that hears a tap a role and a place in the order. A list has one place: the arrows lead on from there. */
function layOrder(page: HTMLElement): void {
  for (const part of page.querySelectorAll<HTMLElement>(`.taps:not(${NATIVE}, ${LISTS})`)) {
    part.role ??= part.querySelector(`.taps, ${NATIVE}`) ? 'group' : 'button';
    part.tabIndex = part.matches('.t, :has(.t)') ? 0 : -1;
    // A picture is what is written beside it.
    const isNamed = part.textContent || part.ariaLabel;
    if (!isNamed && part.parentElement!.textContent && !part.parentElement!.matches('.window, .scene')) callAfter(part, part.parentElement!);
  }
  for (const list of page.querySelectorAll<HTMLElement>(LISTS)) {
    const stops = stopsIn(list);
    if (!stops.length) continue;
    const isPlain = stops.every((stop) => stop.parentElement === list);
    const [whole, one] = !isPlain ? ['list', 'listitem'] : list.matches('.tabs') ? ['tablist', 'tab'] : ['listbox', 'option'];
    list.role = whole;
    for (const entry of list.children) {
      entry.role = one;
      entry.setAttribute(isPlain ? 'aria-selected' : 'aria-current', String(entry.matches('.on')));
      if (isPlain) continue;
      callAfter(entry, entry);
      // Of many equal buttons each tells whose it is.
      for (const part of entry.querySelectorAll(PARTS)) callAfter(part, entry, 'aria-describedby');
    }
    const open = stops.filter(isOpen);
    const first = open.find((stop) => stop === document.activeElement) ?? open.find((stop) => stop.matches('.on')) ?? open[0];
    for (const stop of stops) stop.tabIndex = stop === first ? 0 : -1;
  }
  // Firefox also stops at what scrolls: that is needed only where nothing in it leads on.
  for (const scroller of page.querySelectorAll<HTMLElement>('.scroll')) {
    if ([...scroller.querySelectorAll<HTMLElement>(`[tabindex="0"], :is(${NATIVE}):not([tabindex="-1"])`)].some(isOpen)) scroller.tabIndex = -1;
    else scroller.removeAttribute('tabindex');
  }
}

/** Whether the focus can go there: not to what is grey or hidden. */
const isOpen = (stop: HTMLElement): boolean => !stop.matches(':disabled') && stop.checkVisibility({ visibilityProperty: true });

/** What can be pressed in a list: its entries, unless only the buttons in them do anything, and those buttons. */
function stopsIn(element: HTMLElement): HTMLElement[] {
  const list = DisplayObject.of(element) as List;
  const parts = element.querySelectorAll<HTMLElement>(PARTS);
  const hears = list.has('itemTap') || list.has('change') || (list.selectable && !parts.length);
  return [...(hears ? element.querySelectorAll<HTMLElement>(`:scope > *, ${PARTS}`) : parts)];
}

/** The nearest stop of the same list that lies in a direction. */
function neighbour(from: HTMLElement, [dx, dy]: readonly [number, number]): HTMLElement | undefined {
  const list = from.parentElement?.closest<HTMLElement>(LISTS);
  if (!list || from.matches('input, textarea')) return undefined;
  const middle = (stop: HTMLElement): [number, number] => {
    const { x, y, width, height } = DisplayObject.of(stop)!.getBounds();
    return [x + width / 2, y + height / 2];
  };
  const [x, y] = middle(from);
  const near = stopsIn(list).flatMap((stop) => {
    const [toX, toY] = middle(stop);
    const ahead = (toX - x) * dx + (toY - y) * dy;
    const aside = Math.abs((toX - x) * dy) + Math.abs((toY - y) * dx);
    return ahead > 1 && isOpen(stop) ? [{ stop, far: ahead + 3 * aside }] : [];
  });
  return near.sort((a, b) => a.far - b.far)[0]?.stop;
}
