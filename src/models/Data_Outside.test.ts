import { beforeEach, expect, test, vi } from 'vitest';
import { WorldTimer } from '../core/WorldTimer';
import { Logger } from '../platform/Logger';
import { ConstantGlobal as C } from '../rules/ConstantGlobal';
import { Resource } from '../rules/Resource';
import { BuildingArrModel } from './BuildingArrModel';
import { Data_Outside } from './Data_Outside';
import { PropDictModel } from './PropDictModel';
import { ScinceDictModel } from './ScinceDictModel';
import { Dice } from './testing/dice';
import { serveRules } from './testing/rules';
import { UserInfoModel } from './UserInfoModel';

const BUILDINGS = [
  C.BUILDING_CAPTAIN, C.BUILDING_MARKET, C.BUILDING_TAX, C.BUILDING_STORE, C.BUILDING_CAMP, C.BUILDING_GARRISON, C.BUILDING_GENERAL, C.BUILDING_BUILDUP,
  C.BUILDING_RESERACH, C.BUILDING_HOSPITAL, C.BUILDING_ATK, C.BUILDING_TRANS, C.BUILDING_SOLDIERTRANS, C.BUILDING_INSPIRE, C.BUILDING_HOUSE,
];
const SCIENCES = [C.SCIENCE_BUILD, C.SCIENCE_RESEARCH, C.SCIENCE_WALKUP, C.SCIENCE_HOUSEUP, C.SCIENCE_CAMPAIGNTEAM];
const TOP = 20;

const levels = (type: number) => Array.from({ length: TOP }, (_, i) => ({
  // The archive may write a number as text.
  nUsage: i % 2 ? String(type + i * i) : type + i * i,
  nRice: 10 * (i + 1), nWood: '2.9', nIron: 0, nGold: 5, nPopulation: 7 * (i + 1), nProp: { _: i === 3 ? 200 : 0, $: { num: 2 } },
}));
serveRules({
  building_condition: BUILDINGS.map((nType) => ({ nType, arrRule: levels(nType) })),
  science_condition: SCIENCES.map((nType) => ({ nType, arrRule: levels(nType) })),
});
Resource.saveRes('Global', { res: { post_house_acc: '5' } });

const outside = Data_Outside.getInstance();
const lands = BuildingArrModel.getInstance();
const city = UserInfoModel.objCity;

/** The list of buildings, as the city's module applies it. */
function tellBuildings(list: readonly { nDBId: number; nLandId: number; nBuildingType: number; nLevel: number }[]): void {
  for (const { nDBId, nLandId, nBuildingType, nLevel } of list) {
    outside.update(nDBId, nLandId, nBuildingType, nLevel, 0, 0, true);
    outside.cityPropChange(nBuildingType, nLevel);
  }
}

function tellSciences(): void {
  outside.updateScience({ arrayScience: Object.values(ScinceDictModel.dictSciences).map(({ nType, nLevel }) => ({ nCityId: 1, nType, nLevel, nState: 0, nEndTime: 0 })) });
}

/** Enters the city: it starts from its base values. */
function enter(): void {
  city.clear();
  lands.clear();
  city.nSoldierTransTeam = city.nSoldierTransLv = city.nInspireLv = 0;
  city.nMaxRice = city.nMaxWood = city.nMaxIron = 1000;
  city.nTaxRate = 20;
}

beforeEach(() => {
  ScinceDictModel.clear();
  enter();
});

test('whatever is built, researched and torn down, the city is what it is to someone who has just entered', () => {
  const { roll, pick, seed } = new Dice();
  for (const nType of SCIENCES) outside.updateScience({ arrayScience: [{ nCityId: 1, nType, nLevel: 1, nState: 0, nEndTime: 0 }] });
  let id = 0;
  for (let step = 0; step < 1000; step++) {
    const land = pick(lands.arrBuildings);
    pick([
      function build() {
        const type = pick(BUILDINGS.filter((t) => !lands.getBuildingByType(t)));
        if (!type) return;
        outside.update(++id, type, type, 0, 1, 100, true);
        if (roll(3)) outside.completeLand(type);
        else outside.upgradeCancel(type);
      },
      () => land && land.nLevel < TOP && outside.completeLand(land.nLandId),
      () => land && outside.upgradeCancel(land.nLandId),
      // What a store made room for stays until the next visit.
      () => land && land.nBuildingType !== C.BUILDING_STORE && !roll(3) && outside.dismantleLand(land.nLandId),
      () => tellBuildings(lands.arrBuildings),
      () => tellSciences(),
      () => {
        const type = pick(SCIENCES);
        if (ScinceDictModel.dictSciences[type].nLevel < TOP) outside.completeScience(type);
      },
    ])();
    const before = JSON.stringify(city);
    const list = lands.arrBuildings;
    enter();
    outside.resetScience();
    tellBuildings(list);
    expect(Object.entries({ ...city, gains: 0 }), `SEED=${seed}, step ${step}`).toEqual(Object.entries({ ...JSON.parse(before), gains: 0 }));
  }
});

test('a list that comes anew leaves the harvest of a known farm as it was', () => {
  const tell = (id: number) => outside.update(id, 100 + id, 1, 3, 0, 0, false);
  tell(1).nHarvestTime = 5000;
  expect([tell(1), tell(2)].map(({ nHarvestTime }) => nHarvestTime)).toEqual([5000, 0]);
});

test('a building counts by its level, one under construction as level 1; a step is paid for', () => {
  tellBuildings([{ nDBId: 1, nLandId: 1, nBuildingType: C.BUILDING_CAPTAIN, nLevel: 0 }, { nDBId: 2, nLandId: 2, nBuildingType: C.BUILDING_GARRISON, nLevel: 3 }]);
  expect(city).toMatchObject({ nSatrapLv: 1, nBuiltUp: 16, nUnionTeam: 27, nUnionUp: 15 });
  outside.dismantleLand(1);
  expect(city).toMatchObject({ nSatrapLv: 0, nBuiltUp: 0, nUnionUp: 15 });

  Object.assign(city, { nRice: 100, nWood: 100, nGold: 100, nPopulatSpare: 100 });
  outside.sourceChange(C.BUILDING_CAMP, 0);
  expect(city).toMatchObject({ nRice: 90, nWood: 98, nGold: 95, nPopulatSpare: 93 });
  outside.sourceChange(C.BUILDING_CAMP, 3);
  expect(city).toMatchObject({ nRice: 50, nWood: 96, nGold: 90, nPopulatSpare: 86 });

  PropDictModel.dictProp = { 200: 3 };
  outside.propChange(C.BUILDING_CAMP, 2);
  expect(PropDictModel.dictProp).toEqual({ 200: 3 });
  outside.propChange(C.BUILDING_CAMP, 3);
  expect(PropDictModel.dictProp).toEqual({ 200: 1 });
  outside.propChange(C.BUILDING_CAMP, 3);
  expect(PropDictModel.dictProp).toEqual({});
});

test('teams on their way stay away when the buildings are told again', () => {
  tellBuildings([{ nDBId: 1, nLandId: 1, nBuildingType: C.BUILDING_TRANS, nLevel: 3 }]);
  city.nTransportTeam -= 2;
  tellBuildings(lands.arrBuildings);
  expect(city.nTransportTeam).toBe(city.nTransportLv - 2);
});

test('of two researches that are over, the later one is known', () => {
  const over = (nType: number, ago: number) => ({ nCityId: 1, nType, nLevel: 1, nState: 0, nEndTime: WorldTimer.seconds - ago });
  outside.updateScience({ arrayScience: [over(SCIENCES[0], 60), over(SCIENCES[1], 3600)] });
  const [later, earlier] = SCIENCES.map((type) => ScinceDictModel.dictSciences[type]);
  expect(Math.round((later.nEndTime - earlier.nEndTime) / 1000)).toBe(3540);
});

test('what makes no sense changes nothing and is logged', () => {
  tellBuildings([{ nDBId: 1, nLandId: 1, nBuildingType: C.BUILDING_CAMP, nLevel: 2 }]);
  const warn = vi.spyOn(Logger, 'warn').mockReturnValue();
  const all = () => JSON.stringify([city, lands.arrBuildings, ScinceDictModel.dictSciences, UserInfoModel.dictTimerCommand, UserInfoModel.arrTimerScience]);
  const before = all();
  for (const nonsense of [
    () => outside.upgradeLand(99, 10),
    () => outside.dismantleLand(99),
    () => outside.sourceChange(C.BUILDING_CAMP, TOP),
    () => outside.sourceChange(999, 0),
    () => outside.cityPropChange(999, 1),
    () => outside.completeScience(99),
    () => outside.updateScience({ arrayScience: [{ nCityId: 1, nType: C.SCIENCE_BUILD, nLevel: 'much' as unknown as number, nState: 1, nEndTime: 0 }] }),
  ]) {
    warn.mockClear();
    nonsense();
    expect(all(), String(nonsense)).toBe(before);
    expect(warn, String(nonsense)).toHaveBeenCalled();
  }
  vi.restoreAllMocks();
});
