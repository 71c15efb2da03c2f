import { expect, test, vi } from 'vitest';
import type { CollectEventData } from '../../models/CollectEventData';
import type { EventData } from '../../models/EventData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { cellId } from '../../rules/cells';
import { LineCrossTester } from './LineCrossTester';
import { MapArmyManager } from './MapArmyManager';
import { cellToOverview, overviewToCell } from './projection';

vi.useFakeTimers();
pretendPage();
vi.stubGlobal('Text', class {});
const { WorldMapEffContainer } = await import('./views/WorldMapEffContainer');

test.each([
  ['through', [-200, 100], [900, 100], [11, -80, 100], [90, 790, 100]],
  ['down', [100, -200], [100, 700], [16, 100, -60], [89, 100, 600]],
  ['within', [0, 0], [10, 20], [0, 0, 0], [100, 10, 20]],
  ['along the edge', [-200, -60], [900, -60]],
  ['through a corner only', [-180, 40], [20, -160]],
  ['outside', [-200, 700], [900, 900]],
])('a line %s the view', (_name, from, to, ...cut) => {
  const tester = new LineCrossTester();
  tester.setRect(-80, -60, 870, 660);
  const found = tester.checkCross({ x: from[0], y: from[1] }, { x: to[0], y: to[1] });
  expect(found?.map(({ per, pt }) => [per, pt.x, pt.y]) ?? []).toEqual(cut);
});

test.each([
  [0, 5, 'map_ctrl_spy_3', false], [100, 0, 'map_ctrl_trans_3', false], [6, 3, 'map_ctrl_gen_3', false], [12, 3, 'map_ctrl_army3_3', false],
  [1, 0, 'map_ctrl_gen_3', false], [1, 61, 'map_ctrl_army61_3', false], [1, 25, 'map_NPC35', true], [1, 40, 'map_NPC53', true],
])('a campaign of kind %i with soldiers of kind %i is shown by %s', (campaign, arm, picture, beast) => {
  const armies = MapArmyManager.instance;
  expect([armies.isPet(arm), beast ? armies.getPet(arm) : armies.getImgArr(campaign, arm, 3)]).toEqual([beast, picture]);
});

test.each([
  [0, 120, 40, 133.3, 283.3],
  [0, 300, 300, 500, 250],
  [1000, 1050, 1050, 500, 250],
  [1000, 1000, 1000, 0, 250],
])('on the overview of map %i the cell %i,%i lies at %f,%f, and a touch there finds it', (nMapIndex, x, y, ...place) => {
  Object.assign(UserInfoModel, { nMapIndex });
  const found = cellToOverview({ x, y });
  expect([found.x, found.y].map((n) => Math.round(n * 10) / 10)).toEqual(place);
  expect(overviewToCell(found.x, found.y)).toEqual({ x, y });
  UserInfoModel.nMapIndex = 0;
});

test('a march is where it would be, steps on, and is not set back when it is drawn again', () => {
  Object.assign(UserInfoModel, { nXCenter: 300, nYCenter: 300 });
  const march = (more: object): EventData | CollectEventData =>
    ({ nType: 1, nStatus: 0, nSoldierType: 3, nBackTime: 100, nRestTime: 50, nSrcCityId: cellId(300, 300), nTarCityId: cellId(302, 302), on() {}, off() {}, ...more }) as never;
  const layer = new TestStage().addChild(new WorldMapEffContainer());
  const places = (): [number, number][] => layer.children.map(({ x, y }): [number, number] => [x, y]).sort(([a], [b]) => a - b);
  // From (576,480) to (832,480), one halfway out and one on its way home; the third is as good as there.
  UserInfoModel.arrTimerEvents = [march({}), march({ nStatus: 1, nRestTime: 75 }), march({ nRestTime: 2 })] as EventData[];
  layer.updatePassengers();
  expect(places()).toEqual([[704, 480], [768, 480]]);
  vi.advanceTimersByTime(900);
  layer.updatePassengers();
  expect(places()).toEqual([[706, 480], [766, 480]]);
  vi.advanceTimersByTime(50_000);
  expect(places()).toEqual([[638, 480]]);
});
