/*
 * Keeps the player's lists of friends, blacklisted lords and enemies, as held by `circleOf`.
 * Friends and the blacklist go out in pages of 8 with the repute looked up afresh on copies, while
 * enemies go out whole as stored. `add` and `remove` work on whichever of the first two lists they
 * are handed and change it in place.
 */
import type { Answers } from '../answers.ts';
import { circleOf, know, type Acquaintance } from '../lords/circle.ts';
import { find } from '../lords/estate.ts';
import { reputeOf } from '../lords/unions.ts';
import type { Accounts } from '../world/accounts.ts';
import { isCompany } from '../world/company.ts';
import { pageOf } from '../world/pages.ts';
import type { Player } from '../world/player.ts';
import { names } from '../world/shown.ts';

/** An acquaintance with the repute that he has by now; of whom no leaderboard knows it stays as it was heard. */
const present = (lord: Acquaintance, accounts: Accounts): Acquaintance => ({ ...lord, nMark: reputeOf({ id: 0, name: lord.strName, player: accounts.byNickname(lord.strName) }) || lord.nMark });

/** Adds a lord to a list: -2 for a name that nobody has, -4 for himself. */
function add(list: Acquaintance[], player: Player, name: string, accounts: Accounts): number {
  if (name === player.nickname) return -4;
  const lord = accounts.byNickname(name);
  // A name without an account still passes if `isCompany` accepts it.
  if (!lord && !isCompany(name)) return -2;
  // The mark is looked up among the friends whichever list is being filled, so a friend put on the
  // blacklist brings along the repute heard of him.
  const friend = find(circleOf(player).friends, 'strName', name);
  // New names go to the front; a name already listed adds nothing and still gives 1.
  if (!find(list, 'strName', name)) list.unshift(know(name, friend?.nMark));
  return 1;
}

function remove(list: Acquaintance[], ids: readonly number[]): number {
  const before = list.length;
  // The array belongs to the player's circle, so its contents are replaced in place; assigning a
  // new array to `list` would change nothing outside. The filter has run before the splice empties
  // it.
  list.splice(0, before, ...list.filter(({ nListId }) => !ids.includes(nListId)));
  return list.length < before ? 1 : -1;
}

export default {
  NET_COMM_FRIEND_FRIENDINFO: (player, { page }, accounts) =>
    names.show(player, 'NET_COMM_FRIEND_FRIENDINFO', () => pageOf(circleOf(player).friends, page, 8, (friend) => present(friend, accounts))),
  NET_COMM_FRIEND_BLACKLISTINFO: (player, { page }, accounts) =>
    names.show(player, 'NET_COMM_FRIEND_BLACKLISTINFO', () => pageOf(circleOf(player).black, page, 8, (other) => present(other, accounts))),
  NET_COMM_FRIEND_ENEMYINFO: (player) => names.show(player, 'NET_COMM_FRIEND_ENEMYINFO', () => ({ arr: circleOf(player).enemies })),
  NET_COMM_FRIEND_FRIENDADD: (player, { name }, accounts) => ({ nResult: add(circleOf(player).friends, player, name, accounts) }),
  NET_COMM_FRIEND_BLACKLISTADD: (player, { name }, accounts) => ({ nResult: add(circleOf(player).black, player, name, accounts) }),
  NET_COMM_FRIEND_FRIENDDELETE: (player, { ids }) => ({ nResult: remove(circleOf(player).friends, ids) }),
  NET_COMM_FRIEND_BLACKLISTDELETE: (player, { ids }) => ({ nResult: remove(circleOf(player).black, ids) }),
  NET_COMM_FRIEND_FRIENDMEMO: (player, { id, remark }) => {
    const friend = find(circleOf(player).friends, 'nListId', id);
    if (friend) friend.strRemarks = remark;
    return { nResult: friend ? 1 : -1 };
  },
} satisfies Answers;
