import { beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../../data/rules';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { CityArrModel } from '../../models/CityArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PracticeModel } from '../../models/PracticeModel';
import { PracticeUtils } from '../../models/PracticeUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { generalRecord } from '../../models/testing/generals';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { updatePos } from '../../models/hall/roster';
import { NetCmd } from '../../net/NetCmd';
import { reply, sent } from '../../net/testing/server';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import { GeneralEventType } from '../general/GeneralEventType';
import { PracticeMediator } from './PracticeMediator';
import { PracticeProxy } from './PracticeProxy';
import { sendTempering, temper as askToTemper } from './steps';

const [HERE, ELSEWHERE, ZHAO_YUN, HERB, PILL] = [3, 4, 34, 39, 98];
const words: Record<string, string> = { command_40: '元宝', GenStarUpgrade_GenSoul: '将魂' };
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => words[key] ?? key);
const { prop, general_condition, general_exp_condition, general_title_condition, general_practice_condition, general_breach_condition, general_awaken_condition } = rules;
serveRules({ prop, general_condition, general_exp_condition, general_title_condition, general_practice_condition, general_breach_condition, general_awaken_condition });
void PracticeProxy.instance;
PracticeMediator.instance.init();

const model = PracticeModel.instance;
const [NORMAL, UPGRADE, LIGHTNING, RESCUE, BREAK, HEALING, SUCCESS] = [0, 1, 2, 3, 4, 5, 6];
const he = () => GeneralArrModel.getGeneralById(9)!;
const info = (nLevel: number, nStatus = NORMAL, nCuitiNum = 2, nCityId = HERE): void =>
  reply('NET_COMM_PRACTICE_INFO', { nCityId, arr: [{ nGid: nCityId === HERE ? 9 : 10, nLevel, nStatus, nDelay: nStatus % 2 && 90, nPropNum: 3, nCuitiNum, nPower: 0, nForce: 0, nWit: 0, nCommand: 0, nSpeed: 0 }] });

beforeEach(() => {
  GeneralArrModel.clear();
  model.clear();
  PropDictModel.clear();
  Object.assign(UserInfoModel, { nMoney: 100 });
  Object.assign(UserInfoModel.objCity, { nId: HERE, nGold: 9e8 });
  updatePos([generalRecord(9, { nType: ZHAO_YUN, nCity: HERE, nLevel: 42 }), generalRecord(10, { nType: 3, nCity: ELSEWHERE, nLevel: 30 })]);
  PropDictModel.dictProp = { [HERB]: 50, [PILL]: 50 };
  PropDictModel.dictSoul = { 3: 3 };
  sent();
});

test('a tempering costs by what it gives, and a level by who he is', () => {
  info(4);
  expect([model.getCuitiAddProperty(he()), model.getCuitiXiandanNum(he()), model.getCuitiSoulNum(he()), model.getCuitiGoldNum(he())]).toEqual([3.35, 6, 5, 400000]);
  PropDictModel.dictProp[HERB] = 5;
  const costs = () => PracticeUtils.costsOf(ZHAO_YUN, Ini_Rules.ruleGeneralPracticeDic[5]!);
  expect(PracticeUtils.shortfall(costs())).toMatchObject({ ingots: 61, lacking: { name: '将魂' }, text: '61元宝，3将魂，5仙草' });
  PropDictModel.dictProp = {};
  PropDictModel.dictSoul = { 3: 9 };
  expect(PracticeUtils.shortfall(costs())).toMatchObject({ ingots: 160, lacking: { name: '仙草' }, text: '160元宝，4将魂' });
});

test('he rises to the end of a realm, is tried, fails, heals and breaks through; he grows by the level alone', () => {
  info(9);
  const [force, wit] = [he().nForce, he().nWit];
  const stand = { nGenId: 9, nLevel: 9, nResult: 1 };
  model.upgradeUseMoneyDic[9] = 61;
  const { items: [herbs], gold } = PracticeUtils.costsOf(ZHAO_YUN, Ini_Rules.ruleGeneralPracticeDic[10]!);
  reply('NET_COMM_PRACTICE_UPGRADE_START', { ...stand, cityId: HERE, nStatus: UPGRADE, nDelay: 0 });
  expect([UserInfoModel.nMoney, PropDictModel.dictProp[HERB], UserInfoModel.objCity.nGold, model.arrTimerPractice.map(({ nDelay }) => nDelay)]).toEqual([39, 50 - herbs.needed, 9e8 - gold.needed, [1]]);

  const shown = vi.fn();
  GEventDispatcher.instance.addEventListener(GeneralEventType.REFRESH_GENERAL_VIEW, shown, shown);
  reply('NET_COMM_PRACTICE_UPGRADE_FINISH', { ...stand, nCityId: HERE, nLevel: 10, nStatus: LIGHTNING, nDelay: 0, nExp: 77, nCuitiNum: 4 });
  const grown = () => [he().nForce - force, he().nWit - wit].map((gain) => Number(gain.toFixed(3)));
  expect(shown).toHaveBeenCalled();
  expect([grown(), he().nExp, he().practiceData!.nCuitiNum, model.isCanRescue(he().practiceData)]).toEqual([[4.92, 4.1], 77, 4, true]);

  const ten = { ...stand, nLevel: 10 };
  reply('NET_COMM_RESCUE_UPGRADE_START', { ...ten, cityId: ELSEWHERE, nStatus: RESCUE, nDelay: 400 });
  expect([UserInfoModel.objCity.nGold, he().practiceData!.nDelay]).toEqual([9e8 - gold.needed, 400]);
  reply('NET_COMM_RESCUE_UPGRADE_ACC', { ...ten, nCity: HERE, nStatus: RESCUE, nProp: 52, nNum: 2, nDelay: 0 });
  expect(he().practiceData!.nPropNum).toBe(1);
  reply('NET_COMM_RESCUE_UPGRADE_FINISH', { ...ten, nStatus: BREAK, nDelay: 0, nExp: 78 });
  expect(model.isCanBreak(he().practiceData)).toBe(true);

  reply('NET_COMM_PRACTICE_RESCUE_BREACH', { ...ten, nResult: -1, nStatus: HEALING, nDelay: 640, nCuitiNum: 4 });
  expect([model.isBreakFailStatus(9), model.arrTimerPractice.length]).toEqual([true, 1]);
  reply('NET_COMM_HEALING_UPGRADE_FINISH', { ...ten, nStatus: BREAK, nDelay: 0, nExp: 79 });
  const before = he().nForce;
  reply('NET_COMM_PRACTICE_RESCUE_BREACH', { ...ten, nStatus: SUCCESS, nDelay: 5, nCuitiNum: 4 });
  // The level gave nothing again, but its skill is awake now.
  expect([he().nForce - before, model.isBreakSuccessStatus(9), model.isBreakFailStatus(9), model.isCanUpgrade(he().practiceData)]).toEqual([Math.floor((4 * he().nQuick) / 10), true, false, true]);
});

test('whoever gives a general one small pill too many reads why', () => {
  const told: string[] = [];
  GlobalMessage.getInstance().display = (text) => told.push(text);
  info(4, UPGRADE);
  const give = (nResult: number, nNum: number): void => {
    ask('NET_COMM_PRACTICE_UPGRADE_ACC', { nGenId: 9, prop: 52, num: 1 });
    reply('NET_COMM_PRACTICE_UPGRADE_ACC', { nResult, nCity: HERE, nGenId: 9, nLevel: 4, nStatus: UPGRADE, nDelay: 60, nProp: 52, nNum });
  };
  give(1, 3);
  expect(told).toEqual([]);
  give(-1, 0);
  expect(told).toEqual(['practice_rationed']);
});

test('a tempering is paid once, and a second one waits for its answer', () => {
  info(4);
  UserInfoModel.objCity.nGold = 0;
  askToTemper(he());
  expect(sent()).toEqual([]);
  UserInfoModel.objCity.nGold = 9e8;
  const temper = () => sendTempering(he(), 12);
  temper();
  temper();
  expect(sent()).toEqual([[NetCmd.NET_COMM_PRACTICE_CUITI, UserInfoModel.nId, HERE, 9]]);
  const { nForce, nWit } = he();
  reply('NET_COMM_PRACTICE_CUITI', { nResult: 1, nCityId: HERE, nGenId: 9, nCuitiNum: 1, nPower: 1, nForce: 2, nWit: 3, nCommand: 4, nSpeed: 5, nIsAwake: 0 });
  expect([he().nForce - nForce, he().nWit - nWit, PropDictModel.dictProp[PILL], UserInfoModel.objCity.nGold, UserInfoModel.nMoney]).toEqual([2, 3, 44, 9e8 - 400000, 88]);
  temper();
  expect(sent()).toHaveLength(1);
  // On another page, in a city that this one has never seen.
  delete model.practiceInfoDic[9];
  reply('NET_COMM_PRACTICE_CUITI', { nResult: 1, nCityId: ELSEWHERE, nGenId: 9 });
  expect(sent()).toEqual([[NetCmd.NET_COMM_PROPHOLDING, UserInfoModel.nId]]);
});

test('another city\'s countdown runs on', () => {
  info(4, UPGRADE);
  info(2, HEALING, 2, ELSEWHERE);
  info(4, UPGRADE);
  expect(model.arrTimerPractice.map(({ nGid }) => nGid)).toEqual([10, 9]);
});

test('a realm needs companions, a second level a king city', () => {
  CityArrModel.hasKingCity = false;
  info(1, NORMAL, 1);
  expect([model.isKingCityUpgradeLimit(he()), model.isKingCityCuitiLimit(he())]).toEqual([true, true]);
  info(20, BREAK);
  expect(model.isUpgradeGenLimit(he())).toBe(true);
  info(2);
  expect([model.isKingCityUpgradeLimit(he()), model.isUpgradeGenLimit(he())]).toEqual([false, false]);
});
