import type { Answers } from '../answers.ts';
import { now } from '../player.ts';

export default {
  NET_COMM_USERINFO: ({ id, account, nickname, picture, sex, logins }) => ({
    nId: id, strUserName: account, strNickName: nickname, nPic: picture, nSex: sex, nLogCount: logins,
    nMoney: 500, nPresent: 100, nServerTime: now(), nServerZone: new Date().getTimezoneOffset() * 60, nCreatTime: now(),
    nUnionId: -1, nFreeMasterNum: 1,
  }),
  1024: () => ({ nSeverTime: now() }),
} satisfies Answers;
