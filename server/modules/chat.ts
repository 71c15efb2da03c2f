import type { Answers } from '../answers.ts';
import { computerLord } from '../unions.ts';

export default {
  NET_COMM_CREATEROLE_CHECKNAME: (_player, [name], accounts) => ({ nResult: accounts.byNickname(name) || computerLord(name) ? -2 : 1 }),
} satisfies Answers;
