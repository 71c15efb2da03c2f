import { afterAll, beforeAll, expect, test } from 'vitest';
import { openGame, type Game, type Player } from './play';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game.close());

/** In the page: how many of the player's generals are not at home. */
const away = (player: Player): Promise<number> =>
  player.page.evaluate(() => (window as any).classOf('GeneralArrModel').arrGenerals.filter(({ nState }: { nState: number }) => nState === 2).length);
const members = (player: Player): Promise<number> => player.page.locator('.entrant.joined').count();

test('a lord gathers a team of four, wins the first battle of the age with it, and leads it on', async () => {
  const player = await game.enter('刘备');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnZhanyi');
  await player.tap('黄巾之乱');
  await player.tap('BattleWnd.btnQuickCreate');
  await player.sees('BattleRoomScene.btnStart');
  expect(await away(player)).toBe(5);
  await expect.poll(() => members(player)).toBe(4);
  await player.page.locator('.spoken:visible').first().waitFor();
  await player.shot('room');

  await player.tap('BattleRoomScene.btnStart');
  await player.tap('FightUILayer._btnResult');
  await player.sees('FightResultWnd.btnback');
  await player.shot('room-won');
  await player.tap('FightResultWnd.btnback');
  // All may enter the next level, so the room goes on by itself.
  await expect.poll(() => player.text('BattleRoomScene.title')).toBe('汜水关');
  await player.shot('room-next');

  await player.tap('BattleRoomScene.btnDisband');
  await player.sees('BattleScene');
  expect(await away(player)).toBe(0);
  await expect.poll(() => player.page.locator('.battle-place.newest').innerText()).toContain('汜水关');
  expect(player.errors).toEqual([]);
});
