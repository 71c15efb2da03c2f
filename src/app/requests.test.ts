import { expect, test, vi } from 'vitest';
import { announce } from '../core/GEventDispatcher';
import { GlobalMessage } from '../core/GlobalMessage';
import { UserInfoModel } from '../models/UserInfoModel';
import { HorseEventType } from '../modules/horse/HorseEventType';
import { city, int, short, string, user } from '../net/messages';
import { NetCmd } from '../net/NetCmd';
import { Server } from '../net/Server';
import { openRoads, valuesOf } from './requests';

test('a request that is announced goes out as its message says', () => {
  UserInfoModel.nId = 7;
  UserInfoModel.objCity.nId = 258;
  const send = vi.spyOn(Server.instance, 'send').mockReturnValue();
  openRoads();
  announce(HorseEventType.NET_COMM_HORSE_TIEUP_REQUEST, { genId: 3, horseId: 5, pos: 2 });
  expect(send).toHaveBeenLastCalledWith(NetCmd.NET_COMM_HORSE_TIEUP, [7, 258, 5, 3, 2]);

  const army = [user, city, short('troops'), [int('general'), short('arm')], short('items'), [short], string('password'), short('0')];
  expect(valuesOf(army, { troops: [{ general: 1, arm: 4 }, { general: 2, arm: 5 }], items: [95], city: 9 })).toEqual([7, 9, 2, [1, 4, 2, 5], 1, [95], '', 0]);
});

test('a touch that asks for what nobody knows is told so', () => {
  const show = vi.spyOn(GlobalMessage.getInstance(), 'showNotOpen').mockReturnValue();
  openRoads();
  announce('NET_COMM_NOBODY_REQUEST');
  expect(show).not.toHaveBeenCalled();
  vi.stubGlobal('event', { type: 'pointerup' });
  announce('NET_COMM_NOBODY_REQUEST');
  expect(show).toHaveBeenCalledOnce();
});
