import { expect, it, vi } from 'vitest';
import { pretendPage, TestStage } from '../../platform/testing/page';
import type { BitmapMovie } from '../../ui/effects/BitmapMovie';
import { OutsideDataCache } from './OutsideDataCache';
import { ResourceType } from './ResourceType';
import { Corner } from './Corner';
import { Farmer } from './views/Farmer';
import type { FarmCorner } from './views/OutsideUtils';

vi.hoisted(() => vi.useFakeTimers());
pretendPage();

it('walks to his field, works, carries the harvest home, and vanishes when there is no more work', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const seconds = (count: number): void => void vi.advanceTimersByTime(count * 1000);
  ResourceType.init();
  const cache = OutsideDataCache.instance;
  cache.isFarmerPlaying = true;
  const [gate, bend, field] = [[0, 0], [72, 36], [36, 54]].map(([x, y]): FarmCorner => new Corner(x, y));
  bend.parent = gate;
  field.parent = bend;
  const farmer = new TestStage().addChild(new Farmer());
  farmer.targetCorner = field;
  const clothes = (): unknown => (farmer.getChildAt(0) as BitmapMovie).frames;
  const state = (): unknown[] => [farmer.visible, cache.animateFarmerNum, clothes()];

  farmer.changePlay();
  expect(state()).toEqual([false, 0, 'farmer_3_2']);
  field.resourceType = ResourceType.FOOD;
  field.delayTime = 1;
  farmer.changePlay();
  seconds(1.5);
  expect([...state(), farmer.alpha > 0 && farmer.alpha < 1]).toEqual([true, 0, 'farmer_3_2', true]);

  // Whoever leaves the fields meanwhile finds him again.
  farmer.onStop();
  seconds(5);
  farmer.changePlay();
  seconds(2.1);
  expect(state()).toEqual([true, 1, 'farmer_3_2']);
  seconds(7);
  expect([farmer.x, farmer.y, clothes()]).toEqual([field.x, field.y, 'farmer_4_2']);
  seconds(25.5);
  expect(clothes()).toBe('farmer_0_1');
  seconds(7);
  expect(clothes()).toBe('farmer_3_2');

  farmer.onStop();
  field.resourceType = -1;
  farmer.changePlay();
  expect([...state(), farmer.x, farmer.y]).toEqual([false, 0, 'farmer_3_2', gate.x, gate.y]);
  seconds(60);
  expect([...state(), vi.getTimerCount()]).toEqual([false, 0, 'farmer_3_2', 0]);
});
