import type { Answers } from '../answers.ts';

/** Two stones are set for force, one for wit. */
export default {
  NET_COMM_ATTR_STONE_INFO: () => ({
    arr: [
      { nKind: 31, arr2: [{ nStoneType: 302, nPos: 0 }, { nStoneType: 301, nPos: 1 }] },
      { nKind: 32, arr2: [{ nStoneType: 311, nPos: 0 }] },
    ],
  }),
} satisfies Answers;
