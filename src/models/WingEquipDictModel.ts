import { onePerLogin } from '../core/single';
import type { WingEquipData } from './WingEquipData';

/** Wings of generals and god equipment of horses, by id. */
export const WingEquipDictModel = onePerLogin(class {
  dictWing: Record<number, WingEquipData> = {};
  dictHorseWing: Record<number, WingEquipData> = {};

  clear(): void {
    this.dictWing = {};
    this.dictHorseWing = {};
  }
});
