import { BaseMediator } from '../../core/BaseMediator';
import { EquipEventType } from './EquipEventType';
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
}
