import { onePerPage } from '../../core/single';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { DataCtrl_Jewel } from '../../models/DataCtrl_Jewel';
import { Data_Outside } from '../../models/Data_Outside';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GodPetModel } from '../../models/GodPetModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { LordsArrModel } from '../../models/LordsArrModel';
import { MapModel } from '../../models/MapModel';
import { MarvelModel } from '../../models/MarvelModel';
import { PracticeModel } from '../../models/PracticeModel';
import { PrincessModel } from '../../models/PrincessModel';
import { PropDictModel } from '../../models/PropDictModel';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { UnionScinceDictModel } from '../../models/UnionScinceDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { VeinDictModel } from '../../models/VeinDictModel';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { AdjutantDataCache } from '../adjutant/AdjutantDataCache';
import { BattleDataCache } from '../battle/BattleDataCache';
import { ChatDataCache } from '../chat/ChatDataCache';
import { CompeteDataCache } from '../compete/CompeteDataCache';
import { FieldDataCache } from '../field/FieldDataCache';
import { FreeFightModel } from '../freefight/FreeFightModel';
import { OrderDataCache } from '../order/OrderDataCache';
import { PvpDataCache } from '../pvp/PvpDataCache';
import { WorldcompeteDataCache } from '../worldcompete/WorldcompeteDataCache';
import { ZhengbaDataCache } from '../zhengba/ZhengbaDataCache';
import { UnionWarDataCache } from '../unionwar/UnionWarDataCache';

export class CityDataCache {
  static get instance(): CityDataCache {
    return onePerPage(this);
  }

  /** Forgets everything that the server tells again after a reconnection. It may be another player who logs in then. */
  clearAllDataBeforeResume(): void {
    UserInfoModel.clearBeforeResume();
    ChatDataCache.instance.clear();
    UnionWarDataCache.instance.level();
    AdjutantDataCache.instance.clearTieOff();
    for (const { nLandId } of BuildingArrModel.getInstance().arrBuildings) Data_Outside.getInstance().resetLand(nLandId);
    const models = [
      BuildingArrModel.getInstance(), SkillDictModel, ArmyDictModel, PropDictModel, EquipmentDictModel, HorseArrModel, GeneralArrModel,
      ScinceDictModel, AdjutantDictModel, DataCtrl_Jewel.instance, PracticeModel.instance, PrincessModel.instance, GodPetModel.instance, MapModel.instance,
      SoulPetModel.instance, MarvelModel.instance, WingEquipDictModel, VeinDictModel, LordsArrModel.instance, EarlymorningModel.instance,
      BattleDataCache.instance, PvpDataCache.instance, ZhengbaDataCache.instance, FieldDataCache.instance, FreeFightModel.instance,
      CompeteDataCache.instance, WorldcompeteDataCache.instance, OrderDataCache.instance,
    ];
    for (const model of models) model.clear();
    UnionScinceDictModel.reset();
  }
}
