import { expect, test, vi } from 'vitest';
import { rules } from '../data/rules/index.ts';
import { citiesOf } from '../server/world/cities.ts';
import { did } from '../server/lords/deeds.ts';
import { enrich } from '../server/lords/economy.ts';
import { purseOf } from '../server/lords/purse.ts';
import { hasRoom } from '../server/war/lands.ts';
import { cellsRound } from '../server/world/map.ts';
import { cellAt } from '../src/rules/cells.ts';
import { game } from './game.ts';

test('a lord makes his main city the king city, draws in its halls, raises it, and builds a miracle', async () => {
  await game.prepare('曹丕');
  const lord = game.lord('曹丕');
  enrich(lord);
  for (const { strLevel } of rules.npc_task) did(lord, `beat ${strLevel}`);
  const player = await game.enter('曹丕');
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  const agree = (): Promise<void> => player.tap('Alert._btnYes');
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.5);

  /** The map stands round a place, and the player touches it. */
  const touch = async ({ x, y }: { x: number; y: number }): Promise<void> => {
    await player.open('open_worldmap', 1, { xPos: x, yPos: y });
    await expect.poll(() => player.page.evaluate(() => { const { nXCenter, nYCenter } = (window as any).classOf('UserInfoModel'); return [nXCenter, nYCenter]; })).toEqual([x, y]);
    await player.page.mouse.click(500, 290);
  };
  const [{ id }] = citiesOf(lord);
  const [x, y] = cellAt(id);
  await touch({ x, y });
  await player.tap('WorldmapWnd.kingcity');
  await player.sees('将城池升级为王城。');
  expect(citiesOf(lord)[0].king).toBe(2);
  await player.page.keyboard.press('Escape');

  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnKingcity');
  await player.tap('KingCityWnd.btn3');
  await player.tap('KingCitySkyWnd.btnFree');
  await player.sees('差一点召唤到天将');
  await player.shot('kingcity-free');
  await player.tap('KingCityTalkWnd.btnClose');
  await expect.poll(() => player.find('KingCitySkyWnd.btnFree').isDisabled()).toBe(true);
  // A new day brings a new pass.
  expect(await player.asksAtMidnight()).toContain('NET_COMM_KINGCITY_BUILD_INFO');

  const ingots = purseOf(lord).ingots;
  chance.mockReturnValue(0.99);
  await player.tap('KingCitySkyWnd.btnTen');
  await agree();
  await player.sees('FirstChargeCardView.btnGet');
  await player.shot('kingcity-won');
  await player.tap('FirstChargeCardView.btnGet');
  chance.mockRestore();
  expect(purseOf(lord).ingots).toBe(ingots - 2600);
  await player.tap('KingCitySkyWnd.btnClose');

  await player.tap('KingCityWnd.btnUpgrade');
  await player.page.locator('[data-view="KingCityGrade"] .main').click();
  await agree();
  await player.sees('王城升级成功');
  await player.shot('kingcity-risen');

  await player.tap('KingCityUpgradeWnd.btnMarvel');
  await player.tap('MiracleBanner.btnCreate');
  await agree();
  await player.sees('请在地图上为奇迹选一处空地');
  const sites = cellsRound(x, y, 9).filter(({ x, y }) => hasRoom(x, y));
  await touch(sites[0]);
  await player.sees('建造斗战佛成功');
  await player.shot('kingcity-miracle');

  await touch(sites[0]);
  await player.sees('KingCityMarvelUpgradeWnd.btnMove');
  await player.shot('kingcity-wonder');
  await player.tap('KingCityMarvelUpgradeWnd.btnMove');
  await player.tap('TrayItem');
  await touch(sites.at(-1)!);
  await player.sees('搬迁斗战佛成功');
  expect(player.errors).toEqual([]);
});
