import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { UserInfoModel } from '../../models/UserInfoModel';
import { VeinDictModel } from '../../models/VeinDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** Keeps the meridians of the generals. */
export class VeinProxy extends BaseProxy {
  private static _instance?: VeinProxy;
  static get instance(): VeinProxy {
    return (this._instance ??= new VeinProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_VEIN_INFO: ({ arr }) => {
        for (const { gen, vein, war } of arr) {
          const rule = Ini_Rules.ruleVeinDict[vein];
          if (vein > 0) VeinDictModel.setVein(gen, vein);
          if (rule) Data_CommandingRoom.instance.setVein(gen, rule.fForces, rule.fWit, rule.fPower, rule.fCommand, rule.fSpeed);
          VeinDictModel.setWar(gen, war);
        }
      },
    });
  }

  vein_info(): void {
    Server.instance.send(NetCmd.NET_COMM_VEIN_INFO, [UserInfoModel.nId, UserInfoModel.objCity.nId]);
  }
}
