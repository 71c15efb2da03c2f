import { beforeEach, expect, it } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { Adjutant } from '../../models/Adjutant';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Resource } from '../../rules/Resource';
import { TaskEventType } from '../task/TaskEventType';
import { WorldmapDataCache } from './WorldmapDataCache';

let cache: WorldmapDataCache;
let announced: [open: number, index: number][];

beforeEach(() => {
  const task = [['18', 9], ['3', 1], ['20_21_22', 3], ['4', 2], ['23', 4]].map(([strLevel, nSeq], i) => ({ nID: i + 1, nSeq, strLevel, strName: '' }));
  Resource.saveRes('npc_task', { tasks: { task } });
  cache = new WorldmapDataCache();
  const seen: typeof announced = (announced = []);
  GEventDispatcher.instance.removeAllEventListeners(TaskEventType.UPDATE_FIGHT_DATA);
  GEventDispatcher.instance.addEventListener(TaskEventType.UPDATE_FIGHT_DATA, ({ arr, index }) => seen.push([arr.length, index]), seen);
});

it('starts the ladder at the player\'s level and moves with each fight', () => {
  UserInfoModel.nMapNPCLevel = 21;
  cache.saveNpcInfo([{ id: 3, finished: 0 }]);
  expect(cache.arrNpcTask.map(({ level, finished }) => [level, finished])).toEqual([['3', true], ['4', true], ['20_21_22', 0], ['23', true]]);
  expect(['20', '21', '22']).toContain(cache.getFightLevel());

  cache.showMapAutoFightResult({ nResult: 1 });
  cache.showMapAutoFightResult({ nResult: 1 });
  cache.showMapAutoFightResult({ nResult: 0 });
  cache.setFightLevel(4);
  expect(announced).toEqual([[3, -1], [4, 3], [4, 3], [4, 2], [4, 1]]);
});

it.each([[18, 23], [80, 73], [5, 5]])('reads the level %i as %i', (level, read) => {
  UserInfoModel.nMapNPCLevel = level;
  expect(cache.getMaxNpcLevel()).toBe(read);
});

it('takes the adjutants of this city along', () => {
  UserInfoModel.objCity.nId = 77;
  const serve = (id: number, genId: number, nCityId: number) => Object.assign(new Adjutant(), { id, genId, nCityId });
  AdjutantDictModel.dictAdjutant = { 1: serve(11, 5, 77), 2: serve(12, 5, 78), 3: serve(13, 6, 77) };
  expect(cache.warAdjsArmNum([5])).toEqual([5, 11]);
});
