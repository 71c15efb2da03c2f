import type { WingEquipData } from './WingEquipData';

/** Wings of generals and god equipment of horses, by id. */
export class WingEquipDictModel {
  static dictWing: Record<number, WingEquipData> = {};
  static dictHorseWing: Record<number, WingEquipData> = {};

  static clear(): void {
    this.dictWing = {};
    this.dictHorseWing = {};
  }
}
