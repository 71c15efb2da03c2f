import { expect, test } from 'vitest';
import { cellId } from '../rules/cells';
import { CityArrModel } from './CityArrModel';

const city = (nCityId: number, strName: string, nKind = 0) => ({ nCityId, strName, nKind, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strLordsName: '' });
const order = () => CityArrModel.arrCitys.map((c) => c.name + c.data.nKind).join(' ');

test('the main city heads the list, and a king city takes its place', () => {
  const [a, b, c] = [cellId(120, 45), cellId(999, 1), cellId(1000, 250)];
  CityArrModel.updateCitys([city(a, 'a', 1), city(b, 'b'), city(c, 'c')]);
  expect(CityArrModel.arrCitys.map((e) => e.label)).toEqual(['a (120,45)', 'b (999,1)', 'c (1000,250)']);
  expect(CityArrModel.arrCitys.map((e) => e.data.nMapLocate)).toEqual([0, 0, 1000]);

  CityArrModel.setMainCity(b);
  expect(order()).toBe('b1 a0 c0');
  expect(CityArrModel.getMainCity()?.strName).toBe('b');

  CityArrModel.upgradeKingCity(c);
  expect([CityArrModel.getKingCity()?.strName, CityArrModel.isKingCity(1000, 250)]).toEqual(['c', true]);
  CityArrModel.setMainCity(c);
  expect(order()).toBe('c2 b0 a0');
  // It stays the king city, whichever is the main one.
  CityArrModel.setMainCity(b);
  expect([order(), CityArrModel.getMainCity()?.strName, CityArrModel.getKingCity()?.strName]).toEqual(['b1 c2 a0', 'b', 'c']);
  CityArrModel.setMainCity(c);

  CityArrModel.updateCitys([]);
  CityArrModel.setMainCity(5);
  expect(order()).toBe('c2 b0 a0');
  CityArrModel.getCityById(a)!.moveTo(cellId(3, 4));
  expect([CityArrModel.getCityById(a), CityArrModel.arrCitys[2].label]).toEqual([undefined, 'a (3,4)']);
});
