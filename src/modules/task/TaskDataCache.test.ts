/*
 * Checks how the quest cache orders, filters, merges and marks lists, without a server. Small rule
 * sets are saved under the resource names from which the rules are read, and a fresh cache is made
 * before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Resource } from '../../rules/Resource';
import { TaskDataCache } from './TaskDataCache';

let cache: TaskDataCache;
const shown = () => cache.getTaskList().map(({ id }) => id);

beforeEach(() => {
  cache = new TaskDataCache();
  UserInfoModel.nMark = 500;
  const save = (name: string, task: object[]) => Resource.saveRes(name, { tasks: { task } });
  // The columns are nID, nSeq and nRepute. Against a repute of 500, quests 3 and 6 ask too much;
  // quest 9 has a negative place.
  save('newer_task', [[5, 30, 0], [3, 20, 900], [9, -1, 0], [6, 10, 900]].map(([nID, nSeq, nRepute]) => ({ nID, nSeq, nRepute, strName: 'q' })));
  save('commend_task', [1, 2].map((nID) => ({ nID, nLimit: 0, strName: 'q' })));
  save('commended_task', [11, 12].map((nID) => ({ nID, nLimit: 0, strName: 'q' })));
});

it('lists finished quests first, then the chain, and hides what needs more repute', () => {
  cache.display(TaskDataCache.TYPE_NEWER, [{ id: 9, finished: 0 }, { id: 5, finished: 0 }, { id: 3, finished: 1 }, { id: 6, finished: 0 }, { id: 99, finished: 1 }]);
  // Quest 3 is finished, so its 900 repute no longer hides it. Quest 6 stays hidden, 99 has no
  // rule, and 9 is placed at 1024, after 5 at 30.
  expect(shown()).toEqual([3, 5, 9]);
  expect(cache.isFinished()).toBe(false);
  expect([cache.isFirstTaskId(3), cache.isFirstTaskId(3)]).toEqual([true, false]);
});

it('adds a sub-kind to the list and replaces it with any other', () => {
  cache.display(TaskDataCache.TYPE_COMMEND, [{ id: 1, finished: 0 }, { id: 2, finished: 1 }]);
  cache.display(TaskDataCache.TYPE_BECOMMEND, [{ id: 11, finished: 0 }, { id: 12, finished: 1 }]);
  expect(shown()).toEqual([2, 12, 1, 11]);
  expect(cache.getTaskList()[1]).toMatchObject({ type: TaskDataCache.TYPE_BECOMMEND, subTask: true });
  cache.display(TaskDataCache.TYPE_BECOMMEND, [{ id: 11, finished: 1 }]);
  // Quest 12 goes because a new list replaces the earlier entries of its own kind; quest 2 stays.
  expect(shown()).toEqual([2, 11, 1]);
  cache.display(TaskDataCache.TYPE_COMMEND, []);
  expect([cache.hasTaskList(), cache.getFinishTaskId([])]).toEqual([false, 0]);
});

it('marks a tab also for a reward of its second list', () => {
  cache.setTaskFlag(TaskDataCache.TYPE_DAYMARK, [{ id: 1, finished: 1 }]);
  expect([TaskDataCache.TYPE_MARK, TaskDataCache.TYPE_CHARGE].map((type) => cache.isWaiting(type))).toEqual([true, false]);
});
