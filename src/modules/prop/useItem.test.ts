import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { RequestName } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { NpcTalkWnd } from '../../ui/alerts/NpcTalkWnd';
import { ShopUtils } from '../shop/ShopUtils';
import { speedUpText, useMany } from './speedUpCount';
import { useItem, usesFor, usesOf, type ItemUse, type SpeedUp } from './useItem';

const rule = (nType: number, nPropKind: number, nOrder: number, nBag = 0) => ({ nType, nPropKind, nOrder, nBag, strName: `宝${nType}`, strIntro: '立即获得100万经验', nOutput: nType === 148 ? '1000000' : '1-3' });
serveRules({
  prop: [rule(22, 22, 5), rule(49, 22, 2), rule(21, 22, 5), rule(56, 22, 1, 1), rule(14, 14, 3), rule(26, 26, 1), ...[17, 33, 70, 95, 28, 29, 148, 52, 30].map((type) => rule(type, 0, type))],
});
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key.replace(/^NewPropVipUseBox|^TimeLength_getLen/, ''), ...args].join(''));
vi.spyOn(Alert, 'show').mockImplementation((_, answer) => answer?.(Alert.YES));
const offered = vi.spyOn(ShopUtils, 'open').mockReturnValue();
const spoken = vi.spyOn(NpcTalkWnd, 'showMsg').mockReturnValue();
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
vi.spyOn(WndUtils, 'closeByEvent').mockReturnValue();
const sent = vi.spyOn(GEventDispatcher.instance, 'dispatchEvent');
beforeEach(() => {
  vi.clearAllMocks();
  PropDictModel.dictProp = {};
  UserInfoModel.dictTimerProp = {};
});

test.each([
  ['a building', { command: 'NET_COMM_BUILTSPEEDUP' }, [49, 21, 22]],
  ['gold', { command: 'NET_COMM_PROPUSE_DELAYTYPE', hostId: 26 }, [26]],
  ['rice', { command: 'NET_COMM_PROPUSE_DELAYTYPE', hostId: 14 }, [14, 17, 33]],
  ['a scheme', { command: 'NET_COMM_PROPUSE_SPYCITIES' }, [70, 95]],
  ['nothing that has items', { command: 'NET_COMM_HORSE_SPEEDUP' }, []],
])('the items for %s stand in the order of the shop', (_, speedUp, types) => {
  expect(usesFor(speedUp as SpeedUp).map(({ type }) => type)).toEqual(types);
});

const use = (type: number, command: RequestName, more: Partial<ItemUse> = {}): ItemUse => ({ type, command, hostId: 7, ...more });
test.each([
  ['one for a building', use(22, 'NET_COMM_BUILTSPEEDUP'), ['NET_COMM_BUILTSPEEDUP_REQUEST', { nDBId: 7, nPropId: 22, nNum: 1 }]],
  ['one for a research', use(23, 'NET_COMM_SCIENCESPEEDUP'), ['NET_COMM_SCIENCESPEEDUP_REQUEST', { nType: 7, nPropId: 23, nNum: 1 }]],
  ['a repair', use(44, 'NET_COMM_EQUIPMENTREPAIR'), ['NET_COMM_EQUIPMENTREPAIR_REQUEST', { equipId: 7, propType: 44 }]],
  ['an effect', use(14, 'NET_COMM_PROPUSE_DELAYTYPE'), ['NET_COMM_PROPUSE_DELAYTYPE_REQUEST', { type: 14 }]],
  ['a spy', use(70, 'NET_COMM_PROPUSE_SPYCITIES', { commandData: { other: 'NET_COMM_PROPUSE_USERNPCCAMPAIGN', spyCity: 5 } }), ['NET_COMM_PROPUSE_SPYCITIES_REQUEST', { spyCity: 5 }]],
  ['another scheme', use(95, 'NET_COMM_PROPUSE_SPYCITIES', { commandData: { other: 'NET_COMM_PROPUSE_USERNPCCAMPAIGN', spyCity: 5 } }), ['NET_COMM_PROPUSE_USERNPCCAMPAIGN_REQUEST', { type: 95 }]],
  ['a move', use(5, 'NET_COMM_CITYMOVE', { commandData: { xPos: 1, yPos: 2, propType: 0 } }), ['NET_COMM_CITYMOVE_REQUEST', { xPos: 1, yPos: 2, propType: 5 }]],
])('a tap uses %s', (_, item, request) => {
  PropDictModel.dictProp = { [item.type]: 1 };
  useItem(item);
  expect(sent).toHaveBeenCalledExactlyOnceWith(...request);
});

test('what is not held is offered in the shop, in a pack where it has no other price', () => {
  useItem(use(C.PROP_JIANZHUCANJUAN, 'NET_COMM_BUILTSPEEDUP'));
  useItem(usesOf([{ type: C.PROP_WANGQINGSHUI, command: 'NET_COMM_PET_TIEOFF' }])[0]);
  expect([offered.mock.calls, sent.mock.calls]).toEqual([[[C.SHOP_ZENGCHANJIASU, C.PROP_JIANZHUXIAOBAO], [C.SHOP_ZHAOHUANSHENSHOU, C.PROP_WANGQINGSHUI]], []]);
});

test('where several can be used, their number is asked for', () => {
  PropDictModel.dictProp = { 28: 3 };
  useItem(use(28, 'NET_COMM_CAMPSPEEDUP', { time: 60 }));
  expect([opened.mock.lastCall?.[2], sent.mock.calls]).toEqual([{ ...use(28, 'NET_COMM_CAMPSPEEDUP'), time: 60 }, []]);
});

test.each([
  [29, 3, 'Tip2' + '7_20'],
  [28, 2, 'Tip2' + '2-6Tip5'],
  [148, 3, '立即获得300万经验'],
])('%i says what %i of it do in 8 hours', (type, count, effect) => {
  expect(speedUpText(type, count, 8 * 3600)).toBe(`Tip18_20\nTip3${count}Tip4,${effect}`);
});

test.each([
  ['soldiers', 28, 'NET_COMM_CAMPSPEEDUP', ['NET_COMM_CAMPSPEEDUP_REQUEST', { nArmId: 7, nPropId: 28, nNum: 1 }]],
  ['a horse', 39, 'NET_COMM_HORSE_SPEEDUP', ['NET_COMM_HORSE_SPEEDUP_REQUEST', { id: 7, prop: 39, num: 1 }]],
  ['a general', 148, 'NET_COMM_GENERALSPEEDUP', ['NET_COMM_GENERAL_EXPBALL_REQUEST', { genId: 7, propType: 148, propNum: 1 }]],
  ['a practice with the small pill', 52, 'NET_COMM_HEALING_UPGRADE_ACC', ['NET_COMM_HEALING_UPGRADE_ACC_REQUEST', { nGenId: 7, prop: 52, num: 1 }]],
])('%s can be sped up by any lord', (_, type, command, request) => {
  expect(useMany(use(type, command as RequestName), 1)).toBe(true);
  expect(sent).toHaveBeenCalledExactlyOnceWith(...request);
});

test('several at once, and the higher pills of a practice, are for gold lords', () => {
  const [several, pill] = [use(28, 'NET_COMM_CAMPSPEEDUP'), use(30, 'NET_COMM_PRACTICE_UPGRADE_ACC')];
  expect([useMany(several, 2), useMany(pill, 1), spoken.mock.calls.length, sent.mock.calls]).toEqual([false, true, 1, []]);
  UserInfoModel.dictTimerProp = { [C.PROP_JINYUEKA]: {} as never };
  expect([useMany(several, 2), useMany(pill, 1)]).toEqual([true, true]);
  expect(sent.mock.calls).toEqual([['NET_COMM_CAMPSPEEDUP_REQUEST', { nArmId: 7, nPropId: 28, nNum: 2 }], ['NET_COMM_PRACTICE_UPGRADE_ACC_REQUEST', { nGenId: 7, prop: 30, num: 1 }]]);
});
