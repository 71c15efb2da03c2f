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
  }
}
