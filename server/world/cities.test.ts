import { expect, test } from 'vitest';
import { cellAt } from '../../src/rules/cells';
import { LangPack2 } from '../../src/rules/LangPack2';
import { provinceAt } from '../../src/ui/utils/geography';
import { gatherTexts } from '../../tools/lang';
import { newLord } from '../testing/lords';
import { citiesOf } from './cities';

test('a lord lives in the province that he has chosen', () => {
  LangPack2.config(gatherTexts().Language);
  // In the order in which they are offered; without a choice it is the middle.
  const provinces = ['荆州', '并州', '凉州', '益州', '幽州', '荆州', '交州', '冀州', '青州', '扬州'];
  const lived = provinces.map((_, province) => citiesOf({ ...newLord(), province }).map(({ id }) => provinceAt(...cellAt(id))));
  expect(lived).toEqual(provinces.map((province) => [province, province]));
});
