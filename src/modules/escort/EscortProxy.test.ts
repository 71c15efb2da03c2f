import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { DataCtrl_Escort } from '../../models/DataCtrl_Escort';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { EscortEventType as E } from './EscortEventType';
import { EscortProxy } from './EscortProxy';

const told: string[] = [];
const announced: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
void EscortProxy.instance;
for (const event of [E.NET_TRANSPORT_GOOD_REPLAY, E.NET_TRANSPORT_GOOD_ROB_REPLAY, E.NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY, E.ESCORT_SHINE_BTN]) {
  GEventDispatcher.instance.addEventListener(event, () => void announced.push(event), test);
}
const road = DataCtrl_Escort.instance;
const cart = (nTransportID: number, nIsSelf: number) => ({ nTransportID, strNickName: `lord ${nTransportID}`, nIsSelf, nEndTime: 9, nPic: 3, nRobedNum: 0, nRobedByUser: 0, nTotalAttr: 70, nIsNpc: 0 });

beforeEach(() => {
  told.length = announced.length = 0;
  Object.assign(road, { isUnDisposed: false, isShow: false });
  Object.assign(PropDictModel, { dictProp: { 9: 10 }, dictSoul: {} });
  UserInfoModel.nFieldMark = 100;
  reply('NET_COMM_TRANSPORT_GOOD_LIST_INFO', { nTransportGoodNum: 1, nTransportGoodAddNum: 2, nTransportGoodRobNum: 3, nTransportGoodAddRobNum: 4, arr1: [cart(5, 1), cart(6, 0)], arr2: [] });
});

test('a run sets out, is robbed, and what is left of it reaches its owner whatever he looks at', () => {
  reply('NET_COMM_TRANSPORT_GOOD', { nResult: 1, nCity: 7, nPic: 8, arr: [1], nTransportID: 11, nEndTime: 12, nTotalAttr: 13 });
  expect([road.myEscort, road.restEscortTimes]).toMatchObject([{ id: 11, endTime: 12, totalAttr: 13, pic: 8 }, 5]);
  UserInfoModel.strNickName = 'me';
  for (const strNickName of ['me', 'other']) reply('NET_COMM_TRANSPORT_GOOD_NOTIFY', { nTransportID: 14, strNickName, nEndTime: 15, nPic: 16, nTotalAttr: 17, nIsNpc: 0 });
  expect(road.escortArr.map(({ name }) => name)).toEqual(['lord 6', 'other']);
  reply('NET_COMM_TRANSPORT_GOOD_ROBED_NOTIFY', { nTransportID: 11, strNickName: 'thief', nResType: 2, nResNum: 30, nProp: 4 });
  expect([road.isUnDisposed, road.myEscort?.robDataArr]).toEqual([true, [{ name: 'thief', resNum: 30, prop: 4, readed: false }]]);
  reply('NET_COMM_TRANSPORT_GOOD_ENCOURAGE', { nResult: 1, nTransportID: 11, nResType: 2, nResNum: 90, nProp: 21, nScore: 22, nSoul: 23, arr: [] });
  expect([road.hasMyEscort, PropDictModel.dictProp, PropDictModel.dictSoul, UserInfoModel.nFieldMark]).toEqual([false, { 9: 10, 21: 1 }, { 23: 1 }, 122]);
  expect(announced).toEqual([E.NET_TRANSPORT_GOOD_REPLAY, E.ESCORT_SHINE_BTN, E.NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY]);
});

test('a robbery counts even if it is lost, and not when it is refused', () => {
  const robbery = { nTransportID: 6, nCity: 7, arr: [1], nResType: 1, nResNum: 40, nProp: 0, nScore: 0, nSoul: 0 };
  reply('NET_COMM_TRANSPORT_GOOD_ROB', { ...robbery, nResult: 0 });
  expect([road.restRobTimes, road.escortArr[0].robedByUser]).toEqual([10, false]);
  reply('NET_COMM_TRANSPORT_GOOD_ROB', { ...robbery, nResult: 1, nProp: 31, nScore: 32, nSoul: 33 });
  expect([road.restRobTimes, road.escortArr[0].robedByUser, PropDictModel.dictProp[31], PropDictModel.dictSoul[33], UserInfoModel.nFieldMark]).toEqual([9, true, 1, 1, 132]);
  reply('NET_COMM_TRANSPORT_GOOD_ROB', { ...robbery, nResult: -162 });
  expect([road.restRobTimes, told]).toEqual([9, ['quenlor_data_637']]);
});

test('one more run and one more robbery are paid for in pearls', () => {
  reply('NET_COMM_TRANSPORT_GOOD_ADD', { nResult: 1, nProp: 9, nPnum: 3 });
  reply('NET_COMM_TRANSPORT_GOOD_ROB_ADD', { nResult: 1, nProp: 9, nPnum: 5 });
  reply('NET_COMM_TRANSPORT_GOOD_ROB_ADD', { nResult: -164 });
  expect([road.addedEscortTimes, road.addedRobTimes, PropDictModel.dictProp[9], told]).toEqual([3, 5, 2, ['quenlor_data_639_2', 'quenlor_data_640', 'quenlor_data_639']]);
});
