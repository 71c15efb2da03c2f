import { expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GodSkillBuyModel } from '../../models/GodSkillBuyModel';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { GodSkillProxy } from '../godskill/GodSkillProxy';
import { stockText } from '../godskill/stock';
import { HejiModel } from '../heji/HejiModel';
import { HejiProxy } from '../heji/HejiProxy';
import { beastAt } from './beasts';
import { GodBeastModel } from './GodBeastModel';
import { GodbeastProxy } from './GodbeastProxy';

vi.spyOn(LangPack2, 'sentence').mockImplementation((...words) => words.join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockReturnValue();
const { TIGER, DRAGON } = GodBeastModel;
serveRules({
  god_beast_condition: [[TIGER, 1], [TIGER, 2], [DRAGON, 1]].map(([nKind, nLevel]) => ({ nKind, nLevel, nPropType: 120 + nKind, nPropNum: 10 * nLevel, strDesc: `${nKind} at ${nLevel}` })),
  prop: [{ nType: 121, strName: 'fang' }, { nType: 122, strName: 'scale' }, { nType: 7005, strName: 'fire' }, { nType: 7006, strName: 'storm' }],
});
void [GodbeastProxy.instance, GodSkillProxy.instance, HejiProxy.instance];

test('a divine beast sleeps, rises for its item, and says at the top what it does', () => {
  PropDictModel.dictProp = { 121: 50 };
  reply('NET_COMM_GOD_BEAST_INFO', { arr: [{ nKind: TIGER, nLevel: 1 }, { nKind: DRAGON, nLevel: 0 }] } as never);
  expect(beastAt(DRAGON, 0)).toMatchObject({ info: 'god_beast_dragon_effect', cost: { needed: 10, held: 0 } });
  expect(beastAt(TIGER, 1)).toMatchObject({ info: 'god_beast_info_msg god_beast_tiger_name 1', cost: { needed: 20, held: 50 } });
  reply('NET_COMM_GOD_BEAST_UPGRADE', { nResult: 1, nKind: TIGER, nLevel: 2, nPropType: 121, nPropNum: 20 });
  reply('NET_COMM_GOD_BEAST_UPGRADE', { nResult: -1, nKind: DRAGON, nLevel: 5, nPropType: 121, nPropNum: 9 });
  const { nTigerLevel, nDragonLevel } = GodBeastModel.instance;
  expect([nTigerLevel, nDragonLevel, PropDictModel.dictProp]).toEqual([2, 0, { 121: 30 }]);
  const top = beastAt(TIGER, 2);
  expect([top.top, top.cost]).toEqual(['1 at 2', undefined]);
});

test('the joint attack rises only when the server says so', () => {
  PropDictModel.dictProp = { 140: 9 };
  reply('NET_COMM_ATTACK_INFO', { nLevel: 3 });
  reply('NET_COMM_ATTACK_UPGRADE', { nResult: 0, nLevel: 9, nPropType: 140, nPropNum: 8 });
  expect([HejiModel.instance.nLevel, PropDictModel.dictProp[140]]).toEqual([3, 9]);
  reply('NET_COMM_ATTACK_UPGRADE', { nResult: 1, nLevel: 4, nPropType: 140, nPropNum: 2 });
  expect([HejiModel.instance.nLevel, PropDictModel.dictProp[140]]).toEqual([4, 7]);
});

test('a god skill is paid in ingots, and what is gone stands in the list', () => {
  Object.assign(UserInfoModel, { nMoney: 2500 });
  PropDictModel.dictProp = {};
  reply('NET_COMM_GOD_SKILL_INFO', { arr: [{ nType: 7006, nIsBuy: 0 }], arr2: [{ nStockProp: 7006, nStockNum: 0 }, { nStockProp: 7005, nStockNum: 2 }] });
  expect(stockText(GodSkillBuyModel.instance.stockInfo)).toBe('fire：0\nstorm：1');
  asked();
  reply('NET_COMM_GOD_SKILL_BUY', { nResult: 1, nType: 7006, nPayType: 0 });
  reply('NET_COMM_GOD_SKILL_BUY', { nResult: -3, nType: 7005, nPayType: 0 });
  expect([UserInfoModel.nMoney, PropDictModel.dictProp, asked()]).toEqual([501, { 7006: 1 }, [['NET_COMM_GOD_SKILL_INFO', undefined]]]);
});
