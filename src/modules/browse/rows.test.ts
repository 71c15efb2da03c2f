import { beforeAll, expect, test } from 'vitest';
import { gatherTexts } from '../../../tools/lang';
import { CityArrModel } from '../../models/CityArrModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { LangPack2 } from '../../rules/LangPack2';
import { Resource } from '../../rules/Resource';
import { buildingRows, generalRows, horseRows, queueRows, resourceRows, scienceRows, talentRows, type Row } from './rows';

const RED = 0xff0000;
const brief = (rows: Row[]) => rows.map(({ cityId, name, cells }) => [cityId, name, ...cells.map((cell) => (typeof cell === 'object' ? `${cell.text}!` : cell))]);

beforeAll(() => {
  LangPack2.config(gatherTexts().Language);
  Resource.saveRes('arms', { arms: { arm: [{ nType: 2, strName: '弓兵' }] } });
  CityArrModel.arrCitys = [7, 8].map((id) => ({ id, data: { strName: `城${id}`, nXPos: 120, nYPos: id } })) as never;
});

test('only the first line of a city names it', () => {
  const queue = queueRows({ arr: [{ nCityId: 7, arrQueue: [3725, 60, 60].map((nDelay, nId) => ({ nId, nArmType: 99, nArmsNum: 10 + nId, nDelay })) }, { nCityId: 8, arrQueue: [] }] });
  expect(brief(queue)).toEqual([[7, '城7', '--', 10, '1小时2分5秒'], [-1, '', '--', 11, '等待'], [-1, '', '--', 12, '等待']]);
  expect(queue[0].pos).toBe('(120,7)');
  expect(brief(buildingRows({ arr: [{ nCityId: 8, nTeam: 3, arrBuilding: [{ nDBId: 1, nType: 99, nLevel: 3, nDelay: 3600 }] }] }))).toEqual([[8, '城8(1/3)', '--', '3  → 4', '1小时0秒']]);
});

test('what needs attention is red', () => {
  const city = { nCityId: 7, nGold: 500, nRice: 500, nWood: 0, nIron: 499, nLoyal: 90, nPopulation: 1000, nMaxResource: 500 };
  const [{ cells, needy }] = resourceRows({ arr: [city] });
  expect([cells, needy]).toEqual([[500, { text: 500, color: RED }, { text: 0, color: RED }, 499, 90], { cityPop: 1000, cityRice: 500 }]);
  const horse = { nId: 1, nType: 1, strName: '赤兔', strGenName: '吕布', nLevel: 9, nUpTime: 59, nWaterTime: 0 };
  expect(brief(horseRows({ arr: [{ nCityId: 7, arrHorse: [{ ...horse, nState: 3 }, { ...horse, nState: 1 }] }] })).map((row) => row.slice(5))).toEqual([['怒气!', '--', '--'], ['升级!', '59秒', '--']]);
  const general = { nId: 1, nType: 1, strName: '吕布', nLevel: 9, nArmType: 0, nArmsNum: 0, nState: 2, nIsUpgrade: 0 };
  expect(brief(generalRows({ arr: [{ nCityId: 7, arrGeneral: [general] }] }))).toEqual([[7, '城7', '吕布', 9, '出征!', '--']]);
  const skills = talentRows('skill', { arr: [{ nCityId: 7, arrSkill: [{ genName: '吕布', genId: 1, genType: 1, genExp: 5, arrSkills: [{ nSkillId: 1, nSkill: 99, nLv: 10, nDelay: 0 }] }] }] });
  expect(brief(skills)).toEqual([[7, '城7', '吕布', '--', 10, 0, '--', '--']]);
});

test('of each city the running science is shown, else the last', () => {
  const science = ([nCityId, nState, nEndTime]: number[], nLevel: number) => ({ nType: 99, nCityId, nState, nEndTime, nLevel, nRestTime: 59 });
  ScinceDictModel.dictSciences = [[7, 0, 1e5], [7, 0, 3e5], [7, 1, 5e4], [7, 1, 9e5], [8, 0, 5e3], [8, 0, 9e3], [8, 0, 9001], [0, 1, 1]].map(science) as never;
  expect(scienceRows()).toEqual([]);
  UserInfoModel.dictTimerProp = { [ConstantGlobal.PROP_JINZHOUKA]: {} } as never;
  expect(brief(scienceRows())).toEqual([[7, '城7', '--', '2  → 3', '59秒'], [8, '城8', '--', '5级完成', '']]);
});
