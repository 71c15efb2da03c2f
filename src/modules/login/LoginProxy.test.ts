import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GlobalModel } from '../../core/GlobalModel';
import { ServerConfig } from '../../core/ServerConfig';
import { session, type GameSession } from '../../core/session';
import { WndUtils } from '../../core/WndUtils';
import { WorldTimer } from '../../core/WorldTimer';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ChatServer } from '../../net/ChatServer';
import { Server } from '../../net/Server';
import { Logger } from '../../platform/Logger';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import { LoginDataCache } from './LoginDataCache';
import { LoginEventType } from './LoginEventType';
import { LoginProxy } from './LoginProxy';

let slept = 0;
vi.mock('../../platform/frames', async (original) => ({ ...(await original<object>()), getSleep: () => slept }));

const model = GlobalModel.instance;
const config = ServerConfig.instance;
const proxy = LoginProxy.instance;
const bus = GEventDispatcher.instance;
const owner = {};

const asked: string[] = [];
let answer: string | number;
vi.stubGlobal('fetch', async (url: string) => {
  asked.push(url.replace(/[?&]version=.*/, ''));
  return typeof answer === 'number' ? new Response('', { status: answer }) : new Response(answer);
});

const heard: unknown[] = [];
bus.addEventListener(LoginEventType.MSG_LOGIN_RESULT, (success) => heard.push(success), owner);
bus.addEventListener(LoginEventType.MSG_RECEIVE_SERVER_LIST, (servers) => heard.push(servers.map(({ id }) => id)), owner);
bus.addEventListener(LoginEventType.MSG_REQUEST_CONFIG, ({ ip }) => heard.push(ip), owner);
bus.addEventListener(LoginEventType.MSG_REGISTER_SUCCESS, () => heard.push('registered'), owner);
GlobalMessage.getInstance().display = (text) => heard.push(text);
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(WndUtils, 'openByEvent').mockImplementation((event) => void heard.push(event));
vi.spyOn(Server.instance, 'connect').mockImplementation((host, port) => void heard.push(`${host}:${port}`));
vi.spyOn(Server.instance, 'reConnect').mockImplementation(() => void heard.push('connected again'));
const batch = vi.spyOn(Server.instance, 'batch').mockImplementation(() => {});
const game = { isInReconnecting: false, startGame: vi.fn(), startEntering: vi.fn(), endReconnecting: vi.fn(), failEntering: vi.fn() };
session.current = game as unknown as GameSession;

/** Asks, and gives what the client does about the answer. */
async function outcome(ask: () => void, reply: string | number): Promise<unknown[]> {
  answer = reply;
  ask();
  await new Promise((done) => setTimeout(done));
  return heard;
}

beforeEach(() => {
  heard.length = asked.length = 0;
  vi.clearAllMocks();
  game.isInReconnecting = false;
  Object.assign(model, { spName: 'pellbrook_test', strUserName: 'a&b=c', strPassword: 'e10adc39' });
  LoginDataCache.instance.isClickLoginBtn = true;
  config.cacheRemoteServerList([{ id: '3', server_id: '3', server_url: 'g3', name: 'three' }]);
  Object.assign(config.serverConfigVo, {
    socketPort: 80,
    loginUrl: 'http://a/login?username={0}&passwd={1}&para={2}',
    createroleUrl: 'http://a/role?username={0}&passwd={1}&nickname={2}&cityname={3}&pic={4}&sex={5}&state={6}&gtype={7}',
  });
});

const reply = (result: unknown, more = ''): string => `<r><result>${result}</result>${more}</r>`;

test.each([
  ['enters the game', reply(1, '<role_exist>1</role_exist>'), ['g3:80', true]],
  ['enters, though nothing is said of a role', reply(1), ['g3:80', true]],
  ['makes a role first', reply(1, '<role_exist>0</role_exist>'), ['MSG_OPEN_LOGIN']],
  ['wrong password', reply(0), ['Quenlor_LogResult_2', false]],
  ['banned', reply(' -1 '), ['Quenlor_LogResult_3', false]],
  ['a refusal without words', reply(10), [false]],
  ['a refusal that nobody knows', reply(77), ['Quenlor_LogResult_7', false]],
  ['no XML', '<html><br>Bad gateway</html>', ['Quenlor_LogResult_7', false]],
  ['no number', reply('1.5'), ['Quenlor_LogResult_7', false]],
  ['no server', 502, ['RegisterPage_RegFault', false]],
])('login: %s', async (_what, text, expected) => {
  expect(await outcome(() => proxy.login(), text)).toEqual(expected);
  // Only the making of the role leaves the login open.
  expect(LoginDataCache.instance.isClickLoginBtn).toBe(expected.length === 1 && expected[0] !== false);
});

test('an address at which no account server answers is named', async () => {
  const told = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  config.serverConfigVo.registUrl = 'http://a/news?username={0}';
  const role = { strNickName: '', strCityName: '', pic: 1, sex: 0, state: 1, gtype: 1 };
  for (const ask of [() => proxy.login(), () => proxy.register(), () => proxy.createrole(role)]) await outcome(ask, '<!doctype html><title>News</title>');
  expect(told.mock.calls.map(([text]) => /"http:..a.(\w+)/.exec(text as string)?.[1])).toEqual(['login', 'news', 'role']);
  told.mockRestore();
});

test('a login that brings back a lost connection neither covers the screen nor says a word', async () => {
  game.isInReconnecting = true;
  expect(await outcome(() => proxy.login(), reply(1))).toEqual(['connected again', true]);
  heard.length = 0;
  expect(await outcome(() => proxy.login(), reply(0))).toEqual([false]);
  heard.length = 0;
  expect(await outcome(() => proxy.login(), 500)).toEqual([false]);
  expect(game.endReconnecting.mock.calls).toEqual([[true], [false], [false]]);
  expect(game.startEntering).not.toHaveBeenCalled();
});

test('of two logins on the way only the answer to the later one counts', async () => {
  game.isInReconnecting = true;
  game.endReconnecting.mockImplementationOnce(() => (game.isInReconnecting = false));
  answer = 500;
  proxy.login();
  expect(await outcome(() => proxy.login(), reply(1))).toEqual(['connected again', true]);
});

test('whom the game server does not answer at once is not sent away', async () => {
  model.hasRequestedUserInfo = false;
  await outcome(() => proxy.login(), reply(1, '<username>abc</username>'));
  const [[[, values]], given] = batch.mock.lastCall!;
  expect(values).toEqual(['abc', 'e10adc39', 0]);
  given!();
  expect(game.failEntering).not.toHaveBeenCalled();
});

test('the chat that knows one player is left when another logs in', () => {
  const chat = ChatServer.instance;
  const did: string[] = [];
  vi.spyOn(chat, 'forceCloseSocket').mockImplementation(() => void did.push('closed'));
  vi.spyOn(chat, 'connect').mockImplementation(() => void did.push('connected'));
  // Nor does he say what the other one had still to say.
  vi.spyOn(chat, 'reset').mockImplementation(() => void did.push('forgotten'));
  const info = vi.spyOn(UserInfoModel, 'update');
  chat.connected = true;
  // Each server counts its lords for itself.
  for (const [id, server] of [[5, 3], [5, 3], [6, 3], [6, 4]]) {
    info.mockImplementation(() => (UserInfoModel.nId = id));
    config.currentSelectedServer = { server_id: server } as never;
    proxy['receiveUserInfo']({ nId: id } as never, 1);
  }
  expect(did).toEqual(Array(3).fill(['closed', 'forgotten', 'connected']).flat());
});

test('who touches twice on a slow line has one role', async () => {
  const role = { strNickName: '刘备', strCityName: '平原', pic: 36, sex: 1, state: 2, gtype: 239 };
  const twice = (): void => [role, role].forEach((one) => proxy.createrole(one));
  expect([await outcome(twice, '2'), asked.length]).toEqual([['正在处理，请稍候。', 'g3:80', false], 1]);
});

test('what players type stays a value of the address', async () => {
  const role = { strNickName: '刘&备', strCityName: '50%', pic: 36, sex: 1, state: 2, gtype: 239 };
  model.spName = 'corveth';
  expect(await outcome(() => proxy.createrole(role), '2')).toEqual(['g3:80', false]);
  proxy.login();
  const [create, login] = asked.map((url) => Object.fromEntries(new URL(url).searchParams));
  expect(create).toEqual({ username: 'a&b=c_3', passwd: 'e10adc39', nickname: '刘&备', cityname: '50%', pic: '36', sex: '1', state: '2', gtype: '239' });
  expect(login).toMatchObject({ username: 'a&b=c', server_id: '3' });
});

test.each([
  ['1', ['g3:80', true]],
  ['0', ['Quenlor_dataHandlerElse', false]],
  ['<html>', ['Quenlor_dataHandlerElse', false]],
  [500, ['Quenlor_dataHandlerElse', false]],
])('creating a role, answered %s', async (text, expected) => {
  expect(await outcome(() => proxy.createrole({ strNickName: 'A', strCityName: 'B', pic: 1, sex: 0, state: 1, gtype: 1 }), text)).toEqual(expected);
});

test('who is refused a role that he has, because the answer to it was lost, plays with it', async () => {
  const create = (): void => proxy.createrole({ strNickName: 'A', strCityName: 'B', pic: 1, sex: 0, state: 1, gtype: 1 });
  await outcome(create, 500);
  // The page answers the creation as a refusal, and the login that follows with the role.
  expect((await outcome(create, reply(0, '<role_exist>1</role_exist>'))).slice(2)).toEqual(['g3:80', true]);
});

test.each([
  ['<root><result>1</result></root>', 'registered'],
  ['<root><result>-1</result></root>', 'RegisterPage_RegResult3'],
  ['not XML', 'RegisterPage_RegResult3'],
  [404, 'RegisterPage_RegFault'],
])('registration, answered %s', async (text, expected) => {
  expect(await outcome(() => proxy.register(), text)).toEqual([expected]);
});

const xmlList = '<list><server><id>7</id><ip>g7</ip><name>七</name><state>0</state></server><server><id>8</id><ip>g8</ip></server></list>';

test.each([
  ['', xmlList, ['g7', ['7', '8']]],
  ['corveth', '[["g7",7,"七",0],["g8",8,"八",2]]', ['g7', [7, 8]]],
  ['', '<list/>', []],
  ['corveth', '<html>', []],
  ['', 404, []],
])('the server list of the edition "%s"', async (edition, text, expected) => {
  GlobalConfig.instance.cacheIniInfos('serverListUrl = http://list/');
  model.spName = edition;
  expect(await outcome(() => proxy.serverList(), text)).toEqual(expected);
});

test('a chosen server brings its own addresses and settings, but none that cannot be used', async () => {
  model.spName = '';
  const loginUrl = config.serverConfigVo.loginUrl;
  for (const broken of ['<config><cgi>http://b/in</cgi></config>', 'Not found', 500]) await outcome(() => proxy.serverConfig({ ip: 'g3' }), broken);
  const settings = '<config><cgi>http://b/in</cgi><register>http://b/reg</register><socket port="1">b</socket><sprite port="90">help</sprite><week>2</week></config>';
  await outcome(() => proxy.serverConfig({ ip: 'chosen before' }), settings);
  expect(config.serverConfigVo.loginUrl).toBe(loginUrl);

  await outcome(() => proxy.serverConfig({ ip: 'g3' }), settings);
  expect(asked.at(-1)).toBe('http://g3/ini/config.xml');
  expect(config.serverConfigVo).toMatchObject({
    httpHost: 'b', loginUrl: 'http://b/in?username={0}&passwd={1}&act=check&para={2}', createroleUrl: expect.stringMatching(/^http:\/\/b\/role\/create\?/),
  });
  expect(Ini_Rules.ruleConfigXml).toMatchObject({ sprite: { _: 'help', $: { port: '90' } }, week: '2' });
});

test.each<[what: string, ahead: number[], logins: number]>([
  ['has only slept', [0, 0, 0], 0],
  ['hears after its sleep what was said before', [0, 3600, 0], 0],
  ['has always been ahead of its server', [3600, 3600, 3600], 0],
  ['had its clock set meanwhile', [0, 3600, 3600], 1],
])('after a sleep only a device whose clock was set logs in again: one that %s', (_what, [before, first, second], logins) => {
  const [beat, close] = [vi.spyOn(Server.instance, 'onHeartbeat').mockImplementation(() => {}), vi.spyOn(Server.instance, 'forceCloseSocket').mockImplementation(() => {})];
  const hear = (ahead: number): void => {
    Server.instance.hearTempCount = 1;
    Server.instance['processTransaction'](1024, { nSeverTime: WorldTimer.seconds - ahead }, 1);
  };
  hear(before);
  slept += 180_000;
  for (const ahead of [first, second, second]) hear(ahead);
  expect([beat.mock.calls.length, close.mock.calls.length]).toEqual([1, logins]);
});
