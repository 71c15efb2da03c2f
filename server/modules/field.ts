import { rules } from '../../data/rules/index.ts';
import { FieldCosnt } from '../../src/modules/field/FieldCosnt.ts';
import { prizeOf, type LegionFighter } from '../../src/modules/field/score.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { did } from '../lords/deeds.ts';
import { earn, owns, purseOf, spend } from '../lords/economy.ts';
import { generalOf, give, isRunning, take } from '../lords/estate.ts';
import { company, strengthOf, underWay, type Challenger } from '../war/contests.ts';
import { sideOf } from '../war/fighters.ts';
import { inspirationPrice } from '../war/marches.ts';
import { Melee, soldiers, type Combatant } from '../war/melee.ts';
import { admit } from '../war/reservations.ts';
import { now } from '../world/clock.ts';
import { arrivals, type Player } from '../world/player.ts';

type Rule = (typeof rules.battlefield_name)[number];

const SIGN_UP = 600;
/** As strong as a common lord. */
const COMMON = 12;
const LORDS = 27;
/** So many of them are there before the first player. */
const EARLY = 8;
/** So many fight. */
const PLACES = 30;
/** The two lines march up, and the gates open. */
const DEPLOYMENT = 14;
/** Seconds between two attacks of the computer's lords. */
const PACE = 5;
/** The last fight is still looked at. */
const AFTERMATH = 12;
const [VICTORY, DEFEAT] = [10, 5];
const DESERTION = 10;

let battle: Battlefield | undefined;

/** One battle of the legions, from the first player who comes in to its ranking. */
class Battlefield extends Melee {
  protected override readonly fleeing = 0.4;
  private readonly lords: Challenger[];
  private readonly began: number;
  private isDrawn = false;
  private over = 0;
  /** The attacks that each player has left. */
  private readonly orders = new Map<Player, number>();

  constructor(readonly rule: Rule, passed: number, strength: number) {
    super(60);
    this.began = now() - passed;
    this.lords = company(LORDS, strength);
    while (this.lords.length > Math.min(LORDS - EARLY, LORDS * (1 - passed / SIGN_UP))) this.addLord(this.lords.shift()!);
  }

  protected tick(): void {
    const passed = now() - this.began;
    if (!this.isDrawn) {
      if (this.lords.length > LORDS * (1 - passed / SIGN_UP)) {
        this.tell('NET_COMM_FIELD_OTHERNEW', entry(this.addLord(this.lords.shift()!)));
      }
      if (passed >= SIGN_UP) this.draw();
      return;
    }
    const isWon = !this.standing(1).length || !this.standing(2).length;
    if (!isWon && passed < this.rule.nDelay) {
      if (passed >= SIGN_UP + DEPLOYMENT && passed % PACE === 0) this.tellFight(this.stir());
    } else if (++this.over > AFTERMATH || passed >= this.rule.nDelay) this.rank();
  }

  /** The strongest are shared out, one to each side in turn. The others may look on. */
  private draw(): void {
    this.isDrawn = true;
    const ranks = [...this.armies.values()].sort((a, b) => soldiers(b) - soldiers(a));
    const fighters = ranks.slice(0, PLACES);
    for (const weak of ranks.slice(PLACES)) {
      this.remove(weak);
      if (weak.player) this.watchers.add(weak.player);
    }
    fighters.forEach((fighter, i) => (fighter.team = [1, 2, 2, 1][i % 4]));
    for (const { player } of fighters) if (player) this.orders.set(player, Math.max(4, Math.ceil(fighters.length / 4)));
    this.tell('NET_COMM_FIELD_TEAM', { arr: fighters.map(({ name: strName, team: nSide }) => ({ strName, nSide })) });
  }

  private tellFight(fight?: readonly [Combatant, Combatant]): void {
    if (!fight) return;
    const [one, two] = fight;
    this.tell('NET_COMM_FIELD_SOLDIERCHANGE', {
      strName1: one.name, nArms1: soldiers(one), nMark1: one.points, strName2: two.name, nArms2: soldiers(two), nMark2: two.points,
    });
  }

  attack(player: Player, enemy: string): number {
    const [own, other] = [this.armies.get(player.nickname), this.armies.get(enemy)];
    const left = this.orders.get(player) ?? 0;
    if (!own || !other || !soldiers(own) || !soldiers(other) || own.team === other.team || now() - this.began < SIGN_UP) return -1;
    if (!left) return -20;
    if (!this.isFree(own) || !this.isFree(other)) return -18;
    this.orders.set(player, left - 1);
    this.clash(own, other);
    this.tellFight([own, other]);
    return 1;
  }

  private rank(): void {
    const legions = new Map([...this.armies.values()].map((army): [string, LegionFighter] =>
      [army.name, { strName: army.name, nSide: army.team, nArms: soldiers(army), kills: 0, straight: 0 }]));
    const count = (team: number): number => this.standing(team).reduce((sum, army) => sum + soldiers(army), 0);
    const ranking = [...this.armies.values()].sort((a, b) => b.points - a.points);
    for (const army of ranking) army.points += count(army.team) > count(3 - army.team) ? VICTORY : DEFEAT;
    ranking.sort((a, b) => b.points - a.points);
    const arr = ranking.map(({ name: strName, points: nMark }, i) => ({ nRank: i + 1, strName, nMark }));
    for (const { player, points, name } of ranking) {
      if (!player) continue;
      earn(player, { points });
      const prize = prizeOf(legions, arr.find(({ strName }) => strName === name)!);
      if (prize) give(player, prize);
    }
    this.tell('NET_COMM_FIELD_RANKING', { arr });
    this.end();
  }

  /** Who leaves his legion in the middle of the battle loses points. */
  leave(player: Player): boolean {
    const own = this.armies.get(player.nickname);
    const wasThere = this.watchers.delete(player) || own?.player === player;
    if (own?.player === player) {
      if (this.isDrawn && soldiers(own)) purseOf(player).points = Math.max(purseOf(player).points - DESERTION, 0);
      this.remove(own);
      this.tell('NET_COMM_FIELD_OTHERLEAVE', own.name);
    }
    if (!this.players().length) this.end();
    return wasThere;
  }

  /** Whoever only watches goes; his army stays, if he has one here. */
  stopWatching(player: Player): void {
    this.watchers.delete(player);
    if (!this.players().length) this.end();
  }

  enter(player: Player, ids: readonly number[], inspiration: number): void {
    const own = this.addPlayer(player, ids, inspiration);
    this.tell('NET_COMM_FIELD_OTHERNEW', entry(own), player);
  }

  get fighters() {
    return [...this.armies.values()].map(entry);
  }
}

const entry = (army: Combatant) => ({ strName: army.name, nType: army.kind, nArms: soldiers(army) });
const present = (): Battlefield | undefined => (battle?.isOver ? undefined : battle);

const leave = (player: Player): boolean => present()?.leave(player) ?? false;
arrivals.add(leave);

/** The battle that gathers, or why nobody comes in now. */
function gathering(strength: number): Battlefield | number {
  const held = underWay(rules.battlefield_name);
  if (!held) return -9;
  if (held.passed >= SIGN_UP - 2) return -10;
  return (battle = present() ?? new Battlefield(held.contest, held.passed, strength));
}

const isOpen = (): boolean => (underWay(rules.battlefield_name)?.passed ?? SIGN_UP) < SIGN_UP - 2;
admit(OrderDefine.orderkind.JUNTUAN_KIND, isOpen, (player, ids) => {
  const field = gathering(COMMON);
  if (typeof field !== 'number' && !field.armies.has(player.nickname)) field.enter(player, ids, 0);
});

export default {
  NET_COMM_FIELD_JOIN: (player, [, city, , ids, inspiration, second]) => {
    const reply = { nCity: city, nSecondCity: second };
    const generals = ids.map((id) => generalOf(player, Number(id)));
    const rule = underWay(rules.battlefield_name)?.contest;
    if (isRunning(player, C.PROP_MIANZHANPAI)) return { ...reply, nResult: -2 };
    if (!generals.length) return { ...reply, nResult: -7 };
    if (generals.some((general) => !general || general.nState || !general.nArmsNum)) return { ...reply, nResult: -5 };
    const army = generals.map((general) => general!);
    if (rule && purseOf(player).repute < rule.nRepute) return { ...reply, nResult: -12 };
    if (rule && army.reduce((sum, { nArmsNum }) => sum + nArmsNum, 0) < rule.nArmNum) return { ...reply, nResult: -11 };
    const price = { nGold: FieldCosnt.joinCost(purseOf(player).repute) };
    if (!owns(player, price, city)) return { ...reply, nResult: -3 };
    const field = gathering(strengthOf(sideOf(player, army)));
    if (typeof field === 'number') return { ...reply, nResult: field };
    if (field.isThere(player)) return { ...reply, nResult: field.watchers.has(player) ? -6 : -4 };
    if (!spend(player, inspirationPrice(player, city, ids.map(Number), inspiration), city)) return { ...reply, nResult: -84 };
    spend(player, price, city);
    field.enter(player, ids.map(Number), inspiration);
    did(player, 'field battle');
    return { ...reply, nResult: 1, arrGen: ids.map(Number), arrField: field.fighters };
  },
  NET_COMM_FIELD_SEE: (player) => {
    const field = gathering(COMMON);
    if (typeof field === 'number') return { nResult: field };
    if (!take(player, C.PROP_CHUANYINFU, FieldCosnt.acousticNum)) return { nResult: -1 };
    field.watchers.add(player);
    return { nResult: 1, arrField: field.fighters };
  },
  NET_COMM_FIELD_ATTACK: (player, [, enemy]) => present()?.attack(player, enemy) ?? -1,
  NET_COMM_FIELD_LEAVE: (player) => ({ result: Number(leave(player)), reason: 0 }),
  NET_COMM_FIELD_SEELEAVE: (player) => present()?.stopWatching(player),
} satisfies Answers;
