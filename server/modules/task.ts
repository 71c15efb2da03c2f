import type { Answers } from '../answers.ts';

export default {
  NET_COMM_TASKINFO: (_player, [, kind]) => ({ nType: kind }),
  /** Any answer says that a quest is done. */
  NET_COMM_NOTIFY_TASK: () => undefined,
} satisfies Answers;
