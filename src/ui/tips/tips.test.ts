import { beforeEach, expect, test, vi } from 'vitest';
import { WorldTimer } from '../../core/WorldTimer';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { BuildingLandData } from '../../models/BuildingLandData';
import { CityInfo } from '../../models/CityInfo';
import { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { HorseArrModel } from '../../models/HorseArrModel';
import { HorseData } from '../../models/HorseData';
import { PropDictModel } from '../../models/PropDictModel';
import { ScienceData } from '../../models/ScienceData';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { SkillData } from '../../models/SkillData';
import { SkillDictModel } from '../../models/SkillDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { LangPack2 } from '../../rules/LangPack2';
import { gatherTexts } from '../../../tools/lang';
import { pretendPage } from '../../platform/testing/page';
import { ArmyConditionTip } from './ArmyConditionTip';
import { BuiltConditionTip } from './BuiltConditionTip';
import { EquipTip } from './EquipTip';
import { HorseTip } from './HorseTip';
import { LinesTip, type TipHead, type TipLine } from './LinesTip';
import { ScienceConditionTip } from './ScienceConditionTip';
import { SkillTip } from './SkillTip';

pretendPage();
vi.stubGlobal('Text', class {});
LangPack2.config(gatherTexts().Language);

const BARRACKS = 22;
const HOUSE = 17;
const none = { _: -1, $: { lv: 0 } };
const item = (type: number, num: number) => ({ _: type, $: { num } });
const goods = (n: number) => ({ nRice: n, nWood: n, nIron: n, nGold: n });
const step = (nPopulation: number, more = {}) => ({ ...goods(50), nPopulation, nTime: 900, nBuilding: none, ...more });
const troops = { strName: '兵', nLife: 1, nAttack: 1, nRecovery: 1, nSpeedUp: '80', nConsume: 1, nWeight: 1, nSpeed: 1, nWit: 1, nTime: 300, ...goods(100) };
serveRules({
  arms: [
    { ...troops, nType: 1, nBuilding: none, nScience: none },
    // The archive may write its numbers as text.
    { ...troops, nType: 2, nBuilding: { _: `${HOUSE}`, $: { lv: '3' } }, nScience: none },
    { ...troops, nType: 3, nBuilding: { _: BARRACKS, $: { lv: 3 } }, nScience: { _: 5, $: { lv: 2 } } },
  ],
  building_condition: [
    { nType: HOUSE, strName: '民居', bCanBuildMore: 1, nTopLv: 3, arrRule: [step(10), step(30), step(30)] },
    { nType: BARRACKS, strName: '军营', bCanBuildMore: 0, nTopLv: 1, arrRule: [step(10)] },
  ],
  science_condition: [{ nType: 5, strName: '骑术', nTopLv: 2, arrRule: [step(0, { nScience: none }), step(0, { nScience: none, nGold: 101 })] }],
  equip: [{ nType: 1100, nKind: 1, nBind: 1, nLevel: 1 }, { nType: 1101, nKind: 1, nBind: 0, nLevel: 9 }],
  equip_upgrade: [{ nLevel: 3, nGold: 2, nExp: 1, fModulus: 1, nPropType: 9 }],
  prop: [{ nType: 1101, strName: '剑', strIntro: '', nPic: 1 }, { nType: 9, strName: '灵珠' }],
  horse_condition: [{ nID: 1, nBind: 0, nHeadPic: 1, nMoney: 1, fForceAdd: 3, fWitAdd: 3, fPowerAdd: 3, fCommAdd: 3, fSpeedAdd: 3, nTopLv: 9, fUpgrade: 2.5, strIntro: '' }],
  horse_exp_condition: [{ nLevel: 2, nRice: 30, nProp: item(0, 0) }, { nLevel: 9, nRice: 1, nProp: item(9, 4) }],
  skill_condition: [{ nType: 1, strName: '必闪', strDesc: '', nPic: 1, nTime: 10, nTopLV: 4, fUpgrade: 2, nProp: 3 }],
  skill_exp_condition: [{ nLevel: 3, nRate: 20, nTime: 30 }, { nLevel: 4, nRate: 25, nTime: 30, nGold: 40, nExperience: 500, nProp: item(9, 2) }],
  general_condition: [{ nID: 7, nSkillRate: 5 }],
});

let head: TipHead;
let lines: TipLine[];
const fill = vi.spyOn(LinesTip.prototype as unknown as { fill(head: TipHead, ...blocks: TipLine[][]): boolean }, 'fill').mockImplementation((top, ...blocks) => {
  [head, lines] = [top, blocks.flat()];
  return lines.every(({ met }) => met !== false);
});

/** The lines that ask for something; a minus stands before what is lacking. */
const asked = (): string[] => lines.filter(({ met }) => met !== undefined).map(({ text, met }) => (met ? text : `-${text}`));
const texts = (): string[] => [...(head.lines ?? []), ...lines].map(({ text, extra = '', more = '' }) => text + extra + more);

beforeEach(() => {
  fill.mockClear();
  UserInfoModel.objCity = Object.assign(new CityInfo(), { ...goods(100), nPopulatSpare: 15, nTrainUp: 50, nBuiltUp: 30 });
  UserInfoModel.nTreasureBuildUp = 20;
  const building = (nBuildingType: number, nLevel: number) => Object.assign(new BuildingLandData(), { nBuildingType, nLevel });
  BuildingArrModel.getInstance().arrBuildings = [building(HOUSE, 1), building(BARRACKS, 2), building(HOUSE, 3), building(BARRACKS, 9)];
  ScinceDictModel.dictSciences = { 5: Object.assign(new ScienceData(), { nLevel: 2 }) };
  PropDictModel.dictProp = {};
  GeneralArrModel.arrGenerals = [Object.assign(new GeneralData(), { nId: 1, nType: 7, strName: '赵云', nExp: 300 })];
});

test('troops, buildings and sciences are checked against what the city has', () => {
  const troop = new ArmyConditionTip();
  expect(troop.fillAndCheck(1)).toBe(true);
  expect(texts()).toContain('速度：180');
  expect(texts()).toContain('所需时间：3分20秒');
  // Of houses the highest counts, of barracks the first: a city has but one.
  expect([troop.fillAndCheck(2), asked().at(-1)]).toEqual([true, '建筑前提：民居(等级3)']);
  expect([troop.fillAndCheck(3), asked().slice(-2)]).toEqual([false, ['-建筑前提：军营(等级3)', '科技前提：骑术(等级2)']]);
  UserInfoModel.objCity.nIron = 99;
  expect([troop.fillAndCheck(1), asked()]).toEqual([false, ['粮食：100', '木材：100', '-铁锭：100', '黄金：100']]);

  const building = new BuiltConditionTip();
  expect([building.fillAndCheck(HOUSE, 1), asked().at(-1)]).toEqual([false, '-空闲人口：20']);
  UserInfoModel.objCity.nPopulatSpare = -5;
  expect([building.fillAndCheck(HOUSE, 2), asked().at(-1)]).toEqual([true, '空闲人口：0']);
  expect(texts()).toContain('升级时间：10分0秒');
  expect([building.fillAndCheck(BARRACKS, 1), texts()]).toEqual([false, ['该建筑已经升至最高级，不能再进行升级。']]);

  const science = new ScienceConditionTip();
  for (const [level, met] of [[0, true], [1, false], [2, false]] as const) expect([science.fillAndCheck(5, level), science.onlyCheck(5, level)]).toEqual([met, met]);
});

test('gear tells its state, and what its next level takes from who wears it', () => {
  const piece = new EquipmentData(4, 1101, 0, 30, -1, 2, 20, 0, 0, 0, 0, 2, 0);
  EquipmentDictModel.dictEquipment = { 4: piece };
  const tip = new EquipTip();
  const show = () => {
    tip.show({ equipId: 4, kindId: 1, equipTypeId: 1101, forHorse: false, lv: 2 });
    return [head.ink, ...asked()];
  };
  expect(show()).toEqual(['bad']);
  expect(texts()).toEqual(['装备类型：武器', '属性加成：武力+20', '等级要求：最低等级9', '需要绑定：否', '耐久度：0/30', '炼化次数：2 次', '说明：']);
  piece.nEnduring = 1;
  piece.nTieGen = 1;
  // 20 points of strength, which weigh 1.3: 52 gold, 26 experience.
  expect(show()).toEqual(['gold', '黄金：52', '武将经验：26', `-宝物：灵珠×${piece.upgradeProp()}`]);
  expect(texts()).toContain('升级效果：武力+3');
  PropDictModel.dictProp = { 9: 99 };
  piece.nCombine = 0;
  expect(show()[3]).toBe(`宝物：灵珠×${piece.upgradeProp()}`);
  expect(head.ink).toBe('plain');
  piece.nLv = 72;
  expect([...show(), texts().at(-1)]).toEqual(['plain', '该装备已是最高等级。']);
});

test('a horse shows what it gives with its gear, and while it is enraged what that adds', () => {
  const horse = new HorseData();
  horse.setData(3, 1, 1, '小<b>', 1, 0, 12.5, 0, 0, 0, 60, 3, false, 0, 0);
  Object.assign(horse, { nAtkAdd: 3, nAtkAdd_Sword: 1, nAtkAdd_Wing: 1 });
  HorseArrModel.arrHorses = [horse];
  const tip = new HorseTip();
  tip.show({ horseId: 3 });
  expect(head.name).toBe('小<b>1级');
  expect(texts()).toContain('加武：17.5(5)+3.8潜能：3');
  expect(asked()).toEqual(['粮食：60']);
  horse.nLevel = 8;
  tip.refresh();
  expect(asked()).toEqual(['粮食：2', '-灵珠：4']);
  horse.nGenId = -1;
  tip.refresh();
  expect([asked(), texts()[0]]).toEqual([[], '骑乘武将：无']);
});

test('a skill works more often with its general, who also pays for its next level', () => {
  SkillDictModel.dictSkill = { 8: new SkillData(8, 1, 1, 3, 70, WorldTimer.getTime() - 5000) };
  const tip = new SkillTip();
  tip.show({ gen: 1, skill: 8, type: 6 });
  expect(texts().slice(0, 3)).toEqual(['发动几率：25%', '冷却时间：7分0秒', '解冻时间：1分5秒']);
  expect([...asked(), tip.btnLvUp.enabled]).toEqual(['黄金：80', '-武将经验：1000', '-宝物前提：灵珠×6', false]);
  PropDictModel.dictProp = { 9: 6 };
  tip.show({ gen: 0, skill: 8, type: 6 });
  expect([texts()[0], ...asked(), tip.btnLvUp.enabled]).toEqual(['发动几率：20%', '黄金：80', '武将经验：1000', '宝物前提：灵珠×6', true]);
  SkillDictModel.dictSkill[8].nLv = 4;
  tip.refresh();
  expect([texts().at(-1), tip.btnLvUp.enabled]).toEqual(['技能已升至最高级', false]);
});
