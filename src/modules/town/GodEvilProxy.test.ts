import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WorldTimer } from '../../core/WorldTimer';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { GodEvilArrModel } from './GodEvilArrModel';
import { GodEvilProxy } from './GodEvilProxy';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join());
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(WorldTimer, 'getTime').mockImplementation(() => 5_000_000);
const hired = vi.spyOn(Data_CommandingRoom.instance, 'newEmployee').mockImplementation(() => {});
const schooled = vi.spyOn(Data_CommandingRoom.instance, 'uniqueGet').mockImplementation(() => {});
serveRules({
  general_condition: [{ nID: 201, strName: '神·刘备' }],
  prop: [{ nType: 6001, nKind: 12 }, { nType: 6101, nKind: 13 }],
} as never);
void GodEvilProxy.instance;
const model = GodEvilArrModel.instance;
const beaten = (nLevel: number, nAttackTime: number) => ({ nLevel, nAttackTime, nBuyGenTime: 0, nBuyGenEquipTime: 0 });

beforeEach(() => {
  told.length = 0;
  UserInfoModel.objCity.nId = 7;
  UserInfoModel.objCity.nNpcCampaignTeam = 2;
  UserInfoModel.nMoney = 1000;
  reply('NET_COMM_GOD_EVIL_NPC_INFO', { nPassLevel: 1501, npcArr: [beaten(1501, 20), beaten(1500, 10)] });
});

test('the temple begins empty, or where the player has come', () => {
  expect([model.nPassLevel, model.npcArr.map(({ nLevel }) => nLevel)]).toEqual([2, [1500, 1501]]);
  reply('NET_COMM_GOD_EVIL_NPC_INFO', { nPassLevel: 0, npcArr: [] });
  expect(model.nPassLevel).toBe(0);
});

test.each([
  ['the next level is won', 1502, 1, 3, [10, 20, 5000], 1],
  ['an old level is won again', 1500, 1, 2, [5000, 20], 1],
  ['a fight is lost', 1502, 2, 2, [10, 20], 1],
  ['a fight is refused', 1502, -1, 2, [10, 20], 2],
])('%s, whatever city is shown by then', (_what, nLevel, nResult, passed, attacks, orders) => {
  reply('NET_COMM_GOD_EVIL_NPC_WAR', { nResult, nCity: 8, genArr: [4], nLevel });
  expect([model.nPassLevel, model.npcArr.map(({ nAttackTime }) => nAttackTime), UserInfoModel.objCity.nNpcCampaignTeam]).toEqual([passed, attacks, orders]);
});

test('a god serves the player, or leaves his soul', () => {
  const god = { nResult: 1, nLevel: 1501, nMoney: 300, nCity: 8, nGenId: 91, nTypeID: 201, nPos: 3, nSkillID: 92, nKillSkillID: 93 };
  reply('NET_COMM_GOD_EVIL_BUY_GENERAL', god);
  expect([hired.mock.lastCall, schooled.mock.lastCall]).toEqual([[91, 201, 3, 8], [{ nId: 91, nType: 201, nSkillID: 92, nKillSkillID: 93 }]]);
  expect([UserInfoModel.nMoney, model.npcArr[1].nBuyGenTime, PropDictModel.dictSoul]).toEqual([700, 5000, {}]);
  reply('NET_COMM_GOD_EVIL_BUY_GENERAL', { ...god, nGenId: 0 });
  reply('NET_COMM_GOD_EVIL_BUY_GENERAL', { ...god, nResult: -1 });
  expect([hired.mock.calls.length, UserInfoModel.nMoney, PropDictModel.dictSoul, told.at(-1)]).toEqual([1, 400, { 201: 1 }, 'quenlor_data_30_1']);
});

test('wings and swords are kept apart', () => {
  reply('NET_COMM_GOD_EVIL_BUY_EQUIP', { nResult: 1, nLevel: 1500, nMoney: 200, nEquipID: 61, nEquipType: 6001 });
  reply('NET_COMM_GOD_EVIL_BUY_EQUIP', { nResult: 1, nLevel: 1501, nMoney: 250, nEquipID: 62, nEquipType: 6101 });
  reply('NET_COMM_GOD_EVIL_BUY_EQUIP', { nResult: -96, nLevel: 1501 });
  expect([WingEquipDictModel.dictWing[61].nType, WingEquipDictModel.dictHorseWing[62].nType, UserInfoModel.nMoney]).toEqual([6001, 6101, 550]);
  expect([model.npcArr.map(({ nBuyGenEquipTime }) => nBuyGenEquipTime), told.at(-1)]).toEqual([[5000, 5000], 'Widget_EquipInterfaceItem_wing_6']);
});
