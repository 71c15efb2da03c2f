import { expect, test } from 'vitest';
import { pretendPage } from '../../../platform/testing/page';
import { BattleWalker } from './BattleWalker';

pretendPage();

test.each([
  ['along the road', 100, 10, 'map_ctrl_army1_3', 1],
  ['back', -100, -10, 'map_ctrl_army1_3', -1],
  ['up', 100, -11, 'map_ctrl_army1_4', 1],
  ['straight up', 0, -50, 'map_ctrl_army1_4', -1],
  ['down and back', -1, 11, 'map_ctrl_army1_5', -1],
])('an army goes %s', (_name, x, y, frames, facing) => {
  const walker = new BattleWalker();
  walker.refresh({ x: 500, y: 300 }, { x: 500 + x, y: 300 + y });
  expect([walker._walker.frames, walker._walker.scaleX]).toEqual([frames, facing]);
});
