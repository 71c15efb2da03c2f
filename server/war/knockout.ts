import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { DOORS_CLOSE, SIGN_UP } from '../../src/rules/contests.ts';
import { shuffled } from '../world/chance.ts';
import { follow, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';
import { Arena } from './arena.ts';
import { award, company, turnAway, type Contest } from './contests.ts';
import type { Cost } from './expenses.ts';
import { Melee, seen, soldiers, type Combatant } from './melee.ts';

const PLACES = 32;
/** Fewer do not fight. */
const LEAST = 8;
/** Seconds from the draw to the first result, between two, and from the last to the ranking. */
const [FIRST, PACE, AFTERMATH] = [10, 90, 45];
const LAST = FIRST + (Math.log2(PLACES) - 1) * PACE;
/** The lords of the computer, and how many of them are there before the first player. */
const [LORDS, PROMPT] = [40, 14];

const settings = readFileSync(join(import.meta.dirname, '../../data/texts/logic_config.ini'), 'utf8');
/** The items that a setting gives to the places: 1, 2, 4, 8, 16 or 32. */
const prizesOf = (setting: string): Readonly<Record<number, number>> => JSON.parse(new RegExp(`^${setting} = (.*)$`, 'm').exec(settings)![1]);
const pointsOf = (place: number): number => Math.round(200 / (1 + Math.log2(place)));

/** What the last knockout of each kind has told; before the first in the arena, whom everybody expects to win. */
export const rankings: { [kind in Terms['messages']]?: { nRank: number; strName: string; nMark: number }[] } = {
  COMPETE: rivals.slice(0, PLACES / 2).map(({ name: strName }, i) => {
    const nRank = 2 ** Math.ceil(Math.log2(i + 1));
    return { nRank, strName, nMark: pointsOf(nRank) };
  }),
};

follow('strName', () => rankings.COMPETE!);

/** What differs between the knockouts. */
interface Terms {
  readonly messages: 'COMPETE' | 'WORLD_COMPETE';
  readonly schedule: readonly Contest[];
  /** Under which kind places are reserved. */
  readonly kind: number;
  /** The setting that names the prizes. */
  readonly prizes: string;
  readonly deed?: string;
  entry(player: Player, ids: readonly number[]): Cost | number;
  /** Under which name a lord takes part. */
  nameOf(lord: string, isPlayer: boolean): string;
}

/** So many lords are still on their way; the last comes well before the fights. */
const awaited = (passed: number): number => Math.max(LORDS * (1 - (1.2 * passed) / SIGN_UP), 0);

/** A knockout of the 32 strongest, from the first player who comes in to its ranking. */
class Knockout extends Melee {
  /** Who is left, in the order of the tree. */
  private tree?: (Combatant | undefined)[];
  private drawnArmies: readonly Combatant[] = [];
  private readonly places = new Map<Combatant, number>();

  constructor(private readonly terms: Terms, passed: number, strength: number) {
    super(passed, 0, shuffled(company(LORDS, strength)).map((lord) => ({ ...lord, name: terms.nameOf(lord.name, false) })));
    this.await(Math.min(LORDS - PROMPT, awaited(passed)));
  }

  protected override nameOf({ nickname }: Player): string {
    return this.terms.nameOf(nickname, true);
  }

  protected came(army: Combatant): void {
    this.tell(`NET_COMM_${this.terms.messages}_OTHER_NEW`, seen(army), army.player);
  }

  /** Whoever leaves is beaten. */
  protected gone(army: Combatant): void {
    this.places.delete(army);
    this.tree = this.tree?.map((other) => (other === army ? undefined : other));
    this.narrate(`NET_COMM_${this.terms.messages}_OTHER_LEAVE`, army.name);
  }

  override takesPart(army: Combatant): boolean {
    return this.drawnArmies.includes(army);
  }

  protected tick(passed: number): void {
    if (!this.tree) {
      if (passed >= SIGN_UP) this.draw();
      else this.await(awaited(passed));
      return;
    }
    const fought = passed - SIGN_UP;
    if (fought === LAST + AFTERMATH) this.rank(this.tree[0]);
    else if (fought <= LAST && (fought - FIRST) % PACE === 0) this.fightRound(this.tree);
  }

  /** The strongest are drawn; where fewer than 32 have come, nobody stands against the best of them at first. */
  private draw(): void {
    if (this.armies.size < LEAST) {
      this.tell(`NET_COMM_${this.terms.messages}_NOTOPEN`, {});
      return this.end();
    }
    const strongest = [...this.armies.values()].sort((a, b) => soldiers(b) - soldiers(a));
    this.drawnArmies = strongest.slice(0, PLACES);
    const pairs = Array.from({ length: PLACES / 2 }, (_, i): (Combatant | undefined)[] => [strongest[i], strongest[PLACES - 1 - i]]);
    this.tree = shuffled(pairs).flat();
    for (const { player } of strongest.slice(PLACES)) if (player) turnAway(player, this.terms.kind, 'competeModule_35');
    this.drawn = this.entrants;
    this.narrate(`NET_COMM_${this.terms.messages}_TEAM`, { info: this.tree.map((army) => army?.name ?? '') });
  }

  private fightRound(tree: readonly (Combatant | undefined)[]): void {
    this.tree = tree.flatMap((one, i) => (i % 2 ? [] : [this.pit(one, tree[i + 1], tree.length)]));
    this.narrate(`NET_COMM_${this.terms.messages}_SETOVER`, { info: this.tree.flatMap((army) => (army ? { strName: army.name, nArms: soldiers(army) } : [])) });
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
    for (const [army, place] of ranking) award(army, this.terms.kind, place, pointsOf(place), prizes[place]);
    const arr = ranking.map(([{ name: strName }, nRank]) => ({ nRank, strName, nMark: pointsOf(nRank) }));
    rankings[this.terms.messages] = arr;
    this.tell(`NET_COMM_${this.terms.messages}_RANKING`, { arr });
    this.end();
  }
}

/** Where the knockouts of one kind are held. */
export const knockouts = (terms: Terms) => new Arena({
  schedule: () => terms.schedule, closes: DOORS_CLOSE, common: 15, kind: terms.kind, deed: terms.deed, entry: terms.entry,
  open: (_, passed, strength) => new Knockout(terms, passed, strength),
  lost: (player) => player.push(`NET_COMM_${terms.messages}_LEAVE`, { result: 1 }),
});

/** What is told to a lord who has come to fight, or to watch. */
export const entrants = (field: Melee | number) => (typeof field === 'number' ? { nResult: field } : { nResult: 1, arrCompete: field.entrants });
