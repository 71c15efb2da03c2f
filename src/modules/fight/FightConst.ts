import { onePerPage } from '../../core/single';
import { effectEntries, type EffectEntry } from './effects';
import { NPC_PETTYPE, troopEntries, type TroopEntry } from './troops';

/** A place on the field, and the size at which an army stands there. */
export interface Slot { x: number; y: number; scale: number }

/** In which order the figures of a block fall, by the size of the block. */
const falls = {
  16: [0, 15, 12, 3, 1, 2, 13, 14, 4, 11, 8, 7, 5, 10, 9, 6],
  9: [0, 8, 2, 6, 1, 7, 3, 5, 4],
  8: [1, 6, 0, 7, 3, 4, 2, 5],
  6: [0, 4, 1, 5, 2, 3],
  4: [1, 0, 3, 2],
  pet: [0],
};

interface ArmyParam extends Readonly<typeof falls> {
  [troop: `t${number}`]: TroopEntry | undefined;
  [effect: `s_${number}` | `g_${number}` | `m9${number}`]: EffectEntry | undefined;
  /** The places of the attacker and of the defender. */
  1: readonly Slot[];
  [-1]: readonly Slot[];
}

/** The fixed data of the battle scene: where armies stand, how they look, and how fast a battle plays. */
export class FightConst {
  static getInstance(): FightConst {
    return onePerPage(this);
  }

  /** Between two lines of places along the slant, and between two columns. */
  readonly S = 90;
  readonly W = 140;
  readonly ang = (4 * Math.PI) / 9;
  readonly sinθ = Math.sin(this.ang);
  readonly cosθ = Math.cos(this.ang);
  readonly armyHGap = 65;
  readonly armyVGap = 24;

  /** From one action to the next in milliseconds; after a strike, and from a strike to its number, in seconds. */
  boutGap = 1200;
  resposeGap = 0.8;
  motionGap = 0.13;

  /** How far an army steps towards its enemy. */
  readonly attForward = 6;
  // Kinds of joint attacks, as a report numbers them.
  readonly HEJI_WUJUN = 1;
  readonly HEJI_DRAGON = 2;
  readonly HEJI_TIGER = 3;
  readonly HEJI_PRACTICE = 4;
  readonly HEJI_PRACTICETIGER = 5;
  readonly HEJI_JUNTUAN = 6;
  readonly HEJI_JUEXING = 7;

  /** Kinds of troops that are one great beast. */
  readonly NPC_PETTYPE = NPC_PETTYPE;
  /** Skills that heal nobody who has already fallen. */
  readonly replySkill = [31, 32, 33, 34, 35, 36];

  /** A legion shoots so many arrows and one more; 0 leaves it to chance. */
  attNum = 0;

  readonly armyParam: ArmyParam = { ...troopEntries(), ...effectEntries(NPC_PETTYPE), ...falls, 1: this.slots(1), [-1]: this.slots(-1) };

  getPosParam(dir: 1 | -1, pos: number): Slot {
    return this.armyParam[dir][pos];
  }

  set quick(quick: boolean) {
    [this.boutGap, this.resposeGap, this.motionGap] = quick ? [1200, 0.8, 0.13] : [1600, 1, 0.2];
  }

  /** Twelve places: three columns of four lines, each line farther from the enemy than the one above it. */
  private slots(dir: 1 | -1): Slot[] {
    return Array.from({ length: 12 }, (_, pos) => {
      const column = Math.floor(pos / 4);
      const line = pos % 4;
      return {
        x: ((dir === 1 ? 5 - 2 * line : 2 * line - 1) / 2) * this.S * this.cosθ + (dir === 1 ? 2 - column : column) * this.W + this.armyHGap,
        y: line * (this.S * this.sinθ + this.armyVGap) + 15 - 5 * line,
        scale: [0.82, 0.88, 0.94, 1][line],
      };
    });
  }
}
