import { WorldTimer } from '../../core/WorldTimer';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { SkillData } from '../../models/SkillData';
import { SkillDictModel } from '../../models/SkillDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';

/** Keeps the pets of the generals. */
export class PetProxy extends BaseProxy {
  private static _instance?: PetProxy;
  static get instance(): PetProxy {
    return (this._instance ??= new PetProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_PET_INFO: ({ arr }) => {
        for (const { nPetId, nGenId, nPetType, nLevel, nDelay, nPos } of arr) {
          SkillDictModel.dictPet[nPetId] = new SkillData(nPetId, nGenId, nPetType, nLevel, nDelay, WorldTimer.getTime(), nPos);
          const general = GeneralArrModel.getGeneralById(nGenId);
          if (general) general.arrPet = [...new Set(general.arrPet).add(nPetId)];
        }
      },
    });
  }

  pet_info(): void {
    Server.instance.send(NetCmd.NET_COMM_PET_INFO, [UserInfoModel.nId, UserInfoModel.objCity.nId]);
  }
}
