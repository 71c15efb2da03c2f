/*
 * Opens the army windows on request and holds back an enlistment when the camp is full. The check
 * runs before the request is sent, so a refused one never reaches the server.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoModel } from '../../models/UserInfoModel';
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
    // Cancelled and finished batches stay listed with state 0, so only running ones may count.
    const queue = (): number => UserInfoModel.arrTimerEnlist.filter((entry) => entry.nState > 0).length;
    this.check({ NET_COMM_CAMPENLISTRWQUEST: () => queue() < QUEUE || hint('Widget_Camp_requestEnlist') });
  }
}
