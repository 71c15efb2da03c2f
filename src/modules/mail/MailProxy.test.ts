import { expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { PropDictModel } from '../../models/PropDictModel';
import { noticeRequests } from '../../net/testing/requests';
import { reply } from '../../net/testing/server';
import { Server } from '../../net/Server';
import { NetCmd } from '../../net/NetCmd';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { FriendProxy } from '../friend/FriendProxy';
import { UnionProxy } from '../union/UnionProxy';
import { MailDataCache } from './MailDataCache';
import { MailProxy } from './MailProxy';

const happened: unknown[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void happened.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void happened.push(`box ${text}`));
vi.spyOn(PropDictModel, 'propReduce').mockImplementation((type) => void happened.push(`item ${type}`));
noticeRequests((name, values) => void happened.push(name.replace('NET_COMM_', ''), values));
void [MailProxy.instance, FriendProxy.instance, UnionProxy.instance];
const after = (answer: () => void) => (answer(), happened.splice(0));

test('after a deletion the same page of the same list is asked for; a refusal blames the password only where there was one', () => {
  const remove = (type: number, nResult: number, password = '') => after(() => {
    Server.instance.send(NetCmd.NET_COMM_LETTERDELETE, [1, 4, 5, type, 1, [9], password]);
    reply('NET_COMM_LETTERDELETE', { nPage: 4, nType: type, nResult });
  });
  expect([remove(3, 1), remove(2, 1), remove(4, 1)]).toEqual([['LETTER_UNREAD', { page: 4 }], ['LETTERINFO', { page: 4, type: 2 }], []]);
  expect([remove(1, 0), remove(1, -1, 'x')]).toEqual([['box quenlor_data_249_3'], ['box quenlor_data_LockerPw']]);
});

test('a letter is kept until an answer says that it went out', () => {
  const { unsent } = MailDataCache.instance;
  // Another one to him was only begun.
  unsent.set('begun', ['曹操', '', '英雄']);
  for (const name of ['刘备', '曹操', '']) {
    unsent.set(name, [name, '煮酒', '天下英雄']);
    if (name) Server.instance.send(NetCmd.NET_COMM_LETTERSEND, [1, name, '煮酒', '【谨防受骗】天下英雄']);
  }
  Server.instance.send(NetCmd.NET_COMM_UNIONLETTERSEND, [1, '【联盟】煮酒', '【谨防受骗】天下英雄']);
  const left = (command: 'NET_COMM_LETTERSEND' | 'NET_COMM_UNIONLETTERSEND', nResult: number): string[] => (after(() => reply(command, { nResult })), [...unsent.keys()]);
  expect([left('NET_COMM_LETTERSEND', -2), left('NET_COMM_LETTERSEND', 1), left('NET_COMM_UNIONLETTERSEND', 0)]).toEqual([['begun', '刘备', '曹操', ''], ['begun', '刘备', ''], ['begun', '刘备']]);
});

test.each<[command: 'NET_COMM_LETTERSEND' | 'NET_COMM_FRIEND_FRIENDADD' | 'NET_COMM_FRIEND_BLACKLISTADD' | 'NET_COMM_FRIEND_FRIENDMEMO', outcomes: Record<number, unknown[]>]>([
  ['NET_COMM_LETTERSEND', { 1: ['item 43', 'quenlor_data_88'], 0: [], [-1]: ['quenlor_data_88_2'], [-2]: ['quenlor_data_88_3'], [-3]: ['quenlor_data_88_2'], [-4]: [] }],
  ['NET_COMM_FRIEND_FRIENDADD', { 1: ['FRIEND_FRIENDINFO', { page: 1 }], [-2]: ['quenlor_data_119_3'], [-4]: ['quenlor_data_284'], 0: ['quenlor_data_249_3'] }],
  ['NET_COMM_FRIEND_BLACKLISTADD', { 1: ['FRIEND_BLACKLISTINFO', { page: 1 }], [-4]: ['quenlor_data_288'], [-9]: ['quenlor_data_249_3'] }],
  ['NET_COMM_FRIEND_FRIENDMEMO', { 1: ['FRIEND_FRIENDINFO', { page: 1 }], [-4]: ['quenlor_data_249_3'] }],
])('%s says what came of it', (command, outcomes) => {
  for (const [nResult, news] of Object.entries(outcomes)) expect(after(() => reply(command, { nResult: Number(nResult) })), nResult).toEqual(news);
});
