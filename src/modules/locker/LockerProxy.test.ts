import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { CommandName, Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import locker from './locker.messages';
import { LockerProxy } from './LockerProxy';

/** What the player was told and what was announced, in its order. */
const heard: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void heard.push(text));
void LockerProxy.instance;
for (const name of ['LOGIN', 'SETPROTECT', 'CANCELPROTECT', 'TEMPPROTECTOFF', 'SETPW'].map((command) => `NET_COMM_LOCKER_${command}_REPLAY`).concat('update_locker_state')) {
  GEventDispatcher.instance.addEventListener(name, () => heard.push(name.replace(/NET_COMM_LOCKER_|_REPLAY/g, '')), heard);
}

beforeEach(() => {
  Object.assign(UserInfoModel, { nId: 7, bSetted: false, bTempOff: false });
  UserInfoModel.updateProtection({ bCityDestory: 1 });
  heard.length = 0;
  asked();
});

const state = (): string => ['bSetted', 'bProtected', 'bTempOff'].filter((name) => UserInfoModel[name as 'bSetted']).join();

test('each result is told, and only a success changes the lock', () => {
  const cases: [name: CommandName, result: number, heard: string[], state: string][] = [
    ['NET_COMM_LOCKER_RESETPW', 1, ['quenlor_data_242'], 'bSetted,bProtected'],
    ['NET_COMM_LOCKER_RESETPW', -1, ['quenlor_data_248_1'], 'bProtected'],
    ['NET_COMM_LOCKER_RESETPW', -2, ['quenlor_data_242_1'], 'bProtected'],
    ['NET_COMM_LOCKER_RESETPW', -3, ['quenlor_data_242_2'], 'bProtected'],
    ['NET_COMM_LOCKER_LOGIN', 1, ['LOGIN'], 'bProtected'],
    ['NET_COMM_LOCKER_LOGIN', 0, ['quenlor_data_244_1'], 'bProtected'],
    ['NET_COMM_LOCKER_LOGIN', -2, ['quenlor_data_244'], 'bProtected'],
    ['NET_COMM_LOCKER_SETPROTECT', 1, ['quenlor_data_245', 'SETPROTECT'], 'bProtected'],
    ['NET_COMM_LOCKER_SETPROTECT', -2, ['quenlor_data_245_1'], 'bProtected'],
    ['NET_COMM_LOCKER_SETPROTECT', -1, ['quenlor_data_245_2'], 'bProtected'],
    ['NET_COMM_LOCKER_CANCELPROTECT', 1, ['quenlor_data_246', 'CANCELPROTECT', 'update_locker_state'], ''],
    ['NET_COMM_LOCKER_CANCELPROTECT', -2, ['quenlor_data_245_1'], 'bProtected'],
    ['NET_COMM_LOCKER_TEMPPROTECTOFF', 1, ['quenlor_data_247', 'TEMPPROTECTOFF'], 'bProtected,bTempOff'],
    ['NET_COMM_LOCKER_TEMPPROTECTOFF', 0, ['quenlor_data_246_1'], 'bProtected'],
    ['NET_COMM_LOCKER_SETPW', 1, ['SETPW', 'update_locker_state', 'quenlor_data_248'], 'bSetted,bProtected'],
    ['NET_COMM_LOCKER_SETPW', -2, ['quenlor_data_248_1'], 'bProtected'],
  ];
  const results = cases.map(([name, nResult]) => {
    Object.assign(UserInfoModel, { bSetted: false, bTempOff: false });
    UserInfoModel.updateProtection({ bCityDestory: 1 });
    heard.length = 0;
    reply(name, { nResult } as Partial<Reply<typeof name>>);
    return [name, nResult, [...heard], state()];
  });
  expect(results).toEqual(cases);
});

test('a stored choice is read again, and its sum is computed here', () => {
  reply('NET_COMM_LOCKER_SETPROTECT', { nResult: 1 });
  expect(asked()).toEqual([['NET_COMM_LOCKER_CONFIG', undefined]]);
  reply('NET_COMM_LOCKER_CONFIG', { bSetted: 1, bProtected: 1, bCityDestory: 0, bMarket: 0 });
  expect([state(), UserInfoModel.checkUserPassword(NetCmd.NET_COMM_CITYDESTROY)]).toEqual(['bSetted', false]);
  reply('NET_COMM_LOCKER_CONFIG', { bSetted: 1, bProtected: 0, bMarket: 1 });
  expect([state(), UserInfoModel.checkUserPassword(NetCmd.NET_COMM_MARKETBUY)]).toEqual(['bSetted,bProtected', true]);
});

test('the choice is sent in the order in which the server tells it', () => {
  const chosen = locker.NET_COMM_LOCKER_SETPROTECT.request.slice(3).map(({ label }) => label?.replace('is', 'b'));
  expect(chosen).toEqual(Object.keys(locker.NET_COMM_LOCKER_CONFIG.reply).slice(2));
});
