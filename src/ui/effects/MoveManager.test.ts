import { beforeEach, expect, test, vi } from 'vitest';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { BezierEffect } from './BezierEffect';
import { MoveManager, type PathEnd } from './MoveManager';

vi.hoisted(() => vi.useFakeTimers());
pretendPage();

const stage = new TestStage();
const walker = (): DisplayObject => stage.addChild(new DisplayObject());
const after = (ms: number) => vi.advanceTimersByTime(ms);

let paths: MoveManager;
let told: string[];
beforeEach(() => {
  paths = new MoveManager();
  told = [];
  paths.on('MoveEnd', () => told.push('corner'));
  paths.on('EffectEnd', (e: { data: PathEnd }) => told.push(`end ${e.data.id} ${e.data.paramObj}`));
});

test('a path takes its length at the given speed, and tells of its corners and its end', () => {
  const lead = walker();
  expect(paths.newMove([{ x: 0, y: 0 }], 50, [lead])).toBe(-1);
  expect(paths.newMove([{ x: 0, y: 0 }, { x: 30, y: 40 }, { x: 30, y: 140 }], 50, [lead], 2, false, undefined, 'rice')).toBe(1);
  after(1900);
  expect([lead.visible, lead.x]).toEqual([false, 0]);
  after(600);
  expect(lead.visible).toBe(true);
  expect(lead.y).toBeCloseTo(20, -1);
  after(600);
  expect(told).toEqual(['corner']);
  after(2000);
  expect(told).toEqual(['corner', 'corner', 'end 1 rice']);
  expect(lead.parent).toBeNull();
  expect(vi.getTimerCount()).toBe(0);
});

test('those who walk for a battle stay; those who are called off go without a word', () => {
  const [fighter, soldier, farmer] = [walker(), walker(), walker()];
  const way = [{ x: 0, y: 0 }, { x: 300, y: 0 }];
  paths.newMove(way, 300, [fighter, soldier], 0, false, 'battle', 7);
  const id = paths.newMove(way, 100, [farmer]);
  after(500);
  paths.removeEffById(id);
  expect(farmer.parent).toBeNull();
  after(3000);
  expect(told).toEqual(['corner', 'end 1 7']);
  expect([fighter.parent, fighter.x, soldier.x]).toEqual([stage, 300, 140]);
});

test('a curve bends towards its middle point', () => {
  const arrow = walker();
  const curve = new BezierEffect();
  curve.bezierTo(arrow, { x: 0, y: 0 }, { x: 100, y: 0 }, { x: 100, y: 100 }, 400);
  curve.factor = 0.5;
  expect([arrow.x, arrow.y]).toEqual([75, 25]);
  after(500);
  expect([arrow.x, arrow.y]).toEqual([100, 100]);
});
