import { expect, test, vi } from 'vitest';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { serveRules } from '../../models/testing/rules';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from './Alert';
import { askTenDraws } from './askTenDraws';

test.each([
  [0, 100, 'ten_cost_6 天机 100', 10],
  [3, 70, 'ten_cost_6 天机 3天机，70', 10],
  [3, 69, 'ten_cost_6 天机 3天机，70', 0],
  [10, 0, '刷新吗', 10],
])('with %i items and %i ingots, ten draws ask for what is lacking', (held, money, question, draws) => {
  vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
  const asked = vi.spyOn(Alert, 'show').mockImplementation((_, answer) => answer?.(Alert.YES));
  serveRules({ prop: [{ nType: 7042, strName: '天机', nPrice: 10 }] });
  PropDictModel.dictProp = held ? { 7042: held } : {};
  UserInfoModel.nMoney = money;
  const draw = vi.fn();
  askTenDraws(7042, '刷新吗', draw);
  expect([asked.mock.lastCall?.[0], draw.mock.calls.length]).toEqual([question, draws]);
});
