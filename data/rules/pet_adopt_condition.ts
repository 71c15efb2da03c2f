import type { RuleRecords } from '../../src/rules/records/index.ts';
import { items, levels, noItem } from '../table.ts';

const number = '一二三四五六七八九十';

/** Ten stages of divine beasts, then ten of immortals; each waits for so many generals of some level and practice. */
export default [1, 2].flatMap((nKind) =>
  levels(10, (stage): RuleRecords['pet_adopt_condition'] => {
    const nType = 10 * (nKind - 1) + stage;
    const nGenLv = 20 + 6 * stage + 20 * (nKind - 1);
    const nPracticeLv = nKind === 1 ? 0 : 5 * stage;
    return {
      nType,
      nKind,
      strDesc: `第${number[stage - 1]}次领养${nKind === 1 ? '神兽' : '仙兽'}，需要${stage}位武将达到${nGenLv}级${nPracticeLv ? `、修仙${nPracticeLv}阶` : ''}。`,
      nProp: items(121, 5 * stage * nKind),
      nProp2: nKind === 2 ? items(147, stage) : noItem,
      nNextType: stage < 10 ? nType + 1 : 0,
      nGenLv,
      nPracticeLv,
      nGenNum: stage,
    };
  }),
);
