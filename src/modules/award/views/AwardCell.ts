import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { AwardDataCache } from '../AwardDataCache';
import { DUE, stateText } from '../gifts';

/** A gift: what it is, and when it can be taken. */
export class AwardCell extends Component {
  declare _imgProp: PictureFrame;
  declare _propName: Label;
  declare _lblTime: Label;
  declare _btnAward: Button;
  private awardType = 0;
  private holidayId = 0;

  protected override childrenCreated(): void {
    this._btnAward.on('tap', this.onAward, this);
  }

  display(awardType: number, propType: number, state: number, holidayId = 0): void {
    const good = itemGood(propType, '');
    Object.assign(this, { awardType, holidayId });
    this._imgProp.good = { ...good, quality: awardType < AwardDataCache.SECRET_TYPE ? 2 : 5 };
    this._propName.text = good.name;
    this.refreshTime(state);
  }

  refreshTime(state = DUE): void {
    this._btnAward.included = state === DUE;
    this._lblTime.included = state !== DUE;
    this._lblTime.text = stateText(state);
    this._lblTime.style = state > DUE ? 'defaulth5_87' : 'defaulth5_86';
    this.element.classList.toggle('due', state === DUE);
  }

  private onAward(): void {
    const kind = AwardDataCache.DAY_TYPES[this.awardType];
    AwardDataCache.instance.currentType = this.awardType;
    if (kind) ask('NET_COMM_ONLINEGIFT_TAKESCRET', { type: kind });
    else if (this.awardType !== AwardDataCache.HOLIDAY_TYPE) ask('NET_COMM_ONLINEGIFT_TAKEGIFT');
    else if (UserInfoModel.nMark < AwardDataCache.HOLIDAY_REPUTE) hint('awarHoliday4');
    else ask('NET_COMM_TASKENCOURAGEHOLIDAY', { type: this.holidayId });
  }
}
