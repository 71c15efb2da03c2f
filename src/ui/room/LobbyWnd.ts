import { NormalWnd } from '../../core/NormalWnd';
import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import type { List } from '../../platform/controls/List';
import { offerTurns } from '../utils/Pages';

/** The rooms that are open somewhere, page by page, and what one can do about it. */
export abstract class LobbyWnd<D, R> extends NormalWnd<D> {
  declare _intro: Label;
  declare _list: List<R>;
  declare lblpage: Label;
  declare btnPrePage: Button;
  declare btnNextPage: Button;
  declare btnCreate: Button;
  declare btnQuickCreate: Button;
  lobbyCurPage = 0;
  lobbyTotalPage = 0;

  /** Asks for a page, counted from 1. */
  protected abstract ask(page: number): void;

  protected override initView(): void {
    super.initView();
    this.btnPrePage.enabled = this.btnNextPage.enabled = false;
    this.btnPrePage.on('tap', () => this.ask(this.lobbyCurPage - 1));
    this.btnNextPage.on('tap', () => this.ask(this.lobbyCurPage + 1));
  }

  protected showPage(page: number, pages: number, rooms: readonly R[]): void {
    this.lobbyCurPage = Math.max(page, 1);
    this.lobbyTotalPage = Math.max(pages, 1);
    this.lblpage.text = `${this.lobbyCurPage}/${this.lobbyTotalPage}`;
    offerTurns(this.btnPrePage, this.btnNextPage, this.lobbyCurPage, this.lobbyTotalPage);
    this._list.dataProvider = rooms;
  }
}
