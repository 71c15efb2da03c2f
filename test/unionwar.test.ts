import { expect, test, vi } from 'vitest';
import { passTime } from '../server/world/clock.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { ordersOf } from '../server/war/orders.ts';
import { game } from './game';

test('allies gather in a room, win their battle, and whoever leaves has his generals at home', async () => {
  const player = await game.enterRich('关羽');
  const lord = game.lord('关羽');
  const out = () => generalsOf(lord).filter(({ nState }) => nState === 2).length;
  await player.show('UnionWnd');
  await player.tap('UnionWnd.btnUnionCreate');
  await player.type('UnionCreateWnd.txtName', '桃园');
  await player.tap('UnionCreateWnd.btnCreat');
  await player.tap('UnionWnd.btnWar');

  await player.page.locator('.warlord.newest [data-part="headImg"]').click();
  await player.tap('UnionWarNpcInfoWnd.btnSure');
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
  await player.tap('NpcTalkWnd._btnYes');
  expect(out()).toBeGreaterThan(0);
  await player.sees('秒后自动开始');
  await player.shot('war-room');
  // The allies wait until the player has attacked the enemies' chief.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  await player.tap('UnionWarRoomScene.btnStart');
  const orders = Number(await player.text('UnionWarFieldScene.lblFriend'));
  await player.page.locator('[data-view="UnionWarFieldEnemy"].boss').click();
  await expect.poll(async () => Number(await player.text('UnionWarFieldScene.lblFriend'))).toBeLessThan(orders);
  chance.mockRestore();
  await player.page.waitForTimeout(2500);
  expect(Number(await player.text('UnionWarFieldScene.lblFriend'))).toBe(ordersOf(lord).left);
  await player.shot('war-field');
  passTime(300);
  await player.sees('UnionWarResultWnd');
  expect(await player.text('UnionWarResultWnd')).toContain('关羽');
  await player.shot('war-result');
  await player.tap('UnionWarResultWnd.btnExit');
  await player.tap('UnionWarRoomScene.btnLeft');
  await expect.poll(() => player.page.locator('.warlord.newest').innerText()).toBe('2.张梁');
  await player.shot('war-map');
  expect(out()).toBe(0);
  expect(player.errors).toEqual([]);
});
