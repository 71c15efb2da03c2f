import { onePerLord } from '../../core/single';

/** What the army scene and the window of a general's soldiers share. */
export class ArmyDataCache {
  static get instance(): ArmyDataCache {
    return onePerLord(this);
  }

  currentGenId = 0;
  /** His place in the formation. */
  currentGenPos = 0;
  /** The scene shows the rest house. */
  isHouse = false;
  /** The formation is being edited; a general follows the pointer. */
  isEmbattle = false;
  isMove = false;

  addCurrentArmy(genId: number, pos = -1): void {
    this.currentGenId = genId;
    this.currentGenPos = pos;
  }
}
