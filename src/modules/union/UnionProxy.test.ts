import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { CommandName } from '../../net/messages';
import { noticeRequests } from '../../net/testing/requests';
import { reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { UnionEventType } from './UnionEventType';
import { UnionProxy } from './UnionProxy';

const told: string[] = [];
const asked: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(`box ${text}`));
serveRules({ alliance_science_condition: [{ nType: 0 }], prop: [{ nType: 52, strName: '小神丹' }] });
noticeRequests((name) => void asked.push(name.replace('NET_COMM_', '')));
GEventDispatcher.instance.addEventListener(UnionEventType.REFRESH_UNION_VIEW, () => asked.push('refresh_union_view'), asked);
void UnionProxy.instance;

const home = UserInfoModel.objCity;
const state = () => [UserInfoModel.nUnionId, UserInfoModel.strUnionName, UserInfoModel.nUnionLv];
beforeEach(() => {
  Object.assign(UserInfoModel, { nUnionId: 5, strUnionName: '桃园', nUnionLv: 2, nAllianceCreateNum: 0 });
  Object.assign(home, { nId: 7, nGold: 900000 });
  PropDictModel.dictProp = { 4: 3 };
  told.length = asked.length = 0;
});

test('a founder leads; the paying city loses gold, and later foundings take moon boxes', () => {
  reply('NET_COMM_UNIONCREATNEW', { nCityId: 7, strName: '义盟', nId: 12, nResult: 0 });
  expect([state(), home.nGold, PropDictModel.dictProp[4], told]).toEqual([[12, '义盟', 1], 800000, 3, ['quenlor_data_109']]);
  reply('NET_COMM_UNIONCREATNEW', { nCityId: 8, strName: '新盟', nId: 13, nResult: 1 });
  expect([state(), home.nGold, PropDictModel.dictProp[4], UserInfoModel.nAllianceCreateNum]).toEqual([[13, '新盟', 1], 800000, 2, 2]);
});

const away = [-1, '', 0];
test.each<[CommandName, Record<string, unknown>, unknown[], string, string[]]>([
  ['NET_COMM_UNIONINVITEACCEPT', { nResult: 0, strName: '荆襄', nAllinceId: 31 }, [31, '荆襄', 4], 'quenlor_data_145', ['refresh_union_view', 'UNIONSCIENCEINFO']],
  ['NET_COMM_UNIONAPPLIEDUSERJOIN', { strName: '江东', nAllianceId: 32 }, [32, '江东', 4], 'quenlor_data_149 江东', ['refresh_union_view', 'UNIONSCIENCEINFO']],
  ['NET_COMM_UNIONINTROCHANGE', { strName: '改名', nResult: 0 }, [5, '改名', 2], 'quenlor_data_127', ['UNIONINFO']],
  ['NET_COMM_UNIONLEADERCHANGE', { nResult: 0 }, [5, '桃园', 4], 'quenlor_data_131', ['refresh_union_view']],
  ['NET_COMM_UNIONRESIGN', { nResult: 0 }, [5, '桃园', 4], 'box quenlor_data_153', ['refresh_union_view']],
  ['NET_COMM_UNIONLVCHANGE', { nRight: 3 }, [5, '桃园', 3], 'box quenlor_data_152_3 桃园 union_lv_3', ['refresh_union_view']],
  ['NET_COMM_UNIONLVCHANGE', { nRight: 9 }, [5, '桃园', 9], 'box quenlor_data_152_3 桃园 ', ['refresh_union_view']],
  ['NET_COMM_UNIONEXIT', { nResult: 0 }, away, 'quenlor_data_132', ['refresh_union_view', 'SOURCEINFO']],
  ['NET_COMM_UNIONDISBAND', { nResult: 0 }, away, 'quenlor_data_132', ['refresh_union_view']],
  ['NET_COMM_UNIONUSERDISMISS', {}, away, 'box quenlor_data_151 桃园', ['refresh_union_view']],
  ['NET_COMM_UNIONRANKINGJOINAPPLY', { nResult: 0 }, [5, '桃园', 2], 'quenlor_data_123', ['UNIONINFO', 'UNIONAPPLYINFO']],
  ['NET_COMM_UNIONAUTHORITYDISMISS', { nResult: 0 }, [5, '桃园', 2], 'quenlor_data_126', ['UNIONMEMBERLIST', 'UNIONINFO']],
])('%s %o', (command, answer, after, text, requests) => {
  reply(command, answer as never);
  expect([state(), told, asked]).toEqual([after, [text], requests]);
});

test('a donation counts with 1 alone, and may earn an item', () => {
  const gift = { nCityId: 7, nScienceType: 6, nDonated: 400000, nPropType: 52, nPropNum: 2 };
  reply('NET_COMM_UNIONSCIENCETODONATE', { ...gift, nResult: 2 });
  expect([home.nGold, told]).toEqual([900000, ['quenlor_data_139_3']]);
  reply('NET_COMM_UNIONSCIENCETODONATE', { ...gift, nResult: 1 });
  reply('NET_COMM_UNIONSCIENCETODONATE', { ...gift, nCityId: 8, nPropType: 0, nResult: 1 });
  expect([home.nGold, PropDictModel.dictProp[52], told.slice(1)]).toEqual([500000, 2, ['quenlor_data_139_4', 'quenlor_data_139_6 小神丹 2', 'quenlor_data_139_4']]);
});

test.each<[CommandName, number, string]>([
  ['NET_COMM_UNIONCREATNEW', -3, '109_2'], ['NET_COMM_UNIONCREATNEW', -1, '109_4'], ['NET_COMM_UNIONINVITESEND', -22, '119_4'], ['NET_COMM_UNIONINVITECANCEL', -9, '120_2'],
  ['NET_COMM_UNIONINVITEACCEPT', -7, '145_2'], ['NET_COMM_UNIONAPPLIEDACCEPT', -4, '147_3'], ['NET_COMM_UNIONAPPLIEDREJECT', -11, '147_4'], ['NET_COMM_UNIONEXIT', -3, '132_3'],
  ['NET_COMM_UNIONEXIT', -27, '132_5'], ['NET_COMM_UNIONDISBAND', -100, 'LockerPw'], ['NET_COMM_UNIONDIPLOMACYADD', -20, '128_4'], ['NET_COMM_UNIONDIPLOMACYDELETE', -5, '128_6'], ['NET_COMM_UNIONSCIENCETODONATE', -5, '139_1'],
])('%s refused with %i says why and changes nothing', (command, nResult, text) => {
  const before = state();
  reply(command, { nResult } as never);
  expect([state(), told, asked]).toEqual([before, [`quenlor_data_${text}`], []]);
});

test('a profile that is refused can be mended: all that was written is there again', () => {
  const open = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
  ask('NET_COMM_UNIONINTROCHANGE', { name: '桃园', intro: '同生共死', bulletin: '今夜出征', color: 3, isApplyPass: 1 });
  reply('NET_COMM_UNIONINTROCHANGE', { nResult: -12 });
  expect([told, open.mock.lastCall]).toEqual([['quenlor_data_127_3'], [UnionEventType.OPEN_UNION, 7, { name: '桃园', intro: '同生共死', notice: '今夜出征', color: 3, isApplyPass: 1 }]]);
});

test('a leader who may not leave is told to hand over first', () => {
  UserInfoModel.nUnionLv = 1;
  reply('NET_COMM_UNIONEXIT', { nResult: -3 });
  expect(told).toEqual(['quenlor_data_132_2']);
});
