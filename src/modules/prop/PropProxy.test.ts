import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { countDown } from '../../models/countDown';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { TreasureData } from '../../models/TreasureData';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { CommandName, Reply } from '../../net/messages';
import { asked, reply } from '../../net/testing/server';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { InsideEventType } from '../inside/InsideEventType';
import { PropProxy } from './PropProxy';

const HERE = 1;
const hour = 3600;
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
const opened = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
vi.spyOn(WndUtils, 'closeByEvent').mockReturnValue();

const item = (nType: number, more: object = {}) => ({ nType, strName: `宝${nType}`, nKind: 1, nSubKind: 0, nPropKind: 0, nTime: 0, nPrice: 0, nOutput: '', ...more });
const timed: [type: number, hours: number][] = [
  [C.PROP_MIANZHANPAI, 8], [C.PROP_XIAOMIANZHAN, 2.5], [C.PROP_JIUHUCHE, 12], [C.PROP_SUIJUNDAIFU, 12], [C.PROP_JINZHOUKA, 168], [C.PROP_JINYUEKA, 720], [C.PROP_JINNIANKA, 8760],
];
serveRules({
  prop: [...timed.map(([type, nTime]) => item(type, { nTime })), item(14, { nPropKind: 14 }), item(361, { nSubKind: C.SubKind_GiftBagProp, nTime: 1.5 }), item(8001, { nOutput: '16_20' }),
    item(8002, { nOutput: '6_5' }), item(C.PROP_YUANBAOQUAN, { nOutput: '100' }), item(C.PROP_JIHUOLING, { nOutput: '10' }), ...[1701, 1801, 34].map((type) => item(type))],
  equip: [{ nType: 1701, nKind: 1, nWear: 20, fForces: 1, fWit: 1, fPower: 1, fCommand: 1, fSpeed: 1 }],
  horse_equip: [{ nType: 1801, nKind: 1, nWear: 20, fAttr: 2 }],
});
void PropProxy.instance;
const reloaded = vi.fn();
GEventDispatcher.instance.addEventListener(InsideEventType.NET_COMM_SOURCEINFO_REQUEST, reloaded, reloaded);

const effects = () => Object.fromEntries(Object.values(UserInfoModel.dictTimerProp).map(({ nType, nRestTime, nState }) => [nType, [nRestTime / hour, nState]]));
const use = (nType: number, name: 'NET_COMM_PROPUSE_DELAYTYPE' | 'NET_COMM_PROPUSE_DELAYVIP' = 'NET_COMM_PROPUSE_DELAYTYPE') => reply(name, { nType, nResult: 1 });

beforeEach(() => {
  PropDictModel.clear();
  EquipmentDictModel.clear();
  UserInfoModel.dictTimerProp = {};
  UserInfoModel.nState = C.USER_STATE_NOR;
  UserInfoModel.objCity.nId = HERE;
  told.length = 0;
  reloaded.mockClear();
  asked();
});

test('the bag\'s list sets counts and locks; souls are added', () => {
  PropDictModel.dictProp = { 5: 2 };
  reply('NET_COMM_PROPHOLDING', { arr: [{ nType: 5, nNum: 0, nLockType: 3 }, { nType: 6, nNum: 4, nLockType: 0 }] });
  for (let i = 0; i < 2; i++) reply('NET_COMM_GENERAL_SOUL_INFO', { arr: [{ nGenSoulType: 9, nGenSoulNum: 2, nGenSoulLock: 8907 }] });
  expect([PropDictModel.dictProp, PropDictModel.dictPropLock, PropDictModel.dictSoul]).toEqual([{ 5: 2, 6: 4 }, { 5: 3 }, { 9: 4 }]);
  // He has asked, since the last of a kind may be gone.
  ask('NET_COMM_PROPHOLDING');
  reply('NET_COMM_PROPHOLDING', { arr: [{ nType: 6, nNum: 1, nLockType: 0 }] });
  expect([PropDictModel.dictProp, PropDictModel.dictPropLock]).toEqual([{ 6: 1 }, { 5: 0 }]);
});

test.each<[CommandName, object]>([
  ['NET_COMM_PROPUSE_RESPACK', { nType: 5 }], ['NET_COMM_PROPUSE_RESSPEEDUP', { nType: 5 }], ['NET_COMM_PROPUSE_ADDNPCCAMPAIGN', { nProp: 5 }], ['NET_COMM_PROPUSE_SKIN', { nPropId: 5 }],
  ['NET_COMM_PROPUSE_USERNPCCAMPAIGN', { nPropId: 5 }], ['NET_COMM_GENERAL_SOUL_LOCK_ON', { nType: 9, nLocker: 5 }], ['NET_COMM_USER_PROP_LOCK_ON', { nType: 6, nLocker: 5 }],
])('%s takes one item from the bag', (name, values) => {
  PropDictModel.dictProp = { 5: 3, 6: 1 };
  reply(name, { nResult: 1, ...values } as Partial<Reply<typeof name>>);
  expect(PropDictModel.dictProp).toEqual({ 5: 2, 6: 1 });
});

test('protections and boosts last by whole hours, prolong their kind and end what is weaker', () => {
  PropDictModel.dictProp = { [C.PROP_MIANZHANPAI]: 1, [C.PROP_XIAOMIANZHAN]: 2 };
  reply('NET_COMM_PROPUSING', { arr: [{ nType: C.PROP_MIANZHANPAI, nDelay: 2 * hour }, { nType: C.PROP_SUIJUNDAIFU, nDelay: hour }] });
  use(C.PROP_MIANZHANPAI);
  use(C.PROP_XIAOMIANZHAN);
  use(C.PROP_JIUHUCHE);
  expect(effects()).toEqual({ [C.PROP_MIANZHANPAI]: [12, 1], [C.PROP_YISHENBIANQUE]: [12, 1] });
  expect([UserInfoModel.nState, PropDictModel.dictProp]).toEqual([C.USER_STATE_NOWAR, { [C.PROP_XIAOMIANZHAN]: 1 }]);

  reply('NET_COMM_PROPUSE_REFIRE', { nResult: 1 });
  expect([UserInfoModel.nState, effects()[C.PROP_MIANZHANPAI]]).toEqual([C.USER_STATE_NOR, [12, 3]]);
  countDown();
  expect(effects()[C.PROP_MIANZHANPAI]).toBeUndefined();
});

test('an effect that runs out asks once; the server ends it or lets it go on', () => {
  reply('NET_COMM_PROPUSING', { arr: [{ nType: C.PROP_MIANZHANPAI, nDelay: 1 }, { nType: 14, nDelay: 1 }] });
  UserInfoModel.nState = C.USER_STATE_NOPK;
  countDown();
  countDown();
  expect(asked()).toEqual([C.PROP_MIANZHANPAI, 14].map((type) => ['NET_COMM_PROPOVERDUE', { type }]));
  reply('NET_COMM_PROPOVERDUE', { nType: C.PROP_MIANZHANPAI, nResult: 1, nDelay: 0 });
  reply('NET_COMM_PROPOVERDUE', { nType: 14, nResult: -1, nDelay: 600 });
  expect([effects(), UserInfoModel.nState]).toEqual([{ [C.PROP_MIANZHANPAI]: [0, 3], 14: [600 / hour, 1] }, C.USER_STATE_NOPK]);
});

test('membership cards take over what is left of each other', () => {
  const card = (type: number) => use(type, 'NET_COMM_PROPUSE_DELAYVIP');
  reply('NET_COMM_PROPUSING', { arr: [{ nType: C.PROP_JINZHOUKA, nDelay: 72 * hour }] });
  card(C.PROP_JINNIANKA);
  expect(effects()).toEqual({ [C.PROP_JINNIANKA]: [8832, 1] });
  card(C.PROP_JINZHOUKA);
  card(C.PROP_JINNIANKA);
  expect(effects()).toEqual({ [C.PROP_JINNIANKA]: [8832 + 168 + 8760, 1] });
  card(C.PROP_JINYUEKA);
  expect(effects()).toEqual({ [C.PROP_JINYUEKA]: [720, 1] });
});

test('boxes give what the server names, and a long list is told in short', () => {
  PropDictModel.dictProp = { 34: 10, 112: 1 };
  const arrEquip = [{ id: 1, type: 1801 }, { id: 2, type: 1701 }];
  reply('NET_COMM_10BOXESUSE', { nResult: 1, nType: 34, arrProp: [{ type: 5, num: 2 }], arrEquip });
  expect([PropDictModel.dictProp, Object.keys(EquipmentDictModel.dictHorseEquip), Object.keys(EquipmentDictModel.dictEquipment)]).toEqual([{ 5: 2, 112: 1 }, ['1'], ['2']]);

  told.length = 0;
  const arrProp = Array.from({ length: 25 }, (_, i) => ({ type: 1000 + i, num: 1 }));
  reply('NET_COMM_PROPUSE_NEWER', { nResult: 0, nType: 112, arrProp, arrEquip: [], arrHorse: [], nNum: 1 });
  expect([Object.keys(PropDictModel.dictProp).length, told[0].split('、').length, told[0].endsWith('×1')]).toEqual([26, 20, true]);
});

test('a treasure goes to the pavilion once, a second one into the bag', () => {
  PropDictModel.arrTreasure = [8001, 8002].map((type) => new TreasureData(type));
  UserInfoModel.nTreasureAtkUp = UserInfoModel.nTreasureBuildUp = 0;
  for (let i = 0; i < 2; i++) reply('NET_COMM_TREASURE_APPRECIATE', { nResult: 1, nType: 8017, nKey: 8921, nTreasure: 8001 });
  expect([PropDictModel.dictProp, UserInfoModel.nTreasureAtkUp, told.map((text) => text.includes('quenlor_data_328_2'))]).toEqual([{ 8001: 1 }, 20, [true, false]]);
  reply('NET_COMM_TREASURE_ADD', { nType: 8002, nResult: 1 });
  expect([PropDictModel.bHaveTreasure(8002), UserInfoModel.nTreasureBuildUp]).toEqual([true, 5]);
  reply('NET_COMM_TREASURE_OPEN', { nType: 8901, nProp: C.PROP_WEIZHIZHENBAO3, nResult: 1 });
  expect(PropDictModel.dictProp[C.PROP_WEIZHIZHENBAO3]).toBe(1);
});

test('a gift bag is offered for its time, bought and taken', () => {
  reply('NET_COMM_ADD_GOLDTICKET', { nPropType: 361, nNum: 1 });
  expect([effects(), opened.mock.lastCall?.[2]]).toEqual([{ 361: [1.5, 1] }, { type: 361 }]);
  expect(PropDictModel.addGiftBagProps).toEqual([{ type: 361, time: 1.5 * hour }]);
  UserInfoModel.nMoney = 100;
  reply('NET_COMM_BUY_GIFT_BAG_PROP', { nResult: 1, nType: 361, nMoney: 66, arr: [{ nPtype: 5, nPnum: 3 }], arr2: [{ nEquipType: 1801, nEquipId: 4 }] });
  expect([effects(), UserInfoModel.nMoney, PropDictModel.dictProp, Object.keys(EquipmentDictModel.dictHorseEquip)]).toEqual([{}, 34, { 5: 3 }, ['4']]);
});

test('a refusal says why and takes nothing', () => {
  const cases: [name: CommandName, result: number, text: string][] = [
    ['NET_COMM_PROPUSE_RESPACK', -1, 'quenlor_data_72'], ['NET_COMM_PROPUSE_RESSPEEDUP', -4, 'quenlor_data_72'], ['NET_COMM_PROPUSE_NEWER', -9, 'quenlor_data_72'],
    ['NET_COMM_PROPUSE_ADDNPCCAMPAIGN', -2, 'quenlor_data_233'], ['NET_COMM_PROPUSE_SKIN', -2, 'quenlor_data_234_1'], ['NET_COMM_PROPUSE_USERNPCCAMPAIGN', -3, 'quenlor_data_232_1'],
    ['NET_COMM_PROPUSE_SPYCITIES', -3, 'quenlor_data_72'], ['NET_COMM_USER_PROP_LOCK_ON', 0, ''],
    ['NET_COMM_PROPUSE_DELAYTYPE', -2, 'box quenlor_data_374'], ['NET_COMM_PROPUSE_DELAYTYPE', -4, 'quenlor_data_73_2 宝34'], ['NET_COMM_PROPUSE_DELAYTYPE', -6, 'quenlor_data_73_4'],
    ['NET_COMM_PROPUSE_DELAYVIP', -45, 'box quenlor_data_374'], ['NET_COMM_PROPUSE_REFIRE', -3, 'quenlor_data_197_3'],
    ['NET_COMM_10BOXESUSE', -4, 'box quenlor_data_105_2 宝34 宝34'], ['NET_COMM_PROPUSE_BOXTYPE', -4, 'quenlor_data_72'], ['NET_COMM_PROPUSE_KEY', -2, 'quenlor_data_308 宝14'],
    ['NET_COMM_STONE_APPRECIATE', -2, 'quenlor_data_308 宝14'], ['NET_COMM_TREASURE_APPRECIATE', -2, 'quenlor_data_328_3'], ['NET_COMM_TREASURE_ADD', -182, 'box quenlor_data_327_1'],
    ['NET_COMM_USE_GOLDTICKET', -2, 'Quenlor_Included_UseGoldTicket_NoTicket 100'], ['NET_COMM_USE_GOLDTICKET', -3, ''],
  ];
  const held = { 14: 1, 34: 10, [C.PROP_QIANLIYAN]: 1 };
  PropDictModel.dictProp = { ...held };
  for (const [name, nResult, text] of cases) {
    reply(name, { nResult, nType: 34, nKey: 14, nProp: 34, nPropId: 34, nBoxType: 34, nLocker: 14, nCity: HERE } as Partial<Reply<typeof name>>);
    expect([name, nResult, told.splice(0).join(), PropDictModel.dictProp, effects()]).toEqual([name, nResult, text, held, {}]);
  }
  expect(reloaded).not.toHaveBeenCalled();

  // Spies who found nothing were sent all the same.
  reply('NET_COMM_PROPUSE_SPYCITIES', { nResult: -2 });
  expect([told, PropDictModel.bHavePorpByType(C.PROP_QIANLIYAN)]).toEqual([['quenlor_data_224'], false]);
});
