import { BlendWnd } from './BlendWnd';

export class BlendMaterialWnd extends BlendWnd {
  protected readonly meterialNum = 3;
}
