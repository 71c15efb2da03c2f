import { onePerPage } from '../../core/single';
import { ForgeData } from '../../models/ForgeData';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';

export class MaterialDataCache {
  static get instance(): MaterialDataCache {
    return onePerPage(this);
  }

  /** A forging job has begun: it joins the queue of its kind. */
  reciveBeginConfirm(id: number, seconds: number, kind: number, num = 1): void {
    const job = new ForgeData();
    job.nDBId = id;
    job.nState = 1;
    job.nNum = Math.max(num, 1);
    job.runFor(seconds);
    job.strEndTime = TimeUtils.getTimeFormatAddSecond(seconds);
    (UserInfoModel.dictTimerForge[kind] ??= []).push(job);
    UserInfoModel.dictForgingType[id] = kind;
  }
}
