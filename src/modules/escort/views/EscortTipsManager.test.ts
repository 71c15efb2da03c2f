import { expect, test } from 'vitest';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { TouchPoint } from '../../../platform/display/events';
import { pretendPage, TestStage } from '../../../platform/testing/page';
import { EscortTipsManager } from './EscortTipsManager';

pretendPage();

test('a tip stands beside its cart, within the road, until the pointer leaves or another comes', () => {
  const road = Object.assign(new TestStage(), { width: 500, height: 300 });
  const cart = (x: number): DisplayObject => Object.assign(new DisplayObject(), { x, y: 250, globalToLocal: (atX: number, atY: number) => ({ x: atX, y: atY }) });
  const tip = (): DisplayObject => Object.assign(new DisplayObject(), { width: 120, height: 80 });
  const [near, far, first, second] = [cart(-40), cart(400), tip(), tip()];
  const tips = EscortTipsManager.instance;

  tips.addTips(near, first, road);
  expect([first.parent, first.x, first.y]).toEqual([road, 0, 220]);
  near.dispatch(new TouchPoint('hover', 100, 10, 0));
  expect(first.x).toBe(69);

  tips.addTips(far, second, road, 20);
  near.dispatch(new TouchPoint('hover', 100, 10, 0));
  expect([first.parent, second.x]).toEqual([null, 380]);
  far.dispatch(new TouchPoint('out', 0, 0, 0));
  expect(second.parent).toBeNull();
});
