import { Data_Union } from '../../models/Data_Union';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';

/** Keeps what the player's alliance can do. */
export class UnionProxy extends BaseProxy {
  private static _instance?: UnionProxy;
  static get instance(): UnionProxy {
    return (this._instance ??= new UnionProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_UNIONSCIENCEINFO: ({ arr }) => Data_Union.instance.updateScience(arr),
    });
  }

  unionscienceinfo(): void {
    Server.instance.send(NetCmd.NET_COMM_UNIONSCIENCEINFO, [UserInfoModel.nId]);
  }
}
