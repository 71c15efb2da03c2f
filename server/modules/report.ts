import type { Answers } from '../answers.ts';
import { find } from '../estate.ts';
import type { Player } from '../player.ts';
import { reportsOf, type Report } from '../reports.ts';
import { isLocked } from './locker.ts';

/** One page of some reports; the last one where there are not so many. `more` is what only one of the lists tells. */
function page<M>(reports: readonly Report[], number: number, size: number, more: (report: Report) => M) {
  const pageNum = Math.max(Math.ceil(reports.length / size), 1);
  const pageId = Math.min(Math.max(number, 1), pageNum);
  return {
    pageNum, pageId, arr: reports.slice((pageId - 1) * size, pageId * size).map((report) => ({
      nId: report.id, strName: report.subject, strSrcPlayer: report.from, strTarPlayer: report.to, nSrcCityId: report.source, nTarCityId: report.target,
      nResult: report.result, time: report.time, ...more(report),
    })),
  };
}

/** The player opens a report. */
function read(player: Player, id: number, form: 'text' | 'battle') {
  const report = find(reportsOf(player), 'id', id);
  if (report) report.read = true;
  return { nReportId: id, strContent: report?.[form] };
}

function remove(player: Player, password: string, gone: (report: Report) => boolean): boolean {
  if (isLocked(player, 'bReportDelect', password)) return false;
  const reports = reportsOf(player);
  reports.splice(0, reports.length, ...reports.filter((report) => !gone(report)));
  return true;
}

export default {
  NET_COMM_REPORT_KIND: (player, [, number, size, kind]) => ({
    ...page(reportsOf(player).filter((report) => report.kind === kind), number, size, ({ read }) => ({ nStatus: Number(read) })), type: kind,
  }),
  NET_COMM_REPORT_UNREAD: (player, [, number, size]) => page(reportsOf(player).filter((report) => !report.read), number, size, ({ kind }) => ({ nType: kind })),

  NET_COMM_REPORTDETAIL: (player, [, id]) => read(player, id, 'text'),
  NET_COMM_REPORTDETAIL2: (player, [, id]) => read(player, id, 'text'),
  NET_COMM_REPORTDETAIL3: (player, [, id]) => read(player, id, 'battle'),

  NET_COMM_REPORTDELETE_KIND: (player, [, number, , , , ids, password]) => ({ nPage: number, num: ids.length, nResult: remove(player, password, ({ id }) => ids.includes(id)) ? 1 : -1 }),
  NET_COMM_REPORTDELETE_UNREAD: (player, [, number, , , ids, password]) => ({ nPage: number, nResult: remove(player, password, ({ id }) => ids.includes(id)) ? 1 : -1 }),
  NET_COMM_REPORTDELETE_KIND_ALL: (player, [, kind, password]) => ({ nResult: remove(player, password, (report) => report.kind === kind) ? 1 : -1 }),
} satisfies Answers;
