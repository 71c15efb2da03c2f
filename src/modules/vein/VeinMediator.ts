import { BaseMediator } from '../../core/BaseMediator';
import { VeinEventType } from './VeinEventType';
import { VeinWinType } from './VeinWinType';

export class VeinMediator extends BaseMediator {
  private static _instance?: VeinMediator;
  static get instance(): VeinMediator {
    return (this._instance ??= new VeinMediator());
  }

  constructor() {
    super();
    this.bind(VeinEventType.OPEN_VEIN, { [VeinWinType.Vein_Wnd]: 'VeinWnd', [VeinWinType.VeinOperate_Wnd]: 'VeinOperateWnd' });
  }
}
