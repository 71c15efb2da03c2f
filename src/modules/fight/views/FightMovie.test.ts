/*
 * Plays whole battles against a pretended page with fake timers, so that minutes of fighting pass
 * at once, and checks what is left on the stage, in the cache and in the sounds. `play()` runs the
 * full sample to its end, while `playAll()` puts chosen actions in place of the report and looks
 * after six seconds. The cache and `FightConst` are shared by all tests, so each battle sets the
 * view it needs before `showArms()`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gatherTexts } from '../../../../tools/lang';
import { sampleFight } from '../../../../test/tour/sampleFight';
import { Picture } from '../../../platform/controls/Picture';
import { resources } from '../../../platform/resources';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { pretendPage, TestStage } from '../../../platform/testing/page';
import { LangPack2 } from '../../../rules/LangPack2';
import { Resource } from '../../../rules/Resource';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { FightConst } from '../FightConst';
import { FightDataCache } from '../FightDataCache';
import { FightReportVo } from '../FightReportVo';
import { filesOf } from '../files';
import { stepsOf } from '../steps';
import { FightMovie } from './FightMovie';
import { FightSkillText } from './passing';
import { Role } from './Role';

LangPack2.config(gatherTexts().Language);
vi.useFakeTimers();
beforeEach(pretendPage);

const cache = FightDataCache.instance;

/** Plays a battle with a step of every kind; gives the soldiers that are left on the screen and on paper. */
function play({ quick = true, generals = false, meanwhile = (_movie: FightMovie): void => {} }): [Record<number, number>, Record<number, number>] {
  // A fresh sample for each battle, as the movie keeps its place in the report on the fight
  // itself.
  const fight = sampleFight();
  const movie = new TestStage().addChild(new FightMovie());
  const ended = vi.fn();
  movie.on('ended', ended);
  FightConst.getInstance().quick = quick;
  // Emptied so that numbers from an earlier battle cannot pass for the result of this one.
  Object.assign(cache, { isActive: true, isHideGeneral: !generals, armyCurNumMap: {} });
  movie.showArms(fight);
  // Goes on second by second until the end is announced. The limit of 200 turns a battle that
  // hangs into a failure below instead of an endless loop.
  for (let seconds = 0; !ended.mock.calls.length && seconds < 200; seconds++) {
    vi.advanceTimersByTime(1000);
    meanwhile(movie);
  }
  expect(ended).toHaveBeenCalledOnce();
  // Everybody begins with his total, and each hit then overwrites it with what it leaves. The last
  // hit on an army therefore decides, and armies never hit keep their total.
  const left = Object.fromEntries([...fight.attacker, ...fight.defender].map(({ id, total }) => [id, total]));
  for (const { hits } of stepsOf(fight)) for (const { army, left: soldiers } of hits) left[army] = soldiers;
  return [{ ...cache.armyCurNumMap }, left];
}

test.each([
  ['at quick speed', {}],
  ['at normal speed', { quick: false }],
  ['in the view of the generals', { generals: true }],
  ['by who changes the view every second', {
    // The view is turned over after every second of the battle, so the figures are exchanged in
    // the middle of strikes and falls.
    meanwhile: (movie: FightMovie) => {
      cache.isHideGeneral = !cache.isHideGeneral;
      movie.changeRoleScene();
    },
  }],
])('a battle that is watched %s ends as its report says', (_, manner) => {
  const [shown, told] = play(manner);
  expect(shown).toEqual(told);
});

test('all that a battle shows and sounds was loaded before it', () => {
  Resource.saveRes('pet_condition', { pets: { pet: [{ nType: 4, nSkillType: 7515 }] } });
  // Collects each name the battle asks for, whether as an address, a load or a sound. `need` hands
  // the name back because `urlOf` must return a string.
  const needed = new Set<string>();
  const need = (name: string): string => (needed.add(name), name);
  const spies = [
    vi.spyOn(resources, 'urlOf').mockImplementation(need), vi.spyOn(resources, 'load').mockImplementation(async (name) => void need(name)), vi.spyOn(MusicPlayer, 'playEffect').mockImplementation(need),
  ];
  play({});
  const loaded = [...filesOf([sampleFight()]).values()].flatMap((files) => [...files]);
  // Only missing names count: files may be loaded that this battle never uses. An empty list is
  // compared instead of a yes or no, so a failure names the files.
  expect([...needed].filter((name) => !loaded.includes(name))).toEqual([]);
  for (const spy of spies) spy.mockRestore();
});

test('a battle that is stopped changes nothing any more, and the next one begins anew', () => {
  const fight = sampleFight(['strike', 'blade']);
  const movie = new TestStage().addChild(new FightMovie());
  Object.assign(cache, { isActive: true, isHideGeneral: true });
  movie.showArms(fight);
  vi.advanceTimersByTime(1000);
  movie.stop();
  // A copy, since comparing the map with itself would hold whatever happened to it.
  const stopped = { ...cache.armyCurNumMap };
  vi.advanceTimersByTime(20_000);
  expect(cache.armyCurNumMap).toEqual(stopped);
  // Back to the first action, or the second showing would go on from where the first was stopped.
  fight.currentReportIndex = 0;
  movie.showArms(fight);
  vi.advanceTimersByTime(2000);
  expect(cache.armyCurNumMap[33]).toBe(2300);
});

// `true` begins with the generals and changes to the soldiers, `false` the other way round. Army
// 31 is the one routed, so its plate must stay hidden in the new view too.
test.each([false, true])('who has fallen stays away when the view changes, from the generals: %s', (generals) => {
  const movie = new TestStage().addChild(new FightMovie());
  Object.assign(cache, { isActive: true, isHideGeneral: !generals });
  movie.showArms(sampleFight(['rout', 'strike']));
  vi.advanceTimersByTime(3000);
  cache.isHideGeneral = generals;
  movie.changeRoleScene();
  expect([11, 31].map((army) => movie.getArmy(army)!.plate.visible)).toEqual([true, false]);
});

/**
 * The actions are laid over fresh `FightReportVo` objects, so a test names only the fields that
 * matter to it.
 */
function playAll(actions: Partial<FightReportVo>[], generals = false): FightMovie {
  const movie = new TestStage().addChild(new FightMovie());
  Object.assign(cache, { isActive: true, isHideGeneral: !generals });
  movie.showArms(Object.assign(sampleFight([]), { battleReport: actions.map((action) => Object.assign(new FightReportVo(), action)) }));
  vi.advanceTimersByTime(6000);
  return movie;
}

/** The figures of army 33 that stand six seconds after these actions begin, of 8 men or one general, and whether ice lies on it. */
function seen(actions: Partial<FightReportVo>[], generals = false): [figures: number, ice: boolean] {
  // Relies on the order of an army's children: the side with the body comes first, the ice second.
  const [side, ice] = playAll(actions, generals).getArmy(33)!.children;
  // Fallen soldiers are known by their alpha, which drops to 0 some two seconds after the fall. A
  // general stays visible, so his `Role` is asked whether he lies.
  const stands = (figure: DisplayObject): boolean => !!figure.alpha && !(figure instanceof Role && figure.lies);
  return [side.alpha && side.children[0].children.filter(stands).length, ice instanceof Picture && ice.source === 'fight_ice_2' && ice.visible];
}

test('who recovers stands again and stays; on the fallen lies no ice', () => {
  const strike = { attkId: 11, defendId: 33, attHarm: 700 };
  const other = { ...strike, defendId: 34 };
  const tiger = { ...strike, hejiType: 3 };
  // A loss of 700 followed by a gain of 400 brings back the man who fell, so all 8 stand. The
  // tiger below does the same harm without the gain and leaves 7.
  expect(seen([{ ...strike, defSkill: 31, defParam: 400 }])).toEqual([8, false]);
  expect(seen([{ ...strike, attHarm: 9000, defSkill: 49, defParam: 400 }], true)).toEqual([1, false]);
  expect(seen([tiger])).toEqual([7, true]);
  // Ice from the first tiger must go when the second strike kills the rest, and must not come back
  // while the battle goes on with army 34.
  expect(seen([tiger, { ...tiger, attHarm: 9000 }, other, { ...other, round: 1 }])).toEqual([0, false]);
});

test.each([
  ['soldiers', 1, false, ['strike01']], ['archers', 8, false, ['gongjian1']], ['a catapult', 19, false, ['trebfire']], ['a pet', 40, false, []], ['a general', 8, true, []],
])('the sound with which %s strikes', (_, tId, generals, sounds) => {
  const fight = sampleFight([]);
  fight.attacker[0].tId = tId;
  fight.battleReport = [Object.assign(new FightReportVo(), { attkId: 11, defendId: 31, attHarm: 9 })];
  // Makes the choice among several strike sounds fall on the first, hence `strike01`.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const heard = vi.spyOn(MusicPlayer, 'playEffect').mockReset();
  Object.assign(cache, { isActive: true, isHideGeneral: !generals });
  new TestStage().addChild(new FightMovie()).showArms(fight);
  vi.advanceTimersByTime(1900);
  // The sounds are compared in order, so one too many fails as well. The pet and the general add
  // nothing, because `makeAttack()` plays a sound only for troops with a missile of their own.
  expect(heard.mock.calls.flat()).toEqual(['sk11', ...sounds]);
  vi.restoreAllMocks();
});

const strike = { attkId: 11, defendId: 31, attHarm: 9 };
test.each<[what: string, actions: Partial<FightReportVo>[], titles: string[]]>([
  ['two beasts, and who answers either', [
    { attkId: 12, attGodSkill: 5, godTargets: '31,32', defGodSkill: '13,0', attGodParam: '9,9' }, { attkId: 12, attGodSkill: 6, godTargets: '32,33', defGodSkill: '18,19', attGodParam: '9,9' },
  ], ['12 烛龙 应龙', '33 铁盾', '31 铁板阵']],
  ['a horse only where it hits', [{ ...strike, attSkill: 7, attHorseSkill: 6 }, { ...strike, attSkill: 7, attHorseSkill: 6, attHorseTarget: 32, attHorseHarm: 9 }], ['11 小月斩', '11 小月斩', '11 妖术']],
  ['the practice of a beast of the wild, but not its skills', [{ attkId: 20, defendId: 31, attHarm: 9 }, { attkId: 20, defendId: 31, attSkill: 7, attHarm: 9 }], ['20 霸气攻击']],
  ['nothing for a skill that nobody knows', [{ ...strike, attSkill: 999, defSkill: 998 }], []],
  ['a legion alone, without a horse', [{ ...strike, hejiType: 6, attGens: '12,13', attHorseSkill: 6 }], ['11 合击']],
])('titles name %s', (_, actions, titles) => {
  // Titles are read from the effect group in the order in which they stand there, with the army's
  // number before each, so a title over the wrong army fails too.
  const shown = playAll(actions)._effectGroup.children.filter((thing) => thing instanceof FightSkillText);
  expect(shown.map(({ army, text }) => `${army} ${text}`)).toEqual(titles);
});
