import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { OrderDataCache } from '../../order/OrderDataCache';
import type { OrderButton } from '../../order/views/OrderButton';
import { muster } from '../../worldmap/muster';
import { arena } from '../arena';
import { entryFee, type Contest } from '../contest';
import { ContestDataCache as C } from '../ContestDataCache';

/** What hangs before the empty arena: its rules, its hour, and the ways in. */
export class CompeteIntro extends Component {
  declare title: Label;
  declare lblTime: Label;
  declare lblNext: Label;
  declare txtContent: Label;
  declare joinBtn: Button;
  declare watchBtn: Button;
  declare closeBtn: Button;
  declare btnOrder: OrderButton;
  protected readonly contest: Contest = arena;
  private _viewState = -100;

  protected override childrenCreated(): void {
    const { words, reservation } = this.contest;
    this.btnOrder.kind = reservation;
    this.joinBtn.label = sentence(words.join);
    this.watchBtn.label = sentence(words.watch);
    this.joinBtn.on('tap', this.join, this);
    this.watchBtn.on('tap', this.watch, this);
    this.closeBtn.on('tap', () => WndOpenUtils.showLastScene());
  }

  set viewState(state: number) {
    if (state === this._viewState) return;
    this._viewState = state;
    const { words } = this.contest;
    this.title.text = sentence(state === C.OPEND ? words.signUp : state === C.UNOPENDED ? words.unopened : words.late);
    this.joinBtn.included = state === C.OPEND;
    this.btnOrder.included = state === C.UNOPENDED;
    // The contest may have taken his army in.
    this.btnOrder.ask();
    this.element.classList.toggle('open', state === C.OPEND);
  }

  setTime(seconds: number): void {
    this.txtContent.text = this.rules;
    const [isOpen, isLate] = [this._viewState === C.OPEND, this._viewState === C.ENTER_LATER];
    this.watchBtn.included = isOpen || (isLate && this.hasArmy);
    this.lblTime.text = isLate ? '' : sentence(isOpen ? 'FieldIntro8' : 'FieldIntro7', TimeUtils.getLen(seconds));
    const change = WorldTimer.getTime() + 1000 * seconds;
    this.lblNext.text = isOpen ? '' : `${sentence('FieldIntro')}  ${TimeUtils.getTimeFormatWeek(isLate ? this.nextAfter(change) : change)}`;
  }

  protected get rules(): string {
    return sentence(this.contest.words.rules, entryFee(UserInfoModel.nMark));
  }

  /** When the first contest opens after a moment. */
  private nextAfter(time: number): number {
    const next = this.contest.now(time);
    return next?.phase === 'before' ? time + 1000 * next.left : time;
  }

  private get hasArmy(): boolean {
    return OrderDataCache.instance.hasArmy(this.contest.reservation, this._viewState === C.OPEND);
  }

  /** Whoever has an army there comes to it. */
  private join(): void {
    const { events, order } = this.contest;
    if (this.hasArmy) ask(events.watch);
    else if (this.contest.mayJoin()) muster(events.join, order);
  }

  private watch(): void {
    const { events, talismans } = this.contest;
    if (!this.hasArmy && PropDictModel.bHavePorpNumByType(ConstantGlobal.PROP_CHUANYINFU) < talismans) return hint('FieldIntro11', talismans);
    ask(events.watch);
  }
}
