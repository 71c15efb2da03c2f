/*
 * Plays server replies into the quest proxy and checks what follows: the cached list and its
 * marks, the hints and boxes shown, the goods and gift money booked, and the requests sent next.
 * The proxy, the cache and the player's models are shared by all tests, so the values that the
 * tests compare are reset before each one. Hints and requests are gathered in two arrays in the
 * order in which they occur.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { answerOf, briefingOf } from './riddles';
import { TaskDataCache } from './TaskDataCache';
import { TaskEventType } from './TaskEventType';
import { TaskProxy } from './TaskProxy';

const item = (_: number, num: number) => ({ nProp: { _, $: { num } } });
/**
 * Every payment starts at zero and `more` is spread last, so a rule above names just what it pays.
 */
const quest = (nID: number, more: object = {}) => ({ nID, strName: `q${nID}`, nSeq: nID, nRepute: 0, nLimit: 0, nGold: 0, nRice: 0, nWood: 0, nIron: 0, nAward: 0, strDesc: '', ...item(0, 0), ...more });
serveRules({
  newer_task: [quest(3, { nGold: 500, nIron: 7, nAward: 60, ...item(22, 4) })], money_task: [quest(3, { nAward: 100 })], month_money_task: [quest(3, { nAward: 30, ...item(8, 1) })], npc_task: [{ ...quest(3), strLevel: '3' }],
  brain_task: [quest(3, { nGold: 800, nWood: 12000, strExplain: '是', ...item(8, 2) })], pet_task: [quest(3, item(8, 5))], general_task: [quest(3, { nGold: 20, nGen: 5 })],
  prop: [{ nType: 22, strName: '券' }, { nType: 8, strName: '榜' }], general_condition: [{ nID: 5, strName: '关羽' }],
});
// Touches the proxy so that its constructor has registered the answers before the first reply is
// played.
void TaskProxy.instance;
/**
 * Hands a ready record to the server's callback step, so no connection is needed.
 */
const reply = (command: number, record: object): void => (Server.instance as any).executeCallback(command, record, 1);
// A sentence becomes the last part of its key followed by its arguments:
// Dlg_Task_encourageSuccessRiddle_5 reads as "5".
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key.split('_').at(-1), ...args].join(' '));
const box = vi.spyOn(Alert, 'showMsg').mockImplementation(() => {});
const gear = vi.spyOn(EquipmentDictModel, 'equipmentIncrease').mockImplementation(() => {});

const hints: string[] = [];
const asked: number[] = [];
GlobalMessage.getInstance().display = (text) => hints.push(text);
GEventDispatcher.instance.addEventListener(TaskEventType.NET_COMM_TASKINFO_REQUEST, ({ type }) => asked.push(type), null);
// A 0 stands for the question which kinds have finished quests; other numbers are the kinds whose
// lists were asked for.
GEventDispatcher.instance.addEventListener(TaskEventType.NET_COMM_TASK_HASCOMPLETE_REQUEST, () => asked.push(0), null);

const { TYPE_NEWER, TYPE_CHARGE } = TaskDataCache;
beforeEach(() => {
  // The arrays are emptied in place, because the listeners above hold on to these very objects.
  hints.length = asked.length = 0;
  box.mockClear();
  PropDictModel.dictProp = {};
  UserInfoModel.nPresent = 1000;
  TaskDataCache.instance.taskFlag = {};
  TaskDataCache.instance.setTaskType(TYPE_NEWER, '');
});

test('a list that nobody looks at marks its kind and shows nothing', () => {
  reply(NetCmd.NET_COMM_TASKINFO, { nType: TYPE_NEWER, arrTask: [{ id: 3, finished: 1 }] });
  reply(NetCmd.NET_COMM_TASKINFO, { nType: TYPE_CHARGE, arrTask: [{ id: 3, finished: 1 }] });
  // The chosen tab is TYPE_NEWER, so the charge list that came second sets its mark but does not
  // replace the entries.
  expect(TaskDataCache.instance.getTaskList()).toEqual([{ id: 3, type: TYPE_NEWER, finished: 1, label: 'q3', tipid: 3 }]);
  expect(TaskDataCache.instance.taskFlag).toEqual({ [TYPE_NEWER]: true, [TYPE_CHARGE]: true });
});

test('a notice fetches the kinds that are not marked yet, the first steps last', () => {
  TaskDataCache.instance.taskFlag = { 10: true, 1: true };
  reply(NetCmd.NET_COMM_NOTIFY_TASK, { nId: 0 });
  reply(NetCmd.NET_COMM_TASK_HASCOMPLETE, { arr: [13, 1, 10, 23] });
  // The notice asks the 0. Kind 10 is marked already and 23 is served elsewhere, so both are
  // skipped; 1 is asked for although it is marked, and after 13.
  expect(asked).toEqual([0, 13, 1]);
});

// The columns are the kind, the reply, the hints, the bag and the gift money afterwards. NEWER has
// an nAward of 60 but is no generous kind, so the money stays at 1000, while CHARGE raises it to
// 1100. For PET a result of 0 is a refusal, and its goods are booked without a hint.
test.each([
  ['NEWER', { nResult: 0, arrEquip: [{ id: 77, type: 301 }] }, ['encourageSuccessNewer', 'awarHoliday51500', 'awarHoliday547', 'awarHoliday5券×4'], { 22: 4 }, 1000],
  ['CHARGE', { nResult: 0 }, ['encourageSuccessNewer', 'awarHoliday51×100'], {}, 1100],
  ['MONTHCHARGE', { nResult: 0 }, ['encourageSuccessNewer', 'awarHoliday5榜×1', 'awarHoliday51×30'], { 8: 1 }, 1030],
  ['MONTHCHARGE', { nResult: -2 }, ['5'], {}, 1000],
  ['PET', { nResult: 1 }, ['encourageSuccessNewer'], { 8: 5 }, 1000],
  ['PET', { nResult: 0 }, ['5'], {}, 1000],
] as const)('the reward of %s with %o', (kind, answer, said, bag, present) => {
  // The charge tab stays chosen whatever kind is rewarded, so each row ends by asking for 13 and
  // its second half 19.
  TaskDataCache.instance.setTaskType(TYPE_CHARGE, '');
  reply(NetCmd[`NET_COMM_TASKENCOURAGE${kind}`], { nCityId: 1, nId: 3, ...answer });
  // A refused reward belongs to a list that no longer holds.
  expect([hints, PropDictModel.dictProp, UserInfoModel.nPresent, asked]).toEqual([said, bag, present, [13, 19]]);
  if (kind === 'NEWER') expect(gear).toHaveBeenCalledWith(77, 301);
});

test.each([
  [TaskDataCache.TYPE_RIDDLE, "7<font color='#6699ff'>榜×2</font>"], [TaskDataCache.TYPE_GEN, "17<font color='#6699ff'>关羽</font>"],
])('a quest of kind %i in the wine bar says what kind of reward it brings', (type, reward) => {
  expect(briefingOf({ type, id: 3 }).split('\n').at(-1)).toBe(reward);
});

test('a soul is told of in a box, and so is why an answer was right', () => {
  reply(NetCmd.NET_COMM_TASKENCOURAGENPC, { nCityId: 1, nId: 3, nResult: 1, nGenSoulType: 5 });
  expect([PropDictModel.dictSoul[5], box.mock.calls[0][0]]).toEqual([1, 'GenSoul 关羽']);
  // Text and the far too large number give 0, and a fraction is cut off.
  expect([answerOf('12'), answerOf('x'), answerOf('99999999999'), answerOf('7.9')]).toEqual([12, 0, 0, 7]);
  reply(NetCmd.NET_COMM_TASKENCOURAGERIDDLE, { nCityId: 1, nId: 3, nErrCount: 1, nResult: -2 });
  reply(NetCmd.NET_COMM_TASKENCOURAGERIDDLE, { nCityId: 1, nId: 3, nErrCount: 1, nResult: 2 });
  // 800 with seven blanks and 12000 with five both fill ten places, which keeps the columns in
  // line.
  expect(box.mock.calls[1][0]).toBe(`1 是 800${' '.repeat(7)} 0 12000${' '.repeat(5)} 0encourageSuccessRiddle 榜`);
  // The last hint is still the one of the refused answer, since a solved riddle opens a box
  // instead. The goods were booked once, by the second reply.
  expect([hints.at(-1), PropDictModel.dictProp]).toEqual(['3', { 8: 2 }]);
});
