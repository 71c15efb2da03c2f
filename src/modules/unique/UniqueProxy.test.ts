import { expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { UniqueDataCache } from './UniqueDataCache';
import { UniqueMediator } from './UniqueMediator';
import { UniqueProxy } from './UniqueProxy';

const HERE = 1;
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
serveRules({
  unique_skill_condition: [[1, 1, 801], [2, 3, 802]].map(([nType, nKind, nPtype]) => ({ nType, nKind, nPtype, nTopLV: 5, fUpgrade: 1.5 })),
  unique_skill_exp_condition: [1, 2, 3, 4, 5].map((nLevel) => ({ nLevel, nGold: 1000, nProp: { _: 9, $: { num: nLevel } } })),
});
UniqueMediator.instance.init();
void UniqueProxy.instance;

test('two replacements at once each bring the skill that was chosen for them', () => {
  UserInfoModel.objCity.nId = HERE;
  const [one, two] = [7, 8].map((nId) => Object.assign(new GeneralData(), { nId, nCity: HERE }));
  GeneralArrModel.arrGenerals = [one, two];
  reply('NET_COMM_UNIQUE_INFO', { arr: [[11, 7, 1], [12, 7, 2], [21, 8, 1]].map(([nSkillId, nGenId, nSkillType]) => ({ nSkillId, nGenId, nSkillType, nLevel: 3 })) });
  reply('NET_COMM_UNIQUE', { arr: [{ nId: 31, nSkillType: 1, nLv: 4 }, { nId: 32, nSkillType: 1, nLv: 5 }] });
  expect([one.arrUnique, two.arrUnique, PropDictModel.dictProp]).toEqual([[11, 12], [21, -1], { 801: 2 }]);

  for (const [genId, skillId, chosen] of [[7, 11, 31], [8, 21, 32]]) {
    UniqueDataCache.instance.newSkillId = chosen;
    ask('NET_COMM_UNIQUE_TIEOFF', { genId, skillId });
  }
  asked();
  reply('NET_COMM_UNIQUE_TIEOFF', { nCityId: HERE, nGenId: 7, nSkillId: 11, nNewSkillid: 51, nResult: 0 });
  reply('NET_COMM_UNIQUE_TIEOFF', { nCityId: HERE, nGenId: 8, nSkillId: 21, nNewSkillid: 61, nResult: -1 });
  expect([asked(), told]).toEqual([[['NET_COMM_UNIQUE_TIEUP', { genId: 7, skillId: 31 }]], ['Quenlor_Include_Unique_1']]);

  reply('NET_COMM_UNIQUE_TIEUP', { nCityId: HERE, nGenId: 7, nSkillId: 31, nNewSkillId: 71, nResult: 0 });
  expect([one.arrUnique, two.arrUnique, PropDictModel.dictProp]).toEqual([[71, 12], [21, -1], { 801: 2 }]);
  expect(Object.values(SkillDictModel.dictUnique).map(({ nId, nTieGen, nLv }) => [nId, nTieGen, nLv])).toEqual([[12, 7, 3], [21, 8, 3], [32, 0, 5], [51, 0, 3], [71, 7, 4]]);

  PropDictModel.dictProp[9] = 20;
  reply('NET_COMM_UNIQUE_UPGRADE', { nCityId: HERE, nGenId: 7, nSkillId: 12, nResult: 1 });
  expect([SkillDictModel.dictUnique[12].nLv, PropDictModel.dictProp[9], told.at(-1)]).toEqual([4, 16, 'Widget_Unique_12 4']);
});
