import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import type { EquipmentData } from '../../../models/EquipmentData';
import { GearChosenWnd } from './GearChosenWnd';

/** Equipment that a general is to wear, or that is to be mixed. */
export class GeneralEquipInfoWnd extends GearChosenWnd {
  protected readonly forHorse = false;

  protected get piece(): EquipmentData | undefined {
    return EquipmentDictModel.dictEquipment[this._data.id];
  }
}
