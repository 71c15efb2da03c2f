import { onePerLord } from '../core/single';
import type { Union_ScienceData } from './Union_ScienceData';

/** The sciences of the player's alliance by type. */
export const UnionScinceDictModel = onePerLord(class {
  dictUnionSciences: Record<number, Union_ScienceData> = {};

  clear(): void {
    this.dictUnionSciences = {};
  }

  reset(): void {
    for (const science of Object.values(this.dictUnionSciences)) {
      science.nLevel = science.nState = science.nRestTime = 0;
      science.strEndTime = '';
    }
  }
});
