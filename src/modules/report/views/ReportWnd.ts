import { GEventDispatcher } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { NetCmd } from '../../../net/NetCmd';
import type { Button } from '../../../platform/controls/Button';
import type { List, TabBar } from '../../../platform/controls/List';
import { LangPack2 } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { PageComponent } from '../../../ui/controls';
import { dispatchGuarded } from '../../../ui/utils/dispatchGuarded';
import { ReportDataCache } from '../ReportDataCache';
import { ReportEventType } from '../ReportEventType';
import type { ReportEntry } from './ReportListItem';
import './ReportListItem';

const UNREAD = -1;
/** In the order of the tabs. */
const KINDS = [UNREAD, 0, 1, 2, 3, 5];
const NEWCOMER = 3;
const SECRETARY = 9;

/** A window with reports, a page at a time. */
export abstract class ReportBox extends NormalWnd<undefined> {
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
    this.listen(ReportEventType.NET_COMM_REPORTDETAIL_REPLAY, (reply) => this.markRead(reply));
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
    if (kind === UNREAD) GEventDispatcher.instance.dispatchEvent(ReportEventType.NET_COMM_REPORT_UNREAD_REQUEST, { page, pageNum });
    else GEventDispatcher.instance.dispatchEvent(ReportEventType.NET_COMM_REPORT_KIND_REQUEST, { page, pageNum, kind });
  }

  /** After a deletion there may be fewer pages than the player has turned. */
  private fill({ pageId, pageNum }: { pageId: number; pageNum: number }, entries: ReportEntry[]): void {
    ReportDataCache.instance.selectedItems = [];
    this.entries = entries;
    this._page.totalPage = pageNum;
    this._page.curPage = pageId || this._page.curPage;
    this.redraw();
  }

  private redraw(): void {
    this._list.dataProvider = this.entries;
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
    if (kind === UNREAD) dispatchGuarded(NetCmd.NET_COMM_REPORTDELETE_UNREAD, ReportEventType.NET_COMM_REPORTDELETE_UNREAD_REQUEST, { page, pageNum, arr });
    else dispatchGuarded(NetCmd.NET_COMM_REPORTDELETE_KIND, ReportEventType.NET_COMM_REPORTDELETE_KIND_REQUEST, { page, pageNum, kind, arr });
  }
}

/** The mailbox of reports, by kinds. */
export class ReportWnd extends ReportBox {
  declare _tb: TabBar;
  declare btnDeleteAll: Button;
  protected readonly pageNum = 5;
  private introduced = false;

  protected override initView(): void {
    super.initView();
    this._tb.on('itemTap', (e) => this.showTab(e.data!.index));
    this.btnDeleteAll.on('tap', () => dispatchGuarded(NetCmd.NET_COMM_REPORTDELETE_KIND_ALL, ReportEventType.NET_COMM_REPORTDELETE_KIND_ALL_REQUEST, { kind: this.kind }));
  }

  protected override updateWindow(): void {
    this._tb.selectedIndex = 0;
    this.showTab(0);
    if (this.introduced || UserInfoModel.nLogCount >= NEWCOMER) return;
    this.introduced = true;
    CongratulationIntroWnd.show(SECRETARY, LangPack2.sentence('Dlg_Report_addIntro_1'));
  }

  private showTab(index: number): void {
    this.btnDeleteAll.visible = KINDS[index] !== UNREAD;
    this.showKind(KINDS[index]);
  }
}

/** The reports of contests. */
export class ReportRaceWnd extends ReportBox {
  protected readonly pageNum = 6;

  protected override updateWindow(): void {
    this.showKind(8);
  }
}
