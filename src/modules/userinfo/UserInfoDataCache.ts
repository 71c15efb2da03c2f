import type { GeneralData } from '../../models/GeneralData';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** What the player's windows and the main screen share. */
export class UserInfoDataCache {
  private static _instance?: UserInfoDataCache;
  static get instance(): UserInfoDataCache {
    return (this._instance ??= new UserInfoDataCache());
  }

  /** The heads on offer: 0 men, 1 women. */
  selectUserHeadSex = 0;
  selectUserHeadId = 0;
  private headFrame?: DisplayObject;

  /** The frame around the chosen head; the one before it hides. */
  set selectUserHeadRect(frame: DisplayObject | undefined) {
    if (this.headFrame) this.headFrame.visible = false;
    if (frame) frame.visible = true;
    this.headFrame = frame;
  }

  /** The general chosen in the list of the city's generals. */
  selectCityGeneral?: GeneralData;
  /** The general who waits for an exchange. */
  standbyGenId = 0;
  /** The tab of the city's information. */
  currentCityOptionType?: number;

  /** The city scene, or battle scene, that the main screen shows; '' for none. */
  currentCityScene = '';
  currentBattleScene = '';

  setCurrentCityGeneralState(item: { data: GeneralData }): void {
    this.selectCityGeneral = item.data;
  }

  isSelectCityGeneral(id: number): boolean {
    return this.selectCityGeneral?.nId === id;
  }
}
