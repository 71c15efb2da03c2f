import { rules } from '../../data/rules/index.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { replenish } from '../lords/camps.ts';
import { did } from '../lords/deeds.ts';
import { moneyOf } from '../lords/economy.ts';
import { find, generalOf, give, nameOf, nextId, take } from '../lords/estate.ts';
import { SPOILS } from '../lords/spoils.ts';
import { allianceOf, playersOf } from '../lords/unions.ts';
import type { Side } from '../war/battle.ts';
import { seize } from '../war/captives.ts';
import { clash, settle, sidesOf } from '../war/relay.ts';
import { isReserved } from '../war/reservations.ts';
import { callFor, companion, guestOf, Hall, idsOf, muster, playersIn, REST, seen, soldiersOf, stayOf, type Guest, type Room } from '../war/rooms.ts';
import { wildArmy } from '../war/wild.ts';
import { shuffled } from '../world/chance.ts';
import { later } from '../world/clock.ts';
import { bringWord } from '../world/company.ts';
import { pageOf } from '../world/pages.ts';
import { perDay, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';

const levels = rules.battle_task.filter(({ nLevel }) => nLevel > 0);
const stepOf = (level: number): number => levels.findIndex(({ nLevel }) => nLevel === level);

/** Who stands on the other side, the mightiest last. */
const ENEMIES = `张梁 张宝 张角/胡轸 华雄/李儒 吕布/文丑 袁绍/张英 太史慈/高顺 陈宫 吕布/贾诩 张绣/高顺 陈宫 吕布/文丑 颜良/张郃 沮授 袁绍/曹仁 张辽 曹操/程昱 张辽 曹操/庞德 马岱 马超/李典 乐进 张辽/张郃 夏侯渊
于禁 庞德 曹仁/徐盛 韩当 陆逊/祝融夫人 兀突骨 木鹿大王 孟获/郝昭 张郃 司马懿/郝昭 张郃 司马懿/司马师 司马昭 司马懿/邓艾 钟会/廖化 诸葛瑾 姜维/丁奉 徐盛 陆逊`.split(/[/\n]/).map((names) => names.split(' '));
const ROOMS_A_PAGE = 8;
/** So many rooms of the computer's wait in each lobby. */
const OPEN_ROOMS = 5;
/** How many more than are needed come along. */
const SPARE = 2;
const LIMIT = 8;

/** The victories of a day, by level: each takes an attempt, and opens the next level. */
const wonToday = perDay(() => new Map<number, number>());
const leftOf = (player: Player, level: number): number => (levels[stepOf(level)]?.nCount ?? 0) - (wonToday(player).get(level) ?? 0);

/** The levels that the members of a team have opened by a victory, on whichever day. */
const opened = new WeakMap<Guest, number>();

/** The highest level that a lord may enter: by what he has won today, or by his repute. */
const topOf = (guest: Guest, goal: number): number => {
  const { player, repute } = guest;
  const known = levels.findLast(({ nRepute }) => nRepute <= repute)!.nLevel;
  return Math.max(known, opened.get(guest) ?? 0, player ? 1 + Math.max(99, ...wonToday(player).keys()) : goal);
};
/** Why a lord cannot come to a level, 0 if he can: -21 he has won there as often as he can today. */
const refuse = (player: Player, level: number): number => (!isOpen(player, level) ? -1 : leftOf(player, level) > 0 ? 0 : -21);
/** The first level that he has not won today; those behind it are locked. */
const frontierOf = (player: Player): number => levels.find(({ nLevel, nCount }) => leftOf(player, nLevel) >= nCount)?.nLevel ?? levels.at(-1)!.nLevel;

const strengthAt = (level: number): number => Math.min(4 + Math.floor(1.6 * stepOf(level)), 41);
/** With so many companions the later battles would be too easy. */
const edgeAt = (level: number): number => [0, 10, 19].findLastIndex((step) => stepOf(level) >= step) * 2;
const neededAt = (level: number): number => levels[stepOf(level)].nPlayerNum;

const isOpen = (player: Player, level: number): boolean => stepOf(level) >= 0 && (level <= frontierOf(player) || wonToday(player).has(level - 1));

const hall = new Hall({
  tell: (player, { guests, goal }) => player.push('NET_COMM_BATTLEROOMINFO', {
    str: guests[0].name,
    arr: guests.map((guest) => ({ ...seen(guest), nLevel: topOf(guest, goal) })),
  }),
  supply: (player, { name }, nArms) => player.push('NET_COMM_BATTLE_OTHERSUPPLY', { strName: name, nArms }),
  wanted: ({ goal }) => neededAt(goal) + SPARE,
  strict: true,
  strength: ({ goal }) => strengthAt(goal),
  // He rests while no player has anything to win, or men to win it with: some stay all night.
  begin: (room) => (room.guests.some((guest) => guest.player && soldiersOf(guest) && leftOf(guest.player, room.goal) > 0) ? void battle(room) : hall.expect(room, REST)),
  dismiss: (player, arrGen, isClosed) => player.push(isClosed ? 'NET_COMM_BATTLEROOMDESTROY' : 'NET_COMM_BATTLEROOMLEAVE', { arrGen, nResult: 1 }),
});

/** The rooms of a lobby. Where few wait, lords of the computer's have opened some. */
function lobby(level: number): Room[] {
  const rooms = (): Room[] => hall.rooms.filter(({ goal }) => goal === level);
  const names = shuffled(rivals.map(({ name }) => name).filter((name) => !rooms().some(({ guests }) => find(guests, 'name', name))));
  while (rooms().filter(({ guests }) => !guests[0].player).length < OPEN_ROOMS) {
    const [first, ...others] = names.splice(0, neededAt(level) - 1).map((name) => companion(name, strengthAt(level)));
    const room = hall.open(first, level, LIMIT);
    for (const guest of others) hall.enter(room, guest);
  }
  return rooms();
}

function enemiesAt(level: number): Side[] {
  const names = ENEMIES[stepOf(level)];
  return names.map((name, i) => {
    const army = wildArmy(name, Math.min(strengthAt(level) + edgeAt(level) - names.length + 1 + i, 41));
    const [leader, ...others] = army.generals;
    const nType = find(rules.general_condition, 'strName', name)?.nID ?? leader.nType;
    return { ...army, head: 1 + (nType % 20), generals: [{ ...leader, strName: name, nType }, ...others] };
  });
}

/** Lords go into battle in their order. Whoever wins may go on to the next level. */
function storm({ goal, guests }: Room): boolean {
  const { strName, nID } = levels[stepOf(goal)];
  // Whom his captain has led on may have won here as often as he can today.
  const mayWin = (player: Player): boolean => leftOf(player, goal) > 0;
  const outcome = clash(sidesOf(guests.filter(soldiersOf), mayWin), enemiesAt(goal));
  const isWon = outcome.winner === 1;
  settle(guests, outcome, `${strName}：${isWon ? '大获全胜' : '败退而归'}`, goal, (player) => {
    if (!isWon || !mayWin(player)) return {};
    const spoil = SPOILS[stepOf(goal) % SPOILS.length];
    wonToday(player).set(goal, (wonToday(player).get(goal) ?? 0) + 1);
    did(player, `battle ${nID}`);
    give(player, spoil);
    player.push('NET_COMM_GETPROP', { nKind: 3, nType: spoil });
    return { item: nameOf(spoil), general: seize(player, ENEMIES[stepOf(goal)]) };
  });
  if (isWon) for (const guest of guests) opened.set(guest, goal + 1);
  return isWon;
}

/** The members of a room fight for its level. Below 0 they could not. */
function battle(room: Room): number {
  if (room.guests.length < neededAt(room.goal) || !room.guests.some(soldiersOf)) return -10;
  const isWon = storm(room);
  for (const player of playersIn(room)) player.push('NET_COMM_BATTLEROOMEND', Number(isWon));
  hall.tell(room);
  hall.expect(room, REST);
  return 1;
}

hall.admit(OrderDefine.orderkind.ZHANYI_KIND, () => true, (player, level) => (isOpen(player, level) ? refuse(player, level) : -5), storm);

type Troop = Parameters<typeof muster>[1];

function open(player: Player, troop: Troop, level: number, forAllies: number): { nNum?: number; bUnion?: number; arrGen?: number[]; nResult: number } {
  const refusal = refuse(player, level);
  if (refusal) return { nResult: refusal };
  const alliance = forAllies ? allianceOf(player) : undefined;
  if (forAllies && !alliance) return { nResult: -3 };
  const guest = muster(player, troop);
  if (typeof guest === 'number') return { nResult: guest };
  hall.open(guest, level, LIMIT, alliance);
  return { nNum: LIMIT, bUnion: forAllies, arrGen: idsOf(guest), nResult: 1 };
}

function join(player: Player, troop: Troop, id: number): { nRoom: number; arrGen?: number[]; nResult: number } {
  const room = find(hall.rooms, 'id', id);
  const refusal = !room ? -8 : refuse(player, room.goal) || (room.guests.length >= room.limit ? -3 : room.alliance && room.alliance !== allianceOf(player) ? -4 : 0);
  const guest = refusal || muster(player, troop);
  if (typeof guest === 'number') return { nRoom: id, nResult: guest };
  hall.enter(room!, guest);
  return { nRoom: id, arrGen: idsOf(guest), nResult: 1 };
}

export default {
  NET_COMM_BATTLEMAPINFO: (player) => ({
    arr: levels.map(({ nLevel }) => ({
      num1: nLevel, num2: leftOf(player, nLevel), num3: Number(isOpen(player, nLevel) && hall.rooms.some(({ goal, guests }) => goal === nLevel && guests[0].player)), num4: Number(isReserved(player, OrderDefine.orderkind.ZHANYI_KIND, nLevel)),
    })),
  }),
  NET_COMM_BATTLELOBBYINFO: (player, { level, page }) => hall.lobby.show(player, 'NET_COMM_BATTLELOBBYINFO', () => {
    const { pageNum, pageId, arr } = pageOf(stepOf(level) < 0 ? [] : lobby(level), page, ROOMS_A_PAGE, ({ id, guests, limit, alliance }) => ({
      nId: id, strName: guests[0].name, nNum: guests.length, nLimit: limit, bUnion: Number(!!alliance), strUnion: guests[0].union,
    }));
    return { lv: level, pageTotal: pageNum, pageNum: pageId, arr };
  }),
  NET_COMM_BATTLEROOMCREAT: (player, { city, level, image, alliance: allies, gens: ids, inspire: inspiration, secondCityId: second }) => ({ ...open(player, { city, image, ids, inspiration, second }, level, allies), nSecondCity: second }),
  NET_COMM_BATTLEROOMCREATFAST: (player, { city, level, image, alliance: allies }) => open(player, { city, image }, level, allies),
  NET_COMM_BATTLEROOMJOIN: (player, { city, image, index: id, gens: ids, inspire: inspiration, secondCityId: second }) => ({ ...join(player, { city, image, ids, inspiration, second }, id), nSecondCity: second }),
  NET_COMM_BATTLEROOMJOINFAST: (player, { city, image, index: id }) => join(player, { city, image }, id),
  NET_COMM_BATTLEROOMLEAVE: (player) => hall.leave(player),
  NET_COMM_BATTLEROOMDESTROY: (player) => hall.disband(player),
  NET_COMM_BATTLEROOMKICKOFF: (player, { name }) => ({ strName: name, nResult: hall.kick(player, name) }),
  NET_COMM_BATTLEROOMSORT: (player, { name, direction }) => ({ strName: name, nDire: direction, nResult: sort(player, name, direction) }),
  NET_COMM_BATTLEROOMBEGIN: (player) => {
    const room = hall.of(player);
    return { nResult: room?.guests[0].player === player ? battle(room) : -2 };
  },
  /** All rooms ask with this one. Whoever could come hears of it, and two more come than would have come by themselves, where there is room for them. */
  NET_COMM_BATTLEROOMINVITE: (player, _request, accounts) => {
    const stay = stayOf(player);
    if (!stay) return;
    const { hall: where, room } = stay;
    const lords = room.alliance ? playersOf(room.alliance) : accounts.lords;
    const isFull = room.guests.length >= room.limit;
    if (isFull || !(where.hasCompany(room) || lords.some((lord) => lord.isAway?.() === false && !find(room.guests, 'player', lord)))) {
      // His page has taken the talisman already, and looks into his bag.
      player.push('NET_COMM_MONEYINFO', moneyOf(player));
      return bringWord(player, `${isFull ? '队伍已满' : '盟友均已到场，无人可召'}，传音符未消耗。`);
    }
    if (!take(player, C.PROP_CHUANYINFU)) return;
    callFor(player, where === hall ? levels[stepOf(room.goal)].strName : '战神争霸', lords);
    for (const delay of [1, 2]) later(delay, () => room.guests.length && room.guests.length < room.limit && where.invite(room));
  },
  /** The captain leads on; where the computer leads, he follows his players. */
  NET_COMM_BATTLE_JUMP: (player, { level }) => {
    const room = hall.of(player);
    const leader = room?.guests[0].player;
    // After a victory every member asks.
    if (room && ((leader && leader !== player) || room.goal === level)) return { nResult: 1 };
    if (!room || !(isOpen(player, level) || opened.get(guestOf(room, player)) === level)) return { nResult: -2 };
    lead(room, level);
    return { nResult: 1 };
  },
  /** All rooms ask with this one. */
  NET_COMM_BATTLE_OWNERSUPPLY: (player) => {
    const stay = stayOf(player);
    const arr = (stay ? idsOf(stay.guest) : []).map((id) => ({ nGenID: id, nArmNum: replenish(player, generalOf(player, id)!) })).filter(({ nArmNum }) => nArmNum);
    const nArms = arr.reduce((sum, { nArmNum }) => sum + nArmNum, 0);
    if (stay && nArms && stay.hall !== hall) stay.hall.tell(stay.room);
    else if (stay && nArms) for (const other of playersIn(stay.room)) if (other !== player) other.push('NET_COMM_BATTLE_OTHERSUPPLY', { strName: player.nickname, nArms });
    return { arr };
  },
} satisfies Answers;

/** One place towards the captain is 1. He himself stays in front. */
function sort(player: Player, name: string, direction: number): number {
  const room = hall.of(player);
  if (!room) return -8;
  const { guests } = room;
  if (guests[0].player !== player) return -2;
  const at = guests.findIndex((guest) => guest.name === name);
  const to = at - Math.sign(direction);
  if (at < 0) return -3;
  if (at < 1 || to < 1 || to >= guests.length) return -1;
  guests.splice(to, 0, ...guests.splice(at, 1));
  hall.tell(room);
  return 1;
}

/** Whoever may not enter the new level drops out. It is another room for those who read the lobby of the old one. */
function lead(room: Room, level: number): void {
  const goal = room.goal;
  const players = playersIn(room);
  Object.assign(room, { goal: level, id: nextId() });
  for (const guest of room.guests.filter((each) => topOf(each, goal) < level)) hall.part(room, guest);
  for (const player of players) player.push('NET_COMM_BATTLE_OTHER_JUMP', { nLevel: level });
  if (!room.guests.length) return;
  hall.rearm(room);
  hall.tell(room);
  hall.expect(room, REST);
}
