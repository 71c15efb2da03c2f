import { expect, test } from 'vitest';
import { passTime, until } from '../server/world/clock.ts';
import { bag, generalsOf } from '../server/lords/estate.ts';
import orders from '../server/modules/order.ts';
import { citiesOf } from '../server/world/cities.ts';
import { NetCmd } from '../src/net/NetCmd';
import { game } from './game';
import type { Player } from './play';

/** Goes to a second of the contest that has begun at eight in the evening. */
const go = (second: number): void => passTime(Math.round(until(20 + second / 3600)));
const count = (player: Player, look: string): Promise<number> => player.page.locator(`.contender${look}`).count();

test('whoever has reserved a place finds his army in the middle of the fights, and leaves it there', async () => {
  await game.prepare('赵季重');
  const lord = game.lord('赵季重');
  passTime(until(20) - 60);
  const gens = generalsOf(lord).filter(({ nCity, nPos, nArmsNum }) => nCity === citiesOf(lord)[0].id && nPos >= 0 && nArmsNum).map(({ nId }) => nId);
  expect(orders.NET_COMM_ORDER_USER_JOIN(lord, { city: citiesOf(lord)[0].id, kind: 2, level: 0, gens, inspire: 0, secondCityId: 0 }).nResult).toBe(1);
  bag(lord).delete(43);
  // The second round has been fought for half a minute.
  go(730);
  const player = await game.enter('赵季重');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.open('open_compete', 1);
  await player.tap('CompeteIntro.watchBtn');
  await expect.poll(() => count(player, '.beaten')).toBe(16);
  expect([await count(player, ''), await count(player, '.mine')]).toEqual([32, 1]);
  // The next result is lost on its way. The last two still fight before his eyes.
  await player.page.evaluate((result) => {
    const server = (window as any).classOf('Server').instance;
    server.executeCallback = (command: number, ...rest: unknown[]) => (command === result ? delete server.executeCallback : Object.getPrototypeOf(server).executeCallback.call(server, command, ...rest));
  }, NetCmd.NET_COMM_COMPETE_SETOVER);
  go(792);
  await expect.poll(() => player.page.evaluate(() => Object.hasOwn((window as any).classOf('Server').instance, 'executeCallback'))).toBe(false);
  go(882);
  await expect.poll(() => count(player, '.beaten')).toBe(30);
  go(972);
  await player.page.locator('.contender.clashing').first().waitFor({ state: 'attached' });
  await player.tap('CompeteScene.btnClose');
  await player.sees('您的军队留在场中');
  expect([generalsOf(lord).filter(({ nState }) => nState === 2).length, player.errors]).toEqual([gens.length, []]);
});

test('the arena, from the door to the champion, and the next contest from the stands', async () => {
  passTime(until(20) + 60);
  const player = await game.enter('刘玄德');
  const out = () => generalsOf(game.lord('刘玄德')).filter(({ nState }) => nState === 2).length;
  await player.tap('WelcomeWnd._btnAdopt');
  const join = async (): Promise<void> => {
    await player.open('open_compete', 1);
    await player.tap('CompeteIntro.joinBtn');
    await player.tap('BattleCampaignWnd.btnSelectAll');
    await player.tap('BattleCampaignWnd.btnOk');
    await player.page.locator('.contender.mine').waitFor({ state: 'attached' });
  };
  await join();
  await player.tap('CompeteScene.btnClose');
  await player.sees('席位不再保留');
  await join();
  // A key does not give up his place.
  await player.page.keyboard.press('Escape');
  expect(out()).toBeGreaterThan(0);

  go(601);
  await player.sees('欢迎来到新比武大会');
  await expect.poll(() => count(player, '')).toBe(32);
  for (const [i, round] of ['八强赛', '四强赛', '半决赛', '决赛'].entries()) {
    go(702 + 90 * i);
    await player.sees(`${round}结束倒计时`);
    await expect.poll(() => count(player, '.beaten')).toBe(32 - 32 / 2 ** (i + 1));
  }
  // Nobody waits here until the last fight has been looked at.
  await player.page.evaluate(() => void ((window as any).classOf('CompeteDataCache').instance.showRankDelay = 500));
  go(1020);
  await player.page.locator('.contender.champion').waitFor({ state: 'attached' });
  await player.sees('冠 军');
  expect([out(), await count(player, '.beaten')]).toEqual([0, 31]);
  await player.sees('CompeteRecordItem');
  await player.shot('arena-record');
  await player.page.locator('[data-view="CompeteRecordWnd"] .close').click();
  await player.tap('CompeteScene.btnClose');
  await player.sees('WorldmapScene');

  passTime(until(20.5) + 60);
  await player.open('open_compete', 1);
  await player.tap('CompeteIntro.watchBtn');
  await player.page.locator('.contender').first().waitFor({ state: 'attached' });
  expect([await count(player, '.mine'), await count(player, '.beaten'), await player.find('CompeteField.controller').isVisible()]).toEqual([0, 0, false]);
  // Whoever never hears the last result sees the champion all the same.
  await player.page.evaluate((result) => {
    const server = (window as any).classOf('Server').instance;
    let results = 0;
    server.executeCallback = (command: number, ...rest: unknown[]) => (command === result && ++results === 5) || Object.getPrototypeOf(server).executeCallback.call(server, command, ...rest);
    (window as any).classOf('CompeteDataCache').instance.showRankDelay = 500;
  }, NetCmd.NET_COMM_COMPETE_SETOVER);
  go(1800 + 1020);
  await player.page.locator('.contender.champion').waitFor({ state: 'attached' });
  expect(await player.text('CompeteVictoryLogo.lblvictor')).not.toBe('');
  await player.page.locator('[data-view="CompeteRecordWnd"] .close').click();
  await player.tap('CompeteScene.btnClose');
  await player.sees('WorldmapScene');
  expect(player.errors).toEqual([]);
});
