import { onePerLord } from '../../core/single';

export class HejiModel {
  static get instance(): HejiModel {
    return onePerLord(this);
  }

  nLevel = 0;
}
