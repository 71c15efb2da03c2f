import { GEventDispatcher } from '../../core/GEventDispatcher';
import { Logger } from '../../platform/Logger';
import type { ForgeData } from '../../models/ForgeData';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { getTimer } from '../../platform/frames';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { InsideEventType } from '../inside/InsideEventType';
import { MaterialDataCache } from './MaterialDataCache';
import { MaterialEventType } from './MaterialEventType';

interface Job {
  nDBId: number;
}

/** What the forges and the elixir furnace make. */
const KINDS: readonly number[] = [
  C.MATERIAL_IRON, C.MATERIAL_PAPER, C.MATERIAL_WOOD, C.MATERIAL_SCALE, C.LIANDAN_XSD, C.LIANDAN_NSD, C.LIANDAN_YSD, C.LIANDAN_TSD, C.LIANDAN_JYQ,
];

/** Keeps the queues of the forges in the current city. In each only the first job counts; the next begins when that is done. */
export class MaterialProxy extends BaseProxy {
  private static _instance?: MaterialProxy;
  static get instance(): MaterialProxy {
    return (this._instance ??= new MaterialProxy());
  }

  constructor() {
    super();
    const bus = GEventDispatcher.instance;
    this.receive({
      NET_COMM_EQUIPMENTFORGINGLIST: ({ city, arr }) => {
        if (city !== here()) return;
        for (const { type, arr2 } of arr) {
          UserInfoModel.dictTimerForge[type] = [];
          for (const { nDBId, nTime, nMatNum } of arr2) MaterialDataCache.instance.reciveBeginConfirm(nDBId, nTime, type, nMatNum);
        }
      },
      NET_COMM_EQUIPMENTFORGEBEGIN: ({ nCity, nResult, nDBId, nMaterial, nDelay, nNum }) => {
        if (nCity !== here()) return;
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_182_2' : 'quenlor_data_182');
        if (KINDS.includes(nMaterial)) MaterialDataCache.instance.reciveBeginConfirm(nDBId, nDelay, nMaterial, nNum);
        bus.dispatchEvent(MaterialEventType.NET_COMM_EQUIPMENTFORGEBEGIN_REPLAY);
        bus.dispatchEvent(InsideEventType.NET_COMM_SOURCEINFO_REQUEST);
      },
      NET_COMM_EQUIPMENTFORGECOMPLETE: ({ nCity, nResult, nDBId, nDelay }) => {
        for (const job of nCity === here() ? queueOf(nDBId) : []) {
          if (job.nDBId !== nDBId) anchor(job);
          else if (nResult < 0) {
            job.nState = 1;
            anchor(job, nDelay);
            tellEnd(job);
          } else if (job.nState !== 0) {
            job.nState = 0;
            PropDictModel.propIncrease(UserInfoModel.dictForgingType[nDBId], job.nNum);
          }
        }
        bus.dispatchEvent(MaterialEventType.NET_COMM_EQUIPMENTFORGECOMPLETE_REPLAY);
      },
      NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: ({ nCity, nResult, nProp, nDBId, nDelay }) => {
        if (nCity !== here()) return;
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_183_2' : 'quenlor_data_183');
        PropDictModel.propReduce(nProp);
        const job = queueOf(nDBId).find((entry) => entry.nDBId === nDBId);
        if (job) {
          anchor(job, nDelay);
          tellEnd(job);
        }
        bus.dispatchEvent(MaterialEventType.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON_REPLAY);
      },
      NET_COMM_EQUIPMENTFORGECANCEL: ({ nCity, nResult, nDBId }) => {
        if (nCity !== here()) return;
        if (nResult < 0) return hint('quenlor_data_184');
        for (const job of queueOf(nDBId)) {
          if (job.nDBId === nDBId) job.nState = 0;
          else anchor(job);
        }
        bus.dispatchEvent(MaterialEventType.NET_COMM_EQUIPMENTFORGECANCEL_REPLAY);
      },
    });
  }

  forgetBegin({ material, num }: { material: number; num?: number }): void {
    const count = num || 1;
    Logger.debug(`material_${material}_${count}`);
    Server.instance.send(NetCmd.NET_COMM_EQUIPMENTFORGEBEGIN, [UserInfoModel.nId, here(), material, count]);
  }

  forgeComplete({ nDBId }: Job): void {
    Server.instance.send(NetCmd.NET_COMM_EQUIPMENTFORGECOMPLETE, [UserInfoModel.nId, here(), nDBId]);
  }

  forgeSpeedup({ nDBId, nPropId }: Job & { nPropId: number }): void {
    Server.instance.send(NetCmd.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON, [UserInfoModel.nId, here(), nDBId, nPropId]);
  }

  forgeCancel({ nDBId }: Job): void {
    Server.instance.send(NetCmd.NET_COMM_EQUIPMENTFORGECANCEL, [UserInfoModel.nId, here(), nDBId]);
  }
}

const here = (): number => UserInfoModel.objCity.nId;

/** The queue in which a job stands; empty for an unknown one. */
const queueOf = (id: number): ForgeData[] => UserInfoModel.dictTimerForge[UserInfoModel.dictForgingType[id]] ?? [];

/** The time left runs from now. */
function anchor(job: ForgeData, seconds = job.nRestTime): void {
  job.nRestTime = seconds;
  job.nEndTime = getTimer() + 1000 * seconds;
}

function tellEnd(job: ForgeData): void {
  job.strEndTime = TimeUtils.getTimeFormatAddSecond(job.nRestTime);
}
