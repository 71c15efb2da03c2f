import type { ScienceData } from './ScienceData';

/** The sciences by type. */
export class ScinceDictModel {
  static dictSciences: Record<number, ScienceData> = {};

  static clear(): void {
    this.dictSciences = {};
  }

  static reset(): void {
    for (const science of Object.values(this.dictSciences)) {
      science.nLevel = science.nState = science.nCityId = science.nRestTime = 0;
      science.strEndTime = '';
    }
  }
}
