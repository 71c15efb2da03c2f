import { BaseMediator } from '../../core/BaseMediator';
import { EquipEventType } from './EquipEventType';
import { EquipProxy } from './EquipProxy';
import { EquipWinType } from './EquipWinType';

export class EquipMediator extends BaseMediator {
  private static _instance?: EquipMediator;
  static get instance(): EquipMediator {
    return (this._instance ??= new EquipMediator());
  }

  constructor() {
    super();
    this.bind(EquipEventType.OPEN_EQUIP, {
      [EquipWinType.EquipmentInfo_Wnd]: 'EquipInfoWnd',
      [EquipWinType.EquipmentDivision_Wnd]: 'EquipmentDivisionWnd',
    });
  }

  protected override addEvents(): void {
    const proxy = EquipProxy.instance;
    this.listen(EquipEventType.NET_COMM_EQUIPMENTHOLDINGLIST_REQUEST, proxy.equipmentholdinglist, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIPMENTTIEUP_REQUEST, proxy.equipmenttieup, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIPMENTTIEOFF_REQUEST, proxy.equipmenttieoff, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIPMENTREPAIR_REQUEST, proxy.equipmentrepair, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIPMENTDROP_REQUEST, proxy.equipmentdrop, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIP_ALLREPAIR_REQUEST, proxy.equip_allrepair, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIPMENT_UPGRADE_REQUEST, proxy.equipment_upgrade, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIP_SEND_REQUEST, proxy.equip_send, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIP_HOLE_REQUEST, proxy.equip_hole, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIP_TAKE_STONE_REQUEST, proxy.equip_take_stone, proxy);
    this.listen(EquipEventType.NET_COMM_EQUIP_TAKEOFF_STONE_REQUEST, proxy.equip_takeoff_stone, proxy);
    this.listen(EquipEventType.NET_COMM_FREE_MASTER_REQUEST, proxy.equip_free_master, proxy);
    this.listen(EquipEventType.NET_COMM_MASTER_REQUEST, proxy.equip_master, proxy);
  }
}
