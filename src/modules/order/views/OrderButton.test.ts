import { expect, test } from 'vitest';
import { asked } from '../../../net/testing/server';
import { pretendPage, TestStage } from '../../../platform/testing/page';
import { OrderButton } from './OrderButton';

pretendPage();

test('whoever opens a window for another level asks for that one alone', async () => {
  const button = new TestStage().addChild(new OrderButton());
  Object.assign(button, { kind: 3, level: 7 });
  await Promise.resolve();
  expect(asked()).toEqual([['NET_COMM_ORDER_USER_INFO', { kind: 3, level: 7 }]]);
});
