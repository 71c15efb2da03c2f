import { rules } from '../../data/rules/index.ts';
import { TOURNAMENT_LENGTH, tournamentHour } from '../../src/modules/freefight/hours.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { TOURNAMENT_GOLD, TOURNAMENT_PLACES, tournamentAward } from '../../src/rules/contests.ts';
import { dateAt, now } from '../world/clock.ts';
import { follow, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';
import { Arena } from './arena.ts';
import { Battlefield } from './battlefield.ts';
import { award, company, type Contest } from './contests.ts';
import { soldiers, type Combatant } from './melee.ts';
import { ordersOf } from './orders.ts';

/** The lords of the computer, and how many of them are there before the first player. */
const [LORDS, EARLY] = [36, 24];
/** Seconds from one newcomer to the next. */
const ARRIVAL = 20;
const [REST, MARCH] = [45, 5];

interface Honour {
  name: string;
  points: number;
  face: number;
  /** Who has paid his respects already. */
  visitors: Set<Player>;
}
/** Each of the computer's lords has a face of his own. */
const faceOf = (lord: string): number => rules.general_condition[(7 * rivals.findIndex(({ name }) => name === lord) + 60) % 60].nID;
/** The titles of the last tournament, the highest first. */
export const honours: Honour[] = rivals.slice(0, rules.tournament_title.length).map(({ name }, i) => ({ name, points: 160 - 9 * i, face: faceOf(name), visitors: new Set() }));
follow('name', () => honours);

/** Until when nobody comes in any more: the last one ended before its time. */
let over = 0;

/** A tournament, from the first player who comes in to its ranking. Whoever comes later may still fight. */
class Tournament extends Battlefield {
  constructor(passed: number, strength: number) {
    super(passed, REST, company(LORDS, strength), TOURNAMENT_LENGTH, MARCH);
    this.await(LORDS - EARLY);
  }

  private sizeOf(side: number): number {
    return [...this.armies.values()].filter(({ team }) => team === side).length;
  }

  override get isFull(): boolean {
    return Math.min(this.sizeOf(1), this.sizeOf(2)) >= TOURNAMENT_PLACES;
  }

  protected override get nextTeam(): number {
    return this.sizeOf(1) <= this.sizeOf(2) ? 1 : 2;
  }

  protected gather(passed: number): void {
    if (passed % ARRIVAL === 0) this.welcome();
  }

  protected came(army: Combatant): void {
    this.tell('NET_COMM_FREEFIGHT_OTHER_JOIN', fighter(army), army.player);
  }

  protected gone({ name }: Combatant): void {
    this.tell('NET_COMM_FREEFIGHT_OTHER_LEAVE', { strName: name });
  }

  protected order(player: Player): number {
    if (ordersOf(player).left <= 0) return -15;
    ordersOf(player).left--;
    return 0;
  }

  protected fought(one: Combatant, two: Combatant): void {
    this.tell('NET_COMM_FREEFIGHT_RESULT', { strName1: one.name, nArms1: soldiers(one), strName2: two.name, nArms2: soldiers(two) });
  }

  changeSide(player: Player): boolean {
    const own = this.armyOf(player);
    if (!own || this.sizeOf(3 - own.team) >= TOURNAMENT_PLACES || this.sizeOf(own.team) < 2 || this.order(player)) return false;
    own.team = 3 - own.team;
    this.tell('NET_COMM_OTHER_CHANGESIDE', { strName: own.name }, player);
    return true;
  }

  protected rank(ranking: Combatant[]): void {
    honours.splice(0, Infinity, ...ranking.slice(0, rules.tournament_title.length).map(({ name, points, player, generals }) => ({ name, points, face: player ? generals[0].nType : faceOf(name), visitors: new Set<Player>() })));
    ranking.forEach((army, i) => award(army, OrderDefine.orderkind.LINGSHOU_KIND, i + 1, army.points, tournamentAward(i + 1)));
    over = this.began + TOURNAMENT_LENGTH;
    this.tell('NET_COMM_TOURNAMENT_RANKING', { arr: ranking.map(({ name: strName, points: nMark }, i) => ({ nRank: i + 1, strName, nMark, nTitle: i < honours.length ? i + 1 : 0 })) });
  }
}

/** An army as the others see it. */
export const fighter = (army: Combatant) => ({ nImage: army.kind, strName: army.name, nArms: soldiers(army), nSide: army.team });

/** The tournament of this hour. */
function schedule(): Contest[] {
  const date = dateAt(now());
  const nBegin = tournamentHour(date.getUTCDay(), date.getUTCHours(), true);
  return nBegin === undefined || now() < over ? [] : [{ nOpen: 1, nBegin, nDelay: TOURNAMENT_LENGTH }];
}

export const tournaments = new Arena({
  schedule, closes: TOURNAMENT_LENGTH, common: 12, kind: OrderDefine.orderkind.LINGSHOU_KIND,
  // An order opens the gate; whoever has none left pays in gold.
  entry: (player) => (ordersOf(player).left > 0 ? { orders: 1 } : { nGold: TOURNAMENT_GOLD }),
  open: (_, passed, strength) => new Tournament(passed, strength),
  lost: (player) => player.push('NET_COMM_FREEFIGHT_LEAVE', { nResult: 1 }),
});
