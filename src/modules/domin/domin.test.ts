import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '../../models/ask';
import { asked, reply, sent } from '../../net/testing/server';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { WorldTimer } from '../../core/WorldTimer';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { ShopUtils } from '../shop/ShopUtils';
import { annalsOf } from './annals';
import { approach } from './approach';
import { bonusOf, getPicByLevel, isRipe, tipOf, type DominCityInfo } from './cities';
import { DominDataCache } from './DominDataCache';
import { DominMediator } from './DominMediator';
import { DominProxy } from './DominProxy';
import { DominWinType as W } from './DominWinType';
import { soulPages } from './souls';
import { isOpenTo, reportOn } from './target';

const NOW = 1_800_000_000;
const told: string[] = [];
const opened: [window: number, data: unknown][] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(WndUtils, 'openByEvent').mockImplementation((_event, window, data) => void opened.push([window, data]));
vi.spyOn(WorldTimer, 'getTime').mockReturnValue(1000 * NOW);
const rule = (strName: string, gifts: object) => ({ strName, strAdd: '', nResKind: 21, nResNum: 20, nForces: 0, nWit: 0, nPower: 0, nCommand: 0, nSpeed: 0, ...gifts });
vi.spyOn(Ini_Rules, 'ruleDominateWorldNpcDict', 'get').mockReturnValue({
  1: rule('襄阳', { nForces: '12' }), 2: rule('永安', { nAddRelive: 3, nForces: 5, strAdd: '回复率+3%' }), 3: rule('宛城', { nCommand: 7.9 }), 4: rule('庐江', { nSpeed: 8 }), 5: rule('交趾', { nAddRelive: 2, strAdd: '回复率+2%' }),
} as never);
vi.spyOn(Ini_Rules, 'ruleGeneralDict', 'get').mockReturnValue(Object.fromEntries([8, '诸葛亮', 9, '黄忠', 10, '许褚', 11, '典韦', 12, '马超', 13, '张辽', 14, '吕布'].flatMap((id, i, all) => (i % 2 ? [] : [[id, { strName: all[i + 1] }]]))) as never);
void DominProxy.instance;
DominMediator.instance.init();
const cache = DominDataCache.instance;

const city = (nLevel: number, values: Partial<DominCityInfo> = {}): DominCityInfo => ({
  nLevel, nStatus: 1, strName: '曹操', nCityId: 9, nImage: 3, nOccupyTime: NOW - 7200, nGenSoulType: 8, nResTime: NOW - 3601, nPic: 4, nColor: 3, strFlagName: '魏', nNoWarEndTime: 0, nKind: 0, ...values,
});
const showMap = (mapInfoArr: DominCityInfo[], nAttackNum = 2): void =>
  reply('NET_COMM_DOMIN_MAP', { mapInfoArr, nAttackNum, nAttackAddNum: 1, nPic: -1, nColor: -1, strName: '' });

beforeEach(() => {
  Object.assign(UserInfoModel, { strNickName: '刘备', nMoney: 100, nPresent: 100, nFieldMark: 0, objCity: { nId: 5, strName: '新野', nNpcCampaignTeam: 1 } });
  PropDictModel.dictProp = { 9: 5, 1: 2 };
  told.length = opened.length = 0;
  asked();
  sent();
});

test('a map tells what is whose; a row without a lord is nobody\'s, and who has no flag flies the plain one', () => {
  const rows = [city(1300, { strName: '刘备', nCityId: 5, nImage: 7 }), city(1301, { strName: '', nStatus: 1 }), city(1302, { nPic: -1, nColor: -1 }), city(1303, { nColor: -1 })];
  showMap(rows);
  expect(cache).toMatchObject({ myDominCity: [rows[0]], myImage: 7, _nRestAttackNum: 4, _nAddAttackNum: 1, _nFlagPic: 2, _nFlagTxtColor: 1, _strFlagContent: '刘' });
  expect(rows.slice(2).map(({ nPic, nColor, strFlagName }) => [nPic, nColor, strFlagName])).toEqual([[2, 1, '曹'], [4, 0, '魏']]);
  UserInfoModel.strNickName = '';
  showMap(rows);
  expect(cache).toMatchObject({ myDominCity: [], myImage: 7 });
});

test.each([
  [1300, 0, 'Widget_EquipTip_init12', 26], [1300, 2, 'Widget_EquipTip_init36', 26], [1301, 1, 'Widget_EquipTip_init10', 29], [1302, 1, 'npcAlert_lbl6+14', 25], [1303, 0, 'Widget_EquipTip_init_68', 15],
  [1304, 2, '回复率+2%', 29],
])('city %i, raised %i times, gives %s', (level, kind, bonus, warden) => expect([bonusOf(level, kind), getPicByLevel(level)]).toEqual([bonus, warden]));

test('a coin is ripe after an hour; what is told of a city follows its lord and the time', () => {
  const own = { strName: '刘备' };
  expect([city(1300, own), city(1300, { ...own, nResTime: NOW - 3600 }), city(1300)].map(isRipe)).toEqual([true, false, false]);
  expect(tipOf(city(1300, { nOccupyTime: NOW - 600, nNoWarEndTime: NOW + 90, nKind: 1 }))).toBe(
    'DominCity Widget_EquipTip_init24<br/>DominCity_2 TimeLength_getLen_1 5<br/>DominCityTipsource_1×40QuenlorInclude_TenThousand<br/>DominCityTip_1 诸葛亮<br/>' +
      "<font color='#33cc33'>DominCityTip_2TimeLength_getLen_1 1</font>",
  );
});

test('a touch on a city leads to what can be done there', () => {
  const [own, foreign, free, quiet] = [city(1300, { strName: '刘备', nCityId: 6 }), city(1301), city(1302, { nStatus: 0, strName: '' }), city(1303, { nNoWarEndTime: NOW + 9 })];
  const touch = (target: DominCityInfo): unknown[] => {
    approach(target);
    return [...told.splice(0), ...opened.splice(0), ...asked()];
  };
  showMap([own, foreign, free, quiet]);
  asked();
  const GARRISON = (level: number) => ['NET_COMM_DOMINATE_WORLD_ARM_INFO', { level }];
  expect([own, foreign, free, quiet].map(touch)).toEqual([[[W.Domin_MyCityWnd, own]], [GARRISON(1301)], [[W.Domin_NpcAlertWnd, { city: free }]], [GARRISON(1303)]]);
  // An answer about another city than the last one touched opens nothing.
  reply('NET_COMM_DOMINATE_WORLD_ARM_INFO', { nLevel: 1301, nGenAttr: 70, nArmNum: 800 });
  reply('NET_COMM_DOMINATE_WORLD_ARM_INFO', { nLevel: 1303, nGenAttr: 71, nArmNum: 801 });
  expect(opened.splice(0)).toEqual([[W.Domin_NpcAlertWnd, { city: quiet, genAtt: 71, armNum: 801 }]]);

  own.nCityId = 5;
  expect([foreign, quiet].map(touch)).toEqual([[[W.Domin_GiveUpWnd, { goal: 1301, level: 1300 }]], ['DominModule_21']]);
  // He leaves his own for none that he may not attack: it has just been taken, or he keeps another that gives the same.
  expect(touch(city(1301, { nOccupyTime: NOW - 600 }))).toEqual(['DominModule_8']);
  showMap([own, city(1304, { strName: '刘备' }), foreign]);
  asked();
  expect(touch(foreign)).toEqual(['quenlor_data_inspire_1']);
  const box = vi.spyOn(Alert, 'show').mockImplementation((_text, answer) => answer?.(Alert.YES));
  showMap([own, foreign], 6);
  asked();
  expect([touch(foreign), box.mock.lastCall![0]]).toEqual([[['NET_COMM_DOMINATE_WORLD_WAR_ADD', undefined]], 'DominModule_20DominModule_16 4']);
  PropDictModel.dictProp = { 9: 3 };
  const shop = vi.spyOn(ShopUtils, 'open').mockReturnValue();
  expect([touch(foreign), shop.mock.lastCall]).toEqual([[], [1, 9]]);
  UserInfoModel.objCity.nNpcCampaignTeam = 0;
  expect(touch(foreign)).toEqual(['quenlor_data_60_8']);
  box.mockRestore();
});

test('an attack asks what it left of those who went; a refusal says why', () => {
  GeneralArrModel.arrGenerals = [31, 32].map((nId) => Object.assign(new GeneralData(), { nId, nCity: 5 }));
  Server.instance.send(NetCmd.NET_COMM_DOMIN_ATTACK, [1, 5, 1301, 7, 2, [31, 32], 0]);
  reply('NET_COMM_DOMIN_ATTACK', { nResult: 1 });
  expect([asked(), UserInfoModel.objCity.nNpcCampaignTeam]).toEqual([
    [['NET_COMM_SOURCEINFO', undefined], ['NET_COMM_DOMIN_MAP', undefined], ['NET_COMM_WARROBRESULT', { city: 5, arr: [31, 32] }]], 0,
  ]);
  for (const nResult of [-2, -4, -5, -7, -16, -78, -79, -80, -84, -85, -86, -93, 0]) reply('NET_COMM_DOMIN_ATTACK', { nResult });
  expect(told).toEqual([
    'quenlor_data_60_2', 'quenlor_data_60_4', 'quenlor_data_60_5', 'Dlg_Campaign_onCampaign_1', 'quenlor_data_60_9', 'DominModule_7', 'DominModule_8', 'DominModule_5 新野',
    'quenlor_data_inspire', 'Dlg_Campaign_onInspire', 'quenlor_data_inspire_2', 'quenlor_data_inspire_1', 'quenlor_data_51_3',
  ]);
  expect(asked()).toEqual([]);
});

test('what is bought, collected, protected, raised and offered is booked once', () => {
  showMap([city(1300, { strName: '刘备' }), city(1301, { strName: '刘备' })]);
  reply('NET_COMM_DOMINATE_WORLD_WAR_ADD', { nResult: -164 });
  reply('NET_COMM_DOMINATE_WORLD_WAR_ADD', { nResult: 1, nProp: 9, nPnum: 4 });
  expect([cache._nRestAttackNum, cache._nAddAttackNum, PropDictModel.dictProp]).toEqual([5, 2, { 9: 1, 1: 2 }]);
  reply('NET_COMM_DOMINATE_WORLD_RES_GET', { nResult: 1, nCity: 5, nLevel: 1300, nRice: 0, nWood: 500, nIron: 0, nGold: 900 });
  reply('NET_COMM_DOMINATE_WORLD_RES_GET', { nResult: 0, nCity: 5, nLevel: 1300, nRice: 0, nWood: 0, nIron: 0, nGold: 0 });
  reply('NET_COMM_DOMINATE_WORLD_RES_INFO', { arr: [{ nLevel: 1302, nCity: 5, nRice: 0, nWood: 0, nIron: 0, nGold: 0 }] });
  expect(told.splice(0)).toEqual(['quenlor_data_639', 'quenlor_data_649', 'DominWarEnd_5 襄阳 source_3 500', 'quenlor_data_249_3', 'DominWarEnd_5 宛城 source_1 0']);

  const protect = (): void => ask('NET_COMM_DOMINATE_WORLD_ALL_NO_WAR', { prop: 1 });
  sent();
  protect();
  expect(sent()).toEqual([[NetCmd.NET_COMM_DOMINATE_WORLD_ALL_NO_WAR, UserInfoModel.nId, 1]]);
  reply('NET_COMM_DOMINATE_WORLD_ALL_NO_WAR', { nResult: 1, nProp: 1, nPropNum: 0, arr: [{ nLevel: 1300, nEndTime: NOW }, { nLevel: 1301, nEndTime: NOW }] });
  expect(PropDictModel.dictProp).toEqual({ 9: 1 });
  const question = vi.spyOn(ShopUtils, 'show').mockReturnValue();
  sent();
  protect();
  expect([sent(), question.mock.lastCall]).toEqual([[], ['Domin_NoWar_Prop_2 2', 1, 1]]);

  reply('NET_COMM_DOMIN_MAP_UPGRADE', { nResult: 1, nLevel: 1300, nPayType: 1, nKind: 1 });
  reply('NET_COMM_DOMIN_MAP_UPGRADE', { nResult: 1, nLevel: 1300, nPayType: 2, nKind: 2 });
  reply('NET_COMM_DOMIN_MAP_UPGRADE', { nResult: 0, nLevel: 1300, nPayType: 2, nKind: 2 });
  reply('NET_COMM_DOMIN_DRAGON_CONTRIBUTE', { nResult: 1, nScore: 50, nContribute: 60, nStock: 0, nHorseid: 3, nHorsetype: 0 });
  expect([UserInfoModel.nMoney, UserInfoModel.nPresent, UserInfoModel.nFieldMark]).toEqual([85, 70, 50]);
});

test('a free city tells what it gives; another who holds it, and whether he has bought peace', () => {
  const free = { city: city(1300, { nStatus: 0, strName: '', nKind: 1 }) };
  const held = (nNoWarEndTime: number) => ({ city: city(1302, { nNoWarEndTime, nKind: 2 }), genAtt: 70, armNum: 800 });
  expect(reportOn(free)).toEqual(['npcAlert_lbl1 npcAlert_lbl3 source_1 40']);
  expect(reportOn(held(NOW + 3600))).toEqual([
    'DominCityAlert_2：曹操', 'DominCityAlert_5：TimeLength_getLen 2', 'DominCityAlert_3：70', 'DominCityAlert_6：source_1×60npcAlert_lbl_2', 'DominCityAlert_4：800',
    'Domin_NoWar_7：npcAlert_lbl6+21', 'DominCityAlert_7：DominCityAlert_8 TimeLength_getLen 1',
  ]);
  expect([free, held(NOW + 3600), held(NOW - 1)].map(isOpenTo)).toEqual([true, false, true]);
});

test('the annals tell lost cities in red, and names of lords are no markup', () => {
  const tried = { nLevel: 1300, strName: '<b>曹', nScore: 86, nResult: 1, nNewLevel: 1301 };
  expect(annalsOf([tried, { ...tried, nNewLevel: 0 }, { ...tried, nResult: 0 }]).split('<br/>')).toEqual([
    "<font color='#ff4a79'>DominGrid_10 &#60;b&#62;曹 襄阳 永安DominGrid_9 86</font>", "<font color='#ff4a79'>DominGrid_7 &#60;b&#62;曹 襄阳DominGrid_9 86</font>",
    'DominGrid_8 &#60;b&#62;曹 襄阳DominGrid_9 86', '',
  ]);
});

test('souls come in pages of five, the most numerous first', () => {
  const souls = (...list: number[][]) => list.map(([nGenSoulType, nSoulNum]) => ({ nGenSoulType, nSoulNum }));
  const pages = soulPages([{ nLevel: 1300, arr2: souls([14, 2], [8, 2], [9, 1], [10, 1], [11, 5], [12, 3], [13, 4], [9, 3]) }, { nLevel: 1301, arr2: souls([8, 0]) }]);
  expect(pages.map(({ soulArr }) => soulArr.map(({ type, num }) => `${type}×${num}`).join(' '))).toEqual(['11×5 9×4 13×4 12×3 8×2', '14×2 10×1']);
  expect(pages[1].content).toBe('DominSoulInfo_1 襄阳 吕布CutPage_tip_31×2EscortModule_Comma许褚CutPage_tip_31×1');
});
