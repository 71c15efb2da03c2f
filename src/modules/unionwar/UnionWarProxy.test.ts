import { beforeEach, expect, test, vi } from 'vitest';
import { asked, reply } from '../../net/testing/server';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { UnionWarDataCache } from './UnionWarDataCache';
import { UnionWarEventType as E } from './UnionWarEventType';
import { UnionWarProxy } from './UnionWarProxy';

const told: string[] = [];
const opened: [event: string, type: number][] = [];
const lines: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(text));
vi.spyOn(WndUtils, 'openByEvent').mockImplementation((event, type) => void opened.push([event, type]));
GEventDispatcher.instance.addEventListener(E.MSG_ROOM_CHAT, (line) => lines.push(line), lines);
void UnionWarProxy.instance;
const cache = UnionWarDataCache.instance;
const out = (): number[] => GeneralArrModel.arrGenerals.filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).map(({ nId }) => nId);
const member = (strName: string, nTopLv = 3) => ({ strName, nImage: 11, nType: 4, nArms: 700, nTopLv, bCatcher: Number(strName === '我') });
const room = { nResult: 0, nCity: 5, arrGen: [7, 8], strName: '甲', arrField: [member('甲'), member('我'), member('乙', 1)] };
const news = () => [told.splice(0), opened.splice(0), lines.splice(0)];

beforeEach(() => {
  Object.assign(UserInfoModel, { strNickName: '我', strUnionName: '桃园', objCity: { nId: 5, nNpcCampaignTeam: 4 } });
  GeneralArrModel.arrGenerals = [7, 8, 9].map((nId) => Object.assign(new GeneralData(), { nId, nCity: 5, nArmsNum: 100 * nId }));
  cache.level();
  cache.currLevel = 2;
  reply('NET_COMM_PVE_JOINROOM', room);
  asked();
  news();
});

test('a room is entered with generals, whom whoever leaves it takes home', () => {
  expect([out(), cache.isUseing, cache.isOwner]).toEqual([[7, 8], true, false]);
  reply('NET_COMM_PVE_LEAVE', { nResult: 0 });
  expect([out(), news()]).toEqual([[7, 8], [['quenlor_pve_10'], [], []]]);
  reply('NET_COMM_PVE_LEAVE', { nResult: 1 });
  expect([out(), cache.unionArr, news(), asked().map(([name]) => name)]).toEqual([[], [], [[], [[E.OPEN_UNIONWAR, 1]], []], ['NET_COMM_WARROBRESULT']]);
});

test.each([
  { why: 'put out', isSkip: 0, union: '桃园', told: ['unionWarRoom_30'], to: [E.OPEN_UNIONWAR, 1] },
  { why: 'left behind', isSkip: 1, union: '桃园', told: ['unionWarRoom_9 unionWarRoom_8'], to: [E.OPEN_UNIONWAR, 1] },
  { why: 'without an alliance', isSkip: 0, union: '', told: [], to: ['open_worldmap', expect.any(Number)] },
])('who is $why goes home with his generals', ({ isSkip, union, told: words, to }) => {
  UserInfoModel.strUnionName = union;
  reply('NET_COMM_PVE_OTHERLEAVE', { isSkip, info: ['乙', '我'] });
  expect([out(), cache.unionArr, news()]).toEqual([[], [], [words, [to], ['unionWarField_6 乙']]]);
});

test('another page of his, on which he has not entered the room, goes on with what it shows', () => {
  cache.level();
  reply('NET_COMM_PVE_BEGIN', { result: 0, strName: '', arr: [] });
  reply('NET_COMM_PVE_OTHERLEAVE', { isSkip: 0, info: ['我'] });
  expect(news()[1]).toEqual([]);
});

test('the captain changes and leads on; who may not follow stays behind', () => {
  reply('NET_COMM_PVE_CAPTAINCHANGE', '我' as never);
  expect([cache.isOwner, news()[0]]).toEqual([true, ['unionWarRoom_6']]);
  reply('NET_COMM_PVE_JUMP', { nResult: -52 });
  expect([cache.currLevel, news()[0]]).toEqual([2, ['unionWarModule_1']]);
  cache.willJumpLv = 3;
  reply('NET_COMM_PVE_JUMP', { nResult: 0 });
  expect([cache.currLevel, cache.willJumpLv, cache.unionArr.map(({ strName }) => strName), news()[0]]).toEqual([3, 0, ['甲', '我'], ['battleModule_1']]);
  reply('NET_COMM_PVE_JUMPNOTICE', { nLevel: 2 });
  expect([cache.currLevel, news()[0]]).toEqual([2, ['unionWarRoom_21 ']]);
});

test('a name stays a name in what the room reads', () => {
  reply('NET_COMM_PVE_OTHERNEW', member('<b>丙'));
  reply('NET_COMM_PVE_OTHERSUPPLY', { strName: '<b>丙', nArms: 300 });
  reply('NET_COMM_PVE_OTHERLEAVE', { isSkip: 0, info: ['<b>丙'] });
  expect(lines).toEqual(['unionWarRoom_13', 'competeModule_18', 'unionWarField_6'].map((key) => `${key} &#60;b&#62;丙`));
});

test('new soldiers count in the room, and the rope goes with the battle', () => {
  reply('NET_COMM_PVE_OWNERSUPPLY', { arr: [{ nGenId: 7, nArms: 50 }, { nGenId: 99, nArms: 9 }] });
  reply('NET_COMM_PVE_OTHERSUPPLY', { strName: '甲', nArms: 300 });
  expect(cache.unionArr.map(({ nArms }) => nArms)).toEqual([1000, 1550, 700]);
  PropDictModel.dictProp = { [C.PROP_KUNXIANSHENG]: 2 };
  reply('NET_COMM_PVE_BEGIN', { result: 0, strName: '', arr: [{ strName: '贼', nNPC: 4, nType: 2, nArms: 60 }] });
  expect([PropDictModel.dictProp, cache.isUseing, cache.fieldArr[0].nNPC, news()[1]]).toEqual([{ [C.PROP_KUNXIANSHENG]: 1 }, false, 4, [[E.OPEN_UNIONWAR, 7]]]);
  reply('NET_COMM_PVE_RANKING', { arr: [{ nRank: 0, strName: '我', nArmy: 40 }] });
  expect([cache.rankArr[0].nArmy, out(), asked().map(([name]) => name)]).toEqual([40, [7, 8], ['NET_COMM_WARROBRESULT', 'NET_COMM_SOURCEINFO']]);
});

test('refusals say why', () => {
  for (const nResult of [-9, -8, -3, -5, -7, -2, -4, -16, -6]) reply('NET_COMM_PVE_JOINROOM', { ...room, nResult });
  for (const nResult of [-2, -3, -4, -8, -1]) reply('NET_COMM_PVE_KICKOFF', { strName: '乙', nResult });
  for (const result of [-10, -15, -1]) reply('NET_COMM_PVE_BEGIN', { result, strName: '乙', arr: [] });
  for (const result of [-18, -19, 0]) reply('NET_COMM_PVE_ATTACK', result as never);
  UserInfoModel.objCity.nNpcCampaignTeam = 0;
  reply('NET_COMM_PVE_JOINROOM', { ...room, nResult: -1 });
  reply('NET_COMM_PVE_BEGIN', { result: -15, strName: '乙', arr: [] });
  expect(told).toEqual([
    'quenlor_pve_1', 'quenlor_data_275', 'quenlor_data_269', 'FieldModule6', 'FieldModule7', 'FieldModule8', 'FieldModule10', 'quenlor_data_60_9', 'FieldModule3',
    'quenlor_pve_2', 'quenlor_pve_3', 'quenlor_pve_4', 'quenlor_pve_5', 'quenlor_pve_6', 'quenlor_pve_7', 'quenlor_pve_8 乙', 'quenlor_pve_9', 'FieldModule22', 'FieldModule22',
    'quenlor_data_60_8', 'quenlor_data_60_8',
  ]);
});
