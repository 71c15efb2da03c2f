/*
 * Answers with the ranking lists of lords, generals, armies and alliances, and with those of
 * races, the field and the contests. The paged lists go through leaf, which takes either a page
 * number or a name. So asking for a page, searching for a lord and finding one's own place differ
 * just in what is handed to leaf.
 */
import type { Answers } from '../answers.ts';
import { purseOf } from '../lords/purse.ts';
import { lords, ranked, users } from '../lords/standing.ts';
import { allianceOf, board } from '../lords/unions.ts';
import { rankings } from '../war/knockout.ts';
import { lastRace } from '../war/matches.ts';
import type { Accounts } from '../world/accounts.ts';
import { pageOf } from '../world/pages.ts';
import { rivals } from '../world/rivals.ts';

/**
 * Also the divisor by which leaf turns a place into a page: a name at index 23 is on page 1 +
 * floor(2.3) = 3. A name that is not found has index -1 and leads to page 0, which pageOf receives
 * as it is.
 */
const PAGE = 10;

const generals = (accounts: Accounts) => ranked(lords(accounts).map(({ name, union, strength, levels }) => ({ strName: name, strUnion: union, nMark: strength, nLevel: levels })));
/**
 * The soldiers go out twice, as nMark and as nNum.
 */
const armies = (accounts: Accounts) => ranked(lords(accounts).map(({ name, union, soldiers }) => ({ strName: name, strUnion: union, nMark: soldiers, nNum: soldiers })));

/** The alliances, or those whose name holds a text. */
const unions = (text = '') => board().filter(({ name }) => name.includes(text))
  .map(({ id, name, leader, size, mark, rank, open }) => ({ nId: id, strName: name, strLeader: leader, nMemberNum: size, nMark: mark, nRank: rank, nIsApplyPass: Number(open) }));

/** A page by its number, or the one on which a name stands. */
const leaf = <T extends { strName: string }>(board: readonly T[], at: number | string) =>
  pageOf(board, typeof at === 'string' ? 1 + Math.floor(board.findIndex(({ strName }) => strName === at) / PAGE) : at, PAGE, (entry) => entry);

export default {
  NET_COMM_RANKINGINFO: (_player, { page }, accounts) => leaf(users(accounts), page),
  NET_COMM_RANKINGQUERY: (_player, { name }, accounts) => leaf(users(accounts), name),
  NET_COMM_RANGINGUSERPAGE: ({ nickname }, _request, accounts) => leaf(users(accounts), nickname),
  NET_COMM_GENERALRANKINGLIST: (_player, { page }, accounts) => leaf(generals(accounts), page),
  NET_COMM_GENERALRANKINGQUERYBYNAME: (_player, { name }, accounts) => leaf(generals(accounts), name),
  NET_COMM_GENERALRANKINGUSERPAGE: ({ nickname }, _request, accounts) => leaf(generals(accounts), nickname),
  NET_COMM_ARMYRANKINGLIST: (_player, { page }, accounts) => leaf(armies(accounts), page),
  NET_COMM_ARMYRANKINGQUERYBYNAME: (_player, { name }, accounts) => leaf(armies(accounts), name),
  NET_COMM_ARMYRANKINGUSERPAGE: ({ nickname }, _request, accounts) => leaf(armies(accounts), nickname),
  NET_COMM_UNIONRANKINGLIST: (_player, { page }) => leaf(unions(), page),
  // Part of a name is enough here, and the matches are paged by number; the other searches need
  // the whole name and turn to its page.
  NET_COMM_UNIONRANKINGQUERYBYNAME: (_player, { name, page }) => leaf(unions(name), page),
  // Whoever is in no alliance gets the first page.
  NET_COMM_UNIONRANKINGUSERPAGE: (player) => leaf(unions(), allianceOf(player)?.name ?? 1),

  // An entry without a lord is shown under the player's own nickname. The place comes from the
  // order of the ranking, counted from 1.
  NET_COMM_HORSERANKINGLIST: (player) => ({
    arr: lastRace(player).ranking.map(({ lord = player.nickname, name, level, mark }, i) => ({ strUser: lord, strNum: String(i + 1), strHorse: name, nLevel: level, nMark: mark })),
  }),
  // Nine rivals get made-up marks, and a shift drops the fraction of its count: i = 0 gives
  // 6,000,000, i = 1 shifts by 1 to 3,000,000, i = 2 shifts by 3 to 750,000. The lords with
  // accounts join them with the points in their purses before all are ranked together.
  NET_COMM_FIELD_RANKINGLIST: (_player, _request, accounts) => ({
    arr: ranked([
      ...rivals.slice(0, 9).map(({ name }, i) => ({ nType: 1, strName: name, nMark: 6_000_000 >> (i * 1.6) })), ...accounts.lords.map((lord) => ({ nType: 1, strName: lord.nickname, nMark: purseOf(lord).points })),
    ]),
  }),
  NET_COMM_COMPETE_RANK: () => ({ arr: rankings.COMPETE }),
} satisfies Answers;
