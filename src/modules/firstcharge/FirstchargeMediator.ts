import { BaseMediator } from '../../core/BaseMediator';
import { GlobalModel } from '../../core/GlobalModel';
import { ServerConfig } from '../../core/ServerConfig';
import { UserInfoModel } from '../../models/UserInfoModel';
import { shell } from '../../platform/host';
import { openUrl } from '../../platform/web';
import { tell } from '../../ui/alerts/hints';
import { chargeUrl } from '../operator/charge';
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

  private open_charge(): void {
    if (shell.exists && GlobalModel.instance.spName === WITHOUT_PAYMENT) tell('firstcharge_0');
    else openUrl(chargeUrl(ServerConfig.instance.serverConfigVo.chargeUrl, UserInfoModel.strUserName));
  }
}
