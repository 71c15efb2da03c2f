import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { CommandName, Reply } from '../../net/messages';
import { reply } from '../../net/testing/server';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { goodsOn, marketOf, priceOf, tabOf } from './goodsOnSale';
import { ShopEventType } from './ShopEventType';
import { ShopProxy } from './ShopProxy';

const item = (nType: number, nOrder: number, more: object = {}) => ({ nType, nOrder, strName: `宝${nType}`, nKind: 1, nCanBuy: 1, nPropKind: 0, nPrice: 5, nHide: 0, nOutput: '77', ...more });
const gear = { nKind: 1, nWear: 20, fForces: 1, fWit: 1, fPower: 1, fCommand: 1, fSpeed: 1, fAttr: 1 };
const goods = (nType: number) => ({ nType, nMoney: 30, nGold2: 600000, nScore: 15, nGold: 1 });
const store = (nLevel: number, nMoney: number, nGood: number) => ({ nLevel, nMoney, nGood, nType: 1 });
serveRules({
  prop: [item(1, 9), item(2, 3), item(3, 9, { nPropKind: 500 }), item(4, 9), item(5, 1, { nCanBuy: 0 }), item(6, 1, { nKind: 2 }), item(7, 2, { nHide: 1 })],
  hot_prop: [{ nType: 6, nSeq: 2 }, { nType: 1, nSeq: 1 }], exchange_prop: [{ nType: 9, nSeq: 1, nScore: 20 }], config: {},
  equip: [{ nType: 1701, ...gear }], horse_equip: [{ nType: 1801, ...gear }],
  horse_condition: [{ nID: 8, strName: '白义', nPower: 1, nForce: 1, nWit: 1, nCommand: 1, nSpeed: 1, fPowerAdd: 1, fForceAdd: 1, fWitAdd: 1, fCommAdd: 1, fSpeedAdd: 1 }],
  npc_store: [store(1, 1, 1), store(2, 2, 2), store(3, 3, 3), store(4, 3, 4)], store_prop: [1701, 8, 1801, 9101].map(goods), battle_task: [{ nID: 1, nLevel: 2, strName: '虎牢关' }],
} as never);
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
const sent = vi.spyOn(GEventDispatcher.instance, 'dispatchEvent').mockReturnValue();
void ShopProxy.instance;

const balances = (): number[] => [UserInfoModel.nMoney, UserInfoModel.nPresent, UserInfoModel.nFieldMark];
beforeEach(() => {
  told.length = 0;
  sent.mockClear();
  Object.assign(UserInfoModel, { nMoney: 1000, nPresent: 2000, nFieldMark: 3000 });
  PropDictModel.dictProp = {};
  EquipmentDictModel.clear();
  HorseArrModel.clear();
});

type Bought = [name: CommandName, values: object, balances: number[], owned: () => unknown, text: string];
const market = { nType: 1, nCity: 5, nResult: 1, nId: 66 };
test.each<Bought>([
  ['NET_COMM_SHOPBUYPROP', { nType: 4, nNum: 3, nPayType: 1, nMoney: 15 }, [985, 2000, 3000], () => PropDictModel.dictProp[4] === 3, 'quenlor_data_71'],
  ['NET_COMM_SHOPBUYPROP', { nType: 4, nNum: 3, nPayType: 2, nMoney: 15 }, [1000, 1985, 3000], () => PropDictModel.dictProp[4] === 3, 'quenlor_data_71'],
  ['NET_COMM_SHOPEXCHANGEPROP', { nType: 9, nNum: 2, nMoney: 40 }, [1000, 2000, 2960], () => PropDictModel.dictProp[9] === 2, 'quenlor_data_358'],
  ['NET_COMM_SHOPBUYEQUIPMENT', { nType: 1801, nPayType: 2, nMoney: 7, arrId: [5, 6] }, [1000, 1993, 3000], () => Object.keys(EquipmentDictModel.dictHorseEquip).length === 2, 'quenlor_data_71'],
  ['NET_COMM_SHOPEXCHANGEEQUIPMENT', { nType: 1701, nMoney: 7, arrId: [5] }, [1000, 2000, 2993], () => EquipmentDictModel.dictEquipment[5], 'quenlor_data_358'],
  ['NET_COMM_UNIQUE_BUY', { nType: 1, nPayType: 2, nMoney: 7, nArr: [8] }, [993, 2000, 3000], () => SkillDictModel.dictUnique[8].nType === 77, 'quenlor_data_71'],
  ['NET_COMM_NPCSHOP_BUY', { ...market, nLv: 1, nProp: 1701, nPay: 1 }, [1000, 2000, 3000], () => EquipmentDictModel.dictEquipment[66] && sent.mock.calls.some(([name]) => name === 'NET_COMM_SOURCEINFO_REQUEST'), 'quenlor_data_525'],
  ['NET_COMM_NPCSHOP_BUY', { ...market, nLv: 2, nProp: 8, nPay: 1 }, [1000, 2000, 2985], () => HorseArrModel.getHorseById(66)?.nWaterTime === 0, 'quenlor_data_525'],
  ['NET_COMM_NPCSHOP_BUY', { ...market, nLv: 3, nProp: 1801, nPay: 1 }, [970, 2000, 3000], () => EquipmentDictModel.dictHorseEquip[66], 'quenlor_data_525'],
  ['NET_COMM_NPCSHOP_BUY', { ...market, nLv: 4, nProp: 9101, nPay: 2 }, [1000, 1970, 3000], () => PropDictModel.dictProp[9101] === 1, 'quenlor_data_525'],
])('%s is paid and handed over', (name, values, left, owned, text) => {
  reply(name, { nResult: 1, ...values } as Partial<Reply<CommandName>>);
  expect([balances(), !!owned(), told.at(-1)]).toEqual([left, true, text]);
  expect(sent).toHaveBeenCalledWith(ShopEventType.REFRESH_MONEY);
});

test.each<[CommandName, number, string]>([
  ['NET_COMM_SHOPBUYPROP', 0, 'quenlor_data_71_2'], ['NET_COMM_SHOPBUYPROP', -100, 'box quenlor_data_LockerPw'], ['NET_COMM_SHOPEXCHANGEPROP', -100, 'box quenlor_data_LockerPw'],
  ['NET_COMM_SHOPBUYEQUIPMENT', -4, 'box quenlor_data_194'], ['NET_COMM_NPCSHOP_BUY', -94, 'BattleModule_showShopTip'], ['NET_COMM_NPCSHOP_BUY', -3, 'quenlor_data_525_2'],
  ['NET_COMM_NPCSHOP_BUY', -4, 'quenlor_data_525_1'],
])('%s refused with %i', (name, nResult, text) => {
  reply(name, { nResult, nType: 1, nMoney: 5 } as Partial<Reply<CommandName>>);
  expect([balances(), told]).toEqual([[1000, 2000, 3000], [text]]);
});

test('each tab has its goods in their order, and a market its name and prices', () => {
  const types = (tab: number): number[] => goodsOn(tab).map(({ type }) => type);
  expect([1, C.SHOP_REMAISHANGPIN, C.SHOP_JIFENDUIHUAN].map(types)).toEqual([[2, 1, 4], [1, 6], [9]]);
  expect([goodsOn(1)[0], goodsOn(C.SHOP_JIFENDUIHUAN)[0]].map((line) => priceOf(line))).toEqual([{ price: 5, unit: 'command_40' }, { price: 20, unit: 'command_45' }]);
  // A thing is bought where it lies: one that is not on the tab that was named is on its own.
  expect([[1, 1], [6, 1], [6, C.SHOP_REMAISHANGPIN], [9, C.SHOP_JIFENDUIHUAN], [5, 3]].map(([type, tab]) => tabOf(type, tab))).toEqual([1, 2, C.SHOP_REMAISHANGPIN, C.SHOP_JIFENDUIHUAN, 3]);
  const { title, goods: lines } = marketOf({ nType: 1, nLv: 2, arrItem: [1701, 8] });
  expect([title, lines[0], priceOf(lines[0])]).toEqual([
    '虎牢关Widget_EqiupHorseItemModule_Shop_setNpcItem_1', { type: 8, npcType: 1, npcLevel: 2, isHorse: true, payType: 2 }, { price: 15, unit: 'command_45' },
  ]);
});
