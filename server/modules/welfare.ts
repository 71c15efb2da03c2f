/*
 * Hands out the newcomer's gift and runs the codes by which lords recommend friends. A code waits
 * in its owner's free set until another lord redeems it, which makes him the owner's friend and
 * brings him the goods. Friends who pay enough raise the owner's allowance.
 */
import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { mayToday } from '../lords/economy.ts';
import { give } from '../lords/estate.ts';
import { cardOf, deliver, newCode } from '../lords/letters.ts';
import { remind } from '../lords/quests.ts';
import { perPlayer, type Player } from '../world/player.ts';

const CODES = 10;
/** For a friend who has paid so much, a lord gets more codes. */
const [PAID, MORE_CODES] = [100, 5];

const codesOf = perPlayer(() => ({
  /** Codes that no friend has used yet, and how many there were. */
  free: new Set<string>(),
  handedOut: 0,
  friends: [] as Player[],
}));

/**
 * Used codes still count as handed out. With 12 handed out and one friend who has paid 100, 10 + 5
 * - 12 leaves 3.
 */
const leftOf = (player: Player): number => {
  const { handedOut, friends } = codesOf(player);
  return CODES + MORE_CODES * friends.filter((friend) => timesOf(friend, 'pay') >= PAID).length - handedOut;
};

export default {
  NET_COMM_WELFARE_NEWERCARD: (player, { code: card }, accounts) => {
    if (timesOf(player, 'newcomer card')) return -5;
    // A card that belongs to another lord gets -3, one that belongs to nobody -4.
    if (card !== cardOf(player)) return accounts.lords.some((lord) => cardOf(lord) === card) ? -3 : -4;
    did(player, 'newcomer card');
    for (const { $ } of rules.Global.newer.prop) give(player, $.id, $.num);
    return 1;
  },
  /** The code comes by letter. */
  NET_COMM_WELFARE_COMMEND: (player) => {
    if (leftOf(player) <= 0) return -3;
    if (!mayToday(player, 'code', 1)) return -2;
    const code = newCode();
    codesOf(player).free.add(code);
    codesOf(player).handedOut++;
    deliver(player, { from: '系统', title: '推荐码', text: `请将推荐码 ${code} 发送给您的好友。`, city: -1 });
    return 1;
  },
  NET_COMM_WELFARE_TIECOMMEND: (player, { code }, accounts) => {
    const friend = accounts.lords.find((lord) => codesOf(lord).free.has(code));
    if (timesOf(player, 'be commended')) return -2;
    if (!friend || friend === player) return -3;
    // Two lords can't recommend each other.
    if (codesOf(player).friends.includes(friend)) return -4;
    // Once deleted, the code finds no owner for the next lord who tries it.
    codesOf(friend).free.delete(code);
    codesOf(friend).friends.push(player);
    did(friend, 'commend');
    remind(friend);
    did(player, 'be commended');
    for (const { $ } of rules.Global.commend.prop) give(player, $.id, $.num);
    return 1;
  },
  NET_COMM_LEFTCOMMENDCODE: (player) => ({ nArg0: leftOf(player) }),
} satisfies Answers;
