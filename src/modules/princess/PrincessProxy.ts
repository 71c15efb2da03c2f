import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PrincessModel } from '../../models/PrincessModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { PrincessEventType } from './PrincessEventType';

/** Keeps the princesses' household. */
export class PrincessProxy extends BaseProxy {
  private static _instance?: PrincessProxy;
  static get instance(): PrincessProxy {
    return (this._instance ??= new PrincessProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_PRINCESS_INFO: (reply) => {
        PrincessModel.instance.updatePrincessInfo(reply);
        GEventDispatcher.instance.dispatchEvent(PrincessEventType.NET_PRINCESS_INFO_REPLAY, reply);
        for (const general of GeneralArrModel.arrGenerals) general.princessPropertyChange();
      },
    });
  }

  princess_info(): void {
    Server.instance.send(NetCmd.NET_COMM_PRINCESS_INFO, [UserInfoModel.nId]);
  }
}
