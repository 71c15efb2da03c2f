import { onePerLord } from '../../core/single';
import { WorldmapDataCache } from './WorldmapDataCache';

/** Who is ticked in the window where an army is chosen, and who is chosen to go alone. Generals count by their ids, since names repeat. */
export const WorldmapCampaignUtils = onePerLord(class {
  private readonly seletedDic = new Set<number>();

  setItemSeleted(general: number, selected: boolean): void {
    if (selected) this.seletedDic.add(general);
    else this.seletedDic.delete(general);
  }

  isItemSelected(general: number): boolean {
    return this.seletedDic.has(general);
  }

  clearAllSelected(): void {
    this.seletedDic.clear();
  }

  setRadioSeleted(general: number): void {
    WorldmapDataCache.instance.radioGenId = general;
  }

  isRadioSelected(general: number): boolean {
    return WorldmapDataCache.instance.radioGenId === general;
  }

  clearAllRadio(): void {
    WorldmapDataCache.instance.radioGenId = 0;
  }
});
