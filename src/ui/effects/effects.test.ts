import { afterEach, expect, test, vi } from 'vitest';
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { StageManager } from '../../core/StageManager';
import { TimerManager } from '../../core/TimerManager';
import { DisplayObject } from '../../platform/display/DisplayObject';
import type { Stage } from '../../platform/display/Stage';
import { resources } from '../../platform/resources';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { BubbleObj } from './BubbleObj';
import { EffectManager } from './EffectManager';
import { ArrowEffer, CircleEffer } from './pointers';
import { Shaker } from './Shaker';
import { UIEffectManager } from './UIEffectManager';

vi.hoisted(() => vi.useFakeTimers());
pretendPage();

const sheets = { fish_bubble: [37, 37], animation_mergeEff: [1600, 400, [200, 200, 12]], gold_1: [2560, 720, [320, 240, 24]] } as const;
resources.configure('', { pictures: { effects: sheets }, files: {}, groups: {} });
vi.spyOn(resources, 'load').mockImplementation(async (name) => (name in sheets ? ({} as never) : undefined));

const stage = new TestStage();
StageManager.instance.init(Object.assign(stage, { stageWidth: 1000, stageHeight: 600 }) as unknown as Stage);
LayerManager.instance.init(stage);
const layer = LayerManager.instance.getLayer(LayerType.EFFECT);
const manager = EffectManager.instance;
const thing = () => Object.assign(new DisplayObject(), { width: 40, height: 40 });
const after = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

afterEach(() => {
  // Whatever has played leaves nothing on the stage and no clock running.
  expect(layer.numChildren).toBe(0);
  expect(TimerManager.instance.count).toBe(0);
  expect(vi.getTimerCount()).toBe(0);
});

test('two things part, meet and become one; the one that remains is given back as it was', async () => {
  const [one, other] = [thing(), thing()];
  const told = vi.fn();
  manager.createEffect('COMPOSE', 1, [one, other], { sourceX: 100, sourceY: 300, toX: 500, toY: 200, moveDistance: 40, enlargeScale: 2 }, told);
  await after(0.55);
  expect([one.x, other.x, one.y]).toEqual([460, 540, 200]);
  await after(1.2);
  expect([one.parent, other.x, other.anchorOffsetX]).toEqual([null, 520, 20]);
  expect(layer.numChildren).toBe(2); // with the burst
  await after(1.7);
  expect(told).not.toHaveBeenCalled();
  await after(0.3);
  expect(told).toHaveBeenCalledOnce();
  expect([other.anchorOffsetX, other.scaleX]).toEqual([0, 1]);
});

test('a bubble that rises by itself begins again below, and again', () => {
  const bubble = new BubbleObj(3, 10, 10);
  bubble.reset();
  const heights = Array.from({ length: 200 }, () => (bubble.movbulb(), bubble.y));
  const starts = heights.filter((y, i) => i === 0 || y > heights[i - 1]);
  expect(starts).toHaveLength(4);
  expect(Math.min(...starts)).toBeGreaterThan(600);
  expect(heights[1] - heights[0]).toBe(-12);
});

test('what flies has left the screen when its end is told', async () => {
  const bird = thing();
  const parents: unknown[] = [];
  manager.createEffect('FLY', 0.5, [bird], { sourceX: 0, sourceY: 0, toX: 10, toY: 10 }, () => parents.push(bird.parent));
  await after(0.6);
  expect(parents).toEqual([null]);
});

test('gold rains for its time and then falls out of sight; bubbles stop when they are told to', async () => {
  manager.createEffect('RAINGOLD', 2);
  manager.createEffect('BUBBLE');
  await after(2);
  expect(layer.numChildren).toBeGreaterThan(0);
  await after(28);
  manager.stopEffect('BUBBLE');
  await after(20);
});

test('a second gold animation takes the place of the first, and goes by itself', async () => {
  const window = stage.addChild(Object.assign(new DisplayObject(), { width: 300, height: 201 }));
  UIEffectManager.instance.goldEff(window);
  await after(0.3);
  UIEffectManager.instance.goldEff(window, 2, 10, -5);
  expect(window.children.map(({ x, y }) => [x, y])).toEqual([[160, 95]]);
  await after(1.8);
  expect(window.numChildren).toBe(1);
  await after(1);
  expect(window.numChildren).toBe(0);
});

test('an arrow hangs where its target does, and a ring stays behind it', () => {
  const gate = stage.addChild(new DisplayObject());
  Object.assign(gate, { horizontalCenter: 0, top: 20 });
  ArrowEffer.start(gate, 5, 5, -30);
  const arrow = stage.children.at(-1)!;
  expect([arrow.horizontalCenter, arrow.top, arrow.left, arrow.bottom]).toEqual([0, -10, undefined, undefined]);
  Object.assign(gate, { x: 30, y: 40 });
  for (const y of [1, 2]) CircleEffer.start(gate, 10, y);
  const ring = stage.getChildAt(stage.getChildIndex(gate) - 1)!;
  expect([ring.x, ring.y, ring.visible]).toEqual([40, 42, true]);
  CircleEffer.stop(gate);
  expect(ring.visible).toBe(false);
});

test('a shaken thing stands where it stood', async () => {
  const gate = stage.addChild(Object.assign(thing(), { x: 30, y: 40 }));
  const told = vi.fn();
  Shaker.start(gate, 30, 5, 2, told);
  await after(0.2);
  expect([gate.x, gate.y]).not.toEqual([30, 40]);
  await after(0.2);
  expect(told).toHaveBeenCalledExactlyOnceWith(gate);
  expect([gate.x, gate.y]).toEqual([30, 40]);
});
