import { BaseMediator } from '../../core/BaseMediator';
import { EquipEventType } from './EquipEventType';
import { EquipWinType } from './EquipWinType';

export class EquipMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(EquipEventType.OPEN_EQUIP, {
      [EquipWinType.EquipmentInfo_Wnd]: 'EquipInfoWnd',
      [EquipWinType.EquipmentDivision_Wnd]: 'EquipmentDivisionWnd',
    });
  }
}
