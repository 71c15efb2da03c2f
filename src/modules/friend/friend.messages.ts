import { double, int, list, messages, short, string, user } from '../../net/messages';

const change = { reply: { nResult: short } };

/** Entries are named by their own ids, lords by their names. */
const friend = messages({
  NET_COMM_FRIEND_FRIENDINFO: {
    asks: true, request: [user, short('page')],
    reply: { pageNum: short, pageId: short, arr: list({ nListId: int, strName: string, nMark: double, nRank: int, strRemarks: string, nCommend: short }, 'num') },
  },
  NET_COMM_FRIEND_FRIENDDELETE: { request: [user, short('ids'), [int]], ...change },
  NET_COMM_FRIEND_FRIENDMEMO: { request: [user, int('id'), string('remark')], ...change },
  NET_COMM_FRIEND_FRIENDADD: { request: [user, string('name')], ...change },
  NET_COMM_FRIEND_ENEMYINFO: { asks: true, request: [user], reply: { arr: list({ nListId: int, strName: string, pos: int }, 'num') } },
  NET_COMM_FRIEND_BLACKLISTINFO: {
    asks: true, request: [user, short('page')], reply: { pageNum: short, pageId: short, arr: list({ nListId: int, strName: string, nMark: double }, 'num') },
  },
  NET_COMM_FRIEND_BLACKLISTDELETE: { request: [user, short('ids'), [int]], ...change },
  NET_COMM_FRIEND_BLACKLISTADD: { request: [user, string('name')], ...change },
});

export default friend;
declare module '../../net/messages' { interface Messages { friend: typeof friend } }
