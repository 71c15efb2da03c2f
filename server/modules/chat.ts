/*
 * Tells whether a name is free for a new role.
 */
import type { Answers } from '../answers.ts';

export default {
  NET_COMM_CREATEROLE_CHECKNAME: (_player, { name }, accounts) => ({ nResult: accounts.isFree(name) ? 1 : -2 }),
} satisfies Answers;
