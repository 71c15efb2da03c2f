/*
 * Tells the client who the lord is and how he stands, and gives the server's time. The large
 * answer gathers its fields from many modules into one flat object, after the listeners have heard
 * of the arrival and the realm is up to date; the small one carries the clock alone.
 */
import type { Answers } from '../answers.ts';
import { moneyOf } from '../lords/economy.ts';
import { giftOf } from '../lords/equipment.ts';
import { protectionOf } from '../lords/estate.ts';
import { anglerOf } from '../lords/fishing.ts';
import { purseOf } from '../lords/purse.ts';
import { membership } from '../lords/unions.ts';
import { fightOf } from '../war/autoFight.ts';
import { stir } from '../war/realm.ts';
import { now, ZONE } from '../world/clock.ts';
import { arrivals } from '../world/player.ts';

export default {
  NET_COMM_USERINFO: (player) => {
    // The listeners run before anything is read, so what they change in the player is already in
    // the answer.
    for (const hear of arrivals) hear(player);
    // What he has won for the defence of his cities meanwhile counts already.
    stir();
    return {
      nId: player.id, strUserName: player.account, strNickName: player.nickname, nPic: player.picture, nSex: player.sex, nLogCount: player.logins, nState: protectionOf(player),
      ...moneyOf(player), nFieldMark: purseOf(player).points, nMark: purseOf(player).repute, nServerTime: now(), nServerZone: ZONE, nCreatTime: player.created, nAdjutant: player.adjutants ?? 1, nLastFishing: anglerOf(player).last,
      ...membership(player), nFreeMasterNum: Number(giftOf(player).isTaken), nMapNPCLevel: fightOf(player).level,
    };
  },
  1024: () => ({ nSeverTime: now() }),
} satisfies Answers;
