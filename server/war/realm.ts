import { rules } from '../../data/rules/index.ts';
import type { FiveStats } from '../../src/models/FiveStats.ts';
import type { BattleText } from '../../src/modules/fight/reportText.ts';
import { STOCKS, towerFactor } from '../../src/rules/limits.ts';
import type { Costs } from '../../src/rules/records/index.ts';
import { earn } from '../lords/economy.ts';
import { tellSupplies } from '../lords/loyalty.ts';
import { giftOf, givers } from '../lords/strength.ts';
import { anyOf, below } from '../world/chance.ts';
import { removals } from '../world/cities.ts';
import { now, soon } from '../world/clock.ts';
import { follow, perPlayer, renames, type Player } from '../world/player.ts';
import { Shown } from '../world/shown.ts';
import { healers } from './aftermath.ts';
import { FOR_NOTHING, type Side } from './battle.ts';
import { sideOf } from './fighters.ts';
import { flagsOf } from './lands.ts';
import { areAllies, refuseNewcomer } from './refusals.ts';
import { clash } from './relay.ts';
import { battleReport, fileReport, headline, reportsOf, toldTo, type Report } from './reports.ts';
import { defendersOf } from './scouts.ts';
import { wildArmy } from './wild.ts';

const HOUR = 3600;
/** Who has taken a city is left alone there for a quarter of an hour. */
const SHELTER = 900;
const MOST_CITIES = 3;
/** Stores and souls pile up for so many hours. */
const FULL = 24;
/** The computer's lords try something as often as this, and so often it is against a player. */
const RESTLESS = 1200;
const HOSTILE = 0.15;
/** The number of a battle for the cities of the world. */
const BATTLE = 3700;

/** A lord whom the computer plays: his flag, the general who stands for him, and what he holds at first. */
interface Warlord {
  nickname: string;
  flag: { nPic: number; nColor: number; strName: string };
  image: number;
}
const TABLE: [name: string, letter: string, cloth: number, ink: number, image: number, cities: string][] = [
  ['曹孟德', '魏', 0, 1, 1, '洛阳 许昌 陈留'], ['孙仲谋', '吴', 1, 1, 20, '建业 吴郡 寿春'], ['袁本初', '袁', 5, 0, 13, '邺城 南皮 长沙'], ['吕奉先', '吕', 6, 2, 14, '下邳 濮阳 合肥'],
  ['公孙伯圭', '燕', 4, 3, 45, '蓟城 成都'], ['马孟起', '马', 3, 2, 19, '长安 天水 江陵'], ['刘景升', '荆', 4, 0, 18, '襄阳 零陵'],
];
export const warlords = TABLE.map(([nickname, strName, nPic, nColor, image]): Warlord => ({ nickname, flag: { nPic, nColor, strName }, image }));

export interface Seat {
  rule: (typeof rules.dominate_world_npc)[number];
  lord?: Player | Warlord;
  /** The city of its lord from which it was taken. */
  from: number;
  image: number;
  /** 0 a city, 1 a soul tower, 2 a sky tower. */
  kind: number;
  /** The general whose souls come here. */
  soul: number;
  taken: number;
  /** When its stores and its souls were last fetched. */
  harvested: number;
  prayed: number;
  /** Until when nobody may attack it. */
  truce: number;
}

removals.add((lord, from, to) => {
  for (const seat of seatsOf(lord)) if (seat.from === from) seat.from = to;
});

/** The forty cities, in the order of their rules. */
export const seats = rules.dominate_world_npc.map((rule, i): Seat => {
  const at = TABLE.findIndex(([, , , , , cities]) => cities.split(' ').includes(rule.strName));
  const taken = now() - HOUR * (2 + (i % 7));
  return {
    rule, lord: warlords[at], from: 0, image: warlords[at]?.image ?? 0, kind: { 洛阳: 2, 寿春: 2, 建业: 1, 襄阳: 1 }[rule.strName] ?? 0, soul: rules.general_condition[(i * 7) % 60].nID,
    taken, harvested: taken, prayed: taken, truce: { 许昌: now() + 5 * HOUR, 长安: now() + 2 * HOUR }[rule.strName] ?? 0,
  };
});

const isPlayer = (lord: Seat['lord']): lord is Player => !!lord && 'account' in lord;
export const seatsOf = (lord: Seat['lord']): Seat[] => seats.filter((seat) => seat.lord === lord);
export const flagOver = ({ lord }: Seat) => (isPlayer(lord) ? flagsOf(lord) : lord?.flag);
const isSheltered = ({ lord, taken, truce }: Seat, time = now()): boolean => (!!lord && time - taken < SHELTER) || truce > time;

healers.add((player) => seatsOf(player).reduce((sum, { rule }) => sum + rule.nAddRelive, 0));
givers.add((player) => seatsOf(player).map((seat) => giftOf(seat.rule).map((gift) => gift * towerFactor(seat.kind)) as FiveStats));

/** The strengths of the garrisons. Even the least city brings in an hour what a young lord's does in days. */
const [LEAST, GREATEST] = [10, 33];
/** How strong its garrison is: the first cities of the world are the hardest. */
const strengthOf = (seat: Seat): number => Math.round(GREATEST - ((GREATEST - LEAST) * (seat.rule.nType - 1)) / (seats.length - 1));

/** Who has to be beaten for it, one after the other. Nobody really falls for a player who holds it, nor does he win or lose repute: it may be attacked at night and in spite of his truce. */
export function garrisonOf(seat: Seat): Side[] {
  const { lord, from, rule } = seat;
  const strength = strengthOf(seat);
  const garrison = wildArmy(`${rule.strName}守军`, lord ? Math.ceil(strength / 2) : strength);
  if (!lord) return [garrison];
  return [garrison, isPlayer(lord) ? { ...sideOf(lord, defendersOf(lord, from)), ...FOR_NOTHING } : wildArmy(lord.nickname, strength)];
}

/** An army fights for a city. Tells who won, who of all is left, and the report of all battles. */
export function storm(attackers: Side, seat: Seat): { won: boolean; left: Map<number, number>; battles: BattleText[]; told: (reader?: string) => Report } {
  const defenders = garrisonOf(seat);
  const { winner, left, battles } = clash([attackers], defenders);
  const way = { from: attackers.name, to: `天下城${seat.rule.strName}`, source: seat.from, target: seat.from };
  return { won: winner === 1, left, battles, told: (reader) => battleReport(attackers, defenders[battles.length - 1], way, toldTo(battles, reader), BATTLE) };
}

/** Brings what a city has in store to one of its lord's: whole hours only. */
export function harvest(seat: Seat, city: number, time = now()): Partial<Costs> | undefined {
  const hours = Math.min(Math.floor((time - seat.harvested) / HOUR), FULL);
  if (!isPlayer(seat.lord) || hours < 1) return undefined;
  seat.harvested = time;
  const goods = { [STOCKS[seat.rule.nResKind]]: seat.rule.nResNum * 10_000 * towerFactor(seat.kind) * hours };
  earn(seat.lord, goods, city);
  return goods;
}

/** The souls that have come to a city since its lord last looked, two an hour. */
export function souls(seat: Seat): number {
  const hours = Math.min(Math.floor((now() - seat.prayed) / HOUR), FULL);
  if (hours) seat.prayed = now();
  return 2 * hours * towerFactor(seat.kind);
}

interface Challenge {
  nLevel: number;
  strName: string;
  nResult: number;
  nScore: number;
  nNewLevel: number;
}
/** What became of a lord's cities while he was elsewhere: the last challenges first, and the stores of those that he lost. */
export const annalsOf = perPlayer((): { challenges: Challenge[]; salvaged: ({ nLevel: number; nCity: number } & Partial<Costs>)[] } => ({ challenges: [], salvaged: [] }));
follow('strName', (lords) => lords.flatMap((lord) => annalsOf(lord).challenges));

/** The map of the realm. Its cities strengthen their lords, so everybody hears who holds them. */
export const map = new Shown();
const tellMap = soon(() => map.renew(() => true));
renames.add(tellMap);

/** A city gets another lord, or none. What it has in store is still the old one's. */
export function hand(seat: Seat, lord: Seat['lord'], from = 0, image = 0, time = now()): void {
  const goods = harvest(seat, seat.from, time);
  if (goods && isPlayer(seat.lord)) {
    annalsOf(seat.lord).salvaged.push({ nLevel: seat.rule.nLevel, nCity: seat.from, ...goods });
    tellSupplies(seat.lord, seat.from);
  }
  // The first souls greet the victor.
  Object.assign(seat, { lord, from, image, taken: time, harvested: time, prayed: time - HOUR, truce: 0 });
  tellMap();
}

let stirred = now();

/** The world does not wait for anybody: the computer's lords have gone on taking cities, the players' too. Nobody has to watch all those battles. */
export function stir(): void {
  stirred = Math.max(stirred, now() - FULL * HOUR);
  while (now() - stirred >= RESTLESS) {
    stirred += RESTLESS;
    const open = seats.filter((seat) => !isSheltered(seat, stirred));
    const players = open.filter(({ lord }) => isPlayer(lord));
    const target = players.length && Math.random() < HOSTILE ? anyOf(players) : anyOf(open.filter(({ lord }) => !isPlayer(lord)));
    const lord = anyOf(warlords.filter((warlord) => warlord !== target?.lord && seatsOf(warlord).length < MOST_CITIES && !areAllies(warlord.nickname, target?.lord?.nickname ?? '')));
    // Where all have their fill, a city rises against its lord.
    const rebel = anyOf(open.filter((seat) => seat.lord && !isPlayer(seat.lord)));
    if (target && lord) challenge(target, lord, stirred);
    else if (rebel) hand(rebel, undefined, 0, 0, stirred);
  }
}

/** A player whose city was attacked reads of it, and has his points for the defence. What happens while he looks on plays. */
export function recordChallenge({ lord: holder, rule }: Seat, strName: string, won: boolean, told: (reader: string) => Report, isLive = false): void {
  if (!isPlayer(holder)) return;
  const nScore = 60 + below(80);
  earn(holder, { points: nScore });
  annalsOf(holder).challenges.unshift({ nLevel: rule.nLevel, strName, nResult: Number(won), nScore, nNewLevel: 0 });
  const report = told(holder.nickname);
  if (isLive) fileReport(holder, report);
  else reportsOf(holder).unshift(report);
  headline(holder, report.id, '我军将士战后悉数归队。');
}

export function challenge(seat: Seat, lord: Warlord, time = now()): void {
  const { lord: holder } = seat;
  if (!isPlayer(holder)) {
    // Among themselves they lose a city as often as they take one.
    return hand(seat, holder && Math.random() < 0.5 ? undefined : lord, 0, lord.image, time);
  }
  const { won, told } = storm(wildArmy(lord.nickname, strengthOf(seat) + 2), seat);
  recordChallenge(seat, lord.nickname, won, told);
  if (won) hand(seat, lord, 0, lord.image, time);
}

/** Why a lord has to leave alone whoever holds a city, 0 if he need not: -20 they are friends, -4 and -5 one of them is a newcomer. */
export const peaceIn = (player: Player, { lord }: Seat): number =>
  !lord || lord === player ? 0 : areAllies(player.nickname, lord.nickname) ? -20 : isPlayer(lord) ? refuseNewcomer(player, lord) : 0;

export const mayTake = (player: Player, seat: Seat): number => {
  const own = seatsOf(player);
  const peace = peaceIn(player, seat);
  if (peace) return peace;
  if (own.length >= MOST_CITIES) return -78;
  if (isSheltered(seat)) return -79;
  // Cities whose gifts are of one kind stand six apart.
  return own.some(({ rule }) => rule.nType % 6 === seat.rule.nType % 6) ? -93 : 1;
};
