import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { countDown } from '../../models/countDown';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { generalRecord, horseRecord, serveGeneralRules } from '../../models/testing/generals';
import { UserInfoModel } from '../../models/UserInfoModel';
import { WingEquipData } from '../../models/WingEquipData';
import type { CommandName, Reply } from '../../net/messages';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { MusicPlayer } from '../../ui/sound/MusicPlayer';
import { GeneralProxy } from '../general/GeneralProxy';
import { HorseProxy } from '../horse/HorseProxy';
import { HorseEquipProxy } from '../horseequip/HorseEquipProxy';
import { PropEventType } from '../prop/PropEventType';
import { TradeProxy } from '../trade/TradeProxy';
import { WingEquipEventType } from '../wingequip/WingEquipEventType';
import { WingEquipProxy } from '../wingequip/WingEquipProxy';
import { EquipProxy } from './EquipProxy';
import { lacking, upgradeCosts } from './upgrades';

const [HERE, ELSEWHERE] = [1, 2];
const [GENERAL, HORSE, SWORD, SHOES, WING, GOD_SWORD] = [1, 2, 3, 4, 5, 6];
const told: string[] = [];
/** The pieces whose completion was asked for. */
const asked: number[] = [];
GEventDispatcher.instance.addEventListener(WingEquipEventType.NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REQUEST, ({ id }) => void asked.push(id), asked);
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
vi.spyOn(MusicPlayer, 'playEffect').mockReturnValue();

beforeAll(() => {
  serveGeneralRules();
  for (const proxy of [GeneralProxy, HorseProxy, EquipProxy, HorseEquipProxy, TradeProxy, WingEquipProxy]) void proxy.instance;
});

const general = () => GeneralArrModel.getGeneralById(GENERAL)!;
const stats = () => general().stats.map(Math.round);

beforeEach(() => {
  UserInfoModel.objCity.nId = HERE;
  GeneralArrModel.clear();
  HorseArrModel.clear();
  EquipmentDictModel.clear();
  PropDictModel.dictProp = { 101: 9, 5701: 200, 5704: 5, 102: 5, 9105: 1, 204: 99 };
  reply('NET_COMM_GENERALINFO', { arrayGeneral: [{ ...generalRecord(GENERAL), nIsUpgrade: 0, nHasAdjutant: 0, nAdjArr: [] } as never] });
  const bare = { nEnduring: 20, nDurMax: 20, nTieGen: -1, nLv: 1, nForce: 7, nWit: 0, nPower: 0, nCommand: 0, nQuick: 0, nCombine: 0, nHoleNum: 0, nStoreArr: [], nPos: 0 };
  reply('NET_COMM_EQUIPMENTHOLDINGLIST', { arr: [{ ...bare, nId: SWORD, nType: 1 }] });
  reply('NET_COMM_HORSEINFO', { arr: [horseRecord(HORSE)] });
  reply('NET_COMM_HORSEEQUIP_HOLDING', { arr: [{ ...bare, nId: SHOES, nType: 801, nForce: 12 }] });
  const wing = { nGenId: -1, nHorseId: -1, nLevel: 1, nStatus: 0, nDelay: 0 };
  reply('NET_COMM_WING_EQUIP_INFO', { arr: [{ ...wing, nId: WING, nType: 700 }, { ...wing, nId: GOD_SWORD, nType: 750 }] });
  told.length = 0;
  asked.length = 0;
});

test('whatever a general puts on he can take off, and is as before', () => {
  const bare = stats();
  const on: [name: CommandName, values: object][] = [
    ['NET_COMM_EQUIPMENTTIEUP', { nEquipId: SWORD, nGenId: GENERAL, nPos: 0 }],
    ['NET_COMM_HORSE_TIEUP', { nCityId: HERE, nHorseId: HORSE, nGeneralId: GENERAL, nPos: 0 }],
    ['NET_COMM_HORSEEQUIP_TIEUP', { nEquipId: SHOES, nHorseId: HORSE }],
    ['NET_COMM_HORSE_TAKEON_WING_EQUIP', { nHorseId: HORSE, nEquipId: GOD_SWORD }],
    ['NET_COMM_HORSE_DRINKWATER', { nId: HORSE, nProp: 92, nWater: 60 }],
  ];
  const off: typeof on = [
    ['NET_COMM_HORSE_TAKEOFF_WING_EQUIP', { nHorseId: HORSE, nEquipId: GOD_SWORD }],
    ['NET_COMM_HORSEEQUIP_TIEOFF', { nEquipId: SHOES }],
    ['NET_COMM_HORSE_TIEOFF', { nHorseId: HORSE }],
    ['NET_COMM_EQUIPMENTTIEOFF', { nEquipId: SWORD }],
  ];
  const give = ([name, values]: (typeof on)[number]) => reply(name, { nCity: HERE, nResult: 1, ...values } as Partial<Reply<typeof name>>);
  const rising = on.map((step) => (give(step), stats()[0]));
  expect(rising).toEqual([...rising].sort((a, b) => a - b));
  expect(new Set([bare[0], ...rising]).size).toBe(on.length + 1);
  off.forEach(give);
  // Each of the two that are bound has cost a token.
  expect([stats(), general().nEquipWeapon, general().nHorse, PropDictModel.dictProp[101]]).toEqual([bare, -1, -1, 7]);
});

test('a piece that wears out helps again once it is repaired, and elsewhere only the piece changes', () => {
  reply('NET_COMM_EQUIPMENTTIEUP', { nCity: HERE, nEquipId: SWORD, nGenId: GENERAL, nPos: 0, nResult: 1 });
  const armed = stats();
  reply('NET_COMM_EQUIPMENTDURCUT', { arr: [{ nEquipId: SWORD, nEnduring: 0 }, { nEquipId: 99, nEnduring: 0 }] });
  expect(stats()[0]).toBe(armed[0] - 7);
  reply('NET_COMM_EQUIPMENTREPAIR', { nCity: HERE, nEquipId: SWORD, nEnduring: 15, nProp: 102, nResult: 1 });
  reply('NET_COMM_EQUIPMENTREPAIR', { nCity: HERE, nEquipId: SWORD, nEnduring: 15, nProp: 102, nResult: 1 });
  expect([stats(), EquipmentDictModel.dictEquipment[SWORD].nDurMax, PropDictModel.dictProp[102]]).toEqual([armed, 15, 3]);
  reply('NET_COMM_EQUIP_ALLREPAIR', { nCity: HERE, nResult: 1, arr: [{ equip: SWORD, endur: 14 }, { equip: 99, endur: 9 }] });
  expect([EquipmentDictModel.dictEquipment[SWORD].nEnduring, PropDictModel.dictProp[102]]).toEqual([14, 1]);

  reply('NET_COMM_HORSE_TIEUP', { nCityId: ELSEWHERE, nHorseId: HORSE, nGeneralId: GENERAL, nPos: 0, nResult: 1 });
  expect([stats(), HorseArrModel.getHorseById(HORSE)!.nGenId]).toEqual([armed, GENERAL]);
});

test('the next level of a piece is paid by whoever wears it, and the player is told first of the item that is lacking', () => {
  const costs = () => upgradeCosts(EquipmentDictModel.dictEquipment[SWORD]);
  expect(costs()).toBeUndefined();
  reply('NET_COMM_EQUIPMENTTIEUP', { nCity: HERE, nEquipId: SWORD, nGenId: GENERAL, nPos: 0, nResult: 1 });
  general().nExp = 1e6;
  UserInfoModel.objCity.nGold = 50;
  const next = costs();
  if (typeof next !== 'object') throw new Error('It can rise');
  expect([next.exp.held, next.gold.held, next.gold.needed > 50, lacking(next)]).toEqual([1e6, 50, true, 'item']);
  PropDictModel.dictProp[202] = next.item.needed;
  expect(lacking(costs() as typeof next)).toBe('gold');
  EquipmentDictModel.dictEquipment[SWORD].nLv = 30;
  expect(costs()).toBe('top');
});

test('a horse that is sold leaves its gear, and a general who is dismissed his wing and his horses', () => {
  const OTHER = 7;
  reply('NET_COMM_HORSEINFO', { arr: [horseRecord(OTHER)] });
  reply('NET_COMM_GENERAL_TAKEON_WING', { nResult: 1, nCity: HERE, nGenId: GENERAL, nEquipId: WING });
  reply('NET_COMM_HORSE_TIEUP', { nCityId: HERE, nHorseId: OTHER, nGeneralId: GENERAL, nPos: 1, nResult: 1 });
  const before = stats();
  reply('NET_COMM_HORSE_TIEUP', { nCityId: HERE, nHorseId: HORSE, nGeneralId: GENERAL, nPos: 0, nResult: 1 });
  reply('NET_COMM_HORSEEQUIP_TIEUP', { nCity: HERE, nEquipId: SHOES, nHorseId: HORSE, nResult: 1 });
  reply('NET_COMM_HORSE_TAKEON_WING_EQUIP', { nResult: 1, nCity: HERE, nHorseId: HORSE, nEquipId: GOD_SWORD });
  reply('NET_COMM_PROP_SELL_TRADE', { nResult: 1, nKind: 1, nPtype: 905, nPropID: HORSE });
  const [wing, sword] = [WING, GOD_SWORD].map((id) => WingEquipData.getWingEquipDataByID(id)!);
  expect([stats(), general().nHorse, EquipmentDictModel.dictHorseEquip[SHOES].nTieHorse, sword.nTieHorse]).toEqual([before, -1, -1, -1]);
  reply('NET_COMM_GENERALDISMANTLE', { nResult: 1, nGenId: GENERAL });
  expect([wing.nTieGen, HorseArrModel.getHorseById(OTHER)!.nGenId]).toEqual([-1, -1]);
});

test('a horse trains for an item, faster for others, and without one the market calls for ingots', () => {
  Object.assign(PropDictModel.dictProp, { 205: 9, 24: 5 });
  UserInfoModel.nMoney = 100;
  reply('NET_COMM_HORSE_UPGRADE', { nId: HORSE, nResult: 1, nDelay: 100 });
  reply('NET_COMM_HORSE_SPEEDUP', { nId: HORSE, nProp: 24, nNum: 3, nResult: 1, nDelay: 10 });
  reply('NET_COMM_HORSEMARKET_PROPREFRESH', { nCityId: HERE, nPropId: 300, nResult: 1 });
  expect([PropDictModel.dictProp[205], PropDictModel.dictProp[24], UserInfoModel.nMoney]).toEqual([7, 2, 90]);
});

test.each<[CommandName, object]>([
  ['NET_COMM_EQUIPMENTREPAIR', { nEquipId: SWORD, nEnduring: 15 }], ['NET_COMM_HORSEEQUIP_REPAIR', { nEquipId: SHOES, nEnduring: 15 }],
  ['NET_COMM_EQUIP_HOLE', { nEquipId: SWORD }], ['NET_COMM_HORSE_EQUIP_HOLE', { nEquipId: SHOES }],
])('the open bag shows a piece after %s', async (name, values) => {
  const shown = vi.fn();
  GEventDispatcher.instance.addEventListener(PropEventType.UPDATE_PROP, shown, shown);
  reply(name, { nCity: HERE, nResult: 1, ...values } as Partial<Reply<typeof name>>);
  await vi.waitFor(() => expect(shown).toHaveBeenCalledOnce());
});

test('holes cost ever more; drawn pieces go where they belong', () => {
  for (let i = 0; i < 3; i++) reply('NET_COMM_EQUIP_HOLE', { nEquipId: SWORD, nResult: 1 });
  expect([EquipmentDictModel.dictEquipment[SWORD].nHoleNum, PropDictModel.dictProp[5701]]).toEqual([3, 69]);
  UserInfoModel.nMoney = 10;
  reply('NET_COMM_MASTER', { nResult: 0, arr: [{ nEquipId: 50, nEquipType: 801 }, { nEquipId: 51, nEquipType: 2 }, { nEquipId: -1, nEquipType: 170 }] });
  expect([EquipmentDictModel.dictHorseEquip[50].nType, EquipmentDictModel.dictEquipment[51].nType, PropDictModel.dictProp[170], UserInfoModel.nMoney]).toEqual([801, 2, 1, 7]);
  reply('NET_COMM_MASTER', { nResult: -4, arr: [] });
  expect([told.at(-1), UserInfoModel.nMoney]).toEqual(['Equitment_Master_10', 7]);
  UserInfoModel.nMoney = 0;
  reply('NET_COMM_MASTER', { nResult: -2, arr: [] });
  expect(told.at(-1)).toBe('godhorse_3');
});

test.each([HERE, ELSEWHERE])('a wing that begins to rise in city %i takes its item from the bag, and wood only where it is known', (nCity) => {
  reply('NET_COMM_GENERAL_TAKEON_WING', { nResult: 1, nCity: HERE, nGenId: GENERAL, nEquipId: WING });
  const { nProp, nPropNum, nWood } = WingEquipData.getWingEquipDataByID(WING)!.outputMaterialsForUpgrade()!;
  PropDictModel.dictProp[nProp] = 99;
  UserInfoModel.objCity.nWood = 1e6;
  reply('NET_COMM_WING_GOD_EQUIP_UPGRADE', { nResult: 1, nCity, nEquipId: WING, nDelay: 1 });
  expect([99 - PropDictModel.dictProp[nProp], 1e6 - UserInfoModel.objCity.nWood]).toEqual([nPropNum, nCity === HERE ? nWood : 0]);
});

test('a wing rises when its time is over, and its wearer with it', () => {
  reply('NET_COMM_GENERAL_TAKEON_WING', { nResult: 1, nCity: HERE, nGenId: GENERAL, nEquipId: WING });
  const winged = stats();
  reply('NET_COMM_WING_GOD_EQUIP_UPGRADE', { nResult: 1, nCity: HERE, nEquipId: WING, nDelay: 1 });
  countDown();
  expect(asked).toEqual([WING]);
  // The server's clock is a little behind: it counts on, and is asked for again.
  reply('NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH', { nResult: -1, nEquipId: WING, nDelay: 2 });
  countDown();
  expect([asked, told.includes('Quenlor_comm_upgrade_failure')]).toEqual([[WING], false]);
  countDown();
  expect(asked).toEqual([WING, WING]);
  reply('NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH', { nResult: 1, nEquipId: WING, nDelay: 0 });
  expect(stats()[1]).toBe(winged[1] + 1);

  // One whose time was over before the login is asked for at once, and another wing takes its place.
  reply('NET_COMM_WING_EQUIP_INFO', { arr: [{ nId: 9, nType: 700, nGenId: -1, nHorseId: -1, nLevel: 5, nStatus: 1, nDelay: 0 }] });
  expect(asked.at(-1)).toBe(9);
  reply('NET_COMM_GENERAL_REPLACE_WING', { nResult: 1, nCity: HERE, nGenId: GENERAL, nEquipId: 9 });
  expect([general().nWing, stats()[1]]).toEqual([9, winged[1] + 4]);

  // What was taken off in the meantime rises all the same.
  for (const nEquipId of [WING, GOD_SWORD]) reply('NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH', { nResult: 1, nEquipId, nDelay: 0 });
  expect([WING, GOD_SWORD].map((id) => WingEquipData.getWingEquipDataByID(id)!.nLevel)).toEqual([3, 2]);
});
