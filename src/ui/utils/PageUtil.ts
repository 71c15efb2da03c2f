import type { EventDispatcher } from '../../platform/EventDispatcher';
import { Pages } from './Pages';

/** Pages through a list with two buttons. The view hides or disables the buttons by `hasNext` and `hasPrev`. */
export class PageUtil<T = any> {
  private readonly pages: Pages<T>;

  /** `onPage` is given the items of every page that is to be shown, at once those of the first. */
  constructor(
    data: readonly T[],
    readonly perPageNum: number,
    private readonly btnNext: EventDispatcher,
    private readonly btnPrev: EventDispatcher,
    private readonly onPage: (items: T[]) => void,
    private readonly txtPage?: { text: string },
  ) {
    this.pages = new Pages(perPageNum);
    this.data = data;
    btnNext.on('tap', this.nextPage, this);
    btnPrev.on('tap', this.prevPage, this);
  }

  /** An empty list has one page. */
  set data(data: readonly T[]) {
    this.pages.source = data;
    this.pages.total ||= 1;
    this.gotoPage(1);
  }

  get curPage(): number {
    return this.pages.current;
  }

  get totalPage(): number {
    return this.pages.total;
  }

  get hasNext(): boolean {
    return this.pages.hasNext;
  }

  get hasPrev(): boolean {
    return this.pages.hasPrev;
  }

  gotoPage(page: number): void {
    if (!this.pages.open(page)) return;
    if (this.txtPage) this.txtPage.text = `${page}/${this.totalPage}`;
    this.onPage(this.getPageDatas());
  }

  nextPage(): void {
    this.gotoPage(this.curPage + 1);
  }

  prevPage(): void {
    this.gotoPage(this.curPage - 1);
  }

  getPageDatas(): T[] {
    return this.pages.at();
  }

  dispose(): void {
    this.btnNext.off('tap', this.nextPage, this);
    this.btnPrev.off('tap', this.prevPage, this);
  }
}
