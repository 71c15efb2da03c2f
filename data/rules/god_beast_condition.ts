import { levels } from '../table.ts';

/** The tiger raises stamina, the dragon attack. */
export default [['全军体力', 1], ['全军攻击力', 2]].flatMap(([what, kind]) =>
  levels(20, (nLevel) => ({ nKind: Number(kind), nLevel, nPropType: 121, nPropNum: 5 * nLevel, strDesc: `${what}提升${2 * nLevel}%` })),
);
