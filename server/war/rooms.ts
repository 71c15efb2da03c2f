import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { CALL } from '../../src/rules/limits.ts';
import { shuns } from '../lords/circle.ts';
import { find, generalOf, generalsOf, isRunning, nextId, readyIn, type General } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { allianceOf, type Alliance } from '../lords/unions.ts';
import { anyOf } from '../world/chance.ts';
import { later, onSecond, secondOfDay } from '../world/clock.ts';
import { greetings, speakTo } from '../world/company.ts';
import { arrivals, type Page, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';
import { Shown } from '../world/shown.ts';
import { goHome, lossesOf, type Fallen } from './aftermath.ts';
import type { Fighter, Side } from './battle.ts';
import { pay } from './expenses.ts';
import { legionOf, sideOf } from './fighters.ts';
import { dispirited, inspirationPrice } from './morale.ts';
import { contestNews, fileReport, reportsOf } from './reports.ts';
import { admit } from './reservations.ts';
import { wildArmy } from './wild.ts';

/** Who is in a room: a player with some of his generals, or a lord whom the computer plays. */
export interface Guest {
  name: string;
  /** The type of the general who stands for him. */
  image: number;
  union: string;
  repute: number;
  /** 1 or 2, in a room of two sides. */
  team: number;
  player?: Player;
  /** The page on which he has come, and when it was last open. */
  page?: Page;
  lastSeen?: number;
  generals: readonly Fighter[];
  readonly fallen: Fallen;
  /** The kind of inspiration that a player's generals have, 0 for none. */
  inspiration: number;
  /** His generals as they go into battle. */
  side(): Side;
}

export interface Room {
  readonly id: number;
  /** The level, stage or city for which they gather. */
  goal: number;
  readonly limit: number;
  /** Its members alone may come. */
  readonly alliance?: Alliance;
  /** In their order; the first leads. */
  guests: Guest[];
  /** They are in battle. */
  isFighting?: boolean;
  /** Counts what has happened here: whoever comes later than he should finds another number. */
  turn: number;
  /** Those who were put out do not come again. */
  readonly unwanted: Set<string>;
}

/** What one kind of rooms does in its own way. */
export interface Customs {
  /** Tells a player who is in his room now. */
  tell(player: Player, room: Room): void;
  /** Tells him that somebody has got more soldiers. */
  supply?(player: Player, guest: Guest, soldiers: number): void;
  /** Until so many are there, lords of the computer's come. */
  wanted(room: Room): number;
  /** For so many seconds players wait for each other before the first of them comes. */
  patience?: number;
  /** Where an alliance gathers, no strangers come in place of its own. */
  strict?: boolean;
  /** How strong they are, as wild armies are counted. */
  strength(room: Room): number;
  /** The side that the next one takes. */
  team?(room: Room): number;
  /** All have come, and a lord of the computer's leads: he does not wait for long. */
  begin?(room: Room): void;
  /** The members hear nothing of a new captain, so their room closes with the old one. */
  endsWithCaptain?: boolean;
  /** Tells a player that he was put out, or that his room was closed. His generals are at home by then. */
  dismiss(player: Player, generals: number[], isClosed: boolean): void;
}

/** What came of a step: above 0 it was done, and those generals are at home. */
export interface Answer {
  arrGen?: number[];
  nResult: number;
}

/** Seconds from one newcomer to the next, until he has all his men, and until the computer begins. */
const [ARRIVAL, READY, BEGIN] = [1.6, 1.1, 6];
/** Long enough to watch a battle. */
export const REST = 45;

/** Among so many lords of like might one comes. */
const CHOICE = 8;

const halls: Hall[] = [];

const newRoom = (goal: number, limit: number, alliance?: Alliance): Room => ({ id: nextId(), goal, limit, alliance, guests: [], turn: 0, unwanted: new Set() });

/** The rooms of one kind, and who is in them. */
export class Hall {
  readonly rooms: Room[] = [];
  /** What players see of the rooms before they go into one. */
  readonly lobby = new Shown();

  constructor(private readonly customs: Customs) {
    halls.push(this);
  }

  open(guest: Guest, goal: number, limit: number, alliance?: Alliance): Room {
    const room = newRoom(goal, limit, alliance);
    this.rooms.push(room);
    this.enter(room, guest);
    return room;
  }

  enter(room: Room, guest: Guest): void {
    room.guests.push(guest);
    // The computer's lords have waited for whoever might come.
    if (guest.player && playersIn(room).length === 1) this.rearm(room);
    this.tell(room);
    this.expect(room);
  }

  /** The room in which a player is. */
  of = (player: Player): Room | undefined => this.rooms.find(({ guests }) => guests.some((guest) => guest.player === player));

  /** Somebody goes, and his generals are at home again. Without players a room closes. */
  part(room: Room, guest: Guest): void {
    if (this.customs.endsWithCaptain && guest === room.guests[0]) return this.dissolve(room);
    sendHome(guest);
    const others = room.guests.filter((other) => other !== guest);
    // Where a player has led, a player leads on.
    const heir = guest.player && guest === room.guests[0] ? others.find(({ player }) => player) : undefined;
    room.guests = heir ? [heir, ...others.filter((other) => other !== heir)] : others;
    if (!playersIn(room).length) return void this.close(room);
    this.tell(room);
    this.expect(room);
  }

  /** Men of somebody who waits here have fallen elsewhere. */
  miss(room: Room, guest: Guest, fallen: number): void {
    for (const player of playersIn(room)) this.customs.supply?.(player, guest, -fallen);
    this.tell(room);
  }

  /** Everybody goes. */
  close(room: Room): void {
    room.guests.forEach(sendHome);
    room.guests = [];
    this.rooms.splice(this.rooms.indexOf(room), 1);
    this.tell(room);
  }

  /** A player asks to go. */
  leave(player: Player): Answer {
    const room = this.of(player);
    if (!room) return { nResult: -8 };
    const guest = guestOf(room, player);
    this.part(room, guest);
    return { arrGen: idsOf(guest), nResult: 1 };
  }

  /** The captain closes his room, -2 for anybody else. */
  disband(player: Player): Answer {
    const room = this.of(player);
    if (room?.guests[0].player !== player) return { nResult: room ? -2 : -8 };
    const arrGen = idsOf(room.guests[0]);
    this.dissolve(room);
    return { arrGen, nResult: 1 };
  }

  private dissolve(room: Room): void {
    const others = room.guests.slice(1);
    this.close(room);
    for (const guest of others) if (guest.player) this.customs.dismiss(guest.player, idsOf(guest), true);
  }

  /** The captain puts somebody out: -2 he leads nobody, -3 that one is not there, -4 he is himself. */
  kick(player: Player, name: string): number {
    const room = this.of(player);
    const guest = room && find(room.guests, 'name', name);
    if (room?.guests[0].player !== player) return room ? -2 : -8;
    if (!guest || guest.player === player) return guest ? -4 : -3;
    room.unwanted.add(name);
    this.part(room, guest);
    if (guest.player) this.customs.dismiss(guest.player, idsOf(guest), false);
    return 1;
  }

  /** Whoever asked for something has his reply first. */
  tell(room: Room): void {
    later(0, () => {
      playersIn(room).forEach((player) => this.customs.tell(player, room));
      this.lobby.renew((player) => !this.of(player));
    });
  }

  /** While players wait, others come one by one; and whoever lost men in a battle gets new ones. Where the computer leads, he begins after a `pause`. */
  expect(room: Room, pause = BEGIN): void {
    const turn = ++room.turn;
    const waits = (): boolean => room.turn === turn && !room.isFighting && playersIn(room).length > 0;
    const [captain] = room.guests;
    for (const guest of room.guests) if (!guest.player) later(READY, () => !room.isFighting && this.arm(room, guest));
    const arrival = (room.guests.every(({ player }) => player) && this.customs.patience) || ARRIVAL;
    if (room.guests.length < Math.min(this.customs.wanted(room), room.limit)) later(arrival, () => waits() && this.invite(room));
    else if (captain && !captain.player) later(pause, () => waits() && this.customs.begin?.(room));
  }

  /** Whether one of the computer's lords is left who could come. */
  hasCompany = (room: Room): boolean => namesFor(room, this.customs.strict).length > 0;

  /** A lord of the computer's comes and says a word. */
  invite(room: Room): void {
    const name = anyOf(namesFor(room, this.customs.strict).slice(0, CHOICE));
    if (!name) return;
    this.enter(room, companion(name, this.customs.strength(room), this.customs.team?.(room)));
    later(READY, () => playersIn(room).forEach((player) => speakTo(player, name, greetings[(room.id + room.guests.length) % greetings.length])));
  }

  /** Those who have reserved a place fight without their lord: once a minute, and before midnight ends the day, a team takes them along, and then they are at home. `refuse` says why they can't, 0 if they can. */
  admit(kind: number, isOpen: () => boolean, refuse: (player: Player, goal: number) => number, fight: (room: Room) => void): void {
    admit(kind, {
      refuse: (player, _, goal) => refuse(player, goal),
      isOpen: (time) => (time % 60 === 0 || !secondOfDay(time + 1)) && isOpen(),
      enter: (player, { ids, inspiration, second }, goal) => {
        const { nCity = 0, nType = 0 } = generalOf(player, ids[0]) ?? {};
        const guest = refuse(player, goal) || enlist(player, { city: nCity, image: nType, ids, second });
        if (typeof guest !== 'number') {
          // His men's spirit was paid for with the place.
          guest.inspiration = inspiration;
          const room = newRoom(goal, 0, allianceOf(player));
          room.guests.push(guest);
          while (room.guests.length < this.customs.wanted(room)) room.guests.unshift(atStrength(companion(anyOf(namesFor(room).slice(0, CHOICE)), this.customs.strength(room))));
          fight(room);
          sendHome(guest);
          player.push('NET_COMM_WARROBRESULT', lossesOf(player, ids));
        }
        player.push('NET_COMM_ORDER_USER_RECALL', { nKind: kind, nCity, arrGen: [...ids], nResult: 1 });
        return typeof guest === 'number' ? guest : 1;
      },
    });
  }

  /** Where the room has gone on to another level, or its first player has come, the computer's lords bring the armies that it takes. */
  rearm(room: Room): void {
    for (const guest of room.guests) if (!guest.player) this.arm(room, guest, companion(guest.name, this.customs.strength(room), guest.team));
  }

  private arm(room: Room, guest: Guest, anew = guest): void {
    const before = soldiersOf(guest);
    atStrength(Object.assign(guest, anew));
    const soldiers = soldiersOf(guest) - before;
    if (soldiers && room.guests.includes(guest)) for (const player of playersIn(room)) this.customs.supply?.(player, guest, soldiers);
  }
}

export const playersIn = ({ guests }: Room): Player[] => guests.flatMap(({ player }) => player ?? []);
export const guestOf = ({ guests }: Room, player: Player): Guest => find(guests, 'player', player)!;
export const soldiersOf = ({ generals }: Pick<Guest, 'generals'>): number => generals.reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
/** What everybody in a room sees of him. */
export const seen = (guest: Guest) => ({
  strName: guest.name, nImage: guest.image, strUnion: guest.union, nMark: guest.repute, nGenNum: guest.generals.length, nArmNum: soldiersOf(guest),
});
export const idsOf = ({ generals }: Guest): number[] => generals.map(({ nId }) => nId);

/** Lords of the computer's who could come: of its alliance, and strangers where no more are left and they may; else those nearest in might to its leader. */
function namesFor({ guests, alliance, unwanted }: Room, strict = false): string[] {
  const might = Math.log(guests[0].repute + 1);
  const distance = (other: { repute: number }): number => Math.abs(Math.log(other.repute + 1) - might);
  const free = (lords: readonly { name: string }[]): string[] => lords.map(({ name }) => name).filter((name) => !unwanted.has(name) && !find(guests, 'name', name));
  const allies = free(alliance?.members.filter(({ player }) => !player) ?? []);
  return allies.length || (alliance && strict) ? allies : free([...rivals].sort((a, b) => distance(a) - distance(b)));
}

/** The men with whom each general of the computer's goes into battle. */
const strongest = new WeakMap<Fighter, number>();

function atStrength(guest: Guest): Guest {
  for (const general of guest.generals) general.nArmsNum = strongest.get(general) ?? general.nArmsNum;
  return guest;
}

/** A lord of the computer's. When he arrives, most of his men are still on the way. */
export function companion(name: string, strength: number, team = 1): Guest {
  const army = wildArmy(name, strength);
  const { union = '', repute = 0, image = army.generals[0].nType } = find(rivals, 'name', name) ?? {};
  Object.assign(army.generals[0], { nType: image, strName: name });
  for (const general of army.generals) {
    strongest.set(general, general.nArmsNum);
    general.nArmsNum = Math.ceil(general.nArmsNum / 3);
  }
  return { name, union, repute, team, image, generals: army.generals, fallen: new Map(), inspiration: 0, side: () => army };
}

interface Troop {
  city: number;
  image: number;
  /** Without any, those go who stand ready in the city. */
  ids?: readonly number[];
  inspiration?: number;
  /** Another city from which a legion shoots along. */
  second?: number;
  team?: number;
}

/** A player sends generals to a room. They go at once; or a number says why not: -2 truce, -5 they cannot go, -6 he is in a room already, -84 to -86 they cannot be inspired. */
export function muster(player: Player, troop: Troop): Guest | number {
  if (isRunning(player, C.PROP_MIANZHANPAI)) return -2;
  return stayOf(player) ? -6 : enlist(player, troop, player.page);
}

function enlist(player: Player, { city, image, ids, inspiration = 0, second = 0, team = 1 }: Troop, page?: Page): Guest | number {
  const standing = ({ nCity, nPos, nState, nArmsNum }: General): boolean => nCity === city && nPos >= 0 && !nState && nArmsNum > 0;
  const generals = readyIn(player, city, ids ?? generalsOf(player).filter(standing).map(({ nId }) => nId));
  if (!generals) return -5;
  const refusal = dispirited(player, city, inspiration);
  if (refusal) return refusal;
  const own = generals.map(({ nId }) => nId);
  if (!pay(player, own, inspirationPrice(player, city, own, inspiration))) return -84;
  for (const general of generals) general.nState = C.GEN_STATE_CAMPAIGN;
  const guest: Guest = {
    name: player.nickname, image, team, player, page, generals, fallen: new Map(), inspiration, union: allianceOf(player)?.name ?? '', repute: purseOf(player).repute,
    side: () => ({ ...sideOf(player, generals, guest), legion: legionOf(player, second) }),
  };
  return guest;
}

/** Whoever goes in the middle of a battle reads whom he leaves behind. */
function sendHome(guest: Guest): void {
  const gone = goHome(guest.player, idsOf(guest), guest.fallen);
  if (gone) fileReport(guest.player!, contestNews(guest.player!, '中途离开战场', gone));
}

/** Where a player is, whatever the room is for. */
export function stayOf(player: Player): { hall: Hall; room: Room; guest: Guest } | undefined {
  const hall = halls.find((each) => each.of(player));
  const room = hall?.of(player);
  return hall && room && { hall, room, guest: guestOf(room, player) };
}

/** A player calls for company. Whoever is not there yet hears it, and he himself: among allies, or as all the world does. */
export function callFor(player: Player, battlefield: string, lords: readonly Player[]): void {
  const [own, room] = [allianceOf(player), stayOf(player)?.room];
  const isAlly = (other: Player): boolean => !!own && allianceOf(other) === own;
  const call = (other: Player, amongAllies: boolean): void => speakTo(other, player.nickname, `【${battlefield}】${CALL}`, amongAllies);
  for (const other of lords) if (stayOf(other)?.room !== room && !shuns(other, player.nickname)) call(other, isAlly(other));
  call(player, lords.every(isAlly));
}

/** Whoever has lost his page leaves his room. His next page shows nothing of it, so he reads that. */
function lose(hall: Hall, room: Room, guest: Guest): void {
  hall.part(room, guest);
  if (guest.player) reportsOf(guest.player).unshift(contestNews(guest.player, '已离开队伍', '您断线或重新登录后，武将已离队回城。队伍若仍在集结，可在大厅重新加入。'));
}

/** Whose page has been gone for so many seconds leaves his room, once it does not fight. */
const ABSENCE = 30;
onSecond((time) => {
  for (const hall of halls) {
    for (const room of [...hall.rooms]) {
      for (const guest of room.guests) if (!guest.lastSeen || !guest.page?.isGone()) guest.lastSeen = time;
      const gone = !room.isFighting && room.guests.find(({ lastSeen }) => time - lastSeen! >= ABSENCE);
      if (gone) lose(hall, room, gone);
    }
  }
});

/** Whoever logs in anew has lost his place; the others go on without him. */
export function quitRooms(player: Player): void {
  const stay = stayOf(player);
  if (stay) lose(stay.hall, stay.room, stay.guest);
}
arrivals.add(quitRooms);
