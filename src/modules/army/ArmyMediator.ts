import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Asked } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { hint } from '../../ui/alerts/hints';
import { ArmyEventType } from './ArmyEventType';
import { ArmyWinType } from './ArmyWinType';

/** So many batches can a camp train. */
const QUEUE = 3;

export class ArmyMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(ArmyEventType.OPEN_ARMY, {
      [ArmyWinType.CampArmy_Wnd]: 'CampArmyWnd',
      [ArmyWinType.Army_Scene]: 'ArmyScene',
      [ArmyWinType.Army_Wnd]: 'ArmyWnd',
    });
  }

  protected override addEvents(): void {
    this.listen(ArmyEventType.NET_COMM_CAMPENLISTRWQUEST_REQUEST, this.onEnlist);
  }

  private onEnlist({ type, num }: Asked<'NET_COMM_CAMPENLISTRWQUEST'>): void {
    if (UserInfoModel.arrTimerEnlist.filter((entry) => entry.nState > 0).length >= QUEUE) return hint('Widget_Camp_requestEnlist');
    Server.instance.send(NetCmd.NET_COMM_CAMPENLISTRWQUEST, [UserInfoModel.nId, UserInfoModel.objCity.nId, type, num]);
  }
}
