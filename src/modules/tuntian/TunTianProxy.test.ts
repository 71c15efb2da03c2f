import { beforeEach, expect, test, vi } from 'vitest';
import { ask } from '../../models/ask';
import { asked, reply, sent } from '../../net/testing/server';
import { GlobalMessage } from '../../core/GlobalMessage';
import { countDown } from '../../models/countDown';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { LordsArrModel } from '../../models/LordsArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { cellId } from '../../rules/cells';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { TunTianMediator } from './TunTianMediator';
import { farm } from './TunTianProxy';

const [HOME, FIELD, OTHERS] = [cellId(10, 20), cellId(11, 21), cellId(12, 22)];
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
TunTianMediator.instance.init();
const city = UserInfoModel.objCity;
const lords = LordsArrModel.instance;
const way = { nWarid: 7, nSrcCity: HOME, nSrcCityName: '新野', nDestCityName: '', arrGens: [1, 2, 3], nRice: 500, nDelay: 2, nResult: 1 };
const out = (): number => GeneralArrModel.arrGenerals.filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).length;
const LANDS = ['NET_COMM_MAPDATA', 'NET_COMM_LORDS_CITY_INFO'];

beforeEach(() => {
  UserInfoModel.clearCityTimers();
  city.moveTo(HOME);
  Object.assign(city, { nRice: 1000, nCampaignTeam: 5 });
  GeneralArrModel.arrGenerals = [1, 2, 3].map((nId) => Object.assign(new GeneralData(), { nId, nCity: HOME, nPos: nId, nArmsNum: 100 }));
  sent();
  asked();
  told.length = 0;
});

test('generals leave to farm a cell or to plunder one, and how all stands is asked for when such a march ends', () => {
  farm(FIELD, [1], C.CAMPAIGN_TYPE_TUNTIAN);
  farm(OTHERS, [1, 2, 3], C.CAMPAIGN_TYPE_TUNTIAN_ROB);
  expect(sent().map(([, , ...values]) => values)).toEqual([[HOME, FIELD, 1, [1]], [HOME, OTHERS, 3, [1, 2, 3]]]);
  for (const nResult of [-3, -6, -7, -28, -29, 0]) reply('NET_COMM_TUNTIAN_START', { ...way, nDestCity: FIELD, nResult });
  reply('NET_COMM_TUNTIAN_START', { ...way, nSrcCity: 5, nDestCity: FIELD });
  expect([told.splice(0), city.nRice, out()]).toEqual([['quenlor_data_60_3', 'tuntian_7', 'FieldModule7', 'quenlor_data_274_2', 'Dlg_Campaign_onCampaign_13', 'tuntian_4'], 1000, 0]);

  reply('NET_COMM_TUNTIAN_START', { ...way, nDestCity: OTHERS });
  const [march] = UserInfoModel.arrTimerEvents;
  expect([told, city.nRice, city.nCampaignTeam, out(), march.nType, march.nTarCityId]).toEqual([['quenlor_data_51'], 500, 4, 3, C.CAMPAIGN_TYPE_TUNTIAN_ROB, OTHERS]);
  Object.assign(march, { nStatus: 1, nCountState: 2 });
  asked();
  countDown();
  expect(asked().map(([name]) => name)).toEqual([...LANDS, 'NET_COMM_EVENTINFO', 'NET_COMM_GENERALINFO']);
});

test('each recall gives up its own field, whichever city its generals come home to', () => {
  lords.setData([11, 12, 13].map((nXpos) => ({ nXpos, nYpos: 5, nPosType: 2, nCollectTime: 0, strCityName: '' })));
  for (const tarX of [13, 11, 12]) ask('NET_COMM_TUNTIAN_RECALL', { tarX, tarY: 5 });
  asked();
  for (const { nId } of GeneralArrModel.arrGenerals) GeneralArrModel.getGeneralById(nId)!.nState = C.GEN_STATE_CAMPAIGN;
  reply('NET_COMM_TUNTIAN_RECALL', { nResult: 1, nCity: HOME, arrGens: [1] });
  reply('NET_COMM_TUNTIAN_RECALL', { nResult: -1, nCity: 0, arrGens: [] });
  reply('NET_COMM_TUNTIAN_RECALL', { nResult: 1, nCity: 5, arrGens: [3] });
  expect([lords.cityArr.map(({ nXpos }) => nXpos), told, out()]).toEqual([[11], ['tuntian_11', 'tuntian_5'], 1]);
  expect(asked().map(([name]) => name)).toEqual([...LANDS, ...LANDS]);
});
