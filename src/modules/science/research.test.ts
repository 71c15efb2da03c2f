import { beforeEach, expect, test, vi } from 'vitest';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { BuildingLandData } from '../../models/BuildingLandData';
import { ScienceData } from '../../models/ScienceData';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { serveRules } from '../../models/testing/rules';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { researchNeeds, researchTime, sciencesOf } from './research';

vi.spyOn(TimeUtils, 'getLen').mockImplementation(String);
const step = (nLevel: number, needed: number) => ({ nLevel, nGold: 100 * nLevel, nTime: 1000 * nLevel, nBuilding: { _: 28, $: { lv: needed } }, nScience: { _: nLevel === 2 ? 3 : -1, $: { lv: 1 } } });
serveRules({
  science_condition: [41, 3, 0, 13, 14].map((nType) => ({ nType, strName: `科技${nType}`, nTopLv: 2, arrRule: [step(1, 1), step(2, 6)] })),
  building_condition: [{ nType: 28, strName: '太学院', nTopLv: 30, bCanBuildMore: 0, arrRule: [] }],
});

const science = (nType: number, nLevel: number, nState = 0): ScienceData => Object.assign(new ScienceData(), { nType, nLevel, nState });

beforeEach(() => {
  ScinceDictModel.dictSciences = { 0: science(0, 1, 1), 3: science(3, 0) };
  Object.assign(UserInfoModel.objCity, { nGold: 200, nResearchUp: 15 });
  UserInfoModel.nTreasureScienceUp = 10;
  BuildingArrModel.getInstance().arrBuildings = [Object.assign(new BuildingLandData(), { nBuildingType: 28, nLevel: 5 })];
});

test('what is being researched stands first; what is not known yet is there too', () => {
  expect([0, 1, 2].map((category) => sciencesOf(category).map(({ nType }) => nType))).toEqual([[0, 3, 13], [41], [14]]);
});

test.each([
  [0, [['gold', true], ['building', true]]], [1, [['gold', true], ['building', false], ['science', false]]], [2, undefined],
])('a science at level %i needs', (level, needs) => {
  expect(researchNeeds(science(0, level))?.map(({ name, met }) => [name, met])).toEqual(needs);
});

test('an academy and treasures shorten the research', () => {
  expect(researchTime(science(0, 1))).toBe('1600');
});
