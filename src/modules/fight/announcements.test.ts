import { expect, test } from 'vitest';
import { LangPack2 } from '../../rules/LangPack2';
import { Resource } from '../../rules/Resource';
import { skillTitle, standardOf } from './announcements';

test('a banner names the skill by its rule, else as the battle knows it', () => {
  LangPack2.config('"awake_11"\n[觉醒暴击]\n"g_5"\n[烛龙]\n');
  Resource.saveRes('skill_condition', { skills: { skill: [{ nType: 7, strName: '月斩' }, { nType: 6, strName: '龙吟' }] } });
  Resource.saveRes('pet_condition', { pets: { pet: [{ nType: 7, strName: '神龙' }] } });
  expect([
    skillTitle(7), skillTitle(7, { second: 6 }), skillTitle(107, { awakeLevel: 3 }), skillTitle(7, { beast: true, second: 5 }),
  ]).toEqual(['月斩', '月斩 龙吟', '觉醒暴击3', '神龙 烛龙']);
  expect(['关羽', '神·张飞', '𠮷平', ''].map(standardOf)).toEqual(['关', '张', '𠮷', '']);
});
