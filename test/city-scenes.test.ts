import { expect, test } from 'vitest';
import { game } from './game';
import type { Player } from './play';

/** A point of a land, from its middle: 1 to the right or downwards is its corner. */
async function spot(player: Player, view: string, land: number, right = 0, down = 0): Promise<[x: number, y: number]> {
  const { x, y, width, height } = (await player.find(`${view}.buildingLand${land}`).boundingBox())!;
  return [x + (width / 2) * (1 + right), y + height * (0.75 + down / 4)];
}

test('a lord builds a house in his city and enlarges it, looks round with the mouse, and sees his farmers outside', async () => {
  const player = await game.enter('刘元度');
  const { page } = player;
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('Operator.btnNeizheng');
  await player.sees('太守府1');

  // Lands reach into each other's boxes: what is touched is the land that the eye sees.
  await page.mouse.click(...(await spot(player, 'InsideView', 14, -0.45, 0.45)));
  await player.sees('BuildingListWnd');
  // It takes him only a few seconds.
  await Promise.all([player.sees('00:0'), page.locator('[data-view="BuildingListItem"]', { hasText: '民居' }).locator('[data-part="_btnBuild"]').click()]);
  await player.find('BuildingListWnd').waitFor({ state: 'hidden' });
  const general = player.find('ResourceView._listRes').locator('.item').nth(1);
  await general.click();
  await player.shot('city-building');
  const houses = (level: number) => expect.poll(() => page.getByText(`民居${level}`).filter({ visible: true }).count());
  await houses(1).toBe(2);

  const [x, y] = await spot(player, 'InsideView', 14);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 40, y - 10, { steps: 4 });
  await page.mouse.up();
  expect(await spot(player, 'InsideView', 14)).toEqual([x - 40, y - 10]);
  expect(await player.find('BuildingNormalWnd').isVisible()).toBe(false);
  await page.mouse.click(x - 40, y - 10);
  await player.tap('BuildingNormalWnd.doAction');
  await page.locator('[data-view="BuildingNormalWnd"] .close').click();
  // The stocks have changed meanwhile, and his mark stands where he has set it.
  expect(await general.getAttribute('class')).toMatch(/\bon\b/);

  await player.tap('BuildScene._btnOutside');
  await player.sees('农田1');
  // One farmer waits at the collectors' house, for whichever of the ripe farms it will be.
  const farmers = (): Promise<number> => page.locator('[data-view="OutSideView"] .film-strip:visible').count();
  const waiting = (): Promise<number> => player.find('OutSideView._headListView').locator('img').count();
  expect([await farmers(), await waiting()]).toEqual([0, 1]);
  await player.tap('OutsideScene._btnCollect');
  await expect.poll(farmers).toBe(1);
  await expect.poll(waiting).toBe(0);
  await player.shot('city-outside');
  await player.tap('OutsideScene._btnInside');
  await player.sees('BuildScene');
  await houses(2).toBe(1);
  // The city lies as he left it.
  expect(await spot(player, 'InsideView', 14)).toEqual([x - 40, y - 10]);
  expect(player.errors).toEqual([]);
});
