import { GEventDispatcher } from '../../core/GEventDispatcher';
import { Data_Union } from '../../models/Data_Union';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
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
