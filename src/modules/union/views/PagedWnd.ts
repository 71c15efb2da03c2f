import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { offerTurns } from '../../../ui/utils/Pages';

interface Page<T> {
  pageId: number;
  pageNum: number;
  arr: readonly T[];
}

/** A list that the server hands out page by page. */
export abstract class PagedWnd<T> extends NormalWnd {
  declare _list: List<T>;
  declare lblPage: Label;
  private _currentPage = 0;
  private _pageNum = 0;
  private turns?: [back: Button, forth: Button];

  /** Asks for a page, counted from 1. */
  protected abstract ask(page: number): void;

  protected turnBy(back: Button, forth: Button): void {
    this.turns = [back, forth];
    back.on('tap', () => this._currentPage > 1 && this.ask(this._currentPage - 1));
    forth.on('tap', () => this._currentPage < this._pageNum && this.ask(this._currentPage + 1));
  }

  protected override updateWindow(): void {
    this.ask(1);
  }

  /** Any other page there is. */
  protected jump(page: number): void {
    if (page >= 1 && page <= this._pageNum && page !== this._currentPage) this.ask(page);
  }

  protected showPage({ arr, pageId, pageNum }: Page<T>): void {
    this._list.dataProvider = arr;
    this._list.selectedIndex = 0;
    this._pageNum = pageNum || 0;
    this._currentPage = (this._pageNum && pageId) || 0;
    this.lblPage.text = `${this._currentPage}/${this._pageNum}`;
    offerTurns(...this.turns!, this._currentPage, this._pageNum);
  }
}
