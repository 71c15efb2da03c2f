/*
 * Drives a market with three tabs: the shared order list, the form for a new offer, and the
 * player's own orders. A tab tap or refreshView leads to showTab, which shows one view and asks
 * for its content through the hooks a subclass supplies. The orders of a page come back later
 * through showPage, which the subclass has to connect to its reply.
 */
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { List, TabBar } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { PageComponent } from '../../../ui/controls/PageComponent';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';

/** A table of orders. */
export abstract class Orders<T> extends Component {
  declare _list: List<T>;

  get orders(): readonly T[] {
    return this._list.dataProvider?.source ?? [];
  }

  set orders(orders: readonly T[]) {
    this._list.dataProvider = orders;
  }
}

/**
 * The numbers are both tab indices and child positions in _viewStack, so tabs and views must keep
 * the same order.
 */
const [MARKET, OFFER, OWN] = [0, 1, 2];

/** One of the markets: what everybody has ordered, page by page, what the player can order, and what he did. */
export abstract class TradeMarket<T> extends Component {
  declare _viewStack: Group;
  declare _pageGroup: Group;
  declare _page: PageComponent;
  declare _btnJump: Button;
  declare _txtJump: VirtualTextInput;
  protected abstract readonly tabs: TabBar;
  protected abstract readonly market: Orders<T>;
  protected abstract openPage(page: number): void;
  protected abstract prepareOffer(): void;
  protected abstract askForOwn(): void;

  protected override childrenCreated(): void {
    this.tabs.on('itemTap', () => this.showTab(this.tabs.selectedIndex));
    for (const turned of [PageComponent.PAGE_PRE, PageComponent.PAGE_NEXT]) this._page.on(turned, () => this.openPage(this._page.curPage));
    this._btnJump.on('tap', this.jump, this);
    this._txtJump.on('enter', this.jump, this);
    this.on('added', () => (this._txtJump.text = ''));
  }

  refreshView(): void {
    this.create();
    this.tabs.selectedIndex = MARKET;
    this.showTab(MARKET);
  }

  protected showPage({ pageId, pageNum, arr }: { pageId: number; pageNum: number; arr: readonly T[] }): void {
    this._page.totalPage = pageNum;
    // The pager counts from 1, so a reply for page 0 is shown as page 1.
    this._page.curPage = Math.max(1, pageId);
    this.market.orders = arr;
  }

  private showTab(index: number): void {
    this._viewStack.children.forEach((view, i) => (view.visible = i === index));
    this._pageGroup.visible = index === MARKET;
    // The assignment yields 1 as well, so the pager is reset and the first page asked for in one
    // step.
    if (index === MARKET) this.openPage((this._page.curPage = 1));
    if (index === OFFER) this.prepareOffer();
    if (index === OWN) this.askForOwn();
  }

  private jump(): void {
    const page = parseInt(this._txtJump.text, 10) || 0;
    // A page past the last, such as 9 of 8, is ignored without a hint.
    if (page <= this._page.totalPage) this.openPage(page);
  }
}
