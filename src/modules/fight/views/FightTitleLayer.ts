import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';

/** The beasts that fight for each side, as marks that bob in the upper corners. */
export class FightTitleLayer extends Component {
  declare private godTiger: Picture;
  declare private godDragon: Picture;
  declare private godTiger2: Picture;
  declare private godDragon2: Picture;

  /** Side 1 is the attacker's, 2 the defender's; without a side all marks go. */
  initGod(side = 0, dragon = 0, tiger = 0): void {
    if (side !== 2) this.mark(this.godTiger, this.godDragon, side ? tiger : 0, side ? dragon : 0);
    if (side !== 1) this.mark(this.godTiger2, this.godDragon2, side ? tiger : 0, side ? dragon : 0);
  }

  private mark(tigerMark: Picture, dragonMark: Picture, tiger: number, dragon: number): void {
    tigerMark.included = tiger > 0;
    dragonMark.included = dragon > 0;
  }
}
