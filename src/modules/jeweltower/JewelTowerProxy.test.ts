import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { JewelTowerModel } from '../../models/JewelTowerModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { Server } from '../../net/Server';
import { NetCmd } from '../../net/NetCmd';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import { prizeOf, towerPicture } from './floors';
import { JewelTowerProxy } from './JewelTowerProxy';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Ini_Rules, 'rulePropDict', 'get').mockReturnValue({ 301: { strName: '攻击宝石' } } as never);
void JewelTowerProxy.instance;
const tower = JewelTowerModel.instance;

beforeEach(() => {
  Object.assign(tower, { finishNpcLv: 0, resetBuyNum: 0, resetFreeNum: 0, recordArr: [], isSweeping: false });
  asked();
  told.length = 0;
  PropDictModel.clear();
});

test.each([
  // An attack alone is told by its battle, one of a sweep in words.
  { sweeps: false, answer: { nResult: 1, nWarResult: 1 }, finished: 10, told: [] },
  { sweeps: false, answer: { nResult: 1, nWarResult: 2 }, finished: 9, told: [] },
  { sweeps: false, answer: { nResult: -1, nWarResult: 1 }, finished: 9, told: ['quenlor_data_249_3'] },
  { sweeps: true, answer: { nResult: 1, nWarResult: 1, nProp: 301 }, finished: 10, told: ['JewelTower_Bonus_Noraml\u3000攻击宝石'], goesOn: true },
  { sweeps: true, from: 99, answer: { nResult: 1, nWarResult: 1 }, finished: 100, told: ['JewelTower_Bonus_Noraml', 'JewelTower_Alert_5'] },
  { sweeps: true, answer: { nResult: 1, nWarResult: 2 }, finished: 9, told: ['JewelTower_Alert_6'] },
  { sweeps: true, answer: { nResult: -1, nWarResult: 0 }, finished: 9, told: ['JewelTower_Sweep_1'] },
])('an attack of a floor: $answer, sweeping: $sweeps', ({ sweeps, from = 9, answer, finished, told: words, goesOn = false }) => {
  Object.assign(tower, { finishNpcLv: from, isSweeping: sweeps });
  reply('NET_COMM_TOWER_NPC_ATTACK', { nLevel: 2009, nGold: 5, nProp: 0, nWarCount: 3, ...answer });
  expect([tower.finishNpcLv, told, tower.isSweeping, tower.recordArr.map(({ nLevel }) => nLevel)]).toEqual([finished, words, goesOn, sweeps && answer.nWarResult === 1 ? [10] : []]);
  expect(PropDictModel.bHavePorpNumByType(301)).toBe(answer.nProp ? 1 : 0);
});

test('whoever fought is asked for his losses', () => {
  GeneralArrModel.arrGenerals = [Object.assign(new GeneralData(), { nId: 7, nCity: 5 })];
  Server.instance.send(NetCmd.NET_COMM_TOWER_NPC_ATTACK, [1, 5, 1, [7], 0]);
  asked();
  reply('NET_COMM_TOWER_NPC_ATTACK', { nResult: 1, nLevel: 2000, nWarResult: 2, nGold: 0, nProp: 0, nWarCount: 0 });
  expect(asked()).toContainEqual(['NET_COMM_WARROBRESULT', expect.objectContaining({ city: 5, arr: [7] })]);
});

test('the tower is begun anew for nothing, or for ingots when the server takes them', () => {
  Object.assign(UserInfoModel, { nMoney: 50 });
  const state = () => [UserInfoModel.nMoney, tower.finishNpcLv, tower.resetFreeNum, tower.resetBuyNum, told.splice(0)];
  tower.finishNpcLv = 8;
  reply('NET_COMM_TOWER_NPC_NUM_BUY', { nResult: -1, nPayType: 2 });
  expect(state()).toEqual([50, 8, 0, 0, ['JewelTower_BattleTip10']]);
  reply('NET_COMM_TOWER_NPC_NUM_BUY', { nResult: 1, nPayType: 2 });
  expect(state()).toEqual([40, 0, 0, 1, ['JewelTower_BattleTip9']]);
  reply('NET_COMM_TOWER_NPC_NUM_RESET', { nResult: 1 });
  expect(state()).toEqual([40, 0, 1, 1, ['JewelTower_BattleTip9']]);
});

test('every tenth floor has a jewel, and the tower a storey', () => {
  expect([40, 41].map(prizeOf)).toEqual(['JewelTower_Bonus_SP', 'JewelTower_Bonus_Noraml']);
  expect([1, 10, 11, 100].map(towerPicture)).toEqual(['tower_whole_1', 'tower_whole_1', 'tower_whole_2', 'tower_whole_10']);
});
