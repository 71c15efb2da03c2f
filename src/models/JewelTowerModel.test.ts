import { expect, test } from 'vitest';
import { LangPack2 } from '../rules/LangPack2';
import { JewelTowerModel } from './JewelTowerModel';
import { serveRules } from './testing/rules';

serveRules({ title: [{ nLevel: 5, strRank: '将军' }] });
LangPack2.config('"JewelTower_BattleTip8"\n[第]{0}[层]\n\n');

test('floors are counted from the server\'s ids, and the latest attacks are kept', () => {
  const tower = JewelTowerModel.instance;
  expect([2000, 2099, 57].map((id) => tower.covertNpcLv(id))).toEqual([1, 100, 57]);
  tower.updateBaseInfo({ nTowerNPCLevel: 2099, nBuyTowerNPCNum: 5, nTowerNPCNumFree: 3 });
  expect([tower.isWinTopLv(), tower.canBuyReset(), tower.leftResetNum]).toEqual([true, false, 0]);
  const attack = { nResult: 1, nWarResult: 1, nGold: 0, nProp: 0, nWarCount: 1 };
  for (let floor = 2000; floor < 2007; floor++) tower.addRecord({ ...attack, nLevel: floor });
  expect(tower.recordArr.map((r) => r.nLevel)).toEqual([3, 4, 5, 6, 7]);
  tower.updateRankInfo({ arr: [5, 6].map((nTitleLevel) => ({ nSeq: 30, strNickname: 'a', nTitleLevel, strUnionName: '' })) });
  tower.updateRankInfo({});
  expect(tower.rankArr.map((r) => [r.rank, r.towerlv, r.titleName])).toEqual([['1', '第30层', '将军'], ['2', '第30层', '6']]);
});
