import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { arenaRoom } from './arenaRoom';
import { PvpDataCache } from './PvpDataCache';
import { PvpEventType as E } from './PvpEventType';
import { PvpProxy } from './PvpProxy';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
const [out, home] = (['genCampaign', 'genWithdraw'] as const).map((move) => vi.spyOn(Data_CommandingRoom.instance, move).mockReturnValue());
const map = vi.spyOn(arenaRoom, 'showMap').mockReturnValue();
void PvpProxy.instance;
const cache = PvpDataCache.instance;
const heard: unknown[] = [];
for (const event of [E.NET_COMM_PVPROOMCREATFAST_REPLAY, E.NET_COMM_PVPROOMJOIN_REPLAY, E.NET_COMM_PVPROOMBEGIN_REPLAY]) GEventDispatcher.instance.addEventListener(event, (value: unknown) => heard.push(value), null);

beforeEach(() => {
  UserInfoModel.strNickName = '我';
  GeneralArrModel.arrGenerals = [Object.assign(new GeneralData(), { nId: 7, nCity: 77 })];
  told.length = heard.length = 0;
  vi.clearAllMocks();
});

test('whoever opens a room leads Shu in it, until the battle begins for all and his generals are home with their losses', () => {
  reply('NET_COMM_PVPROOMCREATFAST', { nNum: 2, arrGen: [7, 9], nResult: 1 });
  expect([cache.isOwner, cache.strCaptain, heard]).toEqual([true, '我', [{ nId: 10001, nLimit: 2, nTeam1: 1, nTeam2: 0, strName: '我' }]]);
  asked();
  reply('NET_COMM_PVPROOMBEGIN', { nResult: 0 });
  expect([heard.length, home.mock.calls]).toEqual([1, []]);
  reply('NET_COMM_PVPROOMBEGIN', { nResult: 1 });
  expect([heard.length, out.mock.calls, home.mock.calls]).toEqual([2, [[7], [9]], [[7], [9]]]);
  expect(asked().map(([name]) => name)).toContain('NET_COMM_WARROBRESULT');
  // On another page of his he was not there, and stays where he is.
  reply('NET_COMM_PVPROOMBEGIN', { nResult: 1 });
  expect(map).toHaveBeenCalledOnce();
  // Whom a server lets in without generals has been there all the same.
  reply('NET_COMM_PVPROOMJOIN', { nRoom: 5, arrGen: [], nResult: 1 });
  reply('NET_COMM_PVPROOMBEGIN', { nResult: 1 });
  expect(map).toHaveBeenCalledTimes(2);
});

test('a room that has left the page of the lobby opens all the same', () => {
  const listed = { nId: 5, strName: '甲', nTeam1: 1, nTeam2: 3, nLimit: 4 };
  reply('NET_COMM_PVPLOBBYINFO', { pageNum: 1, pageTotal: 1, arr: [listed] });
  for (const nRoom of [5, 6]) reply('NET_COMM_PVPROOMJOIN', { nRoom, arrGen: [7], nResult: 1 });
  expect([heard[0], (heard[1] as { nId: number }).nId]).toEqual([listed, 6]);
});

test('refusals say why', () => {
  for (const nResult of [-3, -8]) reply('NET_COMM_PVPROOMJOIN', { nRoom: 5, arrGen: [], nResult });
  for (const nResult of [-3, -16]) reply('NET_COMM_PVPROOMCREATFAST', { nNum: 0, arrGen: [], nResult });
  for (const nResult of [-10, -2]) reply('NET_COMM_PVPROOMBEGIN', { nResult });
  expect(told).toEqual(['pvp_data', 'quenlor_data_275', 'quenlor_data_274_4', 'quenlor_data_60_9', 'quenlor_data_278', 'quenlor_data_249_3']);
  expect(heard).toEqual([]);
});
