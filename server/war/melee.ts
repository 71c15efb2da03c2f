import type { CommandName } from '../../src/net/messages.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { DOORS_CLOSE } from '../../src/rules/contests.ts';
import { replenish } from '../lords/camps.ts';
import { generalOf, type General } from '../lords/estate.ts';
import { anyOf } from '../world/chance.ts';
import { now, onSecond } from '../world/clock.ts';
import { perPlayer, type Given, type Page, type Player } from '../world/player.ts';
import { comeOut, goHome, lossesOf, type Fallen } from './aftermath.ts';
import { fight, type Fighter, type Side } from './battle.ts';
import { kindOf, soldiersOf, type Challenger, type Troop } from './contests.ts';
import { spent } from './expenses.ts';
import { legionOf, sideOf } from './fighters.ts';

/** An army on a field where two sides fight each other, one against one. */
export interface Combatant {
  name: string;
  /** The troop under whose picture it marches. */
  kind: number;
  /** Its side, 1 or 2; 0 before the sides are drawn. */
  team: number;
  generals: readonly Fighter[];
  readonly field: Melee;
  /** It has come when the others were fighting already. */
  readonly isLate: boolean;
  /** Whose it is; the computer's lords have none. */
  player?: Player;
  inspiration: number;
  /** The city from which its lord's second army shoots along. */
  second: number;
  /** The soldiers with whom it came. */
  strength: number;
  /** When it can fight again. */
  rested: number;
  points: number;
  readonly fallen: Fallen;
}

export type Screen = Pick<Page, 'push'>;

export const armiesOf = perPlayer(() => new Set<Combatant>());
/** The army with which a lord is on a field now; of several, the one to which he has come last. */
export const onField = (player: Player): Combatant | undefined => [...armiesOf(player)].at(-1);

/** He comes to an army that has been there before him. */
export function comeTo(player: Player, army: Combatant): void {
  armiesOf(player).delete(army);
  armiesOf(player).add(army);
}

export const soldiers = (combatant: Combatant): number => soldiersOf(combatant);

/** An army as the others see it come. */
export const seen = (army: Combatant) => ({ strName: army.name, nType: army.kind, nArms: soldiers(army) });

/** A contest on one field, from the first who comes to the last who leaves. */
export abstract class Melee {
  readonly armies = new Map<string, Combatant>();
  readonly watchers = new Set<Player>();
  isOver = false;
  /** The part of the beaten who flee and fight again, as long as a fifth of their army is left. */
  protected readonly fleeing: number = 0;
  protected readonly began: number;
  /** Those who were there when the sides were drawn, as they were then. */
  protected drawn?: readonly ReturnType<typeof seen>[];
  private readonly supplied = new Set<Combatant>();
  private readonly untold = new Map<Player, (() => void)[]>();
  /** What has been told since the gates closed, and whoever comes to his army later has to hear. */
  private readonly story: ((page: Screen) => void)[] = [];
  private readonly stop = onSecond((moment) => this.tick(moment - this.began));

  /** Its doors were opened some seconds ago, and these lords of the computer's are on their way. An army fights and rests for `rest` seconds. */
  protected constructor(passed: number, private readonly rest: number, private readonly lords: Challenger[]) {
    this.began = now() - passed;
  }

  protected abstract tick(passed: number): void;
  /** Everybody hears of an army that has come, and of one that has gone. */
  protected abstract came(army: Combatant): void;
  protected abstract gone(army: Combatant): void;

  /** Nobody fights yet, and lords come and go. */
  get isGathering(): boolean {
    return now() - this.began < DOORS_CLOSE;
  }

  /** Whether an army is in the fights, and can't be called home. Who still waits for them, or is too weak, can. */
  takesPart(_army: Combatant): boolean {
    return !this.isGathering;
  }

  get isFull(): boolean {
    return false;
  }

  /** The side that the next one takes, 0 where the sides are drawn later. */
  protected get nextTeam(): number {
    return 0;
  }

  /** Who is there, for whoever comes: later he counts the fights from the first on. */
  get entrants(): readonly ReturnType<typeof seen>[] {
    return this.drawn ?? [...this.armies.values()].map(seen);
  }

  protected nameOf({ nickname }: Player): string {
    return nickname;
  }

  /** Tells everybody who is there, but for one. Whoever has lost the line hears it when he is back. */
  tell<N extends CommandName>(command: N, reply: Given<N>, except?: Player): void {
    for (const player of this.players()) {
      if (player === except) continue;
      this.untold.set(player, [...(this.untold.get(player) ?? []), () => player.push(command, reply)]);
      if (!player.isAway?.()) this.catchUp(player);
    }
  }

  /** Tells a step of the contest without which nobody understands the next. */
  protected narrate<N extends CommandName>(command: N, reply: Given<N>): void {
    if (!this.isGathering) this.story.push((page) => page.push(command, reply));
    this.tell(command, reply);
  }

  /** Tells a lord who comes to his army how the contest has gone so far, on the page on which he comes. */
  recount(_player: Player, page: Screen): void {
    for (const tell of this.story) tell(page);
  }

  catchUp(player: Player): void {
    for (const say of this.untold.get(player) ?? []) say();
    this.untold.delete(player);
  }

  protected players(): Player[] {
    return [...new Set([...[...this.armies.values()].flatMap(({ player }) => player ?? []), ...this.watchers])];
  }

  isThere(player: Player): boolean {
    return this.players().includes(player);
  }

  armyOf(player: Player): Combatant | undefined {
    return [...this.armies.values()].find((army) => army.player === player);
  }

  /** The next of the computer's lords comes, if there is room and anybody left. */
  welcome(): boolean {
    const lord = this.isFull ? undefined : this.lords.shift();
    if (lord) this.add({ name: lord.name, kind: lord.kind, generals: lord.side.generals, inspiration: 0, second: 0 });
    return !!lord;
  }

  /** They come until so many are still on their way. */
  protected await(rest: number): void {
    while (this.lords.length > rest) this.welcome();
  }

  /** A lord's army comes in. */
  enter(player: Player, { ids, inspiration, second }: Troop): void {
    const generals = ids.map((id) => generalOf(player, id)!);
    for (const general of generals) general.nState = C.GEN_STATE_CAMPAIGN;
    this.watchers.delete(player);
    armiesOf(player).add(this.add({ name: this.nameOf(player), kind: kindOf({ name: '', generals }), generals, player, inspiration, second }));
  }

  private add(army: Pick<Combatant, 'name' | 'kind' | 'generals' | 'player' | 'inspiration' | 'second'>): Combatant {
    const combatant = { ...army, field: this, isLate: !this.isGathering, team: this.nextTeam, strength: soldiersOf(army), rested: 0, points: 0, fallen: new Map() };
    this.armies.set(combatant.name, combatant);
    this.came(combatant);
    return combatant;
  }

  /** Men of an army have fallen elsewhere: before the fights everybody, its own lord too, sees it go and come again with those who are left. */
  miss(army: Combatant): void {
    army.strength = soldiers(army);
    if (!this.isGathering) return;
    this.gone(army);
    this.came({ ...army, player: undefined });
  }

  /** Whoever leaves takes his army home. Without players nobody fights. */
  leave(player: Player): boolean {
    const own = this.armyOf(player);
    const wasThere = this.watchers.delete(player) || !!own;
    if (own) {
      this.remove(own);
      this.gone(own);
    }
    if (!this.players().length) this.end();
    return wasThere;
  }

  /** Whoever only watches goes; his army stays, if he has one here. */
  stopWatching(player: Player): boolean {
    const wasThere = this.watchers.delete(player);
    if (!this.players().length) this.end();
    return wasThere;
  }

  /** An army leaves the field, and its generals are at home. */
  remove(combatant: Combatant): void {
    this.armies.delete(combatant.name);
    const { player, generals, fallen } = combatant;
    if (!player) return;
    armiesOf(player).delete(combatant);
    const ids = generals.map(({ nId }) => nId);
    if (this.takesPart(combatant)) spent(player, ids);
    goHome(player, ids, fallen);
  }

  /** Everybody goes home. */
  end(): void {
    this.isOver = true;
    this.stop();
    for (const combatant of [...this.armies.values()]) this.remove(combatant);
  }

  /** Once, free soldiers of a lord's city take the places of those who have fallen here: his rivals are as strong as the army with which he came. Tells how many came to each general. */
  supply(own: Combatant): { nGenID: number; nArmNum: number }[] | undefined {
    if (this.supplied.has(own)) return undefined;
    const arr = (own.generals as General[]).map((general) => ({ nGenID: general.nId, nArmNum: replenish(own.player!, general, own.fallen.get(general) ?? 0) }));
    if (arr.some(({ nArmNum }) => nArmNum)) this.supplied.add(own);
    return arr;
  }

  standing(team: number): Combatant[] {
    return [...this.armies.values()].filter((army) => army.team === team && soldiers(army) > 0);
  }

  isFree(army: Combatant): boolean {
    return soldiers(army) > 0 && army.rested <= now();
  }

  /** Two armies fight. Whoever loses soldiers brings the other points, and a victory brings more. */
  clash(attacker: Combatant, defender: Combatant): void {
    const before = [attacker, defender].map(soldiers);
    const { left, battle } = fight(armed(attacker), armed(defender));
    for (const { player, generals, strength, fallen } of [attacker, defender]) {
      const after = generals.map(({ nId, nArmsNum }) => {
        const fought = left.get(nId) ?? nArmsNum;
        return [nId, fought + Math.floor((nArmsNum - fought) * this.fleeing)] as const;
      });
      const isBroken = after.reduce((sum, [, alive]) => sum + alive, 0) < (this.fleeing && strength / 5);
      comeOut(player, generals, new Map(after.map(([id, alive]) => [id, isBroken ? 0 : alive])), [battle], fallen);
      player?.push('NET_COMM_WARROBRESULT', lossesOf(player, generals.map(({ nId }) => nId)));
    }
    for (const [winner, i] of [[attacker, 1], [defender, 0]] as const) {
      const loser = [attacker, defender][i];
      winner.points += Math.round(Math.sqrt(before[i] - soldiers(loser)) / 10) + (soldiers(loser) ? 0 : 5);
      winner.rested = now() + this.rest;
    }
  }

  /** One of the computer's lords who is rested attacks somebody, if he finds anybody. Half of all stay free, so that a player finds an enemy too. */
  stir(): [attacker: Combatant, defender: Combatant] | undefined {
    const standing = [...this.standing(1), ...this.standing(2)];
    const free = standing.filter((army) => this.isFree(army));
    if (free.length <= standing.length / 2) return undefined;
    const attacker: Combatant | undefined = anyOf(free.filter(({ player }) => !player));
    const defender: Combatant | undefined = attacker && anyOf(free.filter(({ team }) => team !== attacker.team));
    if (!attacker || !defender) return undefined;
    this.clash(attacker, defender);
    return [attacker, defender];
  }
}

function armed({ name, player, generals, inspiration, second }: Combatant): Side {
  return player ? { ...sideOf(player, generals as General[], { inspiration }), legion: legionOf(player, second) } : { name, generals };
}
