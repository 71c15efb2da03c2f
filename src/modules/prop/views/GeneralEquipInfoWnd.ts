import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import type { EquipmentData } from '../../../models/EquipmentData';
import { EquipEventType } from '../../equip/EquipEventType';
import { GearChosenWnd } from './GearChosenWnd';

/** Equipment that a general is to wear, or that is to be mixed. */
export class GeneralEquipInfoWnd extends GearChosenWnd {
  protected readonly forHorse = false;

  protected get piece(): EquipmentData | undefined {
    return EquipmentDictModel.dictEquipment[this._data.id];
  }

  protected get param(): object {
    const { event, id, genId, pos = 0 } = this._data;
    return event === EquipEventType.NET_COMM_EQUIPMENTTIEUP_REQUEST ? { equipId: id, genId, pos } : { id, pos };
  }
}
