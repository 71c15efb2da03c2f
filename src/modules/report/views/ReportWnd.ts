import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { TabBar } from '../../../platform/controls/List';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { ReportBox, UNREAD } from './ReportBox';

/** In the order of the tabs. */
const KINDS = [UNREAD, 0, 1, 2, 3, 5];
const NEWCOMER = 3;
const SECRETARY = 9;

/** The mailbox of reports, by kinds. */
export class ReportWnd extends ReportBox {
  declare _tb: TabBar;
  declare btnDeleteAll: Button;
  protected readonly pageNum = 5;
  private introduced = false;

  protected override initView(): void {
    super.initView();
    this._tb.on('itemTap', (e) => this.showTab(e.data!.index));
    this.btnDeleteAll.on('tap', () => ask('NET_COMM_REPORTDELETE_KIND_ALL', { kind: this.kind }));
  }

  protected override updateWindow(): void {
    this._tb.selectedIndex = 0;
    this.showTab(0);
    if (this.introduced || UserInfoModel.nLogCount >= NEWCOMER) return;
    this.introduced = true;
    CongratulationIntroWnd.show(SECRETARY, sentence('Dlg_Report_addIntro_1'));
  }

  private showTab(index: number): void {
    this.btnDeleteAll.visible = KINDS[index] !== UNREAD;
    this.showKind(KINDS[index]);
  }
}
