import type { Adjutant } from './Adjutant';

/** An adjutant of the current city and the general he serves. */
export interface MainGeneral {
  nGid: number;
  nAssistType: number;
  nCityId: number;
  nMainGid: number;
  nMainType?: number;
  sMainName?: string;
}

/** The generals who serve others. */
export class AdjutantDictModel {
  /** By the adjutant's general type. */
  static dictAdjutant: Record<number, Adjutant> = {};
  /** By the adjutant's id. */
  static dictMain: Record<number, MainGeneral> = {};

  static getAdjutantByType(type: number): Adjutant | undefined {
    return this.dictAdjutant[type];
  }

  static deleteMainDict(id: number): void {
    delete this.dictMain[id];
  }

  static clearMainDict(): void {
    this.dictMain = {};
  }

  static clear(): void {
    this.dictAdjutant = {};
  }
}
