import type { EquipmentData } from './EquipmentData';
import type { HorseEquipData } from './HorseEquipData';

/** Every piece of equipment that the player owns, worn or not, by its id. */
export class EquipmentDictModel {
  static dictEquipment: Record<number, EquipmentData> = {};
  static dictHorseEquip: Record<number, HorseEquipData> = {};

  static clear(): void {
    this.dictEquipment = {};
    this.dictHorseEquip = {};
  }
}
