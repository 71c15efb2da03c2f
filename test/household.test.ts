import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { householdOf } from '../server/modules/princess.ts';
import { openGame, type Game } from './play.ts';

let game: Game;
beforeAll(async () => void (game = await openGame()));
afterAll(() => game.close());

test('a beauty is found at a show, spends an evening with her lord, and is given a jewel', async () => {
  const lord = '刘玄德';
  await game.prepare(lord, 0);
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnWangfei');
  await player.sees('PrincessTalkView.npc');
  await player.shot('princess-welcome');

  const [show, , princesses] = await player.page.locator('[data-view="PrincessScene"] .module').all();
  await show.click();
  await player.tap('PrincessRecruitView.cv1');
  await player.shot('princess-invitation');
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.2);
  await player.tap('PrincessRecruitView.btnRecruit');
  await player.sees('Widget_PrincessBeauty.npc2');
  chance.mockRestore();
  await player.page.waitForTimeout(2500);
  await player.shot('princess-show');
  const house = householdOf(game.lord(lord));
  expect(house.princesses).toHaveLength(5);
  await player.tap('Widget_PrincessBeauty');
  await player.shot('princess-words');
  await player.tap('Widget_PrincessBeauty');
  await player.shot('princess-prize');
  await player.tap('Widget_PrincessBeauty');

  await princesses.click();
  await player.tap('PrincessMasterView.cv');
  await player.page.locator('[data-view="PrincessMasterItem"] [data-part="_btnCallin"]').last().click();
  await player.sees('Widget_PrincessSeeView.nameLab');
  await player.page.waitForTimeout(600);
  await player.shot('princess-chamber');
  await player.tap('Widget_PrincessSeeView.btnLuck');
  await player.sees('一个时辰后…');
  await player.page.waitForTimeout(700);
  await player.shot('princess-evening');
  await player.tap('Widget_PrincessLuck');
  await player.shot('princess-date');
  await player.tap('Widget_PrincessLuck');

  await player.tap('Widget_PrincessSeeView.btnGive');
  await player.tap('PrincessJewelItem');
  await expect.poll(() => house.princesses[4]).toMatchObject({ nLuckNum: 1, nFeel: 35 });
  await player.page.keyboard.press('Escape');

  // The newcomer has learnt how ladies are won, and hears what comes next.
  await player.page.locator('[data-view="PrincessScene"] .back').click();
  await player.sees('击败下一波野外势力');
  expect(player.errors).toEqual([]);
});
