/*
 * Takes generals through their practice on the client's screens while reaching into the server's
 * own records. Both tests prepare a lord, change his data on the server before he logs in, and
 * then touch the windows as a player would. In the first, each step starts from the state that the
 * one before has left, and the server's record is compared along with what the page shows. The
 * second begins with no generals at all.
 */
import { expect, test, vi } from 'vitest';
import { now } from '../server/world/clock.ts';
import { enrich } from '../server/lords/economy.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { practiceOf } from '../server/lords/practice.ts';
import { game } from './game.ts';

test('a general reaches the end of a realm, is tried by heaven, fails, heals, and breaks through', async () => {
  const lord = '张天师';
  await game.prepare(lord);
  enrich(game.lord(lord));
  const [, { nId, strName }] = generalsOf(game.lord(lord));
  const practice = practiceOf(game.lord(lord)).find(({ nGid }) => nGid === nId)!;
  // This is the server's own object, not a copy: writing to it sets the general at level 9 with an
  // end still 1800 away, and the expectations further down read from it what the server has made
  // of him since.
  Object.assign(practice, { nLevel: 9, nStatus: 1, end: now() + 1800 });
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  // Works for whichever view has a `btnSpeed`: the button brings up the tray, the pill is picked
  // by its text among the visible items, and the confirmation spends it.
  const pill = async (view: string): Promise<void> => {
    await player.tap(`${view}.btnSpeed`);
    await player.page.locator('[data-view="TrayItem"]:visible', { hasText: '小神丹' }).first().click();
    await player.tap('SpeedUpConfirmWnd._btnOk');
  };

  await player.tap('OperatorBottomView.btnWujiang');
  await player.page.locator('[data-view="GeneralPositionItem"]:visible', { hasText: strName }).first().click();
  await player.tap('GeneralWnd.practice');
  await player.tap('PracticeUpgradeView.btnCuiti');
  await player.sees('PracticeStatusView.shout');
  expect(practice.nCuitiNum).toBe(1);
  await player.shot('practice-tempered');

  await pill('PracticeUpgradeView');
  await player.sees('PracticeLightningView.costs');
  await player.shot('practice-trial');
  await player.tap('PracticeLightningView.btnUpgade');
  await player.sees('PracticeRescueView.txtTime');
  await player.shot('practice-storm');
  await pill('PracticeRescueView');

  // The server runs in this process, so the mock decides its draw: 0.99 makes the attempt fail,
  // and the 0 set later makes it succeed. The page has a `Math.random` of its own, which stays as
  // it is.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  await player.tap('PracticeBreakView.btnBreak');
  await expect.poll(() => player.text('PracticeBreakView.label1')).toContain('元气大伤');
  // He has tried, so nothing was refused.
  expect(await player.told()).toEqual([]);
  await player.shot('practice-failed');
  await player.page.locator('[data-view="PracticeHeadItem"]', { hasText: strName }).click();
  await pill('PracticeHealingView');

  chance.mockReturnValue(0);
  await player.tap('PracticeBreakView.btnBreak');
  await player.sees('PracticeBreakView.btnUpgade');
  // Until this line whatever draws in this process gets 0, so the mock must not outlive the
  // attempt it was meant for.
  chance.mockRestore();
  await player.shot('practice-risen');
  await player.tap('PracticeBreakView.btnUpgade');
  await player.sees('PracticeNormalView.costs');
  await player.shot('practice-rest');
  expect(practice).toMatchObject({ nLevel: 10, nStatus: 6 });
  await player.tap('PracticeNormalView.btnUpgade');
  await player.sees('PracticeUpgradeView.btnSpeed');
  // Brings the end of the level just begun close enough for a single pill to finish it, which
  // takes the record from level 10 to 11.
  practice.end = now() + 60;
  await pill('PracticeUpgradeView');
  await player.sees('PracticeNormalView.costs');
  expect(practice).toMatchObject({ nLevel: 11, nStatus: 0 });

  // The realm that lies behind him has opened a place for a beast.
  await player.page.locator('[data-view="PracticeBead"].free').click();
  await player.tap('TrayItem');
  await player.tap('SkillInfoWnd.btnOk');
  const companion = player.page.locator('[data-view="PracticePetView"] [data-view="PracticeBead"]').first();
  await expect.poll(() => companion.textContent()).toContain('1级');
  await player.shot('practice-beast');
  await companion.click();
  await player.sees('GeneralSkillInfoWnd');
  await player.page.keyboard.press('Escape');

  // Nothing of him stays when another is chosen.
  const marks = player.page.locator('[data-view="PracticeScene"] :is(.station.learned, .bead.free)');
  await expect.poll(() => marks.count()).toBe(1);
  // A bare view name finds the first one in the page, here the head of another general, so the one
  // mark counted before has to disappear.
  await player.tap('PracticeHeadItem');
  await expect.poll(() => marks.count()).toBe(0);
  // Whose practice has ended comes back by himself, and is not paid for instead.
  const isLate = await player.page.evaluate(async (nGenId) => {
    // The function runs in the page and sees nothing of this file, so the general's id is handed
    // in. `rests` is on only while the event is sent out.
    const { hand, classOf } = window as any;
    hand.rests = true;
    classOf('GEventDispatcher').instance.dispatchEvent('MSG_REFRESH_DISPLAY', { nGenId });
    hand.rests = false;
    await new Promise((later) => setTimeout(later, 700));
    // The point lies one pixel inside the button's corner. If the view had not come back after the
    // 700 ms there would be no button, and the evaluation would throw. `isLate` is what the page
    // also asks at every pointerdown, to know whether a touch must be repeated.
    const { x, y } = document.querySelector('[data-view=PracticeNormalView] [data-part=btnUpgade]')!.getBoundingClientRect();
    return hand.isLate(undefined, x + 1, y + 1) as boolean;
  }, nId);
  expect(isLate).toBe(true);
  expect(player.errors).toEqual([]);
});

test('an empty training ground leads to the wine bar, and fills with whom he hires there', async () => {
  const lord = '阿斗';
  await game.prepare(lord);
  enrich(game.lord(lord));
  // Empties the server's array in place, since a new array would leave the lord's own untouched.
  // It happens before he logs in, so the client never hears of the generals.
  generalsOf(game.lord(lord)).length = 0;
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnXiuxian');
  await player.sees('这里还没有武将');
  await player.shot('practice-nobody');
  await player.tap('PracticeStatusView.btnRecruit');
  await player.tap('WineBarListItem._btnEmploy');
  await player.sees('PracticeNormalView.costs');
  expect(player.errors).toEqual([]);
});
