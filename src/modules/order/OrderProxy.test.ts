import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WorldTimer } from '../../core/WorldTimer';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { reply } from '../../net/testing/server';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { LangPack2 } from '../../rules/LangPack2';
import { whenOpens } from './openings';
import { OrderDataCache } from './OrderDataCache';
import { OrderProxy } from './OrderProxy';

serveRules({ battlefield_name: [{ nSeq: 1, nOpen: 1, nBegin: 0, nDelay: 1800, nArmNum: 500 }, { nSeq: 2, nOpen: 1, nBegin: 21, nDelay: 1800, nArmNum: 30000 }] });
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
const [left, back] = (['genCampaign', 'genWithdraw'] as const).map((move) => vi.spyOn(Data_CommandingRoom.instance, move).mockReturnValue());
void OrderProxy.instance;
const reserved = (): number[] => [1, 2, 3, 5, 6].filter((kind) => OrderDataCache.instance.hasOrderKind(kind));

beforeEach(() => {
  PropDictModel.dictProp = { 43: 3 };
  told.length = 0;
});

test('whoever is sent to a contest is away until he is called back', () => {
  reply('NET_COMM_ORDER_USER_JOIN', { nResult: 1, nKind: 5, nCity: 77, arrGen: [8, 9], nSecondCity: 0 });
  expect([reserved(), left.mock.calls, PropDictModel.dictProp[43]]).toEqual([[5], [[8], [9]], 2]);
  reply('NET_COMM_ORDER_USER_JOIN', { nResult: -11, nKind: 6, arrGen: [] });
  reply('NET_COMM_ORDER_USER_RECALL', { nResult: 1, nKind: 5, arrGen: [8, 9] });
  reply('NET_COMM_ORDER_USER_INFO', { nResult: 0 });
  expect([reserved(), back.mock.calls, told]).toEqual([[], [[8], [9]], ['order_join_success', 'FieldModule1 100000', 'order_recall_success']]);
});

test('an answer is about the kind that was asked for first', () => {
  for (const kind of [2, 6]) Server.instance.send(NetCmd.NET_COMM_ORDER_USER_INFO, [7, 77, kind, 0]);
  reply('NET_COMM_ORDER_USER_INFO', { nResult: 0 });
  reply('NET_COMM_ORDER_USER_INFO', { nResult: 3 });
  expect(reserved()).toEqual([6]);
});

test.each([
  [1, -11, 'FieldModule1 30000'], [5, -11, 'FieldModule1 100000'], [1, -12, 'FieldIntro9'], [2, -12, 'competeIntroPanel_3'], [4, -19, 'Force_tip'], [6, -8, 'FieldModule4'], [6, -1, 'order_join_prop_msg'],
])('each contest says for itself why there is no place (%i, %i)', (nKind, nResult, text) => {
  vi.spyOn(WorldTimer, 'getTime').mockReturnValue(Date.parse('2026-01-01T00:20Z'));
  reply('NET_COMM_ORDER_USER_JOIN', { nResult, nKind, arrGen: [] });
  expect(told).toEqual([text]);
});

test.each([[1, '00:05', '4  00:00'], [1, '00:20', '4  21:00'], [1, '21:40', '5  00:00'], [6, '00:00', '5  22:00']])('who reserves a place reads when that contest opens (%i at %s)', (kind, now, hour) => {
  vi.spyOn(WorldTimer, 'getTime').mockReturnValue(Date.parse(`2026-01-01T${now}Z`));
  expect(whenOpens(kind)).toBe(`TimeLength_getWeek_${hour}`);
});
