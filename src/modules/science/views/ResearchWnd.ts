import type { TabBar } from '../../../platform/controls/List';
import { BuildingBaseInfoWnd } from '../../inside/views/BuildingBaseInfoWnd';
import { sciencesOf, underWay } from '../research';
import { ScienceEventType } from '../ScienceEventType';
import type { ResearchListView } from './ResearchListView';
import type { ResearchStatusView } from './ResearchStatusView';

/** The academy: its sciences in five categories. */
export class ResearchWnd extends BuildingBaseInfoWnd {
  declare _tb: TabBar;
  declare _researchListView: ResearchListView;
  declare status: ResearchStatusView;
  protected readonly tabs = [['ios_research', '_researchGroup']] as const;

  protected override initView(): void {
    super.initView();
    this._tb.on('change', this.switchScience, this);
    const changes = [
      ScienceEventType.NET_COMM_SCIENCEUPGRADE_REPLAY, ScienceEventType.NET_COMM_SCIENCECANCEL_REPLAY,
      ScienceEventType.NET_COMM_SCIENCESPEEDUP_REPLAY, ScienceEventType.NET_COMM_SCIENCEUPCOMPLETE_REPLAY,
      ScienceEventType.NET_COMM_SCIENCEINFO_REPLAY,
    ];
    for (const event of changes) this.listen(event, this.switchScience);
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this._tb.selectedIndex = 0;
    this.switchScience();
  }

  switchScience(): void {
    this.showScince(this._tb.selectedIndex);
  }

  showScince(category: number): void {
    this._researchListView.update(sciencesOf(category));
    this.status.update(underWay());
  }
}
