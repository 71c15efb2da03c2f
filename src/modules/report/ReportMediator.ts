import { BaseMediator } from '../../core/BaseMediator';
import { WndUtils } from '../../core/WndUtils';
import type { Reply } from '../../net/messages';
import { ReportDataCache } from './ReportDataCache';
import { ReportEventType } from './ReportEventType';
import { ReportProxy } from './ReportProxy';
import { ReportWinType } from './ReportWinType';

export class ReportMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(ReportEventType.OPEN_REPORT, {
      [ReportWinType.Report_Wnd]: 'ReportWnd', [ReportWinType.Report_DetailWnd]: 'ReportDetailWnd', [ReportWinType.Report_RaceWnd]: 'ReportRaceWnd',
    });
  }

  protected override addEvents(): void {
    this.listen(ReportEventType.NET_COMM_REPORTDETAIL3_REQUEST, ReportProxy.instance.awaitBattle, ReportProxy.instance);
    this.listen(ReportEventType.NET_COMM_REPORTDETAIL_REPLAY, this.showText);
    this.listen(ReportEventType.NET_COMM_REPORTDETAIL2_REPLAY, this.showText);
  }

  private showText({ nReportId, strContent }: Reply<'NET_COMM_REPORTDETAIL'>): void {
    WndUtils.openByEvent(ReportEventType.OPEN_REPORT, ReportWinType.Report_DetailWnd, { strContent, id: nReportId, ...ReportDataCache.instance.tempSelectedData });
  }
}
