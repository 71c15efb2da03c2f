import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { battleReport, fileReport, headline } from '../server/war/reports.ts';
import { wildArmy } from '../server/war/wild.ts';
import { game } from './game';
import type { Device, Player } from './play';

async function register(player: Player, account: string, password: string): Promise<void> {
  await player.tap('LoginWnd._btnRegister');
  await player.type('LoginRegisterWnd._txUserName', account);
  await player.type('LoginRegisterWnd._txPassword1', password);
  await player.type('LoginRegisterWnd._txPassword2', password);
  await player.tap('LoginRegisterWnd._btnRegister');
}

/** Touches on through the story that comes before the role. */
async function hearStory(player: Player): Promise<void> {
  await expect.poll(async () => (await player.page.mouse.click(20, 200), player.find('LoginCreateRoleWnd').isVisible()), { interval: 300 }).toBe(true);
}

test.each<[Device, string]>([['desktop', '曹操'], ['phone', '刘备']])('on a %s a new lord comes into the game, and again with two touches', async (device, lord) => {
  const player = await game.join(device);
  await player.sees('LoginInitWnd.btnStart');
  await player.shot(`${device}-start`);
  await player.tap('LoginInitWnd.btnStart');
  await register(player, `New_${device}`, 'Secret1');
  await player.sees('注册成功！');
  await player.tap('Alert._btnYes');
  const filled = ['_txUserName', '_txPassword'].map((field) => player.find(`LoginWnd.${field}`).inputValue());
  expect(await Promise.all(filled)).toEqual([`New_${device}`, 'Secret1']);
  await player.tap('LoginWnd._btnSavePass');
  await player.tap('Alert._btnYes');
  await player.shot(`${device}-login`);
  await player.tap('LoginWnd._btnLogin');
  await hearStory(player);
  // Chance draws a woman, with a woman's face.
  await player.find('LoginCreateRoleWnd._btnSaizi').evaluate((dice: HTMLButtonElement) => {
    const { random } = Math;
    Math.random = () => 0.9;
    dice.click();
    Math.random = random;
  });
  await player.find('LoginCreateRoleWnd._imgHead').and(player.page.locator('[src*=head_46]')).waitFor();
  // He writes his name in place of the drawn one.
  await player.tap('LoginCreateRoleWnd._txtName');
  if (device === 'desktop') await player.page.keyboard.insertText(lord);
  else {
    // The field stays in sight, right above the keyboard.
    await player.sees('VirtualKeyBoardWnd.board');
    const [field, board] = await Promise.all(['LoginCreateRoleWnd._txtName', 'VirtualKeyBoardWnd.board'].map((part) => player.find(part).boundingBox()));
    expect([field!.y > 0, field!.y + field!.height < board!.y]).toEqual([true, true]);
    // A second touch changes nothing.
    await player.page.waitForTimeout(400);
    await player.page.touchscreen.tap(field!.x + 20, field!.y + 10);
    await player.strike(['English', ...'liu', '刘', ...'bei', '备', '确定']);
  }
  expect(await player.find('LoginCreateRoleWnd._txtName').inputValue()).toBe(lord);
  await player.shot(`${device}-role`);
  if (device === 'phone') await player.tap('LoginCreateRoleWnd._btnCreate');
  // To his city's name, back to his own, and on to the button that leads into the game.
  else {
    for (const key of ['Enter', 'Shift+Tab', 'Enter', 'Enter']) await player.page.keyboard.press(key);
    await player.page.locator('[data-part=_btnCreate]:focus').press('Enter');
  }
  await player.sees('成大业者有三事');
  await player.shot(`${device}-welcome`);
  await player.tap('WelcomeWnd._btnAdopt');

  const kept = await player.page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).toContain(`new_${device}`);
  expect(kept).not.toContain('secret1');
  const name = await player.page.evaluate(() => (window as any).classOf('UserInfoModel').strNickName as string);
  await player.page.reload();
  // Whoever was robbed meanwhile is told, once; then he gets the counsel of the day.
  const raid = battleReport(wildArmy('张角', 30), wildArmy(name, 1), { from: '张角', source: 1, target: 2 });
  fileReport(game.lord(name), raid);
  headline(game.lord(name), raid.id, '张角夺走了黄金 7000000。');
  await player.tap('LoginInitWnd.btnStart');
  await player.tap('LoginWnd._btnLogin');
  await player.sees('张角夺走了黄金 7000000');
  await player.show('WelcomeWnd');
  await player.sees('恭迎主公');
  expect(await player.text('WelcomeWnd.lblCounsel')).not.toMatch(/张角|三事/);
  expect(player.errors).toEqual([]);
});

const fulfil = (body: string) => (route: Route) => route.fulfill({ body });

test('who cannot log in is told why, and can try again', async () => {
  const account = await game.prepare('孙权');
  const player = await game.join();
  const login = '**/entry/login?*';
  await player.logIn(account, 'wrong');
  await player.sees('用户名或密码填写错误。');
  await register(player, account, 'secret');
  await player.sees('注册失败！');
  await player.tap('LoginRegisterWnd._btnBack');

  // What he types takes the place of the wrong one.
  await player.find('LoginWnd._txUserName').press('Enter');
  await player.page.keyboard.type('secret');
  await player.page.route(login, (route) => route.abort());
  await player.tap('LoginWnd._btnLogin');
  await player.sees('连接服务器失败。');
  await player.page.unroute(login);
  await player.page.route(login, fulfil('<html>Bad gateway<br></html>'));
  await player.tap('LoginWnd._btnLogin');
  await player.sees('游戏登录平台出现问题，正在紧急处理中，请稍候再试。');
  await player.page.unroute(login);

  let asked = 0;
  await player.page.route(login, async (route) => {
    asked++;
    await new Promise((done) => setTimeout(done, 1000));
    await route.continue();
  });
  await player.tap('LoginWnd._btnLogin');
  await player.sees('LoginWnd._txtEnterTips');
  await player.find('LoginWnd._txPassword').press('Enter');
  await player.sees('WelcomeWnd');
  expect(asked).toBe(1);
  expect(player.errors).toEqual([]);
});

test.each<[string, string, (route: Route) => Promise<void>]>([
  ['a configuration that is missing', 'game.json', (route) => route.abort()],
  ['a configuration that is broken', 'game.json', fulfil('{"serverConfig"')],
  ['rules that have come damaged', 'configs.zip', fulfil('PK')],
])('with %s the client offers another try', async (_fault, file, answer) => {
  const player = await game.join('desktop', (page) => page.route(`**/${file}?*`, answer));
  await player.sees('GamePreloadView._btnRetry');
  await player.page.unroute(`**/${file}?*`);
  await player.tap('GamePreloadView._btnRetry');
  await player.sees('LoginInitWnd');
});

type Trouble = 'cut' | 'unanswered';

/** Lets one request go wrong, the first time that the client sends it. */
async function trouble(page: Page, what: Trouble, command: number): Promise<void> {
  let done = false;
  await page.routeWebSocket(/^ws:/, (line) => {
    const server = line.connectToServer();
    line.onMessage((message) => {
      if (done || (message as Buffer).readInt16BE(4) !== command) return server.send(message);
      done = true;
      if (what === 'cut') void Promise.all([line.close(), server.close()]);
    });
  });
}

// The player's information, the first and the last request of the first batch, one of the second batch.
test.each<[Trouble, number]>([['unanswered', 1], ['cut', 1], ['cut', 89], ['cut', 3], ['cut', 438]])('%s at request %i, the player is led back to the login', async (what, command) => {
  const account = await game.prepare('袁绍');
  const player = await game.join('desktop', (page) => trouble(page, what, command));
  await player.logIn(account, 'secret');
  await player.sees('您的网络连接超时');
  await player.tap('Alert._btnYes');
  await player.type('LoginWnd._txPassword', 'secret');
  await player.tap('LoginWnd._btnLogin');
  await player.sees('WelcomeWnd');
  expect(player.errors).toEqual([]);
});

test('a map that was still on its way when the connection went does not open over the login', async () => {
  const account = await game.prepare('袁术');
  let arrive = (): void => {};
  const player = await game.join('desktop', async (page) => {
    await trouble(page, 'cut', 438);
    const atLogin = new Promise<void>((done) => (arrive = done));
    await page.route('**/worldmap-*.js', (route) => atLogin.then(() => route.continue()));
  });
  await player.logIn(account, 'secret');
  await player.tap('Alert._btnYes');
  await player.sees('LoginWnd');
  await Promise.all([player.page.waitForResponse('**/worldmap-*.js'), arrive()]);
  await player.page.waitForTimeout(300);
  expect(await player.find('WorldmapScene').count()).toBe(0);
});
