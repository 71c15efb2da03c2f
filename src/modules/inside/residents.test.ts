import { afterAll, expect, it, vi } from 'vitest';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { BuildingLandData } from '../../models/BuildingLandData';
import { Resource } from '../../rules/Resource';
import { pretendPage } from '../../platform/testing/page';
import { InsideMap } from './InsideMap';
import { BlinkMoveManager } from './views/BlinkMoveManager';
import { OrgResident } from './views/OrgResident';
import { ResidentOfficial, ResidentOldMan } from './views/residents';

pretendPage();
const setName = vi.spyOn(OrgResident.prototype, 'setName').mockImplementation(() => {});
const model = BuildingArrModel.getInstance();
afterAll(() => model.clear());

it('tells the view of the present lord alone', () => {
  const [former, present] = [0, 1].map(() => ({ dirChange: vi.fn(), AnimateEnd: vi.fn() }));
  const walks = new BlinkMoveManager();
  for (const view of [former, present]) walks.walkIn(view as never);
  walks.emit(BlinkMoveManager.MOVE_END);
  expect([former, present].map(({ dirChange }) => dirChange.mock.calls.length)).toEqual([0, 1]);
});

it('sends people from gate to gate, and from the doors of what is built', () => {
  Resource.saveRes('general_condition', { generals: { general: [{ nID: 1, strName: '曹操', nSex: 1 }, { nID: 2, strName: '貂蝉', nSex: 2 }] } });
  Resource.saveRes('building_condition', { rulebuildings: { building: [{ nType: 16, nAnimate: 0 }, { nType: 18, nAnimate: 2 }] } });
  const walks = new BlinkMoveManager();
  const route = (): unknown[] => walks.generateResd()!.arrRout;
  expect(walks.getPer()).toBeCloseTo(0.25);
  for (let i = 0; i < 50; i++) expect(route()).toEqual([expect.toBeOneOf([...InsideMap.arrExit]), InsideMap.ptCross, expect.toBeOneOf([...InsideMap.arrExit])]);

  const build = (nLandId: number, nBuildingType: number): void => model.pushBuilding(Object.assign(new BuildingLandData(), { nLandId, nBuildingType, nDBId: nLandId }));
  // The prefecture at the first door; an inn at the second, whose old people bear women's names.
  build(0, 16);
  build(3, 18);
  const dice = vi.spyOn(Math, 'random');
  dice.mockReturnValue(4.5 / 24);
  expect(walks.generateResd()).toBeInstanceOf(ResidentOfficial);
  dice.mockReturnValue(5.5 / 24);
  const old = walks.generateResd()!;
  expect([old instanceof ResidentOldMan, setName.mock.lastCall, old.arrRout[0]]).toEqual([true, ['貂蝉'], InsideMap.arrEntrance[1].entrance]);
});
