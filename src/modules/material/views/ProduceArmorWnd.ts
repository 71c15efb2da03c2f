import { ProduceBuildingWnd } from './ProduceBuildingWnd';

const SCIENCE_ARMOR = 41;

export class ProduceArmorWnd extends ProduceBuildingWnd {
  protected readonly scienceType = SCIENCE_ARMOR;
}
