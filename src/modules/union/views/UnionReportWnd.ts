import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { List, TabBar } from '../../../platform/controls/List';
import { cellText } from '../../../rules/cells';
import { sentence } from '../../../rules/LangPack2';
import { TextRow } from '../../../ui/controls/TextRow';
import { ReportEventType } from '../../report/ReportEventType';
import { ReportWinType } from '../../report/ReportWinType';
import { UnionDataCache } from '../UnionDataCache';
import { UnionEventType } from '../UnionEventType';

type Report = Reply<'NET_COMM_UNIONREPORTLIST'>['arr'][number];

/** What the tabs show: raids suffered, raids made. */
const TABS = [2, 1];
const KINDS: Readonly<Record<number, string>> = { 1: 'Union_Report_valueType', 2: 'Union_Report_valueType_1' };

/** The battles of the alliance's members on the last day. */
export class UnionReportWnd extends NormalWnd {
  declare barType: TabBar;
  declare _list: List<Report>;

  protected override initView(): void {
    super.initView();
    this.barType.on('itemTap', (e) => this.ask(e.data!.index));
    this.listen(UnionEventType.REFRESH_UNION_REPORT_LIST, ({ arr }) => {
      this._list.dataProvider = arr;
      this._list.selectedIndex = 0;
    });
    // Whoever has closed the list meanwhile does not want to read any more.
    this.listen(UnionEventType.NET_COMM_UNIONREPORTDETAIL_REPLAY, ({ strContent }) =>
      WndUtils.openByEvent(ReportEventType.OPEN_REPORT, ReportWinType.Report_DetailWnd, { strContent, ...UnionDataCache.instance.selectUnionReportData }));
  }

  protected override updateWindow(): void {
    this.barType.selectedIndex = 0;
    this.ask(0);
  }

  private ask(tab: number): void {
    ask('NET_COMM_UNIONREPORTLIST', { type: TABS[tab] });
  }
}

export class UnionReportItem extends TextRow<Report> {
  declare btnDetail: Button;
  protected readonly texts = {
    colType: ({ nType }: Report) => (KINDS[nType] ? sentence(KINDS[nType]) : ''), colName: 'strName', colEnemyName: 'strEnemyName', colEnemyUnionName: 'strEnemyUnionName',
    colTime: ({ time }: Report) => TimeUtils.getTimeFormatShortBySecond(time),
  } as const;

  protected override childrenCreated(): void {
    this.btnDetail.on('tap', () => {
      const { nId: id, time, city, city2 } = this.data;
      UnionDataCache.instance.selectUnionReportData = { time: TimeUtils.getTimeFormatShortBySecond(time), src: cellText(city), tar: cellText(city2) };
      ask('NET_COMM_UNIONREPORTDETAIL', { id });
    });
  }
}
