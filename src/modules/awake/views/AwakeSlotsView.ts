import type { GeneralData } from '../../../models/GeneralData';
import { Group } from '../../../platform/controls/Group';
import type { AwakeSlot } from './AwakeSlot';

/** Five places, set where the theme wants them. */
export abstract class AwakeSlotsView extends Group {
  protected abstract readonly slots: readonly AwakeSlot[];

  display(general: GeneralData): void {
    if (!this.numChildren) for (const slot of this.slots) this.addChild(slot);
    for (const slot of this.slots) slot.display(general);
  }
}
