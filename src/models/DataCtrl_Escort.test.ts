import { expect, test } from 'vitest';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { DataCtrl_Escort } from './DataCtrl_Escort';
import { PropUsingData } from './PropUsingData';
import { UserInfoModel } from './UserInfoModel';

const cart = (nTransportID: number, nIsSelf = 0) => ({ nTransportID, nIsSelf, strNickName: `n${nTransportID}`, nEndTime: 1, nPic: 2, nRobedNum: 0, nRobedByUser: 0, nTotalAttr: 3, nIsNpc: 0 });
const road = (arr1: ReturnType<typeof cart>[], ...counts: number[]) => ({
  nTransportGoodNum: counts[0] ?? 0, nTransportGoodAddNum: counts[1] ?? 0, nTransportGoodRobNum: counts[2] ?? 0, nTransportGoodAddRobNum: 0,
  arr1, arr2: [{ strMsg: 'new' }, { strMsg: 'old' }],
});

test('the road is told anew, and carts that stay keep their place', () => {
  const escort = DataCtrl_Escort.instance;
  escort.escortList(road([cart(1), cart(2, 1), cart(3)], 3, 1, 10));
  expect([escort.restEscortTimes, escort.restRobTimes, escort.hasMyEscort, escort.msgArr]).toEqual([3, 0, true, ['old', 'new']]);
  UserInfoModel.dictTimerProp[ConstantGlobal.PROP_JINYUEKA] = new PropUsingData();
  escort.addRobTimes();
  expect([escort.restEscortTimes, escort.restRobTimes]).toEqual([8, 1]);

  escort.escortArr[1].posY = 77;
  escort.beRob({ nTransportID: 2, nResType: 1, strNickName: 'thief', nResNum: 5, nProp: 0 });
  escort.escortList(road([cart(3), cart(4), cart(2, 1)]));
  expect(escort.escortArr.map((e) => [e.id, e.posY])).toEqual([[3, 77], [4, -1]]);
  expect(escort.myEscort?.robDataArr).toEqual([{ name: 'thief', resNum: 5, prop: 0, readed: false }]);

  escort.toRob({ nTransportID: 3, nResult: 0 });
  expect([escort.restRobTimes, escort.escortArr[0].robedByUser]).toEqual([9, false]);
  escort.toRob({ nTransportID: 3, nResult: 1 });
  expect([escort.restRobTimes, escort.escortArr[0].robedByUser]).toEqual([8, true]);

  escort.escortList(road([cart(3)]));
  expect([escort.hasMyEscort, escort.myEscort]).toEqual([false, undefined]);
});
