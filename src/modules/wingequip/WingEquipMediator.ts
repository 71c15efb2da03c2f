import { BaseMediator } from '../../core/BaseMediator';
import { WingEquipEventType } from './WingEquipEventType';
import { WingEquipProxy } from './WingEquipProxy';

export class WingEquipMediator extends BaseMediator {
  private static _instance?: WingEquipMediator;
  static get instance(): WingEquipMediator {
    return (this._instance ??= new WingEquipMediator());
  }

  protected override addEvents(): void {
    const proxy = WingEquipProxy.instance;
    this.listen(WingEquipEventType.NET_COMM_WING_EQUIP_INFO_REQUEST, proxy.wing_equip_info, proxy);
    this.listen(WingEquipEventType.NET_COMM_GENERAL_TAKEON_WING_REQUEST, proxy.general_takeon_wing, proxy);
    this.listen(WingEquipEventType.NET_COMM_GENERAL_REPLACE_WING_REQUEST, proxy.general_replace_wing, proxy);
    this.listen(WingEquipEventType.NET_COMM_HORSE_TAKEON_WING_EQUIP_REQUEST, proxy.horse_takeon_wing_equip, proxy);
    this.listen(WingEquipEventType.NET_COMM_HORSE_TAKEOFF_WING_EQUIP_REQUEST, proxy.horse_takeoff_wing_equip, proxy);
    this.listen(WingEquipEventType.NET_COMM_WING_GOD_EQUIP_UPGRADE_REQUEST, proxy.wing_god_equip_upgrade, proxy);
    this.listen(WingEquipEventType.NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REQUEST, proxy.wing_god_equip_upgrade_finish, proxy);
    this.listen(WingEquipEventType.NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC_REQUEST, proxy.wing_god_equip_upgrade_acc, proxy);
  }
}
