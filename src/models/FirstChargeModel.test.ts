import { expect, test } from 'vitest';
import { FirstChargeModel } from './FirstChargeModel';
import { serveRules } from './testing/rules';

test.each([
  ['nothing taken, nothing paid', 0, '00 00 00', 1, false],
  ['the first is taken', 100, '11 00 00', 2, true],
  ['the second is half done', 100, '11 01 00', 2, true],
  ['paid too little', 99, '11 00 00', 2, false],
  ['all is taken', 100, '11 11 11', 5, false],
])('%s', (_, nMonthMoney, flags, kind, isDue) => {
  serveRules({ recharge_award: [1, 2, 5].map((nID) => ({ nID, nMoney: 100 })) });
  const nAwardInfoArr = flags.split(' ').map((pair, i) => ({ nKind: [1, 2, 5][i], nAward: Number(pair[0]), nEncourage: Number(pair[1]) }));
  const model = Object.assign(new FirstChargeModel(), { nMonthMoney, nAwardInfoArr });
  expect([model.getCurrentShowKind(), model.isDue]).toEqual([kind, isDue]);
});
