import { ReportBox } from './ReportBox';

/** The reports of contests. */
export class ReportRaceWnd extends ReportBox {
  protected readonly pageNum = 6;

  protected override updateWindow(): void {
    this.showKind(8);
  }
}
