import { GEventDispatcher } from '../../core/GEventDispatcher';
import { Data_Union } from '../../models/Data_Union';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { UnionEventType } from './UnionEventType';

/** Keeps what the player's alliance can do. */
export class UnionProxy extends BaseProxy {
  private static _instance?: UnionProxy;
  static get instance(): UnionProxy {
    return (this._instance ??= new UnionProxy());
  }

  constructor() {
    super();
    const rank = (reply: Reply<'NET_COMM_UNIONRANKINGLIST'>): void => GEventDispatcher.instance.dispatchEvent(UnionEventType.REFRESH_UNION_LIST, reply);
    this.receive({
      NET_COMM_UNIONSCIENCEINFO: ({ arr }) => Data_Union.instance.updateScience(arr),
      NET_COMM_UNIONRANKINGLIST: rank,
      NET_COMM_UNIONRANKINGUSERPAGE: rank,
      NET_COMM_UNIONRANKINGQUERYBYNAME: rank,

      NET_COMM_UNIONGARRISONINFO: ({ arr }) => GEventDispatcher.instance.dispatchEvent(UnionEventType.NET_COMM_UNIONGARRISONINFO_REPLAY, arr),
      NET_COMM_GARRISONREPATRIATE: ({ nDBId }) => {
        GEventDispatcher.instance.dispatchEvent(WorldmapEventType.NET_COMM_WAR_TASK_ARMTYPE_REQUEST, { arr: [nDBId] });
        GEventDispatcher.instance.dispatchEvent(UnionEventType.NET_COMM_UNIONGARRISONINFO_REQUEST);
      },
      NET_COMM_GARRISONGETSETTING: ({ nCity, bPermitOn, bDefenceOn }) => {
        if (nCity === UserInfoModel.objCity.nId) GEventDispatcher.instance.dispatchEvent(UnionEventType.NET_COMM_GARRISONGETSETTING_REPLAY, [bPermitOn, bDefenceOn]);
      },
    });
  }

  unionscienceinfo(): void {
    Server.instance.send(NetCmd.NET_COMM_UNIONSCIENCEINFO, [UserInfoModel.nId]);
  }

  unionrankinglist({ page }: { page: number }): void {
    Server.instance.send(NetCmd.NET_COMM_UNIONRANKINGLIST, [UserInfoModel.nId, page]);
  }

  unionrankinguserpage(): void {
    Server.instance.send(NetCmd.NET_COMM_UNIONRANKINGUSERPAGE, [UserInfoModel.nId]);
  }

  unionrankingquerybyname({ name, page }: { name: string; page: number }): void {
    Server.instance.send(NetCmd.NET_COMM_UNIONRANKINGQUERYBYNAME, [UserInfoModel.nId, name, page]);
  }
}
