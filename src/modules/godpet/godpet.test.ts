import { beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../../data/rules';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GodPetModel } from '../../models/GodPetModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PracticeData } from '../../models/PracticeData';
import { PracticeModel } from '../../models/PracticeModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillData } from '../../models/SkillData';
import { SkillDictModel } from '../../models/SkillDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { updatePos } from '../../models/hall/roster';
import { generalRecord } from '../../models/testing/generals';
import { serveRules } from '../../models/testing/rules';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { GodpetEventType } from './GodpetEventType';
import { GodpetProxy } from './GodpetProxy';
import { strengthsOf, termsOf } from './mounts';

const { pet_adopt_condition, pet_condition, prop, horse_condition, store_prop, general_condition, general_exp_condition, general_title_condition, general_practice_condition, general_breach_condition } = rules;
serveRules({ pet_adopt_condition, pet_condition, prop, horse_condition, store_prop, general_condition, general_exp_condition, general_title_condition, general_practice_condition, general_breach_condition });
const said: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => (said.push(key), `${key} ${args.join()}`.trim()));
void GodpetProxy.instance;

const [ELIXIR, PEARL] = [121, 147];
const model = GodPetModel.instance;
const ask = (command: number, ...values: number[]): void => void Server.instance.send(command, [1, 3, ...values]);

beforeEach(() => {
  PropDictModel.dictProp = { [ELIXIR]: 100, [PEARL]: 50 };
  UserInfoModel.nMoney = 1500;
  said.length = 0;
  reply('NET_COMM_PET_ADOPT_INFO', { arr: [[1, 2], [2, 1], [3, 0], [11, 0], [12, 0]].map(([nAdoptId, nStatus]) => ({ nAdoptId, nStatus, nAdoptPet: 0 })) });
});

test('each kind is adopted stage by stage, and pays for the stage that was asked for', () => {
  expect([model.getNextAdoptType(1), model.getNextAdoptType(2), model.isCanAdoptByType(2), model.isCanAdoptByType(11)]).toEqual([2, 11, true, false]);
  const adopted: object[] = [];
  GEventDispatcher.instance.addEventListener(GodpetEventType.NET_COMM_PET_ADOPT_ADD_REPLAY, (news) => adopted.push(news), adopted);
  ask(NetCmd.NET_COMM_PET_ADOPT_ADD, 3);
  ask(NetCmd.NET_COMM_PET_ADOPT_ADD, 2);
  reply('NET_COMM_PET_ADOPT_ADD', { nResult: -1, nPetType: 0 });
  expect(PropDictModel.dictProp[ELIXIR]).toBe(100);
  reply('NET_COMM_PET_ADOPT_ADD', { nResult: 1, nPetType: 7523 });
  expect([PropDictModel.dictProp, model.getNextAdoptType(1), adopted]).toEqual([{ [ELIXIR]: 90, [PEARL]: 50, 7523: 1 }, 3, [{ stage: 2, nPetType: 7523 }]]);
  for (const { nType } of pet_adopt_condition) expect(model.getShowGodPetArr(nType).length).toBeGreaterThan(0);
});

test('a beast that flies keeps its place, under another id', () => {
  updatePos([generalRecord(9, { nType: 34, nCity: 3, nLevel: 42 })]);
  const general = GeneralArrModel.getGeneralById(9)!;
  general.arrPet = [70, 71];
  SkillDictModel.dictPet[70] = new SkillData(70, 9, 3, 20, 50, 1, 4);
  ask(NetCmd.NET_COMM_PET_FLY, 9, 70);
  reply('NET_COMM_PET_FLY', { nResult: 1, nCity: 3, nGid: 9, nPetid: 88, nPetType: 38, nPetLv: 2 });
  // 10 × 2
  expect([general.arrPet, SkillDictModel.dictPet[88], PropDictModel.dictProp[PEARL]]).toMatchObject([[71, 88], { nType: 38, nLv: 2, nPos: 4, nDelay: 0 }, 30]);
});

test('divine beasts ask for the level of everybody in the formation, immortal ones for the practice of some', () => {
  UserInfoModel.objCity.nId = 3;
  updatePos([generalRecord(9, { nCity: 3, nLevel: 42, nPos: 0 }), generalRecord(10, { nCity: 3, nLevel: 1, nPos: -1 })]);
  PracticeModel.instance.practiceInfoDic[10] = Object.assign(new PracticeData(), { nLevel: 5, nStatus: PracticeModel.PRACTICE_STATUS_UPGRADE });
  expect([3, 4].map((stage) => model.isCanRecruitGod(stage))).toEqual([true, false]);
  expect([11, 12].map((stage) => model.isCanRecruitSky(stage))).toEqual([true, false]);
  expect([35, 36].map((type) => model.isSkyPet(type))).toEqual([false, true]);
});

test('a mount of the gods is paid and stands in the stable', () => {
  reply('NET_COMM_GOD_HORSE_BUY', { nResult: 1, nType: 903, nPayType: 1, nHorseId: 5 });
  expect([UserInfoModel.nMoney, HorseArrModel.hasHorseByType(903), said[0]]).toEqual([500, true, 'godhorse_2']);
  reply('NET_COMM_GOD_HORSE_BUY', { nResult: -1, nType: 904, nPayType: 1, nHorseId: 0 });
  expect([UserInfoModel.nMoney, said.at(-1)]).toEqual([500, 'quenlor_data_210_1']);
  expect([strengthsOf(903), termsOf(903)]).toEqual(['gen_5+36 gen_3+36 gen_4+36 gen_6+72 command_48+36 ', 'godhorse_1 结晶']);
});
