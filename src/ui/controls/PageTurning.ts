import { Button } from '../../platform/controls/Button';
import { Group } from '../../platform/controls/Group';
import { Label } from '../../platform/controls/Label';
import { Collection, List, type ItemRenderer } from '../../platform/controls/List';
import { DisplayObject } from '../../platform/display/DisplayObject';
import type { ItemTap, TouchPoint } from '../../platform/display/events';
import { DispatchedEvent } from '../../platform/EventDispatcher';
import { easing, Tween } from '../../platform/tween';
import { sentence } from '../../rules/LangPack2';
import { Pages } from '../utils/Pages';

const SECONDS = 0.3;
/** A finger that moved further than this did not mean the entry under it. */
const STEADY = 8;

/**
 * A long list in pages of tiles, turned with two buttons or a swipe. The pages before and after the current one stand
 * ready beside it; after each turn only the one that has come into reach is filled.
 */
export class PageTurning<T = any> extends DisplayObject {
  protected static override readonly css: string = 'd t pages';

  /** Another page is shown, or other data. */
  static readonly PAGE_CHANGE = 'page_change';
  /** An entry was touched; the event carries it. */
  static readonly SELECT_CHANGE = 'select_change';

  columns = 4;
  rows = 2;
  private readonly view = this.addChild(new DisplayObject());
  /** In the order of their places: before, current, after. */
  private lists = [0, 1, 2].map(() => this.view.addChild(new List<T>()));
  private readonly btnPreview = new Button();
  private readonly btnNext = new Button();
  private readonly lblPage = new Label();
  private items?: Collection<T>;
  private readonly pages = new Pages<T>();
  private _selectedItem?: T;
  private sliding = false;
  private startX?: number;
  private swiped = false;

  constructor() {
    super();
    this.touchEnabled = true;
    this.view.look = 'clipped sheets';
    for (const list of this.lists) {
      list.layout = 'tile';
      list.moving = true;
      list.on('tap', (e: TouchPoint) => this.swiped && e.stopImmediatePropagation(), this, 1);
      list.on('itemTap', this.onItemTap, this);
    }
    const bar = this.addChild(new Group());
    bar.look = 'row turner';
    this.btnPreview.label = sentence('Widget_TradeEquip_2');
    this.btnNext.label = sentence('Widget_TradeEquip_4');
    this.btnPreview.look = this.btnNext.look = 'small';
    for (const part of [this.btnPreview, this.lblPage, this.btnNext]) bar.addChild(part);
    this.btnPreview.on('tap', this.onPreview, this);
    this.btnNext.on('tap', this.onNext, this);
    this.on('begin', this.onBegin, this).on('move', this.onMove, this).on('end', this.onEnd, this);
    this.on('cancel', this.slideBack, this).on('releaseOutside', this.slideBack, this);
  }

  get dataProvider(): Collection<T> | undefined {
    return this.items;
  }

  set dataProvider(items: Collection<T> | readonly T[] | undefined) {
    this.items = items instanceof Collection || !items ? items : new Collection([...items]);
    this.currentPageCount = 1;
  }

  /** From 1. */
  get currentPageCount(): number {
    return this.pages.current;
  }

  set currentPageCount(page: number) {
    this.pages.current = page;
    this.resetAllListPos();
    this.refreshPageData();
  }

  /** -1 without data. */
  get totoalPageCount(): number {
    return this.items ? this.pages.total : -1;
  }

  get maxItemCountPerPage(): number {
    return this.columns * this.rows;
  }

  get selectedItem(): T | undefined {
    return this._selectedItem;
  }

  set itemRender(type: (new () => ItemRenderer<T>) | string) {
    for (const list of this.lists) list.itemRenderer = type;
  }

  onPreview(): void {
    if (!this.sliding && this.pages.hasPrev) this.turn(-1);
  }

  onNext(): void {
    if (!this.sliding && this.pages.hasNext) this.turn(1);
  }

  /** Fills the pages anew: all three, or the one at the given place. */
  refreshPageData(place?: 0 | 1 | 2): void {
    this._selectedItem = undefined;
    this.pages.size = this.maxItemCountPerPage;
    this.pages.source = this.items?.source ?? [];
    this.lists.forEach((list, i) => {
      list.selectedIndex = -1;
      if (place !== undefined && i !== place) return;
      list.columns = this.columns;
      list.dataProvider = this.pages.at(this.currentPageCount - 1 + i);
    });
    this.btnPreview.visible = this.pages.hasPrev;
    this.btnNext.visible = this.pages.hasNext;
    this.lblPage.text = `${this.currentPageCount}/${Math.max(1, this.pages.total)}`;
    if (this.items) this.emit(PageTurning.PAGE_CHANGE);
  }

  /** Ends every slide and puts the pages where they belong. */
  resetAllListPos(): void {
    this.lists.forEach((list, i) => {
      Tween.kill(list);
      list.x = (i - 1) * this.width;
      // The keyboard would draw a page beside the current one into view.
      list.element.inert = i !== 1;
    });
    this.sliding = false;
  }

  private turn(step: 1 | -1): void {
    this.pages.current += step;
    this.slide(-step, () => {
      const [before, current, after] = this.lists;
      this.lists = step > 0 ? [current, after, before] : [after, before, current];
      this.resetAllListPos();
      this.refreshPageData(step > 0 ? 2 : 0);
    });
  }

  /** Moves the pages so that the one `by` places to the left or right of its own is seen; 0 puts them back. */
  private slide(by: number, done: () => void): void {
    this.sliding = true;
    this.startX = undefined;
    this.lists.forEach((list, i) => {
      Tween.to(list, SECONDS, { x: (i - 1 + by) * this.width }, { ease: easing.cubic.out, onComplete: i === 1 ? done : undefined });
    });
  }

  private slideBack(): void {
    if (this.startX !== undefined) this.slide(0, () => this.resetAllListPos());
  }

  private onBegin(e: TouchPoint): void {
    this.swiped = false;
    if (!this.sliding) this.startX = e.stageX;
  }

  private onMove(e: TouchPoint): void {
    if (this.startX === undefined) return;
    const moved = e.stageX - this.startX;
    if (Math.abs(moved) > STEADY) this.swiped = true;
    if (this.swiped) this.lists.forEach((list, i) => (list.x = moved + (i - 1) * this.width));
  }

  private onEnd(e: TouchPoint): void {
    const moved = this.startX === undefined ? 0 : e.stageX - this.startX;
    if (!this.swiped) this.startX = undefined;
    else if (Math.abs(moved) < this.width / 3) this.slideBack();
    else if (moved > 0 && this.pages.hasPrev) this.onPreview();
    else if (moved < 0 && this.pages.hasNext) this.onNext();
    else this.slideBack();
  }

  private onItemTap(e: DispatchedEvent<ItemTap<T>>): void {
    this._selectedItem = e.data!.item;
    this.dispatch(new DispatchedEvent(PageTurning.SELECT_CHANGE, e.data!.item, true));
  }
}
