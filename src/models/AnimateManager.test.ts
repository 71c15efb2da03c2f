import { expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { UserInfoEventType } from '../modules/userinfo/UserInfoEventType';
import { storage } from '../platform/storage';
import { AnimateManager } from './AnimateManager';
import { UserInfoModel } from './UserInfoModel';

test('each player on a device has display settings of his own', () => {
  const settings = (name: string) => {
    UserInfoModel.strNickName = name;
    AnimateManager.init();
    return [AnimateManager._canAnimate, AnimateManager._canFight, AnimateManager._bArmyScreen];
  };
  const told = vi.fn();
  GEventDispatcher.instance.addEventListener(UserInfoEventType.MSG_USERSETTING, told, null);
  expect(settings('a')).toEqual([true, true, true]);
  AnimateManager.enableAnemate(false);
  AnimateManager.enableFight(false);
  AnimateManager.bArmyScreen(true);
  expect([storage.get('AnimateManager_a_canFight'), told.mock.calls.length]).toEqual(['0', 1]);
  expect([settings('b'), settings('a')]).toEqual([[true, true, true], [false, false, true]]);
  UserInfoModel.strNickName = 'new name';
  AnimateManager.saveSetting();
  expect(settings('new name')).toEqual([false, false, true]);

  const record = {};
  AnimateManager.setConfig(true, false, false, true, record);
  AnimateManager.hideBtn(true);
  AnimateManager.bAdjutant(true);
  AnimateManager.saveSetting();
  expect(record).toEqual({ canAnimate: true, canFight: false, hideBtn: true, bAdjutant: true });
});
