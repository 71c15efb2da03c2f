import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { UniqueData } from '../../models/UniqueData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** The kind of unique skills that a general keeps in his second place. */
const KILL_SKILL = 3;

/** Keeps the unique skills, those of the generals and those in the bag. */
export class UniqueProxy extends BaseProxy {
  private static _instance?: UniqueProxy;
  static get instance(): UniqueProxy {
    return (this._instance ??= new UniqueProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_UNIQUE_INFO: ({ arr }) => {
        for (const { nSkillId, nGenId, nSkillType, nLevel } of arr) {
          SkillDictModel.dictUnique[nSkillId] = new UniqueData(nSkillId, nGenId, nSkillType, nLevel);
          const general = GeneralArrModel.getGeneralById(nGenId);
          if (general) general.arrUnique[Number(Ini_Rules.ruleSkillUniqueDict[nSkillType]?.nKind) === KILL_SKILL ? 1 : 0] = nSkillId;
        }
      },
      /** The bag counts them too, by the item that each can be had from. The list comes again with every change of cities. */
      NET_COMM_UNIQUE: ({ arr }) => {
        const counts: Record<number, number> = {};
        for (const { nId, nSkillType, nLv } of arr) {
          const item = Number(Ini_Rules.ruleSkillUniqueDict[nSkillType]?.nPtype);
          if (item > 0) counts[item] = (counts[item] ?? 0) + 1;
          SkillDictModel.dictUnique[nId] = new UniqueData(nId, 0, nSkillType, nLv);
        }
        Object.assign(PropDictModel.dictProp, counts);
      },
    });
  }

  unique_info(): void {
    Server.instance.send(NetCmd.NET_COMM_UNIQUE_INFO, [UserInfoModel.nId, UserInfoModel.objCity.nId]);
  }

  unique(): void {
    Server.instance.send(NetCmd.NET_COMM_UNIQUE, [UserInfoModel.nId]);
  }
}
