import { expect, test } from 'vitest';
import { CellData } from '../../models/CellData';
import { CityArrModel } from '../../models/CityArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { cellId } from '../../rules/cells';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { relationOf } from './cells';

const [OURS, THEIRS] = [7, 8];
CityArrModel.updateCitys([{ nCityId: cellId(10, 50), nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '城', strLordsName: '', nKind: 1 }]);

test.each<[relation: string, cell: Partial<CellData>, union?: number]>([
  ['own', { xPos: 10, nUnionId: OURS }],
  ['ally', { nUnionId: OURS, nState: C.USER_STATE_NEWER }],
  ['npc', { nNPCLv: 9 }],
  ['newcomer', { nState: C.USER_STATE_NEWER, nUnionRelation: C.UNION_RELATION_HOSTILE }],
  ['newcomer', { nState: C.USER_STATE_NEWERNOWAR }],
  ['friend', { nUnionRelation: C.UNION_RELATION_FRIEND }],
  ['neutral', { nUnionRelation: C.UNION_RELATION_NEUTRAL }],
  ['hostile', { nUnionRelation: C.UNION_RELATION_HOSTILE }],
  ['stranger', {}],
  // Two who are both alone are no allies.
  ['stranger', { nUnionId: -1 }, -1],
])('a city that is %s', (relation, cell, nUnionId = OURS) => {
  UserInfoModel.nUnionId = nUnionId;
  expect(relationOf(Object.assign(new CellData(0, 0), { xPos: 40, yPos: 50, nUnionId: THEIRS, ...cell }))).toBe(relation);
});
