import { expect, test } from 'vitest';
import { HtmlTextUtils } from './HtmlTextUtils';
import { StringUtils } from './StringUtils';

test('trims blanks, but not wide or unbreakable ones', () => {
  expect(StringUtils.trim(' \ta b\r\n\f')).toBe('a b');
  expect(StringUtils.trim('\u00a0刘\u3000 ')).toBe('\u00a0刘\u3000');
  expect(StringUtils.trim(null)).toBe('');
  expect([StringUtils.leftTrim(' a '), StringUtils.rightTrim(' a '), StringUtils.leftTrim(undefined)]).toEqual(['a ', ' a', '']);
  expect([StringUtils.trimSubs(' a ; b;', ';'), StringUtils.trimSubs(undefined, ';')]).toEqual(['a;b;', undefined]);
  expect([...' \t\r\n\f\v\u00a0a'].filter((sign) => StringUtils.isWhitespace(sign)).join('')).toBe(' \t\r\n\f');
});

test.each<[template: string | undefined, values: unknown[], filled: string]>([
  ['{0}{1}', ['a'], 'a{1}'],
  ['{0}', ['{1}', 'x'], 'x'],
  ['{0}-{0}', ['$&'], '$&-$&'],
  ['{1}{0}', [0, null], 'null0'],
  [undefined, ['a'], ''],
])('fills %s with %j', (template, values, filled) => {
  expect(StringUtils.substitute(template, ...values)).toBe(filled);
});

test('puts signs before or behind a text, so many times', () => {
  expect([StringUtils.leftFill('7', 1), StringUtils.leftFill('7', 0), StringUtils.leftFill('7', -1), StringUtils.leftFill('7', 2, 'ab'), StringUtils.rightFill('7', 2)])
    .toEqual(['07', '7', '7', 'abab7', '700']);
});

test('decodes escapes but the reserved ones, and keeps what is no escape', () => {
  expect(['a%20%E5%88%98%2F', '50%', '%E5%88', 'a+b'].map((text) => StringUtils.unescape(text))).toEqual(['a 刘%2F', '50%', '%E5%88', 'a+b']);
});

test('colour and link markup reads back as asked for', () => {
  const markup = StringUtils.getColorText('金', 65280, 24, true, true, true);
  expect(markup).toBe("<i><b><u><font fontfamily='defaultFont' size='24' color='65280'>金</font></u></b></i>");
  expect(StringUtils.isTextFlow(markup)).toBe(true);
  expect(StringUtils.isTextFlow('a=1 <b>2</b>')).toBe(false);
  expect(StringUtils.getTextFlow(`a\\nb<br/>${StringUtils.getLinkText('x', "it's '>")}`)).toEqual([
    { text: 'a\nb\n' },
    { text: 'x', link: "it's '>", color: 0, size: 12, font: 'defaultFont' },
  ]);
});

test('a styled text has what was asked for, and the usual before it', () => {
  expect(HtmlTextUtils.getColorText('金', 0xff0000)).toStrictEqual([{ text: '金', color: 0xff0000 }]);
  expect(HtmlTextUtils.getColorText('金', 1, undefined, undefined, undefined, 20)).toStrictEqual([
    { text: '金', color: 1, underline: false, link: '', font: 'defaultFont', size: 20 },
  ]);
});

test('cuts only what is longer than the limit', () => {
  expect(StringUtils.numFormat('1234567890', 10)).toBe('1234567890');
  expect(StringUtils.numFormat('12345678901', 10)).toBe('123456789...');
});
