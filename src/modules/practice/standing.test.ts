import { expect, test } from 'vitest';
import { rules } from '../../../data/rules';
import { GeneralData } from '../../models/GeneralData';
import { PracticeData } from '../../models/PracticeData';
import { PracticeModel } from '../../models/PracticeModel';
import { serveRules } from '../../models/testing/rules';
import { nextGains, progressOf, realmState, standingOf } from './standing';

const { general_condition, general_practice_condition, general_breach_condition } = rules;
serveRules({ general_condition, general_practice_condition, general_breach_condition });
const [NORMAL, UPGRADE, LIGHTNING, RESCUE, BREAK, HEALING, SUCCESS] = [0, 1, 2, 3, 4, 5, 6];
const ZHAO_YUN = 34;

const somebody = (nLevel: number, nStatus: number, nDelay = 0): GeneralData => {
  PracticeModel.instance.practiceInfoDic[9] = Object.assign(new PracticeData(), { nGid: 9, nLevel, nStatus, nDelay });
  return Object.assign(new GeneralData(), { nId: 9, nType: ZHAO_YUN });
};

test('the ground shows how he stands; the end of a breakthrough until it was seen', () => {
  const model = PracticeModel.instance;
  const seen = (level: number, status: number, delay?: number) => standingOf(somebody(level, status, delay));
  expect([seen(4, NORMAL), seen(4, UPGRADE, 9), seen(10, LIGHTNING), seen(10, RESCUE, 9), seen(10, BREAK), seen(10, HEALING, 9), seen(10, SUCCESS)])
    .toEqual(['normalView', 'upgradeView', 'lightningView', 'rescueView', 'breakView', 'healingView', 'normalView']);
  // Nothing fits: nobody else's panel stays.
  expect(seen(10, LIGHTNING, 9)).toBeUndefined();
  model.practiceBreakFailDic[9] = model.practiceBreakSuccessDic[9] = true;
  expect([seen(10, SUCCESS), seen(10, BREAK)]).toEqual(['success', 'breakView']);
  model.practiceBreakSuccessDic = {};
  expect(seen(10, HEALING, 9)).toBe('fail');
  model.clearBreakFailStatus();
  expect(seen(10, HEALING, 9)).toBe('healingView');
});

test('the fuse burns from 0 to 1, whatever time the server tells', () => {
  // He takes four times as long as the rule says: 400 s for a tribulation, 640 s to heal.
  expect([progressOf(somebody(10, RESCUE, 100)), progressOf(somebody(10, HEALING, 480)), progressOf(somebody(4, UPGRADE, 1e6)), progressOf(somebody(4, NORMAL))]).toEqual([0.75, 0.25, 0, 0]);
});

test.each([[4, NORMAL], [9, NORMAL], [10, SUCCESS], [15, NORMAL]])('the next level brings what the ground promises at level %i', (level, status) => {
  const general = Object.assign(somebody(level, status), { nLevel: 50 });
  general.grow([300, 200, 250, 150, 333]);
  const [before, promised] = [[...general.stats], nextGains(general)];
  Object.assign(general.practiceData!, { nLevel: level + 1, nStatus: level === 9 ? LIGHTNING : NORMAL });
  PracticeModel.instance.practiceUpgradeComplete(general);
  expect(general.stats.map((stat, i) => stat - before[i])).toEqual(promised.map((gain) => expect.closeTo(gain)));
  expect(promised[0]).toBeGreaterThan(0);
});

test.each([
  [0, NORMAL, '..........', ''], [10, LIGHTNING, 'r.........', ''], [10, SUCCESS, 'b.........', '1'], [15, NORMAL, 'br........', '1'],
  [20, UPGRADE, 'bb........', '12'], [100, LIGHTNING, 'bbbbbbbbbr', '12345678910'],
])('at level %i in state %i the way up is %s', (level, status, way, skills) => {
  const realms = Array.from({ length: 10 }, (_, i) => realmState(i + 1, level, status));
  expect(realms.map(({ reached, broken }) => (broken ? 'b' : reached ? 'r' : '.')).join('')).toBe(way);
  expect(realms.map(({ learned }, i) => (learned ? i + 1 : '')).join('')).toBe(skills);
});
