/*
 * Breaks, slows or silences the line between a page and the server, and checks that the player
 * finds his place, his goods and his generals as they should be. A `Line` is laid under the page
 * before the login, and `wayBack` turns it into a single step that cuts, waits, lets something
 * happen and sees him return. Generals are counted on the server by `out` and in the page by
 * `away`, because the two can drift apart when an answer is lost. The server's clock is moved by
 * hand to reach the hours of battles.
 */
import { expect, test } from 'vitest';
import { enrich } from '../server/lords/economy.ts';
import { bag, generalsOf } from '../server/lords/estate.ts';
import { practiceOf } from '../server/lords/practice.ts';
import orders from '../server/modules/order.ts';
import { hold } from '../server/war/lands.ts';
import { citiesOf } from '../server/world/cities.ts';
import { passTime, until } from '../server/world/clock.ts';
import { ConstantGlobal as C } from '../src/rules/ConstantGlobal.ts';
import { game } from './game';
import { Line } from './line.ts';
import type { Player } from './play';

/**
 * Counts on the server the same state 2 that `away` counts in the page. Tests look at both, since
 * either side alone could still hold a general who has come home.
 */
const out = (lord: string): number => generalsOf(game.lord(lord)).filter(({ nState }) => nState === 2).length;

/** In the page: how many of his generals are not at home. */
const away = (player: Player): Promise<number> =>
  player.page.evaluate(() => (window as any).classOf('GeneralArrModel').arrGenerals.filter(({ nState }: { nState: number }) => nState === 2).length);

async function enter(lord: string, device: 'phone' | 'desktop', delay = 0): Promise<[Player, Line, account: string]> {
  const line = Object.assign(new Line(), { delay });
  const account = await game.prepare(lord);
  enrich(game.lord(lord));
  // The line is laid while he joins, before he logs in, so that his session runs over it from the
  // start.
  const player = await game.join(device, (page) => line.lay(page));
  await player.logIn(account, 'secret');
  await welcome(player);
  return [player, line, account];
}

async function welcome(player: Player): Promise<void> {
  await player.tap('WelcomeWnd._btnAdopt');
  // Waits until the window is gone. `wayBack` takes the next welcome as the sign of a return, and
  // an old one still standing would pass for it.
  await player.find('WelcomeWnd').waitFor({ state: 'detached' });
}

/** The line breaks, something happens, and he is back. He reads what he is told, and has read his welcome before. */
const wayBack = (player: Player, line: Line, lord: string) => async (told?: string, meanwhile?: () => void): Promise<void> => {
  line.cut();
  // The server has to notice the loss before `meanwhile` runs; otherwise the event would happen to
  // a lord who is still there.
  await expect.poll(() => game.lord(lord).isAway?.()).toBe(true);
  meanwhile?.();
  // A phone that wakes up tells both.
  await player.page.evaluate(() => void (document.dispatchEvent(new Event('visibilitychange')), dispatchEvent(new Event('online'))));
  await player.sees('WelcomeWnd');
  if (told) await player.sees(told);
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeByEvent('open_welcome', 1));
};

async function sendAll(player: Player): Promise<void> {
  await player.tap('BattleCampaignWnd.btnSelectAll');
  await player.tap('BattleCampaignWnd.btnOk');
}

// Walks one lord through the places in the order of the day, since the clock only moves forward: a
// cart and a letter, a stage and two rooms, the legions at 12, the tournament at 16 and the arena
// at 20. Each part leaves his generals free for the next, so a general who stays away in one of
// them would spoil those that follow.
test('on a phone, whoever loses the line finds every place going on, or reads why it does not, and his generals with it', async () => {
  const [player, line] = await enter('马伯瞻', 'phone');
  const comeBack = wayBack(player, line, '马伯瞻');
  const lord = game.lord('马伯瞻');

  // What he has typed, and a cart that arrives.
  await player.show('EscortScene');
  await player.sees('EscortScene.txtCountDown');
  await player.show('MailWriteWnd', { tar: '诸葛亮' });
  await player.type('MailWriteWnd.taContent', '军情紧急');
  // The clock moves while he is cut off, so the cart arrives in his absence and he must be told of
  // it after his return.
  await comeBack(undefined, () => passTime(45));
  await player.sees('恭喜你，运输成功，获得');
  await player.tap('EscortTipsWnd.btnClose');
  await player.show('MailWriteWnd', { tar: '诸葛亮' });
  expect(await player.find('MailWriteWnd.taContent').inputValue()).toBe('军情紧急');
  await player.page.keyboard.press('Escape');

  // A stage, and two rooms.
  await player.open('open_pushmap', 1);
  await player.tap('PushNpcItem._img');
  await sendAll(player);
  await player.sees('PushmapFieldScene');
  // A stage does not outlive the cut: he reads why, and stands in the scene from which he had
  // entered.
  await comeBack('连接中断');
  await player.sees('PushmapScene');
  await player.show('UnionWarMapScene');
  await player.sees('UnionWarMapScene');
  await player.show('UnionWarFieldScene', {});
  await player.sees('UnionWarFieldScene');
  await comeBack('连接中断');
  await player.sees('UnionWarMapScene');
  expect([out('马伯瞻'), await away(player)]).toEqual([0, 0]);

  // A reserved place.
  await player.show('FieldScene');
  await player.tap('FieldIntroView.btnOrder');
  await sendAll(player);
  await player.sees('召回军团');
  await comeBack();
  // Unlike the stage and the room, a reservation survives, so his generals are still out after the
  // return.
  expect(out('马伯瞻')).toBeGreaterThan(0);
  // The same button calls the legion back now, as its text has shown before the cut.
  await player.tap('FieldIntroView.btnOrder');
  await player.sees('预约参加');
  expect([out('马伯瞻'), await away(player)]).toEqual([0, 0]);

  // The legions are drawn while he is away.
  passTime(until(12) + 100);
  await comeBack();
  // He has come in, but the answer is lost on its way.
  await player.tap('FieldIntroView.btnJoin');
  // Raised before he sends his generals, so that the server has taken them while its answer is
  // still on the way. The cut then falls into these two seconds.
  line.delay = 2000;
  await sendAll(player);
  // Asked of the server, since the page cannot know yet that he is in.
  await expect.poll(() => out('马伯瞻')).toBeGreaterThan(0);
  // Back to 0 before the return, which would otherwise be slowed as well.
  line.delay = 0;
  await comeBack('席位不再保留');
  await expect.poll(() => out('马伯瞻')).toBe(0);
  // Both sides must have the generals at home before he joins again, or there would be nobody to
  // choose.
  await expect.poll(() => away(player)).toBe(0);
  await player.tap('FieldIntroView.btnJoin');
  await sendAll(player);
  await player.sees('您成功加入军团战场！');
  await comeBack(undefined, () => passTime(510));
  await player.sees('会战开始！');
  await player.shot('back-field');
  await player.tap('FieldScene.btnClose');
  await player.tap('Alert._btnYes');
  await expect.poll(() => away(player)).toBe(0);
  expect(out('马伯瞻')).toBe(0);

  // His army was in the tournament before him, and still is.
  passTime(until(16) - 30);
  // Takes the generals of his first city who have a place and soldiers. The order goes straight to
  // the server's handler, so the page has no part in this entry.
  const gens = generalsOf(lord).filter(({ nCity, nPos, nArmsNum }) => nCity === citiesOf(lord)[0].id && nPos >= 0 && nArmsNum).map(({ nId }) => nId);
  expect(orders.NET_COMM_ORDER_USER_JOIN(lord, { city: citiesOf(lord)[0].id, kind: 6, level: 0, gens, inspire: 0, secondCityId: 0 }).nResult).toBe(1);
  // From 30 seconds before four o'clock this leads to about a minute after it, when the tournament
  // has begun.
  passTime(90);
  await player.show('FreeFightScene');
  await player.tap('FreeFightIntroWnd.joinBtn');
  const own = player.page.locator('[data-view="FieldArms"].mine');
  await own.waitFor();
  await comeBack();
  // What stands there still may be what he left.
  await player.page.waitForTimeout(1000);
  // One and not two: the return must neither lose his army nor draw it a second time beside the
  // old one.
  expect(await own.count()).toBe(1);
  passTime(1800);

  // So is the arena.
  passTime(until(20) + 60);
  await player.show('CompeteScene');
  await player.sees('CompeteScene');
  await comeBack();
  await player.tap('CompeteIntro.joinBtn');
  await sendAll(player);
  await player.page.locator('.contender.mine').waitFor({ state: 'attached' });
  await comeBack(undefined, () => passTime(560));
  await expect.poll(() => player.page.locator('.contender').count()).toBe(32);
  await player.shot('back-arena');
  expect(player.errors).toEqual([]);
});

// Compares each scene with itself: what it shows before the cut has to stand there again
// afterwards. The delay of 75 gives a scene time to be drawn before its data has come, where a
// wrong value would show.
test('on a phone with a slow line nothing is different after a return', async () => {
  const name = '司马季达';
  await game.prepare(name);
  const lord = game.lord(name);
  const [city] = citiesOf(lord);
  const [{ nId }] = generalsOf(lord);
  // His rank, his land and his general's level are set before he logs in, so that the page loads
  // them with everything else.
  city.king = 2;
  hold(lord, city.id + 3);
  practiceOf(lord).find(({ nGid }) => nGid === nId)!.nLevel = 12;
  const [player, line] = await enter(name, 'phone', 75);
  const comeBack = wayBack(player, line, name);

  const farmers = (): Promise<number> => player.page.locator('[data-view="OutSideView"] .film-strip:visible').count();
  // Each row holds a scene, a way to read it as text, and what that text must look like before the
  // cut. In the first pattern the dot stands for any one character, and ten farmers have to be on
  // their way.
  const scenes: [scene: string, shown: () => Promise<string>, before: RegExp][] = [
    ['OutsideScene', async () => `${await player.text('OperatorTopView.txtPlane')}, ${await farmers()}`, /^1.100, 10$/],
    ['GeneralScene', () => player.text('GeneralPositionItem'), /筑基/],
    ['PracticeScene', () => player.text('PracticeInfoView.txtForce'), /武力/],
  ];
  for (const [scene, shown, before] of scenes) {
    await player.show(scene);
    await player.sees(scene);
    if (scene === 'OutsideScene') await player.tap('OutsideScene._btnCollect');
    // Waits for the finished state first. Were `seen` taken from a half-loaded scene, the
    // comparison would ask for the wrong text afterwards.
    await expect.poll(shown).toMatch(before);
    const seen = await shown();
    await comeBack();
    // What stands there still may be what he left.
    await player.page.waitForTimeout(1000);
    await expect.poll(shown).toBe(seen);
  }
  expect(player.errors).toEqual([]);
});

// On the desktop the cut ends in a question and the login window. He comes back by a new login
// here, so this way has to bring the generals home as well.
test('whoever has to log in again by hand has his generals at home', async () => {
  passTime(until(12) + 100);
  const [player, line, account] = await enter('赵叔平', 'desktop');
  await player.show('FieldScene');
  await player.tap('FieldIntroView.btnJoin');
  await sendAll(player);
  await player.sees('您成功加入军团战场！');
  line.cut();
  await player.tap('Alert._btnYes');
  await player.type('LoginWnd._txUserName', account);
  await player.type('LoginWnd._txPassword', 'secret');
  await player.tap('LoginWnd._btnLogin');
  await welcome(player);
  // The server is polled first, and the page is then expected to agree without further waiting.
  await expect.poll(() => out('赵叔平')).toBe(0);
  expect(await away(player)).toBe(0);
  expect(player.errors).toEqual([]);
});

test('over a slow line the way in, a purchase, ten draws and the chat come whole, and a second touch on a silent one costs nothing', async () => {
  const [player, line] = await enter('韩元长', 'desktop', 75);
  const held = (type: number): number => bag(game.lord('韩元长')).get(type) ?? 0;
  // What he holds at the start; each later check names the exact difference, so a payment made
  // twice would show.
  const [pearls, signs, talismans] = [9, C.PROP_TIANJI, C.PROP_CHUANYINFU].map(held);
  // Every touch on an arrow is a step, and nobody enters a house of the city that he leaves.
  const inPage = (what: string): Promise<number> => player.page.evaluate((name) => (window as any).classOf('UserInfoModel')[name], what);
  const east = await inPage('nXCenter');
  line.isSilent = true;
  await player.tap('WorldmapCtrl.btnMore');
  for (let i = 0; i < 3; i++) await player.tap('WorldmapCtrl._btnRight');
  line.isSilent = false;
  // Three touches move the map by 9, so each counts as a step of 3, though no answer came between
  // them.
  await expect.poll(() => inPage('nXCenter')).toBe(east + 9);
  await player.show('BuildScene');
  await player.sees('BuildScene');
  line.isSilent = true;
  const second = await player.page.evaluate(() => {
    const { classOf } = window as any;
    const { id } = classOf('CityArrModel').arrCitys[1];
    // How many orders he has left is told after every march.
    classOf('Server').instance.send(106, [classOf('UserInfoModel').nId]);
    classOf('GEventDispatcher').instance.dispatchEvent('MSG_SWITCH_CITY', { id });
    return id as number;
  });
  // Whatever lies on top at this point takes the touch. While the new city is awaited, that must
  // be the waiting view and not a house of the old one.
  expect(await player.page.evaluate(() => document.elementFromPoint(300, 300)!.getAttribute('data-view'))).toBe('NetPreloadView');
  line.isSilent = false;
  await player.find('NetPreloadView').waitFor({ state: 'detached' });
  // The rice shows that the stocks of the second city have come along with its id.
  expect(await player.page.evaluate(() => {
    const { nId, nRice } = (window as any).classOf('UserInfoModel').objCity;
    return [nId, nRice > 0];
  })).toEqual([second, true]);

  // A report comes when its list is closed already, and is not read over something else.
  await player.show('ReportWnd');
  await player.tap('侦察');
  await player.sees('查看');
  // Silent before the tap, so that the list is surely closed when the report comes in.
  line.isSilent = true;
  await player.tap('查看');
  await player.page.keyboard.press('Escape');
  line.isSilent = false;
  // No request may be open any more. Before that, a missing window would prove nothing, as the
  // report could still come.
  await expect.poll(() => player.page.evaluate(() => (window as any).classOf('Server').instance.wanted.size)).toBe(0);
  expect(await player.find('ReportDetailWnd').count()).toBe(0);

  await player.page.evaluate(() => (window as any).classOf('ShopUtils').open(1, 9));
  await player.type('ShopBuyWnd._propNum', '3');
  await player.tap('ShopBuyWnd._btnMoneyBuy');
  await expect.poll(() => held(9)).toBe(pearls + 3);

  await player.show('SkillHouseWnd', { landId: 3, type: 50, switch: 1 });
  line.isSilent = true;
  // Both rounds are confirmed while no answer gets through. Signs less 10 instead of less 20 shows
  // that the second was not sent as another purchase.
  for (let i = 0; i < 2; i++) {
    await player.tap('SkillHouseWnd._btnTen');
    await player.tap('Alert._btnYes');
  }
  await player.sees('正在处理');
  line.isSilent = false;
  await expect.poll(() => held(C.PROP_TIANJI)).toBe(signs - 10);
  await player.page.keyboard.press('Escape');

  await player.show('ChatWnd');
  // It was there before the chat.
  await player.sees('您已经成功登录聊天频道');
  await player.type('ChatWnd.lblSpeech', '有人在吗');
  await player.tap('ChatWnd.btnSend');
  await expect.poll(() => held(C.PROP_CHUANYINFU)).toBe(talismans - 1);
  // The signs are counted once more at the end, in case the second round of draws was charged
  // late.
  expect([held(C.PROP_TIANJI), player.errors]).toEqual([signs - 10, []]);
});
