import { rules } from '../../data/rules/index.ts';
import { FightBattleType } from '../../src/modules/fight/FightBattleType.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import type { Answers } from '../answers.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { earn, mayToday } from '../lords/economy.ts';
import { find, nameOf } from '../lords/estate.ts';
import { allianceNamed, allianceOf, alliances, playersOf, type Alliance } from '../lords/unions.ts';
import { clash, settle } from '../war/relay.ts';
import { isReserved } from '../war/reservations.ts';
import { callFor, guestOf, Hall, idsOf, muster, playersIn, seen, soldiersOf, type Room } from '../war/rooms.ts';
import { wildArmy } from '../war/wild.ts';
import { later, now, onSecond, secondOfDay, today } from '../world/clock.ts';
import { pageOf } from '../world/pages.ts';
import type { Player } from '../world/player.ts';

const cities = rules.alliance_war_task;
type City = (typeof cities)[number];

const ROOMS_A_PAGE = 8;
const LIMIT = 8;
/** An alliance needs so many members, and holds so many cities at most. */
const [LEAST, MOST] = [4, 8];
/** The hours between which cities are fought for. */
const [OPENS, CLOSES] = [9, 21];
/** Seconds until the herald tells how it has ended. */
const HERALD = 2;
/** The maps of treasure that cities give stand for their greatness, from 1 to 7. */
const greatness = ({ nProp }: City): number => nProp._ - 8900;

/** Who has won a city, and who has fought for it on which day. The great ones have their masters. */
const states = new Map(cities.map((city, i): [number, State] => [city.nID, {
  master: allianceNamed(greatness(city) === 7 ? ['魏武', '益州', '江东'][i % 3] : greatness(city) === 6 ? '西凉' : ''), day: '', wars: new Set(),
}]));
interface State {
  readonly master?: Alliance;
  winner?: Alliance;
  day: string;
  wars: Set<Alliance>;
}
function stateOf(id: number): State {
  const state = states.get(id)!;
  const day = today(now() - OPENS * 3600);
  if (state.day !== day) Object.assign(state, { day, winner: undefined, wars: new Set() });
  return state;
}
/** Whoever has won a city holds it until the next morning's battles; one that nobody has won is its master's for the night. An alliance that is no more holds nothing. */
function holderOf(id: number, isNight = !isDay()): Alliance | undefined {
  const { winner, master } = stateOf(id);
  return [winner, isNight ? master : undefined].find((alliance) => alliance && alliances.includes(alliance));
}

const cityOf = (id: number): City | undefined => find(cities, 'nID', id);
const strengthOf = (city: City): number => 6 + 4 * greatness(city);

const hall = new Hall({
  tell: (player, { guests }) => player.push('NET_COMM_FORCEROOMINFO', {
    arr: guests.map(seen),
  }),
  wanted: ({ goal }) => cityOf(goal)!.nPlayerNum,
  strength: ({ goal }) => strengthOf(cityOf(goal)!),
  begin: (room) => void challenge(room),
  endsWithCaptain: true,
  dismiss: (player, arrGen, isClosed) => player.push(isClosed ? 'NET_COMM_FORCEROOMDESTROY' : 'NET_COMM_FORCEROOMLEAVE', { arrGen, nResult: 1 }),
});

const isDay = (): boolean => secondOfDay() >= OPENS * 3600 && secondOfDay() < CLOSES * 3600;

const DEED = 'famous city';
const { ZHENGBA_KIND } = OrderDefine.orderkind;
const waits = (player: Player): boolean => cities.some(({ nID }) => isReserved(player, ZHENGBA_KIND, nID));

/** Why a lord cannot fight for a city today, 0 if he can: -21 once a day is enough, the rest is his alliance's fault. */
function refuse(player: Player, id: number): number {
  const alliance = allianceOf(player);
  if (!alliance || !cityOf(id) || alliance.members.length < LEAST) return -18;
  if (timesOf(player, DEED, 'day') || waits(player)) return -21;
  if (stateOf(id).wars.has(alliance)) return -19;
  return cities.filter(({ nID }) => holderOf(nID) === alliance).length >= MOST ? -3 : 0;
}

/** Why he cannot wait for the battle. In the night he waits for the next morning, when every city is free. */
function refuseToWait(player: Player, id: number): number {
  const refusal = refuse(player, id);
  if (isDay()) return refusal !== -18 && holderOf(id) ? -20 : refusal;
  return refusal === -18 || waits(player) ? refusal : 0;
}

/** Allies fight the garrison of a city. Says whether it is theirs now. */
function storm(room: Room): boolean {
  const { goal, guests, alliance } = room;
  const city = cityOf(goal)!;
  const garrison = ['前军', '中军', '后军'].map((name, i) => wildArmy(`${city.strName}${name}`, strengthOf(city) - 1 + i));
  const outcome = clash(guests.filter(soldiersOf).map((guest) => guest.side()), garrison);
  const isWon = outcome.winner === 1;
  settle(guests, outcome, `名城争霸：${city.strName}${isWon ? '已入我手' : '久攻不下'}`, FightBattleType.TYPE_MINGCHENG + city.nID, (player) => {
    if (!isWon) return {};
    earn(player, { nProp: city.nProp, points: city.nScore });
    return { item: nameOf(city.nProp._), points: city.nScore };
  });
  for (const player of playersIn(room)) did(player, DEED);
  stateOf(goal).wars.add(alliance!);
  if (!isWon) return false;
  stateOf(goal).winner = alliance;
  for (const other of hall.rooms.filter((each) => each.goal === goal && each !== room)) giveUp(other);
  return true;
}

/** The team of a room begins. Below 0 it could not. */
function challenge(room: Room): number {
  const { goal, guests } = room;
  // Who has gathered by day may still fight.
  if (holderOf(goal, false)) return -19;
  if (guests.length < cityOf(goal)!.nPlayerNum) return -10;
  const result = Number(storm(room));
  const players = playersIn(room).map((player) => ({ player, arr: idsOf(guestOf(room, player)) }));
  hall.close(room);
  for (const { player, arr } of players) {
    player.push('NET_COMM_FORCEROOMEND', { result, level: goal, arr });
    announce(player, result, goal);
  }
  return 1;
}

const announce = (player: Player, nResult: number, nLevel: number): void => later(HERALD, () => player.push('NET_COMM_FORCE_RESULT', { nResult, nLevel }));

hall.admit(ZHENGBA_KIND, isDay, refuseToWait, (room) => {
  const { goal } = room;
  const { nProp } = cityOf(goal)!;
  const isWon = storm(room);
  for (const player of playersIn(room)) {
    if (isWon) player.push('NET_COMM_ADD_GOLDTICKET', { nPropType: nProp._, nNum: nProp.$.num });
    announce(player, Number(isWon), goal);
  }
  showCities();
});

/** Whoever looks at the cities sees whose they are now. */
const showCities = (): void => hall.lobby.renew((player) => !hall.of(player));
onSecond((time) => [OPENS, CLOSES].includes(secondOfDay(time) / 3600) && showCities());

/** Others were faster. */
function giveUp(room: Room): void {
  const players = playersIn(room).map((player) => ({ player, arrGen: idsOf(guestOf(room, player)) }));
  hall.close(room);
  for (const { player, arrGen } of players) player.push('NET_COMM_FORCEROOMCAPTURED', { arrGen });
}

function open(player: Player, troop: Parameters<typeof muster>[1], id: number): { arrGen?: number[]; nResult: number } {
  const alliance = allianceOf(player);
  const refusal = !cityOf(id) ? -1 : holderOf(id) ? -19 : isDay() ? refuse(player, id) : -1;
  const guest = refusal || muster(player, troop);
  if (typeof guest === 'number') return { nResult: guest };
  hall.open(guest, id, LIMIT, alliance);
  return { arrGen: idsOf(guest), nResult: 1 };
}

export default {
  NET_COMM_FORCEMAPINFO: (player) => hall.lobby.show(player, 'NET_COMM_FORCEMAPINFO', () => ({
    arr: cities.map(({ nID }) => {
      const { wars } = stateOf(nID);
      const holder = holderOf(nID);
      return {
        nLv: nID, nState: Number(!!holder), sWarName: [...wars].map(({ name }) => name), bWaitting: Number(hall.rooms.some(({ goal }) => goal === nID)), strUnion: holder?.name, nColor: holder?.flag,
        nOrder: Number(isReserved(player, ZHENGBA_KIND, nID)),
      };
    }),
  })),
  NET_COMM_FORCELOBBYINFO: (player, { level, page }) => {
    const refusal = isDay() ? refuse(player, level) : -1;
    hall.lobby.hide(player, 'NET_COMM_FORCELOBBYINFO');
    return refusal ? { result: refusal === -21 ? -2 : refusal, lv: level } : hall.lobby.show(player, 'NET_COMM_FORCELOBBYINFO', () => {
      const rooms = hall.rooms.filter((room) => room.goal === level && room.alliance === allianceOf(player));
      const { pageNum, pageId, arr } = pageOf(rooms, page, ROOMS_A_PAGE, (room) => ({ nId: room.id, strTeamName: room.guests[0].name, nTeamNum: room.guests.length }));
      return { lv: level, pageTotal: pageNum, pageNum: pageId, arr };
    });
  },
  NET_COMM_FORCEROOMJOIN: (player, { city, image, index: id, gens: ids, inspire: inspiration }) => {
    const room = find(hall.rooms, 'id', id);
    const refusal = !room ? -8 : room.alliance !== allianceOf(player) ? -21 : room.guests.length >= room.limit ? -3 : refuse(player, room.goal) === -21 ? -1 : 0;
    const guest = refusal || muster(player, { city, image, ids, inspiration });
    if (typeof guest === 'number') return { nRoom: id, nResult: guest };
    hall.enter(room!, guest);
    return { nRoom: id, arrGen: idsOf(guest), nResult: 1 };
  },
  NET_COMM_FORCEROOMCREAT: (player, { city, level, image, gens: ids, inspire: inspiration }) => open(player, { city, image, ids, inspiration }, level),
  NET_COMM_FORCEROOMCREATFAST: (player, { city, level, image }) => open(player, { city, image }, level),
  NET_COMM_FORCEROOMLEAVE: (player) => hall.leave(player),
  NET_COMM_FORCEROOMDESTROY: (player) => hall.disband(player),
  NET_COMM_FORCEROOMKICKOFF: (player, { name }) => ({ nKickName: name, nResult: hall.kick(player, name) }),
  NET_COMM_FORCER_NPC: (player) => {
    const room = hall.of(player);
    return { nResult: room?.guests[0].player === player ? challenge(room) : -2 };
  },
  /** The allies hear of it, and one more comes. */
  NET_COMM_ALLIANCE_WAR_INVITE: (player) => {
    const room = hall.of(player);
    if (!room) return;
    callFor(player, cityOf(room.goal)!.strName, playersOf(room.alliance!));
    later(1, () => room.guests.length && room.guests.length < room.limit && hall.invite(room));
  },
  /** What a city gives to the members of the alliance that holds it, once a day. */
  NET_COMM_FORCEENCOURAGE: (player, { level, city }) => {
    const rule = cityOf(level);
    const holder = rule && holderOf(level);
    if (!rule || !holder || holder !== allianceOf(player)) return { nArg1: -1, nArg2: level };
    if (!mayToday(player, `city ${level}`, 1)) return { nArg1: -2, nArg2: level };
    const { nRice, nWood, nIron, nGold } = rule;
    earn(player, { nRice, nWood, nIron, nGold }, city);
    return { nArg1: 1, nArg2: level };
  },
} satisfies Answers;
