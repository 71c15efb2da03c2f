import { expect, it } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { storage } from '../../platform/storage';
import { NewerDataCache } from './NewerDataCache';
import { NewerEventType } from './NewerEventType';

it('leads the newcomer from step to step', () => {
  UserInfoModel.nId = 12;
  const saved: number[] = [];
  GEventDispatcher.instance.addEventListener(NewerEventType.NET_NEWER_SAVEPOINT_SET_REQUEST, ({ nPoint }) => saved.push(nPoint), saved);
  const cache = NewerDataCache.instance;

  expect([cache.isFirstHoldNpc(), cache.isFirstEnemyEnd()]).toEqual([false, true]);
  cache.upData({ nPoint: 0, nStep1: 0, nStep2: 0 });
  expect([cache.dlgNewerId, cache.isFirstEnemyEnd()]).toEqual([1, false]);

  cache.saveDlgNewerId(3);
  expect(cache.lights).toEqual(['btnFight']);
  cache.saveDlgNewerId(4);
  expect(cache.lights).toEqual(['btnZhengting', 'btnZhaomu']);
  expect([cache.isFirstRecruitGen(), cache.isFirstEnterOutside()]).toEqual([true, true]);
  cache.saveDlgNewerId(5);
  expect([cache.isFirstRecruitGen(), cache.isFirstEnterOutside()]).toEqual([false, true]);
  expect([saved, cache.lights]).toEqual([[2, 3, 4], ['btnWujiang', 'btnLevel']]);

  expect(storage.get('dlgNewer12/dlgNewerId')).toBe('5');
  cache.upData({ nPoint: 9, nStep1: 0, nStep2: 0 });
  expect(cache.dlgNewerId).toBe(5);
});
