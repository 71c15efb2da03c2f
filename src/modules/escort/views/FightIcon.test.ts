import { expect, test, vi } from 'vitest';
import { StageManager } from '../../../core/StageManager';
import { pretendPage } from '../../../platform/testing/page';
import { FightIcon } from './FightIcon';

pretendPage();
const { prototype } = StageManager;
vi.spyOn(prototype, 'stageWidth', 'get').mockReturnValue(1200);
vi.spyOn(prototype, 'stageHeight', 'get').mockReturnValue(600);

test.each([
  [500, 300, [420, 300]],
  [1090, 590, [905, 546]],
  [500, -20, [420, 0]],
])('a pointer at %i, %i has the fight beside it, and on the stage', (x, y, place) => {
  const icon = new FightIcon();
  icon.onMouseMove(x, y);
  expect(icon.x).toBe(-1000);
  icon.display();
  icon.onMouseMove(x, y);
  expect([icon.x, icon.y]).toEqual(place);
});
