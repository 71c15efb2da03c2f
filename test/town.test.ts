/*
 * Plays two stories of the town in a real page, each with a lord of its own: a newcomer's first
 * visit, and the challenge and hiring of a god in the temple. The steps build on each other, as
 * each tap needs the window that the one before has opened. Results are checked on the screen and,
 * for the hired general, also in the server's state.
 */
import { expect, test } from 'vitest';
import { generalsOf } from '../server/lords/estate.ts';
import { game } from './game.ts';

test('a newcomer is led into the town, welcomed there once, and its masters open their workshops', async () => {
  const player = await game.enter('陆逊', 'desktop', 0);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('NewerIntroWnd');
  // Reads the guide's progress afresh from the page at every call.
  const step = () => player.page.evaluate(() => (window as any).classOf('NewerDataCache').instance.dlgNewerId as number);
  // Jumps over the earlier parts of the guide, so that the town's welcome is what comes next.
  await player.page.evaluate(() => [3, 10].forEach((at) => (window as any).classOf('NewerDataCache').instance.saveDlgNewerId(at)));
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('城镇');
  await player.sees('在城镇有多位高人');
  await player.shot('town-welcome');
  await player.tap('NpcTalkWnd._btnYes');
  // Answering the welcome moves the guide from the 10 saved above to 11.
  expect(await step()).toBe(11);

  await player.tap('装备师');
  await player.sees('EquipmentDivisionWnd');
  await player.page.keyboard.press('Escape');
  await player.tap('NewTownScene.btnQuit');
  await player.open('open_town', 4);
  await player.sees('NewTownScene');
  // On the second visit the talk must be absent from the page, not just hidden.
  expect(await player.find('NpcTalkWnd').count()).toBe(0);
  expect(player.errors).toEqual([]);
});

test('a god of the temple is beaten, and serves whoever beat him', async () => {
  const player = await game.enter('文聘');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('神将');
  await player.sees('神·张辽');
  // The next god stays hidden until this one is beaten; the end of the test sees him appear.
  expect(await player.find('神·周瑜').isVisible()).toBe(false);
  await player.tap('神·张辽');
  expect(await player.find('GodEvilGeneralWnd.ground').getAttribute('src')).toContain('god_shrine');
  expect(await player.find('GodEvilGeneralWnd.btnConscribe').isDisabled()).toBe(true);
  // What he would cost is told before he can be had.
  await player.find('GodEvilGeneralWnd.btnConscribe').hover({ force: true });
  await player.sees('BuyWingGodEvilTip');
  await player.tap('GodEvilGeneralWnd.btnChallege');
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
  await player.sees('FightScene');
  await player.shot('temple-fight');
  await player.hearOut();

  await player.tap('GodEvilGeneralWnd.btnConscribe');
  await player.tap('Alert._btnYes');
  await player.sees('成功招募武将神·张辽');
  // The array must match in length too, so this also fails if he was hired twice.
  expect(generalsOf(game.lord('文聘')).filter(({ strName }) => strName === '神·张辽')).toMatchObject([{ nLevel: 1 }]);
  // Disabled before the victory because he is unbeaten, and now again because he already serves.
  expect(await player.find('GodEvilGeneralWnd.btnConscribe').isDisabled()).toBe(true);
  await player.page.keyboard.press('Escape');
  await player.sees('神·周瑜');
  await player.shot('temple-next');
  expect(player.errors).toEqual([]);
});
