/*
 * Numbers the windows of OPEN_VEIN, by which VeinMediator finds their names.
 */
import type { WinType } from '../../core/UIParam';
import type { VeinOperateWnd } from './views/VeinOperateWnd';

export class VeinWinType {
  static readonly Vein_Wnd = 1;
  static readonly VeinOperate_Wnd: WinType<VeinOperateWnd> = 2;
}
