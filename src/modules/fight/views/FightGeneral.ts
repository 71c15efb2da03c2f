/*
 * Shows an army through one `Role`, which plays the figure's poses while this class moves him and
 * decides by `currentNum` which poses are allowed. A general without men falls and leaves the
 * field, or vanishes at once if he is built that way.
 */
import { FightConst } from '../FightConst';
import type { FightGeneralVo } from '../FightGeneralVo';
import { agenda } from './agenda';
import { FightActor } from './FightActor';
import { Role } from './Role';

/** How far he charges towards his enemy. */
const CHARGE = 46;
/** Units a second. */
const PACE = 200;

/** An army shown by its general alone. */
export class FightGeneral extends FightActor {
  readonly isGen = true;
  protected readonly heart = 78;
  readonly role = new Role();

  constructor(vo: FightGeneralVo) {
    super(vo);
    this.plate.look = 'general';
    this.plate.txfName.visible = !FightConst.getInstance().armyParam[`t${vo.tId}`]?.pType;
    this.body.addChild(this.role).setData(vo);
    if (!this.currentNum) this.vanish();
  }

  protected march(milliseconds: number): void {
    this.role.run();
    agenda.after(milliseconds, () => this.role.stay());
  }

  attack(landing: number): void {
    this.role.attack(landing);
    const charge = `translateX(${CHARGE}px)`;
    // He is at the front from 1.02 to 1.86 landings, so he arrives as the blow lands and lingers
    // before going back.
    this.move([{ transform: 'none' }, { transform: charge, offset: 0.34 }, { transform: charge, offset: 0.62 }, { transform: 'none' }], landing * 3);
  }

  override hurt(weight = 1): void {
    // Doubled, so the same loss weighs more on a lone general than on a block of soldiers.
    super.hurt(weight * 2);
    if (this.currentNum) this.role.hit();
  }

  cheer(times = 3): void {
    if (this.currentNum) this.role.cheer(times);
  }

  protected stand(): void {
    if (this.currentNum) return this.role.rise();
    this.role.fall();
    this.leaveField(1000 * FightConst.getInstance().resposeGap + 600);
  }

  /** Moves up to a place that has become free. */
  run(x: number): void {
    if (!this.currentNum || x === this.x) return;
    const seconds = Math.abs(x - this.x) / PACE;
    // The plate is glided along with him to the same place; 100 units take half a second.
    for (const part of [this, this.plate]) part.glide({ x, y: this.y }, seconds);
    this.role.run();
    // He may have lost his last men on the way, and must not be stood up again then.
    agenda.after(seconds * 1000, () => this.currentNum && this.role.stay());
  }

  halt(): void {
    this.role.halt();
  }
}
