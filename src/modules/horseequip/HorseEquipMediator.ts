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
  }
}
