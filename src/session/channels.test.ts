import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { GlobalMessage } from '../core/GlobalMessage';
import { GlobalModel } from '../core/GlobalModel';
import { ServerConfig } from '../core/ServerConfig';
import { WndUtils } from '../core/WndUtils';
import { LoginEventType } from '../modules/login/LoginEventType';
import { LoginWinType } from '../modules/login/LoginWinType';
import { storage } from '../platform/storage';
import { LangPack2 } from '../rules/LangPack2';
import { Language } from '../rules/Language';
import { Alert } from '../ui/alerts/Alert';
import { ExternalInterfaceController } from './ExternalInterfaceController';
import { GamePreloadView } from './GamePreloadView';
import { HotUpdateManager } from './HotUpdateManager';

const model = GlobalModel.instance;
const { serverConfigVo } = ServerConfig.instance;
const accountChecks = vi.fn();
GEventDispatcher.instance.addEventListener(LoginEventType.MSG_CHECK_ACCOUNT, accountChecks, model);
const hints = vi.fn();
GlobalMessage.getInstance().display = hints;
Language.config('lang49=expired\nlang51=failed');
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
const opened = vi.spyOn(WndUtils, 'openByEvent').mockImplementation(() => {});
const asked = vi.spyOn(Alert, 'show').mockImplementation(() => {});
const loading = { hotupdatePropgress: -1, hide: vi.fn() };
vi.spyOn(GamePreloadView, 'instance', 'get').mockReturnValue(loading as never);

/** The app around the client: what it is told, and its answers. */
const called = vi.fn<(name: string, text: string) => void>();
const answer = (name: string, text: string): void => (globalThis as any).shellCallbacks[name](text);

beforeEach(() => {
  Object.assign(model, { spName: 'pellbrook_test', loginFromClient: true, isShellClient: false, strServerID: 'S1', platform_username: 'li' });
  vi.stubGlobal('nativeShell', { call: called });
  vi.clearAllMocks();
});

test('an app names the channel, logs in and pays', () => {
  model.isShellClient = true;
  const channels = new ExternalInterfaceController();
  expect(called.mock.calls).toEqual([['requestSp', '']]);
  answer('sendSp', 'corveth_ios');
  // The client configuration comes later, and knows less.
  model.spName = 'corveth';
  channels.onGameConfig();
  expect([model.spName, model.loginFromClient]).toEqual(['corveth_ios', false]);

  channels.login();
  answer('corvethLoginSuccess', 'token&1');
  expect([model.strPassword, accountChecks.mock.calls.length]).toEqual(['token', 1]);
  channels.pay(6, 'gold');
  answer('sendSp', 'corveth_android');
  channels.pay(6);
  channels.logout();
  expect(called.mock.calls.slice(1)).toEqual([['showLoginView', ''], ['showPayView', 'li&6&gold&S1'], ['showPayView', '1012&S1&li&6'], ['logOut', '']]);
});

test('the page of a channel logs in, and pays what the account server has signed', async () => {
  let login: object | undefined = { error: 'true', message: 'no account', sid: '' };
  const paid = vi.fn();
  const channels = new ExternalInterfaceController();
  model.spName = 'tolvane_h5';
  channels.onGameConfig();
  expect(model.loginFromClient).toBe(false);
  channels.login();
  expect(hints.mock.lastCall![0]).toBe('Quenlor_LogResult_7');
  vi.stubGlobal('H5Sdk', { init() {}, login: (done: (text: string) => void) => done(JSON.stringify(login)), openPay: paid });
  channels.login();
  expect(hints.mock.lastCall![0]).toBe('no account');
  login = undefined;
  channels.login();
  login = { error: 'false', message: '', sid: 'sid' };
  channels.login();
  expect([model.tolvane_sid, model.strPassword, accountChecks.mock.calls.length]).toEqual(['sid', 'sid', 1]);

  Object.assign(serverConfigVo, { httpHost: 'https://a', payUrl: '{0}/order?user={1}&server={2}&item={3}' });
  let order: object | undefined = { result: 1, amount: 6, cpOrderId: 'o1', sign: 's' };
  const fetched = vi.fn(async () => (order ? new Response(JSON.stringify(order)) : Response.error()));
  vi.stubGlobal('fetch', fetched);
  model.platform_username = 'li&admin=1';
  channels.pay(6);
  await vi.waitFor(() => expect(paid.mock.lastCall?.[0]).toEqual({ amount: 6, accountID: 'li&admin=1', cpOrderId: 'o1', sign: 's' }));
  expect(fetched.mock.lastCall).toContainEqual(expect.stringMatching(/^https:\/\/a\/order\?user=li%26admin%3D1&server=S1&item=6&version=/));
  for (const [reply, hint] of [[{ result: -1 }, 'expired'], [undefined, 'failed']] as const) {
    order = reply;
    channels.pay(6);
    await vi.waitFor(() => expect(hints.mock.lastCall![0]).toBe(hint));
  }
  expect(paid).toHaveBeenCalledOnce();
});

test('an app brings a newer version before the login opens', async () => {
  const tell = (message: object): void => answer('sendToJS', ` ${JSON.stringify(message)}\n`);
  const told = (): object[] => called.mock.calls.map(([, text]) => JSON.parse(text));
  const login = (): unknown => opened.mock.lastCall?.[1];
  const click = (yes: number): void => asked.mock.lastCall![1]!(yes);
  const check = async (force: boolean): Promise<void> => {
    vi.clearAllMocks();
    vi.stubGlobal('fetch', async () => new Response(JSON.stringify({ current_version: '1.3', force, digest: 'd' })));
    new HotUpdateManager().checkUpdate();
    await vi.waitFor(() => expect(told()).toContainEqual({ type: 'check_update', new_version: '1.3', remote_url: 'https://u/' }));
  };

  serverConfigVo.updateUrl = 'http://u';
  new HotUpdateManager().checkUpdate();
  expect([told(), login()]).toEqual([[], LoginWinType.Login_InitWnd]);
  serverConfigVo.updateUrl = 'https://u';

  await check(false);
  tell({ type: 'check_update', update: '1' });
  expect([asked.mock.calls.length, login()]).toEqual([0, LoginWinType.Login_InitWnd]);

  await check(false);
  tell({ type: 'check_update', update: 1 });
  storage.set('pellbrook_testreloadState', '1');
  click(Alert.NO);
  expect([login(), storage.get('pellbrook_testreloadState')]).toEqual([LoginWinType.LOGIN_USER_WIN, '0']);

  await check(true);
  tell({ type: 'check_update', update: 1 });
  expect(told().at(-1)).toEqual({ type: 'start_update', remote_url: 'https://u/', digest: 'd' });
  tell({ type: 'update_progress', percent: 42.7, filename: 'a' });
  expect(loading.hotupdatePropgress).toBe(42);
  tell({ type: 'ready_for_restart' });
  click(Alert.YES);
  expect([told().at(-1), login()]).toEqual([{ type: 'start_after_update' }, undefined]);

  tell({ type: 'update_failed', step: 'unzip' });
  expect(asked.mock.lastCall![0]).toBe('hotupdate_3unzip');
  click(Alert.YES);
  expect(login()).toBe(LoginWinType.Login_InitWnd);
  for (let i = 0; i < 120; i++) tell({ type: 'show_debug', msg: `m${i}` });
  expect(JSON.parse(storage.get('hopupdatemsg')!).arr).toEqual(Array.from({ length: 100 }, (_, i) => `m${i + 20}`));
});
