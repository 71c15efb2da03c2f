import { beforeEach, expect, test } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { parseMarkup } from '../../platform/markup';
import { LangPack2 } from '../../rules/LangPack2';
import { gatherTexts } from '../../../tools/lang';
import { FightDataCache } from './FightDataCache';
import { FightingJson2Xml } from './FightingJson2Xml';
import { creditText, outcomeOf } from './outcome';

LangPack2.config(gatherTexts().Language);
beforeEach(() => void (UserInfoModel.strNickName = '刘备'));

/** 11 hits 21 for 300 and is struck for 50; 21 hits 11 for 120, who dodges the answer. */
const battle = (attacker: string, defender: string, result: number, more: string) => `[["${attacker}","${defender}"],[[["关羽","2","1000","11","1","8","0","1","0"]],[["张宝","1","800","21","1","9","0","1","0"]]],
  [[[[0],[11,21],[[11,0,0],[21,0,0]],[[21,300],[11,50]]],[[0],[21,11],[[21,0,0],[11,0,0]],[[11,120],[21,-1]]]]],[${result},0,0,${more},0]]`;
const outcome = (battles: string[], kind: number) => outcomeOf(FightingJson2Xml.GetXMLFormat(`[[${kind}],${battles.join()}]`), FightDataCache.instance.currentType);

test.each<[what: string, battles: string[], expected: object, words: string, kind?: number]>([
  ['he attacked and won', [battle('刘备', '张角', 1, '12.7,-5,"铁剑","0","0","0"')],
    { result: 'fight_shengli', losses: [170, 300], credit: [12, -5], leader: { name: '关羽' } }, '我方声望 +12,敌人声望-5,刘备缴获了铁剑'],
  ['he defended and lost', [battle('张角', '刘备', 1, '8,-9,"铁剑","0","0","0"')],
    { result: 'fight_zhanbai', losses: [300, 170], credit: [-9, 8], leader: { name: '张宝' } }, '我方声望-9,敌人声望 +8'],
  ['nobody won', [battle('刘备', '张角', 3, '0,0,"0","0","0","0"')], { result: 'fight_pingju' }, '我方声望 +0,敌人声望 +0'],
  ['he only watched', [battle('<b>', '张角', 2, '1,2,"0","盾牌","张飞","0"')], { result: 'fight_shengli' }, '我方声望 +2,敌人声望 +1,张角缴获了盾牌,张角俘虏武将张飞'],
  ['an ally attacked before him', [battle('关平', '张角', 1, '4,-3,"0","0","0","0"'), battle('刘备', '张角', 1, '5,-4,"0","0","0","0"')],
    { result: 'fight_shengli', losses: [340, 600] }, '我方声望 +9,敌人声望-7'],
  ['he lost more before he won', [battle('刘备', '张角', 2, '-8,5,"0","0","0","0"'), battle('刘备', '张角', 1, '5,-4,"0","0","0","0"')],
    { result: 'fight_shengli' }, '我方声望-3,敌人声望 +1（2场战斗合计）'],
  ['he watched an attacker win', [battle('关平', '张角', 1, '4,-3,"0","0","0","0"')], { result: 'fight_shengli', leader: { name: '关羽' } }, '我方声望 +4,敌人声望-3'],
  ['his comrades lost without him', [battle('关平', '张角', 2, '-4,3,"0","0","0","0"')], { result: 'fight_zhanbai', losses: [170, 300], leader: { name: '关羽' } }, '我方声望-4,敌人声望 +3', 101],
  ['he defended in the second of three', [battle('甲', '乙', 1, '0,0,"0","0","0","0"'), battle('甲', '刘备', 2, '0,3,"0","宝箱","黄忠","赤兔"'), battle('甲', '乙', 2, '0,0,"0","盾牌","0","0"')],
    { result: 'fight_shengli', losses: [900, 510] }, '我方声望 +3,敌人声望 +0,刘备缴获了宝箱乙缴获了盾牌,刘备俘虏武将黄忠,刘备俘虏一匹赤兔'],
])('%s', (_, battles, expected, words, kind = 1) => {
  const result = outcome(battles, kind);
  expect(result).toMatchObject(expected);
  expect(parseMarkup(creditText(result)).map(({ text }) => text).join('')).toBe(words);
});
