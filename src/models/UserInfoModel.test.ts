import { afterEach, expect, test, vi } from 'vitest';
import { Logger } from '../platform/Logger';
import { NetCmd } from '../net/NetCmd';
import { AnimateManager } from './AnimateManager';
import { TimeUtils } from './TimeUtils';
import { UserInfoModel, type UserInfoReply } from './UserInfoModel';

const NOON_IN_CHINA = Date.UTC(2026, 0, 15, 4) / 1000;

const reply: UserInfoReply = {
  nId: 7, strUserName: 'account', strNickName: '曹操', nLevel: 3, nPic: 2, nMark: 123456789012.9, nState: 1, nSex: 0, nMoney: 50, nPresent: 5, nFieldMark: 0,
  nLastField: 0, nLogCount: 9, nServerTime: NOON_IN_CHINA, nServerZone: -8 * 3600, strUnionName: '', nUnionId: 0, nUnionLv: 0, nLastFishing: NOON_IN_CHINA - 60,
  nCreatTime: NOON_IN_CHINA - 12.5 * 3600, nVIPLv: 137, nVIPTime: 86400, nAdjutant: 1, nFreeMasterNum: 0, nTown: 0, nTownGen: 0, nMapNPCLevel: 3, nIOSMoney: 0,
  nAndroidMoney: 0, nAllianceCreateNum: 0,
};

afterEach(() => {
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
});

test.each(['Asia/Shanghai', 'America/New_York', 'Asia/Kolkata', 'UTC'])('in %s the player reads the server\'s clock', (zone) => {
  vi.stubEnv('TZ', zone);
  UserInfoModel.bTempOff = true;
  const now = UserInfoModel.update(reply);
  expect(TimeUtils.getTimeFormat(now)).toBe('2026.1.15 12:00:00');
  expect({ ...UserInfoModel }).toMatchObject({ nMark: 123456789012, nLastFishing: -60000, strCreatTime: '2026.1.14', bTempOff: false });
  expect(UserInfoModel.dictTimerProp[137]).toMatchObject({ nRestTime: 86400, nState: 1, strEndTime: '2026.1.16 12:00:00' });
  expect(AnimateManager._bAdjutant).toBe(true);
});

test('each value of the login has its own place', () => {
  const { nId: _nId, nLastFishing: _fished, nCreatTime: _created, nServerTime: _now, nVIPLv: _card, nVIPTime: _time, ...own } = reply;
  const numbers = Object.keys(own).filter((name) => typeof own[name as keyof typeof own] === 'number');
  const given = Object.fromEntries(numbers.map((name, i) => [name, 100 + i]));
  UserInfoModel.update({ ...reply, ...given, strUserName: 'a', strNickName: 'b', strUnionName: 'c' });
  expect({ ...UserInfoModel }).toMatchObject({ ...given, strUserName: 'a', strNickName: 'b', strUnionName: 'c' });
});

test('a value that is no number leaves the old one', () => {
  const warn = vi.spyOn(Logger, 'warn').mockReturnValue();
  UserInfoModel.update(reply);
  UserInfoModel.update({ ...reply, nMoney: '80' as unknown as number, nPic: 'new' as unknown as number });
  expect({ ...UserInfoModel }).toMatchObject({ nMoney: 80, nPic: 2 });
  expect(warn).toHaveBeenCalledOnce();
});

test('the property lock guards what it protects, until it rests', () => {
  UserInfoModel.updateProtection({ bUnionLeave: 1, bTrade: true, bMarket: 0 });
  const guarded = () => Object.entries(NetCmd).filter(([, id]) => UserInfoModel.checkUserPassword(id as number)).map(([name]) => name.replace('NET_COMM_', ''));
  expect(guarded().sort()).toEqual([
    'BUY_GIFT_BAG_PROP', 'TRADE_EQUIP_BUY', 'TRADE_EQUIP_ORDER', 'TRADE_RESOURCE_ORDER', 'TRADE_RESOURCE_SELL', 'UNIONDISBAND', 'UNIONEXIT',
  ].sort());
  expect(UserInfoModel.bProtected).toBe(true);
  UserInfoModel.bTempOff = true;
  expect(guarded()).toEqual([]);
  UserInfoModel.updateProtection({});
  expect(UserInfoModel.bProtected).toBe(false);
});
