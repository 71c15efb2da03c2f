import { BlendWnd } from './BlendWnd';

export class BlendTreasureWnd extends BlendWnd {
  protected readonly meterialNum = 3;
}
