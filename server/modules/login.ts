import type { Answers } from '../answers.ts';
import { fightOf } from '../autoFight.ts';
import { now, ZONE } from '../clock.ts';
import { moneyOf, purseOf } from '../economy.ts';
import { protectionOf } from '../estate.ts';
import { quitRooms } from '../rooms.ts';
import { membership } from '../unions.ts';
import { arena } from './compete.ts';
import { hasGift } from './equip.ts';
import { leaveField } from './field.ts';
import { lastFishing } from './fish.ts';
import { leaveTournament } from './freefight.ts';
import { retreat } from './pushmap.ts';
import { worldArena } from './worldcompete.ts';

export default {
  NET_COMM_USERINFO: (player) => {
    retreat(player);
    leaveField(player);
    leaveTournament(player);
    quitRooms(player);
    if (arena.leave(player)) player.push('NET_COMM_COMPETE_LEAVE', { result: 1 });
    if (worldArena.leave(player)) player.push('NET_COMM_WORLD_COMPETE_LEAVE', { result: 1 });
    return {
      nId: player.id, strUserName: player.account, strNickName: player.nickname, nPic: player.picture, nSex: player.sex, nLogCount: player.logins, nState: protectionOf(player),
      ...moneyOf(player), nFieldMark: purseOf(player).points, nMark: purseOf(player).repute, nServerTime: now(), nServerZone: ZONE, nCreatTime: player.created, nAdjutant: player.adjutants, nLastFishing: lastFishing(player),
      ...membership(player), nFreeMasterNum: Number(hasGift(player)), nMapNPCLevel: fightOf(player).level,
    };
  },
  1024: () => ({ nSeverTime: now() }),
} satisfies Answers;
