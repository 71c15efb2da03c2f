import { expect, test } from 'vitest';
import { citiesOf } from '../server/world/cities.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { hold, lands } from '../server/war/lands.ts';
import { marchesOf } from '../server/war/marches.ts';
import { passTime, until } from '../server/world/clock.ts';
import { placeAt } from '../server/world/map.ts';
import { cellAt, cellId } from '../src/rules/cells.ts';
import { game } from './game';
import type { Player } from './play';

// At night lords leave each other alone.
passTime(until(10));

/** The nearest place of a kind that the map shows round a city. */
function nearest(city: number, test: (place: NonNullable<ReturnType<typeof placeAt>>) => boolean): { x: number; y: number; name: string } {
  const [x, y] = cellAt(city);
  for (let far = 1; far < 9; far++) {
    for (let dx = -far; dx <= far; dx++) {
      for (let dy = -far; dy <= far; dy++) {
        const place = placeAt(x + dx, y + dy);
        if (place && test(place)) return place;
      }
    }
  }
  throw new Error('There is no such place near');
}

const number = async (player: Player, label: string): Promise<number> => Number((await player.text(label)).replace(/\D/g, ''));

test('from a touch on an enemy\'s city to the army\'s return', async () => {
  const player = await game.enter('赵云');
  await player.tap('WelcomeWnd._btnAdopt');
  const lord = game.lord('赵云');
  const [home] = citiesOf(lord);
  const enemy = nearest(home.id, ({ lord: holder, name }) => !!holder && !!name);

  // The city stands over its name.
  const name = (await player.page.locator('.map-names > :not(.hidden)').getByText(enemy.name, { exact: true }).first().boundingBox())!;
  await player.page.mouse.click(name.x + name.width / 2, name.y - 12);
  await player.sees('WorldmapWnd');
  expect(await player.text('WorldmapWnd.lblCity')).toBe(`(${enemy.x},${enemy.y})`);
  await player.tap('WorldmapWnd.ruse');

  // Nobody is chosen yet.
  await player.tap('WorldmapCampaignWnd.btnOk');
  await player.sees('请选择出征的武将');
  await player.tap('WorldmapCampaignWnd.btnSelectAll');
  const rice = await number(player, 'WorldmapCampaignWnd.lblRice');
  await player.shot('war-campaign');
  await player.tap('WorldmapCampaignWnd.btnOk');
  await player.find('WorldmapCampaignWnd').waitFor({ state: 'detached' });

  await expect.poll(() => marchesOf(lord).size).toBe(1);
  const [march] = marchesOf(lord).values();
  expect([march.target, march.rice, march.generals.length]).toEqual([cellId(enemy.x, enemy.y), rice, generalsOf(lord).filter(({ nState }) => nState === 2).length]);
  await player.page.locator('.map-army').first().waitFor({ state: 'attached' });
  await expect.poll(() => march.back).toBe(true);
  expect(march.goods.gold).toBeGreaterThan(0);
  await expect.poll(() => marchesOf(lord).has(march.id)).toBe(false);
  expect(generalsOf(lord).some(({ nState }) => nState === 2)).toBe(false);
  expect(player.errors).toEqual([]);
});

test('a city that another lord has taken buys itself free', async () => {
  const player = await game.enter('张辽');
  await player.tap('WelcomeWnd._btnAdopt');
  await game.prepare('曹彰');
  const [home] = citiesOf(game.lord('张辽'));
  hold(game.lord('曹彰'), home.id, { kind: 1 });
  // He hears of it.
  await player.tap('CongratulationIntroWnd');
  await player.show('GeneralScene');
  await player.tap('GeneralScene.lords');
  expect(await player.text('LordsRelieveWnd.lblTip')).toContain('曹彰');
  await player.tap('LordsRelieveWnd.btnRelieve');
  await player.sees('俘虏城池解除成功！');
  await player.sees('GeneralScene.master');
  expect([lands.has(home.id), player.errors]).toEqual([false, []]);
});

test('a stage of the campaign: an army is beaten, the player leaves with what it left, and nobody stays on the field', async () => {
  const player = await game.enter('马超');
  await player.tap('WelcomeWnd._btnAdopt');
  const out = () => generalsOf(game.lord('马超')).filter(({ nState }) => nState === 2).length;
  await player.open('open_pushmap', 1);
  await player.tap('PushNpcItem._img');
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
  await player.sees('PushmapFieldScene');
  expect(out()).toBeGreaterThan(0);

  await player.page.locator('[data-part="_enemy1"] .reach').click();
  await player.page.locator('[data-part="_enemy1"] .spoil').waitFor();
  await player.tap('PushmapFieldScene.btnClose');
  await player.sees('PushmapResultWnd');
  expect(await player.text('PushmapResultWnd._txtDesc')).toMatch(/我军在此战中作战勇猛[^]*木材150/);
  expect(await player.find('PushmapResultWnd.outcome').getAttribute('src')).toContain('fight_pingju');
  await player.tap('PushmapResultWnd._btnJump');
  await player.sees('PushmapScene');
  await expect.poll(out).toBe(0);
  expect(player.errors).toEqual([]);
});
