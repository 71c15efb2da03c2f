/*
 * Lists, opens and deletes a lord's reports. They lie in the array that reportsOf hands out, and
 * this code changes it and its entries in place. Two lists show them by kind or unread, three
 * answers open one and differ in when they mark it as read, and deletions run through remove,
 * which asks the lock first and then a test for each report.
 */
import type { Answers } from '../answers.ts';
import { find } from '../lords/estate.ts';
import { isLocked } from '../lords/lock.ts';
import { reportsOf, type Report } from '../war/reports.ts';
import { now } from '../world/clock.ts';
import { pageOf } from '../world/pages.ts';
import type { Player } from '../world/player.ts';

/**
 * What both lists share; each adds the one field it needs, nStatus or nType.
 */
const entry = ({ id, subject, from, to, source, target, result, time }: Report) =>
  ({ nId: id, strName: subject, strSrcPlayer: from, strTarPlayer: to, nSrcCityId: source, nTarCityId: target, nResult: result, time });

/** So many seconds a battle is new. */
const NEW = 60;

/** The player reads a report. */
function read(player: Player, { id }: { id: number }) {
  // An unknown id marks nothing and is answered without content.
  const report = find(reportsOf(player), 'id', id);
  if (report) report.read = true;
  return { nReportId: id, strContent: report?.text };
}

/**
 * False means that the lock refused. It is true even when no report matched.
 */
function remove(player: Player, password: string, gone: (report: Report) => boolean): boolean {
  if (isLocked(player, 'bReportDelect', password)) return false;
  const reports = reportsOf(player);
  // The kept reports are gathered first and then put back into the same array. A new array would
  // leave the player's own list unchanged.
  reports.splice(0, reports.length, ...reports.filter((report) => !gone(report)));
  return true;
}

export default {
  // The pageNum of the request is the size of a page, not a number of pages.
  NET_COMM_REPORT_KIND: (player, { page, pageNum, kind: type }) => ({
    type, ...pageOf(reportsOf(player).filter(({ kind }) => kind === type), page, pageNum, (report) => ({ ...entry(report), nStatus: Number(report.read) })),
  }),
  NET_COMM_REPORT_UNREAD: (player, { page, pageNum }) => pageOf(reportsOf(player).filter((report) => !report.read), page, pageNum, (report) => ({ ...entry(report), nType: report.kind })),

  NET_COMM_REPORTDETAIL: read,
  /** The same, for whoever only wants to know what a raid has cost him. */
  NET_COMM_REPORTDETAIL2: (player, { id }) => ({ nReportId: id, strContent: find(reportsOf(player), 'id', id)?.text }),
  /** A new battle plays by itself, on each of his pages, which is no reading. */
  NET_COMM_REPORTDETAIL3: (player, { id }) => {
    const report = find(reportsOf(player), 'id', id);
    // A report 60 seconds old is still new and stays unread; at 61 it is marked.
    if (report && now() - report.time > NEW) report.read = true;
    return { nReportId: id, strContent: report?.battle };
  },

  // num counts the ids that were asked for, whether or not they were found or removed.
  NET_COMM_REPORTDELETE_KIND: (player, { page, arr, password }) => ({ nPage: page, num: arr.length, nResult: remove(player, password, ({ id }) => arr.includes(id)) ? 1 : -1 }),
  NET_COMM_REPORTDELETE_UNREAD: (player, { page, arr, password }) => ({ nPage: page, nResult: remove(player, password, ({ id }) => arr.includes(id)) ? 1 : -1 }),
  NET_COMM_REPORTDELETE_KIND_ALL: (player, { kind, password }) => ({ nResult: remove(player, password, (report) => report.kind === kind) ? 1 : -1 }),
} satisfies Answers;
