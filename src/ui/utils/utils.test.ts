import { expect, test, vi } from 'vitest';
import { GlobalModel } from '../../core/GlobalModel';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { PropDictModel } from '../../models/PropDictModel';
import { LangPack2 } from '../../rules/LangPack2';
import { ColorUtils } from './ColorUtils';
import { MouseUtils } from './MouseUtils';
import { NumberUtils } from './NumberUtils';
import { NumInputUtil } from './NumInputUtil';
import { PageUtil } from './PageUtil';
import { PropUtils } from './PropUtils';

LangPack2.Lang.set('command_5', ['数量']).set('QuenlorInclude_TenThousand', ['万']).set('QuenlorInclude_HundredMillion', ['亿']);

test.each([
  [0, '0', '0', '0', '0'],
  [10000, '10,000', '10,000', '10000', '10000'],
  [15000, '15,000', '15,000', '1万', '1.5万'],
  [99999999, '99,999,999', '99,999K', '9999万', '9999.9万'],
  [100000000, '100,000,000', '100,000K', '1亿', '1亿'],
  [4294901760, '4,294,901,760', '4,294M', '42亿', '42.9亿'],
])('%d for the player', (value, grouped, brief, units, withDecimal) => {
  expect(NumberUtils.addCommon(value)).toBe(grouped);
  expect(NumberUtils.toBrief(value)).toBe(brief);
  expect(NumberUtils.numToDotString(value)).toBe(units);
  expect(NumberUtils.numToDotString(value, true)).toBe(withDecimal);
});

test('only the whole part is grouped or kept, and short forms take other units', () => {
  expect([2e6, 3e9, 4e12, 5e15].map((value) => NumberUtils.toBrief(value, true, '千', '兆', '吉', '太'))).toEqual(['2,000千', '3,000兆', '4,000吉', '5,000太']);
  expect([-1234.56789, 0.1234].map((value) => NumberUtils.addCommon(value))).toEqual(['-1,234.56789', '0.1234']);
  expect([12.7, -1.5].map((value) => NumberUtils.toFixed(value))).toEqual(['12.0', '-2.0']);
});

test.each([[5, 65280], [6, 16711680]])('%d of an item that the bag holds five times', (num, color) => {
  PropDictModel.dictProp = { 9: 5 };
  expect(PropUtils.getNeedPropText(9, num)).toBe(`<u><font fontfamily='${GlobalModel.DEFAULT_FONT_FAMILY}' size='24' color='${color}'>9(数量${num})</font></u>`);
});

test('opaque colours survive packing', () => {
  expect(ColorUtils.separate(0xffff0000)).toEqual([1, 0xff0000]);
  expect(ColorUtils.separate(ColorUtils.toArgbColor(0x00ff00, 0.5))).toEqual([127 / 255, 0x00ff00]);
  expect(ColorUtils.getReverseColor(0xff00ff)).toBe(0x00ff00);
  expect(ColorUtils.rgbToHex(...ColorUtils.hexToRgb(0xff8001))).toBe(0xff8001);
  expect(ColorUtils.toString(255)).toBe('0x0000ff');
});

test('all pointer handlers of an owner come off at once', () => {
  const target = new EventDispatcher();
  const [a, b, other] = [vi.fn(), vi.fn(), vi.fn()];
  const view = {};
  MouseUtils.registEvent(target, 'over', a, view);
  MouseUtils.registEvent(target, 'over', b, view);
  MouseUtils.registEvent(target, 'over', other, {});
  MouseUtils.removeAllEvent(target, view);
  target.emit('over');
  expect([a, b, other].map((handler) => handler.mock.calls.length)).toEqual([0, 0, 1]);
});

test('pages through a list and back to its start when it changes', () => {
  const [next, prev] = [new EventDispatcher(), new EventDispatcher()];
  const label = { text: '' };
  const shown: number[][] = [];
  const pages = new PageUtil([1, 2, 3, 4, 5], 2, next, prev, (items) => shown.push(items), label);
  expect(label.text).toBe('1/3');
  for (const button of [prev, next, next, next]) button.emit('tap');
  expect(shown).toEqual([[1, 2], [3, 4], [5]]);
  pages.data = [];
  expect(label.text).toBe('1/1');
  expect([pages.hasNext, pages.hasPrev]).toEqual([false, false]);
});

test('a number field stays within its bounds and may be emptied', () => {
  const [add, reduce] = [new EventDispatcher(), new EventDispatcher()];
  const field = Object.assign(new EventDispatcher(), { text: '', restrict: '' });
  const values: number[] = [];
  new NumInputUtil(add, reduce, field, (value) => values.push(value), 2, 30, 1);
  const type = (text: string) => {
    field.text = text;
    field.emit('change');
    return field.text;
  };
  expect([type('31'), type('0'), type('')]).toEqual(['30', '1', '']);
  reduce.emit('tap');
  add.emit('tap');
  expect(values).toEqual([2, 30, 1, 1, 2]);
});
