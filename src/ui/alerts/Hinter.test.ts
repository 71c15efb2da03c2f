import { expect, test, vi } from 'vitest';
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { StageManager } from '../../core/StageManager';
import type { Label } from '../../platform/controls/Label';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { Hinter } from './Hinter';

vi.hoisted(() => vi.useFakeTimers());
pretendPage();

test('what joins others stays as long as if it stood alone', () => {
  StageManager.instance.init(Object.assign(new TestStage(), { stageWidth: 1000, stageHeight: 600 }) as never);
  LayerManager.instance.init();
  const layer = LayerManager.instance.getLayer(LayerType.EFFECT);
  const say = (...texts: string[]): void => texts.forEach((text) => Hinter.show(text));
  say('一', '二', '三', '四', '五');
  vi.advanceTimersByTime(1500);
  say('六', '七', '七');
  vi.advanceTimersByTime(1600);
  const seen = layer.children.filter(({ alpha }) => alpha === 1).map(({ children }) => (children as readonly Label[]).map(({ text }) => text).join());
  expect(seen).toEqual(['五,六,七 ×2']);
  vi.advanceTimersByTime(1000);
  expect(layer.numChildren).toBe(0);
});
