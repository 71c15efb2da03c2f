import { expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { DataCtrl_Jewel } from '../../models/DataCtrl_Jewel';
import { PropDictModel } from '../../models/PropDictModel';
import { serveGeneralRules } from '../../models/testing/generals';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { GeneralProxy } from '../general/GeneralProxy';
import { JewelProxy } from './JewelProxy';
import { mergeOf, setBonuses, setStones } from './stones';

vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockReturnValue();
serveGeneralRules();
void [GeneralProxy.instance, JewelProxy.instance];
/** Attribute stones of force by their level. */
const stone = (level: number): number => 609 + level;
const [FORCE, WIT] = [31, 32];

test('three stones become one; a refused merge takes nothing', () => {
  PropDictModel.dictProp = { [stone(1)]: 8 };
  reply('NET_COMM_ATTR_STONE_MERGE', { nResult: 1, nStoneType: stone(1), nNum: 2, nNewStoneType: stone(2) });
  reply('NET_COMM_ATTR_STONE_MERGE', { nResult: -1, nStoneType: stone(1), nNum: 1, nNewStoneType: stone(2) });
  expect(PropDictModel.dictProp).toEqual({ [stone(1)]: 2, [stone(2)]: 2 });
  expect(mergeOf(stone(1))).toMatchObject({ next: stone(2), held: 2, times: 0 });
});

test('a set of stones adds what its lowest stone reaches, and a stone moves between the bag and its place', () => {
  const placed = (levels: number[]) => ({ nKind: FORCE, nStoneNum: levels.length, arr2: levels.map((level, nPos) => ({ nStoneType: level && stone(level), nPos })) });
  reply('NET_COMM_ATTR_STONE_INFO', { arr: [placed([6, 7, 9, 0])] });
  const active = (kind: number) => setBonuses(kind).map(({ isActive }) => isActive);
  expect([setStones(FORCE), setStones(WIT), active(FORCE), DataCtrl_Jewel.instance.getCurrentPos(FORCE)]).toEqual([[stone(6), stone(7), stone(9), 0], [0, 0, 0, 0], [false, false, false, false], 3]);

  PropDictModel.dictProp = { [stone(8)]: 1 };
  asked();
  reply('NET_COMM_ATTR_STONE_TAKEON', { nResult: 1, nKind: FORCE, nPos: 3, nStoneType: stone(8) });
  expect([PropDictModel.dictProp[stone(8)] ?? 0, asked()]).toEqual([0, [['NET_COMM_ATTR_STONE_INFO', undefined]]]);
  reply('NET_COMM_ATTR_STONE_INFO', { arr: [placed([6, 7, 9, 8])] });
  expect([active(FORCE), active(WIT)]).toEqual([[true, true, false, false], [false, false, false, false]]);
  reply('NET_COMM_ATTR_STONE_TAKEOFF', { nResult: 1, nKind: FORCE, nPos: 0, nStoneType: stone(6) });
  expect(PropDictModel.dictProp[stone(6)]).toBe(1);
});
