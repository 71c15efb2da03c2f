import { expect, test } from 'vitest';
import { readMatch } from './match';

test('the text of a match ends with what each rank wins', () => {
  const text = '参赛说明：选择一位武将。\n1、优胜者可获得丰厚奖励。\n\n武状元奖励：50W黄金和金礼盒       武榜眼奖励：40W黄金\n安慰奖奖励：10W黄金';
  expect(readMatch(text)).toEqual({
    rules: '参赛说明：选择一位武将。\n1、优胜者可获得丰厚奖励。',
    prizes: [{ rank: '武状元', prize: '50W黄金和金礼盒' }, { rank: '武榜眼', prize: '40W黄金' }, { rank: '安慰奖', prize: '10W黄金' }],
  });
});
