export class ReportWinType {
  static readonly Report_Wnd = 1;
  static readonly Report_DetailWnd = 2;
  static readonly Report_RaceWnd = 3;
}
