import { ProduceBuildingWnd } from './ProduceBuildingWnd';

const SCIENCE_WEAPON = 40;

export class ProduceWeaponWnd extends ProduceBuildingWnd {
  protected readonly scienceType = SCIENCE_WEAPON;
}
