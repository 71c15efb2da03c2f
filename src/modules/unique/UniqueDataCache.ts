import { onePerLord } from '../../core/single';

export class UniqueDataCache {
  static get instance(): UniqueDataCache {
    return onePerLord(this);
  }

  /** The unique skill that takes the place of a general's own once that is off; -1 for none. */
  newSkillId = -1;
  /** What shall take the place of a skill once that is off, by the id of the old one. */
  readonly successors = new Map<number, number>();
}
