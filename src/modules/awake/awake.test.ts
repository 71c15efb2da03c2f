import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { AwakeUtils } from '../../models/AwakeUtils';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { updatePos } from '../../models/hall/roster';
import { PropDictModel } from '../../models/PropDictModel';
import { generalRecord } from '../../models/testing/generals';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { rules } from '../../../data/rules';
import { awaken } from './awaken';
import { AwakeEventType } from './AwakeEventType';
import { AwakeProxy } from './AwakeProxy';

const ITEM = 227;
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'show').mockImplementation((text, answer) => (told.push(text), answer?.(Alert.YES)) as never);
const { general_condition, general_exp_condition, general_title_condition, general_practice_condition, prop } = rules;
const general_awaken_condition = Array.from({ length: 10 }, (_, i) => ({
  nLevel: i + 1, strName: `觉醒${i + 1}`, strSName: `${i + 1}阶`, nGold: [99, 5e6, 200][i] ?? 1000, nProp: { _: ITEM, $: { num: 2 * (i + 1) } }, nArmNum: 100 * (i + 1),
}));
serveRules({ general_condition, general_exp_condition, general_title_condition, general_practice_condition, prop, general_awaken_condition });
void AwakeProxy.instance;

const he = () => GeneralArrModel.getGeneralById(9)!;
const outcomes: unknown[] = [];
GEventDispatcher.instance.addEventListener(AwakeEventType.NET_COMM_GENERAL_AWAKE_REPLAY, (outcome) => outcomes.push(outcome), null);

beforeEach(() => {
  GeneralArrModel.clear();
  Object.assign(UserInfoModel.objCity, { nId: 3, nGold: 9e6 });
  updatePos([generalRecord(9, { nCity: 3, nType: 34, nLevel: 13, nStar: 3, nAwakenLevel: 1, nAwakenNum: 1 })]);
  PropDictModel.dictProp = { [ITEM]: 20 };
  for (const list of [told, outcomes, asked()]) list.length = 0;
});

test('what a step costs, and what each level opens', () => {
  expect([[3, 50], [1, 1], [2, 13], [11, 1]].map(([level, own]) => AwakeUtils.getAwakeGold(level, own))).toEqual([300, 99, 5_650_000, -1]);
  const open = (level: number) => [AwakeUtils.isActivePosOpen, AwakeUtils.isActiveHorsePosOpen, AwakeUtils.isActiveAdjutantPosOpen]
    .map((isOpen, i) => [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].slice(0, i ? 10 : 5).filter((place) => isOpen.call(AwakeUtils, place, level)));
  expect([0, 4, 6, 10].map(open)).toEqual([
    [[], [], []], [[1, 2, 3, 4], [], [6, 7]], [[1, 2, 3, 4, 5], [1], [6, 7, 8]], [[1, 2, 3, 4, 5], [1, 2, 3, 4, 5], [6, 7, 8, 9, 10]],
  ]);
  expect([0, 4].map((level) => AwakeUtils.getAwakeName(level))).toEqual(['awake_0', '觉醒4']);
});

test.each([
  // result, level, count: items left, level, count, more soldiers, outcome
  ['succeeded', [1, 2, 0], [16, 2, 0, 200, true]],
  ['failed', [1, 1, 2], [16, 1, 2, 0, false]],
  ['refused, but charged', [0, 0, 2], [16, 1, 2, 0, false]],
  ['refused', [-1, 1, 1], [20, 1, 1, 0, undefined]],
] as const)('an awakening that %s', (_, [nResult, nAwakenLevel, nAwakenNum], [items, level, count, soldiers, isAwake]) => {
  const before = he().nArmsMax;
  reply('NET_COMM_GENERAL_AWAKE', { nResult, nCity: 3, nGenId: 9, nAwakenLevel, nAwakenNum });
  expect([PropDictModel.dictProp[ITEM], he().awakeLevel, he().awakeNum, he().nArmsMax - before]).toEqual([items, level, count, soldiers]);
  expect(outcomes).toEqual(isAwake === undefined ? [] : [{ isAwake, nGenId: 9 }]);
});

test.each([
  [{}, {}, 'awake_17 4将魂礼包， 5650000source_1'],
  [{ awakeLevel: 3 }, {}, 'awake_15'],
  [{ awakeLevel: 10, nStar: 10 }, {}, 'awake_19'],
  [{}, { nGold: 5_649_999, items: 3 }, 'practice_4'],
  [{}, { items: 3 }, 'prop_use_num 将魂礼包'],
])('who wants to awaken as %o with %o is told "%s"', (general, { nGold = 9e6, items = 20 }: { nGold?: number; items?: number }, text) => {
  UserInfoModel.objCity.nGold = nGold;
  PropDictModel.dictProp[ITEM] = items;
  awaken(Object.assign(he(), general));
  expect(told[0]).toBe(text);
  expect(asked().filter(([name]) => name === 'NET_COMM_GENERAL_AWAKE')).toEqual(text.startsWith('awake_17') ? [['NET_COMM_GENERAL_AWAKE', { genId: 9, cityId: 3 }]] : []);
});
