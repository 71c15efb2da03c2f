import { beforeEach, expect, test, vi } from 'vitest';
import { asked, reply } from '../../net/testing/server';
import { GlobalMessage } from '../../core/GlobalMessage';
import { NormalWnd } from '../../core/NormalWnd';
import { StageManager } from '../../core/StageManager';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Server } from '../../net/Server';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';
import type { Stage } from '../../platform/display/Stage';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { PushmapDataCache } from './PushmapDataCache';
import { PushmapProxy } from './PushmapProxy';
import { spoilsGoods, spoilsText } from './spoils';
import { PushmapFieldScene } from './views/PushmapFieldScene';
import { PushmapIntroWnd } from './views/PushmapIntroWnd';

vi.hoisted(() => vi.useFakeTimers());
pretendPage();
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
void PushmapProxy.instance;
const cache = PushmapDataCache.instance;
const out = (): number[] => GeneralArrModel.arrGenerals.filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).map(({ nId }) => nId);
const field = { nResult: 1, nCity: 5, nLv: 3, arrGen: [1, 2, 3], arrField: [{ strName: '流寇', nNPC: 7, nType: 4, nArms: 900 }] };

beforeEach(() => {
  const soldiers = [[3, 500], [9, 300], [9, 200]];
  GeneralArrModel.arrGenerals = soldiers.map(([nArmType, nArmsNum], i) => Object.assign(new GeneralData(), { nId: i + 1, nCity: 5, nPos: i, nArmType, nArmsNum }));
  asked();
  told.length = 0;
});

test('generals go to a field and come home from it; after its end they can go again', () => {
  for (const nResult of [-2, -15, -84, -85, -86, -88, 0]) reply('NET_COMM_PUSHMAP_BEGIN', { ...field, nResult });
  expect([told, out()]).toEqual([
    ['Dlg_Campaign_onCampaign_9', 'quenlor_data_60_8', 'quenlor_data_inspire', 'Dlg_Campaign_onInspire', 'quenlor_data_inspire_2', 'quenlor_data_inspire_3', 'quenlorincluded_notEnter'], [],
  ]);
  UserInfoModel.strNickName = '刘备';
  reply('NET_COMM_PUSHMAP_BEGIN', field);
  expect([out(), cache.nLevel, cache.fieldInfoDic]).toMatchObject([[1, 2, 3], 3, { 7: { nId: 7, strName: '流寇', nType: 4, nArms: 900 } }]);
  // As many soldiers of one kind as of the other: the higher kind is seen.
  expect(cache.getMyFieldData()).toMatchObject({ strName: '刘备', nType: 9, nArms: 1000 });

  reply('NET_COMM_PUSHMAP_LEAVE', 0);
  expect(out()).toEqual([1, 2, 3]);
  reply('NET_COMM_PUSHMAP_RESULT', 1);
  expect([out(), cache.nResult, cache.fieldCampaignGens]).toEqual([[], 1, [1, 2, 3]]);
  reply('NET_COMM_PUSHMAP_BEGIN', field);
  // What has inspired them is gone.
  expect(asked().map(([name]) => name)).toContain('NET_COMM_SOURCEINFO');
  reply('NET_COMM_PUSHMAP_LEAVE', 1);
  expect([out(), cache.fieldCampaignGens, asked().map(([name]) => name)]).toEqual([[], [], ['NET_COMM_WARROBRESULT', 'NET_COMM_SOURCEINFO']]);
});

test('what a field brought is added up by kinds, and the things are named that have a name there; all of it is shown', () => {
  const item = (strName: string, nSubKind: number) => ({ strName, nSubKind });
  vi.spyOn(Ini_Rules, 'rulePropDict', 'get').mockReturnValue({ 40: item('青釭剑', 1), 41: item('石料', 7), 42: item('兵书', 0) } as never);
  const drop = (dropType: number, resourceNum = 1) => ({ dropType, dropEquip: 0, resourceNum });
  const drops = [drop(21, 100.9), drop(40), drop(21, 50), drop(41), drop(18, 7), drop(42), drop(40), drop(0)];
  expect(spoilsText(drops)).toBe(`\nPushMap_20\n${' '.repeat(10)}source_27\n${' '.repeat(10)}source_1150\n\nPushMap_21青釭剑,兵书,青釭剑`);
  expect(spoilsGoods(drops).map(({ name, count }) => `${name} ${count}`)).toEqual(['Widget_ArmyCondiction_lblTip5 150', '青釭剑 2', '石料 1', 'Widget_ArmyCondiction_lblTip2 7', '兵书 1']);
  expect(spoilsText([])).toBe('\nPushMap_20\n');
});

test('left alone, his army attacks by itself whoever still stands', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  reply('NET_COMM_PUSHMAP_BEGIN', { ...field, arrField: [7, 8].map((nNPC) => ({ strName: '流寇', nNPC, nType: 4, nArms: 900 })) });
  const stage = Object.assign(new TestStage(), { stageWidth: 1000, stageHeight: 600 });
  StageManager.instance.init(stage as unknown as Stage);
  stage.addChild(new PushmapFieldScene());
  const attacked: unknown[] = [];
  for (const nNPC of [7, 8]) {
    asked();
    await vi.advanceTimersByTimeAsync(10_100);
    attacked.push(...asked());
    reply('NET_COMM_PUSHMAP_SOLDIERCHANGE', { nNPC, nArms1: 900, nArms2: 0 });
  }
  expect(attacked).toEqual([['NET_COMM_PUSHMAP_ATTACK', { enemy: 7 }], ['NET_COMM_PUSHMAP_ATTACK', { enemy: 8 }]]);
});

test('whoever may not fight once more leaves the field', () => {
  const stage = Object.assign(new TestStage(), { stageWidth: 1000, stageHeight: 600 });
  StageManager.instance.init(stage as unknown as Stage);
  vi.spyOn(Server.instance, 'connected', 'get').mockReturnValue(true);
  vi.spyOn(NormalWnd.prototype, 'close').mockReturnValue();
  const left = vi.spyOn(WndOpenUtils, 'showLastScene').mockReturnValue();
  const choice = stage.addChild(new PushmapIntroWnd());
  const leaves = (nResult: number): number => {
    choice._btnRepeat.emit('tap');
    reply('NET_COMM_PUSHMAP_BEGIN', { ...field, nResult });
    return left.mock.calls.length;
  };
  expect([leaves(0), leaves(1)]).toEqual([1, 1]);
});
