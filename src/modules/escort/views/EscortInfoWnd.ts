import { NormalWnd } from '../../../core/NormalWnd';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { DataCtrl_Escort } from '../../../models/DataCtrl_Escort';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { tell } from '../../../ui/alerts/hints';
import { Fact } from '../../../ui/controls/Fact';
import type { EscortData } from '../EscortData';
import { offerMore } from '../sending';
import { factsOf } from '../told';
import type { EscortRole } from './EscortRole';

/** A cart on the road, and what there is to be had from it. */
export class EscortInfoWnd extends NormalWnd<{ escortData: EscortData }> {
  declare cart: EscortRole;
  declare lblOwner: Label;
  declare lblTitle: Label;
  declare _txtInfo: Group;
  declare _btnRob: Button;
  declare _btnExit: Button;

  protected override initView(): void {
    super.initView();
    this._btnExit.on('tap', () => this.close());
    this._btnRob.on('tap', this.rob, this);
  }

  protected override updateWindow({ escortData: cart }: { escortData: EscortData }): void {
    this.cart.show(cart);
    this.lblOwner.text = cart.name;
    this.lblTitle.text = Ini_Rules.ruleLevelXml.title[cart.level + 1]?.strTitle ?? '';
    this._txtInfo.removeChildren();
    for (const fact of factsOf(cart)) this._txtInfo.addChild(new Fact()).text = fact;
    this._btnRob.included = !cart.isMe;
    this._btnRob.enabled = cart.name !== UserInfoModel.strNickName && cart.robTimes < ConstantGlobal.ESCORT_BE_ROB_MAX_TIMES && !cart.robedByUser;
  }

  private rob(): void {
    const { id, endTime, robTimes } = this._data.escortData;
    if (DataCtrl_Escort.instance.restRobTimes <= 0) return offerMore('robbery', 'EscortModule_NoRobTimes');
    if (WorldTimer.seconds >= endTime) return tell('EscortModule_CantRob');
    // Others may have robbed it since the window opened.
    if (robTimes >= ConstantGlobal.ESCORT_BE_ROB_MAX_TIMES) return tell('EscortModule_CantRob2');
    const ids = GeneralArrModel.getCanCampaignGen();
    if (!ids.length) return tell('FieldModule7');
    ask('NET_COMM_TRANSPORT_GOOD_ROB', { escortId: id, ids });
    this.close();
  }
}
