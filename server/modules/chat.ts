import type { Answers } from '../answers.ts';
import { isCompany } from '../world/company.ts';

export default {
  NET_COMM_CREATEROLE_CHECKNAME: (_player, { name }, accounts) => ({ nResult: accounts.byNickname(name) || isCompany(name) ? -2 : 1 }),
} satisfies Answers;
