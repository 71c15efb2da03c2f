import { beforeEach, expect, test } from 'vitest';
import { escapeMarkup } from '../platform/markup';
import { CharUtils } from './CharUtils';
import { GlobalConfig } from './GlobalConfig';
import { LangChat } from './LangChat';
import { LangPack2, sentence } from './LangPack2';
import { Language } from './Language';
import { LangWord } from './LangWord';

const file = `
"built"
[]{建筑}[的等级升至]{等级数}[级！]

"plain"
[第一行\\n第二行<br/>第三行<br>]
"chance"

[发动几率：]{几率}[]
"shili" 
[势力(坐标)]
"lost"
[不见了]
"inner"
[负责将[神秘装备]由低级合成高级。]
"twice"
[旧]
"twice"
[新]
"last"
[完]`;

beforeEach(() => {
  LangPack2.Lang.clear();
  LangPack2.config(file);
});

test.each([
  ['built', ['民居', 5], '民居的等级升至5级！'],
  ['built', ['民居'], '民居的等级升至'],
  ['built', ['<br/>', 0.5], '\n的等级升至0.5级！'],
  ['plain', [], '第一行\n第二行\n第三行<br>'],
  ['chance', [], '发动几率：'],
  ['shili', [], '势力(坐标)'],
  ['lost', [], ''],
  ['inner', [], '负责将[神秘装备'],
  ['twice', [], '新'],
  ['last', [], '完'],
  ['constructor', ['x'], ''],
])('%s with %j reads %j', (key, args, text) => {
  expect(sentence(key, ...args)).toBe(text);
});

test('a file with carriage returns reads the same, and chat texts keep their line marks', () => {
  LangChat.config(file.replaceAll('\n', '\r\n'));
  expect(LangChat.sentence('built', '民居', 5)).toBe('民居的等级升至5级！');
  expect(LangChat.sentence('plain')).toContain('\\n第二行<br/>');
});

test('settings', () => {
  const config = GlobalConfig.instance;
  config.cacheIniInfos('# a = 1\r\n  [part]\r\nurl = a=b # c\r\n =none\nempty=\nmode=1\nmode = 2\nlines="x\\ny"');
  expect(['url', '', 'empty', 'mode', 'lines', '# a', 'part'].map((name) => config.getIniInfo(name))).toEqual([
    'a=b # c', 'none', '', '2', '"x\ny"', undefined, undefined,
  ]);
});

test('the small text table fills numbered placeholders', () => {
  Language.config('lang16 = 是\nlang20011 = {0}与{1}共战{0}');
  expect([Language.aq('lang16'), Language.aq('none'), Language.aq('none', 1), Language.aq('lang20011', '你', '我')]).toEqual([
    '是', undefined, '', '你与我共战你',
  ]);
});

test('the word list hides its words and nothing else', () => {
  LangWord.config('\uFEFF坏蛋\r\n\\{\n');
  expect(LangWord.arrWords).toEqual(['坏蛋', '\\{', '']);
  expect(LangWord.filter.mask('坏蛋{好人')).toBe('******好人');
});

test('words from the configuration are refused or masked, and markup becomes text', () => {
  const words = CharUtils.instance;
  words.parseNameWors('坏蛋\r\nG.M');
  expect(['好人', '坏蛋', 'G-M', 'a>b'].map((text) => words.checkIllegal(text))).toEqual([false, true, true, true]);
  expect(words.checkChatWords('坏蛋坏蛋')).toBe('******');
  expect(words.filterHtml1("<b>it's \n  so")).toBe('&lt;b&gt;its so');
});

test('players’ markup in an argument is text unless the caller lets it through', () => {
  const [run, ...rest] = LangPack2.sentenceTextFlow('built', escapeMarkup("<font color='#ff0000'>红</font>"), 1);
  expect([run.text, run.color, rest]).toEqual(["<font color='#ff0000'>红</font>的等级升至1级！", undefined, []]);
});
