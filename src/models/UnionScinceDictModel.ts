import type { Union_ScienceData } from './Union_ScienceData';

/** The sciences of the player's alliance by type. */
export class UnionScinceDictModel {
  static dictUnionSciences: Record<number, Union_ScienceData> = {};

  static clear(): void {
    this.dictUnionSciences = {};
  }

  static reset(): void {
    for (const science of Object.values(this.dictUnionSciences)) {
      science.nLevel = science.nState = science.nRestTime = 0;
      science.strEndTime = '';
    }
  }
}
