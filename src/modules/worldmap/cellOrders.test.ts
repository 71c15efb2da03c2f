import { beforeEach, expect, test, vi } from 'vitest';
import { WorldTimer } from '../../core/WorldTimer';
import { CellData } from '../../models/CellData';
import { CityArrModel } from '../../models/CityArrModel';
import { LordsArrModel } from '../../models/LordsArrModel';
import { MapModel } from '../../models/MapModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { cellId } from '../../rules/cells';
import { ordersFor } from './cellOrders';

const at = (x: number): number => cellId(x, 50);
vi.spyOn(WorldTimer, 'getTime').mockReturnValue(1e9);

beforeEach(() => {
  CityArrModel.updateCitys([at(10), at(20)].map((nCityId, i) => ({ nCityId, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '城', strLordsName: '', nKind: i ? 0 : 1 })));
  UserInfoModel.objCity.moveTo(at(20));
  LordsArrModel.instance.updateData([]);
  LordsArrModel.instance.updateData([{ nXpos: 30, nYpos: 50, nCollectTime: 0, nPosType: 0 }, { nXpos: 31, nYpos: 50, nCollectTime: 0, nPosType: 2 }]);
  Object.assign(MapModel.instance, { flyNpcCellX: -1, flyNpcCellY: -1 });
});

const orders = (xPos: number, cell: Partial<CellData>): string => ordersFor(Object.assign(new CellData(0, 0), { xPos, yPos: 50, bIsCity: true, ...cell })).join(' ');
const land = { bIsCity: false };
const held = { strLordsName: '我' };

test.each([
  ['the current city', 20, {}, 'enter'],
  ['the main city, which can become a king city', 10, {}, 'kingcity enter transport soldierTrans dispatch'],
  ['a wild place', 40, { nNPCLv: 9 }, 'detect ruse war'],
  ['one that the player holds', 30, { nNPCLv: 9, ...held }, 'detect ruse war flyNpc1 relieve'],
  ['the same after a step of the map, which names no lord', 30, { nNPCLv: 9 }, 'detect ruse war flyNpc1'],
  ['a heavy one', 30, { nNPCLv: 21, ...held }, 'detect ruse war flyNpc2 relieve'],
  ['the imperial city', 30, { nNPCLv: 18, ...held }, 'detect ruse war relieve'],
  ['free land', 40, land, 'kingcity buildCity moveCity tuntian'],
  ['the player\'s own field', 31, { ...land, nLordsArm: 3 }, 'kingcity recall'],
  ['the same after a step of the map, which tells of no army', 31, land, 'kingcity recall'],
  ['another\'s field', 40, { ...land, nLordsArm: 3 }, 'kingcity rob ttquick'],
])('%s', (_name, x, cell, expected) => expect(orders(x, cell)).toBe(expected));

test.each([
  ['a member of the player\'s alliance', 7, 1, 7, -1, 'garrison letter'],
  ['a neutral alliance', 7, 1, 8, 2, 'letter detect stratagem'],
  ['a friendly one', 7, 1, 8, 1, 'letter'],
  ['a hostile one', 7, 1, 8, 3, 'letter detect stratagem ruse war'],
  ['somebody alone, whom an officer may invite', 7, 2, -1, -1, 'invite letter detect stratagem ruse war'],
  ['somebody alone, for a plain member', 7, 4, -1, -1, 'letter detect stratagem ruse war'],
  ['two who are both alone', -1, 0, -1, -1, 'letter detect stratagem ruse war'],
])('the city of %s', (_name, own, rank, nUnionId, nUnionRelation, expected) => {
  Object.assign(UserInfoModel, { nUnionId: own, nUnionLv: rank });
  expect(orders(40, { nUnionId, nUnionRelation })).toBe(expected);
});

test('a land that was lifted can be set down for ten minutes', () => {
  Object.assign(MapModel.instance, { flyNpcCellX: 30, flyNpcCellY: 50, flyNpcLevel: 21, flyNpcTime: 1e9 - 600000 });
  expect(orders(40, land)).toContain('tuntian flyNpcConfirm2');
  MapModel.instance.flyNpcTime--;
  expect(orders(40, land)).not.toContain('fly');
});
