import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { BattleDataCache } from './BattleDataCache';
import { BattleProxy } from './BattleProxy';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
const [out, home] = (['genCampaign', 'genWithdraw'] as const).map((move) => vi.spyOn(Data_CommandingRoom.instance, move).mockReturnValue());
void BattleProxy.instance;
const cache = BattleDataCache.instance;

const member = (strName: string, nLevel: number) => ({ strName, nImage: 11, strUnion: '江东', nMark: 1234.5, nGenNum: 3, nArmNum: 4000, nLevel });
const names = (): string[] => cache.battleRoomArr.map(({ strName }) => strName);

beforeEach(() => {
  UserInfoModel.strNickName = '我';
  told.length = 0;
  vi.clearAllMocks();
  reply('NET_COMM_BATTLEROOMCREATFAST', { nNum: 8, bUnion: 0, arrGen: [7, 9], nResult: 1 });
  reply('NET_COMM_BATTLELOBBYINFO', { lv: 101, pageNum: 2, pageTotal: 0, arr: [] });
  reply('NET_COMM_BATTLEROOMINFO', { str: '我', arr: [member('我', 101), member('甲', 101), member('乙', 105), member('丙', 99)] });
  asked();
});

test('the room keeps its order as the server tells', () => {
  expect([cache.isOwner, cache.battleRoomDic.get('乙')?.nMark, cache.lobbyTotalPage]).toEqual([true, 1234, 1]);
  reply('NET_COMM_BATTLEROOMSORT', { strName: '丙', nDire: 1, nResult: 1 });
  expect(names()).toEqual(['我', '甲', '丙', '乙']);
  reply('NET_COMM_BATTLEROOMKICKOFF', { strName: '甲', nResult: 1 });
  reply('NET_COMM_BATTLE_OTHER_LEAVE', { strName: '无名' });
  expect(names()).toEqual(['我', '丙', '乙']);
});

test('a victory opens the next level to those who had come this far, and whoever may not go along drops out', () => {
  reply('NET_COMM_BATTLEROOMEND', 1 as never);
  expect(cache.battleRoomArr.map(({ nLevel }) => nLevel)).toEqual([102, 102, 105, 99]);
  reply('NET_COMM_BATTLE_OTHER_JUMP', { nLevel: 102 });
  expect([names(), cache.battleRoomLevel, home.mock.calls]).toEqual([['我', '甲', '乙'], 102, []]);
});

test.each<[string, () => void, string[]]>([
  ['the others hear that he has left', () => reply('NET_COMM_BATTLE_OTHER_LEAVE', { strName: '我' }), []],
  ['his room goes where he may not', () => reply('NET_COMM_BATTLE_OTHER_JUMP', { nLevel: 110 }), ['unionWarRoom_9 unionWarRoom_8']],
])('the player is on the map and his generals are at home, once, when %s', (_, happens, words) => {
  expect(out.mock.calls).toEqual([[7], [9]]);
  happens();
  reply('NET_COMM_BATTLE_OTHER_LEAVE', { strName: '我' });
  expect([home.mock.calls, names(), opened.mock.calls[0], told]).toEqual([[[7], [9]], [], ['open_battle', 1], words]);
});

test('refusals say why', () => {
  for (const nResult of [-3, -15, -21, -1]) reply('NET_COMM_BATTLEROOMJOIN', { nRoom: 3, arrGen: [], nSecondCity: 0, nResult });
  for (const nResult of [-3, -16, 0]) reply('NET_COMM_BATTLEROOMCREAT', { nNum: 8, bUnion: 1, arrGen: [], nSecondCity: 0, nResult });
  expect(told).toEqual(['quenlor_data_269', 'box quenlor_data_60_8', 'FieldModule9', 'quenlor_data_269_2', 'quenlor_data_274_1', 'box quenlor_data_60_9', 'quenlor_data_274_4']);
});
