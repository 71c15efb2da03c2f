import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../alerts/hints';
import { TipsUtils } from '../tips/TipsUtils';
import { Slot } from '../controls/Slot';
import type { Good } from '../controls/goods';

/** A place for gear. A tap shows what stands in it, or offers what belongs there; of who is away nothing can be changed. */
export abstract class GearSlot extends Slot {
  protected kindId = 0;
  protected genState = 0;
  protected isAdjutant = false;
  equipId = 0;

  constructor() {
    super();
    this.on('tap', this.onTap, this);
  }

  /** Empties the place, and says for whom it is. */
  refreshItem(kind: number, genState = 0, isAdjutant = false): void {
    Object.assign(this, { kindId: kind, genState, isAdjutant });
    this.removeShow();
  }

  addShow(equipId: number): void {
    const good = this.goodOf(equipId);
    if (!good) return;
    this.equipId = equipId;
    this.good = good;
  }

  removeShow(): void {
    this.equipId = 0;
    this.good = undefined;
    TipsUtils.explain(this, ['EquipNullTip', { kindId: this.lacks }]);
  }

  /** What belongs here, by its number in the tip of an empty place. */
  protected get lacks(): number {
    return this.kindId;
  }

  protected abstract goodOf(equipId: number): Good | undefined;
  /** The text that refuses, by its key. */
  protected abstract refusal(): string | undefined;
  protected abstract showInfo(): void;
  protected abstract choose(): void;

  protected get isAway(): boolean {
    return this.genState === ConstantGlobal.GEN_STATE_CAMPAIGN;
  }

  private onTap(): void {
    const refusal = this.refusal();
    if (refusal) hint(refusal);
    else if (this.equipId) this.showInfo();
    else this.choose();
  }
}
