import { afterAll, beforeAll, expect, test } from 'vitest';
import { until } from '../server/contests.ts';
import { generalsOf } from '../server/estate.ts';
import { passTime } from '../server/player.ts';
import { openGame, type Game, type Player } from './play';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game.close());

const out = (lord: string): number => generalsOf(game.lord(lord)).filter(({ nState }) => nState === 2).length;

/** A rich lord who goes to a contest by its door in the hall. */
async function guest(lord: string, door: string): Promise<Player> {
  const player = await game.enterRich(lord);
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap(`ZhengTingWnd.${door}`);
  return player;
}

test('the legions: a lord joins, attacks, and comes home with his place in the ranks', async () => {
  passTime(until(12) + 400);
  const player = await guest('赵子龙', 'btnJuntuan');
  await player.tap('FieldIntroView.btnJoin');
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
  await player.sees('您成功加入军团战场！');
  expect(out('赵子龙')).toBeGreaterThan(0);
  await player.shot('field-waiting');
  passTime(200);
  await player.sees('会战开始！');
  await player.page.waitForTimeout(1000);
  await player.shot('field-march');
  const enemy = player.page.locator('[data-view="FieldArms"]:not(.mine)').filter({ has: player.page.locator('[src*="_2."]') }).first();
  // The lines march up, five are counted down, and the gates open.
  await expect.poll(async () => {
    await enemy.click({ timeout: 2000 }).catch(() => {});
    return player.page.locator('[data-view="FieldArms"].mine.clashing').count();
  }, { timeout: 40_000, interval: 1000 }).toBe(1);
  await player.shot('field-fight');
  expect(await player.page.locator('[data-part="orders"] img').count()).toBeGreaterThan(3);

  passTime(1400);
  await player.sees('FieldRankWnd');
  await player.shot('field-rank');
  await player.tap('FieldRankWnd.btnExit');
  await player.tap('FieldIntroView.btnExit');
  await player.sees('ZhengTingWnd');
  expect([out('赵子龙'), player.errors]).toEqual([0, []]);
});

test('a tournament: a lord watches, then fights, changes sides, and finds the new titles on the board', async () => {
  passTime(until(14) + 560);
  const player = await guest('周公瑾', 'btnLingshou');
  await player.tap('FreeFightIntroWnd.seeBtn');
  await player.sees('您成功加入军团战场！');
  expect(out('周公瑾')).toBe(0);
  await player.tap('FreeFightScene.buttonJoin');
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
  const own = player.page.locator('[data-view="FieldArms"].mine');
  await own.waitFor();
  expect(out('周公瑾')).toBeGreaterThan(0);
  await player.tap('FreeFightScene.btnChangeSide');
  await player.sees('换边成功');
  passTime(40);
  const picture = await own.locator('[data-part="army"]').getAttribute('src');
  await player.page.waitForTimeout(1500);
  await player.shot('tournament');
  await player.page.locator('[data-view="FieldArms"]:not(.mine, .clashing)').filter({ has: player.page.locator(picture!.includes('_2.') ? '[src*="field_arms"]:not([src*="_2."])' : '[src*="_2."]') }).first().click();
  await player.page.locator('[data-view="FieldArms"].mine.clashing').waitFor();
  await player.shot('tournament-fight');

  passTime(1300);
  await player.sees('FreeFightResultWnd');
  await player.shot('tournament-result');
  await player.tap('FreeFightResultWnd.btnExit');
  await player.sees('FreeFightRankItem');
  await player.shot('tournament-titles');
  expect([out('周公瑾'), player.errors]).toEqual([0, []]);
});
