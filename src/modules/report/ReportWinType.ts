import type { WinType } from '../../core/UIParam';
import type { ReportDetailWnd } from './views/ReportDetailWnd';

export class ReportWinType {
  static readonly Report_Wnd = 1;
  static readonly Report_DetailWnd: WinType<ReportDetailWnd> = 2;
  static readonly Report_RaceWnd = 3;
}
