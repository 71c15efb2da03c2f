import { onePerLord } from '../../core/single';

export class ReportDataCache {
  static get instance(): ReportDataCache {
    return onePerLord(this);
  }

  /** The kind of report that the list shows; -1 for unread ones. */
  selectedReportKind = -1;
  selectedReportPageNum = 5;
  /** The reports that are ticked. */
  selectedItems: number[] = [];
  /** Time, sender and target of the report whose text was asked for last. */
  tempSelectedData: { time?: string; src?: string; tar?: string } = {};
  /** Battles that were asked for and have not come yet, with what happens if they never do. */
  readonly awaited = new Map<number, () => void>();
}
