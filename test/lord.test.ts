import { afterAll, beforeAll, expect, test } from 'vitest';
import { citiesOf } from '../server/world/cities.ts';
import { stockOf } from '../server/lords/economy.ts';
import { openGame, type Game, type Player } from './play';

let game: Game;
let liu: Player;
beforeAll(async () => {
  game = await openGame();
  liu = await game.enterRich('刘备');
});
afterAll(() => game.close());

test('the lord changes his face', async () => {
  await liu.show('UserInfoWnd');
  await liu.tap('UserInfoWnd.changeHead');
  await liu.page.locator('[data-view="ChangeHeadItem"]').nth(4).click();
  await liu.tap('ChangeHeadView.btnOK');
  await liu.tap('Alert._btnYes');
  await expect.poll(() => game.lord('刘备').picture).toBe(5);
  await expect.poll(() => liu.find('UserInfoWnd._imgHead').getAttribute('src')).toContain('general_general_5_1');
});

test('alms are paid with rice, and the overview shows what is left', async () => {
  const lord = game.lord('刘备');
  const [{ id }] = citiesOf(lord);
  await liu.show('CityInfoWnd');
  const cost = 3 * Math.floor(Number(await liu.text('CityInfoWnd.lblPopTotal')) / 10);
  await liu.tap('CityInfoWnd.btnContribute');
  await liu.type('CityDonationWnd.txtTimes', '3');
  expect(Number(await liu.text('CityDonationWnd.lblCostRice'))).toBe(cost);
  const before = stockOf(lord, id).nRice;
  await liu.tap('CityDonationWnd.btnOk');
  await liu.sees('布施成功，居民们都很感激您的善举。');
  expect(before - stockOf(lord, id).nRice).toBeCloseTo(cost, -1);
  await liu.show('BrowseWnd');
  for (const tab of ['征兵', '建筑', '武将', '坐骑', '兵力', '技能', '召唤兽']) {
    await liu.page.locator('[data-view="BrowseWnd"] .tab', { hasText: tab }).click();
    if (tab !== '建筑') await liu.sees('BrowseItem');
  }
  await liu.shot('browse');
  // What a tab has shown stands there again at once, before the server has answered.
  const line = liu.page.locator('[data-view="BrowseWnd"] .tab', { hasText: '武将' }).evaluate((tab) => {
    (tab as HTMLElement).click();
    return document.querySelector('[data-view=BrowseItem]')?.textContent;
  });
  expect(await line).toContain('正常');
});

test('what he settles stays after the next login', async () => {
  await liu.show('UserSettingWnd');
  await liu.tap('UserSettingWnd.btnAnimate2');
  await liu.tap('UserSettingWnd.chkBGM');
  await liu.page.reload();
  await liu.logIn(await game.prepare('刘备'), 'secret');
  await liu.sees('WelcomeWnd');
  await liu.show('UserSettingWnd');
  const chosen = (part: string): Promise<boolean> => liu.find(`UserSettingWnd.${part}`).evaluate((element) => element.classList.contains('on'));
  expect(await Promise.all(['btnAnimate2', 'btnFight1', 'chkBGM', 'chkEffect'].map(chosen))).toEqual([true, true, false, true]);
  expect(liu.errors).toEqual([]);
});
