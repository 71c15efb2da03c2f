import { ProduceBuildingWnd } from './ProduceBuildingWnd';

const SCIENCE_BOOK = 43;

export class ProduceBookWnd extends ProduceBuildingWnd {
  protected readonly scienceType = SCIENCE_BOOK;
}
