import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { PET_MAKER, SECRET_MAKER } from './makers';
import { TownEventType } from './TownEventType';
import { TownManager } from './TownManager';
import { TownProxy } from './TownProxy';

const told: string[] = [];
const announced: unknown[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));

const item = (nType: number, nSubKind: number, nPropKind = 0, nOutput = '') => ({ nType, strName: `宝${nType}`, nKind: 11, nSubKind, nPropKind, nOrder2: 9000 - nType, nOutput });
serveRules({
  prop: [
    item(10, 26, 230, '3'), item(11, 26, 230, '5'), item(12, 26, 47, '0'), item(20, 27, 231, '4'), item(21, 27, 231, '1'),
    item(7501, 16), item(7502, 16), item(7503, 16), item(1999, 5), item(1998, 5),
  ],
  secret_merge: [{ nType: 1999, nNum: 3, nPType: 242, nGold: 100 }],
} as never);
void TownProxy.instance;
for (const event of [TownEventType.NET_COMM_STONE_MIX_REPLAY, TownEventType.NET_COMM_PET_MIX_REPLAY, TownEventType.NET_COMM_MYSTERY_TOBLEND_REPLAY]) {
  GEventDispatcher.instance.addEventListener(event, (param) => void announced.push(param), test);
}
beforeEach(() => {
  told.length = announced.length = 0;
});

test('stones go together by their kind, and with themselves in pairs', () => {
  PropDictModel.dictProp = { 10: 1, 11: 2, 12: 1, 20: 1, 21: 1, 99: 5 };
  const partners = (kind: number, main: number) => TownManager.getStoresByKind(kind, main).map(({ node }) => node);
  expect(TownManager.getStores().map(({ node }) => node)).toEqual([10, 11, 12, 20, 21]);
  expect([partners(230, 10), partners(230, 11), partners(47, 12), partners(231, 20)]).toEqual([[11], [10, 11], [], [21]]);
  PropDictModel.dictProp = {};
  expect(TownManager.getHasStoneCanMix()).toBe(false);
});

test('a maker is offered what the bag holds for a group, or all that the group makes', () => {
  PropDictModel.dictProp = { 7501: 3, 7503: 1, 1999: 1, 20: 1 };
  expect(TownManager.getMakeArr(1, PET_MAKER, 0, 3)).toEqual([7501, 7503].map((node) => ({ order: 9000 - node, node, times: 3, type: 0, subKind: PET_MAKER, kindId: 1 })));
  expect(TownManager.getMakeArr(1, PET_MAKER, 1).map(({ node }) => node)).toEqual([7502, 7503]);
  expect([1, 2, 5].map((group) => TownManager.getCanMix(group, SECRET_MAKER))).toEqual([true, false, false]);
});

test('two mixes at once take the stones of each, and a refused one none', () => {
  PropDictModel.dictProp = { 9: 100, 10: 4, 11: 4, 12: 4, 20: 4, 21: 4 };
  for (const [main, sub] of [[10, 11], [20, 21], [12, 12]]) Server.instance.send(NetCmd.NET_COMM_STONE_MIX, [1, 7, main, sub, '']);
  reply('NET_COMM_STONE_MIX', { nCity: 7, nStoneType: 30, result: 0 });
  reply('NET_COMM_STONE_MIX', { nCity: 7, nStoneType: 31, result: 1 });
  reply('NET_COMM_STONE_MIX', { nCity: 7, nStoneType: 32, result: 1 });
  // (4 + 1) / 1.5 pearls, then at least one.
  expect(PropDictModel.dictProp).toEqual({ 9: 96, 10: 4, 11: 4, 12: 2, 20: 3, 21: 3, 31: 1, 32: 1 });
  expect([told, announced]).toEqual([['quenlor_data_249_3'], [{ stoneType: 31 }, { stoneType: 32 }]]);
});

test.each([
  ['a beast', 'NET_COMM_PET_MIX', { nPetType: 7502, nPetNum: 2, arr: [{ nType: 7501, nNum: 6 }, { nType: 122, nNum: 3 }] }, { 7501: 4, 7502: 2, 122: 7 }],
  ['a blend', 'NET_COMM_MYSTERY_TOBLEND', { nMaterial: 1999, nProduct: 1998 }, { 1999: 7, 1998: 1, 242: 9 }],
  ['a blend that fails', 'NET_COMM_MYSTERY_TOBLEND', { nMaterial: 1999, nProduct: 1999 }, { 1999: 8, 242: 9 }],
  ['a refused beast', 'NET_COMM_PET_MIX', { nPetType: 0, nPetNum: 0, arr: [] }, {}],
  ['another one', 'NET_COMM_PET_MIX', { nPetType: -1, nPetNum: 1, arr: [] }, {}],
  ['a refused blend', 'NET_COMM_MYSTERY_TOBLEND', { nMaterial: 1999, nProduct: 0 }, {}],
] as const)('the bag after %s', (_what, command, values, change) => {
  const bag = { 7501: 10, 122: 10, 1999: 10, 242: 10 };
  PropDictModel.dictProp = { ...bag };
  reply(command, values as never);
  expect([PropDictModel.dictProp, announced]).toEqual([{ ...bag, ...change }, [values]]);
});
