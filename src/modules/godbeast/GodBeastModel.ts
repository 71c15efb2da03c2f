import { onePerLord } from '../../core/single';

/** The levels of the two divine beasts; 0 while one still sleeps. */
export class GodBeastModel {
  static get instance(): GodBeastModel {
    return onePerLord(this);
  }

  static readonly TIGER = 1;
  static readonly DRAGON = 2;

  nTigerLevel = 0;
  nDragonLevel = 0;

  levelOf(kind: number): number {
    return kind === GodBeastModel.TIGER ? this.nTigerLevel : this.nDragonLevel;
  }

  setLevel(kind: number, level: number): void {
    if (kind === GodBeastModel.TIGER) this.nTigerLevel = level;
    if (kind === GodBeastModel.DRAGON) this.nDragonLevel = level;
  }
}
