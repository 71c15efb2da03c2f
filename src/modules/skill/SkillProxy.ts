import { WorldTimer } from '../../core/WorldTimer';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { SkillData } from '../../models/SkillData';
import { SkillDictModel } from '../../models/SkillDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';

/** Keeps the skills of the generals. */
export class SkillProxy extends BaseProxy {
  private static _instance?: SkillProxy;
  static get instance(): SkillProxy {
    return (this._instance ??= new SkillProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_SKILL_INFO: ({ arr }) => {
        for (const { nSkillId, nGenId, nSkillType, nLevel, nDelay, nPos } of arr) {
          SkillDictModel.dictSkill[nSkillId] = new SkillData(nSkillId, nGenId, nSkillType, nLevel, nDelay, WorldTimer.getTime(), nPos);
          const general = GeneralArrModel.getGeneralById(nGenId);
          if (general) general.arrSkill = [...new Set(general.arrSkill).add(nSkillId)];
        }
      },
    });
  }

  skill_info(): void {
    Server.instance.send(NetCmd.NET_COMM_SKILL_INFO, [UserInfoModel.nId, UserInfoModel.objCity.nId]);
  }
}
