import { BaseMediator } from '../../core/BaseMediator';

export class WingEquipMediator extends BaseMediator {
  private static _instance?: WingEquipMediator;
  static get instance(): WingEquipMediator {
    return (this._instance ??= new WingEquipMediator());
  }
}
