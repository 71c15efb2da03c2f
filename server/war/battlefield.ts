import { SIGN_UP } from '../../src/rules/contests.ts';
import type { Player } from '../world/player.ts';
import type { Challenger } from './contests.ts';
import { Melee, soldiers, type Combatant } from './melee.ts';

/** Seconds between two attacks of the computer's lords, and for which the last fight is still looked at. */
const [PACE, AFTERMATH] = [5, 12];

/** A field on which two sides fight until one of them is beaten, or the time is up. */
export abstract class Battlefield extends Melee {
  protected override readonly fleeing = 0.4;
  protected hasBegun = false;
  private decided = 0;

  /** It lasts so many seconds; after the gathering the lines march up for some. */
  protected constructor(passed: number, rest: number, lords: Challenger[], private readonly length: number, private readonly march: number) {
    super(passed, rest, lords);
  }

  override takesPart({ isLate }: Combatant): boolean {
    return this.hasBegun || isLate;
  }

  protected abstract gather(passed: number): void;
  /** The gates open. */
  protected begin(): void {}
  /** Takes what an attack costs; below 0 why he cannot attack. */
  protected abstract order(player: Player): number;
  /** Everybody hears how a fight has ended. */
  protected abstract fought(one: Combatant, other: Combatant): void;
  /** Rewards them, the best first. */
  protected abstract rank(ranking: Combatant[]): void;

  protected tick(passed: number): void {
    if (passed < SIGN_UP) return this.gather(passed);
    if (!this.hasBegun) this.begin();
    this.hasBegun = true;
    const isDecided = !this.standing(1).length || !this.standing(2).length;
    if (passed >= this.length || (isDecided && ++this.decided > AFTERMATH)) {
      this.rank([...this.armies.values()].sort((a, b) => b.points - a.points));
      return this.end();
    }
    const fight = !isDecided && passed >= SIGN_UP + this.march && passed % PACE === 0 && this.stir();
    if (fight) this.fought(...fight);
  }

  attack(player: Player, enemy: string): number {
    const [own, other] = [this.armyOf(player), this.armies.get(enemy)];
    if (!this.hasBegun || !own || !other || !soldiers(own) || !soldiers(other) || own.team === other.team) return -1;
    if (!this.isFree(own)) return -1;
    if (!this.isFree(other)) return -18;
    const refusal = this.order(player);
    if (refusal) return refusal;
    this.clash(own, other);
    this.fought(own, other);
    return 1;
  }
}
