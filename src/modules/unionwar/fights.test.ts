import { expect, test, vi } from 'vitest';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import { fightText, outcomeOf, victors } from './fights';
import { CATCHES, GOODS, resourcesText, thingsText } from './spoils';

LangPack2.config(['unionWarField_3"\n[]{a}[击杀了]{b}[,掉落了]{c}[]', 'unionWarField_4"\n[]{a}[不敌]{b}[]', 'unionWarField_5"\n[]{a}[与]{b}[打成了平局!]', 'FieldModule42"\n[]{a}[]{n}[连胜]', 'source_2"\n[粮食]', 'source_1"\n[黄金]']
  .map((entry) => `"${entry}`).join('\n\n'));
const item = (strName: string, nSubKind: number) => ({ strName, nSubKind });
vi.spyOn(Ini_Rules, 'rulePropDict', 'get').mockReturnValue({ 40: item('兵书', 5), 41: item('玄武', 16), 42: item('石料', 7), 43: item('木牛', 0) } as never);

test.each([
  [5, 3, 0, 0, '甲与&#60;乙打成了平局!'],
  [0, 0, 0, 0, '甲与&#60;乙打成了平局!'],
  [0, 3, 0, -1, '甲不敌&#60;乙'],
  [5, 0, 40, 1, '甲击杀了&#60;乙,掉落了兵书'],
  [5, 0, 18, 1, '甲击杀了&#60;乙,掉落了900粮食'],
  [5, 0, 0, 1, '甲击杀了&#60;乙'],
])('%i soldiers are left against %i, and %i lies there', (nArms1, nArms2, nDropType, outcome, told) => {
  const fight = { nArms1, nArms2, nDropType, nResourceNum: 900 };
  expect([outcomeOf(fight), fightText(fight, '甲', '<乙')]).toEqual([outcome, told]);
});

test('who has won most stands on the board, and what he brings home in the ranking', () => {
  const lines = victors([['甲', 3], ['乙', 1], ['丙', 0]].map(([strName, straight]) => ({ strName: String(strName), straight: Number(straight) })));
  expect(lines.match(/.连胜/g)).toEqual(['3连胜', '1连胜']);
  const things = { 43: 2, 40: 1, 42: 1, 41: 3 };
  expect([resourcesText({ 21: 20, 18: 500 }), thingsText(things, GOODS), thingsText(things, CATCHES)]).toEqual(['粮食500,黄金20', '兵书,木牛', '玄武']);
});
