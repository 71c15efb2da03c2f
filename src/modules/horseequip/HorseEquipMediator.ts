import { BaseMediator } from '../../core/BaseMediator';

export class HorseEquipMediator extends BaseMediator {
  private static _instance?: HorseEquipMediator;
  static get instance(): HorseEquipMediator {
    return (this._instance ??= new HorseEquipMediator());
  }
}
