import { expect, test } from 'vitest';
import { game } from './game';

test('a message box has the keyboard to itself, and gives it back', async () => {
  const player = await game.join();
  const { keyboard } = player.page;
  const focused = (): Promise<string | undefined> => player.page.evaluate(() => (document.activeElement as HTMLElement).dataset.part);
  await player.tap('LoginInitWnd.btnStart');
  await player.tap('LoginWnd._btnRegister');
  await player.tap('LoginRegisterWnd._txPassword2');
  // He holds the key, which presses once.
  await keyboard.down('Enter');
  await player.sees('Alert');
  await keyboard.down('Enter');
  await keyboard.up('Enter');
  expect(await focused()).toBe('_btnYes');
  for (let i = 0; i < 5; i++) {
    await keyboard.press('Tab');
    expect(['_btnYes', undefined]).toContain(await focused());
  }
  await player.find('Alert._btnYes').press('Enter');
  await player.find('Alert').waitFor({ state: 'detached' });
  expect(await focused()).toBe('_txPassword2');
  // Who leaves it has not answered, unless somebody waits for his word.
  for (const closeIsNo of [false, true]) {
    await player.page.evaluate((options) => (window as any).classOf('Alert').show('?', (answer: number) => (document.title = `answer ${answer}`), options), { closeIsNo });
    await player.sees('Alert');
    await keyboard.press('Escape');
    await player.find('Alert').waitFor({ state: 'detached' });
    expect((await player.page.title()) === 'answer 0').toBe(closeIsNo);
  }
  await player.sees('LoginRegisterWnd');
});

test('the login also opens where a browser counts the moments of touches from another beginning, and forbids to keep anything', async () => {
  const player = await game.join('phone', (page) =>
    page.addInitScript(() => {
      Object.defineProperty(Event.prototype, 'timeStamp', { value: -1e6 });
      const forbid = (): never => {
        throw new DOMException('The operation is insecure', 'SecurityError');
      };
      for (const store of ['indexedDB', 'localStorage']) Object.defineProperty(window, store, { get: forbid });
    }),
  );
  await player.sees('LoginInitWnd.btnStart');
  await player.page.evaluate(() => (window as any).hand.startle(undefined, true));
  await player.page.waitForTimeout(500);
  const { x, y } = (await player.find('LoginInitWnd.btnStart').boundingBox())!;
  await player.page.touchscreen.tap(x + 20, y + 20);
  await player.sees('LoginWnd');
  expect(player.errors).toEqual([]);
});

test('a window whose script does not come opens at the next touch', async () => {
  const player = await game.enter('曹丕');
  await player.tap('WelcomeWnd._btnAdopt');
  const script = '**/rank-*.js';
  await player.page.route(script, (route) => route.abort());
  await player.open('open_rank', 1);
  await player.sees('网络不稳定');
  await player.page.unroute(script);
  await player.open('open_rank', 1);
  await player.sees('RankWnd');
  await player.page.keyboard.press('Escape');
  await player.find('RankWnd').waitFor({ state: 'detached' });
});

test('another lord on the same page begins at home', async () => {
  const [first, second] = [await game.prepare('曹彰'), await game.prepare('曹植')];
  const lines: (() => void)[] = [];
  const player = await game.join('desktop', (page) =>
    page.routeWebSocket(/^ws:/, (line) => {
      const server = line.connectToServer();
      lines.push(() => void (line.close(), server.close()));
    }),
  );
  await player.logIn(first, 'secret');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.type('OperatorRightView.txtXPos', '20');
  await player.tap('OperatorRightView.btnJump');
  const place = (): Promise<unknown> => player.page.evaluate(() => {
    const { nXCenter, nYCenter, objCity } = (window as any).classOf('UserInfoModel');
    return [nXCenter - objCity.nXPos, nYCenter - objCity.nYPos];
  });
  await expect.poll(place).not.toEqual([0, 0]);
  for (const cut of lines) cut();
  await player.tap('Alert._btnYes');
  await player.type('LoginWnd._txUserName', second);
  await player.type('LoginWnd._txPassword', 'secret');
  await player.tap('LoginWnd._btnLogin');
  await player.sees('曹植城');
  await expect.poll(place).toEqual([0, 0]);
  expect(player.errors).toEqual([]);
});
