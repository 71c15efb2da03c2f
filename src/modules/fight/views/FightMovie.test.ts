import { beforeEach, expect, test, vi } from 'vitest';
import { sampleFight } from '../../../../test/tour/sampleFight';
import { pretendPage, TestStage } from '../../../platform/testing/page';
import { FightConst } from '../FightConst';
import { FightDataCache } from '../FightDataCache';
import { stepsOf } from '../steps';
import { FightMovie } from './FightMovie';

beforeEach(() => {
  vi.useFakeTimers();
  pretendPage();
});

const cache = FightDataCache.instance;

/** Plays a battle with a step of every kind; gives the soldiers that are left on the screen and on paper. */
function play({ quick = true, generals = false, meanwhile = (_movie: FightMovie): void => {} }): [Record<number, number>, Record<number, number>] {
  const fight = sampleFight();
  const movie = new TestStage().addChild(new FightMovie());
  const ended = vi.fn();
  movie.on('ended', ended);
  FightConst.getInstance().quick = quick;
  Object.assign(cache, { isActive: true, isHideGeneral: !generals, armyCurNumMap: {} });
  movie.showArms(fight);
  for (let seconds = 0; !ended.mock.calls.length && seconds < 200; seconds++) {
    vi.advanceTimersByTime(1000);
    meanwhile(movie);
  }
  expect(ended).toHaveBeenCalledOnce();
  const left = Object.fromEntries([...fight.attacker, ...fight.defender].map(({ id, total }) => [id, total]));
  for (const { hits } of stepsOf(fight)) for (const { army, left: soldiers } of hits) left[army] = soldiers;
  return [{ ...cache.armyCurNumMap }, left];
}

test.each([
  ['at quick speed', {}],
  ['at normal speed', { quick: false }],
  ['in the view of the generals', { generals: true }],
  ['by who changes the view every second', {
    meanwhile: (movie: FightMovie) => {
      cache.isHideGeneral = !cache.isHideGeneral;
      movie.changeRoleScene();
    },
  }],
])('a battle that is watched %s ends as its report says', (_, manner) => {
  const [shown, told] = play(manner);
  expect(shown).toEqual(told);
});

test('a battle that is stopped changes nothing any more, and the next one begins anew', () => {
  const fight = sampleFight(['strike', 'blade']);
  const movie = new TestStage().addChild(new FightMovie());
  Object.assign(cache, { isActive: true, isHideGeneral: true });
  movie.showArms(fight);
  vi.advanceTimersByTime(1000);
  movie.stop();
  const stopped = { ...cache.armyCurNumMap };
  vi.advanceTimersByTime(20_000);
  expect(cache.armyCurNumMap).toEqual(stopped);
  fight.currentReportIndex = 0;
  movie.showArms(fight);
  vi.advanceTimersByTime(2000);
  expect(cache.armyCurNumMap[33]).toBe(2300);
});

test.each([false, true])('who has fallen stays away when the view changes, from the generals: %s', (generals) => {
  const movie = new TestStage().addChild(new FightMovie());
  Object.assign(cache, { isActive: true, isHideGeneral: !generals });
  movie.showArms(sampleFight(['rout', 'strike']));
  vi.advanceTimersByTime(3000);
  cache.isHideGeneral = generals;
  movie.changeRoleScene();
  expect([11, 31].map((army) => movie.getArmy(army)!.plate.visible)).toEqual([true, false]);
});
