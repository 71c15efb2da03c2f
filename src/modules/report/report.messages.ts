import { int, list, messages, moment, rest, short, string, user } from '../../net/messages';

/** Ids and the cells from which and to which it went. */
const entry = { nId: int, strName: string, strSrcPlayer: string, strTarPlayer: string, nSrcCityId: int, nTarCityId: int };
const text = { asks: true, request: [user, int('id')], reply: { nReportId: int, strContent: rest } } as const;

const report = messages({
  /** The report in words; the same of a plunder, in detail; and the battle as it is played back. */
  NET_COMM_REPORTDETAIL: text,
  NET_COMM_REPORTDETAIL2: text,
  NET_COMM_REPORTDETAIL3: text,

  NET_COMM_REPORT_KIND: {
    asks: true, request: [user, short('page'), short('pageNum'), short('kind')],
    reply: { pageNum: short, pageId: short, type: short, arr: list({ ...entry, nStatus: short, nResult: short, time: moment }, 'number') },
  },
  NET_COMM_REPORT_UNREAD: {
    asks: true, request: [user, short('page'), short('pageNum')],
    reply: { pageNum: short, pageId: short, arr: list({ ...entry, nType: short, nResult: short, time: moment }, 'number') },
  },

  NET_COMM_REPORTDELETE_KIND: {
    request: [user, short('page'), short('pageNum'), short('kind'), short('arr'), [int], string('password')], reply: { nPage: short, num: short, nResult: short },
  },
  NET_COMM_REPORTDELETE_UNREAD: {
    request: [user, short('page'), short('pageNum'), short('arr'), [int], string('password')], reply: { nPage: short, nResult: short },
  },
  NET_COMM_REPORTDELETE_KIND_ALL: { request: [user, short('kind'), string('password')], reply: { nResult: short } },
});

export default report;
declare module '../../net/messages' { interface Messages { report: typeof report } }
