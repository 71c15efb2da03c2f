import { onePerLogin } from '../core/single';
import type { ArmyData } from './ArmyData';

/** The soldiers of the current city by type. */
export const ArmyDictModel = onePerLogin(class {
  dictArmy: Record<number, ArmyData> = {};

  clear(): void {
    this.dictArmy = {};
  }

  reset(): void {
    for (const army of Object.values(this.dictArmy)) army.clear();
  }
});
