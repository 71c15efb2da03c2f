/*
 * Checks where a new lord's cities are settled, and how the ground under a city and its captivity
 * change its output. The second test moves one city from ground to ground, so its steps build on
 * each other and their order counts.
 */
import { expect, test } from 'vitest';
import { cellAt, cellId } from '../../src/rules/cells';
import { LangPack2 } from '../../src/rules/LangPack2';
import { landAt, provinceAt } from '../../src/ui/utils/geography';
import { gatherTexts } from '../../tools/lang';
import { outputOf } from '../lords/economy';
import '../modules/kingcity';
import { newLord } from '../testing/lords';
import { hold, isFree, release } from '../war/lands';
import { citiesOf, moveCity } from './cities';
import { terrainOf } from './map';

test('a lord lives in the province that he has chosen', () => {
  LangPack2.config(gatherTexts().Language);
  // In the order in which they are offered; without a choice it is the middle.
  const provinces = ['荆州', '并州', '凉州', '益州', '幽州', '荆州', '交州', '冀州', '青州', '扬州'];
  // The index is the lord's choice: 0 and 5 both lead to the middle, so 荆州 stands twice.
  const lived = provinces.map((_, province) => citiesOf({ ...newLord(), province }).map(({ id }) => provinceAt(...cellAt(id))));
  expect(lived).toEqual(provinces.map((province) => [province, province]));
});

test('a city brings what the map says of its ground, and a fifth less while it is a captive', () => {
  LangPack2.config(gatherTexts().Language);
  const lord = newLord();
  const [city] = citiesOf(lord);
  const output = () => outputOf(lord, city.id);
  // A square of 100 by 100 cells from each map; beyond 1000 all ground is of the northern kinds, 6
  // to 10.
  const corners = [0, 1000].flatMap((corner) => Array.from({ length: 10000 }, (_, i) => cellId(corner + (i % 100), corner + Math.floor(i / 100))));
  // The map keeps the last cell found of each terrain, and sorting puts terrain 1 first.
  const grounds = [...new Map(corners.filter(isFree).map((cell) => [terrainOf(cell), cell]))].sort(([a], [b]) => a - b);
  const plain = grounds[0][1];
  moveCity(city, plain);
  // Gold is measured against this total: 110 after 100 gives 10 percent.
  const taxes = output().nGold.total;
  const brought = grounds.map(([, cell]) => {
    moveCity(city, cell);
    const { nRice, nWood, nIron, nGold } = output();
    return [...[nRice, nWood, nIron].map(({ ground, land }) => ground / land), nGold.total / taxes - 1].map((share) => Math.round(100 * share));
  });
  // A good that the text doesn't mention counts as 0.
  const said = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((type) => ['粮食', '木材', '铁锭', '黄金'].map((good) => Number(new RegExp(`${good}\\W?([+-]\\d+)`).exec(landAt(type).usage)?.[1] ?? 0)));
  expect(brought).toEqual(said);

  const totals = (): number[] => Object.values(output()).map(({ total }) => total);
  // Taken on the last ground, where the city still stands.
  const free = totals();
  hold(newLord(), city.id, { kind: 1 });
  expect(totals().map((total, i) => Math.round((100 * total) / free[i]))).toEqual([80, 80, 80, 80]);
  release(city.id);
  expect(totals()).toEqual(free);
});
