import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { serveGeneralRules } from '../../models/testing/generals';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { CommandName } from '../../net/messages';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { TradeProxy } from './TradeProxy';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
serveGeneralRules();
void TradeProxy.instance;

beforeEach(() => {
  UserInfoModel.nMoney = 1000;
  PropDictModel.dictProp = { 93: 1000, 193: 1000, 7075: 3 };
  EquipmentDictModel.clear();
  HorseArrModel.clear();
  told.length = 0;
});

const piece = { nId: 41, nEnduring: 5, nDurMax: 6, nLv: 7, nForce: 0, nWit: 12, nPower: 0, nCommand: 0, nQuick: 0, nCombine: 8, nHoleNum: 2, nStoreArr: [601, 602] };

test('equipment is bought for ingots and certificates, and comes back when an order ends', () => {
  reply('NET_COMM_TRADE_EQUIP_BUY', { ...piece, nType: 801, nMoney: 300, nResult: 1 });
  expect(EquipmentDictModel.dictHorseEquip[41]).toMatchObject({ nType: 801, nLv: 7, nEnduring: 5, nDurMax: 6, nAdd: 12, nCombine: 0, nStoreArr: [601, 602, -1] });
  reply('NET_COMM_TRADE_EQUIP_CANCEL', { ...piece, nType: 501, nForce: 9, nPower: 3, nCommand: 4, nQuick: 1, nResult: 1, bNotice: 0 });
  expect(EquipmentDictModel.dictEquipment[41]).toMatchObject({ nType: 501, nTieGen: -1, nForce: 9, nWit: 12, nPower: 3, nCommand: 4, nQuick: 1, nCombine: 8, nHoleNum: 2 });
  expect([UserInfoModel.nMoney, PropDictModel.dictProp[93], told]).toEqual([700, 997, ['quenlor_data_201']]);
});

test('rare goods and ordered goods have their prices', () => {
  reply('NET_COMM_PROP_BUY_TRADE', { nPtype: 7075, nNum: 2, nMoney: 100, nResult: 1, nKind: 0 });
  reply('NET_COMM_TRADE_RESOURCE_ORDER', { nMoney: 50, nResult: 1 });
  reply('NET_COMM_TRADE_RESOURCE_CANCEL', { nMoney: 20, nResult: 1, bNotice: 1 });
  reply('NET_COMM_PROP_MAIL_SEND', { nResult: 1, nPtype: 7075, nPropNum: 250 });
  expect([UserInfoModel.nMoney, PropDictModel.dictProp]).toEqual([870, { 93: 750, 193: 750, 7075: 4 }]);
});

test.each<[CommandName, object, level: number]>([
  ['NET_COMM_HORSE_MAIL_RECEIVED', { nId: 5, nType: 3, nLv: 7 }, 7], ['NET_COMM_HORSE_MAIL_RECEIVED', { nId: 5, nType: 3, nLv: 0 }, 1],
  ['NET_COMM_PROP_BUY_TRADE', { nPtype: 3, nNum: 1, nMoney: 100, nResult: 1, nKind: 1, nPropID: 5, nLevel: 9 }, 9],
])('the horse that %s brings, %o, keeps its level', (command, brought, nLevel) => {
  reply(command, brought as never);
  expect(HorseArrModel.arrHorses).toMatchObject([{ nId: 5, nType: 3, nLevel, fCommand: 2 + nLevel }]);
});

test.each<[CommandName, number, string]>([
  ['NET_COMM_TRADE_EQUIP_BUY', -4, 'box quenlor_data_201_4'], ['NET_COMM_TRADE_EQUIP_BUY', -2, 'quenlor_data_201_2'], ['NET_COMM_TRADE_RESOURCE_SELL', -2, 'quenlor_data_202_2'],
  ['NET_COMM_TRADE_EQUIP_ORDER', -3, 'quenlor_data_203_3'], ['NET_COMM_TRADE_RESOURCE_ORDER', 0, 'quenlor_data_203_1'], ['NET_COMM_PROP_BUY_TRADE', -5, 'Widget_TradeTreasure_5'],
  ['NET_COMM_PROP_SELL_TRADE', -100, 'box quenlor_data_LockerPw'], ['NET_COMM_TRADE_RESOURCE_CANCEL', -3, 'quenlor_data_207_3'],
  ['NET_COMM_PROP_MAIL_SEND', -68, 'Widget_EquipTip_Mail_6'], ['NET_COMM_HORSE_MAIL_SEND', -1, 'quenlor_data_249_3'],
])('%s refused with %i says why', (command, nResult, why) => {
  reply(command, { nResult } as never);
  expect([told, UserInfoModel.nMoney]).toEqual([[why], 1000]);
});
