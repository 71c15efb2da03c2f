/*
 * Gathers guests in rooms of two equal sides and lets them fight. The hall keeps the rooms; a
 * guest carries team 1 or 2, and a room's limit counts both sides together. Lords open, join,
 * leave or disband rooms through the answers at the end, and looking at the lobby may itself open
 * some of the computer's. A fight starts from the hall's begin or from the room's first guest, and
 * both ways lead to battle, which clashes the sides, settles the outcome, closes the room and
 * tells the players. Winners are rewarded until their victories of the day reach the count in the
 * rules.
 */
import { rules } from '../../data/rules/index.ts';
import { FightBattleType } from '../../src/modules/fight/FightBattleType.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { at, mightOf } from '../lords/balance.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { earn } from '../lords/economy.ts';
import { find, give, nameOf } from '../lords/estate.ts';
import { strengthOf } from '../war/contests.ts';
import { clash, settle, sidesOf } from '../war/relay.ts';
import type { Spoils } from '../war/reports.ts';
import { companion, Hall, idsOf, muster, playersIn, seen, type Guest, type Room } from '../war/rooms.ts';
import { shuffled } from '../world/chance.ts';
import { pageOf } from '../world/pages.ts';
import type { Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';

const ROOMS_A_PAGE = 8;
/** How many each side of the computer's rooms takes. */
const OPEN_ROOMS = [1, 2, 2, 3, 4];
const PLAIN_STRENGTH = 16;
const PRIZE = C.PROP_HONGLIHE;

const sideOf = ({ guests }: Room, side: number): Guest[] => guests.filter(({ team }) => team === side);
/**
 * A room with a limit of 6 takes 3 on each side.
 */
const eachSide = ({ limit }: Room): number => limit / 2;

const hall = new Hall({
  tell: (player, { guests }) => player.push('NET_COMM_PVPROOMINFO', {
    str: guests[0].name,
    arr: guests.map((guest) => ({ ...seen(guest), nTeam: guest.team })),
  }),
  // Both sides together, since battle refuses a room in which one side is short.
  wanted: ({ limit }) => limit,
  patience: 30,
  // A match for whoever has come.
  strength: (room) => {
    // The first guest with a player sets the measure: two below his strength, but at least 4. A
    // strength of 20 gives 18, one of 5 gives 4.
    const guest = room.guests.find(({ player }) => player);
    return guest ? Math.max(strengthOf(guest.side()) - 2, 4) : PLAIN_STRENGTH;
  },
  // The shorter side gets the next guest, and team 1 gets him when both are equal.
  team: (room) => (sideOf(room, 1).length > sideOf(room, 2).length ? 2 : 1),
  // No beginner is named here, so each player in the room hears of the fight by a push.
  begin: (room) => void battle(room),
  dismiss: (player, arrGen, isClosed) => player.push(isClosed ? 'NET_COMM_PVPROOMDESTROY' : 'NET_COMM_PVPROOMLEAVE', { arrGen, nResult: 1 }),
});

/** The rooms that are open. Where few wait, lords of the computer's have opened some. */
function lobby(): Room[] {
  // A rival who already sits in a room is left out, so his name does not turn up in two rooms. The
  // pop below needs a free name for each room still to be opened, five at most.
  const names = shuffled(rivals).map(({ name }) => name).filter((name) => !hall.rooms.some(({ guests }) => find(guests, 'name', name)));
  const own = hall.rooms.filter(({ guests }) => !guests[0].player).map((room) => eachSide(room));
  for (const size of OPEN_ROOMS) {
    const at = own.indexOf(size);
    // A size that is found is struck off once, so the two 2s of OPEN_ROOMS ask for two rooms. With
    // own at [2, 3], rooms of 1, 2 and 4 are opened. The lord who opens an odd size stands on team
    // 2, an even one on team 1. The local at hides the imported function.
    if (at >= 0) own.splice(at, 1);
    else hall.open(companion(names.pop()!, PLAIN_STRENGTH, 1 + (size % 2)), 0, 2 * size);
  }
  return hall.rooms;
}

/** Both sides fight it out, and part. Below 0 they could not. Who has begun it hears so by his answer. */
function battle(room: Room, beginner?: Player): number {
  const [shu, wei] = [1, 2].map((side) => sideOf(room, side));
  // Checked before anything is changed, so a refused room stays open as it was.
  if ([shu, wei].some((side) => side.length < eachSide(room))) return -10;
  const outcome = clash(sidesOf(shu, mayWin), sidesOf(wei, mayWin));
  const winners = outcome.winner === 1 ? shu : wei;
  settle(room.guests, outcome, `战神争霸：${outcome.winner === 1 ? '蜀国' : '魏国'}获胜`, FightBattleType.TYPE_ZHENGBA, (player) => (find(winners, 'player', player) ? reward(player) : {}));
  // Listed before the room is closed, so that the pushes do not depend on what closing leaves in
  // it.
  const players = playersIn(room);
  hall.close(room);
  for (const player of players) if (player !== beginner) player.push('NET_COMM_PVPROOMBEGIN', { nResult: 1 });
  return 1;
}

/** A victory here counts among those of the battles, and like them only so often a day. */
const { nID, nCount } = find(rules.battle_task, 'nID', 1012)!;
const DEED = `battle ${nID}`;
const mayWin = (player: Player): boolean => timesOf(player, DEED, 'day') < nCount;

function reward(player: Player): Spoils {
  // Past the day's limit a victory brings empty spoils and is not counted.
  if (!mayWin(player)) return {};
  const repute = Math.round(at('repute', mightOf(player)));
  did(player, DEED);
  earn(player, { repute });
  give(player, PRIZE);
  player.push('NET_COMM_GETPROP', { nKind: 3, nType: PRIZE });
  return { item: nameOf(PRIZE), repute };
}

function open(player: Player, troop: Parameters<typeof muster>[1], count: number): { nNum?: number; arrGen?: number[]; nResult: number } {
  // Even counts alone are taken, so that each side is a whole number from 1 to 4. A number in
  // place of a guest is a refusal and goes out as the result.
  const guest = [2, 4, 6, 8].includes(count) ? muster(player, troop) : -1;
  if (typeof guest === 'number') return { nResult: guest };
  hall.open(guest, 0, count);
  return { nNum: count / 2, arrGen: idsOf(guest), nResult: 1 };
}

export default {
  NET_COMM_PVPLOBBYINFO: (player, { page }) => hall.lobby.show(player, 'NET_COMM_PVPLOBBYINFO', () => {
    // The names shift: pageNum from pageOf is the number of pages and goes out as pageTotal, while
    // pageId goes out as pageNum.
    const { pageNum, pageId, arr } = pageOf(lobby(), page, ROOMS_A_PAGE, (room) => ({
      nId: room.id, strName: room.guests[0].name, nTeam1: sideOf(room, 1).length, nTeam2: sideOf(room, 2).length, nLimit: eachSide(room),
    }));
    return { pageTotal: pageNum, pageNum: pageId, arr };
  }),
  NET_COMM_PVPROOMJOIN: (player, { city, image, index: id, team, gens: ids, inspire: inspiration }) => {
    const room = find(hall.rooms, 'id', id);
    // No room gives -8, a full side -3. As 0 counts as false, muster is called just when neither
    // applies, and the room is sure to exist further down.
    const refusal = !room ? -8 : sideOf(room, team).length >= eachSide(room) ? -3 : 0;
    const guest = refusal || muster(player, { city, image, ids, inspiration, team });
    if (typeof guest === 'number') return { nRoom: id, nResult: guest };
    hall.enter(room!, guest);
    return { nRoom: id, arrGen: idsOf(guest), nResult: 1 };
  },
  NET_COMM_PVPROOMCREAT: (player, { city, image, count, gens: ids, inspire: inspiration }) => open(player, { city, image, ids, inspiration }, count),
  NET_COMM_PVPROOMCREATFAST: (player, { city, image, count }) => open(player, { city, image }, count),
  NET_COMM_PVPROOMLEAVE: (player) => hall.leave(player),
  NET_COMM_PVPROOMDESTROY: (player) => hall.disband(player),
  NET_COMM_PVPROOMKICKOFF: (player, { name }) => ({ strName: name, nResult: hall.kick(player, name) }),
  NET_COMM_PVPROOMBEGIN: (player) => {
    const room = hall.of(player);
    // The first guest alone may begin. Whoever is in no room gets -2 as well, and a side that is
    // short gives -10 from battle.
    return { nResult: room?.guests[0].player === player ? battle(room, player) : -2 };
  },
} satisfies Answers;
