import type { Answers } from '../answers.ts';
import { fightOf } from '../autoFight.ts';
import { now, ZONE } from '../clock.ts';
import { moneyOf, purseOf } from '../economy.ts';
import { giftOf } from '../equipment.ts';
import { protectionOf } from '../estate.ts';
import { anglerOf } from '../fishing.ts';
import { arrivals } from '../player.ts';
import { membership } from '../unions.ts';

export default {
  NET_COMM_USERINFO: (player) => {
    for (const hear of arrivals) hear(player);
    return {
      nId: player.id, strUserName: player.account, strNickName: player.nickname, nPic: player.picture, nSex: player.sex, nLogCount: player.logins, nState: protectionOf(player),
      ...moneyOf(player), nFieldMark: purseOf(player).points, nMark: purseOf(player).repute, nServerTime: now(), nServerZone: ZONE, nCreatTime: player.created, nAdjutant: player.adjutants, nLastFishing: anglerOf(player).last,
      ...membership(player), nFreeMasterNum: Number(giftOf(player).isTaken), nMapNPCLevel: fightOf(player).level,
    };
  },
  1024: () => ({ nSeverTime: now() }),
} satisfies Answers;
