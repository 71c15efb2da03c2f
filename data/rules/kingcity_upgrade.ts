import type { RuleRecords } from '../../src/rules/records/index.ts';
import { items, levels, noItem, round } from '../table.ts';

type Row = RuleRecords['kingcity_upgrade'];
const stats = ['nForces', 'nWit', 'nPower', 'nCommand', 'nSpeed'] as const;
const bonus = (of: (stat: number) => number) => Object.fromEntries(stats.map((stat, i) => [stat, of(i)])) as Pick<Row, (typeof stats)[number]>;

/** Kind 1 are the grades of the king city, the others the great works, each of which raises one attribute. */
const grades = ['王城', '王都', '皇城', '皇都', '帝城', '帝都'];
/** Which attribute each of them raises. */
const raised = [0, 1, 2, 4, 3];
const works = ['斗战佛', '铜雀台', '千金塔', '兵俑阵', '阿房宫'];

export default [
  ...grades.map((strName, i): Row => ({
    nKind: 1, nLevel: i + 1, strName, nTopLv: 6, nGold: i < 2 ? 0 : round(1e5 * (i + 1) ** 2), nMoney: i < 2 ? 0 : 500 * (i - 1), nProp: items(6, 10 * (i + 1)), ...bonus(() => 5 * (i + 1)),
  })),
  ...works.flatMap((strName, work) => levels(10, (nLevel): Row => ({
    nKind: work + 2, nLevel, strName, nTopLv: 10, nGold: round(5e4 * nLevel ** 1.8), nMoney: 100 * nLevel, nProp: nLevel > 5 ? items(123, nLevel - 5) : noItem, ...bonus((stat) => (stat === raised[work] ? 6 + 2 * nLevel : 0)),
  }))),
];
