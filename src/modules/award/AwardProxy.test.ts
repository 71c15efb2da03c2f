import { expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GameLoop } from '../../models/GameLoop';
import { PropDictModel } from '../../models/PropDictModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { OperatorEventType } from '../operator/OperatorEventType';
import { AwardDataCache } from './AwardDataCache';
import { AwardProxy } from './AwardProxy';

void AwardProxy.instance;
GlobalMessage.getInstance().display = () => {};
const sent = vi.spyOn(Server.instance, 'send').mockImplementation(() => {});
const reply = (command: number, record: object): void => (Server.instance as any).executeCallback(command, record, 1);
const info = { nItem: 1, nRestTime: 35, nSecret: 2, nThirtyDays: 3, nHolidayId: 4, strHolidayName: '国庆节', strHolidayTime: '1001', nHolidayProp: 226 };
const times: number[] = [];
GEventDispatcher.instance.addEventListener(OperatorEventType.UPDATE_AWARD_TIME, (seconds) => times.push(seconds), null);

test('the gifts are counted down, and after the last one the holiday is asked about once', () => {
  reply(NetCmd.NET_COMM_ONLINEGIFT_INFO, info);
  expect(GameLoop.onlineGiftInfo).toMatchObject({ nItem: 1, nRestTime: 35, nSecret: 2, nThirtyDays: 3, nHolidayId: 4, nHolidayName: '国庆节', nHolidayTime: '1001', nHolidayProp: 226 });
  expect([GameLoop.awardCountdown, GameLoop.awardMaxDelay]).toEqual([35, 30]);
  reply(NetCmd.NET_COMM_ONLINEGIFT_INFO, { ...info, nItem: -1 });
  GameLoop.newServerTime = new Date('2026-10-01');
  reply(NetCmd.NET_IS_HOLIDAY_GIFT_GET, { nResult: 0 });
  expect(AwardDataCache.instance.hasHolidayAward).toBe(true);
  reply(NetCmd.NET_COMM_ONLINEGIFT_INFO, { ...info, nItem: -1, nSecret: 7 });
  expect([sent.mock.calls.length, times]).toEqual([1, [-1, 0]]);
});

test('a gift for many days clears its own counter, whichever was touched last', () => {
  Object.assign(GameLoop.onlineGiftInfo, { nSecret: 7, nThirtyDays: 30 });
  expect(AwardDataCache.instance.hasThirtyDayAward).toBe(true);
  Server.instance.unanswered.get(NetCmd.NET_COMM_ONLINEGIFT_TAKESCRET)!.push({ values: [1, 2], beats: 0 });
  reply(NetCmd.NET_COMM_ONLINEGIFT_TAKESCRET, { nResult: 1, nType: 992 });
  expect([GameLoop.onlineGiftInfo.nSecret, GameLoop.onlineGiftInfo.nThirtyDays, PropDictModel.dictProp[992], AwardDataCache.instance.hasThirtyDayAward]).toEqual([7, 0, 1, false]);
});
