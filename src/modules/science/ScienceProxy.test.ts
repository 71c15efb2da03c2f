import { expect, test, vi } from 'vitest';
import { countDown } from '../../models/countDown';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { ScienceProxy } from './ScienceProxy';

vi.useFakeTimers();
serveRules({ science_condition: [] });
void ScienceProxy.instance;

const seconds = (n: number): void => {
  for (let i = 0; i < n; i++) {
    vi.advanceTimersByTime(1000);
    countDown();
  }
};

test('research takes the time that the server names, and its end is asked for once', () => {
  UserInfoModel.objCity.nId = 1;
  reply('NET_COMM_SCIENCEUPGRADE', { nCityId: 1, nType: 3, nResult: 1, nDelay: 60 });
  // Countdowns round down.
  seconds(58);
  expect(asked()).toEqual([]);
  seconds(5);
  expect(asked()).toEqual([['NET_COMM_SCIENCEUPCOMPLETE', { nType: 3 }]]);
});

test('a research of another city that ends on another device counts here, too', () => {
  reply('NET_COMM_SCIENCEUPCOMPLETE', { nCityId: 2, nType: 3, nResult: 1 });
  expect(asked()).toEqual([['NET_COMM_SCIENCEINFO', undefined]]);
});
