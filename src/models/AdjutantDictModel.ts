import { onePerLogin } from '../core/single';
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
export const AdjutantDictModel = onePerLogin(class {
  /** By the adjutant's general type. */
  dictAdjutant: Record<number, Adjutant> = {};
  /** By the adjutant's id. */
  dictMain: Record<number, MainGeneral> = {};

  getAdjutantByType(type: number): Adjutant | undefined {
    return this.dictAdjutant[type];
  }

  deleteMainDict(id: number): void {
    delete this.dictMain[id];
  }

  clearMainDict(): void {
    this.dictMain = {};
  }

  clear(): void {
    this.dictAdjutant = {};
  }
});
