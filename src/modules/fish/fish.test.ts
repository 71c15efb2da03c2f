import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GlobalObject } from '../../core/GlobalObject';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { reply } from '../../net/testing/server';
import * as frames from '../../platform/frames';
import { LangPack2 } from '../../rules/LangPack2';
import { FishEventType } from './FishEventType';
import { FishProxy } from './FishProxy';
import { minutesLeft, recallFishing, rewardText } from './fishing';

const [CITY, ROD, MINUTE] = [7, 65, 60000];
const told: string[] = [];
const heard: unknown[][] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
serveRules({ prop: [{ nType: 43, strName: '传音符' }] });
void FishProxy.instance;
for (const event of [FishEventType.NET_COMM_GARDENFISHINGEND_REPLAY, FishEventType.NET_COMM_GARDENFISHINGEXEND_REPLAY]) {
  GEventDispatcher.instance.addEventListener(event, (...caught) => void heard.push(caught), event);
}

beforeEach(() => {
  UserInfoModel.objCity.nId = CITY;
  PropDictModel.dictProp = { [ROD]: 3 };
  told.length = heard.length = 0;
});

test('an extra line costs a rod wherever it was out; its catch is told in its own city', () => {
  const caught = { nResult: 1, nFish: 4, nType: 2, nSubType: 43, nNum: 5 };
  reply('NET_COMM_GARDENFISHINGEXEND', { ...caught, nCityId: CITY });
  reply('NET_COMM_GARDENFISHINGEXEND', { ...caught, nCityId: CITY + 1 });
  reply('NET_COMM_GARDENFISHINGEXEND', { ...caught, nCityId: CITY, nResult: -1 });
  reply('NET_COMM_GARDENFISHINGEND', { ...caught, nCityId: CITY, nType: 1, nSubType: 3 });
  expect([heard, PropDictModel.dictProp, told]).toEqual([[[4, 2, 43, 5], [4, 1, 3, 5]], { [ROD]: 1, 43: 5 }, ['quenlor_data_171']]);
});

test('who may not fish is told why', () => {
  for (const result of [-2, -1]) {
    reply('NET_COMM_GARDENFISHINGBEGIN', result as never);
    reply('NET_COMM_GARDENFISHINGEXBEGIN', result as never);
  }
  expect(told).toEqual(['quenlor_data_170_1', 'quenlor_data_172_1', 'quenlor_data_170_2', 'quenlor_data_172_2']);
});

test.each([
  ['half an hour before the login', 0, -30, 60],
  ['ten minutes after it', 25, -30, 100],
  ['long ago', 0, -5000, -4910],
])('who fished %s waits on', (_, fished, before, left) => {
  vi.spyOn(frames, 'getTimer').mockReturnValue(25 * MINUTE);
  Object.assign(GlobalObject, { initTime: 15 * MINUTE, fishTime: fished * MINUTE });
  UserInfoModel.nLastFishing = before * MINUTE;
  recallFishing();
  expect(minutesLeft()).toBe(left);
});

test.each([[1, 4, 'source_1×9'], [1, 1, 'source_2×9'], [2, 43, 'Widget_ShopBuy_lblTip2 传音符×9']])('the gift %i, %i is called %s', (type, subType, text) => expect(rewardText(type, subType, 9)).toBe(text));
