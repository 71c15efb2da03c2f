import { beforeEach, expect, test, vi } from 'vitest';
import { cellId } from '../rules/cells';
import { ConstantGlobal as C } from '../rules/ConstantGlobal';
import { Data_ArmyEvents } from './Data_ArmyEvents';
import { UserInfoModel } from './UserInfoModel';

const events = Data_ArmyEvents.instance;
const [HERE, THERE] = [4095, cellId(7, 2)];
const told = { nDBId: 1, nType: C.CAMPAIGN_TYPE_ROB, nSide: 0, nSrcCityId: HERE, strSrcCityName: 'a', nTarCityId: THERE, strTarCityName: 'b', strEnemyName: '', nDelay: 30 };
const way = { nSrcCityId: HERE, strSrcCityName: 'a', nTarCityId: THERE, strTarCityName: 'b', nDelay: 60 };

beforeEach(() => {
  UserInfoModel.arrTimerEvents = [];
});

test('a march knows its places, is held once, and turns back once', () => {
  expect(events.addEvent({ id: 1, type: C.CAMPAIGN_TYPE_ROB, way, generals: [5] })).toBe(true);
  // Its city has another name by now.
  expect(events.updteEvent({ ...told, strSrcCityName: 'c', nStatus: 1, nBackTime: 9 })).toBe(false);
  // The second city of a war marches under the same id.
  expect(events.updteEvent({ ...told, nType: C.CAMPAIGN_TYPE_ROB_SECOND, nStatus: 0, nBackTime: 60 })).toBe(true);
  const [march, second] = UserInfoModel.arrTimerEvents;
  expect(march).toMatchObject({
    strSrcCityName: 'c(4095,0)', strSrcShortName: 'c', strTarCityName: 'b(7,2)', srcXPos: 4095, srcYPos: 0, tarXPos: 7, tarYPos: 2,
    nBackTime: 60, nRestTime: 60, nTransportTeam: 0, nSoldierType: -1, nStatus: 0,
  });
  events.updateSoldierType([{ nDBId: 1, nArmType: 2 }, { nDBId: 1, nArmType: 4 }, { nDBId: 3, nArmType: 5 }]);
  expect([march.nSoldierType, second.nSoldierType]).toEqual([4, 4]);
  events.withdrawEvent(1, 20);
  events.withdrawEvent(9, 20);
  expect([march.nStatus, march.nRestTime, second.nStatus]).toEqual([1, 20, 0]);
});

test('an arrival that is put off again and again is asked for less and less', () => {
  events.addEvent({ id: 1, type: C.CAMPAIGN_TYPE_ROB, way, generals: [] });
  const [march] = UserInfoModel.arrTimerEvents;
  const rests = [1, 1, 1, 1, 1, 5].map((seconds) => {
    march.setDelay(seconds);
    return march.nRestTime;
  });
  expect(rests).toEqual([1, 1, 8, 16, 32, 5]);
});

test('only attacks that are new are counted', () => {
  const collectEnemyEvent = vi.fn();
  events.attackWatch = { collectEnemyEvent };
  events.addEnemyEvent({ ...told, nSide: 1 });
  events.addEnemyEvent({ ...told, nSide: 1 });
  events.addRepatriateEvent({ ...told, nDBId: 2, nSide: 1 });
  expect(collectEnemyEvent.mock.calls).toEqual([[UserInfoModel.arrTimerEvents[0]]]);
  expect(UserInfoModel.arrTimerEvents.map((e) => e.nStatus)).toEqual([0, 1]);
});
