import { rules } from '../../data/rules/index.ts';
import { FieldCosnt } from '../../src/modules/field/FieldCosnt.ts';
import { prizeOf, type LegionFighter } from '../../src/modules/field/score.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { generalOf } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import type { Player } from '../world/player.ts';
import { Arena } from './arena.ts';
import { Battlefield } from './battlefield.ts';
import { award, company, turnAway } from './contests.ts';
import { seen, soldiers, type Combatant, type Screen } from './melee.ts';
import { areAllies } from './refusals.ts';
import { DOORS_CLOSE, SIGN_UP } from '../../src/rules/contests.ts';

/** The lords of the computer, and how many of them are there before the first player. */
const [LORDS, EARLY] = [27, 8];
/** So many fight. */
const PLACES = 30;
const [REST, MARCH] = [60, 14];
const [VICTORY, DEFEAT] = [10, 5];

const awaited = (passed: number): number => LORDS * (1 - passed / SIGN_UP);

/** A lord's allies stand on his side: each changes places with the lord of the computer's who is nearest to him in strength. */
function unite(own: Combatant, fighters: readonly Combatant[]): void {
  for (const ally of fighters) {
    if (ally.team === own.team || !areAllies(own.name, ally.name)) continue;
    const distance = (army: Combatant): number => Math.abs(soldiers(army) - soldiers(ally));
    const [other] = fighters.filter((army) => !army.player && army.team === own.team && !areAllies(own.name, army.name)).sort((a, b) => distance(a) - distance(b));
    if (other) [ally.team, other.team] = [other.team, ally.team];
  }
}

/** One battle of the legions, from the first player who comes in to its ranking. */
class Legions extends Battlefield {
  /** The attacks that each player has left, and that he had at first. */
  private readonly orders = new Map<Player, number>();
  private most = 0;

  constructor(length: number, passed: number, strength: number) {
    super(passed, REST, company(LORDS, strength), length, MARCH);
    this.await(Math.min(LORDS - EARLY, awaited(passed)));
  }

  protected gather(passed: number): void {
    this.await(awaited(passed));
  }

  protected came(army: Combatant): void {
    this.tell('NET_COMM_FIELD_OTHERNEW', seen(army), army.player);
  }

  protected gone({ name }: Combatant): void {
    this.narrate('NET_COMM_FIELD_OTHERLEAVE', name);
  }

  /** The strongest are shared out, one to each side in turn. The others may look on. */
  protected override begin(): void {
    const ranks = [...this.armies.values()].sort((a, b) => soldiers(b) - soldiers(a));
    const fighters = ranks.slice(0, PLACES);
    for (const weak of ranks.slice(PLACES)) {
      this.remove(weak);
      if (!weak.player) continue;
      this.watchers.add(weak.player);
      turnAway(weak.player, OrderDefine.orderkind.JUNTUAN_KIND, 'FieldModule_2');
    }
    fighters.forEach((fighter, i) => (fighter.team = [1, 2, 2, 1][i % 4]));
    for (const own of fighters) if (own.player) unite(own, fighters);
    this.most = Math.max(4, Math.ceil(fighters.length / 4));
    for (const { player } of fighters) if (player) this.orders.set(player, this.most);
    this.drawn = this.entrants;
    this.narrate('NET_COMM_FIELD_TEAM', { arr: fighters.map(({ name: strName, team: nSide }) => ({ strName, nSide })) });
  }

  /** He also hears of the orders that he has given. */
  override recount(player: Player, page: Screen): void {
    super.recount(player, page);
    for (let left = this.orders.get(player) ?? this.most; left < this.most; left++) page.push('NET_COMM_FIELD_ATTACK', 1);
  }

  protected order(player: Player): number {
    const left = this.orders.get(player) ?? 0;
    if (!left) return -20;
    this.orders.set(player, left - 1);
    return 0;
  }

  protected fought(one: Combatant, two: Combatant): void {
    this.narrate('NET_COMM_FIELD_SOLDIERCHANGE', {
      strName1: one.name, nArms1: soldiers(one), nMark1: one.points, strName2: two.name, nArms2: soldiers(two), nMark2: two.points,
    });
  }

  protected rank(ranking: Combatant[]): void {
    const legions = new Map(ranking.map((army): [string, LegionFighter] =>
      [army.name, { strName: army.name, nSide: army.team, nArms: soldiers(army), kills: 0, straight: 0 }]));
    const count = (team: number): number => this.standing(team).reduce((sum, army) => sum + soldiers(army), 0);
    for (const army of ranking) army.points += count(army.team) > count(3 - army.team) ? VICTORY : DEFEAT;
    ranking.sort((a, b) => b.points - a.points);
    const arr = ranking.map(({ name: strName, points: nMark }, i) => ({ nRank: i + 1, strName, nMark }));
    ranking.forEach((army, i) => award(army, OrderDefine.orderkind.JUNTUAN_KIND, i + 1, army.points, prizeOf(legions, arr[i])));
    this.tell('NET_COMM_FIELD_RANKING', { arr });
  }
}

export const legions = new Arena({
  schedule: () => rules.battlefield_name, closes: DOORS_CLOSE, common: 12, kind: OrderDefine.orderkind.JUNTUAN_KIND, deed: 'field battle',
  entry: (player, ids, { nRepute = 0, nArmNum = 0 }) => {
    const { repute } = purseOf(player);
    if (repute < nRepute) return -12;
    return ids.reduce((sum, id) => sum + (generalOf(player, id)?.nArmsNum ?? 0), 0) < nArmNum ? -11 : { nGold: FieldCosnt.joinCost(repute) };
  },
  open: ({ nDelay }, passed, strength) => new Legions(nDelay, passed, strength),
  lost: (player) => player.push('NET_COMM_FIELD_LEAVE', { result: 1 }),
});
