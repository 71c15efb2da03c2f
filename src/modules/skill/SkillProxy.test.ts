import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WorldTimer } from '../../core/WorldTimer';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { reply } from '../../net/testing/server';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { PetProxy } from '../pet/PetProxy';
import { SkillEventType, type SkillOffer } from './SkillEventType';
import { SkillProxy } from './SkillProxy';

const [HERE, ELSEWHERE] = [1, 2];
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));

const item = (type: number, num: number) => ({ _: type, $: { num } });
const rule = { strName: '旋风斩', nTime: 10, nTopLV: 3, fUpgrade: '1.5', nProp: 2, nGold: 500 };
const levels = [1, 2, 3].map((nLevel) => ({ nLevel, nRate: 10 * nLevel, nTime: 20, nGold: 1000, nExperience: 300, nProp: item(9, nLevel), nProp2: item(98, 5) }));
serveRules({
  skill_condition: [{ ...rule, nType: 3, strDesc: '旋身挥刀，攻击力提升50%。' }, { ...rule, nType: 4, strDesc: '必中，无疑' }], skill_exp_condition: levels,
  pet_condition: [{ ...rule, nType: 3 }], pet_exp_condition: levels,
  prop: [{ nType: 7003, nOutput: 3, nKind: 6 }, { nType: 7503, nOutput: '3', nKind: 8 }, { nType: 7042, strName: '天机', nPrice: 15 }],
});
void SkillProxy.instance;
void PetProxy.instance;

const general = new GeneralData();
beforeEach(() => {
  Object.assign(general, { nId: 7, nCity: HERE, nExp: 900, arrSkill: undefined, arrPet: undefined });
  GeneralArrModel.arrGenerals = [general];
  Object.assign(UserInfoModel.objCity, { nId: HERE });
  UserInfoModel.nMoney = 100;
  SkillDictModel.clear();
  PropDictModel.dictProp = { 9: 50, 98: 50, 122: 2, 221: 2, 7000: 2, 7003: 2, 7040: 2, 7503: 2 };
  told.length = 0;
});
const spent = (): Record<number, number> => Object.fromEntries(Object.entries({ 9: 50, 98: 50, 122: 2, 221: 2, 7000: 2, 7003: 2, 7040: 2, 7503: 2 })
  .map(([type, num]) => [type, num - (PropDictModel.dictProp[Number(type)] ?? 0)]).filter(([, num]) => num));

test('a skill is learnt, rises and is forgotten, each at its price', () => {
  reply('NET_COMM_SKILL_TIEUP', { nCityId: HERE, nGenId: 7, nSkillId: 31, nPorpType: 7003, nResult: 1, nPos: 2 });
  reply('NET_COMM_SKILL_TIEUP', { nCityId: ELSEWHERE, nGenId: 7, nSkillId: 32, nPorpType: 7003, nResult: 1, nPos: 1 });
  const { [31]: skill } = SkillDictModel.dictSkill;
  expect([general.arrSkill, skill.nType, skill.nLv, skill.nPos, spent()]).toEqual([[31], 3, 1, 2, { 7003: 2 }]);

  // In a place of the practice it takes a second item; in his own it takes one.
  reply('NET_COMM_SKILL_UPGRADE', { nCityId: ELSEWHERE, nGenId: 7, nSkillId: 31, nExp: 600, nDelay: 0, nResult: 1 });
  expect([skill.nLv, general.nExp, spent()]).toEqual([2, 600, { 9: 4, 98: 5, 7003: 2 }]);
  skill.nPos = 1;
  reply('NET_COMM_SKILL_UPGRADE', { nCityId: HERE, nGenId: 7, nSkillId: 31, nExp: 300, nDelay: 0, nResult: 1 });
  expect([skill.nLv, spent()]).toEqual([3, { 9: 10, 98: 5, 7003: 2 }]);

  for (const nResult of [-100, 0]) reply('NET_COMM_SKILL_TIEOFF', { nGenId: 7, nSkillId: 31, nResult });
  reply('NET_COMM_SKILL_TAKEOFF', { nGenId: 7, nSkillId: 31, nSkillType: 0 });
  expect([general.arrSkill, told.slice(-3)]).toEqual([[31], ['box quenlor_data_LockerPw', 'quenlor_data_236_1', 'quenlor_data_249_3']]);
  reply('NET_COMM_SKILL_TAKEOFF', { nGenId: 7, nSkillId: 31, nSkillType: 7003 });
  expect([general.arrSkill, SkillDictModel.dictSkill, spent()]).toEqual([[], {}, { 9: 10, 98: 5, 7000: 1, 7003: 1 }]);
});

test('a pet is summoned, rises without a second item and leaves', () => {
  reply('NET_COMM_PET_TIEUP', { nCity: HERE, nGid: 7, nPetid: 41, nType: 7503, nResult: 1, nPos: 3 });
  const { [41]: pet } = SkillDictModel.dictPet;
  expect([general.arrPet, pet.nType, pet.nPos]).toEqual([[41], 3, 3]);
  reply('NET_COMM_PET_UPGRADE', { nCity: HERE, nGid: 7, nPetid: 41, nExperience: 500, nDelay: 0, nResult: 1 });
  reply('NET_COMM_PET_UPGRADE', { nCity: HERE, nGid: 7, nPetid: 41, nExperience: 1, nDelay: 0, nResult: 0 });
  expect([pet.nLv, general.nExp, spent()]).toEqual([2, 500, { 9: 4, 7503: 1 }]);
  reply('NET_COMM_PET_TAKEOFF', { nCity: HERE, nGid: 7, nPetid: 41, nPetPropType: 0 });
  expect(general.arrPet).toEqual([41]);
  reply('NET_COMM_PET_TIEOFF', { nCity: HERE, nGid: 7, nPetid: 41, nResult: 1 });
  expect([general.arrPet, SkillDictModel.dictPet, spent()]).toEqual([[], {}, { 9: 4, 122: 1, 7503: 1 }]);
});

test('wine wakes the skills of the city in which it is drunk', () => {
  WorldTimer.initTime(5e9);
  reply('NET_COMM_SKILL_INFO', { nCityId: HERE, arr: [31, 31].map((nSkillId) => ({ nSkillId, nGenId: 7, nSkillType: 3, nLevel: 2, nDelay: 80, nPos: 0 })) });
  expect([general.arrSkill, SkillDictModel.dictSkill[31].nLv]).toEqual([[31], 2]);
  reply('NET_COMM_SKILL_UNCOLD', { nCity: ELSEWHERE, nResult: 1 });
  expect([SkillDictModel.dictSkill[31].nDelay, told]).toEqual([80, []]);
  reply('NET_COMM_SKILL_UNCOLD', { nCity: HERE, nResult: 1 });
  expect([SkillDictModel.dictSkill[31].nDelay, told]).toEqual([0, ['quenlor_data_260']]);
});

test('the skill house offers its books in a few words, and asks ingots for a sign that the bag has not', () => {
  let offers: SkillOffer[] = [];
  GEventDispatcher.instance.addEventListener(SkillEventType.NET_COMM_SKILLHOUSE_REFRESH_REPLAY, ({ list }) => (offers = list), offers);
  reply('NET_COMM_SKILLHOUSE_REFRESH', { arr: [{ nId: 8, nType: 3, nKind: 1 }, { nId: 9, nType: 4, nKind: 2 }, { nId: 10, nType: 99, nKind: 1 }] });
  expect(offers.map(({ id, strDesc, status }) => [id, strDesc, status])).toEqual([['8', '旋身挥刀', 'Widget_SkillHouse_2'], ['9', '必中，无疑', 'Widget_SkillHouse_11']]);
  reply('NET_COMM_SKILLHOUSE_PROPREFRESH', { nCityId: ELSEWHERE, nResult: 1 });
  reply('NET_COMM_SKILLHOUSE_PROPREFRESH', { nCityId: HERE, nResult: 1 });
  expect([UserInfoModel.nMoney, told]).toEqual([85, ['Prop_use_message 1 天机']]);
});
