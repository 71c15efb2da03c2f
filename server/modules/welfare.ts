import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { mayToday } from '../economy.ts';
import { give } from '../estate.ts';
import { cardOf, deliver } from '../letters.ts';
import { perPlayer, type Player } from '../player.ts';

/** So many friends can a lord bring. */
const MOST_CODES = 3;

/** What a lord has made of the codes: how many he has fetched, who has brought him, and whether he has played his newcomer's card. */
const welcomeOf = perPlayer((): { fetched: number; patron?: Player; welcomed?: boolean } => ({ fetched: 0 }));
const patrons = new Map<string, Player>();

function grant(player: Player, gifts: readonly { $: { id: number; num: number } }[]): number {
  for (const { $ } of gifts) give(player, $.id, $.num);
  return 1;
}

export default {
  NET_COMM_LEFTCOMMENDCODE: (player) => ({ nArg0: MOST_CODES - welcomeOf(player).fetched }),
  NET_COMM_WELFARE_COMMEND: (player) => {
    const welcome = welcomeOf(player);
    if (welcome.fetched >= MOST_CODES) return -81;
    if (!mayToday(player, 'code', 1)) return -2;
    const code = String(Math.floor(1e7 + Math.random() * 9e7));
    patrons.set(code, player);
    welcome.fetched++;
    deliver(player, { from: '系统', title: '您的推荐码', text: `请把推荐码交给您的好友：<br/><font color='#008000'>${code}</font>`, city: -1 });
    return 1;
  },
  NET_COMM_WELFARE_TIECOMMEND: (player, [, code]) => {
    const welcome = welcomeOf(player);
    const patron = patrons.get(code.trim());
    if (welcome.patron) return -2;
    if (!patron || patron === player) return -3;
    if (welcomeOf(patron).patron === player) return -4;
    patrons.delete(code.trim());
    welcome.patron = patron;
    return grant(player, rules.Global.commend.prop);
  },
  NET_COMM_WELFARE_NEWERCARD: (player, [, card], accounts) => {
    const owner = accounts.lords.find((lord) => cardOf(lord) === card.trim());
    const welcome = welcomeOf(player);
    if (welcome.welcomed) return -5;
    if (owner !== player) return owner ? -3 : -4;
    welcome.welcomed = true;
    return grant(player, rules.Global.newer.prop);
  },
} satisfies Answers;
