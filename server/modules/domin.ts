import type { Answers } from '../answers.ts';

export default {
  /** No flag has been chosen yet. */
  NET_COMM_DOMIN_MAP: () => ({ nPic: -1, nColor: -1 }),
} satisfies Answers;
