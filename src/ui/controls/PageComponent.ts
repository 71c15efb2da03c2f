import { Button } from '../../platform/controls/Button';
import { Group } from '../../platform/controls/Group';
import { Label } from '../../platform/controls/Label';
import { sentence } from '../../rules/LangPack2';
import { offerTurns, Pages } from '../utils/Pages';

/** Turns the pages of a long list. Its owner shows `getCurDataProvider()` when a page is turned. */
export class PageComponent<T = unknown> extends Group {
  protected static override readonly css: string = 'd g pager';

  static readonly PAGE_PRE = 'PageComponent.PAGE_PRE';
  static readonly PAGE_NEXT = 'PageComponent.PAGE_NEXT';

  readonly _btnPre = this.addChild(new Button());
  readonly _txtPage = this.addChild(new Label());
  readonly _btnNext = this.addChild(new Button());
  private readonly pages = new Pages<T>();

  constructor() {
    super();
    this.layout = 'row';
    this._btnPre.look = this._btnNext.look = 'small';
    this._btnPre.label = sentence('Widget_TradeEquip_2');
    this._btnNext.label = sentence('Widget_TradeEquip_4');
    this._btnPre.on('tap', () => this.turn(-1, PageComponent.PAGE_PRE));
    this._btnNext.on('tap', () => this.turn(1, PageComponent.PAGE_NEXT));
    this.write();
  }

  get curPage(): number {
    return this.pages.current;
  }

  set curPage(page: number) {
    this.pages.current = page;
    this.write();
  }

  get totalPage(): number {
    return this.pages.total;
  }

  set totalPage(count: number) {
    this.pages.total = count;
    this.write();
  }

  set pageSize(count: number) {
    this.pages.size = count;
  }

  set dataProvider(items: readonly T[]) {
    this.pages.source = items;
    this.write();
  }

  getCurDataProvider(): T[] {
    return this.pages.at();
  }

  private turn(step: number, event: string): void {
    if (!this.pages.open(this.curPage + step)) return;
    this.write();
    this.emit(event);
  }

  /** An empty list has one page. */
  private write(): void {
    this._txtPage.text = `${this.curPage}/${Math.max(this.totalPage, 1)}`;
    offerTurns(this._btnPre, this._btnNext, this.curPage, this.totalPage);
  }
}
