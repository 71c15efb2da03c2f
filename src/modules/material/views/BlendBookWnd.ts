import { BlendWnd } from './BlendWnd';

export class BlendBookWnd extends BlendWnd {
  protected readonly meterialNum = 2;
}
