import { announce } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { ask } from '../../../models/ask';
import { FirstChargeModel } from '../../../models/FirstChargeModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { Tween } from '../../../platform/tween';
import { sentence } from '../../../rules/LangPack2';
import type { FirstChargeCardView } from '../../../ui/controls/FirstChargeCardView';
import { ShopEventType } from '../../shop/ShopEventType';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { FirstchargeEventType } from '../FirstchargeEventType';

/** Rewards of the first payments, one after the other: what can be drawn, and what it takes. */
export class FirstChargeWnd extends Scene {
  declare cardWin: FirstChargeCardView;
  declare offer: Group;
  declare lblInfo: Label;
  declare btnAward: Button;
  declare btnCharge: Button;
  declare btnClose: Button;
  private isDrawing = false;

  protected override initView(): void {
    const refresh = (): void => ask('NET_COMM_FIRSTCHARGE_INFO');
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.btnCharge.on('tap', () => announce(FirstchargeEventType.OPEN_CHARGE));
    this.btnAward.on('tap', () => ask('NET_COMM_FIRSTCHARGE_ENCOURAGE', { kind: FirstChargeModel.instance.getCurrentShowKind() }));
    this.listen(FirstchargeEventType.NET_COMM_FIRSTCHARGE_INFO_REPLAY, this.refreshOffer);
    this.listen(FirstchargeEventType.NET_COMM_FIRSTCHARGE_ENCOURAGE_REPLAY, ({ nGenType, nAdd }) => {
      this.isDrawing = true;
      this.offer.visible = false;
      this.cardWin.startAnimate(nGenType, nAdd);
    });
    this.listen(FirstchargeEventType.MSG_ANIMATE_END, this.showOffer);
    // The payment is booked a moment later.
    for (const paid of [ShopEventType.REFRESH_MONEY, UserInfoEventType.NET_COMM_CITYINFO_REPLAY]) this.listen(paid, () => Tween.call(0.5, refresh, this));
  }

  protected override updateWindow(): void {
    this.showOffer();
    ask('NET_COMM_FIRSTCHARGE_INFO');
  }

  private refreshOffer(): void {
    if (!this.isDrawing) this.showOffer();
  }

  private showOffer(): void {
    const model = FirstChargeModel.instance;
    const kind = model.getCurrentShowKind();
    const limit = model.getLimitByKind(kind);
    this.isDrawing = false;
    this.offer.visible = true;
    this.cardWin.show(kind);
    this.lblInfo.text = sentence(`firstcharge_${kind}`, limit);
    this.btnAward.enabled = model.isDue;
  }
}
