/*
 * Binds OPEN_VEIN to two windows, so the VeinWinType number sent along decides which one opens.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { VeinEventType } from './VeinEventType';
import { VeinWinType } from './VeinWinType';

export class VeinMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(VeinEventType.OPEN_VEIN, { [VeinWinType.Vein_Wnd]: 'VeinWnd', [VeinWinType.VeinOperate_Wnd]: 'VeinOperateWnd' });
  }
}
