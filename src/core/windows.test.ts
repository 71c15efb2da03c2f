import { beforeEach, expect, test, vi } from 'vitest';
import { DisplayObject } from '../platform/display/DisplayObject';
import { TouchPoint } from '../platform/display/events';
import { hand } from '../platform/hand';
import { registerClass } from '../platform/registry';
import { resources } from '../platform/resources';
import { pretendPage, TestStage } from '../platform/testing/page';
import { BaseMediator } from './BaseMediator';
import { GlobalModel } from './GlobalModel';
import { LayerManager } from './LayerManager';
import { LayerType } from './LayerType';
import { ModulePreloadManager } from './ModulePreloadManager';
import { OverLayer } from './OverLayer';
import { Scene } from './Scene';
import { session } from './session';
import { StageManager } from './StageManager';
import type { WinType } from './UIParam';
import { WindowBase } from './WindowBase';
import { WindowManager } from './WindowManager';
import { WndOpenUtils } from './WndOpenUtils';
import { WndUtils } from './WndUtils';

const scripts = vi.hoisted(() => ({ load: vi.fn(async (): Promise<unknown> => undefined) }));
vi.mock('./views', () => ({ loadViews: scripts.load }));

pretendPage();
StageManager.instance.init(Object.assign(new TestStage(), { stageWidth: 1000, stageHeight: 600, toStage: (box: DOMRect) => box }) as never);
LayerManager.instance.init();

/** What can be seen on a layer, from the lowest to the highest. */
const on = (layer: string): string[] =>
  LayerManager.instance.getLayer(layer).children.filter((view) => view.visible).map((view) => (view instanceof OverLayer ? 'veil' : view.constructor.name));

const filled: unknown[] = [];
class Letter extends WindowBase<string | number> {
  protected override updateWindow(data: string | number): void {
    filled.push(data);
  }
}
const LETTER: WinType<Letter> = 1;
class Question extends Letter {}
class World extends Scene {
  protected override _needCache = true;
}
class City extends Scene {}
class Camp extends Scene {}

const windows = WindowManager.instance;
beforeEach(() => {
  windows.closeAllWindow();
  filled.length = 0;
});

test('one veil lies beneath the top-most modal view', () => {
  const letter = windows.show(Letter, 1, { isModal: false });
  const question = windows.show(Question, 2);
  expect(on(LayerType.WINDOW)).toEqual(['Letter', 'veil', 'Question']);
  windows.close(letter);
  expect(on(LayerType.WINDOW)).toEqual(['veil', 'Question']);
  windows.show(Letter, 3, { isModal: false });
  expect(on(LayerType.WINDOW)).toEqual(['veil', 'Question', 'Letter']);
  windows.topWindow(question);
  expect(on(LayerType.WINDOW)).toEqual(['Letter', 'veil', 'Question']);
  windows.close(question);
  expect(on(LayerType.WINDOW)).toEqual(['Letter']);
  windows.show(letter, 4);
  expect(filled).toEqual([1, 2, 3, 4]);
});

test('a touch that was on its way meets neither what comes nor what goes by itself', () => {
  const lates = [false, true].flatMap((rests) => {
    Object.assign(hand, { rests, startled: undefined });
    const letter = windows.show(Letter, 1);
    const came = hand.isLate();
    hand.startled = undefined;
    windows.close(letter);
    return [came, hand.isLate()];
  });
  hand.rests = false;
  expect(lates).toEqual([false, false, true, true]);
});

test('of a window that comes by itself nothing is lost while it is filled', () => {
  const rests: boolean[] = [];
  class News extends WindowBase {
    protected override updateWindow(): void {
      rests.push(hand.rests);
    }
  }
  hand.rests = true;
  const news = windows.show(News);
  windows.show(news);
  news.visible = false;
  windows.show(news);
  hand.rests = false;
  expect(rests).toEqual([false, true, false]);
});

class Alarm extends Question {
  override get layer(): string {
    return LayerType.TOP;
  }
}

test('a window that has come beneath another one hears the keys when that leaves, each time', () => {
  const [alarm, letter] = [new Alarm(), new Letter()];
  const focus = vi.fn();
  letter.element.querySelector = () => ({ focus });
  for (const times of [1, 2]) {
    for (const view of [alarm, letter]) windows.show(view);
    alarm.close();
    expect(focus).toHaveBeenCalledTimes(times);
    letter.close();
  }
});

test('what cannot wait stands above all that opens later, and above a battle', () => {
  const alarm = windows.show(Alarm, 1);
  const letter = windows.show(Letter, 2);
  expect([on(LayerType.WINDOW), on(LayerType.TOP)]).toEqual([['Letter'], ['veil', 'Alarm']]);
  expect([alarm, letter].map((view) => windows.isTopWindow(view))).toEqual([true, false]);
  alarm.close();
  expect([on(LayerType.WINDOW), on(LayerType.TOP), windows.isTopWindow(letter)]).toEqual([['veil', 'Letter'], [], true]);
});

test('a touch beside a window closes it, but not one on a list that hangs over its edge, nor one that closes the list', () => {
  const letter = windows.show(Letter, 1);
  const list = letter.addChild(new DisplayObject());
  const { stage } = StageManager.instance;
  const closeList = (e: TouchPoint): void => {
    if (e.target !== stage) return;
    e.preventDefault();
    stage.off('begin', closeList);
  };
  stage.on('begin', closeList, undefined, 1);
  const isOpenAfter = (touched: DisplayObject): boolean => {
    touched.dispatch(new TouchPoint('begin', 900, 500, 0, true));
    return windows.hasWindow(letter);
  };
  expect([list, stage, stage].map(isOpenAfter)).toEqual([true, true, false]);
});

test('a window that closes itself can close the one that opened it, but never the oldest view', () => {
  const [letter, question] = [windows.show(Letter, 1), windows.show(Question, 2)];
  // Shown again, an open window takes the new data and comes forward.
  windows.show(letter, 3);
  expect([filled, on(LayerType.WINDOW)]).toEqual([[1, 2, 3], ['Question', 'veil', 'Letter']]);
  letter.close();
  windows.closePreWindow();
  expect(windows.hasWindow(question)).toBe(true);
});

test('scenes follow each other, and lead back the way they came', () => {
  const [world, city, camp] = [new World(), new City(), new Camp()];
  for (const scene of [world, city, city]) WndOpenUtils.showScene(scene);
  // A scene that is asked for again leaves nothing that the next switch would wait for.
  expect(windows.currentWaitToCloseScene).toBeUndefined();
  WndOpenUtils.showScene(camp);
  expect(on(LayerType.SCENE)).toEqual(['veil', 'Camp']);
  for (const expected of [city, world]) {
    (GlobalModel.instance.theScene as Scene).close();
    WndOpenUtils.showLastScene();
    expect([GlobalModel.instance.theScene, on(LayerType.SCENE).at(-1)]).toEqual([expected, expected.constructor.name]);
  }
  WndOpenUtils.showScene(city);
  WndOpenUtils.showScene(world);
  expect(on(LayerType.SCENE).filter((view) => view !== 'veil')).toEqual(['World']);
});

test('a scene that finds nothing to show leaves the player where he was, and his way back whole', () => {
  class Ruin extends Scene {
    protected override updateWindow(): void {
      WndOpenUtils.showLastScene();
    }
  }
  const [world, city] = [new World(), new City()];
  WndOpenUtils.forgetScenes();
  for (const scene of [world, city, new Ruin()]) WndOpenUtils.showScene(scene);
  for (const expected of [city, world]) {
    expect(GlobalModel.instance.theScene === expected).toBe(true);
    expect([on(LayerType.SCENE), windows.currentWaitToCloseScene]).toEqual([['veil', expected.constructor.name], undefined]);
    WndOpenUtils.showLastScene();
  }
});

test('a module whose script has not come is tried again at the next touch; who left meanwhile finds nothing opened', async () => {
  vi.spyOn(resources, 'loadGroup').mockResolvedValue(true);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  registerClass('Letter', Letter);
  const missScript = vi.fn();
  session.current = { missScript } as never;
  new (class Post extends BaseMediator {
    constructor() {
      super();
      this.bind('post', { 1: 'Letter' });
    }
  })().init();
  const ask = async (data: string, script: Promise<unknown>, meanwhile = () => {}): Promise<void> => {
    scripts.load.mockReturnValueOnce(script);
    WndUtils.openByEvent('post', LETTER, data);
    meanwhile();
    await new Promise((done) => setTimeout(done));
  };
  await ask('a', Promise.reject(new Error('no way')));
  await ask('b', Promise.reject(new Error('no way')));
  expect([filled, missScript.mock.calls]).toEqual([[], [[false], [true]]]);
  await ask('c', Promise.resolve(), () => ModulePreloadManager.instance.dropHeld());
  expect(filled).toEqual([]);
  await ask('d', Promise.resolve());
  expect(filled).toEqual(['d']);
});

test('requests for a module wait for its resources, one module at a time and in their order', async () => {
  for (const type of [Letter, Question]) registerClass(type.name, type);
  const arrive: Record<string, (whole: boolean) => void> = {};
  const loadGroup = vi.spyOn(resources, 'loadGroup').mockImplementation((group) => new Promise((done) => (arrive[group] = done)));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const land = async (group: string, whole = true): Promise<void> => {
    await vi.waitFor(() => arrive[group](whole));
    await new Promise((done) => setTimeout(done));
  };
  class Mail extends BaseMediator {
    constructor(event: string, view: string) {
      super();
      this.bind(event, { 1: view }, `${event}Res`);
    }
  }
  for (const [event, view] of [['mail', 'Letter'], ['help', 'Question']]) new Mail(event, view).init();

  WndUtils.openByEvent('mail', LETTER, 'a');
  WndUtils.openByEvent('help', LETTER, 'b');
  WndUtils.autoSwitchByEvent('mail', 1);
  WndUtils.openByEvent('mail', LETTER, 'c');
  expect([filled, loadGroup.mock.calls]).toEqual([[], [['mailRes']]]);
  await land('mailRes');
  expect([filled, on(LayerType.WINDOW)]).toEqual([['a', 'c'], ['veil', 'Letter']]);
  // What does not come keeps nobody waiting.
  await land('helpRes', false);
  expect([filled, on(LayerType.TOP)]).toEqual([['a', 'c', 'b'], []]);
  WndUtils.closeByEvent('help', 1);
  WndUtils.openByEvent('help', LETTER, 'd');
  expect([filled.at(-1), loadGroup.mock.calls.length]).toEqual(['d', 2]);
});

// Not to be run, but to be compiled: a window is given what its view reads, and nothing else.
export function typed(): void {
  // @ts-expect-error A letter says something.
  WndUtils.openByEvent('mail', LETTER);
  // @ts-expect-error It is no list.
  WndUtils.openByEvent('mail', LETTER, ['a']);
  // @ts-expect-error Nobody would read this.
  WndUtils.openByEvent('mail', 2, 'a');
}
