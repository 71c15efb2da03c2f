import { expect, test, vi } from 'vitest';
import { Hall } from '../server/war/rooms';
import { allianceNamed, join, lordOf } from '../server/lords/unions';
import { game } from './game';
import type { Player } from './play';

/** In the page: how many of the player's generals are not at home. */
const away = (player: Player): Promise<number> =>
  player.page.evaluate(() => (window as any).classOf('GeneralArrModel').arrGenerals.filter(({ nState }: { nState: number }) => nState === 2).length);
const members = (player: Player): Promise<number> => player.page.locator('.entrant.joined').count();

test('rooms one after the other: the first battle of the age with a team of four, the next level, the arena, another room', async () => {
  const player = await game.enter('刘备');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnZhanyi');
  await player.tap('黄巾之乱');
  await player.tap('BattleWnd.btnQuickCreate');
  await expect.poll(() => away(player)).toBe(8);
  await expect.poll(() => members(player)).toBe(4);
  await player.shot('room');
  // One of them has to go; another comes in his place.
  const unwanted = player.page.locator('.entrant.joined').first();
  const name = await unwanted.locator('[data-part="_lblGeneral"]').innerText();
  await unwanted.locator('.man').click();
  await player.tap('EntranceInfoWnd.btnKick');
  await expect.poll(() => player.page.locator('.entrant.joined', { hasText: name }).count()).toBe(0);
  await expect.poll(() => members(player)).toBe(4);
  await player.tap('BattleRoomScene.btnStart');
  await player.endBattle();
  // All may enter the next level, so the room goes on by itself.
  await expect.poll(() => player.text('BattleRoomScene.title')).toBe('汜水关');
  // At midnight a room that still stands hears how often its lord can fight now.
  const left = (spent?: number): Promise<number> => player.page.evaluate((count) => {
    const { classOf } = window as any;
    const level = classOf('BattleDataCache').instance.getObjVoByLevel(100);
    if (count === undefined) return level.nCount;
    level.nCount = count;
    classOf('GEventDispatcher').instance.dispatchEvent('MSG_SERVER_TIME_CROSS_DAY');
  }, spent);
  await left(0);
  await expect.poll(left).toBe(2);
  await player.tap('BattleRoomScene.btnDisband');
  await expect.poll(() => player.page.locator('.battle-place.newest').innerText()).toContain('汜水关');
  expect(await away(player)).toBe(0);

  await player.tap('BattleScene.btnPVP');
  await player.tap('PvpLobbyWnd.btnQuickCreate');
  await player.tap('PvpRoomScene.btnInvite');
  await player.tap('Alert._btnYes');
  // He hears his own call, though the chat is closed.
  await player.sees('尚缺人手，速来相助！');
  await expect.poll(() => members(player)).toBe(2);
  await player.shot('arena-room');
  await player.tap('PvpRoomScene.btnStart');
  await player.endBattle();
  await player.sees('BattleScene');
  expect(await away(player)).toBe(0);

  // As a member: a level that was won today has a market before its gate. Nobody else comes, so the captain waits.
  await player.tap('黄巾之乱');
  await player.tap('BattleShopIntroWnd.btnBattle');
  const alone = vi.spyOn(Hall.prototype, 'expect').mockReturnValue(undefined);
  await player.tap('BattleLobbyItem.btnQuickEnter');
  await player.sees('BattleRoomScene.btnLeft');
  expect(await player.find('BattleRoomScene.btnStart').isVisible()).toBe(false);
  // No key gives up his place.
  await player.page.keyboard.press('Escape');
  // He is put out while he sees to his generals.
  await player.tap('BattleRoomScene.btnGenInfo');
  await player.tap('BattleGenWnd.btnGuwu');
  await player.sees('InspireWnd');
  const lord = game.lord('刘备');
  lord.push('NET_COMM_BATTLEROOMLEAVE', (alone.mock.contexts[0] as Hall).leave(lord));
  alone.mockRestore();
  await player.sees('BattleScene');
  for (const window of ['InspireWnd', 'BattleGenWnd']) await player.find(window).waitFor({ state: 'detached' });
  expect(await away(player)).toBe(0);
  expect(player.errors).toEqual([]);
});

test('allies take a famous city, and live on it', async () => {
  await game.prepare('吕子明');
  join(allianceNamed('江东')!, lordOf(game.lord('吕子明')));
  const player = await game.enter('吕子明');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnZhengba');
  await player.tap('梓潼');
  await player.tap('ZhengbaLobbyWnd.btnQuickCreate');
  await expect.poll(() => members(player)).toBe(4);
  await player.tap('ZhengbaRoomScene.btnStart');
  await player.endBattle();
  await player.sees('恭喜主公');
  await player.shot('city-won');
  await player.tap('恭喜主公');
  expect(await away(player)).toBe(0);
  await player.tap('梓潼');
  await player.sees('ShopWnd');
  expect(player.errors).toEqual([]);
});
