/*
 * Follows the carts on the road: one arrives and pays, a second is sent out, and the cart of
 * another lord is robbed. Chance is held at one value from before the road is opened until the
 * battle is over, and then given back.
 */
import { expect, test, vi } from 'vitest';
import { passTime } from '../server/world/clock.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { game } from './game.ts';

test('a cart reaches its goal and brings its reward, the next one sets out, and another lord is robbed', async () => {
  const player = await game.enter('糜竺');
  const carts = player.page.locator('[data-view="EscortScene"] [data-view="EscortRole"]');
  await player.tap('WelcomeWnd._btnAdopt');
  // All others fail who lie in wait, so that every cart can still be robbed.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.7);
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('运输');
  await player.sees('EscortScene.txtCountDown');
  await expect.poll(() => carts.count()).toBeGreaterThan(5);
  await player.shot('escort-road');
  // Who has the screen read out hears what each ＋ asks for.
  for (const what of ['运输', '打劫']) await player.page.getByRole('button', { name: `使用1个灵珠增加一次${what}次数` }).waitFor();

  passTime(45);
  await player.sees('恭喜你，运输成功，获得');
  await player.shot('escort-reward');
  await player.tap('EscortTipsWnd.btnClose');

  await player.tap('EscortScene.btnEscort');
  // Either number will do, since a minute may have begun to run before the text is read.
  await expect.poll(() => player.text('EscortScene.txtCountDown')).toMatch(/^(99|100)分钟$/);
  expect(await player.text('EscortScene.txtEscortNum')).toBe('4');

  // The event is sent straight to the cart, so it arrives even if the cart moves or another one
  // covers it.
  await carts.filter({ hasNotText: '糜竺' }).last().dispatchEvent('click');
  await player.shot('escort-robbery');
  await player.tap('EscortInfoWnd._btnRob');
  await player.endBattle();
  chance.mockRestore();
  await player.sees('打劫');
  await player.shot('escort-robbed');
  await player.tap('EscortTipsWnd.btnClose');
  expect(await player.text('EscortScene.txtRobNum')).toBe('9');

  await player.tap('EscortScene.btnClose');
  // After the robbery no general may be left in state 2.
  expect(generalsOf(game.lord('糜竺')).some(({ nState }) => nState === 2)).toBe(false);
  expect(player.errors).toEqual([]);
});
