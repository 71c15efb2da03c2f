import { GEventDispatcher } from '../../core/GEventDispatcher';
import { MapModel } from '../../models/MapModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { DominEventType } from './DominEventType';

/** Keeps the domination of the world's cities. */
export class DominProxy extends BaseProxy {
  private static _instance?: DominProxy;
  static get instance(): DominProxy {
    return (this._instance ??= new DominProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_DOMIN_MAP: (reply) => {
        MapModel.instance.setDomin(reply);
        GEventDispatcher.instance.dispatchEvent(DominEventType.NET_COMM_DOMIN_MAP_REPLAY, reply);
      },
    });
  }

  domin_map(): void {
    Server.instance.send(NetCmd.NET_COMM_DOMIN_MAP, [UserInfoModel.nId]);
  }
}
