import { beforeEach, expect, test, vi } from 'vitest';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import type { Stage } from '../../platform/display/Stage';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { cellId } from '../../rules/cells';
import type { CellRecord } from './cells';

vi.useFakeTimers();
pretendPage();
vi.stubGlobal('Text', class {});
const paper = { getContext: () => ({ transferFromImageBitmap() {} }) };
const { createElement } = document;
vi.stubGlobal('document', { createElement: (tag: string) => Object.assign(createElement.call(document, tag), paper) });
vi.stubGlobal('OffscreenCanvas', function OffscreenCanvas() {
  return paper;
});
const { announce, GEventDispatcher } = await import('../../core/GEventDispatcher');
const { WndUtils } = await import('../../core/WndUtils');
const { ask } = await import('../../models/ask');
const { MarvelModel } = await import('../../models/MarvelModel');
const { UserInfoModel } = await import('../../models/UserInfoModel');
const { TouchPoint } = await import('../../platform/display/events');
const { WorldmapEventType } = await import('./WorldmapEventType');
const { MapLayer } = await import('./views/MapLayer');
const { WorldMapEffContainer } = await import('./views/WorldMapEffContainer');

let asked: unknown[] = [];
const opened = vi.spyOn(WndUtils, 'openByEvent').mockImplementation(() => {});
GEventDispatcher.instance.addEventListener(WorldmapEventType.NET_COMM_MAPDATA_REQUEST, ({ xPos, yPos }) => void asked.push([xPos, yPos]), null);

let stage: TestStage;
let map: InstanceType<typeof MapLayer>;
beforeEach(() => {
  stage = new TestStage();
  Object.assign(stage as unknown as Stage, { stageWidth: 1000, stageHeight: 600, toStage: () => ({ x: 0, y: 0, width: 1000, height: 600 }) });
  Object.assign(stage.element, { getBoundingClientRect: () => ({}) });
  map = new MapLayer();
  Object.assign(map.element, { getBoundingClientRect: () => ({}) });
  stage.addChild(map);
  asked = [];
  opened.mockClear();
  reply(300, 300);
});

const cell = (xPos: number, yPos: number, more: Partial<CellRecord> = {}): CellRecord => ({
  xPos, yPos, nType: 1, bIsCity: 0, nPicIndex: 0, strCityName: '', strOwnerName: '', nSatrapLevel: 0, nMark: 0, strUnionName: '', nUnionId: -1,
  nUnionRelation: -1, nState: 0, nNPCLv: 0, nFacade: 0, nCityGrade: 0, ...more,
});

function reply(x: number, y: number, ...cells: CellRecord[]): void {
  UserInfoModel.nXCenter = x;
  UserInfoModel.nYCenter = y;
  map.forgetMap();
  map.updateMap({ arrayCell: cells });
}

const finger = (type: 'begin' | 'move' | 'end' | 'tap', x: number, y: number): void => {
  (type === 'begin' || type === 'tap' ? map.children[0] : stage).dispatch(new TouchPoint(type, 500 + x, 300 + y, 1));
};
/** The finger moves the map so far; the map rolls on and comes to rest. */
function drag(x: number, y: number): void {
  finger('begin', 0, 0);
  finger('move', x, y);
  finger('end', x, y);
  vi.advanceTimersByTime(1000);
}
const veil = (): [number, number] => [Math.round(map.children[0].x), Math.round(map.children[0].y)];
const tapAt = (x: number, y: number): unknown => {
  opened.mockClear();
  finger('begin', x - 500, y - 300);
  finger('end', x - 500, y - 300);
  finger('tap', x - 500, y - 300);
  const [, , given] = (opened.mock.calls[0] ?? []) as [string, number, { data?: { x: number; y: number } } | undefined];
  return given?.data && [given.data.x, given.data.y];
};

test.each([
  [100, 0, 298, 298],
  [0, 50, 298, 302],
  [32, 16, 300, 300],
  [33, 17, 298, 300],
  [-1000, 0, 310, 310],
])('a drag by %i,%i throws the map twice as far, and asks for %i,%i', (x, y, ...centre) => {
  drag(x, y);
  expect(asked).toEqual([centre]);
});

test('what is told anew of the same place leaves the map under the finger and where it was thrown, and puts it back once no reply to the throw can come', () => {
  finger('begin', 0, 0);
  finger('move', 100, 0);
  reply(300, 300);
  expect(veil()).toEqual([-900, -600]);
  finger('end', 100, 0);
  reply(300, 300);
  vi.advanceTimersByTime(1000);
  reply(300, 300);
  expect([veil(), asked]).toEqual([[-800, -600], [[298, 298]]]);
  map.forgetThrows();
  reply(300, 300);
  expect(veil()).toEqual([-1056, -600]);
});

test('a reply under the finger puts the map back by what the new centre has taken over', () => {
  drag(100, 0);
  finger('begin', 0, 0);
  reply(298, 298);
  expect(veil()).toEqual([-1056, -600]);
  finger('move', 50, 0);
  finger('end', 50, 0);
  vi.advanceTimersByTime(1000);
  expect(asked).toEqual([[298, 298], [298, 298]]);
  reply(298, 298);
  expect(veil()).toEqual([-956, -600]);
});

test('two throws before the first reply end where they should', () => {
  drag(100, 0);
  drag(100, 0);
  expect(asked).toEqual([[298, 298], [297, 297]]);
  reply(298, 298);
  expect(veil()).toEqual([-856, -600]);
  reply(297, 297);
  expect(veil()).toEqual([-984, -600]);
  // Another place altogether: nothing is left of the throws but what is less than half a cell.
  drag(100, 0);
  reply(10, 10);
  expect(veil()).toEqual([-1040, -600]);
});

test('whoever goes elsewhere while the map still rolls stays there', () => {
  finger('begin', 0, 0);
  finger('move', 100, 0);
  finger('end', 100, 0);
  ask('NET_COMM_MAPDATA', { xPos: 10, yPos: 10 });
  vi.advanceTimersByTime(1000);
  expect(asked).toEqual([[10, 10]]);
});

test('at the edge of the map a throw asks for the last cell', () => {
  reply(1, 598);
  drag(0, 200);
  expect(asked).toEqual([[0, 599]]);
});

test('a touch finds the diamond under it, wherever the map has been left', () => {
  expect([tapAt(576, 480), tapAt(630, 481), tapAt(700, 440), tapAt(1, 1)]).toEqual([[0, 0], [0, 0], [0, 2], [-12, 3]]);
  drag(20, 10);
  expect([tapAt(616, 500), tapAt(740, 460)]).toEqual([[0, 0], [0, 2]]);
  expect(asked).toHaveLength(1);
  reply(0, 5);
  // Beyond the edge there is nothing to touch.
  expect(tapAt(552, 468)).toBeUndefined();
});

test('a touch on the roofs of a town finds the town, beside them the field behind', () => {
  reply(300, 300, cell(301, 299, { bIsCity: 1, nSatrapLevel: 1 }));
  expect([tapAt(576, 490), tapAt(600, 500), tapAt(576, 470), tapAt(530, 500)]).toEqual([[1, -1], [1, -1], [0, 0], [0, -1]]);
});

test('a finger that stops a rolling map touches no cell', () => {
  finger('begin', 0, 0);
  finger('move', 200, 0);
  finger('end', 200, 0);
  vi.advanceTimersByTime(50);
  expect(tapAt(300, 300)).toBeUndefined();
  expect(asked).toHaveLength(1);
  vi.advanceTimersByTime(1000);
  expect(asked).toHaveLength(1);
  expect(tapAt(300, 300)).toBeDefined();
});

test('a place of nine cells is touched on each of them, until a reply shows it gone', () => {
  const capital = cell(302, 300, { bIsCity: 1, nNPCLv: 74, nCityGrade: 2, strOwnerName: '守军' });
  const wonder = cell(298, 300, { nMiracleKind: 3, nLordsName: '刘备' });
  UserInfoModel.strNickName = '刘备';
  reply(300, 300, capital, wonder, cell(900, 900));
  expect([tapAt(640, 512), tapAt(704, 480)]).toEqual([[2, 0], [2, 0]]);
  tapAt(512, 448);
  expect(opened).toHaveBeenCalledWith('open_kingcity', 10, expect.objectContaining({ kind: 3, isMine: true }));
  reply(300, 300);
  expect([tapAt(640, 512), tapAt(512, 448)]).toEqual([[1, 0], [-1, 0]]);
});

test('a place keeps its new lord when the map steps on, and an army does not glow like the city that was there', () => {
  const flags = (): string[] => map.uiFlagTxtLayer.children.filter(({ visible }) => visible).map((letter) => (letter as Label).text);
  reply(300, 300, cell(301, 300, { bIsCity: 1, nSatrapLevel: 1, state: 1, nLordsName: '曹操' }));
  expect([flags(), map.cityVeilLayer.children[0].element.style.filter]).toEqual([['曹'], expect.stringContaining('drop-shadow')]);
  map.updateLords([{ nXpos: 301, nYpos: 300, nLordsName: '刘备', nLordsFlagName: '汉' }]);
  map.updateMap({ arrayCell: [cell(302, 300)] });
  expect(flags()).toEqual(['汉']);
  map.updateMap({ arrayCell: [cell(301, 300, { nLordsArm: 2 })] });
  expect([flags(), map.cityVeilLayer.children[0].element.style.filter]).toEqual([[], '']);
});

test('a main city shows the costume that it wears', () => {
  const shown = [0, 2].map((nFacade) => {
    reply(300, 300, cell(301, 300, { bIsCity: 1, nSatrapLevel: 1, nCityGrade: 1, nFacade }));
    return (map.cityVeilLayer.children[0] as Picture).source;
  });
  expect(shown).toEqual([expect.stringContaining('maincity'), expect.stringContaining('skin')]);
});

test('while a miracle is to be placed the next touch says where', () => {
  const told = vi.fn();
  GEventDispatcher.instance.addEventListener('NET_COMM_MIRACLE_CITY_CREATE_REQUEST', told, told);
  Object.assign(MarvelModel.instance, { isCreateModel: true, createModeKind: 4 });
  expect([tapAt(700, 440), tapAt(576, 480)]).toEqual([undefined, [0, 0]]);
  expect(told.mock.calls).toEqual([[{ kind: 4, posX: 300, posY: 302 }]]);
});

test('an army that is called back turns where it is', () => {
  const march = { nType: 1, nSide: 0, nStatus: 0, nSoldierType: 3, nBackTime: 100, nRestTime: 75, nSrcCityId: cellId(300, 300), nTarCityId: cellId(302, 302), on() {}, off() {} };
  UserInfoModel.arrTimerEvents = [march as never];
  reply(300, 300);
  vi.advanceTimersByTime(5000);
  Object.assign(march, { nStatus: 1, nRestTime: 30 });
  announce(WorldmapEventType.NET_COMM_EVENTWITHDRAW_REPLAY);
  const places = (): number[] => map.children[0].children.find((layer) => layer instanceof WorldMapEffContainer)!.children.map(({ x }) => x);
  const before = places();
  vi.advanceTimersByTime(10_000);
  expect([before, places()]).toEqual([[653], [627]]);
  UserInfoModel.arrTimerEvents = [];
});

test('a map that nobody has painted yet is no black sheet', () => {
  expect(new MapLayer().gridVeilLayer.visible).toBe(false);
});
