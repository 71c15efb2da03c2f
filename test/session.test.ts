/*
 * Puts a client page through dead connections, shifted clocks, a change of lord, a channel's
 * settings and stale caches, and checks what the player gets to see. Whatever must catch the first
 * requests is handed to `game.join` as a callback on the page. The two clocks are moved apart from
 * each other: `passTime` for the server, `moveClock` for the browser. Several tests wait until the
 * first `WelcomeWnd` is gone, because its second coming is their proof of a new login. The last
 * test needs no page and asks a server of its own.
 */
import { expect, test } from 'vitest';
import { startServer } from '../server/main.ts';
import { passTime } from '../server/world/clock.ts';
import { game } from './game';
import { Line } from './line.ts';
import type { Player } from './play';

/**
 * Plays the phone being put away or taken up: an own property on `document` hides the browser's
 * `hidden`, and the event is sent by hand because nothing really changes for the tab.
 */
const turn = (player: Player, hidden: boolean): Promise<void> =>
  player.page.evaluate((value) => {
    // Without `configurable` the second call, which brings another value, would throw.
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

test('a phone that is taken up again with a dead connection, or has a network again, is back in the game by itself', async () => {
  const account = await game.prepare('孙权');
  const line = new Line();
  const player = await game.join('phone', (page) => line.lay(page));
  await player.logIn(account, 'secret');
  await player.tap('WelcomeWnd._btnAdopt');
  // Were the first window still there, the wait for it after the cut would succeed without any
  // login.
  await player.find('WelcomeWnd').waitFor({ state: 'detached' });
  await player.show('BattleScene');
  await player.show('BattleRoomScene', { id: 1001, count: 8 });
  await player.sees('BattleRoomScene');

  // The connection dies while the page is hidden, so coming back into view is what has to bring
  // the game back.
  await turn(player, true);
  line.cut();
  await turn(player, false);
  await player.sees('WelcomeWnd');
  // The room went on without him.
  await player.sees('BattleScene');

  const network = player.page.context();
  // Offline comes before the cut; the other way round the page might connect again at once, and
  // the message would not show.
  await network.setOffline(true);
  line.cut();
  await player.sees('您的网络连接超时');
  await network.setOffline(false);
  await player.sees('WelcomeWnd');
  expect(player.errors).toEqual([]);
});

test('after a phone has slept its clock is right, and a phone whose clock was set logs in again', async () => {
  const player = await game.enter('陆伯言', 'phone');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.find('WelcomeWnd').waitFor({ state: 'detached' });
  // Servers tell their time in whole seconds.
  const isAhead = (): Promise<number> => player.page.evaluate(() => (window as any).classOf('WorldTimer').seconds - Date.now() / 1000);
  // Each call wraps the `Date.now` it finds, so shifts add up: after 180 and 3600 seconds the
  // browser is 3780 ahead.
  const moveClock = (seconds: number): Promise<void> =>
    player.page.evaluate((by) => {
      const { now } = Date;
      Date.now = () => now() + by;
    }, seconds * 1000);
  const usual = await isAhead();

  // Browser and server both move on by 180 seconds, as in a real sleep, so the difference must
  // stay as it was. The precision of -1 allows less than 5 seconds either way.
  await turn(player, true);
  await moveClock(180);
  passTime(180);
  await turn(player, false);
  expect(await isAhead()).toBeCloseTo(usual, -1);

  // Now the browser's clock alone jumps. The game has to keep to the server's time, which leaves
  // it 3600 seconds further behind `Date.now` than before.
  await turn(player, true);
  await moveClock(3600);
  await turn(player, false);
  await player.sees('WelcomeWnd');
  expect(await isAhead()).toBeCloseTo(usual - 3600, -1);
  expect(player.errors).toEqual([]);
});

test('the page keeps nothing of a lord when another one logs in', async () => {
  const accounts = await Promise.all(['孙策', '周瑜'].map((lord) => game.prepare(lord)));
  const player = await game.join();
  const devtools = await player.page.context().newCDPSession(player.page);
  await devtools.send('Performance.enable');
  // Counts the listeners that are still alive. Garbage is collected first, or those of views
  // already dropped would count too.
  const listeners = async (): Promise<number> => {
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'JSEventListeners')!.value;
  };
  const settle = async (): Promise<void> => {
    await player.tap('WelcomeWnd._btnAdopt');
    await player.find('WelcomeWnd').waitFor({ state: 'detached' });
  };

  await player.logIn(accounts[0], 'secret');
  await settle();
  const before = await listeners();
  // Leaves a mark in the first lord's cache and then closes the socket from within. The page is
  // not reloaded, so the mark is gone later only if the client clears it.
  await player.page.evaluate(() => {
    const { classOf } = window as any;
    classOf('UnionDataCache').instance.currentUnionData = { strNotice: '孙策的' };
    classOf('Server').instance.socket.close();
  });
  await player.tap('Alert._btnYes');
  await player.type('LoginWnd._txUserName', accounts[1]);
  await player.type('LoginWnd._txPassword', 'secret');
  await player.tap('LoginWnd._btnLogin');
  await settle();
  expect(await player.text('OperatorTopView.txtName')).toBe('周瑜');
  expect(await player.page.evaluate(() => (window as any).classOf('UnionDataCache').instance.currentUnionData)).toBeUndefined();
  // The bars alone have some ninety.
  await expect.poll(listeners).toBeLessThan(before + 30);
  expect(player.errors).toEqual([]);
});

test('the client follows the version that the server names, and the page of its channel logs the player in', async () => {
  // Collects the `v` of every request for a config. A single one without it would add null, and
  // one with another version a second entry; both fail the comparison at the end.
  const versions = new Set<string | null>();
  const player = await game.join('desktop', async (page) => {
    await page.addInitScript(() => {
      // Calls back at once with a JSON text, whose `sid` must turn up as `passwd` in the login
      // request.
      const login = (done: (text: string) => void): void => done(JSON.stringify({ error: 'false', sid: 'channel-id' }));
      Object.assign(globalThis, { H5Sdk: { init() {}, login, openPay() {} } });
    });
    await page.route('**/game.json?*', async (route) => {
      // The real answer is fetched and only two values are changed, so the client still finds the
      // rest of its settings.
      const config = await (await route.fetch()).json();
      config.serverConfig.cpName = 'tolvane_h5';
      await route.fulfill({ json: { ...config, current_version: '2.0' } });
    });
    page.on('request', (request) => request.url().includes('/resource/configs/') && versions.add(new URL(request.url()).searchParams.get('v')));
  });
  // The wait begins before the tap and is awaited after it; a request sent in between would
  // otherwise be missed.
  const asked = player.page.waitForRequest('**/entry/login?*');
  await player.tap('LoginInitWnd.btnStart');
  expect(new URL((await asked).url()).searchParams.get('passwd')).toBe('channel-id');
  expect([...versions]).toEqual(['2.0']);
});

test('a page that cannot learn what to load offers another try, past every cache, and starts without a picture', async () => {
  const asked: string[] = [];
  const player = await game.join('desktop', async (page) => {
    // `push` returns the new length: the first request makes it 1 and is aborted, later ones go
    // through.
    await page.route('**/manifest.json?*', (route) => (asked.push(route.request().url()) === 1 ? route.abort() : route.continue()));
    await page.route('**/login_logo_game.svg?*', (route) => route.fulfill({ contentType: 'image/svg+xml', body: 'no drawing' }));
  });
  await player.page.getByText('游戏加载失败').click();
  await player.sees('LoginInitWnd');
  // Two different addresses show that the second try did not repeat the first, which a cache could
  // have answered.
  expect(new Set(asked).size).toBe(2);
});

test('a page that a cache has kept gives way to the newest, and a browser that is too old is told', async () => {
  let pages = 0;
  const player = await game.join('desktop', (page) =>
    page.route(/\/$/, async (route) => {
      const html = await (await route.fetch()).text();
      await route.fulfill({ contentType: 'text/html', body: ++pages > 1 ? html : html.replace(/load\.js\?h=\w+/, 'load.js?h=old') });
    }),
  );
  await player.sees('LoginInitWnd');
  expect(pages).toBe(2);
  await player.page.addInitScript(() => (CSS.supports = () => false));
  await player.page.reload();
  await player.sees('浏览器版本过旧');
});

test('who cannot unpack gets the page as it is', async () => {
  const { address, close } = await startServer(0);
  for (const coding of ['gzip', 'identity']) {
    const { headers } = await fetch(address, { headers: { 'accept-encoding': coding } });
    expect(headers.get('content-encoding')).toBe(coding === 'gzip' ? coding : null);
  }
  close();
});
