import { BaseMediator } from '../../core/BaseMediator';
import { JewelEventType } from './JewelEventType';
import { JewelProxy } from './JewelProxy';
import { JewelWinType } from './JewelWinType';

export class JewelMediator extends BaseMediator {
  private static _instance?: JewelMediator;
  static get instance(): JewelMediator {
    return (this._instance ??= new JewelMediator());
  }

  constructor() {
    super();
    this.bind(JewelEventType.OPEN_JEWEL, {
      [JewelWinType.Jewel_Wnd]: 'JewelWnd',
    });
  }

  protected override addEvents(): void {
    const proxy = JewelProxy.instance;
    this.listen(JewelEventType.NET_COMM_ATTR_STONE_INFO_REQUEST, proxy.attr_stone_info, proxy);
  }
}
