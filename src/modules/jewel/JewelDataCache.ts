import { onePerLord } from '../../core/single';
import { JewelModel } from '../../models/JewelModel';

/** The kind of stone, and the stone to merge, that the window shows. */
export class JewelDataCache {
  static get instance(): JewelDataCache {
    return onePerLord(this);
  }

  static readonly STONE_ITEM_TAKEON_SOURCE = 1;
  static readonly STONE_ITEM_MERGE_SOURCE = 2;

  currentStoneType = 31;
  currentMergeStoneType = 301;
  /** 0 setting stones, 1 merging them. */
  currentOptionType = 0;

  initCurrentStoneType(tab: number): void {
    const kind = tab > 0 && tab < 5 ? tab : 0;
    this.currentStoneType = 31 + kind;
    this.currentMergeStoneType = 301 + 10 * kind;
  }

  /** All stones of the chosen kind. */
  getCurrentStoneData(): number[] {
    if (this.currentStoneType < 1) this.currentStoneType = 31;
    return JewelModel.instance.subToTypeDict[this.currentStoneType] ?? [];
  }
}
