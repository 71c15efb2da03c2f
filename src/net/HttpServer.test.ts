import { expect, test, vi } from 'vitest';
import { HttpServer } from './HttpServer';

const logged: string[] = [];
for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockImplementation((text) => void logged.push(text));
const asked: [url: string, body?: unknown][] = [];
vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
  asked.push([url, init?.body]);
  return url.includes('gone') ? new Response('', { status: 404 }) : new Response(url.includes('xml') ? '<a/>' : '{"a":1}');
});

test('each request keeps its reader and its token, and the log shows no value of an address', async () => {
  const http = new HttpServer();
  const heard: unknown[] = [];
  const owner = { result: (token: number, reply: unknown) => heard.push([token, reply]), fault: (token: number) => heard.push([token, 'fault']) };
  const send = (url: string, token: number, params = '', method?: string) => http.send(url, params, owner, owner.result, owner.fault, token, method);
  http.decoder = null;
  send('http://a/xml?passwd=e10adc39&act=check', 1);
  http.decoder = JSON.parse;
  send('http://a/json', 2);
  send('http://a/gone', 3);
  send('http://a/xml', 4);
  send('http://a/post', 5, 'sign=e10adc39', 'POST');
  await vi.waitFor(() => expect(heard).toHaveLength(5));

  expect(heard).toEqual(expect.arrayContaining([[1, '<a/>'], [2, { a: 1 }], [3, 'fault'], [4, 'fault'], [5, { a: 1 }]]));
  expect(asked[0][0]).toMatch(/^http:\/\/a\/xml\?passwd=e10adc39&act=check&version=0\.\d+$/);
  expect(asked[1][0]).toMatch(/^http:\/\/a\/json\?version=0\.\d+$/);
  expect(asked[4]).toEqual(['http://a/post', expect.stringMatching(/^sign=e10adc39&version=0\.\d+$/)]);
  expect(logged).toContain('向服务器发送GET请求：http://a/xml?passwd=&act=&version=');
  expect(logged.join()).not.toContain('e10adc39');
});
