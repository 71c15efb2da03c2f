/*
 * Checks the road of a request from `ask` to the socket: the order of its values, what a guard may
 * do to it, the password that the lock wants, and the translation between named and ordered
 * values. `send` is replaced on both servers, so the tests read what would have left. They share
 * one spy on the main server and one player, so those that list its calls clear it first, and the
 * lock that the third test sets stays on.
 */
import { expect, test, vi } from 'vitest';
import { BaseMediator } from '../core/BaseMediator';
import { GEventDispatcher } from '../core/GEventDispatcher';
import { WndUtils } from '../core/WndUtils';
import { HorseEventType } from '../modules/horse/HorseEventType';
import { ChatCmd } from '../net/chatMessages';
import { ChatServer } from '../net/ChatServer';
import { byName, inOrder } from '../net/definitions';
import { city, int, short, string, user } from '../net/messages';
import { NetCmd } from '../net/NetCmd';
import { Server } from '../net/Server';
import { ask } from './ask';
import { UserInfoModel } from './UserInfoModel';

const send = vi.spyOn(Server.instance, 'send').mockReturnValue();
// These ids fill in wherever a request names no user or city, hence the 7 and 258 in the expected
// values.
Object.assign(UserInfoModel, { nId: 7 }).objCity.nId = 258;

test('a request leaves as its message says, whoever listens', () => {
  const heard: unknown[] = [];
  GEventDispatcher.instance.addEventListener(HorseEventType.NET_COMM_HORSE_TIEUP_REQUEST, ({ horseId }) => heard.push(horseId), heard);
  ask('NET_COMM_HORSE_TIEUP', { genId: 3, horseId: 5, pos: 2 });
  // The message decides the order, not the caller: user, city, horse, general, position.
  expect([send.mock.lastCall, heard]).toEqual([[NetCmd.NET_COMM_HORSE_TIEUP, [7, 258, 5, 3, 2]], [5]]);

  const chat = vi.spyOn(ChatServer.instance, 'send').mockReturnValue();
  ask('NET_COMM_CHATPERSON_SEND', { name: '刘备', content: '来' });
  expect(chat).toHaveBeenCalledExactlyOnceWith(ChatCmd.NET_COMM_CHATPERSON_SEND, ['刘备', 7, '来']);
});

test('its guard can refuse it, change it, or let it go when the player agrees', () => {
  let agree = (): void => {};
  new (class extends BaseMediator {
    protected override addEvents(): void {
      this.check({
        NET_COMM_HORSE_RENAME: ({ name }) => name !== '',
        // The assignment is meant: 9 is truthy, so the request goes on, and missing ids are filled
        // in only after the guard, so 9 wins over the current city 258.
        NET_COMM_ADJUTANT_UNLOAD: (asked) => !!(asked.city = 9),
        NET_COMM_UNIONCREATNEW: (_asked, go) => void (agree = go),
      });
    }
  })().init();
  const sent = (act: () => void) => (send.mockClear(), act(), send.mock.calls.map(([, values]) => values));
  expect(sent(() => ['', '赤兔'].forEach((name) => ask('NET_COMM_HORSE_RENAME', { id: 1, name })))).toEqual([[7, 1, '赤兔']]);
  expect(sent(() => ask('NET_COMM_ADJUTANT_UNLOAD', { tieGen: 1, adjutantType: 2 }))).toEqual([[7, 9, 1, 2]]);
  // The first entry has to run before the second, because that call hands over `agree`. The guard
  // returned nothing, which holds the request back until then.
  expect([sent(() => ask('NET_COMM_UNIONCREATNEW', { name: '桃园' })), sent(() => agree())]).toEqual([[], [[7, 258, '桃园']]]);
});

test('what the lock protects waits for its password', () => {
  const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
  send.mockClear();
  ask('NET_COMM_HORSE_DROP', { horseId: 3 });
  // Set only now, so that the same request first leaves with an empty password and then opens the
  // window instead.
  UserInfoModel.bHorseDrop = true;
  ask('NET_COMM_HORSE_DROP', { horseId: 3 });
  expect(opened.mock.lastCall?.[2]).toEqual({ event: 'NET_COMM_HORSE_DROP', param: { horseId: 3 } });
  ask('NET_COMM_HORSE_DROP', { horseId: 3, password: 'x' });
  expect(send.mock.calls.map(([, values]) => values)).toEqual([[7, 3, ''], [7, 3, 'x']]);
});

test('the values of a request find their order, and their names again', () => {
  // A count goes before its list: `troops` becomes 2 and its rows follow flat as 1, 4, 2, 5. A
  // nameless field stands for plain values, so `items` becomes 1 and [95]. Nobody gives '0', which
  // goes as 0.
  const army = [user, city, short('troops'), [int('general'), short('arm')], short('items'), [short], string('password'), short('0')];
  const named = { user: 7, city: 9, troops: [{ general: 1, arm: 4 }, { general: 2, arm: 5 }], items: [95], password: '' };
  const values = inOrder(army, named);
  expect(values).toEqual([7, 9, 2, [1, 4, 2, 5], 1, [95], '', 0]);
  expect(byName(army, values)).toMatchObject(named);
  expect(byName(army, [])).toEqual({});
  expect(() => inOrder(army, { troops: [], items: [] })).toThrow('no user');
});

// Not to be run, but to be compiled: a request has the types of its message, and is not told as news.
export function typed(): void {
  // @ts-expect-error The general is missing.
  ask('NET_COMM_HORSE_TIEUP', { horseId: 5, pos: 2 });
  // @ts-expect-error Nothing is asked with this message.
  ask('NET_COMM_FIELD_OTHERNEW');
  // @ts-expect-error It would not be sent.
  GEventDispatcher.instance.dispatchEvent(HorseEventType.NET_COMM_HORSE_TIEUP_REQUEST, { genId: 3, horseId: 5, pos: 2 });
}
