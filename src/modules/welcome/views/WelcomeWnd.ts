import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Scroller } from '../../../platform/controls/Scroller';
import { sentence } from '../../../rules/LangPack2';
import { NewerEventType } from '../../newer/NewerEventType';
import { headlinesOf } from '../../report/headlines';
import { ReportEventType } from '../../report/ReportEventType';
import { raidsIn, tellRaids, TOLD, type Raid } from '../raids';

/** One for each day: what players look for in vain. */
const COUNSELS = ['welcome_supply', 'welcome_store', 'welcome_recall', 'welcome_guests', 'welcome_friends'];
const DAY = 86400;
/** So many unread reports are looked through. */
const REPORTS = 50;

/** Greets the player whenever he enters the game: a newcomer with what to do first, anybody else with who has robbed him meanwhile, or with the counsel of the day. Its button alone sets the newcomer's guide going. */
export class WelcomeWnd extends NormalWnd {
  declare lblGreeting: Label;
  declare _scroller: Scroller;
  declare lblCounsel: Label;
  declare _btnAdopt: Button;
  private raids: readonly Raid[] = [];

  protected override initView(): void {
    super.initView();
    this._btnAdopt.on('tap', () => {
      this.close();
      announce(NewerEventType.MSG_WELCOME_CLOSE);
    });
    this.listen(ReportEventType.NET_COMM_REPORT_UNREAD_REPLAY, ({ arr }) => {
      const raids = raidsIn(arr);
      if (!raids.length) return;
      this.raids = raids;
      this.greet('welcome_robbed', tellRaids(raids));
      for (const { nId } of raids.slice(0, TOLD)) ask('NET_COMM_REPORTDETAIL2', { id: nId });
    });
    this.listen(ReportEventType.NET_COMM_REPORTDETAIL2_REPLAY, ({ nReportId, strContent }) => {
      const raid = this.raids.find(({ nId }) => nId === nReportId);
      if (!raid) return;
      raid.losses = headlinesOf(strContent);
      this.greet('welcome_robbed', tellRaids(this.raids));
    });
  }

  protected override updateWindow(): void {
    this.raids = [];
    const isNew = UserInfoModel.nLogCount < 2;
    this.greet('welcome_greeting', sentence(isNew ? 'welcome_counsel' : COUNSELS[Math.floor(WorldTimer.seconds / DAY) % COUNSELS.length]));
    if (!isNew) ask('NET_COMM_REPORT_UNREAD', { page: 1, pageNum: REPORTS });
  }

  private greet(greeting: string, counsel: string): void {
    this.lblGreeting.text = sentence(greeting);
    this.lblCounsel.markup = counsel;
    this._scroller.scrollV = 0;
  }
}
