/*
 * Shows a lord his quests and pays out their rewards. The payment itself is made by reward, which
 * takes the kind of a quest and its id. Commands that differ just in the kind get their answers
 * from a table, while the riddles, which check an answer first, and the quests that bring a
 * general have their own.
 */
import type { CommandName } from '../../src/net/messages.ts';
import type { Answers } from '../answers.ts';
import { listen, questsOf, reward, waitingKinds } from '../lords/quests.ts';
import { offer } from '../lords/tavern.ts';

/** The answers to the riddles, in their order. */
const ANSWERS = [12, 23, 7, 6, 10, 6, 12, 2, 6000, 4];

/**
 * The number is the kind handed to reward. Kinds 2 and 18 are absent because they are answered
 * separately below.
 */
const REWARDS = {
  NET_COMM_TASKENCOURAGENEWER: 1, NET_COMM_TASKENCOURAGENPC: 3, NET_COMM_TASKENCOURAGELEVEL: 4, NET_COMM_TASKENCOURAGEHORSE: 6, NET_COMM_TASKENCOURAGEPLAYER: 8, NET_COMM_TASKENCOURAGEBECOMMEND: 9,
  NET_COMM_TASKENCOURAGECOMMEND: 10, NET_COMM_TASKENCOURAGEBATTLE: 11, NET_COMM_TASKENCOURAGEMARK: 12, NET_COMM_TASKENCOURAGECHARGE: 13, NET_COMM_TASKENCOURAGETREASURE: 14,
  NET_COMM_TASKENCOURAGEUNIONWAR: 15, NET_COMM_TASKENCOURAGEPUSHMAP: 16, NET_COMM_TASKENCOURAGEMONTHCHARGE: 19, NET_COMM_TASKENCOURAGEDAYMARK: 20, NET_COMM_TASKENCOURAGECAPTIVE: 21,
  NET_COMM_TASKENCOURAGEPET: 22,
} as const satisfies { [N in CommandName]?: number };

/**
 * Builds one answer for each entry of the table: the kind comes from there, the quest's id from
 * the request.
 */
const rewards: Answers = Object.fromEntries(
  Object.entries(REWARDS).map(([command, kind]) => [command, (player, { city, type }) => ({ nCityId: city, nId: type, nResult: reward(player, city, kind, type) ? 1 : -1 })] satisfies [string, Answers['NET_COMM_TASKENCOURAGELEVEL']]),
);

/**
 * The built answers come first, so one written out below under the same name would replace its
 * namesake.
 */
export default {
  ...rewards,
  NET_COMM_TASKINFO: (player, { type: kind }) => ({ nType: kind, arrTask: questsOf(player, kind) }),
  /** Any answer says that a quest is done. */
  NET_COMM_NOTIFY_TASK: (player) => (listen(player) ? {} : undefined),
  NET_COMM_TASK_HASCOMPLETE: (player) => ({ arr: waitingKinds(player) }),
  NET_COMM_TASKENCOURAGERIDDLE: (player, { city, taskId, answer }) => {
    // Riddles count from 1: number 3 is compared with ANSWERS[2], which is 7. A wrong answer gives
    // -2 and never reaches reward; a right one that earns nothing gives -1.
    const nResult = answer !== ANSWERS[taskId - 1] ? -2 : reward(player, city, 2, taskId, true) ? 1 : -1;
    return { nCityId: city, nId: taskId, nErrCount: Number(nResult === -2), nResult };
  },
  /** The general waits in the wine bar. */
  NET_COMM_GENERALTASK_ENCOURAGE: (player, { city, type: id }) => {
    // reward hands back the rule it paid by, and its nGen tells whom the tavern offers.
    const rule = reward(player, city, 18, id);
    if (rule) offer(player, rule.nGen);
    return { nCityId: city, nId: id, nResult: rule ? 1 : -1 };
  },
} satisfies Answers;
