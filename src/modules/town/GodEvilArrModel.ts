import { onePerLord } from '../../core/single';
import type { GodEvilVo } from '../../models/GodEvilVo';

/** The levels of the temple that the player has attacked. */
export class GodEvilArrModel {
  static get instance(): GodEvilArrModel {
    return onePerLord(this);
  }

  /** By rising level. */
  npcArr: GodEvilVo[] = [];
  /** The highest level won, counted from 1; 0 for none. */
  nPassLevel = 0;
}
