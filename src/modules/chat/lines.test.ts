import { beforeAll, beforeEach, expect, test } from 'vitest';
import { gatherTexts } from '../../../tools/lang';
import { UserInfoModel } from '../../models/UserInfoModel';
import { parseMarkup } from '../../platform/markup';
import { LangChat } from '../../rules/LangChat';
import { LangPack2 } from '../../rules/LangPack2';
import { LangWord } from '../../rules/LangWord';
import { ChatDataCache as C, type ChatLine } from './ChatDataCache';
import { ChatEventType as E } from './ChatEventType';
import { filter, hearChat, newsOf, spoken } from './lines';

const handlers = new Map<string, (reply: any) => void>();
let lines: ChatLine[];
const hear = (event: string, reply: unknown): string[] => {
  handlers.get(event)!(reply);
  return lines.splice(0).map(({ channel, content }) => `${channel} ${parseMarkup(content).map(({ text }) => text).join('')}`);
};

beforeAll(() => {
  const texts = gatherTexts();
  LangPack2.config(texts.Language);
  LangChat.config(texts.LanguageChat);
  LangWord.config('https?:\n坏话');
  hearChat((type, handler) => handlers.set(type, handler as never), (line) => lines.push(line));
});
beforeEach(() => void (lines = []));

test('what players write stays text, however often it is cleaned', () => {
  const clean = filter("<b>it's  https://x</b>");
  expect([clean, filter(clean)]).toEqual(['&lt;b&gt;its ***//x&lt;/b&gt;', '&lt;b&gt;its ***//x&lt;/b&gt;']);
  expect(filter('长'.repeat(10_000)).length).toBeLessThan(400);
  const { content } = spoken({ way: 'world', title: '<b>王', name: `a'><a href='http://x.y'>`, text: filter("<a href='javascript:x'>好</a>") });
  expect(parseMarkup(content).map(({ text, link, url, bold }) => [text, link, url, bold])).toEqual([
    ['[<b>王][', undefined, undefined, undefined], [`a'><a href='http://x…`, `a'><a href='http://x.y'>`, undefined, undefined], [']: <a href=javascript:x>好</a>', undefined, undefined, undefined],
  ]);
});

test('every answer of the chat server becomes its line', () => {
  expect(hear(E.NET_COMM_CHATPERSON_SEND_REPLAY, { result: 3 })).toEqual(['3 对方现在不在，没有听到您的话。声望达到50000后，可以写信给他。']);
  UserInfoModel.nMark = 50_000;
  expect([
    hear(E.MSG_NET_BANNED, undefined), ...[0, 3].map((result) => hear(E.NET_COMM_CHATPERSON_SEND_REPLAY, { result })), hear(E.NET_COMM_CHATUNION_SEND_REPLAY, { result: 0 }),
    hear(E.NET_COMM_CHATWORLD_SEND_REPLAY, { result: 1 }), hear(E.NET_COMM_CHATWORLD_SEND_REPLAY, { result: 2 }),
    hear(E.NET_COMM_CHATPERSON_RECEIVE_REPLAY, { sender: '关羽', msg: '坏话\n兄长' }), hear(E.NET_COMM_CHATWORLD_RECEIVE_REPLAY, { sender: '曹操', msg: '来', title: '丞相' }),
    hear(E.NET_COMM_SYSTEM_LOGNOTICE_REPLAY, { msg: '' }).length, hear(E.NET_COMM_SYSTEM_LOGNOTICE_REPLAY, { msg: '欢迎' })[1],
  ]).toEqual([
    ['1 您被禁言，暂时无法在聊天频道发言！'], ['3 您输入的用户不存在！'], ['3 对方现在不在，没有听到您的话。可以写信给他。'],
    ['4 您还没有加入联盟，无法在联盟频道发言！'], [], ['2 您被禁言，暂时无法在聊天频道发言！'],
    ['3 [关羽]对你说: *** 兄长'], ['2 [丞相][曹操]: 来'], 2, '2 [系统]欢迎',
  ]);
  const news = [0, 1, 5, 9, 26, 31].map((type) => newsOf(type, "<font color='#123456'>x</font>"));
  expect(news.map((line) => line && [line.channel, line.color])).toEqual([
    undefined, [C.CHANNEL_ALL, C.COLOR_EMERGENCY], [C.CHANNEL_UNION, C.COLOR_EVENTUNION], [C.CHANNEL_WORLD, C.COLOR_EVENTUNION], [C.CHANNEL_WORLD, C.COLOR_BATTLE], undefined,
  ]);
});

test('the newest lines of each channel wait for the window', () => {
  const cache = new C();
  for (let i = 0; i < 200; i++) cache.keep({ channel: i % 4 ? 2 : 3, content: String(i) });
  const kept = [2, 3].map((wanted) => cache.chatWndDatas.filter(({ channel }) => channel === wanted));
  expect(kept.map((list) => [list.length, list[0].content])).toEqual([[51, '133'], [50, '0']]);
  expect([cache.iconMap.size, cache.iconMap.get('f10'), cache.iconMap.get('f65'), cache.iconMap.get('f14')]).toEqual([42, '微笑', '嘴唇', '疑问/怀疑']);
});
