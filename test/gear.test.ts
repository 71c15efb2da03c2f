/*
 * Checks that whatever improves a general or his horse soon shows in the general's own window. The
 * helper meet opens that window and hands back the player, the general and a check that remembers
 * the last strength seen. The tests change something, then call the check, so the window has to be
 * open whenever it is called.
 */
import { expect, test } from 'vitest';
import { generalsOf, type General } from '../server/lords/estate.ts';
import { horsesOf } from '../server/lords/horses.ts';
import { game } from './game';
import type { Player } from './play';

/** What a general's window says of him: the sum of force, wit, power, command and quickness. */
const strength = async (player: Player): Promise<number> =>
  (await player.text('GeneralWnd.strengths')).match(/\d+/g)!.reduce((sum, number) => sum + Number(number), 0);
/** Touches who stands somewhere, by his name. */
const touch = (player: Player, view: string, name: string): Promise<void> => player.page.locator(`[data-view="${view}"]:visible`, { hasText: name }).first().click();
const close = (player: Player, view: string): Promise<void> => player.page.locator(`[data-view="${view}"] .close`).click();

/** A rich lord on his drill ground, with the windows of one general open. */
async function meet(lord: string, place: number): Promise<{ player: Player; general: General; isStronger: () => Promise<void> }> {
  const player = await game.enterRich(lord);
  // The place is an index into the lord's list of generals, not a position in the battle order.
  const general = generalsOf(game.lord(lord))[place];
  await player.show('GeneralScene');
  await touch(player, 'GeneralPositionItem', general.strName);
  let before = await strength(player);
  return {
    player, general,
    // Waits for a higher sum, then makes it the new mark, so a second call needs a further gain.
    // From 500 to 520 passes once; the next call waits for 521 or more.
    isStronger: async () => {
      await expect.poll(() => strength(player)).toBeGreaterThan(before);
      before = await strength(player);
    },
  };
}

test('a piece of gear and an acupoint make their general stronger at once', async () => {
  const { player, isStronger } = await meet('马伯瞻', 1);
  await player.find('GeneralWnd._weapon').hover();
  await expect.poll(() => player.page.locator('.tip').innerText()).toContain('武力+');
  await player.tap('GeneralWnd._weapon');
  await player.tap('EquipInfoWnd.btnLvUp');
  await player.tap('Alert._btnYes');
  await isStronger();
  await close(player, 'EquipInfoWnd');

  await player.tap('GeneralWnd.btnVein');
  // A click fails when several elements match, so exactly one acupoint may be in state 4 here.
  await player.page.locator('[data-view="VeinWnd"] .acupoint[data-state="4"]').click();
  await player.tap('VeinOperateWnd._btnActive');
  await isStronger();
  expect(player.errors).toEqual([]);
});

test('a horse is trained in the stable, hurried on, and carries its rider better', async () => {
  const { player, general, isStronger } = await meet('公孙伯珪', 5);
  const horse = horsesOf(game.lord('公孙伯珪')).find(({ nGenId }) => nGenId === general.nId)!;
  // Name and level are copied now, since the horse is the server's live object and its level will
  // change under the test.
  const { strName, nLevel } = horse;
  await close(player, 'GeneralWnd');
  await player.show('HorseScene');
  await touch(player, 'HorsePositionItem', strName);
  await player.tap('HorseWnd._trainBtn');
  await player.sees('正在训练');
  // The same button that began the training now offers the means to hurry it.
  await player.tap('HorseWnd._trainBtn');
  await player.page.locator('[data-view="SpeedUpWnd"] .item').first().click();
  await player.tap('SpeedUpConfirmWnd._btnOk');
  await player.sees(`${nLevel + 1}级`);
  expect(horse.nLevel).toBe(nLevel + 1);
  await close(player, 'HorseWnd');
  await player.tap('HorseScene._btnClose');
  await touch(player, 'GeneralPositionItem', general.strName);
  // The mark still dates from the first opening of the window, before the horse was trained.
  await isStronger();
  expect(player.errors).toEqual([]);
});
