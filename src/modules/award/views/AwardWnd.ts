import { NormalWnd } from '../../../core/NormalWnd';
import { GameLoop } from '../../../models/GameLoop';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { parseMarkup } from '../../../platform/markup';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { AwardDataCache as Gifts } from '../AwardDataCache';
import { AwardEventType } from '../AwardEventType';
import { daysText, DUE, getHolidayTips, onlineState, TAKEN, WAITING } from '../gifts';
import type { AwardCell } from './AwardCell';

const BEGINNERS: readonly number[] = [ConstantGlobal.USER_STATE_NEWER, ConstantGlobal.USER_STATE_NEWERNOWAR];

/** Gifts for those who stay, and for those who come back. */
export class AwardWnd extends NormalWnd {
  declare _lblOnline: Label;
  declare _lblWeekGift: Label;
  declare _lblMonthGift: Label;
  declare _lblHoliday: Label;
  declare _acOnline0: AwardCell;
  declare _acOnline1: AwardCell;
  declare _acOnline2: AwardCell;
  declare _acOnline3: AwardCell;
  declare _acWeekGift: AwardCell;
  declare _acMonthGift: AwardCell;
  declare _acHoliday: AwardCell;
  declare holiday: Group;

  protected override initView(): void {
    super.initView();
    this._lblOnline.text = sentence('award02');
    // A new day can begin while the window is open: all gifts are shown anew.
    this.listen(AwardEventType.UPDATE_AWARD, this.updateWindow);
    this.listen(AwardEventType.UPDATE_CELL, this.updateCell);
    this.listen(OperatorEventType.UPDATE_AWARD_TIME, this.updateAwardTime);
  }

  private get online(): AwardCell[] {
    return [this._acOnline0, this._acOnline1, this._acOnline2, this._acOnline3];
  }

  protected override updateWindow(): void {
    const gifts = GameLoop.onlineGiftInfo;
    const { gift, weekGift, monthGift } = Ini_Rules.ruleAwardDic[BEGINNERS.includes(UserInfoModel.nState) ? 'freshman' : 'normal'];
    this.online.forEach((cell, i) => cell.display(i, Number(gift[i].$.id), onlineState(i, gifts.nItem, GameLoop.awardCountdown)));
    this._acWeekGift.display(Gifts.SECRET_TYPE, Number(weekGift.$.id), gifts.nSecret >= Gifts.SECRETDAY ? DUE : WAITING);
    this._acMonthGift.display(Gifts.THIRTYDAY_TYPE, Number(monthGift.$.id), gifts.nThirtyDays >= Gifts.THIRTYDAY ? DUE : WAITING);
    this.showDays();
    this.holiday.visible = gifts.nHolidayProp in Ini_Rules.rulePropDict;
    this._lblHoliday.text = getHolidayTips(gifts);
    this._acHoliday.display(Gifts.HOLIDAY_TYPE, gifts.nHolidayProp, Gifts.instance.hasHolidayAward ? DUE : GameLoop.getHolidayGift === 1 ? TAKEN : WAITING, gifts.nHolidayId);
  }

  private showDays(): void {
    const { nSecret, nThirtyDays } = GameLoop.onlineGiftInfo;
    this._lblWeekGift.textFlow = parseMarkup(daysText('award03', nSecret));
    this._lblMonthGift.textFlow = parseMarkup(daysText('award', nThirtyDays));
  }

  private updateCell(): void {
    const cells: Record<number, AwardCell> = { [Gifts.SECRET_TYPE]: this._acWeekGift, [Gifts.THIRTYDAY_TYPE]: this._acMonthGift, [Gifts.HOLIDAY_TYPE]: this._acHoliday };
    cells[Gifts.instance.currentType]?.refreshTime(TAKEN);
    this.showDays();
  }

  private updateAwardTime(seconds: number): void {
    this.online[GameLoop.onlineGiftInfo.nItem]?.refreshTime(Math.max(seconds, DUE));
  }
}
