import { expect, test, vi } from 'vitest';
import { registerSkin } from '../../platform/display/skin';
import { resources } from '../../platform/resources';
import { pretendPage } from '../../platform/testing/page';

pretendPage();
const { ButtonManager } = await import('./ButtonManager');
const { NumberClip } = await import('./NumberClip');

vi.spyOn(resources, 'urlOf').mockReturnValue('');

test.each([
  ['center', 0, -30],
  ['left', 0, 0],
  ['right', 100, 40],
])('three characters of 20 in a clip that is set %s, in %i, begin at %i', (align, areaWidth, x) => {
  const clip = new NumberClip('gold', align, 0, 20, areaWidth);
  clip.num = -125;
  expect([clip.num, clip.getTotalWidth(), clip.children[0].x]).toEqual([-125, 60, x]);
  clip.setNum(7);
  expect([clip.num, clip.getTotalWidth()]).toEqual([7, 60]);
});

test('characters have their pictures, and digits only one place', () => {
  const clip = new NumberClip('gold');
  expect([clip.addZero('42'), clip.addZero('123456'), clip.addZero('7', 2)]).toEqual(['00042', '123456', '07']);
  expect([3, '3', ',', '+'].map((sign) => clip.getNumberResource(sign))).toEqual(['gold_3', 'gold_3', 'gold_comma', 'gold_+']);
  for (const wrong of [10, -1]) expect(() => clip.getNumberResource(wrong)).toThrow('num 应为0-9中的整数');
});

test('a menu has as many buttons as entries, each in the skin that it names', () => {
  registerSkin(['broad'], ['Button', { width: 200 }]);
  const menu = new ButtonManager();
  menu.refreshButton([{ label: 'a' }, {}, {}]);
  menu.refreshButton([{ skin: 'broad' }, {}]);
  expect(menu.children.map(({ width }) => width)).toEqual([200, 0]);
});
