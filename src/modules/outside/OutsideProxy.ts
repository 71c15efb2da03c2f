import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { CALL_NEEDED } from '../../rules/limits';
import { hint } from '../../ui/alerts/hints';
import { OutsideEventType } from './OutsideEventType';

const FAULTS: Readonly<Record<number, string>> = { [-56]: 'NO_Farmer', [-58]: 'NotCollectTime' };
const isCurrent = (cityId: number): boolean => cityId === UserInfoModel.objCity.nId;

/** A farmer began his work on a land. */
function begin(landId: number, moment: number): void {
  const land = BuildingArrModel.getInstance().dictBuildings[landId];
  if (land) land.nHarvestTime = moment * 1000;
}

/** Sends farmers to the fields around the city. */
export class OutsideProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_RESOURCECOLLECT_APPOINT: (reply) => {
        if (reply.nResult <= 0) return hint(FAULTS[reply.nResult] ?? 'Collect_fail');
        if (isCurrent(reply.cityId)) begin(reply.nBuildingId, reply.nHarvestTime);
        hint('Collect_Success');
        ask('NET_COMM_SOURCEINFO');
        announce(OutsideEventType.NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY, reply);
      },
      NET_COMM_RESOURCECOLLECT_ALL: (reply) => {
        const { nResult, arr, harvestTime, nCityId } = reply;
        if (nResult <= 0) return hint(FAULTS[nResult] ?? 'Collect_fail');
        if (isCurrent(nCityId)) for (const landId of arr) begin(landId, harvestTime);
        if (arr.length >= CALL_NEEDED) PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
        hint(arr.length >= CALL_NEEDED ? 'CollectAll_Success' : 'CollectAll_Success_UnderFive');
        announce(OutsideEventType.NET_COMM_RESOURCECOLLECT_ALL_REPLAY, reply);
      },
      NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS: ({ nCityId, arr }) => {
        if (!isCurrent(nCityId)) return;
        for (const { nBuildingId, nHarvestTime } of arr) begin(nBuildingId, nHarvestTime);
        announce(OutsideEventType.NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS_REPLAY, arr.map(({ nBuildingId }) => nBuildingId));
      },
    });
  }
}
