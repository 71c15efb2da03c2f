import { expect, test, vi } from 'vitest';
import { ServerConfig } from './ServerConfig';
import { UnCatchErrorManager } from './UnCatchErrorManager';

test('reports an uncaught error where the configuration wants it', () => {
  const page = new EventTarget();
  const fetch = vi.fn((_url: string) => Promise.reject(new Error('offline')));
  vi.stubGlobal('window', page);
  vi.stubGlobal('fetch', fetch);
  new UnCatchErrorManager();
  const fail = () => page.dispatchEvent(Object.assign(new Event('error'), { message: '错 & 误', filename: 'a.js', lineno: 3, colno: 4 }));

  fail();
  expect(fetch).not.toHaveBeenCalled();

  ServerConfig.instance.cacheServerConfig({ httpHost: 'http://a', clientLogUrl: '{0}/log?cid={1}&data={2}' });
  fail();
  const url = new URL(fetch.mock.calls[0][0]);
  expect(url.href).toMatch(/^http:\/\/a\/log\?cid=1&data=/);
  expect(JSON.parse(Buffer.from(url.searchParams.get('data')!, 'base64').toString())).toEqual({
    username: '还未获取到用户名',
    cid: -1,
    message: '错误信息：错 & 误,出错文件：a.js,出错行列号：3/4,',
  });
});
