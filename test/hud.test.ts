import { afterAll, beforeAll, expect, test } from 'vitest';
import { openGame, type Device, type Game } from './play';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game.close());

test.each<Device>(['desktop', 'phone'])('on a %s the bars follow the scene, and every door of the hall can be tried', async (device) => {
  const player = await game.enter('刘玄德', device);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.sees('Operator.btnFight');
  await player.type('OperatorRightView.txtXPos', '700');
  await player.type('OperatorRightView.txtYPos', '3');
  await player.tap('OperatorRightView.btnJump');
  await expect.poll(() => player.find('OperatorRightView.txtXPos').inputValue()).toBe('599');
  await player.shot(`${device}-hud`);

  await player.tap('OperatorBottomView.btnZhengting');
  await player.sees('ZhengTingWnd');
  await player.shot(`${device}-hall`);
  expect(await player.find('Operator.btnFight').isVisible()).toBe(false);
  // Most of these modules are still to come: their doors stay shut, and nothing breaks.
  for (const door of ['btnZhengba', 'btnWangfei', 'btnJuexing', 'btnSaima', 'btnShenbing']) await player.tap(`ZhengTingWnd.${door}`);
  await player.tap('ZhengTingWnd._btnBack');
  await player.sees('Operator.btnFight');
  expect(player.errors).toEqual([]);
});
