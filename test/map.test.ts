import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { cities, citiesOf } from '../server/world/cities.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { hold, isFree } from '../server/war/lands.ts';
import { depart, marchesOf, type March } from '../server/war/marches.ts';
import { nameAt } from '../server/world/places.ts';
import { ConstantGlobal } from '../src/rules/ConstantGlobal';
import { game } from './game';
import { Line } from './line';
import type { Player } from './play';

async function onTheMap(lord: string): Promise<Player> {
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  return player;
}

const nameOf = (player: Player, city: string): Locator => player.page.locator('.map-names > :not(.hidden)').getByText(city, { exact: true });
/** Where the name of a city stands on the screen. */
const placeOf = async (player: Player, city: string): Promise<{ x: number; y: number }> => (await nameOf(player, city).boundingBox())!;
/** The same, once it stands still. */
async function atRest(player: Player, city: string): Promise<unknown> {
  for (let before = await placeOf(player, city); ; ) {
    // However slow the machine is, some frames pass.
    await player.page.evaluate(() => new Promise((done) => setTimeout(() => requestAnimationFrame(() => requestAnimationFrame(done)), 100)));
    const now = await placeOf(player, city);
    if (now.x === before.x && now.y === before.y) return now;
    before = now;
  }
}

test('the player travels: he throws the map, steps over it, jumps, and finds home again', async () => {
  const player = await onTheMap('刘备');
  const { mouse } = player.page;
  const start = await placeOf(player, '刘备城');

  await mouse.move(500, 250);
  await mouse.down();
  await mouse.move(420, 210, { steps: 4 });
  const dragged = await placeOf(player, '刘备城');
  expect([dragged.x - start.x, dragged.y - start.y].map(Math.round)).toEqual([-80, -40]);
  await mouse.up();
  await expect.poll(async () => Math.round((await placeOf(player, '刘备城')).x - start.x)).toBe(-160);
  await player.shot('map');

  // Let go beside the stage, it follows the pointer no longer.
  await player.page.setViewportSize({ width: 1000, height: 700 });
  await mouse.move(500, 340);
  await mouse.down();
  await mouse.move(500, 350);
  await mouse.move(500, 690);
  await mouse.up();
  const thrown = await atRest(player, '刘备城');
  await mouse.move(400, 300, { steps: 4 });
  expect(await atRest(player, '刘备城')).toEqual(thrown);
  await player.page.setViewportSize({ width: 1000, height: 600 });
  await player.tap('OperatorRightView.btnReturn');

  await player.tap('WorldmapCtrl.btnMore');
  await player.tap('WorldmapCtrl._btnRight');
  await expect.poll(async () => Math.round((await placeOf(player, '刘备城')).x - start.x)).toBe(-416);
  await player.tap('OperatorRightView.btnReturn');
  await expect.poll(async () => Math.round((await placeOf(player, '刘备城')).x - start.x)).toBe(-32);

  await player.tap('OperatorRightView.btnLittleMap');
  await player.sees('WorldmapMicroMap');
  await player.page.locator('.marker').first().waitFor({ state: 'attached' });
  await player.shot('map-whole');
  // The middle of the diamond is the middle of the land, where the players begin.
  await mouse.click(500, 300);
  await player.find('WorldmapMicroMap').waitFor({ state: 'detached' });
  await nameOf(player, '新野').waitFor();
  // He may search before the list of places has come, and is answered then.
  await player.page.route('**/map.zip*', async (route) => {
    await new Promise((done) => setTimeout(done, 1500));
    await route.continue();
  });
  await player.tap('OperatorRightView.btnSearch');
  await player.tap('WorldmapNpcFinderWnd.ssearch');
  await player.sees('搜索结果');
  expect(player.errors).toEqual([]);
});

test('the coordinates follow the map, but no late answer writes over what he types', async () => {
  const line = new Line();
  const account = await game.prepare('张飞');
  const player = await game.join('desktop', (page) => line.lay(page));
  await player.logIn(account, 'secret');
  await player.tap('WelcomeWnd._btnAdopt');
  const { keyboard, mouse } = player.page;
  const fields = ['txtXPos', 'txtYPos'].map((part) => player.find(`OperatorRightView.${part}`));
  const shown = (): Promise<string[]> => Promise.all(fields.map((field) => field.inputValue()));
  const centre = (): Promise<string[]> => player.page.evaluate(() => { const { nXCenter, nYCenter } = (window as any).classOf('UserInfoModel'); return [`${nXCenter}`, `${nYCenter}`]; });
  const home = await centre();
  await expect.poll(shown).toEqual(home);

  line.delay = 300;
  await mouse.move(500, 250);
  await mouse.down();
  await mouse.move(400, 250, { steps: 4 });
  await mouse.up();
  await fields[0].fill('3');
  await expect.poll(centre).not.toEqual(home);
  await keyboard.type('00');
  expect(await shown()).toEqual(['300', home[1]]);
  await keyboard.press('Tab');
  await keyboard.type('12.9');
  await keyboard.press('Enter');
  await expect.poll(shown).toEqual(['300', '12']);
  await keyboard.type('-5');
  await player.tap('OperatorRightView.btnJump');
  await expect.poll(shown).toEqual(['300', '0']);

  // He thinks better of it, and draws the map on.
  await fields[1].fill('7');
  await mouse.move(500, 250);
  await mouse.down();
  await mouse.move(500, 350, { steps: 4 });
  await mouse.up();
  await expect.poll(shown).toEqual(['297', '3']);

  await player.tap('OperatorRightView.btnReturn');
  await expect.poll(shown).toEqual(home);
  await player.tap('WorldmapCtrl.btnMore');
  await player.tap('WorldmapCtrl._btnRight');
  await expect.poll(shown).toEqual(home.map((at) => `${Number(at) + 3}`));
  expect(player.errors).toEqual([]);
});

test('what can be ordered on a place follows what happens there, and a finger on its way gives no other order', async () => {
  const player = await onTheMap('徐晃');
  await game.prepare('许褚');
  const [home] = citiesOf(game.lord('徐晃'));
  const away = [4, 5, 6, 7].find((by) => isFree(home.id + by))!;
  await player.page.evaluate((by) => (window as any).classOf('WndUtils').openByEvent('open_worldmap', 2, { data: (window as any).classOf('CellDictModel').dictCell[`${by},0`] }), away);
  const orders = player.page.locator('[data-view="WorldmapWnd"] [data-part="menus"]');
  const hanging = (): Promise<string[]> => orders.locator('[data-part]').evaluateAll((tablets) => tablets.map((tablet) => (tablet as HTMLElement).dataset.part!));
  await expect.poll(hanging).toContain('tuntian');
  await orders.evaluate((menus) => new MutationObserver(() => {
    const { x, y } = menus.lastElementChild!.getBoundingClientRect();
    Object.assign(window, { isLate: (window as any).hand.isLate(undefined, x + 1, y + 1) });
  }).observe(menus, { childList: true }));
  hold(game.lord('许褚'), home.id + away, { kind: 2, arm: 1 });
  await expect.poll(hanging).toContain('ttquick');
  expect(await player.page.evaluate(() => (window as any).isLate)).toBe(true);
});

test('an army is seen on its way, arrives, and comes home', async () => {
  const player = await onTheMap('关羽');
  const owner = [...cities.values()].find((city) => city.owner.nickname === '关羽')!.owner;
  const [home] = citiesOf(owner);
  const general = generalsOf(owner).find(({ nCity, nState, nPos }) => nCity === home.id && nState === 0 && nPos >= 0)!;
  const march = depart(owner, ConstantGlobal.CAMPAIGN_TYPE_SPY, home.id, home.id + 1, [general.nId]) as March;
  owner.push('NET_COMM_WARSPYCAMPAIGN', {
    nDBid: march.id, nSrcCityId: home.id, strSrcCityName: home.name, nTarCityId: march.target, strTarCityName: nameAt(march.target), nDelay: march.leg, nResult: 1, nGenId: general.nId,
  });
  await player.page.locator('.map-army').waitFor({ state: 'attached' });
  await player.shot('map-march');
  await expect.poll(() => march.back).toBe(true);
  await expect.poll(() => marchesOf(owner).size).toBe(0);
  await player.page.locator('.map-army').waitFor({ state: 'detached' });
  expect(general.nState).toBe(0);
  expect(player.errors).toEqual([]);
});
