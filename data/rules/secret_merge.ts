import { round } from '../table.ts';

/** Three secret things of a grade and a master of the craft make one of the next; grade n of a kind is 1000 (kind + 1) - n. */
const masters = [242, 243, 244, 245, 246, 247];

export default [1, 2, 3, 4, 5].flatMap((kind) =>
  masters.map((nPType, i) => ({ nType: 1000 * kind + 999 - i, nNum: 3, nPType, nGold: round(1e5 * (i + 1) ** 2) })),
);
