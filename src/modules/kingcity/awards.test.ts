import { expect, test, vi } from 'vitest';
import { serveRules } from '../../models/testing/rules';
import { LangPack2 } from '../../rules/LangPack2';
import { awardOf, consolation, giftOf } from './awards';
import { KingCityModel } from './KingCityModel';

const item = (nType: number) => ({ nType, strName: `宝${nType}`, nPic: nType + 1 });
serveRules({
  prop: [item(3), item(1101), item(1801)], general_condition: [{ nID: 3, strName: '张飞', nHeadPic: 30 }], horse_condition: [{ nID: 3, nType: 3, strName: '赤兔', nHeadPic: 7 }],
  equip: [{ nType: 1101, nKind: 2, nLevel: 40, fAttr: 1 }], horse_equip: [{ nType: 1801, nKind: 5, nLevel: 2, fAttr: 12 }],
} as never);
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);

test('the same number is another thing in every draw', () => {
  const shown = (award = giftOf(0, 0)) => award && [award.picture, award.name, award.property];
  expect([
    awardOf(3, KingCityModel.REFRESH_SKY_KIND, true), awardOf(3, KingCityModel.REFRESH_FLY_KIND), awardOf(3, KingCityModel.REFRESH_HORSE_KIND), awardOf(3, KingCityModel.REFRESH_PET_KIND),
    awardOf(1101, KingCityModel.REFRESH_EQUIP_KIND), awardOf(1801, KingCityModel.REFRESH_EQUIP_KIND), awardOf(1101, KingCityModel.REFRESH_SKY_KIND), giftOf(3, 20),
  ].map((award) => shown(award))).toEqual([
    ['head_30', '张飞', 'CutPage_tip_31'], ['head_30', '张飞', ''], ['horse_7_1', '赤兔', ''], ['prop_4', '宝3', ''],
    ['prop_1102', '宝1101', 'Widget_EquipTip_init_140'], ['prop_1802', '宝1801', 'Widget_EquipTip_init_612'], undefined, ['prop_4', '宝3', '20'],
  ]);
});

test('a draw that nearly brought the best tells who came and who left his soul', () => {
  vi.mocked(LangPack2.sentence).mockImplementation((key, ...args) => `${key}(${args.join()})`);
  const [came, soul] = [{ nAwardType: 3, nAwardPos: 2 }, { nAwardType: 3, nAwardPos: 3 }];
  expect([[came, soul, soul], [soul], [came]].map((awards) => consolation(KingCityModel.REFRESH_FLY_KIND, awards))).toEqual([
    'kingcity_talk4(张飞 ) kingcity_talk9(张飞 张飞 )', 'kingcity_talk5(张飞 )', 'kingcity_talk4(张飞 )',
  ]);
  expect([consolation(KingCityModel.REFRESH_SKY_KIND, [soul]), consolation(KingCityModel.REFRESH_HORSE_KIND, [soul])]).toEqual(['kingcity_talk2(张飞 )', 'kingcity_talk6(赤兔 )']);
});
