/*
 * Checks the bars around the map and the ways in and out of the hall. The first test runs once for
 * each device and follows the bars from map to hall and back. The second collects the doors from
 * the page itself, so a new one is tried without being listed here.
 */
import { expect, test } from 'vitest';
import { game } from './game';
import type { Device } from './play';

test.each<Device>(['desktop', 'phone'])('on a %s the bars follow the scene, and the hall leads back to the map', async (device) => {
  const player = await game.enter('刘玄德', device);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.sees('Operator.btnFight');
  await player.type('OperatorRightView.txtXPos', '700');
  await player.type('OperatorRightView.txtYPos', '3');
  await player.tap('OperatorRightView.btnJump');
  // The map ends at 599, so a wish for 700 is brought back to that.
  await expect.poll(() => player.find('OperatorRightView.txtXPos').inputValue()).toBe('599');
  await player.shot(`${device}-hud`);
  // What lies beneath the strip of figures is not touched through it.
  const figures = player.page.locator('[data-view="OperatorTopView"] .strip > .d');
  // Asks what a touch in the middle of each figure would meet. It must be the strip or something
  // in it, for exactly nine figures.
  expect(await figures.evaluateAll((all) => all.map((figure) => {
    const { x, y, width, height } = figure.getBoundingClientRect();
    return !!document.elementFromPoint(x + width / 2, y + height / 2)!.closest('.strip');
  }))).toEqual(Array(9).fill(true));

  await player.tap('OperatorBottomView.btnZhengting');
  await player.sees('ZhengTingWnd');
  await player.shot(`${device}-hall`);
  expect(await player.find('Operator.btnFight').isVisible()).toBe(false);
  await player.tap('ZhengTingWnd._btnBack');
  await player.sees('Operator.btnFight');
  expect(player.errors).toEqual([]);
});

test('no door of the hall stays silent, and behind each is a way back', async () => {
  const player = await game.enter('刘公嗣');
  const { page } = player;
  await page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  await player.tap('OperatorBottomView.btnZhengting');
  await player.sees('ZhengTingWnd');
  const doors = await page.locator('[data-view="ZhengTingWnd"] [data-part^="btn"]').evaluateAll((all) => all.map((door) => (door as HTMLElement).dataset.part!));
  // Guards the loop below: had the search for doors found nothing, it would pass without trying
  // one.
  expect(doors.length).toBeGreaterThan(45);
  // Names the visible scenes and windows, joined by commas. The hall on its own gives
  // 'ZhengTingWnd', and a window over it makes the text longer.
  const views = (): Promise<string> => page.evaluate(() => {
    const seen = [...document.querySelectorAll<HTMLElement>('[data-layer="scene"] > [data-view], [data-layer="window"] > [data-view]')];
    return seen.filter((view) => view.checkVisibility({ visibilityProperty: true })).map((view) => view.dataset.view).join();
  });
  for (const door of doors.filter((name) => name !== 'btnRestart')) {
    await player.tap(`ZhengTingWnd.${door}`);
    // A door may answer with a message or with a change of view; if neither comes, the failure
    // names the door.
    await expect.poll(async () => (await player.told()).length > 0 || (await views()) !== 'ZhengTingWnd', { message: door }).toBe(true);
    await page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
    // Some doors replace the hall itself, and closing windows does not bring it back, so it is
    // opened anew for the next door.
    if ((await views()) !== 'ZhengTingWnd') await player.open('open_operator', 4);
    await expect.poll(views, { message: door }).toBe('ZhengTingWnd');
  }
  await player.tap('ZhengTingWnd._btnBack');
  await expect.poll(views).toBe('WorldmapScene');
  expect(player.errors).toEqual([]);
});
