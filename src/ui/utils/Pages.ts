import type { Button } from '../../platform/controls/Button';

/** The page that each pair of buttons has shown last. */
const shown = new WeakMap<Button, number>();

/** Of the two buttons that turn pages one is grey where nothing comes. On a phone lists scroll: another page begins at its top. */
export function offerTurns(back: Button, onward: Button, page: number, pages: number): void {
  back.enabled = page > 1;
  onward.enabled = page < pages;
  const before = shown.get(onward) ?? page;
  shown.set(onward, page);
  if (page === before) return;
  const view = onward.element.closest('[data-view]:has(.scroll > .list)');
  for (const list of view?.querySelectorAll('.scroll > .list') ?? []) list.parentElement!.scrollTop = 0;
}

/** A long list of which one page is open. The server may also keep the list, and tell only how many pages there are. */
export class Pages<T> {
  /** From 1. */
  current = 1;
  total = 0;
  private items: readonly T[] = [];

  constructor(public size = 0) {}

  set source(items: readonly T[]) {
    this.items = items;
    this.total = Math.ceil(items.length / this.size);
  }

  get hasNext(): boolean {
    return this.current < this.total;
  }

  get hasPrev(): boolean {
    return this.current > 1;
  }

  /** Opens another page, if there is such a one. */
  open(page: number): boolean {
    const there = page >= 1 && page <= this.total;
    if (there) this.current = page;
    return there;
  }

  /** What is on a page; nothing beyond the ends. */
  at(page = this.current): T[] {
    return page < 1 ? [] : this.items.slice((page - 1) * this.size, page * this.size);
  }
}
