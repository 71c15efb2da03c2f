import { expect, test, vi } from 'vitest';
import { DataCtrl_Escort } from '../../models/DataCtrl_Escort';
import { serveRules } from '../../models/testing/rules';
import type { Run } from '../../platform/markup';
import { LangPack2 } from '../../rules/LangPack2';
import { EscortData } from './EscortData';
import { factsOf, robberiesOf, robberyResult, runResult } from './told';

const WORDS: Record<string, string> = {
  source_1: '黄金', source_2: '粮食', EscortModule_Comma: '，', EscortModule_Period: '。', EscortModule_Scort: '积分', CutPage_tip_31: '将魂', EscortModule_Min: '分钟',
  EscortModule_EscortBonus: '运输：', EscortModule_RobBonus: '打劫：', EscortModule_SecretTool: '宝物', EscortModule_Result: '劫', EscortModule_Result2: '得', EscortModule_RobSuc: '胜',
  EscortModule_RobFail: '败', EscortModule_Total: '', EscortModule_BeRobNum: '', EscortModule_LeftMin: '',
};
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => (WORDS[key] ?? key) + args.join(''));
serveRules({ prop: [{ nType: 22, strName: '图' }], general_condition: [{ nID: 34, strName: '赵云' }] } as never);

const read = (runs: Run[]): string => runs.map(({ text }) => text).join('');
const cart = Object.assign(new EscortData(), { endTime: 1000, totalAttr: 5, robTimes: 1, resType: 4, resNum: 90, robRes: 30, score: 7 });

test.each([
  ['the own', { isMe: true, prop: 22, soul: 34 }, ['5', '1/2', '2分钟', '运输：90黄金', '运输：图 7积分 赵云将魂']],
  ['the own, with nothing rare', { isMe: true }, ['5', '1/2', '2分钟', '运输：90黄金', '运输：7积分']],
  ["another lord's, overdue", { endTime: 800 }, ['5', '1/2', '0分钟', '打劫：30黄金', '打劫：宝物']],
])('the details of a cart: %s', (_what, more, facts) => expect(factsOf({ ...cart, ...more }, 850)).toEqual(facts));

test('each robbery is told once', () => {
  const road = DataCtrl_Escort.instance;
  road.beRob({ nTransportID: 1, nResType: 1, strNickName: '甲', nResNum: 9, nProp: 22 });
  road.beRob({ nTransportID: 1, nResType: 1, strNickName: '乙', nResNum: 8, nProp: 0 });
  expect([read(robberiesOf(road)), read(robberiesOf(road))]).toEqual(['甲劫图，9粮食。乙劫8粮食。', '']);
});

test('what a robbery and a run have brought', () => {
  const gain = { nTransportID: 1, nCity: 1, nResType: 4, nResNum: 50, nProp: 22, nScore: 6, nSoul: 34, nRobedNum: 1, nGtype: 0 };
  expect(read(robberyResult({ ...gain, arr: [], nResult: 1 }))).toBe('胜50黄金，图，6积分');
  expect(read(robberyResult({ ...gain, arr: [], nResult: 0 }))).toBe('败');
  expect(read(runResult({ ...gain, nResult: 1, arr: [{ nNickName: '甲', nRobResNum: 5, nProp: 0 }] }))).toBe('甲劫5黄金。得50黄金，图，6积分。goddragon_14赵云');
});
