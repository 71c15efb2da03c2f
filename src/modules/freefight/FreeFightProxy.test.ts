import { beforeEach, expect, test, vi } from 'vitest';
import { asked, reply } from '../../net/testing/server';
import { rules } from '../../../data/rules/index';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { gainOfSoulPet, SoulPetModel } from '../../models/SoulPetModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import { OrderDataCache } from '../order/OrderDataCache';
import { OrderDefine } from '../order/OrderDefine';
import { OrderProxy } from '../order/OrderProxy';
import { FreeFightModel } from './FreeFightModel';
import { FreeFightProxy } from './FreeFightProxy';

const hints: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void hints.push(text));
const dict = <R extends object>(rows: readonly R[], key: keyof R): never => Object.fromEntries(rows.map((row) => [row[key], row])) as never;
const config = vi.spyOn(Ini_Rules, 'ruleConfigXml', 'get').mockReturnValue({} as never);
vi.spyOn(Ini_Rules, 'rulePetSkillDic', 'get').mockReturnValue(dict(rules.pet_skill, 'nType'));
vi.spyOn(Ini_Rules, 'rulePetSkillUpgradeDic', 'get').mockReturnValue(dict(rules.pet_skill_upgrade, 'nLevel'));
vi.spyOn(Ini_Rules, 'ruleTournamentTitleDic', 'get').mockReturnValue(dict(rules.tournament_title, 'nRank'));
void [FreeFightProxy.instance, OrderProxy.instance];
const model = FreeFightModel.instance;
const away = (): number[] => GeneralArrModel.arrGenerals.filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).map(({ nId }) => nId);
const at = (time: string) => model.follow(Date.parse(`2026-03-${time}Z`)).phase;

beforeEach(() => {
  GeneralArrModel.arrGenerals = [1, 2, 3].map((nId) => Object.assign(new GeneralData(), { nId, nCity: 5, nPos: nId, nArmsNum: 100 }));
  UserInfoModel.strNickName = '刘备';
  Object.assign(UserInfoModel.objCity, { nId: 5, nGold: 999_999, nNpcCampaignTeam: 2 });
  PropDictModel.dictProp = { 43: 2 };
  config.mockReturnValue({} as never);
  hints.length = 0;
  asked();
});

// The 2nd of March 2026 is a Monday.
test.each([
  ['02T15:59:59', 'before'], ['02T16:00:00', 'signUp'], ['02T16:09:57', 'signUp'], ['02T16:09:58', 'fight'], ['02T16:29:59', 'fight'], ['02T16:30:00', 'before'],
  ['06T21:59:59', 'before'], ['06T22:00:00', 'signUp'], ['03T16:05:00', 'before'], ['07T22:05:00', 'before'],
])('on 2026-03-%s the tournament is at "%s"', (time, phase) => expect(at(time)).toBe(phase));

test('a test server holds tournaments every day, and each begins clean', () => {
  config.mockReturnValue({ version: 'test' } as never);
  expect(['03T10:05:00', '03T10:12:00', '03T11:05:00'].map(at)).toEqual(['signUp', 'fight', 'before']);
  Object.assign(model, { hasOwnSupply: true, hasOwnChangeSide: true });
  reply('NET_COMM_TOURNAMENT_RANKING', { arr: [] });
  expect([at('03T10:20:00'), at('03T12:00:00'), model.hasOwnSupply, model.hasOwnChangeSide]).toEqual(['before', 'signUp', false, false]);
});

test('who is let in again reads of no failure', () => {
  const { told } = GlobalMessage.getInstance();
  reply('NET_COMM_FREEFIGHT_JOIN', { nResult: -4 });
  expect([hints, GlobalMessage.getInstance().told]).toEqual([[], told + 1]);
});

test('whoever fights is away until the ranking, and gets what his place wins', () => {
  reply('NET_COMM_FREEFIGHT_JOIN', { nResult: 1, arrGen: [1, 2] });
  expect([away(), UserInfoModel.objCity.nNpcCampaignTeam, asked().map(([name]) => name)]).toEqual([[1, 2], 1, ['NET_COMM_FREEFIGHT_INFO', 'NET_COMM_SOURCEINFO']]);
  model.saveArmKillData('刘备', 300);
  UserInfoModel.nFieldMark = 500;
  for (let i = 0; i < 3; i++) model.saveArmStraightData('刘备');
  model.resetArmStraightData('刘备');
  model.saveArmStraightData('刘备');
  const ranking = [{ nRank: 1, strName: '曹操', nMark: 50, nTitle: 1 }, { nRank: 40, strName: '刘备', nMark: 9, nTitle: 0 }];
  reply('NET_COMM_TOURNAMENT_RANKING', { arr: ranking });
  expect([away(), asked().map(([name]) => name), PropDictModel.dictProp, UserInfoModel.nFieldMark]).toEqual([[], ['NET_COMM_WARROBRESULT'], { 43: 2, 34: 1 }, 509]);
  expect(model.rankingArr).toMatchObject([{ title: '灵兽之王', kills: 0, straight: 0 }, { nRank: 40, nMark: 9, title: '', kills: 300, straight: 3 }]);
});

test('whose city has no free soldiers is told so, and keeps his one chance', () => {
  for (const nArmNum of [0, 9]) reply('NET_COMM_TOURNAMENT_OWNERSUPPLY', { arr: [{ nGenID: 1, nArmNum }] });
  expect([hints, model.hasOwnSupply]).toEqual([['unionWarRoom_23'], true]);
});

test('whoever had waited for the tournament is at home once he leaves it', () => {
  reply('NET_COMM_ORDER_USER_JOIN', { nResult: 1, nKind: OrderDefine.orderkind.LINGSHOU_KIND, arrGen: [2, 3] });
  expect(away()).toEqual([2, 3]);
  reply('NET_COMM_FREEFIGHT_LEAVE', { nResult: 1 });
  expect([away(), OrderDataCache.instance.hasOrderKind(OrderDefine.orderkind.LINGSHOU_KIND)]).toEqual([[], false]);
});

test.each([
  ['without orders and gold the price is named', 0, -5, 0, 999_999, 'soul_pet_30'],
  ['with gold the reason is', 0, -5, 0, 1_000_000, 'Quenlor_Include_FreeFight_Gens'],
  ['a full field is told by the scene', 0, -8, 1, 0, undefined],
  ['who only watches pays nothing', 1, 0, 0, 0, undefined],
])('no entry for fighters: %s', (_, nIsWarch, nResult, nNpcCampaignTeam, nGold, hint) => {
  Object.assign(UserInfoModel.objCity, { nNpcCampaignTeam, nGold });
  ask('NET_COMM_FREEFIGHT_JOIN', { nIsWarch, gens: [], inspire: 0, secondCityId: 0 });
  reply('NET_COMM_FREEFIGHT_JOIN', { nResult, arrGen: [] });
  expect([away(), hints[0]]).toEqual([[], hint]);
});

test('a portrait that is refused changes nothing, a beast costs a talisman', () => {
  reply('NET_COMM_TOURNAMENT_RANK', { arr: [{ nRank: 3, strName: '刘备', nMark: 7, nGen: 11, nAward: 0, nTitle: 3 }] });
  reply('NET_COMM_TOURNAMENT_RANK_PIC', { nResult: -1, nType: 1004 });
  expect([model.ownTitle?.nGen, PropDictModel.dictProp[43]]).toEqual([11, 2]);
  reply('NET_COMM_TOURNAMENT_RANK_PIC', { nResult: 1, nType: 1004 });
  expect([model.getObjByTitle(3)?.nGen, PropDictModel.dictProp[43], model.getObjByTitle(4)]).toEqual([1004, 1, undefined]);
});

test('a soul pet strengthens every general once, and its next level is paid for', () => {
  const [general] = GeneralArrModel.arrGenerals;
  Object.assign(UserInfoModel, { nFieldMark: 500, nMoney: 20 });
  UserInfoModel.objCity.nGold = 9e6;
  PropDictModel.dictProp = { 7501: 2, 52: 30 };
  reply('NET_COMM_USER_PET_SKILL_INFO', { arr: [{ nSkillType: 7504, nSkillLevel: 2 }] });
  reply('NET_COMM_USER_PET_SKILL_ACTIVE', { nResult: 1, nSkillType: 7501, nSkillLevel: 1 });
  const before = general.nWit;
  // Its sacrifice is the other tiger.
  reply('NET_COMM_USER_PET_SKILL_UPGRADE', { nResult: 1, nSkillType: 7501, nSkillLevel: 2, nWarSoul: 0, nScore: 390 });
  const gain = (nLevel: number): number => gainOfSoulPet({ nType: 7501, nLevel })[1];
  expect(general.nWit - before).toBe(gain(2) - gain(1));
  expect([SoulPetModel.instance.soulpetArr, PropDictModel.dictProp, UserInfoModel.nFieldMark, UserInfoModel.nMoney]).toEqual([
    [{ nType: 7504, nLevel: 2 }, { nType: 7501, nLevel: 2 }], { 52: 8 }, 390, 20,
  ]);
});
