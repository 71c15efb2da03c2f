import { BaseMediator } from '../../core/BaseMediator';
import { GlobalModel } from '../../core/GlobalModel';
import { ServerConfig } from '../../core/ServerConfig';
import { UserInfoModel } from '../../models/UserInfoModel';
import { shell } from '../../platform/host';
import { openUrl } from '../../platform/web';
import { tell } from '../../ui/alerts/hints';
import { FirstchargeEventType } from './FirstchargeEventType';
import { FirstchargeWinType } from './FirstchargeWinType';

/** Its players pay at their computers. */
const WITHOUT_PAYMENT = 'lumbrix';

export class FirstchargeMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(FirstchargeEventType.OPEN_FIRSTCHARGE, { [FirstchargeWinType.fistcharge_Wnd]: 'FirstChargeWnd' });
  }

  protected override addEvents(): void {
    this.listen(FirstchargeEventType.OPEN_CHARGE, this.open_charge);
  }

  /** The payment page of the player's account. */
  private open_charge(): void {
    if (shell.exists && GlobalModel.instance.spName === WITHOUT_PAYMENT) return tell('firstcharge_0');
    const { chargeUrl } = ServerConfig.instance.serverConfigVo;
    openUrl(`${chargeUrl}${chargeUrl.includes('?') ? '&' : '?'}user_name=${encodeURIComponent(UserInfoModel.strUserName)}`);
  }
}
