import { GEventDispatcher } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { ask } from '../../models/ask';
import { askForMap } from '../../models/askForMap';
import { bringHome } from '../../models/duty';
import { LordsArrModel } from '../../models/LordsArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { begin } from '../worldmap/campaigns';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';

const FARMING: readonly number[] = [C.CAMPAIGN_TYPE_TUNTIAN, C.CAMPAIGN_TYPE_TUNTIAN_ROB];

/** The map and the list of the player's lands show what he farms. */
function askLands(): void {
  askForMap();
  ask('NET_COMM_LORDS_CITY_INFO');
}

/** Generals who farm free land, or plunder the fields of others. */
export class TunTianProxy extends BaseProxy {
  static override get instance(): TunTianProxy {
    return onePerPage(this);
  }

  /** Whether a cell is to be farmed or plundered, which the reply does not say. */
  readonly kinds = new Map<number, number>();

  constructor() {
    super();
    this.answer({
      NET_COMM_TUNTIAN_START: ({ nWarid, nSrcCity: nSrcCityId, nDestCity: nTarCityId, nSrcCityName: strSrcCityName, nDestCityName: strTarCityName, ...reply }) => {
        const type = this.kinds.get(nTarCityId) ?? C.CAMPAIGN_TYPE_TUNTIAN;
        if (begin(type, nWarid, { ...reply, nSrcCityId, nTarCityId, strSrcCityName, strTarCityName }, reply.arrGens, { rice: reply.nRice })) {
          ask('NET_COMM_SOURCEINFO');
        }
      },
      NET_COMM_TUNTIAN_RECALL: ({ nResult, nCity, arrGens }, { tarX: x = -1, tarY: y = -1 }) => {
        if (nResult <= 0) return hint('tuntian_5');
        bringHome(arrGens);
        if (nCity === UserInfoModel.objCity.nId) hint('tuntian_11');
        LordsArrModel.instance.removeData(x, y);
        askLands();
      },
    });
    GEventDispatcher.instance.addEventListener(WorldmapEventType.MSG_CAMPAIGN_END, ({ nType }) => {
      if (!FARMING.includes(nType)) return;
      askLands();
      // Land that looked free may have been another's: then they have fought there, and are on their way home.
      ask('NET_COMM_EVENTINFO');
      ask('NET_COMM_GENERALINFO');
    }, this);
  }
}

/** Sends generals to a cell, to farm it or to plunder its farmers. */
export function farm(nTarCityId: number, arrGens: number[], type: number): void {
  TunTianProxy.instance.kinds.set(nTarCityId, type);
  ask('NET_COMM_TUNTIAN_START', { nTarCityId, arrGens });
}
