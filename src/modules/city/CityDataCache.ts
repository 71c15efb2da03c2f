import { onePerPage, renewLogin } from '../../core/single';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { Data_Outside } from '../../models/Data_Outside';
import { UserInfoModel } from '../../models/UserInfoModel';

export class CityDataCache {
  static get instance(): CityDataCache {
    return onePerPage(this);
  }

  /** Forgets everything that the server tells again after a reconnection. */
  clearAllDataBeforeResume(): void {
    UserInfoModel.clearBeforeResume();
    for (const { nLandId } of BuildingArrModel.getInstance().arrBuildings) Data_Outside.getInstance().resetLand(nLandId);
    renewLogin();
  }
}
