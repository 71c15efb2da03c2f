import { beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { ConstantGlobal as C } from '../rules/ConstantGlobal';
import { elixirs } from '../rules/elixirs';
import { LangPack2 } from '../rules/LangPack2';
import type { BuildingLandData } from './BuildingLandData';
import { ForgeData } from './ForgeData';
import { LianDanModel } from './LianDanModel';
import { serveRules } from './testing/rules';
import { UserInfoModel } from './UserInfoModel';

serveRules({ building_condition: rules.building_condition });
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => `${key}:`);
const model = LianDanModel.instance;
const house = (nLevel: number): void => model.setData({ nBuildingType: C.BUILDING_LIANDAN, nLevel } as BuildingLandData);
const job = (nState: number, nNum = 1, nRestTime = 0): ForgeData => Object.assign(new ForgeData(), { nState, nNum, nRestTime });

beforeEach(() => void (UserInfoModel.dictTimerForge = {}));

test('the better the alchemist, the more kinds he knows and the more he makes at once', () => {
  const kinds = [0, 1, 14, 15, 29, 30, 39, 40, 49, 50].map((level) => {
    house(level);
    return [elixirs.filter(({ type }) => model.isCanForgeByType(type)).length, model.getMaxForgeNum()];
  });
  expect(kinds).toEqual([[0, 1], [1, 1], [1, 14], [2, 15], [2, 29], [3, 30], [3, 39], [4, 40], [4, 49], [5, 50]]);
});

test('what it takes, and how far it is', () => {
  expect(model.getForgeCostStr(C.LIANDAN_NSD, 3)).toBe('Widget_Enlist_lblTip8:75000000\nWidget_Enlist_lblTip10:15NewPropVipUseBoxTip5:');
  expect([5 * 3600, 99 * 3600, -1].map((left) => model.getProgress(C.LIANDAN_NSD, job(1, 2, left)))).toEqual([0.5, 0, 1]);
});

test('the furnace burns while one of the queues runs', () => {
  expect([model.isInForge(), model.getInForgeData()]).toEqual([false, undefined]);
  UserInfoModel.dictTimerForge = { 5001: [job(1)], [C.LIANDAN_XSD]: [job(2)] };
  expect([model.isInForge(), model.getInForgeData()?.type]).toEqual([false, C.LIANDAN_XSD]);
  UserInfoModel.dictTimerForge[C.LIANDAN_TSD] = [job(1)];
  expect([model.isInForge(), model.getInForgeData()?.type]).toEqual([true, C.LIANDAN_TSD]);
});
