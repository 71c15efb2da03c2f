import { beforeEach, expect, test } from 'vitest';
import { Formation } from './Formation';
import { GeneralArrModel } from './GeneralArrModel';
import { GeneralData } from './GeneralData';
import { UserInfoModel } from './UserInfoModel';

const formation = new Formation();
/** Generals 11, 12 … at these places. */
const stand = (...places: number[]): void => {
  GeneralArrModel.arrGenerals = places.map((nPos, i) => Object.assign(new GeneralData(), { nId: 11 + i, nCity: 1, nPos }));
  formation.read();
};
const changes = () => formation.changes().map(({ genId, pos }) => [genId, pos]);

beforeEach(() => void (UserInfoModel.objCity.nId = 1));

test('only those are told of who end up elsewhere', () => {
  stand(0, 4, -1);
  formation.move(11, 7);
  expect(changes()).toEqual([[11, 7]]);
  formation.move(12, 7);
  expect([formation.at(4), formation.at(7), changes()]).toEqual([11, 12, [[11, 4], [12, 7]]]);
  formation.move(11, 7);
  formation.move(11, 7);
  formation.move(11, 0);
  expect(changes()).toEqual([]);
});

test('it is complete until somebody comes or goes, whatever else becomes of them', () => {
  stand(0, 4);
  formation.move(11, 7);
  GeneralArrModel.arrGenerals[0].nArmsNum = 5;
  expect(formation.isComplete).toBe(true);
  GeneralArrModel.arrGenerals[1].nCity = 2;
  expect(formation.isComplete).toBe(false);
});

test('two at one place part', () => {
  stand(0, 0, 0, 5);
  expect(changes()).toEqual([[12, 2], [13, 1]]);
});
