/*
 * Plays two contests through the page, the legions and a tournament, and checks the lord's
 * generals on the server beside what the page shows. Both tests move the clock, enter by a door of
 * the hall, join with generals, attack, and move the clock on until the result is shown. Before
 * each test the stir of Melee is replaced by one that does nothing; attack gives the real one back
 * as its last step, so from then on the other lords act again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { passTime, until } from '../server/world/clock.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { Melee, onField } from '../server/war/melee.ts';
import { game } from './game';
import type { Player } from './play';

// The other lords wait until the player has attacked: nobody beats him before, or takes his enemy.
beforeEach(() => void vi.spyOn(Melee.prototype, 'stir').mockReturnValue(undefined));

/**
 * Read afresh from the server's state at each call, so the same lord can be counted before, during
 * and after a contest.
 */
const out = (lord: string): number => generalsOf(game.lord(lord)).filter(({ nState }) => nState === 2).length;

/** A rich lord who goes to a contest by its door in the hall. */
async function guest(lord: string, door: string): Promise<Player> {
  const player = await game.enterRich(lord);
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap(`ZhengTingWnd.${door}`);
  return player;
}

/** Touches an enemy until the gates are open and the fight is on. An army that rests says so. */
async function attack(player: Player, lord: string): Promise<void> {
  const [own, enemies] = ['.mine', ':not(.mine)'].map((whose) => player.page.locator(`[data-view="FieldArms"]${whose}`));
  // The picture of his own army tells his side: if its address has '_2.', enemies are those
  // without it, and the other way round. Comrades are not .mine either, so without this he might
  // touch one of them.
  const isRight = (await own.locator('[data-part="army"]').getAttribute('src'))!.includes('_2.');
  const enemy = enemies.filter({ has: player.page.locator(`[data-part="army"]${isRight ? ':not([src*="_2."])' : '[src*="_2."]'}`) }).first();
  // Clicks about once a second, for two minutes at most, until the sign is on the page. A click
  // that finds no enemy, or can't reach it within two seconds, is swallowed and simply tried again
  // in the next round.
  const touchUntil = (sign: string): Promise<void> => expect.poll(async () => {
    await enemy.click({ timeout: 2000 }).catch(() => {});
    return player.page.locator(sign).count();
  }, { timeout: 120_000, interval: 1000 }).toBeGreaterThan(0);
  const army = onField(game.lord(lord))!;
  // The server's own army is changed here, not a copy in the page. With Infinity a touch is
  // answered by the text that the army rests; with 0 it may strike, and the touches go on until it
  // clashes.
  army.rested = Infinity;
  await touchUntil('text=正在休整');
  army.rested = 0;
  await touchUntil('[data-view="FieldArms"].mine.clashing');
  await touchUntil('text=正在休整');
  vi.restoreAllMocks();
}

test('the legions: a lord joins, attacks, and comes home with his place in the ranks', async () => {
  passTime(until(12) + 100);
  const player = await guest('赵季重', 'btnJuntuan');
  await player.tap('FieldIntroView.btnJoin');
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
  await player.sees('您成功加入军团战场！');
  // A key does not take him off the field.
  await player.page.keyboard.press('Escape');
  expect(out('赵季重')).toBeGreaterThan(0);
  await player.shot('field-waiting');
  passTime(500);
  await player.sees('会战开始！');
  await player.page.waitForTimeout(1000);
  await player.shot('field-march');
  await attack(player, '赵季重');
  await player.shot('field-fight');
  expect(await player.page.locator('[data-part="orders"] img').count()).toBeGreaterThan(3);

  passTime(1400);
  await player.sees('FieldRankWnd');
  await player.shot('field-rank');
  await player.tap('FieldRankWnd.btnExit');
  await player.tap('FieldIntroView.btnExit');
  await player.sees('ZhengTingWnd');
  expect([out('赵季重'), player.errors]).toEqual([0, []]);
});

test('a tournament: a lord watches, then fights, changes sides, and finds the new titles on the board', async () => {
  passTime(until(14) + 100);
  const player = await guest('周孟玉', 'btnLingshou');
  await player.tap('FreeFightIntroWnd.seeBtn');
  await player.sees('您成功加入军团战场！');
  // Watching sends no general out, although the page greets him with the same words as one who
  // fights.
  expect(out('周孟玉')).toBe(0);
  await player.tap('FreeFightScene.buttonJoin');
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
  const own = player.page.locator('[data-view="FieldArms"].mine');
  await own.waitFor();
  expect(out('周孟玉')).toBeGreaterThan(0);
  await player.page.keyboard.press('Escape');
  await player.tap('FreeFightScene.btnChangeSide');
  await player.sees('换边成功');
  passTime(500);
  // The page counts time by itself, so its WorldTimer has to be moved as well: by 500_000, a
  // thousand times the 500 given to passTime.
  await player.page.evaluate(() => {
    const clock = (window as any).classOf('WorldTimer');
    clock.initTime(clock.getTime() + 500_000);
  });
  await player.page.waitForTimeout(1500);
  await player.shot('tournament');
  await attack(player, '周孟玉');
  await player.shot('tournament-fight');
  // Nor does a touch, before he has said that he means it.
  await player.tap('FreeFightScene.btnClose');
  await player.tap('Alert._btnNo');
  expect(out('周孟玉')).toBeGreaterThan(0);

  passTime(1300);
  await player.sees('FreeFightResultWnd');
  await player.shot('tournament-result');
  await player.tap('FreeFightResultWnd.btnExit');
  await player.sees('FreeFightRankItem');
  await player.shot('tournament-titles');
  // Both are compared as one array, so a failure shows the generals still out together with the
  // errors of the page.
  expect([out('周孟玉'), player.errors]).toEqual([0, []]);
});
