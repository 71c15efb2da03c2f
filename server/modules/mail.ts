/*
 * Lists, opens, deletes and sends letters. Lists are filtered by kind and cut into pages, while
 * opening and deleting change the player's own letters. Sending puts a letter into the box of
 * another player, or has a lord of the computer's answer a little later.
 */
import { ConstantGlobal } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { shuns } from '../lords/circle.ts';
import { find, take } from '../lords/estate.ts';
import { deliver, isSystem, lettersOf, type Letter } from '../lords/letters.ts';
import { isLocked } from '../lords/lock.ts';
import { anyOf } from '../world/chance.ts';
import { citiesOf } from '../world/cities.ts';
import { later } from '../world/clock.ts';
import { answers, isCompany } from '../world/company.ts';
import { pageOf } from '../world/pages.ts';
import type { Player } from '../world/player.ts';
import { names } from '../world/shown.ts';

const PAGE = 5;
/** Seconds until a lord of the computer's has answered. */
const REPLY = 20;

/** Letters from players, from the system, and those that nobody has read. */
const kinds: Readonly<Record<number, (letter: Letter) => boolean>> = { 1: (letter) => !isSystem(letter), 2: isSystem, 3: ({ read }) => !read };
/**
 * An unknown kind gives an empty list instead of an error.
 */
const listed = (player: Player, kind: number): Letter[] => lettersOf(player).filter(kinds[kind] ?? (() => false));
const cover = ({ id, from, title, time }: Letter) => ({ nId: id, strSrcName: from, strTitle: title, nTime: time });

export default {
  NET_COMM_LETTERINFO: (player, { page, type }) => names.show(player, 'NET_COMM_LETTERINFO', () =>
    ({ type, ...pageOf(listed(player, type), page, PAGE, (letter) => ({ ...cover(letter), nStatus: Number(letter.read) })) })),
  NET_COMM_LETTER_UNREAD: (player, { page }) => names.show(player, 'NET_COMM_LETTER_UNREAD', () => pageOf(listed(player, 3), page, PAGE, cover)),
  NET_COMM_LETTERDETAIL: (player, { id }) => {
    const letter = find(lettersOf(player), 'id', id);
    // Once opened, a letter no longer counts for kind 3. An unknown id marks nothing and is
    // answered without city and text.
    if (letter) letter.read = true;
    return { nId: id, nCity: letter?.city, strContent: letter?.text };
  },
  NET_COMM_LETTERDELETE: (player, { page: nPage, mailType: nType, mailIds, password }) => {
    if (isLocked(player, 'bMailDelect', password)) return { nPage, nType, nResult: -1 };
    const letters = lettersOf(player);
    // Empties and refills the same array, because a filtered copy alone would leave the list that
    // lettersOf gave as it was. Ids that aren't found do nothing.
    letters.splice(0, letters.length, ...letters.filter(({ id }) => !mailIds.includes(id)));
    return { nPage, nType, nResult: 1 };
  },
  NET_COMM_LETTERSEND: (player, { recvname: name, title, content: text }, accounts) => {
    const receiver = accounts.byNickname(name);
    if (!receiver && !isCompany(name)) return { nResult: -2 };
    if (receiver && shuns(receiver, player.nickname)) return { nResult: -3 };
    // The talisman is taken after the other checks, so a letter to an unknown name or to someone
    // who shuns the sender costs nothing.
    if (!take(player, ConstantGlobal.PROP_CHUANYINFU)) return { nResult: -1 };
    const [{ id: city }] = citiesOf(player);
    if (receiver) deliver(receiver, { from: player.nickname, title, text, city });
    else later(REPLY, () => !shuns(player, name) && deliver(player, { from: name, title: `回：${title}`, text: anyOf(answers).replace(/ *\\\d+/, ''), city: city + 12 }));
    return { nResult: 1 };
  },
} satisfies Answers;
