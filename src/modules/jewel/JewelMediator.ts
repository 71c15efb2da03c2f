import { BaseMediator } from '../../core/BaseMediator';
import { JewelEventType } from './JewelEventType';
import { JewelWinType } from './JewelWinType';

export class JewelMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(JewelEventType.OPEN_JEWEL, { [JewelWinType.Jewel_Wnd]: 'JewelWnd' });
  }
}
