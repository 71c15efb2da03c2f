import { expect, it } from 'vitest';
import { gatherTexts } from '../../../tools/lang';
import { parseMarkup } from '../../platform/markup';
import { LangPack2 } from '../../rules/LangPack2';
import { discussFight } from './narrative';

it('tells what happened, with what was left after each blow', () => {
  LangPack2.config(gatherTexts().Language);
  const bouts = [
    [[0], [11, 21], [[11, 5, -90], [21, 31, 30]], [[21, 900], [11, 50]]],
    [[0], [11, 21], [[11, 0, 0], [21, 0, 0]], [[21, -1], [11, 0]]],
    [[1], [11, 21, 11], [[11, 13], [21, 1], [11, 0]], [[21, -1], [11, 40]]],
  ];
  const report = [[2003], [['刘<b>备', '张角'], [[['关羽', '2', '1000', '11']], [['张宝', '1', '800', '21']]], [bouts], [1]]];
  expect(parseMarkup(discussFight(report)).map(({ text }) => text).join('').trim().split(/\n\t?/)).toEqual([
    '战斗过程(刘<b>备vs张角)', '', '第 1 回合',
    '[刘<b>备]武将:关羽 发动技能:幻术', '[刘<b>备][攻]武将:关羽 士兵:长枪兵', '[张角][防]武将:张宝 士兵:民兵 数量:800 - 90 - 710 = 0',
    '[张角]武将:张宝 发动技能:小回复', '[张角][防守反击]武将:张宝 士兵:民兵', '[刘<b>备][防]武将:关羽 士兵:长枪兵 数量:1000 - 50 = 950',
    '[刘<b>备][攻]武将:关羽 士兵:长枪兵', '[张角][防]闪避成功.武将:张宝',
    '[刘<b>备]武将：关羽  召唤神兽：大鹏', '[张角]武将：张宝  发动技能：必闪  闪避成功.', '[刘<b>备]武将：关羽 士兵：长枪兵 数量：950 + 40 = 990',
  ]);
});
