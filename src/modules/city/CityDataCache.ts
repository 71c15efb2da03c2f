import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { DataCtrl_Jewel } from '../../models/DataCtrl_Jewel';
import { Data_Outside } from '../../models/Data_Outside';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { MapModel } from '../../models/MapModel';
import { MarvelModel } from '../../models/MarvelModel';
import { PracticeModel } from '../../models/PracticeModel';
import { PrincessModel } from '../../models/PrincessModel';
import { PropDictModel } from '../../models/PropDictModel';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ChatDataCache } from '../chat/ChatDataCache';

export class CityDataCache {
  private static _instance?: CityDataCache;
  static get instance(): CityDataCache {
    return (this._instance ??= new CityDataCache());
  }

  /** Forgets everything that the server tells again after a reconnection. */
  clearAllDataBeforeResume(): void {
    UserInfoModel.clearBeforeResume();
    ChatDataCache.instance.clear();
    for (const { nLandId } of BuildingArrModel.getInstance().arrBuildings) Data_Outside.getInstance().resetLand(nLandId);
    const models = [
      BuildingArrModel.getInstance(), SkillDictModel, ArmyDictModel, PropDictModel, EquipmentDictModel, HorseArrModel, GeneralArrModel,
      ScinceDictModel, AdjutantDictModel, DataCtrl_Jewel.instance, PracticeModel.instance, PrincessModel.instance, MapModel.instance,
      SoulPetModel.instance, MarvelModel.instance,
    ];
    for (const model of models) model.clear();
  }
}
