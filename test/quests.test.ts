/*
 * Plays quests, gifts, payments and the court against a server whose clock the tests move
 * themselves. Slow preparations go straight to the server as commands sent from the page, while
 * what is being tested is touched in the windows. The clock belongs to the server's process, so a
 * jump has to come before the command or question whose answer depends on it.
 */
import { expect, test } from 'vitest';
import { passTime, until } from '../server/world/clock.ts';
import { earn } from '../server/lords/economy.ts';
import type { CommandName } from '../src/net/messages';
import { NetCmd } from '../src/net/NetCmd';
import { game } from './game';
import type { Player } from './play';

/** Sends a command as the windows do, and gives the answer. */
const command = (player: Player, name: CommandName, ...values: unknown[]): Promise<any> =>
  player.page.evaluate(([number, rest]) => {
    const { classOf } = window as any;
    // The ids of the player and his city go before the values of every command, so callers give
    // only what follows them.
    const { nId, objCity } = classOf('UserInfoModel');
    const server = classOf('Server').instance;
    return new Promise((resolve) => {
      const take = (reply: unknown) => {
        // The listener goes as soon as it is answered, so a later reply to the same command cannot
        // reach it. Replies are told apart by command number alone, which is why callers wait for
        // one command before they send the next.
        server.removeCmdListener(number, take);
        resolve(reply);
      };
      // Listening begins before sending, so that the reply cannot be missed.
      server.addCmdListener(number, take, server);
      server.send(number, [nId, objCity.nId, ...(rest as unknown[])]);
    });
  }, [NetCmd[name], values] as const);

/** Builds a house or farm, or one level more of it, and waits until it stands. */
async function build(player: Player, land: number, type: number): Promise<void> {
  const { arrayBuilding } = await command(player, 'NET_COMM_BUILDINGINFO');
  // Undefined when nothing stands on that land, which then gets a new building. In the quest test
  // `[3, 17]` comes twice: the second time the building is found and goes up a level by its
  // `nDBId`.
  const old = arrayBuilding.find(({ nBuildingId }: { nBuildingId: number }) => nBuildingId === land)?.nDBId;
  const { nDBId } = old ? await command(player, 'NET_COMM_UPGRADEBUILDING', old) : await command(player, 'NET_COMM_NEWBUILDING', land, type);
  passTime(60);
  // The result is 1 only if the server agrees that the time is up, so the clock has to be moved
  // first; the label names the type that failed.
  expect(await command(player, 'NET_COMM_UPGRADCOMPLETE', nDBId), `building ${type}`).toMatchObject({ nResult: 1 });
}

const waiting = (player: Player) => player.page.locator('[data-view="TaskListItem"] [data-part="_btnEncourage"]:visible');

test('a newcomer does his first ten quests and is rewarded for each once', async () => {
  const account = await game.prepare('刘备');
  earn(game.lord('刘备'), { nGold: 3e6, nRice: 1e6, nWood: 1e6, nIron: 1e6 });
  const player = await game.join();
  // Logs in through the first screen with the account made above, because the lord was given his
  // goods before any page was opened.
  await player.logIn(account, 'secret');
  await player.tap('WelcomeWnd._btnAdopt');

  for (const [land, type] of [[3, 17], [3, 17], [103, 0], [104, 1], [105, 2], [2, 18], [0, 16], [4, 22], [5, 28]]) await build(player, land, type);
  await player.show('WineBarWnd', { landId: 3, type: 18, switch: 1 });
  await player.tap('WineBarListItem._btnEmploy');
  await player.sees('WineBarWnd');
  const { nDBid } = await command(player, 'NET_COMM_CAMPENLISTRWQUEST', 1, 50);
  // A whole day passes before the 50 recruits are called complete, for the same reason as with the
  // buildings.
  passTime(86400);
  await command(player, 'NET_COMM_CAMPENLISTCOMPLETE', nDBid);
  await command(player, 'NET_COMM_MAP_AUTO_FIGHT_START', 3, 0);
  await player.endBattle();
  await player.hearOut();

  // Windows left open would lie over the button at the bottom of the screen.
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  await player.tap('OperatorBottomView.btnRenwu');
  await player.sees('TaskListItem');
  await player.shot('quests');
  const gold = () => player.page.evaluate(() => Math.floor((window as any).classOf('UserInfoModel').objCity.nGold));
  const before = await gold();
  // Counts down with the buttons: with 10 waiting, the first touch must leave 9, the next 8.
  // Waiting for exactly one fewer keeps a touch from landing on a list that is still changing, and
  // shows that a reward cannot be taken twice.
  for (let left = await waiting(player).count(); left; left--) {
    await waiting(player).first().click();
    await expect.poll(() => waiting(player).count()).toBe(left - 1);
  }
  expect(await gold()).toBeGreaterThan(before);
  expect(await player.find('TaskListTitle._imgStatus').isVisible()).toBe(false);
  expect(player.errors).toEqual([]);
});

test('gifts come by the clock and with every new day, payments draw a card, and the court brings its memorials', async () => {
  // At midnight the gifts begin anew.
  passTime(until(8));
  const player = await game.enter('孙权');
  await player.tap('WelcomeWnd._btnAdopt');
  const taken = () => player.page.locator('[data-view="AwardCell"]', { hasText: '已领取' }).count();
  // Moving the server's clock tells the page nothing, so it is made to ask for the gifts again.
  const later = async (seconds: number) => {
    passTime(seconds);
    await player.page.evaluate(() => (window as any).ask('NET_COMM_ONLINEGIFT_INFO'));
  };
  await player.show('AwardWnd');
  await later(300);
  await player.tap('AwardCell._btnAward');
  await expect.poll(taken).toBe(1);
  await player.shot('gifts');
  // A day later the gift that was taken must no longer be marked so.
  await later(86400);
  await expect.poll(taken).toBe(0);

  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  await player.show('FirstChargeWnd');
  // The payment is asked for from inside the page, so the address is relative to the game's
  // server, and it goes by the account's name, not the lord's.
  await player.page.evaluate((lord) => fetch(`/chongzhi.html?user_name=${lord}`), game.lord('孙权').account);
  await player.tap('FirstChargeWnd.btnAward');
  await player.tap('FirstChargeCardView.btnGet');
  await player.sees('每月充值1000元宝即可抽取一个神级装备');
  await player.tap('FirstChargeWnd.btnClose');

  await player.show('EarlyMorningScene');
  const waits = () => player.text('EarlyMorningScene.eventNum');
  await expect.poll(waits).toBe('8/8');
  await player.tap('EarlyMorningScene.btnSure');
  // Each matter settled lowers the first number, so 7 of 8 shows that the first touch was counted.
  await expect.poll(waits).toBe('7/8');
  await player.tap('太仆');
  await player.sees('主公，良马配名将。');
  await player.tap('EarlyMorningScene.btnSure');
  await player.sees('坐骑服用怒气丹');
  await player.shot('court');
  await player.tap('EarlyMorningNPCItem._btn');
  await player.tap('Alert._btnYes');
  await player.sees('宣战成功');
  expect(player.errors).toEqual([]);
});
