import { expect, test } from 'vitest';
import { lockOf } from '../server/lords/lock.ts';
import { sha256 } from '../src/platform/digest.ts';
import { game } from './game';
import type { Player } from './play';

const [CHECK, LOGIN, SET] = [1, 2, 3];
const openLock = (player: Player, window: number, data?: unknown): Promise<void> => player.open('open_locker', window, data);

/** Reads the box that tells or asks something, and closes it with a yes. */
async function confirm(player: Player): Promise<string> {
  const text = await player.text('Alert._txtMsg');
  await player.tap('Alert._btnYes');
  return text;
}

/** Touches the digits on the pad, wherever they were dealt. */
async function touch(player: Player, view: string, digits: string): Promise<void> {
  for (const digit of digits) await player.page.locator(`[data-view="${view}"] [data-view="LockerPad"]`).getByText(digit, { exact: true }).click();
}

const submit = (player: Player, view: string): Promise<void> => player.tap(`${view}._btnOk`);

test('a lock password is set, asked for before a guarded action, changed, and can rest', async () => {
  const player = await game.enter('荀彧');

  await openLock(player, SET);
  await touch(player, 'LockerSetPasswordWnd', '12345');
  await submit(player, 'LockerSetPasswordWnd');
  expect(await confirm(player)).toBe('密码必须为6位以上数字。');
  await touch(player, 'LockerSetPasswordWnd', '67');
  await player.tap('LockerSetPasswordWnd._btnNumBack');
  await player.type('LockerSetPasswordWnd.txtConfirm', '123457');
  await submit(player, 'LockerSetPasswordWnd');
  expect(await confirm(player)).toBe('您输入的确认密码与密码不符。');
  await player.type('LockerSetPasswordWnd.txtConfirm', '123456');
  await player.type('LockerSetPasswordWnd.txtQuestion', '您的表字是？');
  await player.type('LockerSetPasswordWnd.txtAnswer', '文若');
  await player.shot('lock-set');
  await submit(player, 'LockerSetPasswordWnd');
  expect(await confirm(player)).toBe('设置财产锁密码成功！');
  await player.page.locator('[data-view="LockerSettingWnd"] .close').click();
  expect(await confirm(player)).toBe('有保护选项被修改过，确定要放弃保存直接退出吗？');

  await openLock(player, LOGIN);
  await touch(player, 'LockerLoginPasswordWnd', '654321');
  await submit(player, 'LockerLoginPasswordWnd');
  expect(await confirm(player)).toBe('密码错误！请正确输入您的财产锁密码！');
  await player.type('LockerLoginPasswordWnd.txtPassword', '123456');
  await submit(player, 'LockerLoginPasswordWnd');
  await player.tap('LockerSettingWnd.chkGeneral');
  await player.tap('LockerSettingWnd.btnSave');
  expect(await confirm(player)).toBe('修改保护项成功！');
  await player.page.locator('[data-view="LockerSettingWnd"] .close').click();

  const general = await player.page.evaluate(() => (window as any).classOf('GeneralArrModel').arrGenerals.at(-1).nId as number);
  const serves = (): Promise<boolean> =>
    player.page.evaluate((id) => (window as any).classOf('GeneralArrModel').arrGenerals.some(({ nId }: { nId: number }) => nId === id), general);
  for (const [password, answer] of [['123', '密码错误！无法完成操作。'], ['123456', '']]) {
    await openLock(player, CHECK, { event: 'NET_COMM_GENERALDISMANTLE', param: { genId: general } });
    await touch(player, 'LockerCheckPasswordWnd', password);
    await submit(player, 'LockerCheckPasswordWnd');
    if (answer) expect([await confirm(player), await serves()]).toEqual([answer, true]);
    else await expect.poll(serves).toBe(false);
  }

  await openLock(player, LOGIN);
  await player.tap('LockerLoginPasswordWnd.btnChange');
  await player.sees('您的表字是？');
  await touch(player, 'LockerResetPasswordWnd', '123456');
  await player.type('LockerResetPasswordWnd.txtPassword', '888888');
  await player.type('LockerResetPasswordWnd.txtConfirm', '888888');
  await player.type('LockerResetPasswordWnd.txtAnswer', '文若');
  await player.shot('lock-change');
  await submit(player, 'LockerResetPasswordWnd');
  expect(await confirm(player)).toBe('修改财产锁密码成功！');

  await openLock(player, LOGIN);
  await player.type('LockerLoginPasswordWnd.txtPassword', '888888');
  await submit(player, 'LockerLoginPasswordWnd');
  await player.tap('LockerSettingWnd.btnTempOff');
  expect(await confirm(player)).toBe('您确定临时取消所有保护项吗？要恢复保护必须重新登录游戏。');
  expect(await confirm(player)).toContain('临时取消成功！');
  await player.find('LockerSettingWnd').waitFor({ state: 'detached' });
  expect(player.errors).toEqual([]);
});

test('whoever types his lock password needs no mouse after the click that opens its window', async () => {
  await game.prepare('荀攸');
  lockOf(game.lord('荀攸')).password = sha256('123456');
  const player = await game.enterRich('荀攸');
  const { keyboard } = player.page;
  await player.show('BuildScene');
  await player.find('ResourceView._btnLocker').dblclick();
  await player.sees('LockerLoginPasswordWnd');
  await keyboard.type('654321');
  await player.shot('lock-typed');
  await keyboard.press('Enter');
  await player.sees('密码错误');
  await keyboard.press('Enter');
  await keyboard.type('123456');
  await keyboard.press('Enter');
  await player.sees('LockerSettingWnd');
  // So does a question, and a click beside it changes nothing.
  await player.find('LockerSettingWnd.btnTempOff').dblclick();
  await player.page.mouse.click(20, 300);
  await keyboard.press('Enter');
  await player.sees('临时取消成功');
  expect(player.errors).toEqual([]);
});
