import { NormalWnd } from '../../../core/NormalWnd';
import type { ViewOptions } from '../../../core/UIParam';
import { WndUtils } from '../../../core/WndUtils';
import { DataCtrl_Escort } from '../../../models/DataCtrl_Escort';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import { Server } from '../../../net/Server';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Run } from '../../../platform/markup';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { PictureFrame } from '../../../ui/controls/PictureFrame';
import { EscortData } from '../EscortData';
import { EscortEventType } from '../EscortEventType';
import { EscortWinType as W } from '../EscortWinType';
import { sendCart } from '../sending';
import { gainsOf, robberiesOf, robberyResult, runResult } from '../told';
import type { EscortRole } from './EscortRole';

/** His own goods lie in a coffer here. */
const COFFER = 9000;

export type Tips =
  | { wndType: typeof W.Escort_Tips_Intro }
  | { wndType: typeof W.Escort_Tips_BeRob; data: DataCtrl_Escort }
  | { wndType: typeof W.Escort_Tips_Rob_Result; data: Reply<'NET_COMM_TRANSPORT_GOOD_ROB'> }
  | { wndType: typeof W.Escort_Tips_Escort_Result; data: Reply<'NET_COMM_TRANSPORT_GOOD_ENCOURAGE'> };

/** What the road has to tell: how it goes, who robbed the player, what a robbery or a run has brought. One after the other. */
export class EscortTipsWnd extends NormalWnd<Tips> {
  declare descTxt: Label;
  declare cart: EscortRole;
  declare gains: Group;
  declare btnClose: Button;
  private readonly waiting: Tips[] = [];

  protected override initView(): void {
    super.initView();
    this.btnClose.on('tap', () => {
      const { wndType } = this._data;
      this.close();
      if (wndType === W.Escort_Tips_Intro) sendCart();
    });
  }

  override show(data: Tips, options?: ViewOptions): void {
    if (this.stage) this.waiting.push(data);
    else super.show(data, options);
  }

  /** What still waits is for who stands by the road and has not lost the line. */
  override close(): void {
    super.close();
    if (!DataCtrl_Escort.instance.isShow || !Server.instance.connected) this.waiting.length = 0;
    const next = this.waiting.shift();
    if (next) WndUtils.openByEvent(EscortEventType.OPEN_ESCORT, W.Escort_Tips_Wnd, next);
  }

  protected override updateWindow(tips: Tips): void {
    const isLoss = tips.wndType === W.Escort_Tips_BeRob || (tips.wndType === W.Escort_Tips_Rob_Result && tips.data.nResult === 0);
    this.element.classList.toggle('robbers', tips.wndType === W.Escort_Tips_BeRob || tips.wndType === W.Escort_Tips_Rob_Result);
    this.element.classList.toggle('at-a-loss', isLoss);
    this._btnClose!.visible = tips.wndType === W.Escort_Tips_Intro || tips.wndType === W.Escort_Tips_BeRob;
    this.btnClose.label = sentence({ [W.Escort_Tips_Intro]: 'EscortModule_ScortStart', [W.Escort_Tips_Escort_Result]: 'EscortModule_TakeBonus' }[tips.wndType as number] ?? 'tipOk');
    this.descTxt.textFlow = wordsOf(tips);
    const leader = Ini_Rules.ruleGeneralDict[GeneralArrModel.getCurrentCityGens()[0]?.nType];
    this.cart.show({ ...new EscortData(), isMe: true, name: UserInfoModel.strNickName, pic: Number(leader?.nWarPic), totalAttr: COFFER });
    this.gains.removeChildren();
    if (tips.wndType !== W.Escort_Tips_BeRob && tips.wndType !== W.Escort_Tips_Intro) {
      for (const { picture, count } of gainsOf(tips.data)) Object.assign(this.gains.addChild(new PictureFrame()), { source: picture, count: count > 1 ? count : '' });
    }
  }
}

function wordsOf(tips: Tips): Run[] {
  switch (tips.wndType) {
    case W.Escort_Tips_BeRob: return robberiesOf(tips.data);
    case W.Escort_Tips_Rob_Result: return robberyResult(tips.data);
    case W.Escort_Tips_Escort_Result: return runResult(tips.data);
    default: return [{ text: sentence('EscortModule_Intro') }];
  }
}
