import { beforeEach, expect, test } from 'vitest';
import { CityArrModel } from '../../models/CityArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { LordsArrModel } from '../../models/LordsArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { PropUsingData } from '../../models/PropUsingData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { cellId } from '../../rules/cells';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { refusalOf } from './campaignChecks';
import { DlgData_Campaign } from './DlgData_Campaign';

const [MAIN, SECOND, FOREIGN] = [cellId(10, 20), cellId(13, 20), cellId(30, 40)];

beforeEach(() => {
  CityArrModel.updateCitys([MAIN, SECOND].map((nCityId, i) => ({ nCityId, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '城', strLordsName: '', nKind: i ? 0 : 1 })));
  UserInfoModel.objCity.moveTo(SECOND);
  Object.assign(UserInfoModel.objCity, { nGold: 100, nRice: 100, nWood: 100, nIron: 100 });
  UserInfoModel.dictTimerProp = {};
  PropDictModel.dictProp = { [C.PROP_JIANZHUDUI]: 49 };
  LordsArrModel.instance.updateData([]);
  GeneralArrModel.arrGenerals = [0, 100].map((nArmsNum, i) => Object.assign(new GeneralData(), { nId: i + 1, nArmsNum }));
});

test.each([
  ['nobody goes', C.CAMPAIGN_TYPE_SPY, { arrGenerals: [] }, 'Dlg_Campaign_onCampaign_4'],
  ['goods go to a stranger', C.CAMPAIGN_TYPE_TRANSPORT, { nGold: 999 }, 'Dlg_Campaign_onCampaign_6'],
  ['more goods than there are', C.CAMPAIGN_TYPE_TRANSPORT, { nTarCityId: MAIN, nWood: 101 }, 'Dlg_Campaign_onCampaign_14'],
  ['all the goods there are', C.CAMPAIGN_TYPE_TRANSPORT, { nTarCityId: MAIN, nGold: 100 }, undefined],
  ['soldiers go to a stranger', C.CAMPAIGN_TYPE_SOLDIER, {}, 'Dlg_Campaign_onCampaign_16'],
  ['a general moves to a stranger', C.CAMPAIGN_TYPE_DISPATCH, {}, 'Dlg_Campaign_onCampaign_8'],
  ['too few builders for a king city', C.CAMPAIGN_TYPE_CREAT_KINGCITY, {}, 'kingcity_10'],
  ['nobody has men to fight with', C.CAMPAIGN_TYPE_ROB, { arrGenerals: [1] }, 'Dlg_Campaign_onCampaign_12'],
  ['nobody has men to plunder fields', C.CAMPAIGN_TYPE_TUNTIAN_ROB, { arrGenerals: [1] }, 'Dlg_Campaign_onCampaign_12'],
  ['one of them has men', C.CAMPAIGN_TYPE_ROB, { arrGenerals: [1, 2] }, undefined],
  ['farmers, of whom the server decides', C.CAMPAIGN_TYPE_TUNTIAN, { arrGenerals: [] }, undefined],
])('%s', (_name, type, order, refusal) => {
  const complete = Object.assign(new DlgData_Campaign(), { nTarCityId: FOREIGN, arrGenerals: [2], ...order });
  expect(refusalOf(type, complete)?.[0]).toBe(refusal);
});

test('a truce binds whoever asked for it', () => {
  const war = Object.assign(new DlgData_Campaign(), { nTarCityId: FOREIGN, arrGenerals: [2] });
  const refusal = (): string | undefined => refusalOf(C.CAMPAIGN_TYPE_ROB, war)?.[0];
  UserInfoModel.dictTimerProp = { [C.PROP_FENCHENGMIANZHAN]: new PropUsingData() };
  expect(refusal()).toBe('Dlg_Campaign_onCampaign_21');
  UserInfoModel.objCity.moveTo(MAIN);
  expect(refusal()).toBeUndefined();
  UserInfoModel.dictTimerProp = { [C.PROP_MIANZHANPAI]: new PropUsingData() };
  expect(refusal()).toBe('Dlg_Campaign_onCampaign_9');
});
