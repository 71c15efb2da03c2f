import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import type { BuildingLandData } from '../../models/BuildingLandData';
import { finish } from '../../models/countDown';
import { Data_Outside } from '../../models/Data_Outside';
import { PropDictModel } from '../../models/PropDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { NoticeManager } from '../operator/NoticeManager';
import { InsideDataCache } from './InsideDataCache';
import { InsideEventType } from './InsideEventType';

const isInner = (landId: number): boolean => landId < ConstantGlobal.SIDE_DISTANCE;
const isCurrent = ({ nCityId }: { nCityId: number }): boolean => nCityId === UserInfoModel.objCity.nId;

const DISMANTLE_FAULTS: Readonly<Record<number, string>> = { [-22]: 'quenlor_data_18_1', [-100]: 'quenlor_data_LockerPw' };

/** Building work in the current city. An answer for a city that the player has left changes nothing. */
export class InsideProxy extends BaseProxy {
  constructor() {
    super();
    const lands = Data_Outside.getInstance();
    const pets = SoulPetModel.instance;
    /** What the beasts' buildings of all cities are, now that one has changed. */
    const askAltars = (id: number): void => {
      if (pets.hasPetBuildById(id)) ask('NET_COMM_BUILDING_PET_ALTAR_INFO');
    };
    this.answer({
      NET_COMM_BUILDINGINFO: ({ cityId, arrayBuilding }) => {
        if (!isCurrent({ nCityId: cityId })) return;
        for (const { nDBId, nBuildingId, nType, nLevel, nstate, nDelay } of arrayBuilding) {
          lands.update(nDBId, nBuildingId, nType, nLevel, nstate, nDelay, isInner(nBuildingId));
          if (isInner(nBuildingId)) lands.cityPropChange(nType, nLevel, nDBId);
        }
        announce(InsideEventType.NET_COMM_BUILDINGINFO_REPLAY);
      },
      NET_COMM_SOURCEINFO: (reply) => {
        if (!isCurrent({ nCityId: reply.cityId })) return;
        UserInfoModel.objCity.initSource(reply);
        announce(InsideEventType.NET_COMM_SOURCEINFO_REPLAY);
      },
      NET_COMM_NEWBUILDING: (reply) => {
        const { nDBId, nBuildingId, nType, nDelay } = reply;
        if (isCurrent(reply) && nDBId >= 0) {
          lands.sourceChange(nType, 0);
          lands.update(nDBId, nBuildingId, nType, 0, 1, nDelay, isInner(nBuildingId));
          if (SoulPetModel.isPetBuilding(nType)) pets.newPetBuild(nDBId, nType);
          // Its land may have been harvested a moment ago.
          if (!isInner(nBuildingId)) ask('NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS');
        }
        announce(InsideEventType.NET_COMM_NEWBUILDING_REPLAY, reply);
      },
      NET_COMM_UPGRADEBUILDING: (reply) => {
        const { nDBId, nBuildingId, nResult, nDelay } = reply;
        const land = BuildingArrModel.getInstance().dictBuildings[nBuildingId];
        if (isCurrent(reply) && nResult === 1 && land) {
          lands.sourceChange(land.nBuildingType, land.nLevel);
          lands.propChange(land.nBuildingType, land.nLevel);
          lands.upgradeLand(nBuildingId, nDelay);
          announce(InsideEventType.NET_COMM_UPGRADEBUILDING_REPLAY, nDBId);
          // Refused: then he sees what is lacking.
        } else if (isCurrent(reply)) ask('NET_COMM_SOURCEINFO');
        // It may have taken items, but only its own city knows its level.
        else if (nResult === 1) ask('NET_COMM_PROPHOLDING');
        if (nResult >= 1) pets.changePetBuildState(nDBId, 1);
      },
      NET_COMM_UPGRADCOMPLETE: (reply) => {
        const { nDBId, nBuildingId, nResult, nDelay } = reply;
        if (!isCurrent(reply)) return;
        // The server's clock says that it is not done yet: the rest counts down, and it is asked for again.
        if (nResult < 0) return nDelay > 0 ? lands.upgradeLand(nBuildingId, nDelay) : undefined;
        const land = BuildingArrModel.getInstance().dictBuildings[nBuildingId];
        lands.completeLand(nBuildingId);
        if (land) tellOf(land);
        if (land && SoulPetModel.isPetBuilding(land.nBuildingType)) pets.activePetBuild(nDBId, land.nBuildingType);
        announce(InsideEventType.NET_COMM_NEWCOMPLETE_REPLAY, nDBId);
        NoticeManager.instance.checkRollBuild(nDBId);
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_DISMANTLEBUILDING: (reply) => {
        const { nDBId, nBuildingId } = reply;
        if (isCurrent(reply)) {
          if (nDBId < 0) hint(DISMANTLE_FAULTS[nDBId] ?? 'quenlor_data_18_2');
          else {
            lands.dismantleLand(nBuildingId);
            announce(InsideEventType.NET_COMM_DISMANTLEBUILDING_REPLAY, reply);
            ask('NET_COMM_SOURCEINFO');
          }
        }
        askAltars(nDBId);
      },
      NET_COMM_BUILTSPEEDUP: (reply) => {
        const { nDBId, nBuildingId, nPropId, nNum, nDelay } = reply;
        if (nDBId < 0) return;
        PropDictModel.propReduce(nPropId, nNum);
        if (!isCurrent(reply)) return;
        lands.speedUpLand(nBuildingId, nDelay);
        announce(InsideEventType.NET_COMM_BUILTSPEEDUP_REPLAY, nDBId);
        const land = BuildingArrModel.getInstance().dictBuildings[nBuildingId];
        if (land && nDelay <= 0) finish.building(land);
      },
      NET_COMM_BUILTCANCEL: (reply) => {
        if (!isCurrent(reply) || reply.nDBId < 0) return;
        lands.upgradeCancel(reply.nBuildingId);
        announce(InsideEventType.NET_COMM_BUILTCANCEL_REPLAY, reply.nDBId);
        ask('NET_COMM_SOURCEINFO');
        announce(InsideEventType.NET_COMM_DISMANTLEBUILDING_REPLAY, reply);
        askAltars(reply.nDBId);
      },
      NET_COMM_BUILDING_EXCHANGE: (reply) => {
        const { nDBId, nBuildingId, nResult } = reply;
        if (nResult === -10000) hint('couldNotMoveBuilding');
        if (nResult > 0) {
          PropDictModel.propReduce(ConstantGlobal.PROP_BANQIANDUI);
          if (isCurrent(reply)) InsideDataCache.instance.exchangeBuilding(nDBId, nBuildingId);
        }
        InsideDataCache.instance.endMove();
        announce(InsideEventType.NET_COMM_BUILDING_EXCHANGE_REPLAY);
      },
      NET_COMM_BUILDING_PET_ALTAR_INFO: ({ arr }) => pets.initPetBuild(arr),
    });
  }
}

/** A building stands, or has risen by a level. */
function tellOf({ nBuildingType, nLevel }: BuildingLandData): void {
  const name = Ini_Rules.ruleBuilding[nBuildingType]?.strName ?? '';
  if (nLevel > 1) hint('Building_raised', name, nLevel);
  else hint('Building_done', name);
}
