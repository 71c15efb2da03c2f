import { onePerLord } from '../../core/single';
import type { GeneralData } from '../../models/GeneralData';

/** What the player's windows and the main screen share. */
export class UserInfoDataCache {
  static get instance(): UserInfoDataCache {
    return onePerLord(this);
  }

  /** The heads on offer: 0 men, 1 women. */
  selectUserHeadSex = 0;
  selectUserHeadId = 0;

  /** The general chosen in the list of the city's generals. */
  selectCityGeneral?: GeneralData;
  /** The general who waits for an exchange. */
  standbyGenId = 0;

  /** The city scene, or battle scene, that the main screen shows; '' for none. */
  currentCityScene = '';
  currentBattleScene = '';
}
