/*
 * Tests awakening from the rules up to the request: prices and opened places, what the places
 * show, how replies change the general, and what the player is told before asking. Texts are
 * replaced by their keys and alerts answer themselves, so every case runs synchronously. The
 * spies, the rules and the proxy are set up once, while `beforeEach` restores the same general and
 * stocks. Cases expect that state and change only what they need.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { Adjutant } from '../../models/Adjutant';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { AwakeUtils } from '../../models/AwakeUtils';
import type { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { updatePos } from '../../models/hall/roster';
import { HorseArrModel } from '../../models/HorseArrModel';
import type { HorseData } from '../../models/HorseData';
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
import { adjutantPlace, equipmentPlace, horsePlace } from './places';

const ITEM = 227;
const told: string[] = [];
// A sentence becomes its key followed by its arguments, so the expectations do not depend on the
// wording of a language.
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
// Records the text and answers yes at once, so the request behind a confirmation is already sent
// when `awaken` returns.
vi.spyOn(Alert, 'show').mockImplementation((text, answer) => (told.push(text), answer?.(Alert.YES)) as never);
const { general_condition, general_exp_condition, general_title_condition, general_practice_condition, prop } = rules;
/**
 * Level n costs 2n items and adds 100n soldiers. Gold is 99, 5,000,000 and 200 for the first three
 * levels and 1000 from the fourth on.
 */
const general_awaken_condition = Array.from({ length: 10 }, (_, i) => ({
  nLevel: i + 1, strName: `觉醒${i + 1}`, strSName: `${i + 1}阶`, nGold: [99, 5e6, 200][i] ?? 1000, nProp: { _: ITEM, $: { num: 2 * (i + 1) } }, nArmNum: 100 * (i + 1),
}));
serveRules({ general_condition, general_exp_condition, general_title_condition, general_practice_condition, prop, general_awaken_condition });
// The proxy has to exist before the first `reply`, as its constructor registers the handler.
void AwakeProxy.instance;

const he = () => GeneralArrModel.getGeneralById(9)!;
const outcomes: unknown[] = [];
GEventDispatcher.instance.addEventListener(AwakeEventType.NET_COMM_GENERAL_AWAKE_REPLAY, (outcome) => outcomes.push(outcome), null);

beforeEach(() => {
  for (const model of [GeneralArrModel, HorseArrModel, AdjutantDictModel]) model.clear();
  EquipmentDictModel.dictEquipment = {};
  Object.assign(UserInfoModel.objCity, { nId: 3, nGold: 9e6 });
  // He starts at awakening level 1 with one failed attempt and three stars, so his next attempt
  // aims at level 2 and takes 4 of the 20 items.
  updatePos([generalRecord(9, { nCity: 3, nType: 34, nLevel: 13, nStar: 3, nAwakenLevel: 1, nAwakenNum: 1 })]);
  PropDictModel.dictProp = { [ITEM]: 20 };
  // The lists are emptied in place, because the spies and the listener keep writing to these same
  // arrays.
  for (const list of [told, outcomes, asked()]) list.length = 0;
});

test('what a step costs, and what each level opens', () => {
  // The general's own level adds that many percent, rounded down: 200 at level 50 gives 300, 99 at
  // level 1 stays 99, and 5,000,000 at level 13 gives 5,650,000. Level 11 has no rule and gives
  // -1.
  expect([[3, 50], [1, 1], [2, 13], [11, 1]].map(([level, own]) => AwakeUtils.getAwakeGold(level, own))).toEqual([300, 99, 5_650_000, -1]);
  // Equipment is tried with places 1 to 5 only, horses and adjutants with 1 to 10, which also
  // proves that numbers outside their own range stay closed.
  const open = (level: number) => [AwakeUtils.isActivePosOpen, AwakeUtils.isActiveHorsePosOpen, AwakeUtils.isActiveAdjutantPosOpen]
    .map((isOpen, i) => [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].slice(0, i ? 10 : 5).filter((place) => isOpen.call(AwakeUtils, place, level)));
  expect([0, 4, 6, 10].map(open)).toEqual([
    [[], [], []], [[1, 2, 3, 4], [], [6, 7]], [[1, 2, 3, 4, 5], [1], [6, 7, 8]], [[1, 2, 3, 4, 5], [1, 2, 3, 4, 5], [6, 7, 8, 9, 10]],
  ]);
  expect([0, 4].map((level) => AwakeUtils.getAwakeName(level))).toEqual(['awake_0', '觉醒4']);
});

test('the places show what is worn there and nowhere else; a locked one names its level', () => {
  // The first piece is worn at position 0 and the third by another general, so only the second may
  // turn up.
  EquipmentDictModel.dictEquipment = Object.fromEntries([[1, 9, 0, 1], [2, 9, 1, 1], [3, 8, 1, 2]].map(([nId, nTieGen, nPos, nKind]) => [nId, { nId, nTieGen, nPos, nKind } as EquipmentData]));
  HorseArrModel.arrHorses = [[4, 0], [5, 3]].map(([nId, nPos]) => ({ nId, nPos, nGenId: 9 }) as HorseData);
  AdjutantDictModel.dictAdjutant = { 7: Object.assign(new Adjutant(), { id: 6, genId: 9, propertyType: 8 }), 8: Object.assign(new Adjutant(), { id: 7, genId: 1, propertyType: 6 }) };
  // Reduces each place to the id of what is in it, or to its caption when empty. Adjutant places
  // are numbered from 6, hence the added 5.
  const seen = (awakeLevel: number) => [equipmentPlace, horsePlace, adjutantPlace].map((placeOf, i) =>
    [1, 2, 3].map((pos) => placeOf({ nId: 9, awakeLevel }, pos + (i === 2 ? 5 : 0))).map(({ thing, caption }) => (thing as { nId?: number } | undefined)?.nId ?? (thing as Adjutant | undefined)?.id ?? caption));
  const kinds = ['Widget_EquipInterfaceItem_init_1', 'Widget_EquipInterfaceItem_init_2'];
  expect(seen(8)).toEqual([[2, ...kinds], ['Widget_EqiupHorseItem', 'Widget_EqiupHorseItem', 5], ['Comm_adjutant', 'Comm_adjutant', 6]]);
  expect(equipmentPlace({ nId: 8, awakeLevel: 0 }, 3).caption).toBe('觉醒3\nUnion_strIsApplyPass');
  // The first horse place needs level 6, and so does adjutant place 8, so level 5 just misses
  // both.
  expect([horsePlace({ nId: 8, awakeLevel: 5 }, 1).caption, adjutantPlace({ nId: 9, awakeLevel: 5 }, 8).caption]).toEqual(['觉醒6\nUnion_strIsApplyPass', 'awake_18 awake_6']);
});

// The count tells the two refusals apart: it starts at 1, so a reply with 2 was charged and takes
// 4 items, while a reply with 1 changes nothing and announces no outcome.
test.each([
  // result, level, count: items left, level, count, more soldiers, outcome
  ['succeeded', [1, 2, 0], [16, 2, 0, 200, true]],
  ['failed', [1, 1, 2], [16, 1, 2, 0, false]],
  ['refused, but charged', [0, 0, 2], [16, 1, 2, 0, false]],
  ['refused', [-1, 1, 1], [20, 1, 1, 0, undefined]],
] as const)('an awakening that %s', (_, [nResult, nAwakenLevel, nAwakenNum], [items, level, count, soldiers, isAwake]) => {
  // Taken before the reply, so that the gain can be compared: 200 is what level 2 adds.
  const before = he().nArmsMax;
  reply('NET_COMM_GENERAL_AWAKE', { nResult, nCity: 3, nGenId: 9, nAwakenLevel, nAwakenNum });
  expect([PropDictModel.dictProp[ITEM], he().awakeLevel, he().awakeNum, he().nArmsMax - before]).toEqual([items, level, count, soldiers]);
  expect(outcomes).toEqual(isAwake === undefined ? [] : [{ isAwake, nGenId: 9 }]);
});

// Each case fails one check. The fourth lacks both one gold and one item, and so shows that gold
// is looked at first.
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
  // Only the first text counts.
  expect(told[0]).toBe(text);
  expect(asked().filter(([name]) => name === 'NET_COMM_GENERAL_AWAKE')).toEqual(text.startsWith('awake_17') ? [['NET_COMM_GENERAL_AWAKE', { genId: 9, cityId: 3 }]] : []);
});
