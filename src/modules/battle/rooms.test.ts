import { beforeEach, describe, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { UserInfoModel } from '../../models/UserInfoModel';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { PvpProxy } from '../pvp/PvpProxy';
import { arenaRoom } from '../pvp/arenaRoom';
import { cityRoom } from '../zhengba/cityRoom';
import { ZhengbaProxy } from '../zhengba/ZhengbaProxy';
import { BattleProxy } from './BattleProxy';
import { levelRoom } from './levelRoom';

const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
const [out, home] = (['genCampaign', 'genWithdraw'] as const).map((move) => vi.spyOn(Data_CommandingRoom.instance, move).mockReturnValue());
void [BattleProxy.instance, PvpProxy.instance, ZhengbaProxy.instance];

describe.each([
  ['a level', levelRoom, 'BATTLEROOM', ['open_battle', 1]],
  ['the arena', arenaRoom, 'PVPROOM', ['open_battle', 1]],
  ['a city', cityRoom, 'FORCEROOM', ['open_zhengba', 4]],
] as const)('a room of %s', (_, { cache, leave }, prefix, map) => {
  const hear = (step: string, values: object): void => reply(`NET_COMM_${prefix}${step}` as 'NET_COMM_BATTLEROOMLEAVE', values);
  const done = { arrGen: [7, 9], nResult: 1 };
  const member = (strName: string) => ({ strName, nImage: 11, strUnion: '江东', nMark: 1234.5, nGenNum: 3, nArmNum: 4000 });
  const stay = (): unknown[] => [[...cache.members.keys()], cache.strCaptain, cache.isOwner];

  beforeEach(() => {
    Object.assign(UserInfoModel, { nId: 1, strNickName: '我' });
    cache.clear();
    told.length = 0;
    vi.clearAllMocks();
  });

  test('whoever opens it leads it, and stands there before anybody is told of', () => {
    hear('CREATFAST', done);
    expect([stay(), out.mock.calls]).toEqual([[['我'], '我', true], [[7], [9]]]);
    hear('INFO', { str: '我', arr: ['我', '甲', '乙'].map(member) });
    hear('KICKOFF', { strName: '甲', nKickName: '甲', nResult: 1 });
    expect([stay(), cache.members.get('乙')?.nMark]).toEqual([[['我', '乙'], '我', true], 1234]);
  });

  test('whoever joins it does not lead, and finds those of whom he heard first', () => {
    hear('INFO', { str: '甲', arr: ['甲', '我'].map(member) });
    hear('JOIN', { nRoom: 5, ...done });
    // Allies before a city hear of no captain. Elsewhere he may lead it later.
    expect(stay()).toEqual([['甲', '我'], prefix === 'FORCEROOM' ? '' : '甲', false]);
    hear('INFO', { str: '我', arr: [member('我')] });
    expect(cache.isOwner).toBe(prefix !== 'FORCEROOM');
  });

  test.each([
    ['he is put out', 'LEAVE', done, 'room_putOut'],
    ['it is closed', 'DESTROY', done, 'room_closed'],
    ['it is gone already when he leaves it', 'LEAVE', { arrGen: [], nResult: -8 }, 'quenlor_data_275'],
  ])('he is on the map and his generals are at home when %s', (__, step, values, reason) => {
    hear('CREATFAST', done);
    hear(step, values);
    expect([stay(), home.mock.calls, opened.mock.lastCall, told[0]]).toEqual([[[], '', false], [[7], [9]], map, reason]);
  });

  test('whoever asked to leave is told nothing more', () => {
    hear('CREATFAST', done);
    ask(leave);
    hear('LEAVE', done);
    expect([home.mock.calls, told]).toEqual([[[7], [9]], []]);
  });

  test('refusals say why, and change nothing', () => {
    for (const nResult of [-2, -84, 0]) hear('JOIN', { nRoom: 5, arrGen: [7], nResult });
    hear('CREAT', { arrGen: [7], nResult: 0 });
    expect([told.splice(0), out.mock.calls, stay()]).toEqual([['quenlor_data_274', 'quenlor_data_inspire', 'quenlor_data_269_2', 'quenlor_data_274_4'], [], [[], '', false]]);
    hear('CREATFAST', done);
    hear('LEAVE', { arrGen: [], nResult: 0 });
    hear('DESTROY', { arrGen: [], nResult: 0 });
    hear('KICKOFF', { strName: '我', nKickName: '我', nResult: -2 });
    expect([told, home.mock.calls, stay()]).toEqual([['quenlor_data_270', 'quenlor_data_275_1', 'quenlor_data_271'], [], [['我'], '我', true]]);
  });
});
