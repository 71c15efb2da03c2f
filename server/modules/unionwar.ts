import { rules } from '../../data/rules/index.ts';
import { escapeMarkup } from '../../src/platform/markup.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { STOCKS } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { at } from '../lords/balance.ts';
import { replenish } from '../lords/camps.ts';
import { did } from '../lords/deeds.ts';
import { earn } from '../lords/economy.ts';
import { bag, find, generalOf, give, nameOf, take } from '../lords/estate.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { PRIZES } from '../lords/spoils.ts';
import { allianceOf, note, partings, playersOf } from '../lords/unions.ts';
import { bringBack, comeOut } from '../war/aftermath.ts';
import { fight, type Side } from '../war/battle.ts';
import { kindOf } from '../war/contests.ts';
import { ordersOf } from '../war/orders.ts';
import { contestNews, fileReport } from '../war/reports.ts';
import { callFor, guestOf, Hall, idsOf, muster, playersIn, soldiersOf, type Guest, type Room } from '../war/rooms.ts';
import { wildArmy } from '../war/wild.ts';
import { anyOf } from '../world/chance.ts';
import { citiesOf } from '../world/cities.ts';
import { later, now, onSecond } from '../world/clock.ts';
import { perPlayer, type Given, type Player } from '../world/player.ts';

/** The story has twelve places on its map. */
const STAGES = 12;
const LIMIT = 15;
/** How many more than are needed come along. */
const SPARE = 2;
/** Seconds that an army rests after a fight; a player's is ready sooner. */
const [REST, BREATH] = [10, 5];
/** In one second of so many somebody who has rested fights again. */
const PACE = 5;
/** After so many seconds without a fight they take one of the enemies that they have left to the players, and all once no player has attacked for so many. */
const [LULL, PATIENCE] = [20, 90];

/** Skills, equipment that is still to be identified, and beasts, which only the rope catches; but not what lords pay fortunes for. */
const CATCHES = rules.prop.filter(({ nType, nSubKind, nHide }) => !nHide && [3, 5, 16].includes(nSubKind) && !C.TRADE_TREASURE_LIST.includes(nType)).map(({ nType }) => nType);

interface Spoil {
  nDropType: number;
  nResourceNum: number;
}

interface Battle {
  enemies: Map<number, Side>;
  /** Until when each of them, and each member, rests. */
  rests: Map<Guest | Side, number>;
  /** When somebody last fought, and when a player last attacked. */
  fought: number;
  attacked: number;
  kills: Map<Guest, number>;
  /** All that was won is handed out at the end. */
  spoils: Map<Guest, Spoil[]>;
  catchers: ReadonlySet<Player>;
}

const battles = new Map<Room, Battle>();

/** Whether a lord's rope is ready for the next battle. */
const warOf = perPlayer(() => ({ rope: false }));

/** How far the computer's lords have come. Those who join on the same stage have not all seen the same. */
const seasoned = new WeakMap<Guest, number>();

/** The highest stage that a lord may enter. For a player that is the one behind those that his alliance has won. */
function topOf(guest: Guest, { goal, guests }: Room): number {
  if (guest.player) return Math.min((allianceOf(guest.player)?.stages ?? 0) + 1, STAGES);
  if (!seasoned.has(guest)) seasoned.set(guest, Math.min(goal + (guests.indexOf(guest) % 3), STAGES));
  return seasoned.get(guest)!;
}

const ruleOf = (level: number) => find(rules.battlealliance_task, 'nID', 1400 + level)!;
const strengthAt = (level: number): number => Math.min(3 * level, 38);

const memberOf = (guest: Guest, room: Room) => ({
  strName: guest.name, nImage: guest.image, nType: kindOf({ name: guest.name, generals: guest.generals }) || 1, nArms: soldiersOf(guest), nTopLv: topOf(guest, room),
  bCatcher: Number(!!guest.player && warOf(guest.player).rope),
});

/** Whom each player knows to be in his room, the captain first. */
const known = new WeakMap<Player, readonly string[]>();

const hall = new Hall({
  tell: (player, room) => {
    const { guests } = room;
    const before = known.get(player);
    if (!before) return;
    const names = guests.map(({ name }) => name);
    const gone = before.filter((name) => !names.includes(name));
    if (gone.length) player.push('NET_COMM_PVE_OTHERLEAVE', { info: gone });
    for (const guest of guests) if (!before.includes(guest.name)) player.push('NET_COMM_PVE_OTHERNEW', memberOf(guest, room));
    if (names[0] !== before[0]) player.push('NET_COMM_PVE_CAPTAINCHANGE', names[0]);
    known.set(player, names);
  },
  supply: (player, { name }, nArms) => player.push('NET_COMM_PVE_OTHERSUPPLY', { strName: name, nArms }),
  wanted: ({ goal }) => ruleOf(goal).nPlayerNum + SPARE,
  strength: ({ goal }) => strengthAt(goal) + 3,
  dismiss: (player) => sendAway(player),
});

const sendAway = (player: Player, isSkip = 0): void => player.push('NET_COMM_PVE_OTHERLEAVE', { isSkip, info: [player.nickname] });

/** Whoever loses his alliance loses his place in its war. */
partings.add(({ player }) => {
  const room = player && hall.of(player);
  if (!room) return;
  hall.part(room, guestOf(room, player));
  later(0, () => sendAway(player));
});

const roomAt = (player: Player, level: number): Room | undefined => hall.rooms.find(({ goal, alliance }) => goal === level && alliance === allianceOf(player));

function enemiesAt(level: number): Map<number, Side> {
  const boss = find(rules.general_condition, 'nID', ruleOf(level).nGenID)!;
  const names = ['先锋', '左军', '右军', '前军', '后军', '中军', '伏兵', '援军'];
  const sides = [boss.strName, ...names.slice(0, 4 + Math.ceil(level / 3))].map((name, i) => wildArmy(i ? `${boss.strName}${name}` : name, strengthAt(level) + (i ? i % 2 : 3)));
  return new Map(sides.map((side, i) => [i + 1, side]));
}

/** The captain leads all into the field. They have to be enough, each with soldiers, and the players with orders. */
function begin(room: Room): Given<'NET_COMM_PVE_BEGIN'> {
  const { guests, goal } = room;
  const players = playersIn(room);
  const tired = players.find((player) => ordersOf(player).left <= 0);
  if (room.isFighting) return { result: -1 };
  if (guests.length < ruleOf(goal).nPlayerNum || guests.some((guest) => !soldiersOf(guest))) return { result: -10 };
  if (tired) return { result: -15, strName: tired.nickname };
  const catchers = new Set(players.filter((player) => warOf(player).rope && take(player, C.PROP_KUNXIANSHENG)));
  for (const player of players) warOf(player).rope = false;
  const enemies = enemiesAt(goal);
  room.isFighting = true;
  battles.set(room, { enemies, rests: new Map(), fought: now(), attacked: now(), kills: new Map(), spoils: new Map(), catchers });
  const start = { result: 1, arr: [...enemies].map(([nNPC, side]) => ({ strName: side.name, nNPC, nType: kindOf(side), nArms: soldiersOf(side) })) };
  for (const player of players.slice(1)) player.push('NET_COMM_PVE_BEGIN', start);
  return start;
}

const isReady = ({ rests }: Battle, army: Guest | Side): boolean => soldiersOf(army) > 0 && (rests.get(army) ?? 0) <= now();

/** They are busy with each other. */
function engage(battle: Battle, guest: Guest, foe: Side): void {
  battle.fought = now();
  battle.rests.set(guest, now() + (guest.player ? BREATH : REST));
  battle.rests.set(foe, now() + REST);
}

/** What a beaten enemy leaves; with a rope something may be caught. */
function leave({ goal }: Room, { catchers, enemies }: Battle, { player }: Guest, enemy: number): Spoil {
  if (player && catchers.has(player) && (enemy === 1 || Math.random() < 0.5)) return { nDropType: anyOf(CATCHES), nResourceNum: 1 };
  if (enemy === 1 || enemy === enemies.size) return { nDropType: PRIZES[(goal + enemy) % PRIZES.length], nResourceNum: 1 };
  return { nDropType: C.PROP_LIANGSHIBAO + (enemy % 4), nResourceNum: Math.round(at('alliance', strengthAt(goal))) };
}

/** A member meets an enemy, and everybody sees it. It takes a player's order only now: his page counts the fights that it sees. */
function meet(room: Room, battle: Battle, guest: Guest, enemy: number, nActive: number): void {
  const orders = guest.player && ordersOf(guest.player);
  if (orders) orders.left = Math.max(orders.left - 1, 0);
  const foe = battle.enemies.get(enemy)!;
  const outcome = fight(guest.side(), foe);
  comeOut(guest.player, guest.generals, outcome.left, [outcome.battle], guest.fallen);
  comeOut(undefined, foe.generals, outcome.left, [outcome.battle]);
  const [nArms1, nArms2] = [soldiersOf(guest), soldiersOf(foe)];
  const spoil = nArms1 && !nArms2 ? leave(room, battle, guest, enemy) : undefined;
  if (spoil) {
    battle.kills.set(guest, (battle.kills.get(guest) ?? 0) + 1);
    battle.spoils.set(guest, [...(battle.spoils.get(guest) ?? []), spoil]);
  }
  for (const player of playersIn(room)) player.push('NET_COMM_PVE_SOLDIERCHANGE', { nActive, strName: guest.name, nArms1, nNPC: enemy, nArms2, ...spoil });
  const isWon = [...battle.enemies.values()].every((side) => !soldiersOf(side));
  if (isWon || room.guests.every((each) => !soldiersOf(each))) end(room, battle, isWon);
}

/** The goods in the order of their types. */
const WARES = ['粮食', '木材', '铁锭', '黄金'];
/** What somebody has won, in words. */
const haul = (won: readonly Spoil[] = []): string =>
  won.length ? `缴获：${won.map(({ nDropType: type, nResourceNum: number }) => (STOCKS[type] ? `${WARES[type - C.PROP_LIANGSHIBAO]}${number}` : nameOf(type))).join('、')}。` : '';

const battlefieldOf = ({ goal }: Room): string => `盟军战场【${ruleOf(goal).strName}】`;

/** The battle is over: everybody has what he has won. Those who have gone meanwhile read it, too. */
function close(room: Room, { spoils }: Battle): void {
  battles.delete(room);
  room.isFighting = false;
  for (const [guest, won] of spoils) {
    const { player } = guest;
    if (!player) continue;
    for (const spoil of won) hand(player, spoil, guest);
    if (!room.guests.includes(guest)) fileReport(player, contestNews(player, battlefieldOf(room), haul(won)));
  }
}

function end(room: Room, battle: Battle, isWon: boolean): void {
  const { kills } = battle;
  close(room, battle);
  const ranks = [...room.guests].sort((a, b) => (kills.get(b) ?? 0) - (kills.get(a) ?? 0) || soldiersOf(b) - soldiersOf(a));
  if (isWon) conquer(room);
  const subject = `${battlefieldOf(room)}：${isWon ? '战斗胜利' : '战斗失败'}`;
  const story = ranks.map(({ name }, i) => `第${i + 1}名：${escapeMarkup(name)}，击败${kills.get(ranks[i]) ?? 0}支敌军`).join('\n');
  const missing = new Map(ranks.map((guest) => [guest, bringBack(guest)]));
  for (const guest of room.guests) {
    const { player } = guest;
    if (!player) continue;
    if (isWon) did(player, `ally battle ${ruleOf(room.goal).nID}`);
    fileReport(player, contestNews(player, subject, [story, haul(battle.spoils.get(guest)), missing.get(guest)].filter(Boolean).join('\n')));
    player.push('NET_COMM_PVE_RANKING', { arr: ranks.map((each, nRank) => ({ nRank, strName: each.name, nArmy: soldiersOf(each) })) });
  }
  hall.expect(room);
}

/** The next stage is open to the whole alliance, and to those who have fought here. */
function conquer(room: Room): void {
  const { goal, guests } = room;
  for (const guest of guests) if (!guest.player && topOf(guest, room) <= goal) seasoned.set(guest, Math.min(goal + 1, STAGES));
  const alliance = allianceOf(playersIn(room)[0]);
  if (!alliance || alliance.stages >= goal) return;
  alliance.stages = goal;
  note(alliance, `${guests[0].name}率盟友攻克【${ruleOf(goal).strName}】。`);
}

function hand(player: Player, { nDropType, nResourceNum }: Spoil, { generals }: Guest): void {
  const good = STOCKS[nDropType];
  if (good) {
    // Whoever led the army may have been dismissed since.
    const nCity = generalOf(player, generals[0].nId)?.nCity ?? citiesOf(player)[0].id;
    earn(player, { [good]: nResourceNum }, nCity);
    return tellSupplies(player, nCity);
  }
  give(player, nDropType);
  player.push('NET_COMM_GETPROP', { nKind: 3, nType: nDropType });
}

/** The computer's lords fight as they like, and leave half of the enemies to the players, as long as those have men; now and then an enemy attacks one of them. Once they have all fallen, the enemies come for the players. */
onSecond(() => {
  for (const [room, battle] of battles) {
    if (!hall.rooms.includes(room)) close(room, battle);
    const alone = room.guests.every((guest) => guest.player || !soldiersOf(guest));
    const playersFight = now() - battle.attacked < PATIENCE && room.guests.some((guest) => guest.player && soldiersOf(guest));
    for (const guest of room.guests.filter((each) => (alone || !each.player) && isReady(battle, each) && Math.random() < 1 / PACE)) {
      const ready = [...battle.enemies].filter(([, side]) => isReady(battle, side));
      const spared = playersFight && !guest.player && now() - battle.fought < LULL ? battle.enemies.size / 2 : 0;
      if (ready.length <= spared || !battles.has(room)) continue;
      const [enemy, foe] = anyOf(ready);
      engage(battle, guest, foe);
      meet(room, battle, guest, enemy, Number(!guest.player && Math.random() < 0.7));
    }
  }
});

/** The captain leads on. Players who may not follow drop out, and the clients know it. */
function lead(player: Player, level: number): number {
  const room = hall.of(player);
  if (room?.guests[0].player !== player || room.isFighting || level < 1 || level > topOf(room.guests[0], room)) return -1;
  if (roomAt(player, level)) return -52;
  const players = playersIn(room).filter((other) => other !== player);
  const dropped = room.guests.filter((guest) => topOf(guest, room) < level);
  room.goal = level;
  for (const other of playersIn(room)) known.set(other, known.get(other)!.filter((name) => !find(dropped, 'name', name)));
  for (const guest of dropped) hall.part(room, guest);
  for (const other of players) {
    if (hall.of(other) === room) other.push('NET_COMM_PVE_JUMPNOTICE', { nLevel: level });
    else sendAway(other, 1);
  }
  hall.rearm(room);
  hall.expect(room);
  return 1;
}

export default {
  NET_COMM_PVE_MAP: (player) => {
    const won = allianceOf(player)?.stages ?? 0;
    const status = (room?: Room): number => (room ? (room.isFighting ? 2 : 1) : 0);
    return { nStory: 1, arr: Array.from({ length: STAGES }, (_, i) => ({ nLevel: i + 1, nOpen: Number(i < won), nRoomStatus: status(roomAt(player, i + 1)) })) };
  },
  NET_COMM_PVE_JOINROOM: (player, { city, nLevel: level, image, gens: ids, inspire: inspiration }) => {
    const alliance = allianceOf(player);
    const room = roomAt(player, level);
    if (!alliance || level < 1 || level > Math.min(alliance.stages + 1, STAGES) || ordersOf(player).left <= 0) return { nResult: -1 };
    if (room?.isFighting) return { nResult: -9 };
    if (room && room.guests.length >= LIMIT) return { nResult: -3 };
    const guest = muster(player, { city, image, ids, inspiration });
    if (typeof guest === 'number') return { nResult: guest };
    if (room) hall.enter(room, guest);
    const stay = room ?? hall.open(guest, level, LIMIT, alliance);
    const { guests } = stay;
    known.set(player, guests.map(({ name }) => name));
    return { nResult: 1, nCity: city, arrGen: ids, strName: guests[0].name, arrField: guests.map((each) => memberOf(each, stay)) };
  },
  NET_COMM_PVE_KICKOFF: (player, { strName }) => ({ strName, nResult: hall.kick(player, strName) }),
  NET_COMM_PVE_BEGIN: (player) => {
    const room = hall.of(player);
    return room?.guests[0].player === player ? begin(room) : { result: -1 };
  },
  NET_COMM_PVE_ATTACK: (player, { nId: enemy }) => {
    const room = hall.of(player);
    const battle = room && battles.get(room);
    const foe = battle?.enemies.get(enemy);
    if (!battle || !foe || ordersOf(player).left <= 0) return 0;
    const guest = guestOf(room, player);
    if (!soldiersOf(guest) || !soldiersOf(foe)) return 0;
    if (!isReady(battle, guest)) return -1;
    if (!isReady(battle, foe)) return -18;
    engage(battle, guest, foe);
    battle.attacked = now();
    later(0, () => battles.has(room) && room.guests.includes(guest) && meet(room, battle, guest, enemy, 1));
    return 1;
  },
  NET_COMM_PVE_LEAVE: (player) => ({ nResult: hall.leave(player).nResult }),
  NET_COMM_PVE_JUMP: (player, { nLevel: level }) => ({ nResult: lead(player, level) }),
  NET_COMM_PVE_IMAGECHANGE: (player, { nField, nImage }) => {
    const room = hall.of(player);
    const guest = room && guestOf(room, player);
    if (!guest?.generals.some(({ nType }) => nType === nImage)) return { nResult: -1, nField, nImage };
    guest.image = nImage;
    for (const other of playersIn(room!)) if (other !== player) other.push('NET_COMM_OTHER_IMAGECHANGE', { nField, strName: player.nickname, nImage });
    return { nResult: 1, nField, nImage };
  },
  NET_COMM_PVE_OWNERSUPPLY: (player) => {
    const room = hall.of(player);
    const arr = (room ? idsOf(guestOf(room, player)) : []).map((nGenId) => ({ nGenId, nArms: replenish(player, generalOf(player, nGenId)!) })).filter(({ nArms }) => nArms);
    const nArms = arr.reduce((sum, each) => sum + each.nArms, 0);
    if (room && nArms) for (const other of playersIn(room)) if (other !== player) other.push('NET_COMM_PVE_OTHERSUPPLY', { strName: player.nickname, nArms });
    return { arr };
  },
  /** The rope itself goes when the battle begins. */
  NET_COMM_PVE_OWNERPETCATCHER: (player) => {
    const room = hall.of(player);
    const war = warOf(player);
    if (!room || war.rope || !bag(player).get(C.PROP_KUNXIANSHENG)) return { nResult: -1 };
    war.rope = true;
    for (const other of playersIn(room)) if (other !== player) other.push('NET_COMM_PVE_OTHERPETCATCHER', { strName: player.nickname });
    return { nResult: 1 };
  },
  /** The allies hear of it, and two more come than would have come by themselves. */
  NET_COMM_UNIONWAR_INVATE: (player) => {
    const room = hall.of(player);
    if (!room) return;
    callFor(player, `盟军战场：${ruleOf(room.goal).strName}`, playersOf(allianceOf(player)!));
    for (const delay of [1, 2]) later(delay, () => !room.isFighting && room.guests.length && room.guests.length < LIMIT && hall.invite(room));
  },
} satisfies Answers;
