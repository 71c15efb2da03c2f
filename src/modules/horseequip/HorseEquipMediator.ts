import { BaseMediator } from '../../core/BaseMediator';
import { HorseEquipEventType } from './HorseEquipEventType';
import { HorseEquipProxy } from './HorseEquipProxy';

export class HorseEquipMediator extends BaseMediator {
  private static _instance?: HorseEquipMediator;
  static get instance(): HorseEquipMediator {
    return (this._instance ??= new HorseEquipMediator());
  }

  protected override addEvents(): void {
    const proxy = HorseEquipProxy.instance;
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_HOLDING_REQUEST, proxy.horseequip_holding, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_TIEUP_REQUEST, proxy.horseequip_tieup, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_TIEOFF_REQUEST, proxy.horseequip_tieoff, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_REPAIR_REQUEST, proxy.horseequip_repair, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_DROP_REQUEST, proxy.horseequip_drop, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_ALLREPAIR_REQUEST, proxy.horseequip_allrepair, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_UPGRADE_REQUEST, proxy.horseequip_upgrade, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSEEQUIP_SEND_REQUEST, proxy.horseequip_send, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSE_EQUIP_HOLE_REQUEST, proxy.horse_equip_hole, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSE_EQUIP_TAKE_STONE_REQUEST, proxy.horse_equip_take_stone, proxy);
    this.listen(HorseEquipEventType.NET_COMM_HORSE_EQUIP_TAKEOFF_STONE_REQUEST, proxy.horse_equip_takeoff_stone, proxy);
  }
}
