import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoModel } from '../../models/UserInfoModel';
import { hint } from '../../ui/alerts/hints';
import { ArmyEventType } from './ArmyEventType';
import { ArmyProxy } from './ArmyProxy';
import { ArmyWinType } from './ArmyWinType';

/** So many batches can a camp train. */
const QUEUE = 3;

export class ArmyMediator extends BaseMediator {
  private static _instance?: ArmyMediator;
  static get instance(): ArmyMediator {
    return (this._instance ??= new ArmyMediator());
  }

  constructor() {
    super();
    this.bind(ArmyEventType.OPEN_ARMY, {
      [ArmyWinType.CampArmy_Wnd]: 'CampArmyWnd',
      [ArmyWinType.Army_Scene]: 'ArmyScene',
      [ArmyWinType.Army_Wnd]: 'ArmyWnd',
    });
  }

  protected override addEvents(): void {
    const proxy = ArmyProxy.instance;
    this.listen(ArmyEventType.NET_COMM_CAMPENLISTRWQUEST_REQUEST, this.onEnlist);
    this.listen(ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REQUEST, proxy.onEnlistComplete, proxy);
    this.listen(ArmyEventType.NET_COMM_CAMPSPEEDUP_REQUEST, proxy.onCampSpeedUp, proxy);
    this.listen(ArmyEventType.NET_COMM_CAMPCANCEL_REQUEST, proxy.onCampCancel, proxy);
    this.listen(ArmyEventType.NET_COMM_CAMPDISMISS_REQUEST, proxy.onCampDismiss, proxy);
    this.listen(ArmyEventType.NET_COMM_SOLDIERSUPPLY_REQUEST, proxy.soldiersupply, proxy);
    this.listen(ArmyEventType.NET_COMM_SOLDIERDISTRIBUTE_REQUEST, proxy.soldierdistribute, proxy);
    this.listen(ArmyEventType.NET_COMM_SOLDIERDISSOLVE_REQUEST, proxy.soldierdissolve, proxy);
    this.listen(ArmyEventType.NET_COMM_SOLDIERALLOUT_REQUEST, proxy.soldierallout, proxy);
  }

  private onEnlist(param: { type: number; num: number }): void {
    if (UserInfoModel.arrTimerEnlist.filter((entry) => entry.nState > 0).length >= QUEUE) return hint('Widget_Camp_requestEnlist');
    ArmyProxy.instance.onEnlist(param);
  }
}
