import { onePerLogin } from '../core/single';
import type { ScienceData } from './ScienceData';

/** The sciences by type. */
export const ScinceDictModel = onePerLogin(class {
  dictSciences: Record<number, ScienceData> = {};

  clear(): void {
    this.dictSciences = {};
  }

  reset(): void {
    for (const science of Object.values(this.dictSciences)) {
      science.nLevel = science.nState = science.nCityId = science.nRestTime = 0;
      science.strEndTime = '';
    }
  }
});
