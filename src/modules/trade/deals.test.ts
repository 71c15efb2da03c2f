import { beforeEach, expect, test, vi } from 'vitest';
import { WorldTimer } from '../../core/WorldTimer';
import { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseEquipData } from '../../models/HorseEquipData';
import { PropDictModel } from '../../models/PropDictModel';
import { serveGeneralRules } from '../../models/testing/generals';
import { UserInfoModel } from '../../models/UserInfoModel';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import * as hints from '../../ui/alerts/hints';
import { askToBuy, refusalOf, sellableGear, timeLeft } from './deals';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(hints, 'hint').mockImplementation((key) => void told.push(key));
vi.spyOn(Alert, 'show').mockImplementation((text, answer) => {
  told.push(text);
  answer?.(Alert.YES);
});
serveGeneralRules();

beforeEach(() => {
  UserInfoModel.nMoney = 100;
  told.length = 0;
});

test.each([
  [100, 3, 3, 'bought'], [101, 3, 9, 'poor'], [100, 3, 2, 'lacking'], [100, 0, 0, 'lacking'],
])('for %i ingots and %i permits, with %i of them, it is %s', (price, permits, held, outcome) => {
  PropDictModel.dictProp = held ? { 93: held } : {};
  askToBuy(price, permits, 'poor', () => told.push('bought'), () => told.push('lacking'));
  expect(told.at(-1)).toBe(outcome);
});

test.each([
  [4, 1, 999999, 'Widget_TradeResourceOrder_8 1000000'], [4, 1, 1000000, ''], [1, 2, 19999999, 'Widget_TradeResourceOrder_9 10000000'], [2, 2, 20000000, ''],
  [3, 0, 5, 'Widget_TradeResourceOrder_6'], [3, 1, 0, 'Widget_TradeResourceOrder_7'], [4, 1, 2 ** 31, 'Widget_TradeResourceOrder_7'], [4, 101, 0, 'Widget_TradeResourceOrder_5'],
])('goods %i for %i ingots: %i', (type, price, num, refusal) => expect((refusalOf(type, price, num) ?? []).join(' ')).toBe(refusal));

test('an order stands for three days', () => {
  vi.spyOn(WorldTimer, 'getTime').mockReturnValue(1_000_000_999);
  const left = (seconds: number): string => timeLeft(1_000_000 - 259200 + seconds);
  expect([left(3930), left(30), left(-5)]).toEqual(['TimeLength_getLen 1TimeLength_getLen_1 5', 'TimeLength_getLen_2 30', 'TimeLength_getLen_2 0']);
});

test('only what nobody wears and what is worth something can be offered', () => {
  const gear = (id: number, general: number, force: number): EquipmentData => new EquipmentData(id, 501, 5, 5, general, 1, force, force, force, force, force, 0, 0);
  EquipmentDictModel.dictEquipment = { 1: gear(1, -1, 1.9), 2: gear(2, -1, 2), 3: gear(3, 7, 9) };
  EquipmentDictModel.dictHorseEquip = { 4: new HorseEquipData(4, 801, 1, 5, 5, -1, 3, 0, 0), 5: new HorseEquipData(5, 801, 1, 5, 5, 8, 3, 0, 0) };
  expect(sellableGear().map(({ node, propType }) => [node, propType])).toEqual([[2, undefined], [4, 10]]);
});
