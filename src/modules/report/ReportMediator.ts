import { BaseMediator } from '../../core/BaseMediator';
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
  }
}
