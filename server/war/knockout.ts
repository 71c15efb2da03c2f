import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { owns, spend } from '../lords/economy.ts';
import { type General, generalOf, give, isRunning, take } from '../lords/estate.ts';
import { shuffled } from '../world/chance.ts';
import { now, onSecond } from '../world/clock.ts';
import { arrivals, type Player } from '../world/player.ts';
import { type Challenger, company, type Contest, soldiersOf, strengthOf, underWay } from './contests.ts';
import { sideOf } from './fighters.ts';
import { inspirationPrice } from './marches.ts';
import { Melee, soldiers, type Combatant } from './melee.ts';
import { awaiting, isReserved, release } from './reservations.ts';

const SIGN_UP = 600;
const EARLY = 2;
const PLACES = 32;
/** Fewer do not fight. */
const LEAST = 8;
/** Seconds from the draw to the first result, between two, and from the last to the ranking. */
const [FIRST, PACE, AFTERMATH] = [10, 90, 45];
const LAST = FIRST + (Math.log2(PLACES) - 1) * PACE;
/** The lords of the computer, and how many of them are there before the first player. */
const [LORDS, PROMPT] = [40, 14];

/** As strong as a common lord. */
const COMMON = 15;

const settings = readFileSync(join(import.meta.dirname, '../../data/texts/logic_config.ini'), 'utf8');
/** The items that a setting gives to the places: 1, 2, 4, 8, 16 or 32. */
const prizesOf = (setting: string): Readonly<Record<number, number>> => JSON.parse(new RegExp(`^${setting} = (.*)$`, 'm').exec(settings)![1]);
const pointsOf = (place: number): number => Math.round(200 / (1 + Math.log2(place)));

/** What differs between the knockouts. */
export interface Terms {
  readonly messages: 'COMPETE' | 'WORLD_COMPETE';
  readonly schedule: readonly Contest[];
  /** Under which kind places are reserved. */
  readonly kind: number;
  /** The setting that names the prizes. */
  readonly prizes: string;
  /** Under which name a lord takes part. */
  nameOf(lord: string, isPlayer: boolean): string;
}

/** A knockout of the 32 strongest, from the first player who comes in to its ranking. */
export class Knockout extends Melee {
  private readonly lords: Challenger[];
  private readonly began: number;
  /** Who is left, in the order of the tree. */
  private tree?: (Combatant | undefined)[];
  private readonly places = new Map<Combatant, number>();

  constructor(private readonly terms: Terms, passed: number, strength: number) {
    super(0);
    this.began = now() - passed;
    this.lords = shuffled(company(LORDS, strength)).map((lord) => ({ ...lord, name: terms.nameOf(lord.name, false) }));
    while (this.lords.length > Math.min(LORDS - PROMPT, this.awaited(passed))) this.addLord(this.lords.shift()!);
  }

  /** So many lords are still on their way; the last comes well before the fights. */
  private awaited = (passed: number): number => Math.max(LORDS * (1 - (1.2 * passed) / SIGN_UP), 0);

  get entrants() {
    return [...this.armies.values()].map((army) => ({ strName: army.name, nType: army.kind, nArms: soldiers(army) }));
  }

  /** A lord's army comes in. */
  enter(player: Player, ids: readonly number[], inspiration: number): void {
    const own = this.addPlayer(player, ids, inspiration);
    this.armies.delete(own.name);
    own.name = this.terms.nameOf(own.name, true);
    this.armies.set(own.name, own);
    this.tell(`NET_COMM_${this.terms.messages}_OTHER_NEW`, { strName: own.name, nType: own.kind, nArms: soldiers(own) }, player);
  }

  protected tick(): void {
    const passed = now() - this.began;
    if (!this.tree) {
      if (this.lords.length > this.awaited(passed)) this.welcome(this.lords.shift()!);
      if (passed >= SIGN_UP) this.draw();
      return;
    }
    const fought = passed - SIGN_UP;
    if (fought === LAST + AFTERMATH) this.rank(this.tree[0]);
    else if (fought <= LAST && (fought - FIRST) % PACE === 0) this.fightRound(this.tree);
  }

  private welcome(lord: Challenger): void {
    this.addLord(lord);
    this.tell(`NET_COMM_${this.terms.messages}_OTHER_NEW`, { strName: lord.name, nType: lord.kind, nArms: soldiersOf(lord.side) });
  }

  /** The strongest are drawn; where fewer than 32 have come, nobody stands against the best of them at first. */
  private draw(): void {
    if (this.armies.size < LEAST) {
      this.tell(`NET_COMM_${this.terms.messages}_NOTOPEN`, {});
      return this.end();
    }
    const strongest = [...this.armies.values()].sort((a, b) => soldiers(b) - soldiers(a));
    const pairs = Array.from({ length: PLACES / 2 }, (_, i): (Combatant | undefined)[] => [strongest[i], strongest[PLACES - 1 - i]]);
    this.tree = shuffled(pairs).flat();
    this.tell(`NET_COMM_${this.terms.messages}_TEAM`, { info: this.tree.map((army) => army?.name ?? '') });
  }

  private fightRound(tree: readonly (Combatant | undefined)[]): void {
    this.tree = tree.flatMap((one, i) => (i % 2 ? [] : [this.pit(one, tree[i + 1], tree.length)]));
    this.tell(`NET_COMM_${this.terms.messages}_SETOVER`, { info: this.tree.flatMap((army) => (army ? { strName: army.name, nArms: soldiers(army) } : [])) });
  }

  /** Where both still stand after a fight, the one has won who has kept more of his men. */
  private pit(one: Combatant | undefined, other: Combatant | undefined, place: number): Combatant | undefined {
    if (!one || !other) return one ?? other;
    const [before, otherBefore] = [soldiers(one), soldiers(other)];
    this.clash(one, other);
    const isFirst = soldiers(one) * otherBefore >= soldiers(other) * before;
    this.places.set(isFirst ? other : one, place);
    return isFirst ? one : other;
  }

  private rank(champion: Combatant | undefined): void {
    if (champion) this.places.set(champion, 1);
    const ranking = [...this.places].sort(([, a], [, b]) => a - b);
    const prizes = prizesOf(this.terms.prizes);
    for (const [{ player }, place] of ranking) if (player && prizes[place]) give(player, prizes[place]);
    this.tell(`NET_COMM_${this.terms.messages}_RANKING`, { arr: ranking.map(([{ name: strName }, nRank]) => ({ nRank, strName, nMark: pointsOf(nRank) })) });
    this.end();
  }

  /** Whoever only watches goes; his army stays, if he has one here. */
  stopWatching(player: Player): void {
    this.watchers.delete(player);
    if (!this.players().length) this.end();
  }

  /** Whoever leaves is beaten. Without players nobody fights. */
  leave(player: Player): boolean {
    const own = [...this.armies.values()].find((army) => army.player === player);
    const wasThere = this.watchers.delete(player) || !!own;
    if (own) {
      this.remove(own);
      this.places.delete(own);
      this.tree = this.tree?.map((army) => (army === own ? undefined : army));
      this.tell(`NET_COMM_${this.terms.messages}_OTHER_LEAVE`, own.name);
    }
    if (!this.players().length) this.end();
    return wasThere;
  }
}

/** Where the knockouts of one kind are held, one after the other. */
export class Arena {
  private knockout?: Knockout;

  constructor(private readonly terms: Terms) {
    awaiting.set(terms.kind, (player) => this.expect(player));
    arrivals.add((player) => this.leave(player) && player.push(`NET_COMM_${terms.messages}_LEAVE`, { result: 1 }));
  }

  /** A lord has reserved a place: his army enters with the next contest, whether he looks or not. */
  private expect(player: Player): void {
    const stop = onSecond(() => {
      if (!isReserved(player, this.terms.kind)) return stop();
      const contest = this.gathering(player, COMMON);
      if (contest === -9 || contest === -10) return;
      stop();
      const ids = release(player, this.terms.kind);
      if (typeof contest !== 'number') contest.enter(player, ids, 0);
    });
  }

  get present(): Knockout | undefined {
    return this.knockout?.isOver ? undefined : this.knockout;
  }

  /** The contest that gathers, or why nobody comes in now. */
  gathering(player: Player, strength: number): Knockout | number {
    const held = underWay(this.terms.schedule);
    if (!held) return -9;
    if (held.passed >= SIGN_UP - EARLY) return -10;
    if (this.present?.isThere(player)) return this.present.watchers.has(player) ? -6 : -4;
    return (this.knockout = this.present ?? new Knockout(this.terms, held.passed, strength));
  }

  leave(player: Player): boolean {
    return this.present?.leave(player) ?? false;
  }

  /** Lets a lord in who has paid for it. */
  join(player: Player, city: number, ids: readonly number[], inspiration: number, nGold: number) {
    const generals = ids.map((id) => generalOf(player, id));
    if (isRunning(player, C.PROP_MIANZHANPAI)) return { nResult: -2 };
    if (!generals.some((general) => general?.nArmsNum)) return { nResult: -7 };
    if (generals.some((general) => !general || general.nState || !general.nArmsNum)) return { nResult: -5 };
    if (!owns(player, { nGold }, city)) return { nResult: -3 };
    const contest = this.gathering(player, strengthOf(sideOf(player, generals as General[])));
    if (typeof contest === 'number') return { nResult: contest };
    if (!spend(player, inspirationPrice(player, city, ids, inspiration), city)) return { nResult: -84 };
    spend(player, { nGold }, city);
    contest.enter(player, ids, inspiration);
    return { nResult: 1, arrGen: [...ids], arrCompete: contest.entrants };
  }

  /** Lets a lord look on. One whose army came by a reservation hears of everything already. */
  watch(player: Player, talismans: number) {
    const contest = this.gathering(player, COMMON);
    const seen = contest === -4 ? this.present! : contest;
    if (typeof seen === 'number') return { nResult: seen };
    if (!take(player, C.PROP_CHUANYINFU, talismans)) return { nResult: 0 };
    if (seen === contest) seen.watchers.add(player);
    return { nResult: 1, arrCompete: seen.entrants };
  }

  stopWatching(player: Player): number {
    this.present?.stopWatching(player);
    return 1;
  }
}
