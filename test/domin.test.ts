/*
 * Follows one lord on the map of the world: he takes a city, gathers its goods, raises it, sees a
 * challenge in its history and offers souls to the dragon. The steps build on one another, as the
 * city taken first is the one used in the later ones. Time and the challenge are brought about
 * directly on the server's seat, and the page then has to show the outcome.
 */
import { expect, test } from 'vitest';
import { citiesOf } from '../server/world/cities.ts';
import { stockOf } from '../server/lords/economy.ts';
import { challenge, seatsOf, warlords } from '../server/war/realm.ts';
import { soulsOf } from '../server/lords/souls.ts';
import { game } from './game.ts';

test('a lord takes a city of the world, harvests it, builds its tower, is challenged, and the dragon takes his souls', async () => {
  const player = await game.enter('刘玄德');
  const lord = game.lord('刘玄德');
  const [{ id: home }] = citiesOf(lord);
  // A locator is looked up anew at each use, so a seat drawn again after a change is still found.
  const city = (part: number, what = '.seat') => player.page.locator(`[data-view="DominScene"] [data-part="city${part}"] ${what}`);
  const held = (): string[] => seatsOf(lord).map(({ rule }) => rule.strName);
  await player.tap('WelcomeWnd._btnAdopt');

  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('天下');
  await city(29).click();
  await player.tap('DominNpcAlertWnd.btnDominFastAtt');
  await player.endBattle();
  expect(held()).toEqual(['永安']);

  await expect.poll(() => city(29, '.holder').first().innerText()).toBe('刘玄德');
  await player.shot('domin-taken');

  // An hour later, when he comes back to the map, the first souls greet him, and the city's stores are full.
  await player.tap('DominScene.btnClose');
  // Setting the three moments of the seat back by 3700 makes it a little over an hour old while
  // the clock itself stays where it is. The map is closed meanwhile and asks anew when opened.
  for (const moment of ['taken', 'harvested', 'prayed'] as const) seatsOf(lord)[0][moment] -= 3700;
  await player.tap('天下');
  await player.sees('DominGenSoulWnd');
  await player.shot('domin-souls');
  await player.tap('DominGenSoulWnd._btnOk');
  await player.shot('domin-ripe');
  const rice = stockOf(lord, home).nRice;
  // force skips Playwright's checks that the target is still and uncovered, which a moving sign
  // might not pass.
  await city(29, '.harvest').click({ force: true });
  await player.sees('恭喜！永安产出');
  expect(stockOf(lord, home).nRice - rice).toBeGreaterThanOrEqual(350_000);

  await city(29).click();
  await player.tap('DominMyCityWnd._btnUpGrade');
  await player.tap('Alert._btnYes');
  await expect.poll(() => seatsOf(lord)[0].kind).toBe(1);
  await player.shot('domin-raised');
  await player.page.keyboard.press('Escape');

  // No other lord is waited for: the challenge is made here on the server, and the page must then
  // tell of it with both names.
  challenge(seatsOf(lord)[0], warlords[0]);
  await player.tap('DominScene.btndetail');
  await expect.poll(() => player.text('DominGridWnd.txtDominInfo')).toContain('曹孟德 挑战 永安');
  await player.shot('domin-history');
  await player.page.keyboard.press('Escape');

  const souls = (): number => soulsOf(lord).reduce((sum, { nGenSoulNum }) => sum + nGenSoulNum, 0);
  const before = souls();
  await player.find('DominDragon.imgDragon').click({ force: true });
  await player.tap('DominDragonWnd.btnTenSoul');
  await expect.poll(() => player.text('DominDragonWnd.lblContribute')).toContain('10/100');
  // The ten souls shown as 10/100 must also have left the server's count, which is summed over the
  // kinds of souls.
  expect(before - souls()).toBe(10);
  await player.shot('domin-offered');
  // From midnight on he takes more.
  expect(await player.asksAtMidnight()).toContain('NET_COMM_DOMIN_DRAGON_INFO');
  expect(player.errors).toEqual([]);
});
