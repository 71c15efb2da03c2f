import { SoulPetModel } from '../../models/SoulPetModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';

/** Keeps the player's soul pets. */
export class FreeFightProxy extends BaseProxy {
  private static _instance?: FreeFightProxy;
  static get instance(): FreeFightProxy {
    return (this._instance ??= new FreeFightProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_USER_PET_SKILL_INFO: ({ arr }) => SoulPetModel.instance.initSoulPet(arr),
    });
  }

  user_pet_skill_info(): void {
    Server.instance.send(NetCmd.NET_COMM_USER_PET_SKILL_INFO, [UserInfoModel.nId]);
  }
}
