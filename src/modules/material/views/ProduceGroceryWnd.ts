import { ProduceBuildingWnd } from './ProduceBuildingWnd';

const SCIENCE_GROCERY = 42;

export class ProduceGroceryWnd extends ProduceBuildingWnd {
  protected readonly scienceType = SCIENCE_GROCERY;
}
