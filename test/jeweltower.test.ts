/*
 * Sweeps the jewel tower in the browser until a battle is lost, then resets it and expects the
 * first floor again.
 */
import { expect, test } from 'vitest';
import { game } from './game';

test('the jewel tower is climbed by sweep until a battle is lost, and begun anew', async () => {
  const player = await game.enter('马超');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.open('open_jewel_tower', 1);
  await expect.poll(() => player.text('JewelTowerBattleView._lbllv')).toBe('第1层');
  await player.tap('JewelTowerBattleView._btnSweep');
  await player.sees('JewelTowerSweepItem._lblLv');
  // The last line tells of the floor that was won last.
  await expect.poll(async () => Number(/第(\d+)层/.exec(await player.text('JewelTowerSweepWnd._item4'))?.[1])).toBeGreaterThanOrEqual(7);
  await player.shot('tower-sweep');
  await player.tap('JewelTowerSweepWnd._btnExist');
  const floor = await player.text('JewelTowerBattleView._lbllv');
  // The label is stripped to its digits, so '第8层' becomes 8. He stands above the last floor he
  // won: with 7 won, that is 8, hence more than 7.
  expect(Number(floor.replace(/\D/g, ''))).toBeGreaterThan(7);
  await player.tap('JewelTowerBattleView._btnReset');
  await player.tap('Alert._btnYes');
  await expect.poll(() => player.text('JewelTowerBattleView._lbllv')).toBe('第1层');
  expect(player.errors).toEqual([]);
});
