import { expect, test } from 'vitest';
import { JSONUtils } from './JSONUtils';

test.each([
  ['[1, 2, ]', [1, 2]],
  ['// a return\rends no remark\n[1]', [1]],
  ['[,]', []],
  ['{,}', {}],
  ['/* bout */ [NaN, 0x10, -0.5, -0x10, 12.75, 1e5] // end', [NaN, 16, 0, -16, 12, 1]],
  ['{"a": {"b": [true, false, null]}, "a": "\\u0041\\n\\q\\\\"} and more', { a: 'A\n\\q\\' }],
  ['{"__proto__": 1}', JSON.parse('{"__proto__": 1}')],
])('%s is read', (text, value) => expect(JSONUtils.decode(text)).toEqual(value));

test.each([
  ['[,1]', "Leading commas are not supported.  Expecting ']' but found 1"],
  ['[1 2]', 'Expecting ] or , but found 2'],
  ['[1, 2', 'Unexpected end of input'],
  ['["\\u0G41"]', 'Excepted a hex digit, but found: G'],
  ["{'a': 1}", "Unexpected ' encountered"],
  ['["a', 'Unterminated string literal'],
  ['[01]', 'A digit cannot immediately follow 0'],
  ['[trap]', "Expecting 'true' but found trap"],
  ['/* [1]', 'Multi-line comment not closed'],
  [`[${'9'.repeat(400)}]`, 'Number Infinity instanceof not valid!'],
])('%s is refused', (text, message) => {
  expect(() => JSONUtils.decode(text)).toThrow(expect.objectContaining({ name: 'JSONParseError', message, text }));
});

test('lists of plain values are written', () => {
  expect(JSONUtils.encode([2, false, 'a\t"b', [NaN, null, { a: 1 }]])).toBe('[2,false,"a\\t\\"b",[null,null,null]]');
});
