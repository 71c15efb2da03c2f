import { BaseMediator } from '../../core/BaseMediator';
import { JewelEventType } from './JewelEventType';
import { JewelWinType } from './JewelWinType';

export class JewelMediator extends BaseMediator {
  private static _instance?: JewelMediator;
  static get instance(): JewelMediator {
    return (this._instance ??= new JewelMediator());
  }

  constructor() {
    super();
    this.bind(JewelEventType.OPEN_JEWEL, { [JewelWinType.Jewel_Wnd]: 'JewelWnd' });
  }
}
