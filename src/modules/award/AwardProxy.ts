import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { GameLoop } from '../../models/GameLoop';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { hint } from '../../ui/alerts/hints';
import { OperatorEventType } from '../operator/OperatorEventType';
import { AwardDataCache } from './AwardDataCache';
import { AwardEventType } from './AwardEventType';

/** Keeps the gifts for being online, and for many days in a row. */
export class AwardProxy extends BaseProxy {
  constructor() {
    super();
    const gifts = GameLoop.onlineGiftInfo;
    this.answer({
      NET_COMM_ONLINEGIFT_INFO: ({ strHolidayName: nHolidayName, strHolidayTime: nHolidayTime, ...info }) => {
        Object.assign(gifts, info, { nHolidayName, nHolidayTime });
        if (gifts.nItem === -1) {
          GameLoop.deleteFunction(GameLoop.handleAwardTimer);
          if (GameLoop.getHolidayGift === -1) this._socket.send(NetCmd.NET_IS_HOLIDAY_GIFT_GET, [UserInfoModel.nId, gifts.nHolidayId]);
          announceDays();
        } else {
          GameLoop.addFunction(GameLoop.handleAwardTimer);
          GameLoop.awardCountdown = gifts.nRestTime;
          GameLoop.awardMaxDelay = Math.min(60, 10 * Math.floor(gifts.nRestTime / 10));
        }
        announce(AwardEventType.UPDATE_AWARD);
      },
      NET_IS_HOLIDAY_GIFT_GET: ({ nResult }) => {
        GameLoop.getHolidayGift = nResult;
        announce(AwardEventType.UPDATE_AWARD);
      },
      NET_COMM_ONLINEGIFT_TAKEGIFT: ({ nResult, nType }) => {
        if (!take(nResult, nType)) return;
        gifts.clear();
        ask('NET_COMM_ONLINEGIFT_INFO');
      },
      NET_COMM_ONLINEGIFT_TAKESCRET: ({ nResult, nType }, { type: kind }) => {
        if (!take(nResult, nType)) return;
        const isWeek = kind === AwardDataCache.DAY_TYPES[AwardDataCache.SECRET_TYPE];
        gifts[isWeek ? 'nSecret' : 'nThirtyDays'] = 0;
        AwardDataCache.instance.currentType = isWeek ? AwardDataCache.SECRET_TYPE : AwardDataCache.THIRTYDAY_TYPE;
        announce(AwardEventType.UPDATE_CELL);
        announceDays();
      },
    });
  }
}

function take(result: number, item: number): boolean {
  hint(result > 0 ? 'quenlor_data_290' : 'awardFaild');
  if (result > 0) PropDictModel.propIncrease(item);
  return result > 0;
}

/** The day's gifts are taken; those for many days may wait. */
function announceDays(): void {
  const { nItem, nSecret, nThirtyDays } = GameLoop.onlineGiftInfo;
  if (nSecret >= AwardDataCache.SECRETDAY || nThirtyDays >= AwardDataCache.THIRTYDAY) announce(OperatorEventType.UPDATE_AWARD_TIME, 0);
  else if (nItem === -1) announce(OperatorEventType.UPDATE_AWARD_TIME, -1);
}
