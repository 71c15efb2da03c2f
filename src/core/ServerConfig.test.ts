import { beforeEach, expect, test, vi } from 'vitest';
import { LoginEventType } from '../modules/login/LoginEventType';
import { Logger } from '../platform/Logger';
import { fillUrl } from './utils/fillUrl';
import { applyGameConfig } from './gameConfig';
import { GEventDispatcher } from './GEventDispatcher';
import { GlobalModel } from './GlobalModel';
import { ServerConfig } from './ServerConfig';

const config = ServerConfig.instance;
const model = GlobalModel.instance;
const ids = () => config.allServerList.map((server) => server.id);
const servers = [{ id: '7', server_id: '7', server_url: 'g7', name: 'seven' }, { id: '3', server_id: 3, server_url: 'g3', name: 'three' }];

beforeEach(() => {
  model.spName = 'pellbrook_test';
});

test.each([
  [undefined, 'missing'],
  ['{"serverConfig"', 'not JSON'],
  ['null', 'no server configuration'],
  ['{"serverList":{}}', 'no server configuration'],
  ['{"serverConfig":{}}', undefined],
])('game.json that is %s', (text, fault) => {
  expect(applyGameConfig(text)).toBe(fault);
});

test('the client configuration sets version, channel, addresses and the servers of the test edition', () => {
  const game = {
    current_version: '1.3',
    serverConfig: { cpName: 'pellbrook_test', httpHost: 'http://a/', helpUrl: 'http://a/help//', socketPort: '19443' },
    serverList: { xmls: { xml: [{ server_id: 's9', server_url: 'g9' }, { id: 10 }, { id: '2', name: 'old' }, { id: 2, server_id: 22, server_url: 'g2' }, { server_id: 's8' }] } },
  };
  expect(applyGameConfig(JSON.stringify(game))).toBeUndefined();
  expect(GlobalModel.CLIENT_VERSION).toBe('1.3');
  expect(config.serverConfigVo).toMatchObject({ httpHost: 'http://a', helpUrl: 'http://a/help', socketPort: 19443, clientLogUrl: '' });
  expect(ids()).toEqual([2, 10, 's9', 's8']);
  expect([model.strServerID, model.strServerUrl]).toEqual(['22', 'g2']);

  config.cacheRemoteServerList(servers);
  applyGameConfig(JSON.stringify({ ...game, serverConfig: { cpName: 'corveth' } }));
  expect(model.spName).toBe('corveth');
  expect(ids()).toEqual(['7', '3']);
});

test('each edition remembers the server chosen last', () => {
  const asked: unknown[] = [];
  GEventDispatcher.instance.addEventListener(LoginEventType.MSG_REQUEST_CONFIG, (server) => asked.push(server), null);
  config.cacheRemoteServerList(servers);
  expect(config.currentSelectedServer?.id).toBe('7');
  config.setRecentServer(4);
  config.setRecentServer(3);
  expect(asked).toEqual([{ ip: 'g3', name: 'three' }]);
  expect([model.strServerID, model.strServerUrl]).toEqual(['3', 'g3']);

  config.cacheRemoteServerList(servers);
  expect(config.currentSelectedServer?.id).toBe('3');
  config.cacheLocalServerList({ xmls: { xml: [{ id: 2 }, { id: 3 }] } });
  expect(config.currentSelectedServer?.id).toBe(3);
  model.spName = 'corveth';
  config.cacheRemoteServerList(servers);
  expect(config.currentSelectedServer?.id).toBe('7');
});

test('a server whose address is more or less than a host is named', () => {
  const told = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const wrong = ['https://g1', 'g1:19443', 'g1/game', ''];
  config.cacheRemoteServerList([...wrong, 'g1.example.com', '10.0.0.1', '[::1]', '建安.中国'].map((server_url, id) => ({ id, server_url })));
  expect(told.mock.calls.map(([text]) => /address "(.*?)"/.exec(text as string)![1])).toEqual(wrong);
});

test('what a player types stays one value of an address', () => {
  expect(fillUrl('http://a/entry?username={0}&para={1}', '刘&act=x#{1}', 5)).toBe('http://a/entry?username=%E5%88%98%26act%3Dx%23%7B1%7D&para=5');
  expect(fillUrl('{0}/order?user={1}', 'http://a:80', 'http://b')).toBe('http://a:80/order?user=http%3A%2F%2Fb');
});
