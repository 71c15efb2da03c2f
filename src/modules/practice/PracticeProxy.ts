import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PracticeData } from '../../models/PracticeData';
import { PracticeModel } from '../../models/PracticeModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';

const RUNNING: readonly number[] = [PracticeModel.PRACTICE_STATUS_UPGRADE, PracticeModel.PRACTICE_STATUS_RESCUE, PracticeModel.PRACTICE_STATUS_HEALING];

/** Keeps how far the generals have come in their practice. */
export class PracticeProxy extends BaseProxy {
  private static _instance?: PracticeProxy;
  static get instance(): PracticeProxy {
    return (this._instance ??= new PracticeProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_PRACTICE_INFO: ({ nCityId, arr }) => {
        const model = PracticeModel.instance;
        // Other cities are asked about too, for the adjutants' sake: their countdowns go on.
        model.arrTimerPractice = model.arrTimerPractice.filter((record) => record.nCityId !== nCityId);
        for (const entry of arr) {
          const record = (model.practiceInfoDic[entry.nGid] ??= new PracticeData());
          Object.assign(record, entry, { nCityId });
          if (RUNNING.includes(entry.nStatus)) model.arrTimerPractice.push(record);
          const general = GeneralArrModel.getGeneralById(entry.nGid);
          general?.practiceCuitiChange();
          general?.practiceArmMaxChange();
          general?.baqiChange();
        }
      },
    });
  }

  practice_info({ nCity = 0 }: { nCity?: number } = {}): void {
    Server.instance.send(NetCmd.NET_COMM_PRACTICE_INFO, [UserInfoModel.nId, nCity || UserInfoModel.objCity.nId]);
  }
}
