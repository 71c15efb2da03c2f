import { ExMath } from '../../core/utils/ExMath';
import type { EventDispatcher } from '../../platform/EventDispatcher';

/** Pages through a list with two buttons. The view hides or disables the buttons by `hasNext` and `hasPrev`. */
export class PageUtil<T = any> {
  private _data: readonly T[] = [];
  private _curPage = 1;

  /** `onPage` is given the items of every page that is to be shown, at once those of the first. */
  constructor(
    data: readonly T[],
    readonly perPageNum: number,
    private readonly btnNext: EventDispatcher,
    private readonly btnPrev: EventDispatcher,
    private readonly onPage: (items: T[]) => void,
    private readonly txtPage?: { text: string },
  ) {
    this.data = data;
    btnNext.on('tap', this.nextPage, this);
    btnPrev.on('tap', this.prevPage, this);
  }

  set data(data: readonly T[]) {
    this._data = data;
    this.gotoPage(1);
  }

  get curPage(): number {
    return this._curPage;
  }

  get totalPage(): number {
    return ExMath.maxPage(this._data.length, this.perPageNum);
  }

  get hasNext(): boolean {
    return this._curPage < this.totalPage;
  }

  get hasPrev(): boolean {
    return this._curPage > 1;
  }

  gotoPage(page: number): void {
    if (page < 1 || page > this.totalPage) return;
    this._curPage = page;
    if (this.txtPage) this.txtPage.text = `${page}/${this.totalPage}`;
    this.onPage(this.getPageDatas());
  }

  nextPage(): void {
    this.gotoPage(this._curPage + 1);
  }

  prevPage(): void {
    this.gotoPage(this._curPage - 1);
  }

  getPageDatas(): T[] {
    return this._data.slice((this._curPage - 1) * this.perPageNum, this._curPage * this.perPageNum);
  }

  dispose(): void {
    this.btnNext.off('tap', this.nextPage, this);
    this.btnPrev.off('tap', this.prevPage, this);
  }
}
