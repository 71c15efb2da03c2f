import { strFromU8, unzipSync } from 'fflate';
import { expect, test } from 'vitest';
import { rules } from '../data/rules/index.ts';
import { buildArchive, findFaults } from './archive.ts';

test('the archive holds every table under its tags', () => {
  const entries = unzipSync(buildArchive());
  const read = (name: string) => JSON.parse(strFromU8(entries[`configs/${name}.json`]));
  expect(Object.keys(entries)).toHaveLength(97);
  expect(read('prop').props.prop.find((item: { nType: number }) => item.nType === 101).strName).toBe('卸甲令');
  expect(read('title').titles.title[0].nRepute).toBe(0);
  expect(read('NickName').nickName.name).toHaveLength(4);
});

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
