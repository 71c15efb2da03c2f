import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '../../models/ask';
import { asked, reply, sent } from '../../net/testing/server';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { parseMarkup } from '../../platform/markup';
import { LangPack2 } from '../../rules/LangPack2';
import { FieldDataCache } from './FieldDataCache';
import { FieldMediator } from './FieldMediator';
import { FieldProxy } from './FieldProxy';
import { countFight, soldiersOf, streaks, type LegionFighter } from './score';

const hints: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void hints.push(text));
void FieldProxy.instance;
const cache = FieldDataCache.instance;
const out = (): number[] => GeneralArrModel.arrGenerals.filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).map(({ nId }) => nId);
const legions = (...fighters: [name: string, side: number, soldiers: number][]) =>
  new Map(fighters.map(([strName, nSide, nArms]): [string, LegionFighter] => [strName, { strName, nSide, nArms, kills: 0, straight: 0 }]));

beforeEach(() => {
  GeneralArrModel.arrGenerals = [1, 2, 3].map((nId) => Object.assign(new GeneralData(), { nId, nCity: 5, nPos: nId, nArmsNum: 100 }));
  UserInfoModel.strNickName = '刘备';
  PropDictModel.dictProp = { 43: 5 };
  cache.leave();
  hints.length = 0;
});

test('who fought comes home once, whatever ends the contest; who only watched calls nobody back', () => {
  const ends: [name: 'NET_COMM_FIELD_RANKING' | 'NET_COMM_FIELD_NOTOPEN' | 'NET_COMM_FIELD_LEAVE', values: object][] = [
    ['NET_COMM_FIELD_RANKING', { arr: [] }], ['NET_COMM_FIELD_NOTOPEN', {}], ['NET_COMM_FIELD_LEAVE', { result: 1, reason: 1 }],
  ];
  for (const [name, values] of ends) {
    reply('NET_COMM_FIELD_JOIN', { nResult: 1, nCity: 5, arrGen: [1, 3], arrField: [] });
    expect(out()).toEqual([1, 3]);
    reply('NET_COMM_FIELD_LEAVE', { result: 0, reason: 0 });
    expect(out()).toEqual([1, 3]);
    asked();
    reply(name, values);
    expect([out(), asked().map(([request]) => request)]).toEqual([[], ['NET_COMM_WARROBRESULT']]);
    // General 2 has marched off by himself since.
    GeneralArrModel.arrGenerals[1].nState = C.GEN_STATE_CAMPAIGN;
    reply(name, values);
    expect([out(), asked().map(([name]) => name)]).toEqual([[2], ['NET_COMM_GENERALINFO', 'NET_COMM_HORSEINFO']]);
    GeneralArrModel.arrGenerals[1].nState = C.GEN_STATE_NOR;
  }
  reply('NET_COMM_FIELD_SEE', { nResult: -23, arrField: [] });
  expect(PropDictModel.dictProp[43]).toBe(5);
  reply('NET_COMM_FIELD_SEE', { nResult: 1, arrField: [] });
  asked();
  // Of his own army only the server knows what it costs.
  reply('NET_COMM_FIELD_SEE', { nResult: 1, arrField: [{ strName: '刘备', nType: 1, nArms: 9 }] });
  expect([PropDictModel.dictProp[43], asked()]).toEqual([2, [['NET_COMM_PROPHOLDING', undefined]]]);
});

test('fame costs gold at the gate, and nobody joins without it', () => {
  new FieldMediator().init();
  Object.assign(UserInfoModel.objCity, { nId: 5, nGold: 1_049_999 });
  const join = (repute: number): void => {
    UserInfoModel.nMark = repute;
    ask('NET_COMM_FIELD_JOIN', { gens: [3, 1], inspire: 2, secondCityId: 9 });
  };
  sent();
  join(99_999_999);
  expect([sent(), hints]).toEqual([[], ['FieldIntro10 1049999.99']]);
  join(1e8);
  expect(sent()).toEqual([[348, UserInfoModel.nId, 5, 2, [3, 1], 2, 9]]);
});

test('fights count for both sides, and names are no markup', () => {
  const field = legions(['刘备', 1, 500], ['<b>曹操', 2, 300], ['关羽', 1, 100]);
  const read = (markup: string): string => parseMarkup(markup).map(({ text }) => text).join('');
  const fight = (strName1: string, nArms1: number, strName2: string, nArms2: number): string =>
    read(countFight(field, { strName1, nArms1, nMark1: 1, strName2, nArms2, nMark2: 2 }).join());
  expect(fight('刘备', 420, '<b>曹操', 120)).toBe('');
  expect(fight('关羽', 0, '<b>曹操', 60)).toBe('FieldModule31 关羽 <b>曹操');
  expect(fight('<b>曹操', 10, '刘备', 0)).toBe('FieldModule32 <b>曹操 刘备,FieldModule24 <b>曹操');
  expect(fight('张飞', 0, '刘备', 5)).toBe('');
  expect(field.get('<b>曹操')).toMatchObject({ kills: 600, straight: 2, nArms: 10 });
  expect(field.get('刘备')).toMatchObject({ kills: 230, straight: 0 });
  expect([soldiersOf(field, 1), soldiersOf(field, 2)]).toEqual([0, 10]);
  expect(read(streaks(field))).toBe('FieldModule38\nFieldModule42 <b>曹操 2');
});

test.each([
  ['nobody wins when time runs out', 9, 8, 1, {}],
  ['the first of all', 9, 0, 1, { 104: 1 }],
  ['the third, though beaten', 0, 9, 3, { 9: 1 }],
  ['one of the winners', 9, 0, 4, { 35: 1 }],
  ['one of the beaten', 0, 9, 12, { 34: 1 }],
])('the prize: %s', (_, own, others, nRank, prize) => {
  cache.fieldDicData = legions(['刘备', 1, own], ['曹操', 2, others]);
  UserInfoModel.nFieldMark = 60;
  reply('NET_COMM_FIELD_RANKING', { arr: [{ nRank: 1, strName: '曹操', nMark: 9 }, { nRank, strName: '刘备', nMark: 12 }] });
  expect([PropDictModel.dictProp, UserInfoModel.nFieldMark]).toEqual([{ 43: 5, ...prize }, 72]);
});

test('who has not seen the battle asks what it has brought him', () => {
  cache.fieldDicData = null;
  asked();
  reply('NET_COMM_FIELD_RANKING', { arr: [{ nRank: 1, strName: '刘备', nMark: 12 }] });
  expect(asked().map(([name]) => name)).toContain('NET_COMM_PROPHOLDING');
});
