export class ReportDataCache {
  private static _instance?: ReportDataCache;
  static get instance(): ReportDataCache {
    return (this._instance ??= new ReportDataCache());
  }

  /** The kind of report that the list shows; -1 for unread ones. */
  selectedReportKind = -1;
  selectedReportPageNum = 5;
  /** The reports that are ticked. */
  selectedItems: number[] = [];
  /** Time, sender and target of the report whose text was asked for last. */
  tempSelectedData: { time?: string; src?: string; tar?: string } = {};
}
