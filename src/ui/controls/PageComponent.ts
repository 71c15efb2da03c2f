import { Button } from '../../platform/controls/Button';
import { Group } from '../../platform/controls/Group';
import { Label } from '../../platform/controls/Label';
import { LangPack2 } from '../../rules/LangPack2';

/** Turns the pages of a long list. Its owner shows `getCurDataProvider()` when a page is turned. */
export class PageComponent<T = unknown> extends Group {
  protected static override readonly css: string = 'd g pager';

  static readonly PAGE_PRE = 'PageComponent.PAGE_PRE';
  static readonly PAGE_NEXT = 'PageComponent.PAGE_NEXT';

  readonly _btnPre = this.addChild(new Button());
  readonly _txtPage = this.addChild(new Label());
  readonly _btnNext = this.addChild(new Button());
  pageSize = 0;
  private _curPage = 1;
  private _totalPage = 0;
  private items: readonly T[] = [];

  constructor() {
    super();
    this.layout = 'row';
    this._btnPre.look = this._btnNext.look = 'small';
    this._btnPre.label = LangPack2.sentence('Widget_TradeEquip_2');
    this._btnNext.label = LangPack2.sentence('Widget_TradeEquip_4');
    this._btnPre.on('tap', () => this.turn(-1, PageComponent.PAGE_PRE));
    this._btnNext.on('tap', () => this.turn(1, PageComponent.PAGE_NEXT));
    this.write();
  }

  get curPage(): number {
    return this._curPage;
  }

  set curPage(page: number) {
    this._curPage = page;
    this.write();
  }

  get totalPage(): number {
    return this._totalPage;
  }

  set totalPage(count: number) {
    this._totalPage = count;
    this.write();
  }

  set dataProvider(items: readonly T[]) {
    this.items = items;
    this.totalPage = Math.ceil(items.length / this.pageSize);
  }

  getCurDataProvider(): T[] {
    return this.items.slice((this._curPage - 1) * this.pageSize, this._curPage * this.pageSize);
  }

  private turn(step: number, event: string): void {
    const page = this._curPage + step;
    if (page < 1 || page > this._totalPage) return;
    this.curPage = page;
    this.emit(event);
  }

  private write(): void {
    this._txtPage.text = `${this._curPage}/${this._totalPage}`;
  }
}
