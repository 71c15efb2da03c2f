import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import { PageComponent } from '../../../ui/controls';
import { ReportDataCache } from '../ReportDataCache';
import { ReportEventType } from '../ReportEventType';
import { ReportWinType } from '../ReportWinType';
import type { ReportEntry } from './ReportListItem';

/** The kind of a list that has reports of all kinds. */
export const UNREAD = -1;

/** A window with reports, a page at a time. */
export abstract class ReportBox extends NormalWnd {
  declare _list: List<ReportEntry>;
  declare _page: PageComponent;
  declare btnSelectAll: Button;
  declare btnDelete: Button;
  protected kind = UNREAD;
  protected abstract readonly pageNum: number;
  private entries: ReportEntry[] = [];

  protected override initView(): void {
    super.initView();
    this._page.on(PageComponent.PAGE_PRE, this.query, this).on(PageComponent.PAGE_NEXT, this.query, this);
    this.btnSelectAll.on('tap', () => {
      ReportDataCache.instance.selectedItems = this.entries.map(({ nId }) => nId);
      this.redraw();
    });
    this.btnDelete.on('tap', this.deleteSelected, this);
    this.listen(ReportEventType.NET_COMM_REPORT_KIND_REPLAY, ({ type, ...page }) => type === this.kind && this.fill(page, page.arr.map((entry) => ({ ...entry, nType: type }))));
    this.listen(ReportEventType.NET_COMM_REPORT_UNREAD_REPLAY, (page) => this.kind === UNREAD && this.fill(page, page.arr));
    for (const event of [ReportEventType.NET_COMM_REPORTDETAIL_REPLAY, ReportEventType.NET_COMM_REPORTDETAIL2_REPLAY]) this.listen(event, this.showText);
    this.listen(ReportEventType.NET_COMM_REPORTDETAIL3_REPLAY, (reply) => this.markRead(reply));
  }

  /** Begins with the first page of a kind. */
  protected showKind(kind: number): void {
    this.kind = kind;
    this._page.curPage = 1;
    Object.assign(ReportDataCache.instance, { selectedReportKind: kind, selectedReportPageNum: this.pageNum, selectedItems: [] });
    this.query();
  }

  private query(): void {
    const { kind, pageNum } = this;
    const page = this._page.curPage;
    if (kind === UNREAD) ask('NET_COMM_REPORT_UNREAD', { page, pageNum });
    else ask('NET_COMM_REPORT_KIND', { page, pageNum, kind });
  }

  /** After a deletion there may be fewer pages than the player has turned; and a server may send more than the window has room for. */
  private fill({ pageId, pageNum }: { pageId: number; pageNum: number }, entries: ReportEntry[]): void {
    ReportDataCache.instance.selectedItems = [];
    this.entries = entries.slice(0, this.pageNum);
    this._page.totalPage = pageNum;
    this._page.curPage = pageId || this._page.curPage;
    this.redraw();
  }

  private redraw(): void {
    this._list.dataProvider = this.entries;
  }

  /** Whoever has closed the list meanwhile does not want to read any more. */
  private showText(reply: Reply<'NET_COMM_REPORTDETAIL'>): void {
    const { nReportId: id, strContent } = reply;
    this.markRead(reply);
    WndUtils.openByEvent(ReportEventType.OPEN_REPORT, ReportWinType.Report_DetailWnd, { strContent, id, ...ReportDataCache.instance.tempSelectedData });
  }

  private markRead({ nReportId }: { nReportId: number }): void {
    const entry = this.entries.find(({ nId }) => nId === nReportId);
    if (!entry) return;
    entry.nStatus = 1;
    this.redraw();
  }

  private deleteSelected(): void {
    const { kind, pageNum } = this;
    const arr = ReportDataCache.instance.selectedItems;
    const page = this._page.curPage;
    if (!arr.length) return;
    if (kind === UNREAD) ask('NET_COMM_REPORTDELETE_UNREAD', { page, pageNum, arr });
    else ask('NET_COMM_REPORTDELETE_KIND', { page, pageNum, kind, arr });
  }
}
