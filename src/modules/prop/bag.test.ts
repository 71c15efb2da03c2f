import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { HorseData } from '../../models/HorseData';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { entriesOf, goodOf, packOf } from './bagEntries';
import { horseActs, itemActs } from './itemActs';
import { wayOf } from './mailing';
import { openEntry } from './openEntry';
import { PropWinType as W } from './PropWinType';

const item = (nType: number, nKind: number, nOrder2 = 0, nSubKind = 0) => ({ nType, strName: `宝${nType}`, nKind, nPic: nType, nSubKind, nPropKind: 0, nOrder2, nPrice: 0 });
const gear = (nType: number, nKind: number) => ({ nType, nKind, nLevel: 1, nBind: 0, nWear: 20, fForces: 57, fWit: 1, fPower: 1, fCommand: 1, fSpeed: 1, fAttr: 9 });
const wing = { nType: 300, nKind: 1, nForce: 1, nWit: 1, nPower: 1, nCommand: 1, nSpeed: 1, fForceAdd: 1, fWitAdd: 1, fPowerAdd: 1, fCommAdd: 1, fSpeedAdd: 1 };
serveRules({
  prop: [
    item(34, 1, 5), item(35, 1, 5), item(8, 1, 9), item(22, 2), item(6, 10), item(5001, 4), item(361, 1, 0, 36), item(102, 5, 3), item(1101, 5, 0, 1), item(2101, 5, 0, 1), item(1801, 9),
    item(8001, 7, 0, 6), item(300, 12), item(C.PROP_JUBAOHE, 1), item(C.PROP_TESHELING, 1),
  ],
  equip: [gear(1101, 1), gear(2101, 2)], horse_equip: [gear(1801, 3)], horse_condition: [{ nID: 1, nType: 1, strName: '赤兔', nHeadPic: 1 }], wing_condition: [wing],
} as never);
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'show').mockImplementation((text, answer) => (told.push(text), answer?.(Alert.YES)));
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
vi.spyOn(WndUtils, 'closeByEvent').mockReturnValue();
const sent = vi.spyOn(GEventDispatcher.instance, 'dispatchEvent').mockReturnValue();
beforeEach(() => {
  vi.clearAllMocks();
  told.length = 0;
  PropDictModel.dictProp = { 361: 1, 34: 3, 35: 1, 8: 12, 22: 1, 6: 2, 5001: 9, 102: 4, 8001: 1 };
  UserInfoModel.dictTimerProp = { 361: { nRestTime: 9667 } as never, 22: { nRestTime: 5 } as never };
});

const horse = (more: Partial<HorseData>): HorseData => Object.assign(new HorseData(), { nType: 1, nGenId: -1, strName: '赤兔' }, more);
const nodes = (tab: number): number[] => entriesOf(tab).map(({ node }) => node);

test('each drawer holds its own things in their order', () => {
  for (const [id, type] of [[1, 1101], [2, 1101], [3, 2101], [4, 2101]]) EquipmentDictModel.equipmentIncrease(id, type);
  EquipmentDictModel.horseEquipIncrease(7, 1801);
  Object.assign(EquipmentDictModel.dictEquipment[2], { nForce: 60 });
  Object.assign(EquipmentDictModel.dictEquipment[4], { nTieGen: 5 });
  WingEquipDictModel.dictWing = { 9: new WingEquipData(9, 300, 1, -1, -1, 0, 0), 10: new WingEquipData(10, 300, 1, 5, -1, 0, 0) };
  HorseArrModel.arrHorses = [horse({ nId: 1 }), horse({ nId: 2, nGenId: 5 })];
  PropDictModel.dictSoul = { 211: 2 };
  expect([1, 2, 4, 11, 5, 10, 8, 6, 13].map(nodes)).toEqual([[361, 34, 35, 8], [22], [5001], [6], [102, 2, 1, 3, 9], [7, 9], [8001], [1], [211]]);
  expect([5, 10, 6, 1].map(packOf)).toEqual([[5, 1000], [2, 1000], [2, 512], undefined]);
  const shown = ([tab, at]: number[]): unknown => {
    const { picture, name, count } = goodOf(tab, entriesOf(tab)[at]);
    return [picture, name, count];
  };
  expect([[1, 0], [1, 1], [6, 0]].map(shown)).toEqual([['prop_361', '宝361', ''], ['prop_34', '宝34', 3], ['horse_1_1', '赤兔', undefined]]);
  expect(goodOf(1, entriesOf(1)[0])).toMatchObject({ time: '02:41:07', lacking: false });
});

test('a touch opens the window that fits the thing', () => {
  const touch = (tab: number, at: number): unknown[] => {
    openEntry(tab, entriesOf(tab)[at]);
    return (opened.mock.lastCall ?? []).slice(1, 3);
  };
  expect([touch(1, 0), touch(1, 1), touch(5, 0), touch(5, 1), touch(10, 0), touch(5, 4), touch(8, 0), touch(6, 0)]).toEqual([
    [W.Prop_GiftBagWnd, { type: 361 }], [W.PropOpen_Wnd, { type: 34 }], [W.PropOpen_Wnd, { type: 102 }], [W.PropEquipOperate_Wnd, { equipId: 2, equipType: 1101, isHorse: false }],
    [W.PropEquipOperate_Wnd, { equipId: 7, equipType: 1801, isHorse: true }], [W.PropOpen_Wnd, { type: 300 }], [W.Prop_TreasureOperate_Wnd, { type: 8001 }], [W.PropOpen_Wnd, { horseId: 1 }],
  ]);
  UserInfoModel.dictTimerProp[361].nRestTime = 0;
  openEntry(1, entriesOf(1)[0]);
  expect(told).toEqual(['giftprop_6']);
});

test.each([
  [C.PROP_JUBAOHE, 3, ['command_47', 'Prop_BoxBatchType'], 3],
  [C.PROP_SHENMILIHE, 12, ['command_47', 'Prop_BoxBatchType'], 1],
  [C.PROP_XINSHOUBAO, 10, ['command_41', 'Prop_BoxBatchType'], 1],
  [C.PROP_SHENQIWUQI1, 1, ['Prop_KeyBox'], 0],
  [C.PROP_DUKANGJIU, 1, ['command_41'], 0],
  [8, 1, [], 0],
])('item %i, of which %i are held, offers its uses', (type, held, labels, requests) => {
  PropDictModel.dictProp = { [type]: held };
  sent.mockImplementation(() => void (held < 10 && PropDictModel.propReduce(type)));
  const acts = itemActs(type)!;
  expect([acts.map(({ label }) => label), acts[1]?.enabled ?? false]).toEqual([labels, held >= 10]);
  acts[1]?.run();
  expect(sent.mock.calls.length).toBe(requests);
});

test('an amnesty is only for who has a red name; a horse is dropped bare and without a rider', () => {
  expect([itemActs(C.PROP_TESHELING), told]).toEqual([undefined, ['Prop_RedNameOff']]);
  HorseArrModel.arrHorses = [horse({ nId: 1, nGenId: 5 }), horse({ nId: 2, nEquipShoes: 8 }), horse({ nId: 3 }), horse({ nId: 4, nType: 905 })];
  for (const id of [1, 2, 3]) horseActs(id)[0].run();
  expect([told.slice(1), sent.mock.lastCall]).toEqual([['Widget_Prop_HorseDlg', 'Widget_Prop_HorseDlg_2', 'Widget_Prop_HorseDlg_1'], ['NET_COMM_HORSE_DROP_REQUEST', { horseId: 3 }]]);
  expect(horseActs(4).length).toBe(2);
});

test.each([
  [1, 1, 1101, 6, 'EQUIP', { nickname: '刘备', equipId: 1 }],
  [2, 7, 1801, 1, 'HORSEEQUIP', { nickname: '刘备', equipId: 7 }],
  [3, 0, 7077, 999, 'PROP_MAIL', { nType: 7077, name: '刘备' }],
  [4, 4, 905, 999, 'HORSE_MAIL', { name: '刘备', nPropID: 4 }],
])('mailing %i takes its pigeons', (source, id, type, cost, kind, values) => {
  const way = wayOf({ source, id, type });
  way.send('刘备');
  expect([way.cost, sent.mock.lastCall]).toEqual([cost, [`NET_COMM_${kind}_SEND_REQUEST`, values]]);
});
