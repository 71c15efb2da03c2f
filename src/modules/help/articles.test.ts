import { expect, test } from 'vitest';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { getHelpTitles, mark } from './articles';

test('a keyword stands out once in each text, whatever markup lies across it', () => {
  const found = ['武将', '招<b>武</b>将，再练武将', '<font color'].map((text) => mark(text, '武将').map(({ text, color, bold }) => [text, color, bold]));
  expect(found).toEqual([
    [['武将', 0xff0000, undefined]],
    [['招', undefined, undefined], ['武', 0xff0000, true], ['将', 0xff0000, undefined], ['，再练武将', undefined, undefined]],
    [['<font color', undefined, undefined]],
  ]);
});

test('what the player may not see yet leaves its articles to stand by themselves', () => {
  const article = (nID: number, nParent: number, nSort: number, nRepute = 0) => ({ nID, nTitle: `t${nID}`, nParent, nSort, nRepute });
  serveRules({ help: [article(1, 0, 3), article(2, 0, 1, 500), article(3, 1, 9), article(4, 2, 2), article(5, 1, 1, 501), article(10, 0, 2)] });
  UserInfoModel.nMark = 499;
  const seen = () => getHelpTitles(new Set(['1'])).map(({ id, open, childs }) => [id, open, childs.map((child) => child.name)]);
  expect(seen()).toEqual([['4', false, []], ['10', false, []], ['1', true, ['t3']]]);
  UserInfoModel.nMark = 500;
  expect(seen()).toEqual([['2', false, ['t4']], ['10', false, []], ['1', true, ['t3']]]);
});
