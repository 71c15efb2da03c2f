import { expect, test } from 'vitest';
import { escapeMarkup, parseMarkup, placePictures, upright } from './markup';

test.each([
  ['plain', 'a < b & c > d', [{ text: 'a < b & c > d' }]],
  ['colours', "<font color='#0Cff00'>a</font><font color=0xff00>b</font><font color=\"65280\" size=20>c</font>",
    [{ text: 'a', color: 0x0cff00 }, { text: 'b', color: 0xff00 }, { text: 'c', color: 0xff00, size: 20 }]],
  ['nesting', "<i><b><font fontfamily='defaultFont' size='24' color='1'><u>a</u></font></b>b</i>c",
    [{ text: 'a', italic: true, bold: true, font: 'defaultFont', size: 24, color: 1, underline: true }, { text: 'b', italic: true }, { text: 'c' }]],
  ['links', "<a href='event:刘&#39;备'><u>x</u></a><a href='https://x.y/?a=1&amp;b=2'>z</a><a href='javascript:alert(1)'>c</a><a href='//x.y'>d</a>",
    [{ text: 'x', link: "刘'备", underline: true }, { text: 'z', url: 'https://x.y/?a=1&b=2' }, { text: 'c' }, { text: 'd' }]],
  ['breaks', 'a<br/>b<BR>c\nd', [{ text: 'a\nb\nc\nd' }]],
  ['paragraphs', "<p align='center'>a</p><p>b<br/></p>c<p></p>", [{ text: 'a\n', align: 'center' }, { text: 'b\n' }, { text: 'c' }]],
  ['wrong order of ends', '<b>a<i>b</b>c</i>d</u>', [{ text: 'a', bold: true }, { text: 'b', bold: true, italic: true }, { text: 'c', italic: true }, { text: 'd' }]],
  ['open ends', "<font color='#ff0000>a<b>b<font color='red'", [{ text: 'a', color: 0xff0000 }, { text: "b<font color='red'", color: 0xff0000, bold: true }]],
  ['unreadable values keep what is around', "<font color='#00ff00'><font color='none' size='x'>a", [{ text: 'a', color: 0x00ff00 }]],
  ['other tags are text', '<img src=x onerror=y><bold>&lt;b&gt;&nbsp;&#20013;&copy;', [{ text: '<img src=x onerror=y><bold><b>\u00a0中&copy;' }]],
  ['nothing', '<font ></font>', []],
])('%s', (_, text, runs) => {
  expect(parseMarkup(text)).toEqual(runs);
});

test('an escaped text changes no markup around it', () => {
  const name = `<b>'&lt;"</font>`;
  expect(parseMarkup(`<font color='1'><a href='event:${escapeMarkup(name)}'>${escapeMarkup(name)}</a></font>`)).toEqual([{ text: name, color: 1, link: name }]);
});

test('pictures stand in the line where their codes are', () => {
  const face = (code: string) => ({ text: '', picture: `face_${code}`, size: 46, bold: true });
  expect(placePictures(parseMarkup('<b>\\10 \\1034\\9</b>!'), /\\(\d\d) ?/, (code) => `face_${code}`, 46)).toEqual([face('10'), face('10'), { text: '34\\9', bold: true }, { text: '!' }]);
});

test('in an upright line a short number stands in the place of one character', () => {
  const stands = (text: string): string[] => upright(text).map((run) => (run.across ? `[${run.text}]` : run.text));
  expect([stands('12.张飞'), stands('捐献20000元宝，得3卷')]).toEqual([['[12.]', '张飞'], ['捐献20000元宝，得', '[3]', '卷']]);
});

test('no text takes longer than its length', () => {
  const begun = process.cpuUsage();
  for (const piece of ['<b>a', '<font a', '<font color=', "<a href='", '</b>', '&#1', 'a<p>', ' ']) for (const end of ['', '>']) parseMarkup(`<font ${piece.repeat(20_000)}${end}`);
  parseMarkup(`<font ${'a'.repeat(200_000)}>`);
  expect(process.cpuUsage(begun).user / 1000).toBeLessThan(2000);
});
