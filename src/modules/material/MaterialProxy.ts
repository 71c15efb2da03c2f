import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { MaterialDataCache } from './MaterialDataCache';

/** Keeps the queues of the forges. */
export class MaterialProxy extends BaseProxy {
  private static _instance?: MaterialProxy;
  static get instance(): MaterialProxy {
    return (this._instance ??= new MaterialProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_EQUIPMENTFORGINGLIST: ({ city, arr }) => {
        if (city !== UserInfoModel.objCity.nId) return;
        for (const { type, arr2 } of arr) {
          UserInfoModel.dictTimerForge[type] = [];
          for (const { nDBId, nTime, nMatNum } of arr2) MaterialDataCache.instance.reciveBeginConfirm(nDBId, nTime, type, nMatNum);
        }
      },
    });
  }
}
