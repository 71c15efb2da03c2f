import { expect, test } from 'vitest';
import { allianceNamed, found, join, lordOf } from '../server/lords/unions.ts';
import { speakTo } from '../server/world/company.ts';
import { CALL } from '../src/rules/limits.ts';
import { game } from './game';
import type { Player } from './play';

async function lord(name: string, device?: 'phone'): Promise<Player> {
  await game.prepare(name);
  const oath = allianceNamed('桃园义盟');
  if (oath) join(oath, lordOf(game.lord(name)));
  else found(game.lord(name), '桃园义盟');
  const player = await game.enterRich(name, device);
  await player.tap('聊天');
  await player.sees('ChatWnd');
  return player;
}

/** He waits as long as the chat wants him to. */
async function say(player: Player, text: string): Promise<void> {
  await player.page.waitForTimeout(3300);
  await player.type('ChatWnd.lblSpeech', text);
  await player.tap('ChatWnd.btnSend');
}
const heard = (player: Player): Promise<string[]> => player.page.locator('.voice:visible > .label:last-child').allInnerTexts();

test('two lords talk to the world, to their alliance and alone', async () => {
  const [liu, guan] = await Promise.all([lord('刘备'), lord('关羽')]);
  for (const tab of ['联盟', '世界']) {
    await liu.page.locator('.speaking .tab', { hasText: tab }).click();
    expect(await liu.text('ChatWnd.btnChannel')).toBe(tab);
  }
  await say(liu, "<b>今晚</b>  谁守中路？\\53 <a href='javascript:alert(1)'>x</a>");
  await guan.sees('谁守中路');
  const line = guan.page.locator('.voice:visible', { hasText: '谁守中路' });
  expect(await line.locator('> .label').last().innerText()).toBe('刘备：<b>今晚</b> 谁守中路？<a href=javascript:alert(1)>x</a>');
  expect(await line.locator('.glyph').count()).toBe(1);

  await liu.tap('ChatWnd.btnChannel');
  await liu.page.locator('.choice:visible', { hasText: '联盟' }).click();
  // Whatever he has pressed, he goes on typing.
  await liu.page.keyboard.type('1');
  expect(await liu.find('ChatWnd.lblSpeech').inputValue()).toBe('1');
  await say(liu, '亥时三刻会齐');
  await guan.sees('亥时三刻会齐');
  await liu.shot('chat');

  // A web address in what the realm tells opens by a touch anywhere on the line.
  await guan.page.evaluate(() => {
    Object.assign(window, { open: (url: string) => (document.title = url) });
    (window as any).classOf('GEventDispatcher').instance.dispatchEvent('NET_COMM_SYSTEM_RECEIVE_REPLAY', { type: 2, msg: "刘备得胜，见<a href='https://example.com/news'>公告</a>" });
  });
  await guan.page.locator('.voice:visible', { hasText: '公告' }).click({ position: { x: 30, y: 15 } });
  expect(await guan.page.title()).toBe('https://example.com/news');

  // A touch on a name talks to him alone.
  await guan.page.locator('.voice:visible a', { hasText: '刘备' }).last().click();
  await expect.poll(() => guan.text('ChatWnd.btnChannel')).toBe('刘备');
  // Who writes to him among his allies' lines is led to where his own words stand.
  await guan.page.locator('.speaking .tab', { hasText: '联盟' }).click();
  await say(guan, '兄长，子时动身。');
  await expect.poll(() => heard(guan)).toEqual(['你对刘备说: 兄长，子时动身。']);
  await expect.poll(() => heard(liu)).toContain('关羽对你说: 兄长，子时动身。');
  await liu.page.locator('.speaking .tab', { hasText: '私聊' }).click();
  expect(await heard(liu)).toEqual(['关羽对你说: 兄长，子时动身。']);
  // What he writes there never goes to the world: he is asked whom it is for.
  await say(liu, '必到。');
  await liu.type('ChatSetNameWnd.txtName', '关羽');
  await liu.tap('ChatSetNameWnd.btnOk');
  await expect.poll(() => liu.text('ChatWnd.btnChannel')).toBe('关羽');
  expect(await liu.told()).toEqual([]);
  await liu.tap('ChatWnd.btnSend');
  await expect.poll(() => heard(guan)).toContain('刘备对你说: 必到。');
  await guan.page.locator('.speaking .tab', { hasText: '世界' }).click();
  // Unless he turns to all the world himself.
  await liu.tap('ChatWnd.btnChannel');
  await liu.page.locator('.choice:visible', { hasText: '世界' }).click();
  await say(liu, '诸位珍重。');
  await guan.sees('诸位珍重。');
  // A word to him alone comes at once, whatever else is said, and wherever he is.
  await liu.tap('ChatWnd._btnClose');
  await say(guan, '速来。');
  await expect.poll(() => liu.find('ChatView').innerText()).toContain('速来。');
  expect(await liu.told()).toEqual([]);
  // What it interrupts is not lost, and while he looks at another page it waits for him.
  const passing = await liu.page.evaluate(() => {
    const ticker = document.querySelector('[data-view=ChatView] > *') as HTMLElement;
    const hear = (way: string, msg: string): void => (window as any).classOf('GEventDispatcher').instance.dispatchEvent(`NET_COMM_CHAT${way}_RECEIVE_REPLAY`, { sender: '张飞', msg });
    const next = (): string => (ticker.dispatchEvent(new Event('animationend')), ticker.innerText.slice(-2));
    while (next() !== next());
    hear('WORLD', '卖马');
    while (next() !== '卖马');
    hear('PERSON', '三弟');
    const seen = [ticker.innerText.slice(-2), next()];
    Object.defineProperty(document, 'hidden', { value: true, configurable: true });
    hear('PERSON', '大哥');
    delete (document as any).hidden;
    return [...seen, ticker.innerText.slice(-2), next()];
  });
  expect(passing).toEqual(['三弟', '卖马', '卖马', '大哥']);
  await liu.show('BattleScene');
  await liu.sees('BattleScene');
  await say(guan, '没有援兵！');
  await liu.sees('[关羽]对你说: 没有援兵！');
  speakTo(game.lord('刘备'), '关羽', `【战神争霸】${CALL}`, true);
  await liu.sees('[关羽]: 【战神争霸】尚缺人手，速来相助！');
  await liu.page.close();
  await say(guan, '兄长？');
  await expect.poll(async () => (await heard(guan)).at(-1)).toContain('对方现在不在');
  expect([...liu.errors, ...guan.errors]).toEqual([]);
});

test('after a cut the chat comes back by itself, once, and who can talk to nobody any more is told so', async () => {
  const [cao, xu] = await Promise.all([lord('曹操'), lord('许褚')]);
  const again = cao.page.waitForEvent('websocket');
  const cut = (): Promise<void> => cao.page.evaluate(() => (window as any).classOf('ChatServer').instance.socket.close());
  await cut();
  await (await again).waitForEvent('framereceived');
  await say(xu, '主公可在？');
  await cao.sees('主公可在？');
  expect((await heard(cao)).filter((line) => line.includes('主公可在'))).toHaveLength(1);
  await say(cao, '我在。');
  await xu.sees('我在。');

  await cao.page.evaluate(() => ((window as any).classOf('ChatDataCache').instance.reconnectedTimes = 3));
  await cut();
  await say(cao, '速来。');
  await cao.sees('无法连接聊天频道');
  expect([await cao.find('ChatWnd.lblSpeech').inputValue(), (await heard(cao)).some((line) => line.includes('速来'))]).toEqual(['速来。', false]);
  // Where that line does not stand, he is told in passing.
  await cao.page.locator('.speaking .tab', { hasText: '私聊' }).click();
  await cao.tap('ChatWnd.btnSend');
  await cao.sees('无法连接聊天频道');
  expect(cao.errors).toEqual([]);
});
