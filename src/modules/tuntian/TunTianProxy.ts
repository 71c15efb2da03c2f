import { announce, GEventDispatcher, type Given } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { bringHome } from '../../models/duty';
import { LordsArrModel } from '../../models/LordsArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { InsideEventType } from '../inside/InsideEventType';
import { KingCityEventType } from '../kingcity/KingCityEventType';
import { begin } from '../worldmap/campaigns';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import type { TunTianEventType } from './TunTianEventType';

const FARMING: readonly number[] = [C.CAMPAIGN_TYPE_TUNTIAN, C.CAMPAIGN_TYPE_TUNTIAN_ROB];

/** The map and the list of the player's lands show what he farms. */
function askLands(): void {
  announce(WorldmapEventType.NET_COMM_MAPDATA_REQUEST, { xPos: UserInfoModel.nXCenter, yPos: UserInfoModel.nYCenter });
  announce(KingCityEventType.NET_COMM_LORDS_CITY_INFO_REQUEST);
}

/** Generals who farm free land, or plunder the fields of others. */
export class TunTianProxy extends BaseProxy {
  static override get instance(): TunTianProxy {
    return onePerPage(this);
  }

  /** Whether a cell is to be farmed or plundered, which the reply does not say. */
  private readonly kinds = new Map<number, number>();

  constructor() {
    super();
    this.receive({
      NET_COMM_TUNTIAN_START: ({ nWarid, nSrcCity: nSrcCityId, nDestCity: nTarCityId, nSrcCityName: strSrcCityName, nDestCityName: strTarCityName, ...reply }) => {
        const type = this.kinds.get(nTarCityId) ?? C.CAMPAIGN_TYPE_TUNTIAN;
        if (begin(type, nWarid, { ...reply, nSrcCityId, nTarCityId, strSrcCityName, strTarCityName }, reply.arrGens, { rice: reply.nRice })) {
          announce(InsideEventType.NET_COMM_SOURCEINFO_REQUEST);
        }
      },
    });
    this.answer({
      NET_COMM_TUNTIAN_RECALL: ({ nResult, nCity, arrGens }, [, x = -1, y = -1]) => {
        if (nResult <= 0) return hint('tuntian_5');
        bringHome(arrGens);
        if (nCity === UserInfoModel.objCity.nId) hint('tuntian_11');
        LordsArrModel.instance.removeData(x, y);
        askLands();
      },
    });
    GEventDispatcher.instance.addEventListener(WorldmapEventType.MSG_CAMPAIGN_END, ({ nType }) => FARMING.includes(nType) && askLands(), this);
  }

  tuntian_war({ nTarCityId, arrGens, nType }: Given<typeof TunTianEventType.NET_COMM_TUNTIAN_START_REQUEST>[0]): void {
    this.kinds.set(nTarCityId, nType);
    Server.instance.send(NetCmd.NET_COMM_TUNTIAN_START, [UserInfoModel.nId, UserInfoModel.objCity.nId, nTarCityId, arrGens.length, arrGens]);
  }

  tuntian_recell({ tarX, tarY }: Given<typeof TunTianEventType.NET_TUNTIAN_RECELL_REQUEST>[0]): void {
    Server.instance.send(NetCmd.NET_COMM_TUNTIAN_RECALL, [UserInfoModel.nId, tarX, tarY]);
  }
}
