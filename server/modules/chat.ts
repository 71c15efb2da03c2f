import type { Answers } from '../answers.ts';
import { talks } from '../company.ts';

export default {
  NET_COMM_CREATEROLE_CHECKNAME: (_player, [name], accounts) => ({ nResult: accounts.byNickname(name) || talks(name) ? -2 : 1 }),
} satisfies Answers;
