import { beforeEach, expect, test } from 'vitest';
import { WorldTimer } from '../core/WorldTimer';
import { storage } from '../platform/storage';
import { ConstantGlobal as C } from '../rules/ConstantGlobal';
import { LangPack2 } from '../rules/LangPack2';
import { LordsArrModel } from './LordsArrModel';
import { PropUsingData } from './PropUsingData';
import { UserInfoModel } from './UserInfoModel';

const NOW = 1.8e9;
const lords = LordsArrModel.instance;
const held = (nXpos: number, nPosType: number, nCollectTime = NOW - 7201) => ({ nXpos, nYpos: 1, nPosType, nCollectTime, strCityName: 'c' });

beforeEach(() => {
  UserInfoModel.dictTimerProp = {};
  WorldTimer.initTime(NOW * 1000);
  lords.updateData([]);
});

test('tribute is due after more than two hours', () => {
  lords.setData([held(1, 0), held(2, 1, NOW - 7200), held(3, 2)]);
  expect([1, 2, 3, 4].map((x) => lords.isCanCollect(x, 1))).toEqual([true, false, true, false]);
  lords.updateData([held(1, 0, NOW)]);
  expect([lords.isCanCollect(1, 1), lords.cityArr.length]).toEqual([false, 3]);
  lords.moveData(1, 1, 9, 9);
  lords.removeData(2, 1);
  lords.removeData(2, 1);
  expect([lords.isMyLordsNpc(1, 1), lords.isMyLordsNpc(9, 9), lords.getMyNpcNum(), lords.getMyPlayerNum(), lords.getMyTuntianNum()]).toEqual([false, true, 1, 0, 1]);
});

test('gold cards raise the limits', () => {
  const limits = (...cards: number[]) => {
    UserInfoModel.dictTimerProp = Object.fromEntries(cards.map((card) => [card, new PropUsingData()]));
    return [lords.getMyPlayMaxNum(), lords.getMyNpcMaxNum()];
  };
  expect([limits(), limits(C.PROP_JINNIANKA), limits(C.PROP_JINZHOUKA, C.PROP_JINYUEKA)]).toEqual([[25, 100], [50, 150], [100, 200]]);
});

test('hints follow one another, for each player apart; the first is for a victory', () => {
  LangPack2.config(Array.from({ length: 12 }, (_, i) => `"fight_msg_${i + 1}"\n[${i + 1}]\n\n`).join(''));
  UserInfoModel.nId = 1;
  expect([lords.getFightPic(), lords.getFightMsg(0), lords.getFightMsg(1), lords.fightTalkIndex]).toEqual([57, '2', '3', 4]);
  UserInfoModel.nId = 2;
  expect([lords.getFightMsg(1), lords.getFightMsg(0)]).toEqual(['1', '2']);
  storage.set('2Lords_fightTalkIndex', '12');
  expect([lords.getFightMsg(0), storage.get('2Lords_fightTalkIndex')]).toEqual(['12', '1']);
  storage.set('2Lords_fightTalkIndex', 'x');
  expect(lords.getFightMsg(1)).toBe('1');
});
