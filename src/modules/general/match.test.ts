import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { Alert } from '../../ui/alerts/Alert';
import { NpcTalkWnd } from '../../ui/alerts/NpcTalkWnd';
import { HorseProxy } from '../horse/HorseProxy';
import { GeneralProxy } from './GeneralProxy';
import { joinMatch, MATCH_ATK, MATCH_HORSE, MATCH_WIT, readMatch } from './match';

const hinted = vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation(() => {});
const told = vi.spyOn(Alert, 'show').mockImplementation(() => {});
const opened = vi.spyOn(WndUtils, 'openByEvent').mockImplementation(() => {});
vi.spyOn(NpcTalkWnd, 'showMsg').mockImplementation(() => {});
void [GeneralProxy.instance, HorseProxy.instance];

beforeEach(() => {
  vi.clearAllMocks();
  asked();
  UserInfoModel.objCity.nCampaignTeam = 1;
});

test.each([
  ['the force match', MATCH_ATK, 360, ['NET_COMM_JIONMATCH', { genId: 9, type: 6 }]],
  ['the gathering of heroes', MATCH_WIT, 480, ['NET_COMM_JIONMATCH', { genId: 9, type: 7 }]],
  ['the horse race', MATCH_HORSE, 1200, ['NET_COMM_HORSE_MATCH', { genId: 9 }]],
])('%s takes a team and its rice', (_, type, rice, request) => {
  const gone = vi.fn();
  UserInfoModel.objCity.nRice = rice - 1;
  joinMatch(type, 9, gone);
  expect([hinted.mock.calls.length, gone.mock.calls.length, asked()]).toEqual([1, 0, []]);

  UserInfoModel.objCity.nRice = rice;
  joinMatch(type, 0, gone);
  expect([opened.mock.lastCall?.[2], gone.mock.calls.length, asked()]).toEqual([{ type }, 0, []]);
  joinMatch(type, 9, gone);
  expect([gone.mock.calls.length, asked()]).toEqual([1, [request]]);

  UserInfoModel.objCity.nCampaignTeam = 0;
  joinMatch(type, 9, gone);
  expect([told.mock.calls.length, gone.mock.calls.length, asked()]).toEqual([1, 1, []]);
});

test.each(['NET_COMM_JIONMATCH', 'NET_COMM_HORSE_MATCH'] as const)('whoever is let in by %s is on his way with a team', (match) => {
  const city = Object.assign(UserInfoModel.objCity, { nId: 1, nRice: 500, nCampaignTeam: 3 });
  reply(match, { nSrcCityId: 1, nTarCityId: 2, nGenId: 9, nDBid: 5, nCostRice: 200, nDelay: 60, nResult: 1 });
  expect([city.nCampaignTeam, city.nRice, UserInfoModel.arrTimerEvents.splice(0).map(({ nDBId }) => nDBId)]).toEqual([2, 300, [5]]);
});

test('the text of a match ends with what each rank wins', () => {
  const text = '参赛说明：选择一位武将。\n1、优胜者可获得丰厚奖励。\n\n武状元奖励：50W黄金和金礼盒       武榜眼奖励：40W黄金\n安慰奖奖励：10W黄金';
  expect(readMatch(text)).toEqual({
    rules: '参赛说明：选择一位武将。\n1、优胜者可获得丰厚奖励。',
    prizes: [{ rank: '武状元', prize: '50W黄金和金礼盒' }, { rank: '武榜眼', prize: '40W黄金' }, { rank: '安慰奖', prize: '10W黄金' }],
  });
});
