import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import type { HorseEquipData } from '../../../models/HorseEquipData';
import { GearChosenWnd } from './GearChosenWnd';

/** Equipment of horses that is to be mixed. */
export class HorseEquipInfoWnd extends GearChosenWnd {
  protected readonly forHorse = true;

  protected get piece(): HorseEquipData | undefined {
    return EquipmentDictModel.dictHorseEquip[this._data.id];
  }
}
