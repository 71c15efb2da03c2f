import { expect, test } from 'vitest';
import { DataCtrl_Jewel } from './DataCtrl_Jewel';
import { GeneralArrModel } from './GeneralArrModel';
import { GeneralData } from './GeneralData';
import { JewelModel } from './JewelModel';
import { serveGeneralRules } from './testing/generals';

serveGeneralRules();

/** A force stone of a level is of type 609 and the level. */
const stones = (...levels: number[]) => [{ nKind: 31, arr2: levels.map((level, nPos) => ({ nStoneType: 609 + level, nPos })) }];

test.each([
  { levels: [10, 9, 8, 8], percent: 35 + 10 + 20 + 30 },
  { levels: [10, 10, 10], percent: 30 },
  { levels: [10, 10, 10, 10], percent: 140 },
  { levels: [3, 10, 10, 10], percent: 33 },
])('stones of levels $levels add $percent percent', ({ levels, percent }) => {
  const jewels = DataCtrl_Jewel.instance;
  for (let i = 0; i < 12; i++) GeneralArrModel.pushGeneral(Object.assign(new GeneralData(), { nCity: 7, nPos: i }));
  jewels.clear();
  jewels.onStoneInfoReturn(stones(...levels));
  JewelModel.instance.setStoneInfo(stones(...levels));
  expect(jewels.getAllAdd(31, 7)).toBe(percent / 100);
  expect(JewelModel.instance.getAddByKind(31, 7)).toBe(percent / 100);
  expect(JewelModel.instance.getUpdateGenForce()).toBe(percent / 100);
  expect(jewels.getAllAdd(31, 8)).toBe(0);
});

test('a stone taken off leaves its place free and breaks the set at once', () => {
  const jewels = DataCtrl_Jewel.instance;
  jewels.onStoneInfoReturn(stones(4, 4, 4, 4));
  expect(jewels.getCurrentPos(31)).toBe(-1);
  jewels.onStonetakeOffReturn({ nKind: 31, nPos: 2 });
  expect([jewels.getCurrentPos(31), jewels.getCurrentPos(32), jewels.getAllAdd(31, 7)]).toEqual([2, 0, 0.12]);
});
