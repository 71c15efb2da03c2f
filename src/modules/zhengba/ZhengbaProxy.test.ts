import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Resource } from '../../rules/Resource';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { ZhengbaDataCache } from './ZhengbaDataCache';
import { ZhengbaProxy } from './ZhengbaProxy';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
const herald = vi.spyOn(CongratulationIntroWnd, 'show').mockReturnValue();
const home = vi.spyOn(Data_CommandingRoom.instance, 'genWithdraw').mockReturnValue();
vi.spyOn(Data_CommandingRoom.instance, 'genCampaign').mockReturnValue();
void ZhengbaProxy.instance;
const cache = ZhengbaDataCache.instance;
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();

beforeEach(() => {
  Resource.saveRes('alliance_war_task', { tasks: { task: [{ nID: 4, strName: '邺城', nScore: 80, nProp: { _: 8904, $: { num: 3 } } }] } });
  Resource.saveRes('prop', { props: { prop: [{ nType: 8904, strName: '藏宝图' }] } });
  Object.assign(UserInfoModel, { strNickName: '我', nFieldMark: 5 });
  PropDictModel.dictProp = { 8904: 1 };
  told.length = 0;
  vi.clearAllMocks();
  reply('NET_COMM_FORCEROOMCREAT', { arrGen: [7, 9], nResult: 1 });
  reply('NET_COMM_FORCEROOMINFO', { result: 0, arr: ['我', '甲'].map((strName) => ({ strName, nImage: 3, strUnion: '江东', nMark: 12.9, nGenNum: 2, nArmNum: 500 })) });
});

test('a city that is taken gives its treasure to the team, and the herald tells of it', () => {
  expect([cache.isOwner, [...cache.forceRoom.keys()], cache.forceRoom.get('甲')?.nMark]).toEqual([true, ['我', '甲'], 12]);
  reply('NET_COMM_FORCEROOMEND', { result: 1, level: 4, arr: [7, 9] });
  reply('NET_COMM_FORCE_RESULT', { nResult: 1, nLevel: 4 });
  reply('NET_COMM_FORCE_RESULT', { nResult: 0, nLevel: 4 });
  expect([home.mock.calls, PropDictModel.dictProp[8904], UserInfoModel.nFieldMark, opened.mock.calls]).toEqual([[[7], [9]], 4, 85, [['open_zhengba', 4]]]);
  expect(herald.mock.calls).toEqual([[15, 'quenlor_Included 邺城 藏宝图'], [15, 'quenlor_Included_1 邺城']]);
});

test.each([
  ['another room has taken the city', () => reply('NET_COMM_FORCEROOMCAPTURED', { arrGen: [7, 9] })],
  ['the others hear that he has left', () => reply('NET_COMM_FORCE_OTHER_LEAVE', { strName: '我' })],
])('the player leaves the room with his generals when %s', (_, happens) => {
  happens();
  expect([home.mock.calls, cache.forceRoom.size, opened.mock.calls]).toEqual([[[7], [9]], 0, [['open_zhengba', 4]]]);
});

test('a lobby that his alliance may not use says why, and lists nobody; so does a room', () => {
  const room = { nId: 1, strTeamName: '甲', nTeamNum: 2 };
  reply('NET_COMM_FORCELOBBYINFO', { result: 0, lv: 4, pageTotal: 1, pageNum: 1, arr: [room] });
  expect(cache.forceLobbys).toEqual({ 1: room });
  for (const result of [-18, -19, -4]) reply('NET_COMM_FORCELOBBYINFO', { result, lv: 4, pageTotal: 0, pageNum: 0, arr: [room] });
  expect([cache.forceLobbys, told]).toEqual([{}, ['Force_tip_6', 'Force_tip']]);
  for (const nResult of [-4, -6]) reply('NET_COMM_FORCEROOMJOIN', { arrGen: [], nResult });
  expect(told.slice(2)).toEqual(['Force_tip_8', 'quenlor_data_274_3']);
});
