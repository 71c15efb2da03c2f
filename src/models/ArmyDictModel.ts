import type { ArmyData } from './ArmyData';

/** The soldiers of the current city by type. */
export class ArmyDictModel {
  static dictArmy: Record<number, ArmyData> = {};

  static clear(): void {
    this.dictArmy = {};
  }

  static reset(): void {
    for (const army of Object.values(this.dictArmy)) army.clear();
  }
}
