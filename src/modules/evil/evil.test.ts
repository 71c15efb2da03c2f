import { expect, test, vi } from 'vitest';
import { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { HorseData } from '../../models/HorseData';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { reply } from '../../net/testing/server';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { LangPack2 } from '../../rules/LangPack2';
import { EvilModel } from './EvilModel';
import { EvilProxy } from './EvilProxy';
import { calculateSocre, getLingZhuNum, spareGear, spareStones } from './gifts';

const item = (nType: number, nOutput: number, more = {}) => ({ nType, strName: `宝${nType}`, nPic: 1, nOrder2: nType, nOutput: String(nOutput), ...more });
serveRules({
  prop: [item(1101, 0), item(1119, 0), item(9, 0), item(821, 0, { nKind: 6 }), item(305, 5, { nSubKind: 31 }), item(325, 25, { nSubKind: 31 }), item(315, 5, { nSubKind: 32 })],
  equip: [1101, 1119, 2119].map((nType) => ({ nType, nKind: Math.trunc(nType / 1000), nLevel: 1, nWear: 9, fForces: 50, fWit: 0, fPower: 0, fCommand: 0, fSpeed: 0 })),
  exchange_evil_prop: [{ nType: 1119, nKind: 1, strName: '魔剑' }, { nType: 2119, nKind: 1, strName: '魔书' }, { nType: 9140, nKind: 3, strName: '魔石' }],
} as never);
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
void EvilProxy.instance;

const piece = (id: number, force: number, wearer = -1): EquipmentData => new EquipmentData(id, 1101, id, 9, wearer, 1, force, 0, 0, 0, 0, 0, 0);
const pieces = [piece(1, 29.9), piece(2, 30), piece(3, 30), piece(4, 31), piece(5, 9, 7)];
const horse = Object.assign(new HorseData(), { nId: 8, fPower: 10.5, fForce: 10.5, fWit: 10.5, fCommand: 10, fQuick: 10 });

test('what is turned in is worth what it gives, rounded down; only spare things are taken', () => {
  EquipmentDictModel.dictEquipment = Object.fromEntries(pieces.map((each) => [each.nId, each]));
  PropDictModel.dictProp = { 9: 100, 305: 10, 325: 1, 315: 4, 821: 1 };
  HorseArrModel.arrHorses = [horse];
  expect(spareGear(1, 1119).map((alike) => alike.map(({ nId }) => nId))).toEqual([[3, 2], [1]]);
  const offering = { equips: [{ id: 1, num: 1 }, { id: 2, num: 1 }], stone: { id: 305, num: 4 }, skill: 821, horse: 8 };
  expect([calculateSocre(1, offering), getLingZhuNum(1, offering), spareStones(1, offering)]).toEqual([131, 16, [305]]);
});

test('of two exchanges on the way each takes its own gifts, and a refused one none', () => {
  reply('NET_COMM_USER_EVIL_PROP_INFO', { arr: [{ nType: 1119, nScore: 900, nStatus: 0, nNum: 1 }, { nType: 77, nScore: 1, nStatus: 1, nNum: 1 }] });
  const send = (id: number, mount: number): void => Server.instance.send(NetCmd.NET_COMM_USER_EVIL_PROP_EXCHANGE, [5, 1, 1119, 1, [id, 1], 305, 2, 9, 0, mount]);
  send(1, 0);
  send(2, 8);
  send(3, 0);
  for (const [nResult, nScore] of [[1, 1000], [0, 0], [1, 1050]]) reply('NET_COMM_USER_EVIL_PROP_EXCHANGE', { nResult, nKind: 1, nEquipType: 1119, nScore });
  expect([Object.keys(EquipmentDictModel.dictEquipment), HorseArrModel.arrHorses.length]).toEqual([['2', '4', '5'], 1]);
  // (29 + 10) / 5 and (30 + 10) / 5 pearls.
  expect([PropDictModel.dictProp[305], PropDictModel.dictProp[9]]).toEqual([6, 84]);
  expect(EvilModel.instance.getEvil(1119)).toMatchObject({ nScore: 1050, nStatus: EvilModel.EVIL_STATUS_FINISH });
});

test('when all of a kind are claimed their next round begins, which takes more', () => {
  const claim = (nEquipType: number, nEquipId: number): void => reply('NET_COMM_USER_EVIL_PROP_AWARD', { nResult: 1, nKind: 1, nEquipType, nScore: 3, nEquipId });
  const states = (): unknown[] => [1119, 2119, 9140].map((type) => EvilModel.instance.getEvil(type)!.nStatus);
  claim(1119, 50);
  expect([states(), EvilModel.instance.getEvilNeedScore(1119), EquipmentDictModel.dictEquipment[50].nType]).toEqual([[2, 0, 0], 1100, 1119]);
  claim(2119, 51);
  expect(states()).toEqual([0, 0, 0]);
});
