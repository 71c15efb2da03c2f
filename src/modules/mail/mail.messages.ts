import { int, list, messages, moment, short, string, user } from '../../net/messages';

/** Five letters a page. */
const size = short('5');

const mail = messages({
  /** Letters from players (1) or from the system (2). */
  NET_COMM_LETTERINFO: {
    asks: true, request: [user, short('page'), size, short('type')],
    reply: { type: short, pageNum: short, pageId: short, arr: list({ nId: int, strSrcName: string, strTitle: string, nStatus: short, nTime: moment }, 'number') },
  },
  NET_COMM_LETTER_UNREAD: {
    asks: true, request: [user, short('page'), size],
    reply: { pageNum: short, pageId: short, arr: list({ nId: int, strSrcName: string, strTitle: string, nTime: moment }, 'number') },
  },
  NET_COMM_LETTERDETAIL: { asks: true, request: [user, int('id')], reply: { nId: int, nCity: int, strContent: string } },
  /** Of the list shown: the kinds of above, 3 for the unread. */
  NET_COMM_LETTERDELETE: {
    request: [user, short('page'), size, short('mailType'), short('mailIds'), [int], string('password')], reply: { nPage: short, nType: short, nResult: short },
  },
  NET_COMM_LETTERSEND: { request: [user, string('recvname'), string('title'), string('content')], reply: { nResult: short } },
  /** New mail has come. */
  NET_COMM_NOTIFY_LETTER: { reply: {} },
});

export default mail;
declare module '../../net/messages' { interface Messages { mail: typeof mail } }
