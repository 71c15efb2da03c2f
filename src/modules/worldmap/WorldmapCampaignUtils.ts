import { WorldmapDataCache } from './WorldmapDataCache';

/** Who is ticked in the window where an army is chosen, and who is chosen to go alone. Generals count by their ids, since names repeat. */
export class WorldmapCampaignUtils {
  private static readonly seletedDic = new Set<number>();

  static setItemSeleted(general: number, selected: boolean): void {
    if (selected) this.seletedDic.add(general);
    else this.seletedDic.delete(general);
  }

  static isItemSelected(general: number): boolean {
    return this.seletedDic.has(general);
  }

  static clearAllSelected(): void {
    this.seletedDic.clear();
  }

  static setRadioSeleted(general: number): void {
    WorldmapDataCache.instance.radioGenId = general;
  }

  static isRadioSelected(general: number): boolean {
    return WorldmapDataCache.instance.radioGenId === general;
  }

  static clearAllRadio(): void {
    WorldmapDataCache.instance.radioGenId = 0;
  }
}
