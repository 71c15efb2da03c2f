/*
 * Runs the archive builder and the fault finder over the real rule tables, then reads the shipped
 * texts through the game's own WordFilter and GlobalConfig. The tables are spoiled only in shallow
 * copies, so the shared rules stay whole for the other tests. The texts are opened by relative
 * paths, so the tests must run from the root of the project.
 */
import { readFileSync } from 'node:fs';
import { strFromU8, unzipSync } from 'fflate';
import { expect, test } from 'vitest';
import { rules } from '../data/rules/index.ts';
import { WordFilter } from '../src/core/utils/WordFilter.ts';
import { ConstantGlobal } from '../src/rules/ConstantGlobal.ts';
import { GlobalConfig } from '../src/rules/GlobalConfig.ts';
import { buildArchive, findFaults } from './archive.ts';

test('the archive holds every table under its tags', () => {
  const entries = unzipSync(buildArchive());
  const read = (name: string) => JSON.parse(strFromU8(entries[`configs/${name}.json`]));
  expect(Object.keys(entries)).toHaveLength(98);
  expect(read('prop').props.prop.find((item: { nType: number }) => item.nType === 101).strName).toBe('卸甲令');
  expect(read('title').titles.title[0].nRepute).toBe(0);
  expect(read('NickName').nickName.name).toHaveLength(4);
});

// The horse table gets a second row with key 1, and the other three each get one bad value. The
// faults come in the order of the tables in rules, since an overwritten key keeps its place in a
// spread; doubled keys come first because they are found in an earlier pass. The building table
// keeps its other rows, as other tables name them.
test('faults are named with their table and row', () => {
  const [horse] = rules.horse_condition;
  const [building] = rules.building_condition;
  const broken = {
    ...rules,
    horse_condition: [...rules.horse_condition, { ...horse, strName: '他人' }],
    vip: [{ ...rules.vip[0], fExp: NaN }],
    building_condition: [{ ...building, arrRule: [{ ...building.arrRule[0], nProp: { _: 31000, $: { num: 1 } } }] }, ...rules.building_condition.slice(1)],
    god_evil_npc: [{ ...rules.god_evil_npc[0], nGen: 30000 }],
  };
  expect(findFaults(broken)).toEqual([
    expect.stringMatching(/horse_condition: row 24 .*key 1 /),
    expect.stringMatching(/building_condition: row 0\.arrRule\.0\.nProp names 31000/),
    expect.stringMatching(/god_evil_npc: row 1\.nGen names 30000/),
    expect.stringMatching(/vip: row 135\.fExp/),
  ]);
});

test('the shipped settings and word lists', () => {
  const file = (name: string): string => readFileSync(`data/texts/${name}`, 'utf8');
  const names = new WordFilter(file('NameWords.txt'));
  // One false in the mapped list fails this, so every one of these names must match the filter,
  // and none on the next line may.
  expect(['<b>', 'a&b', "o'k", 'G-M', 'GMTom', 'SuperGM', '张gm三', 'Admin1', '系统消息', '\u{e001}'].map((name) => names.matches(name))).not.toContain(false);
  expect(['刘备', '洛阳城', '常山赵子龙', 'Lily 2', 'Kongming', '大汉天下'].map((name) => names.matches(name))).not.toContain(true);
  expect(new WordFilter(file('words.txt')).mask('你这王八蛋，今日你来，惹了大麻烦')).toBe('你这***，今日你来，惹了大麻烦');

  GlobalConfig.instance.cacheIniInfos(file('logic_config.ini'));
  const setting = (name: string): unknown => JSON.parse(GlobalConfig.instance.getIniInfo(name)!);
  // The settings are parsed as JSON, so a number in quotes would become a string and fail the
  // integer check.
  const numbers = ['alertMode', 'tipsTime', 'userNameLimit', 'userPasswordLimit'].map(setting);
  expect(numbers.every(Number.isInteger)).toBe(true);
  for (const contest of ['competeProp', 'crossProp']) {
    // Number-like keys are listed in rising order however the file has them, so this checks which
    // keys exist and not how they are written down.
    expect(Object.keys(setting(contest) as object)).toEqual(['1', '2', '4', '8', '16', '32']);
    const prizes = Object.values(setting(contest) as object).map((type) => rules.prop.find((item) => item.nType === type)!);
    expect(prizes.filter(({ nSubKind }) => nSubKind === ConstantGlobal.SubKind_GiftBagProp)).toEqual([]);
    // The sort is stable: prizes of equal price keep their places, and the lists differ only if a
    // price rises from key 1 towards 32.
    expect(prizes.toSorted((a, b) => b.nPrice - a.nPrice)).toEqual(prizes);
  }
  expect(Object.keys(setting('battleLevelToImage') as object)).toEqual(rules.battle_task.filter((task) => task.nLevel > 0).map((task) => `${task.nLevel}`));
  // Further pictures may stand in the setting; only a missing one fails.
  expect(Object.keys(setting('forcePropToImage') as object)).toEqual(expect.arrayContaining(rules.alliance_war_task.map((task) => `${task.nProp._}`)));
});
